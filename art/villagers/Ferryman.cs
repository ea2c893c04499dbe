/*
 * Gives the looks of a villager in a cape of leaves who holds an upright oar. His hands are the
 * same in each step, so he moves only by the breath that Figure adds when it lays the pages
 * together. The cape hangs on the outfit's shoulders, which Clothes.upper draws after the arms, so
 * it covers their tops; the oar comes later in hold and stands in front of it.
 */
using Vardeen.Art.Core;
using Vardeen.Art.People;

namespace Vardeen.Art.Villagers;

/// <summary>A cape of palm leaves against the rain, and the oar that is never put down.</summary>
public sealed class Ferryman : Villager
{
    public override string name => "Ông Giang";
    public override string trade => "Lái đò";

    public override Outfit outfit { get; } = new("ferryman", Grip.Staff, new(12, 9.5, 12, 13), Dyes.night, Dyes.cream, Dyes.night, Dyes.leather, Clothes.tan)
    {
        glove = Clothes.tan,
        sewn = static (canvas, _, _) => Clothes.sash(canvas, Dyes.moss),
        shoulders = static (canvas, _, _) => cape(canvas),
    };

    public override Ramp skin => Clothes.tan;
    public override Eyes eyes => Eyes.Laughing;
    public override Ramp brows => Dyes.silver;
    public override Hands hands(int step) => new(-17, -19, 21, -24);

    public override void hair(Canvas canvas) => layer(canvas, front => Hairs.crown(front, Facing.Down, Dyes.silver));

    public override void wear(Canvas canvas)
    {
        layer(canvas, front =>
        {
            front.body(Shape.blob(-21, -59, -20, -71, -9, -79, 6, -80, 19, -72, 21, -59, 0, -63.5), Dyes.cream, 7, 0);
            front.glaze(Shape.curve(1.3, 1.3, -19, -64, 0, -70, 16, -76), Dyes.cream[1]);
            front.glaze(Shape.curve(1.3, 1.3, -19, -70, -4, -74, 8, -79), Dyes.cream[1]);
        });
        // A second layer gives the two ends of the knot their own outline against the headcloth.
        layer(canvas, front =>
        {
            front.body(Shape.blob(17, -66, 24, -72, 29, -67, 24, -62), Dyes.cream, 3, 0.2);
            front.body(Shape.blob(17, -64, 25, -60, 25, -53, 19, -56), Dyes.cream, 3, -0.2);
        });
    }

    private static void cape(Canvas canvas)
    {
        // The long row comes first, so that the short one overlaps it. Both start at the neck.
        for (var row = 1; row >= 0; row--)
        {
            double top = -39, low = row == 1 ? -15 : -26, half = row == 1 ? 17 : 14.5;
            canvas.layer(front =>
            {
                // The outline starts with the neck from left to right, so the hem has to run from
                // right to left, or the polygon would cross itself.
                var edge = new List<double> { -7, top, 7, top };
                const int tips = 7;
                for (var i = tips; i >= 0; i--)
                {
                    // i = 7 gives the right edge and 0 the left. The bend grows with the square of
                    // the distance from the middle and lifts the hem by 0 there and by 4 at the
                    // sides.
                    double x = (i * 2.0 / tips - 1) * half, bend = 4 * (x / half) * (x / half);
                    edge.AddRange([x, low - bend - 3.5]);
                    // Eight notches enclose seven tips. A tip after the last notch would stick out
                    // beyond the left edge. In the long row the first notch is at (17, -22.5) and
                    // its tip at about (14.6, -19).
                    if (i > 0)
                    {
                        edge.AddRange([x - half / tips, low - bend]);
                    }
                }

                var leaves = Shape.polygon([.. edge]);
                front.body(leaves, Palette.straw, 5, row == 1 ? -0.4 : 0.3);
                for (var i = -3; i <= 3; i++)
                {
                    // Dividing by 3.5 is the same as i * 2 / tips, so each line runs towards the x
                    // of a tip. If the number of tips changes, this has to change too.
                    front.glaze(Shape.stroke(1.1, 1.1, i * 1.6, top, i * half / 3.5, low - 3), Palette.straw[1]);
                }
            }, Dyes.OUTLINE);
        }

        // The collar comes last and hides the upper edges of both rows.
        canvas.layer(front => front.body(Shape.ellipse(0, -38.5, 9, 3.2), Palette.straw, 2.5, 0.4), Dyes.OUTLINE);
    }

    public override void hold(Canvas canvas, Hands hands, int step)
    {
        layer(canvas, front => front.body(Shape.stroke(3.6, 3.6, 26, 2, 26, -64), Dyes.leather, 2.2, 0.8));
        layer(canvas, front =>
        {
            // The blade covers the upper end of the pole, which reaches up into it.
            front.body(Shape.blob(23.5, -58, 20, -68, 20, -84, 26, -88, 32, -84, 32, -68, 28.5, -58), Dyes.leather, 4.5, 0.9);
            front.glaze(Shape.box(19, -82, 14, 3), Dyes.scarlet[2]);
            front.glaze(Shape.stroke(1.2, 1.2, 26, -76, 26, -59), Dyes.leather[2]);
        });
        // The fist sits at 24.5, close to the pole at 26, and not at the arm's end at 21. Only its
        // height follows the hands.
        grip(canvas, 24.5, hands.rightY);
    }
}
