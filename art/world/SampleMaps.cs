/*
 * Composes seven demonstration maps, each from a tile set, terrain rules and placed things. A
 * builder makes a MapSketch and lays path, water and raised ground by testing column x and row y,
 * then puts numbered pieces such as bridges and steps on cells, and then stands decorations by
 * name; three maps also strew some. Samples takes the sketches from all() and saves each as
 * picture and text. Pieces and decorations have fixed cells, so whoever changes a terrain rule
 * must move the put and stand calls that belong to it.
 */
namespace Vardeen.Art.World;

/// <summary>Maps that show what the tile sets and decorations are for.</summary>
public static class SampleMaps
{
    /// <summary>
    /// Builds new sketches on each call. Samples uses the names as file names, so they must differ
    /// from one another.
    /// </summary>
    public static (string name, MapSketch map)[] all() =>
    [
        ("village", village()), ("valley", valley()), ("forest", forest()), ("cave", cave()), ("coast", coast()), ("snow", snow()), ("town", town()),
    ];

    private static MapSketch village()
    {
        // The river's middle column for a row: it swings 2.2 to either side of 42 and repeats
        // about every 28 rows (4.5 * 2π).
        static double river(int y) => 42 + 2.2 * Math.Sin(y / 4.5);
        var set = TileSets.of(0);
        // The road on rows 18 to 20 stops after column 36 and goes on at 46. On those rows the
        // river fills columns 38 to 42, so road and water stay apart. The second water rule is a
        // pond on columns 4 to 16, rows 28 to 35.
        var map = new MapSketch(set, 56, 38).ground(8, 5)
            .cover("path", (x, y) => (y is >= 18 and <= 20 && x is <= 36 or >= 46) || (x is >= 24 and <= 26 && y is > 11 and < 33) || (x is >= 20 and <= 30 && y is >= 11 and <= 14)
                || (x is 9 or 10 && y is > 9 and < 20) || (x is 50 or 51 && y is > 9 and < 28))
            .cover("water", (x, y) => Math.Abs(x - river(y)) < 2.4 || (x is > 3 and < 17 && y is > 27 and < 36))
            .raise((x, y) => (x is > 3 and < 17 && y < 8) || (x > 47 && y < 7));
        // The rice fields, 5 by 6 cells, fit inside the pond: columns 5 to 9 and 11 to 15, with
        // column 10 free between them. The bridge begins at column 36 and is 10 long, which fills
        // the gap in the road. The steps take row 7, the last raised row, and row 8 below it. The
        // chain's result is dropped, so this relies on put changing the sketch itself.
        map.put("rice", 0, 5, 29, 5, 6).put("rice", 0, 11, 29, 5, 6).put("lotus", 0, 43, 7).put("lotus", 1, 44, 9).put("lotus", 0, 40, 23).put("lotus", 1, 43, 33)
            .put("bridge", 0, 36, 18, 10).put("bridge", 1, 36, 19, 10)
            .put("steps", 0, 9, 7).put("steps", 1, 9, 8).put("furrows", 0, 29, 31, 6, 3);
        // Pairs frame what they belong to: the stone lions at columns 21 and 29 lie equally far
        // from the hall at 25, and the stone lanterns at 7 and 12 stand on both sides of the path
        // on columns 9 and 10.
        return map
            .stand("communal hall", (25, 10)).stand("house", (15, 16), (34, 16)).stand("shop", (19, 25)).stand("thatched hut", (32, 26), (53, 24))
            .stand("house on stilts", (47, 16)).stand("pagoda", (7, 6)).stand("shrine", (13, 5)).stand("village gate", (4, 20))
            .stand("banyan", (21, 31)).stand("well", (20, 16)).stand("notice board", (29, 16)).stand("fruit stall", (29, 23)).stand("pottery stall", (14, 23))
            .stand("lantern post", (22, 17), (28, 17), (35, 17), (47, 21)).stand("stone lantern", (7, 10), (12, 10)).stand("stone lion", (21, 12), (29, 12))
            .stand("bamboo grove", (1, 13), (38, 3), (4, 15), (46, 35)).stand("bamboo", (0, 17), (36, 5), (54, 13))
            .stand("round tree", (1, 26), (35, 11), (55, 29), (30, 36), (48, 30)).stand("light tree", (19, 4), (2, 33), (53, 35), (37, 35))
            .stand("peach blossom", (14, 11), (31, 6), (50, 4)).stand("apricot blossom", (5, 4), (20, 8)).stand("flame tree", (48, 10))
            .stand("willow", (47, 25), (38, 12)).stand("areca palm", (36, 29), (22, 22)).stand("coconut palm", (49, 36)).stand("banana", (2, 23), (12, 16))
            .stand("limestone hills", (33, 3), (54, 4)).stand("limestone tower", (1, 6), (23, 3)).stand("mossy rocks", (47, 8), (36, 32))
            .stand("bush", (6, 12), (17, 13), (35, 33), (52, 31)).stand("flowering bush", (17, 11), (27, 33), (48, 22)).stand("reeds", (43, 26), (39, 30), (45, 4))
            .stand("water jars", (36, 23)).stand("flower pots", (23, 25)).stand("baskets", (16, 24)).stand("ox cart", (24, 36)).stand("haystack", (28, 29), (54, 28))
            .stand("scarecrow", (32, 32)).stand("sampan", (41, 28)).stand("signpost", (35, 21)).stand("bamboo fence", (7, 27), (12, 27)).stand("festival drum", (18, 12))
            .stand("wild grass", (10, 13), (33, 22), (50, 19), (3, 23), (27, 27));
    }

    private static MapSketch valley()
    {
        // The stream fills columns 20 to 23 from row 9 down, and the road on rows 14 and 15 leaves
        // columns 19 to 24 open for it. In the thicket rule && binds before ||, so its first part
        // is a strip of columns 0 to 2 down to row 10.
        var map = new MapSketch(TileSets.of(11), 34, 22).ground(4, 7)
            .cover("path", (x, y) => (y is 14 or 15 && x < 19) || (x is 7 or 8 && y > 14) || (y is 14 or 15 && x > 24))
            .cover("water", (x, y) => x is > 19 and < 24 && y > 8)
            .cover("thicket", (x, y) => x < 3 && y < 11 || (x > 28 && y < 11) || (x > 30 && y > 17))
            .raise((x, y) => x is > 4 and < 27 && y < 6);
        // The bridge spans columns 18 to 24 and so overlaps the end of the road. Falls come in two
        // pieces: 0 on row 5, the last raised row, and 1 on the row beneath. Columns 21 and 22
        // line up with the stream.
        return map.put("bridge", 4, 18, 14, 7).put("fall", 0, 21, 5).put("fall", 1, 21, 6).put("fall", 0, 22, 5).put("fall", 1, 22, 6).put("fall", 0, 10, 5).put("fall", 1, 10, 6)
            .put("lotus", 0, 21, 11).put("lotus", 1, 22, 18)
            .stand("limestone hills", (8, 3), (17, 2)).stand("pavilion", (13, 12)).stand("willow", (18, 10)).stand("bamboo grove", (26, 12), (4, 19))
            .stand("peach blossom", (6, 11), (28, 19)).stand("pine", (13, 3), (24, 3)).stand("stone table", (13, 18)).stand("reeds", (24, 9), (19, 18))
            .stand("mossy rocks", (25, 18), (16, 8)).stand("flowering bush", (9, 9), (17, 13));
    }

    private static MapSketch coast()
    {
        // The shore is a wave: water begins at row 14 in column 6, where the sine is near 1, and
        // at row 17 in column 19, where it is near -1. The last term adds sea along the right
        // side, from about column 29 on.
        var map = new MapSketch(TileSets.of(9), 34, 20).ground(3, 9)
            .cover("path", (x, y) => x is > 5 and < 22 && y is > 6 and < 11)
            .cover("water", (x, y) => y + 2 * Math.Sin(x / 4.0) > 15 || x > 29 + Math.Sin(y / 2.0))
            .raise((x, y) => x is > 13 and < 25 && y < 4);
        // The raised ground ends at row 3, so the fall takes rows 3 and 4.
        return map.put("fall", 0, 19, 3).put("fall", 1, 19, 4).put("reef", 0, 31, 14)
            .stand("coconut palm", (3, 6), (27, 8), (11, 13), (24, 13)).stand("house on stilts", (10, 9)).stand("sampan", (16, 18), (30, 9))
            .stand("jetty", (20, 15)).stand("sandstone", (5, 13), (26, 3)).stand("banana", (16, 9)).stand("baskets", (14, 11)).stand("brazier", (22, 9));
    }

    private static MapSketch forest()
    {
        // The trail gives a row for each column, between 12 and 20; the stream below gives a
        // column for each row, between 26 and 32. They therefore cross.
        static double trail(int x) => 16 + 4 * Math.Sin(x / 6.0);
        static double stream(int y) => 29 + 3 * Math.Sin(y / 5.0);
        // A distance below 1.3 makes the trail two or three cells wide. It is left out from column
        // 26 to 33, where the stream passes. Columns 14 and 15 join the clearing around the shrine
        // to the trail.
        var map = new MapSketch(TileSets.of(6), 44, 32).ground(8, 21)
            .cover("path", (x, y) => (Math.Abs(y - trail(x)) < 1.3 && (x < 26 || x > 33)) || (x is >= 11 and <= 17 && y is >= 9 and <= 12) || (x is 14 or 15 && y is > 9 and < 20))
            .cover("water", (x, y) => Math.Abs(x - stream(y)) < 1.8)
            .raise((x, y) => (x < 9 && y < 7) || (x > 36 && y > 24));
        // The trail is near rows 12 and 13 at this crossing, hence the two bridge rows. They run
        // from column 25 to 34, one cell beyond the gap at each end; another curve for trail or
        // stream needs new numbers here.
        map.put("bridge", 0, 25, 12, 10).put("bridge", 1, 25, 13, 10);
        return map.stand("shrine", (14, 10)).stand("stone lantern", (11, 11), (17, 11)).stand("banyan", (21, 22)).stand("tortoise stele", (38, 12))
            .stand("limestone hills", (4, 5), (41, 28)).stand("giant mushrooms", (18, 26), (6, 22)).stand("log", (9, 26)).stand("brazier", (23, 10))
            .strew(31, 0.55, (x, y) => x < 3 || y < 3 || x > 40 || y > 28, "tall tree", "round tree", "pine", "blue pine", "bamboo grove")
            .strew(33, 0.14, (_, _) => true, "tall tree", "round tree", "pine", "small tree", "bamboo", "blue pine")
            .strew(35, 0.12, (_, _) => true, "bush", "mossy rocks", "stump", "tall grass", "flowering bush", "low bush", "pebble");
    }

    private static MapSketch cave()
    {
        // Each water term is an ellipse: the square root of a divisor is the reach. The first
        // spans columns 21 to 31 and rows 19 to 23, the second columns 31 to 35 and rows 20 to 24;
        // they overlap in column 31 and form one lake.
        var map = new MapSketch(TileSets.of(2), 40, 28).ground(4, 41)
            .cover("path", (x, y) => (y is 14 or 15) || (x is 11 or 12 && y > 5) || (x is >= 8 and <= 15 && y is >= 5 and <= 8))
            .cover("water", (x, y) => (x - 26) * (x - 26) / 30.0 + (y - 21) * (y - 21) / 9.0 < 1 || (x - 33) * (x - 33) / 9.0 + (y - 22) * (y - 22) / 6.0 < 1)
            .raise((x, y) => (x is > 19 and < 36 && y < 8) || (x < 6 && y > 18) || (x < 5 && y < 9));
        // Two columns wide, 28 and 29, on the last raised row and the one below. The stone lions
        // at 27 and 30 flank them, so these must move together.
        map.put("steps", 0, 28, 7, 2).put("steps", 1, 28, 8, 2);
        return map.stand("blue crystals", (22, 5), (31, 18), (8, 20), (17, 11)).stand("violet crystals", (33, 5), (20, 24), (3, 12)).stand("brazier", (9, 7), (14, 7), (26, 11), (31, 11))
            .stand("incense urn", (12, 6)).stand("old bones", (17, 18), (36, 17), (7, 12)).stand("stone lion", (27, 5), (30, 5))
            .strew(43, 0.2, (x, y) => x < 2 || y < 2 || x > 37 || y > 25, "stalagmites", "cave rocks")
            .strew(45, 0.09, (_, _) => true, "stalagmites", "cave rocks", "blue crystals", "giant mushrooms");
    }

    private static MapSketch snow()
    {
        // The lake reaches √40 = 6.3 columns and √14 = 3.7 rows from (33, 23): columns 27 to 39,
        // rows 20 to 26.
        var map = new MapSketch(TileSets.of(3), 44, 30).ground(6, 51)
            .cover("path", (x, y) => (y is >= 15 and <= 16) || (x is 20 or 21 && y is > 8 and < 26))
            .cover("water", (x, y) => (x - 33) * (x - 33) / 40.0 + (y - 23) * (y - 23) / 14.0 < 1)
            .raise((x, y) => (x > 27 && y < 8) || (x is > 2 and < 12 && y < 6));
        // The raised ground on the right ends at row 7, so the steps take rows 7 and 8.
        map.put("steps", 0, 34, 7, 2).put("steps", 1, 34, 8, 2);
        return map.stand("blue-roofed house", (13, 13), (27, 13), (13, 23)).stand("pagoda", (38, 5)).stand("stone lantern", (33, 11), (37, 11), (18, 14), (23, 14))
            .stand("well", (24, 20)).stand("snowman", (17, 20), (28, 17)).stand("firewood", (8, 14), (18, 23)).stand("blue banner", (18, 18), (23, 18))
            .stand("snowy hills", (31, 3), (6, 4)).stand("brazier", (21, 8))
            .strew(53, 0.5, (x, y) => x < 3 || y < 3 || x > 40 || y > 27, "snowy pine", "snowy tree", "snowy pine")
            .strew(55, 0.08, (_, _) => true, "snowy pine", "snowy tree", "bare tree", "snowy rocks", "snowy bush", "snowy bush");
    }

    private static MapSketch town()
    {
        // Here the path kind forms four separate rectangles, not roads; the willows, blossom trees
        // and mandarin trees below all stand inside them. The canal crosses the whole map on rows
        // 18 to 20.
        var map = new MapSketch(TileSets.of(1), 50, 34).ground(4, 61)
            .cover("path", (x, y) => (x is > 1 and < 9 && y is > 21 and < 31) || (x is > 30 and < 48 && y is > 26 and < 32) || (x is > 11 and < 21 && y is > 23 and < 31) || (x is > 1 and < 6 && y is > 3 and < 13))
            .cover("water", (x, y) => y is 18 or 19 or 20);
        // These bridges run downwards: one column wide and four rows long, from row 17 on the bank
        // to row 20. Pieces 2 and 3 side by side make one bridge of two columns.
        map.put("bridge", 2, 24, 17, 1, 4).put("bridge", 3, 25, 17, 1, 4).put("bridge", 2, 40, 17, 1, 4).put("bridge", 3, 41, 17, 1, 4);
        // Hall, gate, urn and lantern string share column 25 as their axis, with lions, towers and
        // lotus jars at equal distances from it.
        return map.stand("communal hall", (25, 8)).stand("shop", (11, 8), (38, 8), (46, 14)).stand("house", (13, 15), (36, 15)).stand("blue-roofed house", (45, 7))
            .stand("citadel tower", (20, 16), (30, 16)).stand("village gate", (25, 26)).stand("stone lion", (21, 10), (29, 10)).stand("incense urn", (25, 11))
            .stand("fruit stall", (34, 25)).stand("pottery stall", (39, 25)).stand("silk stall", (44, 25)).stand("string of lanterns", (25, 14))
            .stand("lantern post", (9, 23), (22, 23), (29, 23), (47, 22)).stand("red banner", (22, 27), (29, 27)).stand("pavilion", (16, 28)).stand("lotus in a jar", (33, 10), (17, 10))
            .stand("red railing", (8, 17), (34, 17)).stand("flower pots", (42, 15), (8, 12)).stand("bonsai", (41, 9)).stand("stone table", (36, 30)).stand("festival drum", (32, 12))
            .stand("willow", (4, 26), (46, 30)).stand("apricot blossom", (7, 29), (33, 29), (3, 8)).stand("peach blossom", (42, 30), (12, 29), (4, 12)).stand("mandarin tree", (20, 28), (3, 30))
            .stand("signpost", (22, 32)).stand("ox cart", (30, 32)).stand("water jars", (15, 10)).stand("baskets", (36, 26));
    }
}
