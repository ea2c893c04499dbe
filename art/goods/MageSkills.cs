/*
 * Draws skill icons, chiefly in the cold shades held in ice. Each table entry pairs a number and a
 * name with a callback that paints onto the canvas it is given, so the table holds instructions
 * rather than pictures. Coordinates centre on 20, 20 and later calls cover earlier ones, so the
 * order of lines in a callback is its depth. Helpers such as at, rock and spike come from the
 * static import, while flake and dragon are defined below and called from the table.
 */
using Vardeen.Art.Core;
using Vardeen.Art.Effects;
using static Vardeen.Art.Goods.SkillPlate;

namespace Vardeen.Art.Goods;

public static class MageSkills
{
    private static readonly Ramp ice = Palette.water;

    /// <summary>
    /// The first argument is not the position in the array: numbers jump from 8 to 13 and from 14
    /// to 17, so the entry at index 9 has number 13.
    /// </summary>
    public static readonly Skill[] all =
    [
        new(0, "Cầu phép", dusk, c => at(c, 20, 20, 42, 42, piece => Shine.orb(piece, 0.15, ice, 3))),
        new(1, "Nội lực", deep, c =>
        {
            Shine.light(c, 20, 20, 19, 19, ice[4], 0.8);
            c.part(Shape.circle(20, 20, 10), ice, 8, 0.4);
            foreach ((var tilt, var ramp) in new[] { (24.0, gold), (-34.0, steel) })
            {
                // Taking the smaller ellipse away leaves a thin orbit, and the box then removes
                // its upper middle so that it seems to pass behind the ball. The turn comes last,
                // so the gap tilts along with the orbit.
                c.fill(Shape.ellipse(20, 20, 17, 6).minus(Shape.ellipse(20, 20, 14.6, 4)).minus(Shape.box(8, 12, 24, 8)).turn(tilt, 20, 20), ramp[4]);
            }

            lightning(c, ice, 2, 20, 11, 17, 18, 22, 20, 19, 28);
        }),
        new(2, "Mũi băng", deep, c =>
        {
            foreach (var y in new[] { -7.0, 0, 7 })
            {
                cut(c, 2, 34 + y, 22, 18 + y * 0.6, 0.5, 7, ice);
            }

            at(c, 23, 17, 44, 44, piece =>
            {
                piece.layer(front =>
                {
                    // The whole diamond goes down first. The next two fills cover its upper half
                    // and its lower front, so only the lower rear keeps this middle shade.
                    front.fill(Shape.polygon(42, 22, 24, 12, 8, 22, 24, 32), ice[3]);
                    front.fill(Shape.polygon(42, 22, 24, 12, 8, 22), ice[5]);
                    front.fill(Shape.polygon(42, 22, 24, 32, 22, 22), ice[2]);
                }, ice[0]);
            }, -42);
        }),
        new(3, "Xung kích", deep, c =>
        {
            for (var i = 0; i < 3; i++)
            {
                var size = 18.5 - i * 5.6;
                // The hole sits 0.8 lower than the ellipse around it, which makes each wave 3.4
                // thick at the top and 1.8 at the bottom whatever its size. Sizes run 18.5, 12.9,
                // 7.3 and shades ice[3] to ice[5], so a fourth wave would need another shade.
                c.fill(Shape.ellipse(20, 22, size, size * 0.72).minus(Shape.ellipse(20, 22.8, size - 2.8, size * 0.72 - 2.6)), ice[3 + i]);
            }

            c.fill(Billows.jagged(20, 20, 13, 4, 8, 6), Palette.WHITE);
        }),
        new(4, "Băng trụ", deep, c =>
        {
            // The .0 in the first tuple makes the elements doubles. Short outer spikes come first
            // and the tallest, in the middle, last, so that it stands in front.
            foreach ((var x, var tall, var lean) in new[] { (7.0, 18.0, -3.0), (33, 20, 3), (13, 27, -2), (28, 28, 2), (20, 37, 0) })
            {
                spike(c, x, 40, 5, tall, lean, ice);
            }
        }),
        new(5, "Nứt đất", earth, c =>
        {
            c.fill(Shape.polygon(13, 0, 17, 8, 12, 15, 18, 23, 13, 31, 19, 40, 28, 40, 25, 31, 29, 23, 23, 16, 27, 8, 24, 0), Palette.RIM_DEEP);
            // The same zigzag as the dark crack above, with each side brought in by 2.4 to 3
            // pixels so that a dark edge remains. Move a corner in both polygons, and in the
            // stroke below.
            c.fill(Shape.polygon(15.6, 0, 19.6, 8, 15, 15, 20.6, 23, 16, 31, 21.6, 40, 25.6, 40, 22.6, 31, 26, 23, 20.6, 16, 24.6, 8, 21.6, 0), Palette.fire[2]);
            c.fill(Shape.stroke(2.6, 3, 18, 0, 22, 8, 18, 15.6, 23.4, 23, 19.4, 31, 23.6, 40), Palette.fire[4]);
            foreach ((var x, var y, var size) in new[] { (6.0, 10.0, 5.0), (34, 13, 5.6), (7, 28, 6), (34, 31, 5) })
            {
                rock(c, x, y, size, (int)(x + y));
            }
        }),
        new(6, "Mưa băng", deep, c =>
        {
            foreach ((var x, var y, var size) in new[] { (9.0, 13.0, 5.6), (29, 11, 7), (18, 28, 7.4), (34, 29, 4.6) })
            {
                // The trail runs from 8 right and 17 above the rock down to its centre, for
                // example from (17, -4) to (9, 13). The rock is drawn afterwards and hides the
                // end.
                Strokes.ribbon(c, at => (x + 8 - 8 * at, y - 17 + 17 * at), size, ice, 0.85);
                rock(c, x, y, size, (int)x, new Ramp(ice[0], ice[2], ice[3], ice[4], ice[5]));
            }
        }),
        new(7, "Động đất", earth, c =>
        {
            c.fill(Shape.circle(29, 10, 5), Palette.fire[3]);
            c.part(Shape.polygon(-2, 38, 13, 10, 18, 6, 24, 14, 42, 38), Palette.limestone, 9, 0);
            c.fill(Shape.polygon(13, 10, 18, 6, 24, 14, 21, 15, 18, 12, 15, 16), Palette.WHITE);
            c.fill(Shape.stroke(3.6, 1.6, 17, 15, 21, 21, 16, 26, 21, 31, 18, 39), Palette.PLUM);
            c.fill(Shape.stroke(1.8, 1, 17, 15, 21, 21, 16, 26, 21, 31, 18, 39), Palette.fire[3]);
            rock(c, 6, 11, 3.4, 4);
            rock(c, 34, 20, 3.4, 6);
            Billows.cloud(c, Enumerable.Range(0, 8).Select(i => new Billows.Lobe(2 + i * 5, 37 + i % 2, 4.4, i % 3)), Palette.earth, 1, low: 1);
        }),
        new(8, "Bão tuyết", frost, c =>
        {
            for (var i = 0; i < 3; i++)
            {
                double start = i * 120;
                Strokes.ribbon(c, at =>
                {
                    // Each arm sweeps 130 degrees while its radius shrinks from 19 to 14. Arms
                    // start 120 degrees apart, so neighbours overlap by 10. The first goes from
                    // (39, 20) to about (11, 30.7).
                    double angle = (start + 130 * at) * Math.PI / 180, reach = 19 - 5 * at;
                    return (20 + Math.Cos(angle) * reach, 20 + Math.Sin(angle) * reach);
                }, 5, steel);
            }

            flake(c, 20, 20, 11);
        }),
        new(13, "Hộ thể", frost, c => shield(c, new Ramp(ice[0], ice[1], ice[3], ice[4], Palette.WHITE), new Ramp(ice[0], ice[0], ice[1], ice[1], ice[2]), front => flake(front, 20, 19, 9))),
        new(14, "Minh triết", sun, c =>
        {
            Shine.light(c, 20, 14, 19, 16, Palette.WHITE, 0.9);
            c.part(Shape.polygon(3, 17, 20, 22, 37, 17, 37, 33, 20, 38, 3, 33), Palette.red, 3, 0);
            c.part(Shape.blob(4, 14, 12, 14, 20, 19, 20, 35, 12, 31, 4, 31), Palette.sand, 4, 0.8);
            // Mirror of the left page: each x is 40 minus its partner, so both meet at x = 20. The
            // lines of writing follow the same rule.
            c.part(Shape.blob(36, 14, 28, 14, 20, 19, 20, 35, 28, 31, 36, 31), Palette.sand, 4, 0.8);
            c.lines(Palette.loam[2], 1.2, (7, 19, 16, 21.6), (7, 23, 16, 25.6), (7, 27, 16, 29.4), (33, 19, 24, 21.6), (33, 23, 24, 25.6), (33, 27, 24, 29.4));
            c.fill(Shape.star(20.5, 8.5, 7.5, 2.3, 4), Palette.WHITE);
            c.glint(9, 7, 4);
            c.glint(31, 6, 4);
        }),
        new(17, "Đóng băng", frost, c =>
        {
            c.part(Shape.polygon(20, 3, 35, 10, 35, 29, 20, 37, 5, 29, 5, 10), new Ramp(ice[0], ice[1], ice[3], ice[4], ice[5]), 5, 0.2);
            // Three faces share the corner (20, 17) and together cover the hexagon exactly, so
            // moving an outer corner means moving it in the hexagon and in the faces that touch
            // it.
            c.fill(Shape.polygon(20, 3, 35, 10, 20, 17, 5, 10), ice[5]);
            c.fill(Shape.polygon(5, 10, 20, 17, 20, 37, 5, 29), ice[4]);
            c.fill(Shape.polygon(35, 10, 20, 17, 20, 37, 35, 29), Palette.SKY_SEA);
            at(c, 20, 24, 20, 20, piece => piece.view(1, 1, 0.56).layer(Interface.Symbols.heart, ice[0]), 0, 0.8);
            c.fill(Shape.stroke(1.5, 1.5, 8, 14, 8, 25).and(Shape.stroke(1.3, 1.3, 11, 16, 11, 21)), Palette.WHITE);
        }),
        new(18, "Phú quý", grove, c =>
        {
            // Coins are listed from the bottom row upwards, so each higher row lies on top of the
            // one below.
            foreach ((var x, var y) in new[] { (11.0, 33.0), (29, 33), (20, 34), (11, 28), (29, 28), (20, 29), (20, 24) })
            {
                c.part(Shape.ellipse(x, y, 8.4, 3.6), gold, 3, 0.5);
            }

            c.part(Shape.circle(20, 13, 9), gold, 4, 0.4);
            c.fill(Shape.box(17, 10, 6.4, 6.4), Palette.RIM_DARK);
            c.glint(33, 12);
            c.glint(7, 18);
        }),
        new(19, "Hàn long", deep, c => at(c, 20, 20, 40, 40, piece => dragon(piece, new Ramp(ice[0], ice[1], ice[3], ice[4], ice[5]), steel))),
        new(20, "Băng phong", frost, c =>
        {
            for (var i = 0; i < 8; i++)
            {
                double turn = i * 45 + 10;
                c.group(front =>
                {
                    front.fill(Shape.polygon(20, 20, 24.4, 9, 20, 1, 15.6, 9).turn(turn, 20, 20), ice[i % 2 == 0 ? 3 : 2]);
                    // Lights the left half of the shard, with the same turn as the whole so that
                    // the two stay aligned. The white circle after the loop covers the point where
                    // all eight meet.
                    front.fill(Shape.polygon(20, 20, 20, 1, 15.6, 9).turn(turn, 20, 20), ice[5]);
                });
            }

            c.fill(Shape.circle(20, 20, 4.4), Palette.WHITE);
        }),
        new(21, "Tinh bạo", night, c =>
        {
            Shine.light(c, 20, 20, 20, 20, ice[3], 0.9);
            // Rim, body and core all derive from this one outline, so they keep matching when its
            // numbers change.
            var star = Billows.jagged(20, 20, 19, 8, 8, 281);
            c.fill(star.grow(1.4), ice[1]);
            c.fill(star, ice[3]);
            c.fill(star.scale(0.72, 20, 20), ice[4]);
            c.fill(Shape.star(20, 20, 11, 3.6, 4), Palette.WHITE);
        }),
        new(22, "Băng thiên thạch", night, c => at(c, 20, 20, 40, 40, piece => shrink(piece, great => ClassSkills.iceMeteor(great, 2), 108, 82, 4))),
    ];

    public static void flake(Canvas canvas, double x, double y, double size)
    {
        // One arm pointing up, with two twigs that leave it at 55% of its length. For size 11 they
        // start 6.05 above the centre and end 9.9 above it, 3.74 to either side. Stroke widths do
        // not grow with size.
        var arm = Shape.stroke(2.4, 2, x, y, x, y - size).and(Shape.stroke(1.8, 1.4, x, y - size * 0.55, x - size * 0.34, y - size * 0.9)).and(Shape.stroke(1.8, 1.4, x, y - size * 0.55, x + size * 0.34, y - size * 0.9));
        var flake = arm;
        // Starts at 1 because the unturned arm is already in the shape; five more turns of 60
        // degrees complete the six.
        for (var i = 1; i < 6; i++)
        {
            flake = flake.and(arm.turn(i * 60, x, y));
        }

        canvas.layer(front => front.fill(flake, Palette.WHITE), Palette.water[1]);
    }

    /// <summary>A dragon's head breathing to the right.</summary>
    public static void dragon(Canvas canvas, Ramp skin, Ramp breath)
    {
        // Breath comes before the head so that the jaws cover its start; its path runs on to x =
        // 42, past the icon's edge.
        Strokes.ribbon(canvas, at => (22 + 20 * at, 27 + 3 * Math.Sin(at * 9)), 10, breath);
        Strokes.ribbon(canvas, at => (24 + 16 * at, 31 + 6 * at), 6, breath);
        for (var i = 0; i < 5; i++)
        {
            // The five strands fan out: their inner ends are 3 apart and their outer ends 7, from
            // (1, 11) down to (1, 39).
            canvas.part(Shape.curve(7, 1, 13, 17 + i * 3, 7, 14 + i * 5, 1, 11 + i * 7), breath, 3, 0.3);
        }

        canvas.part(Shape.curve(4.4, 1, 16, 12, 10, 6, 3, 4).and(Shape.curve(4.4, 1, 20, 11, 17, 5, 11, 1.6)), Palette.stone, 3, 1.2);
        canvas.part(Shape.blob(12, 27, 20, 28, 28, 33, 24, 36, 15, 35), skin, 4, -0.4);
        canvas.part(Shape.blob(9, 24, 11, 13, 19, 9, 26, 12, 35, 14, 37, 20, 32, 24, 24, 23, 18, 28), skin, 6, 0.3);
        canvas.fill(Shape.polygon(18, 14.6, 26, 17.6, 20, 19.6), Palette.fire[4]);
        canvas.fill(Shape.circle(21.6, 17.2, 1.2), Palette.PLUM);
        canvas.fill(Shape.circle(34, 17, 1.1), Palette.PLUM);
        canvas.fill(Shape.polygon(25, 23, 28, 23, 26.6, 27.6).and(Shape.polygon(30.4, 23, 33, 22.6, 31.8, 26.6)), Palette.WHITE);
    }
}
