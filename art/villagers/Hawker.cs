/*
 * Draws a hawker with a pole across her shoulders and a basket hanging near each end, fruit on one
 * side and greens on the other. One bounce table drives hands, hold and work, so arms, pole and
 * baskets dip together although they are painted by different methods. The portrait has its own
 * fixed pose, a shorter pole and its own grips.
 */
using Vardeen.Art.Core;
using Vardeen.Art.People;

namespace Vardeen.Art.Villagers;

/// <summary>A whole shop on one bamboo pole.</summary>
public sealed class Hawker : Villager
{
    /// <summary>
    /// Added to y, so a larger number means lower. Steps 7, 0 and 1 rest at 0 and step 4 is the
    /// deepest; step must stay within 0 to 7.
    /// </summary>
    private static readonly double[] bounce = [0, 0, 1, 1.6, 2, 1.6, 1, 0];

    public override string name => "Cô Mận";
    public override string trade => "Cô hàng rong";

    public override Outfit outfit { get; } = new("hawker", Grip.Staff, new(11, 7.5, 12, 8), Dyes.violet, Dyes.cream, Dyes.violet, Dyes.night, Dyes.leather)
    {
        sewn = static (canvas, _, _) =>
        {
            canvas.glaze(Shape.polygon(-4.5, -41, 4.5, -41, 0, -33), Dyes.skin[3]);
            canvas.glaze(Shape.stroke(1.2, 1.2, 0, -33, 0, -8), Dyes.violet[1]);
            for (var i = 0; i < 4; i++)
            {
                canvas.fill(Shape.circle(0, -30 + i * 5.5, 1.2), Dyes.cream[3]);
            }
        },
    };

    public override Eyes eyes => Eyes.Girl;
    /// <summary>
    /// The arms move half as far as the load: at step 4 the hands drop by 1, to -26, while the
    /// baskets drop by 2.
    /// </summary>
    public override Hands hands(int step) => new(-22, -27 + bounce[step] * 0.5, 22, -27 + bounce[step] * 0.5);

    /// <summary>
    /// These heights match the short pole in holdPosed, whose ends lie at -30.5; change them
    /// together.
    /// </summary>
    public override Hands posed => new(-22, -30, 22, -30);

    public override void hair(Canvas canvas)
    {
        // The side hair goes first so that the crown of the head covers its upper end.
        layer(canvas, front => front.body(Shape.blob(14, -44, 21, -44, 22, -34, 18, -24, 13, -20, 13, -32), Dyes.ink, 4, 0.2));
        layer(canvas, front => Hairs.crown(front, Facing.Down, Dyes.ink));
    }

    public override void wear(Canvas canvas) => Hats.leafHat(canvas, Facing.Down, Dyes.leather, Dyes.pink);

    public override void hold(Canvas canvas, Hands hands, int step)
    {
        var bend = bounce[step];
        // Only the pole's ends take the full bend. Its middle points are fixed in pole, so it
        // flexes about the shoulders instead of sliding down.
        pole(canvas, 48, -28 + bend);
        grip(canvas, -23, -30 + bend * 0.4);
        grip(canvas, 23, -30 + bend * 0.4);
    }

    /// <summary>The portrait has room for a short pole, but not for half of a long one.</summary>
    public override void holdPosed(Canvas canvas, Hands hands)
    {
        pole(canvas, 31, -30.5);
        grip(canvas, hands.leftX, hands.leftY);
        grip(canvas, hands.rightX, hands.rightY);
    }

    public override void work(Canvas canvas, int step)
    {
        foreach (var side in new[] { -1, 1 })
        {
            // side is -1 or 1, so the basket at x -41 gets the fruit and the one at 41 the greens.
            basket(canvas, side * 41, -9 + bounce[step], side < 0);
        }
    }

    private static void pole(Canvas canvas, double reach, double end) => layer(canvas, front =>
    {
        front.body(Shape.curve(3.6, 3.6, -reach, end, -24, -32, 0, -33, 24, -32, reach, end), Palette.bamboo, 2.2, 0);
        // Marks beyond the pole's end are dropped: a reach of 48 keeps all four, and 31 keeps only
        // those at -13 and 13.
        foreach (var x in new[] { -34.0, -13, 13, 34 }.Where(x => Math.Abs(x) < reach))
        {
            front.glaze(Shape.stroke(1.2, 1.2, x, -36, x, -26), Palette.bamboo[1]);
        }
    });

    private static void basket(Canvas canvas, double x, double top, bool isFruit)
    {
        foreach (var reach in new[] { -11.0, 0, 11 })
        {
            // The cords hang from a fixed y of -27 but end at top, so they lengthen as the basket
            // dips and never come away from it.
            canvas.fill(Shape.stroke(1.2, 1.2, x, -27, x + reach, top), Palette.straw[1]);
        }

        layer(canvas, front =>
        {
            for (var i = 0; i < 6; i++)
            {
                // Six pieces are stacked three, two and one. Items 0 to 2 sit at -7.5, 0 and 7.5,
                // items 3 and 4 at -3.75 and 3.75, and item 5 in the middle at top - 9.
                double px = x + (i < 3 ? (i - 1) * 7.5 : i < 5 ? (i - 3.5) * 7.5 : 0), py = top - (i < 3 ? 1 : i < 5 ? 5.5 : 9);
                if (isFruit)
                {
                    front.body(Shape.circle(px, py, 4.3), i % 2 == 0 ? Dyes.scarlet : Dyes.amber, 3.5, 0.4);
                }
                else
                {
                    front.body(Shape.blob(px - 5, py + 1, px - 3, py - 5, px + 1, py - 6, px + 5, py - 1, px, py + 3), i % 2 == 0 ? Dyes.moss : Dyes.jade, 3.5, 0.4);
                }
            }
        });
        layer(canvas, front =>
        {
            // The basket is painted after its goods, so the lowest row seems to sink behind the
            // rim.
            front.body(Shape.polygon(x - 13, top, x + 13, top, x + 9, top + 11, x - 9, top + 11), Palette.straw, 4, 0.2);
            front.glaze(Shape.box(x - 14, top + 4.5, 28, 1.2), Palette.straw[1]);
            for (var i = -2; i <= 2; i++)
            {
                // Spacing of 4.6 at the top and 3.6 at the bottom makes the weave lean inwards
                // with the basket's sides.
                front.glaze(Shape.stroke(1, 1, x + i * 4.6, top, x + i * 3.6, top + 11), Palette.straw[1]);
            }

            front.body(Shape.stroke(3, 3, x - 13, top, x + 13, top), Palette.straw, 1.6, 0.8);
        });
    }
}
