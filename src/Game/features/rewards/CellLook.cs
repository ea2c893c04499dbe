namespace Vardeen.Features.Rewards;

/// <summary>
/// Measures of the cells of a reward: the room beside them, their number in a line (or the width that tells it), and how
/// far below the line's top stand the icon, the name and the count of money and of items.
/// </summary>
public sealed record CellLook(int around, int columns, int smallest, int margin, int lineHeight, (int icon, int name, int count) money, (int icon, int name, int count) item, int longestName)
{
    public int columnsOf(int width) => columns > 0 ? columns : Math.Max(1, (width - around) / smallest);

    public int widthOf(int width) => Math.Max(columns > 0 ? smallest : 1, (width - around) / columnsOf(width));
}
