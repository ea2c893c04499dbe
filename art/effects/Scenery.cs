/*
 * Paints map scenery and the light round characters as sheets of pictures, and writes the timing
 * data that plays them. The public add runs four groups; entries that need timing go through the
 * private add, which registers a painter under one path and the bytes from template under another.
 * A painter gets a canvas and a picture number, and the motion comes from that number alone, with
 * noise keyed by fixed seeds. Coordinates in the painters are twice the width and height given at
 * registration, so a fire of 32 by 32 is drawn on 64 by 64.
 */
using Vardeen.Art.Core;
using static Vardeen.Art.Effects.Bursts;

namespace Vardeen.Art.Effects;

/// <summary>
/// Fires, waters, animals and auras that maps and actors carry: a sheet of pictures, and a data file that says
/// where each is put, around the foot of the thing, and for how many steps it is shown.
/// </summary>
public static class Scenery
{
    /// <summary>One of the pictures, shown for some steps, moved from its usual place.</summary>
    private readonly record struct Shot(int picture, int steps, int dx = 0, int dy = 0);

    /// <summary>
    /// Four pictures, two steps each, so a round takes eight steps. An entry that uses this run
    /// needs a sheet of at least four pictures.
    /// </summary>
    private static readonly Shot[] flicker = [new(0, 2), new(1, 2), new(2, 2), new(3, 2)];

    private static readonly Ramp gilt = new(Palette.RIM_DARK, Palette.brass[2], Palette.RIM_GOLD, Palette.fire[4], Palette.CREAM);

    public static void add(Gallery gallery)
    {
        fires(gallery);
        waters(gallery);
        animals(gallery);
        auras(gallery);
    }

    /// <summary>Pictures are stacked in their sheet; the foot is the middle of the lower edge unless moved.</summary>
    private static void add(Gallery gallery, int id, int width, int height, int pictures, Action<Canvas, int> draw, Shot[] run, int footX = 0, int footY = 0)
    {
        // The sheet and its timing data are tied together only by the id in both paths, and both
        // must be given the same size and number of pictures.
        gallery.add($"/effauto/eff_{id}", width, height, pictures, draw);

        // For a sheet of 32 by 32 with the flicker run, template cuts at heights 0, 32, 64 and 96,
        // puts each picture at (-16, -32) from the foot and plays 0 0 1 1 2 2 3 3. A shot's own dx
        // and dy, and then footX and footY, are added to that place. The numbers played are places
        // in the run, not pictures, so one picture can occur in several shots with different
        // offsets.
        gallery.add($"/eff_{id}", template(width, height, pictures, run, footX, footY));
    }

    /// <summary>Tells how pictures of one size, stacked in a sheet, follow one another.</summary>
    private static byte[] template(int width, int height, int pictures, Shot[] run, int footX, int footY) => Templates.flat(
        [.. Enumerable.Range(0, pictures).Select(i => (0, i * height, width, height))],
        [.. run.Select(shot => new[] { new Templates.Part(shot.picture, shot.dx - width / 2 + footX, shot.dy - height + footY) })],
        [.. run.SelectMany((shot, i) => Enumerable.Repeat(i, shot.steps))]);

    private static void fires(Gallery gallery)
    {
        add(gallery, 0, 32, 32, 4, (canvas, frame) =>
        {
            // The flame comes first, so that the two crossed logs cover its lower end.
            blaze(canvas, frame, 15, 2, 34, 48);
            foreach ((var from, var to) in new[] { (10.0, 52.0), (52.0, 12.0) })
            {
                canvas.layer(log => log.body(Shape.stroke(8, 7, from, 59, to, 50), Palette.earth, 4, -0.4), Palette.PLUM);
            }
        }, flicker);
        add(gallery, 15, 16, 24, 4, (canvas, frame) => blaze(canvas, frame, 3, 4, 26, 44), flicker);
        add(gallery, 17, 16, 32, 4, (canvas, frame) =>
        {
            blaze(canvas, frame, 5, 2, 22, 32);
            canvas.layer(torch =>
            {
                torch.body(Shape.stroke(8, 5, 16, 34, 16, 60), Palette.earth, 3);
                torch.body(Shape.box(9, 31, 14, 6, 2), Palette.brass, 2);
            }, Palette.PLUM);
        }, flicker);
        add(gallery, 18, 32, 40, 4, (canvas, frame) =>
        {
            // Flame, legs, bowl and rim go from back to front: the bowl hides the tops of the legs
            // and the root of the fire.
            blaze(canvas, frame, 14, 2, 36, 44);
            canvas.layer(brazier =>
            {
                brazier.body(Shape.stroke(4, 4, 20, 52, 14, 78).and(Shape.stroke(4, 4, 44, 52, 50, 78)), Palette.stone, 2, -0.6);
                brazier.body(Shape.polygon(8, 40, 56, 40, 46, 57, 18, 57), Palette.brass, 6, -0.2);
                brazier.body(Shape.box(6, 37, 52, 5, 2), Palette.brass, 2, 0.4);
            }, Palette.PLUM);
        }, flicker);
        add(gallery, 30, 16, 24, 4, (canvas, frame) =>
        {
            // The glow lies under the flame; drawn after it, it would tint the flame as well.
            Shine.light(canvas, 16, 24, 16, 22, Palette.fire[3], 0.7);
            blaze(canvas, frame, 7, 8, 18, 32);
        }, flicker);
        add(gallery, 32, 40, 24, 4, embers, flicker);
    }

    /// <summary>The fire of a forge: low flames over a bed of coals, which glow and dim by turns.</summary>
    private static void embers(Canvas canvas, int frame)
    {
        Shine.light(canvas, 40, 34, 39, 14, Palette.fire[2], 0.5);
        for (var i = 0; i < 6; i++)
        {
            // A quarter of a wave passes with each frame, so four frames close the loop, and i *
            // 0.29 keeps neighbours out of step. Heights run from 10 to 24, and the two middle
            // flames stand 7 higher.
            double lick = Math.Sin((frame / 4.0 + i * 0.29) * 2 * Math.PI), x = 14 + i * 10.4, tall = 17 + 7 * lick + (i is 2 or 3 ? 7 : 0);
            canvas.fill(Shape.curve(10, 1, x, 36, x + 1.5 * lick, 36 - tall * 0.55, x + 3 * lick, 36 - tall), Palette.fire[i % 2 + 1]);
            canvas.fill(Shape.curve(6.5, 1, x, 37, x + lick, 37 - tall * 0.5, x + 2 * lick, 38 - tall * 0.8), Palette.fire[3]);
            canvas.fill(Shape.curve(3.5, 1, x, 37, x + lick, 38 - tall * 0.5), Palette.fire[4]);
        }

        // The coals come after the flames and hide their roots.
        for (var row = 0; row < 3; row++)
        {
            // Even rows hold 9 coals from x = 7, odd rows 10 from x = 3, so that the coals of one
            // row sit over the gaps of the next.
            for (var i = 0; i < 9 + row % 2; i++)
            {
                // Each coal has a fixed start and gains a quarter a frame. One that starts at 0.1
                // goes through 0.1, 0.35, 0.6 and 0.85: ash twice, then fire[2] and fire[3] on its
                // upper face.
                double x = (row % 2 == 0 ? 7 : 3) + i * 8.3, y = 35 + row * 4.2, heat = (Noise.at(71, i, row) + frame / 4.0) % 1;
                canvas.layer(coal =>
                {
                    var lump = Shape.polygon(x - 4.4, y + 1, x - 2, y - 3.4, x + 2.6, y - 3, x + 4.6, y + 1.4, x + 1.6, y + 4, x - 3, y + 3.6);
                    coal.fill(lump, heat > 0.5 ? Palette.fire[1] : Palette.ash[1]);
                    coal.fill(Shape.polygon(x - 3.4, y, x - 1.4, y - 2.6, x + 2, y - 2.2, x + 0.6, y + 0.6), heat > 0.5 ? Palette.fire[heat > 0.75 ? 3 : 2] : Palette.ash[2]);
                }, Palette.wood[0]);
            }
        }

        for (var i = 0; i < 4; i++)
        {
            // The remainder sends a spark back to the coals once it has reached the top; the
            // opacity falls from 1 to 0.5 on the way.
            var rise = (frame / 4.0 + i * 0.27) % 1;
            canvas.fill(Shape.circle(14 + i * 17 + 3 * rise, 24 - 20 * rise, 1.3), Palette.fire[4], 1 - 0.5 * rise);
        }
    }

    private static void blaze(Canvas canvas, int frame, int x, int y, int width, int height)
    {
        // flame is given no position, so it paints on a canvas of its own size, which is then laid
        // at x, y.
        var fire = new Canvas(width, height);
        flame(fire, frame % 4 / 4.0, Palette.fire);
        canvas.draw(fire, x, y);
        for (var i = 0; i < 3; i++)
        {
            // Sparks start at 55 per cent of the height and leave at the upper edge. They are
            // drawn on the outer canvas, not on the flame's, so the edge of the flame's canvas
            // doesn't cut them.
            var rise = (frame % 4 / 4.0 + i * 0.37) % 1;
            canvas.fill(Shape.circle(x + width * (0.3 + 0.2 * i), y + height * (0.55 - 0.55 * rise), 1.6), Palette.fire[4], 1 - rise * 0.6);
        }
    }

    private static void waters(Gallery gallery)
    {
        add(gallery, 19, 32, 16, 4, (canvas, frame) => brook(canvas, frame, 19), flicker);
        add(gallery, 20, 48, 20, 4, (canvas, frame) => brook(canvas, frame, 20), flicker);
        add(gallery, 31, 20, 28, 4, outlet, flicker);
        add(gallery, 22, 20, 32, 6, (canvas, frame) =>
        {
            // Pictures 0 to 2 are the falling drop, at heights 8, 28 and 48; the return keeps the
            // ring out of them.
            if (frame < 3)
            {
                double y = 8 + frame * 20;
                canvas.layer(drop => drop.body(Shape.blob(20, y - 6, 23.4, y + 2, 20, y + 5, 16.6, y + 2), Palette.water, 3, 1), Palette.water[1]);
                canvas.fill(Shape.circle(19, y + 1, 1), Palette.WHITE);
                return;
            }

            // Pictures 3 to 5 give sizes of 1/3, 2/3 and 1, with opacities of 0.9, 0.6 and 0.3. At
            // the smallest the inner ellipse is still about 3.3 by 0.5; a larger cut or an earlier
            // start would bring its radius below zero.
            var size = (frame - 2) / 3.0;
            canvas.fill(Shape.ellipse(20, 57, 17 * size, 6 * size).minus(Shape.ellipse(20, 57, 17 * size - 2.4, 6 * size - 1.5)), Palette.water[5], 1.2 - 0.3 * (frame - 2));
        }, [new(0, 3), new(1, 2), new(2, 2), new(3, 4), new(4, 4), new(5, 5)]);
        add(gallery, 28, 48, 56, 4, fountain, flicker);
    }

    /// <summary>A run of water between wet stones, whose ends fade into the ground or the pond beyond.</summary>
    private static void brook(Canvas canvas, int frame, int seed)
    {
        double w = canvas.width, h = canvas.height;
        // side is -1 for the upper bank and 1 for the lower. It is also part of the sine's phase,
        // so the two banks don't mirror one another.
        double bank(double x, int side) => h / 2 + side * (h * 0.27 + 1.8 * Math.Sin(x / w * 9 + side + seed));
        for (var x = 0; x < w; x++)
        {
            // The opacity grows from 1/9 in the outermost column to 1 in the ninth, at either end.
            double fade = Math.Clamp(Math.Min(x + 1, w - x) / 9, 0, 1), top = bank(x, -1), bottom = bank(x, 1);
            for (var y = (int)top; y < bottom; y++)
            {
                // Both noises move right by a quarter of the canvas width a frame, though their
                // grain differs: 7 * w / 28 here and 5 * w / 20 for the foam. Change one divisor
                // and the foam slides over the water.
                double across = (y - top) / (bottom - top), flow = Noise.soft(seed, x / 7.0 - frame * w / 28, y / 2.6, (int)(w / 7), 16);
                var foam = Noise.soft(seed + 1, x / 5.0 - frame * w / 20, y / 2.0, (int)(w / 5), 16);
                // The strip along the upper bank has a shade of its own, whatever the flow. Foam
                // overrides the shade on the next line, and near the lower bank a value of 0.4 is
                // enough for it, against 0.84 elsewhere.
                var shade = across < 0.14 ? 1 : flow > 0.66 ? 4 : flow > 0.42 ? 3 : 2;
                canvas.dot(x, y, Palette.pond[foam > 0.84 || (across > 0.86 && foam > 0.4) ? 5 : shade], fade);
            }
        }

        // Stones alternate between the banks and are drawn over the water's edge. Their places
        // depend on the seed and i but not on the frame, so they stay put while the water runs.
        for (var i = 0; i < w / 9; i++)
        {
            double x = 6 + i * 9 + 3 * Noise.at(seed + 2, i), size = 1.8 + 1.9 * Noise.at(seed + 3, i), y = bank(x, i % 2 == 0 ? -1 : 1);
            canvas.layer(stone => stone.body(Shape.ellipse(x, y, size * 1.3, size), Palette.limestone, 2, 0.4), Palette.stone[0]);
        }
    }

    /// <summary>Water pouring from a clay pipe into a pool.</summary>
    private static void outlet(Canvas canvas, int frame)
    {
        canvas.fill(Shape.ellipse(20, 49, 18, 6), Palette.pond[2]);
        canvas.fill(Shape.ellipse(20, 49, 15 - frame % 2, 4.4).minus(Shape.ellipse(20, 49, 13 - frame % 2, 3.2)), Palette.pond[4]);
        for (var x = 13; x < 27; x++)
        {
            for (var y = 12; y < 49; y++)
            {
                // Taking the frame from y / 9.0 moves the pattern down by 9 rows a frame. The
                // columns 13 and 26 keep one shade, as the edges of the stream.
                var flow = Noise.soft(31, x / 2.2, y / 9.0 - frame, 16, 4);
                canvas.dot(x, y, Palette.pond[x is 13 or 26 ? 1 : flow > 0.62 ? 5 : flow > 0.4 ? 4 : 3], 0.95);
            }
        }

        Billows.cloud(canvas, Enumerable.Range(0, 6).Select(i => new Billows.Lobe(11 + i * 3.6, 48 + (i + frame) % 2 * 1.6, 3 + (i + frame) % 3 * 0.6, i % 3)), Palette.water, 1, low: 2);
        // The pipe is drawn last and covers the top of the stream, which starts at row 12. Its
        // last box then paints water over the dark mouth, from 13 to 27 like the stream, so that
        // the two join.
        canvas.layer(pipe =>
        {
            pipe.body(Shape.box(8, 1, 24, 14, 5), Palette.roof, 5, 0.2);
            pipe.fill(Shape.ellipse(20, 11, 8.4, 3.6), Palette.wood[0]);
            pipe.fill(Shape.box(13, 11, 14, 4), Palette.pond[4]);
        }, Palette.PLUM);
    }

    /// <summary>Water that springs from a bowl on a column, and falls into a basin in sheets that part into drops.</summary>
    private static void fountain(Canvas canvas, int frame)
    {
        // Everything here goes from back to front: the basin and its water, the column that stands
        // in it, the bowl with its own water, and then what falls and springs. Moving a step
        // changes what hides what.
        canvas.layer(basin =>
        {
            basin.body(Shape.ellipse(48, 97, 46, 13.5).and(Shape.box(2, 90, 92, 7)), Palette.limestone, 6, -0.4);
            basin.body(Shape.ellipse(48, 90, 46, 14), Palette.limestone, 4, 0.7);
            for (var i = -2; i <= 2; i++)
            {
                // The joints follow the curved front of the basin: their upper ends are at 104 in
                // the middle, 102.5 beside it and 98 at the outer ones.
                basin.glaze(Shape.stroke(1.2, 1.2, 48 + i * 17, 104 - i * i * 1.5, 48 + i * 17.5, 110 - i * i * 2), Palette.limestone[2]);
            }
        }, Palette.PLUM);
        pool(canvas, 48, 90, 40, 10.5, frame, 281);
        canvas.layer(column =>
        {
            column.body(Shape.polygon(41, 92, 44, 56, 52, 56, 55, 92), Palette.limestone, 5, 0.1);
            column.body(Shape.box(40, 86, 16, 6, 2), Palette.limestone, 3, 0.4);
        }, Palette.PLUM);
        canvas.layer(bowl =>
        {
            bowl.body(Shape.polygon(26, 47, 70, 47, 61, 57, 53, 61, 43, 61, 35, 57), Palette.limestone, 6, -0.1);
            bowl.body(Shape.ellipse(48, 47, 23, 6.4), Palette.limestone, 3, 0.7);
        }, Palette.PLUM);
        pool(canvas, 48, 47, 19, 4.2, frame, 285);
        // Sheets of water run over the rim, those at the sides first.
        foreach (var side in new[] { -1.0, 1, -0.45, 0.5 })
        {
            // Sheets nearer the middle start and end lower, since they run over the front of the
            // round rim: side 1 falls from 48 to 88, side 0.5 from 50 to 91.
            double from = 48 + side * 22, foot = 48 + side * 29, high = 48 + 4 * (1 - Math.Abs(side)), low = 88 + 6 * (1 - Math.Abs(side));
            var fall = Shape.curve(7, 4.6, from, high, from + side * 5, high + 13, foot, low);
            canvas.fill(fall, Palette.pond[3], 0.9);
            for (var i = 0; i < 5; i++)
            {
                // The root makes the path bend like falling water: after a quarter of the fall a
                // streak has gone half of its way outwards. In four frames it moves by a fifth,
                // the gap between two streaks, so the places match when the loop starts again.
                double along = (i / 5.0 + frame / 20.0) % 1, x = from + (foot - from) * Math.Sqrt(along), y = high + (low - high) * along;
                canvas.fill(Shape.stroke(1.8, 1.4, x + (i % 3 - 1) * 1.5, y, x + (i % 3 - 1) * 1.5 + side, y + 5).within(fall), Palette.pond[i % 2 == 0 ? 5 : 4]);
            }

            Billows.cloud(canvas, Enumerable.Range(0, 4).Select(i => new Billows.Lobe(foot - 5 + i * 3.4, low + (i + frame) % 2, 2.4 + (i + frame) % 3 * 0.5, i % 3)), Palette.water, 1, low: 2);
        }

        // The jet in the middle rises, opens and falls back into the bowl.
        foreach (var side in new[] { -1.0, 1, 0 })
        {
            // For side 1 the points are (49, 46), (52, 25), (59, 22) and (63, 40), an arc that
            // comes down again. For side 0 the last term lifts the end to 14, so the middle jet
            // only rises; it comes last and lies over the other two.
            var jet = Shape.curve(4.4, 2, 48 + side, 46, 48 + side * 4, 20 + Math.Abs(side) * 5, 48 + side * 11, 19 + Math.Abs(side) * 3, 48 + side * 15, 40 - (1 - Math.Abs(side)) * 26);
            canvas.fill(jet, Palette.pond[side == 0 ? 5 : 4], 0.95);
        }

        for (var i = 0; i < 8; i++)
        {
            // Drops rise while along is below 0.55 and fall after that: with the factor 1 they
            // begin at 18, climb about 3 and end at 36. The factor, up to 1.6, makes some fly
            // higher and drop deeper.
            double along = (i / 8.0 + frame / 4.0) % 1, side = i % 2 == 0 ? -1 : 1;
            canvas.fill(Shape.circle(48 + side * (4 + 15 * along), 18 - 40 * along * (0.55 - along) * (1 + i % 3 * 0.3), 1.7), i % 3 == 0 ? Palette.WHITE : Palette.pond[5]);
        }
    }

    /// <summary>Still water in stone, with a ring that runs outwards.</summary>
    private static void pool(Canvas canvas, double x, double y, double wide, double high, int frame, int seed)
    {
        var water = Shape.ellipse(x, y, wide, high);
        canvas.fill(water, Palette.pond[1]);
        // The same ellipse, lowered by 1.8 and cut to the pool, leaves a strip of the first shade
        // along the far edge, as if the rim cast a shadow there.
        canvas.fill(water.move(0, 1.8).within(water), Palette.pond[2]);
        // Frames 0 to 3 give 0.45, 0.6, 0.75 and 0.9 of the pool, fading from 0.75 to 0.3. The
        // frame must stay in that range: at 4 the ring would be 1.05 times as wide as the water.
        var size = 0.45 + 0.15 * frame;
        canvas.fill(Shape.ellipse(x, y + 1, wide * size, high * size).minus(Shape.ellipse(x, y + 1, wide * size - 1.8, high * size - 1.1)), Palette.pond[3], 1.2 - size);
        for (var i = 0; i < wide / 6; i++)
        {
            // This uses seed and seed + 1, so two pools need seeds at least two apart to have
            // glints of their own. The places hold still, and only the length changes, between 4
            // and 6.
            double glintX = x + (Noise.at(seed, i) - 0.5) * wide * 1.5, glintY = y + (Noise.at(seed + 1, i) - 0.4) * high;
            canvas.fill(Shape.stroke(1.1, 1.1, glintX - 2, glintY, glintX + 2 + (i + frame) % 2 * 2, glintY).within(water), Palette.pond[4]);
        }
    }

    private static void animals(Gallery gallery)
    {
        // Picture 2 is carried along an arc, at most 13 up, and from 22 onwards the landing
        // pictures stay in place, the last for 20 steps. The whole leap takes 40 steps.
        Shot[] leap = [new(2, 3, 4, -8), new(2, 3, 10, -13), new(2, 3, 16, -10), new(2, 2, 20, -3), new(3, 4, 22), new(4, 5, 22), new(5, 20, 22)];
        add(gallery, 6, 24, 20, 6, Animals.frog, [new(0, 14), new(1, 5), .. leap]);
        // The same leap after a longer wait: this run lasts 154 steps, the one above 59.
        add(gallery, 11, 24, 20, 6, Animals.frog, [new(0, 35), new(1, 5), new(0, 3), new(1, 5), new(0, 66), .. leap]);
        add(gallery, 7, 24, 24, 3, Animals.hen, [new(0, 14), new(1, 3), new(2, 3), new(1, 2), new(2, 3), new(1, 3), new(0, 12)]);
        add(gallery, 29, 24, 28, 3, Animals.cat, [new(0, 16), new(1, 5), new(2, 5), new(1, 5), new(2, 5), new(0, 4)]);

        // The mouse waits 8 steps, runs on pictures 0 and 1 by turns, 4 further every 2 steps up
        // to 44, and stops at 46. That makes 60 steps.
        var dash = new List<Shot> { new(2, 8) };
        for (var i = 0; i < 12; i++)
        {
            dash.Add(new Shot(i % 2, 2, i * 4));
        }

        dash.Add(new Shot(0, 6, 46));
        dash.Add(new Shot(2, 22, 46));
        add(gallery, 9, 16, 12, 3, Animals.mouse, [.. dash]);
        add(gallery, 12, 16, 12, 3, (canvas, pose) =>
        {
            // The mouse that runs the other way needs both halves of this: the finished picture is
            // mirrored here, and the run below has its dx negated. With one alone it would run
            // backwards.
            var right = new Canvas(canvas.width, canvas.height);
            Animals.mouse(right, pose);
            canvas.draw(right.mirrored(), 0, 0);
        }, [.. dash.Select(shot => shot with { dx = -shot.dx })]);
    }

    private static void auras(Gallery gallery)
    {
        foreach ((var id, var ramp) in new[] { (139, Palette.purple), (140, Palette.red) })
        {
            // footY brings the ring round the feet: its middle is at 102 of 120 in the painting,
            // thus 51 of 60, and 51 - 60 + 8 puts it 1 above the foot.
            add(gallery, id, 72, 60, 4, (canvas, frame) => aura(canvas, frame, ramp), flicker, footY: 8);
        }

        // These two sheets get no timing data from here. Their eight frames are the count that
        // halo divides its turn by, so the two have to change together.
        gallery.add("/custom_eff/premium_aura_163_sheet", 112, 112, 8, (canvas, frame) => halo(canvas, frame, gilt, 3));
        gallery.add("/custom_eff/premium_aura_164_sheet", 104, 104, 8, (canvas, frame) => halo(canvas, frame, Palette.purple, 5));
        // A single picture rocks on the water by its offset alone: 0, 1, 2 and 1 down, in 22
        // steps.
        add(gallery, 50, 128, 96, 1, (canvas, _) => FerryBoat.draw(canvas), [new(0, 6), new(0, 5, 0, 1), new(0, 6, 0, 2), new(0, 5, 0, 1)], footX: 9, footY: -16);
        add(gallery, 51, 44, 54, 3, iceBlock, [new(0, 3), new(1, 3), new(2, 3)], footY: 5);
        add(gallery, 57, 24, 32, 4, (canvas, frame) =>
        {
            blaze(canvas, frame, 5, 2, 38, 58);
            Interface.Symbols.stamp(canvas, Interface.Symbols.skull, 10, 30, 28);
        }, flicker);
    }

    /// <summary>Ribbons of light that chase one another round a standing person, the middle left clear.</summary>
    private static void halo(Canvas canvas, int frame, Ramp ramp, int ribbons)
    {
        // Eight frames turn the ribbons by one gap, not by a full circle: with three ribbons it is
        // 15 degrees a frame and 120 in all, where each ribbon has reached the place of the next.
        // The one middle serves x and y, so the canvas must be square.
        double middle = canvas.width / 2.0, turn = frame * 360.0 / ribbons / 8;
        for (var y = 0; y < canvas.height; y++)
        {
            for (var x = 0; x < canvas.width; x++)
            {
                // off is 0 at 0.76 of the half width and reaches 1 or -1 at 0.97 and 0.55. Pixels
                // beyond are skipped, which leaves the inside clear, and the light fades to
                // nothing at both borders.
                double dx = x + 0.5 - middle, dy = y + 0.5 - middle, off = (Math.Sqrt(dx * dx + dy * dy) / middle - 0.76) / 0.21;
                if (Math.Abs(off) < 1)
                {
                    canvas.dot(x, y, ramp[2], 0.42 * Math.Pow(1 - off * off, 2));
                }
            }
        }

        (double, double) path(int ribbon, double at, double lag, double wave)
        {
            // A ribbon spans 405 / ribbons degrees, 135 for three, while the gap is 120, so each
            // head overlaps the next tail by 15. lag sets a ribbon back by degrees, and wave sways
            // it in and out once along its length.
            double angle = (ribbon * 360.0 / ribbons + turn - lag + at * 405 / ribbons) * Math.PI / 180, reach = middle * (0.76 + wave * 2 / ribbons * Math.Sin(at * Math.PI * 2));
            return (middle + Math.Cos(angle) * reach, middle + Math.Sin(angle) * reach);
        }

        // The width grows from 0 at the tail and closes again within the last sixth, which makes
        // the rounded head.
        double swell(double at) => Math.Pow(at, 1.3) * Math.Pow(Math.Clamp((1 - at) * 6, 0, 1), 0.6) * middle * 0.13;
        // Each colour goes all the way round first, or the tail of one ribbon cuts through the head of the next.
        for (var i = 0; i < ribbons * 4; i++)
        {
            var ribbon = i % ribbons;
            switch (i / ribbons)
            {
                case 0:
                    canvas.fill(Strokes.band(at => path(ribbon, at, 26, -0.05), at => swell(at) * 0.5), ramp[1], 0.7);
                    break;
                case 1:
                    canvas.fill(Strokes.band(at => path(ribbon, at, 0, 0.03), at => swell(at) + 2), ramp[2], 0.8);
                    break;
                case 2:
                    canvas.fill(Strokes.band(at => path(ribbon, at, 0, 0.03), at => swell(at) * 0.8, 0.1), ramp[3]);
                    break;
                default:
                    canvas.fill(Strokes.band(at => path(ribbon, at, 0, 0.03), at => swell(at) * 0.4, 0.35), Palette.WHITE);
                    break;
            }
        }

        for (var i = 0; i < ribbons; i++)
        {
            for (var spark = 0; spark < 4; spark++)
            {
                // The size is a sine over blink, 0 at both ends, so a spark has vanished when its
                // remainder jumps back. Its place doesn't depend on the frame.
                double blink = (frame / 8.0 + Noise.at(165, i, spark)) % 1, angle = (i * 360.0 / ribbons + spark * 31 + 9) * Math.PI / 180;
                double reach = middle * (0.66 + 0.3 * Noise.at(166, i, spark)), size = 6.5 * Math.Sin(Math.PI * blink);
                canvas.fill(Shape.star(middle + Math.Cos(angle) * reach, middle + Math.Sin(angle) * reach, size, size * 0.28, 4), spark % 2 == 0 ? Palette.WHITE : ramp[3]);
            }
        }
    }

    /// <summary>A ring of light on the ground, out of which two streams of fire wind upwards.</summary>
    private static void aura(Canvas canvas, int frame, Ramp ramp)
    {
        Shine.light(canvas, 72, 102, 70, 17, ramp[2], 0.8);
        canvas.fill(Shape.ellipse(72, 102, 60, 14).minus(Shape.ellipse(72, 102, 57, 12.2)), Palette.RIM_GOLD, 0.9);
        canvas.fill(Shape.ellipse(72, 102, 50, 11).minus(Shape.ellipse(72, 102, 48, 10)), ramp[3], 0.8);
        // The far side, -1, is finished before the near one: flames, then the half of the streams
        // on that side.
        for (var side = -1; side <= 1; side += 2)
        {
            for (var x = 12; x < 132; x++)
            {
                // x + 0.5 keeps across within 0.992 of the middle, so the root stays real. A wider
                // range of x than 12 to 131 would make it NaN.
                double across = (x + 0.5 - 72) / 60, foot = 102 + side * 13 * Math.Sqrt(1 - across * across);
                var tall = 5 + 36 * Noise.soft(141, x / 6.5 + side * 3, frame, 32, 4) * Noise.soft(142, x / 17.0, frame, 16, 4);
                for (var y = (int)(foot - tall); y < foot; y++)
                {
                    // up is 0 at the ring and 1 at the tip, and picks the colour. The opacity is
                    // full for about the lowest third, and flames on the far side are weaker
                    // throughout.
                    var up = (foot - y) / tall;
                    canvas.dot(x, y, ramp[up < 0.25 ? 4 : up < 0.55 ? 3 : 2], (side < 0 ? 0.4 : 0.75) * Math.Min(1, 1.5 - 1.4 * up));
                }
            }
            // The half of each stream that passes behind is drawn first.
            stream(canvas, frame, ramp, isInFront: side > 0);
        }

        for (var i = 0; i < 8; i++)
        {
            double rise = (frame / 4.0 + Noise.at(151, i)) % 1, size = 5 * Math.Sin(Math.PI * rise);
            canvas.fill(Shape.star(18 + i * 15, 94 - rise * 84, size, size * 0.3, 4), Palette.fire[4]);
        }
    }

    private static void stream(Canvas canvas, int frame, Ramp ramp, bool isInFront)
    {
        // The layers are the outer loop so that each narrower, later colour lies over the whole
        // strand; inside the steps, the next outer circle would cover the core of the one before.
        for (var layer = 0; layer < 3; layer++)
        {
            for (var step = 0; step < 240; step++)
            {
                // The whole-number division step / 120 gives strand 0 or 1, half a circle apart.
                // Four frames at 45 degrees make 180, so each strand ends where the other began
                // and the loop closes.
                double at = step % 120 / 120.0, angle = (step / 120 * 180 + frame * 45 + at * 300) * Math.PI / 180, reach = 58 - 14 * at, depth = Math.Sin(angle);
                // Of all the points, each call keeps only those on its own side of the body;
                // aura's two calls together draw the full strands.
                if (depth > 0 != isInFront)
                {
                    continue;
                }

                var size = Math.Sin(Math.PI * Math.Pow(at, 0.7)) * (2.7 + 1.3 * depth) - layer * 1.1 + 0.9;
                if (size > 0.5)
                {
                    canvas.fill(Shape.circle(72 + Math.Cos(angle) * reach, 98 - at * 74 + depth * (13 - 5 * at), size), ramp[layer + 2]);
                }
            }
        }
    }

    /// <summary>Ice that closes round a body: crystals shoot up at its foot, then one clear block holds it.</summary>
    private static void iceBlock(Canvas canvas, int stage)
    {
        // stage is an index into three heights of the block's top and must be 0, 1 or 2. The other
        // points hang from top, while the lower edge stays at 98 to 105.
        var top = new[] { 70.0, 38.0, 8.0 }[stage];
        var block = Shape.polygon(10, 98, 13, top + 20, 27, top + 5, 46, top, 64, top + 7, 75, top + 24, 79, 98, 62, 105, 26, 105);
        Shape left = Shape.polygon(10, 98, 13, top + 20, 27, top + 5, 31, top + 24, 27, 105).within(block), right = Shape.polygon(79, 98, 75, top + 24, 64, top + 7, 60, top + 27, 62, 105).within(block);
        var lid = Shape.polygon(27, top + 5, 46, top, 64, top + 7, 60, top + 27, 31, top + 24).within(block);
        canvas.fill(block, Palette.water[3], 0.42);
        canvas.fill(left, Palette.water[5], 0.42);
        canvas.fill(right, Palette.water[1], 0.4);
        canvas.fill(lid, Palette.water[5], 0.62);
        canvas.fill(Shape.stroke(1.6, 1.6, 13, top + 21, 31, top + 24, 60, top + 27, 75, top + 25).and(Shape.stroke(1.6, 1.2, 31, top + 24, 27, 104)).within(block), Palette.WHITE, 0.9);
        canvas.fill(Shape.stroke(1.4, 1.2, 60, top + 27, 62, 104).within(block), Palette.water[4], 0.8);
        // These streaks aren't cut to the block and reach down to top + 61. At stage 0 that is
        // 131, below the block's lower edge at 105; at stage 1 it is 99 and fits.
        if (stage > 0)
        {
            canvas.fill(Shape.polygon(36, top + 34, 43, top + 34, 36, top + 58, 33, top + 58).and(Shape.polygon(47, top + 34, 50, top + 34, 43, top + 58, 40, top + 58)), Palette.WHITE, 0.6);
            canvas.fill(Shape.stroke(1.2, 1, 66, top + 34, 69, top + 44, 65, top + 51, 70, top + 61), Palette.WHITE, 0.7);
        }

        // Taking the block shrunk by 2 from the block itself leaves a rim 2 wide along the inside
        // of its edge.
        canvas.fill(block.minus(block.grow(-2)), Palette.water[1], 0.95);
        canvas.fill(Shape.blob(24, top + 5, 34, top - 2, 46, top - 4, 60, top + 1, 67, top + 8, 58, top + 8, 52, top + 12, 44, top + 7, 34, top + 10), Palette.WHITE);
        foreach ((var x, var tall, var lean) in new[] { (9.0, 26.0, -5.0), (76, 30, 6), (20, 17, -3), (66, 20, 4), (44, 13, 1), (32, 20, 2), (55, 16, -2) })
        {
            // Crystals stand at 0.7, 0.85 and 1 of their height through the stages, so the one of
            // 26 grows from 18.2 to 22.1 and 26. The two tallest are drawn first, and the shorter
            // ones stand before them.
            var high = tall * (0.7 + 0.15 * stage);
            canvas.layer(crystal =>
            {
                var spike = Shape.polygon(x - 6, 107, x - 5 + lean * 0.6, 107 - high * 0.7, x + lean, 107 - high, x + 5 + lean * 0.5, 107 - high * 0.62, x + 6, 107);
                crystal.fill(spike, Palette.water[3]);
                crystal.fill(Shape.polygon(x - 6, 107, x - 5 + lean * 0.6, 107 - high * 0.7, x + lean, 107 - high, x - 1, 107).within(spike), Palette.water[5]);
            }, Palette.water[1]);
        }
    }
}
