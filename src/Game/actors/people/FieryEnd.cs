namespace Vardeen.Actors.People;

/// <summary>Somebody of a finished dungeon bursts into flames, more and more of them, and is gone.</summary>
internal static class FieryEnd
{
    private const int Steps = 70, Flames = 36, Sparks = 9, Remains = 81, StrongShake = 103;

    public static void update(MainObject actor)
    {
        if (!actor.isMonPhoBangDie)
        {
            return;
        }

        if (actor.timeFreeMove < Steps)
        {
            actor.timeFreeMove++;
            if (CRes.random(3) == 1)
            {
                if (CRes.random(2) == 0)
                {
                    LoadMap.timeVibrateScreen = StrongShake;
                }

                burst(actor, CRes.random(1, 3));
            }
        }

        if (actor.timeFreeMove >= Steps)
        {
            burst(actor, 6);
            GameScreen.addEffectKill(Remains, actor.x, actor.y - 20, 200, 0, 0);
            actor.isRemove = true;
            actor.isMonPhoBangDie = false;
        }
    }

    private static void burst(MainObject actor, int count)
    {
        for (var i = 0; i < count; i++)
        {
            int x = actor.x + CRes.random_Am_0(25), y = actor.y + CRes.random_Am_0(30) - actor.hOne / 2;
            GameScreen.addEffectEndKill(Flames, x, y);
            if (CRes.random(3) == 0)
            {
                GameScreen.addEffectEndKill(Sparks, x, y);
            }
        }
    }
}
