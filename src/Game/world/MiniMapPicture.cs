using System.Globalization;
using System.Runtime.InteropServices;
using System.Security.Cryptography;

namespace Vardeen.World;

/// <summary>Makes the small picture of a map out of the thumbnails of its tiles.</summary>
internal static class MiniMapPicture
{
    private const int MapWithPicture = 1;
    private const string Prepared = "/minimap/map1";

    /// <summary>How many thumbnails each set of tiles has.</summary>
    private static readonly int[] totalTile = [72, 60, 57, 64, 47, 43, 66, 61, 52, 51, 61, 62, 67, 69, 59, 99, 99, 99, 48];

    /// <summary>The thumbnails that have been needed, by set. One that is missing stays null.</summary>
    private static readonly Pixels?[]?[] thumbnails = new Pixels?[totalTile.Length][];

    public static void initStatics() => Array.Clear(thumbnails);

    /// <summary>The picture of a map with so many logical units to a tile.</summary>
    public static mImage make(LoadMap map, int side)
    {
        if (map.idMap == MapWithPicture && prepared() is { } picture)
        {
            return picture;
        }

        return new mImage(new Image(render(map, side)));
    }

    /// <summary>Differs for maps that look different.</summary>
    public static byte[] fingerprint(LoadMap map)
    {
        var tiles = MemoryMarshal.AsBytes(map.mapPaint.AsSpan());
        return SHA256.HashData([.. tiles, (byte)LoadMap.idTile, .. BitConverter.GetBytes(emptyColour()), (byte)mGraphics.zoomLevel]);
    }

    public static Pixels render(LoadMap map, int side)
    {
        var cell = side * mGraphics.zoomLevel;
        var pixels = new Pixels(map.mapW * cell, map.mapH * cell, new byte[map.mapW * cell * map.mapH * cell * 4]);
        var target = MemoryMarshal.Cast<byte, uint>(pixels.rgba.AsSpan());
        var tiles = load(LoadMap.idTile);
        var empty = emptyColour();
        for (var row = 0; row < map.mapH; row++)
        {
            for (var column = 0; column < map.mapW; column++)
            {
                // The last tiles of a set have no thumbnail of their own.
                var tile = Math.Min(map.mapPaint[column + row * map.mapW], tiles.Length) - 1;
                var corner = target[(row * cell * pixels.width + column * cell)..];
                if ((uint)tile < (uint)tiles.Length && tiles[tile] is { } thumbnail)
                {
                    copy(thumbnail, corner, cell, pixels.width);
                }
                else if (tile < 0)
                {
                    fill(empty, corner, cell, pixels.width);
                }
            }
        }

        return pixels;
    }

    private static void copy(Pixels thumbnail, Span<uint> corner, int cell, int stride)
    {
        var source = MemoryMarshal.Cast<byte, uint>(thumbnail.rgba.AsSpan());
        for (var y = 0; y < cell; y++)
        {
            for (var x = 0; x < cell; x++)
            {
                corner[y * stride + x] = source[y * thumbnail.height / cell * thumbnail.width + x * thumbnail.width / cell];
            }
        }
    }

    private static void fill(uint colour, Span<uint> corner, int cell, int stride)
    {
        for (var y = 0; y < cell; y++)
        {
            corner.Slice(y * stride, cell).Fill(colour);
        }
    }

    /// <summary>A map may come with a picture of its own.</summary>
    private static mImage? prepared()
    {
        var path = $"{mImage.res}/x{mGraphics.zoomLevel}{Prepared}";
        return Machine.files.readPackaged(path + ".png") != null && Image.createImage(path) is { } image ? new mImage(image) : null;
    }

    private static Pixels?[] load(int set)
    {
        if ((uint)set >= (uint)totalTile.Length)
        {
            return [];
        }

        return thumbnails[set] ??= [.. Enumerable.Range(1, totalTile[set]).Select(tile =>
            Image.loadPixels($"{mImage.res}/x{mGraphics.zoomLevel}/Tile/tile_small{set}/tile_small{set}_{tile:00}"))];
    }

    /// <summary>Where no tile lies, the background shows; without one nothing does.</summary>
    private static uint emptyColour()
    {
        if (GameCanvas.mapBack is not { } background)
        {
            return 0;
        }

        var digits = background.colorMini.Replace("0x", "", StringComparison.Ordinal);
        var isColour = uint.TryParse(digits, NumberStyles.HexNumber, CultureInfo.InvariantCulture, out var rgb) && digits.Length == 6;
        return 0xFF000000 | (isColour ? (rgb & 0xFF) << 16 | (rgb & 0xFF00) | rgb >> 16 : 0);
    }
}
