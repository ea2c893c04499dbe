/*
 * Paints a fighter's bars, name and level for one side of the screen, and isRival picks the side.
 * paint finds the actor, paintBar lays a coloured fill over a dark back, and paintName and
 * drawMiddle add the texts. The text fields keep state between paints, so each side needs an
 * instance of its own.
 */
namespace Vardeen.Hud.Panels;

/// <summary>One fighter of a duel: bars from the screen's edge to near its middle. The rival's are a mirror of the own.</summary>
internal sealed class DuelPanel(bool isRival)
{
    private const int Gap = 20, BackHeight = 9, FillHeight = 7, Cap = 10, Middle = 15, MiddleFrom = 10;

    private RatioText health, mana;
    private AmountText healthLeft, level;
    private JoinedText nameAndLabel, line;
    private (string name, string upper) title = ("", "");

    private static int length => GameCanvas.hw - Gap;

    /// <summary>Paints whom the server names, else the player and the chosen rival. False when that one isn't here.</summary>
    public bool paint(mGraphics g, int fighter, int x, int y)
    {
        // A number other than -1 names the fighter, who gets a health bar only. Otherwise the
        // actor at hand is used, with mana as well.
        if (fighter != -1)
        {
            if (GameScreen.findObjByteCat((short)fighter, MainObject.CAT_PLAYER) is not { } named)
            {
                return false;
            }

            paintBar(g, x, y + 3, named.hp, named.maxHp, row: 0);
            paintName(g, named, x, y + 14);
            drawMiddle(g, BarFonts.health(named), healthLeft.of(named.hp), x, y + 2);
            return true;
        }

        // The focus may be empty or a monster or NPC; the pattern lets only players through.
        if ((isRival ? GameScreen.ObjFocus : GameScreen.player) is not { typeObject: MainObject.CAT_PLAYER } actor)
        {
            return false;
        }

        paintBar(g, x, y + 3, actor.hp, actor.maxHp, row: 0);
        paintBar(g, x, y + 15, actor.mp, actor.maxMp, row: 1);
        paintName(g, actor, x, y + 24);
        drawMiddle(g, BarFonts.health(actor), isRival ? health.plain(actor.hp, actor.maxHp) : health.get(actor.hp, actor.maxHp), x, y + 2);
        drawMiddle(g, BarFonts.mana(actor), isRival ? mana.plain(actor.mp, actor.maxMp) : mana.get(actor.mp, actor.maxMp), x, y + 14);
        return true;
    }

    private static void drawMiddle(mGraphics g, mFont font, string text, int x, int y) =>
        font.drawString(g, text, x + length / 2, y, mFont.CENTER, mGraphics.isFalse);

    private void paintName(mGraphics g, MainObject actor, int x, int y)
    {
        // Compares the string objects, so capitals are made once for each name and not at each
        // paint.
        if (!ReferenceEquals(title.name, actor.name))
        {
            title = (actor.name, actor.name.ToUpperInvariant());
        }

        var text = line.get(nameAndLabel.get(title.upper, " ", "Lv: "), "", level.plain(actor.Lv));
        AvMain.Font3dColor(g, text, isRival ? x + length - 2 : x + 2, y, isRival ? mFont.RIGHT : mFont.LEFT, MainTabNew.COLOR_WHITE);
    }

    /// <summary>
    /// row picks the strip in both pictures, 0 for health and 1 for mana; the strips are 9 pixels
    /// high in the back and 7 in the fill.
    /// </summary>
    private void paintBar(mGraphics g, int x, int y, long value, long most, int row)
    {
        stretch(g, AvMain.imgcolorhpmp_back, PaintInfoGameScreen.WBlackclolor, row * BackHeight, BackHeight, x, y, length);
        var fill = PlayerPanel.fillOf(value, most, length - 2);
        if (fill > 0)
        {
            // The fill is drawn at full length and cut by the clip, so its ends and pattern don't
            // move as the value changes. At length 200 with a fill of 50, the own bar shows 1 to
            // 51 and the rival's 149 to 199, both emptying towards their inner or outer end by the
            // clip alone.
            g.setClip(isRival ? x + length - 1 - fill : x + 1, y + 1, fill, FillHeight);
            stretch(g, AvMain.imgcolorhpmp, PaintInfoGameScreen.WRedclor, row * FillHeight, FillHeight, x + 1, y + 1, length - 2);
            GameCanvas.resetTrans(g);
        }
    }

    /// <summary>Draws a short bar's picture at any length: its ends, and its middle as often as it takes.</summary>
    private static void stretch(mGraphics g, mImage? picture, int width, int row, int height, int x, int y, int length)
    {
        // Two ends of 10 pixels need a picture wider than 20; a width of 0 is turned away here
        // too.
        if (width <= 2 * Cap)
        {
            return;
        }

        g.drawRegion(picture, 0, row, Cap, height, mGraphics.TRANS_NONE, x, y, 0, mGraphics.isTrue);
        for (var at = Cap; at < length - Cap; at += Middle)
        {
            // The last piece is cut to what remains before the end cap: at length 100 the pieces
            // start at 10, 25, 40, 55, 70 and 85, and the last is 5 wide.
            g.drawRegion(picture, MiddleFrom, row, Math.Min(Middle, length - Cap - at), height, mGraphics.TRANS_NONE, x + at, y, 0, mGraphics.isTrue);
        }

        g.drawRegion(picture, width - Cap, row, Cap, height, mGraphics.TRANS_NONE, x + length - Cap, y, 0, mGraphics.isTrue);
    }
}
