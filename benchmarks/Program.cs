/*
 * Runs the named benchmarks one after another in this process and returns 0; with no name or an
 * unknown one it returns 1 before any has run.
 */
using System.Globalization;
using Vardeen.Benchmarks;

// StartBenchmark starts this program again with these two arguments. They are caught first,
// because the check of names below would refuse them.
if (args is [StartBenchmark.Show, var what])
{
    StartBenchmark.show(what);
    return 0;
}

// Each prints its figures through the given action, as lines "name.figure: value".
Dictionary<string, Action<Action<string, double>>> benchmarks = new()
{
    ["balance"] = BalanceBenchmark.run,
    ["display"] = print =>
    {
        DisplayBenchmark.run(print);
        ChatBenchmark.run(print);
    },
    ["fight"] = FightBenchmark.run,
    ["painter"] = PainterBenchmark.run,
    ["session"] = SessionBenchmark.run,
    ["start"] = StartBenchmark.run,
    ["world"] = WorldBenchmark.run,
};

if (args.Length == 0 || args.Any(name => !benchmarks.ContainsKey(name)))
{
    Console.Error.WriteLine("Name one or more of: " + string.Join(", ", benchmarks.Keys));
    return 1;
}

foreach (var name in args)
{
    benchmarks[name]((figure, value) => Console.WriteLine($"{name}.{figure}: {value.ToString("0.###", CultureInfo.InvariantCulture)}"));
}

return 0;
