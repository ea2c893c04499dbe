/*
 * Paints large skill effects on a 192-pixel square, with one public method per skill that takes a
 * canvas and a frame from 0 to 7. A method turns the frame number into angles, sizes and
 * strengths, then paints from back to front: glow and streamers first, solid parts over them,
 * glitter last. Two small helpers serve them: one turns an angle and a distance into a point about
 * the middle, the other scatters the twinkling stars. The class keeps no state between frames, so
 * whatever moves must be worked out again from the frame number. Later fills cover earlier ones,
 * so the order of the calls is part of the picture.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Effects;

/// <summary>The two great skills of warriors, assassins, mages and gunners: eight frames on a square of 192.</summary>
public static class ClassSkills
{
    /// <summary>
    /// Changing this number alone does not stretch the animations: the last frame 7, the divisor
    /// 8.0 in glitter and the 45-degree steps below are written out for eight frames.
    /// </summary>
    public const int FRAMES = 8;

    /// <summary>
    /// Centre of the square in both directions. Many shapes below also use plain coordinates
    /// measured for a width of 192, so the two have to change together.
    /// </summary>
    private const double MIDDLE = 96;

    /// <summary>
    /// Six shades from dark to light. The painters pick them by index, and glitter needs indices 4
    /// and 5 to be there.
    /// </summary>
    private static readonly Ramp gold = new(Palette.RIM_COPPER, Palette.brass[1], Palette.brass[2], Palette.RIM_GOLD, Palette.fire[4], Palette.CREAM);
    /// <summary>
    /// The two lightest shades are both white, so glitter drawn with this ramp does not alternate
    /// in colour.
    /// </summary>
    private static readonly Ramp violet = new(Palette.PLUM, Palette.purple[1], Palette.purple[2], Palette.purple[3], Palette.WHITE, Palette.WHITE);
    private static readonly Ramp moon = new(Palette.water[1], Palette.water[2], Palette.air[2], Palette.water[4], Palette.water[5], Palette.WHITE);

    /// <summary>
    /// Turns an angle in degrees and a distance into a point about the middle. As y grows
    /// downwards, 0 points right, 90 down and -90 up: round(-90, 73) gives (96, 23).
    /// </summary>
    private static (double x, double y) round(double degrees, double reach) =>
        (MIDDLE + Math.Cos(degrees * Math.PI / 180) * reach, MIDDLE + Math.Sin(degrees * Math.PI / 180) * reach);

    /// <summary>
    /// Spreads the stars evenly round the circle and shifts each by noise. It uses three seeds in a
    /// row, for phase, angle and distance. These do not depend on the frame, so a star stays in its
    /// place while it twinkles.
    /// </summary>
    private static void glitter(Canvas canvas, int frame, Ramp ramp, double near, double far, int count, int seed)
    {
        for (var i = 0; i < count; i++)
        {
            // The remainder wraps the phase, so that eight frames make one full twinkle and frame
            // 7 leads back to frame 0. A star has no size at phase 0 and its full 7 at phase 0.5.
            double blink = (Noise.at(seed, i) + frame / 8.0) % 1, size = 7 * Math.Sin(Math.PI * blink);
            (var x, var y) = round(i * 360.0 / count + 20 * Noise.at(seed + 1, i), near + (far - near) * Noise.at(seed + 2, i));
            // Rounding down and adding a half puts the star on the centre of a pixel, which keeps
            // its thin rays crisp.
            canvas.fill(Shape.star(Math.Floor(x) + 0.5, Math.Floor(y) + 0.5, size, size * 0.28, 4), ramp[i % 2 + 4]);
        }
    }

    /// <summary>
    /// A round shield of light, whose petals close one after another. It shimmers from the fourth frame on, and bursts in
    /// the last. It looks the same however it is turned, and leaves the one inside visible.
    /// </summary>
    public static void holyShield(Canvas canvas, int frame)
    {
        var isBroken = frame == 7;
        double drift = isBroken ? 13 : 0;
        // Gives 2, 4, 6 and then 8 petals from frame 3 on. The cap matters because petals stand 45
        // degrees apart, and a ninth would cover the first.
        var petals = Math.Min(8, 2 + frame * 2);
        if (!isBroken)
        {
            // The faint disc is set pixel by pixel because its strength follows the distance: 0.1
            // in the middle, rising with the fourth power to 0.44 at radius 84. It also fades in
            // over frames 0 to 3 by the factors 0.3, 0.55, 0.8 and 1.
            for (var y = 0; y < canvas.height; y++)
            {
                for (var x = 0; x < canvas.width; x++)
                {
                    double dx = x + 0.5 - MIDDLE, dy = y + 0.5 - MIDDLE, reach = Math.Sqrt(dx * dx + dy * dy) / 84;
                    if (reach < 1)
                    {
                        canvas.dot(x, y, reach > 0.7 ? gold[4] : gold[3], (0.1 + 0.34 * Math.Pow(reach, 4)) * Math.Min(1, 0.3 + frame * 0.25));
                    }
                }
            }
        }

        for (var i = 0; i < petals; i++)
        {
            // The first petal stands at the top, and the rest follow clockwise.
            double degrees = i * 45 - 90;
            (var shiftX, var shiftY) = (Math.Cos(degrees * Math.PI / 180) * drift, Math.Sin(degrees * Math.PI / 180) * drift);
            // The outline is drawn at the top of the circle, which is -90 degrees, hence the 90
            // added to the turn. The turn about the middle must come before the move, so that a
            // broken petal slides out along its own spoke. On breaking, petals tip by -12 and 12
            // degrees in turn.
            var petal = Shape.polygon(MIDDLE, 10, MIDDLE + 16, 22, MIDDLE + 33, 17, MIDDLE + 25, 35, MIDDLE, 28, MIDDLE - 25, 35, MIDDLE - 33, 17, MIDDLE - 16, 22)
                .turn(degrees + 90 + (isBroken ? i % 2 * 24 - 12 : 0), MIDDLE, MIDDLE).move(shiftX, shiftY);
            // Lights two neighbouring petals and shifts the pair by a quarter circle a frame:
            // petals 2 and 3 in frame 3, 0 and 1 in frame 4, 6 and 7 in frame 5.
            var isLit = frame > 2 && (i + frame * 2) % 8 < 2;
            canvas.layer(front =>
            {
                front.body(petal, gold, 6, isLit ? 1.6 : 0.2);
                (var gemX, var gemY) = round(degrees, 73);
                // The gem takes the same shift as its petal, or it would be left behind when the
                // shield breaks.
                front.fill(Shape.circle(gemX + shiftX, gemY + shiftY, 4.6), Palette.RIM_DEEP);
                front.fill(Shape.circle(gemX + shiftX, gemY + shiftY, 3.4), isLit ? Palette.WHITE : Palette.red[3]);
            }, Palette.RIM_COPPER);
        }

        if (frame is > 0 and < 7)
        {
            canvas.fill(Shape.ring(MIDDLE, MIDDLE, 58, 2.4), gold[4], 0.9);
            canvas.fill(Shape.ring(MIDDLE, MIDDLE, 52, 1.4), gold[5], 0.7);
            // A dial of 24 ticks, 15 degrees apart, that creeps on by 5 degrees a frame. One tick
            // in three reaches further in, to radius 45 instead of 49.
            for (var i = 0; i < 24; i++)
            {
                (var ax, var ay) = round(i * 15 + frame * 5, 53);
                (var bx, var by) = round(i * 15 + frame * 5, i % 3 == 0 ? 45 : 49);
                canvas.fill(Shape.stroke(2, 1.4, ax, ay, bx, by), gold[4], 0.85);
            }
        }

        if (frame == 0 || isBroken)
        {
            var flash = Billows.jagged(MIDDLE, MIDDLE, isBroken ? 92 : 46, isBroken ? 60 : 14, isBroken ? 16 : 8, 271);
            // The bursting flash has its middle cut out to radius 58, so that it does not hide the
            // one inside. The small opening flash stays whole.
            canvas.fill(isBroken ? flash.minus(Shape.circle(MIDDLE, MIDDLE, 58)) : flash, gold[5], isBroken ? 0.5 : 0.95);
        }

        glitter(canvas, frame, gold, 40, 88, 14, 272);
    }

    /// <summary>A golden sword that falls point down, strikes, and goes up in light.</summary>
    public static void judgment(Canvas canvas, int frame)
    {
        // The sword starts 15 pixels high and comes down 5 a frame, so it lands in frame 3. The
        // light peaks at 1 in that same frame and then drops by 0.2 a frame, to 0.2 in frame 7.
        double fall = Math.Min(0, -15 + frame * 5), power = frame < 3 ? 0.3 : frame == 3 ? 1 : 1 - (frame - 3) * 0.2;
        Shine.light(canvas, MIDDLE, MIDDLE, 40 + 50 * power, 92, gold[3], 0.75);
        if (frame < 4)
        {
            for (var i = -3; i <= 3; i++)
            {
                var tall = 60 + 30 * Noise.at(273, i + 3, frame);
                // The path reads the loop variable i, which C# shares between the rounds of a for
                // loop. This relies on the ribbon being drawn before the loop goes on.
                Strokes.ribbon(canvas, at => (MIDDLE + i * 9, 4 + tall * at), 7, gold, 0.75);
            }
        }
        else
        {
            // After the strike the halo widens from 53 in frame 4 to 92 in frame 7, near the edge
            // of the square. The seed changes with the frame, so its jagged outline flickers.
            double size = 40 + (frame - 3) * 13;
            var halo = Billows.jagged(MIDDLE, 118, size, size * 0.5, 14, 274 + frame);
            canvas.fill(halo.grow(2), gold[2], 0.8 - (frame - 4) * 0.14);
            canvas.fill(halo, gold[4], 0.95 - (frame - 4) * 0.17);
            canvas.fill(halo.scale(0.6, MIDDLE, 118), gold[5], 1 - (frame - 4) * 0.17);
        }

        // The sword gets a canvas of its own, so that its shift and scale do not touch the halo or
        // glitter, and so that it can fade as one piece without its parts showing through one
        // another.
        var sword = new Canvas(canvas.width, canvas.height);
        sword.view(MIDDLE, 88 + fall, 0.92);
        foreach (var side in new[] { -1, 1 })
        {
            for (var i = 0; i < 4; i++)
            {
                // Four feathers on either side, mirrored by the sign. Further ones reach less far
                // out, end lower and are darker.
                sword.layer(feather => feather.body(Shape.curve(9, 2, side * 7, -36 + i * 3, side * (24 + i * 2), -46 + i * 7, side * (46 - i * 5), -54 + i * 15), Palette.stone, 4, 1.5 - i * 0.2), gold[1]);
            }
        }

        sword.layer(blade =>
        {
            var steel = Shape.polygon(-10, -32, 10, -32, 9, 54, 0, 82, -9, 54);
            blade.body(steel, gold, 9, 1.2);
            // Brightens the right half of the blade. The polygon is wider than the steel, so it
            // has to be clipped to it.
            blade.glaze(Shape.polygon(0, -32, 12, -32, 11, 54, 0, 82).within(steel), gold[3]);
            blade.glaze(Shape.box(-1.6, -28, 3.2, 84), Palette.WHITE);
        }, Palette.RIM_COPPER);
        // Drawn after the blade, so that the guard covers the blade's square upper end.
        sword.layer(hilt =>
        {
            hilt.body(Shape.stroke(8, 8, 0, -36, 0, -62), Palette.red, 3, 0.2);
            hilt.body(Shape.blob(-30, -42, -26, -33, 0, -29, 26, -33, 30, -42, 14, -38, 0, -40, -14, -38), gold, 5, 0.2);
            hilt.body(Shape.circle(0, -66, 7), gold, 5, 0.4);
        }, Palette.RIM_COPPER);
        sword.layer(gem => gem.body(Shape.polygon(0, -44, 7, -36, 0, -26, -7, -36), Palette.water, 4, 0.6), Palette.RIM_COPPER);
        // Full strength up to frame 4, then 0.76, 0.52 and 0.28.
        canvas.draw(sword, 0, 0, frame < 5 ? 1 : 1 - (frame - 4) * 0.24);
        glitter(canvas, frame, gold, 20, 92, 16, 275);
    }

    /// <summary>Two daggers that turn about one another, and the cuts they leave.</summary>
    public static void assassination(Canvas canvas, int frame)
    {
        Shine.light(canvas, MIDDLE, MIDDLE, 90, 90, violet[1], 0.7);
        for (var i = 0; i < 4; i++)
        {
            // Four trails a quarter circle apart, advancing 45 degrees a frame, so eight frames
            // make a whole turn and the motion closes on itself. Even trails run wide at radius
            // 76, odd ones narrow at 60.
            double start = i * 90 + frame * 45;
            Strokes.ribbon(canvas, at => round(start - 105 + 100 * at, 76 - i % 2 * 16), i % 2 == 0 ? 17 : 10, violet, 0.95);
        }

        for (var i = 0; i < 2; i++)
        {
            // A fresh canvas for each dagger keeps its turn from carrying over to the other dagger
            // and the glitter.
            var dagger = new Canvas(canvas.width, canvas.height);
            dagger.aim(frame * 45 + i * 90 + 45);
            dagger.layer(blade =>
            {
                var steel = Shape.blob(88, 78, 86, 54, 92, 30, 103, 12, 107, 36, 105, 60, 103, 78);
                blade.body(steel, violet, 6, 0.6);
                blade.glaze(Shape.curve(2.4, 1, 95, 74, 95, 46, 101, 24), Palette.WHITE);
            }, Palette.PLUM);
            dagger.layer(hilt =>
            {
                hilt.body(Shape.stroke(9, 8, 96, 84, 96, 116), Palette.stone, 4, -1);
                // The two arms of the guard mirror each other about x = 96. They are joined into
                // one shape before shading, so that no seam shows where they meet.
                hilt.body(Shape.curve(7, 3, 96, 82, 82, 80, 76, 72).and(Shape.curve(7, 3, 96, 82, 110, 80, 116, 72)), gold, 3, 0.2);
                hilt.body(Shape.circle(96, 120, 6), Palette.lotus, 4, 0.3);
            }, Palette.PLUM);
            canvas.draw(dagger, 0, 0);
        }

        glitter(canvas, frame, violet, 30, 90, 14, 277);
    }

    /// <summary>A star of blue force: it gathers, swells, and blows itself apart.</summary>
    public static void astralBurst(Canvas canvas, int frame)
    {
        var blue = Palette.water;
        // Frames 5 to 7 are the explosion, with time 0, 0.5 and 1. Earlier frames pass on to the
        // growing star further down.
        if (frame > 4)
        {
            double time = (frame - 5) / 2.0, reach = 50 + 38 * time;
            Shine.light(canvas, MIDDLE, MIDDLE, 95, 95, blue[3], 0.8 - 0.5 * time);
            canvas.fill(Shape.ring(MIDDLE, MIDDLE, reach, 13 - 9 * time), blue[3], 0.8 - 0.4 * time);
            canvas.fill(Shape.ring(MIDDLE, MIDDLE, reach, 5 - 3 * time), Palette.WHITE, 1 - 0.4 * time);
            Billows.shatter(canvas, 0.15 + 0.85 * time, blue, 283);
            for (var i = 0; i < 12; i++)
            {
                (var ax, var ay) = round(i * 30 + 8, 30 + 44 * time);
                (var bx, var by) = round(i * 30 + 8, 66 + 26 * time - i % 2 * 12);
                canvas.fill(Shape.stroke(1, 6 - 4 * time, ax, ay, bx, by), blue[i % 2 + 4]);
            }

            // Seed, distances and count match the call at the end of the method, so the glitter
            // runs on unbroken when the star blows up.
            glitter(canvas, frame, blue, 24, 92, 16, 284);
            return;
        }

        double size = 14 + frame * 11;
        // The light grows with the star, from 14 to 58, but is held at 95 to stay inside the
        // square. That cap takes effect in frame 4, where 58 * 1.7 is 98.6.
        Shine.light(canvas, MIDDLE, MIDDLE, Math.Min(95, size * 1.7), Math.Min(95, size * 1.7), blue[3], 0.9);
        for (var i = 0; i < 3; i++)
        {
            double start = i * 120 + frame * 33;
            // Three arms, 120 degrees apart, that spiral inwards to 45 percent of their starting
            // radius. That radius shrinks from 92 to 56 over frames 0 to 4, which makes the force
            // seem to gather.
            Strokes.ribbon(canvas, at => round(start + 150 * at, (92 - frame * 9) * (1 - 0.55 * at)), 11, blue);
        }

        var star = Billows.jagged(MIDDLE, MIDDLE, size, size * 0.42, 8, 281);
        canvas.fill(star.grow(3), blue[1]);
        canvas.fill(star, blue[3]);
        canvas.fill(star.grow(-size * 0.07), blue[4]);
        canvas.fill(Shape.star(MIDDLE, MIDDLE, size * 0.66, size * 0.2, 4, frame * 12), Palette.WHITE);
        canvas.fill(Shape.circle(MIDDLE, MIDDLE, size * 0.27), Palette.WHITE);
        glitter(canvas, frame, blue, 24, 92, 16, 284);
    }

    /// <summary>A mountain of ice that falls to the lower left with a tail of frost, then shatters.</summary>
    public static void iceMeteor(Canvas canvas, int frame)
    {
        var ice = Palette.water;
        if (frame > 4)
        {
            // Starts at a third, not at zero, so the first broken frame already shows the pieces
            // apart.
            var time = (frame - 4) / 3.0;
            Billows.cloud(canvas, Billows.scattering(MIDDLE, 104, 84, time, 285, 11), Palette.snow, 0.9 - 0.5 * time, low: 1);
            Billows.shatter(canvas, time, ice, 286);
            return;
        }

        // Centre of the rock, which moves 9 pixels left and 9 down a frame, from (118, 74) to (82,
        // 110).
        double x = 118 - frame * 9, y = 74 + frame * 9;
        for (var i = 0; i < 7; i++)
        {
            double side = (i - 3) * 9, wave = 6 * Math.Sin(frame * 1.6 + i);
            // The seven streamers leave one point at the upper right, since their offsets are
            // multiplied by the position along the path, and fan out towards the rock. The middle
            // one is the widest at 19, the outermost are 10.
            Strokes.ribbon(canvas, at => (188 - (188 - x) * at + side * 0.7 * at + wave * Math.Sin(3 * at), 4 + (y - 4) * at + side * at), 19 - Math.Abs(i - 3) * 3, ice, 0.85);
        }

        Shine.light(canvas, x, y, 62, 62, ice[4], 0.8);
        canvas.layer(rock =>
        {
            var lump = Shape.polygon(x - 42, y + 8, x - 36, y - 20, x - 12, y - 38, x + 16, y - 36, x + 36, y - 16, x + 38, y + 12, x + 20, y + 34, x - 8, y + 42, x - 32, y + 34);
            // The whole outline is filled first, so that hairline gaps between the facets show ice
            // and not the background. The facets share their corners, so moving an inner corner
            // means changing it in each facet that meets there.
            rock.fill(lump, ice[3]);
            rock.fill(Shape.polygon(x - 42, y + 8, x - 36, y - 20, x - 12, y - 38, x - 6, y - 8), ice[5]);
            rock.fill(Shape.polygon(x - 12, y - 38, x + 16, y - 36, x + 14, y - 10, x - 6, y - 8), ice[4]);
            rock.fill(Shape.polygon(x + 16, y - 36, x + 36, y - 16, x + 38, y + 12, x + 14, y - 10), ice[3]);
            rock.fill(Shape.polygon(x - 42, y + 8, x - 6, y - 8, x - 10, y + 22, x - 32, y + 34), ice[4]);
            rock.fill(Shape.polygon(x - 6, y - 8, x + 14, y - 10, x + 18, y + 14, x - 10, y + 22), Palette.SKY_SEA);
            rock.fill(Shape.polygon(x + 14, y - 10, x + 38, y + 12, x + 20, y + 34, x + 18, y + 14), ice[2]);
            rock.fill(Shape.polygon(x - 10, y + 22, x + 18, y + 14, x + 20, y + 34, x - 8, y + 42), ice[1]);
            rock.fill(Shape.polygon(x - 10, y + 22, x - 8, y + 42, x - 32, y + 34), ice[2]);
            rock.fill(Shape.stroke(1.6, 1.6, x - 34, y - 16, x - 14, y - 33).and(Shape.stroke(1.6, 1.2, x - 5, y - 7, x + 13, y - 9)), Palette.WHITE);
        }, ice[0]);
        glitter(canvas, frame, ice, 40, 92, 12, 287);
    }

    /// <summary>A crescent of moonlight shot like an arrow, to the right.</summary>
    public static void moonArrow(Canvas canvas, int frame)
    {
        // One full wave in eight frames, so frame 7 leads smoothly back to frame 0. The streamers
        // below use the same rate.
        var pulse = Math.Sin(frame * Math.PI / 4);
        Shine.light(canvas, 118, MIDDLE, 72, 50 + 6 * pulse, moon[3], 0.7);
        for (var i = -2; i <= 2; i++)
        {
            var wave = 7 * Math.Sin(frame * Math.PI / 4 + i);
            // Streamers start 13 pixels apart on the left and draw together to half that by the
            // right end. The sine is zero at the start, so their tails stay put while the rest
            // waves.
            Strokes.ribbon(canvas, at => (8 + 118 * at, MIDDLE + i * 13 * (1 - 0.5 * at) + wave * Math.Sin(4 * at)), 11 - Math.Abs(i) * 2, moon, 0.7);
        }

        canvas.layer(shaft => shaft.body(Shape.stroke(5, 5, 26, MIDDLE, 150, MIDDLE), moon, 3, 1), moon[0]);
        foreach (var side in new[] { -1, 1 })
        {
            canvas.layer(feather => feather.body(Shape.polygon(22, MIDDLE, 8, MIDDLE + side * 15, 30, MIDDLE + side * 15, 48, MIDDLE), moon, 4, 0.8), moon[0]);
        }

        canvas.layer(crescent =>
        {
            // Taking a larger circle, set further left, out of the first leaves a crescent that
            // bulges to the right and is 23 thick at its middle, from x = 151 to 174.
            var bow = Shape.circle(122, MIDDLE, 52).minus(Shape.circle(94, MIDDLE, 57));
            crescent.body(bow, moon, 9, 1.2);
            // The bow less a shrunken copy of itself is a thin band along its edge. The box keeps
            // the part from x = 150 on, so the tips and back stay unlit.
            crescent.glaze(bow.minus(bow.grow(-2.4)).within(Shape.box(150, 0, 50, 192)), Palette.WHITE);
        }, moon[0]);
        canvas.layer(head => head.body(Shape.polygon(188, MIDDLE, 150, MIDDLE - 14, 158, MIDDLE, 150, MIDDLE + 14), moon, 5, 1.4), moon[0]);
        glitter(canvas, frame, moon, 30, 88, 14, 289);
    }

    /// <summary>A bundle of pale arrows, points down.</summary>
    public static void arrowRain(Canvas canvas, int frame)
    {
        Shine.light(canvas, MIDDLE, MIDDLE, 62, 90, moon[3], 0.55);
        // Listed from the smallest to the full-sized arrow, so that the nearer ones are painted
        // over the farther ones.
        foreach ((var x, var y, var size) in new[] { (48.0, -20.0, 0.62), (144, -8, 0.62), (70, 10, 0.78), (124, -14, 0.78), (96, 18, 1) })
        {
            // The x position serves as the phase, so the arrows shake by up to 3 pixels out of
            // step, yet come round after eight frames.
            double shake = 3 * Math.Sin(frame * Math.PI / 4 + x), middle = 86 + y + shake;
            Strokes.ribbon(canvas, at => (x, middle - 86 * size + 66 * size * at), 9 * size, moon, 0.75);
            // Gives each piece a layer and an outline of its own. Head and feathers are drawn
            // after the shaft and so overlap it cleanly.
            void part(Shape shape, double tone) => canvas.layer(front => front.body(shape, moon, 4, tone), moon[0]);
            part(Shape.stroke(4.4 * size, 4.4 * size, x, middle - 44 * size, x, middle + 40 * size), 0.9);
            foreach (var side in new[] { -1, 1 })
            {
                part(Shape.polygon(x, middle - 38 * size, x + side * 12 * size, middle - 54 * size, x + side * 12 * size, middle - 34 * size, x, middle - 16 * size), 0.6);
            }

            part(Shape.polygon(x, middle + 66 * size, x - 12 * size, middle + 32 * size, x, middle + 40 * size, x + 12 * size, middle + 32 * size), 1.6);
        }

        glitter(canvas, frame, moon, 24, 90, 14, 291);
    }
}
