/*
 * Draws an effect's solid objects on the canvas it is handed. Motion comes in as a number such as
 * time, height or grown, a variant as a seed or kind, and nothing is kept between calls. Outlines
 * are built with Shape, joined or clipped, and painted back to front, so later pieces cover the
 * joints of earlier ones. roots, waterClaw and column end with a row of Billows lobes over the cut
 * foot. bullet stands apart: it wraps a drawing into one that takes a frame number and derives
 * heading and time from it.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Effects;

/// <summary>Solid things that fly, fall, stand in the ground or lie on it during an effect.</summary>
public static class Things
{
    /// <summary>
    /// A shot drawn pointing right, for the game's three groups of headings: right, up at 45 degrees, up at 30.
    /// </summary>
    public static Action<Canvas, int> bullet(int frames, Action<Canvas, double> draw) => (canvas, frame) =>
    {
        // The frames split into three equal groups, so `frames` must be a multiple of three and at
        // least 3: below that perGroup is 0 and the division throws, and a remainder can index
        // past the three angles. Of 6 frames, frame 3 opens group 1, at -45 degrees and time 0.
        // Time starts again in each group and stays below 1.
        var perGroup = frames / 3;
        var degrees = new[] { 0.0, -45, -30 }[frame / perGroup];
        var straight = new Canvas(canvas.width, canvas.height);
        straight.aim(degrees);
        draw(straight, (double)(frame % perGroup) / perGroup);
        canvas.draw(straight, 0, 0);
    };

    /// <summary>A bolt of force: a white head, round which its fire streams back into three tongues.</summary>
    public static void bolt(Canvas canvas, double time, Ramp ramp)
    {
        // The head stands 1.4 r from the right edge because the widest disc, 2.3 * 0.56 = 1.29 r,
        // has to fit. On 100 by 60, r is min(16, 12) = 12 and the head lies at 83.2.
        double w = canvas.width, y = canvas.height / 2.0, r = Math.Min(w * 0.16, canvas.height * 0.2), head = w - r * 1.4;
        for (var layer = 0; layer < 4; layer++)
        {
            var thick = r * (2.3 - 0.5 * layer);
            for (var i = -1; i <= 1; i++)
            {
                // Each layer is 0.19 of the full length shorter than the one below, which leaves
                // the outer colours showing at the tips. The wave closes after a time of 1, and i
                // * 0.3 keeps the tongues out of step.
                double wave = Math.Sin((time + i * 0.3) * 2 * Math.PI) * r * 0.22, length = (i == 0 ? w * 0.95 : w * (0.6 + 0.08 * i)) * (1 - 0.19 * layer);
                canvas.fill(Shape.curve(i == 0 ? thick : thick * 0.55, 0.8, head, y + i * r * 0.5, head - length * 0.45, y + i * r * 0.95 + wave * 0.6, head + r - length, y + i * r * 1.25 - wave), ramp[layer + 1]);
            }

            canvas.fill(Shape.circle(head, y, thick * 0.56), ramp[layer + 1]);
        }

        canvas.fill(Shape.circle(head + r * 0.1, y, r * 0.42), Palette.WHITE);
    }

    /// <summary>A pointed dart: thorn, sting or needle.</summary>
    public static void dart(Canvas canvas, Ramp ramp) => canvas.layer(front =>
    {
        double w = canvas.width, y = canvas.height / 2.0, half = Math.Min(w, canvas.height) * 0.2;
        front.body(Shape.polygon(w - 2, y, w * 0.45, y - half, 3, y, w * 0.45, y + half), ramp, half, 0.3);
    }, Palette.PLUM);

    public static void arrow(Canvas canvas) => canvas.layer(front =>
    {
        // Head and feathers keep their size, measured from the two ends, and only the shaft grows
        // with the width. The barbs reach 8 above and below the axis, so the canvas needs a height
        // of at least 16.
        double w = canvas.width, y = canvas.height / 2.0;
        front.body(Shape.stroke(4, 4, 6, y, w - 14, y), Palette.earth, 2);
        front.body(Shape.polygon(w - 2, y, w - 18, y - 8, w - 13, y, w - 18, y + 8), Palette.stone, 3, 0.6);
        front.body(Shape.polygon(2, y - 8, 12, y - 7, 17, y, 12, y + 7, 2, y + 8, 7, y), Palette.red, 3);
    }, Palette.PLUM);

    public static void rocket(Canvas canvas) => canvas.layer(front =>
    {
        double w = canvas.width, y = canvas.height / 2.0;
        front.fill(Shape.polygon(0, y, 8, y - 4, 8, y + 4), Palette.fire[3]);
        // The body runs from 7 to w - 8 and so overlaps the flame behind it and the nose before it
        // by one pixel, which leaves no gap at the joints.
        front.body(Shape.box(7, y - 4, w - 15, 8, 2), Palette.stone, 3);
        front.body(Shape.polygon(w - 1, y, w - 9, y - 4.5, w - 9, y + 4.5), Palette.red, 3);
    }, Palette.PLUM);

    /// <summary>A sword lying point to the right.</summary>
    public static void sword(Canvas canvas, Ramp ramp, double tone) => canvas.layer(front =>
    {
        // Guard and grip take their thickness from the blade's half width, which stops growing at
        // 8, from a height of about 67. The guard is 5 wide and has to span 0.06 * w to touch the
        // blade, which it does up to a width of 83.
        double w = canvas.width, y = canvas.height / 2.0, half = Math.Min(8, canvas.height * 0.12);
        front.body(Shape.polygon(w - 2, y, w - 12, y - half, w * 0.3, y - half * 0.9, w * 0.3, y + half * 0.9, w - 12, y + half), ramp, half, tone);
        front.fill(Shape.stroke(1.2, 1.2, w * 0.34, y, w - 12, y), ramp[2]);
        front.body(Shape.box(w * 0.24, y - half * 2, 5, half * 4, 2), Palette.brass, 2);
        front.body(Shape.stroke(half, half, 5, y, w * 0.24, y), Palette.red, 2);
    }, Palette.PLUM);

    /// <summary>Gnarled roots that burst out of the ground, forked and sharp, with clods of earth at their feet.</summary>
    public static void roots(Canvas canvas, double height)
    {
        double w = canvas.width, h = canvas.height;
        foreach ((var foot, var lean, var tall, var thick) in new[] { (0.3, -0.22, 0.62, 0.12), (0.72, 0.2, 0.7, 0.12), (0.44, 0.1, 0.98, 0.17), (0.18, -0.12, 0.36, 0.1), (0.84, 0.1, 0.4, 0.1), (0.6, -0.06, 0.52, 0.12) })
        {
            // The bend is opposite to the lean, so a root first bows out and then sweeps over.
            // With w = 100, foot 0.3 and lean -0.22 it starts at 30, passes 38.8 and ends at 8.
            double x = w * foot, high = (h - 4) * tall * height, tip = x + w * lean, bend = -w * lean * 0.5;
            canvas.layer(root =>
            {
                var stem = Shape.curve(w * thick, 1, x, h + 2, x + bend * 0.8, h - high * 0.36, x + w * lean * 0.9, h - high * 0.7, tip, h - high);
                var side = lean > 0 ? -1 : 1;
                var fork = Shape.curve(w * thick * 0.55, 1, x + bend * 0.7, h - high * 0.34, x + bend + side * w * 0.05, h - high * 0.52, x + bend + side * w * 0.09, h - high * 0.72);
                // Only roots above half height carry the fork, which parts on the side of the bow.
                // Joined into one shape, stem and fork are shaded as one body.
                root.body(tall > 0.5 ? stem.and(fork) : stem, Palette.timber, w * thick * 0.5, 0.5);
                for (var i = 1; i < 4; i++)
                {
                    root.glaze(Shape.curve(1.2, 1, x + (i - 2) * w * 0.02, h - high * 0.1 * i, x + bend * 0.7 + (i - 2) * 2, h - high * (0.16 + 0.12 * i)).within(stem), Palette.timber[1]);
                }
            }, Palette.wood[0]);
        }

        Billows.cloud(canvas, Enumerable.Range(0, 8).Select(i => new Billows.Lobe(w * (0.12 + 0.108 * i), h - 2.5 + i % 2, w * (0.05 + 0.016 * (i % 3)), i % 3)), Palette.earth, 1, low: 1);
    }

    /// <summary>A hand of water that reaches up out of the ground and closes its talons.</summary>
    public static void waterClaw(Canvas canvas, double height)
    {
        // Closing follows the square of the height, so the talons curl in late: the outer tips
        // stand 0.33 of the width from the middle at half height and 0.13 at full height.
        double w = canvas.width, h = canvas.height, x = w / 2, closing = height * height;
        foreach (var side in new[] { -1.0, 1.0, -0.5, 0.5, 0 })
        {
            double high = (h - 8) * height * (side == 0 ? 1 : 0.97 - 0.22 * Math.Abs(side)), wide = side * w * (0.34 + 0.06 * height), tip = side * w * (0.4 - 0.27 * closing);
            canvas.layer(talon =>
            {
                var water = Shape.curve(w * 0.17, 1, x + side * w * 0.17, h + 2, x + wide, h - high * 0.42, x + wide * 0.98, h - high * 0.72, x + tip + (side == 0 ? w * 0.05 : 0), h - high);
                talon.fill(water, Palette.water[2]);
                // Each lighter copy is shrunk, moved to the left and cut back to the talon's
                // outline, so a darker edge remains on the right and nothing spills over.
                talon.fill(water.grow(-1.4).move(-1.2, -0.6).within(water), Palette.water[3]);
                talon.fill(water.grow(-w * 0.045).move(-1.6, 0).within(water), Palette.water[4]);
                talon.fill(Shape.curve(1.8, 1, x + wide * 0.96 - 2, h - high * 0.5, x + wide * 0.97 - 2, h - high * 0.7, x + tip * 1.1, h - high * 0.93).within(water), Palette.WHITE);
            }, Palette.water[0]);
        }

        for (var i = 0; i < 7; i++)
        {
            double at = Noise.at(611, i), drop = 1.2 + 1.4 * Noise.at(612, i);
            canvas.fill(Shape.circle(w * (0.06 + 0.88 * (i + 0.5) / 7), h - (h - 6) * height * (0.35 + 0.6 * at), drop), Palette.water[5]);
        }

        Billows.cloud(canvas, Enumerable.Range(0, 9).Select(i => new Billows.Lobe(w * (0.1 + 0.1 * i), h - 3.5 - i % 2 * 2, w * (0.055 + 0.014 * (i % 3)), i % 3)), Palette.water, 1, low: 2);
    }

    /// <summary>Vines that come up on both sides of a pair of legs, cross in front of them and hold them fast.</summary>
    public static void grip(Canvas canvas, double grown)
    {
        double w = canvas.width, h = canvas.height;
        double[][] vines =
        [
            [w * 0.14, h + 3, w * 0.11, h * 0.8, w * 0.34, h * 0.72, w * 0.68, h * 0.66, w * 0.88, h * 0.5, w * 0.86, h * 0.34],
            [w * 0.86, h + 3, w * 0.89, h * 0.76, w * 0.66, h * 0.6, w * 0.32, h * 0.5, w * 0.13, h * 0.34, w * 0.17, h * 0.18],
            [w * 0.22, h + 3, w * 0.2, h * 0.93, w * 0.5, h * 0.88, w * 0.78, h * 0.9, w * 0.84, h * 0.78],
        ];
        // From the last vine to the first, so that vine 0 lies on top.
        for (var v = vines.Length - 1; v >= 0; v--)
        {
            var line = new List<double>();
            // Fifteen points are spread over the part grown so far, so marks and leaves slide
            // along as a vine lengthens. Later vines run ahead: at grown 0.5 the shares are 0.5,
            // 0.62 and 0.74. The clamp leaves a stump of a fifth and stops at the whole length.
            for (var i = 0; i <= 14; i++)
            {
                (var x, var y) = Shape.along(vines[v], i / 14.0 * Math.Clamp(grown + 0.12 * v, 0.2, 1));
                line.AddRange([x, y]);
            }

            canvas.layer(vine =>
            {
                var stem = Shape.stroke(w * 0.115, 2, [.. line]);
                vine.body(stem, Palette.timber, w * 0.05, 0.7);
                for (var i = 2; i < 13; i += 2)
                {
                    vine.glaze(Shape.stroke(1.2, 1.2, line[2 * i] - 1.5, line[2 * i + 1] + 3, line[2 * i] + 1.5, line[2 * i + 1] - 3).within(stem), Palette.timber[1]);
                }
            }, Palette.wood[0]);
            // Points 3, 7 and 11 carry a leaf. They go on before the next vine is drawn, so a vine
            // in front also covers the leaves of those behind.
            for (var i = 3; i < 14; i += 4)
            {
                double x = line[2 * i], y = line[2 * i + 1] - w * 0.07, turn = i * 60 + v * 40;
                canvas.layer(leaf => leaf.body(Shape.blob(x - 5, y, x, y - 2.8, x + 5, y, x, y + 2.8).turn(turn, x, y), Palette.leaf, 2.5, 0.7), Palette.leaf[0]);
            }
        }
    }

    /// <summary>Ground that has burst open: forked cracks run out from a broken middle.</summary>
    public static void cracks(Canvas canvas, double size, uint dark, uint light)
    {
        double x = canvas.width / 2.0, y = canvas.height / 2.0, thick = Math.Min(x, y) * 0.17;
        var all = Shape.ellipse(x, y, x * 0.08 * size, y * 0.1 * size);
        for (var i = 0; i < 7; i++)
        {
            // The points below swing to either side by less and less, 0.28, -0.18, 0.12 and -0.05,
            // so a crack zigzags near the middle and straightens towards its tip. x and y are
            // scaled apart to follow a canvas that isn't square.
            double angle = (i + 0.6 * Noise.at(101, i)) * 2 * Math.PI / 7, reach = size * (0.66 + 0.3 * Noise.at(102, i));
            (double x, double y) along(double at, double bend) => (x + Math.Cos(angle + bend) * (x - 2) * reach * at, y + Math.Sin(angle + bend) * (y - 2) * reach * at);
            (var ax, var ay) = along(0.3, 0.28);
            (var bx, var by) = along(0.56, -0.18);
            (var cx, var cy) = along(0.8, 0.12);
            (var dx, var dy) = along(1, -0.05);
            (var ex, var ey) = along(0.86, i % 2 == 0 ? -0.42 : 0.4);
            all = all.and(Shape.stroke(thick * size, 0.9, x, y, ax, ay, bx, by, cx, cy, dx, dy)).and(Shape.stroke(thick * size * 0.45, 0.7, bx, by, ex, ey));
        }

        // The cracks are joined beforehand, so the light copy lies under the whole dark shape and
        // shows only as a lower lip. Filled crack by crack, a later light edge would cross earlier
        // dark ones.
        canvas.fill(all.move(0, 1.4), light, 0.85);
        canvas.fill(all, dark);
    }

    /// <summary>Charred rock that is still burning inside: it glows through its cracks and drags flames behind it.</summary>
    public static void burningRock(Canvas canvas, int shape, double size = 0.8)
    {
        double x = canvas.width / 2.0, y = canvas.height / 2.0 + 1.5, room = (Math.Min(canvas.width, canvas.height) / 2.0 - 1.5) * size;
        for (var i = 0; i < 5; i++)
        {
            double side = (i - 2) / 2.0, tall = room * (1.08 + 0.35 * Noise.at(shape + 9, i)) - Math.Abs(side) * room * 0.35, foot = x + side * room * 0.78;
            canvas.fill(Shape.curve(room * 0.62, 1, foot, y, foot + room * 0.1 * side, y - tall * 0.6, foot + room * 0.16 * (Noise.at(shape, i) - 0.3), y - tall), Palette.fire[i % 2 + 2]);
            canvas.fill(Shape.curve(room * 0.3, 1, foot, y, foot, y - tall * 0.78), Palette.fire[4]);
        }

        canvas.layer(front =>
        {
            var points = new double[20];
            for (var i = 0; i < 10; i++)
            {
                double angle = (i + 0.5 * Noise.at(shape + 3, i)) * Math.PI / 5, reach = room * (0.8 + 0.2 * Noise.at(shape + 31, i));
                points[2 * i] = x + Math.Cos(angle) * reach;
                points[2 * i + 1] = y + Math.Sin(angle) * reach;
            }

            var rock = Shape.polygon(points);
            front.body(rock, Palette.ash, room * 0.55, 0.2);
            var veins = Shape.stroke(0, 0, x, y, x, y);
            for (var i = 0; i < 5; i++)
            {
                double angle = (i + 0.5 * Noise.at(shape + 5, i)) * 2 * Math.PI / 5 + shape, bend = i % 2 == 0 ? 0.5 : -0.5;
                veins = veins.and(Shape.stroke(room * 0.2, room * 0.1, x, y, x + Math.Cos(angle + bend) * room * 0.42, y + Math.Sin(angle + bend) * room * 0.42, x + Math.Cos(angle) * room, y + Math.Sin(angle) * room));
            }

            // Three passes, each over the last: a halo 0.8 wider, the vein, and a thin core that
            // keeps 0.3 of room away from the rock's edge. Clipping stops the glow at the rock.
            front.glaze(veins.grow(0.8).within(rock), Palette.fire[1]);
            front.glaze(veins.within(rock), Palette.fire[3]);
            front.glaze(veins.grow(-room * 0.06).within(rock.grow(-room * 0.3)), Palette.fire[4]);
        }, Palette.RIM_DEEP);
    }

    /// <summary>A piece of broken armour: a shoulder plate, a cheek of a helmet, a strip of mail, a torn breastplate.</summary>
    public static void shard(Canvas canvas, int kind) => canvas.layer(front =>
    {
        // The coordinates are fixed and reach about 22 by 20, so a smaller canvas would cut the
        // pieces. A kind outside 0 to 2, negative ones included, gets the last piece.
        var steel = Palette.stone;
        switch (kind)
        {
            case 0:
                var plate = Shape.blob(2.5, 14, 5, 6, 12, 3, 19, 6, 21.5, 14).within(Shape.polygon(0, 0, 24, 0, 24, 15, 18, 12, 15, 16, 10, 12, 6, 16, 0, 13));
                front.body(plate, steel, 5, 0.5);
                front.glaze(Shape.curve(2, 2, 4, 9, 12, 5, 20, 9), Palette.brass[3]);
                break;
            case 1:
                front.body(Shape.polygon(5, 3, 17, 2, 20, 8, 15, 11, 17, 16, 10, 20, 8, 14, 4, 11), steel, 4, 0.3);
                front.glaze(Shape.stroke(2, 2, 5, 4, 17, 3.4), Palette.brass[3]);
                front.fill(Shape.circle(9, 8, 1.3).and(Shape.circle(14, 7.4, 1.3)), steel[0]);
                break;
            case 2:
                for (var i = 0; i < 3; i++)
                {
                    front.body(Shape.blob(2 + i * 6, 8 + i * 2, 8 + i * 6, 5 + i * 2, 9 + i * 6, 12 + i * 2, 5 + i * 6, 16 + i * 1.4, 2 + i * 6, 13 + i * 2), steel, 3, 0.4 - 0.3 * i);
                    front.fill(Shape.circle(5.5 + i * 6, 9 + i * 2, 1), Palette.brass[3]);
                }

                break;
            default:
                front.body(Shape.polygon(3, 5, 9, 2, 12, 6, 20, 4, 18, 11, 21, 15, 13, 19, 11, 14, 4, 16), steel, 4, 0);
                front.body(Shape.star(11.5, 10, 3.6, 1.7, 5), Palette.brass, 2, 0.6);
                break;
        }
    }, Palette.PLUM);

    /// <summary>Black iron that rolls over as it flies: only a casting seam and a dull gleam tell its front from its back.</summary>
    public static void cannonBall(Canvas canvas, double time)
    {
        double x = canvas.width / 2.0, y = canvas.height / 2.0, radius = x - 4;
        canvas.layer(ball =>
        {
            var iron = Shape.circle(x, y, radius);
            ball.body(iron, Palette.cave, radius * 0.9, -1);
            // The seam bows fully down at time 0, is straight at 0.5 and bows fully up at 1. One
            // unit of time is thus half a turn, and time 1 does not yet lead back to time 0.
            double turn = Math.Cos(time * Math.PI), bow = radius * 0.98 * turn;
            ball.glaze(Shape.curve(1.6, 1.6, x - radius, y + radius * 0.2, x, y + bow, x + radius, y - radius * 0.2).within(iron), Palette.cave[0]);
            for (var i = 0; i < 4; i++)
            {
                // Pits sit a quarter turn apart and travel from top to bottom. Each is round at
                // half height and flattens towards the rim; below a sine of 0.15 it is left out as
                // turned away.
                double angle = Math.PI * (time + i * 0.5), pitX = x + (Noise.at(31, i) - 0.5) * radius * 1.2;
                if (Math.Sin(angle) > 0.15)
                {
                    ball.glaze(Shape.ellipse(pitX, y - Math.Cos(angle) * radius * 0.8, 1.6, 1.6 * Math.Sin(angle)), Palette.cave[0]);
                }
            }

            ball.fill(Shape.blob(x - radius * 0.62, y - radius * 0.2, x - radius * 0.4, y - radius * 0.62, x - radius * 0.05, y - radius * 0.72, x - radius * 0.34, y - radius * 0.42), Palette.cave[4], 0.9);
        }, Palette.wood[0]);
    }

    /// <summary>A carved column that has shot up out of the ground, earth still at its foot.</summary>
    public static void column(Canvas canvas)
    {
        double w = canvas.width, h = canvas.height, x = w / 2;
        canvas.layer(front =>
        {
            front.body(Shape.box(x - 11, 12, 22, h - 10), Palette.limestone, 8, 0.2);
            foreach (var groove in new[] { -6.0, -0.5, 5 })
            {
                front.fill(Shape.box(x + groove, 22, 1.6, h - 40), Palette.limestone[2]);
                front.fill(Shape.box(x + groove + 1.6, 22, 1, h - 40), Palette.limestone[5], 0.8);
            }

            front.body(Shape.box(x - 14, 13, 28, 6, 2), Palette.limestone, 3, 0.6);
            front.body(Shape.polygon(x - 12, 12, x - 7, 4, x, 1, x + 7, 4, x + 12, 12), Palette.limestone, 4, 0.3);
            front.body(Shape.box(x - 13, h - 22, 26, 8, 1), Palette.limestone, 3, 0);
            front.body(Shape.box(x - 7, 34, 14, 18, 2), Palette.limestone, 2, -1);
            front.fill(Shape.stroke(2, 2, x - 3.5, 38, x + 3.5, 38, x - 3, 43, x + 3.5, 47, x - 3.5, 48), Palette.fire[3]);
            // This crack and the leaf patch below are placed from the top and reach down to 74,
            // whereas the base ring starts at h - 22: the canvas needs a height of 96 to keep them
            // apart.
            front.fill(Shape.stroke(1.4, 1, x + 10, 56, x + 4, 62, x + 7, 68, x + 2, 74), Palette.limestone[1]);
            front.fill(Shape.blob(x - 12, 58, x - 6, 57, x - 4, 62, x - 9, 66, x - 12, 65), Palette.leaf[2]);
        }, Palette.PLUM);
        Billows.cloud(canvas, Enumerable.Range(0, 7).Select(i => new Billows.Lobe(5 + i * (w - 10) / 6.0, h - 4 + i % 2, 4.2 + i % 3, i % 3)), Palette.earth, 1, low: 1);
    }

    public static void footprint(Canvas canvas, double strength)
    {
        var x = canvas.width / 2.0;
        // Both ellipses touch at row 18 and are joined before the fill, so a strength below 1
        // shades them evenly. The rows are fixed, and the print needs a height of 26.
        canvas.fill(Shape.ellipse(x, 12, 4.4, 6).and(Shape.ellipse(x, 22, 3.4, 4)), Palette.dusk[1], strength);
    }
}
