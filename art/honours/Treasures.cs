/*
 * Draws sixteen animated treasures as strips of four frames and registers them as FlagV2/1 to
 * FlagV2/16. The registered callback walks through the steps; for each one, frame makes a canvas,
 * lays a glow on it and calls the treasure's drawing through a view that fits the square of 100 to
 * the frame. The drawings keep no state: movement follows from the step number alone, by swaying,
 * turning or changing a shade. Later shapes cover earlier ones, so the order of calls is the order
 * of depth.
 */
using Vardeen.Art.Core;
using Vardeen.Art.Interface;

namespace Vardeen.Art.Honours;

/// <summary>
/// The sixteen treasures that float beside their owners, in the order of their levels: four steps of a small
/// movement side by side, each drawn in a square of 100.
/// </summary>
public static class Treasures
{
    private const int STEPS = 4;

    /// <summary>
    /// The position decides the registered number, the size and the glow, so inserting an entry
    /// shifts these for the ones after it.
    /// </summary>
    private static readonly Action<Canvas, int>[] drawings =
    [
        gourd, windBell, swordRing, lamp, pearl, seal, banner, drum, mirror, fan, disc, scroll, timeBell, tower, cube, wheel,
    ];

    public static void add(Gallery gallery)
    {
        for (var i = 0; i < drawings.Length; i++)
        {
            // Drawing, size and light are settled here because a callback run after the loop would
            // find i at 16. The size grows by integer division: 46 for the first treasure, 47 for
            // the second and third, 54 for the last.
            var draw = drawings[i];
            // As large as the game shows it, so that no pixel is stretched.
            var size = 46 + (i + 1) / 2;
            // Four treasures share a light: the first four brass, then purple, water and fire. A
            // seventeenth would index past the four ramps.
            var light = new[] { Palette.brass, Palette.purple, Palette.water, Palette.fire }[i / 4];
            gallery.add("FlagV2/" + (i + 1), size * STEPS, size, canvas =>
            {
                for (var step = 0; step < STEPS; step++)
                {
                    // Frames lie edge to edge in real pixels, so the size and the offset both
                    // carry the scale.
                    canvas.draw(frame(draw, step, size * Gallery.SCALE, light), step * size * Gallery.SCALE, 0);
                }
            });
        }
    }

    private static Canvas frame(Action<Canvas, int> draw, int step, int size, Ramp light)
    {
        // The glow breathes with the step: in a frame of 92 pixels it reaches 42.3 on even steps
        // and 45.1 on odd ones, just inside the half width of 46.
        double middle = size / 2.0, reach = middle * (step % 2 == 0 ? 0.92 : 0.98);
        var canvas = new Canvas(size, size);
        canvas.glow(middle, middle, reach, reach, light[light.count - 2], 0.34, 3);
        // The view scales by 0.92 for a frame of 92 pixels, so drawings can keep one set of
        // coordinates. The glow has to come first to stay behind them.
        canvas.view(0, 0, size / 100.0).layer(front => draw(front, step), Palette.PLUM);
        return canvas;
    }

    /// <summary>There and back again in four steps.</summary>
    private static double sway(int step) => step switch { 1 => 1, 3 => -1, _ => 0 };

    /// <summary>
    /// The tip of the stem, the leaves and the loose end of the cord follow a lean of 0, 3, 0 and
    /// -3, while the foot of the stem and the body stay put.
    /// </summary>
    private static void gourd(Canvas canvas, int step)
    {
        var lean = 3 * sway(step);
        canvas.body(Shape.curve(4, 3, 50, 24, 51 + lean, 14, 58 + lean, 9), Palette.leaf, 2);
        canvas.body(Shape.blob(54 + lean, 14, 64 + lean, 4, 78 + lean, 8, 68 + lean, 19).and(Shape.blob(50 + lean, 15, 40 + lean, 6, 28 + lean, 11, 38 + lean, 20)), Palette.leaf, 5, 0.6);
        // The two circles overlap between 45 and 52. Melting them makes a waist there, which is
        // where the cord is tied.
        canvas.body(Shape.circle(50, 37, 15).melt(Shape.circle(50, 68, 23), 12), Palette.bamboo, 16);
        canvas.layer(cord =>
        {
            cord.body(Shape.curve(5, 5, 36, 47, 50, 52, 64, 47), Palette.red, 2);
            cord.body(Shape.stroke(3, 5, 58, 50, 64 + lean, 62, 63 + lean, 72), Palette.red, 2);
        }, Palette.red[0]);
        canvas.fill(Shape.ring(50, 71, 9, 2.4), Palette.leaf[2]);
    }

    /// <summary>
    /// The rod and its strip swing by 5 and are drawn before the bell, whose body hides the rod's
    /// fixed upper end at 48.
    /// </summary>
    private static void windBell(Canvas canvas, int step)
    {
        var swing = 5 * sway(step);
        canvas.fill(Shape.ring(50, 12, 6, 3), Palette.brass[2]);
        canvas.body(Shape.stroke(3, 3, 50, 48, 50 + swing, 66), Palette.brass, 2);
        canvas.body(Shape.box(43 + swing, 66, 14, 24, 2), Palette.earth, 3, 1);
        canvas.fill(Shape.box(48 + swing, 70, 4, 16), Palette.red[2]);
        canvas.layer(bell =>
        {
            bell.body(Shape.blob(50, 16, 66, 22, 72, 42, 78, 55, 50, 60, 22, 55, 28, 42, 34, 22), Palette.jade, 13);
            bell.fill(Shape.curve(2.5, 2.5, 28, 44, 50, 49, 72, 44), Palette.brass[3]);
            bell.fill(Shape.circle(50, 34, 5), Palette.jade[4]);
        }, Palette.PLUM);
    }

    private static void swordRing(Canvas canvas, int step)
    {
        for (var i = 0; i < 3; i++)
        {
            // The blades stand 120 degrees apart and turn 30 a step, so after four steps each has
            // reached the place of the next and the loop closes without a jump.
            double turn = i * 120 + step * 30;
            canvas.layer(blade =>
            {
                blade.body(Shape.polygon(50, 3, 57, 14, 55, 38, 45, 38, 43, 14).turn(turn, 50, 50), Palette.stone, 5, 0.8);
                blade.body(Shape.box(40, 36, 20, 5, 2).turn(turn, 50, 50), Palette.brass, 2);
            }, Palette.PLUM);
        }

        canvas.layer(ring => ring.body(Shape.ring(50, 50, 21, 9), Palette.water, 4, -0.4), Palette.PLUM);
        canvas.layer(heart => heart.body(Shape.circle(50, 50, 7), Palette.fire, 6), Palette.PLUM);
    }

    private static void lamp(Canvas canvas, int step)
    {
        var flicker = 2 * sway(step);
        canvas.body(Shape.polygon(26, 88, 74, 88, 66, 76, 34, 76), Palette.brass, 4);
        canvas.body(Shape.box(45, 64, 10, 14), Palette.brass, 3);
        canvas.body(Shape.blob(20, 52, 80, 52, 68, 68, 32, 68), Palette.red, 7);
        canvas.layer(flame =>
        {
            // The flicker enters the heights of the two side tips with opposite signs, so one
            // rises while the other sinks.
            flame.body(Shape.blob(50 + flicker, 6, 58, 20, 74, 14 + flicker, 68, 34, 62, 50, 38, 50, 32, 34, 26, 14 - flicker, 42, 20), Palette.fire, 10, -0.6);
            flame.body(Shape.blob(50 + flicker, 22, 58, 36, 56, 48, 44, 48, 42, 36), Palette.fire, 7, 1);
        }, Palette.red[1]);
    }

    private static void pearl(Canvas canvas, int step)
    {
        canvas.body(Shape.blob(8, 70, 22, 56, 38, 66, 50, 58, 62, 66, 78, 56, 92, 70, 74, 88, 50, 92, 26, 88), Palette.water, 9);
        canvas.layer(orb => orb.body(Shape.circle(50, 46, 24), Palette.jade, 22, 0.7), Palette.PLUM);
        canvas.fill(Shape.ellipse(41, 37, 5, 7), Palette.WHITE);
        // The fish start on opposite sides and circle the pearl's centre at 50, 46. Four steps of
        // 45 degrees make 180, where one takes the other's place.
        foreach (var turn in new[] { 0.0, 180 })
        {
            canvas.layer(fish => fish.body(Shape.blob(36, 10, 50, 5, 62, 11, 50, 16).and(Shape.polygon(38, 10, 27, 4, 28, 17)).turn(turn + step * 45, 50, 46),
                Palette.lotus, 4), Palette.PLUM);
        }
    }

    private static void seal(Canvas canvas, int step)
    {
        canvas.body(Shape.blob(32, 44, 28, 28, 36, 14, 50, 20, 64, 14, 72, 28, 68, 44), Palette.limestone, 9);
        // The eyes and the sign on the block use the same test, so they change shade together: 3
        // on even steps, 4 on odd ones.
        canvas.fill(Shape.circle(42, 30, 3).and(Shape.circle(58, 30, 3)), step % 2 == 0 ? Palette.fire[3] : Palette.fire[4]);
        canvas.layer(block =>
        {
            block.body(Shape.box(18, 42, 64, 46, 4), Palette.limestone, 8);
            block.fill(Shape.box(26, 50, 48, 30, 2), Palette.limestone[1]);
            var sign = Shape.stroke(4, 4, 32, 74, 40, 58, 48, 70, 56, 56, 68, 74).and(Shape.stroke(3, 3, 32, 76, 68, 76));
            block.fill(sign, step % 2 == 0 ? Palette.fire[3] : Palette.fire[4]);
        }, Palette.PLUM);
    }

    private static void banner(Canvas canvas, int step)
    {
        var wave = 3 * sway(step);
        canvas.body(Shape.stroke(5, 5, 22, 8, 22, 94), Palette.timber, 3);
        canvas.body(Shape.polygon(22, 0, 27, 8, 22, 14, 17, 8), Palette.brass, 3);
        canvas.layer(cloth =>
        {
            // The wave is added to some points and taken from others, which ripples the cloth
            // instead of lifting it. The two points at x 25 have none, so the cloth stays fixed
            // beside the pole.
            var shape = Shape.blob(25, 16, 50, 18 + wave, 82, 15 - wave, 78, 40 + wave, 86, 66 - wave, 66, 60, 54, 78 + wave, 40, 64, 25, 70);
            cloth.body(shape, Palette.purple, 8, -0.7);
            cloth.fill(Shape.polygon(38, 36, 50, 42, 39, 45).and(Shape.polygon(70, 36, 58, 42, 69, 45)), Palette.jade[step % 2 + 3]);
            cloth.fill(Shape.curve(2.5, 2.5, 42, 54, 54, 58, 66, 54), Palette.jade[3]);
        }, Palette.PLUM);
    }

    private static void drum(Canvas canvas, int step)
    {
        foreach (var side in new[] { -1.0, 1.0 })
        {
            double at(double x) => 50 + side * x;
            // The comparison binds before the equality, so this asks whether being on the right
            // agrees with the step being even: the right bolt lights on steps 0 and 2, the left on
            // 1 and 3.
            var strikes = side > 0 == (step % 2 == 0);
            canvas.fill(Shape.polygon(at(30), 6, at(44), 4, at(39), 15, at(48), 16, at(30), 34, at(35), 20, at(27), 20), strikes ? Palette.fire[4] : Palette.purple[3]);
        }

        canvas.layer(body =>
        {
            body.body(Shape.blob(18, 36, 50, 30, 82, 36, 88, 58, 80, 82, 50, 90, 20, 82, 12, 58), Palette.red, 9);
            for (var i = 0; i < 6; i++)
            {
                // Half a sine wave bends the row of studs along the drum's lower edge: the outer
                // two sit about 1.3 below 78, the middle two about 4.8.
                body.fill(Shape.circle(24 + i * 10.4, 78 + 5 * Math.Sin((i + 0.5) / 6 * Math.PI), 2.2), Palette.brass[3]);
            }
        }, Palette.PLUM);
        canvas.layer(skin =>
        {
            skin.body(Shape.ellipse(50, 46, 34, 18), Palette.earth, 6, 1);
            skin.fill(Shape.ellipse(50, 46, 15, 8), Palette.purple[1]);
            skin.fill(Shape.ellipse(50, 46, 4, 7), Palette.fire[4]);
        }, Palette.PLUM);
    }

    private static void mirror(Canvas canvas, int step)
    {
        canvas.body(Shape.stroke(9, 11, 50, 74, 50, 95), Palette.brass, 4);
        canvas.layer(frame =>
        {
            frame.body(Shape.circle(50, 42, 37), Palette.brass, 6);
            frame.fill(Shape.circle(50, 42, 30), Palette.water[1]);
            frame.fill(Shape.circle(50, 42, 28), Palette.water[4]);
            frame.fill(Shape.circle(54, 44, 20), Palette.CREAM);
            frame.fill(Shape.ellipse(53, 52, 10, 8).and(Shape.circle(45, 44, 6)).and(Shape.stroke(4, 5, 46, 30, 46, 42)).and(Shape.stroke(4, 5, 53, 30, 48, 42)), Palette.air[2]);
            // The gleam starts at 24 and moves 13 a step to 63. It has to be cut to the glass,
            // because the strip runs from 10 to 76 while the glass spans only 14 to 70.
            double x = 24 + step * 13;
            frame.fill(Shape.polygon(x, 10, x + 7, 10, x - 6, 76, x - 13, 76).within(Shape.circle(50, 42, 28)), Palette.WHITE, 0.6);
        }, Palette.PLUM);
    }

    private static void fan(Canvas canvas, int step)
    {
        // The angle between feathers runs through 16, 17.5, 16 and 14.5 degrees. Counting from -3
        // to 3 keeps the fourth feather upright, with the outermost at 48 degrees to either side
        // on step 0.
        var spread = 16 + 1.5 * sway(step);
        for (var i = 0; i < 7; i++)
        {
            var turn = (i - 3) * spread;
            // The callback reads i for its colour, so it depends on layer running it before the
            // loop moves on.
            canvas.layer(feather =>
            {
                feather.body(Shape.blob(50, 8, 59, 24, 54, 66, 46, 66, 41, 24).turn(turn, 50, 74), i % 2 == 0 ? Palette.fire : Palette.red, 6, 0.2);
                feather.fill(Shape.circle(50, 22, 4.5).turn(turn, 50, 74), Palette.RIM_PALE);
            }, Palette.red[0]);
        }

        canvas.layer(sun =>
        {
            // Twelve points look the same after 30 degrees, which is what four steps of 7.5 add up
            // to.
            sun.body(Shape.star(50, 72, 17, 12, 12, -90 + step * 7.5), Palette.brass, 5, 0.4);
            sun.body(Shape.circle(50, 72, 8), Palette.red, 5);
        }, Palette.PLUM);
    }

    private static void disc(Canvas canvas, int step)
    {
        canvas.body(Shape.circle(50, 50, 45), Palette.brass, 6);
        canvas.fill(Shape.circle(50, 50, 38), Palette.PLUM);
        Ramp[] quarters = [Palette.jade, Palette.red, Palette.stone, Palette.water];
        for (var i = 0; i < 4; i++)
        {
            var turn = i * 90 + step * 22.5;
            // The box begins one unit right of the centre and ends one unit above it. Turned by
            // quarters, this leaves gaps two units wide where the dark disc shows through.
            var quarter = Shape.circle(50, 50, 36).within(Shape.box(51, 4, 50, 45)).turn(turn, 50, 50);
            canvas.body(quarter, quarters[i], 7);
            canvas.fill(Shape.star(66, 34, 8, 3.4, 4).turn(turn, 50, 50), quarters[i][4]);
        }

        canvas.layer(heart =>
        {
            heart.fill(Shape.circle(50, 50, 13), Palette.WHITE);
            // The right half of the circle, with the small lower circle added and the small upper
            // one cut out, gives the curved half of the sign. Turning comes last so that the
            // combined shape moves as one.
            heart.fill(Shape.circle(50, 50, 13).within(Shape.box(50, 30, 30, 40)).and(Shape.circle(50, 56.5, 6.5)).minus(Shape.circle(50, 43.5, 6.5)).turn(step * 45, 50, 50), Palette.PLUM);
        }, Palette.brass[1]);
    }

    private static void scroll(Canvas canvas, int step)
    {
        canvas.body(Shape.polygon(18, 44, 82, 36, 84, 84, 20, 92), Palette.earth, 4, 1);
        canvas.fill(Shape.curve(3, 3, 28, 74, 42, 62, 56, 70, 76, 58), Palette.water[3]);
        foreach (var x in new[] { 16.0, 84 })
        {
            // The right rod starts 8 higher to match the sheet, whose upper edge rises from 44 on
            // the left to 36 on the right.
            canvas.layer(rod => rod.body(Shape.box(x - 6, x < 50 ? 38 : 30, 12, 60, 4), Palette.red, 4), Palette.PLUM);
        }

        for (var i = 0; i < 3; i++)
        {
            // The remainder passes three heights round the swords: 14, 19, 24 on step 0, then 19,
            // 24, 14 on step 1. Step 3 repeats step 0.
            double x = 34 + i * 16, y = 14 + 5 * ((i + step) % 3);
            canvas.layer(blade =>
            {
                blade.body(Shape.polygon(x, y - 12, x + 5, y, x + 4, y + 28, x - 4, y + 28, x - 5, y), Palette.air, 3, 0.8);
                blade.body(Shape.box(x - 8, y + 27, 16, 5, 2).and(Shape.box(x - 2, y + 30, 4, 11)), Palette.brass, 2);
            }, Palette.PLUM);
        }
    }

    private static void timeBell(Canvas canvas, int step)
    {
        canvas.fill(Shape.ring(50, 11, 7, 4), Palette.brass[2]);
        canvas.body(Shape.blob(50, 15, 70, 22, 76, 52, 86, 78, 50, 86, 14, 78, 24, 52, 30, 22), Palette.brass, 15);
        canvas.body(Shape.ellipse(50, 80, 37, 7), Palette.brass, 4, -0.6);
        canvas.layer(dial =>
        {
            // The offsets are in pixels, hence the factor of width over 100. The scale turns 32
            // units of the gear's own drawing into 52 of the square, so from 24 it reaches 76 and
            // is centred on 50, where the hands meet.
            dial.view(24 * canvas.width / 100.0, 24 * canvas.width / 100.0, canvas.width / 100.0 * 52 / 32);
            Symbols.gear(dial);
        }, Palette.PLUM);
        canvas.layer(hands =>
        {
            hands.fill(Shape.circle(50, 50, 11), Palette.CREAM);
            // The first hand makes a quarter turn a step and the second stays still.
            hands.fill(Shape.stroke(3, 2, 50, 50, 50, 41).turn(step * 90, 50, 50).and(Shape.stroke(3, 2, 50, 50, 55, 54)), Palette.red[1]);
        }, Palette.PLUM);
    }

    private static void tower(Canvas canvas, int step)
    {
        canvas.body(Shape.box(14, 86, 72, 8, 2), Palette.stone, 3);
        for (var i = 0; i < 4; i++)
        {
            // Floors are stacked upwards, 18 apart but 19 high, so each overlaps the one beneath
            // by a unit and no gap opens. The half width shrinks from 28 to 13.
            double y = 68 - i * 18, half = 28 - i * 5;
            canvas.layer(floor =>
            {
                floor.body(Shape.box(50 - half * 0.72, y, half * 1.44, 19), Palette.purple, 4, -0.5);
                // The white window is on the lowest floor on step 0, jumps to the top on step 1
                // and then comes down a floor a step.
                floor.fill(Shape.box(46, y + 6, 8, 10, 3), (i + step) % 4 == 0 ? Palette.WHITE : Palette.fire[4]);
                floor.body(Shape.blob(50 - half - 6, y + 3, 50 - half * 0.6, y - 5, 50 + half * 0.6, y - 5, 50 + half + 6, y + 3, 50, y + 5), Palette.water, 4);
            }, Palette.PLUM);
        }

        // A star of four points repeats after 90 degrees, which is four steps of 22.5.
        canvas.layer(tip => tip.body(Shape.star(50, 7, 8, 3.6, 4, step * 22.5), Palette.fire, 3, 1), Palette.PLUM);
    }

    private static void cube(Canvas canvas, int step)
    {
        // Every point below carries the lift, so the faces, cracks and eye float as one; a point
        // without it would slide against the rest.
        var lift = 1.5 * sway(step);
        canvas.body(Shape.polygon(50, 8 + lift, 88, 28 + lift, 50, 48 + lift, 12, 28 + lift), Palette.stone, 4, 1.2);
        canvas.body(Shape.polygon(12, 30 + lift, 49, 50 + lift, 49, 94 + lift, 12, 73 + lift), Palette.purple, 5, -0.6);
        canvas.body(Shape.polygon(88, 30 + lift, 51, 50 + lift, 51, 94 + lift, 88, 73 + lift), Palette.cave, 5, -0.4);
        var crack = step % 2 == 0 ? Palette.lotus[2] : Palette.lotus[3];
        canvas.fill(Shape.stroke(3, 2, 50, 50 + lift, 38, 60 + lift, 32, 56 + lift, 20, 66 + lift)
            .and(Shape.stroke(3, 2, 50, 50 + lift, 60, 64 + lift, 72, 58 + lift, 80, 70 + lift))
            .and(Shape.stroke(3, 2, 50, 48 + lift, 54, 36 + lift, 46, 28 + lift, 52, 16 + lift)), crack);
        canvas.layer(eye =>
        {
            eye.fill(Shape.circle(50, 50 + lift, 11), Palette.WHITE);
            eye.fill(Shape.circle(50, 50 + lift, 6), Palette.purple[1]);
        }, Palette.PLUM);
    }

    private static void wheel(Canvas canvas, int step)
    {
        for (var i = 0; i < 8; i++)
        {
            // Eight spokes repeat after 45 degrees, which is four steps of 11.25, so the wheel
            // seems to turn on without end.
            var turn = i * 45 + step * 11.25;
            canvas.body(Shape.polygon(50, 0, 57, 14, 43, 14).turn(turn, 50, 50), Palette.fire, 4);
            canvas.body(Shape.stroke(5, 5, 50, 16, 50, 44).turn(turn, 50, 50), Palette.brass, 3);
        }

        canvas.layer(rim => rim.body(Shape.ring(50, 50, 34, 10), Palette.brass, 5), Palette.PLUM);
        Ramp[] dragons = [Palette.jade, Palette.red];
        for (var i = 0; i < 2; i++)
        {
            // The dragons stand opposite each other and turn four times as fast as the spokes.
            double turn = i * 180 + step * 45;
            // The ramp is looked up inside the callback, so layer must run it at once: after the
            // loop i is 2, outside the array.
            canvas.layer(dragon =>
            {
                dragon.body(Shape.curve(10, 3, 50, 27, 66, 31, 73, 46, 69, 62, 58, 66).turn(turn, 50, 50), dragons[i], 4, 0.3);
                dragon.body(Shape.blob(38, 27, 46, 20, 56, 24, 54, 33, 44, 33).turn(turn, 50, 50), dragons[i], 4, 0.5);
                dragon.fill(Shape.circle(46, 26, 2).turn(turn, 50, 50), Palette.WHITE);
            }, Palette.PLUM);
        }

        canvas.layer(heart => heart.body(Shape.circle(50, 50, 10), Palette.air, 8, 0.8), Palette.PLUM);
    }
}
