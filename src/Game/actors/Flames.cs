namespace Vardeen.Actors;

/// <summary>Flames that burst out of whatever collapses or ends, with a rock among them now and then.</summary>
internal static class Flames
{
    private const int Height = 30;

    public static void burst(int x, int y, int width, int count)
    {
        for (var i = 0; i < count; i++)
        {
            int flameX = x + CRes.random_Am_0(width), flameY = y + CRes.random_Am_0(Height);
            GameScreen.addEffectEndKill(EffectEnd.END_EFF_REMOVE_MON_PHO_BANG, flameX, flameY);
            if (CRes.random(3) == 0)
            {
                GameScreen.addEffectEndKill(EffectEnd.END_ROCK, flameX, flameY);
            }
        }
    }
}
