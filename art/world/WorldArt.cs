using Vardeen.Art.Core;

namespace Vardeen.Art.World;

/// <summary>Tiles, backdrops and the pictures that stand on maps.</summary>
public static class WorldArt
{
    /// <summary>How many thumbnails the little map reads for each tile set.</summary>
    private static readonly int[] thumbnails = [72, 60, 57, 64, 47, 43, 66, 61, 52, 51, 61, 62, 67, 69, 59, 99, 99, 99, 48];

    public static void add(Gallery gallery)
    {
        foreach (TileSet set in TileSets.all)
        {
            addTiles(gallery, set);
        }
        for (int i = 0; i < Decorations.all.Length; i++)
        {
            Decoration decoration = Decorations.all[i];
            gallery.add($"/resLocal/tree/{i}", decoration.width, decoration.height, decoration.draw);
        }
        gallery.add("/table_item", Decorations.table());
        foreach ((int number, int width, int height) in new[] { (1, 72, 74), (2, 112, 57), (3, 94, 54), (4, 105, 63) })
        {
            gallery.add($"/bg/nhabe{number}", width, height, canvas => Buildings.ruin(canvas, 700 + number * 10));
        }
    }

    private static void addTiles(Gallery gallery, TileSet set)
    {
        for (int i = 1; i <= set.count; i++)
        {
            int value = i;
            gallery.add($"/Tile/tile{set.id}/tile{set.id}_{i:00}", 24, 24, canvas => canvas.draw(set.tile(value), 0, 0));
        }
        for (int i = 1; i <= thumbnails[set.id]; i++)
        {
            int value = i;
            gallery.add($"/Tile/tile_small{set.id}/tile_small{set.id}_{i:00}", 3, 3, canvas => shrink(set.tile(value), canvas));
        }
        gallery.add($"/tile_map_info_{set.id}", [(byte)set.firstWater, (byte)set.firstBlocked]);

        int columns = (set.lastWater - set.firstWater + 10) / 10;
        gallery.add($"/tilewater{set.id}", columns * 24, 240, canvas =>
        {
            for (int value = set.firstWater; value <= set.lastWater; value++)
            {
                int cell = value - set.firstWater;
                canvas.draw(set.tile(value, 1), cell / 10 * Grounds.SIZE, cell % 10 * Grounds.SIZE);
            }
        });
    }

    /// <summary>Fills the small canvas with the mean colours of the large one.</summary>
    private static void shrink(Canvas large, Canvas small)
    {
        int times = large.width / small.width;
        for (int i = 0; i < small.width * small.height; i++)
        {
            uint red = 0, green = 0, blue = 0;
            for (int j = 0; j < times * times; j++)
            {
                uint pixel = large.get(i % small.width * times + j % times, i / small.width * times + j / times);
                red += pixel >> 16 & 255;
                green += pixel >> 8 & 255;
                blue += pixel & 255;
            }
            uint count = (uint)(times * times);
            small.put(i % small.width, i / small.width, 0xFF000000 | red / count << 16 | green / count << 8 | blue / count);
        }
    }

    public static void samples(string folder)
    {
        foreach (TileSet set in TileSets.all)
        {
            int variants = set.kinds().First().last;
            MapSketch map = new MapSketch(set, 24, 14).ground(variants, 5);
            if (set.value("path", 1) > 0)
            {
                map.cover("path", (x, y) => y is 6 or 7 || (x is 9 or 10 && y > 5) || (x > 2 && x < 6 && y > 7 && y < 11));
            }
            map.cover("water", (x, y) => (x > 13 && x < 19 && y > 8 && y < 13) || (x > 15 && x < 22 && y > 10))
                .raise((x, y) => (x > 12 && x < 21 && y < 3) || (x > 1 && x < 6 && y > 1 && y < 4));
            File.WriteAllBytes(Path.Combine(folder, $"map-{set.id}.png"), Png.encode(map.draw()));
            labelled(set, folder);
        }
    }

    /// <summary>All tiles of a set with their values, to compose maps by.</summary>
    private static void labelled(TileSet set, string folder)
    {
        const int across = 15, cell = Grounds.SIZE + 14;
        var sheet = new Canvas(across * cell, (set.count + across - 1) / across * cell);
        sheet.rect(0, 0, sheet.width, sheet.height, Palette.stone[1]);
        for (int i = 0; i < set.count; i++)
        {
            int x = i % across * cell, y = i / across * cell;
            var label = new Canvas(12, Letters.HEIGHT);
            Letters.draw(label, 0, 0, $"{i + 1}", Palette.WHITE);
            sheet.draw(label.enlarged(2), x + 2, y + 2);
            Canvas tile = set.tile(i + 1);
            tile.settle();
            sheet.draw(tile, x + 2, y + 13);
        }
        File.WriteAllBytes(Path.Combine(folder, $"tiles-{set.id}.png"), Png.encode(sheet));
    }
}
