/*
 * Holds two tables of wares, each pairing a name and a kind with a callback that draws the
 * picture. Where several wares differ only in colour or in a detail, their callbacks pass these to
 * a shared method, as the ores do with ore and the coloured gems with facets. Every method paints
 * from back to front in fixed coordinates, so the order of its calls is its depth. No picture
 * depends on another having been drawn, and rough outlines and scattered specks take their
 * irregularity from Noise with seeds written in the code.
 */
using Vardeen.Art.Core;
using Vardeen.Art.Effects;
using Vardeen.Art.People;

namespace Vardeen.Art.Goods;

/// <summary>Ores, woods, cloths, gems and essences, from which other things are made. Squares of 40 pixels.</summary>
public static class Materials
{
    /// <summary>Number of the first of three fragments, from which riders' other forms are put together.</summary>
    public const int FRAGMENTS = 479;

    /// <summary>
    /// Shared by cocoons and shell. The last two steps are both white, so the lightest parts merge
    /// into one bright area.
    /// </summary>
    private static readonly Ramp pearl = new(Palette.PLUM, 0xA892B4, 0xE6F3F4, Palette.WHITE, Palette.WHITE);

    /// <summary>
    /// A method that needs only the canvas is named directly; one that also needs a ramp, a seed or
    /// a variant gets a lambda. The variant passed to essence must be 0, 1 or 2, since it is used
    /// as an index.
    /// </summary>
    public static readonly Ware[] all =
    [
        new("Quặng sắt", "ore", c => ore(c, Dyes.copper, 1)),
        new("Quặng bạc", "ore", c => ore(c, Dyes.snow, 2)),
        new("Gỗ lim", "wood", logs),
        new("Tơ tằm", "cloth", cocoons),
        new("Đá cường hoá", "upgrade", runeStone),
        new("Pha lê", "upgrade", crystals),
        new("Quặng vàng", "ore", nuggets),
        new("Than đá", "ore", coal),
        new("Da thú", "cloth", hide),
        new("Lông vũ", "cloth", feathers),
        new("Lụa Hà Đông", "cloth", silk),
        new("Sừng tê", "bone", horn),
        new("Vảy rồng", "bone", scales),
        new("Hồng ngọc", "gem", c => round(c, Dyes.scarlet)),
        new("Lam ngọc", "gem", c => drop(c, Dyes.azure)),
        new("Lục ngọc", "gem", c => square(c, Dyes.moss)),
        new("Hoàng ngọc", "gem", c => hexagon(c, Dyes.amber)),
        new("Tử ngọc", "gem", c => marquise(c, Dyes.violet)),
        new("Kim cương", "gem", diamond),
        new("Ngọc trai", "gem", shell),
        new("Hổ phách", "gem", amber),
        new("Bùa may mắn", "charm", c => talisman(c, Dyes.gold, Dyes.scarlet, 0)),
        new("Bùa huyền bí", "charm", c => talisman(c, Dyes.violet, Dyes.azure, 1)),
        new("Tinh hoa lửa", "essence", c => essence(c, 0)),
        new("Tinh hoa nước", "essence", c => essence(c, 1)),
        new("Tinh hoa đất", "essence", c => essence(c, 2)),
        new("Tre già", "wood", bamboo),
        new("Nhựa thông", "wood", resin),
        new("Bột ngọc", "upgrade", dust),
        new("Mảnh sao băng", "ore", meteor),
    ];

    /// <summary>
    /// The number passed on picks the rim, the broken edge and the head, and it must stay within 0
    /// to 2 because fragment uses it as an index into arrays of three.
    /// </summary>
    public static readonly Ware[] fragments =
    [
        new("Mảnh hoá thân Xích Mã", "fragment", c => fragment(c, 0)),
        new("Mảnh hoá thân Chiến Mã", "fragment", c => fragment(c, 1)),
        new("Mảnh hoá thân Thanh Long", "fragment", c => fragment(c, 2)),
    ];

    /// <summary>
    /// Rough eight-cornered outline around a centre. The seed row gives the angles and seed + 1 the
    /// distances, so two lumps with adjacent seeds share a row of noise.
    /// </summary>
    private static Shape lump(double x, double y, double size, int seed)
    {
        var points = new double[16];
        for (var i = 0; i < 8; i++)
        {
            // With noise from 0 to 1, a corner moves at most 18 of the 45 degrees to the next, so
            // corners keep their order and the outline does not cross itself. For size 10 the
            // reach is 8.2 to 10, before widening by 1.12 and flattening by 0.9.
            double angle = (i + 0.4 * Noise.at(seed, i)) * Math.PI / 4, reach = size * (0.82 + 0.18 * Noise.at(seed + 1, i));
            points[2 * i] = x + Math.Cos(angle) * reach * 1.12;
            points[2 * i + 1] = y + Math.Sin(angle) * reach * 0.9;
        }

        return Shape.polygon(points);
    }

    private static void ore(Canvas canvas, Ramp vein, int seed)
    {
        // The two smaller rocks come first so that the large one overlaps them from the front.
        foreach ((var x, var y, var size) in new[] { (12.0, 14.0, 9.0), (28, 17, 9.5), (19, 27, 13) })
        {
            var rock = lump(x, y, size, seed + (int)x);
            canvas.part(rock, Palette.limestone, size * 0.6, -0.3);
            // Only the rock of size 13 passes the test and gets four specks of metal; the others
            // get two, which makes eight in all.
            for (var i = 0; i < (size > 12 ? 4 : 2); i++)
            {
                // Including x in the noise gives each rock its own pattern. With noise from 0 to
                // 1, specks stay within 0.6 of the size sideways and 0.5 up or down.
                double px = x + (Noise.at(seed + 3, i, (int)x) - 0.5) * size * 1.2, py = y + (Noise.at(seed + 4, i, (int)x) - 0.5) * size;
                var nugget = Shape.polygon(px - 3.4, py + 0.6, px - 1, py - 2.8, px + 3, py - 1.4, px + 2.4, py + 2, px - 1, py + 2.8).within(rock.grow(-1));
                // The dark edge is painted before the speck and clipped 0.4 nearer to the rock's
                // border than the speck is, so some of it still shows where a speck is cut off.
                canvas.fill(nugget.grow(0.9).within(rock.grow(-0.6)), vein[0]);
                canvas.body(nugget, vein, 2.4, 0.5);
            }
        }
    }

    private static void logs(Canvas canvas)
    {
        // Listed from top to bottom, so each lower log overlaps the one above.
        foreach ((var x, var y) in new[] { (6.0, 15.0), (3, 24), (8, 31) })
        {
            canvas.part(Shape.stroke(10, 10, x + 3, y + 2, x + 25, y - 8), Dyes.chestnut, 5, -0.2);
            canvas.lines(Dyes.chestnut[1], 1, (x + 9, y - 2, x + 19, y - 6.5));
            canvas.group(front =>
            {
                // The cut face is centred on the point where the log's stroke starts. Move both
                // together, or the end comes away from the trunk.
                front.fill(Shape.ellipse(x + 3, y + 2, 4.6, 5.6), Dyes.straw[3]);
                front.fill(Shape.ellipse(x + 3, y + 2, 2.6, 3.4).minus(Shape.ellipse(x + 3, y + 2, 1.5, 2.2)), Dyes.copper[2]);
            });
        }

        canvas.part(Shape.curve(3, 3, 17, 6, 21, 16, 20, 33), Dyes.scarlet, 2, 0.2);
    }

    private static void cocoons(Canvas canvas)
    {
        canvas.part(Shape.blob(2, 28, 12, 18, 30, 17, 38, 26, 30, 35, 12, 37), Dyes.moss, 5, 0);
        canvas.fill(Shape.stroke(1.4, 1, 5, 29, 34, 26), Dyes.moss[1]);
        foreach ((var x, var y, var turn) in new[] { (13.0, 14.0, -30.0), (27, 13, 25), (20, 24, -5) })
        {
            canvas.group(front =>
            {
                // The cocoon and its threads turn by the same angle about the same centre, so the
                // threads follow the tilt.
                front.body(Shape.ellipse(x, y, 9.5, 6.4).turn(turn, x, y), pearl, 5, 0);
                foreach (var at in new[] { -3.0, 1, 5 })
                {
                    front.glaze(Shape.curve(1, 1, x + at - 2, y - 6, x + at, y, x + at - 2, y + 6).turn(turn, x, y), pearl[1]);
                }
            });
        }

        canvas.fill(Shape.curve(1, 1, 28, 27, 34, 31, 30, 36, 37, 38), Palette.WHITE);
    }

    private static void runeStone(Canvas canvas)
    {
        Shine.light(canvas, 20, 21, 19, 18, Palette.fire[4], 0.7);
        canvas.part(Shape.polygon(20, 2, 32, 9, 35, 24, 27, 37, 12, 37, 5, 24, 8, 9), Palette.limestone, 6, -0.5);
        canvas.fill(Shape.stroke(3.6, 3.6, 20, 9, 20, 31).and(Shape.stroke(3.6, 3.6, 12, 18, 20, 9.5, 28, 18)).and(Shape.stroke(3, 3, 14, 29, 26, 29)), Palette.brass[1]);
        // Same centre lines as the brass strokes but thinner, which leaves a brass edge of 0.9
        // around the main strokes and 0.8 around the foot. Change the points in both.
        canvas.fill(Shape.stroke(1.8, 1.8, 20, 9, 20, 31).and(Shape.stroke(1.8, 1.8, 12, 18, 20, 9.5, 28, 18)).and(Shape.stroke(1.4, 1.4, 14, 29, 26, 29)), Palette.fire[4]);
    }

    /// <summary>
    /// Draws one crystal, where x is the middle of its base and foot the y it stands on. The tip
    /// shifts by the whole lean and the shoulders by 0.8 of it. Keep tall well above 1.9 times
    /// half, or the lowest shoulder sinks to the foot.
    /// </summary>
    private static void prism(Canvas canvas, double x, double foot, double half, double tall, double lean, Ramp ramp) => canvas.group(front =>
    {
        var top = foot - tall;
        var body = Shape.polygon(x - half, foot, x - half + lean * 0.8, top + half * 1.4, x + lean, top, x + half + lean * 0.8, top + half * 1.6, x + half, foot);
        // This shade stays visible only as the middle face. For a half of 5 the left face is 4
        // wide, the middle 3.75 and the dark right strip 2.25.
        front.fill(body, ramp[2]);
        front.fill(Shape.polygon(x - half, foot, x - half + lean * 0.8, top + half * 1.4, x + lean, top, x - half * 0.2 + lean * 0.8, top + half * 1.9, x - half * 0.2, foot), ramp[3]);
        front.fill(Shape.polygon(x - half + lean * 0.8, top + half * 1.4, x + lean, top, x - half * 0.2 + lean * 0.8, top + half * 1.9), ramp[4]);
        front.fill(Shape.polygon(x + half * 0.55, foot, x + half * 0.55 + lean * 0.8, top + half * 1.8, x + half + lean * 0.8, top + half * 1.6, x + half, foot), ramp[1]);
    });

    private static void crystals(Canvas canvas)
    {
        // Drawn from back to front: two leaning outwards, the tall one between them, then two
        // short ones whose feet stand lower.
        prism(canvas, 12, 34, 5, 20, -5, Dyes.pink);
        prism(canvas, 28, 34, 5, 22, 5, Dyes.pink);
        prism(canvas, 20, 36, 6, 33, 0, Dyes.pink);
        prism(canvas, 13, 37, 4, 12, -2, Dyes.pink);
        prism(canvas, 27, 37, 4, 11, 2, Dyes.pink);
        canvas.glint(31, 8);
    }

    private static void nuggets(Canvas canvas)
    {
        foreach ((var x, var y, var size) in new[] { (11.0, 27.0, 8.5), (29, 27, 8.5), (20, 16, 10) })
        {
            // The seed comes from x, giving 33, 87 and 60, so the three lumps differ in outline.
            canvas.part(lump(x, y, size, (int)(x * 3)), Dyes.gold, size * 0.7, 0.2);
            canvas.fill(Shape.polygon(x - 2, y + 2, x + 3, y - 1, x + 4, y + 3), Dyes.gold[1]);
        }

        canvas.glint(15, 12);
        canvas.glint(32, 22, 3);
    }

    private static void coal(Canvas canvas)
    {
        foreach ((var x, var y, var size) in new[] { (12.0, 15.0, 8.5), (28, 16, 9), (11, 28, 8.5), (26, 28, 10) })
        {
            // The sum of x and y serves as seed: 27, 44, 39 and 54. Moving a lump can therefore
            // change its outline as well as its place.
            canvas.part(lump(x, y, size, (int)(x + y)), Dyes.night, size * 0.6, -0.6);
            canvas.fill(Shape.polygon(x - 4, y - 1, x - 1, y - 4, x + 2, y - 2, x - 1, y), Dyes.night[4]);
        }
    }

    private static void hide(Canvas canvas)
    {
        canvas.group(front =>
        {
            // The outline is symmetrical about x = 20: each corner has a partner at 40 minus its
            // x, such as (36, 7) and (4, 7). Move corners in pairs.
            front.body(Shape.polygon(14, 3, 18, 7, 22, 7, 26, 3, 30, 8, 36, 7, 34, 16, 30, 19, 31, 26, 37, 30, 33, 36, 26, 33, 21, 36, 19, 36, 14, 33, 7, 36, 3, 30, 9, 26, 10, 19, 6, 16, 4, 7, 10, 8), Dyes.leather, 5, 0.7);
            front.glaze(Shape.blob(14, 12, 26, 12, 27, 26, 20, 31, 13, 26), Dyes.straw[2]);
            front.glaze(Shape.blob(16, 14, 24, 14, 24, 24, 20, 28, 15, 24), Dyes.straw[3]);
            front.glaze(Shape.stroke(2, 1.4, 8, 10, 13, 12).and(Shape.stroke(2, 1.4, 32, 10, 27, 12)).and(Shape.stroke(2, 1.4, 7, 31, 12, 28)).and(Shape.stroke(2, 1.4, 33, 31, 28, 28)), Dyes.leather[1]);
        });
    }

    private static void feathers(Canvas canvas)
    {
        // Each feather is drawn upright and then turned about (20, 38), the foot of its quill, so
        // all three spring from one point. Every shape inside needs the same turn, the notch
        // included.
        void plume(double turn, Ramp ramp) => canvas.group(front =>
        {
            var vane = Shape.blob(20, 1, 26, 11, 25, 24, 20, 31, 15, 24, 14, 11).turn(turn, 20, 38);
            front.body(vane, ramp, 4, 0.4);
            front.glaze(Shape.stroke(1.6, 1.4, 20, 4, 20, 38).turn(turn, 20, 38), ramp[1]);
            front.cut(Shape.polygon(27, 16, 21, 19, 27, 20).turn(turn, 20, 38));
            front.fill(Shape.stroke(1.6, 1.4, 20, 28, 20, 37).turn(turn, 20, 38), ramp[2]);
        });
        plume(-32, Dyes.azure);
        plume(32, Dyes.scarlet);
        plume(0, Dyes.snow);
        // Goes on last to tie the quills: at y = 33 the outer ones lie about 3 pixels either side
        // of the middle, well within the band.
        canvas.part(Shape.stroke(4.4, 4.4, 15.5, 33, 24.5, 33), Dyes.gold, 2, 0.4);
    }

    private static void silk(Canvas canvas)
    {
        canvas.part(Shape.blob(12, 20, 30, 20, 36, 28, 33, 38, 24, 34, 16, 38, 6, 35), Dyes.violet, 6, 0.2);
        canvas.lines(Dyes.violet[1], 1.4, (15, 27, 13, 35), (22, 27, 23, 33), (29, 27, 31, 35));
        // The roll covers the top edge of the hanging cloth. It is 15 thick, so the end face
        // below, 7.4 from centre to top, closes it almost exactly.
        canvas.part(Shape.stroke(15, 15, 11, 15, 28, 15), Dyes.violet, 7, 0.2);
        canvas.group(front =>
        {
            front.fill(Shape.ellipse(31, 15, 5.6, 7.4), Dyes.violet[3]);
            front.fill(Shape.ellipse(31, 15, 3.8, 5.4), Dyes.violet[1]);
            front.fill(Shape.ellipse(31, 15, 2, 3.2), Dyes.leather[4]);
        });
        foreach (var x in new[] { 8.0, 15, 22 })
        {
            canvas.fill(Shape.star(x, 14, 3, 1.4, 5), Dyes.gold[4]);
        }
    }

    private static void horn(Canvas canvas)
    {
        canvas.group(front =>
        {
            front.body(Shape.curve(17, 1.6, 13, 31, 23, 27, 31, 17, 32, 3), Dyes.straw, 7, 0.1);
            front.glaze(Shape.curve(1.4, 1.4, 15, 21, 19, 27, 19, 35).and(Shape.curve(1.4, 1.4, 21, 18, 25, 22, 27, 28)).and(Shape.curve(1.2, 1.2, 26, 13, 30, 16, 33, 19)), Dyes.straw[1]);
        });
        // Covers the wide end of the horn. The paler ellipse after it uses the same angle and
        // pivot, so it stays aligned inside.
        canvas.part(Shape.ellipse(11, 32, 8.6, 6.4).turn(-24, 11, 32), Dyes.leather, 3, 0.4);
        canvas.part(Shape.ellipse(11, 32.5, 4.8, 3.2).turn(-24, 11, 32), Dyes.cream, 2, 0);
    }

    private static void scales(Canvas canvas)
    {
        // The top scale comes first and the bottom one last, so each row hides the lower part of
        // the row above.
        foreach ((var x, var y) in new[] { (20.0, 10.0), (12, 17), (28, 17), (20, 24) })
        {
            canvas.group(front =>
            {
                var scale = Shape.blob(x, y - 9, x + 9, y - 5, x + 8.5, y + 5, x, y + 13, x - 8.5, y + 5, x - 9, y - 5);
                front.body(scale, Dyes.jade, 5, 0.3);
                front.glaze(Shape.stroke(1.4, 1, x, y - 6, x, y + 9), Dyes.jade[1]);
                // Subtracting a copy shrunk by 1.7 leaves a border of that width, and the box
                // keeps only the part from just below the centre down. Its height of 20 is ample,
                // since the scale ends 13 below the centre.
                front.glaze(scale.minus(scale.grow(-1.7)).within(Shape.box(0, y + 1, 40, 20)), Dyes.gold[3]);
            });
        }
    }

    /// <summary>Facets fan out from a smaller outline in the middle to the rim, each lit by the way it faces.</summary>
    private static void facets(Canvas canvas, Ramp ramp, double table, params double[] rim)
    {
        Shine.light(canvas, 20, 20, 20, 20, ramp[3], 0.5);
        canvas.group(front =>
        {
            front.fill(Shape.polygon(rim), ramp[2]);
            // The rim is a flat list of x, y pairs, hence steps of two. It needs an even length
            // and at least three corners, in order around the outline.
            for (var i = 0; i < rim.Length; i += 2)
            {
                // Wraps round so that the last corner joins the first: with 20 numbers, i = 18
                // leads back to 0.
                var next = (i + 2) % rim.Length;
                double ax = rim[i], ay = rim[i + 1], bx = rim[next], by = rim[next + 1];
                // Measures how far the middle of the edge lies towards the light at the upper
                // left, counted from (20, 20). For the square gem the top edge gives 14.45 and
                // shade 4, the left 7.7 and shade 3, the right -7.7 and shade 2, the bottom -14.45
                // and shade 1.
                var facing = ((ax + bx) / 2 - 20) * -0.55 + ((ay + by) / 2 - 20) * -0.85;
                var shade = ramp[facing > 8 ? 4 : facing > 1 ? 3 : facing > -8 ? 2 : 1];
                // The inner corners are the rim's, drawn towards the centre by table, a fraction
                // between 0 and 1. At 0.6 the corner (12, 3) becomes (15.2, 9.8).
                front.fill(Shape.polygon(ax, ay, bx, by, 20 + (bx - 20) * table, 20 + (by - 20) * table, 20 + (ax - 20) * table, 20 + (ay - 20) * table), shade);
            }

            // One formula serves x and y alike only because the centre is 20 on both axes.
            double[] top = [.. rim.Select(value => 20 + (value - 20) * table)];
            // Growing by 0.6 laps the flat top over the inner ends of the facets, so no seam shows
            // between them.
            front.fill(Shape.polygon(top).grow(0.6), ramp[3]);
            // The triangle covers the half above the diagonal, so the upper left of the flat top
            // is one shade lighter.
            front.fill(Shape.polygon(0, 0, 40, 0, 0, 40).within(Shape.polygon(top).grow(0.6)), ramp[4]);
            front.fill(Shape.stroke(1.6, 1.6, 14, 24, 23, 15).within(Shape.polygon(top)), Palette.WHITE);
        });
        canvas.glint(8, 8, 5);
    }

    /// <summary>
    /// Gives corners evenly spaced on an ellipse, in the flat x, y form that facets reads. For six
    /// corners, reaches 18 and 17 and no turn, the first is (38, 20) and the second about (29,
    /// 34.7). Writing 360.0 keeps the division from dropping fractions.
    /// </summary>
    private static double[] ring(int corners, double reachX, double reachY, double turn) =>
        [.. Enumerable.Range(0, corners).SelectMany(i => new[] { 20 + Math.Cos((i * 360.0 / corners + turn) * Math.PI / 180) * reachX, 20 + Math.Sin((i * 360.0 / corners + turn) * Math.PI / 180) * reachY })];

    /// <summary>
    /// Turning by 18 degrees puts one of the ten corners exactly at the bottom and another at the
    /// top.
    /// </summary>
    private static void round(Canvas canvas, Ramp ramp) => facets(canvas, ramp, 0.56, ring(10, 17, 17, 18));

    /// <summary>
    /// The corners run around the outline from the tip at (20, 1), with left and right mirrored
    /// about x = 20.
    /// </summary>
    private static void drop(Canvas canvas, Ramp ramp) => facets(canvas, ramp, 0.52, 20, 1, 26, 9, 32, 18, 33, 27, 27, 35, 20, 38, 13, 35, 7, 27, 8, 18, 14, 9);

    private static void square(Canvas canvas, Ramp ramp) => facets(canvas, ramp, 0.6, 12, 3, 28, 3, 34, 9, 34, 31, 28, 37, 12, 37, 6, 31, 6, 9);

    private static void hexagon(Canvas canvas, Ramp ramp) => facets(canvas, ramp, 0.55, ring(6, 18, 17, 0));

    private static void marquise(Canvas canvas, Ramp ramp) => facets(canvas, ramp, 0.5, 20, 1, 28, 10, 32, 20, 28, 30, 20, 39, 12, 30, 8, 20, 12, 10);

    private static void diamond(Canvas canvas)
    {
        Shine.light(canvas, 20, 18, 20, 18, Palette.WHITE, 0.6);
        canvas.group(front => Jewels.cut(front, 20, 21, 17.5, 16, new Ramp(Palette.SKY_DUSK, Palette.air[2], Palette.air[4], Palette.air[5], Palette.WHITE)));
        canvas.fill(Shape.polygon(13, 18, 27, 18, 20, 35), Palette.air[3]);
        // Covers the left half of the triangle just drawn, so the darker shade remains only on the
        // right.
        canvas.fill(Shape.polygon(13, 18, 20, 18, 20, 35), Palette.air[5]);
        canvas.glint(10, 8, 6);
        canvas.glint(32, 29, 4);
    }

    private static void shell(Canvas canvas)
    {
        canvas.group(front =>
        {
            front.body(Shape.blob(4, 20, 6, 8, 14, 3, 26, 3, 34, 8, 36, 20, 20, 25), Dyes.pink, 6, 0);
            // The ribs start together at the hinge, (20, 24), and spread to the upper edge. The
            // front half, drawn later, hides where they meet.
            foreach (var x in new[] { 8.0, 14, 20, 26, 32 })
            {
                front.glaze(Shape.stroke(1, 1.4, 20, 24, x, 5), Dyes.pink[1]);
            }
        });
        canvas.part(Shape.blob(3, 22, 20, 25, 37, 22, 33, 33, 20, 37.5, 7, 33), Dyes.pink, 5, 0.3);
        // The dark opening must come after the front half and before the pearl, which then seems
        // to sit inside.
        canvas.fill(Shape.ellipse(20, 25, 13, 4), Dyes.pink[1]);
        canvas.part(Shape.circle(20, 21.5, 7), pearl, 6, 0);
        canvas.gleam(17.4, 18.6, 2);
    }

    private static void amber(Canvas canvas)
    {
        Shine.light(canvas, 20, 21, 20, 19, Palette.fire[3], 0.5);
        canvas.group(front =>
        {
            front.body(Shape.blob(20, 2, 31, 8, 35, 21, 29, 34, 18, 38, 8, 32, 5, 20, 10, 7), Dyes.amber, 8, 0.5);
            // A lighter patch behind the insect makes its dark body and legs stand out.
            front.glaze(Shape.ellipse(21, 22, 8.4, 10), Dyes.amber[4]);
        });
        canvas.fill(Shape.ellipse(21, 24, 2.6, 4.6).and(Shape.circle(21, 18, 2.2)), Palette.RIM_DARK);
        canvas.lines(Palette.RIM_DARK, 1.1, (17, 20, 25, 25), (25, 20, 17, 25), (17, 29, 25, 21.5), (19, 16, 17.6, 13.4), (23, 16, 24.4, 13.4));
        canvas.fill(Shape.curve(2.6, 1.6, 10, 19, 12, 11, 18, 6), Palette.CREAM);
    }

    private static void talisman(Canvas canvas, Ramp paper, Ramp ink, int kind)
    {
        canvas.group(front =>
        {
            var slip = Shape.polygon(11, 3, 30, 5, 29, 37, 9, 36);
            front.body(slip, paper, 4, 0.5);
            // The ends of both bands lie on the slanting sides of the slip, so changing a corner
            // of the slip means working them out again.
            front.glaze(Shape.polygon(11, 3, 30, 5, 29.8, 9.4, 10.7, 7.6), ink[2]);
            front.glaze(Shape.polygon(9.2, 32, 29.2, 33, 29, 37, 9, 36), ink[2]);
        });
        // Kind 0 writes its sign in ink; any other value gets the cream eye and glints, and then
        // ink colours only the two bands.
        if (kind == 0)
        {
            canvas.fill(Shape.stroke(2.2, 2.2, 20, 11, 19.4, 29).and(Shape.curve(2.2, 1.6, 14, 14, 21, 15, 26, 13)).and(Shape.curve(2, 2, 14, 20, 25, 19, 25, 25, 14, 25, 14, 20)), ink[1]);
        }
        else
        {
            canvas.fill(Shape.ring(19.6, 19, 6.4, 2.2), Palette.CREAM);
            canvas.fill(Shape.circle(19.6, 19, 2.6).and(Shape.curve(2, 1.4, 19.6, 26, 17, 29, 22, 30)), Palette.CREAM);
            canvas.glint(32, 9, 5);
            canvas.glint(7, 27, 4);
        }
    }

    /// <summary>The soul of an element, floating in a crystal ball with a golden foot.</summary>
    private static void essence(Canvas canvas, int element)
    {
        // An element outside 0 to 2 fails here, before anything is drawn, so the default branch
        // below is reached only by 2.
        var ramp = new[] { Palette.fire, Palette.water, new Ramp(Palette.leaf[0], Palette.leaf[1], Palette.leaf[2], Palette.leaf[3], Palette.leaf[4], Palette.CREAM) }[element];
        canvas.part(Shape.polygon(12, 31, 28, 31, 32, 38, 8, 38), Dyes.gold, 3, 0.2);
        // The ball takes the darkest steps of the element's ramp, each moved up a place or more,
        // so the brighter soul drawn next shows against it.
        canvas.group(front => front.body(Shape.circle(20, 18, 15.6), new Ramp(Palette.PLUM, ramp[0], ramp[0], ramp[1], ramp[2]), 9, 0.3));
        switch (element)
        {
            case 0:
                canvas.fill(Shape.blob(21, 5, 25, 13, 29, 18, 26, 27, 20, 29, 14, 27, 11, 19, 16, 15, 17, 10), ramp[2]);
                canvas.fill(Shape.blob(20, 12, 24, 20, 23, 26, 20, 28, 16, 26, 15, 20), ramp[4]);
                break;
            case 1:
                canvas.fill(Shape.blob(20, 5, 25, 15, 28, 21, 25, 28, 20, 29.5, 15, 28, 12, 21, 15, 15), ramp[3]);
                canvas.fill(Shape.curve(2.6, 1.6, 16, 23, 16, 19, 19, 12), ramp[5]);
                break;
            default:
                canvas.fill(Shape.curve(2.4, 1.8, 20, 29, 20, 20, 21, 14), ramp[3]);
                canvas.fill(Shape.blob(20, 20, 11, 19, 9.6, 11, 17, 13).and(Shape.blob(21, 15, 23, 7, 31, 7.6, 29, 15)), ramp[4]);
                canvas.lines(ramp[2], 1, (19, 19, 12, 13), (22, 14, 28.6, 9));
                break;
        }

        // The white streak comes after the soul, so it reads as a reflection on the glass in
        // front.
        canvas.fill(Shape.curve(3, 1.6, 8, 17, 9.6, 10.6, 15, 6.4), Palette.WHITE);
    }

    private static void bamboo(Canvas canvas)
    {
        foreach (var x in new[] { 9.0, 29, 19 })
        {
            // The middle stem is recognised by its x of 19, here and in both joint bands below;
            // change the list and all three tests together. It is taller, with joints at 11 and 22
            // instead of 14 and 25.
            double top = x == 19 ? 2 : 7;
            canvas.group(front =>
            {
                front.body(Shape.box(x - 4.2, top, 8.4, 36 - top, 1.4), Palette.bamboo, 4, -0.1);
                foreach (var y in new[] { 13.0, 24 })
                {
                    front.glaze(Shape.box(x - 5, y + (x == 19 ? -2 : 1), 10, 1.6), Palette.bamboo[1]);
                    // The light line begins exactly where the dark band of 1.6 ends.
                    front.glaze(Shape.box(x - 5, y + (x == 19 ? -0.4 : 2.6), 10, 1.2), Palette.bamboo[4]);
                }

                front.fill(Shape.ellipse(x, top + 1.4, 4, 1.8), Palette.bamboo[1]);
            });
        }

        canvas.part(Shape.stroke(3.4, 3.4, 4, 30, 34, 30), Dyes.scarlet, 2, 0.3);
        canvas.part(Shape.blob(21, 9, 29, 1, 37, 2, 30, 9), Dyes.moss, 2, 0.5);
    }

    private static void resin(Canvas canvas)
    {
        canvas.part(Shape.blob(6, 2, 34, 2, 33, 11, 36, 20, 30, 16, 20, 19, 12, 16, 4, 21, 8, 11), Dyes.chestnut, 5, -0.1);
        canvas.lines(Dyes.chestnut[1], 1.2, (12, 5, 14, 13), (28, 5, 27, 13));
        // The resin runs over the bark, so the bark has to be painted first.
        canvas.part(Shape.blob(14, 13, 26, 13, 25, 22, 29, 31, 20, 38.5, 11, 31, 15, 22), Dyes.amber, 6, 0.5);
        canvas.fill(Shape.curve(2.6, 1.6, 15, 31, 16, 25, 18.6, 20), Palette.CREAM);
        canvas.part(Shape.blob(31, 22, 33.6, 28, 31, 31, 28.4, 28).and(Shape.blob(8.5, 24, 10.6, 29, 8.5, 32, 6.4, 29)), Dyes.amber, 2, 0.7);
    }

    private static void dust(Canvas canvas)
    {
        canvas.part(Shape.ellipse(20, 31, 18, 6.5), Dyes.leather, 4, 0.7);
        canvas.group(front =>
        {
            front.body(Shape.blob(6, 29, 13, 18, 20, 10, 27, 18, 34, 29, 20, 33), Dyes.jade, 8, 0.5);
            for (var i = 0; i < 22; i++)
            {
                // Separate noise rows scatter the 22 grains across and down; even ones are light
                // and odd ones dark, eleven of each.
                front.glaze(Shape.circle(9 + 22 * Noise.at(61, i), 15 + 16 * Noise.at(62, i), 0.9), Dyes.jade[i % 2 == 0 ? 4 : 1]);
            }
        });
        canvas.glint(12, 12, 5);
        canvas.glint(30, 9, 4);
        canvas.glint(21, 4, 3);
    }

    private static void meteor(Canvas canvas)
    {
        // The three nested triangles brighten towards the rock, which is drawn over their wide
        // ends.
        canvas.fill(Shape.polygon(2, 2, 26, 13, 13, 27), Palette.fire[1], 0.85);
        canvas.fill(Shape.polygon(7, 6, 25, 15, 15, 25), Palette.fire[3]);
        canvas.fill(Shape.polygon(11, 10, 24, 17, 17, 24), Palette.fire[4]);
        var rock = lump(25, 25, 12.5, 77);
        canvas.part(rock, Palette.cave, 7, 0.2);
        foreach ((var x, var y, var size) in new[] { (21.0, 21.0, 3.0), (30, 23, 2.2), (25, 31, 2.8) })
        {
            canvas.fill(Shape.circle(x, y, size), Palette.cave[0]);
            // The shift of 0.6 and 0.8 is exactly 1 long, the same as the loss in radius. The
            // inner circle thus touches the crater's edge at the lower right and leaves a dark
            // crescent, 2 wide, at the upper left. Sizes must be above 1.
            canvas.fill(Shape.circle(x + 0.6, y + 0.8, size - 1), Palette.water[3]);
        }

        canvas.glint(33, 9, 4);
    }

    /// <summary>A broken third of a golden disc, on which the form's head is struck.</summary>
    private static void fragment(Canvas canvas, int form)
    {
        var rim = new[] { Dyes.scarlet, Dyes.steel, Dyes.jade }[form];
        Shine.light(canvas, 20, 20, 20, 20, rim[3], 0.6);
        // Each polygon has one jagged side and otherwise reaches past the disc, so clipping to it
        // breaks the disc only there.
        Shape[] breaks =
        [
            Shape.polygon(0, 0, 40, 0, 40, 24, 33, 27, 30, 33, 24, 31, 19, 36, 12, 33, 0, 40),
            Shape.polygon(0, 6, 9, 9, 14, 4, 22, 7, 27, 2, 40, 8, 40, 40, 0, 40),
            Shape.polygon(8, 0, 40, 0, 40, 40, 10, 40, 5, 32, 9, 26, 4, 19, 10, 12),
        ];
        canvas.group(front =>
        {
            var disc = Shape.circle(20, 20, 18.4).within(breaks[form]);
            front.body(disc, rim, 3, 0.3);
            // The gold is 4 smaller in radius and clipped to a break drawn in by 1, so the rim
            // colour shows 4 wide on the round side and about 1 wide along the break.
            front.body(Shape.circle(20, 20, 14.4).within(breaks[form].grow(-1)), Dyes.gold, 4, -0.2);
        });
        var coat = new[] { Dyes.scarlet, Dyes.steel, Dyes.jade }[form];
        canvas.group(head =>
        {
            if (form == 2)
            {
                head.body(Shape.curve(3, 1, 17, 13, 12, 8, 7.5, 8).and(Shape.curve(3, 1, 20, 12, 18, 7, 13.5, 4.6)), Dyes.cream, 2, 0);
                head.body(Shape.blob(11, 15, 19, 10, 27, 14, 34, 18, 33, 22, 25, 22, 32, 25, 28, 28, 19, 27, 10, 32, 12, 23), coat, 5, 0.3);
                head.fill(Shape.polygon(26, 22, 28, 22, 27, 24.6).and(Shape.polygon(30, 22, 32, 22, 31, 24.6)), Palette.WHITE);
                head.body(Shape.curve(2, 1, 13, 25, 8, 28, 9, 34).and(Shape.curve(2, 1, 17, 27, 15, 32, 18, 35)), Dyes.gold, 2, 0.4);
            }
            else
            {
                // Forms 0 and 1 share this head and differ in coat, mane and the gold plate that
                // only form 1 wears.
                head.body(Shape.blob(17, 6, 22, 9, 28, 17, 31, 22, 28, 25, 21, 21, 22, 28, 25, 32, 11, 32, 11, 22, 13, 13), coat, 5, 0.3);
                head.body(Shape.curve(4, 3, 15, 8, 10, 15, 9, 24, 10, 31), form == 0 ? Dyes.amber : Dyes.azure, 2, 0.4);
                if (form == 1)
                {
                    head.body(Shape.blob(18, 9, 22, 10, 28, 17, 26, 20, 19, 15), Dyes.gold, 3, 0.4);
                }
            }
        });
        // The eye is painted after the head, at a place that depends on which of the two head
        // shapes was used; move it when that shape moves.
        canvas.fill(Shape.circle(form == 2 ? 22.6 : 21.4, form == 2 ? 15.6 : 14.4, 1.3), form == 2 ? Palette.fire[4] : Palette.PLUM);
    }
}
