namespace Vardeen.Ui.Panels;

/// <summary>Which items, potions and gold auto-play picks up.</summary>
public sealed class LootPanel(MsgDialog dialog) : SettingsPanel(dialog, 3)
{
    private const int Items = 0, Potions = 1, Gold = 2;

    private readonly sbyte[] choices = new sbyte[3];

    public void open() => open(T.auto, 220);

    protected override string label(int row) => T.mAutoItem[row];

    protected override string? value(int row) => T.mValueAutoItem[row][choices[row]];

    protected override void change(int row, int by, bool isTap) =>
        choices[row] = (sbyte)AvMain.resetSelect(choices[row] + by, T.mValueAutoItem[row].Length - 1, true);

    protected override void confirm()
    {
        // The last choice picks up no items at all.
        var color = choices[Items] < T.mValueAutoItem[Items].Length - 1 ? choices[Items] : (sbyte)-1;
        Player.autoItem = new AutoGetItem(color, choices[Potions], choices[Gold]);
        MainRMS.setSaveAuto();
        MainDialog.closeDialog();
    }
}
