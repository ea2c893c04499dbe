/*
 * Paints temple and yard pieces in stone and metal, among them a lantern, an urn, an inscribed
 * slab, a lion, a fire bowl and a table. Each painter builds its piece from overlapping shapes,
 * and what is painted later hides the joins and loose ends of what came before. Moving a shape
 * therefore often means checking the one that covers it. The table borrows the jar painter of the
 * market goods.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.World;

// Stone and bronze about temples and yards.
public static partial class Props
{
    public static Decoration stoneLantern() => new("stone lantern", 28, 44, 1, 1, canvas =>
    {
        Foliage.shadow(canvas, 30, 85, 20);
        Joinery.plinth(canvas, 14, 76, 28, 8);
        canvas.rect(22, 48, 12, 28, Palette.limestone[0]);
        canvas.rect(23, 48, 10, 28, Palette.limestone[3]);
        canvas.rect(23, 48, 3, 28, Palette.limestone[5]);
        canvas.rect(13, 42, 30, 7, Palette.limestone[0]);
        canvas.rect(14, 43, 28, 5, Palette.limestone[4]);
        canvas.rect(17, 26, 22, 16, Palette.limestone[0]);
        canvas.rect(18, 26, 20, 16, Palette.limestone[3]);
        canvas.rect(22, 29, 12, 11, Palette.fire[3]);
        canvas.rect(24, 31, 8, 8, Palette.fire[4]);
        // A bar over the light, which parts the window in two; it has to follow both fire-coloured
        // panes.
        canvas.rect(27, 29, 1, 11, Palette.limestone[1]);
        var roof = Shape.polygon(4, 26, 10, 24, 22, 12, 34, 12, 46, 24, 52, 26, 50, 29, 6, 29);
        canvas.fill(roof.grow(1), Palette.limestone[0]);
        canvas.body(roof, Palette.limestone, 7, 0.4);
        canvas.fill(Shape.circle(28, 8, 5), Palette.limestone[0]);
        canvas.body(Shape.circle(28, 8, 4), Palette.limestone, 3, 0.5);
        // The glow comes last, centred on the window, so that it also falls on the stone around
        // it.
        canvas.glow(28, 35, 15, 13, Palette.fire[4], 0.3, 3);
    });

    public static Decoration incense() => new("incense urn", 40, 52, 1, 1, canvas =>
    {
        Foliage.shadow(canvas, 42, 101, 30);
        for (var i = 0; i < 6; i++)
        {
            // Puffs widen, fade and sway as they rise: the last, i = 5, is at row 7 with radius 7
            // and opacity 0.2, against 3 and 0.45 for the first.
            canvas.fill(Shape.circle(40 + 5 * Math.Sin(i * 1.3), 42 - i * 7, 3 + i * 0.8), Palette.stone[4], 0.45 - i * 0.05);
        }

        for (var i = 0; i < 5; i++)
        {
            // Every second stick stands 3 lower. Their ends at 66 and 69 are hidden later by the
            // ash, which spans rows 62.5 to 69.5 at its middle.
            canvas.rect(32 + i * 4, 44 + i % 2 * 3, 1, 22, Palette.red[2]);
            canvas.rect(32 + i * 4, 43 + i % 2 * 3, 1, 2, Palette.fire[4]);
        }

        foreach (var x in new[] { 22, 40, 58 })
        {
            // Legs splay away from the centre at 40: the one at 22 ends at 22 - 18 / 6 = 19, the
            // one at 58 at 61. The bowl then covers their tops.
            canvas.fill(Shape.stroke(7, 5, x, 84, x + (x - 40) / 6.0, 99).grow(1), Palette.bamboo[0]);
            canvas.fill(Shape.stroke(7, 5, x, 84, x + (x - 40) / 6.0, 99), Palette.bamboo[x < 50 ? 2 : 1]);
        }

        var bowl = Shape.blob(14, 66, 14, 82, 28, 92, 52, 92, 66, 82, 66, 66);
        canvas.fill(bowl.grow(1), Palette.bamboo[0]);
        canvas.body(bowl, Palette.bamboo, 8, -0.2);
        canvas.fill(Shape.ellipse(40, 66, 28, 6), Palette.bamboo[0]);
        canvas.fill(Shape.ellipse(40, 65, 27, 5), Palette.bamboo[3]);
        canvas.fill(Shape.ellipse(40, 66, 22, 3.5), Palette.stone[2]);
    });

    /// <summary>An inscribed stone on a tortoise's back.</summary>
    public static Decoration stele() => new("tortoise stele", 52, 72, 2, 1, canvas =>
    {
        Foliage.shadow(canvas, 56, 140, 46);
        var stone = Shape.blob(26, 112, 26, 40, 32, 14, 52, 6, 72, 14, 78, 40, 78, 112);
        canvas.fill(stone.grow(1), Palette.limestone[0]);
        canvas.body(stone, Palette.limestone, 6, 0.3);
        canvas.fill(Shape.circle(52, 24, 9), Palette.limestone[1]);
        canvas.fill(Shape.circle(52, 24, 7), Palette.limestone[4]);
        for (var i = 0; i < 20; i++)
        {
            // Four columns by five rows of marks: i = 7 is column 3, row 1, at (63, 53). The two
            // patterns alternate by threes against rows of four, so the same mark does not line up
            // down a column.
            canvas.pattern(36 + i % 4 * 9, 42 + i / 4 * 11, i % 3 == 0 ? ["aaaa", ".aa.", "aaaa", ".a.a"] : ["a.aa", "aaa.", ".a.a", "aaaa"], ('a', Palette.limestone[1]));
        }

        canvas.fill(Shape.circle(92, 120, 10), Palette.limestone[0]);
        canvas.body(Shape.circle(92, 120, 9), Palette.limestone, 5, 0.2);
        canvas.rect(94, 117, 2, 2, Palette.limestone[0]);
        // The shell is painted over the slab's foot at 112 and the inner side of the head, so both
        // seem to come out of it.
        var shell = Shape.blob(8, 136, 14, 114, 52, 104, 88, 114, 92, 136);
        canvas.fill(shell.grow(1), Palette.limestone[0]);
        canvas.body(shell, Palette.limestone, 9);
        foreach (var x in new[] { 28, 48, 68 })
        {
            canvas.fill(Shape.ring(x, 123, 7, 1.6).within(shell), Palette.limestone[1]);
        }
    });

    public static Decoration lion() => new("stone lion", 40, 52, 1, 1, canvas =>
    {
        Foliage.shadow(canvas, 42, 101, 32);
        Joinery.plinth(canvas, 10, 84, 60, 15);
        var ramp = Palette.limestone;
        // Rims and fills one part at a time, so a later part's rim is drawn over earlier parts and
        // limbs stay distinct. The calls below must therefore run from back to front.
        void part(Shape shape, double depth, double tone)
        {
            canvas.fill(shape.grow(1), ramp[0]);
            canvas.body(shape, ramp, depth, tone);
        }

        part(Shape.curve(8, 5, 60, 78, 70, 60, 62, 46), 3, 0);
        part(Shape.ellipse(44, 66, 20, 18), 8, 0);
        part(Shape.stroke(11, 10, 30, 60, 28, 82), 4, 0.4);
        part(Shape.stroke(11, 10, 46, 62, 47, 82), 4, 0.1);
        for (var i = 0; i < 9; i++)
        {
            // Nine tufts at steps of 0.7 radians cover 6.3, just over a full turn, so the mane
            // closes evenly. The face follows and hides their inner halves.
            part(Shape.circle(34 + Math.Cos(i * 0.7 + 0.3) * 17, 32 + Math.Sin(i * 0.7 + 0.3) * 15, 7), 4, 0);
        }

        part(Shape.ellipse(32, 33, 14, 13), 6, 0.4);
        part(Shape.ellipse(29, 40, 9, 6), 3, 0.5);
        canvas.rect(23, 29, 4, 3, ramp[0]);
        canvas.rect(34, 29, 4, 3, ramp[0]);
        canvas.rect(26, 36, 6, 3, ramp[0]);
        canvas.rect(23, 43, 13, 2, ramp[0]);
        canvas.fill(Shape.circle(22, 79, 7), Palette.bamboo[0]);
        canvas.body(Shape.circle(22, 79, 6), Palette.bamboo, 4);
    });

    public static Decoration brazier() => new("brazier", 32, 56, 1, 1, canvas =>
    {
        Foliage.shadow(canvas, 34, 109, 22);
        // The middle leg is listed last, so it lies over the other two where they meet at (32,
        // 62).
        foreach (var x in new[] { -12, 12, 0 })
        {
            canvas.fill(Shape.stroke(4, 4, 32, 62, 32 + x, 106).grow(1), Palette.stone[0]);
            canvas.fill(Shape.stroke(4, 4, 32, 62, 32 + x, 106), Palette.stone[x > 0 ? 1 : 2]);
        }

        canvas.glow(32, 34, 30, 32, Palette.fire[3], 0.4, 4);
        var flame = Shape.blob(16, 50, 18, 32, 25, 22, 28, 6, 38, 20, 42, 16, 48, 36, 47, 52, 32, 58);
        canvas.fill(flame, Palette.fire[2]);
        // Shrinks the flame towards (32, 54), below the bowl's edge at 50, so the inner flames
        // stay rooted there while their tips drop from 6 to about 19 and 33.
        canvas.fill(flame.scale(0.72, 32, 54), Palette.fire[3]);
        canvas.fill(flame.scale(0.44, 32, 54), Palette.fire[4]);
        // Follows the flames to hide their base, which reaches row 58.
        var bowl = Shape.polygon(10, 50, 54, 50, 46, 66, 18, 66);
        canvas.fill(bowl.grow(1), Palette.stone[0]);
        canvas.body(bowl, Palette.stone, 6, -0.6);
        canvas.rect(9, 49, 46, 3, Palette.stone[3]);
    });

    public static Decoration table() => new("stone table", 60, 36, 2, 1, canvas =>
    {
        Foliage.shadow(canvas, 62, 70, 54);
        foreach (var x in new[] { 16, 104 })
        {
            Joinery.plinth(canvas, x - 9, 48, 18, 18);
            canvas.fill(Shape.ellipse(x, 48, 11, 5), Palette.limestone[0]);
            canvas.fill(Shape.ellipse(x, 47, 10, 4), Palette.limestone[5]);
        }

        Joinery.plinth(canvas, 50, 36, 20, 30);
        canvas.fill(Shape.ellipse(60, 32, 32, 13), Palette.limestone[0]);
        // This ellipse lies 3 below the next one, so what remains visible of it reads as the
        // slab's thickness.
        canvas.fill(Shape.ellipse(60, 31, 31, 11), Palette.limestone[2]);
        canvas.fill(Shape.ellipse(60, 28, 31, 11), Palette.limestone[5]);
        canvas.fill(Shape.ellipse(60, 28, 28, 9), Palette.limestone[4]);
        jar(canvas, 54, 30, 7, 13, Palette.pond);
        foreach (var x in new[] { 70, 79 })
        {
            canvas.fill(Shape.ellipse(x, 27, 4, 3), Palette.pond[0]);
            canvas.fill(Shape.ellipse(x, 26, 3, 2), Palette.WHITE);
        }
    });
}
