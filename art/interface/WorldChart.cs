/*
 * Paints the world map as one picture, worked out from the table of places. draw first joins
 * neighbouring places by roads, then gives each pixel a depth from its distance to places, roads
 * and strait, and colours it as land or sea. The depths stay in a grid that waves and scenery read
 * to find open water and free ground, so both must run after the pixel loop. Later drawing covers
 * earlier, hence the order of ground, waves, roads, scenery, markers and frame. Places are in
 * logical units and are doubled wherever they meet canvas coordinates.
 */
using Vardeen.Art.Core;
using Vardeen.Art.Entry;

namespace Vardeen.Art.Interface;

/// <summary>The chart of the whole world: coasts drawn round the places where the game marks its maps.</summary>
public static partial class WorldChart
{
    /// <summary>
    /// Canvas pixels, two to each logical unit of the places. The strait, the compass and the boats
    /// have fixed positions in these pixels and don't follow a change of size.
    /// </summary>
    private const int WIDTH = 640;
    private const int HEIGHT = 600;

    /// <summary>The water that the ferry crosses.</summary>
    private static readonly Shape strait = Shape.stroke(9, 9, 96, 216, 184, 204);

    /// <summary>Shades of each kind of land: shadow, ground, patches.</summary>
    private static readonly Dictionary<Land, Ramp> grounds = new()
    {
        [Land.Meadow] = new(Palette.meadow[1], Palette.meadow[3], Palette.meadow[4]),
        [Land.Paddies] = new(Palette.meadow[4], Palette.leaf[4], Palette.bamboo[3]),
        [Land.Woods] = new(Palette.thicket[0], Palette.thicket[1], Palette.thicket[3]),
        [Land.Marsh] = new(Palette.marsh[1], Palette.marsh[2], Palette.murk[2]),
        [Land.Beach] = new(Palette.sand[2], Palette.sand[3], Palette.sand[4]),
        [Land.Steppe] = new(Palette.marsh[3], Palette.marsh[4], Palette.trail[3]),
        [Land.Desert] = new(Palette.trail[0], Palette.trail[2], Palette.sand[3]),
        [Land.Rocks] = new(Palette.limestone[2], Palette.limestone[3], Palette.meadow[2]),
        [Land.Lava] = new(Palette.ash[0], Palette.ash[1], Palette.fire[2]),
        [Land.Ashes] = new(Palette.ash[2], Palette.ash[3], Palette.ash[4]),
        [Land.Gloom] = new(Palette.cave[0], Palette.cave[1], Palette.cave[3]),
        [Land.Snow] = new(Palette.snow[1], Palette.snow[3], Palette.snow[4]),
    };

    /// <summary>What grows or rises between the places.</summary>
    private static readonly Dictionary<Land, Action<Canvas>[]> growth = new()
    {
        [Land.Meadow] = [tree],
        [Land.Paddies] = [Landmarks.rice],
        [Land.Woods] = [tree, pine, pine],
        [Land.Marsh] = [reeds],
        [Land.Beach] = [Landmarks.palm],
        [Land.Steppe] = [reeds],
        [Land.Desert] = [cactus, dune],
        [Land.Rocks] = [Landmarks.peak, tree],
        [Land.Lava] = [Landmarks.ashPeak, Landmarks.volcano],
        [Land.Ashes] = [Landmarks.deadTree, Landmarks.ashPeak],
        [Land.Gloom] = [Landmarks.deadTree],
        [Land.Snow] = [snowyPine, Landmarks.icePeak],
    };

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
            // Dots lie 5 pixels apart. A road of length 0 would skip the loop, so the division by
            // length never meets zero.
            for (double along = 0; along < length; along += 5)
            {
                canvas.fill(Shape.circle(x0 + (x1 - x0) * along / length, y0 + (y1 - y0) * along / length, 1.6), Palette.wood[3]);
            }
        }

        scenery(canvas, inland);
        foreach (var place in places)
        {
            // Markers come after the scenery, so no tree or landmark can hide the spot itself.
            canvas.layer(mark => mark.body(Shape.circle(place.x * 2, place.y * 2, 4), Palette.red, 4), Palette.PLUM);
            canvas.fill(Shape.circle(place.x * 2 - 1.4, place.y * 2 - 1.6, 1.2), Palette.BUBBLE);
        }

        compass(canvas, 560, 500);
        canvas.view(500, 330, 0.7).layer(Boat.draw, Palette.PLUM);
        canvas.view(540, 60, 0.45).layer(Boat.draw, Palette.PLUM);
        // The boats were drawn through a moved and scaled view; the origin and scale 1 must be
        // back before the frame is laid round the whole canvas.
        canvas.view(0, 0, 1);
        // The three bevels nest without a gap: 2 pixels from 0, 3 from 2 and 2 from 5, a rim 7
        // deep. A new thickness means moving the ones inside it.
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
            (var x, var y) = (places[i].x, places[i].y);
            // Only earlier places are searched, so the order of the table shapes the roads and no
            // pair is joined twice. On a tie MinBy keeps the first.
            var near = places.Take(i).MinBy(other => (other.x - x) * (other.x - x) + (other.y - y) * (other.y - y));
            // The test is distance alone, summed along both axes in logical units. (66, 92) finds
            // (73, 117) at 7 + 25 = 32, so that road runs across the strait; (24, 62) is 47 + 5 =
            // 52 from (71, 57) and gets no road to an earlier place.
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
        foreach (var place in places)
        {
            nearest = Math.Min(nearest, Math.Sqrt((place.x * 2 - x) * (place.x * 2 - x) + (place.y * 2 - y) * (place.y * 2 - y)));
        }

        foreach ((var x0, var y0, var x1, var y1) in roads)
        {
            // The share of the road at which the point lies closest, held to 0..1 so that nothing
            // beyond the ends counts. Joined places must not coincide: 0 / 0 gives NaN, which
            // Math.Min would carry into the depth.
            double dx = x1 - x0, dy = y1 - y0, along = Math.Clamp(((x - x0) * dx + (y - y0) * dy) / (dx * dx + dy * dy), 0, 1);
            // The extra 4 makes a road count as farther off than a place, so the land along it is
            // a narrower neck.
            nearest = Math.Min(nearest, Math.Sqrt((x0 + along * dx - x) * (x0 + along * dx - x) + (y0 + along * dy - y) * (y0 + along * dy - y)) + 4);
        }

        var ragged = 16 * Noise.soft(501, x / 26.0, y / 26.0, 99, 99) + 7 * Noise.soft(502, x / 9.0, y / 9.0, 99, 99);
        // With ragged at 10 and a place 15 pixels away the first value is 12 + 10 - 15 = 7. The
        // smaller value wins, so the strait stays water even where a road crosses it.
        return Math.Min(12 + ragged - nearest, strait.at(x, y) - ragged / 4);
    }

    private static uint colourAt(int x, int y, double depth)
    {
        if (depth < 0)
        {
            // Bands follow the depth: -1 is the drawn coastline, -5 the first water, -15 the
            // second, and -20 or less the open sea.
            return depth > -2 ? Palette.wood[2] : depth > -8 ? Palette.water[4] : depth > -20 ? Palette.water[3] : Palette.water[2];
        }

        var land = landAt(x, y);
        if (depth < 4)
        {
            // The first 4 pixels of land are a sandy shore, except where sand would look wrong
            // beside snow, lava or gloom; those use their own shadow shade.
            return land is Land.Snow or Land.Lava or Land.Gloom ? grounds[land][0] : Palette.sand[3];
        }

        var patch = Noise.soft(504, x / 18.0, y / 13.0, 99, 99);
        return grounds[land][patch > 0.62 ? 2 : patch < 0.25 ? 0 : 1];
    }

    /// <summary>The land of the nearest place, with a ragged border.</summary>
    private static Land landAt(int x, int y)
    {
        // Moving the point by noise before the search makes borders wander instead of running
        // straight midway between two places; a noise of 0.5 moves it by nothing. scenery asks
        // this method too, so plants suit their ground.
        var (dx, dy) = (x + 16 * (Noise.soft(503, x / 11.0, y / 11.0, 99, 99) - 0.5), y + 16 * (Noise.soft(505, x / 11.0, y / 11.0, 99, 99) - 0.5));
        return places.MinBy(place => (place.x * 2 - dx) * (place.x * 2 - dx) + (place.y * 2 - dy) * (place.y * 2 - dy)).land;
    }

    private static void waves(Canvas canvas, double[,] inland)
    {
        for (var i = 0; i < 150; i++)
        {
            // The margin on the right is wider because a wave reaches to x + 20 and the grid is
            // read at x + 12. With noise below 1, x is at most 609.
            int x = 20 + (int)(Noise.at(511, i) * (WIDTH - 50)), y = 20 + (int)(Noise.at(512, i) * (HEIGHT - 40));
            // Both ends must lie deeper than -28, well past the -20 where the last water band
            // begins, so the two wave shades stand on one even colour.
            if (inland[x, y] < -28 && inland[x + 12, y] < -28)
            {
                canvas.fill(Shape.curve(1, 2.2, x, y, x + 6, y - 3, x + 12, y), Palette.water[3]);
                canvas.fill(Shape.curve(1, 2.2, x + 10, y + 4, x + 15, y + 1.5, x + 20, y + 4), Palette.water[1]);
            }
        }
    }

    /// <summary>What stands at the places and grows between them, the nearer things in front.</summary>
    private static void scenery(Canvas canvas, double[,] inland)
    {
        // At the upper edge things stand below their place.
        const int size = 20, foot = 3, edge = 8;
        // Here y is the foot of the thing, normally 3 above its place. Where the doubled y is 31
        // or less, 20 pixels don't fit above, so it hangs below: a place at y = 8 gives 16 + 23 =
        // 39, and the thing fills 19 to 39.
        var things = places.Select(place => (x: place.x * 2, y: place.y * 2 + (place.y * 2 > size + foot + edge ? -foot : foot + size), size, draw: place.landmark)).ToList();
        for (var y = 20; y < HEIGHT - 20; y += 11)
        {
            for (var column = 1; column < 45; column++)
            {
                var x = column * 14 + (int)(Noise.at(521, column, y) * 10);
                // Noise of 0.3 or less leaves gaps. Take sees just the landmarks, which went into
                // the list first, so plants keep clear of them but not of each other.
                var isFree = x < WIDTH - 20 && inland[x, y] > 7 && Noise.at(522, column, y) > 0.3
                    && things.Take(places.Length).All(landmark => Math.Abs(landmark.x - x) > 17 || Math.Abs(landmark.y - y) > 21);
                if (isFree)
                {
                    // Each land needs an entry with at least one drawer, or this fails. A drawer
                    // listed twice gets two shares: in the woods a noise of 0.2 gives index 0, a
                    // tree, and 0.5 gives index 1, a pine.
                    var kinds = growth[landAt(x, y)];
                    things.Add((x, y, 13, kinds[(int)(Noise.at(523, column, y) * kinds.Length)]));
                }
            }
        }

        foreach ((var x, var y, var side, var draw) in things.OrderBy(thing => thing.y))
        {
            // The stamp is placed by its top left corner, so half the side comes off x and the
            // whole side off the foot.
            Symbols.stamp(canvas, draw, x - side / 2.0, y - side, side);
        }
    }

    /// <summary>
    /// This and the plants below share a grid with its middle at x = 16 and its foot at y = 31, so
    /// they stand on the line that scenery gives them.
    /// </summary>
    private static void tree(Canvas canvas)
    {
        canvas.body(Shape.box(13, 20, 6, 11), Palette.earth, 2);
        canvas.body(Shape.circle(16, 13, 12), Palette.leaf, 6);
    }

    private static void pine(Canvas canvas) => conifer(canvas, Palette.jade);

    private static void snowyPine(Canvas canvas) => conifer(canvas, Palette.dusk);

    private static void conifer(Canvas canvas, Ramp needles)
    {
        canvas.body(Shape.box(13, 24, 6, 7), Palette.earth, 2);
        // The two tiers are joined before shading, so they are modelled as one crown.
        canvas.body(Shape.polygon(5, 26, 16, 9, 27, 26).and(Shape.polygon(8, 16, 16, 1, 24, 16)), needles, 5, 0.3);
    }

    private static void reeds(Canvas canvas) =>
        canvas.body(Shape.stroke(4, 2, 10, 31, 5, 14).and(Shape.stroke(4, 2, 16, 31, 16, 8)).and(Shape.stroke(4, 2, 22, 31, 28, 13)), Palette.marsh, 2, 1);

    private static void cactus(Canvas canvas) =>
        canvas.body(Shape.stroke(8, 7, 16, 31, 16, 6).and(Shape.stroke(5, 5, 5, 11, 5, 19, 16, 19)).and(Shape.stroke(5, 5, 27, 8, 27, 16, 16, 16)), Palette.leaf, 3);

    private static void dune(Canvas canvas) => canvas.body(Shape.blob(0, 31, 10, 17, 18, 15, 32, 31), Palette.sand, 6);

    private static void compass(Canvas canvas, double x, double y) => canvas.layer(rose =>
    {
        rose.body(Shape.ring(x, y, 34, 4), Palette.brass, 2);
        rose.body(Shape.star(x, y, 26, 7, 4, -45), Palette.brass, 4, -0.6);
        // The long star covers the middle of the short slanted one. Its reach of 46 comes back in
        // the red half of the upper point, so the two must change together.
        rose.body(Shape.star(x, y, 46, 9, 4), Palette.brass, 5, 0.4);
        rose.fill(Shape.polygon(x, y - 46, x + 6.4, y - 6.4, x, y), Palette.red[2]);
        rose.body(Shape.circle(x, y, 6), Palette.red, 4);
    }, Palette.PLUM);
}
