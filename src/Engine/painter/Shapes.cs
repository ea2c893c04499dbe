using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Vardeen.Painter;

/// <summary>A rectangle by its edges, in device pixels.</summary>
internal readonly record struct Bounds(float left, float top, float right, float bottom)
{
    public static readonly Bounds everywhere = new(float.MinValue, float.MinValue, float.MaxValue, float.MaxValue);

    public bool holds(Vector128<float> first, Vector128<float> third) =>
        first[0] >= left && first[1] >= top && third[0] <= right && third[1] <= bottom;
}

/// <summary>A piece of a texture, in its pixels.</summary>
internal readonly record struct Piece(float x, float y, float width, float height);

/// <summary>The arithmetic from a picture's place to its quad. Nothing here knows the painter's state.</summary>
internal static class Shapes
{
    /// <summary>Stretches a piece over a rectangle and cuts it to the clip. False when nothing is left to see.</summary>
    public static bool upright(ref Quad quad, Texture texture, in Piece piece, float x, float y, float width, float height,
        bool mirror, bool flip, in Bounds clip, uint color)
    {
        if (width <= 0 || height <= 0)
        {
            return false;
        }

        float x1 = x + width, y1 = y + height;
        float u0 = piece.x, v0 = piece.y, u1 = u0 + piece.width, v1 = v0 + piece.height;
        if (mirror)
        {
            (u0, u1) = (u1, u0);
        }

        if (flip)
        {
            (v0, v1) = (v1, v0);
        }

        // Beyond its own edge a texture has neighbours on the page.
        if ((piece.x < 0 || piece.x + piece.width > texture.width)
            && !(mirror ? cut(ref u1, ref u0, ref x1, ref x, 0, texture.width) : cut(ref u0, ref u1, ref x, ref x1, 0, texture.width)))
        {
            return false;
        }

        if ((piece.y < 0 || piece.y + piece.height > texture.height)
            && !(flip ? cut(ref v1, ref v0, ref y1, ref y, 0, texture.height) : cut(ref v0, ref v1, ref y, ref y1, 0, texture.height)))
        {
            return false;
        }

        if ((x < clip.left || x1 > clip.right) && !cut(ref x, ref x1, ref u0, ref u1, clip.left, clip.right))
        {
            return false;
        }

        if ((y < clip.top || y1 > clip.bottom) && !cut(ref y, ref y1, ref v0, ref v1, clip.top, clip.bottom))
        {
            return false;
        }

        write(ref quad, texture.corner(x, y, u0, v0), texture.corner(x1, y1, u1, v1), color, texture.page);
        return true;
    }

    /// <summary>
    /// A region by its transform code and anchor. Quarter turns go about a point half a pixel above the middle of the
    /// uncut rectangle, and the clip falls on the rectangle before the turn.
    /// </summary>
    public static bool region(ref Quad quad, Texture texture, in Piece piece, int transform, float x, float y, int anchor, in Bounds clip)
    {
        float width = piece.width, height = piece.height;
        if (anchor != 0)
        {
            x += (int)anchored(anchor, mGraphics.HCENTER, mGraphics.RIGHT, width);
            y += (int)anchored(anchor, mGraphics.VCENTER, mGraphics.BOTTOM, height);
        }

        if (transform == mGraphics.TRANS_NONE && width > 0 && height > 0)
        {
            // Most pictures are as stored and wholly in sight.
            Vector128<float> first = texture.corner(x, y, piece.x, piece.y), third = texture.beyond(first, width, height);
            if (texture.holds(piece) && clip.holds(first, third))
            {
                write(ref quad, first, third, uint.MaxValue, texture.page);
                return true;
            }
        }

        var mirror = transform is mGraphics.TRANS_MIRROR or mGraphics.TRANS_ROT180;
        var flip = transform is mGraphics.TRANS_MIRROR_ROT180 or mGraphics.TRANS_ROT180
            or mGraphics.TRANS_MIRROR_ROT270 or mGraphics.TRANS_MIRROR_ROT90;
        if (!upright(ref quad, texture, piece, x, y, width, height, mirror, flip, clip, uint.MaxValue))
        {
            return false;
        }

        if (transform is >= mGraphics.TRANS_MIRROR_ROT270 and <= mGraphics.TRANS_MIRROR_ROT90)
        {
            var sine = transform is mGraphics.TRANS_MIRROR_ROT270 or mGraphics.TRANS_ROT90 ? 1 : -1;
            turn(ref quad, x + width / 2, y + (height - 1) / 2, 0, sine);
            snap(ref quad);
        }

        return true;
    }

    /// <summary>How far an anchor moves a rectangle along one axis.</summary>
    public static float anchored(int anchor, int centre, int far, float length) =>
        ((anchor & centre) != 0 ? -length / 2 : 0) - ((anchor & far) != 0 ? length : 0);

    /// <summary>Turns a quad clockwise about a point.</summary>
    public static void turn(ref Quad quad, float aboutX, float aboutY, float cosine, float sine)
    {
        turn(ref quad.a);
        turn(ref quad.b);
        turn(ref quad.c);
        turn(ref quad.d);

        void turn(ref Corner corner)
        {
            float dx = corner.x - aboutX, dy = corner.y - aboutY;
            corner.x = aboutX + dx * cosine - dy * sine;
            corner.y = aboutY + dx * sine + dy * cosine;
        }
    }

    /// <summary>The pixel whose centre a fractional edge reaches first; an edge on a centre would sample between two texels.</summary>
    public static float snap(float edge) => MathF.Ceiling(edge - 0.5f);

    private static void snap(ref Quad quad)
    {
        quad.a.x = snap(quad.a.x);
        quad.a.y = snap(quad.a.y);
        quad.b.x = snap(quad.b.x);
        quad.b.y = snap(quad.b.y);
        quad.c.x = snap(quad.c.x);
        quad.c.y = snap(quad.c.y);
        quad.d.x = snap(quad.d.x);
        quad.d.y = snap(quad.d.y);
    }

    /// <summary>
    /// Fills in an upright quad from its first and third corner, each as x, y, u, v. This is the painter's innermost
    /// step: four wide stores take a third of the time of sixteen narrow ones.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static void write(ref Quad quad, Vector128<float> first, Vector128<float> third, uint color, int page)
    {
        var across = Vector128.Create(uint.MaxValue, 0, uint.MaxValue, 0).AsSingle();
        store(ref quad.a, first, color);
        store(ref quad.b, Vector128.ConditionalSelect(across, third, first), color);
        store(ref quad.c, third, color);
        store(ref quad.d, Vector128.ConditionalSelect(across, first, third), color);
        quad.page = page;

        static void store(ref Corner corner, Vector128<float> place, uint color)
        {
            Unsafe.WriteUnaligned(ref Unsafe.As<float, byte>(ref corner.x), place);
            corner.color = color;
        }
    }

    /// <summary>Cuts the span a to its limits and moves the span b along in proportion.</summary>
    private static bool cut(ref float a0, ref float a1, ref float b0, ref float b1, float low, float high)
    {
        if (a0 >= high || a1 <= low || a0 >= a1)
        {
            return false;
        }

        var slope = (b1 - b0) / (a1 - a0);
        if (a1 > high)
        {
            b1 -= (a1 - high) * slope;
            a1 = high;
        }

        if (a0 < low)
        {
            b0 += (low - a0) * slope;
            a0 = low;
        }

        return true;
    }

    /// <summary>Cuts a convex polygon to the clip, edge by edge, and returns how many corners are left in <paramref name="points"/>.</summary>
    public static int cutPolygon(Span<(float x, float y)> points, int count, in Bounds clip)
    {
        Span<(float x, float y)> kept = stackalloc (float, float)[points.Length];
        for (var side = 0; side < 4 && count > 0; side++)
        {
            var n = 0;
            var from = points[count - 1];
            var fromInside = inside(from, side, clip);
            for (var i = 0; i < count; i++)
            {
                var to = points[i];
                var toInside = inside(to, side, clip);
                if (fromInside < 0 != toInside < 0)
                {
                    var part = fromInside / (fromInside - toInside);
                    kept[n++] = (from.x + (to.x - from.x) * part, from.y + (to.y - from.y) * part);
                }

                if (toInside >= 0)
                {
                    kept[n++] = to;
                }

                (from, fromInside) = (to, toInside);
            }

            kept[..n].CopyTo(points);
            count = n;
        }

        return count;

        static float inside((float x, float y) point, int side, in Bounds clip) => side switch
        {
            0 => point.x - clip.left,
            1 => clip.right - point.x,
            2 => point.y - clip.top,
            _ => clip.bottom - point.y,
        };
    }
}
