/*
 * Paints the display over the world: the small map with area sign and clocks, the player's panels,
 * commands, help, countdowns and the server's lines. paint decides which of these show and calls
 * paintCorner and paintPanels for the parts that slide out of view by hShowInGame. Helpers move
 * the origin, so it is reset before anything that is placed in screen coordinates. Texts that
 * would otherwise be built on every frame are kept in fields with the values they were made from.
 */
using static Vardeen.Ui.AvMain;
using static Vardeen.World.GameScreen;

namespace Vardeen.World;

/// <summary>What lies over the world, in screen coordinates.</summary>
internal sealed class WorldHud(GameScreen screen)
{
    public const int ClockBottom = 46;

    private const int ManyMessages = 21, ClockTop = 27, UnderTarget = 66;

    private AmountText messageText;

    /// <summary>The label of the area, written anew when the area or the language changes.</summary>
    private (string label, int area, string text) areaText = ("", 0, "");

    /// <summary>The clock of the arena or of a timed region, written once a second.</summary>
    private (long second, bool isArena, string text) clock = (0, false, "");

    /// <summary>What is wide has to begin here, under the server's lines.</summary>
    public static int LinesBottom => textServer is { } lines ? yLines + GameCanvas.hText * lines.Length : 0;

    /// <summary>The server's lines stand under the small map, or in a siege under the chosen actor.</summary>
    private static int yLines => Math.Max(infoGame.isMapchienthanh() ? UnderTarget : GameCanvas.minimap.maxY * MiniMap.wMini + 31, AdminShortcut.bottom + 3);

    public void paint(mGraphics g)
    {
        if (timePaintCmdGiaotiep >= 1)
        {
            screen.cmdGiaotiep.paint(g, screen.cmdGiaotiep.xCmd, screen.cmdGiaotiep.yCmd);
        }

        if (isHudShown())
        {
            // While a quest is current, the corner and the panels are left out, but the commands
            // and the combo picture remain.
            if (player.currentQuest == null)
            {
                paintCorner(g);
                paintPanels(g);
            }

            GameCanvas.resetTrans(g);
            if (PaintInfoGameScreen.isShowInGame && !GameCanvas.menu2.isShowMenu)
            {
                screen.paintCmd(g);
            }

            g.drawImage(screen.imgCombo, 5, 46, 0, mGraphics.isFalse);
        }

        GameCanvas.resetTrans(g);
        if (help.Step >= 0 && screen.isOpen() && (GameCanvas.isVN_Eng || IndoServer.isIndoSv || !isFinishHelp))
        {
            help.paintHelpLast(g);
        }

        infoGame.paintNameMap(g);
        infoGame.paintIconClan(g);
        if (PaintInfoGameScreen.paint18plush == 1 && screen.canpaint18plus())
        {
            PaintInfoGameScreen.paintinfo18plush(g, isInWorld: true);
        }

        for (var i = 0; i < vecTimecountDown.size(); i++)
        {
            vecTimecountDown.elementAt(i)?.paint(g);
        }

        GameCanvas.resetTrans(g);
        // Without lines the comparison is with null and therefore false, so the loop does not run.
        for (var i = 0; i < textServer?.Length; i++)
        {
            Font3dWhite(g, textServer[i], GameCanvas.w - 10, yLines + GameCanvas.hText * i, mFont.RIGHT);
        }
    }

    private bool isHudShown()
    {
        var isMenuAside = !GameCanvas.menu2.isShowMenu || Menu2.isNPCMenu == Menu2.QUICK_MENU;
        // The tutorial explains the display with a dialog over it.
        var isDialogAside = GameCanvas.currentDialog == null || help.isAboutDisplay;
        // The ferry leaves the view where the small map is.
        return isMenuAside && isDialogAside && !infoGame.isFerryLeaving && screen.isCurrent() && (PaintInfoGameScreen.isShowInGame || PaintInfoGameScreen.hShowInGame <= 99);
    }

    /// <summary>The small map with the area and the clocks around it.</summary>
    private void paintCorner(mGraphics g)
    {
        var map = GameCanvas.minimap;
        int width = map.maxX * MiniMap.wMini, height = map.maxY * MiniMap.wMini;
        // From here x counts from the left edge of the small map, and the whole corner moves up
        // with the slide.
        g.translate(GameCanvas.w - width, -PaintInfoGameScreen.hShowInGame);
        if (infoGame.hasAreaSign)
        {
            // The small map covers the sign's upper half. Without a map the lower half stands alone.
            int top = Math.Max(height - 19, 0), bottom = Math.Max(height + 16, 18);
            // A map 60 high gives a sign from 41 to 76; with height 0 it runs from 0 to 18.
            paintDialog(g, width - 40, top, 40, bottom - top, 1);
            mFont.tahoma_7b_black.drawString(g, areaName(), width - 20, bottom - 13, mFont.CENTER, mGraphics.isFalse);
        }

        var isArena = infoGame.isMapArena(GameCanvas.loadmap.idMap);
        var time = clockText(isArena);
        if (!isArena)
        {
            Font3dWhite(g, time, width - 3, height + 17, mFont.RIGHT);
        }
        else
        {
            infoGame.paintTimeHS(g);
            if (time != "")
            {
                // The origin lies at w - width, so this x lands at w - hw on the screen, whatever
                // the width of the small map.
                var middle = width - GameCanvas.hw;
                g.fillRect(middle - 18, ClockTop, 36, 17, 0, 60, mGraphics.isFalse);
                Font3dWhite(g, time, middle, ClockTop + 3, mFont.CENTER);
            }
        }

        map.paint(g);
        // The calls below take screen coordinates, so the shift to the corner has to end here.
        GameCanvas.resetTrans(g);
        infoGame.paintPos_minimap(g, GameCanvas.w, 0);
        infoGame.paintAdminShortcut(g);
    }

    private string clockText(bool isArena)
    {
        var second = mSystem.wallMillis() / 1000;
        // The kind of clock is compared too, or entering or leaving an arena would show the other
        // clock's text until the next second.
        if (clock.second != second || clock.isArena != isArena)
        {
            // Outside an arena the text is that of the timed region. In an arena a negative
            // timeArena gives an empty text, for which paintCorner draws neither box nor time.
            clock = (second, isArena, !isArena ? LoadMap.getTimeSpecialRegion() : timeArena < 0 ? "" : LoadMap.getTimeArena(timeArena));
        }

        return clock.text;
    }

    private string areaName()
    {
        int area = LoadMap.getAreaPaint();
        if (areaText.label != T.Area || areaText.area != area)
        {
            areaText = (T.Area, area, T.Area + area);
        }

        return areaText.text;
    }

    private void paintPanels(mGraphics g)
    {
        var slide = PaintInfoGameScreen.hShowInGame;
        // The shade of death takes precedence over the hit effect, and both are painted first so
        // that the panels lie on top.
        if (player.Action == MainObject.AC_DIE)
        {
            g.fillRect(0, 0, GameCanvas.w, GameCanvas.h, 0, 60, mGraphics.isFalse);
        }
        else if (player.ispaintHit)
        {
            PaintInfoGameScreen.paintHitscr(g, player.isMaxdame);
        }

        // Subtracting the slide from y moves these panels up together with the corner.
        infoGame.paintInfoPlayer(g, 0, -slide, !GameCanvas.isSmallScreen, mFont.tahoma_7_white);
        infoGame.paintCombatPower(g, 108, 4 - slide);
        infoGame.paintVipHud(g);
        infoGame.paintInfoThachDau(g, 0, -slide);
        infoGame.paintInfoThachDauOtherPlayer(g, GameCanvas.hw + 20, -slide);
        infoGame.paintInfoFocus(g);
        infoGame.PaintIconPlayer(g);
        if (!GameCanvas.menu2.isShowMenu)
        {
            infoGame.paintPoiterAll(g);
        }

        var messages = PaintInfoGameScreen.numMess;
        if (messages >= 1)
        {
            int x = PaintInfoGameScreen.xMess, y = PaintInfoGameScreen.yMess - slide;
            g.drawImage(imgMess, x, y, 0, mGraphics.isFalse);
            // Exactly 20 is still written as a number; from 21 on the text stays "20+".
            Font3dWhite(g, messages >= ManyMessages ? "20+" : messageText.of(messages), x + 17, y - 1, mFont.LEFT);
        }
    }
}
