using System.Runtime.InteropServices;

namespace Vardeen.Textures;

// Where pictures come from: the package, encoded bytes, or pixels made by the game.
public sealed partial class Image
{
    private const int MaxSize = 4096;
    private const long LookAgain = 60_000;

    private static readonly Dictionary<string, long> missingSince = [];

    /// <summary>Packaged pictures that were asked for and not found, without ending.</summary>
    public static IReadOnlyCollection<string> missing => missingSince.Keys;

    /// <summary>
    /// Loads a packaged picture by its full path without ending. Where the folder of the current zoom level lacks it,
    /// the x2 or x1 picture is rescaled. Null when it is missing.
    /// </summary>
    public static Image? createImage(string filename) => loadPixels(filename) is { } pixels ? new Image(pixels) : null;

    /// <summary>The pixels that <see cref="createImage(string)"/> would show.</summary>
    public static Pixels? loadPixels(string filename)
    {
        var now = Machine.clock.steadyMillis;
        var wasMissing = missingSince.TryGetValue(filename, out var since);
        if (wasMissing && now - since < LookAgain)
        {
            return null;
        }

        var pixels = readPackaged(filename) ?? rescaleOtherZoom(filename);
        if (pixels != null)
        {
            missingSince.Remove(filename);
            return pixels;
        }

        missingSince[filename] = now;
        if (!wasMissing)
        {
            Machine.log.info("Not in the package: " + filename);
        }

        return null;
    }

    /// <summary>Decodes a PNG or JPEG, with or without a few bytes in front of it. Null when it can't be decoded.</summary>
    public static Image? createImage(ReadOnlySpan<byte> data) => decode(data) is { } pixels ? new Image(pixels) : null;

    public static Image? createImage(ReadOnlySpan<sbyte> data) => createImage(MemoryMarshal.AsBytes(data));

    /// <summary>Rescales without smoothing, so that pixel art stays sharp.</summary>
    public static Pixels ScaleTexture(Pixels source, int targetWidth, int targetHeight)
    {
        var target = new Pixels(targetWidth, targetHeight, new byte[targetWidth * targetHeight * 4]);
        var from = MemoryMarshal.Cast<byte, uint>(source.rgba);
        var to = MemoryMarshal.Cast<byte, uint>(target.rgba.AsSpan());
        for (var y = 0; y < targetHeight; y++)
        {
            var row = from.Slice((2 * y + 1) * source.height / (2 * targetHeight) * source.width, source.width);
            for (var x = 0; x < targetWidth; x++)
            {
                to[y * targetWidth + x] = row[(2 * x + 1) * source.width / (2 * targetWidth)];
            }
        }

        return target;
    }

    private static Pixels? rescaleOtherZoom(string filename)
    {
        var zoom = mGraphics.zoomLevel;
        var folder = "/x" + zoom;
        if (!filename.Contains(folder))
        {
            return null;
        }

        for (var otherZoom = 2; otherZoom >= 1; otherZoom--)
        {
            if (otherZoom != zoom && readPackaged(filename.Replace(folder, "/x" + otherZoom)) is { } pixels)
            {
                var width = pixels.width * zoom / otherZoom;
                var height = pixels.height * zoom / otherZoom;
                return width > 0 && height > 0 ? ScaleTexture(pixels, width, height) : null;
            }
        }

        return null;
    }

    private static Pixels? readPackaged(string filename) =>
        Machine.files.readPackaged(filename + ".png") is { } file ? decode(file) : null;

    private static Pixels? decode(ReadOnlySpan<byte> data)
    {
        data = data[findPicture(data)..];
        return Machine.pictures.measure(data) is ( > 0 and <= MaxSize, > 0 and <= MaxSize)
            ? Machine.pictures.decode(data)
            : null;
    }

    private static int findPicture(ReadOnlySpan<byte> data)
    {
        for (var i = 0; i < data.Length - 4; i++)
        {
            if (data[i..].StartsWith(PNG) || data[i..].StartsWith(JPEG))
            {
                return i;
            }
        }

        return 0;
    }

    private static ReadOnlySpan<byte> PNG => [0x89, 0x50, 0x4E, 0x47];
    private static ReadOnlySpan<byte> JPEG => [0xFF, 0xD8, 0xFF];
}
