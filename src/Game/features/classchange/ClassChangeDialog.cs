/*
 * Shows the player's present class beside the twelve equipment slots, together with the price and
 * the consequences of a change. The constructor formats the price and places the one button; paint
 * then draws both panels from the player's live data. Pressing the button closes the dialog and
 * sends a chat command to the server, so nothing is changed or paid for here.
 */
using System.Globalization;

namespace Vardeen.Features.ClassChange;

/// <summary>Offers a change of class, and tells what it costs and changes. The server then shows the classes.</summary>
public sealed class ClassChangeDialog : FeatureDialog
{
    private const int CmdChoose = 1;
    private const int Slots = 12, SlotsInRow = 4, SlotSize = 32, IconSize = 20;

    /// <summary>
    /// The position is the class number that className looks up, so the order must not change.
    /// </summary>
    private static readonly string[] names = ["Chiến Binh", "Sát Thủ", "Pháp Sư", "Xạ Thủ", "Họa Sư", "Thương Sĩ"];

    internal readonly long coinPrice;
    private readonly string price;
    private string level = "";
    /// <summary>
    /// Starts at -1, so that the first paint builds the level text for any real level.
    /// </summary>
    private int shownLevel = -1;

    public ClassChangeDialog(long coinPrice) : base(320, 285)
    {
        this.coinPrice = coinPrice;
        // Formatted once, with the invariant culture, so 1500000 reads "1,500,000" whatever the
        // device's language.
        price = $"Phí: {coinPrice.ToString("N0", CultureInfo.InvariantCulture)} Coin";
        center = new iCommand("CHỌN CLASS MUỐN ĐỔI", CmdChoose, this);
        center.setPos_BoxText(xDia + wDia / 2 - 80, yDia + hDia - 36, null, center.caption, 160, 28);
    }

    /// <summary>What a class is called, null when there is no such class.</summary>
    public static string? className(int clazz) => names.ElementAtOrDefault(clazz);

    public override void commandPointer(int index, int subIndex)
    {
        // The request carries no class and no price. Other commands go to the base class.
        if (index == CmdChoose)
        {
            GameCanvas.end_Top_Dialog();
            GlobalService.gI().chatPopup("doiclasschon");
        }
        else
        {
            base.commandPointer(index, subIndex);
        }
    }

    public override void paint(mGraphics g)
    {
        GameCanvas.resetTrans(g);
        paintFormList(g, xDia, yDia, wDia, hDia, "ĐỔI CLASS");
        paintPanel(g, xDia + 10, yDia + 30, 125, hDia - 70);
        paintPanel(g, xDia + 142, yDia + 30, wDia - 152, hDia - 70);
        // 72 is the middle of the left panel, which starts at 10 and is 125 wide.
        paintCharacter(g, GameScreen.player, xDia + 72);
        paintWorn(g);
        paintCmd(g);
    }

    private void paintCharacter(mGraphics g, Player player, int x)
    {
        // Paint runs again and again, so the level text is built anew only when the level differs
        // from the one last shown.
        if (player.Lv != shownLevel)
        {
            shownLevel = player.Lv;
            level = "Cấp " + shownLevel;
        }

        write(mFont.tahoma_7b_orange, "NHÂN VẬT HIỆN TẠI", 37);
        write(mFont.tahoma_7b_white, player.name, 55);
        player.figure.paintShowPlayer(g, x, yDia + 135, MainObject.DIR_DOWN);
        fill(xDia + 14, yDia + 160, 117, 18, 0x6A451F, g);
        write(mFont.tahoma_7b_white, className(player.clazz) ?? "Không xác định", 163);
        write(mFont.tahoma_7_white, level, 183);
        write(mFont.tahoma_7b_red, price, 202);

        void write(mFont font, string? text, int y) => font.drawString(g, text, x, yDia + y, mFont.CENTER, mGraphics.isTrue);
    }

    private void paintWorn(mGraphics g)
    {
        // Middle of the right panel. With wDia at 320 the panel is 168 wide, and the middle lies
        // at 142 + 84 = 226.
        var middle = xDia + 142 + (wDia - 152) / 2;
        write(mFont.tahoma_7b_orange, "TRANG BỊ ĐANG MANG", 37);
        for (var i = 0; i < Slots; i++)
        {
            // Two columns lie on either side of the middle, in three rows. Slot 5 is column 1 of
            // row 1: x is middle - 32, y is yDia + 92.
            var x = middle + SlotSize * (i % SlotsInRow - SlotsInRow / 2);
            var y = yDia + 60 + SlotSize * (i / SlotsInRow);
            frame(g, x, y, SlotSize, SlotSize, 0x8A6A50, MainTabNew.color[4]);
            // Both a missing item and one with a negative Id count as an empty slot.
            if (Item.VecEquipPlayer.get(i) is { Id: >= 0 } item)
            {
                item.paintItem(g, x + SlotSize / 2, y + SlotSize / 2, SlotSize - 2, 0, 0);
            }
            else
            {
                // The empty slots' icons lie below one another in one image, 20 pixels each, in
                // slot order; slot 3 starts at 60.
                g.drawRegion(MainTabNew.imgTab[6], 0, IconSize * i, IconSize, IconSize, 0, x + SlotSize / 2, y + SlotSize / 2,
                    mGraphics.HCENTER | mGraphics.VCENTER, mGraphics.isTrue);
            }
        }

        write(mFont.tahoma_7_white, "Trang bị riêng Class đang mặc", 166);
        write(mFont.tahoma_7_white, "sẽ đổi sang món tương ứng.", 179);
        write(mFont.tahoma_7_red, "Kỹ năng và tiến độ nghề sẽ reset.", 196);

        void write(mFont font, string text, int y) => font.drawString(g, text, middle, yDia + y, mFont.CENTER, mGraphics.isTrue);
    }
}
