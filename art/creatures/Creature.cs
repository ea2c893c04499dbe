using Vardeen.Art.Core;

namespace Vardeen.Art.Creatures;

/// <summary>
/// A kind of monster: its number, its name for people, the way of moving that its cells are made for, the size of a
/// cell in logical units, and how to draw each cell, with the foot of the creature as the origin, facing left.
/// </summary>
public sealed record Creature(int id, string name, int move, int width, int height, Action<Canvas, int> draw)
{
    /// <summary>From this number on the game cuts two columns of three cells; below, one column.</summary>
    private const int FIRST_WITH_COLUMNS = 93;

    private const int BOX = 13, CART = 14, COMPANION = 15;
    private static readonly int[] still = [12, BOX, 16, 18];
    private const int QUEST = 7, SIEGE = 17, SACRED_FIRE = 110;

    /// <summary>How far above the lower edge a foot stands, so that its outline and shadow have room.</summary>
    public const int FOOT = 5;

    /// <summary>How far right of the middle the foot stands: the upper middle of the first cell is the creature's portrait.</summary>
    public int shift { get; init; }

    public (int columns, int rows) grid => move switch
    {
        CART or COMPANION => (3, 5),
        _ when id == SACRED_FIRE => (1, 5),
        _ when still.Contains(move) => (1, 1),
        _ when id >= FIRST_WITH_COLUMNS => (2, 3),
        QUEST => (1, 6),
        _ => (1, 5),
    };

    public void paint(Canvas canvas, int cell) =>
        draw(canvas.view(canvas.width / 2.0 + shift, canvas.height - FOOT, 1), grid == (2, 3) && move != SIEGE && cell == 5 ? 0 : cell);
}
