/*
 * Sorts pictures by the folder in their path and lays each group out on pages of its own, saved as
 * the group's name and a page number. `write` fills a page in rows from left to right, and
 * `spread` turns each picture into a block of enlarged frames. A page is cut to the height it used
 * when it is saved.
 */
namespace Vardeen.Art.Core;

/// <summary>Pages that show many pictures side by side, enlarged and named, to look at while drawing.</summary>
public static class ContactSheet
{
    private const int PAGE_WIDTH = 1160;
    private const int PAGE_HEIGHT = 1000;
    private const int GAP = 12;
    private const int LABEL = 14;
    private const uint GROUND = 0x777D92;

    public static void write(string folder, (Picture picture, Canvas drawn)[] items)
    {
        Directory.CreateDirectory(folder);
        // Groups can run side by side because each has its own sheet, position and file names.
        Parallel.ForEach(items.GroupBy(item => groupOf(item.picture.path)), group =>
        {
            int page = 0, x = GAP, y = GAP, row = 0;
            var sheet = blank();
            foreach ((var picture, var drawn) in group)
            {
                var view = spread(picture, drawn);
                // Names are drawn at twice their size, so a long one can need more room than its
                // picture.
                var width = Math.Max(view.width, Letters.width(nameOf(picture.path)) * 2);
                if (x + width > PAGE_WIDTH - GAP)
                {
                    x = GAP;
                    y += row + GAP;
                    row = 0;
                }

                // A picture too tall for the rest of the page starts a new one, but not when it is
                // in the first row, where a fresh page would offer no more room.
                if (y + view.height + LABEL > PAGE_HEIGHT && y > GAP)
                {
                    save(folder, group.Key, page++, sheet, y);
                    sheet = blank();
                    (x, y, row) = (GAP, GAP, 0);
                }

                var label = new Canvas(Letters.width(nameOf(picture.path)), Letters.HEIGHT);
                Letters.draw(label, 0, 0, nameOf(picture.path), Palette.WHITE);
                sheet.draw(label.enlarged(2), x, y);
                sheet.draw(view, x, y + LABEL);
                x += width + GAP;
                row = Math.Max(row, view.height + LABEL);
            }

            save(folder, group.Key, page, sheet, y + row + GAP);
        });
    }

    /// <summary>Frames side by side, enlarged as far as the page allows, up to four times.</summary>
    private static Canvas spread(Picture picture, Canvas drawn)
    {
        int width = drawn.width / picture.columns, height = drawn.height / picture.rows;
        // A frame 150 pixels wide starts at 400 / 150 = 2 times, one of 64 at the limit of 4, and
        // one of 500 at 1.
        int times = Math.Clamp(400 / width, 1, 4), columns, rows;
        while (true)
        {
            columns = Math.Clamp((PAGE_WIDTH - 2 * GAP) / (width * times + 2), 1, picture.frames);
            // Rounds up, so 7 frames in 3 columns take 3 rows.
            rows = (picture.frames + columns - 1) / columns;
            var fits = width * times <= PAGE_WIDTH - 2 * GAP && rows * (height * times + 2) <= PAGE_HEIGHT - 2 * GAP - LABEL;
            // Single size is accepted even if it does not fit, which ends the loop.
            if (fits || times == 1)
            {
                break;
            }

            times--;
        }

        // Each frame brings a gap of two pixels, and the one after the last column and row is
        // taken off again.
        var view = new Canvas(columns * (width * times + 2) - 2, rows * (height * times + 2) - 2);
        for (var i = 0; i < picture.frames; i++)
        {
            int x = i % columns * (width * times + 2), y = i / columns * (height * times + 2);
            view.rect(x, y, width * times, height * times, Palette.stone[1]);
            view.draw(picture.cell(drawn, i).enlarged(times), x, y);
        }

        return view;
    }

    private static Canvas blank()
    {
        var sheet = new Canvas(PAGE_WIDTH, PAGE_HEIGHT);
        sheet.rect(0, 0, PAGE_WIDTH, PAGE_HEIGHT, GROUND);
        return sheet;
    }

    private static void save(string folder, string group, int page, Canvas sheet, int used) =>
        File.WriteAllBytes(Path.Combine(folder, $"{group}-{page}.png"), Png.encode(sheet.crop(0, 0, PAGE_WIDTH, used)));

    /// <summary>
    /// "/interface/icons/a" gives "interface-icons"; "/logo", whose only slash comes first, gives
    /// "top".
    /// </summary>
    private static string groupOf(string path) => path.LastIndexOf('/') > 0 ? path[..path.LastIndexOf('/')].TrimStart('/').Replace('/', '-') : "top";

    private static string nameOf(string path) => path[(path.LastIndexOf('/') + 1)..].ToUpperInvariant();
}
