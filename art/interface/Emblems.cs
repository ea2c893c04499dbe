/*
 * Registers a handful of unrelated interface pictures, each drawn from shapes on a canvas of twice
 * the given size. The two rebuild emblems share halfEmblem and differ in their number of rays; the
 * glass has its own method and the rest are drawn in place. Shapes are painted from back to front,
 * and an outline, where there is one, comes last because it works from what is already on the
 * canvas.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Interface;

/// <summary>Larger single pictures of the interface: emblems behind slots, a glass.</summary>
public static class Emblems
{
    public static void add(Gallery gallery)
    {
        gallery.add("/interface/rebuild", 54, 105, canvas => halfEmblem(canvas, 5));
        gallery.add("/interface/rebuild2", 54, 105, canvas => halfEmblem(canvas, 6));
        gallery.add("/interface/glass", 28, 32, glass);
        gallery.add("/interface/18", 40, 12, canvas =>
        {
            Trim.plate(canvas, Shape.box(0, 0, 80, 24, 7), Palette.red[1], Palette.red[1], Palette.red[2]);
            // The text gets a small canvas of its own and is enlarged before it is placed. The
            // offset 29, 7 is fixed, so a longer text would grow to the right and not stay
            // centred.
            var text = new Canvas(Letters.width("18+"), Letters.HEIGHT);
            Letters.draw(text, 0, 0, "18+", Palette.WHITE);
            canvas.draw(text.enlarged(2), 29, 7);
        });
        gallery.add("/interface/ar", 15, 15, canvas =>
        {
            canvas.body(Shape.star(15, 16, 14, 6.5, 5), Palette.brass, 4, 0.4);
            canvas.outline(Palette.PLUM);
        });
        gallery.add("/interface/monsample", 36, 36, canvas =>
        {
            var beast = Shape.blob(8, 60, 12, 36, 20, 22, 18, 6, 30, 16, 42, 16, 54, 6, 52, 22, 60, 36, 64, 60, 36, 66);
            canvas.body(beast, Palette.stone, 12, -0.5);
            canvas.fill(Shape.circle(28, 32, 3.4).and(Shape.circle(44, 32, 3.4)), Palette.stone[4]);
            canvas.outline(Palette.PLUM);
        });
    }

    /// <summary>The left half of a ring with a star of that many rays; the game adds the mirrored right half.</summary>
    private static void halfEmblem(Canvas canvas, int rays)
    {
        // The centre lies on the right edge of the canvas, which is 108 wide, so the right half of
        // every shape here falls outside.
        const double x = 108, y = 105;
        canvas.fill(Shape.circle(x, y, 102), Palette.wood[1]);
        canvas.fill(Shape.ring(x, y, 99, 5), Palette.brass[2]);
        canvas.fill(Shape.ring(x, y, 100.5, 1.5), Palette.brass[3]);
        canvas.fill(Shape.ring(x, y, 86, 2), Palette.brass[1]);
        var star = Shape.star(x, y, 84, rays == 5 ? 33 : 48, rays);
        canvas.fill(star, Palette.brass[2]);
        canvas.fill(star.grow(-3), Palette.RIM_DEEP);
        canvas.fill(star.grow(-9).minus(star.grow(-10.5)), Palette.brass[1]);
        for (var i = 0; i < rays; i++)
        {
            // Bead 0 sits straight below the centre at 90 degrees, the next ones follow clockwise.
            // With five rays, bead 1 is at 162 degrees, about (39.5, 127), while beads 3 and 4
            // land beyond the right edge.
            var angle = (180.0 + 360.0 * i / rays - 90) * Math.PI / 180;
            double px = x + Math.Cos(angle) * 72, py = y + Math.Sin(angle) * 72;
            canvas.body(Shape.circle(px, py, 6), Palette.brass, 4);
            canvas.body(Shape.circle(px, py, 3), Palette.red, 2);
        }

        canvas.fill(Shape.circle(x, y, 22), Palette.brass[2]);
        canvas.fill(Shape.circle(x, y, 19), Palette.wood[1]);
    }

    private static void glass(Canvas canvas)
    {
        var cup = Shape.polygon(17, 4, 39, 4, 51, 56, 5, 56);
        canvas.body(cup, Palette.jade, 9);
        canvas.body(Shape.box(2, 54, 52, 7, 3), Palette.brass, 3);
        canvas.body(Shape.box(15, 2, 26, 5, 2), Palette.brass, 3);
        canvas.fill(Shape.polygon(18, 12, 22, 12, 16, 46, 11, 46), Palette.jade[4]);
        // The view must be set before the lotus is drawn, as it moves and shrinks what follows to
        // fit the cup.
        canvas.layer(flower => { flower.view(16, 20, 0.8); Symbols.lotus(flower); }, Palette.jade[0]);
        canvas.outline(Palette.PLUM);
    }
}
