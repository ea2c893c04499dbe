/*
 * Runs a monster's death from the fall to its return or removal. There are two ways in: throwAway
 * works out a push from the killer's place and hands it to begin, while setDie makes a monster
 * without health fall with no new push. After that setDie drives everything, step by step: fly
 * until the body is gone, collapse for buildings, and the call that revives. The state is shared
 * with the monster: Action is AC_DIE from the fall on, while isDie becomes true only when the
 * flight ends.
 */
namespace Vardeen.Actors.Monsters;

/// <summary>
/// A monster's death: its body slides and hops away from the killer, then it is gone until its time comes. Buildings
/// stay where they are and collapse.
/// </summary>
public sealed class MonsterDeath(MainMonster monster)
{
    private const int FlatFlight = 5, HighFlight = 20, Hop = 18;
    private const int StepsLying = 601, Collapse = 70;
    private const int Shake = 103;

    private int vxDie, vyDie;

    /// <summary>The present height over the ground, and that of the next hop.</summary>
    private int vyStyleDie, vyStyleStand;

    /// <summary>Steps since it fell, and how many its flight takes.</summary>
    private int frameDie, timeBienmat = FlatFlight;
    private int collapsing, lying;

    /// <summary>How high the body flies.</summary>
    public int height => Math.Max(0, vyStyleDie);

    internal static void throwAway(MainMonster? m, int attacker, int typeDie)
    {
        // Without a killer on the map no push can be worked out, so nothing begins here; setDie
        // still makes the monster fall once its health is gone.
        if (m == null || MainObject.get_Object(attacker, MainObject.CAT_PLAYER) is not { } killer)
        {
            return;
        }

        if (m.isQuestMonster())
        {
            m.death.begin(0, 0, FlatFlight, 0);
            return;
        }

        int dx = 2 * (m.x - killer.x), dy = 2 * (m.y - killer.y);
        var reach = typeDie == 2 ? 16 : 20;
        // Shortens the push by thirds until it is within reach and roughly keeps its direction. A
        // monster 30 to the right of its killer starts with dx 60, which goes 40, 26, 17 and stops
        // under 20. Integer division pulls both parts towards zero, and a killer on the same spot
        // gives no push at all.
        while (MainObject.getDistance(dx, dy) > reach)
        {
            dx = dx * 2 / 3;
            dy = dy * 2 / 3;
        }

        switch (typeDie)
        {
            case 1:
                m.death.begin(2 * dx, 2 * dy, FlatFlight, 0);
                break;
            case 2:
                m.death.begin(dx, dy, HighFlight, Hop);
                break;
            default:
                m.death.begin(dx, dy, FlatFlight, 0);
                break;
        }
    }

    public void begin(int dx, int dy, int time, int vyStyle)
    {
        // The reset has to come first, since it clears the speeds and the step count that the new
        // flight starts from. Clearing isDie lets fly run again. A building keeps zero speeds,
        // whatever push was passed in.
        reset();
        fall();
        monster.vx = monster.vy = 0;
        monster.isDie = false;
        timeBienmat = time;
        if (!monster.moveType.isBuilding)
        {
            (vxDie, vyDie) = (dx, dy);
            vyStyleDie = vyStyleStand = vyStyle;
        }
    }

    /// <summary>Forgets the last death.</summary>
    public void reset()
    {
        vxDie = vyDie = vyStyleDie = vyStyleStand = frameDie = collapsing = lying = 0;
        timeBienmat = FlatFlight;
    }

    /// <summary>Called at every step, also of the living: one without health falls.</summary>
    public void setDie()
    {
        if (monster.Action != MainObject.AC_DIE)
        {
            if (monster.hp <= 0)
            {
                fall();
                monster.resetXY();
            }

            return;
        }

        frameDie++;
        // Looks only at every tenth tick, and only once the flight is over. A negative timeReveice
        // means that it doesn't come back. Seconds are cut to whole ones, so a wait of 5 ends when
        // 6 have passed.
        if (GameCanvas.gameTick % 10 == 0 && monster.isDie && monster.timeReveice >= 0 && secondsSince() > monster.timeReveice)
        {
            monster.Reveive();
            return;
        }

        if (!monster.isDie)
        {
            fly();
        }

        // Stands outside the isDie test because the motionless flight of a building ends after its
        // 5 or 20 steps, long before the collapse is through.
        if (monster.moveType.isBuilding)
        {
            collapse();
        }
    }

    public long secondsSince() => (GameCanvas.timeNow - monster.timedie) / 1000;

    /// <summary>The dead of a dungeon don't come back; after a while they are forgotten.</summary>
    internal void lie()
    {
        if (monster.typeBoss is MainObject.MON_PHOBANG or MainObject.BOSS_PHOBANG && monster.Action == MainObject.AC_DIE)
        {
            // Counts calls, so the 601st one made while it is dead marks it for removal; the mark
            // is only ever added here, not taken back.
            monster.isRemove |= ++lying >= StepsLying;
        }
    }

    /// <summary>
    /// Only marks the death and stamps its time, from which secondsSince counts; speeds and
    /// counters stay as they are.
    /// </summary>
    internal void fall()
    {
        monster.Action = MainObject.AC_DIE;
        monster.timedie = GameCanvas.timeNow;
    }

    private void fly()
    {
        monster.x += vxDie;
        monster.y += vyDie;
        // On the ground the speed halves after each step: a push of 34 moves the body 34, 17, 8, 4
        // and 2, which is 65 in a flat flight of 5 steps.
        if (vyStyleDie <= 0)
        {
            vxDie >>= 1;
            vyDie >>= 1;
        }
        else
        {
            vyStyleDie -= 3;
            // Each landing starts a hop 2 lower and takes 1 off both speeds. Starting at 18, the
            // hops are 18, 16, 14 and 12, and the end of the flight at step 20 cuts the last one
            // short.
            if (vyStyleDie <= 0 && vyStyleStand >= 3)
            {
                vyStyleStand -= 2;
                vyStyleDie = vyStyleStand;
                vxDie = slower(vxDie);
                vyDie = slower(vyDie);
            }
        }

        if (frameDie >= timeBienmat)
        {
            GameScreen.addEffectEndKill(EffectEnd.END_DIE_MONSTER, monster.x, monster.y - monster.hOne / 4);
            monster.isDie = true;
        }
    }

    /// <summary>
    /// Moves a speed one closer to zero but stops at 1 or -1, so a hopping body keeps drifting: 5
    /// becomes 4, -5 becomes -4, 1 stays 1.
    /// </summary>
    private static int slower(int speed) => Math.Abs(speed) >= 2 ? speed - Math.Sign(speed) : speed;

    private void collapse()
    {
        // The monster's coutEff works as a delay: it is counted down here, and the collapse begins
        // when it falls below 1. After 70 counted steps a last, larger burst goes with the
        // removal.
        if (--monster.coutEff < 1 || collapsing >= Collapse)
        {
            return;
        }

        collapsing++;
        if (CRes.random(3) == 1)
        {
            if (CRes.random(2) == 1)
            {
                LoadMap.timeVibrateScreen = Shake;
            }

            burst(CRes.random(1, 3));
        }

        if (collapsing == Collapse)
        {
            burst(6);
            monster.isRemove = true;
        }
    }

    private void burst(int count) => Flames.burst(monster.x, monster.y + 10 - monster.hOne / 3, 25, count);
}
