/*
 * Gives the looks and movements of a villager who grinds leaves in a bowl, with a basket behind
 * her. Figure calls carry before it draws the trunk, so the basket ends up behind her, and hold
 * after the head, so bowl and fists come in front. The table of grinding points feeds both hands
 * and hold, which keeps the arm with the tool; step has to be an index into it, 0 to 7.
 */
using Vardeen.Art.Core;
using Vardeen.Art.People;

namespace Vardeen.Art.Villagers;

/// <summary>She grinds what she has gathered; the basket on her back is full of leaves.</summary>
public sealed class Apothecary : Villager
{
    /// <summary>
    /// A loop of four points gone round twice, so the last step leads back to the first without a
    /// jump.
    /// </summary>
    private static readonly (double x, double y)[] grinding = [(5, -30), (8, -29), (10, -30), (8, -32), (5, -30), (8, -29), (10, -30), (8, -32)];

    public override string name => "Bà Lựu";
    public override string trade => "Bà bán thuốc";

    public override Outfit outfit { get; } = new("apothecary", Grip.Staff, new(11.5, 9, 13, 5), Dyes.moss, Dyes.cream, Dyes.moss, Dyes.night, Dyes.leather)
    {
        sewn = static (canvas, _, _) =>
        {
            Clothes.crossed(canvas, Dyes.cream, Dyes.scarlet);
            Clothes.sash(canvas, Dyes.pink, isTied: false);
        },
    };

    public override Eyes eyes => Eyes.Girl;

    /// <summary>
    /// The right arm ends 4 to the right of and 3 below the grinding point, at (9, -27) in step 0,
    /// while hold puts the fist on the point itself.
    /// </summary>
    public override Hands hands(int step) => new(-9, -19, grinding[step].x + 4, grinding[step].y + 3);

    public override void carry(Canvas canvas, int step)
    {
        // The leaves come before the basket, which then hides their lower ends.
        foreach ((var x, var y, var turn, var kind) in new[] { (-25.0, -46.0, -35.0, 0), (25, -47, 35, 0), (-22, -54, -15, 1), (22, -55, 18, 0), (-29, -38, -60, 0), (29, -39, 62, 1) })
        {
            leaf(canvas, x, y, turn + (step is 3 or 4 ? 4 : 0), kind == 0 ? Dyes.moss : Dyes.jade);
        }

        basket(canvas);
    }

    /// <summary>
    /// There is no step here, so the leaves have fixed turns and don't sway.
    /// </summary>
    public override void carryPosed(Canvas canvas)
    {
        foreach ((var x, var y, var turn, var kind) in new[] { (-22.0, -52.0, -12.0, 1), (22, -53, 14, 0), (-26, -44, -12, 0), (26, -45, 10, 1) })
        {
            leaf(canvas, x, y, turn, kind == 0 ? Dyes.moss : Dyes.jade);
        }

        basket(canvas);
    }

    private static void basket(Canvas canvas)
    {
        layer(canvas, front => front.body(Shape.blob(-26, -41, 0, -44, 26, -41, 20, -13, 0, -10, -20, -13), Palette.straw, 6, 0.2));
        // The ribs are 8 apart at the rim and 6.4 at the bottom, so that they lean inwards with
        // the sides of the basket.
        for (var i = -3; i <= 3; i++)
        {
            canvas.glaze(Shape.curve(1.2, 1.2, i * 8, -40, i * 6.4, -13), Palette.straw[1]);
        }

        canvas.glaze(Shape.curve(1.2, 1.2, -24, -31, 0, -28, 24, -31), Palette.straw[1]);
        canvas.glaze(Shape.curve(1.2, 1.2, -23, -22, 0, -19, 23, -22), Palette.straw[1]);
    }

    private static void leaf(Canvas canvas, double x, double y, double turn, Ramp ramp) => layer(canvas, front =>
    {
        // Leaf and vein turn about the same point, the leaf's lower end at y + 9, so the vein
        // stays in the middle at any angle.
        front.body(Shape.blob(x, y + 9, x - 5, y, x, y - 10, x + 5, y).turn(turn, x, y + 9), ramp, 4, 0.4);
        front.glaze(Shape.stroke(1.1, 1, x, y + 7, x, y - 7).turn(turn, x, y + 9), ramp[1]);
    });

    public override void hair(Canvas canvas) => layer(canvas, front => Hairs.crown(front, Facing.Down, Dyes.silver));

    public override void wear(Canvas canvas) => Clothes.peakedScarf(canvas, Dyes.leather, Dyes.pink);

    public override void hold(Canvas canvas, Hands hands, int step)
    {
        (var x, var y) = grinding[step];
        // The tool is drawn twice. This part goes down into the bowl and is covered by it; the
        // shorter one after the bowl covers the leaves again, so that the tool seems to stand in
        // them.
        layer(canvas, front => front.body(Shape.stroke(4.4, 3, 0, -20, x, y - 3), Dyes.cream, 2.4, 0));
        layer(canvas, front =>
        {
            front.body(Shape.blob(-9, -25, 9, -25, 8, -15, 4, -11, -4, -11, -8, -15), Dyes.steel, 5, 0);
            front.fill(Shape.ellipse(0, -24, 8, 2), Dyes.moss[2]);
        });
        layer(canvas, front => front.body(Shape.stroke(4.2, 3, x * 0.55, -26, x, y - 3), Dyes.cream, 2.4, 0));
        grip(canvas, hands.leftX, hands.leftY + 1);
        grip(canvas, x, y);
    }
}
