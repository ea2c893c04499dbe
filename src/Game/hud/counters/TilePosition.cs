/*
 * Paints the player's tile as "column:row", except while isShowHoiSinh is set.
 */
namespace Vardeen.Hud.Counters;

/// <summary>The player's column and row on the map.</summary>
internal sealed class TilePosition
{
    private (int column, int row, string text) shown = (-1, -1, "");

    public void paint(mGraphics g, int x, int y)
    {
        if (GameScreen.isShowHoiSinh)
        {
            return;
        }

        var (column, row) = (GameScreen.player.x / LoadMap.wTile, GameScreen.player.y / LoadMap.wTile);
        // The text is built only when the tile changes; the starting -1 makes the first paint on
        // the map build it.
        if (shown.column != column || shown.row != row)
        {
            shown = (column, row, column + ":" + row);
        }

        AvMain.Font3dColor(g, shown.text, x - 1, y, mFont.RIGHT, MainTabNew.COLOR_YELLOW);
    }
}
