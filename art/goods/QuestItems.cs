/*
 * Paints small quest icons from vector shapes on a grid of 36 by 36 units. The table at the top
 * pairs two strings for each item with the method that draws it. A drawing method gets a canvas
 * and adds shapes from back to front, so the order of its calls decides what covers what. The
 * methods share no changing state and don't call one another. Coordinates are literal, so pieces
 * that touch repeat or depend on each other's numbers and have to be moved together.
 */
using Vardeen.Art.Core;
using Vardeen.Art.Effects;
using Vardeen.Art.People;

namespace Vardeen.Art.Goods;

/// <summary>Things that villagers ask for or hand over. Squares of 36 pixels.</summary>
public static class QuestItems
{
    /// <summary>
    /// Each row passes the drawing method itself, not a finished picture. A new item needs both a
    /// method below and a row here. The readonly modifier guards the array reference but not its
    /// elements, so callers should only read it.
    /// </summary>
    public static readonly Ware[] all =
    [
        new("Bức thư", "letter", letter),
        new("Thảo dược", "herb", herbs),
        new("Nanh sói", "trophy", fangs),
        new("Càng cua", "trophy", claw),
        new("Mật ong rừng", "food", honey),
        new("Đuôi chuột", "trophy", tail),
        new("Cánh dơi", "trophy", wing),
        new("Khúc xương", "trophy", bone),
        new("Bản đồ cũ", "paper", map),
        new("Chuông đồng", "relic", bell),
        new("Lược ngà", "relic", comb),
        new("Ấn quan", "relic", seal),
        new("Trống con", "relic", drum),
        new("Hoa sen", "herb", lotus),
        new("Nấm linh chi", "herb", mushroom),
        new("Cá chép", "food", carp),
        new("Sáo trúc", "relic", flute),
        new("Gương vỡ", "relic", mirror),
        new("Mảnh bia đá", "relic", stele),
        new("Lệnh bài", "relic", token),
    ];

    private static void letter(Canvas canvas)
    {
        canvas.group(front =>
        {
            front.body(Shape.polygon(3, 10, 31, 6, 34, 27, 6, 31), Dyes.cream, 3, 0.2);
            front.fill(Shape.stroke(1.6, 1.6, 4, 11, 19.5, 20, 31, 7.4), Dyes.cream[0]);
            // The lower folds stop at (16, 19) and (22.6, 18), about 3.5 units from the middle of
            // the seal painted next. Its radius of 5.4 covers both ends and the bend of the flap,
            // so a smaller or shifted seal would leave them showing.
            front.fill(Shape.stroke(1.2, 1.2, 6.6, 29.6, 16, 19).and(Shape.stroke(1.2, 1.2, 33, 26, 22.6, 18)), Dyes.cream[1]);
        });
        canvas.part(Shape.circle(19.5, 19.5, 5.4), Dyes.scarlet, 3, 0.2);
        canvas.fill(Shape.star(19.5, 19.5, 3, 1.3, 5), Dyes.scarlet[4]);
    }

    private static void herbs(Canvas canvas)
    {
        // The decimal points in the first tuple make this an array of doubles, to which the other
        // tuples convert. The upright middle leaf comes last so that it lies on top.
        foreach ((var x, var y, var turn) in new[] { (8.0, 12.0, -50.0), (27, 12, 50), (12, 6, -20), (23, 6, 20), (17.5, 3, 0) })
        {
            canvas.group(front =>
            {
                front.fill(Shape.stroke(1.6, 1.8, x, y, 18, 26), Dyes.moss[2]);
                // The leaf turns about its own middle, (x, y + 3), and the vein needs the same
                // pivot and angle to stay on it. For the first leaf that is (8, 15), with a vein
                // from y 10 to 20 before the turn.
                front.body(Shape.ellipse(x, y + 3, 4, 7).turn(turn, x, y + 3), Dyes.moss, 3, 0.5);
                front.glaze(Shape.stroke(1, 1, x, y - 2, x, y + 8).turn(turn, x, y + 3), Dyes.moss[1]);
            });
        }

        canvas.part(Shape.polygon(14, 24, 22, 24, 25, 35, 11, 35), Dyes.moss, 3, -0.2);
        canvas.part(Shape.stroke(3.6, 3.6, 13, 25, 23, 25), Dyes.scarlet, 2, 0.3);
        canvas.fill(Shape.circle(26, 20, 1.7).and(Shape.circle(9.6, 21, 1.7)), Dyes.pink[2]);
    }

    private static void fangs(Canvas canvas)
    {
        canvas.part(Shape.curve(10, 1, 11, 8, 8, 20, 14, 33), Dyes.cream, 5, 0.1);
        canvas.part(Shape.curve(10, 1, 25, 6, 28, 18, 21, 31), Dyes.cream, 5, 0.1);
        // The gums come last because they hide the blunt roots, 10 units wide, with which both
        // fangs start at y 1.
        canvas.part(Shape.blob(5, 4, 11, 1.5, 17, 5, 15, 12, 10, 10, 6, 12), Dyes.scarlet, 3, -0.2);
        canvas.part(Shape.blob(19, 3, 25, 1, 31, 4, 30, 11, 25, 8.6, 21, 10), Dyes.scarlet, 3, -0.2);
    }

    private static void claw(Canvas canvas)
    {
        canvas.part(Shape.curve(9, 7, 4, 33, 9, 27, 14, 24), Dyes.scarlet, 4, -0.2);
        canvas.part(Shape.blob(11, 25, 9, 14, 14, 4, 24, 1, 20, 9, 22, 15, 26, 17, 22, 26, 15, 29), Dyes.scarlet, 7, 0.3);
        canvas.part(Shape.blob(21, 25, 25, 19, 27, 12, 34, 6, 35, 16, 31, 25, 25, 29), Dyes.scarlet, 5, 0.2);
        // Each tuple is one segment from point to point. The first two ticks sit on the inner edge
        // of the large pincer, the other two on the small one, so they face each other across the
        // gap.
        canvas.lines(Dyes.cream[3], 1.6, (19, 8, 17.4, 11), (19.4, 13, 17.4, 15), (28.6, 14, 30.6, 16), (26.6, 19, 29, 20.6));
    }

    private static void honey(Canvas canvas)
    {
        canvas.part(Shape.blob(9, 11, 27, 11, 33, 20, 30, 33, 18, 35, 6, 33, 3, 20), Dyes.amber, 7, 0.2);
        canvas.part(Shape.box(8, 5, 20, 7, 3), Dyes.cream, 3, 0.1);
        canvas.part(Shape.blob(7, 11, 29, 11, 29, 17, 25, 15.6, 22, 22, 18.6, 16, 14, 18, 11, 15, 7, 16), Dyes.gold, 3, 0.5);
        canvas.part(Shape.polygon(18, 20, 23, 23, 23, 28.6, 18, 31.6, 13, 28.6, 13, 23), Dyes.gold, 3, 0.6);
        canvas.part(Shape.stroke(2.6, 2.6, 24, 8, 33, 0), Dyes.leather, 2, 0.8);
    }

    private static void tail(Canvas canvas)
    {
        canvas.part(Shape.curve(7, 1.2, 8, 8, 16, 14, 26, 11, 31, 18, 24, 25, 13, 23, 9, 29, 15, 33.5), Dyes.pink, 3, 0.2);
        canvas.lines(Dyes.pink[0], 1.1, (15, 10.6, 13.4, 15), (21, 9.6, 20.6, 14), (27.6, 10.6, 25.6, 14), (27, 20, 30, 21.6), (19, 22, 19, 26));
        // Painted last to cover the thick open end of the tail, which starts at (8, 8) inside this
        // tuft.
        canvas.part(Shape.blob(2, 5, 7, 2, 12, 4, 13, 10, 7, 13, 2, 11), Dyes.leather, 4, 0.4);
    }

    private static void wing(Canvas canvas)
    {
        canvas.group(front =>
        {
            front.body(Shape.polygon(4, 31, 8, 14, 14, 4, 22, 3, 34, 9, 33, 20, 28, 17, 26, 26, 20, 22, 17, 31, 12, 27, 8, 34), Dyes.violet, 6, -0.3);
            // The three fingers spread from (14, 5), a joint that the arm and the little claw
            // below share. Their tips stop just short of the membrane's points, (33, 18) against
            // (33, 20), so a change to the outline has to be followed here.
            front.glaze(Shape.stroke(1.8, 1.4, 14, 5, 33, 18).and(Shape.stroke(1.8, 1.4, 14, 5, 26, 25)).and(Shape.stroke(1.8, 1.4, 14, 5, 17, 30)), Dyes.violet[0]);
        });
        canvas.part(Shape.curve(4.4, 3, 5, 33, 8, 16, 14, 5, 24, 3.4, 34, 9), Dyes.night, 2, 0.4);
        canvas.part(Shape.polygon(12, 5, 13, 0, 17, 3), Dyes.cream, 1.6, 0.2);
    }

    private static void bone(Canvas canvas) => canvas.group(front =>
    {
        var shaft = Shape.stroke(7, 7, 10, 26, 26, 10);
        foreach ((var x, var y) in new[] { (6.0, 25.0), (11.0, 30.0), (25, 6), (30, 11) })
        {
            // Joining the knobs to the shaft first lets body shade a single shape. The two ends
            // mirror each other with x and y swapped, as in (6, 25) and (25, 6).
            shaft = shaft.melt(Shape.circle(x, y, 5), 2);
        }

        front.body(shaft, Dyes.cream, 5, 0);
        front.glaze(Shape.stroke(1.2, 1, 15, 23, 19, 19).and(Shape.stroke(1.2, 1, 21, 19, 23, 17)), Dyes.cream[0]);
    });

    private static void map(Canvas canvas)
    {
        canvas.group(front =>
        {
            front.body(Shape.polygon(2, 8, 12, 4, 23, 8, 34, 4, 33, 28, 23, 32, 12, 28, 3, 32), Dyes.straw, 3, 0.6);
            // This middle panel reuses four corners of the sheet, so its tint ends on the creases
            // where the top edge changes direction.
            front.glaze(Shape.polygon(12, 4, 23, 8, 23, 32, 12, 28), Dyes.straw[4]);
            front.cut(Shape.polygon(34, 17, 31, 18.6, 34, 21).and(Shape.polygon(16, 28, 18, 26, 19, 32)));
        });
        canvas.fill(Shape.curve(1.8, 1.8, 24, 11, 30, 12, 31, 17), Palette.water[2]);
        foreach ((var x, var y) in new[] { (6.0, 25.0), (9.4, 21.6), (13.6, 20), (17.6, 21) })
        {
            canvas.fill(Shape.circle(x, y, 1.1), Dyes.leather[2]);
        }

        canvas.lines(Dyes.scarlet[2], 2.2, (20.4, 17, 26, 23), (26, 17, 20.4, 23));
        canvas.fill(Shape.polygon(5, 14, 8, 9, 11, 14).and(Shape.polygon(9, 15, 12.4, 9.6, 15.6, 15)), Dyes.moss[2]);
    }

    private static void bell(Canvas canvas)
    {
        canvas.part(Shape.ring(18, 4.4, 3.4, 2.4), Dyes.gold, 2, 0.2);
        // The clapper comes before the bell, which hides its upper half: it reaches from y 29 to
        // 35, and the bell ends at 32.
        canvas.part(Shape.circle(18, 32, 3), Dyes.gold, 2, -0.4);
        canvas.group(front =>
        {
            front.body(Shape.blob(18, 6, 26, 10, 28, 22, 33, 30, 18, 32, 3, 30, 8, 22, 10, 10), Dyes.gold, 7, 0);
            front.glaze(Shape.curve(1.6, 1.6, 9, 16, 18, 17.6, 27, 16).and(Shape.curve(1.6, 1.6, 6.6, 25, 18, 27, 29.4, 25)), Dyes.gold[1]);
        });
        foreach (var x in new[] { 12.0, 18, 24 })
        {
            canvas.fill(Shape.circle(x, 21.4, 1.4), Dyes.gold[1]);
        }
    }

    private static void comb(Canvas canvas)
    {
        canvas.group(front =>
        {
            var plate = Shape.blob(3, 17, 6, 8, 18, 3, 30, 8, 33, 17, 18, 18);
            for (var i = 0; i < 8; i++)
            {
                // Teeth are 3.7 apart at the top but 3.5 at the tips, so the row narrows downward.
                // Tooth 7 spans x 29.9 to 32.3 at the top and 29.1 to 30.5 at the tip. The two
                // outer teeth stop at y 30, the others at 33. The plate painted afterwards hides
                // the flat tops at y 15.
                front.body(Shape.polygon(4 + i * 3.7, 15, 6.4 + i * 3.7, 15, 6 + i * 3.5, i is 0 or 7 ? 30 : 33, 4.6 + i * 3.5, i is 0 or 7 ? 30 : 33), Dyes.cream, 1.6, 0);
            }

            front.body(plate, Dyes.cream, 4, 0.2);
        });
        canvas.part(Shape.star(18, 11, 5, 2.6, 5), Dyes.pink, 2, 0.4);
        canvas.fill(Shape.ellipse(9.6, 12.4, 3, 1.3).turn(-25, 9.6, 12.4).and(Shape.ellipse(26.4, 12.4, 3, 1.3).turn(25, 26.4, 12.4)), Dyes.jade[2]);
    }

    private static void seal(Canvas canvas)
    {
        canvas.part(Shape.blob(11, 18, 9, 9, 13, 3, 18, 6, 23, 3, 27, 9, 25, 18), Dyes.jade, 5, 0.3);
        canvas.fill(Shape.circle(14.6, 9.4, 1.2).and(Shape.circle(21.4, 9.4, 1.2)), Palette.PLUM);
        canvas.fill(Shape.curve(1.4, 1.2, 14, 13.6, 18, 15.4, 22, 13.6), Dyes.jade[0]);
        canvas.part(Shape.box(5, 16, 26, 12, 2), Dyes.jade, 4, 0.1);
        canvas.part(Shape.box(3, 26, 30, 7, 1.4), Dyes.scarlet, 3, 0.1);
        canvas.lines(Dyes.jade[4], 1.3, (10, 20, 15, 20), (10, 20, 10, 24.4), (21, 20, 26, 20), (26, 20, 26, 24.4));
    }

    private static void drum(Canvas canvas)
    {
        canvas.group(front =>
        {
            front.body(Shape.blob(4, 12, 32, 12, 34, 21, 31, 31, 18, 34, 5, 31, 2, 21), Dyes.scarlet, 7, 0);
            foreach (var x in new[] { 6.0, 12, 18, 24, 30 })
            {
                // The tacks sag toward the middle to follow the round barrel: 18 - |x - 18| is 6
                // at x 6 and 18 at x 18, which puts the top row at y 17.28 and 18.24 and the
                // bottom row at 28.72 and 30.16.
                front.glaze(Shape.circle(x, 16.8 + (18 - Math.Abs(x - 18)) * 0.08, 1.2).and(Shape.circle(x, 28 + (18 - Math.Abs(x - 18)) * 0.12, 1.2)), Dyes.gold[4]);
            }
        });
        canvas.part(Shape.ellipse(18, 11, 14.6, 5.4), Dyes.cream, 3, 0.1);
        canvas.part(Shape.stroke(2.4, 2.4, 15, 9, 4, 1.4).and(Shape.circle(15.4, 9.4, 2.4)), Dyes.leather, 2, 0.8);
        canvas.part(Shape.stroke(2.4, 2.4, 21, 9, 32, 1.4).and(Shape.circle(20.6, 9.4, 2.4)), Dyes.leather, 2, 0.8);
    }

    private static void lotus(Canvas canvas)
    {
        canvas.part(Shape.curve(3, 3, 18, 22, 20, 29, 17, 35), Dyes.moss, 2, 0.2);
        // With side at -1 and then 1, 18 + side * 16 gives x 2 and x 34. On both sides the outer
        // petal goes down before the inner one, and the middle petal after the loop overlaps them.
        foreach (var side in new[] { -1.0, 1 })
        {
            canvas.part(Shape.blob(18, 24, 18 + side * 16, 12, 18 + side * 13, 24), Dyes.pink, 4, -0.3);
            canvas.part(Shape.blob(18, 25, 18 + side * 5, 12, 18 + side * 11, 5, 18 + side * 11, 18), Dyes.pink, 4, 0.1);
        }

        canvas.part(Shape.blob(18, 1.6, 24, 13, 18, 26, 12, 13), Dyes.pink, 5, 0.4);
        canvas.part(Shape.ellipse(18, 24, 5, 2.6), Dyes.gold, 2, 0.4);
    }

    private static void mushroom(Canvas canvas)
    {
        canvas.part(Shape.curve(6, 7, 19, 16, 16, 26, 18, 34), Dyes.cream, 3, -0.2);
        canvas.part(Shape.curve(4, 4, 27, 24, 25, 29, 21, 33), Dyes.cream, 2, -0.2);
        canvas.group(front =>
        {
            front.body(Shape.blob(2, 15, 7, 6, 18, 2, 29, 6, 34, 15, 26, 20, 10, 20), Dyes.copper, 7, 0);
            front.glaze(Shape.curve(1.6, 1.6, 5, 15, 18, 9, 31, 15).and(Shape.curve(1.4, 1.4, 9, 17.6, 18, 13.4, 27, 17.6)), Dyes.copper[1]);
            front.glaze(Shape.curve(2, 2, 3, 16.4, 10, 19.6, 26, 19.6, 33, 16.4), Dyes.gold[3]);
        });
        canvas.part(Shape.blob(21, 24, 24, 20, 31, 20, 34, 24, 28, 27), Dyes.copper, 3, 0.2);
    }

    private static void carp(Canvas canvas)
    {
        canvas.part(Shape.blob(24, 20, 33, 7, 35, 16, 31, 21, 35, 30, 26, 25), Dyes.amber, 4, 0.2);
        canvas.part(Shape.blob(12, 12, 17, 4, 24, 7, 23, 13), Dyes.amber, 3, 0.4);
        canvas.group(front =>
        {
            front.body(Shape.blob(2, 19, 8, 12, 18, 10, 27, 17, 28, 22, 19, 28, 8, 27), Dyes.amber, 7, 0.1);
            for (var row = 0; row < 3; row++)
            {
                for (var i = 0; i < 4; i++)
                {
                    // Odd rows shift by half of the 3.6 step, so scales sit between those of the
                    // row above. Row 1 with i at 2 gives x = 13 + 7.2 + 1.8 = 22 and y = 19.
                    double x = 13 + i * 3.6 + row % 2 * 1.8, y = 15 + row * 4;
                    // The box starts at the ring's middle, so clipping to it keeps the right half,
                    // an arc that bulges toward the tail.
                    front.glaze(Shape.ring(x, y, 1.9, 0.9).within(Shape.box(x, y - 4, 4, 8)), Dyes.amber[1]);
                }
            }
        });
        canvas.part(Shape.blob(13, 23, 20, 25, 17, 32, 11, 29), Dyes.amber, 3, 0.4);
        canvas.fill(Shape.circle(7.6, 17.4, 2.2), Palette.WHITE);
        canvas.fill(Shape.circle(7.2, 17.6, 1.2), Palette.PLUM);
        canvas.lines(Dyes.amber[0], 1.1, (2.6, 21.4, 1, 25), (10.6, 14.6, 11.4, 24));
    }

    private static void flute(Canvas canvas)
    {
        canvas.group(front =>
        {
            front.body(Shape.stroke(6.4, 6.4, 5, 29, 31, 7), Palette.bamboo, 3, 0);
            foreach (var at in new[] { 0.12, 0.5, 0.86 })
            {
                // The fraction runs along the pipe from (5, 29) to (31, 7), so 0.5 gives (18, 18).
                // The holes below repeat the formula, so moving the pipe means changing its stroke
                // and both loops.
                double x = 5 + 26 * at, y = 29 - 22 * at;
                front.glaze(Shape.stroke(1.8, 1.8, x - 3, y - 3.6, x + 3, y + 3.6), Dyes.scarlet[2]);
            }
        });
        foreach (var at in new[] { 0.24, 0.33, 0.42, 0.6, 0.7 })
        {
            canvas.fill(Shape.circle(5 + 26 * at, 29 - 22 * at, 1.2), Palette.RIM_DARK);
        }

        canvas.part(Shape.curve(1.8, 1.8, 8, 29, 14, 31, 13, 28).and(Shape.polygon(12, 28, 17, 29, 18, 36, 11, 35)), Dyes.jade, 2, 0.3);
        canvas.fill(Shape.circle(10, 13, 2).and(Shape.stroke(1.3, 1.3, 11.4, 13, 11.4, 5, 15, 7)), Palette.CREAM);
    }

    private static void mirror(Canvas canvas)
    {
        canvas.part(Shape.stroke(6, 5, 18, 24, 18, 34), Dyes.scarlet, 3, 0.2);
        canvas.part(Shape.circle(18, 14.4, 13), Dyes.gold, 3, 0.2);
        // One shape both fills the glass and clips the reflections and cracks, whose points reach
        // past its edge.
        var glass = Shape.circle(18, 14.4, 9.6);
        canvas.fill(glass, Palette.water[3]);
        canvas.fill(Shape.polygon(8, 5, 20, 2, 12, 24, 6, 20).within(glass), Palette.water[5]);
        canvas.fill(Shape.polygon(18, 14, 30, 6, 30, 20, 22, 26).within(glass), Palette.water[2]);
        // The final within applies to all four joined cracks, not just the last. The one toward
        // (11, 7) would end 10.2 units from the glass's middle, so the clip trims it at 9.6.
        canvas.fill(Shape.stroke(1.5, 1, 18, 14, 11, 7).and(Shape.stroke(1.5, 1, 18, 14, 27, 9)).and(Shape.stroke(1.5, 1, 18, 14, 21, 24)).and(Shape.stroke(1.3, 1, 18, 14, 9.6, 18)).within(glass), Palette.PLUM);
    }

    private static void stele(Canvas canvas)
    {
        canvas.group(front =>
        {
            front.body(Shape.polygon(6, 11, 10, 4, 18, 2, 27, 4, 30, 10, 28, 17, 32, 22, 26, 27, 24, 34, 17, 31, 10, 34, 7, 27, 4, 24), Palette.limestone, 5, 0);
            front.glaze(Shape.polygon(10, 4, 18, 2, 27, 4, 30, 10, 26, 9, 18, 7, 9, 9), Palette.limestone[5]);
        });
        canvas.lines(Palette.limestone[1], 1.7, (11, 13, 17, 13), (14, 11, 14, 19), (11, 17, 17, 17), (20, 12, 25, 12), (20, 12, 20, 18), (25, 12, 25, 18), (20, 15, 25, 15), (11, 23, 16, 23), (13, 21, 11, 27), (19, 22, 25, 22), (22, 22, 22, 28));
        canvas.fill(Shape.blob(5, 24, 9, 24, 10, 29, 7, 28), Dyes.moss[2]);
    }

    private static void token(Canvas canvas)
    {
        // The cord starts and ends at (18, 7) to close the loop, and the gold plate, whose top is
        // at y 5, covers the join.
        canvas.part(Shape.curve(2, 2, 18, 7, 14, 3, 18, 1, 22, 3, 18, 7), Dyes.scarlet, 1.6, 0.4);
        canvas.part(Shape.blob(18, 5, 27, 9, 28, 18, 25, 28, 18, 32, 11, 28, 8, 18, 9, 9), Dyes.gold, 4, 0);
        canvas.part(Shape.blob(18, 9.6, 23.6, 12, 24, 18, 22, 25, 18, 28, 14, 25, 12, 18, 12.4, 12), Dyes.scarlet, 3, -0.2);
        canvas.fill(Shape.stroke(1.8, 1.8, 18, 12, 14, 16.4).and(Shape.stroke(1.8, 1.8, 18, 12, 22, 16.4)).and(Shape.stroke(1.7, 1.7, 15, 19, 21, 19, 19.6, 24)).and(Shape.stroke(1.7, 1.7, 17, 19, 17, 25)), Dyes.gold[4]);
        canvas.part(Shape.polygon(15.6, 31, 20.4, 31, 21.4, 35.6, 14.6, 35.6), Dyes.scarlet, 1.6, 0.3);
    }
}
