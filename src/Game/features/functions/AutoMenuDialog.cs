/*
 * Offers the upgrades of a fixed table as buttons in two columns, and sends the word of the tapped
 * one to the server as chat.
 */
namespace Vardeen.Features.Functions;

/// <summary>Upgrades that the server runs by itself, one after another.</summary>
public sealed class AutoMenuDialog : ButtonSheet
{
    private static readonly (string caption, string word)[] upgrades =
    [
        ("Cường Hóa", "!autocuonghoa"),
        ("Mề Đay", "!automeday"),
        ("Tinh Tú", "!autotinhtu"),
        ("Cánh", "!autocanh"),
        ("Siêu Nhân", "!autosieunhan"),
        ("Cho Ăn Pet", "!autopet"),
    ];

    public AutoMenuDialog() : base("AUTO MENU", 240, 165, columns: 2, rowHeight: 40)
    {
        for (var i = 0; i < upgrades.Length; i++)
        {
            // Buttons count from 1 while the table counts from 0: the third button has index 3 and
            // sends the word of upgrades[2].
            cells.Add(new iCommand(upgrades[i].caption, i + 1, this));
        }

        place(30);
    }

    public override void commandPointer(int index, int subIndex)
    {
        if (index < CmdClose || index > upgrades.Length)
        {
            return;
        }

        GameCanvas.end_Top_Dialog();
        if (index != CmdClose)
        {
            GlobalService.gI().chatPopup(upgrades[index - 1].word);
        }
    }
}
