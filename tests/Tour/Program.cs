using System.Diagnostics;
using Vardeen.Tour;

// tour DIR [stage…]: plays every stage, or the named ones, and writes a picture of each thing worth seeing.
string folder = args.Length > 0 ? args[0] : throw new ArgumentException("usage: tour DIR [stage…]");
Directory.CreateDirectory(folder);
var stages = new (string name, Func<Tourist, Task> play)[]
{
    ("window", WindowStage.play),
    ("interface", InterfaceStage.play),
    ("entry", EntryStage.play),
    ("accounts", AccountStage.play),
    ("world", WorldStage.play),
};

foreach (string unknown in args.Skip(1).Where(a => stages.All(s => s.name != a)))
{
    throw new ArgumentException($"no stage {unknown}: there are {string.Join(", ", stages.Select(s => s.name))}");
}

var missing = new SortedSet<string>();
foreach (var (name, play) in stages.Where(s => args.Length == 1 || args.Contains(s.name)))
{
    try
    {
        await visit(name, play);
    }
    catch (Exception error) when (error is TimeoutException or InvalidOperationException)
    {
        // On a busy machine a click can come too early. A real fault shows twice.
        Console.Error.WriteLine($"{name}: {error.Message}; once more");
        await visit(name, play);
    }
}

foreach (string path in missing)
{
    Console.Error.WriteLine($"The package lacks {path}");
}

return missing.Count == 0 ? 0 : 1;

async Task visit(string name, Func<Tourist, Task> play)
{
    var clock = Stopwatch.StartNew();
    var tourist = new Tourist(folder, name);
    await using (tourist)
    {
        await play(tourist);
    }

    Console.WriteLine($"{name}: {tourist.pictures} pictures in {clock.Elapsed.TotalSeconds:0} s");
    missing.UnionWith(tourist.missing);
}
