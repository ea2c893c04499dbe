/*
 * Dresses a horse drawn by Mounts in cloth, steel and plumes. The draw method paints the plain
 * horse first, then hands over to side, front or back, which lay the armour on top from the
 * farthest piece to the nearest. All three take the same y, raised with the horse's body, and the
 * same sway for loose parts. The cloth method cuts the hanging cloths for all of them, and layer
 * gives the pieces their common outline.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.People;

/// <summary>A charger in full armour: a long cloth down to its knees, and a mask with a spike.</summary>
public static class WarHorse
{
    private static readonly Mounts.Coat coat = new(Dyes.night, Dyes.moss, Dyes.moss);

    public static void draw(Canvas canvas, Facing facing, int step)
    {
        // The minus turns the rise into an upward shift, so the armour stays on the body. The sway
        // runs 0, 4, 1, -2 over steps 1 to 4, and pieces that hang take all or half of it.
        double y = -Mounts.rise(facing, step), sway = step switch { 2 => 4, 3 => 1, 4 => -2, _ => 0 };
        Mounts.draw(canvas, coat, facing, step);
        (facing switch { Facing.Left => side, Facing.Down => front, _ => (Action<Canvas, double, double>)back })(canvas, y, sway);
    }

    private static void layer(Canvas canvas, Action<Canvas> draw) => canvas.layer(draw, Dyes.OUTLINE);

    /// <summary>Cloth with a golden hem that hangs in points.</summary>
    private static void cloth(Canvas canvas, Shape whole, double hem, double from, double to)
    {
        var fringe = Shape.box(from, hem - 20, to - from, 20);
        // One point for about 9 units of width, then spread evenly: a cloth 42 wide gets 5 points,
        // 8.4 apart. Each triangle is 10 wide at its base, so neighbours join as long as the
        // spacing stays at 10 or less.
        var points = (int)Math.Round((to - from) / 9);
        for (var i = 0; i < points; i++)
        {
            var x = from + (i + 0.5) * (to - from) / points;
            fringe = fringe.and(Shape.polygon(x - 5, hem - 1, x + 5, hem - 1, x, hem + 6));
        }

        layer(canvas, front =>
        {
            // The fringe bounds the cloth near the hem and the tall box leaves it free above. They
            // overlap by 4, from hem - 20 to hem - 16, so no gap opens between them. The outline
            // passed in must reach below hem + 6 where the points hang, or their tips are cut off.
            var cut = whole.within(fringe.and(Shape.box(from - 20, hem - 80, to - from + 40, 64)));
            front.body(cut, Dyes.moss, 8, 0.1);
            // Taking away a copy moved 3 up leaves a strip along the lower edge, which follows the
            // points.
            front.glaze(fringe.minus(fringe.move(0, -3)).within(cut), Dyes.gold[3]);
            front.glaze(Shape.box(from - 20, hem - 7, to - from + 40, 1.6).within(cut), Dyes.gold[4]);
        });
    }

    private static void side(Canvas canvas, double y, double sway)
    {
        // Rump cloth, then chest cloth, as the horse looks left. Lower corners take the full sway
        // and the fringe half, so the hem trails less than the cloth.
        cloth(canvas, Shape.blob(12, y - 44, 27, y - 44, 35, y - 33, 37 + sway, y - 8, 24 + sway, y + 2, 10 + sway, y - 8, 11, y - 26), y - 11, 8 + sway * 0.5, 38 + sway * 0.5);
        cloth(canvas, Shape.blob(-24, y - 42, -10, y - 42, -9, y - 24, -8 + sway, y - 8, -22 + sway, y + 2, -34 + sway, y - 9, -31, y - 30), y - 11, -35 + sway * 0.5, -7 + sway * 0.5);
        // A circle less a smaller, shifted one leaves a crescent.
        canvas.fill(Shape.circle(24 + sway * 0.5, y - 27, 5.5).minus(Shape.circle(26.4 + sway * 0.5, y - 28.4, 4.4)), Dyes.gold[4]);
        // Plates run down the neck; the mask leaves only eye and mouth free.
        for (var i = 0; i < 4; i++)
        {
            double px = -28 + i * 3.6, py = y - 59 + i * 7;
            layer(canvas, plate => plate.body(Shape.blob(px - 7, py - 3, px + 6, py - 5, px + 8, py + 3, px - 5, py + 6), Dyes.steel, 4, 0.5));
        }

        layer(canvas, mask =>
        {
            var steel = Shape.blob(-25, y - 69, -35, y - 70, -46, y - 61, -52, y - 53, -46, y - 51, -40, y - 54, -33, y - 54, -26, y - 56);
            mask.body(steel, Dyes.steel, 5, 0.7);
            mask.glaze(steel.minus(steel.move(0, -2.4)), Dyes.gold[3]);
        });
        // The eye is painted over the steel, so it must follow the mask.
        canvas.fill(Shape.ellipse(-37, y - 60, 2.6, 2.4), Dyes.OUTLINE);
        canvas.fill(Shape.circle(-37.6, y - 60.6, 1), Dyes.amber[4]);
        layer(canvas, spike => spike.body(Shape.polygon(-44, y - 63, -53, y - 76, -38, y - 67), Dyes.gold, 2, 0.5));
        layer(canvas, plume => plume.body(Shape.curve(8, 2, -31, y - 71, -31, y - 82, -25 + sway * 0.5, y - 90), Dyes.moss, 4, 0.5));
    }

    private static void front(Canvas canvas, double y, double sway)
    {
        cloth(canvas, Shape.blob(-13, y - 40, 13, y - 40, 20, y - 28, 21, y - 8, 0, y + 4, -21, y - 8, -20, y - 28), y - 9, -21, 21);
        var low = y + 9;
        layer(canvas, head =>
        {
            // The cloth has just covered the chest, so the head is painted again over it. The mask
            // ends at low - 30 and the head at low - 22, which leaves the muzzle bare.
            head.body(Shape.blob(-10, low - 53, 0, low - 58, 10, low - 53, 10, low - 43, 7, low - 33, 7, low - 26, 0, low - 22, -7, low - 26, -7, low - 33, -10, low - 43), coat.hide, 6, 0.2);
            var steel = Shape.blob(-10.5, low - 54, 0, low - 59, 10.5, low - 54, 10, low - 43, 6, low - 33, 0, low - 30, -6, low - 33, -10, low - 43);
            head.body(steel, Dyes.steel, 6, 0.7);
            head.glaze(steel.minus(steel.move(0, -2.4)).and(Shape.box(-1, low - 58, 2, 26)), Dyes.gold[3]);
        });
        foreach (var eye in new[] { -6.5, 6.5 })
        {
            canvas.fill(Shape.ellipse(eye, low - 45, 2.4, 2.6), Dyes.OUTLINE);
            canvas.fill(Shape.circle(eye - 0.5, low - 45.6, 1), Dyes.amber[4]);
        }

        layer(canvas, plume => plume.body(Shape.curve(9, 3, 0, low - 57, 1, low - 66, 5 + sway * 0.5, low - 70), Dyes.moss, 4, 0.5));
        layer(canvas, spike => spike.body(Shape.polygon(-3.4, low - 49, 0, low - 61, 3.4, low - 49), Dyes.gold, 2, 0.5));
    }

    private static void back(Canvas canvas, double y, double sway)
    {
        cloth(canvas, Shape.blob(-14, y - 45, 14, y - 45, 21, y - 30, 22, y - 8, 0, y + 4, -22, y - 8, -21, y - 30), y - 9, -22, 22);
        canvas.fill(Shape.circle(0, y - 26, 6.5).minus(Shape.circle(2.8, y - 27.6, 5.2)), Dyes.gold[4]);
        // The tail is nearest to the viewer here and so comes last; its tip takes the full sway.
        layer(canvas, tail => tail.body(Shape.blob(-2, y - 20, 2, y - 20, 5, y - 12, 3 + sway, y - 1, -2 + sway, y, -5, y - 11), Dyes.moss, 4, 0.9));
    }
}
