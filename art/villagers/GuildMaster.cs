/*
 * Draws a guild master in a cape and gold armour who carries a banner on a tall pole. The banner
 * and the pole are painted by separate methods: carry or carryPosed paints the cloth, and hold
 * paints the shaft, its point and the hand. They meet only through matching x values near 23 to
 * 25, so the pole cannot be moved in one place alone. The cloth in carry ripples with step, while
 * carryPosed has a fixed shape.
 */
using Vardeen.Art.Core;
using Vardeen.Art.People;

namespace Vardeen.Art.Villagers;

/// <summary>A banner for those who seek a guild, carried by one who has won a few wars.</summary>
public sealed class GuildMaster : Villager
{
    public override string name => "Tướng Long";
    public override string trade => "Chủ bang";

    public override Outfit outfit { get; } = new("guild master", Grip.Blade, new(13, 9.5, 12.5, 9), Dyes.scarlet, Dyes.gold, Dyes.scarlet, Dyes.night, Dyes.leather)
    {
        glove = Dyes.leather,
        behind = static (canvas, _, _) => canvas.layer(front =>
            front.body(Shape.blob(-9, -39, 9, -39, 16, -22, 19, -3, 8, -1, -8, -1, -19, -3, -16, -22), Dyes.violet, 6, -0.2), Dyes.OUTLINE),
        sewn = static (canvas, _, outfit) =>
        {
            canvas.body(Shape.blob(-8, -39, 8, -39, 9.5, -31, 7, -25, -7, -25, -9.5, -31), Dyes.gold, 4, -0.2);
            canvas.fill(Shape.star(0, -32, 4.4, 2, 6), Dyes.scarlet[2]);
            // As the upper band is 3 high inside one of 5, a dark edge is left above and below the
            // belt; the buckle then covers the middle of both.
            canvas.glaze(Shape.box(-16, -25, 32, 5), Dyes.leather[1]);
            canvas.glaze(Shape.box(-16, -24.5, 32, 3), Dyes.leather[3]);
            canvas.body(Shape.box(-4, -26, 8, 6.5, 1.5), outfit.trim, 2.5, 0.6);
            canvas.glaze(Shape.box(-18, -12, 36, 2), outfit.trim[3]);
        },
        shoulders = static (canvas, _, _) =>
        {
            foreach (var x in new[] { -12.5, 12.5 })
            {
                canvas.layer(front =>
                {
                    front.body(Shape.ellipse(x, -33.5, 7.5, 5.5), Dyes.gold, 4, 0.2);
                    front.body(Shape.circle(x, -34, 2.4), Dyes.scarlet, 2, 0.5);
                }, Dyes.OUTLINE);
            }
        },
    };

    public override Ramp brows => Dyes.ink;
    public override Hands hands(int step) => new(-17, -20, 20, -27);

    public override void hair(Canvas canvas) => Hairs.topknot(canvas, Facing.Down, Dyes.ink);

    public override void wear(Canvas canvas)
    {
        Clothes.moustache(canvas, Dyes.ink, 13, -36);
        Clothes.goatee(canvas, Dyes.ink, -31);
        layer(canvas, front =>
        {
            // The crown's base lies at about y -63 and its middle point at -78; the jewel follows
            // in the same layer so that it sits on the gold.
            front.body(Shape.polygon(-18, -63, -19, -72, -10, -69, 0, -78, 10, -69, 19, -72, 18, -63, 0, -65), Dyes.gold, 4, 0.3);
            front.body(Shape.circle(0, -69, 2.8), Dyes.jade, 2.5, 0.5);
        });
    }

    public override void carry(Canvas canvas, int step)
    {
        // Gives the vertical shift at a fraction along the cloth. Multiplying by along keeps the
        // edge at the pole still and lets the free end move most, and subtracting along makes the
        // ripple run outwards. At step 2 the free end gets sin(-1.5π) × 2.4 = 2.4, and at step 6
        // it gets -2.4.
        double wave(double along) => Math.Sin((step / 8.0 - along) * Math.PI * 2) * 2.4 * along;
        const double pole = 25;
        layer(canvas, front =>
        {
            // The outline goes out along the top, in to a notch at x 46 and back along the bottom,
            // hence the second loop counts down. Counting up there would make the polygon cross
            // itself.
            var edge = new List<double>();
            for (var i = 0; i <= 6; i++)
            {
                edge.AddRange([pole + i * 4.4, -84 + wave(i / 6.0)]);
            }

            edge.AddRange([pole + 21, -71 + wave(0.85)]);
            for (var i = 6; i >= 0; i--)
            {
                edge.AddRange([pole + i * 4.4, -57 + wave(i / 6.0)]);
            }

            var cloth = Shape.polygon([.. edge]);
            front.body(cloth, Dyes.scarlet, 3, 0);
            // Shrinking the cloth by 2.4 and taking that away from the whole leaves a hem that
            // follows the ripple.
            front.glaze(cloth.minus(cloth.grow(-2.4)), Dyes.gold[3]);
            // The emblem uses the wave near its own place, since 11 of 26.4 is about 0.42, so it
            // moves with the cloth around it.
            var y = -70.5 + wave(0.45);
            front.fill(Shape.star(pole + 11, y, 7, 4.6, 8), Dyes.gold[4]);
            front.fill(Shape.circle(pole + 11, y, 3), Dyes.scarlet[2]);
        });
    }

    /// <summary>In the portrait, the banner hangs down its pole.</summary>
    public override void carryPosed(Canvas canvas) => layer(canvas, front =>
    {
        // The cloth starts at x 23, the middle of the shaft. Portrait paints carryPosed before
        // holdPosed, so what is held lies over this edge.
        var cloth = Shape.polygon(23, -83, 34, -82, 33.4, -66, 34, -46, 29, -51, 23, -47);
        front.body(cloth, Dyes.scarlet, 3, 0);
        front.glaze(cloth.minus(cloth.grow(-1.7)), Dyes.gold[3]);
        front.fill(Shape.star(28.8, -68, 3.6, 2.2, 8), Dyes.gold[4]);
    });

    public override void hold(Canvas canvas, Hands hands, int step)
    {
        layer(canvas, front => front.body(Shape.stroke(3.4, 3.2, 23, 2, 23, -84), Dyes.leather, 2, 0.8));
        // The point reaches down to y -82 and hides the shaft's end at -84.
        layer(canvas, front => front.body(Shape.polygon(23, -92, 26.5, -85, 23, -82, 19.5, -85), Dyes.gold, 2.5, 0.5));
        grip(canvas, hands.rightX + 2, hands.rightY);
    }
}
