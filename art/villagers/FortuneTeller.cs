/*
 * Draws a fortune teller whose crystal ball rises and sinks between still hands while colours
 * swirl inside it and three sparks circle it. hold derives all this motion from step: the hover
 * table sets the height, and angles built from step / 8 make one full turn per loop, so the last
 * step runs smoothly into the first.
 */
using Vardeen.Art.Core;
using Vardeen.Art.People;

namespace Vardeen.Art.Villagers;

/// <summary>What she sees in the glass she tells for a coin.</summary>
public sealed class FortuneTeller : Villager
{
    /// <summary>
    /// How far the ball is lifted at each step, 0 to 7. It is subtracted from y, because up is
    /// negative here.
    /// </summary>
    private static readonly double[] hover = [0, 0.7, 1.6, 2.3, 2.6, 2.3, 1.4, 0.5];

    public override string name => "Bà Nguyệt";
    public override string trade => "Bà thầy bói";

    public override Outfit outfit { get; } = new("fortune teller", Grip.Staff, new(11, 9, 14.5, 3), Dyes.violet, Dyes.gold, Dyes.violet, Dyes.night, Dyes.night)
    {
        isWide = true,
        sewn = static (canvas, _, outfit) =>
        {
            Clothes.sash(canvas, Dyes.scarlet, isTied: false);
            canvas.glaze(Shape.box(-20, -7, 40, 2), outfit.trim[3]);
            for (var i = -3; i <= 3; i++)
            {
                canvas.glaze(Shape.circle(i * 5, -11.5, 1.7), outfit.trim[4]);
            }
        },
    };

    public override Eyes eyes => Eyes.Girl;
    public override Hands hands(int step) => new(-14, -21, 14, -21);

    public override void hair(Canvas canvas) => layer(canvas, front => Hairs.crown(front, Facing.Down, Dyes.silver));

    public override void wear(Canvas canvas)
    {
        Hats.hood(canvas, Facing.Down, Dyes.violet, Dyes.gold);
        for (var i = -3; i <= 3; i++)
        {
            // Squaring i bends the row of beads along the hood: the middle one sits at y -63.5 and
            // the outer ones at -56.75. The lambda reads the shared loop variable, so it must run
            // before i moves on.
            layer(canvas, front => front.body(Shape.circle(i * 4.6, -63.5 + i * i * 0.75, 2.4), Dyes.gold, 2, 0.6));
        }

        layer(canvas, front => front.body(Shape.blob(-4, -69, 0, -76, 4, -69, 0, -66), Dyes.scarlet, 3, 0.5));
    }

    public override void hold(Canvas canvas, Hands hands, int step)
    {
        // At step 0 the ball's lower edge is at -25 + 8.5 = -16.5, level with the hands; at step 4
        // it has risen to -19.1. The glow is stronger for steps 2 to 6, around the top of the
        // rise.
        double y = -25 - hover[step], glow = step is > 1 and < 7 ? 0.55 : 0.4;
        canvas.fill(Shape.circle(0, y, 14), Palette.SKY_MORNING, glow * 0.5);
        canvas.fill(Shape.circle(0, y, 11.5), Palette.SKY_MORNING, glow);
        layer(canvas, front =>
        {
            front.body(Shape.circle(0, y, 8.5), Dyes.azure, 7, 0.7);
            var turn = step / 8.0 * Math.PI * 2;
            front.fill(Shape.ellipse(Math.Cos(turn) * 3, y + Math.Sin(turn) * 2.4 + 1, 3.4, 2.2), 0x965CC4);
            front.fill(Shape.ellipse(Math.Cos(turn) * 3 - 0.6, y + Math.Sin(turn) * 2.4 + 0.4, 2, 1.2), 0xD79FEC);
            front.fill(Shape.ellipse(-3, y - 4, 2.4, 1.6), Palette.WHITE);
        });
        foreach (var i in new[] { 0, 1, 2 })
        {
            // i / 3 spaces the sparks a third of a turn apart. The radii of 15 and 5 flatten their
            // path into a tilted-looking ring, and y makes it rise with the ball.
            double turn = (step / 8.0 + i / 3.0) * Math.PI * 2, x = Math.Cos(turn) * 15, high = y + Math.Sin(turn) * 5;
            canvas.fill(Shape.star(x, high, 3.4, 1, 4), i == 1 ? Palette.WHITE : 0xFFE36Bu);
        }

        grip(canvas, -12.5, -16.5);
        grip(canvas, 12.5, -16.5);
    }
}
