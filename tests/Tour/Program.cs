/*
 * Checks the stage names, then runs the chosen stages in parallel through visit, which sends a
 * separate Tourist for each. A stage that throws does not stop the others: visit catches the
 * error, reports it and returns false, and the loop counts it. Paths that the stages found missing
 * are gathered in one shared dictionary and listed at the end. The exit code is 0 only when
 * nothing failed and nothing was missing.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using Vardeen.Tour;
using Vardeen.Tour.Stages;

// tour DIR [stage…]: plays every stage, or the named ones, side by side, and writes a picture of each thing worth seeing.
var folder = args.Length > 0 ? args[0] : throw new ArgumentException("usage: tour DIR [stage…]");
Directory.CreateDirectory(folder);

// The longest come first, so that none of them is left at the end.
(string name, Action<Tourist> play)[] stages =
[
    ("lessons", LessonsStage.play),
    ("duel", DuelStage.play),
    ("world", WorldStage.play),
    ("monsters", MonstersStage.play),
    ("menus", MenusStage.play),
    ("character", CharacterStage.play),
    ("skills", CharacterStage.learn),
    ("small", SmallWindowStage.play),
    ("display", DisplayStage.play),
    ("clans", PeopleStage.meetClans),
    ("entry", EntryStage.play),
    ("autoplay", AutoPlayStage.play),
    ("hunts", AutoPlayStage.orderHunts),
    ("loot", AutoPlayStage.chooseLoot),
    ("statuses", StatusStage.play),
    ("adornments", ForgeStage.adorn),
    ("crafts", ForgeStage.craft),
    ("window", WindowStage.play),
    ("interface", InterfaceStage.play),
    ("accounts", AccountStage.play),
    ("successor", AccountStage.change),
    ("comeback", AccountStage.comeBackTooSoon),
    ("neighbours", NeighbourStage.play),
    ("life", LifeStage.play),
    ("errand", LifeStage.runErrand),
    ("goods", GoodsStage.play),
    ("stalls", GoodsStage.keepStall),
    ("shops", GoodsStage.lookAround),
    ("forge", ForgeStage.upgrade),
    ("transfer", ForgeStage.transfer),
    ("luckydraw", LuckyDrawStage.play),
    ("chat", ChatStage.play),
    ("trade", PeopleStage.trade),
    ("profiles", PeopleStage.look),
    ("lists", PeopleStage.browse),
    ("counters", DisplayStage.count),
    ("served", StatusStage.wear),
    ("rewards", RewardsStage.claim),
    ("growth", RewardsStage.grow),
    .. FightStage.ofClasses(),
    ("fight", FightStage.play),
    ("bosses", FightStage.meetBosses),
    ("forms", SplendourStage.transform),
    ("pets", SplendourStage.keepPets),
    ("weather", SplendourStage.stormAndBurn),
    ("manor", FarStage.farm),
    ("sea", FarStage.sail),
    ("market", FarStage.trade),
];

// Skips the folder, and runs before any stage does, so a mistyped name costs no time and deletes
// no pictures.
foreach (var unknown in args.Skip(1).Where(a => stages.All(s => s.name != a)))
{
    throw new ArgumentException($"no stage {unknown}: there are {string.Join(", ", stages.Select(s => s.name))}");
}

// Stages wait with their whole thread, and so do the hands that they work with.
ThreadPool.SetMinThreads(8 * Environment.ProcessorCount, 8 * Environment.ProcessorCount);
// Used as a set: stages run at once and may miss the same path, which is then listed and counted
// once.
var missing = new ConcurrentDictionary<string, bool>();
var failures = 0;
await Parallel.ForEachAsync(
    stages.Where(s => args.Length == 1 || args.Contains(s.name)),
    // They wait more than they work.
    new ParallelOptions { MaxDegreeOfParallelism = 2 * Environment.ProcessorCount },
    async (stage, _) =>
    {
        if (!await visit(stage.name, stage.play))
        {
            // Several stages may fail at the same moment, and a plain increment could lose one.
            Interlocked.Increment(ref failures);
        }
    });

// Sorted, since the order in which stages end differs from run to run.
foreach (var path in missing.Keys.Order())
{
    Console.Error.WriteLine($"The package lacks {path}");
}

return missing.Count + failures == 0 ? 0 : 1;

async Task<bool> visit(string name, Action<Tourist> play)
{
    var clock = Stopwatch.StartNew();
    // Clears the stage's pictures from an earlier run, so that one no longer taken doesn't pass
    // for new. Pictures of stages not chosen stay.
    foreach (var old in Directory.EnumerateFiles(folder, name + "-*.png"))
    {
        File.Delete(old);
    }

    await using var tourist = await Tourist.send(folder, name);
    try
    {
        play(tourist);
        // Inside the try, so an error while the client ends fails the stage too.
        tourist.endClient();
    }
    catch (Exception error)
    {
        // The tourist is disposed only on leaving visit, so the screen can still be captured here.
        tourist.capture("failed");
        Console.Error.WriteLine($"{name} failed after {clock.Elapsed.TotalSeconds:0} s, and saw {tourist.last}\n{error}");
        return false;
    }

    Console.WriteLine($"{name}: {tourist.pictures} pictures in {clock.Elapsed.TotalSeconds:0} s");
    // Reached only by stages that got through; a failed one has returned already and adds to
    // failures instead.
    foreach (var path in tourist.missing)
    {
        missing[path] = true;
    }

    return true;
}
