/*
 * Paints the marks of blows and spells onto a canvas the caller passes in; the flat ones take
 * their proportions from it, so a wide, low canvas makes a circle lie flat. reach, at and disc
 * share one ellipse, half the canvas less a pixel, and the two magic circles are built from petal
 * and disc. spill gives the ragged outlines of scorch and frost, and crystal the ice of frost,
 * icicles and fallingIce. Nothing is kept between calls: what changes comes in through time, turn,
 * size or shape. Later fills cover earlier ones, so the order of calls within a method is part of
 * the picture.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Effects;

/// <summary>What a blow or a spell leaves lying on the ground or standing out of it.</summary>
public static class GroundMarks
{
    /// <summary>How far a point lies from the middle of a flat ellipse, 1 being its rim.</summary>
    private static double reach(Canvas canvas, int x, int y, double size)
    {
        // Measures from the middle of the pixel, hence the 0.5, and takes a pixel off each half so
        // that the rim stays inside the canvas at size 1. With a width of 64, pixel 62 lies at
        // 30.5 / 31 = 0.98, inside, and pixel 63 at 31.5 / 31 = 1.02, outside. A size of zero, or
        // a canvas two pixels wide or high, makes a divisor zero.
        double dx = (x + 0.5 - canvas.width / 2.0) / ((canvas.width / 2.0 - 1) * size), dy = (y + 0.5 - canvas.height / 2.0) / ((canvas.height / 2.0 - 1) * size);
        return Math.Sqrt(dx * dx + dy * dy);
    }

    /// <summary>A ring of light on the ground, sharp outside and soft within.</summary>
    public static void halo(Canvas canvas, double size, Ramp ramp, double strength = 1)
    {
        for (var y = 0; y < canvas.height; y++)
        {
            for (var x = 0; x < canvas.width; x++)
            {
                // The fifth power keeps the inside faint until close to the rim: 0.42 at 0.86,
                // then a jump to the full 1 beyond 0.88. Past 1 nothing is lit, which makes the
                // outer edge sharp.
                double far = reach(canvas, x, y, size), glow = far > 1 ? 0 : Math.Max(Math.Pow(far, 5) * 0.9, far > 0.88 ? 1 : 0);
                // 0.9 times the fifth power passes 0.06 only near 0.58, so the middle of the ring
                // is left untouched. The test comes before strength is applied, so a weak halo
                // covers the same pixels as a strong one.
                if (glow > 0.06)
                {
                    // A line of shade 5 runs between two bands of shade 3, so the ramp needs at
                    // least six shades.
                    canvas.dot(x, y, ramp[far is > 0.91 and < 0.96 ? 5 : far > 0.86 ? 3 : 2], glow * strength);
                }
            }
        }

        for (var i = 0; i < 5; i++)
        {
            // Five sparkles stand 72 degrees apart, just within the rim. Their size follows the
            // height of the canvas until it reaches about 34, where 0.13 of it passes 4.4.
            double angle = (i * 72 + 30) * Math.PI / 180, star = Math.Min(4.4, canvas.height * 0.13);
            canvas.fill(Shape.star(canvas.width / 2.0 * (1 + Math.Cos(angle) * size * 0.9), canvas.height / 2.0 * (1 + Math.Sin(angle) * size * 0.86) - star * 0.4, star, star * 0.28, 4), ramp[5], strength);
        }
    }

    /// <summary>A point on the ground: its direction, and how far it lies from the middle to the rim.</summary>
    private static (double x, double y) at(Canvas canvas, double degrees, double far) =>
        (canvas.width / 2.0 + Math.Cos(degrees * Math.PI / 180) * (canvas.width / 2.0 - 1) * far, canvas.height / 2.0 + Math.Sin(degrees * Math.PI / 180) * (canvas.height / 2.0 - 1) * far);

    /// <summary>
    /// A petal is a four-cornered kite, widest at 55 percent of the way from foot to tip. `wide` is
    /// the angle from its axis to either side, so the whole petal spans twice that. From 0.1 to
    /// 0.84 the side corners lie at 0.1 + 0.74 * 0.55 = 0.51.
    /// </summary>
    private static Shape petal(Canvas canvas, double degrees, double wide, double from, double to)
    {
        (var footX, var footY) = at(canvas, degrees, from);
        (var leftX, var leftY) = at(canvas, degrees - wide, from + (to - from) * 0.55);
        (var tipX, var tipY) = at(canvas, degrees, to);
        (var rightX, var rightY) = at(canvas, degrees + wide, from + (to - from) * 0.55);
        return Shape.polygon(footX, footY, leftX, leftY, tipX, tipY, rightX, rightY);
    }

    /// <summary>
    /// Uses the same rim as `at`, so a disc and a petal given the same share end at the same
    /// distance.
    /// </summary>
    private static Shape disc(Canvas canvas, double far) => Shape.ellipse(canvas.width / 2.0, canvas.height / 2.0, (canvas.width / 2.0 - 1) * far, (canvas.height / 2.0 - 1) * far);

    /// <summary>A heavy hoop with six broad rays, which turn inside it.</summary>
    public static void rayCircle(Canvas canvas, double turn, Ramp ramp)
    {
        Shine.light(canvas, canvas.width / 2.0, canvas.height / 2.0, canvas.width / 2.0, canvas.height / 2.0, ramp[4], 0.9);
        for (var i = 0; i < 6; i++)
        {
            // The grown petal goes down first and leaves a dark edge round the next one. Six rays
            // at 60 degrees look the same again after a turn of 60.
            canvas.fill(petal(canvas, i * 60 + turn, 19, 0.1, 0.84).grow(1), ramp[1]);
            canvas.fill(petal(canvas, i * 60 + turn, 19, 0.1, 0.84), ramp[3]);
            canvas.fill(petal(canvas, i * 60 + turn, 10, 0.2, 0.7), ramp[5]);
        }

        // The hoop comes after the rays because they reach 0.84 and it begins at 0.76, so it
        // covers their tips. Each further hoop is narrower and leaves a border of the one before.
        canvas.fill(disc(canvas, 1).minus(disc(canvas, 0.76)), ramp[1]);
        canvas.fill(disc(canvas, 0.96).minus(disc(canvas, 0.81)), ramp[3]);
        canvas.fill(disc(canvas, 0.94).minus(disc(canvas, 0.87)), ramp[4]);
        // The hub hides the feet of the rays, which begin at 0.1 and would otherwise show as
        // separate points.
        canvas.fill(disc(canvas, 0.25), ramp[1]);
        canvas.fill(disc(canvas, 0.18), ramp[5]);
    }

    /// <summary>A lotus of light that opens flat on the ground, within a ring of beads.</summary>
    public static void lotusCircle(Canvas canvas, double turn, double size, Ramp ramp)
    {
        Shine.light(canvas, canvas.width / 2.0, canvas.height / 2.0, canvas.width / 2.0 * size, canvas.height / 2.0 * size, ramp[3], 0.9);
        canvas.fill(disc(canvas, size).minus(disc(canvas, size * 0.92)), ramp[3]);
        canvas.fill(disc(canvas, size * 0.98).minus(disc(canvas, size * 0.94)), ramp[5]);
        for (var i = 0; i < 16; i++)
        {
            // The first eight petals are the back row: longer, shifted by half a step of 45
            // degrees to show in the gaps, and painted first so that the front row overlaps them.
            var isBack = i < 8;
            var degrees = i * 45 + turn + (isBack ? 22.5 : 0);
            canvas.fill(petal(canvas, degrees, 17, size * 0.2, size * (isBack ? 0.88 : 0.76)), ramp[isBack ? 2 : 3], 0.9);
            canvas.fill(petal(canvas, degrees, 10, size * 0.28, size * (isBack ? 0.78 : 0.66)), ramp[isBack ? 3 : 5], 0.95);
        }

        // Reaches a little beyond the petals' feet at 0.2 of the size and so closes the heart of
        // the flower.
        canvas.fill(disc(canvas, size * 0.22), ramp[4]);
        canvas.fill(disc(canvas, size * 0.13), Palette.WHITE);
    }

    /// <summary>
    /// Sixteen points, 22.5 degrees apart, are each drawn inwards by noise, up to the share
    /// `ragged`. With a size of 0.74, a ragged of 0.34 and a noise of 0.5, a point lies at 0.74 *
    /// 0.83 = 0.61. Size is not part of the noise's input, so a spill that grows under one seed
    /// keeps its outline.
    /// </summary>
    private static Shape spill(Canvas canvas, double size, int seed, double ragged)
    {
        var points = new double[32];
        for (var i = 0; i < 16; i++)
        {
            double angle = i * Math.PI / 8, far = size * (1 - ragged * Noise.at(seed, i));
            points[2 * i] = canvas.width / 2.0 * (1 + Math.Cos(angle) * far);
            points[2 * i + 1] = canvas.height / 2.0 * (1 + Math.Sin(angle) * far);
        }

        return Shape.blob(points);
    }

    /// <summary>A spill of slime that lies flat, with drops about it, and dries from its rim.</summary>
    public static void puddle(Canvas canvas, double time, Ramp ramp)
    {
        // Here time takes away: from 0 to 1 the puddle shrinks to 0.7 and fades to 0.55, whereas
        // scorch and frost grow and strengthen with time.
        double w = canvas.width, h = canvas.height, size = 1 - 0.3 * time, strength = 1 - 0.45 * time;
        // Draws both the place and the size of an ellipse towards the point (0.5, 0.56), so that
        // pool and drops shrink as one. The drop at 0.93 has moved to 0.5 + 0.43 * 0.7 = 0.80 of
        // the width when time is 1.
        Shape at(double x, double y, double wide, double high) => Shape.ellipse(w * (0.5 + (x - 0.5) * size), h * (0.56 + (y - 0.56) * size), w * wide * size, h * high * size);
        var pool = at(0.46, 0.56, 0.32, 0.3).melt(at(0.7, 0.68, 0.2, 0.2), 5).melt(at(0.24, 0.7, 0.16, 0.16), 5).melt(at(0.62, 0.4, 0.18, 0.18), 5);
        var drops = at(0.93, 0.5, 0.045, 0.07).and(at(0.1, 0.44, 0.05, 0.08)).and(at(0.42, 0.1, 0.04, 0.06));
        canvas.fill(pool.and(drops), ramp[1], strength);
        // Shrunk and moved up, this layer leaves the dark rim thicker below than above, and the
        // clip keeps it from passing the outline.
        canvas.fill(pool.and(drops).grow(-1.2).move(0, -0.8).within(pool.and(drops)), ramp[3], strength);
        canvas.fill(pool.grow(-3.4).move(0.6, 0.8), ramp[2], strength);
        // The gleam does not shrink with time, so it is clipped to the pool, which does.
        canvas.fill(Shape.stroke(1.6, 1.2, w * 0.3, h * 0.46, w * 0.46, h * 0.4).within(pool.grow(-1)), ramp[5], strength);
        foreach ((var x, var y, var bubble) in new[] { (0.71, 0.6, 2.7), (0.62, 0.74, 1.4) })
        {
            canvas.fill(Shape.circle(w * x, h * y, bubble * (1 - 0.5 * time)), ramp[4], strength);
            canvas.fill(Shape.circle(w * x - 0.7, h * y - 0.7, 0.8), Palette.WHITE, strength);
        }
    }

    /// <summary>Burnt earth, in whose cracks embers still glow.</summary>
    public static void scorch(Canvas canvas, double time)
    {
        var strength = 0.45 + 0.55 * time;
        // The seed stays fixed while the size goes from 0.74 to 0.98, so one and the same patch
        // spreads.
        var burnt = spill(canvas, 0.74 + 0.24 * time, 314, 0.34);
        canvas.fill(burnt, Palette.ash[1], 0.7 * strength);
        canvas.fill(burnt.grow(-2.4), Palette.ash[0], strength);
        // A stroke without width gives the loop something to join the cracks to. It lies in the
        // corner of the canvas, outside the burnt patch to which the fills below are clipped.
        var glow = Shape.stroke(0, 0, 0, 0, 0, 0);
        for (var i = 0; i < 7; i++)
        {
            // Each crack gets a seventh of the circle and strays by at most half of that if the
            // noise stays within 0 to 1, so neighbours do not change places. The bend turns the
            // middle point half a radian to alternate sides, which makes the crack crooked.
            double angle = (i + 0.5 * Noise.at(315, i)) * 2 * Math.PI / 7, bend = angle + (i % 2 == 0 ? 0.5 : -0.5), x = canvas.width / 2.0, y = canvas.height / 2.0;
            glow = glow.and(Shape.stroke(2.8, 1, x, y, x + Math.Cos(bend) * x * 0.36, y + Math.Sin(bend) * y * 0.36, x + Math.Cos(angle) * x * 0.72, y + Math.Sin(angle) * y * 0.72));
        }

        // Cracks reach 0.72 of the half size, but the patch can be as narrow as 0.74 * 0.66 = 0.49
        // at time 0, so each layer is clipped to it. The layers grow thinner from red to the
        // hottest shade, which leaves a glowing core.
        canvas.fill(glow.grow(0.7).within(burnt), Palette.red[1], strength);
        canvas.fill(glow.within(burnt), Palette.fire[2], strength);
        canvas.fill(glow.grow(-0.7).within(burnt), Palette.fire[4], strength);
    }

    /// <summary>Frozen ground: fronds of rime, with splinters of ice standing at the rim.</summary>
    public static void frost(Canvas canvas, double time)
    {
        double w = canvas.width, h = canvas.height, size = 0.7 + 0.26 * time, strength = 0.5 + 0.5 * time;
        var ice = Palette.water;
        var sheet = spill(canvas, size, 317, 0.26);
        canvas.fill(sheet, ice[3], 0.6 * strength);
        canvas.fill(sheet.grow(-2), ice[4], 0.75 * strength);
        canvas.fill(spill(canvas, size * 0.66, 318, 0.3), ice[5], 0.8 * strength);
        for (var i = 0; i < 9; i++)
        {
            var angle = (i + 0.4 * Noise.at(319, i)) * 2 * Math.PI / 9;
            (double x, double y) at(double far, double lean) => (w / 2 * (1 + Math.Cos(angle + lean) * far * size), h / 2 * (1 + Math.Sin(angle + lean) * far * size));
            (var tipX, var tipY) = at(0.86, 0);
            // Fronds are not clipped to the sheet: noise can draw its rim in to 0.74 of the size,
            // while they reach 0.86, so tips may stand out beyond it.
            canvas.fill(Shape.stroke(1.8, 1, w / 2, h / 2, tipX, tipY), Palette.WHITE, strength);
            foreach (var far in new[] { 0.42, 0.64 })
            {
                (var x, var y) = at(far, 0);
                (var ax, var ay) = at(far + 0.17, 0.24);
                (var bx, var by) = at(far + 0.17, -0.24);
                // Two twigs leave the frond at one point and end 0.17 further out, 0.24 radians to
                // either side, like the barbs of a feather.
                canvas.fill(Shape.stroke(1.3, 0.9, x, y, ax, ay).and(Shape.stroke(1.3, 0.9, x, y, bx, by)), Palette.WHITE, strength);
            }
        }

        // Time does not change within the loop, so its second condition admits all seven splinters
        // or none. They first appear about 2.7 pixels tall and grow to 9, leaning outwards from
        // the middle.
        for (var i = 0; i < 7 && time > 0.3; i++)
        {
            double angle = (i * 51 + 14) * Math.PI / 180, x = w / 2 * (1 + Math.Cos(angle) * 0.8 * size), y = h / 2 * (1 + Math.Sin(angle) * 0.74 * size);
            crystal(canvas, x, y + 2, 2.6, 9 * time, Math.Cos(angle) * 3, ice);
        }
    }

    /// <summary>A crystal standing on its foot: a lit side, a clear one and a dark one.</summary>
    public static void crystal(Canvas canvas, double x, double foot, double half, double tall, double lean, Ramp ramp) => canvas.layer(front =>
    {
        // The outline runs from the left foot over the left shoulder, the tip and the right
        // shoulder to the right foot. Lean moves the tip in full and the shoulders by about two
        // thirds. The faces below repeat these corners, so a number changed here must be changed
        // there too, or gaps open.
        var body = Shape.polygon(x - half, foot, x - half * 0.86 + lean * 0.7, foot - tall * 0.72, x + lean, foot - tall, x + half * 0.9 + lean * 0.66, foot - tall * 0.66, x + half, foot);
        front.fill(body, ramp[3]);
        front.fill(Shape.polygon(x - half, foot, x - half * 0.86 + lean * 0.7, foot - tall * 0.72, x + lean, foot - tall, x - half * 0.1 + lean * 0.6, foot - tall * 0.6, x - half * 0.2, foot), ramp[5]);
        front.fill(Shape.polygon(x + half * 0.5, foot, x + half * 0.46 + lean * 0.6, foot - tall * 0.58, x + half * 0.9 + lean * 0.66, foot - tall * 0.66, x + half, foot), ramp[2]);
        // The small face under the tip closes the space between the lit and the dark side; below
        // it the body's shade 3 stays bare as the clear side.
        front.fill(Shape.polygon(x - half * 0.1 + lean * 0.6, foot - tall * 0.6, x + lean, foot - tall, x + half * 0.46 + lean * 0.6, foot - tall * 0.58), ramp[4]);
    }, ramp[0]);

    /// <summary>One tall crystal among small ones.</summary>
    public static void icicles(Canvas canvas)
    {
        double w = canvas.width, h = canvas.height;
        // Feet lie below the lower edge of the canvas, which cuts them off, so the ice seems to
        // come out of the ground. The tall crystal goes between the outer pair and the two small
        // ones, which stand in front of it.
        crystal(canvas, w * 0.24, h + 2, w * 0.13, h * 0.42, -4, Palette.water);
        crystal(canvas, w * 0.78, h + 2, w * 0.13, h * 0.5, 4, Palette.water);
        crystal(canvas, w * 0.5, h + 4, w * 0.27, h * 0.99, 1, Palette.water);
        crystal(canvas, w * 0.36, h + 2, w * 0.1, h * 0.24, -2, Palette.water);
        crystal(canvas, w * 0.68, h + 2, w * 0.1, h * 0.2, 2, Palette.water);
    }

    /// <summary>A cluster of ice that falls points down.</summary>
    public static void fallingIce(Canvas canvas, int shape)
    {
        double w = canvas.width, h = canvas.height;
        // crystal only builds upwards, so the cluster is made standing on a canvas of its own and
        // turned over as a whole.
        var standing = new Canvas(canvas.width, canvas.height);
        foreach ((var x, var half, var tall, var lean) in new[] { (0.22, 0.13, 0.56, -5.0), (0.8, 0.13, 0.62, 5), (0.36, 0.16, 0.8, -3), (0.66, 0.15, 0.72, 3), (0.5, 0.19, 0.97, 0), (0.3, 0.1, 0.32, -2), (0.7, 0.1, 0.36, 2) })
        {
            // Crystals away from the middle stand slightly higher, 1.4 pixels at x = 0.22, which
            // gives the cluster a rounded root once it is turned.
            crystal(standing, w * x, h - 2 - 5 * Math.Abs(x - 0.5), w * half, h * tall, lean, Palette.water);
        }

        var falling = standing.upsideDown();
        canvas.draw(shape == 0 ? falling : falling.mirrored(), 0, 0);
        // Lies over the turned feet near the upper edge and joins them into one white root.
        canvas.fill(Shape.curve(3, 3, w * 0.12, 6, w * 0.3, 3, w * 0.5, 5, w * 0.7, 3, w * 0.88, 6), Palette.WHITE);
    }

    /// <summary>A barbed thorn, green below and poisonous at the tip; `shape` bends it one way or another.</summary>
    public static void thorn(Canvas canvas, int shape)
    {
        // Shape 2 is upright. Shapes 0 and 4 bend by 9 pixels to either side, and their tips sit
        // at 9 instead of 3, since a bent thorn reaches less high.
        double w = canvas.width, h = canvas.height, bend = (shape - 2) * 4.5, top = 3 + Math.Abs(shape - 2) * 3;
        foreach ((var at, var side) in new[] { (0.36, -1), (0.52, 1), (0.7, -1) })
        {
            // Moves the root of the barb sideways with the bend, more so the higher it sits, to
            // stay near the stem. Barbs are painted before the stem, which covers their roots.
            double x = w / 2 - bend * (1 - at), y = h * at + top * 0.5;
            canvas.layer(barb => barb.body(Shape.curve(7, 1, x, y + 5, x + side * 9, y + 1, x + side * 15, y - 7), Palette.leaf, 3, side < 0 ? 0.4 : -0.4), Palette.leaf[0]);
        }

        var stem = Shape.curve(19, 1.4, w / 2, h + 5, w / 2 - bend, h * 0.55, w / 2 + bend, top);
        canvas.layer(front =>
        {
            front.body(stem, Palette.leaf, 7, 0.2);
            // Both glazes are clipped to the stem, so the poison colours only the upper part of
            // the thorn and not the ground about it.
            front.glaze(Shape.box(0, 0, w, h * 0.3).within(stem), Palette.purple[1]);
            front.glaze(Shape.curve(5, 1, w / 2 - 4, h * 0.34, w / 2 - bend * 0.2 - 2, h * 0.22, w / 2 + bend, top).within(stem), Palette.purple[3]);
        }, Palette.leaf[0]);
        canvas.fill(Shape.blob(w / 2 + bend + 2, top + 8, w / 2 + bend + 4, top + 13, w / 2 + bend + 2, top + 15, w / 2 + bend, top + 13), Palette.leaf[4]);
    }

    /// <summary>A block of ice or an ember, cut into faces that meet off its middle.</summary>
    public static void facets(Canvas canvas, int shape, Ramp ramp)
    {
        double x = canvas.width / 2.0, y = canvas.height / 2.0, room = Math.Min(x, y) - 1.4;
        const int corners = 7;
        var rim = new (double x, double y)[corners];
        for (var i = 0; i < corners; i++)
        {
            // Noise shifts a corner by less than a whole step, so the corners stay in order round
            // the middle and the outline does not cross itself. Distances run from 0.78 to 1 of
            // the room, and shape picks the noise for both.
            double angle = (i + 0.5 * Noise.at(shape + 3, i)) * 2 * Math.PI / corners, far = room * (0.78 + 0.22 * Noise.at(shape + 31, i));
            rim[i] = (x + Math.Cos(angle) * far, y + Math.Sin(angle) * far);
        }

        double topX = x - room * 0.16, topY = y - room * 0.14;
        canvas.layer(front =>
        {
            // Filled whole first, so that no seam between two faces lets the background through.
            front.fill(Shape.polygon([.. rim.SelectMany(corner => new[] { corner.x, corner.y })]), ramp[3]);
            for (var i = 0; i < corners; i++)
            {
                (var ax, var ay) = rim[i];
                (var bx, var by) = rim[(i + 1) % corners];
                // Compares the side on which a face lies with light from above and slightly left.
                // A face straight up at 0.9 of the room gives 0.9 * 0.85 = 0.77 and shade 5; one
                // straight to the right gives -0.50 and shade 2.
                var facing = ((ax + bx) / 2 - x) / room * -0.55 + ((ay + by) / 2 - y) / room * -0.85;
                front.fill(Shape.polygon(ax, ay, bx, by, topX, topY), ramp[facing > 0.5 ? 5 : facing > 0.1 ? 4 : facing > -0.4 ? 3 : 2]);
            }

            if (room > 9)
            {
                // Corners 4 and 5 lie to the upper left and near the top, on the lit side. Blocks
                // with a shorter side under about 21 pixels go without these lines.
                front.fill(Shape.stroke(1.2, 1, topX, topY, rim[4].x, rim[4].y), Palette.WHITE, 0.8);
                front.fill(Shape.stroke(1.2, 1, topX, topY, rim[5].x, rim[5].y), Palette.WHITE, 0.8);
            }
        }, ramp[0]);
    }

    /// <summary>The blade of a giant, thrust up out of the ground and written over with gold.</summary>
    public static void greatBlade(Canvas canvas)
    {
        double w = canvas.width, h = canvas.height, x = w / 2;
        canvas.layer(blade =>
        {
            // The blade is measured in pixels, 26 wide at the shoulders, and only its length
            // follows the canvas. Its foot runs past the lower edge.
            var steel = Shape.polygon(x, 1, x + 13, 19, x + 11, h + 2, x - 11, h + 2, x - 13, 19);
            blade.fill(steel, Palette.stone[3]);
            blade.fill(Shape.polygon(x, 1, x - 13, 19, x - 11, h + 2, x - 3, h + 2, x - 3, 18).within(steel), Palette.stone[5]);
            blade.fill(Shape.polygon(x + 3, 18, x + 3, h + 2, x + 11, h + 2, x + 13, 19, x, 1).within(steel), Palette.stone[2]);
            blade.fill(Shape.polygon(x, 1, x - 3, 18, x + 3, 18), Palette.stone[4]);
            blade.fill(Shape.box(x - 3, 18, 6, h), Palette.stone[1]);
        }, Palette.PLUM);
        // Each sign is 7 pixels tall, so the last ends at 69, whatever the height of the canvas.
        foreach (var y in new[] { 26.0, 38, 50, 62 })
        {
            canvas.fill(Shape.stroke(1.5, 1.5, x - 1.6, y, x + 1.6, y + 2, x - 1.6, y + 5, x + 1.6, y + 7), Palette.fire[4]);
        }

        // Painted last, so that the heaped earth hides where the blade meets the ground. Seven
        // lobes spread evenly from 4 to w - 4.
        Billows.cloud(canvas, Enumerable.Range(0, 7).Select(i => new Billows.Lobe(4 + i * (w - 8) / 6.0, h - 3 + i % 2, 4.4 + i % 3, i % 3)), Palette.earth, 1, low: 1);
    }
}
