using System.Diagnostics;

namespace Vardeen.Benchmarks;

/// <summary>A battle: 100 players and 100 monsters in view, who all strike at once, again and again.</summary>
internal static class FightBenchmark
{
    private const int Fighters = 100, StepMillis = 33, Pause = 45, Skills = 9, Rounds = Skills * Pause, WarmUp = 2 * Rounds;

    private static readonly sbyte[] olderClasses = [0, 1, 2, 3], newerClasses = [ClassDefinitions.HOA_SU, ClassDefinitions.THUONG_SI];

    /// <summary>First with the older classes, then with painters and spearmen in the rain.</summary>
    public static void run(Action<string, double> print)
    {
        run(print, "", olderClasses);
        run(print, ".newer", newerClasses);
    }

    private static void run(Action<string, double> print, string name, sbyte[] classes)
    {
        var machine = WorldBenchmark.enter();
        if (classes == newerClasses)
        {
            SkillSheets.load();
            GameScreen.AddEffWeather(AnimateEffect.RAIN, true, -4, 0);
        }

        WorldBenchmark.addMonsters(Fighters);
        var players = WorldBenchmark.players(Fighters);
        for (var i = 0; i < players.Length; i++)
        {
            players[i].clazz = classes[i % classes.Length];
        }

        var g = new mGraphics();
        long[] steps = new long[Rounds], paints = new long[Rounds];
        long bytes = 0;

        // Until every skill has been seen at its fullest, buffers still grow.
        for (var i = -WarmUp; i < Rounds; i++)
        {
            GameCanvas.gameTick++;
            GameCanvas.timeNow = machine.clock.utcMillis += StepMillis;
            if (i % Pause == 0)
            {
                strike(players, Math.Abs(i / Pause) % Skills);
            }

            var start = Stopwatch.GetTimestamp();
            GameScreen.gI().update();
            var middle = Stopwatch.GetTimestamp();
            var before = GC.GetAllocatedBytesForCurrentThread();
            WorldBenchmark.paint(g);
            if (i >= 0)
            {
                bytes += GC.GetAllocatedBytesForCurrentThread() - before;
                (steps[i], paints[i]) = (middle - start, Stopwatch.GetTimestamp() - middle);
            }
        }

        Array.Sort(steps);
        Array.Sort(paints);
        print("step_ms" + name, Stopwatch.GetElapsedTime(0, steps[Rounds / 2]).TotalMilliseconds);
        print("paint_ms" + name, Stopwatch.GetElapsedTime(0, paints[Rounds / 2]).TotalMilliseconds);
        print("bytes" + name, (double)bytes / Rounds);
    }

    /// <summary>Each player uses a skill on a monster, which strikes back. Nobody dies.</summary>
    private static void strike(Other_Players[] players, int skill)
    {
        for (var i = 0; i < players.Length; i++)
        {
            if (MainObject.get_Object(i, MainObject.CAT_MONSTER) is not MainMonster monster)
            {
                continue;
            }

            players[i].casting.ListKillNow.setFireSkill(players[i], hit(monster, null), skill, -1);
            monster.attack.begin(hit(players[i], new Monster_Skill((sbyte)(i % 28))));
            monster.attack.fireNow();
        }
    }

    private static mVector<Object_Effect_Skill> hit(MainObject target, Monster_Skill? skill)
    {
        var targets = new mVector<Object_Effect_Skill>();
        targets.addElement(new Object_Effect_Skill((short)target.ID, target.typeObject, skill) { hpShow = 12, hpLast = 90 });
        return targets;
    }
}
