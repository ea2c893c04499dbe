using System.Collections.Concurrent;
using System.Diagnostics;
using Vardeen.Tour;
using Vardeen.Tour.Stages;

// tour DIR [stage…]: plays every stage, or the named ones, side by side, and writes a picture of each thing worth seeing.
var folder = args.Length > 0 ? args[0] : throw new ArgumentException("usage: tour DIR [stage…]");
Directory.CreateDirectory(folder);

// A newcomer's ten lessons hang on the luck of fights, so they are played when asked for.
const string Unhurried = "lessons";
var stages = new (string name, Action<Tourist> play)[]
{
    ("window", WindowStage.play),
    ("interface", InterfaceStage.play),
    ("entry", EntryStage.play),
    ("accounts", AccountStage.play),
    ("world", WorldStage.play),
    ("neighbours", NeighbourStage.play),
    ("life", LifeStage.play),
    ("monsters", MonstersStage.play),
    ("goods", GoodsStage.play),
    ("forge", ForgeStage.upgrade),
    ("crafts", ForgeStage.craft),
    ("luckydraw", LuckyDrawStage.play),
    ("chat", ChatStage.play),
    ("people", PeopleStage.play),
    ("display", DisplayStage.play),
    ("statuses", StatusStage.play),
    ("autoplay", AutoPlayStage.play),
    ("rewards", RewardsStage.play),
    ("fight", FightStage.play),
    ("bosses", FightStage.meetBosses),
    ("duel", DuelStage.play),
    ("character", CharacterStage.play),
    ("small", SmallWindowStage.play),
    ("lessons", LessonsStage.play),
    ("menus", MenusStage.play),
    ("splendour", SplendourStage.play),
    ("far", FarStage.play),
};

foreach (var unknown in args.Skip(1).Where(a => stages.All(s => s.name != a)))
{
    throw new ArgumentException($"no stage {unknown}: there are {string.Join(", ", stages.Select(s => s.name))}");
}

// Stages wait with their whole thread, and so do the hands that they work with.
ThreadPool.SetMinThreads(4 * Environment.ProcessorCount, 4 * Environment.ProcessorCount);
var missing = new ConcurrentDictionary<string, bool>();
var failed = new ConcurrentBag<(string name, Action<Tourist> play)>();
await Parallel.ForEachAsync(
    stages.Where(s => args.Length == 1 ? s.name != Unhurried : args.Contains(s.name)),
    async (stage, _) =>
    {
        if (!await visit(stage.name, stage.play))
        {
            failed.Add(stage);
        }
    });

// On a busy machine a click can come too early. A real fault shows every time.
var failures = 0;
foreach (var (name, play) in failed)
{
    failures += await visit(name, play) || await visit(name, play) || await visit(name, play) ? 0 : 1;
}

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
