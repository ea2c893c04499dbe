using Vardeen.Art.Core;

namespace Vardeen.Art.Effects;

/// <summary>Smoke, dust and balls of fire: heaps of round lobes that hide one another and catch the light each for itself.</summary>
public static class Billows
{
    /// <summary>One round part of a cloud. The higher its `lift`, the more it hides of the others.</summary>
    public readonly record struct Lobe(double x, double y, double radius, double lift = 0);

    /// <summary>A cloud lit from the top left, in four shades of the ramp from `low` on.</summary>
    public static void cloud(Canvas canvas, IEnumerable<Lobe> lobes, Ramp ramp, double strength = 1, int low = 1) =>
        paint(canvas, lobes, (x, y, z) =>
        {
            var lit = -0.5 * x - 0.8 * y + 0.35 * z;
            return ramp[low + (lit > 0.62 ? 3 : lit > 0.16 ? 2 : lit > -0.3 ? 1 : 0)];
        }, strength);

    /// <summary>A cloud that glows from within; `heat` runs from 1, white at heart, down to 0.</summary>
    public static void fire(Canvas canvas, IEnumerable<Lobe> lobes, Ramp ramp, double heat) =>
        paint(canvas, lobes, (x, y, z) => ramp[(int)Math.Clamp(z * 3.4 + heat * 3.2 - 1.1 - 0.4 * y, 0, 5)], 1);

    private static void paint(Canvas canvas, IEnumerable<Lobe> lobes, Func<double, double, double, uint> shade, double strength)
    {
        Lobe[] heap = [.. lobes.Where(lobe => lobe.radius > 0.6).OrderBy(lobe => lobe.lift)];
        if (heap.Length == 0)
        {
            return;
        }

        Lobe[] all = [.. heap.SelectMany(curled)];
        double left = heap.Min(lobe => lobe.x - lobe.radius), right = heap.Max(lobe => lobe.x + lobe.radius);
        double upper = heap.Min(lobe => lobe.y - lobe.radius), lower = heap.Max(lobe => lobe.y + lobe.radius);
        for (var y = 0; y < canvas.height; y++)
        {
            for (var x = 0; x < canvas.width; x++)
            {
                var top = double.MinValue;
                uint colour = 0;
                foreach (var lobe in all)
                {
                    double dx = (x + 0.5 - lobe.x) / lobe.radius, dy = (y + 0.5 - lobe.y) / lobe.radius, inside = 1 - dx * dx - dy * dy;
                    if (inside <= 0)
                    {
                        continue;
                    }

                    double z = Math.Sqrt(inside), height = lobe.lift + z * lobe.radius;
                    if (height > top)
                    {
                        top = height;
                        // Half of the light falls on the whole cloud, so that its curls don't read as stones.
                        double wideX = 2 * (x - left) / (right - left) - 1, wideY = 2 * (y - upper) / (lower - upper) - 1;
                        colour = shade(dx * 0.5 + wideX * 0.5, dy * 0.5 + wideY * 0.5, z);
                    }
                }

                if (top > double.MinValue)
                {
                    canvas.dot(x, y, colour, strength);
                }
            }
        }
    }

    /// <summary>A big lobe is itself heaped up from smaller ones, or it looks like a ball.</summary>
    private static IEnumerable<Lobe> curled(Lobe lobe)
    {
        yield return lobe with { radius = lobe.radius * (lobe.radius > 5 ? 0.9 : 1) };
        int curls = lobe.radius > 11 ? 6 : lobe.radius > 5 ? 4 : 0, seed = (int)(lobe.lift * 1000) + curls;
        for (var i = 0; i < curls; i++)
        {
            double angle = (i + 0.5 * Noise.at(seed, i)) * 2 * Math.PI / curls, far = lobe.radius * (0.5 + 0.22 * Noise.at(seed + 1, i));
            var size = lobe.radius * (0.44 + 0.14 * Noise.at(seed + 2, i));
            yield return new Lobe(lobe.x + Math.Cos(angle) * far, lobe.y + Math.Sin(angle) * far, size, lobe.lift + lobe.radius * 0.3);
        }
    }

    /// <summary>A puff that swells, breaks up into wisps and drifts off upwards.</summary>
    public static void puff(Canvas canvas, double time, Ramp ramp, int seed, int low = 1) =>
        cloud(canvas, scattering(canvas.width / 2.0, canvas.height / 2.0, Math.Min(canvas.width, canvas.height) * 0.43, time, seed), ramp, 1 - 0.45 * time * time, low);

    /// <summary>The lobes of something that bursts: close together at first, then apart and ever smaller.</summary>
    public static IEnumerable<Lobe> scattering(double x, double y, double room, double time, int seed, int count = 8)
    {
        var spread = 0.3 + 0.46 * Math.Sqrt(time);
        for (var i = 0; i < count; i++)
        {
            double angle = (i * 2.4) + 0.7 * Noise.at(seed, i), far = i == 0 ? 0.1 : spread * (0.65 + 0.35 * Noise.at(seed + 1, i));
            var size = 0.3 + 0.13 * Noise.at(seed + 2, i) + 0.2 * Math.Min(time, 0.4);
            // Each lobe withers at a time of its own, the middle one first.
            double withers = i == 0 ? 0.85 : 0.75 + 0.6 * Noise.at(seed + 3, i), left = Math.Clamp((withers - time) / 0.45, 0, 1);
            yield return new Lobe(x + Math.Cos(angle) * room * far, y + Math.Sin(angle) * room * far * 0.92 + room * (0.08 - 0.16 * time),
                room * size * (0.25 + 0.75 * left) * (left == 0 ? 0.7 : 1), Noise.at(seed + 4, i) * room * 0.25);
        }
    }

    /// <summary>
    /// A blow to the ground: soil sprays out of a swelling cloud like water out of a puddle, flies apart, and rains down
    /// while the dust spreads and thins.
    /// </summary>
    public static void eruption(Canvas canvas, double time, Ramp dust, Ramp stone, int seed)
    {
        double w = canvas.width, h = canvas.height, ground = h * 0.86, burst = Math.Min(1, 0.66 + time), fade = Math.Max(0, (time - 0.4) / 0.6);
        // Where a clod is that was thrown at an angle, so far on its way.
        (double x, double y) thrown(double degrees, double far)
        {
            var angle = degrees * Math.PI / 180;
            return (w / 2 + Math.Cos(angle) * w * 0.47 * far, ground - h * 0.06 - Math.Sin(angle) * h * 0.76 * far * burst + h * fade * far * 0.42);
        }

        for (var i = 0; i < 13 && time < 0.6; i++)
        {
            double degrees = 14 + i * 152 / 12.0, tip = (i % 2 == 0 ? 1 : 0.72) * (0.86 + 0.14 * Noise.at(seed, i)), tail = time < 0.2 ? 0.1 : 0.42;
            (var footX, var footY) = thrown(degrees, tail);
            (var tipX, var tipY) = thrown(degrees, tip);
            foreach ((var wide, var colour) in new[] { (w * 0.06, stone[1]), (w * 0.034, stone[2]), (w * 0.014, stone[3]) })
            {
                canvas.fill(Shape.stroke(wide, 1, footX, footY, tipX, tipY), colour);
            }
        }

        var heap = new List<Lobe>();
        for (var i = 0; i < 22; i++)
        {
            // Two rows: a wide one that lies on the ground, and a dome over it that sinks in first.
            var isLow = i < 12;
            double side = isLow ? (i - 5.5) / 5.5 : (i - 16.5) / 4.5, spread = isLow ? 0.3 + 0.1 * time : 0.17 + 0.14 * time;
            var size = w * (isLow ? 0.07 : 0.088) * (0.8 + 0.5 * Noise.at(seed + 1, i)) * (1 - fade * (0.25 + 0.5 * Noise.at(seed + 2, i)));
            var lift = isLow ? 0 : h * (0.12 + 0.1 * Noise.at(seed + 3, i)) * (1 - side * side * 0.7) * (0.8 + time);
            heap.Add(new Lobe(w / 2 + side * w * spread, ground + (isLow ? h * 0.05 * Math.Sqrt(Math.Max(0, 1 - side * side)) : 0) - size * 0.5 - lift, size, isLow ? 4 + 3 * Noise.at(seed + 4, i) : 2 * Noise.at(seed + 4, i)));
        }

        // What lies between the rows is filled up: two holes in a cloud look at one like eyes.
        for (var i = 0; i < 14; i++)
        {
            double side = i % 7 - 3, up = i < 7 ? 0.05 : 0.15 + 0.06 * time;
            heap.Add(new Lobe(w / 2 + side * w * (i < 7 ? 0.085 : 0.06), ground - h * up, w * 0.105 * (1 - fade * (0.1 + 0.35 * Noise.at(seed + 5, i))), 1));
        }

        cloud(canvas, heap, dust, 1 - 0.5 * fade, low: 1);
        for (var i = 0; i < 12; i++)
        {
            (var x, var y) = thrown(18 + i * 13, 0.68 + 0.3 * Noise.at(seed + 9, i));
            chip(canvas, x, Math.Min(y, ground + 2), 1.8 + 2.6 * Noise.at(seed + 10, i), i * 50 + time * 120, stone);
        }
    }

    public static void chip(Canvas canvas, double x, double y, double size, double degrees, Ramp stone) =>
        canvas.layer(rock => rock.body(Shape.polygon(x - size, y + size * 0.3, x - size * 0.4, y - size * 0.9, x + size * 0.7, y - size * 0.6, x + size, y + size * 0.4, x, y + size)
            .turn(degrees, x, y), stone, size, 0.5), Palette.PLUM);

    /// <summary>
    /// An explosion: a jagged flash, then a ball of fire, then smoke and streaks of sparks.
    /// </summary>
    public static void blast(Canvas canvas, double time, Ramp ramp, Ramp smoke, int seed)
    {
        double x = canvas.width / 2.0, y = canvas.height / 2.0, room = Math.Min(x, y);
        if (time < 0.2)
        {
            Shine.light(canvas, x, y, room, room, ramp[3], 0.5);
            var flash = jagged(x, y, room * 0.8, room * 0.34, 9, seed);
            canvas.fill(flash.grow(1.2), ramp[2]);
            canvas.fill(flash, ramp[4]);
            canvas.fill(jagged(x, y, room * 0.55, room * 0.28, 9, seed), Palette.WHITE);
            return;
        }

        var late = (time - 0.2) / 0.8;
        if (late < 0.45)
        {
            Shine.light(canvas, x, y, room, room, ramp[2], 0.45);
            canvas.fill(jagged(x, y, room * 0.97, room * 0.6, 11, seed + 1), ramp[2]);
        }
        else
        {
            cloud(canvas, scattering(x, y, room * 0.84, late * 0.95, seed + 2, 9), smoke, 1 - 0.45 * late, low: 0);
        }

        var burning = late < 0.45 ? 1 : Math.Max(0, 1.25 - late);
        fire(canvas, scattering(x, y, room * (0.9 - 0.12 * late), Math.Min(1, late * 0.9), seed, 9).Select(lobe => lobe with { radius = lobe.radius * burning }), ramp, 1 - late);
        scraps(canvas, 0.35 + 0.65 * late, ramp, 9, seed);
    }

    /// <summary>Ice, glass or poison that bursts: a flash, flying splinters, glitter.</summary>
    public static void shatter(Canvas canvas, double time, Ramp ramp, int seed)
    {
        double x = canvas.width / 2.0, y = canvas.height / 2.0, room = Math.Min(x, y);
        if (time < 0.75)
        {
            Shine.light(canvas, x, y, room, room, ramp[3], 0.5 * (1 - time));
            var size = room * (0.5 + 0.5 * time);
            canvas.fill(jagged(x, y, size, size * (0.42 - 0.2 * time), 8, seed), ramp[3]);
            canvas.fill(jagged(x, y, size * 0.75, size * (0.34 - 0.18 * time), 8, seed), Palette.WHITE);
        }

        for (var i = 0; i < 9 && time > 0.1; i++)
        {
            double angle = (i + 0.6 * Noise.at(seed, i)) * 2 * Math.PI / 9, far = room * (0.28 + 0.6 * time) * (0.75 + 0.25 * Noise.at(seed + 1, i));
            double px = x + Math.Cos(angle) * far, py = y + Math.Sin(angle) * far, size = room * (0.2 + 0.12 * Noise.at(seed + 2, i)) * (1.15 - 0.65 * time);
            var splinter = Shape.polygon(px + size, py, px, py - size * 0.42, px - size * 0.9, py, px, py + size * 0.42).turn(angle * 180 / Math.PI + 30 * time, px, py);
            canvas.fill(splinter.grow(0.8), ramp[1]);
            canvas.fill(splinter, ramp[i % 2 == 0 ? 3 : 4]);
            canvas.fill(Shape.stroke(1.2, 1, px - size * 0.3, py - 0.5, px + size * 0.3, py - 0.5), Palette.WHITE);
        }

        scraps(canvas, 0.4 + 0.6 * time, ramp, 7, seed + 5);
    }

    /// <summary>Streaks that fly outwards, thin behind and bright ahead.</summary>
    public static void scraps(Canvas canvas, double time, Ramp ramp, int count, int seed)
    {
        double x = canvas.width / 2.0, y = canvas.height / 2.0;
        for (var i = 0; i < count; i++)
        {
            double angle = (i + 0.5 + 0.7 * Noise.at(seed + 20, i)) * 2 * Math.PI / count, far = (0.45 + 0.52 * time) * (0.78 + 0.22 * Noise.at(seed + 21, i));
            double tail = far - 0.26 * (1.15 - time), thick = 2.8 * (1.1 - 0.6 * time);
            canvas.fill(Shape.stroke(0.8, thick, x + Math.Cos(angle) * x * tail, y + Math.Sin(angle) * y * tail, x + Math.Cos(angle) * (x - 2) * far, y + Math.Sin(angle) * (y - 2) * far),
                ramp[time > 0.8 ? 3 : 4]);
        }
    }

    /// <summary>A star with rays of uneven length.</summary>
    public static Shape jagged(double x, double y, double outer, double inner, int rays, int seed)
    {
        var points = new double[rays * 4];
        for (var i = 0; i < rays * 2; i++)
        {
            double angle = (i + 0.5 * Noise.at(seed, i)) * Math.PI / rays, reach = i % 2 == 0 ? outer * (0.66 + 0.34 * Noise.at(seed + 1, i)) : inner;
            points[2 * i] = x + Math.Cos(angle) * reach;
            points[2 * i + 1] = y + Math.Sin(angle) * reach;
        }

        return Shape.polygon(points);
    }
}
