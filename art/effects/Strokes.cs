/*
 * Paints swift marks on a canvas as filled shapes, with a time that selects the phase of the
 * movement. band is the base: it samples a path and a width function and closes them into one
 * polygon. ribbon, claws and slash stack several such bands, so the order of their fills decides
 * which colour ends up on top. whirl shades its funnel pixel by pixel instead, then sets dust and
 * scraps over it. The class holds no state, so callers pass the time anew for each frame.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Effects;

/// <summary>Marks that a fast movement leaves in the air: claws, wind, cuts.</summary>
public static class Strokes
{
    /// <summary>A band along a path; `width` gives its thickness from 0 at the start to 1 at the end.</summary>
    public static Shape band(Func<double, (double x, double y)> path, Func<double, double> width, double from = 0, double to = 1)
    {
        const int steps = 14;
        var points = new double[(steps + 1) * 4];
        for (var i = 0; i <= steps; i++)
        {
            // Path and width both get `at` itself, not a share of the stretch. Half the thickness
            // never falls below 0.35, so a thin line remains where width returns 0.
            double at = from + (to - from) * i / steps, half = Math.Max(0.35, width(at) / 2);
            (var x, var y) = path(at);
            (var nextX, var nextY) = path(at + 0.01);
            // The direction comes from a second point 0.01 further on, so a path must also answer
            // a little beyond `to`. The tiny addend keeps the division finite where both points
            // coincide.
            double dx = nextX - x, dy = nextY - y, length = Math.Sqrt(dx * dx + dy * dy) + 1e-9;
            (points[2 * i], points[2 * i + 1]) = (x - dy / length * half, y + dx / length * half);
            // The second side is filled from the end of the array, so the outline goes out along
            // one side and back along the other: sample 0 lands at 58, sample 14 at 30, right
            // after the first side's last pair at 28.
            var back = 2 * (2 * steps + 1 - i);
            (points[back], points[back + 1]) = (x + dy / length * half, y - dx / length * half);
        }

        return Shape.polygon(points);
    }

    /// <summary>A streak of light that swells towards its end, white along the middle.</summary>
    public static void ribbon(Canvas canvas, Func<double, (double x, double y)> path, double thick, Ramp ramp, double strength = 1)
    {
        double swell(double at) => thick * Math.Sin(Math.PI * Math.Pow(at, 1.6));
        var rim = Math.Min(3.4, 0.8 + thick * 0.2);
        canvas.fill(band(path, at => swell(at) + rim), ramp[2], 0.55 * strength);
        canvas.fill(band(path, swell), ramp[3], 0.9 * strength);
        canvas.fill(band(path, at => swell(at) * 0.5, 0.08, 0.98), ramp[5], strength);
    }

    /// <summary>Claws tearing the air to the right: they set in, rip through, and leave sparks behind.</summary>
    public static void claws(Canvas canvas, double time, Ramp ramp)
    {
        // Before 0.2 the claws reach half their path, and until 0.5 the whole of it at full width.
        // Then the tail lets go, up to 0.36 and from 0.8 on up to 0.62, while bite thins what is
        // left.
        double w = canvas.width, h = canvas.height, to = time < 0.2 ? 0.5 : 1, from = time < 0.5 ? 0 : time < 0.8 ? 0.36 : 0.62, bite = time is > 0.2 and < 0.5 ? 1 : time < 0.2 ? 0.8 : time < 0.8 ? 0.62 : 0.3;
        double[] reaches = [0.84, 0.97, 0.9, 0.74];
        for (var i = 0; i < reaches.Length; i++)
        {
            double start = w * (0.03 + 0.035 * i), end = w * reaches[i], y = h * (0.06 + 0.2 * i);
            (double, double) path(double at) => (start + (end - start) * at, y + h * 0.25 * at * at + h * 0.02);
            // Grows along the stretch and closes over its last fifth. The clamps keep rounding at
            // the ends from making a base negative, for which a fractional power gives NaN.
            double swell(double at) => Math.Pow(Math.Clamp((at - from) / (to - from), 0, 1), 0.8) * Math.Pow(Math.Clamp((to - at) / (to - from) * 5, 0, 1), 0.7) * h * 0.17 * bite;
            canvas.fill(band(path, at => swell(at) + 2.4, from, to), ramp[1], 0.75);
            canvas.fill(band(path, at => swell(at) + 0.6, from, to), ramp[3]);
            canvas.fill(band(path, at => swell(at) * 0.5, from + (to - from) * 0.25, to - 0.04), ramp[5]);
            for (var spark = 0; spark < 2 && time > 0.4; spark++)
            {
                double at = 0.55 + 0.4 * Noise.at(i + 70, spark) + 0.08 * time, drop = (time - 0.3) * h * 0.2 * (Noise.at(i + 75, spark) - 0.3);
                canvas.fill(Shape.star(start + (end - start) * at, y + h * 0.25 * at * at + drop, 3.6 - 1.6 * time, 1, 4), ramp[5]);
            }
        }
    }

    /// <summary>A twister: bands wind up round a funnel that sways, and scraps whirl with them.</summary>
    public static void whirl(Canvas canvas, double time, Ramp ramp, Ramp foot, int seed)
    {
        // The half width grows from 7% of the canvas at the foot to 43% at the top. Sway and
        // winding both repeat after a time of 1, so frames spread over 0 to 1 form a loop.
        double w = canvas.width, h = canvas.height;
        (double middle, double half) funnel(double up) =>
            (w / 2 + Math.Sin(up * 4 + time * 2 * Math.PI) * w * 0.045 * (0.3 + up), w * (0.07 + 0.36 * Math.Pow(up, 1.35)));
        for (var y = 2; y < h - 3; y++)
        {
            for (var x = 0; x < w; x++)
            {
                double up = 1 - (y - 2) / (h - 5), bow = 0.1 * up;
                (var middle, var half) = funnel(up);
                var across = (x + 0.5 - middle) / half;
                if (Math.Abs(across) >= 1)
                {
                    continue;
                }
                // Seen from slightly above, a band hangs lowest in front.
                double front = Math.Sqrt(1 - across * across), height = up + bow * front, wind = height * 5.2 - Math.Asin(across) / Math.PI * 0.9 + time;
                // Only the fraction of wind counts: about five bands fit the height, and crossing
                // the front from side to side shifts them by 0.9 of one.
                double band = wind - Math.Floor(wind), edge = 0.62 + 0.16 * Noise.soft(seed, height * 9, across * 2 + 4, 16, 16);
                if (height > 1.02 || band > edge)
                {
                    if (height < 0.98)
                    {
                        canvas.dot(x, y, ramp[2], 0.26);
                    }

                    continue;
                }

                // The left side and the start of a band are brightest: with front 1, across 0,
                // band 0 and edge 0.7, lit is 0.5 + 0.385 = 0.885 and takes ramp[5].
                var lit = front * 0.5 - across * 0.35 + (edge - band) * 0.55;
                canvas.dot(x, y, ramp[lit > 0.72 ? 5 : lit > 0.45 ? 4 : lit > 0.15 ? 3 : 2], 0.9);
            }
        }

        var dust = new List<Billows.Lobe>();
        for (var i = 0; i < 7; i++)
        {
            var angle = (i / 7.0 + time) * 2 * Math.PI;
            dust.Add(new Billows.Lobe(w / 2 + Math.Cos(angle) * w * 0.2, h - 7 + Math.Sin(angle) * 3, w * (0.05 + 0.02 * Noise.at(seed + 1, i)), Math.Sin(angle) * 4));
        }

        Billows.cloud(canvas, dust, foot, 0.95);
        for (var i = 0; i < 6; i++)
        {
            double up = 0.25 + 0.12 * i, angle = (i * 0.37 + time) * 2 * Math.PI;
            (var middle, var half) = funnel(up);
            if (Math.Sin(angle) > -0.4)
            {
                canvas.fill(Shape.ellipse(middle + Math.Cos(angle) * half * 1.12, h * (1 - up) + Math.Sin(angle) * 4, 2, 1.3).turn(angle * 57, middle, h * (1 - up)), foot[1]);
            }
        }
    }

    /// <summary>
    /// A curved cut through the middle: its edge, the full flash, then the glint that is left. The blade's own line is
    /// white; what it drags along lags behind in ever fainter strands, flatter than the line and joined to it at the tips.
    /// </summary>
    public static void slash(Canvas canvas, double time, double degrees, Ramp ramp)
    {
        double x = canvas.width / 2.0, y = canvas.height / 2.0, reach = Math.Min(x, y) * 0.97, angle = degrees * Math.PI / 180;
        double from = time > 0.7 ? 0.46 : 0, to = time < 0.3 ? 0.66 : 1, power = time < 0.3 ? 0.72 : time < 0.7 ? 1 : 0.42;
        Func<double, (double, double)> arc(double bulge) => at =>
        {
            // At the tips side is -1 or 1, the bulge drops out and py is 0.16 * reach for every
            // strand, which joins them there. In the middle a bulge of 0.36 gives -0.2 * reach.
            double side = at * 2 - 1, px = side * reach, py = reach * (0.16 - bulge * (1 - side * side));
            return (x + px * Math.Cos(angle) - py * Math.Sin(angle), y + px * Math.Sin(angle) + py * Math.Cos(angle));
        };
        void strand(double bulge, double start, double thick, uint colour, double strength)
        {
            // The start is a share of the visible stretch, so it moves with the cut: 0.3 means 0.3
            // during the full flash, but 0.46 + 0.54 * 0.3 = 0.622 in the last glint.
            var first = from + (to - from) * start;
            canvas.fill(band(arc(bulge), at => thick * reach * Math.Pow(Math.Sin(Math.PI * Math.Pow(Math.Clamp((at - first) / (to - first), 0, 1), 1.7)), 0.8), first, to), colour, strength);
        }

        strand(0.36, 0, 0.36 * power, ramp[2], 0.45);
        strand(0.16, 0.3, 0.06 * power, ramp[4], 0.8);
        strand(0.25, 0.16, 0.09 * power, ramp[4], 0.9);
        strand(0.4, 0, 0.24 * power, ramp[3], 1);
        strand(0.43, 0.04, 0.17 * power, ramp[5], 1);
        strand(0.455, 0.12, 0.09 * power, Palette.WHITE, 1);
        for (var i = 0; i < 7 && time > 0.6; i++)
        {
            (var px, var py) = arc(0.42 + 0.5 * (Noise.at(61, i) - 0.4))(0.1 + 0.13 * i);
            canvas.fill(Shape.star(px, py, 5 - i % 3, 1.3, 4), i % 2 == 0 ? ramp[5] : ramp[4]);
        }
    }
}
