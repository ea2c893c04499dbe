namespace Vardeen.World;

/// <summary>Keeps the large pictures of maps on this machine, each with a fingerprint of its tiles behind it.</summary>
internal static class FullMapRecord
{
    public static mImage? load(LoadMap map, byte[] tiles)
    {
        var data = CRes.loadRMS(nameOf(map));
        return data != null && ArrayCast.cast(data).AsSpan().EndsWith(tiles) ? mImage.createImage(data) : null;
    }

    /// <summary>Packing a picture takes longer than a frame may, so another thread does it.</summary>
    public static void save(LoadMap map, byte[] tiles, Pixels pixels)
    {
        var name = nameOf(map);
        Task.Run(() => CRes.saveRMS(name, ArrayCast.cast([.. Png.encode(pixels), .. tiles])));
    }

    private static string nameOf(LoadMap map) => $"{RecordNames.FullMap}{map.idMap}_{map.mapW}_{map.mapH}";
}
