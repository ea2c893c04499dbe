using Vardeen.Art.Core;

namespace Vardeen.Art.World;

/// <summary>Sheets that show the tiles with their numbers, and maps composed of them, to judge everything together.</summary>
public static class Samples
{
    public static void write(string folder)
    {
        foreach (TileSet set in TileSets.all)
        {
            File.WriteAllBytes(Path.Combine(folder, $"tiles-{set.id}.png"), Png.encode(numbered(set)));
        }
        foreach ((string name, MapSketch map) in new[] { ("village", village()), ("valley", valley()), ("coast", coast()) })
        {
            File.WriteAllBytes(Path.Combine(folder, name + ".png"), Png.encode(map.draw()));
            File.WriteAllText(Path.Combine(folder, name + ".json"), map.text());
        }
    }

    private static MapSketch village()
    {
        static double river(int y) => 42 + 2.2 * Math.Sin(y / 4.5);
        TileSet set = TileSets.of(0);
        MapSketch map = new MapSketch(set, 56, 38).ground(8, 5)
            .cover("path", (x, y) => (y is >= 18 and <= 20 && x is <= 39 or >= 46) || (x is >= 24 and <= 26 && y is > 11 and < 33) || (x is >= 20 and <= 30 && y is >= 11 and <= 14)
                || (x is 9 or 10 && y is > 9 and < 20) || (x is 50 or 51 && y is > 9 and < 28))
            .cover("water", (x, y) => Math.Abs(x - river(y)) < 2.4 || (x is > 3 and < 17 && y is > 27 and < 36))
            .raise((x, y) => (x is > 3 and < 17 && y < 8) || (x > 47 && y < 7));
        map.put("rice", 0, 5, 29, 5, 6).put("rice", 0, 11, 29, 5, 6).put("lotus", 0, 43, 7).put("lotus", 1, 44, 9).put("lotus", 0, 40, 23).put("lotus", 1, 41, 33)
            .put("bridge", 0, 39, 18, 7).put("bridge", 1, 39, 19, 7)
            .put("steps", 0, 9, 7).put("steps", 1, 9, 8).put("furrows", 0, 29, 31, 6, 3);
        return map
            .stand("communal hall", (25, 10)).stand("house", (15, 16), (34, 16)).stand("shop", (19, 25)).stand("thatched hut", (32, 26), (53, 24))
            .stand("house on stilts", (47, 16)).stand("pagoda", (7, 6)).stand("shrine", (13, 5)).stand("village gate", (4, 20))
            .stand("banyan", (36, 23)).stand("well", (20, 16)).stand("notice board", (29, 16)).stand("fruit stall", (29, 23)).stand("pottery stall", (14, 23))
            .stand("lantern post", (22, 17), (28, 17), (38, 17), (46, 21)).stand("stone lantern", (7, 10), (12, 10)).stand("stone lion", (21, 12), (29, 12))
            .stand("bamboo grove", (1, 13), (38, 3), (4, 15), (46, 35)).stand("bamboo", (0, 17), (36, 5), (54, 13))
            .stand("round tree", (1, 26), (35, 11), (55, 29), (21, 35), (48, 30)).stand("light tree", (19, 4), (2, 33), (53, 35), (37, 35))
            .stand("peach blossom", (14, 11), (31, 6), (50, 4)).stand("apricot blossom", (5, 4), (20, 8)).stand("flame tree", (48, 10))
            .stand("willow", (47, 25), (38, 12)).stand("areca palm", (36, 29), (38, 15), (22, 22)).stand("coconut palm", (49, 36)).stand("banana", (31, 19), (12, 16))
            .stand("limestone hills", (33, 3), (54, 4)).stand("limestone tower", (1, 6), (23, 3)).stand("mossy rocks", (47, 8), (20, 31))
            .stand("bush", (6, 12), (17, 13), (35, 33), (52, 31)).stand("flowering bush", (17, 11), (27, 33), (48, 22)).stand("reeds", (43, 26), (39, 30), (45, 4))
            .stand("water jars", (37, 17)).stand("flower pots", (23, 25)).stand("baskets", (16, 24)).stand("ox cart", (24, 36)).stand("haystack", (28, 29), (54, 28))
            .stand("scarecrow", (32, 32)).stand("sampan", (41, 28)).stand("signpost", (37, 21)).stand("bamboo fence", (7, 27), (12, 27)).stand("festival drum", (18, 12))
            .stand("wild grass", (10, 13), (34, 21), (50, 19), (3, 23), (27, 27));
    }

    private static MapSketch valley()
    {
        MapSketch map = new MapSketch(TileSets.of(11), 34, 22).ground(4, 7)
            .cover("path", (x, y) => (y is 14 or 15 && x < 19) || (x is 7 or 8 && y > 14) || (y is 14 or 15 && x > 24))
            .cover("water", (x, y) => x is > 19 and < 24 && y > 8)
            .cover("thicket", (x, y) => x < 3 && y < 11 || (x > 28 && y < 11) || (x > 30 && y > 17))
            .raise((x, y) => x is > 4 and < 27 && y < 6);
        return map.put("bridge", 4, 18, 14, 7).put("fall", 0, 21, 5).put("fall", 1, 21, 6).put("fall", 0, 22, 5).put("fall", 1, 22, 6).put("fall", 0, 10, 5).put("fall", 1, 10, 6)
            .put("lotus", 0, 21, 11).put("lotus", 1, 22, 18)
            .stand("limestone hills", (8, 3), (17, 2)).stand("pavilion", (13, 12)).stand("willow", (18, 10)).stand("bamboo grove", (26, 12), (4, 19))
            .stand("peach blossom", (6, 11), (28, 19)).stand("pine", (13, 3), (24, 3)).stand("stone table", (13, 18)).stand("reeds", (24, 9), (19, 18))
            .stand("mossy rocks", (25, 18), (16, 8)).stand("flowering bush", (9, 9), (17, 13));
    }

    private static MapSketch coast()
    {
        MapSketch map = new MapSketch(TileSets.of(9), 34, 20).ground(3, 9)
            .cover("path", (x, y) => x is > 5 and < 22 && y is > 6 and < 11)
            .cover("water", (x, y) => y + 2 * Math.Sin(x / 4.0) > 15 || x > 29 + Math.Sin(y / 2.0))
            .raise((x, y) => x is > 13 and < 25 && y < 4);
        return map.put("fall", 0, 19, 3).put("fall", 1, 19, 4).put("reef", 0, 31, 14)
            .stand("coconut palm", (3, 6), (27, 8), (11, 13), (24, 13)).stand("house on stilts", (10, 9)).stand("sampan", (16, 18), (30, 9))
            .stand("jetty", (20, 15)).stand("sandstone", (5, 13), (26, 3)).stand("banana", (16, 9)).stand("baskets", (14, 11)).stand("brazier", (22, 9));
    }

    private static Canvas numbered(TileSet set)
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
            sheet.draw(set.tile(i + 1), x + 2, y + 13);
        }
        return sheet;
    }
}
