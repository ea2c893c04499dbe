/*
 * Lays out text in device pixels and emits one quad per visible letter. drawString splits the text
 * into rows, shifts each by its measured width, and passes it to drawLetters, which walks a pen
 * along the row. The ink comes from the caller, so the painter's current colour is neither used
 * nor changed.
 */
using System.Runtime.Intrinsics;

namespace Vardeen.Painter;

/// <summary>Text on behalf of the fonts.</summary>
public partial class mGraphics
{
    /// <summary>Told of each text that can be seen, and where its middle is. Nobody listens while the game is played.</summary>
    public static Action<string, int, int>? onText;

    /// <summary>Draws a text whose line tops start at y. Each line is aligned to x on its own.</summary>
    internal void drawString(string text, int x, int y, FaceLetters face, int rgb, int align, bool useClip)
    {
        var ink = pack(rgb, 1);
        ref readonly var bounds = ref clipFor(useClip);
        var top = y * zoomLevel + translateY;
        if (onText != null)
        {
            tell(text, x * zoomLevel + translateX, top, face, align, bounds);
        }

        ReadOnlySpan<char> rest = text;
        while (true)
        {
            // Without a further break, end is negative and the rest is the last row. An empty row
            // draws nothing but still moves top down by a line.
            var end = rest.IndexOfAny(FontSys.LineFeed, FontSys.LineMark);
            var row = end < 0 ? rest : rest[..end];
            var pen = x * zoomLevel + translateX;
            if (align != mFont.LEFT)
            {
                var width = face.measure(row);
                // Anything but LEFT and RIGHT is centred, in whole pixels: a width of 15 moves the
                // pen back by 7.
                pen -= align == mFont.RIGHT ? width : width / 2;
            }

            drawLetters(row, pen, top, face, ink, bounds);
            if (end < 0)
            {
                return;
            }

            rest = rest[(end + 1)..];
            top += face.lineHeight;
        }
    }

    private static void tell(string text, int pen, int top, FaceLetters face, int align, in Bounds bounds)
    {
        // Measures the whole text as one row, and takes the height of its first line.
        var half = face.measure(text) / 2;
        int x = align == mFont.CENTER ? pen : align == mFont.RIGHT ? pen - half : pen + half, y = top + face.lineHeight / 2;
        if (x >= bounds.left && x < bounds.right && y >= bounds.top && y < bounds.bottom)
        {
            onText!(text, x / zoomLevel, y / zoomLevel);
        }
    }

    private void drawLetters(ReadOnlySpan<char> row, int pen, int top, FaceLetters face, uint ink, in Bounds bounds)
    {
        foreach (var c in row)
        {
            var letter = face.letter(c);
            if (letter.texture is { } texture)
            {
                // Both corners hold x, y, u, v; the two zeros move the position and leave the
                // texture coordinates alone.
                Vector128<float> place = Vector128.Create(pen, top, 0f, 0f), first = letter.first + place, third = letter.third + place;
                ref var quad = ref next();
                // A letter wholly inside the bounds is written as it stands; one that crosses an
                // edge takes the longer way, which cuts it.
                if (bounds.holds(first, third))
                {
                    Shapes.write(ref quad, first, third, ink, texture.page);
                    keep(texture);
                }
                else if (Shapes.upright(ref quad, texture, whole(texture), first[0], first[1], texture.width, texture.height, false, false, bounds, ink))
                {
                    keep(texture);
                }
            }

            // Letters without a texture move the pen as well.
            pen += letter.advance;
        }
    }
}
