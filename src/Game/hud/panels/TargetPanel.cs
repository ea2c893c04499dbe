/*
 * Shows the actor in GameScreen.ObjFocus, if there is one. First paint settles the place, then
 * typeObject decides the layout. For players and monsters paintFighter draws the texts and hands
 * paintBar the height at which to go on; NPCs get a name and a bar, and anything else only a name.
 */
namespace Vardeen.Hud.Panels;

/// <summary>Name, level and health of the chosen actor, at the top beside the small map.</summary>
internal sealed class TargetPanel
{
    private const int Right = 48, BarLength = 50, SiegeRight = 62;

    private RatioText health;
    private AmountText level;
    private JoinedText levelLine;
    private TextWidth width;

    public void paint(mGraphics g)
    {
        // Hidden while isShowHoiSinh is set. Otherwise one of three is enough: isPaintInfoFocus, a
        // PC, or isLevelPoint being off.
        if (GameScreen.isShowHoiSinh || GameScreen.ObjFocus is not { } focus || !(PaintInfoGameScreen.isPaintInfoFocus || Main.isPC || !PaintInfoGameScreen.isLevelPoint))
        {
            return;
        }

        var isSiege = GameScreen.infoGame.isMapchienthanh();
        var x = isSiege ? GameCanvas.w - SiegeRight : PaintInfoGameScreen.xFocus;
        var y = PaintInfoGameScreen.yFocus + (isSiege ? GameCanvas.hText : 0) + 2;
        switch (focus.typeObject)
        {
            case MainObject.CAT_PLAYER or MainObject.CAT_MONSTER:
                // The inner call runs first, being an argument: it paints the texts and returns y
                // + 10, or y + 22 when a clan icon has taken a row.
                paintBar(g, focus, x, paintFighter(g, focus, x, y));
                break;
            case MainObject.CAT_NPC:
                AvMain.Font3dWhite(g, focus.name, x + Right, y + 2, mFont.RIGHT);
                paintBar(g, focus, x, y);
                break;
            case MainObject.CAT_ITEM:
                AvMain.Font3dColor(g, focus.name, x + Right, y + 2, mFont.RIGHT, focus.colorName);
                break;
            default:
                AvMain.Font3dWhite(g, focus.name, x + Right, y + 2, mFont.RIGHT);
                break;
        }
    }

    /// <summary>Paints clan, name and level, and returns where the bar hangs.</summary>
    private int paintFighter(mGraphics g, MainObject focus, int x, int y)
    {
        if (focus.myClan != null && focus.typeSpec == 0)
        {
            // The name is right-aligned, so its middle lies half its width back from the edge: a
            // width of 41 gives x + 48 - 21 = x + 27.
            focus.label.clan.paintIconClan(g, x + Right - (width.of(mFont.tahoma_7b_white, focus.name) + 1) / 2, y + 7, 2);
            y += 12;
        }

        var isMonster = focus.typeObject == MainObject.CAT_MONSTER;
        AvMain.Font3dColor(g, focus.name, x + Right, y + 2, mFont.RIGHT, isMonster ? focus.colorName : MainTabNew.COLOR_WHITE);
        AvMain.Font3dColor(g, levelLine.get(T.Lv, "", level.plain(focus.Lv)), x + Right, y + 12, mFont.RIGHT, focus.colorName);
        return y + 10;
    }

    private void paintBar(mGraphics g, MainObject focus, int x, int y)
    {
        g.drawImage(AvMain.imgcolorhpSmall_back, x - 4, y + 14, 0, mGraphics.isFalse);
        var fill = PlayerPanel.fillOf(focus.hp, focus.maxHp, BarLength);
        if (fill > 0)
        {
            // One pixel more than the fill is cut, so 25 paints 26. Without the check above, an
            // empty bar would still show that pixel.
            g.drawRegion(AvMain.imgcolorhpSmall, 0, 0, fill + 1, 7, mGraphics.TRANS_NONE, x - 4, y + 14, 0, mGraphics.isFalse);
        }

        var left = health.plain(focus.hp, focus.maxHp);
        // The black copy, one pixel to the right and below, must come first to lie under the white
        // one as its shadow.
        mFont.tahoma_7_black.drawString(g, left, x + 22, y + 12, mFont.CENTER, mGraphics.isFalse);
        mFont.tahoma_7_white.drawString(g, left, x + 21, y + 11, mFont.CENTER, mGraphics.isFalse);
    }
}
