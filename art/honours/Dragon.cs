/*
 * Lays a dragon on a 96 pixel canvas in layers: the mane, the body over its outline, the spots
 * along the spine, and last the head with its pearl. Directions are degrees clockwise from the
 * top, and one method turns them into points on a winding spine that mane, body and spots share.
 * The ramps need entries up to index 4 for the scales and 2 for the mane.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Honours;

/// <summary>The dragon that guards the highest soul rings: it lies round their rim and reaches for a pearl.</summary>
public static class Dragon
{
    private const double MIDDLE = 48, RADIUS = 37;
    private const int TAIL = 50, NECK = 308;

    public static void draw(Canvas canvas, Ramp scales, Ramp mane)
    {
        var spine = new List<double>();
        // The span of 258 is 43 steps of 6, so the last point falls exactly on NECK, where the
        // head is set. A span that 6 does not divide would end the body short of it.
        for (var degrees = TAIL; degrees <= NECK; degrees += 6)
        {
            (var x, var y) = at(degrees, 0);
            spine.AddRange([x, y]);
        }

        var body = Shape.stroke(3, 12, [.. spine]);
        for (var degrees = TAIL + 20; degrees < NECK - 8; degrees += 11)
        {
            // Grows from about 2.8 at 70 degrees to 6.7 at 290. The tip lies at degrees - 6,
            // behind the base, so the mane leans towards the tail.
            var size = 2.5 + 4.5 * (degrees - TAIL) / (NECK - TAIL);
            (var ax, var ay) = at(degrees - 5, size * 0.4);
            (var bx, var by) = at(degrees + 5, size * 0.4);
            (var tipX, var tipY) = at(degrees - 6, size * 0.5 + 5);
            fringe(canvas, Shape.polygon(ax, ay, bx, by, tipX, tipY), mane);
        }

        canvas.fill(body.grow(1.2), mane[0]);
        canvas.fill(body, scales[1]);
        canvas.fill(body.grow(-1.3), scales[2]);
        for (var degrees = TAIL + 30; degrees < NECK; degrees += 7)
        {
            (var x, var y) = at(degrees, 0);
            canvas.fill(Shape.circle(x, y, 0.8 + 2 * (degrees - TAIL) / (NECK - TAIL)), scales[3]);
        }

        head(canvas, scales, mane);
    }

    /// <summary>A point beside the spine, which winds as it goes round.</summary>
    private static (double x, double y) at(double degrees, double outwards)
    {
        double angle = degrees * Math.PI / 180, far = RADIUS + 2 * Math.Sin(degrees * 5 * Math.PI / 180) + outwards;
        return (MIDDLE + Math.Sin(angle) * far, MIDDLE - Math.Cos(angle) * far);
    }

    private static void fringe(Canvas canvas, Shape shape, Ramp ramp)
    {
        canvas.fill(shape.grow(1), ramp[0]);
        canvas.fill(shape, ramp[2]);
    }

    /// <summary>
    /// The extra 2 in the move matches the spine: at 308 degrees its wave adds 2 * sin(1540°),
    /// about 1.97, to RADIUS. Another NECK or wave needs another offset, or head and body come
    /// apart.
    /// </summary>
    private static void head(Canvas canvas, Ramp scales, Ramp mane)
    {
        // Drawn as if it looked to the right from the top of the ring, then turned to its neck.
        Shape place(Shape shape) => shape.turn(24, 0, 0).move(MIDDLE, MIDDLE - RADIUS - 2).turn(NECK, MIDDLE, MIDDLE);
        foreach (var tuft in new[] { Shape.curve(7, 1, 5, -5, -3, -10, -12, -9), Shape.curve(8, 1, 4, 6, -4, 11, -13, 12), Shape.curve(7, 1, 7, 8, 2, 15, -6, 19) })
        {
            fringe(canvas, place(tuft), mane);
        }

        var horn = Shape.curve(4.2, 1.6, 7, -8, 2, -15, -7, -18).and(Shape.curve(3, 1.4, 2, -14, 4, -18, 3, -22));
        var jaw = Shape.blob(2, 2, 9, 4, 15, 6, 22, 5, 23, 8, 15, 11, 4, 9);
        var upper = Shape.blob(-1, 0, 1, -7, 7, -10, 12, -9, 16, -5, 21, -8, 26, -6, 27, -1, 20, 0, 12, 1, 8, 4, 1, 7);
        // Outlined as one shape before any colour is laid, so no dark line cuts between horn, jaw
        // and upper head.
        canvas.fill(place(upper.and(horn).and(jaw).grow(1.3)), mane[0]);
        canvas.fill(place(horn), scales[4]);
        canvas.fill(place(jaw), scales[1]);
        canvas.fill(place(upper), scales[2]);
        canvas.fill(place(upper.grow(-2.2).move(0, -0.6)), scales[3]);
        canvas.fill(place(Shape.polygon(21, -1, 25, -1, 22.6, 4).and(Shape.polygon(14, 0, 17, 0, 15, 3.6))), scales[4]);
        canvas.fill(place(Shape.ellipse(10.5, -4.5, 2.8, 2.4)), mane[0]);
        canvas.fill(place(Shape.circle(11, -4.8, 1.2)), scales[4]);
        canvas.fill(place(Shape.circle(24, -5, 1)), mane[0]);
        var pearl = place(Shape.circle(37, 7, 5));
        canvas.fill(pearl.grow(1.3), mane[0]);
        canvas.fill(pearl, scales[3]);
        canvas.fill(pearl.grow(-1.6), scales[4]);
    }
}
