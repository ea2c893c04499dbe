/*
 * Draws a monk with closed eyes who raises one hand over a ring of beads and strikes a wooden fish
 * with a mallet. The knocks table moves the right hand, hold builds the mallet from that hand's
 * position, and work paints the fish and the strokes of sound. The beat holds together only while
 * the table, the fish's place and the steps tested in work agree.
 */
using Vardeen.Art.Core;
using Vardeen.Art.People;

namespace Vardeen.Art.Villagers;

/// <summary>Eyes closed, beads in one hand, and a wooden fish that keeps the time.</summary>
public sealed class Monk : Villager
{
    /// <summary>
    /// Two equal beats of four steps, one right-hand position per step from 0 to 7. The hand is
    /// lowest at steps 2 and 6.
    /// </summary>
    private static readonly (double x, double y)[] knocks = [(19, -29), (20, -26), (21, -21), (20, -24), (19, -29), (20, -26), (21, -21), (20, -24)];

    public override string name => "Thầy Tịnh Tâm";
    public override string trade => "Nhà sư";

    public override Outfit outfit { get; } = new("monk", Grip.Staff, new(12, 10, 14, 4), Dyes.amber, Dyes.gold, Dyes.amber, Dyes.cream, Dyes.leather)
    {
        isWide = true,
        sewn = static (canvas, _, _) =>
        {
            // The same cloth is painted twice, the second time two units to the left, which leaves
            // a dark edge along its right side. The gold line then follows the slanting hem.
            canvas.glaze(Shape.polygon(-12, -41, 0, -41, 15, -16, 15, -3, -15, -3, -15, -20), Dyes.scarlet[1]);
            canvas.glaze(Shape.polygon(-14, -41, -2, -41, 13, -16, 13, -3, -15, -3, -15, -20), Dyes.scarlet[2]);
            canvas.glaze(Shape.stroke(1.4, 1.4, -2, -41, 14, -14), Dyes.gold[4]);
            canvas.glaze(Shape.stroke(1.2, 1.2, -9, -38, 3, -18), Dyes.scarlet[1]);
            canvas.glaze(Shape.stroke(1.2, 1.2, -13, -22, 13, -10), Dyes.scarlet[1]);
        },
    };

    public override Eyes eyes => Eyes.Closed;
    public override Hands hands(int step) => new(-3, -27, knocks[step].x, knocks[step].y);

    /// <summary>
    /// Takes the raised hand of step 0 and moves it from x 19 to 15. The mallet is drawn from the
    /// hand, so it comes in by the same 4.
    /// </summary>
    public override Hands posed => hands(0) with { rightX = 15 };

    public override void wear(Canvas canvas)
    {
        canvas.fill(Shape.ellipse(-6, -66, 5, 2.2), Palette.CREAM);
        foreach ((var x, var y) in new[] { (-3.5, -63.0), (0, -63.5), (3.5, -63), (-3.5, -60), (0, -60.5), (3.5, -60) })
        {
            canvas.fill(Shape.circle(x, y, 0.9), 0xB06A4A);
        }
    }

    public override void hold(Canvas canvas, Hands hands, int step)
    {
        layer(canvas, front =>
        {
            front.body(Shape.blob(-5.5, -24, -6, -31, -3.5, -36, -1, -31, -1, -24), Dyes.skin, 2.5, 0.5);
            front.glaze(Shape.stroke(0.8, 0.8, -3.5, -34, -3.5, -28), Dyes.skin[1]);
        });
        for (var i = 0; i < 11; i++)
        {
            // Dividing by 11 spaces the beads evenly without painting the first one twice. Bead 0
            // is at the top, (-4, -25.5), where the hand overlaps the ring.
            double angle = i / 11.0 * Math.PI * 2, x = -4 + Math.Sin(angle) * 5.5, y = -17.5 - Math.Cos(angle) * 8;
            layer(canvas, front => front.body(Shape.circle(x, y, 1.9), Dyes.leather, 1.6, 1));
        }

        (var hx, var hy) = (hands.rightX, hands.rightY);
        layer(canvas, front => front.body(Shape.stroke(2.4, 2.4, hx - 3, hy - 4, hx + 13, hy + 4), Dyes.leather, 1.8, 0.8));
        // At steps 2 and 6 the mallet's head lands on (35, -16.5), right at the top of the fish.
        layer(canvas, front => front.body(Shape.circle(hx + 14, hy + 4.5, 3), Dyes.scarlet, 2.4, 0.2));
        grip(canvas, hx + 1, hy);
    }

    /// <summary>
    /// The x matches the centre of the cushion and fish painted in work, so all three must move
    /// together.
    /// </summary>
    public override (double x, double half) shade => (37, 17);

    public override void work(Canvas canvas, int step)
    {
        layer(canvas, front =>
        {
            front.body(Shape.ellipse(37, 0, 13, 4.5), Dyes.azure, 3, 0);
            front.glaze(Shape.curve(1.2, 1.2, 25, 0, 37, 2.4, 49, 0), Dyes.gold[3]);
        });
        layer(canvas, front =>
        {
            front.body(Shape.blob(27, -4, 27, -12, 34, -17, 42, -16, 47, -9, 46, -3, 37, -1), Dyes.scarlet, 5, 0);
            front.fill(Shape.curve(2.4, 2.4, 28, -6, 36, -6, 44, -8), Dyes.scarlet[0]);
            front.fill(Shape.ring(37, -12, 2.6, 1.2), Dyes.gold[4]);
            front.fill(Shape.circle(37, -12, 1), Dyes.scarlet[0]);
        });
        // These are the steps where the mallet is down; a change to the order of knocks needs the
        // same change here.
        if (step is 2 or 6)
        {
            foreach (var turn in new[] { 25.0, 55, 85 })
            {
                // One short stroke is turned about (37, -9) by three angles, which fans it out at
                // an equal distance from the fish.
                canvas.fill(Shape.stroke(2, 1, 37, -26, 37, -31).turn(turn, 37, -9), Dyes.gold[4]);
            }
        }
    }
}
