using Vardeen.Art.Core;

namespace Vardeen.Art.Pets;

/// <summary>What a pet does in each of its cells.</summary>
public enum Moment
{
    Rest,
    Breath,
    Up,
    Level,
    Down,
    Strike,
}

/// <summary>
/// A pet: its picture's number, its name for people, its kind as the game knows it, the size of a cell in logical units,
/// and how to draw each cell, with the foot as the origin, facing left. Fliers are lifted by the game.
/// </summary>
public sealed record Pet(int id, string name, int kind, int width, int height, Action<Canvas, Moment> draw)
{
    public const int COLUMNS = 2, ROWS = 3;

    /// <summary>What walks brings its shadow along; that of fliers stays on the ground.</summary>
    public double shade { get; init; }

    public void paint(Canvas canvas, int cell)
    {
        canvas.view(canvas.width / 2, canvas.height - 6, 1);
        if (shade > 0)
        {
            canvas.fill(Shape.ellipse(1, -1, shade, 4.6), Palette.PLUM, 0.3);
        }

        var animal = new Canvas(canvas.width, canvas.height).view(canvas.width / 2, canvas.height - 6, 1);
        draw(animal, (Moment)cell);
        canvas.draw(animal, 0, 0);
    }

    /// <summary>A red collar with a bell, by which pets are told from their wild kin.</summary>
    public static void collar(Canvas canvas, double fromX, double fromY, double toX, double toY, double sag = 3)
    {
        double x = (fromX + toX) / 2, y = (fromY + toY) / 2 + sag;
        canvas.layer(band => band.body(Shape.curve(4.4, 4.4, fromX, fromY, x, y, toX, toY), Palette.red, 2, 0), Palette.PLUM);
        canvas.layer(bell =>
        {
            bell.body(Shape.circle(x - 1, y + 3.4, 3.5), Palette.fire, 3, 0.8);
            bell.fill(Shape.box(x - 2, y + 4, 2, 2), Palette.PLUM);
        }, Palette.PLUM);
    }

    /// <summary>A large friendly eye that looks to the left, or a closed one.</summary>
    public static void eye(Canvas canvas, double x, double y, double size, uint iris, bool isClosed = false)
    {
        if (isClosed)
        {
            canvas.fill(Shape.curve(1.8, 1.8, x - size, y - 0.5, x, y + 1.5, x + size, y - 0.5), Palette.PLUM);
            return;
        }

        canvas.fill(Shape.ellipse(x, y, size, size * 1.2), Palette.PLUM);
        canvas.fill(Shape.ellipse(x, y + size * 0.45, size * 0.66, size * 0.55), iris);
        canvas.fill(Shape.circle(x - size * 0.3, y - size * 0.45, size * 0.42), Palette.WHITE);
    }
}
