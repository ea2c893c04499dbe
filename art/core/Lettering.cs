/*
 * Turns text into one joined Shape, or measures how wide it will be. The path runs through line,
 * which takes each capital's outline from shape, scales and moves it into place, and steps on by
 * advance; width adds the same advances without building an outline. Widths and outlines are
 * separate tables, so a new capital needs an entry in both, and a character that a table lacks
 * makes it throw.
 */
namespace Vardeen.Art.Core;

/// <summary>
/// Large carved capitals for titles, as shapes 100 high with the top left at the origin. Stems are waisted and
/// end in flared feet, like strokes cut with a chisel.
/// </summary>
public static class Lettering
{
    private const double STEM = 19;
    private const double THIN = 12;

    /// <summary>
    /// The result belongs to the 100-high drawing, so it needs the factor height / 100 to match
    /// what line draws. The gap after the last letter is taken off again: "IT" gives 30 + 8 + 72 +
    /// 8 - 8 = 110, and an empty text gives -gap.
    /// </summary>
    public static double width(string text, double gap = 8) => text.Sum(letter => advance(letter) + gap) - gap;

    /// <summary>
    /// The gap is counted in the 100-high drawing and shrinks with the letters, while x and y are
    /// final. A text that is empty or all spaces leaves no shape and throws.
    /// </summary>
    public static Shape line(string text, double x, double y, double height, double gap = 8)
    {
        var scale = height / 100;
        Shape? all = null;
        foreach (var letter in text)
        {
            // A space has a width but no outline, so shape would throw for it.
            if (letter != ' ')
            {
                // Scaling works about the origin, so it comes before the move; the other way round
                // would scale x and y too.
                var placed = shape(letter).scale(scale).move(x, y);
                all = all == null ? placed : all.and(placed);
            }

            x += (advance(letter) + gap) * scale;
        }

        return all ?? throw new ArgumentException("nothing to write", nameof(text));
    }

    private static double advance(char letter) => letter switch
    {
        'V' or 'A' => 88,
        'R' or 'D' or 'N' or 'G' or 'O' => 82,
        'I' => 30,
        'C' or 'T' or 'P' => 72,
        'E' or 'F' or 'L' => 66,
        'U' => 80,
        ' ' => 36,
        _ => throw new ArgumentOutOfRangeException(nameof(letter), letter, "this capital has not been drawn"),
    };

    private static Shape shape(char letter) => letter switch
    {
        'V' => stem(16, 0, 46, 100, STEM, false).and(stem(74, 0, 46, 100, THIN, false)),
        'A' => stem(42, 0, 14, 100, THIN, true).and(stem(42, 0, 72, 100, STEM, true)).and(bar(24, 64, 64, 66, 9)),
        'R' => stem(16, 0, 16, 100, STEM, true).and(bowl(16, 4, 66, 54)).and(stem(36, 50, 70, 100, STEM, true)),
        'P' => stem(16, 0, 16, 100, STEM, true).and(bowl(16, 4, 66, 58)),
        'D' => stem(16, 0, 16, 100, STEM, true).and(bowl(14, 4, 76, 96)),
        'E' => stem(16, 0, 16, 100, STEM, true).and(arm(7, 60)).and(arm(50, 50)).and(arm(93, 62)),
        'F' => stem(16, 0, 16, 100, STEM, true).and(arm(7, 60)).and(arm(50, 50)),
        'L' => stem(16, 0, 16, 100, STEM, true).and(arm(93, 62)),
        'U' => stem(16, 0, 16, 70, STEM, false).and(stem(66, 0, 66, 70, THIN, false))
            .and(Shape.ellipse(41, 66, 34, 35).minus(Shape.ellipse(42, 60, 17, 27)).within(Shape.box(0, 64, 90, 50))),
        'N' => stem(14, 0, 14, 100, THIN, true).and(stem(66, 0, 66, 100, THIN, true)).and(stem(14, 3, 66, 97, STEM, false)),
        'I' => stem(15, 0, 15, 100, STEM, true),
        'T' => stem(36, 0, 36, 100, STEM, true).and(bar(6, 7, 66, 7, 13)).and(bar(6, 4, 4, 22, 7)).and(bar(66, 4, 68, 22, 7)),
        'O' => round(),
        'C' => round().minus(Shape.polygon(56, 50, 110, 22, 110, 78)),
        'G' => round().minus(Shape.polygon(50, 46, 110, 18, 110, 50, 60, 52)).and(stem(68, 52, 68, 92, STEM, false)),
        _ => throw new ArgumentOutOfRangeException(nameof(letter), letter, "this capital has not been drawn"),
    };

    /// <summary>
    /// Unequal radii make the sides heavy and the top and bottom light: 40 - 21 = 19, the same as
    /// STEM, and 51 - 39 = 12, the same as THIN.
    /// </summary>
    private static Shape round() => Shape.ellipse(41, 50, 40, 51).minus(Shape.ellipse(41, 50, 21, 39));

    /// <summary>A straight stroke that narrows towards its middle, with a foot at its lower end if wanted.</summary>
    private static Shape stem(double x0, double y0, double x1, double y1, double thick, bool foot)
    {
        // Both halves have the same width where they meet, so the waist shows no step: for a
        // thickness of 19 the widths run 21.85, 16.15, 20.9.
        var stroke = Shape.stroke(thick * 1.15, thick * 0.85, x0, y0 + 6, (x0 + x1) / 2, (y0 + y1) / 2)
            .and(Shape.stroke(thick * 0.85, thick * 1.1, (x0 + x1) / 2, (y0 + y1) / 2, x1, y1 - 5));
        var reach = thick * 0.5 + 7;
        var head = Shape.polygon(x0 - reach, y0, x0 + reach, y0, x0 + thick * 0.4, y0 + 13, x0 - thick * 0.4, y0 + 13);
        var result = stroke.and(head);
        return foot
            ? result.and(Shape.polygon(x1 - reach, y1, x1 + reach, y1, x1 + thick * 0.4, y1 - 13, x1 - thick * 0.4, y1 - 13))
            : result;
    }

    private static Shape bar(double x0, double y0, double x1, double y1, double thick) => Shape.stroke(thick, thick, x0, y0, x1, y1);

    /// <summary>
    /// Starting at x = 16, the middle of the stem in E, F and L, hides the joint inside that stem.
    /// </summary>
    private static Shape arm(double y, double reach) =>
        bar(16, y, reach - 4, y, 12).and(Shape.polygon(reach - 12, y, reach, y - 12, reach + 2, y + 12));

    private static Shape bowl(double left, double top, double right, double bottom)
    {
        double middle = (top + bottom) / 2, half = (bottom - top) / 2;
        var outer = Shape.box(left, top - 2, right - left + 4, bottom - top + 4, half);
        // The hollow begins 20 units left of the bowl, which leaves that side open for the
        // letter's stem to close. For R the right wall runs from x = 48 to 70.
        var inner = Shape.box(left - 20, top + 10, right - left + 2, bottom - top - 20, half - 10);
        return outer.minus(inner).within(Shape.box(left, middle - half - 4, right - left + 10, 2 * half + 8));
    }
}
