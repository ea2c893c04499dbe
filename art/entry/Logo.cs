/*
 * Registers one drawing of the logo under two names and paints it around x = 200. The lotus goes
 * down first, the eaves over it and the lettering last. The face of the letters is coloured pixel
 * by pixel by gold, which reads the letter shape itself.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Entry;

/// <summary>The game's name in carved gold, on a lotus between two curved eaves.</summary>
public static class Logo
{
    public static void add(Gallery gallery)
    {
        gallery.add("/interface/logo", 200, 80, draw);
        gallery.add("/interface/logoe", 200, 80, draw);
    }

    private static void draw(Canvas canvas)
    {
        canvas.layer(lotus, Palette.PLUM);
        canvas.layer(eaves, Palette.PLUM);

        const double gap = 2;
        // Half of the width, scaled by 66 / 100, is taken off the centre, so the word stays
        // centred if the height changes.
        double height = 66, scale = height / 100, left = 200 - Lettering.width("VARDEEN", gap) * scale / 2;
        var text = Lettering.line("VARDEEN", left, 60, height, gap);
        // Each grown copy is smaller than the one before, which leaves a band of every colour
        // around the letters.
        canvas.fill(text.grow(5.5).move(0, 3), Palette.PLUM);
        canvas.fill(text.grow(5), Palette.PLUM);
        canvas.fill(text.grow(3.6), Palette.red[1]);
        canvas.fill(text.grow(2), Palette.RIM_DEEP);
        canvas.paint(text, (x, y) => gold(text, x, y, (y - 60) / height));
    }

    /// <summary>A chiselled face: bright above the middle, deep below it, with a lit edge to the top left.</summary>
    private static uint gold(Shape text, int x, int y, double down)
    {
        double px = x + 0.5, py = y + 0.5, gx = text.at(px + 1, py) - text.at(px - 1, py), gy = text.at(px, py + 1) - text.at(px, py - 1);
        // The distance is negative inside the shape, so its slope points outwards. With gx = 0 and
        // gy = -2, a top edge, lit is 0.9 and the rim turns white; a bottom edge gives -0.9 and
        // brass.
        double lit = -(gx * 0.6 + gy * 0.9) / 2, depth = -text.at(px, py);
        if (depth < 2)
        {
            return lit > 0.2 ? Palette.WHITE : lit < -0.2 ? Palette.brass[1] : Palette.RIM_GOLD;
        }

        return down < 0.3 ? Palette.RIM_PALE : down < 0.56 ? Palette.RIM_GOLD : down < 0.62 ? Palette.RIM_PALE : down < 0.85 ? Palette.fire[3] : Palette.brass[2];
    }

    private static void lotus(Canvas canvas)
    {
        // Outer petals come first, so that each inner one overlaps them and the middle petal lies
        // on top.
        foreach (var side in new[] { -1.0, 1.0 })
        {
            canvas.layer(petal => petal.body(Shape.blob(200, 92, 200 + side * 84, 38, 200 + side * 70, 78), Palette.lotus, 10, -0.4), Palette.PLUM);
            canvas.layer(petal => petal.body(Shape.blob(200, 92, 200 + side * 22, 50, 200 + side * 60, 18, 200 + side * 54, 62), Palette.lotus, 10), Palette.PLUM);
            canvas.layer(petal => petal.body(Shape.blob(200, 92, 200 + side * 4, 40, 200 + side * 31, 6, 200 + side * 35, 52), Palette.lotus, 10, 0.2), Palette.PLUM);
        }

        canvas.layer(petal => petal.body(Shape.blob(200, 2, 218, 40, 200, 84, 182, 40), Palette.lotus, 11, 0.5), Palette.PLUM);
    }

    private static void eaves(Canvas canvas)
    {
        foreach (var side in new[] { -1.0, 1.0 })
        {
            double at(double x) => 200 + side * x;
            canvas.body(Shape.curve(11, 4, at(30), 141, at(110), 146, at(165), 141, at(189), 124, at(186), 112, at(178), 117), Palette.brass, 5);
            canvas.body(Shape.curve(6, 3, at(120), 140, at(146), 128, at(156), 136), Palette.brass, 3);
        }

        canvas.body(Shape.circle(200, 141, 11), Palette.brass, 5);
        canvas.body(Shape.circle(200, 141, 6), Palette.jade, 4);
    }
}
