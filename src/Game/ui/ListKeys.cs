namespace Vardeen.Ui;

/// <summary>Direction and confirm keys of lists, menus and dialogs: a digit's slot or an arrow's. Each press counts once.</summary>
public static class ListKeys
{
    public static bool up() => take(2, GameCanvas.KEY_UP);

    public static bool down() => take(8, GameCanvas.KEY_DOWN);

    public static bool left() => take(4, GameCanvas.KEY_LEFT);

    public static bool right() => take(6, GameCanvas.KEY_RIGHT);

    public static bool confirm() => take(5, GameCanvas.KEY_FIRE);

    public static bool leftSoft() => take(GameCanvas.KEY_LEFT_SOFT, GameCanvas.KEY_LEFT_SOFT);

    private static bool take(int digit, int arrow)
    {
        if (!GameCanvas.keyMyHold[digit] && !GameCanvas.keyMyHold[arrow])
        {
            return false;
        }

        clear(digit);
        clear(arrow);
        return true;
    }

    private static void clear(int slot)
    {
        GameCanvas.clearKeyHold(slot);
        GameCanvas.clearKeyPressed(slot);
    }
}
