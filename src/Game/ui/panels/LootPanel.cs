/*
 * Keeps an index per row while the player steps through the values, and turns the three into
 * Player.autoItem on confirm, so nothing reaches the player's settings before that.
 */
namespace Vardeen.Ui.Panels;

/// <summary>Which equipment and potions auto-play picks up.</summary>
public sealed class LootPanel(MsgDialog dialog) : SettingsPanel(dialog, 3)
{
    private const int Colours = 0, Potions = 1, Equipment = 2;

    /// <summary>
    /// Each is an index into T.mValueAutoItem[row], starting at its first value.
    /// </summary>
    private readonly sbyte[] choices = new sbyte[3];

    public void open() => open(T.auto, 220);

    protected override string label(int row) => T.mAutoItem[row];

    protected override string? value(int row) => T.mValueAutoItem[row][choices[row]];

    protected override void change(int row, int by, bool isTap) =>
        choices[row] = (sbyte)AvMain.resetSelect(choices[row] + by, T.mValueAutoItem[row].Length - 1, true);

    protected override void confirm()
    {
        Player.autoItem = AutoGetItem.chosen(choices[Colours], choices[Potions], choices[Equipment]);
        MainRMS.setSaveAuto();
        MainDialog.closeDialog();
    }
}
