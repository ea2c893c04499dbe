using Vardeen.Art.Core;

namespace Vardeen.Art.Creatures;

/// <summary>Eyes, brows and teeth, the same for all creatures so that their looks can be read at once.</summary>
public static class Face
{
    /// <summary>
    /// An eye that looks to the left. `inner` is the side on which the other eye or the nose lies: -1 for the left.
    /// Fierce eyes have a slanting brow.
    /// </summary>
    public static void eye(Canvas canvas, double x, double y, double width, double height, Mood mood, uint iris, int inner = -1, bool isFierce = true, uint white = Palette.WHITE)
    {
        if (mood == Mood.Hurt)
        {
            canvas.fill(Shape.stroke(2.2, 2.2, x - inner * width * 0.5, y - height * 0.42, x + inner * width * 0.3, y + 0.4, x - inner * width * 0.5, y + height * 0.48), Palette.PLUM);
            return;
        }

        var open = mood == Mood.Strike ? 1.12 : 1;
        var ball = Shape.ellipse(x, y, width / 2 * open, height / 2 * open);
        if (isFierce)
        {
            ball = ball.minus(Shape.polygon(x + inner * width, y - height * 0.12, x - inner * width, y - height * 0.62, x - inner * width, y - height * 2, x + inner * width, y - height * 2));
        }

        canvas.fill(ball.grow(0.8), Palette.PLUM);
        canvas.fill(ball, white);
        var look = x - width * 0.12;
        canvas.fill(Shape.ellipse(look, y + height * 0.06, width * 0.34, height * 0.42).within(ball), iris);
        canvas.fill(Shape.ellipse(look, y + height * 0.08, width * 0.2, height * 0.3).within(ball), Palette.PLUM);
        canvas.fill(Shape.circle(look - width * 0.1, y - height * (isFierce ? 0.02 : 0.16), Math.Max(0.8, width * 0.13)), Palette.WHITE);
        if (isFierce)
        {
            canvas.fill(Shape.stroke(2.4, 1.8, x + inner * width * 0.62, y - height * 0.2, x - inner * width * 0.66, y - height * 0.68), Palette.PLUM);
        }
    }

    /// <summary>A round dark eye with a glint, for small and harmless animals.</summary>
    public static void bead(Canvas canvas, double x, double y, double size, Mood mood, uint shine, int inner = -1)
    {
        if (mood == Mood.Hurt)
        {
            eye(canvas, x, y, size * 1.5, size * 1.7, mood, shine, inner);
            return;
        }

        canvas.fill(Shape.ellipse(x, y, size, size * 1.2), Palette.PLUM);
        canvas.fill(Shape.ellipse(x, y + size * 0.5, size * 0.65, size * 0.5), shine);
        canvas.fill(Shape.circle(x - size * 0.3, y - size * 0.45, size * 0.38), Palette.WHITE);
        if (mood == Mood.Strike)
        {
            canvas.fill(Shape.stroke(2.2, 2.2, x + inner * size * 1.3, y - size * 0.9, x - inner * size * 1.2, y - size * 1.8), Palette.PLUM);
        }
    }

    /// <summary>A fang that hangs from a point, or stands on it when its length is negative.</summary>
    public static void fang(Canvas canvas, double x, double y, double length, double width = 3, double lean = 0) =>
        canvas.fill(Shape.polygon(x - width / 2, y, x + width / 2, y, x + lean, y + length), Palette.CREAM);

    /// <summary>Light round something, in a few steps that the pixels show.</summary>
    public static void halo(Canvas canvas, double x, double y, double radiusX, double radiusY, uint colour, double strength)
    {
        for (var i = 4; i > 0; i--)
        {
            canvas.fill(Shape.ellipse(x, y, radiusX * i / 4, radiusY * i / 4), colour, strength / 4);
        }
    }
}
