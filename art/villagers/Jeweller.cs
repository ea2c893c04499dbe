/*
 * Draws a jeweller with an eyeglass, a large red stone raised in one hand and a small case of gems
 * in the other. wear adds the beard and eyeglass over the face, and hold paints the stone, its
 * flash and the case, each before the hand that holds it. The stone's place is worked out from the
 * right hand, while the case has fixed coordinates.
 */
using Vardeen.Art.Core;
using Vardeen.Art.People;

namespace Vardeen.Art.Villagers;

/// <summary>A glass in one eye, and a stone turned in the light until it flashes.</summary>
public sealed class Jeweller : Villager
{
    public override string name => "Thầy Bảo";
    public override string trade => "Thợ kim hoàn";

    public override Outfit outfit { get; } = new("jeweller", Grip.Staff, new(11, 8.5, 12, 7), Dyes.violet, Dyes.gold, Dyes.cream, Dyes.night, Dyes.leather)
    {
        isWide = true,
        sewn = static (canvas, _, outfit) =>
        {
            Clothes.crossed(canvas, outfit.trim, Dyes.cream);
            Clothes.sash(canvas, outfit.trim, isTied: false);
            canvas.glaze(Shape.box(-20, -10, 40, 1.8), outfit.trim[3]);
        },
    };

    public override Hands hands(int step) => new(-15, -22, 19, -35);

    public override void hair(Canvas canvas) => Hairs.topknot(canvas, Facing.Down, Dyes.chestnut);

    public override void wear(Canvas canvas)
    {
        Clothes.moustache(canvas, Dyes.chestnut, 9, -44.5);
        Clothes.goatee(canvas, Dyes.chestnut, -32);
        // The strap, the ring and then the glass build the eyepiece around (8, -51), which is
        // where Portrait centres the eye on that side. The glass is only 0.3 strong, so the eye
        // stays visible.
        canvas.fill(Shape.curve(1.6, 1.6, -20, -62, -4, -61, 4, -56), Dyes.leather[1]);
        layer(canvas, front =>
        {
            front.fill(Shape.ring(8, -51, 6, 2.4), Dyes.gold[3]);
            front.fill(Shape.curve(1.2, 1.2, 3, -54, 6, -57, 9, -57.5), Dyes.gold[5]);
        });
        canvas.glaze(Shape.circle(8, -51, 5), Palette.SKY_SEA, 0.3);
        canvas.fill(Shape.stroke(1.2, 1.2, 5.5, -51, 9, -54.5), Palette.WHITE);
    }

    public override void hold(Canvas canvas, Hands hands, int step)
    {
        // With the hand at (19, -35) the stone is centred on (23, -49), and its lowest point falls
        // at y -40, just above the grip at (22, -38).
        double x = hands.rightX + 4, y = hands.rightY - 14;
        layer(canvas, front =>
        {
            // The whole outline is filled first. The four facets after it leave the lower middle
            // and the upper right bare, so this shade serves as theirs.
            front.fill(Shape.polygon(x - 10, y - 3, x - 6, y - 9, x + 6, y - 9, x + 10, y - 3, x, y + 9), Dyes.scarlet[2]);
            front.fill(Shape.polygon(x - 10, y - 3, x - 6, y - 9, x - 1, y - 9, x - 4, y - 3), Dyes.scarlet[4]);
            front.fill(Shape.polygon(x - 4, y - 3, x - 1, y - 9, x + 3, y - 9, x + 4, y - 3), Dyes.scarlet[3]);
            front.fill(Shape.polygon(x - 10, y - 3, x - 4, y - 3, x, y + 9), Dyes.scarlet[3]);
            front.fill(Shape.polygon(x + 4, y - 3, x + 10, y - 3, x, y + 9), Dyes.scarlet[1]);
        });
        // The flash runs twice in eight steps. It crosses the stone at x - 5, x - 2 and x + 1, is
        // largest in the middle, and every fourth step is dark.
        var shine = step % 4;
        if (shine < 3)
        {
            canvas.fill(Shape.star(x - 5 + shine * 3, y - 5, shine == 1 ? 7 : 4, 1.4, 4), Palette.WHITE);
        }

        grip(canvas, hands.rightX + 3, hands.rightY - 3);
        layer(canvas, front =>
        {
            front.body(Shape.box(-23, -27, 13, 9, 1.5), Dyes.night, 3, 0.3);
            front.fill(Shape.box(-21.5, -26, 10, 2.5), Dyes.scarlet[2]);
            front.fill(Shape.circle(-19, -26, 1.7), Dyes.jade[3]);
            front.fill(Shape.circle(-14.5, -26, 1.7), Dyes.gold[4]);
        });
        // This hand sits under the middle of the case, whose lower edge is at -18.
        grip(canvas, -16.5, -18.5);
    }
}
