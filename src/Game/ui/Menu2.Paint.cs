/*
 * Draws the popup menu. A box paints itself alone; a list is built up in order from the frame, the
 * title, the actor band if there is one, the scrolled rows, the tutorial pointer and the commands.
 * The sizes were settled when the menu opened: menuY is the top of the rows, and hPlus is the
 * height of what stands above them. Only the rows are painted under the scroll offset, so whatever
 * follows them must work in screen coordinates.
 */
namespace Vardeen.Ui;

public sealed partial class Menu2
{
    public override void paint(mGraphics g) => paintMenu(g);

    public void paintMenu(mGraphics g)
    {
        GameCanvas.resetTrans(g);
        if (box != null)
        {
            box.paint(g);
            return;
        }

        paintDialog(g, menuX - 6, menuY - hPlus - 6, w + 12, hPlus + menuH + 12, 0);
        paintRectNice(g, menuX, menuY, w, menuH, 2);
        mFont.tahoma_7b_black.drawString(g, mFont.tahoma_7b_black.fit(nameMenu, w - AroundTitle), menuX + w / 2, menuY + GameCanvas.hCommand / 4 - hPlus, mFont.CENTER, mGraphics.isFalse);
        if (isGiaotiep)
        {
            paintFocus(g);
        }

        // Set after paintFocus, which leaves a clip of its own behind. Rows that are partly
        // scrolled out are cut at the frame here.
        g.setClip(menuX + 3, menuY + 3, w - 6, menuH - 6);
        g.translate(0, -rows.cmx);
        paintRows(g);
        GameCanvas.resetTrans(g);

        if (isHelp && GameScreen.help is { Step: >= 0 } help)
        {
            paintHelp(g, help);
        }

        paintCmd(g);
    }

    private void paintRows(mGraphics g)
    {
        var count = menuItems.size();
        // Starts one row early and ends late, so rows cut by the edge are painted too. With cmx
        // 100, rows of 32 and sizeMenu 10, first is 100 / 32 - 1 = 2 and end is 14, which covers
        // rows 2 to 13.
        var first = Math.Max(0, rows.cmx / menuW - 1);
        var end = Math.Min(count, first + sizeMenu + 2);
        if (isBossList)
        {
            for (var i = first; i < end; i++)
            {
                BossRow.paint(g, menuItems.elementAt(i)?.caption, menuX, menuY + i * menuW + 4, w, menuW, i == menuSelectedItem);
            }

            return;
        }

        if (pos is 2 or 4)
        {
            g.setColor(color[4]);
            for (var i = 1; i < count; i++)
            {
                g.fillRect(menuX + 8, menuY + i * menuW + 3, w - 16, 1, mGraphics.isTrue);
            }
        }

        if (menuSelectedItem >= 0)
        {
            g.setColor(SELECTED_COLOR);
            // The selection may lie past the last row, so the bar is held on the last one, the
            // same row that performSelected would take.
            g.fillRect(menuX + 3, menuY + Math.Min(menuSelectedItem, count - 1) * menuW + 3, w - 6, menuW + 1, mGraphics.isTrue);
        }

        var (x, align) = pos switch
        {
            1 => (menuX + w - 6, mFont.RIGHT),
            2 => (menuX + w / 2, mFont.CENTER),
            4 => (menuX + 10, mFont.LEFT),
            _ => (menuX + 6, mFont.LEFT),
        };
        for (var i = first; i < end; i++)
        {
            menuItems.elementAt(i)?.paintCaptionImageMenu(g, x, menuY + i * menuW + menuW / 4 + 6, align);
        }
    }

    private void paintFocus(mGraphics g)
    {
        // With actors hPlus is hCommand + menuW, so this comes to menuY - menuW: the band is one
        // row high and ends where the rows begin.
        var y = menuY + GameCanvas.hCommand - hPlus;
        if (GameCanvas.lowGraphic)
        {
            MainTabNew.paintRectLowGraphic(g, menuX, y + 2, w, menuW - 4, 1);
        }
        else
        {
            for (var x = 0; x < w; x += 32)
            {
                // The last tile is pulled back to end at the right edge instead of running over
                // it: with w 150 the tiles start at 0, 32, 64, 96 and 118.
                g.drawRegion(MainTabNew.imgTab[1], 0, 0, 32, menuW - 4, mGraphics.TRANS_NONE, menuX + Math.Min(x, w - 32), y + 2, 0, mGraphics.isFalse);
            }
        }

        // vecFocus is set here, because only startAt turns isGiaotiep on and it refuses a missing
        // or empty vector. A single actor gets no arrows.
        if (vecFocus!.size() > 1)
        {
            var sway = GameCanvas.gameTick % 3;
            var middle = y + menuW / 2;
            const int anchor = mGraphics.HCENTER | mGraphics.VCENTER;
            g.drawRegion(MainTabNew.imgTab[7], 0, 16, 13, 8, mGraphics.TRANS_ROT270, menuX + 8 - sway, middle, anchor, mGraphics.isFalse);
            g.drawRegion(MainTabNew.imgTab[7], 0, 24, 13, 8, mGraphics.TRANS_ROT270, menuX + w - 8 + sway, middle, anchor, mGraphics.isFalse);
        }

        if (objSelect is { } actor)
        {
            FontBorderColor(g, actor.name, menuX + w / 2 + 13, y + menuW / 4 + 3, mFont.CENTER, 2);
            // It stands on the edge of the rows: the highest hat ends under the title.
            g.setClip(menuX, menuY - hPlus, w, hPlus);
            actor.paintAvatarFocus(g, menuX + w / 2 - mFont.tahoma_7b_white.getWidth(actor.name) / 2 - 3, y + menuW / 4 + 14);
        }
    }

    private void paintHelp(mGraphics g, MainHelp help)
    {
        var row = help.itemMenuHelp();
        // The scroll offset is taken off by hand, since the translation was reset before this
        // call. A row that isn't wholly inside the list gets no pointer.
        var y = menuY + row * menuW - rows.cmx;
        if (row < 0 || y < menuY || y + menuW > menuY + menuH)
        {
            return;
        }

        help.paintPopup(g, menuX - 76, y - GameCanvas.hText + 16, 70, GameCanvas.hText, MainHelp.POS_NULL, T.helpMenu);
        g.drawRegion(imgSelect, 0, 0, 12, 16, mGraphics.TRANS_MIRROR_ROT270, menuX + 4 + GameCanvas.gameTick % 4, y + 14, mGraphics.RIGHT | mGraphics.VCENTER, mGraphics.isFalse);
    }
}
