using Vardeen.Art.Core;

namespace Vardeen.Art.Interface;

/// <summary>Larger single pictures of the interface: emblems behind slots, a glass, the fallen player.</summary>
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
            var text = new Canvas(Letters.width("18+"), Letters.HEIGHT);
            Letters.draw(text, 0, 0, "18+", Palette.WHITE);
            canvas.draw(text.enlarged(2), 29, 7);
        });
        gallery.add("/interface/ar", 15, 15, canvas =>
        {
            canvas.body(Shape.star(15, 16, 14, 6.5, 5), Palette.brass, 4, 0.4);
            canvas.outline(Palette.PLUM);
        });
        gallery.add("/interface/die_char", 28, 42, fallen);
        gallery.add("/interface/eyedie", 14, 5, canvas =>
        {
            foreach (double x in new[] { 8.0, 20.0 })
            {
                canvas.fill(Shape.curve(1.8, 1.8, x - 3.5, 4, x, 6.5, x + 3.5, 4), Palette.PLUM);
            }
        });
        gallery.add("/interface/monsample", 36, 36, canvas =>
        {
            Shape beast = Shape.blob(8, 60, 12, 36, 20, 22, 18, 6, 30, 16, 42, 16, 54, 6, 52, 22, 60, 36, 64, 60, 36, 66);
            canvas.body(beast, Palette.stone, 12, -0.5);
            canvas.fill(Shape.circle(28, 32, 3.4).and(Shape.circle(44, 32, 3.4)), Palette.stone[4]);
            canvas.outline(Palette.PLUM);
        });
    }

    /// <summary>The left half of a ring with a star of that many rays; the game adds the mirrored right half.</summary>
    private static void halfEmblem(Canvas canvas, int rays)
    {
        const double x = 108, y = 105;
        canvas.fill(Shape.circle(x, y, 102), Palette.wood[1]);
        canvas.fill(Shape.ring(x, y, 99, 5), Palette.brass[2]);
        canvas.fill(Shape.ring(x, y, 100.5, 1.5), Palette.brass[3]);
        canvas.fill(Shape.ring(x, y, 86, 2), Palette.brass[1]);
        Shape star = Shape.star(x, y, 84, rays == 5 ? 33 : 48, rays);
        canvas.fill(star, Palette.brass[2]);
        canvas.fill(star.grow(-3), Palette.RIM_DEEP);
        canvas.fill(star.grow(-9).minus(star.grow(-10.5)), Palette.brass[1]);
        for (int i = 0; i < rays; i++)
        {
            double angle = (180.0 + 360.0 * i / rays - 90) * Math.PI / 180;
            double px = x + Math.Cos(angle) * 72, py = y + Math.Sin(angle) * 72;
            canvas.body(Shape.circle(px, py, 6), Palette.brass, 4);
            canvas.body(Shape.circle(px, py, 3), Palette.red, 2);
        }
        canvas.fill(Shape.circle(x, y, 22), Palette.brass[2]);
        canvas.fill(Shape.circle(x, y, 19), Palette.wood[1]);
    }

    private static void glass(Canvas canvas)
    {
        Shape cup = Shape.polygon(17, 4, 39, 4, 51, 56, 5, 56);
        canvas.body(cup, Palette.jade, 9);
        canvas.body(Shape.box(2, 54, 52, 7, 3), Palette.brass, 3);
        canvas.body(Shape.box(15, 2, 26, 5, 2), Palette.brass, 3);
        canvas.fill(Shape.polygon(18, 12, 22, 12, 16, 46, 11, 46), Palette.jade[4]);
        canvas.layer(flower => { flower.view(16, 20, 0.8); Symbols.lotus(flower); }, Palette.jade[0]);
        canvas.outline(Palette.PLUM);
    }

    /// <summary>A hero who has sunk to the ground, pale, hat fallen beside; the game lays closed eyes over the face.</summary>
    private static void fallen(Canvas canvas)
    {
        canvas.layer(hat => hat.body(Shape.polygon(1, 76, 15, 58, 27, 78, 12, 81), Palette.earth, 4), Palette.PLUM);
        canvas.layer(robe =>
        {
            robe.body(Shape.blob(14, 80, 14, 64, 20, 54, 36, 54, 44, 64, 52, 74, 52, 81, 32, 82), Palette.dusk, 8);
            robe.body(Shape.stroke(8, 6, 19, 59, 14, 75), Palette.dusk, 4, 0.4);
            robe.body(Shape.stroke(8, 6, 38, 59, 43, 75), Palette.dusk, 4, 0.4);
            robe.body(Shape.box(18, 67, 21, 4), Palette.stone, 2);
        }, Palette.PLUM);
        canvas.layer(head =>
        {
            head.body(Shape.ellipse(28, 34, 18, 19), Palette.stone, 8, -1);
            head.body(Shape.ellipse(28, 41, 14.5, 13.5), Palette.skin, 7, 0.8);
            head.fill(Shape.blob(12, 38, 14, 24, 28, 18, 42, 24, 44, 38, 36, 30, 27, 33, 20, 30), Palette.stone[1]);
        }, Palette.PLUM);
    }
}
