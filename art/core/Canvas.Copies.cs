/*
 * Makes changed copies of a canvas and leaves the source as it was. The copies start with the
 * default view, turn, pen and wrapping.
 */
namespace Vardeen.Art.Core;

public sealed partial class Canvas
{
    public Canvas copy() => remake(width, height, (x, y) => (x, y));

    /// <summary>
    /// Parts beyond the source come out transparent, or repeat it where the source wraps.
    /// </summary>
    public Canvas crop(int x, int y, int w, int h) => remake(w, h, (column, row) => (x + column, y + row));

    public Canvas mirrored() => remake(width, height, (x, y) => (width - 1 - x, y));

    public Canvas upsideDown() => remake(width, height, (x, y) => (x, height - 1 - y));

    /// <summary>
    /// Whole division repeats pixels: at three times, columns 0 to 2 all read column 0.
    /// </summary>
    public Canvas enlarged(int times) => remake(width * times, height * times, (x, y) => (x / times, y / times));

    /// <summary>The same picture with other colours, given from each pixel's 0xAARRGGBB.</summary>
    public Canvas recoloured(Func<uint, uint> change)
    {
        var result = copy();
        for (var i = 0; i < result.pixels.Length; i++)
        {
            result.pixels[i] = change(result.pixels[i]);
        }

        return result;
    }

    private Canvas remake(int w, int h, Func<int, int, (int x, int y)> source)
    {
        var result = new Canvas(w, h);
        // Pixels are written directly below, so both corners are marked first; otherwise `draw`
        // and `outline` would take the copy for empty.
        result.use(0, 0);
        result.use(w - 1, h - 1);
        for (var y = 0; y < h; y++)
        {
            for (var x = 0; x < w; x++)
            {
                (var fromX, var fromY) = source(x, y);
                result.pixels[y * w + x] = get(fromX, fromY);
            }
        }

        return result;
    }
}
