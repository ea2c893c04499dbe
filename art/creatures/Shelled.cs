using Vardeen.Art.Core;

namespace Vardeen.Art.Creatures;

/// <summary>Animals that carry their house or armour with them.</summary>
public static class Shelled
{
    public static void crab(Canvas canvas, int cell)
    {
        var mood = (Mood)cell;
        Ramp shell = Coats.red;
        (double x, double y, double lean) = cell switch { 1 => (-1, -21.0, -3.0), 2 => (1, -21, 3), 3 => (-5, -22, -8), 4 => (4, -17, 10), _ => (0, -20, 0) };
        canvas.fill(Shape.ellipse(0, -1, 33, 5), Palette.PLUM, 0.3);
        foreach (int side in new[] { 1, -1 })
        {
            for (int i = 0; i < 3; i++)
            {
                double step = cell is 1 or 2 && (i + cell + (side > 0 ? 1 : 0)) % 2 == 0 ? 4 : 0;
                double hip = side * (9 + i * 5), foot = side * (16 + i * 9) - (step > 0 ? 2 : 0);
                canvas.layer(leg => leg.body(Shape.stroke(5.5, 2.5, x + hip, y + 5, x + side * (17 + i * 8), y - 1 + i * 2 - step, foot + x * 0.3, -2.5 - step), shell, 3, i == 0 ? -0.9 : -0.4), Palette.PLUM);
            }
        }
        claw(canvas, x + 20, y - 4, x + 33, y - 15 + (cell == 1 ? 3 : cell == 2 ? -2 : cell == 4 ? 9 : 0), 12, -62, cell is 2 or 3 ? 10 : 5, shell, 0.9, -0.3);
        canvas.part(x, y, lean, 1, () =>
        {
            foreach (double stalk in new[] { -9.0, 7 })
            {
                canvas.layer(eye => eye.body(Shape.stroke(5, 4, stalk * 0.8, -8, stalk, -19), shell, 2, -0.3), Palette.PLUM);
            }
            canvas.layer(back =>
            {
                Shape carapace = Shape.blob(-27, -4, -20, -12, -8, -15, 8, -15, 20, -12, 27, -4, 20, 7, 9, 12, -9, 12, -20, 7);
                back.body(carapace, shell, 13, 0.1);
                back.fill(Shape.blob(-25, 3, -10, 7, 10, 7, 25, 3, 14, 14, -14, 14).within(carapace), Coats.cream[1]);
                back.fill(Shape.blob(-24, 2, -10, 6, 6, 6, 16, 5, 8, 10, -14, 10).within(carapace), Coats.cream[2]);
                foreach ((double sx, double sy, double size) in new[] { (-12.0, -9.0, 2.6), (-2, -11, 1.8), (13, -8, 2.4), (18, -4, 1.5) })
                {
                    back.fill(Shape.ellipse(sx, sy, size * 1.3, size), shell[4]);
                }
            }, Palette.PLUM);
            foreach (double stalk in new[] { -9.0, 7 })
            {
                canvas.layer(eye => eye.fill(Shape.circle(stalk, -21, 6), mood == Mood.Hurt ? shell[3] : Palette.WHITE), Palette.PLUM);
                if (mood == Mood.Hurt)
                {
                    Face.eye(canvas, stalk, -21, 7, 8, mood, 0, stalk < 0 ? 1 : -1);
                    continue;
                }
                canvas.fill(Shape.ellipse(stalk - 2, -20.5, 2.6, 3.4), Palette.PLUM);
                canvas.fill(Shape.circle(stalk - 3, -22, 1.2), Palette.WHITE);
                double inner = stalk < 0 ? 1 : -1;
                canvas.fill(Shape.polygon(stalk - 7, -28, stalk + 7, -28, stalk + (inner > 0 ? 6.5 : 6), -22 - (inner > 0 ? 0.5 : 3.5), stalk - (inner > 0 ? 6 : 6.5), -22 - (inner > 0 ? 3.5 : 0.5)).within(Shape.circle(stalk, -21, 6)), shell[2]);
            }
            if (mood is Mood.Strike or Mood.Hurt)
            {
                canvas.fill(Shape.ellipse(-3, 3, 5, mood == Mood.Strike ? 4.5 : 2.6), Palette.PLUM);
                canvas.fill(Shape.ellipse(-3, 4.5, 3, 2), Palette.red[2]);
            }
            else
            {
                canvas.fill(Shape.curve(1.8, 1.8, -8, 1.5, -3, 4.2, 2, 1.5), Palette.PLUM);
            }
        });
        (double cx, double cy, double turn, double open) = cell switch
        {
            1 => (x - 32, y - 9.0, -30.0, 6.0),
            2 => (x - 27, y - 22, -8, 13),
            3 => (x - 35, y - 1, -60, 13),
            4 => (x - 29, y + 5, -100, 3),
            _ => (x - 31, y - 11, -26, 6),
        };
        claw(canvas, x - 20, y, cx, cy, 15, turn, open, shell, 1.15, 0.2);
    }

    /// <summary>An arm and its pincers, which open upwards before they are turned.</summary>
    private static void claw(Canvas canvas, double shoulderX, double shoulderY, double x, double y, double size, double turn, double open, Ramp shell, double thick, double tone)
    {
        canvas.layer(arm => arm.body(Shape.curve(7 * thick, 6 * thick, shoulderX, shoulderY, (shoulderX + x) / 2, Math.Max(shoulderY, y) + 2, x, y), shell, 3, tone - 0.4), Palette.PLUM);
        canvas.part(x, y, turn, size / 14, () => canvas.layer(pincer =>
        {
            pincer.body(Shape.blob(-2, 5, -11, -1, -11 - open * 0.3, -12, -4 - open * 0.5, -21, -4.5 - open * 0.1, -12, 0, -6, 4, 2), shell, 6, tone + 0.2);
            pincer.body(Shape.blob(-3, 4, 0, -6, 5 + open * 0.2, -11, 4 + open * 0.6, -18, 11 + open * 0.4, -9, 9, 1, 3, 6), shell, 5, tone);
        }, Palette.PLUM));
    }
}
