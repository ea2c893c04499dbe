/*
 * Shows the player's four abilities with their buttons, and a scrolling list of attributes that
 * lies beside them when longwidth is above zero and under them otherwise. A tap on a row, or the
 * confirm key, leads to spend, which asks for an amount when more than one point is free. Then
 * confirm shows what the points will give, and only its command hands the request to
 * GlobalService. No points are changed here: painting reads the figures in Player again each time.
 * All layout of the list happens in init, while its scroll limit follows in update, when the
 * attributes are counted.
 */
namespace Vardeen.Tabs.Stats;

/// <summary>The player's four abilities, on which points are spent, and all attributes.</summary>
public class TabInfoChar : MainTabNew
{
    /// <summary>
    /// Values of idSelect from 0 to 3 name an ability; 4, one past the last of them, names the
    /// attribute list.
    /// </summary>
    private const int Abilities = 4, AttributeList = 4;
    private const int hitem = 24, plusTouch = 4, xplus = 30, StepsLit = 10;
    /// <summary>
    /// A button is 28 wide and 17 high. Reach widens the area that takes a tap by 4 on each side,
    /// without changing what is painted.
    /// </summary>
    private const int wButton = plusTouch + 24, hButton = plusTouch + 13, wPlus = 15, PlusMiddle = 9, Reach = 4;
    private const int Ability = 0;

    private readonly AttributeLines attributes;
    /// <summary>
    /// One cache for each row, since an AmountText remembers a single amount; a shared one would
    /// format again whenever neighbouring rows differ.
    /// </summary>
    private readonly AmountText[] values = new AmountText[Abilities], bonuses = new AmountText[Abilities];
    /// <summary>
    /// Must not be readonly: calls would then work on a copy of the struct, and the kept text would
    /// be lost. The same holds for caption.
    /// </summary>
    private AmountText points;
    private TextWidth caption;
    private ListNew list = new(0, 0, 0, 0, 0, 0, 0);

    /// <summary>The chosen ability, or the list under them.</summary>
    public int idSelect;

    /// <summary>Steps for which a tapped button stays lit. One chosen by keys does so until the next tap.</summary>
    private int timePaintFocus;
    private bool isChosenByKeys;

    public TabInfoChar(string name)
    {
        // The width is read through the field at each call, so it follows the list that init puts
        // in place later.
        attributes = new AttributeLines(static () => GameScreen.player.mInfoChar, static _ => true, () => list.maxW - 8);
        typeTab = MY_INFO;
        nameTab = name;
        init();
    }

    /// <summary>
    /// Whole-number divisions: with a wblack of 160 this is 40 - 10 + 30 - 2 + 2, so 60 to the
    /// right of xBegin.
    /// </summary>
    private static int xButton => gI().xBegin + wblack / 4 - wblack / 16 + xplus - plusTouch / 2 + 2;

    private static int yFirst => gI().yBegin + GameCanvas.hText + 6 + plusTouch;

    /// <summary>Where the first ability can be raised.</summary>
    internal static (int x, int y) firstPlus => (xButton + wButton + PlusMiddle, yFirst + 5);

    public override void init()
    {
        // Marks from an earlier visit are dropped, and a new list takes the place of the old one.
        timePaintFocus = 0;
        isChosenByKeys = false;
        list = longwidth > 0
            ? new ListNew(xlongwidth, ylongwidth + wOneItem + 2, longwidth, hSmall - wOneItem - 5, GameCanvas.hText, 0, 0)
            : new ListNew(xBegin, yFirst + Abilities * hitem, wblack, hblack - GameCanvas.hText - Abilities * hitem - 10, GameCanvas.hText, 0, 0);
    }

    public override void backTab()
    {
        Focus = TAB;
        idSelect = 0;
        base.backTab();
    }

    public override void update()
    {
        // With 20 attributes, a line height of 12 and a list 150 high, the limit is 240 + 8 - 150
        // = 98. It is 0 when everything fits, which also keeps the keys from choosing the list.
        list.cmxLim = Math.Max(0, attributes.count * GameCanvas.hText + 8 - list.maxH);
        list.moveCamera();
        timePaintFocus = Math.Max(0, timePaintFocus - 1);
        base.update();
    }

    public override void updatekey()
    {
        var by = ListKeys.up() ? -1 : ListKeys.down() ? 1 : 0;
        // While the list is chosen and can still move, the key is used up by scrolling and the
        // choice stays.
        if (by != 0 && !scroll(by))
        {
            isChosenByKeys = true;
            // Down from ability 3 reaches the list only if there is something to scroll; otherwise
            // the choice stays at 3. It does not wrap around.
            idSelect = resetSelect(idSelect + by, list.cmxLim > 0 ? AttributeList : Abilities - 1, false);
        }

        if (ListKeys.left() || ListKeys.right())
        {
            Focus = TAB;
            idSelect = 0;
            isChosenByKeys = false;
        }
        else if (ListKeys.confirm())
        {
            spend();
        }

        base.updatekey();
    }

    public override void updatePointer()
    {
        list.update_Pos_UP_DOWN();
        for (var i = 0; i < Abilities; i++)
        {
            // One area covers the button and the plus behind it: 28 + 15 + 8 = 51 wide. The 3 is
            // taken off because the button is painted that much above its row.
            if (GameCanvas.takeTap(xButton - Reach, yFirst + i * hitem - 3 - Reach, wButton + wPlus + 2 * Reach, hButton + 2 * Reach))
            {
                (idSelect, timePaintFocus, isChosenByKeys) = (i, StepsLit, false);
                // Works on idSelect, so the choice has to be set before this call.
                spend();
            }
        }
    }

    public override void paint(mGraphics g)
    {
        mFont.tahoma_7_white.drawString(g, T.diemtiemnang, xBegin + 4, yBegin + 4, mFont.LEFT, mGraphics.isTrue);
        var behind = xBegin + 4 + caption.of(mFont.tahoma_7_white, T.diemtiemnang);
        mFont.tahoma_7_white.drawString(g, points.plain(Player.diemTiemNang), behind, yBegin + 4, mFont.LEFT, mGraphics.isTrue);
        for (var i = 0; i < Abilities; i++)
        {
            paintAbility(g, i, yFirst + i * hitem);
        }

        if (longwidth > 0)
        {
            GameCanvas.resetTrans(g);
            mFont.tahoma_7b_white.drawString(g, T.info, xlongwidth + longwidth / 2, ylongwidth + wOneItem / 4, mFont.CENTER, mGraphics.isTrue);
        }

        // The clip keeps scrolled lines inside the list, and the shift by cmx moves them;
        // resetTrans must follow, or later painting would be shifted too.
        g.setClip(list.x, list.y, list.maxW, list.maxH);
        g.translate(0, -list.cmx);
        attributes.paint(g, list.x + 4, list.y + 2);
        GameCanvas.resetTrans(g);
    }

    private void paintAbility(mGraphics g, int i, int y)
    {
        // After a tap the mark goes out when timePaintFocus has run down; after keys it stays as
        // long as the focus is on this tab's content.
        var isChosen = Focus == INFO && idSelect == i && (timePaintFocus > 0 || isChosenByKeys);
        if (isChosen)
        {
            g.setColor(color[3]);
            g.drawRect(xButton - 1, y - 4, wButton + 1, hButton + 1, mGraphics.isTrue);
        }

        if (GameCanvas.lowGraphic)
        {
            paintRectLowGraphic(g, xButton, y - 3, wButton, hButton, 4);
        }
        else
        {
            g.drawRegion(imgTab[12], 0, 0, wButton, hButton, 0, xButton, y - 3, 0, mGraphics.isTrue);
        }

        mFont.tahoma_7b_white.drawString(g, T.mKyNang[i], xBegin + 4, y, mFont.LEFT, mGraphics.isTrue);
        mFont.tahoma_7b_white.drawString(g, values[i].plain(Player.mTiemnang[0][i]), xButton + wButton / 2, y, mFont.CENTER, mGraphics.isTrue);
        if (Player.diemTiemNang > 0)
        {
            PaintInfoGameScreen.fralevelup?.drawFrame(0, xButton + wButton + PlusMiddle, y + 5, 0, mGraphics.HCENTER | mGraphics.VCENTER, g);
        }

        // Only a bonus above zero is shown, and the pattern names it for the lines below.
        if (Player.mTiemnang[1][i] is > 0 and var bonus)
        {
            mFont.tahoma_7b_blue.drawString(g, "+", xButton + wButton + 18, y, mFont.LEFT, mGraphics.isTrue);
            mFont.tahoma_7b_blue.drawString(g, bonuses[i].plain(bonus), xButton + wButton + 25, y, mFont.LEFT, mGraphics.isTrue);
        }
    }

    /// <summary>The chosen list moves as far as it can before the keys choose something else.</summary>
    private bool scroll(int by) => idSelect == AttributeList && list.scrollBy(by * GameCanvas.hText);

    /// <summary>Asks how many points go into the chosen ability, and tells what they will give.</summary>
    private void spend()
    {
        // Nothing happens while the attribute list is chosen or no point is free.
        if (idSelect >= Abilities || Player.diemTiemNang < 1)
        {
            return;
        }

        // Kept in a local because idSelect may change before the dialog is answered; the commands
        // below must still mean this ability.
        var ability = idSelect;
        var name = T.mKyNang[ability];
        // With a single point there is no amount to ask for, so the question comes at once.
        if (Player.diemTiemNang == 1)
        {
            confirm(T.say(T.ask(T.cong1diem, name), T.nhandc), ability, 1);
            return;
        }

        TypedPoints.ask(name, Player.diemTiemNang, name, typed =>
        {
            // The free points are read again when the number arrives, as they may have changed
            // since the question was put.
            if (typed > Player.diemTiemNang)
            {
                GameCanvas.start_Ok_Dialog(T.khongthecong + Player.diemTiemNang);
            }
            else
            {
                confirm(T.say($"{typed}", T.diemcongvao, name, T.nhandc), ability, typed);
            }
        });
    }

    private static void confirm(string question, int ability, int points) =>
        GameCanvas.start_Left_Dialog(question + PointGains.of(ability, GameScreen.player.clazz, points), new iCommand(T.cong, () =>
        {
            GlobalService.gI().Add_Base_Skill_Point(Ability, ability, points);
            MainDialog.closeDialog();
        }));
}
