/*
 * Shows the forms from the arrays it is given and asks the server to put the chosen one together,
 * on or off. The constructor lays out two panels, up to three selectors and one action button,
 * then selects the first form. A tap reaches commandPointer, which either selects another form or
 * calls choose. Selecting works out the texts and the fragment item that later frames paint, so
 * whatever depends on the selection has to be renewed in select.
 */
namespace Vardeen.Features.Forms;

/// <summary>The great forms that a character can take once it has their fragments.</summary>
public sealed class HenshinDialog : FeatureDialog
{
    private const int CmdAct = 1, CmdSelect = 10, MostSelectors = 3;
    private const short Server = -127;
    private const int Menu = 27, TakeOff = 3;
    private const int SheetColumns = 8, SheetRows = 4, FacingRow = 2;

    /// <summary>
    /// Entry i of henshinIds, owned and fragments tells of one form, so the other two must be at
    /// least as long as henshinIds.
    /// </summary>
    internal readonly short[] henshinIds;
    internal readonly bool[] owned;
    internal readonly short[] fragments;
    internal readonly short activeHenshin;

    private readonly iCommand action;
    private readonly int half, panel, leftMiddle, rightMiddle;

    private int selected;
    private HenshinForm form = HenshinForm.of(0);
    private MainItem fragment = new();
    private string recipe = "", count = "";

    public HenshinDialog(short[] henshinIds, bool[] owned, short[] fragments, short activeHenshin) : base(360, 285)
    {
        (this.henshinIds, this.owned, this.fragments, this.activeHenshin) = (henshinIds, owned, fragments, activeHenshin);
        // The margins are 10 at either side and 8 between the panels: a width of 360 gives half =
        // 166, and 10 + 166 + 8 + 166 + 10 = 360.
        half = (wDia - 28) / 2;
        panel = hDia - 91;
        leftMiddle = xDia + 10 + half / 2;
        rightMiddle = xDia + half + 18 + half / 2;
        action = new iCommand("", CmdAct, this);
        action.setPos_BoxText(rightMiddle - 60, yDia + panel - 3, null, "", 120, 28);
        // Without forms, select(0) would read past the end of empty arrays, so the dialog gets
        // neither selectors nor an action button.
        if (henshinIds.Length == 0)
        {
            return;
        }

        // Only the indices 0 to 2 get a selector, which leaves 3 free to mean TakeOff when choose
        // sends its number.
        for (var i = 0; i < Math.Min(MostSelectors, henshinIds.Length); i++)
        {
            var selector = new iCommand(HenshinForm.of(henshinIds[i]).shortName, CmdSelect + i, this);
            selector.setPos(xDia + half / 3 + 8 + i * (half * 2 / 3 + 6), yDia + hDia - 28, null, selector.caption);
            buttons.Add(selector);
        }

        buttons.Add(action);
        select(0);
    }

    private bool selectedOwned => owned[selected];

    private bool selectedActive => henshinIds[selected] == activeHenshin;

    public override void commandPointer(int index, int subIndex)
    {
        if (index == CmdAct)
        {
            choose();
        }
        else if (index >= CmdSelect && index < CmdSelect + henshinIds.Length)
        {
            select(index - CmdSelect);
        }
        else
        {
            base.commandPointer(index, subIndex);
        }
    }

    /// <summary>Puts the form together, on, or off: the server knows which is next.</summary>
    public void choose()
    {
        // When there are no forms, selected is still 0 and 0 < 0 fails, so nothing is sent and the
        // dialog isn't closed.
        if (selected < henshinIds.Length)
        {
            GlobalService.gI().Dynamic_Menu(Server, Menu, selectedActive ? TakeOff : selected);
            GameCanvas.end_Top_Dialog();
        }
    }

    public override void paint(mGraphics g)
    {
        GameCanvas.resetTrans(g);
        paintFormList(g, xDia, yDia, wDia, hDia, "HÓA HÌNH");
        paintPanel(g, xDia + 10, yDia + 30, half, panel);
        paintPanel(g, xDia + half + 18, yDia + 30, half, panel);
        if (henshinIds.Length > 0)
        {
            paintForm(g);
            paintRecipe(g);
        }

        foreach (var button in buttons)
        {
            paintButton(g, button);
            // The chosen selector's caption is drawn a second time, in yellow, over its button.
            // The action button can't match, since its index is 1 and the selectors begin at 10.
            if (button.indexMenu == CmdSelect + selected)
            {
                Font3dColor(g, button.caption, button.xCmd, button.yCmd - 6, mFont.CENTER, MainTabNew.COLOR_YELLOW);
            }
        }

        paintCmd(g);
    }

    private void select(int index)
    {
        selected = index;
        form = HenshinForm.of(henshinIds[index]);
        fragment = form.fragmentItem();
        recipe = "100 Mảnh " + form.shortName;
        count = fragments[index] + "/100 MẢNH";
        // Active is tested before owned, so the form in use offers to stop, another owned one to
        // be used, and the rest to be put together. The status line in paintRecipe tests in the
        // same order.
        action.caption = selectedActive ? "NGƯNG SỬ DỤNG" : selectedOwned ? "SỬ DỤNG" : "GHÉP";
    }

    private void paintForm(mGraphics g)
    {
        mFont.tahoma_7b_orange.drawString(g, form.name, leftMiddle, yDia + 37, mFont.CENTER, mGraphics.isTrue);
        // While the sheet has no image the pattern doesn't match, and only the form's name is
        // painted.
        if (ObjectData.getImagePartMonster(henshinIds[selected]).img is { image: { } sheet } picture)
        {
            // As large in every window; the server sends each zoom its own sheet.
            int width = sheet.w / SheetColumns, height = sheet.h / SheetRows, zoom = mGraphics.zoomLevel;
            // A sheet of 512 by 256 has frames of 64 by 64. The first frame of row 2 begins at y =
            // 128, and at zoom 2 it is drawn 2 * 64 / 2 = 64 wide.
            g.drawRegionScalePixels(picture, 0, FacingRow * height, width, height, leftMiddle, yDia + 30 + panel - 25, 2 * width / zoom, 2 * height / zoom,
                mGraphics.HCENTER | mGraphics.BOTTOM, mGraphics.isTrue);
        }
    }

    private void paintRecipe(mGraphics g)
    {
        write(mFont.tahoma_7b_orange, "CÔNG THỨC GHÉP", 37);
        fragment.paintItem(g, rightMiddle, yDia + 69, 32, 0, 0);
        write(mFont.tahoma_7_white, recipe, 97);
        write(mFont.tahoma_7b_white, count, 118);
        write(mFont.tahoma_7_white, "Mảnh chỉ rơi từ Boss", 140);
        write(mFont.tahoma_7_white, "Tỷ lệ hiếm - chỉ rơi khi đánh Boss", 155);
        write(mFont.tahoma_7b_orange, selectedActive ? "ĐANG SỬ DỤNG · +30% CHỈ SỐ" : selectedOwned ? "ĐÃ MỞ KHÓA VĨNH VIỄN" : "CHƯA MỞ KHÓA", 172);

        void write(mFont font, string text, int y) => font.drawString(g, text, rightMiddle, yDia + y, mFont.CENTER, mGraphics.isTrue);
    }
}
