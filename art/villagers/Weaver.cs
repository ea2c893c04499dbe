/*
 * Draws a villager at a spinning wheel, with two rolls of cloth on her left arm, out of fixed
 * coordinates around her. Clothes, hair, held goods and the work scene are separate overrides, and
 * `step` is the one input that changes between pictures. It turns the wheel, while its parity
 * moves the right hand and the spindle together.
 */
using Vardeen.Art.Core;
using Vardeen.Art.People;

namespace Vardeen.Art.Villagers;

/// <summary>Her wheel never stands still.</summary>
public sealed class Weaver : Villager
{
    private const double HUB_X = 41, HUB_Y = -18;

    public override string name => "Cô Tằm";
    public override string trade => "Thợ dệt";

    public override Outfit outfit { get; } = new("weaver", Grip.Staff, new(11, 7.5, 13, 5), Dyes.jade, Dyes.pink, Dyes.snow, Dyes.snow, Dyes.pink)
    {
        isWide = true,
        sewn = static (canvas, _, outfit) =>
        {
            Clothes.crossed(canvas, outfit.trim, Dyes.snow);
            Clothes.sash(canvas, Dyes.pink);
            for (var i = -3; i <= 3; i++)
            {
                canvas.glaze(Shape.star(i * 5.5, -8, 2.6, 1.2, 4), i % 2 == 0 ? Dyes.pink[3] : Dyes.gold[4]);
            }
        },
    };

    public override Eyes eyes => Eyes.Girl;
    public override Hands hands(int step) => new(-16, -20, 20, -25 + step % 2);

    public override void hair(Canvas canvas) => Hairs.longHair(canvas, Facing.Down, Dyes.ink);

    public override void hold(Canvas canvas, Hands hands, int step)
    {
        // The left hand is at (-16, -20) for every step, so the rolls can use fixed points and
        // leave `hands` and `step` unread.
        layer(canvas, front =>
        {
            front.body(Shape.stroke(10, 10, -22, -20, -11, -20), Dyes.scarlet, 4, 0.2);
            front.glaze(Shape.stroke(1.2, 1.2, -19, -25, -19, -15), Dyes.gold[4]);
            front.glaze(Shape.stroke(1.2, 1.2, -14, -25, -14, -15), Dyes.gold[4]);
            front.body(Shape.circle(-23.5, -20, 3), Dyes.cream, 2, 0);
        });
        layer(canvas, front => front.body(Shape.stroke(8, 8, -20, -28, -11, -28), Dyes.azure, 4, 0.2));
        grip(canvas, -15, -16);
    }

    /// <summary>
    /// 41 repeats HUB_X as a bare number, so moving the hub means changing this too.
    /// </summary>
    public override (double x, double half) shade => (41, 16);

    public override void work(Canvas canvas, int step)
    {
        layer(canvas, front =>
        {
            front.body(Shape.stroke(3.4, 3.4, HUB_X, HUB_Y, HUB_X - 9, 2), Dyes.leather, 2, 0.4);
            front.body(Shape.stroke(3.4, 3.4, HUB_X, HUB_Y, HUB_X + 9, 2), Dyes.leather, 2, 0.4);
        });
        layer(canvas, front =>
        {
            for (var spoke = 0; spoke < 6; spoke++)
            {
                // Two turns take 48 steps. Four steps make 4 / 48 * 2 = 1/6 of a turn, just the
                // gap between six spokes, so the wheel looks the same again at every fourth step.
                var angle = (spoke / 6.0 + step / 48.0 * 2) * Math.PI * 2;
                front.fill(Shape.stroke(1.8, 1.8, HUB_X, HUB_Y, HUB_X + Math.Cos(angle) * 14, HUB_Y + Math.Sin(angle) * 14), Dyes.leather[3]);
            }

            front.body(Shape.ring(HUB_X, HUB_Y, 14.5, 4), Dyes.leather, 2, 1);
        });
        layer(canvas, front => front.body(Shape.circle(HUB_X, HUB_Y, 3), Dyes.gold, 2.5, 0.4));
        canvas.fill(Shape.curve(1.2, 1.2, 21, -23, 28, -30, HUB_X, HUB_Y - 16), Palette.WHITE);
        // The same `step % 2` moves the right hand in `hands`; change one alone and the spindle
        // slips out of it.
        layer(canvas, front => front.body(Shape.ellipse(21.5, -24 + step % 2, 2.8, 4.8), Dyes.snow, 2.4, 0.2));
    }
}
