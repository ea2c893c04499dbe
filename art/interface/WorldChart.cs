using Vardeen.Art.Core;
using Vardeen.Art.Entry;

namespace Vardeen.Art.Interface;

/// <summary>The chart of the whole world: coasts drawn round the places where the game marks its maps.</summary>
public static class WorldChart
{
    private const int WIDTH = 640;
    private const int HEIGHT = 600;

    /// <summary>Where the game puts each map, in logical units.</summary>
    private static readonly (int x, int y)[] places =
    [
        (108, 247), (111, 233), (131, 220), (93, 235), (76, 236), (58, 238), (39, 237), (102, 216), (83, 212), (66, 216),
        (49, 205), (121, 210), (135, 204), (154, 203), (160, 182), (100, 196), (94, 180), (80, 172), (128, 183), (73, 117),
        (100, 144), (88, 130), (53, 134), (83, 146), (73, 134), (127, 162), (109, 160), (89, 160), (72, 160), (171, 141),
        (172, 125), (185, 114), (202, 116), (134, 145), (117, 144), (157, 147), (135, 128), (99, 118), (102, 98), (122, 96),
        (139, 88), (156, 75), (47, 149), (44, 165), (28, 165), (23, 181), (47, 118), (87, 224), (133, 235), (159, 59),
        (23, 200), (207, 201), (207, 187), (239, 162), (226, 167), (207, 129), (207, 143), (168, 171), (182, 171), (217, 166),
        (23, 217), (71, 57), (24, 62), (88, 60), (25, 83), (66, 92), (99, 72), (40, 92), (47, 69), (28, 43),
        (64, 42), (47, 35), (47, 18), (67, 14), (83, 8), (98, 14), (111, 28), (128, 27), (117, 132), (219, 116),
        (191, 96), (219, 71), (241, 94), (218, 94),
    ];

    private static readonly Ramp meadow = new(Palette.leaf[1], Palette.leaf[2], Palette.leaf[3], Palette.leaf[4]);
    private static readonly Ramp sand = new(Palette.wood[7], Palette.PAPER, Palette.earth[4], Palette.CREAM);
    private static readonly Ramp snow = new(Palette.air[2], Palette.air[4], Palette.air[5], Palette.WHITE);

    public static void add(Gallery gallery) => gallery.add("/wm", WIDTH / 2, HEIGHT / 2, draw);

    private static void draw(Canvas canvas)
    {
        var roads = connect();
        var inland = new double[WIDTH, HEIGHT];
        for (var y = 0; y < HEIGHT; y++)
        {
            for (var x = 0; x < WIDTH; x++)
            {
                var depth = depthAt(roads, x, y);
                inland[x, y] = depth;
                canvas.dot(x, y, colourAt(x, y, depth));
            }
        }

        waves(canvas, inland);
        foreach ((var x0, var y0, var x1, var y1) in roads)
        {
            var length = Math.Sqrt((x1 - x0) * (x1 - x0) + (y1 - y0) * (y1 - y0));
            for (double along = 0; along < length; along += 5)
            {
                canvas.fill(Shape.circle(x0 + (x1 - x0) * along / length, y0 + (y1 - y0) * along / length, 1.6), Palette.wood[3]);
            }
        }

        scenery(canvas, inland);
        foreach ((var x, var y) in places)
        {
            canvas.layer(mark => mark.body(Shape.circle(x * 2, y * 2, 5), Palette.red, 4), Palette.PLUM);
            canvas.fill(Shape.circle(x * 2 - 1.4, y * 2 - 1.6, 1.2), Palette.BUBBLE);
        }

        compass(canvas, 560, 500);
        canvas.view(500, 330, 0.7).layer(Boat.draw, Palette.PLUM);
        canvas.view(540, 60, 0.45).layer(Boat.draw, Palette.PLUM);
        canvas.view(0, 0, 1);
        canvas.bevel(0, 0, WIDTH, HEIGHT, Palette.wood[0], Palette.wood[0], 2);
        canvas.bevel(2, 2, WIDTH - 4, HEIGHT - 4, Palette.RIM_PALE, Palette.brass[1], 3);
        canvas.bevel(5, 5, WIDTH - 10, HEIGHT - 10, Palette.RIM_DARK, Palette.RIM_DARK, 2);
    }

    /// <summary>Joins each place to the nearest one before it, unless a strait lies between them.</summary>
    private static List<(int x0, int y0, int x1, int y1)> connect()
    {
        var roads = new List<(int, int, int, int)>();
        for (var i = 1; i < places.Length; i++)
        {
            (var x, var y) = places[i];
            var near = places.Take(i).MinBy(other => (other.x - x) * (other.x - x) + (other.y - y) * (other.y - y));
            if (Math.Abs(near.x - x) + Math.Abs(near.y - y) < 34)
            {
                roads.Add((x * 2, y * 2, near.x * 2, near.y * 2));
            }
        }

        return roads;
    }

    /// <summary>How far inland a point lies; negative at sea.</summary>
    private static double depthAt(List<(int x0, int y0, int x1, int y1)> roads, int x, int y)
    {
        var nearest = double.MaxValue;
        foreach ((var px, var py) in places)
        {
            nearest = Math.Min(nearest, Math.Sqrt((px * 2 - x) * (px * 2 - x) + (py * 2 - y) * (py * 2 - y)));
        }

        foreach ((var x0, var y0, var x1, var y1) in roads)
        {
            double dx = x1 - x0, dy = y1 - y0, along = Math.Clamp(((x - x0) * dx + (y - y0) * dy) / (dx * dx + dy * dy), 0, 1);
            nearest = Math.Min(nearest, Math.Sqrt((x0 + along * dx - x) * (x0 + along * dx - x) + (y0 + along * dy - y) * (y0 + along * dy - y)) + 4);
        }

        var ragged = 16 * Noise.soft(501, x / 26.0, y / 26.0, 99, 99) + 7 * Noise.soft(502, x / 9.0, y / 9.0, 99, 99);
        return 12 + ragged - nearest;
    }

    private static uint colourAt(int x, int y, double depth)
    {
        if (depth < 0)
        {
            return depth > -2 ? Palette.wood[2] : depth > -8 ? Palette.water[4] : depth > -20 ? Palette.water[3] : Palette.water[2];
        }

        var drift = 50 * Noise.soft(503, x / 40.0, y / 40.0, 99, 99);
        var ground = y + drift < 120 ? snow : x + drift > 400 ? sand : meadow;
        if (depth < 4)
        {
            return sand[2];
        }

        var patch = Noise.soft(504, x / 18.0, y / 13.0, 99, 99);
        return ground[patch > 0.62 ? 2 : patch < 0.25 ? 0 : 1];
    }

    private static void waves(Canvas canvas, double[,] inland)
    {
        for (var i = 0; i < 150; i++)
        {
            int x = 20 + (int)(Noise.at(511, i) * (WIDTH - 50)), y = 20 + (int)(Noise.at(512, i) * (HEIGHT - 40));
            if (inland[x, y] < -28 && inland[x + 12, y] < -28)
            {
                canvas.fill(Shape.curve(1, 2.2, x, y, x + 6, y - 3, x + 12, y), Palette.water[3]);
                canvas.fill(Shape.curve(1, 2.2, x + 10, y + 4, x + 15, y + 1.5, x + 20, y + 4), Palette.water[1]);
            }
        }
    }

    /// <summary>Peaks, trees and dunes, kept clear of the places, the nearer ones in front.</summary>
    private static void scenery(Canvas canvas, double[,] inland)
    {
        for (var y = 20; y < HEIGHT - 20; y += 11)
        {
            for (var column = 1; column < 45; column++)
            {
                var x = column * 14 + (int)(Noise.at(521, column, y) * 10);
                var free = x < WIDTH - 20 && inland[x, y] > 8 && places.All(place => Math.Abs(place.x * 2 - x) + Math.Abs(place.y * 2 - y) > 19);
                if (!free || Noise.at(522, column, y) < 0.35)
                {
                    continue;
                }

                bool cold = y < 110, dry = x > 385, high = Noise.soft(523, x / 60.0, y / 60.0, 99, 99) > 0.55;
                canvas.layer(thing =>
                {
                    if (high)
                    {
                        var peak = Shape.polygon(x - 9, y + 4, x - 3, y - 9, x, y - 12, x + 4, y - 7, x + 9, y + 4);
                        thing.body(peak, dry ? Palette.earth : Palette.stone, 6);
                        thing.fill(Shape.box(x - 9, y - 13, 18, cold ? 10 : 5).within(peak), cold || !dry ? Palette.WHITE : Palette.PAPER);
                    }
                    else if (dry)
                    {
                        thing.body(Shape.stroke(3.4, 3, x, y + 4, x, y - 7).and(Shape.stroke(2.6, 2.4, x - 4, y - 4, x - 4, y, x, y)), Palette.leaf, 2);
                    }
                    else
                    {
                        thing.body(Shape.box(x - 1, y, 2, 4), Palette.earth, 1);
                        thing.body(cold ? Shape.polygon(x - 5, y + 1, x, y - 10, x + 5, y + 1) : Shape.circle(x, y - 4, 5.2), cold ? Palette.jade : Palette.leaf, 4);
                    }
                }, cold ? Palette.stone[0] : Palette.leaf[0]);
            }
        }
    }

    private static void compass(Canvas canvas, double x, double y) => canvas.layer(rose =>
    {
        rose.body(Shape.ring(x, y, 34, 4), Palette.brass, 2);
        rose.body(Shape.star(x, y, 26, 7, 4, -45), Palette.brass, 4, -0.6);
        rose.body(Shape.star(x, y, 46, 9, 4), Palette.brass, 5, 0.4);
        rose.fill(Shape.polygon(x, y - 46, x + 6.4, y - 6.4, x, y), Palette.red[2]);
        rose.body(Shape.circle(x, y, 6), Palette.red, 4);
    }, Palette.PLUM);
}
