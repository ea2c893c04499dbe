/*
 * Draws a fisherman with a bent rod on his left-hand side, a fish swinging from its line and a
 * creel on the other side. hold paints one animation step and holdPosed the still portrait; both
 * paint the rod, then what hangs from it, then the hand and the creel, so later shapes cover
 * earlier ones. Rod tip, line and catch are tied only by matching coordinates, so moving one means
 * moving the others.
 */
using Vardeen.Art.Core;
using Vardeen.Art.People;

namespace Vardeen.Art.Villagers;

/// <summary>The day's catch still wriggles on the line.</summary>
public sealed class Fisherman : Villager
{
    /// <summary>
    /// Indexed by step, so step must be 0 to 7. The swing fades from 14 to 4 and passes through 0
    /// at each even step, so the loop starts again from rest.
    /// </summary>
    private static readonly int[] wriggle = [0, 14, 0, -14, 0, 4, 0, -4];

    public override string name => "Anh Hải";
    public override string trade => "Ngư dân";

    public override Outfit outfit { get; } = new("fisherman", Grip.Staff, new(11.5, 9, 10.5, 14), Dyes.azure, Dyes.cream, Clothes.tan, Dyes.leather, Clothes.tan)
    {
        glove = Clothes.tan,
        sewn = static (canvas, _, _) =>
        {
            canvas.glaze(Shape.polygon(-4.5, -41, 4.5, -41, 0, -29), Clothes.tan[3]);
            Clothes.sash(canvas, Dyes.cream);
        },
    };

    public override Ramp skin => Clothes.tan;
    public override Hands hands(int step) => new(-18, -24, 17, -21);

    public override void hair(Canvas canvas) => Hairs.straw(canvas, Facing.Down, Dyes.ink);

    public override void wear(Canvas canvas) => Hats.leafHat(canvas, Facing.Down, Dyes.leather, Dyes.cream);

    public override void hold(Canvas canvas, Hands hands, int step)
    {
        rod(canvas, -14, -6, -19, -25, -29, -56, -42, -82);
        canvas.fill(Shape.stroke(1, 1, -42, -82, -42, -43), Palette.WHITE, 0.8);
        layer(canvas, front =>
        {
            // Body, tail, shine and eye all turn about (-42, -43), the lower end of the line, so
            // the fish stays whole and hooked; a part with another pivot would come loose.
            double turn = wriggle[step];
            front.body(Shape.blob(-42, -43, -47.5, -35, -46, -27, -42, -21, -38, -27, -36.5, -35).turn(turn, -42, -43), Dyes.azure, 4, 0.6);
            front.body(Shape.polygon(-42, -24, -48, -14, -42, -17, -36, -14).turn(turn, -42, -43), Dyes.azure, 2, 0);
            front.glaze(Shape.blob(-42, -40, -46, -33, -42, -24, -42, -32).turn(turn, -42, -43), Palette.WHITE, 0.6);
            front.fill(Shape.circle(-40.5, -38, 1.3).turn(turn, -42, -43), Dyes.OUTLINE);
        });
        // leftX - 1 gives -19, the x of the rod's second point, so the hand closes over the rod
        // painted before it.
        grip(canvas, hands.leftX - 1, hands.leftY);
        creel(canvas);
    }

    /// <summary>In the portrait, the rod stands straighter, and a float hangs from it.</summary>
    public override void holdPosed(Canvas canvas, Hands hands)
    {
        rod(canvas, -17, -6, -19, -25, -24, -56, -27, -90);
        canvas.fill(Shape.stroke(0.8, 0.8, -27, -90, -31, -84, -31.5, -76), Palette.WHITE);
        layer(canvas, front =>
        {
            // The float reaches up to y -76.9 and so hides the end of the line at -76.
            front.body(Shape.ellipse(-31.5, -73.5, 2.2, 3.4), Dyes.cream, 2, 0.4);
            front.glaze(Shape.box(-35, -78, 8, 4.4), Dyes.scarlet[2]);
        });
        grip(canvas, hands.leftX - 1, hands.leftY);
        creel(canvas);
    }

    /// <summary>
    /// Points are x and y pairs from butt to tip, as the width falls from 3.6 to 1.6. The knots are
    /// placed through Shape.along, so they follow whichever bend the caller passes.
    /// </summary>
    private static void rod(Canvas canvas, params double[] points) => layer(canvas, front =>
    {
        front.body(Shape.curve(3.6, 1.6, points), Palette.bamboo, 2, 0);
        foreach ((var knot, var size) in new[] { (0.55, 1.4), (0.78, 1.2) })
        {
            (var x, var y) = Shape.along(points, knot);
            front.fill(Shape.circle(x, y, size), Palette.bamboo[1]);
        }
    });

    private static void creel(Canvas canvas) => layer(canvas, front =>
    {
        front.body(Shape.blob(11, -22, 21, -22, 24, -14, 22, -7, 11, -7, 9, -14), Palette.straw, 4, 0.3);
        front.glaze(Shape.curve(1, 1, 9, -15, 16, -13, 24, -15), Palette.straw[1]);
        front.glaze(Shape.stroke(1, 1, 13.5, -21, 13, -7), Palette.straw[1]);
        front.glaze(Shape.stroke(1, 1, 19, -21, 19.5, -7), Palette.straw[1]);
        // The rim goes on last to cover the upper ends of the two upright strokes.
        front.fill(Shape.ellipse(16, -22, 5, 1.6), Palette.straw[0]);
    });
}
