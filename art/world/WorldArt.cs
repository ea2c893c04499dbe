/*
 * Gives the gallery its tiles, trees, backdrops and waterfalls under paths built from ids and list
 * positions, so reordering a list renames its pictures. For each tile set, addTiles enters the
 * tiles, the thumbnails that shrink makes of them, two limits as raw bytes, and one sheet with the
 * water tiles. Most pictures are handed over as a size and a function that draws them.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.World;

/// <summary>Tiles, backdrops and the pictures that stand on maps.</summary>
public static class WorldArt
{
    /// <summary>How many thumbnails the little map reads for each tile set.</summary>
    private static readonly int[] thumbnails = [72, 60, 57, 64, 47, 43, 66, 61, 52, 51, 61, 62, 67, 69, 59, 99, 99, 99, 48];

    /// <summary>Moving waterfalls: five of the coast, two of the river land with few paths, two of the other.</summary>
    private static readonly (Theme theme, int part)[] falls =
    [
        (Theme.beach, 0), (Theme.beach, 1), (Theme.beach, 2), (Theme.beach, 3), (Theme.beach, 4),
        (Theme.village, 0), (Theme.village, 1), (Theme.village, 0), (Theme.village, 1),
    ];

    public static void add(Gallery gallery)
    {
        foreach (var set in TileSets.all)
        {
            addTiles(gallery, set);
        }

        for (var i = 0; i < Decorations.all.Length; i++)
        {
            var decoration = Decorations.all[i];
            gallery.add($"/resLocal/tree/{i}", decoration.width, decoration.height, decoration.draw);
        }

        gallery.add("/table_item", Decorations.table());
        Backdrops.add(gallery);
        for (var i = 0; i < falls.Length; i++)
        {
            (var theme, var part) = falls[i];
            gallery.add($"/tilethac{i}", 24, 24, 4, (canvas, frame) => Fixtures.fall(canvas, part, frame, theme));
        }
    }

    private static void addTiles(Gallery gallery, TileSet set)
    {
        for (var i = 1; i <= set.count; i++)
        {
            // A lambda captures the loop's one i, which may have moved on by the time it runs; the
            // copy keeps each tile's own number.
            var value = i;
            gallery.add($"/Tile/tile{set.id}/tile{set.id}_{i:00}", 24, 24, canvas => canvas.draw(set.tile(value), 0, 0));
        }

        // The limit comes from the table, by set id, and not from set.count, so set.tile must know
        // each number up to it.
        for (var i = 1; i <= thumbnails[set.id]; i++)
        {
            var value = i;
            gallery.add($"/Tile/tile_small{set.id}/tile_small{set.id}_{i:00}", 3, 3, canvas => shrink(set.tile(value), canvas));
        }

        gallery.add($"/tile_map_info_{set.id}", [(byte)set.firstWater, (byte)set.firstBlocked]);

        // Ten tiles to a column, rounded up: water from 26 to 36 is 11 tiles, and (36 - 26 + 10) /
        // 10 gives 2 columns. Tile 36 is cell 10, at the top of the second.
        var columns = (set.lastWater - set.firstWater + 10) / 10;
        gallery.add($"/tilewater{set.id}", columns * 24, 240, canvas =>
        {
            for (var value = set.firstWater; value <= set.lastWater; value++)
            {
                var cell = value - set.firstWater;
                canvas.draw(set.tile(value, 1), cell / 10 * Grounds.SIZE, cell % 10 * Grounds.SIZE);
            }
        });
    }

    /// <summary>Fills the small canvas with the mean colours of the large one.</summary>
    private static void shrink(Canvas large, Canvas small)
    {
        // From 24 to 3 pixels this is 8: small pixel 4 lies at (1, 1) and averages the 64 pixels
        // from (8, 8) to (15, 15). The height uses the same factor, so both canvases need the same
        // proportions.
        var times = large.width / small.width;
        for (var i = 0; i < small.width * small.height; i++)
        {
            uint red = 0, green = 0, blue = 0;
            for (var j = 0; j < times * times; j++)
            {
                var pixel = large.get(i % small.width * times + j % times, i / small.width * times + j / times);
                red += pixel >> 16 & 255;
                green += pixel >> 8 & 255;
                blue += pixel & 255;
            }

            var count = (uint)(times * times);
            // The alpha of the large canvas isn't read; the result is opaque.
            small.put(i % small.width, i / small.width, 0xFF000000 | red / count << 16 | green / count << 8 | blue / count);
        }
    }
}
