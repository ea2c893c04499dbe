/*
 * Registers two sizes of shadow and a four-frame water ripple. Both shadows share one method that
 * takes its measures from the canvas, while the ripple is built around the fixed centre (28, 17)
 * of its own canvas.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Interface;

/// <summary>What lies at an actor's feet: shadows and the ripple of shallow water.</summary>
public static class Ground
{
    public static void add(Gallery gallery)
    {
        gallery.add("/shadow", 26, 10, canvas => shadow(canvas));
        gallery.add("/shadow1", 40, 14, canvas => shadow(canvas));
        gallery.add("/water", 28, 17, 4, (canvas, step) =>
        {
            // Frames 0 and 1 are the still ripple, 2 and 3 add the splash; the odd frame of each
            // pair is the wider one, by 3.
            var moving = step > 1;
            double grown = step % 2 * 3;
            ripple(canvas, 17 + grown, 8 + grown * 0.6, 3, Palette.water[5], 0.9);
            ripple(canvas, 23 + grown, 12 + grown * 0.6, 2, Palette.water[4], 0.7);
            if (moving)
            {
                foreach (var side in new[] { -1.0, 1.0 })
                {
                    double x = 28 + side * (18 + grown), y = 12 - grown;
                    canvas.fill(Shape.stroke(3, 1.5, x, y, x + side * 2, y - 5), Palette.water[5]);
                    // The drop stays at height 6 in both splash frames: 12 - 6 + 0 and 9 - 6 + 3.
                    canvas.fill(Shape.circle(x + side * 5, y - 6 + grown, 1.5), Palette.WHITE);
                }
            }
        });
    }

    private static void shadow(Canvas canvas)
    {
        double x = canvas.width / 2.0, y = canvas.height / 2.0;
        canvas.fill(Shape.ellipse(x, y, x, y), Palette.stone[0], 0.25);
        // The smaller ellipse lies over the first and darkens the middle, leaving a softer rim.
        canvas.fill(Shape.ellipse(x, y, x - 4, y - 2.5), Palette.stone[0], 0.27);
    }

    private static void ripple(Canvas canvas, double radiusX, double radiusY, double thick, uint colour, double strength)
    {
        // The inner ellipse sits 0.8 higher, so the ring is heavier in front: with thick 3 it
        // measures 2.6 at the bottom and 1 at the top.
        var ring = Shape.ellipse(28, 17, radiusX, radiusY).minus(Shape.ellipse(28, 16.2, radiusX - thick, radiusY - thick * 0.6));
        canvas.fill(ring, colour, strength);
    }
}
