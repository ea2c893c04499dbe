/*
 * Registers the fillings, troughs, labels and panel pieces of the status display. Both liquid and
 * trough take their size from the canvas they are given. A trough keeps a border of two pixels, so
 * a filling of 120 by 14 sits exactly inside one of 124 by 18.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Interface;

/// <summary>Health and mana bars, and the panel that carries the player's.</summary>
public static class Bars
{
    public static void add(Gallery gallery)
    {
        gallery.add("/interface/color_hp_mp", 60, 7, 2, (canvas, row) => liquid(canvas, row == 0 ? Palette.red : Palette.water));
        gallery.add("/interface/color_hp_mpback", 62, 9, 2, (canvas, _) => trough(canvas));
        gallery.add("/interface/imghpsmall", 51, 7, canvas =>
        {
            // Since liquid covers its whole canvas, the filling gets a smaller one and is set in
            // by the trough's border.
            var fill = new Canvas(98, 10);
            liquid(fill, Palette.red);
            canvas.draw(fill, 2, 2);
        });
        gallery.add("/interface/imghpsmall_back", 51, 7, trough);
        gallery.add("/interface/hp_mp", 16, 21, canvas =>
        {
            label(canvas, 0, ["#..#.###.", "#..#.#..#", "####.###.", "#..#.#...", "#..#.#..."], Palette.red);
            label(canvas, 24, ["#...#.###.", "##.##.#..#", "#.#.#.###.", "#...#.#...", "#...#.#..."], Palette.water);
        });
        gallery.add("/interface/infochar", 16, 42, 3, (canvas, piece) =>
        {
            // The panel is painted whole for each piece and then cut at 0, 32 or 64, so the pieces
            // join exactly.
            var panel = new Canvas(96, 84);
            panel.fill(Shape.box(0, 0, 96, 84, 9), Palette.wood[0]);
            panel.fill(Shape.box(1, 1, 94, 82, 8), Palette.brass[1]);
            panel.fill(Shape.box(1, 1, 94, 80, 8), Palette.brass[3]);
            panel.fill(Shape.box(3, 3, 90, 78, 6), Palette.wood[0]);
            panel.fill(Shape.box(4, 4, 88, 76, 5), Palette.wood[1]);
            canvas.draw(panel.crop(piece * 32, 0, 32, 84), 0, 0);
        });
    }

    private static void liquid(Canvas canvas, Ramp ramp)
    {
        // One shade for each row of pixels. A height other than 14 must not exceed 10, or the
        // second list runs out.
        int[] shades = canvas.height == 14 ? [2, 3, 4, 3, 3, 2, 2, 2, 2, 2, 2, 1, 1, 1] : [2, 3, 4, 3, 2, 2, 2, 1, 1, 1];
        for (var y = 0; y < canvas.height; y++)
        {
            canvas.rect(0, y, canvas.width, 1, ramp[shades[y]]);
        }
    }

    private static void trough(Canvas canvas)
    {
        canvas.fill(Shape.box(0, 0, canvas.width, canvas.height, 2), Palette.wood[0]);
        canvas.rect(2, 2, canvas.width - 4, canvas.height - 4, Palette.stone[0]);
        canvas.rect(2, canvas.height - 4, canvas.width - 4, 2, Palette.stone[1]);
    }

    private static void label(Canvas canvas, int y, string[] letters, Ramp ramp)
    {
        Trim.plate(canvas, Shape.box(0, y, 32, 18, 4), ramp[1], ramp[1], ramp[2]);
        var text = new Canvas(letters[0].Length, letters.Length);
        text.pattern(0, 0, letters, ('#', Palette.WHITE));
        // Doubled text is twice its column count wide, so taking the count from 16 centres it: 9
        // columns run from 7 to 25.
        canvas.draw(text.enlarged(2), 16 - letters[0].Length, y + 4);
    }
}
