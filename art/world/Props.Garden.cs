/*
 * Paints plants, harvest and yard pieces, each returned as a new Decoration made of a name, a
 * size, two small numbers and a painter. Inside a painter later calls cover earlier ones, so their
 * order decides what stands in front. Solid forms are usually filled as shape.grow(1) in a ramp's
 * tone 0 and then painted at true size, which leaves a thin rim. The hat painter serves two
 * figures; the jar painter is shared with the market goods.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.World;

// What grows, is planted or gathered.
public static partial class Props
{
    public static Decoration lotusJar() => new("lotus in a jar", 40, 52, 1, 1, canvas =>
    {
        Foliage.shadow(canvas, 42, 101, 28);
        foreach ((var x, var y, var size) in new[] { (22, 40, 13), (58, 44, 12), (42, 52, 14) })
        {
            canvas.fill(Shape.stroke(3, 3, 40, 72, x, y), Palette.leaf[1]);
            canvas.fill(Shape.ellipse(x, y, size + 1, size * 0.5 + 1), Palette.leaf[0]);
            canvas.body(Shape.ellipse(x, y, size, size * 0.5), Palette.leaf, 4, 0.3);
        }

        // The stems must come before the jar: its mouth is centred on 100 - 36 * 0.9 = 67.6, so it
        // covers their ends at 70 and 72.
        canvas.fill(Shape.stroke(3, 3, 42, 70, 40, 24), Palette.leaf[2]);
        Fixtures.lotus(canvas, 40, 22);
        jar(canvas, 40, 100, 22, 36, Palette.pond);
        canvas.pattern(26, 80, ["..aa....aa....aa..", "aa..aaaa..aaaa..aa"], ('a', Palette.pond[4]));
    });

    public static Decoration lotusPond() => new("lotus on water", 56, 40, 0, 0, canvas =>
    {
        foreach ((var x, var y, var size) in new[] { (26, 40, 18), (82, 44, 20), (54, 62, 20), (56, 30, 13) })
        {
            canvas.fill(Shape.ellipse(x + 1, y + 3, size + 1, size * 0.55 + 1), Palette.pond[0], 0.6);
            canvas.fill(Shape.ellipse(x, y, size + 1, size * 0.55 + 1), Palette.leaf[0]);
            canvas.body(Shape.ellipse(x, y, size, size * 0.55), Palette.leaf, 4, 0.1);
            canvas.line(x, y, x - size + 5, y - 3, Palette.leaf[2]);
            canvas.line(x, y, x + size - 5, y - 3, Palette.leaf[2]);
            // Whole-number division: size 13 gives 13 / 2 - 2 = 4, inside the pad's half height of
            // 7.15.
            canvas.line(x, y, x + 2, y + size / 2 - 2, Palette.leaf[2]);
        }

        Fixtures.lotus(canvas, 40, 30);
        Fixtures.lotus(canvas, 74, 34);
        Fixtures.lotus(canvas, 58, 56);
    });

    public static Decoration haystack() => new("haystack", 56, 60, 2, 1, canvas =>
    {
        Foliage.shadow(canvas, 58, 116, 48);
        // Painted before the hay, whose top point is at 14, so that the pole's lower end at 22 is
        // hidden.
        canvas.rect(54, 2, 5, 20, Palette.timber[0]);
        canvas.rect(55, 3, 3, 18, Palette.timber[4]);
        var hay = Shape.blob(10, 112, 12, 74, 30, 34, 56, 14, 82, 34, 100, 74, 102, 112, 56, 116);
        canvas.fill(hay.grow(1), Palette.bamboo[0]);
        canvas.paint(hay, (x, y) =>
        {
            var straw = Noise.soft(422, x / 2.2, y / 13.0, 99, 99);
            // Tone falls towards the right and the bottom, and noise shifts it. With straw at 0.5,
            // (12, 60) gives 2.9 + 0.77 = 3.67, so tone 3; (90, 105) gives 1.4, so tone 1. The
            // clamp holds the index within 1 to 4 whatever the noise adds.
            return Palette.straw[Math.Clamp((int)(2.9 + (46 - x) / 44.0 - (y - 60) / 90.0 + (straw - 0.5) * 2.6), 1, 4)];
        });
    });

    public static Decoration scarecrow() => new("scarecrow", 44, 56, 1, 1, canvas =>
    {
        Foliage.shadow(canvas, 46, 109, 16);
        Joinery.post(canvas, 42, 40, 66, Palette.bamboo, 4);
        canvas.fill(Shape.stroke(5, 5, 6, 46, 82, 46).grow(1), Palette.bamboo[0]);
        canvas.fill(Shape.stroke(5, 5, 6, 46, 82, 46), Palette.bamboo[2]);
        var shirt = Shape.polygon(16, 40, 72, 40, 74, 54, 58, 54, 60, 84, 52, 80, 44, 86, 36, 80, 28, 84, 30, 54, 14, 54);
        canvas.fill(shirt.grow(1), Palette.pond[0]);
        canvas.body(shirt, Palette.pond, 6);
        canvas.rect(50, 62, 8, 8, Palette.red[2]);
        canvas.fill(Shape.circle(44, 30, 11), Palette.bamboo[0]);
        canvas.body(Shape.circle(44, 30, 10), Palette.straw, 6, 0.6);
        canvas.rect(39, 30, 3, 3, Palette.timber[0]);
        canvas.rect(46, 30, 3, 3, Palette.timber[0]);
        // The brim dips to 24 + 6 = 30, the row where the eyes begin; a lower hat would cover
        // them.
        hat(canvas, 44, 24, 24);
    });

    /// <summary>
    /// Paints a cone hat over a head the caller has already painted. The brim reaches half to
    /// either side at y + 2, and the tip rises half * 0.85 above y: for 24 at y = 24, to 3.6.
    /// </summary>
    private static void hat(Canvas canvas, double x, double y, double half)
    {
        var cone = Shape.polygon(x - half, y + 2, x, y - half * 0.85, x + half, y + 2, x, y + 6);
        canvas.fill(cone.grow(1), Palette.bamboo[0]);
        // Multiples of 6 take tone 2 and form bands that hang lowest in the middle. Adding 90
        // keeps the sum positive at the tip, where (py - y) * 1.4 is near -29, so truncation does
        // not widen the band around zero; being a multiple of 6, it moves no band.
        canvas.paint(cone, (px, py) => Palette.straw[(int)(Math.Abs(px - x) + (py - y) * 1.4 + 90) % 6 == 0 ? 2 : px < x ? 4 : 3]);
    }

    public static Decoration flowerPots() => new("flower pots", 52, 36, 2, 1, canvas =>
    {
        Foliage.shadow(canvas, 54, 69, 46);
        Ramp[] blooms = [Palette.lotus, Palette.fire, Palette.purple];
        // The limit must match the length of blooms, which is indexed by pot.
        for (var i = 0; i < 3; i++)
        {
            var x = 18 + i * 34;
            Foliage.clump(canvas, x, 32, 14, 12, Palette.leaf, 431 + i);
            for (var k = 0; k < 7; k++)
            {
                // Steps of 2.4 radians, about 137 degrees, scatter the seven flowers around an
                // oval without lining them up. In the first pot k = 1 lands on (11, 34).
                int px = (int)(x + Math.Cos(k * 2.4) * 9), py = (int)(29 + Math.Sin(k * 2.4) * 8);
                canvas.pattern(px - 2, py - 2, [".aa.", "aaba", "abaa", ".aa."], ('a', blooms[i][3]), ('b', blooms[i][1]));
            }

            var pot = Shape.polygon(x - 12, 44, x + 12, 44, x + 8, 66, x - 8, 66);
            canvas.fill(pot.grow(1), Palette.roof[0]);
            canvas.body(pot, Palette.roof, 5, 0.3);
            canvas.rect(x - 14, 42, 28, 6, Palette.roof[0]);
            canvas.rect(x - 13, 43, 26, 4, Palette.roof[3]);
        }
    });

    public static Decoration bonsai() => new("bonsai", 44, 44, 1, 1, canvas =>
    {
        Foliage.shadow(canvas, 46, 85, 32);
        var stem = Shape.curve(10, 5, 42, 66, 52, 54, 36, 42, 46, 28);
        canvas.fill(stem.grow(1), Palette.timber[0]);
        canvas.body(stem, Palette.timber, 4, 0.4);
        foreach ((var x, var y, var size) in new[] { (22, 40, 14), (66, 36, 15), (44, 20, 17) })
        {
            canvas.fill(Shape.ellipse(x, y + 2, size + 1, size * 0.55), Palette.leaf[0]);
            Foliage.clump(canvas, x, y, size, size * 0.55, Palette.leaf, 441 + x, 0.3);
        }

        // The pot follows the trunk so that its rim covers the trunk's foot at 66.
        var pot = Shape.polygon(14, 66, 72, 66, 66, 82, 20, 82);
        canvas.fill(pot.grow(1), Palette.pond[0]);
        canvas.body(pot, Palette.pond, 5);
        canvas.rect(12, 64, 62, 5, Palette.pond[0]);
        canvas.rect(13, 65, 60, 3, Palette.pond[3]);
    });

    public static Decoration mushrooms() => new("giant mushrooms", 52, 52, 1, 1, canvas =>
    {
        Foliage.shadow(canvas, 54, 101, 42);
        // Ordered by foot, so the mushroom standing lowest on the canvas is painted last and
        // overlaps the others.
        foreach ((var x, var foot, var tall, var half) in new[] { (78, 92, 34, 17), (24, 94, 40, 19), (52, 99, 70, 29) })
        {
            // The stem ends 6 below the cap's centre line and the cap reaches half * 0.6 below it,
            // at least 10.2, so the end stays hidden.
            var stem = Shape.curve(half * 0.6, half * 0.45, x, foot - 3, x - 2, foot - tall * 0.5, x, foot - tall + 6);
            canvas.fill(stem.grow(1), Palette.loam[0]);
            canvas.body(stem, Palette.sand, 4, 0.5);
            var cap = Shape.blob(x - half, foot - tall + half * 0.4, x - half * 0.7, foot - tall - half * 0.35, x, foot - tall - half * 0.75,
                x + half * 0.7, foot - tall - half * 0.35, x + half, foot - tall + half * 0.4, x, foot - tall + half * 0.6);
            canvas.fill(cap.grow(1), Palette.purple[0]);
            canvas.body(cap, Palette.purple, half * 0.5, -0.2);
            foreach ((var px, var py, var size) in new[] { (-0.45, -0.1, 0.16), (0.05, -0.4, 0.2), (0.5, 0.0, 0.15), (0.0, 0.15, 0.12) })
            {
                canvas.fill(Shape.ellipse(x + px * half, foot - tall + py * half, size * half + 1, size * half), Palette.CREAM);
            }
        }
    });

    public static Decoration firewood() => new("firewood", 48, 32, 2, 1, canvas =>
    {
        Foliage.shadow(canvas, 50, 61, 42);
        for (var i = 0; i < 12; i++)
        {
            // Rows hold 5, 4 and 3 logs: i = 7 gives row 1, place 2, so x = 16 + 8 + 32 = 56 and y
            // = 36. The shift of 8 is half the spacing, which seats each row in the hollows of the
            // one below.
            int row = i < 5 ? 0 : i < 9 ? 1 : 2, place = i - (row == 0 ? 0 : row == 1 ? 5 : 9);
            double x = 16 + row * 8 + place * 16, y = 50 - row * 14;
            canvas.fill(Shape.circle(x, y, 8.5), Palette.timber[0]);
            canvas.fill(Shape.circle(x, y, 7.5), Palette.deck[2]);
            canvas.fill(Shape.circle(x, y, 5.8), Palette.sand[2]);
            canvas.fill(Shape.ring(x, y, 3, 1.2), Palette.loam[2]);
        }
    });

    public static Decoration snowman() => new("snowman", 36, 48, 1, 1, canvas =>
    {
        Foliage.shadow(canvas, 38, 93, 28);
        // Body first, so the head overlaps it between rows 48 and 54; the scarf at 51 then covers
        // the join.
        foreach ((var y, var size) in new[] { (70, 22), (38, 16) })
        {
            canvas.fill(Shape.circle(36, y, size + 1), Palette.dusk[1]);
            canvas.body(Shape.circle(36, y, size), Palette.snow, 12, 0.6);
        }

        canvas.rect(29, 34, 4, 4, Palette.stone[0]);
        canvas.rect(40, 34, 4, 4, Palette.stone[0]);
        canvas.fill(Shape.stroke(5, 1, 36, 41, 24, 43), Palette.fire[3]);
        canvas.rect(22, 51, 29, 6, Palette.red[0]);
        canvas.rect(22, 51, 28, 4, Palette.red[2]);
        hat(canvas, 36, 24, 21);
    });

    public static Decoration bones() => new("old bones", 44, 28, 0, 0, canvas =>
    {
        Foliage.shadow(canvas, 46, 53, 38);
        for (var i = 0; i < 4; i++)
        {
            canvas.fill(Shape.curve(4, 2, 44 + i * 10, 44, 50 + i * 10, 22, 40 + i * 10, 16).grow(1), Palette.loam[0]);
            canvas.fill(Shape.curve(4, 2, 44 + i * 10, 44, 50 + i * 10, 22, 40 + i * 10, 16), Palette.sand[4]);
        }

        canvas.fill(Shape.stroke(5, 4, 34, 45, 82, 45).grow(1), Palette.loam[0]);
        canvas.fill(Shape.stroke(5, 4, 34, 45, 82, 45), Palette.sand[3]);
        // Joined before growing, so one rim runs around skull and jaw with no line between them.
        var skull = Shape.circle(22, 30, 14).melt(Shape.box(13, 36, 18, 14, 3), 4);
        canvas.fill(skull.grow(1), Palette.loam[0]);
        canvas.body(skull, Palette.sand, 7, 0.8);
        canvas.fill(Shape.circle(16, 32, 4), Palette.loam[0]);
        canvas.fill(Shape.circle(28, 32, 4), Palette.loam[0]);
        canvas.rect(21, 38, 3, 4, Palette.loam[0]);
    });

    /// <summary>Carries a waterfall over the bank into the pool on the tile below its place.</summary>
    public static Decoration brook() => new("brook", 24, 28, 0, 0, canvas =>
    {
        var bed = Shape.blob(7, -9, 7, 20, 6, 34, 4, 44, 12, 51, 24, 53, 36, 51, 44, 44, 42, 34, 41, 20, 41, -9);
        // The box ends at row 39, so the dark rim stops there and the stream's foot meets the pool
        // without an edge.
        canvas.fill(bed.grow(1).within(Shape.box(0, -9, 48, 48)), Palette.pond[0]);
        canvas.paint(bed, (x, y) =>
        {
            // The shape's distance is negative inside, so rim is the depth in from the bank.
            double strand = Noise.soft(451, x / 3.4, y / 13.0, 32, 16), rim = -bed.at(x + 0.5, y + 0.5);
            // && binds before ||: tone 5 goes to the outer 1.6 above row 42, and to strands over
            // 0.84 at any height. A strand of 0.5 away from the bank gives tone 2.
            return Palette.pond[rim < 1.6 && y < 42 || strand > 0.84 ? 5 : strand > 0.68 ? 4 : strand > 0.38 ? 2 : 1];
        });
        foreach ((var x, var y, var size) in new[] { (8.0, 45.0, 4.4), (40, 45, 4.4), (15, 49, 5), (33, 49, 5), (24, 50, 5) })
        {
            canvas.fill(Shape.ellipse(x, y, size, size * 0.66), Palette.pond[4]);
            canvas.fill(Shape.ellipse(x - 0.6, y - 1, size * 0.75, size * 0.44), Palette.WHITE);
        }

        foreach ((var x, var y, var size) in new[] { (6, 6, 4), (41, 10, 5), (7, 16, 6), (5, 25, 4), (42, 29, 4), (7, 38, 6), (41, 38, 5) })
        {
            Rocks.boulder(canvas, x, y, size, size * 0.85, Palette.limestone, 455 + y);
        }
    })
    {
        // Assigned after the constructor has returned, so the constructor cannot read it.
        sunk = 24,
    };
}
