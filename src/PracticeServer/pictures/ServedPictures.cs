using System.Collections.Concurrent;

namespace Vardeen.PracticeServer.Pictures;

/// <summary>Pictures by number, a folder of data/ for each catalogue. A client asks for one by its catalogue's first number and its own.</summary>
internal static class ServedPictures
{
    private static readonly (int first, int offset, string folder)[] catalogues = [(10200, 10200, "pets"), (7000, 0, ""), (3000, 3000, "villagers"), (1000, 1000, "monsters")];

    private static readonly ConcurrentDictionary<(string file, int zoom), sbyte[]> read = new();

    public static sbyte[]? find(int id, int zoom) =>
        Array.Find(catalogues, catalogue => id >= catalogue.first) is { folder: { } folder, offset: var offset } ? find(folder, id - offset, zoom) : null;

    public static sbyte[]? find(string folder, int number, int zoom)
    {
        var file = Path.Combine(AppContext.BaseDirectory, "pictures", "data", folder, $"{number}.png");
        return File.Exists(file) ? read.GetOrAdd((file, zoom), static key => DrawnPicture.read(key.file, key.zoom)) : null;
    }
}
