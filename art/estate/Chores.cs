/*
 * Draws short animations of four frames each for sowing, harvesting and fishing. The add method
 * registers every frame as a picture of its own, with a closure that hands the frame number to the
 * drawing method. Those methods keep no state between frames: each works out positions from the
 * frame number, fixed tables and noise keyed by an index, so a frame can be drawn alone and in any
 * order. Inside a frame the order of calls matters, because later shapes cover earlier ones.
 */
using Vardeen.Art.Core;
using Vardeen.Art.Creatures;

namespace Vardeen.Art.Estate;

/// <summary>What is done at a manor: sowing and reaping on a bed, casting a line and landing the catch.</summary>
public static class Chores
{
    /// <summary>
    /// The tables in reel and splash hold one entry for each frame, so a higher count needs longer
    /// tables there, and harvest and cast would repeat their default case.
    /// </summary>
    private const int FRAMES = 4;

    private const uint LINE = 0x6A5945;

    private static readonly Ramp cuff = new(0x1E2F5C, 0x2A5796, 0x3C86C8, 0x7ADBE5, 0xD3F7E6);
    private static readonly Ramp steel = new(0x2E2C44, 0x777D92, 0xA8AFBA, 0xDCE1E0, Palette.WHITE);

    public static void add(Gallery gallery)
    {
        void series(string name, int width, int height, Action<Canvas, int> draw)
        {
            for (var i = 0; i < FRAMES; i++)
            {
                // A for variable is shared by all closures made in its loop, so a drawing run
                // after the loop would see i = 4. The copy keeps each frame's own number.
                var frame = i;
                gallery.add($"estate/x2/{name}__0{frame}_frame_{frame}", width, height, canvas => draw(canvas, frame));
            }
        }

        series("action_effects/01_sow_seed", 64, 48, sow);
        series("action_effects/03_harvest", 64, 48, harvest);
        series("action_effects/06_cast_line", 64, 56, cast);
        series("action_effects/07_reel_catch", 64, 64, reel);
        series("fish/10_bobber_ripple", 24, 16, ripple);
        series("fish/11_catch_splash", 40, 36, splash);
    }

    private static void layer(Canvas canvas, Action<Canvas> draw) => canvas.layer(draw, Palette.PLUM);

    /// <summary>
    /// The inner radius is 0.26 of the outer one, which makes the four points thin: size 10 gives
    /// an inner radius of 2.6.
    /// </summary>
    private static void sparkle(Canvas canvas, double x, double y, double size, uint colour = Palette.WHITE) =>
        canvas.fill(Shape.star(x, y, size, size * 0.26, 4), colour);

    /// <summary>A hand strews seeds in an arc, from which the first ones reach the soil.</summary>
    private static void sow(Canvas canvas, int frame)
    {
        // The hand moves 17 to the right with each frame while the sine lifts it and lets it sink:
        // handY is about 29.5, 24.5, 25.1 and 30.9.
        double handX = 26 + frame * 17, handY = 34 - Math.Sin((frame + 0.6) * Math.PI / 4) * 10;
        // The count grows by 5 with each frame. In frame 0 both born and age are 0, so the five
        // seeds lie together at (38, 40), beside the hand.
        for (var i = 0; i < 5 + frame * 5; i++)
        {
            // Each seed leaves the hand on its way and falls on.
            double born = Noise.at(841, i) * frame, age = frame - born, x = 26 + born * 17 + 12 + age * 9 * Noise.at(842, i), y = Math.Min(40 + age * (18 + 8 * Noise.at(843, i)), 84 + 8 * Noise.at(844, i));
            // The fall is capped at a resting height of 84 or a little more, different for each
            // seed, so reaching 84 means that the seed is down. At 18 to 26 a frame the drop of 44
            // takes at least 1.7 frames, so none lies before frame 2.
            var lies = y >= 84;
            if (lies)
            {
                canvas.fill(Shape.ellipse(x, y + 1.6, 3.4, 1.6), 0x47282A);
            }

            canvas.fill(Shape.ellipse(x, y, 2.6, 2.2), Palette.PLUM);
            canvas.fill(Shape.ellipse(x, y, 1.7, 1.4), 0xFFE36B);
        }

        // The hand is drawn after the seeds and covers those that are just leaving it. Its shapes
        // are given relative to (handX, handY) and turn with it, from -6 to 21.
        canvas.part(handX, handY, -6 + frame * 9, 1, () =>
        {
            layer(canvas, arm => arm.body(Shape.polygon(-24, -16, -13, -24, -3, -8, -13, -1), cuff, 6, 0.3));
            layer(canvas, band => band.body(Shape.stroke(6, 6, -14, 1, -2, -8), Palette.skin, 2, 1));
            layer(canvas, hand => hand.body(Shape.blob(-10, 1, -4, -7, 5, -6, 11, 0, 8, 6, -1, 9), Palette.skin, 6, 0.4));
            foreach ((var x, var y) in new[] { (12.0, 2.0), (10, 6), (6, 9) })
            {
                layer(canvas, finger => finger.body(Shape.stroke(5, 4.4, x - 7, y - 3, x, y), Palette.skin, 2.4, 0.5));
            }
        });
    }

    /// <summary>A wicker basket, heaped with what the field has given.</summary>
    private static void basket(Canvas canvas, double x, double y, bool isFull) => canvas.part(x, y, 0, 1, () =>
    {
        canvas.fill(Shape.ellipse(2, 0, 31, 5), Palette.PLUM, 0.35);
        // The far rim comes first, then the heap, then the front wall, so that the crops stand
        // inside the basket and their lower ends are hidden.
        layer(canvas, back => back.body(Shape.ellipse(0, -25, 27, 7), Palette.straw, 4, -0.6));
        if (isFull)
        {
            // The heap is enlarged by 1.25 and lowered by 11, so a point at y = -36 ends up at 11
            // - 45 = -34, above the rim.
            canvas.part(0, 11, 0, 1.25, () => heap(canvas));
        }

        layer(canvas, wicker =>
        {
            var side = Shape.polygon(-27, -25, -14, -20, 0, -18.6, 14, -20, 27, -25, 21, -1, 10, 2, -10, 2, -21, -1);
            wicker.body(side, Palette.straw, 9, 0.3);
            for (var row = 0; row < 5; row++)
            {
                for (var i = -7; i <= 7; i++)
                {
                    // The parity of column and row together shifts each row by one strand. The
                    // test is against 0 because the remainder of a negative odd number is -1 in
                    // C#.
                    if ((i + row) % 2 == 0)
                    {
                        wicker.fill(Shape.box(i * 4 - 1.5, -18 + row * 4, 4, 1.4).within(side), Palette.straw[1]);
                    }
                }
            }

            wicker.body(Shape.curve(5, 5, -27, -25, -14, -20, 0, -18.6, 14, -20, 27, -25), Palette.straw, 2.4, 0.8);
        });
    });

    private static void heap(Canvas canvas)
    {
        // The loose leaves form the backdrop; corn, carrot, tomato and greens then overlap each
        // other in the order they are drawn.
        foreach ((var leafX, var turn) in new[] { (-16.0, -30.0), (-12, -8), (12, 12), (17, 34) })
        {
            canvas.part(leafX, -36, turn, 1, () => layer(canvas, leaf => Plant.leaf(leaf, 0, 6, 0, -15, 11, Palette.leaf)));
        }

        layer(canvas, corn =>
        {
            var cob = Shape.ellipse(0, -45, 6.4, 14);
            corn.body(cob, new Ramp(0x8E4F22, 0xC48A34, 0xF8B848, 0xFFE36B, Palette.CREAM), 5, 0.4);
            for (var i = 0; i < 6; i++)
            {
                corn.fill(Shape.box(-7, -56 + i * 4, 14, 1).within(cob), 0xCB8A31);
            }

            Plant.leaf(corn, 0, -30, -9, -46, 8, Palette.leaf, 3);
            Plant.leaf(corn, 0, -30, 9, -46, 8, Palette.leaf);
        });
        layer(canvas, carrot =>
        {
            carrot.body(Shape.blob(-12, -31, -23, -37, -27, -44, -21, -46, -10, -40), Coats.fox, 5, 0.2);
            carrot.fill(Shape.stroke(1.2, 1, -22, -39, -19, -41).and(Shape.stroke(1.2, 1, -16, -36, -13, -38)), 0xC8694A);
        });
        layer(canvas, tomato => tomato.body(Shape.ellipse(15, -36, 10, 9), Coats.red, 7, 0.2));
        canvas.fill(Shape.star(15, -43, 5, 1.6, 5), Palette.leaf[3]);
        canvas.fill(Shape.ellipse(11, -39, 1.8, 1.3), Palette.WHITE);
        layer(canvas, greens => greens.body(Shape.ellipse(-4, -32, 10, 8), Coats.green, 6, 0.8));
        canvas.fill(Shape.curve(1.3, 1, -5, -39, -8, -33, -5, -26).and(Shape.curve(1.3, 1, -3, -39, 1, -34, 1, -28)), Palette.leaf[2]);
    }

    /// <summary>Cut leaves that whirl up and sink again.</summary>
    private static void cuttings(Canvas canvas, double age, int count)
    {
        // The half step spreads the leaves evenly on both sides of x = 64: with 6 leaves, away
        // runs from -0.83 to 0.83. The sine peaks at an age of about 0.83, and Math.Min holds it
        // at 0 from about 1.67 on, so old leaves don't dive below their start.
        for (var i = 0; i < count; i++)
        {
            double away = (i + 0.5) / count * 2 - 1, x = 64 + away * (28 + age * 18), y = 80 - Math.Sin(Math.Min(1, age * 0.6) * Math.PI) * (26 + 18 * Noise.at(845, i)) - 10 * Noise.at(846, i);
            canvas.part(x, y, i * 67 + age * 90, 0.8, () => canvas.layer(leaf => Plant.leaf(leaf, 0, 5, 0, -7, 7, i % 3 == 0 ? Palette.bamboo : Palette.leaf), Palette.leaf[0]));
        }
    }

    private static void sickle(Canvas canvas, double x, double y, double turn) => canvas.part(x, y, turn, 1, () =>
    {
        layer(canvas, grip =>
        {
            grip.body(Shape.stroke(6.4, 5.4, 0, 0, 0, 17), Palette.deck, 3, 0.3);
            grip.fill(Shape.box(-3, -1, 6, 3), Palette.bamboo[3]);
        });
        layer(canvas, blade =>
        {
            // A smaller circle, shifted to the lower left, hollows the larger one into a crescent
            // that is about 8 thick at the upper right. The polygon opens its mouth, and the box
            // removes what would lie beside the grip.
            var moon = Shape.circle(-12, -11, 17).minus(Shape.circle(-16, -7, 14.6)).minus(Shape.polygon(-40, 30, -20, -10, -34, -30, -60, 0)).minus(Shape.box(-4, 1, 20, 20));
            blade.body(moon, steel, 3.4, 0.6);
            blade.fill(Shape.circle(-12, -11, 16.6).minus(Shape.circle(-13, -9.6, 15.6)).within(moon), Palette.WHITE);
        });
    });

    /// <summary>The sickle is raised and sweeps, leaves fly, and a basket is full.</summary>
    private static void harvest(Canvas canvas, int frame)
    {
        switch (frame)
        {
            case 0:
                sickle(canvas, 94, 46, 24);
                sparkle(canvas, 76, 12, 7);
                break;
            case 1:
                // Taking away a slightly wider ellipse that sits 8 higher leaves a band 8 thick at
                // the bottom that thins out to both sides; the box cuts off all above y = 40.
                var sweep = Shape.ellipse(66, 44, 56, 36).minus(Shape.ellipse(68, 36, 60, 36)).minus(Shape.box(0, 0, 128, 40));
                canvas.fill(sweep.grow(1.6), 0x7ADBE5, 0.6);
                canvas.fill(sweep, Palette.WHITE);
                cuttings(canvas, 0.5, 6);
                sickle(canvas, 40, 66, -62);
                break;
            case 2:
                cuttings(canvas, 1.2, 9);
                basket(canvas, 64, 88, isFull: false);
                break;
            default:
                basket(canvas, 64, 88, isFull: true);
                sparkle(canvas, 16, 40, 9);
                sparkle(canvas, 110, 30, 10, 0xFFE36B);
                sparkle(canvas, 30, 16, 6, 0xFFE36B);
                sparkle(canvas, 116, 66, 6);
                break;
        }
    }

    /// <summary>A bamboo rod from the hand to its tip, with a reel, bent by the weight on it.</summary>
    private static void rod(Canvas canvas, params double[] points)
    {
        (var x, var y, var nextX, var nextY) = (points[0], points[1], points[2], points[3]);
        // The step is the unit vector from the hand to the second point, along which grip and reel
        // are placed. A rod needs at least two points, and the first two must differ, or the
        // division by the length yields no usable direction. From (32, 86) to (28, 54) the step is
        // about (-0.12, -0.99).
        double length = Math.Sqrt((nextX - x) * (nextX - x) + (nextY - y) * (nextY - y)), stepX = (nextX - x) / length, stepY = (nextY - y) / length;
        layer(canvas, cane =>
        {
            cane.fill(Shape.curve(5, 1.8, points), Palette.bamboo[2]);
            cane.fill(Shape.curve(1.8, 1, points).move(-0.4, -1), Palette.bamboo[3]);
            cane.body(Shape.stroke(6.4, 6, x - stepX * 4, y - stepY * 4, x + stepX * 11, y + stepY * 11), Palette.red, 3, 0);
        });
        layer(canvas, reel =>
        {
            reel.body(Shape.circle(x + stepX * 15 + 2, y + stepY * 15 + 4, 4.4), steel, 3, 0.2);
            reel.fill(Shape.circle(x + stepX * 15 + 2, y + stepY * 15 + 4, 1.4), Palette.PLUM);
        });
    }

    private static void cast(Canvas canvas, int frame)
    {
        // The game ties its line to this place in every frame.
        const double tipX = 124, tipY = 60;
        switch (frame)
        {
            case 0:
                // The line starts at the last point of the rod given below, (8, 14), and ends at
                // the tie point, so the two lists have to be changed together.
                canvas.fill(Shape.curve(2, 2, 8, 14, 40, 4, 90, 18, tipX, tipY), LINE);
                rod(canvas, 32, 86, 28, 54, 20, 30, 8, 14);
                break;
            case 1:
                canvas.fill(Shape.curve(1, 4.4, 10, 22, 34, 7, 62, 6, 92, 17), Palette.WHITE, 0.85);
                canvas.fill(Shape.curve(1, 3, 26, 30, 44, 20, 64, 19, 80, 26), Palette.WHITE, 0.6);
                canvas.fill(Shape.curve(2, 2, 94, 20, 112, 34, tipX, tipY), LINE);
                rod(canvas, 32, 86, 52, 58, 70, 38, 94, 20);
                break;
            default:
                // Here the rod itself ends at the tie point, so no line is drawn. Only its middle
                // sinks by 1 to 2 in frame 3, while the tip stays put.
                rod(canvas, 32, 86, 62, frame == 2 ? 70 : 71, 94, frame == 2 ? 60 : 62, tipX, tipY);
                break;
        }
    }

    private static void reel(Canvas canvas, int frame)
    {
        // Each row is a rod from the grip to the tip, whose coordinates stand at indices 6 and 7.
        // The tip climbs from y = 72 to y = 6 as the catch comes up.
        double[][] bends = [[82, 92, 104, 74, 118, 66, 125, 72], [82, 90, 102, 64, 114, 46, 125, 50], [82, 90, 96, 58, 106, 32, 119, 26], [82, 90, 90, 56, 98, 26, 104, 6]];
        rod(canvas, bends[frame]);
        if (frame == 3)
        {
            sparkle(canvas, 20, 36, 9, 0xFFE36B);
            sparkle(canvas, 34, 14, 7);
            sparkle(canvas, 118, 44, 7, 0xFFE36B);
            sparkle(canvas, 12, 64, 5);
            return;
        }

        for (var i = 0; i < 4; i++)
        {
            // The remainder scatters the drops at 0, 7, 3 and 10 below each other's level, and
            // frame * 5 lets them fall further from the tip. The cap of 124 below keeps them off
            // the right edge: in frame 0 the last one would otherwise be at 129.
            double x = bends[frame][6] - 8 + i * 4, y = bends[frame][7] + 9 + i * 7 % 11 + frame * 5;
            canvas.fill(Shape.ellipse(Math.Min(x, 124), y, 2, 2.8), Palette.pond[0]);
            canvas.fill(Shape.ellipse(Math.Min(x, 124), y, 1.2, 1.9), Palette.pond[4]);
        }
    }

    private static void ripple(Canvas canvas, int frame)
    {
        // Two rings 4 steps apart make the loop close: the ring at step 3 in the last frame goes
        // on as step 4 in the first. At step 7 the strength is still about 0.18, so it never falls
        // below zero.
        foreach (var wave in new[] { frame, frame + 4 })
        {
            double reach = 4 + wave * 2.7, strength = 1 - wave / 8.5;
            var ring = Shape.ellipse(24, 22, reach, reach * 0.4).minus(Shape.ellipse(24, 22.4, reach - 1.6, reach * 0.4 - 1.3));
            canvas.fill(ring, Palette.pond[5], strength);
        }

        double dip = frame is 1 or 2 ? 1 : 0;
        canvas.part(24, 14 + dip, frame * 2 - 3, 1, () => layer(canvas, bob =>
        {
            bob.fill(Shape.box(-1, -13, 2, 6), Palette.bamboo[3]);
            var ball = Shape.ellipse(0, 0, 6.4, 7.4);
            bob.body(ball, Palette.red, 5, 0.2);
            bob.fill(Shape.box(-8, 1, 16, 10).within(ball), Palette.WHITE);
            bob.fill(Shape.box(1, 2, 8, 10).within(ball), 0xDCE1E0);
            bob.fill(Shape.box(-8, 0, 16, 1.4).within(ball), Palette.RIM_DEEP);
            bob.fill(Shape.ellipse(-2.6, -3.4, 1.5, 1.5), Palette.WHITE);
        }));
        // This patch of water goes over the bobber's lower end, so that it floats in the pond and
        // not on top of it.
        canvas.fill(Shape.ellipse(24, 23.4, 7.4, 2.6), Palette.pond[2], 0.75);
        canvas.fill(Shape.curve(1.4, 1.4, 16.6, 22, 24, 25.4, 31.4, 22), Palette.pond[5]);
    }

    /// <summary>A crown of water that rises, breaks into drops and falls back.</summary>
    private static void splash(Canvas canvas, int frame)
    {
        // Height and width are looked up by frame: the crown shoots up from 20 to 42 and sinks to
        // 26, while the pool keeps widening.
        double high = new[] { 20.0, 42, 40, 26 }[frame], wide = new[] { 13.0, 19, 25, 29 }[frame];
        var pool = Shape.ellipse(40, 62, wide + 8, 8);
        canvas.fill(pool, Palette.pond[3], 0.8);
        canvas.fill(pool.minus(Shape.ellipse(40, 61, wide + 5, 5.8)), Palette.WHITE);
        if (frame < 3)
        {
            canvas.layer(crown =>
            {
                foreach ((var lean, var tall) in new[] { (-0.2, 0.78), (0.24, 0.84), (-1.0, 0.66), (1, 0.7), (-0.58, 1.0), (0.62, 0.94), (0.04, 0.62) })
                {
                    // The tip is moved out by 1.2 times the width and the foot by 0.72, so the
                    // jets spread like a crown. In frame 1 a lean of 1 puts the tip at x = 62.8
                    // over a foot at 53.7.
                    double tipX = 40 + lean * wide * 1.2, tipY = 62 - high * tall;
                    var jet = Shape.polygon(40 + lean * wide * 0.72 - 8, 64, tipX - 1.6, tipY, tipX + 1.6, tipY, 40 + lean * wide * 0.72 + 8, 64);
                    crown.fill(jet, Palette.pond[lean > 0.4 ? 3 : 4]);
                    crown.fill(Shape.ellipse(tipX, tipY, 2.6, 3), Palette.pond[4]);
                    crown.fill(Shape.polygon(40 + lean * wide * 0.72 - 5, 64, tipX - 1, tipY + 6, 40 + lean * wide * 0.72, 64), Palette.WHITE);
                }

                // Covers the feet of the jets, which end in a straight edge at y = 64.
                crown.fill(Shape.ellipse(40, 62, wide * 0.8, 4.4), Palette.pond[3]);
            }, Palette.pond[0]);
        }

        // The drops sit at even angles over a half circle, 4 in the first frame and 10 in the
        // last. The largest rise is now 42 * 1.1 + 6 = 52.2; the cap of 54 would keep higher ones
        // at y = 6 or below the top.
        for (var i = 0; i < 4 + frame * 2; i++)
        {
            double turn = (i + 0.5) / (4 + frame * 2) * Math.PI, far = wide * (1.1 + 0.16 * (i % 3)), x = 40 - Math.Cos(turn) * far, y = 60 - Math.Sin(turn) * Math.Min(54, high * 1.1 + (frame == 3 ? 4 : 6)) + i % 2 * 5;
            var size = i % 2 == 0 ? 2.8 : 2;
            canvas.fill(Shape.ellipse(x, y, size + 1, size + 1.4), Palette.pond[0]);
            canvas.fill(Shape.ellipse(x, y, size, size + 0.5), Palette.pond[4]);
            canvas.fill(Shape.circle(x - 0.6, y - 0.8, 0.9), Palette.WHITE);
        }
    }
}
