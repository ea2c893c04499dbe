/*
 * Puts separate sprite sheets together into whole characters and writes them as PNG pages for
 * inspection. Both page writers lay out a grid and call compose, which stacks weapon, wings, mount
 * and body parts in an order that depends on facing and frame. The helpers below it decode the
 * byte tables of the sheets into a cut-out and an offset, and everything ends in draw. Facing 1 is
 * the view from behind, and facing 3 reuses the drawings of facing 2, mirrored, for body parts and
 * horses.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.People;

/// <summary>Whole characters put together as the game does it, to look at while drawing.</summary>
public static class Lineup
{
    private const int FACINGS = 4, FRAMES = 6, CELL_X = 64, CELL_Y = 56;

    /// <summary>What a character in the picture wears, from the ground up.</summary>
    public sealed record Figure(Sheet? legs, Sheet body, Sheet head, Sheet hair, Sheet eyes, Sheet? hat, Sheet? weapon, Sheet? swing, bool isGunner)
    {
        public Sheet? wings { get; init; }
    }

    public static void write(string file, IReadOnlyList<Figure> figures)
    {
        int wide = CELL_X * Gallery.SCALE, high = CELL_Y * Gallery.SCALE;
        var page = new Canvas(FRAMES * FACINGS * wide / 2, figures.Count * high * 2);
        page.rect(0, 0, page.width, page.height, Palette.meadow[2]);
        for (var i = 0; i < figures.Count; i++)
        {
            for (var cell = 0; cell < FACINGS * FRAMES; cell++)
            {
                int facing = cell / FRAMES, frame = cell % FRAMES;
                // A figure takes two rows of twelve cells: the remainder of facing by 2 picks the
                // half and the quotient the row. The point (x, y) is where the feet stand, 14
                // pixels above the bottom of the cell.
                int x = (frame + facing % 2 * FRAMES) * wide + wide / 2, y = (2 * i + facing / 2 + 1) * high - 14;
                page.glow(x + 2, y + 4, 26, 10, Palette.PLUM, 0.45, 2);
                compose(page, figures[i], facing, frame, x, y);
            }
        }

        File.WriteAllBytes(file, Png.encode(page));
    }

    /// <summary>The same character on every horse, standing and running.</summary>
    public static void writeRiders(string file, Figure rider, IReadOnlyList<Canvas> horses, Saddle saddle)
    {
        const int steps = 5, wide = CELL_X * Gallery.SCALE, high = 68 * Gallery.SCALE;
        var page = new Canvas(wide * 2 * steps, high * 2 * horses.Count);
        page.rect(0, 0, page.width, page.height, Palette.meadow[2]);
        for (var i = 0; i < horses.Count * FACINGS * steps; i++)
        {
            // One counter is split into three: i = 27 gives step 2, facing 1 and horse 1.
            int step = i % steps, facing = i / steps % FACINGS, horse = i / steps / FACINGS;
            int x = (step + facing % 2 * steps) * wide + wide / 2, y = (horse * 2 + facing / 2 + 1) * high - 14;
            (var cell, var lift, var isInFront) = saddle.seat(facing, step);
            (var dx, var dy) = saddle.offset(facing, step);
            Canvas sheet = horses[horse], picture = sheet.crop(cell / 5 * sheet.width / 3, cell % 5 * sheet.height / 5, sheet.width / 3, sheet.height / 5);
            // The horse is centred on x with its lower edge at y, shifted by the saddle's offset.
            void mount() => page.draw(facing == 3 ? picture.mirrored() : picture, x + dx * Gallery.SCALE - picture.width / 2, y + dy * Gallery.SCALE - picture.height);
            page.glow(x + 2, y + 4, 26, 10, Palette.PLUM, 0.45, 2);
            // The rider loses the legs and is raised by the lift. Steps 0 and 1 use the standing
            // frames and all running steps hold frame 3. A horse that belongs behind is handed to
            // compose, which has to draw it between the wings and the body.
            compose(page, rider with { legs = null }, facing, step < 2 ? step : 3, x, y - lift * Gallery.SCALE, isInFront ? null : mount);
            if (isInFront)
            {
                mount();
            }
        }

        File.WriteAllBytes(file, Png.encode(page));
    }

    /// <summary>A character standing at a point of the page; `isLate` shows the end of a blow instead of its middle.</summary>
    public static void compose(Canvas page, Figure figure, int facing, int frame, int x, int y, Action? mount = null, bool isLate = false)
    {
        // Frames 4 and 5 are the blow. The weapon lies behind the body except in the view from
        // behind and in one frame of the blow, which is 4 for a gunner and 5 for others.
        bool isBlow = frame >= 4, isBehind = facing != 1 && frame != (figure.isGunner ? 4 : 5);
        void hold()
        {
            if (isBlow && figure.swing != null)
            {
                // Each facing has eight records of six bytes in the swing sheet. A late blow at
                // facing 2 reads from (2 * 8 + 7) * 6 = 138. Gunners ignore isLate, and without a
                // swing sheet a blow shows no weapon at all.
                var step = figure.isGunner ? (frame == 5 ? 4 : 5) : (frame == 4 ? 4 : isLate ? 7 : 6);
                piece(page, figure.swing, (facing * 8 + step) * 6, x, y);
            }
            else if (!isBlow && figure.weapon is { } weapon)
            {
                // Eight bytes per facing: three signed offset pairs, then left edge and width.
                // Frames 2 and 3 share the last pair.
                int at = facing * 8, place = at + Math.Min(frame, 2) * 2;
                draw(page, weapon.picture, weapon.data[at + 6], 0, weapon.data[at + 7], weapon.picture.height / Gallery.SCALE,
                    (sbyte)weapon.data[place], (sbyte)weapon.data[place + 1], x, y, false);
            }
        }

        if (isBehind)
        {
            hold();
        }

        void beat()
        {
            if (figure.wings != null)
            {
                part(page, figure.wings, 2, facing, frame, x, y);
            }
        }

        if (facing != 1)
        {
            beat();
        }

        mount?.Invoke();
        if (figure.legs != null)
        {
            part(page, figure.legs, 5, facing, frame, x, y);
        }

        part(page, figure.body, 5, facing, frame, x, y);
        part(page, figure.head, 1, facing, frame, x, y);
        part(page, figure.hair, 1, facing, frame, x, y);
        if (facing != 1)
        {
            part(page, figure.eyes, 1, facing, frame, x, y);
        }

        if (figure.hat != null)
        {
            part(page, figure.hat, 1, facing, frame, x, y);
        }

        // From behind the wings cover body, hair and hat, and only the weapon comes after them.
        if (facing == 1)
        {
            beat();
        }

        if (!isBehind)
        {
            hold();
        }
    }

    /// <summary>Only the trace of a blow, for when something has come to lie over it.</summary>
    public static void streak(Canvas page, Figure figure, int facing, bool isLate, int x, int y) => piece(page, figure.swing!, (facing * 8 + (isLate ? 7 : 6)) * 6, x, y);

    private static void part(Canvas page, Sheet sheet, int drawings, int facing, int frame, int x, int y)
    {
        // Sheets with five drawings use the first for frames 0 and 1; others cycle, so wings
        // alternate between two.
        int drawing = drawings == 5 ? Math.Max(0, frame - 1) : frame % drawings, side = Math.Min(facing, 2);
        // Cuts of four bytes for three sides come first, then signed offset pairs per frame. With
        // five drawings, facing 3 and frame 4 give cut 52 and place 92.
        int cut = (side * drawings + drawing) * 4, place = 3 * drawings * 4 + (side * FRAMES + frame) * 2;
        var data = sheet.data;
        int dx = (sbyte)data[place], width = data[cut + 2];
        // Mirroring flips the span too: dx = -8 with width 20 covers -8 to 12 and becomes -12 to
        // 8.
        draw(page, sheet.picture, data[cut], data[cut + 1], width, data[cut + 3], facing == 3 ? -dx - width : dx, (sbyte)data[place + 1], x, y, facing == 3);
    }

    private static void piece(Canvas page, Sheet sheet, int at, int x, int y)
    {
        var data = sheet.data;
        draw(page, sheet.picture, data[at], data[at + 1], data[at + 4], data[at + 5], (sbyte)data[at + 2], (sbyte)data[at + 3], x, y, false);
    }

    private static void draw(Canvas page, Canvas picture, int left, int top, int width, int height, int dx, int dy, int x, int y, bool isMirrored)
    {
        var cut = new Box(left, top, width, height).cut(picture);
        page.draw(isMirrored ? cut.mirrored() : cut, x + dx * Gallery.SCALE, y + dy * Gallery.SCALE);
    }
}
