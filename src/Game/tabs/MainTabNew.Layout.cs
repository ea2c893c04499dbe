namespace Vardeen.Tabs;

public partial class MainTabNew
{
    private const int SidePanelFrom = 380;
    private const int NarrowPanelFrom = 316;

    /// <summary>Edge of a cell of item grids and height of a tab in the column, and the small margin.</summary>
    public static int wOneItem, wOne5;
    /// <summary>Height that an item's description may take.</summary>
    public static int hMaxContent;
    public static int wblack, hblack;
    /// <summary>The side panel; its width is 0 when the screen is too narrow for one.</summary>
    public static int longwidth, xlongwidth, ylongwidth;
    /// <summary>Steps that an item stays selected before its description is asked for and painted.</summary>
    public static int timeRequest;
    public static int timePaintInfo;
    public static bool is320;

    public int xTab, yTab, wSmall, hSmall;
    public int xMoney, yMoney, xChar, yChar;

    private void layOut()
    {
        var w = GameCanvas.w;
        var h = GameCanvas.h;
        wOneItem = h < 240 ? 24 : 26;
        wOne5 = wOneItem / 5;
        hMaxContent = h - 2 * GameCanvas.hCommand;
        longwidth = xlongwidth = ylongwidth = 0;
        timeRequest = 15;
        is320 = w is >= NarrowPanelFrom and < SidePanelFrom;

        var columns = Math.Min(w / wOneItem, 9);
        var rows = Math.Min(h / 5 * 4 / wOneItem, 8);
        wSmall = (columns - 1) * wOneItem - 3 * wOne5 + (GameCanvas.isSmallScreen ? wOne5 : 0);
        hSmall = (wOne5 + rows * wOneItem) & ~1;
        if (w >= NarrowPanelFrom)
        {
            timeRequest = 5;
            hMaxContent = hSmall - wOneItem - wOne5;
            ylongwidth = h / 5;
        }

        if (is320)
        {
            wSmall = 7 * wOneItem - 3 * wOne5;
            xTab = -5;
            xlongwidth = wSmall + wOneItem + 2 * wOne5 - 5;
            longwidth = w - xlongwidth;
        }
        else
        {
            longwidth = w >= SidePanelFrom ? 170 : 0;
            xTab = (w - longwidth - columns * wOneItem) / 2;
            xlongwidth = longwidth == 0 ? 0 : w - longwidth - xTab;
        }

        wblack = wOneItem * (wSmall / wOneItem);
        hblack = wOneItem * (hSmall / wOneItem - 1);
        xBegin = xTab + wOneItem + 3 * wOne5;
        yBegin = yTab + h / 5 + wOneItem;
        xMoney = Math.Min(w - xTab - 63, w - 112);
        yMoney = GameCanvas.isSmallScreen ? 2 : 5;
        yChar = h / 10 - (GameCanvas.isSmallScreen ? 17 : 21);
    }
}
