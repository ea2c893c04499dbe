/*
 * Builds a map as a grid of tile numbers plus a list of standing decorations, then gives it out as
 * JSON through text or as a picture through draw. The building methods return the sketch so that
 * calls can be chained, and each writes over what earlier ones left. Ground therefore comes first,
 * then cover, raise and put, and strew after those, since it looks for cells that still hold plain
 * ground. Areas are given as tests on tile corners, not on tiles, which is what makes neighbouring
 * tiles agree.
 */
using System.Text.Json;
using Vardeen.Art.Core;

namespace Vardeen.Art.World;

/// <summary>
/// Composes a map from areas: each tells which tile corners a path, water or high ground covers.
/// Tile values follow from the corners.
/// </summary>
public sealed class MapSketch(TileSet set, int width, int height)
{
    private readonly int[,] values = new int[width, height];
    /// <summary>
    /// Templates are kept as positions in Decorations.all, and text writes them out as such.
    /// Reordering that list changes what saved maps show.
    /// </summary>
    private readonly List<(int template, int column, int row)> standing = [];

    public int width { get; } = width;
    public int height { get; } = height;
    public int this[int column, int row] { get => values[column, row]; set => values[column, row] = value; }

    public MapSketch ground(int variants, int seed)
    {
        each((column, row) =>
        {
            var chance = Noise.at(seed, column, row);
            // Three cells in four share the values 1 to 3, and the rest spread over the remaining
            // variants. With 8 variants, chance 0.6 gives 1 + 2 = 3, and chance 0.88 gives 1 + 3 +
            // 2 = 6.
            values[column, row] = 1 + (chance < 0.75 || variants <= 3 ? (int)(chance * 4) % 3 : 3 + (int)((chance - 0.75) * 4 * (variants - 3)));
        });
        return this;
    }

    public MapSketch cover(string kind, Func<int, int, bool> covered)
    {
        each((column, row) =>
        {
            var sum = corners(column, row, covered);
            // A sum of 0 means that no corner is covered, and the cell keeps what it had.
            if (sum > 0)
            {
                values[column, row] = set.value(kind, sum);
            }
        });
        return this;
    }

    public MapSketch raise(Func<int, int, bool> covered)
    {
        each((column, row) =>
        {
            // The row above is needed because a cliff's foot is told by both sums together. For
            // row 0 this asks the test about row -1, which it must be able to answer.
            int sum = corners(column, row, covered), above = corners(column, row - 1, covered);
            var foot = Array.IndexOf(TileSet.feet, (sum, above));
            // The foot is tried before the cliff, as its pair may hold a sum that would also pass
            // as a cliff edge. Cells fully raised keep their ground.
            if (foot >= 0)
            {
                values[column, row] = set.value("foot", foot);
            }
            else if (sum is > 0 and < Corners.ALL)
            {
                values[column, row] = set.value("cliff", sum);
            }
        });
        return this;
    }

    public MapSketch put(string kind, int part, int column, int row, int columns = 1, int rows = 1)
    {
        for (var i = 0; i < columns * rows; i++)
        {
            // Every cell of the block gets the same value. A block that reaches past the map
            // throws, as nothing is clipped here.
            values[column + i % columns, row + i / columns] = set.value(kind, part);
        }

        return this;
    }

    public MapSketch stand(string name, params (int column, int row)[] places)
    {
        // Unlike strew, this places decorations without looking at the ground or at others nearby.
        var template = Array.IndexOf(Decorations.all, Decorations.named(name));
        standing.AddRange(places.Select(place => (template, place.column, place.row)));
        return this;
    }

    /// <summary>Scatters decorations over plain ground, clear of borders and of one another.</summary>
    public MapSketch strew(int seed, double chance, Func<int, int, bool> where, params string[] names)
    {
        each((column, row) =>
        {
            if (where(column, row) && Noise.at(seed, column, row) < chance && isPlain(column, row))
            {
                // The name is drawn from another seed because the first draw is known to be under
                // chance here: with a chance of 0.1 and five names it would always pick the first.
                // The list of names must not be empty.
                var name = names[(int)(Noise.at(seed + 1, column, row) * names.Length)];
                var wanted = Decorations.named(name);
                // Each placed decoration joins the list at once, so later cells avoid it and
                // earlier cells have the first claim.
                if (!standing.Exists(other => touches(wanted, column, row, other)))
                {
                    stand(name, (column, row));
                }
            }
        });
        return this;
    }

    private bool isPlain(int column, int row)
    {
        // Plain means a value from 1 to the last of the set's first kind, in the cell and all
        // eight neighbours. At the border the clamp checks cells within the map again.
        var last = set.kinds().First().last;
        for (var i = 0; i < 9; i++)
        {
            int x = Math.Clamp(column + i % 3 - 1, 0, width - 1), y = Math.Clamp(row + i / 3 - 1, 0, height - 1);
            if (values[x, y] < 1 || values[x, y] > last)
            {
                return false;
            }
        }

        return true;
    }

    private static bool touches(Decoration wanted, int column, int row, (int template, int column, int row) other)
    {
        var there = Decorations.all[other.template];
        // A decoration further down hides the rows above it by its height, so that height counts
        // only when it stands lower. With deep 1 and height 96, it keeps the three nearest rows,
        // its own included, clear.
        int rows = other.row - row, tall = Math.Max(there.deep, 1) + (rows > 0 ? there.height / 48 : 0);
        // Two decorations 40 wide have a limit of 64, so one column apart (48) is too close and
        // two (96) is enough.
        return Math.Abs(other.column - column) * 48 < (wanted.width + there.width) * 0.8 && rows < tall && -rows < Math.Max(1, wanted.height / 48);
    }

    /// <summary>The map's numbers, to be copied into a map file.</summary>
    public string text() => JsonSerializer.Serialize(new
    {
        width,
        height,
        set = set.id,
        cells = Enumerable.Range(0, height).Select(row => string.Join(' ', Enumerable.Range(0, width).Select(column => values[column, row]))),
        decorations = standing.Select(item => new[] { item.template, item.column, item.row }),
    }, new JsonSerializerOptions { WriteIndented = true });

    public Canvas draw()
    {
        var canvas = new Canvas(width * Grounds.SIZE, height * Grounds.SIZE);
        each((column, row) => canvas.draw(set.tile(values[column, row], (column + row) % 2), column * Grounds.SIZE, row * Grounds.SIZE));
        // Sorting by row lets those nearer the viewer cover those behind. The sort is stable, so
        // within a row the order of placing holds.
        foreach ((var template, var column, var row) in standing.OrderBy(item => item.row))
        {
            var decoration = Decorations.all[template];
            var picture = new Canvas(decoration.width * Gallery.SCALE, decoration.height * Gallery.SCALE);
            decoration.draw(picture);
            picture.settle();
            canvas.draw(picture, column * Grounds.SIZE + decoration.offsetX * Gallery.SCALE, row * Grounds.SIZE + decoration.offsetY * Gallery.SCALE);
        }

        return canvas;
    }

    /// <summary>
    /// Weights are 1 upper left, 2 upper right, 4 lower left, 8 lower right. If only corner (3, 2)
    /// is covered, tile (3, 2) gets 1, (2, 2) gets 2, (3, 1) gets 4 and (2, 1) gets 8. The test is
    /// asked for one column and row past the map's end.
    /// </summary>
    private static int corners(int column, int row, Func<int, int, bool> covered) =>
        (covered(column, row) ? 1 : 0) + (covered(column + 1, row) ? 2 : 0)
        + (covered(column, row + 1) ? 4 : 0) + (covered(column + 1, row + 1) ? 8 : 0);

    private void each(Action<int, int> act)
    {
        for (var row = 0; row < height; row++)
        {
            for (var column = 0; column < width; column++)
            {
                act(column, row);
            }
        }
    }
}
