/*
 * Makes the ground of one game map, as a picture cut into squares and as a JSON grid of tiles. The
 * shapes, bed positions and list of standing things feed both, so changing them moves picture and
 * cells together, while fences, stage and notice board have their numbers written in each.
 * Registering builds the JSON at once but leaves painting until a square is asked for; the
 * finished canvas is then shared. Painting goes from the ground upwards, with upright things
 * sorted by foot. The sample draws loose decorations, crops and animals on a copy.
 */
using System.Text;
using Vardeen.Art.Core;
using Vardeen.Art.World;

namespace Vardeen.Art.Estate;

/// <summary>
/// The land of a manor as one large picture, which the game loads in squares: house and yard, twelve beds, a pasture,
/// and a pond with a landing stage. Places are logical units; those of beds, pens and stage are the game's.
/// </summary>
public static class ManorGround
{
    /// <summary>
    /// Sixty-four by forty-two tiles of 24 units give 1536 by 1008 units. That is six whole squares
    /// across, but three squares and a remainder of 240 units down.
    /// </summary>
    private const int COLUMNS = 64, ROWS = 42, TILE = 24, SQUARE = 256;
    private const int WIDTH = COLUMNS * TILE, HEIGHT = ROWS * TILE;

    /// <summary>
    /// Each x is the middle of a bed or pen. A bed's y is the front edge of its soil, and every x
    /// pairs with every y, which gives twelve beds and fifteen pens.
    /// </summary>
    private static readonly int[] bedX = [191, 316, 443], bedY = [549, 641, 732, 823], penX = [1290, 1370, 1450], penY = [250, 310, 370, 430, 490];

    /// <summary>
    /// The ellipse cut out at the end leaves an island under the pavilion and its lantern. The map
    /// tests this same shape, so the island does not count as water there either.
    /// </summary>
    private static readonly Shape pond = Shape.blob(940, 690, 968, 628, 1050, 590, 1190, 600, 1320, 584, 1440, 616, 1488, 700, 1478, 820, 1424, 922, 1290, 958, 1150, 936, 1020, 952, 930, 905, 912, 800).minus(Shape.ellipse(1382, 800, 70, 34));

    /// <summary>
    /// The main path starts at y 1020, below the picture's edge at 1008, so its end stays out of
    /// sight. There it runs through tile column 31, which holds the gate, the exit and the starting
    /// place.
    /// </summary>
    private static readonly Shape paths = Shape.curve(46, 46, 748, 1020, 744, 940, 690, 880, 640, 830, 596, 760, 592, 690, 640, 610, 720, 548, 790, 508, 900, 488, 1030, 498, 1160, 524, 1262, 542, 1350, 508)
        .and(Shape.curve(50, 50, 760, 400, 762, 450, 774, 520))
        .and(Shape.curve(36, 36, 600, 720, 700, 735, 800, 728, 905, 732))
        .and(Shape.curve(36, 36, 500, 668, 550, 672, 600, 690));

    /// <summary>
    /// The yard is kept apart from the other two areas because it is laid with slabs. Field and
    /// pasture are joined to the paths as bare earth, in the picture and in the map alike.
    /// </summary>
    private static readonly Shape yard = Shape.box(622, 262, 276, 152, 10);
    private static readonly Shape field = Shape.box(128, 486, 368, 352, 14);
    private static readonly Shape pasture = Shape.box(1246, 232, 250, 286, 18);

    /// <summary>What belongs to the ground, by the middle of its foot: nobody gets behind it.</summary>
    private static readonly (string name, int x, int y)[] standing =
    [
        ("communal hall", 760, 274), ("house", 574, 282), ("shop", 956, 284), ("stone lion", 655, 296), ("stone lion", 865, 296), ("bonsai", 648, 346), ("flower pots", 872, 346),
        ("round tree", 50, 120), ("bamboo grove", 110, 96), ("light tree", 250, 84), ("round tree", 330, 92), ("bamboo grove", 520, 108), ("round tree", 410, 78), ("bamboo", 574, 96),
        ("round tree", 620, 120), ("peach blossom", 672, 84), ("round tree", 770, 76), ("peach blossom", 850, 84), ("light tree", 902, 84), ("bamboo grove", 964, 112),
        ("limestone hills", 1050, 126), ("limestone tower", 1120, 116), ("limestone hills", 1180, 150), ("pine", 1110, 168), ("bamboo grove", 1244, 118),
        ("round tree", 1290, 92), ("round tree", 1480, 96), ("tall tree", 1514, 150), ("thatched hut", 1372, 176), ("haystack", 1462, 186), ("haystack", 1496, 202), ("water jars", 1290, 196),
        ("reeds", 948, 938), ("reeds", 1478, 892), ("reeds", 1280, 600), ("reeds", 1420, 622), ("pavilion", 1382, 812), ("stone lantern", 1330, 812), ("sampan", 1230, 800),
        ("coconut palm", 1060, 1000), ("flowering bush", 1100, 982), ("round tree", 1180, 1002), ("bush", 1240, 984), ("light tree", 1310, 1002), ("mossy rocks", 1396, 984), ("round tree", 1460, 1000), ("coconut palm", 1516, 940),
    ];

    /// <summary>What people walk round, by its tile. The map has these in its own list.</summary>
    private static readonly (string name, (int column, int row)[] tiles)[] loose =
    [
        ("village gate", [(31, 41)]), ("lantern post", [(29, 19), (34, 19)]), ("lotus in a jar", [(26, 16), (36, 16)]), ("well", [(23, 15)]), ("water jars", [(20, 15)]),
        ("mandarin tree", [(8, 6), (11, 6), (14, 6), (17, 6), (9, 9), (12, 9), (15, 9), (18, 9), (11, 12), (14, 12), (17, 12)]),
        ("thatched hut", [(5, 16)]), ("haystack", [(9, 16)]), ("baskets", [(11, 17)]), ("ox cart", [(14, 17)]), ("firewood", [(2, 17)]), ("banana", [(2, 13), (8, 13)]), ("scarecrow", [(2, 27), (23, 23)]),
        ("areca palm", [(18, 14), (44, 16)]), ("tall tree", [(1, 10)]), ("peach blossom", [(20, 5), (10, 40)]), ("apricot blossom", [(45, 12), (31, 27)]), ("light tree", [(49, 14), (1, 32), (22, 40)]),
        ("stone table", [(47, 16), (19, 38)]), ("willow", [(34, 26), (36, 38), (62, 29)]), ("banyan", [(4, 40)]), ("round tree", [(1, 23), (17, 41)]), ("flame tree", [(39, 41)]),
        ("bamboo grove", [(13, 41), (26, 40), (36, 41)]), ("bamboo", [(24, 41)]), ("mossy rocks", [(42, 41)]), ("rock", [(48, 9), (34, 33)]),
        ("flowering bush", [(25, 17), (40, 16), (48, 18), (29, 28), (33, 35), (8, 37), (22, 38)]), ("bush", [(38, 16), (6, 37), (62, 25)]), ("wild grass", [(34, 25), (45, 18), (27, 32)]),
        ("bamboo fence", [.. fence(6, 20, 19), .. fence(6, 20, 35)]), ("wooden fence", [.. fence(52, 62, 8), .. fence(60, 62, 22)]),
    ];

    /// <summary>
    /// Places a piece on every second column, both ends included: from 6 to 20 gives (20 - 6) / 2 +
    /// 1 = 8 pieces, at 6, 8 and so on up to 20. An odd distance would stop one column short of the
    /// end.
    /// </summary>
    private static IEnumerable<(int column, int row)> fence(int from, int to, int row) => Enumerable.Range(0, (to - from) / 2 + 1).Select(i => (from + i * 2, row));

    /// <summary>
    /// Painting runs once, on the first request, and later readers get the same canvas. Whoever
    /// wants to draw on it must take a copy first, or the marks would show up in the served
    /// squares.
    /// </summary>
    private static readonly Lazy<Canvas> picture = new(draw);

    /// <summary>
    /// The map is built during this call, while each square is handed over as a function that crops
    /// the shared picture when it is run.
    /// </summary>
    public static void add(Gallery gallery)
    {
        gallery.serve("/estate/manor.json", map());
        // Rounds up, so that the partial last row gets squares of its own: (1008 + 255) / 256 = 4
        // rows, with 6 columns, makes 24 squares.
        int columns = (WIDTH + SQUARE - 1) / SQUARE, rows = (HEIGHT + SQUARE - 1) / SQUARE;
        for (var i = 0; i < columns * rows; i++)
        {
            (var row, var column) = Math.DivRem(i, columns);
            // These are declared inside the loop, so each stored function keeps its own values.
            // Square 23, for example, has row 3 and column 5, hence x 1280, y 768, width 256 and
            // height 240.
            int x = column * SQUARE, y = row * SQUARE, width = Math.Min(SQUARE, WIDTH - x), height = Math.Min(SQUARE, HEIGHT - y);
            // Squares are numbered from one, row by row, with two digits: m_01 to m_24. The 99 in
            // the path is also the id written in the JSON, so the two must change together.
            gallery.add($"imagemap/x2/map99/m_{i + 1:00}", () => new Sheet(picture.Value.crop(x * Gallery.SCALE, y * Gallery.SCALE, width * Gallery.SCALE, height * Gallery.SCALE), []));
        }
    }

    /// <summary>The whole land with crops and animals on it, to judge them together.</summary>
    public static Canvas sample()
    {
        // The shared picture must stay bare, since the game's squares are cropped from it.
        var whole = picture.Value.copy();
        // Takes the middle of the foot in logical units and finds the top left corner in canvas
        // pixels.
        void put(Canvas drawn, int x, int y) => whole.draw(drawn, x * Gallery.SCALE - drawn.width / 2, y * Gallery.SCALE - drawn.height);
        for (var i = 0; i < 11; i++)
        {
            // The first eight show each kind once, at stage 4 or 3 by turns; the last three show
            // stages 0, 1 and 2. Beds fill row by row, and the twelfth is left empty to show the
            // bare soil.
            put(Crops.paint(i % 8, i < 8 ? 4 - i % 2 : i - 8), bedX[i % 3], bedY[i / 3]);
        }

        // Rows are drawn from the top down so that nearer things cover those behind them.
        foreach ((var name, var column, var row) in loose.SelectMany(item => item.tiles.Select(tile => (item.name, tile.column, tile.row))).OrderBy(item => item.row))
        {
            var decoration = Decorations.named(name);
            // Half the width and the full height are added here because stand takes them off
            // again. The decoration's top left corner thus lands on the tile's corner plus its own
            // offset.
            stand(whole, decoration, column * TILE + decoration.offsetX + decoration.width / 2, row * TILE + decoration.offsetY + decoration.height);
        }

        for (var i = 0; i < 12; i++)
        {
            // Nine animals fill the first three rows of pens. The other three stand on the path at
            // y 510, at x 710, 660 and 610.
            put(Livestock.paint(i % 6, i % 5 == 0 ? 2 : i % 2), i < 9 ? penX[i % 3] : 1160 - i * 50, i < 9 ? penY[i / 3] : 510);
        }

        return whole;
    }

    /// <summary>The map that goes with the picture: where one can walk, and what else stands there.</summary>
    public static byte[] map()
    {
        var set = TileSets.of(12);
        // A shape's value is negative within it. The test is made at the tile's top left corner,
        // not at its middle.
        bool inside(Shape area, int column, int row) => area.at(column * TILE, row * TILE) < 0;
        var sketch = new MapSketch(set, COLUMNS, ROWS).ground(8, 861)
            .cover("path", (column, row) => inside(paths.and(field).and(pasture), column, row))
            .cover("water", (column, row) => inside(pond, column, row));
        for (var row = 0; row < ROWS; row++)
        {
            for (var column = 0; column < COLUMNS; column++)
            {
                // The middle of the tile, which is what the tests for standing things and the
                // notice board use.
                double x = (column + 0.5) * TILE, y = (row + 0.5) * TILE;
                // These tiles are the landing stage: 37 * 24 = 888 and 27 * 24 = 648, and ten by
                // seven tiles make 240 by 168 units. The same four numbers open the stage's
                // drawing, so move both together.
                if (column is >= 37 and <= 46 && row is >= 27 and <= 33)
                {
                    sketch.put("bridge", 0, column, row);
                }
                else if (inside(yard, column, row) || inside(yard, column + 1, row + 1))
                {
                    sketch.put("slabs", (column + row) % 3, column, row);
                }

                // These columns follow the upright fences in the picture. Column 20 stays open in
                // rows 26 to 29, y 624 to 720, around the gap painted between 636 and 716. The
                // fences running across are decorations in the loose list instead.
                var isFenced = (column is 4 or 20 && row is > 19 and < 36 && (column == 4 || row is < 26 or > 29)) || (column == 50 && row is > 8 and < 20) || (column == 62 && row is > 8 and < 23);
                if (isFenced)
                {
                    sketch.put("fence", 1, column, row);
                }
                else if (standing.Any(item => hides(Decorations.named(item.name), item.x, item.y, x, y)) || (Math.Abs(x - 760) < 120 && y is > 274 and < 372))
                {
                    sketch.put("hedge", 0, column, row);
                }
            }
        }

        foreach ((var bed, var y) in bedX.SelectMany(x => bedY.Select(y => (x, y))))
        {
            // Turns the bed's middle and foot into its first tile. The bed at 191, 549 gives 151 /
            // 24 = 6 and 509 / 24 = 21, so its furrows start at column 6, row 21.
            sketch.put("furrows", 0, (bed - 40) / TILE, (y - 40) / TILE, 4, 2);
        }

        string places((int column, int row)[] tiles) => "[" + string.Join(", ", tiles.Select(tile => $"[{tile.column}, {tile.row}]")) + "]";
        // Each key joins the decoration's index in the full list to its name, so reordering that
        // list changes the JSON. Names go in unescaped and must hold no quotes; each may head only
        // one entry in the loose list, or keys would repeat.
        var things = loose.Select(item => $"    \"{Array.IndexOf(Decorations.all, Decorations.named(item.name))} {item.name}\": {places(item.tiles)}");
        var cells = Enumerable.Range(0, ROWS).Select(row => "    \"" + string.Join(' ', Enumerable.Range(0, COLUMNS).Select(column => $"{sketch[column, row],2}")) + "\"");
        // With two dollar signs, single braces are plain JSON and only double ones insert a value.
        // The blank last line ends the text with a line break.
        return Encoding.UTF8.GetBytes($$"""
            {
              "id": 99,
              "name": "Trang Viên",
              "tiles": {{set.id}},
              "start": [31, 37],
              "exits": [
                { "at": [31, 41], "to": 0, "arrive": [26, 21] }
              ],
              "decorations": {
            {{string.Join(",\n", things)}}
              },
              "cells": [
            {{string.Join(",\n", cells)}}
              ]
            }

            """);
    }

    /// <summary>Whether a thing painted on the ground covers a place, but for the topmost leaves or tiles of its roof.</summary>
    private static bool hides(Decoration decoration, int footX, int footY, double x, double y) =>
        Math.Abs(x - footX) < decoration.width * 0.42 && y < footY && y > footY - Math.Max(20, decoration.height - 24);

    /// <summary>
    /// The order matters: each layer paints over the one before, so the water goes over the earth,
    /// and beds, straw, lilies and stage lie beneath whatever stands upright.
    /// </summary>
    private static Canvas draw()
    {
        var terrain = new Terrain(WIDTH, HEIGHT);
        var canvas = terrain.canvas;
        terrain.grass();
        terrain.sink(paths.and(field).and(pasture), Grounds.earth, 3);
        terrain.sink(yard, Grounds.slabs, 4, 0, Palette.stone[2]);
        terrain.flood(pond);
        foreach (var y in bedY)
        {
            foreach (var x in bedX)
            {
                bed(canvas, x, y);
            }
        }

        pens(canvas);
        lilies(canvas);
        stage(canvas);
        // Collected first and painted later, so that fences and notice board can be sorted in
        // among the standing things by the y of their foot.
        var things = new List<(int y, Action draw)>();
        foreach ((var name, var x, var y) in standing)
        {
            things.Add((y, () => stand(canvas, Decorations.named(name), x, y)));
        }

        // A long fence has only one sorting key for its whole length. Something placed beside it
        // is painted wholly before or wholly after it, depending on which side of 600 or 400 its
        // foot lies.
        things.Add((600, () => upright(canvas, Palette.bamboo, 117, 480, 864)));
        things.Add((600, () => upright(canvas, Palette.bamboo, 500, 480, 636)));
        things.Add((600, () => upright(canvas, Palette.bamboo, 500, 716, 864)));
        things.Add((400, () => upright(canvas, Palette.deck, 1221, 216, 470)));
        things.Add((400, () => upright(canvas, Palette.deck, 1508, 216, 552)));
        things.Add((372, () => board(canvas)));
        foreach ((_, var draw) in things.OrderBy(thing => thing.y))
        {
            draw();
        }

        canvas.settle();
        return canvas;
    }

    /// <summary>
    /// Paints the decoration on a canvas of its own size, then lays that down with the middle of
    /// its foot at x, y in logical units.
    /// </summary>
    private static void stand(Canvas canvas, Decoration decoration, int x, int y)
    {
        var drawn = new Canvas(decoration.width * Gallery.SCALE, decoration.height * Gallery.SCALE);
        decoration.draw(drawn);
        canvas.draw(drawn, (x - decoration.width / 2) * Gallery.SCALE, (y - decoration.height) * Gallery.SCALE);
    }

    /// <summary>Dry soil between low boards, until something is sown.</summary>
    private static void bed(Canvas canvas, int x, int y)
    {
        // From here on the numbers are canvas pixels. The plain factor of 2, here and in the other
        // drawing methods, has to agree with Gallery.SCALE, by which the picture is cropped.
        int left = x * 2 - Bed.WIDTH, foot = y * 2, top = foot - Bed.DEPTH * 2;
        canvas.fill(Shape.box(left - 7, top - 5, Bed.WIDTH * 2 + 16, Bed.DEPTH * 2 + 15, 6), Palette.loam[1]);
        canvas.fill(Shape.box(left - 8, top - 8, Bed.WIDTH * 2 + 16, Bed.DEPTH * 2 + 16, 6), Palette.timber[0]);
        canvas.fill(Shape.box(left - 7, top - 7, Bed.WIDTH * 2 + 14, Bed.DEPTH * 2 + 14, 5), Palette.deck[3]);
        canvas.fill(Shape.box(left - 7, foot + 2, Bed.WIDTH * 2 + 14, 5, 2), Palette.deck[1]);
        canvas.fill(Shape.box(left - 6, top - 7, Bed.WIDTH * 2 + 12, 1.4), Palette.deck[4]);
        canvas.fill(Shape.box(left - 1, top - 1, Bed.WIDTH * 2 + 2, Bed.DEPTH * 2 + 2, 6), Palette.timber[1]);
        // Soil goes in after the boards and before the corner posts, so the posts overlap both.
        Bed.soil(canvas, left, foot, isMoist: false);
        foreach ((var cornerX, var cornerY) in new[] { (left - 6, top - 6), (left + Bed.WIDTH * 2 + 5, top - 6), (left - 6, foot + 3), (left + Bed.WIDTH * 2 + 5, foot + 3) })
        {
            canvas.fill(Shape.circle(cornerX + 0.5, cornerY + 0.5, 5.4), Palette.timber[0]);
            canvas.fill(Shape.circle(cornerX + 0.5, cornerY + 0.5, 4.2), Palette.deck[4]);
            canvas.fill(Shape.circle(cornerX + 1, cornerY + 1, 2), Palette.deck[2]);
        }
    }

    /// <summary>Bedding of straw, one place for each animal.</summary>
    private static void pens(Canvas canvas)
    {
        foreach (var penRow in penY)
        {
            foreach (var pen in penX)
            {
                double x = pen * 2, y = penRow * 2 - 4;
                canvas.fill(Shape.ellipse(x + 1, y + 2, 37, 13), Palette.trail[0]);
                canvas.fill(Shape.ellipse(x, y, 36, 12), Palette.straw[2]);
                for (var i = 0; i < 46; i++)
                {
                    // A turn of 2.4 radians per straw, close to the golden angle, with a distance
                    // growing as the square root, spreads the 46 straws evenly over the ellipse.
                    // The noise is keyed by pen + penRow, a sum that differs for all fifteen pens,
                    // so no two share a key.
                    double turn = i * 2.4, far = Math.Sqrt(i / 46.0), px = x + Math.Cos(turn) * far * 36, py = y + Math.Sin(turn) * far * 12, lean = (Noise.at(871, i, pen + penRow) - 0.5) * 14;
                    canvas.fill(Shape.stroke(2, 1.4, px - 5, py - lean * 0.3, px + 5, py + lean * 0.3), Palette.straw[i % 3 == 0 ? 1 : i % 3 == 1 ? 3 : 4]);
                }
            }
        }
    }

    private static void lilies(Canvas canvas)
    {
        (int x, int y, double size, bool blooms)[] pads =
        [
            (1010, 626, 11, false), (1034, 638, 14, true), (1062, 622, 9, false), (1160, 890, 13, true), (1186, 902, 10, false), (1138, 908, 9, false), (1210, 882, 8, false),
            (1430, 690, 13, true), (1452, 706, 10, false), (1416, 708, 8, false), (1442, 670, 8, false), (1330, 902, 12, false), (1352, 890, 14, true), (1376, 908, 9, false),
            (1260, 640, 10, false), (1284, 650, 13, true), (1310, 634, 8, false), (1000, 900, 12, true), (1022, 914, 9, false), (978, 884, 8, false), (1290, 770, 10, false), (1220, 660, 7, false),
        ];
        foreach ((var padX, var padY, var size, var blooms) in pads)
        {
            double x = padX * 2, y = padY * 2;
            canvas.fill(Shape.ellipse(x + 1, y + 3, size * 1.4, size), Palette.pond[0]);
            // Cuts a wedge from the middle out past the right edge, which gives the leaf its
            // notch. Pad positions are logical, but their sizes are already canvas pixels.
            var pad = Shape.ellipse(x, y, size * 1.4, size).minus(Shape.polygon(x, y, x + size * 1.8, y - size * 0.5, x + size * 1.8, y + size * 0.2));
            canvas.fill(pad.grow(1), Palette.leaf[1]);
            canvas.body(pad, Palette.leaf, 4, 0);
            // The angles of the veins keep clear of the notch, which lies around zero degrees.
            foreach (var turn in new[] { 60.0, 130, 200, 275 })
            {
                canvas.fill(Shape.stroke(1.2, 1, x, y, x + Math.Cos(turn * Math.PI / 180) * size * 1.1, y + Math.Sin(turn * Math.PI / 180) * size * 0.76), Palette.leaf[2]);
            }

            if (blooms)
            {
                canvas.part(x, y - 2, 0, 1.4, () => lotus(canvas));
            }
        }

        foreach ((var fishX, var fishY, var turn, var colour) in new[] { (1180, 700, 20.0, 0xF2724Au), (1204, 716, 35, 0xFDF9D8u), (1340, 700, 160, 0xF2724Au), (1312, 684, 145, 0xFFA63Du), (1090, 868, -20, 0xFDF9D8u) })
        {
            canvas.part(fishX * 2, fishY * 2, turn, 1, () =>
            {
                var koi = Shape.blob(-13, 0, -6, -4.6, 5, -3, 12, 0, 5, 3, -6, 4.6).and(Shape.polygon(10, 0, 19, -5, 16, 0, 19, 5));
                // The shadow is shifted and both fills are partly transparent, so that the fish
                // seem to swim under the surface.
                canvas.fill(koi.move(3, 5), Palette.pond[0], 0.6);
                canvas.fill(koi, colour, 0.72);
                canvas.fill(Shape.ellipse(-3, 0, 3, 2), Palette.WHITE, 0.6);
            });
        }
    }

    /// <summary>An open flower about the origin.</summary>
    private static void lotus(Canvas canvas)
    {
        // Outer petals come first and the upright one last, so that the inner petals overlap the
        // outer ones.
        foreach ((var turn, var length, var shade) in new[] { (-74.0, 9.0, 1), (74, 9, 1), (-44, 10.5, 2), (44, 10.5, 2), (-18, 11, 3), (18, 11, 2), (0, 10, 3) })
        {
            canvas.part(0, 0, turn, 1, () =>
            {
                var petal = Shape.blob(0, 1, -3, -length * 0.55, 0, -length, 3, -length * 0.55);
                canvas.fill(petal.grow(0.8), Palette.lotus[1]);
                canvas.fill(petal, Palette.lotus[shade]);
            });
        }

        canvas.fill(Shape.ellipse(0, -3, 2, 1.4), Palette.bamboo[3]);
    }

    /// <summary>A broad landing stage of boards on piles, open towards the water.</summary>
    private static void stage(Canvas canvas)
    {
        const int left = 888 * 2, top = 648 * 2, width = 240 * 2, height = 168 * 2, right = left + width, bottom = top + height;
        canvas.fill(Shape.box(left + 40, bottom, width - 30, 22, 4), Palette.pond[0], 0.55);
        // The piles are painted before the boards and front edge, which then cover their tops.
        // Starting at 60 and stepping by 66 gives seven of them.
        for (var x = left + 60; x < right; x += 66)
        {
            canvas.rect(x - 1, bottom, 14, 20, Palette.timber[0]);
            canvas.rect(x, bottom, 12, 19, Palette.deck[1]);
            canvas.rect(x, bottom, 3, 19, Palette.deck[3]);
            canvas.fill(Shape.ellipse(x + 6, bottom + 20, 11, 3), Palette.pond[4]);
            canvas.fill(Shape.ellipse(x + 6, bottom + 19, 7, 2), Palette.deck[0]);
        }

        for (var y = top; y < bottom; y++)
        {
            for (var x = left; x < right; x++)
            {
                // Boards are 14 pixels deep, so the 336 pixels hold exactly 24. Each row is cut
                // into lengths of 160, shifted by its own noise so that the joints do not line up.
                // With a shift of 40, a new length starts 120 pixels from the left, where joint is
                // 0.
                int board = (y - top) / 14, at = (y - top) % 14, from = (int)(Noise.at(881, board) * 160), length = (x - left + from) / 160, joint = (x - left + from) % 160;
                double tone = Noise.at(882, board, length), grain = Noise.soft(883 + board % 7, x / 26.0, at / 2.4, 997, 8);
                // The first match wins, so gaps and joints stay dark even where a lit upper edge
                // would cross them. Grain and tone only decide the pixels left over.
                var shade = at == 13 || joint == 0 ? 0 : at == 0 ? 4 : at == 12 ? 1 : grain < 0.24 ? 2 : tone < 0.35 ? 2 : tone > 0.8 && grain > 0.6 ? 4 : 3;
                canvas.put(x, y, 0xFF000000 | Palette.deck[shade]);
                if (joint is 5 or 154 && at is 4 or 5 or 9 && joint is 5 or 154)
                {
                    canvas.put(x, y, 0xFF000000 | Palette.timber[0]);
                }
            }
        }

        canvas.rect(left, bottom, width, 8, Palette.timber[0]);
        canvas.rect(left, bottom, width, 6, Palette.deck[1]);
        canvas.rect(left, bottom, width, 1, Palette.deck[3]);
        canvas.rect(right, top, 3, height + 8, Palette.timber[0]);
        canvas.rect(left - 2, top, 2, height + 8, Palette.timber[0]);

        // A reed mat, a coil of rope and a net lie where one steps over them.
        var mat = Shape.box(left + 150, top + 150, 110, 66, 2);
        canvas.fill(mat.grow(2), Palette.timber[1]);
        canvas.paint(mat, (x, y) => Palette.straw[(x / 4 + y / 3) % 2 == 0 ? 3 : 4]);
        canvas.fill(mat.minus(mat.grow(-5)), Palette.red[2]);
        canvas.fill(mat.grow(-5).minus(mat.grow(-7)), Palette.bamboo[3]);
        foreach (var radius in new[] { 15.0, 10, 5 })
        {
            // Each ring is an ellipse with a smaller one cut out, over a slightly wider dark one.
            // A radius much below 5 would leave the cut-out without any height: 4.5 * 0.75 - 3.4
            // is already below zero.
            canvas.fill(Shape.ellipse(left + 392, top + 270, radius + 1, radius * 0.75 + 1).minus(Shape.ellipse(left + 392, top + 270, radius - 4, radius * 0.75 - 3.4)), Palette.timber[1]);
            canvas.fill(Shape.ellipse(left + 392, top + 270, radius, radius * 0.75).minus(Shape.ellipse(left + 392, top + 270, radius - 3, radius * 0.75 - 2.4)), Palette.straw[3]);
        }

        // Seven posts, at 12, 88 and so on up to 468 pixels from the left. The rope uses the same
        // step of 76, so its spans meet the posts only while both steps agree.
        for (var x = left + 12; x <= right - 10; x += 76)
        {
            pile(canvas, x, top + 4, 26);
        }

        rope(canvas, left + 16, right - 14, top - 12);
        foreach (var y in new[] { top + 120, top + 228, bottom + 2 })
        {
            pile(canvas, right - 10, y, 18);
        }

        // These posts rise above every second pile under the front edge, and come last as the
        // nearest to the viewer.
        foreach (var x in new[] { left + 60, left + 192, left + 324 })
        {
            pile(canvas, x, bottom + 2, 18);
        }
    }

    private static void pile(Canvas canvas, int x, int foot, int height)
    {
        canvas.fill(Shape.ellipse(x + 5, foot, 12, 4), Palette.timber[0], 0.4);
        canvas.fill(Shape.box(x - 7, foot - height, 14, height, 3), Palette.timber[0]);
        canvas.fill(Shape.box(x - 6, foot - height, 12, height - 1, 3), Palette.deck[2]);
        canvas.fill(Shape.box(x - 6, foot - height, 4, height - 1, 2), Palette.deck[4]);
        canvas.fill(Shape.ellipse(x, foot - height, 7, 4), Palette.timber[0]);
        canvas.fill(Shape.ellipse(x, foot - height, 6, 3), Palette.straw[3]);
        canvas.fill(Shape.box(x - 6, foot - height + 7, 12, 3), Palette.red[2]);
    }

    private static void rope(Canvas canvas, int from, int to, int y)
    {
        // From 16 to 466 this hangs six spans for the seven posts. Each is 72 wide, from just
        // right of one post to the middle of the next, and sags at its centre.
        for (var x = from; x < to - 40; x += 76)
        {
            canvas.fill(Shape.curve(4.4, 4.4, x, y, x + 36, y + 11, x + 72, y), Palette.timber[0]);
            canvas.fill(Shape.curve(2.4, 2.4, x, y, x + 36, y + 11, x + 72, y), Palette.straw[4]);
        }
    }

    /// <summary>A fence that runs towards the viewer, so that its posts hide one another.</summary>
    private static void upright(Canvas canvas, Ramp ramp, int x, int from, int to)
    {
        var left = x * 2;
        canvas.rect(left + 9, from * 2 - 20, 6, (to - from) * 2 + 18, Palette.PLUM, 0.3);
        canvas.rect(left + 2, from * 2 - 36, 6, (to - from) * 2 + 6, ramp[0]);
        canvas.rect(left + 3, from * 2 - 36, 4, (to - from) * 2 + 6, ramp[2]);
        canvas.rect(left + 3, from * 2 - 36, 1, (to - from) * 2 + 6, ramp[4]);
        // Posts repeat every 44 pixels and fill 38 of them, so the rails painted before show
        // through the gaps. From 480 to 636 the feet run from 1000 to 1220, which is six posts.
        for (var foot = from * 2 + 40; foot < to * 2 - 12; foot += 44)
        {
            canvas.rect(left, foot - 40, 10, 36, ramp[0]);
            canvas.rect(left + 1, foot - 39, 8, 34, ramp[2]);
            canvas.rect(left + 1, foot - 39, 3, 34, ramp[3]);
            canvas.rect(left, foot - 42, 10, 4, ramp[0]);
            canvas.rect(left + 1, foot - 41, 8, 2, ramp[4]);
        }
    }

    /// <summary>A roofed board before the house, dark and calm: the game writes the manor's state on it.</summary>
    private static void board(Canvas canvas)
    {
        // The board's place is repeated in the map as a blocked area of 120 units either side of
        // 760, between y 274 and 372. Moving it means changing both, as well as its sorting key of
        // 372.
        const int x = 760 * 2, left = x - 216, width = 432, top = 306 * 2, bottom = 362 * 2;
        canvas.fill(Shape.ellipse(x + 6, 370 * 2, 226, 9), Palette.PLUM, 0.35);
        foreach (var post in new[] { left - 4, left + width - 10 })
        {
            canvas.rect(post - 1, top - 8, 16, bottom - top + 26, Palette.timber[0]);
            canvas.rect(post, top - 8, 14, bottom - top + 25, Palette.red[1]);
            canvas.rect(post + 1, top - 8, 4, bottom - top + 25, Palette.red[2]);
            canvas.rect(post - 4, bottom + 12, 22, 7, Palette.limestone[0]);
            canvas.rect(post - 3, bottom + 12, 20, 5, Palette.limestone[4]);
        }

        canvas.rect(left + 8, top, width - 16, bottom - top, Palette.timber[0]);
        canvas.rect(left + 10, top + 2, width - 20, bottom - top - 4, Palette.bamboo[2]);
        canvas.rect(left + 10, top + 2, width - 20, 1, Palette.bamboo[3]);
        canvas.rect(left + 13, top + 5, width - 26, bottom - top - 10, Palette.timber[0]);
        for (var row = top + 6; row < bottom - 6; row++)
        {
            for (var column = left + 14; column < left + width - 14; column++)
            {
                var plank = (row - top) / 26;
                // The plank's number picks the noise, so the grain breaks at each seam. Dividing
                // the column by far more than the row stretches it along the wood.
                var grain = Noise.soft(891 + plank, column / 40.0, row / 2.4, 997, 997);
                canvas.put(column, row, 0xFF000000 | Palette.wood[(row - top) % 26 == 0 ? 0 : grain > 0.66 ? 2 : 1]);
            }
        }

        // The roof comes last because the posts start above its lower edge and have to disappear
        // behind it.
        Roofs.hip(canvas, x, top - 40, 190, top - 6, 242, Palette.roof, 10);
    }
}
