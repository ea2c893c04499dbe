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
        int perGroup = frames / 3;
        double degrees = new[] { 0.0, -45, -30 }[frame / perGroup];
        var straight = new Canvas(canvas.width, canvas.height);
        straight.aim(degrees);
        draw(straight, (double)(frame % perGroup) / perGroup);
        canvas.draw(straight, 0, 0);
    };

    /// <summary>A bolt of light with a tail behind it.</summary>
    public static void bolt(Canvas canvas, double time, Ramp ramp)
    {
        double w = canvas.width, y = canvas.height / 2.0, r = Math.Min(w, canvas.height) * 0.18;
        double wave = Math.Sin(time * 2 * Math.PI) * 2;
        canvas.fill(Shape.polygon(2 + wave, y, w - r * 2, y - r, w - r * 2, y + r), ramp[1], 0.75);
        canvas.fill(Shape.polygon(w * 0.25 - wave, y, w - r * 2, y - r * 0.7, w - r * 2, y + r * 0.7), ramp[2]);
        canvas.fill(Shape.circle(w - r * 1.7, y, r * 1.25), ramp[2]);
        canvas.fill(Shape.circle(w - r * 1.6, y, r), ramp[3]);
        canvas.fill(Shape.circle(w - r * 1.5, y - r * 0.15, r * 0.6), ramp[5]);
    }

    /// <summary>A pointed dart: thorn, sting or needle.</summary>
    public static void dart(Canvas canvas, Ramp ramp) => canvas.layer(front =>
    {
        double w = canvas.width, y = canvas.height / 2.0, half = Math.Min(w, canvas.height) * 0.2;
        front.body(Shape.polygon(w - 2, y, w * 0.45, y - half, 3, y, w * 0.45, y + half), ramp, half, 0.3);
    }, Palette.PLUM);

    public static void arrow(Canvas canvas) => canvas.layer(front =>
    {
        double w = canvas.width, y = canvas.height / 2.0;
        front.body(Shape.stroke(4, 4, 6, y, w - 14, y), Palette.earth, 2);
        front.body(Shape.polygon(w - 2, y, w - 18, y - 8, w - 13, y, w - 18, y + 8), Palette.stone, 3, 0.6);
        front.body(Shape.polygon(2, y - 8, 12, y - 7, 17, y, 12, y + 7, 2, y + 8, 7, y), Palette.red, 3);
    }, Palette.PLUM);

    public static void rocket(Canvas canvas) => canvas.layer(front =>
    {
        double w = canvas.width, y = canvas.height / 2.0;
        front.fill(Shape.polygon(0, y, 8, y - 4, 8, y + 4), Palette.fire[3]);
        front.body(Shape.box(7, y - 4, w - 15, 8, 2), Palette.stone, 3);
        front.body(Shape.polygon(w - 1, y, w - 9, y - 4.5, w - 9, y + 4.5), Palette.red, 3);
    }, Palette.PLUM);

    /// <summary>A sword lying point to the right.</summary>
    public static void sword(Canvas canvas, Ramp ramp, double tone) => canvas.layer(front =>
    {
        double w = canvas.width, y = canvas.height / 2.0, half = Math.Min(8, canvas.height * 0.12);
        front.body(Shape.polygon(w - 2, y, w - 12, y - half, w * 0.3, y - half * 0.9, w * 0.3, y + half * 0.9, w - 12, y + half), ramp, half, tone);
        front.fill(Shape.stroke(1.2, 1.2, w * 0.34, y, w - 12, y), ramp[2]);
        front.body(Shape.box(w * 0.24, y - half * 2, 5, half * 4, 2), Palette.brass, 2);
        front.body(Shape.stroke(half, half, 5, y, w * 0.24, y), Palette.red, 2);
    }, Palette.PLUM);

    /// <summary>A lump of rock, ice or ember; `shape` picks one of its outlines.</summary>
    public static void lump(Canvas canvas, int shape, Ramp ramp, double tone, double size = 0.9) => canvas.layer(front =>
    {
        double x = canvas.width / 2.0, y = canvas.height / 2.0, room = Math.Min(x, y) * size;
        var points = new double[14];
        for (int i = 0; i < 7; i++)
        {
            double angle = (i + 0.5 * Noise.at(shape + 3, i)) * 2 * Math.PI / 7, reach = room * (0.74 + 0.24 * Noise.at(shape + 31, i));
            points[2 * i] = x + Math.Cos(angle) * reach;
            points[2 * i + 1] = y + Math.Sin(angle) * reach;
        }
        Shape rock = Shape.polygon(points);
        front.body(rock, ramp, room * 0.5, tone);
        front.fill(Shape.stroke(1.2, 1, x - room * 0.2, y - room * 0.1, x + room * 0.1, y + room * 0.1, x, y + room * 0.45).within(rock), ramp[1]);
    }, Palette.PLUM);

    /// <summary>A spike standing on the lower edge.</summary>
    public static void spike(Canvas canvas, Ramp ramp, double tone, double height = 1, int lean = 0) => canvas.layer(front =>
    {
        double w = canvas.width, h = canvas.height, top = h - (h - 3) * height;
        front.body(Shape.polygon(w * 0.14, h + 4, w * 0.3, top + (h - top) * 0.45, w / 2 + lean, top, w * 0.72, top + (h - top) * 0.4, w * 0.88, h + 4), ramp, w * 0.3, tone);
        front.fill(Shape.polygon(w * 0.4, h, w / 2 + lean, top + 6, w * 0.5, h), ramp[4], 0.7);
    }, Palette.PLUM);

    /// <summary>Roots, claws or thorns that break out of the ground in a clump.</summary>
    public static void clump(Canvas canvas, Ramp ramp, double height, int count, double tone = 0)
    {
        double w = canvas.width, h = canvas.height;
        for (int i = 0; i < count; i++)
        {
            double side = count == 1 ? 0 : (double)i / (count - 1) * 2 - 1, tall = (h - 6) * height * (1 - 0.35 * Math.Abs(side)) * (0.85 + 0.15 * Noise.at(97, i));
            double x = w / 2 + side * w * 0.26, bend = side * w * 0.1;
            canvas.layer(root => root.body(Shape.curve(w * 0.17, 1.5, x, h + 3, x + bend * 1.1, h - tall * 0.5, x + bend * 0.3, h - tall), ramp, w * 0.07, tone), Palette.PLUM);
        }
    }

    /// <summary>Cracks running out from the middle of a patch of ground.</summary>
    public static void cracks(Canvas canvas, double size, uint dark, uint light)
    {
        double x = canvas.width / 2.0, y = canvas.height / 2.0;
        for (int i = 0; i < 7; i++)
        {
            double angle = (i + 0.5 * Noise.at(101, i)) * 2 * Math.PI / 7, reach = size * (0.75 + 0.2 * Noise.at(102, i));
            double midX = x + Math.Cos(angle + 0.25) * x * reach * 0.5, midY = y + Math.Sin(angle + 0.25) * y * reach * 0.5;
            double endX = x + Math.Cos(angle) * x * reach, endY = y + Math.Sin(angle) * y * reach;
            canvas.fill(Shape.stroke(4.4 * size, 1, x, y + 1, midX, midY + 1, endX, endY + 1), light, 0.8);
            canvas.fill(Shape.stroke(4 * size, 1, x, y, midX, midY, endX, endY), dark);
        }
    }

    /// <summary>A burnt or frozen patch with a broken edge.</summary>
    public static void patch(Canvas canvas, double size, Ramp ramp, double strength)
    {
        double x = canvas.width / 2.0, y = canvas.height / 2.0;
        var points = new double[24];
        for (int i = 0; i < 12; i++)
        {
            double angle = i * Math.PI / 6, reach = size * (0.72 + 0.24 * Noise.at(107, i));
            points[2 * i] = x + Math.Cos(angle) * x * reach;
            points[2 * i + 1] = y + Math.Sin(angle) * y * reach;
        }
        Shape edge = Shape.blob(points);
        canvas.fill(edge, ramp[1], strength);
        canvas.fill(edge.scale(0.72, x, y), ramp[2], strength);
        canvas.fill(edge.scale(0.38, x, y), ramp[3], strength);
    }

    public static void footprint(Canvas canvas, double strength)
    {
        double x = canvas.width / 2.0;
        canvas.fill(Shape.ellipse(x, 12, 4.4, 6).and(Shape.ellipse(x, 22, 3.4, 4)), Palette.dusk[1], strength);
    }
}
