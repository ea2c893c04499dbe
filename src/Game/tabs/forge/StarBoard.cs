namespace Vardeen.Tabs.Forge;

/// <summary>The board with the star, on which things are forged and glasses shuffled.</summary>
internal static class StarBoard
{
    private const int HalfWidth = 54, Height = 105, Above = 52, Edge = 4;
    private const int Tile = 12, PlainColour = 4;

    /// <summary>The picture holds the left half.</summary>
    public static void paint(mGraphics g, MainTabNew tab, mImage? emblem)
    {
        int x = tab.xBegin + Edge, y = tab.yBegin + Edge, w = MainTabNew.wblack - 2 * Edge, h = MainTabNew.hblack - 2 * Edge;
        if (GameCanvas.lowGraphic)
        {
            MainTabNew.paintRectLowGraphic(g, x, y, w, h, PlainColour);
        }
        else
        {
            AvMain.paintRectNice(g, x, y, w, h, Tile);
        }

        int middle = tab.xBegin + MainTabNew.wblack / 2, top = tab.yBegin + MainTabNew.hblack / 2 - Above;
        g.drawImage(emblem, middle - HalfWidth, top, 0, mGraphics.isFalse);
        g.drawRegion(emblem, 0, 0, HalfWidth, Height, mGraphics.TRANS_MIRROR, middle, top, 0, mGraphics.isFalse);
    }

    /// <summary>Writes beside a cell, where the star's gold lies under the text.</summary>
    public static void write(mGraphics g, string text, mFont font, int x, int y)
    {
        mFont.tahoma_7_black.drawString(g, text, x + 1, y + 1, mFont.CENTER, mGraphics.isFalse);
        font.drawString(g, text, x, y, mFont.CENTER, mGraphics.isFalse);
    }
}
