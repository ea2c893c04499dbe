/*
 * Finds the filled part of a canvas and packs such parts into one atlas. around measures a canvas,
 * and pack sets the boxes in rows, cuts each canvas by its box and copies the piece over. Canvases
 * count pixels and boxes count units of Gallery.SCALE pixels, so each crossing between them
 * multiplies or divides by it.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.People;

/// <summary>The part of a canvas that holds something, in logical units.</summary>
public readonly record struct Box(int x, int y, int width, int height)
{
    /// <summary>An empty canvas still gives one unit, since the game cuts a rectangle for every facing.</summary>
    public static Box around(Canvas canvas)
    {
        // The bounds start inside out, so the first filled pixel sets all four. right ends one
        // past the last filled pixel, so it stays 0 only on an empty canvas.
        int left = canvas.width, top = canvas.height, right = 0, bottom = 0;
        for (var y = 0; y < canvas.height; y++)
        {
            for (var x = 0; x < canvas.width; x++)
            {
                if (!canvas.isEmpty(x, y))
                {
                    (left, top) = (Math.Min(left, x), Math.Min(top, y));
                    (right, bottom) = (Math.Max(right, x + 1), Math.Max(bottom, y + 1));
                }
            }
        }

        if (right == 0)
        {
            return new Box(canvas.width / 4, canvas.height / 4, 1, 1);
        }

        // The near edge rounds down and the far edge up, so no filled pixel is lost: at a SCALE of
        // 2, pixels 3 to 6 give units 1 to 4, a width of 3.
        int x0 = left / Gallery.SCALE, y0 = top / Gallery.SCALE;
        return new Box(x0, y0, units(right) - x0, units(bottom) - y0);
    }

    /// <summary>Lays the boxes out in rows of `columns`, and says where each came to lie.</summary>
    public static (Canvas atlas, (int x, int y)[] places) pack(Canvas[] canvases, Box[] boxes, int columns)
    {
        // columns must be at least 1, and canvases must match boxes by index. Sizes 5x6, 7x9 and
        // 4x3 in 2 columns land at (0, 0), (5, 0) and (0, 9), in an atlas of 12 by 12 units.
        var places = new (int x, int y)[boxes.Length];
        int width = 0, height = 0;
        for (var row = 0; row < boxes.Length; row += columns)
        {
            int x = 0, tallest = 0;
            for (var i = row; i < Math.Min(row + columns, boxes.Length); i++)
            {
                places[i] = (x, height);
                x += boxes[i].width;
                tallest = Math.Max(tallest, boxes[i].height);
            }

            width = Math.Max(width, x);
            height += tallest;
        }

        var atlas = new Canvas(width * Gallery.SCALE, height * Gallery.SCALE);
        for (var i = 0; i < boxes.Length; i++)
        {
            atlas.draw(boxes[i].cut(canvases[i]), places[i].x * Gallery.SCALE, places[i].y * Gallery.SCALE);
        }

        atlas.settle();
        return (atlas, places);
    }

    public Canvas cut(Canvas canvas) => canvas.crop(x * Gallery.SCALE, y * Gallery.SCALE, width * Gallery.SCALE, height * Gallery.SCALE);

    private static int units(int pixels) => (pixels + Gallery.SCALE - 1) / Gallery.SCALE;
}
