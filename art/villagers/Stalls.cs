/*
 * Paints market stalls, one kind for each entry of a table, in a few steps that repeat. An entry
 * pairs a cloth with two painters of the same signature, and draw calls both for the left and for
 * the right side. It works from back to front: shadow, posts, mat, shelves with their goods,
 * awning, then tables with theirs, so the awning covers the tops of what hangs. The painters keep
 * no state; what moves follows from step alone.
 */
using Vardeen.Art.Core;
using Vardeen.Art.People;
using Vardeen.Art.World;

namespace Vardeen.Art.Villagers;

/// <summary>
/// Stalls behind a seller, who is drawn over them: goods lie to the left and the right, and the middle stays quiet.
/// Hung goods end at the height of a shelf, the others stand on a table.
/// </summary>
public static class Stalls
{
    /// <summary>
    /// This size is half of the coordinates used below, where the awning runs to x 156 and the
    /// shadow to y 135. Steps go from 0 to STEPS - 1.
    /// </summary>
    public const int WIDTH = 80, HEIGHT = 68, STEPS = 4;

    /// <summary>
    /// LEFT and RIGHT are the middles of the two sides, the others are heights counted downward. A
    /// table top reaches 23 to either side, so x 55 to 105 stays free for the seller.
    /// </summary>
    private const int LEFT = 32, RIGHT = 128, SHELF = 78, TABLE = 104, FOOT = 126;

    /// <summary>
    /// Here x is the middle of a side, and place is 0 on the left and 1 on the right. Painters that
    /// need neither place nor step still take them, to fit the table.
    /// </summary>
    private delegate void Goods(Canvas canvas, double x, int place, int step);

    /// <summary>
    /// The index is the number under which VillagerArt serves a stall, so a new order would change
    /// what a number shows. Tools start at 20 in the same paths, which leaves 0 to 19 for kinds.
    /// </summary>
    private static readonly (string name, Ramp cloth, Goods hung, Goods laid)[] all =
    [
        ("Quầy vũ khí", Palette.red, blades, armour),
        ("Quầy thuốc", Palette.jade, flasks, jars),
        ("Quầy lụa", Palette.lotus, lengths, rolls),
        ("Quầy đèn lồng", Palette.purple, lanterns, lotusLamps),
        ("Quầy bánh bao", Palette.fire, bowls, steamers),
        ("Quầy trang sức", Palette.pond, necklaces, gems),
    ];

    public static int count => all.Length;

    public static string name(int kind) => all[kind].name;

    public static void draw(Canvas canvas, int kind, int step)
    {
        (_, var cloth, var hung, var laid) = all[kind];
        canvas.fill(Shape.ellipse(82, FOOT, 74, 9), Palette.stone[0], 0.4);
        foreach (var x in new[] { 13, 142 })
        {
            Joinery.post(canvas, x, 28, FOOT - 28, Palette.bamboo, 5);
        }

        mat(canvas);
        for (var i = 0; i < 2; i++)
        {
            var x = i == 0 ? LEFT : RIGHT;
            canvas.rect(x - 16, SHELF, 32, 5, Palette.timber[0]);
            canvas.rect(x - 16, SHELF, 32, 3, Palette.deck[3]);
            canvas.rect(x - 16, SHELF, 32, 1, Palette.deck[4]);
            hung(canvas, x, i, step);
        }

        awning(canvas, cloth);
        for (var i = 0; i < 2; i++)
        {
            var x = i == 0 ? LEFT : RIGHT;
            Joinery.boards(canvas, x - 20, TABLE + 2, 40, FOOT - TABLE - 2);
            canvas.rect(x - 23, TABLE - 2, 46, 7, Palette.deck[0]);
            canvas.rect(x - 22, TABLE - 1, 44, 5, Palette.deck[3]);
            canvas.rect(x - 22, TABLE - 1, 44, 1, Palette.deck[4]);
            laid(canvas, x, i, step);
        }
    }

    private static void mat(Canvas canvas)
    {
        canvas.rect(18, 44, 124, 70, Palette.timber[0]);
        for (var y = 45; y < 113; y++)
        {
            for (var x = 19; x < 141; x++)
            {
                // Integer division makes cells of 6 by 4 that alternate like a chessboard. At y
                // 60, x 30 gives 5 + 15, even, and shows timber[2]; x 24 gives 4 + 15, odd, and
                // gets the dark line at the start of its cell, while x 25 gets deck[1]. Rows above
                // y 56 take one flat tone instead.
                var over = (x / 6 + y / 4) % 2 == 0;
                canvas.put(x, y, 0xFF000000 | (y < 56 ? Palette.timber[1] : over ? Palette.timber[2] : x % 6 == 0 ? Palette.timber[1] : Palette.deck[1]));
            }
        }
    }

    private static void awning(Canvas canvas, Ramp cloth)
    {
        var roof = Shape.polygon(24, 8, 136, 8, 156, 40, 156, 46, 4, 46, 4, 40);
        canvas.fill(roof.grow(1), cloth[0]);
        canvas.paint(roof, (x, y) =>
        {
            // Undoes the slope by moving a point out to where its stripe meets the lower edge:
            // divided by 0.76 at y 8, by 1 at y 46. So x 136 at the top becomes about 153.7 and
            // shares a stripe with that x at the bottom, and the stripes widen downward.
            var spread = 80 + (x - 80) / (0.76 + 0.24 * (y - 8) / 38.0);
            // A stripe is 13 wide at the lower edge; 100 is even, so adding it does not change
            // which ones are plain.
            var isPlain = (int)Math.Floor(spread / 13 + 100) % 2 == 0;
            return isPlain ? y > 40 ? Palette.sand[2] : Palette.CREAM : cloth[y < 13 ? 3 : y > 40 ? 1 : 2];
        });
        // Lobes 12.8 wide and 12.7 apart close the edge from about x 4 to 156. Their colours run
        // against the stripes: lobe 0 is coloured, under a plain one.
        for (var i = 0; i < 12; i++)
        {
            var lobe = Shape.ellipse(10.3 + i * 12.7, 46, 6.4, 6);
            // The box takes away y 30 to 46, so the dark rim shows only below the roof and draws
            // no line across it.
            canvas.fill(lobe.grow(1).minus(Shape.box(0, 30, 160, 16)), cloth[0]);
            canvas.fill(lobe, i % 2 == 0 ? cloth[1] : Palette.sand[2]);
        }
    }

    /// <summary>
    /// Villager has the same helper, but protected, and a static class cannot inherit it.
    /// </summary>
    private static void layer(Canvas canvas, Action<Canvas> draw) => canvas.layer(draw, Dyes.OUTLINE);

    private static void blades(Canvas canvas, double x, int place, int step)
    {
        for (var i = -1; i <= 1; i++)
        {
            var at = x + i * 10;
            // The lambda reads i for the colour of the handle, so it counts on layer running it
            // before the loop moves on. The points end at y 77, just above the shelf.
            layer(canvas, front =>
            {
                front.body(Shape.polygon(at - 2.4, 58, at + 2.4, 58, at + 2.4, 72, at, 77, at - 2.4, 72), Dyes.steel, 2, 0.6);
                front.fill(Shape.box(at - 5, 56, 10, 2.6, 1), Dyes.gold[3]);
                front.fill(Shape.box(at - 1.3, 50, 2.6, 6), i == 0 ? Dyes.scarlet[2] : Dyes.leather[3]);
            });
        }

        // Moves 7 at each step, from x - 10 to x + 11, and so sweeps over all three blades in one
        // round.
        gleam(canvas, x - 10 + step * 7, 62 + place * 6, step);
    }

    /// <summary>
    /// The left table gets a shield, the right one a helmet. The centre of the shield lies as high
    /// above the table as its radius, 12, so it stands on its rim.
    /// </summary>
    private static void armour(Canvas canvas, double x, int place, int step)
    {
        if (place == 0)
        {
            layer(canvas, front =>
            {
                front.body(Shape.circle(x + 3, TABLE - 12, 12), Dyes.scarlet, 5, 0);
                front.glaze(Shape.ring(x + 3, TABLE - 12, 10.5, 2.6), Dyes.gold[3]);
            });
            layer(canvas, front => front.body(Shape.star(x + 3, TABLE - 12, 6, 3, 4), Dyes.gold, 3, 0.5));
            return;
        }

        layer(canvas, front =>
        {
            front.body(Shape.polygon(x - 11, TABLE - 12, x + 11, TABLE - 12, x + 10, TABLE - 1, x - 10, TABLE - 1), Dyes.leather, 4, 0);
            front.fill(Shape.blob(x - 6, TABLE - 11, x + 6, TABLE - 11, x + 5, TABLE - 1, x - 5, TABLE - 1), Dyes.OUTLINE);
            front.body(Shape.blob(x - 12, TABLE - 10, x - 11, TABLE - 17, x, TABLE - 22, x + 11, TABLE - 17, x + 12, TABLE - 10, x, TABLE - 11), Dyes.steel, 5, 0.3);
            front.fill(Shape.stroke(3, 3, x - 12, TABLE - 10, x + 12, TABLE - 10), Dyes.gold[3]);
        });
        layer(canvas, front => front.body(Shape.curve(5, 2, x, TABLE - 21, x + 4, TABLE - 27, x + 11, TABLE - 26), Dyes.scarlet, 2.5, 0.4));
    }

    /// <summary>
    /// Measures grow with size and count up from foot, so a flask stands on its surface whatever
    /// its size. The neck reaches 0.3 of size into the round body and the cork overlaps the neck,
    /// which leaves no gaps.
    /// </summary>
    private static void flask(Canvas canvas, double x, double foot, double size, Ramp ramp) => layer(canvas, front =>
    {
        front.body(Shape.circle(x, foot - size, size), ramp, size * 0.8, 0.4);
        front.fill(Shape.box(x - size * 0.35, foot - size * 2.7, size * 0.7, size), Palette.water[5]);
        front.fill(Shape.box(x - size * 0.5, foot - size * 3.1, size, size * 0.55, 1), Dyes.leather[3]);
        front.fill(Shape.ellipse(x - size * 0.35, foot - size * 1.3, size * 0.28, size * 0.36), Palette.WHITE);
    });

    private static void flasks(Canvas canvas, double x, int place, int step)
    {
        Ramp[] kinds = place == 0 ? [Dyes.scarlet, Dyes.azure, Dyes.amber] : [Dyes.moss, Dyes.violet, Dyes.scarlet];
        for (var i = 0; i < 3; i++)
        {
            flask(canvas, x - 10 + i * 10, SHELF, 4.4, kinds[i]);
        }
    }

    private static void jars(Canvas canvas, double x, int place, int step)
    {
        // Place mirrors the pair: the flask stands towards the middle of the stall, at x 41 or
        // 119, and the jar outside, at 23 or 137.
        flask(canvas, x + (place == 0 ? 9 : -9), TABLE, 7.5, place == 0 ? Dyes.scarlet : Dyes.azure);
        var at = x + (place == 0 ? -9 : 9);
        layer(canvas, front =>
        {
            front.body(Shape.blob(at - 5, TABLE, at - 9, TABLE - 8, at - 5, TABLE - 16, at + 5, TABLE - 16, at + 9, TABLE - 8, at + 5, TABLE), place == 0 ? Dyes.jade : Palette.roof, 5, 0.1);
            front.fill(Shape.blob(at - 7, TABLE - 15, at, TABLE - 20, at + 7, TABLE - 15), Dyes.scarlet[2]);
            front.fill(Shape.stroke(1.6, 1.6, at - 6, TABLE - 14.5, at + 6, TABLE - 14.5), Dyes.gold[4]);
        });
        // Starts 26 above the table, just clear of the cork, which ends at 23.25; each step lifts
        // it by 3 and takes 0.4 off its size, from 2.4 down to 1.2.
        bubble(canvas, x + (place == 0 ? 9 : -9), TABLE - 26 - step * 3, 2.4 - step * 0.4, place == 0 ? Dyes.scarlet[4] : Palette.WHITE);
    }

    private static void bubble(Canvas canvas, double x, double y, double size, uint colour) => canvas.fill(Shape.ring(x, y, size, 1.2), colour, 0.9);

    private static void lengths(Canvas canvas, double x, int place, int step)
    {
        Ramp[] dyes = place == 0 ? [Dyes.scarlet, Dyes.cream, Dyes.violet] : [Dyes.azure, Dyes.pink, Dyes.jade];
        for (var i = 0; i < 3; i++)
        {
            // Only the lower corners get the sway, so the cloth swings from a fixed top at y 50.
            // The middle piece ends at 82, the others at 87, all in front of the shelf, which is
            // drawn earlier.
            double at = x - 10.5 + i * 10.5, sway = step is 1 or 2 ? 1 : 0;
            var dye = i;
            layer(canvas, front =>
            {
                front.body(Shape.polygon(at - 5, 50, at + 5, 50, at + 5 + sway, 87 - i % 2 * 5, at - 5 + sway, 87 - i % 2 * 5), dyes[dye], 3, 0.1);
                front.glaze(Shape.stroke(1, 1, at - 1.5, 50, at - 1.5 + sway, 87), dyes[dye][1]);
                front.glaze(Shape.box(at - 7, 80 - i % 2 * 5, 14, 2), Dyes.gold[4]);
            });
        }
    }

    private static void rolls(Canvas canvas, double x, int place, int step)
    {
        Ramp[] dyes = place == 0 ? [Dyes.azure, Dyes.amber, Dyes.pink] : [Dyes.moss, Dyes.scarlet, Dyes.violet];
        for (var i = 0; i < 3; i++)
        {
            // Two rolls lie side by side and the third on top between them, 8.5 up: a little less
            // than their thickness of 9, so that they touch.
            double y = TABLE - 5 - (i == 2 ? 8.5 : 0), left = i == 2 ? x - 9 : x - 17 + i * 18;
            var dye = i;
            layer(canvas, front =>
            {
                front.body(Shape.stroke(9, 9, left, y, left + 13, y), dyes[dye], 4, 0.3);
                front.fill(Shape.circle(left + 14, y, 2.6), Palette.CREAM);
                front.fill(Shape.circle(left + 14, y, 1), dyes[dye][1]);
            });
        }
    }

    private static void lanterns(Canvas canvas, double x, int place, int step)
    {
        Ramp[] papers = place == 0 ? [Palette.red, Palette.fire] : [Palette.lotus, Palette.red];
        for (var i = 0; i < 2; i++)
        {
            double at = x - 8 + i * 16, y = 62 + i * 7;
            canvas.rect((int)at, 50, 1, (int)y - 56, Palette.bamboo[2]);
            // The sum of step and i gives the two lanterns opposite beats: while one glow is 13
            // wide, the other is 15. STEPS is even, so the beat carries on when the round starts
            // again.
            canvas.glow(at, y, 13 + (step + i) % 2 * 2, 12 + (step + i) % 2 * 2, Palette.fire[4], 0.3, 6);
            Joinery.lantern(canvas, at, y, 6.5, papers[i]);
        }
    }

    private static void lotusLamps(Canvas canvas, double x, int place, int step)
    {
        for (var i = 0; i < 2; i++)
        {
            var at = x - 9 + i * 18;
            canvas.glow(at, TABLE - 11, 11 + (step + i) % 2 * 2, 11 + (step + i) % 2 * 2, Palette.fire[4], 0.5, 6);
            var petals = (i + place) % 2 == 0 ? Dyes.pink : Dyes.amber;
            layer(canvas, front =>
            {
                // Outer petals come first and the upright one last, so that it lies on top; the
                // darker, slightly larger copy under each keeps them apart.
                foreach (var turn in new[] { -60.0, 60, -30, 30, 0 })
                {
                    var petal = Shape.blob(at, TABLE - 2, at - 4.5, TABLE - 8, at, TABLE - 15, at + 4.5, TABLE - 8).turn(turn, at, TABLE - 3);
                    front.fill(petal.grow(0.8), petals[1]);
                    front.body(petal, petals, 3, 0.3);
                }
            });
            canvas.fill(Shape.blob(at - 2, TABLE - 13, at, TABLE - 21 + (step + i) % 2 * 2, at + 2, TABLE - 13), Palette.fire[4]);
        }
    }

    private static void bowls(Canvas canvas, double x, int place, int step)
    {
        for (var i = 0; i < 3; i++)
        {
            // Two bowls stand 15 apart on the shelf; the third is back at x and 9 higher, on their
            // rims, which lie 8 up.
            double at = x - 7.5 + (i < 2 ? i * 15 : 7.5), y = SHELF - (i < 2 ? 0 : 9);
            layer(canvas, front =>
            {
                front.body(Shape.blob(at - 7, y - 8, at + 7, y - 8, at + 4, y, at - 4, y), Dyes.snow, 3, 0);
                front.glaze(Shape.box(at - 8, y - 6, 16, 1.8), Dyes.azure[2]);
                front.fill(Shape.ellipse(at, y - 8, 6, 1.4), Dyes.snow[1]);
            });
        }
    }

    private static void steamers(Canvas canvas, double x, int place, int step)
    {
        for (var row = 0; row < 2; row++)
        {
            double y = TABLE - row * 8;
            layer(canvas, front =>
            {
                front.body(Shape.box(x - 15, y - 8, 30, 8, 1.5), Palette.bamboo, 3, -0.2);
                front.glaze(Shape.box(x - 15, y - 5, 30, 1.2), Palette.bamboo[1]);
            });
        }

        foreach (var at in new[] { x - 9, x, x + 9 })
        {
            layer(canvas, front =>
            {
                front.body(Shape.blob(at - 5.5, TABLE - 15, at - 4.5, TABLE - 20, at, TABLE - 23, at + 4.5, TABLE - 20, at + 5.5, TABLE - 15), Dyes.snow, 4, 0.4);
                front.glaze(Shape.stroke(1, 1, at, TABLE - 22, at, TABLE - 19), Dyes.snow[1]);
            });
        }

        for (var i = 0; i < 3; i++)
        {
            // The offset of 1.4 keeps the wisps at different heights, and the remainder sends each
            // back down: for i 1, steps 0 to 3 give 1.4, 2.4, 3.4 and 0.4. As rise stays below 4,
            // the opacity stays above 0.15.
            double rise = (step + i * 1.4) % STEPS, at = x - 9 + i * 9;
            canvas.fill(Shape.curve(3.4, 1.8, at, TABLE - 26 - rise * 4, at + 3, TABLE - 30 - rise * 4, at, TABLE - 34 - rise * 4), Palette.WHITE, 0.75 - rise * 0.15);
        }
    }

    private static void necklaces(Canvas canvas, double x, int place, int step)
    {
        layer(canvas, front => front.body(Shape.box(x - 15, 53, 30, 24, 2), Dyes.night, 3, -0.6));
        for (var i = 0; i < 2; i++)
        {
            var at = x - 7 + i * 14;
            // This sum counts 0 to 3 over both sides, so no stone comes twice on a stall.
            var stone = (i + place * 2) switch { 0 => Dyes.scarlet, 1 => Dyes.jade, 2 => Dyes.azure, _ => Dyes.violet };
            canvas.fill(Shape.curve(1.6, 1.6, at - 5, 56, at - 4, 64, at, 68, at + 4, 64, at + 5, 56), Dyes.gold[4]);
            layer(canvas, front => front.body(Shape.circle(at, 70, 3), stone, 2.5, 0.6));
        }

        gleam(canvas, x - 7 + step % 2 * 14, 69, step);
    }

    private static void gems(Canvas canvas, double x, int place, int step)
    {
        layer(canvas, front =>
        {
            front.body(Shape.blob(x - 19, TABLE - 1, x - 17, TABLE - 8, x, TABLE - 7, x + 17, TABLE - 8, x + 19, TABLE - 1), place == 0 ? Dyes.scarlet : Dyes.violet, 4, 0);
            front.glaze(Shape.stroke(1.4, 1.4, x - 18, TABLE - 2, x + 18, TABLE - 2), Dyes.gold[4]);
        });
        Ramp[] stones = place == 0 ? [Dyes.jade, Dyes.gold, Dyes.azure] : [Dyes.scarlet, Dyes.jade, Dyes.amber];
        for (var i = 0; i < 3; i++)
        {
            double at = x - 11 + i * 11, y = TABLE - 9;
            var stone = i;
            layer(canvas, front =>
            {
                front.fill(Shape.polygon(at - 5.5, y - 4, at - 3, y - 8, at + 3, y - 8, at + 5.5, y - 4, at, y + 2), stones[stone][2]);
                front.fill(Shape.polygon(at - 5.5, y - 4, at - 3, y - 8, at, y - 8, at - 1.5, y - 4), stones[stone][4]);
                front.fill(Shape.polygon(at - 5.5, y - 4, at - 1.5, y - 4, at, y + 2), stones[stone][3]);
            });
        }

        // Steps 0 to 3 pick gems 0, 1, 2 and 0 again, so the first one shines twice running as the
        // round closes; step + 1 makes its star large at step 3 and small at step 0.
        gleam(canvas, x - 11 + step % 3 * 11, TABLE - 15, step + 1);
    }

    private static void gleam(Canvas canvas, double x, double y, int step) =>
        canvas.fill(Shape.star(x, y, step % 2 == 0 ? 5 : 3, 1, 4), Palette.WHITE);
}
