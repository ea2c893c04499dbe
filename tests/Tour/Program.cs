using System.Diagnostics;
using Vardeen.Tour;

// tour DIR [stage…]: plays every stage, or the named ones, and writes a picture of each thing worth seeing.
var folder = args.Length > 0 ? args[0] : throw new ArgumentException("usage: tour DIR [stage…]");
Directory.CreateDirectory(folder);
var stages = new (string name, Func<Tourist, Task> play)[]
{
    ("window", WindowStage.play),
    ("interface", InterfaceStage.play),
    ("entry", EntryStage.play),
    ("accounts", AccountStage.play),
    ("world", WorldStage.play),
};

foreach (var unknown in args.Skip(1).Where(a => stages.All(s => s.name != a)))
{
    throw new ArgumentException($"no stage {unknown}: there are {string.Join(", ", stages.Select(s => s.name))}");
}

var missing = new SortedSet<string>();
var failures = 0;
foreach (var (name, play) in stages.Where(s => args.Length == 1 || args.Contains(s.name)))
{
    // On a busy machine a click can come too early. A real fault shows twice.
    if (!await visit(name, play) && !await visit(name, play))
    {
        failures++;
    }
}

foreach (var path in missing)
{
    Console.Error.WriteLine($"The package lacks {path}");
}

return missing.Count + failures == 0 ? 0 : 1;

async Task<bool> visit(string name, Func<Tourist, Task> play)
{
    var clock = Stopwatch.StartNew();
    var tourist = new Tourist(folder, name);
    try
    {
        await using (tourist)
        {
            await play(tourist);
        }
    }
    catch (Exception error) when (error is TimeoutException or InvalidOperationException)
    {
        Console.Error.WriteLine($"{name} failed: {error.Message}");
        return false;
    }

    Console.WriteLine($"{name}: {tourist.pictures} pictures in {clock.Elapsed.TotalSeconds:0} s");
    missing.UnionWith(tourist.missing);
    return true;
}
