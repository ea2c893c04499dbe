using System.Globalization;

namespace Vardeen.PracticeServer.Pictures;

/// <summary>What people are put together from: the files in people/data, a folder for each kind, each named for its number.</summary>
internal sealed class PartLibrary
{
    private static readonly (string folder, sbyte kind)[] kinds =
    [
        ("leg", 0), ("body", 1), ("head", 2), ("hat", 3), ("eye", 4), ("hair", 5), ("wing", 6),
        ("kiem", 50), ("songkiem", 51), ("phapsu", 52), ("sung", 53), ("but", 54), ("thuong", 55),
    ];

    private readonly Dictionary<(sbyte kind, short id), Part> parts;

    private PartLibrary(IEnumerable<Part> found)
    {
        parts = found.ToDictionary(part => (part.kind, part.id));
        index = (short)(parts.Values.Sum(part => part.picture.Length) & short.MaxValue);
    }

    public IReadOnlyCollection<Part> all => parts.Values;

    /// <summary>Tells one day's parts from another's.</summary>
    public short index { get; }

    public static PartLibrary load()
    {
        var root = Path.Combine(AppContext.BaseDirectory, "people", "data");
        return new PartLibrary(
            from kind in kinds
            let folder = Path.Combine(root, kind.folder)
            where Directory.Exists(folder)
            from picture in Directory.EnumerateFiles(folder, "*.png")
            select load(kind.kind, picture));
    }

    public Part? find(sbyte kind, short id) => parts.GetValueOrDefault((kind, id));

    private static Part load(sbyte kind, string picture) => new(
        kind, short.Parse(Path.GetFileName(picture).Split('-')[0], CultureInfo.InvariantCulture),
        ArrayCast.cast(File.ReadAllBytes(picture)), ArrayCast.cast(File.ReadAllBytes(Path.ChangeExtension(picture, ".cuts"))));
}
