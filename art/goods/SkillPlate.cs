/*
 * Paints a skill's icon as a framed tile of 40 by 40 pixels and supplies building blocks for the
 * picture inside. The main path is draw: it lays a glow from the skill's ground ramp, hands the
 * canvas to the skill's own delegate, then paints the frame over whatever that left at the edge.
 * The other methods place single motifs; weapon and flame go through at, which paints on a
 * separate canvas and sets the result down. Nothing is kept between calls except the fixed ramps.
 */
using Vardeen.Art.Core;
using Vardeen.Art.Effects;
using Vardeen.Art.People;

namespace Vardeen.Art.Goods;

/// <summary>A skill of a class, by its place in the class's table.</summary>
public sealed record Skill(int id, string name, Ramp ground, Action<Canvas> draw);

/// <summary>The framed square of 40 pixels that shows a skill, and the motifs that several skills share.</summary>
public static class SkillPlate
{
    // Grounds run from the dark corners to the light behind the motif.
    public static readonly Ramp blood = new(Palette.RIM_DEEP, Palette.RIM_DEEP, 0x8C2233, 0xA82B35, Palette.red[2]);
    public static readonly Ramp forge = new(Palette.RIM_DEEP, Palette.RIM_DARK, Palette.RIM_COPPER, 0xA84C38, Palette.fire[2]);
    public static readonly Ramp dusk = new(Palette.PLUM, Palette.PLUM, 0x5A3488, 0x5A3488, Palette.purple[2]);
    public static readonly Ramp night = new(Palette.PLUM, Palette.stone[0], 0x3D3E56, 0x4D5068, Palette.SKY_DUSK);
    public static readonly Ramp deep = new(Palette.stone[0], 0x1E2F5C, 0x2A5796, 0x357AB8, Palette.water[2]);
    public static readonly Ramp frost = new(0x1E2F5C, 0x2A5796, 0x3C86C8, Palette.SKY_HILLS, Palette.air[3]);
    public static readonly Ramp grove = new(Palette.leaf[0], Palette.leaf[0], 0x2A5A3C, 0x38703E, Palette.leaf[2]);
    public static readonly Ramp earth = new(Palette.wood[0], Palette.wood[0], 0x47282A, 0x683C30, 0x8F5A3A);
    public static readonly Ramp sun = new(Palette.RIM_COPPER, Palette.brass[1], Palette.brass[1], Palette.brass[2], Palette.RIM_GOLD);
    public static readonly Ramp paper = new(0x987552, 0xC4A06C, 0xE6CD97, 0xF3E0B4, Palette.CREAM);
    public static readonly Ramp teal = new(Palette.leaf[0], 0x1E6266, 0x1E6266, 0x2A7D7A, Palette.jade[2]);

    /// <summary>
    /// The ramps from here on have six steps, the grounds above five. Methods that index a ramp,
    /// such as lightning and spike, go up to step 4, so a ramp given to them needs at least five.
    /// </summary>
    public static readonly Ramp steel = new(Palette.SKY_DUSK, Palette.air[1], Palette.air[3], Palette.air[4], Palette.air[5], Palette.WHITE);
    public static readonly Ramp gold = new(Palette.RIM_COPPER, Palette.brass[1], Palette.brass[2], Palette.RIM_GOLD, Palette.fire[4], Palette.CREAM);
    public static readonly Ramp violet = new(Palette.PLUM, Palette.purple[1], Palette.purple[2], Palette.purple[3], Palette.WHITE, Palette.WHITE);
    public static readonly Ramp venom = new(Palette.leaf[0], Palette.leaf[1], Palette.leaf[2], Palette.leaf[3], Palette.leaf[4], Palette.CREAM);
    public static readonly Ramp gore = new(Palette.RIM_DEEP, Palette.red[1], Palette.red[2], Palette.red[3], Palette.lotus[3], Palette.WHITE);

    public static void draw(Canvas canvas, Skill skill)
    {
        for (var y = 0; y < 40; y++)
        {
            for (var x = 0; x < 40; x++)
            {
                // The value near is 1 at (19.5, 18), a little above the middle, and drops by 1
                // over 23 pixels. A pixel 11.5 away gets 0.5 and asks the ramp for 0.57; in the
                // corners near falls below zero and the clamp turns the request into 0.
                double dx = (x - 19.5) / 23, dy = (y - 18.0) / 23, near = 1 - Math.Sqrt(dx * dx + dy * dy);
                canvas.put(x, y, 0xFF000000 | skill.ground.at(Math.Clamp(near * 0.98 + 0.08, 0, 0.99)));
            }
        }

        skill.draw(canvas);
        canvas.view(0, 0, 1);
        // The frame: a dark line outside, a brass one inside, lit from the top left.
        for (var i = 0; i < 40; i++)
        {
            // A lit and an unlit side both write (1, 38) and (38, 1), and all four run on into the
            // border. Neither matters, because the steps below repaint those pixels.
            foreach ((var x, var y, var isLit) in new[] { (i, 1, true), (1, i, true), (i, 38, false), (38, i, false) })
            {
                canvas.put(x, y, 0xFF000000 | (isLit ? Palette.RIM_GOLD : Palette.brass[1]));
            }
        }

        for (var i = 0; i < 40; i++)
        {
            foreach ((var x, var y) in new[] { (i, 0), (0, i), (i, 39), (39, i) })
            {
                canvas.put(x, y, 0xFF000000 | Palette.PLUM);
            }
        }

        // The outermost pixel turns clear, and the one diagonally inside turns dark so that the
        // outline stays closed around the cut corner.
        foreach ((var x, var y, var inX, var inY) in new[] { (0, 0, 1, 1), (39, 0, 38, 1), (0, 39, 1, 38), (39, 39, 38, 38) })
        {
            canvas.put(x, y, 0);
            canvas.put(inX, inY, 0xFF000000 | Palette.PLUM);
        }
    }

    /// <summary>Draws on a canvas of its own size, then sets it down with its middle at a point.</summary>
    public static void at(Canvas canvas, double x, double y, int width, int height, Action<Canvas> draw, double degrees = 0, double strength = 1)
    {
        var piece = new Canvas(width, height);
        piece.aim(degrees);
        draw(piece);
        // Dividing by 2.0 keeps the half pixel of odd sizes until rounding, and Math.Round takes
        // halves to the even number: x 20 with width 15 gives 12.5 and so 12.
        canvas.draw(piece, (int)Math.Round(x - width / 2.0), (int)Math.Round(y - height / 2.0), strength);
    }

    /// <summary>A class's weapon, turned about a point on its shaft that lies `hold` above the grip.</summary>
    public static void weapon(Canvas canvas, int clazz, int rank, double x, double y, double degrees, double size = 0.8, double hold = 18, double strength = 1) =>
        at(canvas, x, y, 120, 120, piece => piece.view(60, 60 + hold * size, size).layer(front => Weapons.toolOf(clazz)(front, rank), Palette.PLUM), degrees, strength);

    /// <summary>A cut through the air, from one point to another, bent to its left.</summary>
    public static void cut(Canvas canvas, double x0, double y0, double x1, double y1, double bend, double thick, Ramp ramp) => Strokes.ribbon(canvas, at =>
    {
        // The sine is 0 at both ends and 1 halfway, so the path meets both points and strays
        // furthest, by bend, in the middle. From (0, 0) to (10, 0) with bend 3 it passes (5, -3).
        // The points must differ, since length is a divisor.
        double dx = x1 - x0, dy = y1 - y0, length = Math.Sqrt(dx * dx + dy * dy), side = bend * Math.Sin(Math.PI * at);
        return (x0 + dx * at + dy / length * side, y0 + dy * at - dx / length * side);
    }, thick, ramp);

    public static void lightning(Canvas canvas, Ramp ramp, double thick, params double[] points)
    {
        // Three strokes of shrinking width lie on one path: thick 4 starts at 6.6 for the border,
        // 4 for the bolt and 1.6 for the core, which is kept from going under 1.
        canvas.fill(Shape.stroke(thick + 2.6, thick * 0.6 + 2, points), ramp[1]);
        canvas.fill(Shape.stroke(thick, thick * 0.6, points), ramp[4]);
        canvas.fill(Shape.stroke(Math.Max(1, thick * 0.4), 1, points), Palette.WHITE);
    }

    public static void flame(Canvas canvas, double x, double foot, int width, int height, double time = 0.1, Ramp? ramp = null) =>
        at(canvas, x, foot - height / 2.0, width, height, piece => Bursts.flame(piece, time, ramp ?? Palette.fire));

    public static void shield(Canvas canvas, Ramp rim, Ramp field, Action<Canvas> badge)
    {
        Shine.light(canvas, 20, 20, 20, 20, rim[4], 0.7);
        var plate = Shape.blob(20, 3.5, 27, 7, 34, 7.5, 33.5, 20, 28.5, 30, 20, 36.5, 11.5, 30, 6.5, 20, 6, 7.5, 13, 7);
        canvas.part(plate, rim, 4, 0.3);
        canvas.body(plate.grow(-3.2), field, 5, 0);
        badge(canvas);
    }

    /// <summary>The Z's of sleep, small to large.</summary>
    public static void sleep(Canvas canvas, double x, double y)
    {
        foreach ((var dx, var dy, var size) in new[] { (0.0, 8.0, 5.0), (6, 1, 7) })
        {
            canvas.layer(front => front.fill(Shape.stroke(1.9, 1.9, x + dx, y + dy, x + dx + size, y + dy, x + dx, y + dy + size, x + dx + size, y + dy + size), Palette.WHITE), Palette.PLUM);
        }
    }

    public static void rock(Canvas canvas, double x, double y, double size, int seed, Ramp? ramp = null)
    {
        var points = new double[14];
        for (var i = 0; i < 7; i++)
        {
            // Each corner has a seventh of the circle to itself. With noise between 0 and 1 it
            // moves at most half that slot, so corners keep their order and the outline can't
            // cross itself, while reach stays between 0.78 and 1 times size.
            double angle = (i + 0.5 * Noise.at(seed, i)) * 2 * Math.PI / 7, reach = size * (0.78 + 0.22 * Noise.at(seed + 1, i));
            (points[2 * i], points[2 * i + 1]) = (x + Math.Cos(angle) * reach, y + Math.Sin(angle) * reach);
        }

        canvas.part(Shape.polygon(points), ramp ?? Palette.loam, size * 0.6, 0.3);
    }

    /// <summary>A crystal standing on its foot.</summary>
    public static void spike(Canvas canvas, double x, double foot, double half, double tall, double lean, Ramp ramp) => canvas.group(front =>
    {
        // The tip takes the full lean and the shoulders about half, while the foot stays put. The
        // two faces below reuse these corners, so change them together.
        var body = Shape.polygon(x - half, foot, x - half * 0.7 + lean * 0.6, foot - tall * 0.6, x + lean, foot - tall, x + half * 0.8 + lean * 0.5, foot - tall * 0.54, x + half, foot);
        front.fill(body, ramp[2]);
        front.fill(Shape.polygon(x - half, foot, x - half * 0.7 + lean * 0.6, foot - tall * 0.6, x + lean, foot - tall, x + lean * 0.2, foot), ramp[4]);
        front.fill(Shape.polygon(x + half * 0.5, foot, x + half * 0.5 + lean * 0.5, foot - tall * 0.55, x + half * 0.8 + lean * 0.5, foot - tall * 0.54, x + half, foot), ramp[1]);
    });

    /// <summary>Shows part of a great picture at a fraction of its size, taking the pixel that matters most of each block.</summary>
    public static void shrink(Canvas canvas, Action<Canvas> draw, double x, double y, int times)
    {
        var large = new Canvas(192, 192);
        draw(large);
        for (var py = 0; py < canvas.height; py++)
        {
            for (var px = 0; px < canvas.width; px++)
            {
                var votes = new Dictionary<uint, int>();
                for (var i = 0; i < times * times; i++)
                {
                    // The block for the canvas's middle pixel begins at (x, y). With width 40,
                    // times 4 and x 96, px 20 reads columns 96 to 99 and px 0 reads 16 to 19.
                    int fromX = (int)x + (px - canvas.width / 2) * times + i % times, fromY = (int)y + (py - canvas.height / 2) * times + i / times;
                    var pixel = large.get(fromX, fromY);
                    // Snapping to the palette lets similar shades vote together, and clear pixels
                    // vote as 0. In a block of 16 with 7 clear, 5 red and 4 blue, clear wins
                    // although most pixels are painted.
                    var key = pixel >> 24 < 128 ? 0 : 0xFF000000 | Palette.nearest(pixel & 0xFFFFFF);
                    votes[key] = votes.GetValueOrDefault(key) + 1;
                }

                // Needs times of at least 1: with 0 there are no votes, and MaxBy throws on an
                // empty set of structs.
                canvas.put(px, py, votes.MaxBy(vote => vote.Value).Key);
            }
        }
    }
}
