using System.Collections.Concurrent;

namespace Vardeen.PracticeServer.Pictures;

/// <summary>Effects that the client's package lacks: the files in data/effects, a folder for each kind, each named for its number.</summary>
internal static class EffectLibrary
{
    private const sbyte FirstKind = 110, LastKind = 113;

    private static readonly ConcurrentDictionary<(sbyte kind, short id, int zoom), Part?> known = new();

    public static Part? find(sbyte kind, short id, int zoom) =>
        kind is >= FirstKind and <= LastKind ? known.GetOrAdd((kind, id, zoom), static key => load(key.kind, key.id, key.zoom)) : null;

    private static Part? load(sbyte kind, short id, int zoom)
    {
        var picture = Path.Combine(AppContext.BaseDirectory, "pictures", "data", "effects", $"{kind}", $"{id}.png");
        var cuts = Path.ChangeExtension(picture, ".cuts");
        return File.Exists(picture)
            ? new Part(kind, id, DrawnPicture.read(picture, zoom), File.Exists(cuts) ? ArrayCast.cast(File.ReadAllBytes(cuts)) : [])
            : null;
    }
}
