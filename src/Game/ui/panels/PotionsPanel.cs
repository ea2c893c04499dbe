/*
 * Edits two thresholds and the drinking order directly in MsgDialog's static fields, so steps take
 * effect there before Ok. confirm then turns auto-drinking on, sets up the two hotkeys of the
 * current tab and saves.
 */
namespace Vardeen.Ui.Panels;

/// <summary>When auto-play drinks potions, and which first.</summary>
public sealed class PotionsPanel(MsgDialog dialog) : SettingsPanel(dialog, 3)
{
    private const int LowestThreshold = 10, HighestThreshold = 90, Order = 2;
    private const int HealthPotion = 0, ManaPotion = 1, HealthKey = 4, ManaKey = 3;

    /// <summary>
    /// "0%" to "100%", looked up by threshold / 10.
    /// </summary>
    private static readonly string[] thresholds = [.. Enumerable.Range(0, 11).Select(tens => tens * 10 + "%")];

    public void open() => open(T.auto, 220);

    protected override string label(int row) => row == Order ? T.mUtien[MsgDialog.isUutien] : T.mAuto[row];

    protected override string? value(int row) => row == Order ? null : thresholds[MsgDialog.mHPMP[row] / 10];

    protected override void change(int row, int by, bool isTap)
    {
        if (row == Order)
        {
            // A tap flips between 0 and 1; the left key sets 0 and the right key 1.
            MsgDialog.isUutien = isTap ? MsgDialog.isUutien ^ 1 : Math.Max(by, 0);
            return;
        }

        var next = MsgDialog.mHPMP[row] + 10 * by;
        // From 90, a tap goes on to 10, while a key stays at 90.
        MsgDialog.mHPMP[row] = isTap && next > HighestThreshold ? LowestThreshold : Math.Clamp(next, LowestThreshold, HighestThreshold);
    }

    protected override void confirm()
    {
        Player.isAutoHPMP = true;
        var page = Player.mhotkey[Player.levelTab];
        page[ManaKey].type = page[HealthKey].type = HotKey.NULL;
        MainItem.setAddHotKey(ManaPotion, MsgDialog.isUutien != 0);
        MainItem.setAddHotKey(HealthPotion, MsgDialog.isUutien != 0);
        MainRMS.setSaveAuto();
        TabSkillsNew.saveSkill();
        MainDialog.closeDialog();
    }
}
