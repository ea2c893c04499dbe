using Vardeen.Art.Core;

namespace Vardeen.Art.Estate;

/// <summary>Leaves, stems and fruit that the crops are put together from. Their foot is the origin.</summary>
public static class Plant
{
    private static readonly uint edge = Palette.leaf[0];

    public static void layer(Canvas canvas, Action<Canvas> draw) => canvas.layer(draw, edge);

    /// <summary>A pointed leaf from its stalk to its tip, the upper half in the light.</summary>
    public static void leaf(Canvas canvas, double x, double y, double tipX, double tipY, double width, Ramp ramp, int shade = 2)
    {
        double dx = tipX - x, dy = tipY - y, length = Math.Sqrt(dx * dx + dy * dy), sideX = -dy / length * width / 2, sideY = dx / length * width / 2;
        if (sideY > 0)
        {
            (sideX, sideY) = (-sideX, -sideY);
        }

        Shape half(double by) => Shape.blob(x, y, x + dx * 0.4 + sideX * by, y + dy * 0.4 + sideY * by, tipX, tipY, x + dx * 0.45, y + dy * 0.45);
        canvas.fill(half(-1), ramp[Math.Max(1, shade - 1)]);
        canvas.fill(half(1), ramp[shade + 1]);
        canvas.fill(Shape.stroke(1.5, 1, x, y, tipX - dx * 0.12, tipY - dy * 0.12), ramp[shade]);
    }

    public static void stem(Canvas canvas, double width, Ramp ramp, int shade, params double[] points) =>
        canvas.fill(Shape.curve(width, width * 0.7, points), ramp[shade]);

    /// <summary>A stake with a cross tie, which climbing plants are bound to.</summary>
    public static void stake(Canvas canvas, double x, double height) => layer(canvas, cane =>
    {
        cane.fill(Shape.box(x - 1.5, -height, 3, height), Palette.bamboo[2]);
        cane.fill(Shape.box(x - 1.5, -height, 1, height), Palette.bamboo[3]);
        cane.fill(Shape.box(x - 2, -height * 0.55, 4, 1.5), Palette.bamboo[1]);
    });

    /// <summary>A round fruit with a gleam.</summary>
    public static void fruit(Canvas canvas, Shape shape, Ramp ramp, double depth, uint rim, double gleamX, double gleamY)
    {
        canvas.fill(shape.grow(1.1), rim);
        canvas.body(shape, ramp, depth, 0.2);
        canvas.fill(Shape.ellipse(gleamX, gleamY, 1.5, 1.2), Palette.WHITE);
    }

    /// <summary>Five petals round a heart.</summary>
    public static void flower(Canvas canvas, double x, double y, double size, uint petal, uint shade, uint heart)
    {
        canvas.fill(Shape.star(x, y + 0.6, size + 1, size * 0.62, 5), shade);
        canvas.fill(Shape.star(x, y, size, size * 0.56, 5), petal);
        canvas.fill(Shape.circle(x, y, size * 0.32), heart);
    }
}
