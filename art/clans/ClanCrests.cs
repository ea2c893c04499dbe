/*
 * Writes one numbered PNG for each row of a table that pairs an outline and a field colour with a
 * sign. For each row, `serve` draws the frames on canvases of their own and stacks them into a
 * strip. The signs are either shared symbols or the private methods at the end, which draw in
 * coordinates of their own and are placed on the shield by `Symbols.stamp`.
 */
using Vardeen.Art.Core;
using Vardeen.Art.Interface;

namespace Vardeen.Art.Clans;

/// <summary>Crests of clans, which only a server has: a shield with a sign, in three frames of a passing gleam.</summary>
public static class ClanCrests
{
    private const int SIDE = 18 * Gallery.SCALE, FRAMES = 3;

    /// <summary>What a server adds to the number of a crest to tell it from other pictures.</summary>
    private const int FIRST = 7000;

    private static readonly Shape plate = Shape.polygon(4, 3, 18, 6, 32, 3, 31, 21, 18, 33, 5, 21);
    private static readonly Shape disc = Shape.circle(18, 18, 15.6);
    private static readonly Shape diamond = Shape.polygon(18, 1.5, 34.5, 18, 18, 34.5, 1.5, 18);
    private static readonly Shape banner = Shape.polygon(4, 3, 32, 3, 32, 33, 18, 27, 4, 33);
    private static readonly Shape comb = Shape.polygon(10, 2.5, 26, 2.5, 34, 18, 26, 33.5, 10, 33.5, 2, 18);

    /// <summary>
    /// The place in this table makes the file's number: the first row becomes 7000.png and the
    /// sixth 7005.png. Inserting or moving a row therefore renumbers the crests after it, while one
    /// added at the end leaves the others alone.
    /// </summary>
    private static readonly (Shape outline, Ramp field, Action<Canvas> sign)[] crests =
    [
        (plate, Palette.red, Symbols.swords),
        (plate, Palette.water, sun),
        (plate, Palette.jade, Symbols.scroll),
        (plate, Palette.purple, Symbols.lotus),
        (disc, Palette.red, dragon),
        (comb, Palette.leaf, Symbols.paw),
        (banner, Palette.water, Symbols.lightning),
        (diamond, Palette.dusk, Symbols.snow),
        (disc, Palette.stone, Symbols.flame),
        (banner, Palette.purple, moon),
        (comb, Palette.fire, Symbols.horse),
        (diamond, Palette.lotus, crown),
    ];

    public static void serve(string folder)
    {
        for (var i = 0; i < crests.Length; i++)
        {
            (var outline, var field, var sign) = crests[i];
            Canvas[] frames = [.. Enumerable.Range(0, FRAMES).Select(frame => draw(outline, field, sign, frame))];
            Gallery.write(Path.Combine(folder, $"{FIRST + i}.png"), Png.encode(Canvas.strip(frames)));
        }
    }

    private static Canvas draw(Shape shield, Ramp ramp, Action<Canvas> sign, int frame)
    {
        var canvas = new Canvas(SIDE, SIDE);
        canvas.body(shield, Palette.brass, 4);
        // The field is the same shape drawn in by three pixels, so the brass below stays visible
        // as a rim.
        canvas.body(shield.grow(-3), ramp, 5);
        Symbols.stamp(canvas, sign, 9, 7, 18);
        // The gleam starts at 8, 17 and 26 in the three frames. It slants: in the first it covers
        // 8 to 12 at the top edge and 0 to 4 at row 36.
        double x = 8 + frame * 9;
        canvas.glaze(Shape.polygon(x, 0, x + 4, 0, x - 4, 36, x - 8, 36).within(shield), Palette.WHITE, 0.35);
        // The outline comes after the gleam, which would otherwise lighten it too.
        canvas.outline(Palette.PLUM);
        // The gleam mixes white into the colours below, so only now are the pixels brought back to
        // the palette.
        canvas.settle();
        return canvas;
    }

    private static void sun(Canvas canvas) => canvas.body(Shape.star(16, 16, 15, 8, 8), Palette.brass, 5, 0.5);

    private static void moon(Canvas canvas)
    {
        canvas.body(Shape.circle(15, 16, 13).minus(Shape.circle(21, 12, 11)), Palette.brass, 4, 0.6);
        // The star fits into the bite of the crescent: its points reach 3 + 6.5 = 9.5 from the
        // middle of the circle taken away, whose radius is 11.
        canvas.body(Shape.star(24, 12, 6.5, 2.6, 5), Palette.brass, 2, 1);
    }

    private static void crown(Canvas canvas)
    {
        canvas.body(Shape.polygon(2, 8, 9, 15, 16, 3, 23, 15, 30, 8, 27, 27, 5, 27), Palette.brass, 4, 0.4);
        canvas.body(Shape.circle(16, 20, 3.6), Palette.red, 3, 0.4);
    }

    /// <summary>Coiled, its head raised over the coil.</summary>
    private static void dragon(Canvas canvas)
    {
        canvas.body(Shape.curve(4, 8, 28, 27, 18, 30, 6, 26, 6, 17, 16, 17, 25, 15, 23, 7, 14, 7), Palette.brass, 3.5, 0.4);
        // Drawn after the coil, so that the head covers it where they meet.
        canvas.body(Shape.polygon(15, 2.5, 20, 3, 29, 0, 24, 6, 22, 12, 12, 13, 4, 10.5, 8, 5.5), Palette.brass, 3, 0.8);
        canvas.fill(Shape.circle(14, 7, 1.6), Palette.PLUM);
    }
}
