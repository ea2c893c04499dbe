/*
 * Draws gloves, rings, necklaces and shoes on a field about 40 units wide, one public method for
 * each kind. The rank from 0 to 3 picks the colours from arrays and then, by a switch or a
 * condition, the ornament. Pieces go down from back to front, mostly through the private helper
 * layer, so a later piece overlaps an earlier one. Shapes joined within one layer are treated as a
 * single piece, while small marks are put straight on the canvas.
 */
using Vardeen.Art.Core;
using Vardeen.Art.People;

namespace Vardeen.Art.Goods;

/// <summary>What people wear besides cloth: each in four ranks, that differ in their make as well as in their metal.</summary>
public static class Jewels
{
    /// <summary>
    /// Indexed by rank, as are the gems; a new rank needs an entry in both and in the arrays inside
    /// the methods.
    /// </summary>
    private static readonly Ramp[] metals = [Dyes.copper, Dyes.gold, Dyes.jade, Dyes.amber];
    private static readonly Ramp[] gems = [Dyes.moss, Dyes.azure, Dyes.violet, Dyes.scarlet];

    /// <summary>
    /// Passes the same plum for each piece, so the pieces match; what is drawn on the canvas
    /// directly goes without it.
    /// </summary>
    private static void layer(Canvas canvas, Action<Canvas> draw) => canvas.layer(draw, Palette.PLUM);

    public static void gloves(Canvas canvas, int rank)
    {
        // A rank outside 0 to 3 throws here, before anything is drawn.
        Ramp hide = new[] { Dyes.cream, Dyes.leather, Dyes.jade, Dyes.scarlet }[rank], plate = new[] { Dyes.leather, Dyes.steel, Dyes.gold, Dyes.amber }[rank];
        layer(canvas, hand =>
        {
            // Where the fingers stand. The studs of rank 1 and the claws of rank 3 repeat these
            // four x values and must move with them.
            foreach ((var x, var top) in new[] { (12.0, 9.0), (17.4, 5.5), (22.8, 5.5), (28, 9) })
            {
                hand.body(Shape.stroke(5.6, 5, x, 19, x, top), hide, 2.6, 0.2);
            }

            hand.body(Shape.curve(6.4, 5.4, 27, 25, 32, 21, 34, 15.5), hide, 3, 0);
            // The palm comes after the fingers and thumb and hides their lower ends; sharing one
            // layer, they make a single hand.
            hand.body(Shape.blob(9.5, 17, 20, 15, 30.5, 17, 30, 26, 20, 29, 10, 26), hide, 5, 0.1);
        });
        layer(canvas, cuff => cuff.body(Shape.polygon(10, 26, 30, 26, 34, 37, 6, 37), plate, 4, 0.2));
        // Lies over the seam between hand and cuff, so it follows both.
        layer(canvas, band => band.body(Shape.box(9, 24, 22, 4.6, 2), rank == 0 ? Dyes.moss : plate, 2, 0.6));
        switch (rank)
        {
            case 0:
                canvas.fill(Shape.stroke(1.4, 1.4, 10, 33, 30, 30), Dyes.leather[4]);
                break;
            case 1:
                foreach (var x in new[] { 12.0, 17.4, 22.8, 28 })
                {
                    canvas.body(Shape.circle(x, 16.5, 2), Dyes.steel, 2, 0.8);
                }

                break;
            case 2:
                layer(canvas, gem => gem.body(Shape.circle(20, 21, 4), Dyes.gold, 3, 0.3));
                canvas.body(Shape.circle(20, 21, 2.4), Dyes.moss, 2, 1);
                break;
            // Rank 3 ends up here, in this switch as in the others below.
            default:
                foreach (var x in new[] { 12.0, 17.4, 22.8, 28 })
                {
                    layer(canvas, claw => claw.body(Shape.polygon(x - 2.4, 11, x + 2.4, 11, x, 1.5), Dyes.gold, 2, 0.6));
                }

                layer(canvas, gem => gem.body(Shape.polygon(20, 15, 24.5, 20, 20, 26, 15.5, 20), Dyes.azure, 3, 0.8));
                break;
        }
    }

    public static void ring(Canvas canvas, int rank)
    {
        Ramp metal = metals[rank], gem = gems[rank];
        layer(canvas, band =>
        {
            // The hole sits half a unit lower than the hoop, so the band is 4.6 thick at the top,
            // where the stone sits, and 3.6 at the bottom.
            var hoop = Shape.ellipse(20, 25, 12.5, 11.5).minus(Shape.ellipse(20, 25.5, 8, 7.4));
            band.body(hoop, metal, 3, 0.3);
            // Two ellipses a little apart leave a thin sickle, and the box keeps the part below y
            // 25, so the shadow falls on the lower half.
            band.glaze(Shape.ellipse(20, 26.5, 11, 10.4).minus(Shape.ellipse(20, 26, 10, 9.4)).within(Shape.box(0, 25, 40, 15)), metal[1]);
        });
        // The setting is painted after the hoop and hides its upper edge.
        switch (rank)
        {
            case 0:
                layer(canvas, knot => knot.body(Shape.curve(4, 4, 12, 15, 17, 10, 20, 15, 23, 10, 28, 15), metal, 2, 0.4));
                layer(canvas, bead => bead.body(Shape.circle(20, 13.5, 3.6), gem, 3, 0.6));
                break;
            case 1:
                layer(canvas, claw => claw.body(Shape.polygon(13, 9, 27, 9, 24, 17, 16, 17), metal, 3, 0));
                layer(canvas, stone => stone.body(Shape.circle(20, 9, 6.6), gem, 5, 0.6));
                canvas.fill(Shape.ellipse(17.6, 6.6, 1.9, 1.4), Palette.WHITE);
                break;
            case 2:
                foreach (var side in new[] { -1.0, 1 })
                {
                    layer(canvas, leaf => leaf.body(Shape.blob(20, 14, 20 + side * 6, 6, 20 + side * 13, 6.5, 20 + side * 9, 13.5), Dyes.gold, 3, 0.4));
                }

                layer(canvas, stone => cut(stone, 20, 10.5, 5.4, 8, gem));
                break;
            default:
                layer(canvas, crown => crown.body(Shape.polygon(8, 5, 13, 10, 15, 2, 20, 8, 25, 2, 27, 10, 32, 5, 28, 18, 12, 18), Dyes.gold, 3, 0.3));
                layer(canvas, stone => cut(stone, 20, 12, 6.5, 7.5, gem));
                // These sit at the left and right of the hoop, 11.5 from its middle, and so have
                // to move with it.
                layer(canvas, jaws => jaws.body(Shape.circle(8.5, 25, 2.8).and(Shape.circle(31.5, 25, 2.8)), Dyes.azure, 2, 0.8));
                break;
        }
    }

    /// <summary>A faceted stone.</summary>
    public static void cut(Canvas canvas, double x, double y, double w, double h, Ramp ramp)
    {
        // The whole stone is filled first and four facets are laid over it. The upper right and
        // the lower middle facet are left out on purpose of the layout and show this base colour.
        // At x 20, y 10.5, w 5.4 and h 8 the top lies at 2.5, the widest line at 8.9 and the point
        // at 18.5.
        canvas.fill(Shape.polygon(x - w * 0.55, y - h, x + w * 0.55, y - h, x + w, y - h * 0.2, x, y + h, x - w, y - h * 0.2), ramp[2]);
        canvas.fill(Shape.polygon(x - w * 0.55, y - h, x - w * 0.25, y - h * 0.2, x - w, y - h * 0.2), ramp[4]);
        canvas.fill(Shape.polygon(x - w * 0.55, y - h, x + w * 0.55, y - h, x + w * 0.3, y - h * 0.2, x - w * 0.25, y - h * 0.2), ramp[3]);
        canvas.fill(Shape.polygon(x - w, y - h * 0.2, x - w * 0.25, y - h * 0.2, x, y + h), ramp[3]);
        // The darkest facet, opposite the lightest at the upper left, so light seems to come from
        // there. The ramp needs at least five steps.
        canvas.fill(Shape.polygon(x + w * 0.3, y - h * 0.2, x + w, y - h * 0.2, x, y + h), ramp[1]);
        canvas.fill(Shape.stroke(1.2, 1, x - w * 0.5, y - h * 0.75, x - w * 0.1, y - h * 0.75), Palette.WHITE);
    }

    public static void necklace(Canvas canvas, int rank)
    {
        var arc = Shape.curve(3, 3, 6, 2, 7, 13, 14, 21, 20, 23, 26, 21, 33, 13, 34, 2);
        // Ranks 0 and 2 are strings of beads, the others chains. No array is indexed by rank here,
        // so a rank above 3 would be drawn like rank 3.
        if (rank is 0 or 2)
        {
            for (var i = 0; i <= 10; i++)
            {
                // Eleven beads, 18 degrees apart, hang in half an ellipse from (6, 3) through (20,
                // 22) to (34, 3).
                double angle = (i * 18 - 0) * Math.PI / 180, x = 20 - Math.Cos(angle) * 14, y = 3 + Math.Sin(angle) * 19;
                // At rank 0 two kinds alternate, and the odd number of beads makes both ends
                // alike; at rank 2 beads 0, 3, 6 and 9 are gold.
                layer(canvas, bead => bead.body(Shape.circle(x, y, rank == 0 ? 3.3 : 2.8), rank == 0 ? (i % 2 == 0 ? Dyes.leather : Dyes.straw) : i % 3 == 0 ? Dyes.gold : Dyes.jade, 2.6, 0.6));
            }
        }
        else
        {
            layer(canvas, chain => chain.body(arc, rank == 1 ? Dyes.steel : Dyes.gold, 2, 0.6));
            // Eight dark dots from 20 to 160 degrees mark the links; the ends of the chain stay
            // bare.
            for (var i = 1; i < 9; i++)
            {
                var angle = i * 20 * Math.PI / 180;
                canvas.fill(Shape.circle(20 - Math.Cos(angle) * 14, 3 + Math.Sin(angle) * 20, 0.8), rank == 1 ? Dyes.steel[1] : Dyes.gold[1]);
            }
        }

        switch (rank)
        {
            case 0:
                layer(canvas, tooth => tooth.body(Shape.curve(7, 1.5, 20, 24, 21, 31, 17, 37.5), Dyes.cream, 3, 0.2));
                // Covers the blunt root of the tooth, which starts at y 24 within the cap.
                layer(canvas, cap => cap.body(Shape.box(16, 21, 8, 4.4, 1), Dyes.scarlet, 2, 0.3));
                break;
            case 1:
                layer(canvas, setting => setting.body(Shape.blob(20, 18, 26, 28, 20, 38, 14, 28), Dyes.steel, 3, 0.3));
                layer(canvas, drop => drop.body(Shape.blob(20, 22, 23.5, 29, 20, 34.5, 16.5, 29), Dyes.azure, 3, 0.8));
                break;
            case 2:
                // The tassel starts at y 32 and the disc reaches down to 33.6, so painting the
                // disc second hides the knot.
                layer(canvas, tassel => tassel.body(Shape.polygon(17.5, 32, 22.5, 32, 24, 39.5, 16, 39.5), Dyes.scarlet, 2, 0.3));
                layer(canvas, disc => disc.body(Shape.circle(20, 26, 7.6).minus(Shape.circle(20, 26, 2.3)), Dyes.jade, 4, 0.6));
                break;
            default:
                layer(canvas, sun => sun.body(Shape.star(20, 27, 12, 7.4, 10), Dyes.gold, 3, 0.3));
                layer(canvas, stone => stone.body(Shape.circle(20, 27, 5.4), Dyes.scarlet, 5, 0.7));
                canvas.fill(Shape.ellipse(18.4, 25, 1.6, 1.1), Palette.WHITE);
                break;
        }
    }

    public static void shoes(Canvas canvas, int rank)
    {
        // Sandals are seen from above as a pair side by side and share nothing with the boots
        // below, hence the early return.
        if (rank == 0)
        {
            foreach (var x in new[] { 12.5, 27.5 })
            {
                layer(canvas, sole =>
                {
                    sole.body(Shape.blob(x, 3, x + 6, 9, x + 4.6, 21, x + 5.4, 32, x, 37, x - 5.4, 32, x - 4.6, 21, x - 6, 9), Dyes.straw, 4, 0.3);
                    for (var i = 0; i < 6; i++)
                    {
                        // Six slanting lines, 4.6 apart from y 9 to 32, look like plaited straw.
                        sole.glaze(Shape.stroke(1, 1, x - 6, 9 + i * 4.6, x + 6, 10.5 + i * 4.6), Dyes.straw[1]);
                    }
                });
                layer(canvas, strap => strap.body(Shape.curve(2.6, 2.6, x - 5.4, 21, x - 2, 14, x, 10, x + 2, 14, x + 5.4, 21), Dyes.scarlet, 2, 0.3));
            }

            return;
        }

        // Rank 0 has returned already, but the arrays keep a place for it so that rank can index
        // them directly.
        Ramp hide = new[] { Dyes.leather, Dyes.leather, Dyes.jade, Dyes.scarlet }[rank], trim = new[] { Dyes.gold, Dyes.steel, Dyes.gold, Dyes.amber }[rank];
        // The far boot comes first, up and to the right with a lower tone; the near one then
        // overlaps it. The tone is added to most parts, so a boot shifts as a whole.
        foreach ((var dx, var dy, var tone) in new[] { (7.0, -4.0, -0.6), (-2, 1, 0.2) })
        {
            double x = dx, y = dy;
            if (rank == 3)
            {
                // Painted before the boot, so the wing seems to grow from behind the heel.
                layer(canvas, wing => wing.body(Shape.blob(22 + x, 17 + y, 32 + x, 5 + y, 33 + x, 12 + y, 31 + x, 17 + y, 27 + x, 22 + y), Dyes.amber, 3, 0.6 + tone));
            }

            layer(canvas, boot =>
            {
                // At rank 2 the toe rises to y 25 and curls; the other ranks have a blunt toe
                // between 28 and 34.
                var foot = rank == 2
                    ? Shape.blob(13 + x, 22 + y, 24 + x, 21 + y, 27 + x, 34 + y, 14 + x, 35 + y, 5 + x, 33 + y, 2 + x, 25 + y, 5 + x, 25 + y, 9 + x, 28 + y)
                    : Shape.blob(13 + x, 22 + y, 24 + x, 21 + y, 27 + x, 34 + y, 14 + x, 35 + y, 4 + x, 34 + y, 4 + x, 28 + y, 9 + x, 26 + y);
                // Foot and leg are joined before shading, so no line shows at the ankle.
                boot.body(foot.and(Shape.polygon(12.5 + x, 8 + y, 26 + x, 8 + y, 25.5 + x, 28 + y, 13 + x, 28 + y)), hide, 6, tone);
                boot.fill(Shape.box(5 + x, 33 + y, 22, 3), rank == 1 ? Dyes.night[2] : trim[1]);
            });
            // Hides the top edge of the leg: on the near boot it covers x 9 to 25 and y 6 to 12,
            // while the leg starts at y 9.
            layer(canvas, cuff => cuff.body(Shape.box(11 + x, 5 + y, 16, 6, 2.5), trim, 3, 0.3 + tone));
            canvas.body(Shape.stroke(2, 2, 13.5 + x, 22 + y, 24.5 + x, 21 + y), trim, 1.6, 0.5);
            if (rank == 1)
            {
                canvas.body(Shape.box(16 + x, 20 + y, 4.5, 4.5, 1), Dyes.gold, 2, 0.6);
            }
        }
    }
}
