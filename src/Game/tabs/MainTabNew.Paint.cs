/*
 * Paints the window that surrounds the current tab: plates, title, money, column of tabs, grid
 * area and, where there is room, the side panel. paintTab is the entry and calls the other
 * painters from back to front, so later tiles and frames lie over earlier ones. Positions come
 * from the layout fields that layOut fills in the constructor. The grid area lands exactly on
 * xBegin and yBegin, where a tab starts its own content, so the two must change together. The side
 * panel comes last, after a reset of the translation.
 */
namespace Vardeen.Tabs;

public partial class MainTabNew
{
    private const int Frame = 3, wMoney = 76, hMoney = 32;
    private const int Centred = mGraphics.HCENTER | mGraphics.VCENTER;

    public static readonly mImage?[] imgTab = new mImage?[15];
    public static mImage? img_skIcn, img_pkIcn, img_arenaIcn, imgStarRebuild;

    private AmountText coinText, gemText;

    /// <summary>The window around the current tab: money, title, tab column, grid area and side panel.</summary>
    public void paintTab(mGraphics g, string nameTab, int idSelect, mVector<MainTabNew> vec, bool isClan)
    {
        var top = GameCanvas.h / 5 + yTab;
        var panel = xTab + wOneItem + 2 * wOne5;
        paintTiles(g, imgTab[0], xTab + 2 * wOne5 - 5, top, wSmall - 27, hSmall);
        paintTiles(g, imgTab[1], panel, top, wSmall, hSmall, frameRows: 1);
        Font3dWhite(g, mFont.tahoma_7b_white.fit(nameTab, wSmall - 2 * CrossRoom), panel + wSmall / 2, top + wOneItem / 2 - 6, mFont.CENTER);
        GameScreen.infoGame.paintInfoPlayer(g, 0, 0, !GameCanvas.isSmallScreen, mFont.tahoma_7_white);
        paintMoney(g, isClan);
        paintColumn(g, top, idSelect, vec);
        paintTiles(g, imgTab[2], panel + wOne5, top + wOneItem, wblack, hblack);
        // The frame spans column and panel together: from 3 left of the column to panel + wSmall +
        // 3.
        paintFrame(g, xTab + wOne5 - Frame, top - Frame, panel + wSmall - xTab - wOne5 + 2 * Frame, hSmall + 2 * Frame);
        if (longwidth > 0)
        {
            paintSidePanel(g);
        }
    }

    private void paintMoney(mGraphics g, bool isClan)
    {
        paintTiles(g, imgTab[1], xMoney, yMoney, wMoney, hMoney);
        paintFrame(g, xMoney - Frame, yMoney - Frame, wMoney + 2 * Frame, hMoney + 2 * Frame);
        g.drawRegion(imgTab[4], 0, 0, 14, 14, 0, xMoney + 4, yMoney + 2, 0, mGraphics.isFalse);
        g.drawRegion(imgTab[4], 0, 14, 14, 14, 0, xMoney + 4, yMoney + 17, 0, mGraphics.isFalse);
        var player = GameScreen.player;
        var coin = player?.coin ?? 0;
        var gem = player?.gold ?? 0;
        if (isClan)
        {
            PaintInfoGameScreen.fraEvent?.drawFrame(PaintInfoGameScreen.CoinFrame, xMoney - 12, yMoney + 10, 0, Centred, g);
            // A player without a clan falls back to the personal amounts, and no player at all
            // gives 0.
            coin = player?.myClan?.coin ?? coin;
            gem = player?.myClan?.gold ?? gem;
        }

        mFont.tahoma_7_white.drawString(g, coinText.of(coin), xMoney + 19, yMoney + 3, mFont.LEFT, mGraphics.isFalse);
        mFont.tahoma_7_white.drawString(g, gemText.of(gem), xMoney + 19, yMoney + 18, mFont.LEFT, mGraphics.isFalse);
    }

    private void paintColumn(mGraphics g, int top, int idSelect, mVector<MainTabNew> vec)
    {
        var left = xTab + wOne5;
        var width = wOne5 + wOneItem;
        if (GameCanvas.lowGraphic)
        {
            paintRectLowGraphic(g, left, top + idSelect * wOneItem, width, wOneItem, 1);
        }
        else
        {
            paintTiles(g, imgTab[1], left, top + idSelect * wOneItem, width, wOneItem);
        }

        for (var i = 0; i < vec.size(); i++)
        {
            var tab = vec.elementAt(i)!;
            var y = top + i * wOneItem;
            // The selected icon rocks sideways: ticks 0 to 5 give -1, -1, 0, 0, 1, 1.
            var sway = i == idSelect ? GameCanvas.gameTick % 6 / 2 - 1 : 0;
            if (i != idSelect)
            {
                g.setColor(color[0]);
                g.drawRect(left, y, width, wOneItem, mGraphics.isFalse);
            }

            // The row picks a 16-pixel icon from the sheet. SELLITEM (15) borrows row 8, so it
            // starts at 128; other kinds above 13, such as 14, use row 0.
            var row = tab.typeTab == SELLITEM ? SHOP : tab.typeTab > maxTypeTab ? INVENTORY : tab.typeTab;
            var middle = left + wOne5 / 2 + wOneItem / 2 + sway;
            g.drawRegion(imgTab[3], 0, row * 16, 16, 16, 0, middle, y + wOneItem / 2, Centred, mGraphics.isFalse);
            var isUnspent = (tab.typeTab == MY_INFO && Player.diemTiemNang > 0) || (tab.typeTab == SKILLS && Player.diemKyNang > 0);
            if (isUnspent)
            {
                // The badge swaps frames every 4 ticks: 0 and 1 for MY_INFO, 2 and 3 for SKILLS.
                var frame = GameCanvas.gameTick / 4 % 2 + (tab.typeTab == SKILLS ? 2 : 0);
                PaintInfoGameScreen.fralevelup?.drawFrame(frame, left + wOne5 / 2 + wOneItem - 4 + sway, y + wOneItem - 6, 0, Centred, g);
            }
        }
    }

    private void paintSidePanel(mGraphics g)
    {
        GameCanvas.resetTrans(g);
        paintTiles(g, imgTab[12], xlongwidth, ylongwidth, longwidth, hSmall);
        // Dashes of 4 with gaps of 2. The bound keeps the last one inside: at a width of 170 it
        // starts at 162 and ends at 166.
        for (var x = 0; x <= longwidth - 4; x += 6)
        {
            fill(xlongwidth + x, ylongwidth + wOneItem, 4, 1, color[0], g);
        }

        paintFrame(g, xlongwidth - Frame, ylongwidth - Frame, longwidth + 2 * Frame, hSmall + 2 * Frame);
    }
}
