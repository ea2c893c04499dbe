/*
 * Registers overlay marks whose frame numbers carry their meaning: a step in time, a kind, or a
 * group and a step packed together. add unpacks that number or passes it to a drawing method,
 * which looks up its colours in the shared ramps and in the groups, teams and rarities tables. The
 * order of those tables is thus part of the frame numbering. Drawing uses canvases twice as large
 * as the registered sizes and keeps nothing between calls.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Interface;

/// <summary>Marks that lie over the world, the minimap and item cells, most of them moving in steps.</summary>
public static class Marks
{
    /// <summary>
    /// Static fields are set in the order they are written, so the ramps must stay above groups and
    /// rarities, which would otherwise read them before they have a value.
    /// </summary>
    private static readonly Ramp snow = new(Palette.PLUM, Palette.stone[2], Palette.stone[3], Palette.stone[4], Palette.WHITE);
    private static readonly Ramp sun = new(Palette.RIM_DARK, Palette.brass[2], Palette.fire[3], Palette.fire[4], Palette.CREAM);

    // Yellow, orange and red lie side by side in cells, sparkles and flags: none has a shade of its neighbour's.
    private static readonly Ramp amber = new(Palette.RIM_DARK, Palette.red[3], Palette.fire[3], Palette.fire[3], Palette.BUBBLE);
    private static readonly Ramp scarlet = new(Palette.RIM_DEEP, Palette.red[1], Palette.red[2], Palette.red[2], Palette.red[3]);

    private static readonly Ramp black = new(Palette.PLUM, Palette.PLUM, Palette.stone[0], Palette.stone[1], Palette.stone[2]);
    private static readonly Ramp white = new(Palette.stone[1], Palette.stone[3], Palette.stone[4], Palette.WHITE, Palette.WHITE);
    private static readonly Ramp yellow = new(Palette.RIM_DARK, Palette.RIM_GOLD, Palette.fire[4], Palette.RIM_PALE, Palette.CREAM);
    private static readonly Ramp blue = new(Palette.PLUM, Palette.water[0], Palette.water[1], Palette.water[2], Palette.water[3]);
    private static readonly Ramp sky = new(Palette.water[1], Palette.water[3], Palette.water[4], Palette.water[5], Palette.WHITE);

    /// <summary>Cloth of the fighting groups: killing mode, the nine colours as the game's menu names them, and white.</summary>
    private static readonly Ramp[] groups =
    [
        black, Palette.red, Palette.leaf, blue, Palette.purple, yellow, amber, Palette.lotus, sky, black, white,
    ];

    /// <summary>The groups whose houses the arena counts, in the order of its icons.</summary>
    private static readonly int[] teams = [5, 2, 4, 1];

    /// <summary>Item colours in the order of the text colours: blue, yellow, violet, orange, green, red, gold, rose.</summary>
    private static readonly Ramp[] rarities =
    [
        Palette.water, yellow, Palette.purple, amber, Palette.leaf, scarlet, Palette.brass, Palette.lotus,
    ];

    public static void add(Gallery gallery)
    {
        gallery.add("/interface/quest", 12, 19, 4, questMark);
        gallery.add("/interface/newfocus", 16, 16, 10, focusArrow);
        gallery.add("/interface/focus", 16, 12, canvas => arrowDown(canvas, Palette.brass));
        gallery.add("/interface/selected_hand", 12, 16, hand);
        // The ring shrinks from full size to 0.32 in five steps. A sixth would give 0.15 and turn
        // the inner height negative: 9.5 * 0.15 - 2.6.
        gallery.add("/interface/focusingame", 32, 11, 5, (canvas, step) => groundRing(canvas, 1 - step * 0.17));
        gallery.add("/interface/focusmap", 10, 10, 3, (canvas, step) =>
        {
            canvas.fill(Shape.ring(10, 10, 4 + step * 2, 2), Palette.RIM_GOLD);
            canvas.fill(Shape.circle(10, 10, 2.4), Palette.red[2]);
            canvas.outline(Palette.PLUM);
        });
        gallery.add("/interface/levelup", 11, 11, 4, (canvas, frame) =>
        {
            var plus = Shape.box(8, 2, 6, 18, 1).and(Shape.box(2, 8, 18, 6, 1));
            // Frames 0 and 1 are gold, 2 and 3 blue; within each pair the second has its shading
            // shifted to make it blink.
            canvas.body(plus, frame < 2 ? sun : Palette.water, 3, frame % 2 == 0 ? 0 : 1.3);
            canvas.outline(Palette.PLUM);
        });
        gallery.add("/interface/objminimap", 7, 7, 13, minimapMark);
        gallery.add("/interface/statusarea", 11, 11, 3, (canvas, state) =>
        {
            canvas.body(Shape.circle(11, 11, 7.5), state switch { 0 => Palette.leaf, 1 => sun, _ => Palette.red }, 6, 0.3);
            canvas.fill(Shape.circle(8.5, 8, 1.8), Palette.WHITE);
            canvas.outline(Palette.PLUM);
        });

        // Three frames for each of the eleven groups, 33 in all. The loop below registers the same
        // frames again as single pictures numbered from 1, so frame 0 is images/1.
        gallery.add("/interface/iconpk", 12, 12, groups.Length * 3, flag);
        for (var i = 0; i < groups.Length * 3; i++)
        {
            // A copy is needed because the drawing action captures the variable, not its value.
            // Sharing i, an action run after the loop would see 33, and 33 / 3 = 11 is past the
            // end of groups.
            var frame = i;
            gallery.add($"/interface/images/{i + 1}", 12, 12, canvas => flag(canvas, frame));
        }

        gallery.add("/interface/iconarena", 18, 18, 5, (canvas, team) =>
        {
            // The fifth icon is a skull and must leave here, as teams has four entries.
            if (team == 4)
            {
                Symbols.stamp(canvas, Symbols.skull, 2, 2, 32);
                return;
            }

            // Two lookups: team 0 gives group 5, which is yellow; teams 1, 2 and 3 give green,
            // purple and red.
            Symbols.stamp(canvas, layer => Symbols.house(layer, groups[teams[team]]), 1, 1, 34);
        });
        gallery.add("/interface/iconxp", 12, 12, canvas =>
        {
            Trim.plate(canvas, Shape.circle(12, 12, 12), Palette.leaf[1], Palette.leaf[1], Palette.leaf[2]);
            canvas.pattern(5, 8, [".......###..", "#..#..#..#..", "#..#.....#..", ".##.....#...", ".##....#....", "#..#..#.....", "#..#..####.."],
                ('#', Palette.WHITE));
        });

        gallery.add("/interface/coloritem", 32, 32, rarities.Length, (canvas, colour) => rarity(canvas, rarities[colour]));
        // Nine triples of frames meet eight colours, so the index is held at the last one: frame
        // 25 gives 25 / 3 = 8, lowered to 7, and step 1. The last triple repeats the rose.
        gallery.add("/interface/effitemdrop", 15, 15, 27, (canvas, frame) => sparkle(canvas, rarities[Math.Min(frame / 3, rarities.Length - 1)], frame % 3));
        gallery.add("/interface/hotkey", 22, 22, canvas => cell(canvas, Palette.brass));
        gallery.add("/interface/hotkey2", 22, 22, canvas => cell(canvas, Palette.red));
        gallery.add("/interface/imgselect_1", 26, 26, canvas =>
        {
            var frame = Shape.box(0, 0, 52, 52, 6);
            canvas.fill(frame, Palette.PLUM);
            canvas.body(frame.grow(-1), sun, 3, 0.6);
            canvas.fill(frame.grow(-4), Palette.PLUM);
            // Cutting out the middle last removes the fills laid there before and leaves a
            // see-through frame 5 wide.
            canvas.cut(frame.grow(-5));
        });
        gallery.add("/interface/delayskill", 32, 32, canvas => canvas.rect(0, 0, 64, 64, Palette.stone[0], 0.63));

        // The frame count equals the number of beads, so one pass through the frames is one full
        // turn.
        gallery.add("/interface/loadimg", 16, 16, 12, (canvas, step) => wheel(canvas, step, 12, 9.5, 2.3));
        gallery.add("/interface/waiting", 18, 18, 8, (canvas, step) => wheel(canvas, step, 8, 11.5, 3.4));
        gallery.add("/interface/eff_inmap0", 16, 16, 2, footprint);
        // Depth is 80 less a rounded distance from the lower left corner, so it is near 0 along
        // the top and right edges and the glow bends round the corner between them. At x 79, y 0
        // the distance exceeds 80 and is capped, which keeps the depth from going negative.
        gallery.add("/interface/hitscr0", 40, 40, canvas => hitGlow(canvas, (x, y) =>
            80 - Math.Min(80, Math.Pow(Math.Pow(Math.Max(0, 80 - (79.5 - x)), 3) + Math.Pow(Math.Max(0, 80 - y), 3), 1 / 3.0))));
        gallery.add("/interface/hitscr1", 20, 14, canvas => hitGlow(canvas, (_, y) => y));
        gallery.add("/interface/hitscr2", 14, 20, canvas => hitGlow(canvas, (x, _) => x));
    }

    private static void flag(Canvas canvas, int frame) => Symbols.stamp(canvas, layer =>
    {
        Symbols.banner(layer, groups[frame / 3], frame % 3);
        // Groups 0 and 9 both use the black cloth; the red dot tells the first apart.
        if (frame < 3)
        {
            layer.fill(Shape.circle(18, 11, 4.5), Palette.red[2]);
        }
    }, 0, 0, 24);

    private static void questMark(Canvas canvas, int kind)
    {
        // Kind 0 stays blank. Kind 1 is the gold mark with question off, 2 the pale one and 3 the
        // gold one with question on.
        if (kind > 0)
        {
            Symbols.stamp(canvas, layer => Symbols.mark(layer, kind == 2 ? snow : sun, kind != 1), -5, 1.5, 34);
        }
    }

    /// <summary>Drains from the top as the target loses health.</summary>
    private static void focusArrow(Canvas canvas, int lost)
    {
        // Low in its frame, to leave the name above it free.
        var arrow = Shape.polygon(11, 12, 21, 12, 21, 19, 27, 19, 16, 30, 5, 19, 11, 19);
        canvas.body(arrow, snow, 4);
        // The red part begins 2 lower for each step: lost 0 gives 12 and a full arrow, 4 gives 20,
        // and 9 gives 30, the arrow's tip, which leaves no red.
        var top = 12 + 18 * lost / 9.0;
        canvas.body(arrow.within(Shape.box(0, top, 32, 32)), Palette.red, 4, 0.3);
        canvas.outline(Palette.PLUM);
    }

    private static void arrowDown(Canvas canvas, Ramp ramp)
    {
        canvas.body(Shape.polygon(2, 3, 20, 3, 11, 17), ramp, 4);
        canvas.outline(Palette.PLUM);
    }

    private static void hand(Canvas canvas)
    {
        canvas.body(Shape.box(4, 1, 16, 6, 1), Palette.red, 2);
        canvas.body(Shape.box(3, 6, 18, 11, 4), snow, 4, 0.5);
        // The pointing finger reaches 27.5, while the three folded ones below stop at 17.5.
        canvas.body(Shape.stroke(5.5, 5, 8, 12, 8, 27.5), snow, 2.5, 0.7);
        foreach (var x in new[] { 12.5, 16, 19.2 })
        {
            canvas.body(Shape.stroke(3.8, 3.8, x, 14, x, 17.5), snow, 2, 0.5);
            canvas.fill(Shape.box(x - 2, 13, 0.9, 5), Palette.stone[2]);
        }

        canvas.outline(Palette.PLUM);
    }

    private static void groundRing(Canvas canvas, double size)
    {
        var ring = Shape.ellipse(32, 11, 30 * size, 9.5 * size).minus(Shape.ellipse(32, 11, 30 * size - 4.5, 9.5 * size - 2.6));
        canvas.fill(ring, Palette.fire[4]);
        canvas.outline(Palette.brass[1]);
    }

    private static void minimapMark(Canvas canvas, int kind)
    {
        var arrow = Shape.polygon(2, 3, 7, 5, 12, 3, 7, 12.6);
        switch (kind)
        {
            case < 4:
                // The arrow is drawn pointing down, so kind 0 needs no turn and kind 1 turns it
                // up; kinds 2 and 3 point to the sides.
                canvas.fill(arrow.turn(new[] { 0, 180, 90, -90 }[kind], 7, 7), Palette.fire[4]);
                break;
            case 4:
                canvas.body(Shape.circle(7, 7, 4), Palette.leaf, 3, 0.6);
                break;
            case 5 or 6 or 7:
                // Kinds 5, 6 and 7 repeat quest marks 1, 2 and 3 at a smaller size. Like the
                // skull, they return before the outline at the end.
                Symbols.stamp(canvas, layer => Symbols.mark(layer, kind == 6 ? snow : sun, kind != 5), -1, -1, 16);
                return;
            case 9:
                Symbols.stamp(canvas, Symbols.skull, 0, 0, 14);
                return;
            case 10:
                canvas.body(Shape.circle(7, 7, 4), Palette.water, 3, 1.3);
                break;
            case 11:
                canvas.body(Shape.circle(7, 7, 3.6), Palette.red, 3);
                break;
            case 12:
                canvas.body(Shape.star(7, 7, 6.4, 3, 4), Palette.red, 3, 0.6);
                break;
        }

        canvas.outline(Palette.PLUM);
    }

    /// <summary>
    /// A lit ground behind an item. The game cuts a square of any size from the top left and mirrors it, so the
    /// light falls off from that corner and only its two sides carry an edge.
    /// </summary>
    private static void rarity(Canvas canvas, Ramp ramp)
    {
        for (var y = 0; y < 64; y++)
        {
            for (var x = 0; x < 64; x++)
            {
                // Divides the distance from the corner by 52, so the bright zone ends at about
                // 18.7 pixels and the middle one at about 34.3. At (20, 0) the value is 0.38,
                // which gives the darker shade at 0.75.
                var away = Math.Sqrt(x * x + y * y) / 52;
                canvas.dot(x, y, ramp[away < 0.36 ? 2 : 1], away < 0.36 ? 0.8 : away < 0.66 ? 0.75 : 0.55);
            }
        }

        canvas.rect(0, 0, 64, 2, ramp[3]);
        canvas.rect(0, 0, 2, 64, ramp[3]);
    }

    private static void sparkle(Canvas canvas, Ramp ramp, int step)
    {
        // The largest reach, 13.5, gives a glow of 14.5, which still fits the 15 pixels from the
        // centre to the edge.
        var reach = new[] { 6.0, 10.0, 13.5 }[step];
        canvas.glow(15, 15, reach + 1, reach + 1, ramp[2], 0.5);
        canvas.fill(Shape.star(15, 15, reach, reach * 0.2, 4), ramp[3]);
        canvas.fill(Shape.star(15, 15, reach * 0.6, reach * 0.2, 4), Palette.WHITE);
    }

    private static void cell(Canvas canvas, Ramp ramp)
    {
        var edge = Shape.box(0, 0, 44, 44, 5);
        canvas.fill(edge, Palette.wood[0]);
        canvas.body(edge.grow(-1), ramp, 2);
        canvas.fill(edge.grow(-3), Palette.wood[0]);
        // The cut must come between the two fills: without it the thin tint would lie on solid
        // colour and the cell would not be see-through.
        canvas.cut(edge.grow(-4));
        canvas.fill(edge.grow(-4), Palette.wood[0], 0.3);
    }

    /// <summary>Beads in a ring; the brightest one leads, the others fade behind it.</summary>
    private static void wheel(Canvas canvas, int step, int beads, double radius, double size)
    {
        var middle = canvas.width / 2.0;
        for (var i = 0; i < beads; i++)
        {
            var angle = (i * 360.0 / beads - 90) * Math.PI / 180;
            // Counts how many beads this one trails the leader. Adding beads keeps the number from
            // going negative: step 0, bead 1 of 12 gives 11.
            var behind = (step - i + beads) % beads;
            // Whole-number division fades the beads in groups: of 12, those 0 or 1 behind get
            // shade 4, 2 or 3 get shade 3, 4 or 5 get shade 2, and the rest stay at shade 1.
            var colour = sun[4 - Math.Min(3, behind * 6 / beads)];
            var grown = behind == 0 ? size * 1.2 : size;
            canvas.fill(Shape.circle(middle + Math.Cos(angle) * radius, middle + Math.Sin(angle) * radius, grown), colour);
        }

        canvas.outline(Palette.PLUM);
    }

    private static void footprint(Canvas canvas, int faded)
    {
        // The second frame is the same pair of prints, smaller and fainter.
        var size = faded == 0 ? 1 : 0.75;
        foreach ((var x, var y) in new[] { (10.0, 20.0), (22.0, 12.0) })
        {
            var foot = Shape.ellipse(x, y, 3 * size, 4.2 * size).and(Shape.ellipse(x, y + 6 * size, 2.3 * size, 2.6 * size));
            canvas.fill(foot, Palette.wood[1], faded == 0 ? 0.38 : 0.22);
        }
    }

    private static void hitGlow(Canvas canvas, Func<int, int, double> depth)
    {
        double[] strengths = [0.75, 0.6, 0.45, 0.32, 0.2, 0.12, 0.06];
        for (var y = 0; y < canvas.height; y++)
        {
            for (var x = 0; x < canvas.width; x++)
            {
                // Seven bands of 4 pixels reach 28 deep, and pixels beyond that are left
                // untouched. Depth 9 falls in band 2, with strength 0.45. The depth function must
                // not give negative values, since just the upper end is checked.
                var band = (int)(depth(x, y) / 4);
                if (band < strengths.Length)
                {
                    canvas.dot(x, y, Palette.red[2], strengths[band]);
                }
            }
        }
    }
}
