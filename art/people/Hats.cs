/*
 * Draws hats in layers over head and hair, and pairs them with dyes. An index becomes a Style,
 * which is a drawing method with two ramps; draw runs it for a sheet of facings, and show runs it
 * once from the front. The hats share dome, brow, band and gem, which keep their lower edges at
 * one height. Within a hat, pieces that stick out are mostly painted first, so that the body
 * covers their roots, and bands and stones come last.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.People;

/// <summary>Hats sit over the cap of hair: everything above the brows.</summary>
public static class Hats
{
    /// <summary>
    /// Every hat takes both ramps so that it fits the tables, even where it uses fixed colours for
    /// a part.
    /// </summary>
    private delegate void Shaped(Canvas canvas, Facing facing, Ramp cloth, Ramp trim);

    private static readonly (Ramp cloth, Ramp trim)[] dyes =
    [
        (Dyes.scarlet, Dyes.gold), (Dyes.jade, Dyes.cream), (Dyes.violet, Dyes.gold), (Dyes.steel, Dyes.scarlet),
        (Dyes.azure, Dyes.gold), (Dyes.leather, Dyes.jade), (Dyes.night, Dyes.amber), (Dyes.cream, Dyes.pink),
    ];

    /// <summary>
    /// Runs parallel to the table of ordinary hats: a name and its hat must keep the same position.
    /// </summary>
    public static readonly string[] names = ["helmet", "hood", "wizard", "tricorn", "beret", "turban", "leaf", "crown"];

    /// <summary>
    /// The position is the id that ordinaryHat takes, so moving a hat changes what an id looks
    /// like.
    /// </summary>
    private static readonly Shaped[] ordinary = [helmet, hood, wizard, tricorn, beret, turban, leafHat, crown];
    private static readonly Shaped[] painters = [beret, scholar, leafHat, wreath], spearmen = [helmet, turban, crested, horned];

    /// <summary>
    /// For ordinary hats the dye pair has the hat's own position, except that id 0 takes pair 3 and
    /// id 6 takes pair 7.
    /// </summary>
    private readonly record struct Style(Shaped hat, (Ramp cloth, Ramp trim) dye);

    /// <summary>Hats that anyone may buy; the first six suit the classes in their order.</summary>
    private static Style ordinaryStyle(int id) => new(ordinary[id], dyes[id == 6 ? 7 : id == 0 ? 3 : id]);

    /// <summary>
    /// Four hats in four rounds. Each round moves the dye on by 6 of 8, so one hat never repeats a
    /// pair: the beret, at 0, 4, 8 and 12, gets pairs 0, 6, 4 and 2.
    /// </summary>
    private static Style painterStyle(int index) => new(painters[index % 4], dyes[(index / 4 * 2 + index) % dyes.Length]);

    /// <summary>
    /// The same scheme with a shift of 7: the helmet, at 0, 4, 8 and 12, gets pairs 0, 7, 6 and 5.
    /// </summary>
    private static Style spearmanStyle(int index) => new(spearmen[index % 4], dyes[(index / 4 * 3 + index) % dyes.Length]);

    public static Sheet ordinaryHat(int id) => draw(ordinaryStyle(id));

    /// <summary>The sixteen hats of the painters and of the spearmen.</summary>
    public static Sheet painterHat(int index) => draw(painterStyle(index));

    public static Sheet spearmanHat(int index) => draw(spearmanStyle(index));

    /// <summary>A hat from the front: the eight ordinary ones, then the painters', then the spearmen's.</summary>
    public static void show(Canvas canvas, int index)
    {
        // Indices 0 to 7 are ordinary, 8 to 23 the painters' and 24 to 39 the spearmen's: 25 is
        // spearman style 1, a turban.
        var style = index < 8 ? ordinaryStyle(index) : index < 24 ? painterStyle(index - 8) : spearmanStyle(index - 24);
        // Delegates made from the same static method compare equal, so this recognises the hood by
        // its drawing method.
        if (style.hat == hood)
        {
            // Nobody's face fills it, so that one sees into it.
            layer(canvas, back =>
            {
                var lining = Shape.blob(-19, -44, -18, -58, 0, -66, 18, -58, 19, -44, 10, -36, 0, -34, -10, -36);
                // The lining goes down before the hat and shows through the opening that hood
                // cuts.
                back.fill(lining, style.dye.cloth[0]);
                back.glaze(lining.minus(Shape.ellipse(0, -56, 16, 15)), style.dye.cloth[1]);
                back.glaze(Shape.curve(2.4, 1, -8, -37, -7, -44, -9, -49).and(Shape.curve(2.4, 1, 1, -36, 2, -42, 0, -48)).and(Shape.curve(2.4, 1, 9, -37, 9, -44, 11, -48)), style.dye.cloth[1]);
            });
        }

        style.hat(canvas, Facing.Down, style.dye.cloth, style.dye.trim);
        // The clasp joins the edges below the opening and therefore lies over the finished hood.
        if (style.hat == hood)
        {
            layer(canvas, clasp => clasp.body(Shape.stroke(3, 3, -9, -36, 9, -36).and(Shape.circle(0, -36, 4)), Dyes.gold, 3, 0.4));
        }
    }

    private static Sheet draw(Style style) =>
        PartSheet.head((canvas, facing) => style.hat(canvas, facing, style.dye.cloth, style.dye.trim));

    private static void layer(Canvas canvas, Action<Canvas> draw) => canvas.layer(draw, Dyes.OUTLINE);

    /// <summary>The dome of a hat that goes down to the brows, lower at the back.</summary>
    private static Shape dome(Facing facing, double height) => facing switch
    {
        Facing.Down => Shape.blob(-25, -60, -21, -75, 0, -height - 2, 21, -75, 25, -60, 0, -62),
        Facing.Up => Shape.blob(-25, -54, -21, -75, 0, -height - 2, 21, -75, 25, -54, 0, -50),
        _ => Shape.blob(-22, -61, -17, -76, 2, -height - 2, 20, -76, 26, -58, 21, -53, 2, -60),
    };

    /// <summary>
    /// The rim sits 8 lower at the back, where there is no face to keep free. Band and wreath both
    /// follow it.
    /// </summary>
    private static double brow(Facing facing) => facing == Facing.Up ? -54 : -62;

    private static void band(Canvas canvas, Facing facing, Ramp trim)
    {
        var y = brow(facing);
        // In profile the ribbon drops by 6 towards the back of the head, to meet the lower rim
        // there.
        var ribbon = facing == Facing.Left ? Shape.curve(5, 5, -22, y, 0, y + 1, 24, y + 6) : Shape.curve(5, 5, -24.5, y, 0, y + 1.5, 24.5, y);
        layer(canvas, front => front.body(ribbon, trim, 2.5, 0.3));
    }

    private static void gem(Canvas canvas, Facing facing, Ramp ramp)
    {
        // The stone is on the forehead, so it is missing from behind and moves to -12 in profile.
        // Call this after band, which would cover it.
        if (facing != Facing.Up)
        {
            layer(canvas, front => front.body(Shape.circle(facing == Facing.Left ? -12 : 0, -62, 3.4), ramp, 3, 0.5));
        }
    }

    public static void helmet(Canvas canvas, Facing facing, Ramp cloth, Ramp trim)
    {
        double x = facing == Facing.Left ? 3 : 0;
        // The plume comes first, so that the dome hides its foot.
        layer(canvas, front => front.body(facing == Facing.Left
            ? Shape.blob(0, -82, 8, -92, 22, -89, 28, -76, 22, -80, 10, -78)
            : Shape.blob(x - 4, -80, x - 5, -90, x, -95, x + 5, -90, x + 4, -80), trim, 4, 0.2));
        layer(canvas, front =>
        {
            front.body(dome(facing, 82), cloth, 9, 0.3);
            front.glaze(Shape.curve(3, 3, x, -83, x, -72, facing == Facing.Left ? -6 : 0, -60), trim[2]);
        });
        // The band is gold here because the trim already colours plume, stripe and stone.
        band(canvas, facing, Dyes.gold);
        gem(canvas, facing, trim);
    }

    public static void crested(Canvas canvas, Facing facing, Ramp cloth, Ramp trim)
    {
        // The crest is painted before the dome and shows above it and through the slit cut below.
        layer(canvas, front => front.body(facing == Facing.Left
            ? Shape.blob(-12, -76, -8, -88, 6, -93, 22, -87, 29, -70, 27, -56, 20, -68)
            : Shape.blob(-5, -68, -6, -88, 0, -94, 6, -88, 5, -68), trim, 5, 0.3));
        // The slit runs from -90 down to -76. It is 4 wide from front and back, but a mere 0.1 in
        // profile, where the crest is seen from its side.
        layer(canvas, front => front.body(dome(facing, 79).minus(Shape.box(-2, -90, facing == Facing.Left ? 0.1 : 4, 14)), cloth, 9, 0.2));
        band(canvas, facing, Dyes.gold);
    }

    public static void horned(Canvas canvas, Facing facing, Ramp cloth, Ramp trim)
    {
        // One horn does for profile. The horns come before the dome, which covers their roots.
        double[] sides = facing == Facing.Left ? [1] : [-1, 1];
        foreach (var side in sides)
        {
            layer(canvas, front => front.body(facing == Facing.Left
                ? Shape.curve(8, 2, 6, -72, 14, -82, 10, -92)
                : Shape.curve(8, 2, side * 17, -70, side * 27, -76, side * 26, -89), Dyes.cream, 3, 0));
        }

        layer(canvas, front => front.body(dome(facing, 80), cloth, 9, 0.2));
        band(canvas, facing, trim);
        gem(canvas, facing, Dyes.gold);
    }

    public static void hood(Canvas canvas, Facing facing, Ramp cloth, Ramp trim)
    {
        // In profile the opening reaches out to -40, well past the cloak's edge at -22, so that
        // the cut runs out at the front instead of leaving a hole.
        var opening = facing == Facing.Left
            ? Shape.polygon(-40, -30, -40, -57, -18, -60, -6, -62, 4, -57, 7, -46, 4, -30)
            : Shape.blob(-15, -42, -17, -54, -9, -62, 9, -62, 17, -54, 15, -42, 8, -34, -8, -34);
        var cloak = facing == Facing.Left
            ? Shape.blob(-22, -61, -15, -79, 4, -85, 24, -77, 30, -56, 24, -39, 8, -35, 0, -40)
            : Shape.blob(-28, -56, -21, -77, 0, -86, 21, -77, 28, -56, 22, -39, 10, -35, -10, -35, -22, -39);
        layer(canvas, front =>
        {
            // From behind the cloak stays whole, and the trimmed edge is left out as well.
            front.body(facing == Facing.Up ? cloak : cloak.minus(opening), cloth, 7, 0);
            if (facing != Facing.Up)
            {
                // Growing the opening and taking it away again leaves a ring 1.8 wide around it.
                front.glaze(opening.grow(1.8).minus(opening), trim[3]);
            }
        });
    }

    private static void wizard(Canvas canvas, Facing facing, Ramp cloth, Ramp trim)
    {
        // All heights of brim and ribbon hang on y, which is 5 lower from behind to cover the hair
        // there.
        double x = facing == Facing.Left ? 2 : 0, y = facing == Facing.Up ? -58 : -63;
        layer(canvas, front => front.body(Shape.ellipse(x, y, 31, 6.5), cloth, 4, 0.2));
        layer(canvas, front => front.body(Shape.blob(x - 19, y, x - 14, -76, x - 3, -91, x + 9, -101, x + 17, -97, x + 11, -90, x + 15, -76, x + 19, y, x, y + 3), cloth, 8, 0));
        // The ribbon follows cone and brim, as it covers the line where they meet.
        layer(canvas, front => front.body(Shape.curve(5, 5, x - 18.5, y - 3, x, y, x + 18.5, y - 3), trim, 2.5, 0.2));
        if (facing != Facing.Up)
        {
            canvas.fill(Shape.star(x + 1, -79, 5, 2.2, 5), Dyes.gold[4]);
        }
    }

    private static void tricorn(Canvas canvas, Facing facing, Ramp cloth, Ramp trim)
    {
        double x = facing == Facing.Left ? 2 : 0, y = facing == Facing.Up ? -60 : -64;
        layer(canvas, front => front.body(Shape.blob(x - 16, y, x - 14, -78, x, -83, x + 14, -78, x + 16, y), cloth, 7, 0));
        layer(canvas, front =>
        {
            // The brim lies over the crown of the hat. From front and back it is built around y,
            // and in profile it has fixed points.
            var brim = facing == Facing.Left
                ? Shape.blob(-31, -64, -18, -70, 2, -66, 20, -74, 29, -72, 20, -58, 0, -59, -20, -59)
                : Shape.blob(x - 31, -73, x - 16, -69, x, -75, x + 16, -69, x + 31, -73, x + 21, y + 3, x, y + 5, x - 21, y + 3);
            front.body(brim, cloth, 5, 0.3);
            // Shrinking the brim by 1.8 and subtracting that leaves just its edge, for the gold
            // braid.
            front.glaze(brim.minus(brim.grow(-1.8)), Dyes.gold[3]);
        });
        layer(canvas, front => front.body(Shape.curve(7, 3, x + 12, -70, x + 20, -84, x + 30, -88), trim, 3, 0.6));
    }

    private static void beret(Canvas canvas, Facing facing, Ramp cloth, Ramp trim)
    {
        // Mirrors stalk and cloth from behind, so that the beret slouches to the same side of the
        // wearer in every view.
        double side = facing == Facing.Up ? -1 : 1;
        layer(canvas, front => front.body(Shape.stroke(3.5, 3, side * 4, -80, side * 6, -87), cloth, 2, 0));
        // Pulls the middle of the lower edge down from behind, over the back of the head.
        double back = facing == Facing.Up ? -50 : -64;
        layer(canvas, front => front.body(Shape.blob(-22 * side, -63, -21 * side, -74, -3 * side, -82, 18 * side, -81, 30 * side, -71, 25 * side, -62, 4 * side, back), cloth, 9, 0.2));
        band(canvas, facing, trim);
    }

    private static void scholar(Canvas canvas, Facing facing, Ramp cloth, Ramp trim)
    {
        double[] sides = facing == Facing.Left ? [1] : [-1, 1];
        foreach (var side in sides)
        {
            // The side wings start at 18, within the dome's half width of 25, so the dome painted
            // later hides where they are fixed.
            layer(canvas, front => front.body(Shape.blob(side * 18, -66, side * 30, -71, side * 38, -66, side * 30, -61), cloth, 3, 0));
        }

        // Also goes under the dome, whose top at -80 covers the foot of this block at -72.
        layer(canvas, front => front.body(Shape.blob(-11, -72, -11, -88, 0, -91, 11, -88, 11, -72), cloth, 6, 0.2));
        layer(canvas, front => front.body(dome(facing, 78), cloth, 8, 0));
        band(canvas, facing, trim);
        gem(canvas, facing, Dyes.gold);
    }

    private static void turban(Canvas canvas, Facing facing, Ramp cloth, Ramp trim)
    {
        layer(canvas, front =>
        {
            front.body(dome(facing, 81), cloth, 8, 0.2);
            front.glaze(Shape.curve(1.4, 1.4, -20, -66, -4, -72, 12, -80), cloth[1]);
            front.glaze(Shape.curve(1.4, 1.4, -14, -62, 6, -68, 19, -76), cloth[1]);
        });
        // The band takes the cloth, not the trim, so that it reads as one more winding.
        band(canvas, facing, cloth);
        // The loose end hangs at the back of the head: it shows in profile and from behind, but
        // not from the front.
        if (facing == Facing.Left)
        {
            layer(canvas, front => front.body(Shape.curve(5, 7, 21, -56, 29, -50, 31, -40), cloth, 3, 0));
        }

        if (facing == Facing.Up)
        {
            layer(canvas, front => front.body(Shape.curve(5, 7, 1, -54, 5, -44, 3, -34), cloth, 3, 0));
        }

        gem(canvas, facing, trim);
    }

    /// <summary>The cone of palm leaves that keeps off sun and rain.</summary>
    public static void leafHat(Canvas canvas, Facing facing, Ramp cloth, Ramp trim)
    {
        double y = facing == Facing.Up ? -57 : -62;
        // The chin strings go first, so that the cone covers their upper ends. From behind the
        // head would hide them.
        if (facing != Facing.Up)
        {
            canvas.fill(Shape.curve(1.8, 1.8, -17, y, -15, -42, 0, -36), trim[2]);
            canvas.fill(Shape.curve(1.8, 1.8, 17, y, 15, -42, 0, -36), trim[2]);
        }

        layer(canvas, front =>
        {
            // The cone is cream whatever the dye; cloth colours its rim and cap, and trim the
            // strings and the seam.
            var cone = Shape.polygon(0, -89, 34, y, 20, y + 4, 0, y + 5.5, -20, y + 4, -34, y);
            front.body(cone, Dyes.cream, 7, 0);
            for (var i = 1; i < 4; i++)
            {
                // Rings at a quarter, half and three quarters of the way down end exactly on the
                // cone's straight edges. For y = -62 and i = 2, half is 17 and at is -89 + 27 *
                // 0.5 = -75.5. The sag grows in step, up to the rim's 5.5.
                double drop = i * 0.25, half = 34 * drop, at = -89 + (89 + y) * drop;
                front.glaze(Shape.curve(1.1, 1.1, -half, at, 0, at + 5.5 * drop, half, at), Dyes.cream[1]);
            }

            front.glaze(Shape.curve(3.4, 3.4, -34, y, 0, y + 5.5, 34, y), cloth[2]);
            // A cap of dyed silk covers the point.
            var cap = Shape.polygon(0, -89, 15, -79, 8, -75.5, 0, -78, -8, -75.5, -15, -79).within(cone);
            front.body(cap, cloth, 4, 0.2);
            front.glaze(Shape.curve(1.2, 1.2, -15, -78.6, -8, -75, 0, -77.4, 8, -75, 15, -78.6).within(cone), trim[2]);
        });
    }

    public static void wreath(Canvas canvas, Facing facing, Ramp cloth, Ramp trim)
    {
        for (var i = -3; i <= 3; i++)
        {
            // The square lowers the outer leaves, by 3.15 at i = 3, so that the wreath curves
            // round the head. The remainder keeps its sign in C#, so tilt is -4, 0 or 4 and the
            // leaves turn by -50, 30 or 110.
            double x = i * 7.2, y = brow(facing) - 4 + i * i * 0.35, tilt = i % 2 * 4;
            layer(canvas, front => front.body(Shape.ellipse(x, y, 5.5, 3).turn(30 + tilt * 20, x, y), Dyes.moss, 2.5, 0.5));
        }

        // The flowers follow in a loop of their own, so that no leaf covers them. Even places, -2,
        // 0 and 2, take the cloth and the odd ones the trim.
        for (var i = -2; i <= 2; i++)
        {
            double x = i * 9.5, y = brow(facing) - 4 + i * i * 0.6;
            layer(canvas, front =>
            {
                front.body(Shape.star(x, y, 5.4, 3.2, 5), i % 2 == 0 ? cloth : trim, 3, 0.6);
                front.fill(Shape.circle(x, y, 1.5), Dyes.gold[4]);
            });
        }
    }

    private static void crown(Canvas canvas, Facing facing, Ramp cloth, Ramp trim)
    {
        // The metal is gold for any dye; the trim colours the middle stone, which shows from
        // behind too, unlike the scarlet one from gem.
        double x = facing == Facing.Left ? 1 : 0;
        layer(canvas, front => front.body(Shape.polygon(x - 18, -65, x - 20, -80, x - 11, -73, x, -86, x + 11, -73, x + 20, -80, x + 18, -65, x, -62), Dyes.gold, 5, 0.4));
        layer(canvas, front => front.body(Shape.circle(x, -71, 3.4), trim, 3, 0.4));
        gem(canvas, facing, Dyes.scarlet);
    }
}
