/*
 * Draws a stable lad who keeps a hay fork upright in one hand and raises a carrot in the other.
 * Only the right hand moves: hands takes lift off its y, and hold builds the carrot from the hands
 * it is given, so both rise together. The fork stands at fixed numbers, so a new left hand would
 * move the fist but leave the shaft behind. Later shapes cover earlier ones, which fixes the order
 * inside hold.
 */
using Vardeen.Art.Core;
using Vardeen.Art.People;

namespace Vardeen.Art.Villagers;

/// <summary>A lad with straw in his hair, a fork of hay and a carrot for whoever comes first.</summary>
public sealed class StableKeeper : Villager
{
    /// <summary>
    /// Pixels by which the carrot rises, one entry for each of Villager.STEPS: the right hand goes
    /// from y -27 up to -32 at steps 4 and 5, then sinks back.
    /// </summary>
    private static readonly int[] lift = [0, 0, 2, 4, 5, 5, 3, 1];

    public override string name => "Cậu Tí";
    public override string trade => "Người giữ ngựa";

    public override Outfit outfit { get; } = new("stable keeper", Grip.Staff, new(11, 8.5, 11, 11), Dyes.cream, Dyes.scarlet, Dyes.cream, Dyes.azure, Dyes.leather)
    {
        sewn = static (canvas, _, _) =>
        {
            canvas.glaze(Shape.polygon(-9, -30, 9, -30, 13, -9, -13, -9), Dyes.leather[3]);
            canvas.glaze(Shape.stroke(2.6, 2.6, -6, -30, -8, -41), Dyes.leather[2]);
            canvas.glaze(Shape.stroke(2.6, 2.6, 6, -30, 8, -41), Dyes.leather[2]);
            canvas.glaze(Shape.polygon(-9, -30, 9, -30, 9.3, -28, -9.3, -28), Dyes.leather[4]);
            // The box cuts away the ring between x -2 and 2 from y -20 down, which leaves a
            // horseshoe with its opening below.
            canvas.glaze(Shape.ring(0, -21, 4, 2).minus(Shape.box(-2, -20, 4, 8)), Dyes.steel[4]);
        },
        shoulders = static (canvas, _, outfit) => canvas.layer(front =>
        {
            front.body(Shape.ellipse(0, -37, 11.5, 4.5), outfit.trim, 3.5, 0.2);
            front.body(Shape.polygon(-6, -35, 6, -35, 1, -27), outfit.trim, 2, 0.5);
        }, Dyes.OUTLINE),
    };

    public override Hands hands(int step) => new(-19, -25, 18, -27 - lift[step]);

    public override void hair(Canvas canvas) => Hairs.straw(canvas, Facing.Down, Dyes.chestnut);

    public override void wear(Canvas canvas)
    {
        foreach ((var x, var y, var turn) in new[] { (-11.0, -75.0, -30.0), (4, -77, 20), (13, -71, 50) })
        {
            layer(canvas, front => front.fill(Shape.stroke(1.8, 1.8, x - 5, y, x + 5, y).turn(turn, x, y), Dyes.straw[3]));
        }

        canvas.fill(Shape.curve(1.4, 1, 2, -41.5, 8, -41, 14, -44), Dyes.straw[1]);
        canvas.fill(Shape.ellipse(14.5, -44.5, 2, 1.3), Dyes.straw[2]);
    }

    public override void hold(Canvas canvas, Hands hands, int step)
    {
        layer(canvas, front => front.body(Shape.stroke(3.2, 3, -21, 2, -21, -62), Dyes.leather, 2, 0.9));
        layer(canvas, front =>
        {
            foreach (var x in new[] { -28.0, -21.0, -14.0 })
            {
                front.body(Shape.curve(2.4, 1.8, -21, -62, x, -64, x, -80), Dyes.steel, 2, 0.3);
            }
        });
        // Hay goes over the prongs, yet they end at y -80 while its edge lies at -75 to -77 there,
        // so their tips stick out.
        layer(canvas, front =>
        {
            front.body(Shape.polygon(-33, -64, -35, -69, -31, -70, -33, -76, -28, -75, -26, -81, -21, -77, -16, -82, -14, -76, -9, -76, -11, -70, -7, -67, -11, -64, -14, -60, -21, -62, -28, -59), Dyes.straw, 6, -0.2);
            for (var i = 0; i < 6; i++)
            {
                front.glaze(Shape.curve(1.2, 1, -31 + i * 4, -63, -29 + i * 3.4, -69, -30 + i * 4, -75 + i % 2 * 3), Dyes.straw[i % 2 == 0 ? 1 : 4]);
            }
        });
        grip(canvas, hands.leftX - 1, hands.leftY);
        double cx = hands.rightX + 3, cy = hands.rightY;
        layer(canvas, front =>
        {
            front.body(Shape.curve(3, 1.5, cx + 3, cy - 9, cx + 3, cy - 14, cx, cy - 18), Dyes.moss, 2, 0.5);
            front.body(Shape.curve(3, 1.5, cx + 4, cy - 9, cx + 8, cy - 13, cx + 11, cy - 15), Dyes.moss, 2, 0.8);
        });
        // The root starts at cy - 8 and the leaves at cy - 9; drawn after them, its thick end
        // hides where they join.
        layer(canvas, front =>
        {
            front.body(Shape.stroke(7.5, 2, cx + 3, cy - 8, cx - 2, cy + 10), Dyes.amber, 3, 0);
            front.glaze(Shape.stroke(1, 1, cx + 1, cy - 5, cx + 4, cy - 4.5), Dyes.amber[1]);
        });
        grip(canvas, hands.rightX + 2, hands.rightY + 1);
    }
}
