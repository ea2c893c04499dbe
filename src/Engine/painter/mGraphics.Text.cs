using System.Runtime.Intrinsics;

namespace Vardeen.Painter;

/// <summary>Text on behalf of the fonts.</summary>
public partial class mGraphics
{
    /// <summary>Draws a text whose line tops start at y. Each line is aligned to x on its own.</summary>
    internal void drawString(string text, int x, int y, FaceLetters face, int rgb, int align, bool useClip)
    {
        var ink = pack(rgb, 1);
        ref readonly var bounds = ref clipFor(useClip);
        var top = y * zoomLevel + translateY;
        ReadOnlySpan<char> rest = text;
        while (true)
        {
            var end = rest.IndexOfAny(FontSys.LineFeed, FontSys.LineMark);
            var row = end < 0 ? rest : rest[..end];
            var pen = x * zoomLevel + translateX;
            if (align != mFont.LEFT)
            {
                var width = face.measure(row);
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

    private void drawLetters(ReadOnlySpan<char> row, int pen, int top, FaceLetters face, uint ink, in Bounds bounds)
    {
        foreach (var c in row)
        {
            var letter = face.letter(c);
            if (letter.texture is { } texture)
            {
                Vector128<float> place = Vector128.Create(pen, top, 0f, 0f), first = letter.first + place, third = letter.third + place;
                ref var quad = ref next();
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

            pen += letter.advance;
        }
    }
}
