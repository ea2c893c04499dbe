/*
 * Builds outlines as functions from a point to a distance and combines them without touching
 * pixels. The factories circle, ellipse, box, polygon and stroke make the basic shapes; the other
 * methods wrap the functions of existing shapes in a new one and leave those unchanged, so calls
 * can be chained. Each new shape also works out its box, and that box has to hold the whole
 * outline, because and relies on it to skip work. Coordinates grow to the right and downwards.
 */
namespace Vardeen.Art.Core;

/// <summary>
/// An outline given by its signed distance (negative inside), in pixels, with the box that holds it.
/// Distances let one shape be filled, shaded as a rounded body, grown or hollowed.
/// </summary>
public sealed class Shape(Func<double, double, double> distance, double left, double top, double right, double bottom)
{
    public double left { get; } = left;
    public double top { get; } = top;
    public double right { get; } = right;
    public double bottom { get; } = bottom;

    public double at(double x, double y) => distance(x, y);

    public static Shape circle(double x, double y, double radius) => ellipse(x, y, radius, radius);

    /// <summary>
    /// Scales the point to a unit circle and divides by the slope there to get back to pixels. This
    /// is exact for a circle and only close for other ellipses away from their axes. Both radii
    /// must be above zero, since they are divisors.
    /// </summary>
    public static Shape ellipse(double x, double y, double radiusX, double radiusY)
    {
        var small = Math.Min(radiusX, radiusY);
        return new((px, py) =>
        {
            double dx = (px - x) / radiusX, dy = (py - y) / radiusY;
            var reach = Math.Sqrt(dx * dx + dy * dy);
            // At the centre the slope is zero and the division would give NaN, so the depth is
            // taken directly: the smaller radius.
            if (reach < 1e-9)
            {
                return -small;
            }

            double gx = dx / radiusX, gy = dy / radiusY;
            return reach * (reach - 1) / Math.Sqrt(gx * gx + gy * gy);
        }, x - radiusX, y - radiusY, x + radiusX, y + radiusY);
    }

    /// <summary>
    /// Measures to an inner box that is smaller by the corner radius on each side, then takes the
    /// radius off. For box(0, 0, 10, 10, 2) the point (12, 5) lies 4 from the inner box, so 4 - 2 =
    /// 2 from the edge.
    /// </summary>
    public static Shape box(double x, double y, double width, double height, double corner = 0)
    {
        double halfX = width / 2 - corner, halfY = height / 2 - corner;
        double midX = x + width / 2, midY = y + height / 2;
        return new((px, py) =>
        {
            double dx = Math.Abs(px - midX) - halfX, dy = Math.Abs(py - midY) - halfY;
            double outX = Math.Max(dx, 0), outY = Math.Max(dy, 0);
            return Math.Sqrt(outX * outX + outY * outY) + Math.Min(Math.Max(dx, dy), 0) - corner;
        }, x, y, x + width, y + height);
    }

    /// <summary>A closed outline through x, y pairs.</summary>
    public static Shape polygon(params double[] points)
    {
        double left = double.MaxValue, top = double.MaxValue, right = double.MinValue, bottom = double.MinValue;
        for (var i = 0; i < points.Length; i += 2)
        {
            left = Math.Min(left, points[i]);
            right = Math.Max(right, points[i]);
            top = Math.Min(top, points[i + 1]);
            bottom = Math.Max(bottom, points[i + 1]);
        }

        // The function keeps the array itself, so changing the points afterwards would move the
        // outline but not its box.
        return new((px, py) =>
        {
            var nearest = double.MaxValue;
            var inside = false;
            // Starting j at the last point adds the edge that closes the outline.
            for (int i = 0, j = points.Length - 2; i < points.Length; j = i, i += 2)
            {
                double ax = points[i], ay = points[i + 1], bx = points[j], by = points[j + 1];
                nearest = Math.Min(nearest, toSegment(px, py, ax, ay, bx, by, out _));
                // Counts edges crossed on the way right; an odd number means inside. Level edges
                // fail the first test, so by - ay is never zero in the division.
                if (ay > py != by > py && px < (bx - ax) * (py - ay) / (by - ay) + ax)
                {
                    inside = !inside;
                }
            }

            return inside ? -nearest : nearest;
        }, left, top, right, bottom);
    }

    /// <summary>A closed smooth outline that passes through x, y pairs.</summary>
    public static Shape blob(params double[] points) => polygon(smooth(points, closed: true));

    /// <summary>A round-ended stroke along x, y pairs, its thickness running from one end's to the other's.</summary>
    public static Shape stroke(double startWidth, double endWidth, params double[] points)
    {
        double radiusA = startWidth / 2, radiusB = endWidth / 2, widest = Math.Max(radiusA, radiusB);
        double left = double.MaxValue, top = double.MaxValue, right = double.MinValue, bottom = double.MinValue;
        var pieces = points.Length / 2 - 1;
        for (var i = 0; i < points.Length; i += 2)
        {
            left = Math.Min(left, points[i] - widest);
            right = Math.Max(right, points[i] + widest);
            top = Math.Min(top, points[i + 1] - widest);
            bottom = Math.Max(bottom, points[i + 1] + widest);
        }

        return new((px, py) =>
        {
            var nearest = double.MaxValue;
            for (var i = 0; i < pieces; i++)
            {
                var gap = toSegment(px, py, points[2 * i], points[2 * i + 1], points[2 * i + 2], points[2 * i + 3], out var along);
                // Each piece takes an equal share of the taper, however long it is: from width 10
                // to 4 over two pieces, the radius at the middle point is 3.5.
                var radius = radiusA + (radiusB - radiusA) * (i + along) / pieces;
                nearest = Math.Min(nearest, gap - radius);
            }

            return nearest;
        }, left, top, right, bottom);
    }

    /// <summary>A stroke bent smoothly through x, y pairs.</summary>
    public static Shape curve(double startWidth, double endWidth, params double[] points) =>
        stroke(startWidth, endWidth, smooth(points, closed: false));

    /// <summary>A point on the line that such a stroke follows, from its start (0) to its end (1).</summary>
    public static (double x, double y) along(double[] points, double t)
    {
        var line = smooth(points, closed: false);
        // The limit keeps t = 1 on the last piece, with part = 1, instead of reading past the end.
        // Through three points there are 12 pieces, so t = 0.5 lands exactly on the second point.
        int pieces = line.Length / 2 - 1, piece = Math.Min((int)(t * pieces), pieces - 1);
        var part = t * pieces - piece;
        return (line[2 * piece] + (line[2 * piece + 2] - line[2 * piece]) * part, line[2 * piece + 1] + (line[2 * piece + 3] - line[2 * piece + 1]) * part);
    }

    /// <summary>
    /// The radius has to exceed half the thickness, or the circle for the hole has no positive
    /// radius.
    /// </summary>
    public static Shape ring(double x, double y, double radius, double thickness) =>
        circle(x, y, radius + thickness / 2).minus(circle(x, y, radius - thickness / 2));

    /// <summary>
    /// Tips and notches alternate, 180 / rays degrees apart: with five rays the first tip points up
    /// at -90 and the first notch follows at -54.
    /// </summary>
    public static Shape star(double x, double y, double outer, double inner, int rays, double turn = -90)
    {
        var points = new double[rays * 4];
        for (var i = 0; i < rays * 2; i++)
        {
            double angle = (turn + 180.0 * i / rays) * Math.PI / 180, reach = i % 2 == 0 ? outer : inner;
            points[2 * i] = x + Math.Cos(angle) * reach;
            points[2 * i + 1] = y + Math.Sin(angle) * reach;
        }

        return polygon(points);
    }

    /// <summary>
    /// The nearer distance wins. The other shape is only evaluated when its box doesn't rule it
    /// out, which keeps long chains such as a line of letters cheap.
    /// </summary>
    public Shape and(Shape other) => new((x, y) =>
        {
            var near = at(x, y);
            return other.isFarther(x, y, near) ? near : Math.Min(near, other.at(x, y));
        },
        Math.Min(left, other.left), Math.Min(top, other.top), Math.Max(right, other.right), Math.Max(bottom, other.bottom));

    /// <summary>Joins two shapes with a rounded fillet between them.</summary>
    public Shape melt(Shape other, double softness) => new((x, y) =>
        {
            double a = at(x, y), b = other.at(x, y);
            // Runs from 1 where both outlines are equally near to 0 where they differ by softness
            // or more. With softness 8 and both distances 3, the result is 3 - 2 = 1. Softness
            // must be above zero.
            var mix = Math.Max(softness - Math.Abs(a - b), 0) / softness;
            return Math.Min(a, b) - mix * mix * softness / 4;
        },
        Math.Min(left, other.left), Math.Min(top, other.top), Math.Max(right, other.right), Math.Max(bottom, other.bottom));

    /// <summary>
    /// Cutting can't enlarge a shape, so the box stays as it was.
    /// </summary>
    public Shape minus(Shape other) => new((x, y) => Math.Max(at(x, y), -other.at(x, y)), left, top, right, bottom);

    public Shape within(Shape other) => new((x, y) => Math.Max(at(x, y), other.at(x, y)),
        Math.Max(left, other.left), Math.Max(top, other.top), Math.Min(right, other.right), Math.Min(bottom, other.bottom));

    /// <summary>Swells the shape by some pixels, or shrinks it by a negative number.</summary>
    public Shape grow(double by) => new((x, y) => at(x, y) - by, left - by, top - by, right + by, bottom + by);

    public Shape move(double dx, double dy) => new((x, y) => at(x - dx, y - dy), left + dx, top + dy, right + dx, bottom + dy);

    /// <summary>
    /// The point is taken back to the unscaled shape, and the distance found there is multiplied so
    /// that it remains in pixels: at factor 0.5 a distance of 4 becomes 2. The factor must be above
    /// zero.
    /// </summary>
    public Shape scale(double factor, double x = 0, double y = 0) => new(
        (px, py) => at(x + (px - x) / factor, y + (py - y) / factor) * factor,
        x + (left - x) * factor, y + (top - y) * factor, x + (right - x) * factor, y + (bottom - y) * factor);

    /// <summary>Mirrors left and right about the upright line at x.</summary>
    public Shape mirror(double x) => new((px, py) => at(2 * x - px, py), 2 * x - right, top, 2 * x - left, bottom);

    /// <summary>Turns clockwise by degrees about a point.</summary>
    public Shape turn(double degrees, double x, double y)
    {
        double cos = Math.Cos(degrees * Math.PI / 180), sin = Math.Sin(degrees * Math.PI / 180);
        double midX = (left + right) / 2 - x, midY = (top + bottom) / 2 - y;
        double halfX = (right - left) / 2, halfY = (bottom - top) / 2;
        double newX = x + midX * cos - midY * sin, newY = y + midX * sin + midY * cos;
        // The new box holds the turned old box, not the outline itself, so it can only be loose: a
        // 10 by 10 box turned by 45 degrees becomes about 14.1 wide, and 20 after a second such
        // turn.
        double reachX = halfX * Math.Abs(cos) + halfY * Math.Abs(sin), reachY = halfX * Math.Abs(sin) + halfY * Math.Abs(cos);
        return new((px, py) => at(x + (px - x) * cos + (py - y) * sin, y - (px - x) * sin + (py - y) * cos),
            newX - reachX, newY - reachY, newX + reachX, newY + reachY);
    }

    /// <summary>True when the box alone shows that the shape is farther away than a distance.</summary>
    private bool isFarther(double x, double y, double than)
    {
        double dx = Math.Max(Math.Max(left - x, x - right), 0), dy = Math.Max(Math.Max(top - y, y - bottom), 0);
        // The signed square keeps the sign of a negative distance, so any point outside the box
        // counts as farther when the first shape already covers it. Points within the box never
        // pass, since the box says nothing about them.
        return dx + dy > 0 && dx * dx + dy * dy > than * Math.Abs(than);
    }

    private static double toSegment(double px, double py, double ax, double ay, double bx, double by, out double along)
    {
        double dx = bx - ax, dy = by - ay, length = dx * dx + dy * dy;
        // Here length is the squared length. Two equal points would divide by zero, so along
        // becomes 0 and the gap is measured to that point.
        along = length == 0 ? 0 : Math.Clamp(((px - ax) * dx + (py - ay) * dy) / length, 0, 1);
        double gapX = px - ax - along * dx, gapY = py - ay - along * dy;
        return Math.Sqrt(gapX * gapX + gapY * gapY);
    }

    /// <summary>
    /// Runs a Catmull-Rom spline through the points, six steps to a span; step 0 gives the point
    /// itself, so each one is kept.
    /// </summary>
    private static double[] smooth(double[] points, bool closed)
    {
        const int steps = 6;
        int count = points.Length / 2, spans = closed ? count : count - 1;
        // Neighbours beyond the ends wrap round in a closed outline; in an open one the end point
        // is repeated.
        int at(int i) => closed ? (i + count) % count : Math.Clamp(i, 0, count - 1);
        var result = new List<double>();
        for (var i = 0; i < spans; i++)
        {
            for (var step = 0; step < steps; step++)
            {
                var t = (double)step / steps;
                for (var axis = 0; axis < 2; axis++)
                {
                    double a = points[2 * at(i - 1) + axis], b = points[2 * at(i) + axis];
                    double c = points[2 * at(i + 1) + axis], d = points[2 * at(i + 2) + axis];
                    result.Add(0.5 * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t));
                }
            }
        }

        // Steps stop at 5/6 of a span, so an open line still lacks its last point. A closed one
        // leads back to its first, which polygon joins.
        if (!closed)
        {
            result.AddRange(points[^2..]);
        }

        return [.. result];
    }
}
