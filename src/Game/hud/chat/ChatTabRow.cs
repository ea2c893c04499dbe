namespace Vardeen.Hud.Chat;

/// <summary>The row of tabs of the chat window: small ones around the focused one, as many as fit.</summary>
internal sealed class ChatTabRow(MsgChat window)
{
    private const int Tile = 32, WidestFocus = 70;
    private const int ArrowWidth = 13, ArrowHeight = 8;
    private const int LongestLabel = 8;
    private const int Centred = mGraphics.HCENTER | mGraphics.VCENTER;

    private readonly int cell = MainTabNew.wOneItem;
    private readonly int focusWidth = Math.Min(3 * MainTabNew.wOneItem, WidestFocus);

    /// <summary>The visible tabs, the last one excluded.</summary>
    private int min, max;

    // The focused tab's label, cut to its width.
    private string? labelled;
    private string label = "";

    private int step => cell - 1;

    private int maxTab => (window.wDia - focusWidth - 20) / step + 1;

    private int left => window.xDia + (window.wDia + (1 - maxTab) * step - focusWidth) / 2;

    private int top => window.yDia + MainTabNew.wOne5;

    private int xFocus => left + (MsgChat.idSelect - min) * step;

    /// <summary>Moves the visible part so that the focused tab is in it.</summary>
    public void layOut()
    {
        var count = MsgChat.vecChatTab.size();
        min = Math.Clamp(MsgChat.idSelect - maxTab / 2, 0, Math.Max(0, count - maxTab));
        max = Math.Min(min + maxTab, count);
        if (MsgChat.curentfocus is { } tab && !ReferenceEquals(tab.name, labelled))
        {
            labelled = tab.name;
            var isWide = mFont.tahoma_7b_white.getWidth(tab.name) >= focusWidth - 4;
            label = isWide ? tab.name[..Math.Min(LongestLabel, tab.name.Length)] + ".." : tab.name;
        }
    }

    /// <summary>The tab that a tap on the row means. Beside the tabs it turns a whole row.</summary>
    public int tabAt(int x)
    {
        var focus = xFocus;
        var end = left + focusWidth + (maxTab - 1) * step;
        var target = x < left ? MsgChat.idSelect - maxTab
            : x > end ? MsgChat.idSelect + maxTab
            : x < focus ? min + (x - left) / step
            : x > focus + focusWidth ? MsgChat.idSelect + 1 + (x - focus - focusWidth) / step
            : MsgChat.idSelect;
        return Math.Clamp(target, 0, MsgChat.vecChatTab.size() - 1);
    }

    public void paint(mGraphics g)
    {
        var x = left;
        for (var i = min; i < max; i++)
        {
            if (i == MsgChat.idSelect)
            {
                x += focusWidth - 1;
            }
            else
            {
                paintTab(g, MsgChat.vecChatTab.elementAt(i)!, x);
                x += step;
            }
        }

        paintFocus(g, xFocus);
        if (min > 0)
        {
            paintArrow(g, left - 6, 0, isAnyNew(0, min));
        }

        if (max < MsgChat.vecChatTab.size())
        {
            paintArrow(g, x + 7, ArrowHeight, isAnyNew(max, MsgChat.vecChatTab.size()));
        }
    }

    private void paintTab(mGraphics g, ChatDetail tab, int x)
    {
        if (tab.isNew && (tab.timeNew + GameCanvas.gameTick) % 8 <= 3)
        {
            g.drawRegion(MainTabNew.imgTab[10], 0, 0, cell - 2, cell - MainTabNew.wOne5 - 1, 0, x + 1, top + 1, 0, mGraphics.isFalse);
        }

        var edge = MainTabNew.color[7];
        AvMain.fill(x, top, 1, cell, edge, g);
        AvMain.fill(x, top, cell, 1, edge, g);
        AvMain.fill(x + cell - 1, top, 1, cell, edge, g);
        mFont.tahoma_7_black.drawString(g, tab.shortName, x + cell / 2, top + cell / 2 - 7, mFont.CENTER, mGraphics.isFalse);
    }

    private void paintFocus(mGraphics g, int x)
    {
        // Two caps, and between them a strip of the first one.
        var cap = MainTabNew.imgTab[9];
        g.drawRegion(cap, 0, 0, Tile, cell + 1, 0, x, top - 1, 0, mGraphics.isFalse);
        g.drawRegion(cap, Tile / 2, 0, focusWidth - 2 * Tile, cell + 1, 0, x + Tile, top - 1, 0, mGraphics.isFalse);
        g.drawRegion(cap, 0, 0, Tile, cell + 1, mGraphics.TRANS_MIRROR, x + focusWidth - Tile, top - 1, 0, mGraphics.isFalse);
        mFont.tahoma_7b_white.drawString(g, label, x + focusWidth / 2, top + cell / 2 - 7, mFont.CENTER, mGraphics.isFalse);
    }

    /// <summary>Points to tabs that don't fit, and blinks while one of them has something new.</summary>
    private void paintArrow(mGraphics g, int x, int source, bool isNew)
    {
        var lit = isNew && GameCanvas.gameTick % 6 < 3 ? 2 * ArrowHeight : 0;
        g.drawRegion(MainTabNew.imgTab[13], 0, source + lit, ArrowWidth, ArrowHeight, 6, x, top + 2 * MainTabNew.wOne5, Centred, mGraphics.isFalse);
    }

    private static bool isAnyNew(int from, int to)
    {
        for (var i = from; i < to; i++)
        {
            if (MsgChat.vecChatTab.elementAt(i)!.isNew)
            {
                return true;
            }
        }

        return false;
    }
}
