/*
 * Turns rectangles, outlines, triangles and lines into single-colour quads in the painter's shared
 * array. Logical coordinates are scaled by zoomLevel and moved by the translation, then go through
 * fill for rectangles or fillPolygon for triangles and lines. Both cut the shape to the bounds,
 * make sure a page is chosen whose white spot they can sample, and raise count once a quad is
 * written. Lines in totalLine wait for drawlineGL, so they take the translation in force then, not
 * the one when they were added.
 */
using System.Runtime.Intrinsics;

namespace Vardeen.Painter;

/// <summary>Rectangles, lines and triangles in one colour.</summary>
public partial class mGraphics
{
    private const float HalfTransparent = 0.5f;

    /// <summary>Lines waiting for <see cref="drawlineGL"/>.</summary>
    public mVector<mLine> totalLine = new("totalLine");

    public void fillRect(int x, int y, int w, int h, bool useClip)
    {
        int left = x * zoomLevel + translateX, top = y * zoomLevel + translateY;
        fill(left, top, left + w * zoomLevel, top + h * zoomLevel, clipFor(useClip));
    }

    public void fillRect(int x, int y, long w, int h, bool useClip) =>
        fillRect(x, y, (int)Math.Clamp(w, int.MinValue, int.MaxValue), h, useClip);

    /// <summary>Fills at half opacity, whatever <paramref name="alpha"/> says.</summary>
    public void fillRect(int x, int y, int w, int h, int color, int alpha, bool useClip)
    {
        // The colour stays set after the call, so later fills and lines use it too. Its alpha byte
        // is 0.5 × 255 + 0.5 = 128.
        setColor(color, HalfTransparent);
        fillRect(x, y, w, h, useClip);
    }

    public void drawRecAlpa(int x, int y, int w, int h, int color) => fillRect(x, y, w, h, color, 0, isFalse);

    /// <summary>An outline one unit thick, which covers (w + 1) × (h + 1) units.</summary>
    public void drawRect(int x, int y, int w, int h, bool useClip)
    {
        fillRect(x, y, w, 1, useClip);
        fillRect(x, y, 1, h, useClip);
        // The right and bottom strips lie just outside w × h and run one unit longer to close the
        // corner. With w = 4 and h = 3 at 0, 0, this strip covers column 4, rows 0 to 3, and the
        // next one row 3, columns 0 to 4.
        fillRect(x + w, y, 1, h + 1, useClip);
        fillRect(x, y + h, w + 1, 1, useClip);
    }

    public void fillRoundRect(int x, int y, int w, int h, int arcWidth, int arcHeight, bool useClip) => fillRect(x, y, w, h, useClip);

    public void drawRoundRect(int x, int y, int w, int h, int arcWidth, int arcHeight, bool useClip) => drawRect(x, y, w, h, useClip);

    public void fillTriangle(int x1, int y1, int x2, int y2, int x3, int y3, bool useClip)
    {
        // Each of the four bounds edges can add a corner to a convex shape, so three corners may
        // become seven and the span needs spare room.
        Span<(float x, float y)> points = stackalloc (float, float)[8];
        points[0] = toScreen(x1, y1);
        points[1] = toScreen(x2, y2);
        points[2] = toScreen(x3, y3);
        fillPolygon(points, 3, clipFor(useClip), color);
    }

    public void drawLine(int x1, int y1, int x2, int y2, bool useClip) => line(x1, y1, x2, y2, clipFor(useClip), color);

    /// <summary>Draws the waiting lines, unclipped, and forgets them.</summary>
    public void drawlineGL()
    {
        for (var i = 0; i < totalLine.size(); i++)
        {
            if (totalLine.elementAt(i) is { } l)
            {
                line(l.x1, l.y1, l.x2, l.y2, Bounds.everywhere, l.color);
            }
        }

        totalLine.removeAllElements();
    }

    /// <summary>A line <see cref="zoomLevel"/> device pixels thick.</summary>
    private void line(int x1, int y1, int x2, int y2, in Bounds bounds, uint lineColor)
    {
        (var fromX, var fromY) = toScreen(x1, y1);
        (var toX, var toY) = toScreen(x2, y2);
        float thick = zoomLevel, dx = toX - fromX, dy = toY - fromY;
        Span<(float x, float y)> points = stackalloc (float, float)[8];
        if (dx == 0 || dy == 0)
        {
            float left = Math.Min(fromX, toX), top = Math.Min(fromY, toY);
            // At zoom 2 without translation, a line from 3, 4 to 8, 4 runs from pixel 6 to 16:
            // right is 6 + 10 + 1 = 17 and bottom 8 + 0 + 2 = 10. Equal ends give a square dot,
            // and no division by a zero length.
            float right = left + Math.Abs(dx) + (dx == 0 ? thick : thick - 1), bottom = top + Math.Abs(dy) + (dy == 0 ? thick : thick - 1);
            points[0] = (left, top);
            points[1] = (right, top);
            points[2] = (right, bottom);
            points[3] = (left, bottom);
        }
        else
        {
            // Half a line's thickness to each side of the way between the end pixels' middles.
            float half = thick / 2, scale = half / MathF.Sqrt(dx * dx + dy * dy), sideX = -dy * scale, sideY = dx * scale;
            points[0] = (fromX + half + sideX, fromY + half + sideY);
            points[1] = (toX + half + sideX, toY + half + sideY);
            points[2] = (toX + half - sideX, toY + half - sideY);
            points[3] = (fromX + half - sideX, fromY + half - sideY);
        }

        fillPolygon(points, 4, bounds, lineColor);
    }

    /// <summary>
    /// The translation is already in device pixels, so it must not be multiplied by the zoom again.
    /// </summary>
    private (float x, float y) toScreen(int x, int y) => (x * zoomLevel + translateX, y * zoomLevel + translateY);

    private void fill(float left, float top, float right, float bottom, in Bounds bounds)
    {
        left = Math.Max(left, bounds.left);
        top = Math.Max(top, bounds.top);
        right = Math.Min(right, bounds.right);
        bottom = Math.Min(bottom, bounds.bottom);
        // Catches shapes outside the bounds as well as those of zero or negative size.
        if (left >= right || top >= bottom)
        {
            return;
        }

        findWhite();
        Shapes.write(ref next(), Vector128.Create(left, top, whiteU, whiteV), Vector128.Create(right, bottom, whiteU, whiteV), color, page);
        count++;
    }

    private void fillPolygon(Span<(float x, float y)> points, int corners, in Bounds bounds, uint fillColor)
    {
        corners = Shapes.cutPolygon(points, corners, bounds);
        if (corners < 3)
        {
            return;
        }

        findWhite();
        // A fan from the first corner, two triangles to a quad. Five corners give 0, 1, 2, 3 and
        // then 0, 3, 4, 4, where the repeated last corner leaves the second triangle empty.
        for (var i = 1; i < corners - 1; i += 2)
        {
            ref var quad = ref next();
            quad.a = white(points[0]);
            quad.b = white(points[i]);
            quad.c = white(points[i + 1]);
            quad.d = white(points[Math.Min(i + 2, corners - 1)]);
            quad.page = page;
            count++;
        }

        Corner white((float x, float y) point) => new() { x = point.x, y = point.y, u = whiteU, v = whiteV, color = fillColor };
    }

    private void findWhite()
    {
        if (page < 0)
        {
            usePage(getVfxParticleTexture());
        }
    }
}
