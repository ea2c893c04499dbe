using System.Collections.Concurrent;
using System.Globalization;

namespace Vardeen.PracticeServer.Pictures;

/// <summary>What people are put together from: the files in data/people, a folder for each kind, each named for its number.</summary>
internal sealed class PartLibrary
{
    private static readonly (string folder, sbyte kind)[] kinds =
    [
        ("leg", 0), ("body", 1), ("head", 2), ("hat", 3), ("eye", 4), ("hair", 5), ("wing", 6),
        ("kiem", 50), ("songkiem", 51), ("phapsu", 52), ("sung", 53), ("but", 54), ("thuong", 55),
    ];

    private static readonly ConcurrentDictionary<int, PartLibrary> byZoom = new();

    private readonly Dictionary<(sbyte kind, short id), Part> parts;

    private PartLibrary(IEnumerable<Part> found)
    {
        parts = found.ToDictionary(part => (part.kind, part.id));
        index = (short)(parts.Values.Sum(part => part.picture.Length) & short.MaxValue);
    }

    public IReadOnlyCollection<Part> all => parts.Values;

    /// <summary>Tells one day's parts from another's.</summary>
    public short index { get; }

    /// <summary>The parts as a screen of that zoom level shows them.</summary>
    public static PartLibrary of(int zoom) => byZoom.GetOrAdd(zoom, load);

    public Part? find(sbyte kind, short id) => parts.GetValueOrDefault((kind, id));

    private static PartLibrary load(int zoom)
    {
        var root = Path.Combine(AppContext.BaseDirectory, "pictures", "data", "people");
        return new PartLibrary(
            from kind in kinds
            let folder = Path.Combine(root, kind.folder)
            where Directory.Exists(folder)
            from picture in Directory.EnumerateFiles(folder, "*.png")
            select load(kind.kind, picture, zoom));
    }

    private static Part load(sbyte kind, string picture, int zoom) => new(
        kind, short.Parse(Path.GetFileName(picture).Split('-')[0], CultureInfo.InvariantCulture),
        DrawnPicture.read(picture, zoom), ArrayCast.cast(File.ReadAllBytes(Path.ChangeExtension(picture, ".cuts"))));
}
