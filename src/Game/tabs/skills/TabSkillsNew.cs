/*
 * Draws the class's skills as a tree and lets the player choose one, read about it and act on it.
 * setXYSkill must follow a change of vecPaintSkill, because SkillTree.places and the level texts
 * are found by place in that list. Keys and taps both end in choose, which restarts the popup's
 * delay and fills the popup through setPaintInfo. paint shows the popup after the delay and
 * refills it when told no longer matches the player's state. doMenu decides which commands a skill
 * has, and these send requests through GlobalService or write quick slots.
 */
namespace Vardeen.Tabs.Skills;

/// <summary>The skills of the player's class as a tree, on which points are spent and from which quick slots are filled.</summary>
public class TabSkillsNew : MainTabNew
{
    /// <summary>
    /// sizeKill has to stay equal to Icon in SkillTree: painting centres icons by the first, while
    /// tapping and row heights go by the second.
    /// </summary>
    private const int sizeKill = 22, MostLevels = 10, WidthBesideIcon = 130, MenuPlace = 2;
    /// <summary>
    /// The first argument of Add_Base_Skill_Point, telling which of the two requests is meant.
    /// </summary>
    private const int SpendPoints = 1, Upgrade = 2;
    private const int Centred = mGraphics.HCENTER | mGraphics.VCENTER;

    /// <summary>The skills of the player's class, in the order of the tab.</summary>
    public static mVector<Skill> vecPaintSkill = new("TabSkillsNew vecPaintSkill");

    private readonly SkillTree tree;
    private readonly ListNew list;
    /// <summary>
    /// Found by place in the list, not by skill.Id, so the list must not hold more than MaxSkill
    /// skills.
    /// </summary>
    private readonly AmountText[] levels = new AmountText[Player.MaxSkill], bonuses = new AmountText[Player.MaxSkill];
    private readonly mVector<iCommand> vecListCmd = new("TabSkillsNew buttons");
    private AmountText points;
    private TextWidth caption;

    /// <summary>The chosen skill's place in the list, -1 for none.</summary>
    public int idSelect = -1;

    /// <summary>What the buttons were made for: they change with the skill's level and the free points.</summary>
    private (Skill? skill, int level, int points, string[]? lines) told;

    public TabSkillsNew(string name)
    {
        typeTab = SKILLS;
        nameTab = name;
        tree = new SkillTree(wblack);
        list = new ListNew(xBegin, yBegin + GameCanvas.hText + 2, wblack, hblack - GameCanvas.hText - 2, SkillTree.RowHeight, 0, 0);
    }

    /// <summary>
    /// With idSelect at -1 this is expected to be null, and the null checks in this class depend on
    /// that.
    /// </summary>
    private Skill? chosen => vecPaintSkill.elementAt(idSelect);

    /// <summary>Places the skills on the tab.</summary>
    public void setXYSkill()
    {
        // Places come first, since the limit needs the tree's height. Five skills in alternating
        // columns have rows at 11, 55 and 99 and a height of 99 + 44 = 143; a list 100 high can
        // then scroll by 43.
        tree.place(vecPaintSkill);
        list.cmxLim = Math.Max(0, tree.height - list.maxH);
        init();
    }

    public override void init()
    {
        choose(-1);
        list.cmx = list.cmtoX = 0;
    }

    public override void backTab()
    {
        Focus = TAB;
        choose(-1);
        base.backTab();
    }

    public override void update()
    {
        list.moveCamera();
        popup.listContent?.moveCamera();
        if (Focus != INFO)
        {
            timePaintInfo = 0;
        }
        else if (chosen != null)
        {
            // Stops one above timeRequest, which is just enough for paint to show the popup.
            // Losing focus or choosing again sets the count back to zero.
            timePaintInfo = Math.Min(timePaintInfo + 1, timeRequest + 1);
        }

        base.update();
    }

    /// <summary>Tells about the chosen skill, with what can be done with it.</summary>
    public override void setPaintInfo()
    {
        popup.clear();
        vecListCmd.removeAllElements();
        if (chosen is not { } skill)
        {
            told = default;
            return;
        }

        var level = Player.mCurentLvSkill[skill.Id];
        // The lines are an array and so compare by reference: if getContent returns another array,
        // paint fills the popup again even when the words are equal.
        told = (skill, level, Player.diemKyNang, skill.getContent());
        // Bonus levels count only once the skill is learned: 3 learned and 2 extra show Lv5, while
        // 0 learned and 2 extra show the name alone.
        popup.name = skill.name + (level > 0 ? $" Lv{level + Player.mPlusLvSkill[skill.Id]}" : "");
        popup.mContent = skill.getContent();
        popup.mcolor = new int[popup.mContent.Length];
        popup.wContent = WidthBesideIcon;
        if (longwidth > 0)
        {
            foreach (var command in doMenu(skill))
            {
                vecListCmd.addElement(command);
            }

            setPosCmd(vecListCmd);
            // Room is kept for two buttons to a row, rounded up: three commands need (3 + 1) / 2 =
            // 2 rows.
            popup.placeBeside(iCommand.hButtonCmd * ((vecListCmd.size() + 1) / 2));
        }
        else
        {
            var (x, y) = tree.places[idSelect];
            // Without a side panel the popup stands at the icon, at least 2 from the screen's left
            // edge. The last argument tells whether the icon is in the upper half of the visible
            // list.
            popup.placeAt(Math.Max(2, xBegin + x - 45), list.y + y - list.cmx, y - list.cmx < list.maxH / 2);
        }
    }

    public override void updatekey()
    {
        int by = ListKeys.up() ? -1 : ListKeys.down() ? 1 : 0, aside = ListKeys.left() ? -1 : ListKeys.right() ? 1 : 0;
        // Up and down scroll the popup first; the choice moves only when scrollBy reports that it
        // did not scroll.
        if (by != 0 && !popup.scrollBy(by))
        {
            // Below the top icon, left skills have odd places and right ones even places when the
            // columns alternate. A step of two therefore keeps the column: 1 goes to 3, and 2 to
            // 4.
            chooseByKey(idSelect < 0 ? 0 : idSelect + 2 * by);
        }

        if (aside > 0)
        {
            chooseByKey(idSelect + 1);
        }
        else if (aside < 0 && idSelect > 0 && idSelect % 2 == 0)
        {
            chooseByKey(idSelect - 1);
        }
        else if (aside < 0)
        {
            Focus = TAB;
            choose(-1);
        }

        if (ListKeys.confirm())
        {
            openMenu();
        }

        base.updatekey();
    }

    public override void updatePointer()
    {
        for (var i = 0; i < vecListCmd.size(); i++)
        {
            vecListCmd.elementAt(i)!.updatePointer();
        }

        // The popup lies over the list, so a pointer event it takes must not reach the skills
        // below it.
        if (popup.updatePointer())
        {
            return;
        }

        list.update_Pos_UP_DOWN();
        if (!GameCanvas.takeTap(list.x, list.y, list.maxW, list.maxH))
        {
            return;
        }

        Focus = INFO;
        // Turns a screen point into a place in the tree: the list's corner is taken off and the
        // scrolled distance added, the reverse of the translation in paint.
        var tapped = tree.at(GameCanvas.px - list.x, GameCanvas.py - list.y + list.cmx);
        // Only without a side panel does a second tap open the menu; with one, the buttons are
        // already beside the text. A tap between icons keeps the choice.
        if (tapped >= 0 && tapped == idSelect && longwidth == 0)
        {
            openMenu();
        }
        else if (tapped >= 0)
        {
            choose(tapped);
        }
    }

    public override void paint(mGraphics g)
    {
        mFont.tahoma_7_white.drawString(g, T.diemkynang, xBegin + 2, yBegin + 3, mFont.LEFT, mGraphics.isTrue);
        var behind = xBegin + 2 + caption.of(mFont.tahoma_7_white, T.diemkynang);
        mFont.tahoma_7_white.drawString(g, points.plain(Player.diemKyNang), behind, yBegin + 3, mFont.LEFT, mGraphics.isTrue);
        paintRectLowGraphic(g, list.x, list.y, list.maxW, list.maxH, 4);
        g.setClip(list.x, list.y, list.maxW, list.maxH);
        g.translate(list.x, list.y - list.cmx);
        tree.paintLines(g);
        for (var i = 0; i < vecPaintSkill.size(); i++)
        {
            paintSkill(g, i, vecPaintSkill.elementAt(i)!);
        }

        GameCanvas.resetTrans(g);
        // Without a side panel the popup would share the screen with a menu or dialog, so it gives
        // way to them.
        var isCovered = longwidth == 0 && (GameCanvas.menu2.isShowMenu || GameCanvas.currentDialog != null);
        if (Focus != INFO || chosen == null || timePaintInfo <= timeRequest || isCovered)
        {
            return;
        }

        // Levels and points can change while a skill stays chosen, so the text and buttons are
        // checked before each painting.
        if (told != (chosen, Player.mCurentLvSkill[chosen.Id], Player.diemKyNang, chosen.getContent()))
        {
            setPaintInfo();
        }

        popup.paintPopupContent(g, false);
        for (var i = 0; i < vecListCmd.size(); i++)
        {
            var command = vecListCmd.elementAt(i)!;
            command.paint(g, command.xCmd, command.yCmd);
        }
    }

    /// <summary>What the player can do with a skill now.</summary>
    public static List<iCommand> doMenu(Skill skill)
    {
        var commands = new List<iCommand>();
        var level = Player.mCurentLvSkill[skill.Id];
        // The first skill never takes points here, and paintSkill shows no level beside it.
        var isFirst = skill == vecPaintSkill.elementAt(0);
        if (Player.diemKyNang > 0 && !isFirst && level < MostLevels && GameScreen.player.Lv >= skill.lvMin)
        {
            commands.Add(new iCommand(T.setPoint, () => spend(skill)));
        }

        // Only learned levels count for a quick slot; a skill with nothing but bonus levels does
        // not get this command.
        if (skill.typeSkill != Skill.PASSIVE && level > 0)
        {
            commands.Add(new iCommand(T.setKey, () => askForSlot(skill)));
        }

        commands.Add(new iCommand(T.nangcap, () => upgrade(skill)));
        return commands;
    }

    private void choose(int place)
    {
        idSelect = place;
        timePaintInfo = 0;
        setPaintInfo();
    }

    private void chooseByKey(int place)
    {
        place = resetSelect(place, vecPaintSkill.size() - 1, false);
        // An empty list has no place to scroll to, and staying on the same skill must not restart
        // the popup's delay.
        if (place == idSelect || chosen == null && vecPaintSkill.size() == 0)
        {
            return;
        }

        // Brings the chosen row to the middle where the limits allow: y 99 in a list 100 high asks
        // for 49, and a limit of 43 holds it there.
        list.cmtoX = list.cmx = Math.Clamp(tree.places[place].y - list.maxH / 2, 0, list.cmxLim);
        choose(place);
    }

    /// <summary>Where there is only a key to set, that menu opens at once.</summary>
    private void openMenu()
    {
        // The menu is never empty for a chosen skill, because doMenu adds the upgrade command in
        // every case.
        if (chosen is not { } skill)
        {
            return;
        }

        var menu = new mVector<iCommand>("TabSkillsNew menu");
        foreach (var command in doMenu(skill))
        {
            menu.addElement(command);
        }

        GameCanvas.menu2.startAt(menu, MenuPlace, T.kynang, false, null);
    }

    private void paintSkill(mGraphics g, int i, Skill skill)
    {
        var (x, y) = tree.places[i];
        skill.paint(g, x, y + sizeKill / 2, Centred);
        if (i == idSelect && Focus == INFO)
        {
            g.drawImage(imgSelect_1, x - sizeKill / 2 - 2, y - 2, 0, mGraphics.isTrue);
        }

        if (GameScreen.player.Lv < skill.lvMin)
        {
            g.drawRegion(imgDelaySkill, 0, 0, 20, 20, 0, x, y + sizeKill / 2, Centred, mGraphics.isTrue);
        }

        if (i == 0)
        {
            return;
        }

        var beside = x + sizeKill / 2 + 4;
        Font3dWhite(g, levels[i].plain(Player.mCurentLvSkill[skill.Id]), beside, y + sizeKill / 2 - 12, mFont.LEFT);
        if (Player.mPlusLvSkill[skill.Id] is > 0 and var bonus)
        {
            Font3dColor(g, "+", beside, y + sizeKill - 12, mFont.LEFT, COLOR_BLUE);
            Font3dColor(g, bonuses[i].plain(bonus), beside + 6, y + sizeKill - 12, mFont.LEFT, COLOR_BLUE);
        }
    }

    private static bool isJobSkill(Skill skill) => skill.Id >= Player.FirstJobSkillIndex;

    /// <summary>By how many levels a skill can rise now.</summary>
    private static int mostFor(Skill skill)
    {
        // With 5 free points and 7 levels learned, most is min(5, 3) = 3. If the next rises need
        // levels 20, 24 and 30 and the player is at 25, the loop stops at 2.
        int learned = Player.mCurentLvSkill[skill.Id], most = Math.Min(Player.diemKyNang, MostLevels - learned), levels = 0;
        while (levels < most && skill.levelToRiseFrom(learned + levels) <= GameScreen.player.Lv)
        {
            levels++;
        }

        return levels;
    }

    private static void spend(Skill skill)
    {
        // Worked out when the command runs, not when the menu was made, so it uses the points and
        // level of that moment.
        var most = mostFor(skill);
        if (isJobSkill(skill))
        {
            GameCanvas.start_Ok_Dialog("Kỹ năng nghề tự mở khi đạt đúng bậc nghề.");
        }
        else if (GameScreen.player.Lv < skill.lvMin)
        {
            GameCanvas.start_Ok_Dialog(T.capdochuadu);
        }
        else if (most == 0)
        {
            GameCanvas.start_Ok_Dialog(T.nangcapyeucau + skill.levelToRiseFrom(Player.mCurentLvSkill[skill.Id]));
        }
        else if (most == 1)
        {
            GameCanvas.start_Left_Dialog(T.ask(T.cong1kynang, skill.name), new iCommand(T.cong, () => send(skill, 1)));
        }
        else
        {
            TypedPoints.ask(skill.name, most, T.tabkynang, typed => send(skill, typed));
        }
    }

    private static void send(Skill skill, int levels)
    {
        // Neither the level nor the free points are changed here; once they do change in Player,
        // paint sees it through told.
        GlobalService.gI().Add_Base_Skill_Point(SpendPoints, skill.Id, levels);
        MainDialog.closeDialog();
    }

    private static void upgrade(Skill skill)
    {
        if (isJobSkill(skill))
        {
            GameCanvas.start_Ok_Dialog("Kỹ năng nghề không thể nâng bằng điểm kỹ năng.");
        }
        else
        {
            GlobalService.gI().Add_Base_Skill_Point(Upgrade, skill.Id);
        }
    }

    private static void askForSlot(Skill skill)
    {
        var slots = new mVector<iCommand>("TabSkillsNew slots");
        for (var i = 0; i < Player.mhotkey[Player.levelTab].Length; i++)
        {
            // Each command needs its own slot variable. The loop's i is shared by all the lambdas
            // and would be past the end by the time one runs.
            var slot = Player.mhotkey[Player.levelTab][i];
            slots.addElement(new iCommand(T.oso + (i + 1), () =>
            {
                slot.setHotKey(skill.Id, HotKey.SKILL, 0);
                saveSkill();
            }));
        }

        GameCanvas.menu2.startAt(slots, MenuPlace, T.setKey, false, null);
    }

    public static void saveSkill() => SlotSetup.save();

    public static void loadSkill(sbyte[]? bData) => SlotSetup.load(bData);
}
