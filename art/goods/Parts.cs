using Vardeen.Art.Core;

namespace Vardeen.Art.Goods;

/// <summary>Short ways to say what icons are put together from.</summary>
public static class Parts
{
    /// <summary>A rounded part with an outline of its own.</summary>
    public static void part(this Canvas canvas, Shape shape, Ramp ramp, double depth = 3, double tone = 0.2) =>
        canvas.layer(front => front.body(shape, ramp, depth, tone), Palette.PLUM);

    /// <summary>Several things that share one outline.</summary>
    public static void group(this Canvas canvas, Action<Canvas> draw) => canvas.layer(draw, Palette.PLUM);

    public static void gleam(this Canvas canvas, double x, double y, double size = 1.4) =>
        canvas.fill(Shape.ellipse(x, y, size, size * 0.8), Palette.WHITE);

    /// <summary>A star of light, set on a pixel so that its rays stay thin.</summary>
    public static void glint(this Canvas canvas, double x, double y, double size = 5) =>
        canvas.fill(Shape.star(Math.Floor(x) + 0.5, Math.Floor(y) + 0.5, size, size * 0.3, 4), Palette.WHITE);

    public static void lines(this Canvas canvas, uint colour, double thick, params (double x0, double y0, double x1, double y1)[] strokes)
    {
        foreach ((var x0, var y0, var x1, var y1) in strokes)
        {
            canvas.fill(Shape.stroke(thick, thick, x0, y0, x1, y1), colour);
        }
    }
}
