/*
 * Draws a storekeeper whose keys swing while the chest beside him opens and shuts. One step
 * indexes two tables, swing for hold and lid for work, so both movements share a round. Each
 * method paints from back to front: keys, ring and fist in hold; glow, gold, box, lid and lock in
 * work. The chest is painted without regard to the man, because VillagerArt also lists it among
 * the tools for stalls.
 */
using Vardeen.Art.Core;
using Vardeen.Art.People;

namespace Vardeen.Art.Villagers;

/// <summary>Stout, with a ring of keys, beside a chest that he opens a little to count what is in it.</summary>
public sealed class Storekeeper : Villager
{
    /// <summary>
    /// One entry in each for each of Villager.STEPS. The first counts the pixels by which the lid
    /// rises; hold multiplies the second by 4, which gives a tilt of at most 12 to either side.
    /// </summary>
    private static readonly int[] lid = [0, 0, 3, 9, 12, 12, 8, 2], swing = [0, 2, 3, 2, 0, -2, -3, -2];

    public override string name => "Ông Lộc";
    public override string trade => "Thủ kho";

    public override Outfit outfit { get; } = new("storekeeper", Grip.Staff, new(13.5, 13.5, 15, 8), Dyes.amber, Dyes.cream, Dyes.amber, Dyes.leather, Dyes.night)
    {
        sewn = static (canvas, _, outfit) =>
        {
            canvas.glaze(Shape.stroke(1.4, 1.4, 0, -40, 0, -9), outfit.cloth[1]);
            for (var i = 0; i < 3; i++)
            {
                canvas.glaze(Shape.stroke(2, 2, -4, -34 + i * 5, 4, -34 + i * 5), outfit.trim[3]);
            }

            canvas.glaze(Shape.box(-18, -20, 36, 4.5), Dyes.leather[1]);
            canvas.glaze(Shape.box(-18, -19.5, 36, 2.5), Dyes.leather[3]);
        },
    };

    public override Ramp brows => Dyes.ink;
    public override Hands hands(int step) => new(-20, -26, 17, -21);

    public override void hair(Canvas canvas) => layer(canvas, front => Hairs.crown(front, Facing.Down, Dyes.ink));

    public override void wear(Canvas canvas)
    {
        Clothes.moustache(canvas, Dyes.ink, 11, -39);
        layer(canvas, front =>
        {
            front.body(Shape.blob(-21, -61, -19, -73, 0, -82, 19, -73, 21, -61, 0, -64), Dyes.leather, 7, 0.4);
            for (var i = -2; i <= 2; i++)
            {
                front.glaze(Shape.curve(1.1, 1.1, 0, -80, i * 6, -74, i * 8.5, -62), Dyes.leather[1]);
            }
        });
        layer(canvas, front => front.body(Shape.curve(5, 5, -21, -61.5, 0, -64, 21, -61.5), Dyes.amber, 2.5, 0.2));
        layer(canvas, front => front.body(Shape.circle(0, -82, 2.8), Dyes.gold, 2, 0.5));
    }

    public override void hold(Canvas canvas, Hands hands, int step)
    {
        double x = hands.leftX - 1, y = hands.leftY + 7, turn = swing[step] * 4;
        foreach (var key in new[] { -1, 0, 1 })
        {
            layer(canvas, front =>
            {
                // Keys hang 32 apart and swing together: at step 2 the turn is 12, so they tilt by
                // -20, 12 and 44. Each is built straight down from the middle of the ring, then
                // turned about it.
                var tilt = key * 32 + turn;
                var metal = key == 0 ? Dyes.gold : Dyes.steel;
                var bit = Shape.stroke(2.4, 2.4, x, y + 5, x, y + 15).and(Shape.box(x, y + 11, 4.5, 2)).and(Shape.box(x, y + 14, 4, 2));
                front.body(bit.turn(tilt, x, y), metal, 2, 0.5);
            });
        }

        layer(canvas, front => front.fill(Shape.ring(x, y, 5.5, 2), Dyes.gold[4]));
        grip(canvas, hands.leftX, hands.leftY);
    }

    /// <summary>
    /// The middle of the chest, which spans x 23 to 55; VillagerArt also derives from it how far to
    /// shift the chest as a tool.
    /// </summary>
    public override (double x, double half) shade => (39, 21);

    public override void work(Canvas canvas, int step)
    {
        double open = lid[step];
        if (open > 0)
        {
            canvas.glow(PartSheet.FEET_X + 39, PartSheet.FEET_Y - 17, 20, 8 + open, 0xFFE36B, 0.5, 3);
        }

        // The gold is painted at every step; a shut lid covers y -12 up to -22 and hides it, as
        // the coins end at about -19.
        layer(canvas, front =>
        {
            front.body(Shape.box(23, -16, 32, 5), Dyes.night, 2, -1);
            foreach (var i in new[] { 0, 1, 2, 3, 4 })
            {
                front.body(Shape.circle(28 + i * 5.6, -14 - i % 2 * 2, 3.4), Dyes.gold, 2.5, 0.6);
            }
        });
        layer(canvas, front =>
        {
            front.body(Shape.box(23, -12, 32, 15, 1.5), Dyes.leather, 4, 0.6);
            bands(front, -12, 15);
        });
        layer(canvas, front =>
        {
            // The lower edge rises by all of open, the upper by three quarters of it, so the lid
            // looks flatter as it tips back: 10 high when shut, 7 when open is 12.
            double low = -12 - open, high = -22 - open * 0.75;
            front.body(Shape.blob(23, low, 23, low - 5, 28, high, 50, high, 55, low - 5, 55, low), Dyes.leather, 4, 0.9);
            bands(front, high - 2, low - high + 3);
        });
        layer(canvas, front => front.body(Shape.box(36, -14 - open, 6, 7, 1.5), Dyes.gold, 2.5, 0.4));
    }

    private static void bands(Canvas canvas, double top, double height)
    {
        foreach (var x in new[] { 26.0, 49.0 })
        {
            canvas.glaze(Shape.box(x, top, 4, height), Dyes.gold[2]);
            canvas.glaze(Shape.box(x, top, 2, height), Dyes.gold[4]);
        }
    }
}
