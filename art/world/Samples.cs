/*
 * Saves a numbered sheet for each tile set, then a picture and a text for each sample map.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.World;

/// <summary>Sheets that show the tiles with their numbers, and maps composed of them, to judge everything together.</summary>
public static class Samples
{
    public static void write(string folder)
    {
        // Parallel work is possible because each set writes to a file named after its own id. The
        // folder must exist already, and the maps start when the sheets are done.
        Parallel.ForEach(TileSets.all, set => File.WriteAllBytes(Path.Combine(folder, $"tiles-{set.id}.png"), Png.encode(numbered(set))));
        Parallel.ForEach(SampleMaps.all(), sample =>
        {
            File.WriteAllBytes(Path.Combine(folder, sample.name + ".png"), Png.encode(sample.map.draw()));
            File.WriteAllText(Path.Combine(folder, sample.name + ".json"), sample.map.text());
        });
    }

    private static Canvas numbered(TileSet set)
    {
        const int across = 15, cell = Grounds.SIZE + 14;
        // Rounds the rows up: 31 tiles need (31 + 14) / 15 = 3.
        var sheet = new Canvas(across * cell, (set.count + across - 1) / across * cell);
        sheet.rect(0, 0, sheet.width, sheet.height, Palette.stone[1]);
        for (var i = 0; i < set.count; i++)
        {
            int x = i % across * cell, y = i / across * cell;
            var label = new Canvas(12, Letters.HEIGHT);
            // Tile numbers start at 1, so index 16 shows tile 17, second in the second row.
            Letters.draw(label, 0, 0, $"{i + 1}", Palette.WHITE);
            sheet.draw(label.enlarged(2), x + 2, y + 2);
            sheet.draw(set.tile(i + 1), x + 2, y + 13);
        }

        return sheet;
    }
}
