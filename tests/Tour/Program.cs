using System.Collections.Concurrent;
using System.Diagnostics;
using Vardeen.Tour;
using Vardeen.Tour.Stages;

// tour DIR [stage…]: plays every stage, or the named ones, side by side, and writes a picture of each thing worth seeing.
var folder = args.Length > 0 ? args[0] : throw new ArgumentException("usage: tour DIR [stage…]");
Directory.CreateDirectory(folder);

var stages = new (string name, Action<Tourist> play)[]
{
    ("window", WindowStage.play),
    ("interface", InterfaceStage.play),
    ("entry", EntryStage.play),
    ("accounts", AccountStage.play),
    ("world", WorldStage.play),
    ("neighbours", NeighbourStage.play),
    ("life", LifeStage.play),
    ("errand", LifeStage.runErrand),
    ("monsters", MonstersStage.play),
    ("goods", GoodsStage.play),
    ("stalls", GoodsStage.keepStall),
    ("shops", GoodsStage.lookAround),
    ("forge", ForgeStage.upgrade),
    ("transfer", ForgeStage.transfer),
    ("crafts", ForgeStage.craft),
    ("adornments", ForgeStage.adorn),
    ("luckydraw", LuckyDrawStage.play),
    ("chat", ChatStage.play),
    ("trade", PeopleStage.trade),
    ("profiles", PeopleStage.look),
    ("lists", PeopleStage.browse),
    ("clans", PeopleStage.meetClans),
    ("display", DisplayStage.play),
    ("counters", DisplayStage.count),
    ("statuses", StatusStage.play),
    ("served", StatusStage.wear),
    ("autoplay", AutoPlayStage.play),
    ("rewards", RewardsStage.claim),
    ("growth", RewardsStage.grow),
    ("classes", FightStage.showOlderClasses),
    ("newerclasses", FightStage.showNewerClasses),
    ("fight", FightStage.play),
    ("bosses", FightStage.meetBosses),
    ("duel", DuelStage.play),
    ("character", CharacterStage.play),
    ("small", SmallWindowStage.play),
    ("lessons", LessonsStage.play),
    ("menus", MenusStage.play),
    ("forms", SplendourStage.transform),
    ("pets", SplendourStage.keepPets),
    ("weather", SplendourStage.stormAndBurn),
    ("manor", FarStage.farm),
    ("sea", FarStage.sail),
    ("market", FarStage.trade),
};

foreach (var unknown in args.Skip(1).Where(a => stages.All(s => s.name != a)))
{
    throw new ArgumentException($"no stage {unknown}: there are {string.Join(", ", stages.Select(s => s.name))}");
}

// Stages wait with their whole thread, and so do the hands that they work with.
ThreadPool.SetMinThreads(8 * Environment.ProcessorCount, 8 * Environment.ProcessorCount);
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
            Interlocked.Increment(ref failures);
        }
    });

foreach (var path in missing.Keys.Order())
{
    Console.Error.WriteLine($"The package lacks {path}");
}

return missing.Count + failures == 0 ? 0 : 1;

async Task<bool> visit(string name, Action<Tourist> play)
{
    var clock = Stopwatch.StartNew();
    var trouble = Path.Combine(folder, name + "-failed.png");
    File.Delete(trouble);
    await using var tourist = await Tourist.send(folder, name);
    try
    {
        play(tourist);
        tourist.endClient();
    }
    catch (Exception error) when (error is TimeoutException or InvalidOperationException)
    {
        Console.Error.WriteLine($"{name} failed after {tourist.pictures} pictures: {error.Message}; see {trouble}");
        tourist.display.photograph(trouble);
        return false;
    }

    Console.WriteLine($"{name}: {tourist.pictures} pictures in {clock.Elapsed.TotalSeconds:0} s");
    foreach (var path in tourist.missing)
    {
        missing[path] = true;
    }

    return true;
}
