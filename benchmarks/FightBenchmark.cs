using System.Diagnostics;
using Vardeen.Support;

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
        packEffects(machine.files.packaged);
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

        // Some effects choose among pictures: the first look at one mustn't fall into the measured rounds.
        for (var picture = 0; picture < EffectSkill.arrInfoEff.Length; picture++)
        {
            ImageEffect.setImage(picture);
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
            var collections = GC.CollectionCount(0);
            var before = GC.GetAllocatedBytesForCurrentThread();
            WorldBenchmark.paint(g);
            if (i >= 0)
            {
                // A collection counts a few kilobytes that nobody asked for.
                var taken = GC.GetAllocatedBytesForCurrentThread() - before;
                bytes += GC.CollectionCount(0) == collections ? taken : 0;
                (steps[i], paints[i]) = (middle - start, Stopwatch.GetTimestamp() - middle);
            }
        }

        print("step_ms" + name, Median.milliseconds(steps));
        print("paint_ms" + name, Median.milliseconds(paints));
        print("bytes" + name, (double)bytes / Rounds);
    }

    /// <summary>Pictures of the effects: one that isn't there paints nothing, and is asked for again and again.</summary>
    private static void packEffects(Dictionary<string, byte[]> package)
    {
        for (var id = 0; id < EffectSkill.arrInfoEff.Length; id++)
        {
            if (EffectSkill.arrInfoEff[id] is [> 0 and var width, > 0 and var height, > 0 and var frames, ..])
            {
                package[$"res/x2/eff/g{id}.png"] = TestPictures.picture(2 * width, 2 * height * frames);
            }
        }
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
        targets.addElement(Object_Effect_Skill.hit((short)target.ID, target.typeObject, 12, 90, skill));
        return targets;
    }
}
