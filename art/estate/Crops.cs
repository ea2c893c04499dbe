/*
 * Draws beds of eight kinds of crops at five stages of growth. The add method registers each pair
 * of kind and stage, and paint renders a single pair on a new canvas; both go through draw. That
 * method lays the soil, sets out three rows from back to front and moves the origin to the foot of
 * each plant, so that the plant methods draw upwards with negative y. Seeds are handled there for
 * all kinds, and later stages go to the method stored with the crop. Variation comes from noise
 * and remainders of a seed number, so a bed looks the same each time.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Estate;

/// <summary>
/// Beds of crops, from the sown seed to the harvest. Each kind is known by its seeds, its sprouts, its leaves and,
/// long before it is ripe, by its flowers and green fruit.
/// </summary>
public static class Crops
{
    /// <summary>
    /// The picture is 64 high and the soil 48, which leaves 16 above the back edge for the tall
    /// plants of the rear row.
    /// </summary>
    public const int WIDTH = Bed.WIDTH, HEIGHT = 64;

    /// <summary>
    /// These numbers index the stage names and the size tables in the plant methods, and
    /// comparisons such as stage &gt;= MATURE rely on their rising order.
    /// </summary>
    private const int SEED = 0, SPROUT = 1, YOUNG = 2, MATURE = 3, HARVEST = 4;
    private const int ROWS = 3;

    public static readonly string[] stages = ["00_seed", "01_sprout", "02_young", "03_mature", "04_harvest"];

    /// <summary>How many plants stand in a row, the colours of the seeds, and one plant at any stage after them.</summary>
    private sealed record Crop(string name, int columns, uint seed, uint light, Action<Canvas, int, int> draw);

    /// <summary>
    /// The position in this array is the kind that paint takes. Static fields are set in the order
    /// they are written, so an entry that used one of the ramps below directly would get null; the
    /// plant methods read them only when drawing.
    /// </summary>
    private static readonly Crop[] all =
    [
        new("00_wheat", 9, Palette.bamboo[2], Palette.bamboo[3], wheat),
        new("01_carrot", 6, Palette.loam[3], Palette.loam[4], carrot),
        new("02_corn", 5, 0xF8B848, 0xFFE36B, corn),
        new("03_cabbage", 5, 0x3D3E56, 0x777D92, cabbage),
        new("04_tomato", 5, 0xE6CD97, Palette.CREAM, tomato),
        new("05_eggplant", 5, 0x965CC4, 0xD79FEC, eggplant),
        new("06_pumpkin", 4, 0xF3E0B4, Palette.WHITE, pumpkin),
        new("07_strawberry", 6, 0xCB3A35, 0xF2724A, strawberry),
    ];

    /// <summary>
    /// The shades run from dark to light and are picked by index, 0 to 4, in the code below.
    /// </summary>
    private static readonly Ramp unripe = new(0x2A5A3C, 0x468741, 0x7BB54A, 0x94C95A, 0xBFE070);
    private static readonly Ramp ripeWheat = new(0x782A12, 0x8E4F22, 0xC48A34, 0xF0C24F, 0xFFE36B);
    private static readonly Ramp greenWheat = new(0x2A5A3C, 0x468741, 0x7BB54A, 0xBFE070, 0xF3E0B4);
    private static readonly Ramp orange = new(0x782A12, 0xA84C38, 0xF2724A, 0xFFA63D, 0xFFE36B);
    private static readonly Ramp scarlet = new(Palette.RIM_DEEP, 0x8C2233, 0xCB3A35, 0xF2724A, Palette.BUBBLE);
    private static readonly Ramp aubergine = new(Palette.PLUM, Palette.PLUM, 0x5A3488, 0x965CC4, 0xD79FEC);
    private static readonly Ramp cabbageLeaf = new(0x1C3835, 0x1E6266, 0x468741, 0x79D4AC, 0xD3F7E6);
    private static readonly Ramp cabbageHeart = new(0x2A5A3C, 0x468741, 0x94C95A, 0xBFE070, Palette.CREAM);

    public static void add(Gallery gallery)
    {
        foreach (var crop in all)
        {
            for (var i = 0; i < stages.Length; i++)
            {
                // Each closure needs its own copy, because the loop variable goes on to 5, which
                // is past the end of the stage names and size tables.
                var stage = i;
                gallery.add($"estate/x2/crops/{crop.name}__{stages[stage]}", WIDTH, HEIGHT, canvas => draw(canvas, crop, stage));
            }
        }
    }

    /// <summary>
    /// The kind has to be 0 to 7 and the stage 0 to 4, since both end up as array indices. The
    /// caller gets a canvas made for this call alone.
    /// </summary>
    public static Canvas paint(int kind, int stage)
    {
        var canvas = new Canvas(WIDTH * Gallery.SCALE, HEIGHT * Gallery.SCALE);
        draw(canvas, all[kind], stage);
        return canvas;
    }

    private static void draw(Canvas canvas, Crop crop, int stage)
    {
        Bed.soil(canvas, 0, canvas.height, isMoist: true);
        // A margin of 8 stays free on either side. On a canvas 200 wide, 5 columns are 184 / 5 =
        // 36.8 apart.
        var gap = (canvas.width - 16.0) / crop.columns;
        // Row 0 stands furthest back, 70 above the bottom edge, and each following row is 31
        // lower. Drawing in this order lets the front plants cover the rear ones.
        for (var row = 0; row < ROWS; row++)
        {
            // The middle row stands between the others, so that tall plants don't hide one another.
            var count = crop.columns - row % 2;
            // With five plants the loop visits the columns 0, 4, 1, 3, 2.
            for (var i = 0; i < count; i++)
            {
                // From both ends inwards, so that nothing leans over its neighbour on one side only.
                int column = i % 2 == 0 ? i / 2 : count - 1 - i / 2, seed = row * 16 + column;
                // The seed is unique in the bed as long as a row has at most 16 plants. Noise
                // shifts each plant by up to 1.5 sideways and 1 in depth. The middle row starts
                // half a gap further in and has one plant fewer, so it keeps the same margins.
                double x = 8 + (column + 0.5 + row % 2 * 0.5) * gap + (Noise.at(821, seed) - 0.5) * 3, y = canvas.height - 70 + row * 31 + (Noise.at(822, seed) - 0.5) * 2;
                canvas.part(x, y, 0, 1, () =>
                {
                    // No plant method is called at this stage, which is why their size tables
                    // begin with an unused 0.
                    if (stage == SEED)
                    {
                        sow(canvas, crop, seed);
                        return;
                    }

                    // The shadow grows with the stage, from 9 to 18, but stops at 0.42 of the gap
                    // so that neighbouring shadows don't merge. It is drawn first and lies under
                    // the plant.
                    canvas.fill(Shape.ellipse(1, 0, Math.Min(gap * 0.42, 6 + stage * 3), 3), 0x47282A);
                    crop.draw(canvas, stage, seed);
                });
            }
        }
    }

    /// <summary>Seeds in a hollow that hasn't been closed yet.</summary>
    private static void sow(Canvas canvas, Crop crop, int seed)
    {
        canvas.fill(Shape.ellipse(0, -3, 7.5, 4.4), 0x8F5A3A);
        canvas.fill(Shape.ellipse(0.4, -2.4, 6, 3.2), 0x47282A);
        // Even and odd seeds get two different placings of the pair, so the hollows don't all look
        // alike.
        foreach ((var x, var y) in seed % 2 == 0 ? new[] { (-2.6, -3.2), (2.4, -2) } : [(-2, -1.8), (2.6, -3.2)])
        {
            canvas.fill(Shape.ellipse(x, y, 2.1, 1.7), crop.seed);
            canvas.fill(Shape.ellipse(x - 0.5, y - 0.6, 0.9, 0.7), crop.light);
        }
    }

    /// <summary>The first two leaves.</summary>
    private static void sprout(Canvas canvas, Ramp ramp, double size, double width) => Plant.layer(canvas, young =>
    {
        // All measures follow from size, so one drawing serves several crops: the leaves leave the
        // stem at 0.6 of it and reach out by the full size to either side.
        Plant.stem(young, 2, ramp, 3, 0, 0, 0.4, -size * 0.7);
        Plant.leaf(young, 0, -size * 0.6, -size, -size * 1.2, width, ramp);
        Plant.leaf(young, 0.6, -size * 0.6, size, -size * 1.3, width, ramp, 3);
    });

    private static void wheat(Canvas canvas, int stage, int seed)
    {
        double high = new[] { 0, 11, 24, 42, 44 }[stage];
        var ramp = stage == HARVEST ? ripeWheat : stage == MATURE ? greenWheat : Palette.leaf;
        canvas.layer(straw =>
        {
            foreach ((var lean, var tall) in new[] { (-5.0, 0.82), (5.5, 0.9), (0.5, 1.0) })
            {
                // The lean, cut to a whole number, gives -5, 5 and 0, so the three stalks of a
                // plant draw different noise and each sways by up to 2 on its own.
                double sway = lean + (Noise.at(831, seed, (int)lean) - 0.5) * 4, top = -high * tall;
                straw.fill(Shape.curve(2.2, stage < MATURE ? 1 : 1.6, lean * 0.5, 0, lean * 0.6, top * 0.5, sway, top), ramp[stage == SPROUT ? 3 : 2]);
                straw.fill(Shape.curve(1, 0.8, lean * 0.5 - 0.6, 0, lean * 0.6 - 0.6, top * 0.5, sway - 0.5, top), ramp[3]);
                // Stalks without ears end here; only the two last stages go on to draw them.
                if (stage < MATURE)
                {
                    continue;
                }
                // Ripe ears are heavy and hang over.
                double tipX = sway + (stage == HARVEST ? Math.Sign(lean) * 5 : 0), tipY = top - (stage == HARVEST ? 8 : 12);
                // A ripe ear ends 5 to the side its stalk leans to and 8 above the stalk, a green
                // one straight up and 12 above it.
                straw.fill(Shape.stroke(7.4, 3, sway, top + 4, tipX, tipY), ramp[stage == HARVEST ? 3 : 2]);
                straw.fill(Shape.stroke(4, 1.6, sway - 1.2, top + 2, tipX - 0.8, tipY), ramp[4]);
                for (var i = 0; i < 4; i++)
                {
                    // Four chevrons climb the ear at 0, 1/4, 1/2 and 3/4 of its length. Dividing
                    // by 4.0 matters: with whole numbers t would be 0 for all of them.
                    double t = i / 4.0, x = sway + (tipX - sway) * t, y = top + 2 + (tipY - top - 2) * t;
                    straw.fill(Shape.stroke(1, 1, x - 3 + t, y - 0.8, x, y + 1, x + 3 - t, y - 0.8), ramp[2]);
                }
            }

            // Ripe wheat has no green leaves left, and the sprout is too small for them.
            if (stage is YOUNG or MATURE)
            {
                Plant.leaf(straw, 0, -high * 0.3, -9, -high * 0.62, 3.5, Palette.leaf);
                Plant.leaf(straw, 0, -high * 0.24, 9, -high * 0.5, 3.5, Palette.leaf);
            }
        }, stage == HARVEST ? 0x782A12u : Palette.leaf[0]);
    }

    private static void carrot(Canvas canvas, int stage, int seed)
    {
        if (stage == SPROUT)
        {
            sprout(canvas, Palette.leaf, 6, 2.6);
            return;
        }

        // The root value is how far the carrot stands out of the soil: not at all when young, 3
        // when mature and 11 at harvest. The fronds start at that height, so they move up with it.
        double high = new[] { 0, 0, 16, 25, 25 }[stage], root = stage == HARVEST ? 11 : stage == MATURE ? 3 : 0;
        Plant.layer(canvas, fronds =>
        {
            foreach (var lean in new[] { -1.0, 1, -0.5, 0.55, 0.05 })
            {
                // The more a frond leans, the shorter it is: at a height of 25 the outermost ones
                // rise 17 and the middle one about 26.5.
                double tipX = lean * high * 0.75, tipY = -root - high * (1.08 - Math.Abs(lean) * 0.4);
                fronds.fill(Shape.curve(2, 1.2, 0, -root, tipX * 0.35, (tipY - root) * 0.55, tipX, tipY), Palette.leaf[3]);
                for (var i = 1; i <= 4; i++)
                {
                    // The side shoots sit at 0.47 to 0.98 of the frond's length and shrink from
                    // 4.6 to 2.2 towards its tip.
                    double t = 0.3 + i * 0.17, x = tipX * t, y = -root + (tipY + root) * t, reach = 5.4 - i * 0.8;
                    fronds.fill(Shape.stroke(2.4, 1.4, x, y, x - reach, y - 2.4).and(Shape.stroke(2.4, 1.4, x, y, x + reach, y - 2.4)), Palette.leaf[i % 2 == 0 ? 4 : lean < 0 ? 3 : 2]);
                }
            }
        });
        if (root > 0)
        {
            var top = Shape.blob(-7.4, -root * 0.66, -4, -root - 1.6, 0, -root - 2, 4, -root - 1.6, 7.4, -root * 0.66, 6, 1, -6, 1);
            // Before the harvest only a flat cap shows above the soil. The full outline is meant
            // for a root of 11, with its shoulders at about -7 and its crown at -13.
            var seen = stage == HARVEST ? top : Shape.ellipse(0, -1.4, 4.6, 2.4);
            canvas.fill(seen.grow(1.1), 0x782A12);
            canvas.body(seen, orange, 5, 0.1);
            if (stage == HARVEST)
            {
                canvas.fill(Shape.stroke(1.2, 1, -5, -3, -1, -2.4).and(Shape.stroke(1.2, 1, 2, -6, 5, -6.4)), orange[1]);
                canvas.fill(Shape.ellipse(-3.2, -7.6, 1.5, 1.2), orange[4]);
                // A strip of soil goes over the lower end last, so that the root seems to stick in
                // the ground.
                canvas.fill(Shape.ellipse(0, 1.6, 9, 1.9), 0x683C30);
            }
        }

        // The seed is part of the signature that all crops share. Carrots differ only by the shift
        // that draw gives them.
        _ = seed;
    }

    private static void corn(Canvas canvas, int stage, int seed)
    {
        if (stage == SPROUT)
        {
            Plant.layer(canvas, young =>
            {
                Plant.leaf(young, 0, 0, -6, -13, 4.4, Palette.leaf, 3);
                Plant.leaf(young, 0, 0, 7, -12, 4.4, Palette.leaf);
                Plant.leaf(young, 0, 0, 0.6, -15, 4, Palette.leaf, 3);
            });
            return;
        }

        double high = new[] { 0, 0, 27, 47, 47 }[stage];
        Plant.layer(canvas, stalk =>
        {
            stalk.fill(Shape.stroke(4.4, 3, 0, 0, 0, -high), Palette.leaf[2]);
            stalk.fill(Shape.stroke(1.4, 1, -1, 0, -0.6, -high), Palette.leaf[4]);
            var pairs = stage == YOUNG ? 2 : 3;
            for (var i = 0; i < pairs; i++)
            {
                // The pairs sit at 0.22, 0.48 and 0.74 of the height, and each reaches 1.5 less
                // than the pair below it.
                double y = -high * (0.22 + i * 0.26), reach = 13 - i * 1.5;
                foreach (var side in new[] { -1, 1 })
                {
                    double rise = i == pairs - 1 ? 8 : 6;
                    var arch = Shape.curve(5.4, 1.2, 0, y + side * 2, side * reach * 0.55, y - rise, side * reach, y - 1 + (seed + i) % 2);
                    stalk.fill(arch, Palette.leaf[side < 0 ? 3 : 2]);
                    // The blade is moved up by 1.6 and cropped to its old outline, which leaves
                    // the lower edge in the darker shade and lights the rest.
                    stalk.fill(arch.move(0, -1.6).within(arch), Palette.leaf[side < 0 ? 4 : 3]);
                }
            }

            if (stage >= MATURE)
            {
                foreach (var lean in new[] { -5.0, 5, -2, 2.4 })
                {
                    // The tassel's outer strands end lower than the inner ones: a lean of 5 gives
                    // 6 above the stalk, a lean of 2 gives 7.8.
                    stalk.fill(Shape.stroke(1.8, 1.4, 0, -high, lean, -high - 9 + Math.Abs(lean) * 0.6), Palette.bamboo[stage == HARVEST ? 2 : 3]);
                }
            }
        });
        if (stage < MATURE)
        {
            return;
        }

        // A ripe plant bears an ear on both sides; a mature one has a single green ear, on the
        // right for even seeds and on the left for odd ones.
        foreach (var side in stage == HARVEST ? new[] { -1, 1 } : [seed % 2 == 0 ? 1 : -1])
        {
            // The left ear hangs 8 lower than the right one, so that a ripe pair isn't level. The
            // turn of 18 tips each one outwards.
            double x = side * 5, y = side < 0 ? -17 : -25;
            canvas.part(x, y, side * 18, stage == HARVEST ? 1.1 : 0.9, () => Plant.layer(canvas, ear =>
            {
                if (stage == HARVEST)
                {
                    var cob = Shape.ellipse(0, -4, 5, 9.5);
                    ear.body(cob, new Ramp(0x8E4F22, 0xC48A34, 0xF8B848, 0xFFE36B, Palette.CREAM), 4, 0.4);
                    for (var i = 0; i < 5; i++)
                    {
                        ear.fill(Shape.box(-5, -11 + i * 3.2, 10, 0.9).within(cob), 0xCB8A31);
                    }

                    // The husk comes after the cob and its grooves, so that it wraps around the
                    // lower end.
                    Plant.leaf(ear, 0, 8, -7, -5, 6, Palette.leaf, 3);
                    Plant.leaf(ear, 0, 8, 7, -4, 6, Palette.leaf, 2);
                }
                else
                {
                    ear.body(Shape.ellipse(0, -2, 4.2, 8.5), unripe, 4, 0.3);
                    ear.fill(Shape.stroke(3, 1, 0, -10, 1.6, -14), Palette.lotus[2]);
                }
            }));
        }
    }

    private static void cabbage(Canvas canvas, int stage, int seed)
    {
        if (stage == SPROUT)
        {
            sprout(canvas, cabbageLeaf, 6, 5);
            return;
        }

        // One scale for each stage enlarges the whole plant from its foot, so the leaves below are
        // given only once, at full size.
        var size = new[] { 0, 0, 0.66, 0.95, 1.12 }[stage];
        canvas.part(0, 0, 0, size, () =>
        {
            // The three rear leaves come first and the three front ones over them. Those with y
            // below -10 are the rear ones and get the darker tone.
            foreach ((var x, var y, var wide, var tall) in new[] { (-9.0, -12.0, 8.0, 8.5), (9, -12, 8, 8.5), (0, -16, 8.5, 8), (-10, -5.5, 8, 5.6), (10, -5.5, 8, 5.6), (0, -4, 10, 5.4) })
            {
                Plant.layer(canvas, leaf =>
                {
                    var frill = Shape.ellipse(x, y, wide, tall);
                    leaf.body(frill, cabbageLeaf, 5, y < -10 ? -0.3 : 0.1);
                    leaf.fill(Shape.stroke(1.6, 1, 0, -6, x * 1.25, y * 1.15).within(frill), cabbageLeaf[4]);
                });
            }

            if (stage >= MATURE)
            {
                // The scale of the stage applies here too: the ripe heart measures 10.5 * 1.12,
                // about 11.8, the mature one 7 * 0.95, about 6.7.
                var ball = stage == HARVEST ? 10.5 : 7;
                Plant.layer(canvas, heart =>
                {
                    var head = Shape.ellipse(0, -11, ball, ball * 0.94);
                    heart.body(head, cabbageHeart, 8, 0.3);
                    heart.fill(Shape.curve(1.3, 1, -ball * 0.2, -11 - ball, -ball * 0.5, -10, -ball * 0.15, -3)
                        .and(Shape.curve(1.3, 1, ball * 0.1, -11 - ball, ball * 0.62, -12, ball * 0.6, -6)).within(head), cabbageHeart[1]);
                    heart.fill(Shape.ellipse(-ball * 0.4, -11 - ball * 0.45, 2.2, 1.5), Palette.WHITE);
                });
            }
            else
            {
                Plant.layer(canvas, heart => heart.body(Shape.ellipse(0, -10, 5, 5), cabbageHeart, 4, 0.2));
            }
        });
        _ = seed;
    }

    /// <summary>
    /// The bush, the stake and the places come from climber; what is passed in here draws a single
    /// fruit at the spot it is given.
    /// </summary>
    private static void tomato(Canvas canvas, int stage, int seed) =>
        climber(canvas, stage, seed, Palette.leaf, 7, Palette.bamboo[3], 0xFFE36B, (x, y, isRipe) =>
        {
            var size = isRipe ? 5.8 : 4;
            Plant.fruit(canvas, Shape.ellipse(x, y, size, size * 0.92), isRipe ? scarlet : unripe, 5, isRipe ? Palette.RIM_DEEP : Palette.leaf[0], x - size * 0.36, y - size * 0.36);
            canvas.fill(Shape.star(x, y - size * 0.82, 3.2, 1.2, 5), Palette.leaf[isRipe ? 2 : 1]);
        });

    private static void eggplant(Canvas canvas, int stage, int seed) =>
        climber(canvas, stage, seed, new Ramp(0x1C3835, 0x2A5A3C, 0x38703E, 0x5C9A45, 0x94C95A), 10, 0xD79FEC, 0x965CC4, (x, y, isRipe) =>
        {
            // Every offset is multiplied by this size, so a green fruit is the ripe one shrunk
            // around its place: 15.6 long becomes about 8.6.
            var size = isRipe ? 1 : 0.55;
            var skin = Shape.blob(x - 2.6 * size, y - 6 * size, x + 2.6 * size, y - 6 * size, x + 5.2 * size, y + 4 * size, x, y + 9.6 * size, x - 5.2 * size, y + 4 * size);
            Plant.fruit(canvas, skin, isRipe ? aubergine : new Ramp(Palette.PLUM, 0x5A3488, 0x965CC4, 0x965CC4, 0xD79FEC), 4, Palette.PLUM, x - 2.2 * size, y + 1.5 * size);
            canvas.fill(Shape.blob(x - 4.4 * size, y - 3.4 * size, x, y - 8.4 * size, x + 4.4 * size, y - 3.4 * size, x, y - 5 * size), Palette.leaf[3]);
        });

    /// <summary>A bush bound to a stake, with flowers where the fruit will hang.</summary>
    private static void climber(Canvas canvas, int stage, int seed, Ramp ramp, double width, uint petal, uint heart, Action<double, double, bool> fruit)
    {
        if (stage == SPROUT)
        {
            sprout(canvas, ramp, 7, 3.6);
            return;
        }

        double high = new[] { 0, 0, 21, 37, 38 }[stage];
        // The stake goes in before the bush, so that the leaves grow in front of it, and stands 7
        // higher than the plant.
        if (stage >= MATURE)
        {
            Plant.stake(canvas, 1, high + 7);
        }

        Plant.layer(canvas, bush =>
        {
            Plant.stem(bush, 3, ramp, 2, 0, 0, -1, -high * 0.5, 0.5, -high * 0.9);
            var pairs = stage == YOUNG ? 2 : 4;
            for (var i = 0; i < pairs; i++)
            {
                // The product is worked out from the left, so i / pairs isn't cut to a whole
                // number: four pairs sit at 0.16, 0.345, 0.53 and 0.715 of the height. The reach
                // is greatest for the second pair, 12.2, and falls to 10 at the top.
                double y = -high * (0.16 + 0.74 * i / pairs), reach = 12.5 - Math.Abs(i - 1.2) * 1.4;
                Plant.leaf(bush, 0, y, -reach, y - 5 - (seed + i) % 3, width, ramp, 3);
                Plant.leaf(bush, 0, y - 2, reach, y - 6 + (seed + i) % 3, width, ramp);
            }

            Plant.leaf(bush, 0, -high * 0.78, -3, -high - 5, width * 0.9, ramp, 3);
        });
        (double x, double y)[] places = [(-6.5, -high * 0.3), (6, -high * 0.46), (-4, -high * 0.74), (4.5, -6)];
        // The stage is part of the loop condition, so a young bush gets neither flowers nor fruit.
        for (var i = 0; i < places.Length && stage >= MATURE; i++)
        {
            (var x, var y) = places[i];
            if (stage == HARVEST)
            {
                // The fourth place, low at the foot, stays empty at harvest; it is used only while
                // the plant is mature.
                if (i < 3)
                {
                    fruit(x, y, true);
                }
            }
            else if ((i + seed) % 2 == 0)
            {
                // Places take turns by parity, so each mature bush has two green fruits and two
                // flowers, and the next seed swaps them.
                fruit(x, y, false);
            }
            else
            {
                Plant.flower(canvas, x, y, 4, petal, ramp[0], heart);
            }
        }
    }

    private static void pumpkin(Canvas canvas, int stage, int seed)
    {
        if (stage == SPROUT)
        {
            sprout(canvas, Palette.leaf, 8, 6.5);
            return;
        }

        // Only the young plant is shrunk. Gourds and flowers are drawn outside the scaled part, at
        // stages where the scale is 1.
        var size = stage == YOUNG ? 0.72 : 1;
        canvas.part(0, 0, 0, size, () =>
        {
            Plant.layer(canvas, vine => vine.fill(Shape.curve(2.4, 1.6, -19, -2, -10, -7, 0, -3, 11, -6, 19, -1), Palette.leaf[2]));
            foreach ((var x, var y, var wide) in new[] { (-13.0, -12.0, 9.0), (13, -12, 9), (0, -17, 9), (-17, -4, 7), (17, -4, 7) })
            {
                Plant.layer(canvas, leaf =>
                {
                    var blade = Shape.blob(x, y + wide * 0.5, x - wide * 0.8, y + wide * 0.7, x - wide, y - wide * 0.1, x - wide * 0.4, y - wide * 0.45, x, y - wide * 0.8, x + wide * 0.5, y - wide * 0.4, x + wide, y, x + wide * 0.75, y + wide * 0.7);
                    leaf.body(blade, Palette.leaf, 5, 0.2);
                    leaf.fill(Shape.stroke(1.4, 1, x, y + wide * 0.4, x, y - wide * 0.5).and(Shape.stroke(1.2, 1, x, y + 2, x - wide * 0.6, y - 1)).and(Shape.stroke(1.2, 1, x, y + 2, x + wide * 0.6, y - 1)), Palette.leaf[4]);
                });
            }
        });
        if (stage == MATURE)
        {
            // The green gourd lies left for even seeds and right for odd ones, and the flower
            // takes the other side.
            double side = seed % 2 == 0 ? -1 : 1;
            gourd(canvas, side * 6, -5, 0.52, unripe, 0x2A5A3C);
            Plant.flower(canvas, -side * 8, -11, 5.6, 0xFFA63D, 0xA84C38, 0xFFE36B);
        }
        else if (stage == HARVEST)
        {
            gourd(canvas, 0, -9, 1.02, orange, 0x782A12);
        }
    }

    private static void gourd(Canvas canvas, double x, double y, double size, Ramp ramp, uint rim) => canvas.part(x, y, 0, size, () =>
    {
        canvas.layer(skin =>
        {
            // The ribs go from the outside to the middle, so that each inner one overlaps its
            // neighbours and the centre rib is seen whole.
            foreach ((var at, var wide, var tone) in new[] { (-9.5, 6.5, 0.2), (9.5, 6.5, -0.7), (-5.0, 6.5, 0.5), (5, 6.5, -0.1), (0, 6.4, 0.3) })
            {
                // Outer ribs are a little shorter, 9.6 against 11 in the middle, which rounds the
                // gourd. The grown copy beneath each one leaves a dark seam between them.
                var rib = Shape.ellipse(at, 0, wide, 11 - Math.Abs(at) * 0.15);
                skin.fill(rib.grow(0.8), ramp[1]);
                skin.body(rib, ramp, 6, tone);
            }

            skin.fill(Shape.curve(4.4, 3, 0, -9, 0.6, -13, 4, -15), Palette.leaf[2]);
            skin.fill(Shape.curve(1.4, 1, -0.8, -10, -0.2, -13, 3, -15), Palette.leaf[4]);
            skin.fill(Shape.ellipse(-7, -5, 1.6, 2.2), Palette.CREAM);
        }, rim);
    });

    private static void strawberry(Canvas canvas, int stage, int seed)
    {
        if (stage == SPROUT)
        {
            sprout(canvas, Palette.leaf, 5.5, 4.5);
            return;
        }

        var size = stage == YOUNG ? 0.7 : 1;
        canvas.part(0, 0, 0, size, () =>
        {
            // The rear leaves come first, and each stem runs only 0.6 of the way, where its three
            // leaflets cover the end.
            foreach ((var x, var y) in new[] { (-8.5, -13.0), (8.5, -13), (0, -17), (-10, -6), (10, -6) })
            {
                Plant.layer(canvas, leaf =>
                {
                    Plant.stem(leaf, 1.6, Palette.leaf, 3, 0, -1, x * 0.6, y * 0.6);
                    leaf.body(Shape.ellipse(x - 3, y + 1, 4, 4.2).and(Shape.ellipse(x + 3, y + 1, 4, 4.2)).and(Shape.ellipse(x, y - 2.6, 4, 4.6)), Palette.leaf, 3, y < -10 ? 0.1 : 0.4);
                });
            }
        });
        if (stage < MATURE)
        {
            return;
        }

        (double x, double y)[] places = [(-6.4, -5.4), (6.6, -6), (0, -9.6)];
        for (var i = 0; i < places.Length; i++)
        {
            (var x, var y) = places[i];
            // Of three numbers in a row just one divides by 3, so each mature plant has one green
            // berry and two flowers, and the seed decides which place has the berry.
            if (stage == MATURE && (i + seed) % 3 != 0)
            {
                Plant.flower(canvas, x, y, 4.4, Palette.WHITE, Palette.leaf[0], 0xF8B848);
                continue;
            }

            var grown = stage == HARVEST ? 1.08 : 0.7;
            // The origin moves to the berry's place, so its outline, seeds and cap are given
            // around (0, 0) and grow together, 0.7 when green and 1.08 when ripe.
            canvas.part(x, y, 0, grown, () =>
            {
                var berry = Shape.blob(-5, -3.6, 0, -5, 5, -3.6, 4.2, 2.4, 0, 7, -4.2, 2.4);
                Plant.fruit(canvas, berry, stage == HARVEST ? scarlet : unripe, 5, stage == HARVEST ? Palette.RIM_DEEP : Palette.leaf[0], -2.4, -1.6);
                foreach ((var dx, var dy) in new[] { (1.6, -0.6), (-0.8, 2.4), (2, 3) })
                {
                    canvas.fill(Shape.ellipse(dx, dy, 0.8, 0.8), 0xFFE36B);
                }

                // The green cap comes last, because it has to cover the top edge of the berry.
                canvas.fill(Shape.polygon(-5.4, -4.4, -2, -6.4, 0, -8, 2, -6.4, 5.4, -4.4, 2, -3.6, 0, -2, -2, -3.6), Palette.leaf[3]);
            });
        }
    }
}
