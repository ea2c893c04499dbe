using Vardeen.Art.Core;

namespace Vardeen.Art.Effects;

/// <summary>
/// Ways of drawing light, smoke and dust. `time` runs from 0 to 1 over the frames. Bright things have no dark
/// outline, so that they seem to shine.
/// </summary>
public static class Bursts
{
    /// <summary>A four-pointed star that shrinks away.</summary>
    public static void spark(Canvas canvas, double time, Ramp ramp)
    {
        double x = canvas.width / 2.0, y = canvas.height / 2.0, reach = Math.Min(x, y) * (1 - 0.68 * time);
        canvas.glow(x, y, reach, reach, ramp[2], 0.4, 2);
        canvas.fill(Shape.star(x, y, reach, reach * 0.34, 4), ramp[3]);
        canvas.fill(Shape.star(x, y, reach * 0.62, reach * 0.26, 4), ramp[5]);
    }

    /// <summary>A glint that opens and closes again.</summary>
    public static void glint(Canvas canvas, double time, Ramp ramp) => spark(canvas, Math.Abs(2 * time - 1) * 0.9, ramp);

    /// <summary>A ball of light that breathes.</summary>
    public static void orb(Canvas canvas, double time, Ramp ramp)
    {
        double x = canvas.width / 2.0, y = canvas.height / 2.0, swell = 0.82 + 0.16 * Math.Sin(time * Math.PI * 2);
        double radius = Math.Min(x, y) * swell;
        canvas.glow(x, y, Math.Min(x, y), Math.Min(x, y), ramp[2], 0.35, 3);
        canvas.fill(Shape.circle(x, y, radius * 0.82), ramp[1]);
        canvas.fill(Shape.circle(x - radius * 0.06, y - radius * 0.08, radius * 0.68), ramp[2]);
        canvas.fill(Shape.circle(x - radius * 0.12, y - radius * 0.16, radius * 0.48), ramp[3]);
        canvas.fill(Shape.circle(x - radius * 0.2, y - radius * 0.26, radius * 0.24), ramp[5]);
    }

    /// <summary>An explosion: a star of fire that opens, hollows out and leaves flying scraps.</summary>
    public static void blast(Canvas canvas, double time, Ramp ramp, int rays = 9)
    {
        double x = canvas.width / 2.0, y = canvas.height / 2.0, room = Math.Min(x, y);
        double outer = room * (0.5 + 0.46 * Math.Sqrt(time)), hollow = Math.Max(0, time - 0.4) * 1.35 * room;
        double turn = -90 + time * 18;
        canvas.glow(x, y, outer, outer, ramp[1], 0.45 * (1 - time), 3);
        canvas.fill(Shape.star(x, y, outer, outer * (0.62 - 0.1 * time), rays, turn), ramp[1]);
        canvas.fill(Shape.star(x, y, outer * 0.84, outer * 0.56, rays, turn), ramp[2]);
        canvas.fill(Shape.star(x, y, outer * 0.66, outer * 0.44, rays, turn), ramp[3]);
        if (time < 0.7)
        {
            canvas.fill(Shape.star(x, y, outer * 0.46, outer * 0.32, rays, turn), ramp[5]);
        }
        if (hollow > 1)
        {
            canvas.cut(Shape.star(x, y, hollow, hollow * 0.8, rays, turn + 20));
        }
        scraps(canvas, time, ramp[3], rays, 0.9);
    }

    /// <summary>Bits flying outwards from the middle.</summary>
    public static void scraps(Canvas canvas, double time, uint colour, int count, double reach)
    {
        double x = canvas.width / 2.0, y = canvas.height / 2.0;
        for (int i = 0; i < count; i++)
        {
            double angle = (i + 0.6 * Noise.at(83, i)) * 2 * Math.PI / count, far = (0.45 + 0.5 * time) * reach * (0.8 + 0.2 * Noise.at(84, i));
            canvas.fill(Shape.circle(x + Math.Cos(angle) * x * far, y + Math.Sin(angle) * y * far, 2.4 * (1 - 0.55 * time)), colour);
        }
    }

    /// <summary>Round smoke that grows and thins.</summary>
    public static void puff(Canvas canvas, double time, Ramp ramp, int seed = 3)
    {
        double x = canvas.width / 2.0, y = canvas.height / 2.0, size = 0.62 + 0.36 * time, strength = 1 - 0.62 * time;
        Shape? cloud = null, crown = null, crest = null;
        for (int i = 0; i < 5; i++)
        {
            double angle = i * 2 * Math.PI / 5 + Noise.at(seed, i), far = 0.36 * size + 0.16 * time;
            double px = x + Math.Cos(angle) * x * far, py = y + Math.Sin(angle) * y * far, radius = Math.Min(x, y) * 0.5 * size * (0.85 + 0.3 * Noise.at(seed + 1, i));
            Shape ball = Shape.circle(px, py, radius);
            Shape middle = Shape.circle(px - radius * 0.15, py - radius * 0.32, radius * 0.85), upper = Shape.circle(px - radius * 0.3, py - radius * 0.62, radius * 0.62);
            cloud = cloud == null ? ball : cloud.and(ball);
            crown = crown == null ? middle : crown.and(middle);
            crest = crest == null ? upper : crest.and(upper);
        }
        canvas.fill(cloud!, ramp[2], strength);
        canvas.fill(crown!.within(cloud!), ramp[3], strength);
        canvas.fill(crest!.within(crown!).within(cloud!), ramp[4], strength);
        for (int i = 0; i < 3 && time > 0.5; i++)
        {
            double angle = i * 2.1 + 0.5, hole = Math.Min(x, y) * 0.4 * (time - 0.35) * (0.8 + 0.4 * Noise.at(seed + 2, i));
            canvas.cut(Shape.circle(x + Math.Cos(angle) * x * 0.3, y + Math.Sin(angle) * y * 0.3, hole));
        }
    }

    /// <summary>Tongues of flame standing on the lower edge.</summary>
    public static void flame(Canvas canvas, double time, Ramp ramp, double fade = 0)
    {
        double w = canvas.width, h = canvas.height, sway = Math.Sin(time * 2 * Math.PI) * w * 0.09, height = h * (0.96 - 0.14 * Math.Cos(time * 4 * Math.PI)) * (1 - 0.3 * fade);
        void tongue(double size, uint colour)
        {
            double foot = h - 0.5, tip = foot - height * size, half = w * 0.45 * size;
            canvas.fill(Shape.blob(w / 2 - half * 0.6, foot, w / 2 - half, foot - height * size * 0.3, w / 2 - half * 0.35 + sway * 0.3, foot - height * size * 0.52,
                w / 2 + sway, tip, w / 2 + half * 0.45 + sway * 0.4, foot - height * size * 0.6, w / 2 + half, foot - height * size * 0.26, w / 2 + half * 0.6, foot), colour, 1 - 0.5 * fade);
        }
        tongue(1, ramp[0]);
        tongue(0.87, ramp[1]);
        tongue(0.7, ramp[2]);
        tongue(0.5, ramp[4]);
        tongue(0.28, ramp[5]);
    }

    /// <summary>Light that stands on the ground and rises.</summary>
    public static void pillar(Canvas canvas, double time, Ramp ramp)
    {
        double w = canvas.width, h = canvas.height, strength = 1 - 0.55 * time, top = h * 0.16 * time;
        canvas.fill(Shape.blob(w * 0.08, h - 2, w * 0.16, h * 0.5, w * 0.3, top + h * 0.1, w / 2, top, w * 0.7, top + h * 0.1, w * 0.84, h * 0.5, w * 0.92, h - 2), ramp[3], 0.26 * strength);
        foreach ((double at, double low, double high, double thick) in new[] { (0.3, 0.97, 0.34, 2.0), (0.5, 0.99, 0.08, 4.5), (0.68, 0.95, 0.26, 2.6) })
        {
            double y = h * high + top;
            canvas.fill(Shape.stroke(1, thick * 1.5, w * at, y, w * at, h * low), ramp[4], 0.85 * strength);
            canvas.fill(Shape.stroke(0.5, thick * 0.7, w * at, y + 4, w * at, h * low), ramp[5], strength);
        }
        canvas.fill(Shape.ellipse(w / 2, h - 3, w * 0.42, 3), ramp[5], strength);
    }

    /// <summary>A flat ring on the ground.</summary>
    public static void halo(Canvas canvas, double size, Ramp ramp, double strength = 1)
    {
        double x = canvas.width / 2.0, y = canvas.height / 2.0, rx = (x - 1) * size, ry = (y - 1) * size, thick = Math.Max(2, y * 0.26);
        Shape ring = Shape.ellipse(x, y, rx, ry);
        canvas.fill(ring, ramp[2], 0.28 * strength);
        canvas.fill(ring.minus(Shape.ellipse(x, y, Math.Max(1, rx - thick * 1.5), Math.Max(0.8, ry - thick))), ramp[3], strength);
        canvas.fill(Shape.ellipse(x, y, rx - 1.6, ry - 1.1).minus(Shape.ellipse(x, y, Math.Max(1, rx - thick), Math.Max(0.8, ry - thick * 0.7))), ramp[5], strength);
    }

    /// <summary>A curved cut of light through the middle, thin at both ends.</summary>
    public static void slash(Canvas canvas, double time, double degrees, Ramp ramp)
    {
        double x = canvas.width / 2.0, y = canvas.height / 2.0, reach = Math.Min(x, y) * 0.94;
        double from = time > 0.7 ? -0.35 : -1, to = time < 0.3 ? 0.25 : 1, belly = (time is > 0.3 and < 0.7 ? 0.27 : 0.16) * reach;
        Shape arc(double thick) => Shape.blob(x + from * reach, y + 3, x + (from + to) / 2 * reach, y - belly - thick, x + to * reach, y + 3, x + (from + to) / 2 * reach, y - belly * 0.4 + thick * 0.5)
            .turn(degrees, x, y);
        canvas.fill(arc(4), ramp[2], time > 0.7 ? 0.5 : 0.75);
        canvas.fill(arc(1.5), ramp[4], time > 0.7 ? 0.75 : 1);
        canvas.fill(arc(-0.8), ramp[5]);
    }

    /// <summary>Drops and foam thrown up from the lower edge.</summary>
    public static void splash(Canvas canvas, double time, Ramp ramp, int drops)
    {
        double w = canvas.width, h = canvas.height, rise = Math.Sin(Math.PI * (0.25 + 0.6 * time));
        for (int i = 0; i < drops; i++)
        {
            double side = (i + 0.5) / drops * 2 - 1, lean = side * w * 0.42 * (0.7 + 0.35 * time), tall = h * 0.86 * rise * (0.55 + 0.45 * Noise.at(91, i)) * (1 - 0.4 * Math.Abs(side));
            double x = w / 2 + lean * 0.6, tipX = w / 2 + lean, tipY = h - 4 - tall;
            canvas.fill(Shape.stroke(h * 0.11, 2, x, h - 4, tipX, tipY), ramp[3], 0.9);
            canvas.fill(Shape.stroke(h * 0.05, 1.2, x, h - 5, tipX, tipY), ramp[5]);
            canvas.fill(Shape.circle(tipX + side * 3, tipY - 2 + 8 * time, 1.9), ramp[5]);
        }
        canvas.fill(Shape.ellipse(w / 2, h - 4, w * (0.3 + 0.16 * time), 3.4), ramp[4], 0.9);
    }

    /// <summary>Earth, stones and dust thrown up from the lower edge.</summary>
    public static void eruption(Canvas canvas, double time, Ramp dust, Ramp stone)
    {
        double w = canvas.width, h = canvas.height, size = 0.6 + 0.4 * time;
        Shape? cloud = null, crown = null;
        for (int i = 0; i < 10; i++)
        {
            double side = (i % 5 + 0.5) / 5 * 2 - 1, radius = w * 0.15 * size * (0.85 + 0.4 * Noise.at(93, i));
            double x = w / 2 + side * w * 0.34 * size, y = h - radius * 0.7 - (i < 5 ? 0 : (1 - side * side) * h * 0.26 * size);
            Shape ball = Shape.circle(x, y, radius), upper = Shape.circle(x - radius * 0.2, y - radius * 0.4, radius * 0.85);
            cloud = cloud == null ? ball : cloud.and(ball);
            crown = crown == null ? upper : crown.and(upper);
        }
        canvas.fill(cloud!, dust[2], 1 - 0.55 * time);
        canvas.fill(crown!.within(cloud!), dust[3], 1 - 0.55 * time);
        for (int i = 0; i < 8; i++)
        {
            double side = (i + 0.5) / 8 * 2 - 1, x = w / 2 + side * w * 0.45 * size, y = h * (0.75 - 0.62 * Math.Sin(Math.PI * (0.3 + 0.5 * time)) * (0.5 + 0.5 * Noise.at(94, i)));
            double r = 2.4 + 2.2 * Noise.at(95, i);
            canvas.layer(chip => chip.body(Shape.polygon(x - r, y, x - r * 0.2, y - r, x + r, y - r * 0.3, x + r * 0.5, y + r, x - r * 0.5, y + r * 0.8), stone, 2, 0.5), Palette.PLUM);
        }
    }

    /// <summary>Wind turning round an upright axis.</summary>
    public static void whirl(Canvas canvas, double time, Ramp ramp)
    {
        double w = canvas.width, h = canvas.height;
        const int turns = 7;
        for (int i = 0; i < turns; i++)
        {
            double up = i / (turns - 1.0), y = h - 6 - up * (h - 16), rx = w * (0.1 + 0.34 * up), ry = 4 + 5 * up;
            double x = w / 2 + Math.Sin((time + up) * 2 * Math.PI) * w * 0.05;
            canvas.fill(Shape.ellipse(x, y, rx, ry + 2), ramp[2], 0.3);
            Shape front = Shape.ellipse(x, y, rx, ry).minus(Shape.ellipse(x, y - 2.4, rx, ry));
            canvas.fill(front, ramp[3], 0.9);
            double streak = x + (((time + up * 0.7) % 1) * 2 - 1) * rx * 0.6;
            canvas.fill(Shape.box(streak - rx * 0.4, y - 2, rx * 0.8, ry + 4).within(front), ramp[5]);
        }
    }
}
