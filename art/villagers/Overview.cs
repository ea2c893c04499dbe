/*
 * Lays finished pictures out in rows on a meadow-coloured page and writes each page as a PNG.
 * write makes one page of figures and one of portraits through save, which places everything first
 * because the page's height is known only then.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Villagers;

/// <summary>Pages to look at while drawing: all villagers side by side on grass, and their portraits.</summary>
public static class Overview
{
    private const int GAP = 10, WIDTH = 1320;

    public static void write(string folder, IReadOnlyList<Canvas[]> figures, IReadOnlyList<Canvas> portraits)
    {
        // Index 2 needs at least three canvases for each figure.
        save(folder, "villagers", figures.Select(steps => steps[2]), 3);
        save(folder, "villagers-portraits", portraits, 1);
    }

    private static void save(string folder, string name, IEnumerable<Canvas> pictures, int times)
    {
        var placed = new List<(Canvas picture, int x, int y)>();
        int x = GAP, y = GAP, row = 0;
        foreach (var picture in pictures)
        {
            // WIDTH includes both margins, so a scaled picture may be at most 1300 wide. With
            // pictures 300 wide, four fit, ending at 1240, and the fifth starts a new row below
            // the tallest of them.
            if (x + picture.width * times + GAP > WIDTH)
            {
                (x, y, row) = (GAP, y + row + GAP, 0);
            }

            placed.Add((picture, x, y));
            x += picture.width * times + GAP;
            row = Math.Max(row, picture.height * times);
        }

        var page = new Canvas(WIDTH, y + row + GAP);
        page.rect(0, 0, page.width, page.height, Palette.meadow[2]);
        foreach ((var picture, var left, var top) in placed)
        {
            page.draw(times == 1 ? picture : picture.enlarged(times), left, top);
        }

        // The folder must already exist, and a file of the same name is overwritten.
        File.WriteAllBytes(Path.Combine(folder, name + ".png"), Png.encode(page));
    }
}
