/*
 * Builds three ready-made characters as static values, each pairing an outfit with colour ramps, a
 * weapon, and drawing methods for hair and headgear. The outfit and the record hold references to
 * the private drawing methods below, so nothing is painted until a caller invokes them with a
 * canvas and a facing. Those methods share one coordinate system, in which negative y goes up and,
 * in the left view, the face points towards negative x. Later strokes cover earlier ones, so the
 * order of calls inside each method decides what lies in front. The wings stand apart: a caller
 * asks for them directly and supplies the beat.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.People;

/// <summary>
/// A hero of legend, whom a character may turn into: a crowned spirit of fire, a fairy of the woods and an imperial
/// warrior. Whoever draws one dresses it from here, so that form and skills show the same person.
/// </summary>
public sealed record Legend(Outfit outfit, Ramp skin, Ramp iris, Ramp light, Action<Canvas, Facing> hair, Action<Canvas, Facing> hat, Tool weapon, int[] lean)
{
    /// <summary>
    /// Static fields are filled from top to bottom, and the legends below read tunic, petals, ember
    /// and the lean arrays while they are being built. These fields must therefore stay above them,
    /// or the legends would capture null. The ramps auburn and blaze are only read later, when hair
    /// or sword is drawn.
    /// </summary>
    private static readonly Coat tunic = new(12, 8.5, 11.5, 11), petals = new(10.5, 7, 13, 10);
    private static readonly Ramp ember = new(0x782A12, 0xCB3A35, 0xF2724A, 0xFFA63D, 0xFFA63D, 0xFFE36B);
    private static readonly Ramp auburn = new(Palette.RIM_DEEP, 0x8C2233, 0xA84C38, 0xC8694A, 0xE69468);
    private static readonly Ramp blaze = new(0x8C2233, 0xCB3A35, 0xF2724A, 0xFFA63D, 0xFFE36B);
    private static readonly int[] bladeLean = [-32, 32, -48, 48], shaftLean = [-20, 20, -10, 10];

    /// <summary>
    /// The ramp ember serves as both skin and glove, so bare face and covered hands come out in the
    /// same glowing colours.
    /// </summary>
    public static readonly Legend fire = new(
        new("fire", Grip.Blade, tunic, Dyes.scarlet, Dyes.gold, Dyes.scarlet, Dyes.scarlet, Dyes.gold)
        { glove = ember, sewn = Regalia.lamellar(Dyes.gold, Dyes.amber), shoulders = Regalia.horns(Dyes.gold, Dyes.scarlet) },
        ember, new(0x510600, 0x8C2233, 0xFFE36B), Dyes.amber, flameHair, burningCrown, burningSword, bladeLean);

    /// <summary>
    /// The hair and hat are wrapped in lambdas because the shared methods take colours besides
    /// canvas and facing. The flag is set in the initializer, since it is not a constructor
    /// parameter and is false unless set.
    /// </summary>
    public static readonly Legend fairy = new(
        new("fairy", Grip.Blade, petals, Dyes.moss, Dyes.gold, Dyes.skin, Dyes.skin, Dyes.moss)
        { sewn = petalSkirt, shoulders = leafCollar },
        Dyes.skin, new(0x1C3835, 0x2A5A3C, 0x7BB54A), Dyes.moss, (canvas, facing) => Hairs.longHair(canvas, facing, auburn),
        (canvas, facing) => Hats.wreath(canvas, facing, Dyes.pink, Dyes.gold), leafBlade, bladeLean)
    { isFairy = true };

    /// <summary>
    /// An outfit has one slot for shoulders, so Regalia.all joins the back piece and the horns into
    /// a single drawer.
    /// </summary>
    public static readonly Legend warrior = new(
        new("imperial", Grip.Blade, tunic, Dyes.jade, Dyes.gold, Dyes.jade, Dyes.jade, Dyes.gold)
        {
            glove = Dyes.gold,
            behind = Regalia.cape(Dyes.scarlet),
            sewn = Regalia.lamellar(Dyes.gold, Dyes.jade),
            shoulders = Regalia.all(Regalia.back(Dyes.scarlet, Regalia.sun), Regalia.horns(Dyes.gold, Dyes.jade)),
        },
        Dyes.skin, new(0x1C3835, 0x1E6266, 0x34998A), Dyes.gold, (canvas, facing) => Hairs.plain(canvas, facing), plumedHelmet, axe, shaftLean);

    /// <summary>Pointed ears, a girl's eyes and wings of leaves.</summary>
    public bool isFairy { get; init; }

    private static void layer(Canvas canvas, Action<Canvas> draw, uint edge = Dyes.OUTLINE) => canvas.layer(draw, edge);

    /// <summary>Two leaves on each side, which beat by some degrees.</summary>
    public static void wings(Canvas canvas, Facing facing, double beat)
    {
        // Draws one leaf along positive x from its root at (4, -34), then turns it about that
        // root. For a negative side the mirroring comes after the turn, so the same degrees give a
        // symmetric pair; mirrored first, the leaf would turn about a point that is no longer its
        // root.
        void leaf(double side, double length, double degrees, double tone)
        {
            double x = 4, y = -34;
            Shape place(Shape shape) => side < 0 ? shape.turn(degrees, x, y).mirror(0) : shape.turn(degrees, x, y);
            var blade = Shape.blob(x, y, x + length * 0.2, y - length * 0.2, x + length * 0.6, y - length * 0.24, x + length, y, x + length * 0.62, y + length * 0.2, x + length * 0.2, y + length * 0.15);
            layer(canvas, front =>
            {
                var whole = place(blade);
                front.body(whole, Dyes.moss, 6, tone);
                // Pairs of veins start at 22, 44 and 66 percent of the length: for a leaf of 50
                // that is x = 15, 26 and 37. They are clipped to the turned leaf, so each has to
                // go through the same place call as the blade.
                for (var i = 1; i < 4; i++)
                {
                    var at = x + length * 0.22 * i;
                    front.glaze(place(Shape.stroke(1.1, 0.9, at, y, at + length * 0.13, y - length * 0.2).and(Shape.stroke(1.1, 0.9, at, y, at + length * 0.13, y + length * 0.18))).within(whole), Dyes.moss[1]);
                }

                front.glaze(place(Shape.stroke(1.8, 1, x, y, x + length, y)).within(whole), Dyes.moss[1]);
                front.glaze(place(Shape.circle(x + length * 0.76, y - 1, length * 0.085)).within(whole), Dyes.gold[4]);
                front.glaze(place(Shape.circle(x + length * 0.76, y - 1, length * 0.045)).within(whole), Dyes.scarlet[2]);
            }, Dyes.moss[0]);
        }

        // From the side the leaves all trail behind the back, towards positive x. The two darker
        // ones come first and the brightest last, over them. The beat is subtracted from the
        // raised leaves and added to the low one, so a positive beat spreads them apart.
        if (facing == Facing.Left)
        {
            leaf(1, 54, -66 - beat, -0.8);
            leaf(1, 46, 6 + beat, -0.3);
            leaf(1, 62, -36 - beat, 0.3);
            return;
        }

        foreach (var side in new[] { -1, 1 })
        {
            leaf(side, 36, 14 + beat, -0.2);
            leaf(side, 50, -38 - beat, 0.4);
        }
    }

    /// <summary>
    /// Each lick is a root and a reach. The reach and the width both shrink with the share, so the
    /// lick from (0, -74) reaches y = -101 in the dark pass but only about -86 in the brightest.
    /// </summary>
    private static void flameHair(Canvas canvas, Facing facing)
    {
        (double x, double y, double dx, double dy)[] licks = facing == Facing.Left
            ? [(-6, -72, -2, -24), (4, -74, 8, -26), (12, -68, 18, -20), (16, -60, 22, -10), (16, -50, 18, 2)]
            : [(-16, -64, -13, -16), (-9, -72, -7, -23), (0, -74, 1, -27), (9, -72, 8, -23), (16, -64, 13, -16), (-18, -52, -9, -4), (18, -52, 9, -4)];
        layer(canvas, front =>
        {
            // The shade is the outer loop, so every dark lick is laid before any brighter one.
            // With the loops swapped, the dark edge of one lick would cut across the bright core
            // of its neighbour.
            foreach ((var share, var shade) in new[] { (1.0, 1), (0.72, 2), (0.44, 4) })
            {
                foreach ((var x, var y, var dx, var dy) in licks)
                {
                    front.fill(Shape.curve(14 * share, 1, x, y, x + dx * 0.5 * share - dy * 0.1, y + dy * 0.5 * share, x + dx * share, y + dy * share), blaze[shade]);
                }
            }
        }, Palette.RIM_DEEP);
        // The hair on the skull is drawn after the licks and hides their roots.
        layer(canvas, front => Hairs.crown(front, facing, blaze), Palette.RIM_DEEP);
    }

    private static void burningCrown(Canvas canvas, Facing facing)
    {
        double y = facing == Facing.Up ? -60 : -64;
        double[] points = facing == Facing.Left ? [-15, -2, 12] : [-15, 0, 15];
        layer(canvas, front =>
        {
            var band = facing == Facing.Left ? Shape.curve(7, 7, -21, y, 0, y + 2, 21, y + 1) : Shape.curve(7, 7, -21, y, 0, y + 3, 21, y);
            for (var i = 0; i < 3; i++)
            {
                double x = points[i], top = i == 1 ? 22 : 16;
                // The spikes are merged into the band before it is painted, so the crown is shaded
                // as one piece of metal. Tips lean outwards by a fifth of their x, which takes 15
                // to 18 and leaves a middle spike at 0 upright.
                band = band.and(Shape.polygon(x - 7, y + 1, x * 1.2, y - top, x + 7, y + 1));
            }

            front.body(band, Dyes.gold, 4, 0.4);
        });
        // From behind there are no stones, so the list is empty. Otherwise the middle point gets
        // the larger stone; the exact comparison of doubles works because x comes from the same
        // array.
        foreach (var x in facing == Facing.Up ? [] : points)
        {
            layer(canvas, front => front.body(Shape.circle(x, y + (x == points[1] ? 1.5 : 0.5), x == points[1] ? 3.4 : 2.2), Dyes.scarlet, 3, 0.5));
        }
    }

    private static void plumedHelmet(Canvas canvas, Facing facing)
    {
        // The plume goes down before the helmet, which then covers its root.
        layer(canvas, plume => plume.body(facing switch
        {
            Facing.Left => Shape.blob(-6, -78, 0, -93, 14, -98, 28, -90, 37, -74, 38, -56, 32, -46, 28, -62, 20, -76, 8, -82),
            Facing.Up => Shape.blob(-6, -80, -7, -94, 0, -99, 7, -94, 8, -78, 8, -58, 3, -40, -5, -44, -8, -60),
            _ => Shape.blob(-5, -76, -6, -92, 2, -99, 16, -99, 27, -90, 30, -78, 22, -84, 12, -86, 6, -76),
        }, Dyes.scarlet, 6, 0.3));
        Hats.crested(canvas, facing, Dyes.gold, Dyes.scarlet);
        // Seen from behind, the plume falls over the helmet, so a second piece is painted on top.
        // Cheek guards and brow gem belong to the face and are left out by the return.
        if (facing == Facing.Up)
        {
            layer(canvas, plume => plume.body(Shape.blob(-6, -84, 0, -92, 6, -84, 8, -62, 5, -42, 0, -36, -6, -44, -8, -62), Dyes.scarlet, 5, 0.3));
            return;
        }

        double[] sides = facing == Facing.Left ? [9] : [-18, 18];
        foreach (var x in sides)
        {
            layer(canvas, cheek => cheek.body(Shape.blob(x - 4, -62, x + 4, -62, x + 4, -47, x, -42, x - 4, -47), Dyes.gold, 3, 0.1));
        }

        var brow = facing == Facing.Left ? -10 : 0;
        layer(canvas, gem => gem.body(Shape.polygon(brow - 5, -65, brow, -77, brow + 5, -65, brow, -59), Dyes.jade, 3, 0.7));
    }

    private static void petalSkirt(Canvas canvas, Facing facing, Outfit outfit)
    {
        // Petals run from left to right, each overlapping the last, and the slightly larger dark
        // copy under each one keeps neighbours apart. The lower points move outwards with i: at i
        // = 3 the petal is centred on 12.6 at the waist and its tip lies at 15.3.
        for (var i = -3; i <= 3; i++)
        {
            var x = i * 4.2 + (facing == Facing.Left ? -1 : 0);
            var petal = Shape.blob(x - 3.4, -21, x + 3.4, -21, x + 4 + i * 0.5, -13, x + i * 0.9, -6, x - 4 + i * 0.5, -13);
            canvas.fill(petal.grow(0.8), Palette.RIM_DEEP);
            canvas.body(petal, i % 2 == 0 ? Dyes.scarlet : Dyes.amber, 3, 0.2);
        }

        Regalia.girdle(canvas, facing, Dyes.moss, Dyes.gold);
    }

    private static void leafCollar(Canvas canvas, Facing facing, Outfit outfit)
    {
        double[] places = facing == Facing.Left ? [-5, 4] : [-10, 0, 10];
        foreach (var x in places)
        {
            layer(canvas, leaf => leaf.body(Shape.blob(x - 5, -38, x + 5, -38, x + 4, -33, x * 1.15, -28, x - 4, -33), Dyes.moss, 3, 0.9), Dyes.moss[0]);
        }
    }

    /// <summary>
    /// The grip crosses the origin and the blade rises into negative y, as with the other weapons
    /// here. Three copies of one flame shrink around (0, -20) from dark to bright, so at half size
    /// the tip drops from -56 to -38, and the pale blade is laid over them.
    /// </summary>
    private static void burningSword(Canvas canvas, int rank)
    {
        foreach ((var share, var shade) in new[] { (1.0, 1), (0.75, 2), (0.5, 3) })
        {
            var burning = Shape.polygon(-4, -6, -8, -15, -5, -18, -9, -28, -5, -31, -6, -42, 0, -56, 5, -44, 5, -34, 9, -28, 5, -20, 8, -13, 4, -6);
            canvas.fill(burning.scale(share, 0, -20), blaze[shade]);
        }

        canvas.fill(Shape.polygon(-2, -6, -2, -36, 0, -43, 2, -36, 2, -6), Palette.CREAM);
        canvas.body(Shape.stroke(4, 4, 0, -5, 0, 6), Dyes.leather, 2, 0);
        canvas.body(Shape.curve(4.5, 3, 0, -6, -6, -6, -10, -10).and(Shape.curve(4.5, 3, 0, -6, 6, -6, 10, -10)), Dyes.gold, 2, 0.4);
        canvas.body(Shape.circle(0, -6, 3), Dyes.scarlet, 2, 0.6);
        canvas.body(Shape.circle(0, 8, 2.6), Dyes.gold, 2, 0.3);
    }

    private static void leafBlade(Canvas canvas, int rank)
    {
        var leaf = Shape.blob(0, -5, -6, -14, -8, -27, -5, -40, 3, -52, 6, -38, 7, -24, 5, -12);
        canvas.body(leaf, Dyes.moss, 5, 0.6);
        canvas.glaze(Shape.curve(1.6, 1, 0, -6, 0, -28, 3, -50), Dyes.moss[4]);
        // Veins step up by 8, starting at y = -12, -20, -28 and -36, and are clipped where the
        // leaf is narrower than their reach of 6. The flower comes after the grip and hides its
        // joint with the blade.
        for (var i = 0; i < 4; i++)
        {
            canvas.glaze(Shape.stroke(1.1, 0.9, 0, -12 - i * 8, -6, -18 - i * 8).and(Shape.stroke(1.1, 0.9, 0, -12 - i * 8, 6, -18 - i * 8)).within(leaf), Dyes.moss[1]);
        }

        canvas.body(Shape.stroke(4, 3.4, 0, -4, 0, 9), Dyes.leather, 2, 0.5);
        canvas.body(Shape.star(0, -5, 6.4, 3.4, 5), Dyes.pink, 3, 0.6);
        canvas.fill(Shape.circle(0, -5, 1.7), Dyes.gold[4]);
    }

    private static void axe(Canvas canvas, int rank)
    {
        canvas.body(Shape.stroke(4, 4, 0, 15, 0, -56), Dyes.scarlet, 2, 0);
        canvas.body(Shape.circle(0, 16, 3.2), Dyes.gold, 2, 0.3);
        canvas.body(Shape.polygon(2, -53, 13, -49, 2, -43), Dyes.gold, 3, 0.2);
        canvas.body(Shape.blob(-2, -52, -9, -55, -13, -64, -21, -54, -23, -44, -17, -33, -10, -30, -9, -41, -2, -44), Dyes.steel, 5, 0.9);
        canvas.glaze(Shape.curve(1.6, 1.6, -13, -63, -21, -53, -22, -44, -16, -33), Palette.WHITE);
        // This collar spans y = -55 to -41 and is painted after the spike and the blade, whose
        // inner ends lie between -53 and -43, so it covers where both meet the shaft.
        canvas.body(Shape.box(-4, -55, 8, 14, 2), Dyes.gold, 3, 0.3);
        canvas.body(Shape.polygon(-3, -55, 0, -66, 3, -55), Dyes.gold, 2, 0.5);
        canvas.fill(Shape.circle(0, -48, 2.2), Dyes.jade[3]);
    }
}
