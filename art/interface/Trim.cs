using Vardeen.Art.Core;

namespace Vardeen.Art.Interface;

/// <summary>Brass rims and lacquered faces that panels, buttons and round keys have in common.</summary>
public static class Trim
{
    /// <summary>A raised plate: dark outline, brass rim lit from above, lacquered face with a soft sheen.</summary>
    public static void plate(Canvas canvas, Shape shape, uint deep, uint face, uint sheen, bool pressed = false)
    {
        canvas.fill(shape, Palette.wood[0]);
        var rim = shape.grow(-1);
        canvas.paint(rim, (x, y) => rimColour(shape, x, y, pressed));
        canvas.fill(shape.grow(-3), Palette.RIM_DARK);
        var inside = shape.grow(-4);
        canvas.paint(inside, (_, y) => pressed
            ? (y - inside.top < 4 ? deep : face)
            : y - inside.top < 3 ? sheen : inside.bottom - y > 5 ? face : deep);
    }

    /// <summary>A brass fitting over the top left corner of a frame whose lines start at x, y.</summary>
    public static void fitting(Canvas canvas, double x, double y)
    {
        foreach ((var along, var across, var radius) in new[] { (31.0, 1.0, 2.6), (24.0, 2.0, 4.2), (14.5, 4.0, 6.0) })
        {
            canvas.body(Shape.circle(x + along, y + across, radius), Palette.brass, 4);
            canvas.body(Shape.circle(x + across, y + along, radius), Palette.brass, 4);
        }

        canvas.body(Shape.circle(x + 6, y + 6, 9), Palette.brass, 5);
        canvas.fill(Shape.circle(x + 6, y + 6, 5), Palette.brass[1]);
        canvas.body(Shape.circle(x + 6, y + 6, 4), Palette.red, 3);
    }

    private static uint rimColour(Shape shape, int x, int y, bool pressed)
    {
        double gx = shape.at(x + 1.5, y + 0.5) - shape.at(x - 0.5, y + 0.5), gy = shape.at(x + 0.5, y + 1.5) - shape.at(x + 0.5, y - 0.5);
        var lit = -(gx * 0.5 + gy) / 2;
        return Palette.brass[lit > 0.3 ? (pressed ? 2 : 4) : lit < -0.3 ? (pressed ? 3 : 1) : 2];
    }
}
