/*
 * Lists the members of Player.party with level, place and health, and sends what is picked in its
 * menus through GlobalService. The party is read afresh at each use, so update has to notice a
 * changed size, lay the dialog out again and pull the chosen row back into range. Keys and taps
 * both move the chosen row; a tap also opens that member's menu, while the dialog's button opens
 * the menu for the whole party.
 */
namespace Vardeen.Ui.Panels;

/// <summary>The player's party, with what its leader and its members may do.</summary>
public sealed class PartyPanel(MsgDialog dialog) : DialogPanel(dialog)
{
    /// <summary>
    /// The first three are codes for GlobalService's Party, the last one for its Friend.
    /// </summary>
    private const int Remove = 3, Disband = 4, Leave = 5, AskForFriendship = 0;
    private const int LitSteps = 3, LongestName = 8;

    /// <summary>
    /// Index of the row that is highlighted and that both menus act on.
    /// </summary>
    private int chosen;

    // Steps for which the touched row stays lit.
    private int timeLit;

    // What stands behind each member's name, kept until the member changes.
    private readonly List<(ObjectParty member, short lv, int map, int area, string title, string place)> texts = [];

    private static int count => Player.party?.vecPartys.size() ?? 0;

    private static int rowHeight => GameCanvas.hCommand + 10;

    private static bool isLeader => Player.party?.nameMain == GameScreen.player?.name;

    private static ObjectParty? memberAt(int index) => Player.party?.vecPartys.elementAt(index);

    private static bool isSelf(ObjectParty member) => member.name == GameScreen.player?.name;

    public override bool isIdle => true;

    public void open()
    {
        title = T.party;
        layOut();
    }

    public override void paint(mGraphics g)
    {
        paintForm(g);
        var yRow = y + GameCanvas.hCommand + 3;
        if (Player.party == null)
        {
            mFont.tahoma_7_black.drawString(g, T.noParty, x + w / 2, yRow, mFont.CENTER, mGraphics.isFalse);
            return;
        }

        // The highlight stays while keys are in use, but fades a few steps after a tap.
        if (timeLit > 0 || dialog.isChosenByKeys)
        {
            AvMain.fill(x + 9, y + GameCanvas.hCommand + chosen * rowHeight + 1, w - 17, rowHeight - 1, 0xB5A48D, g);
        }

        // The loop has no other bound than the null that memberAt gives, which also covers a
        // missing party.
        for (var i = 0; memberAt(i) is { } member; i++, yRow += rowHeight)
        {
            if (i > 0)
            {
                AvMain.fill(x + 12, yRow - 3, w - 24, 1, AvMain.color[4], g);
            }

            paintMember(g, i, member, yRow);
        }
    }

    public override void update()
    {
        // maxSizeParty holds the size the dialog was last laid out for, so joining, leaving and
        // disbanding are all seen here.
        if (count != MsgDialog.maxSizeParty)
        {
            layOut();
        }

        timeLit = Math.Max(0, timeLit - 1);
        // If row 3 of four was chosen and a member leaves, this makes it 2; with nobody left it is
        // 0.
        chosen = Math.Clamp(chosen, 0, Math.Max(0, count - 1));
    }

    public override void updateKeys()
    {
        var by = ListKeys.up() ? -1 : ListKeys.down() ? 1 : 0;
        if (by != 0 && count > 0)
        {
            dialog.isChosenByKeys = true;
            chosen = AvMain.resetSelect(chosen + by, count - 1, true);
        }
    }

    public override void updatePointer()
    {
        var top = y + GameCanvas.hCommand;
        // One pixel short of the full rows, so the division below can't reach count: with 3 rows
        // of 34 the area is 101 high, and 101 / 34 is still 2.
        if (GameCanvas.takeTap(x, top, w, rowHeight * count - 1))
        {
            playTap();
            choose((GameCanvas.py - top) / rowHeight);
            openMember();
        }
    }

    private void layOut()
    {
        MsgDialog.maxSizeParty = count;
        // An empty party still gets one row, for the text that says there is none.
        centre(Math.Min(GameCanvas.w / 4 * 3, 180), hPlus + rowHeight * Math.Max(1, count) + GameCanvas.hCommand - 10);
        // update calls this method again, and without the removal the buttons would pile up.
        dialog.removeButtons();
        if (count > 0)
        {
            // Either caption opens the same menu; openFunctions checks the leader again when it
            // builds the rows.
            dialog.addButton(new iCommand(isLeader ? T.chucnang : T.leave, openFunctions));
            dialog.setPosCmdNew(0);
        }

        dialog.addCloseImage();
    }

    private void choose(int row)
    {
        chosen = row;
        timeLit = LitSteps;
    }

    private void paintMember(mGraphics g, int index, ObjectParty member, int yRow)
    {
        var (title, place) = textsOf(index, member);
        if (member.name == Player.party!.nameMain)
        {
            AvMain.Font3dColorAndColor(g, title, x + 11, yRow, mFont.LEFT, MainTabNew.COLOR_BLACK, MainTabNew.COLOR_WHITE);
        }
        else
        {
            mFont.tahoma_7b_white.drawString(g, title, x + 11, yRow, mFont.LEFT, mGraphics.isFalse);
        }

        // The player's own health comes from GameScreen.player, and is written into the member so
        // that the bar below needs no special case.
        if (isSelf(member))
        {
            member.hp = GameScreen.player!.hp;
            member.maxhp = GameScreen.player.maxHp;
        }

        // Width out of 40 pixels: 150 of 400 gives 15. Working in double keeps the product from
        // overflowing, and a maximum of 0 gives an empty bar instead of a division by zero.
        var health = member.maxhp > 0 ? (int)Math.Clamp(40 * (double)member.hp / member.maxhp, 0, 40) : 0;
        AvMain.fill(x + 11, yRow + 14, 42, 4, 0, g);
        AvMain.fill(x + 12, yRow + 15, 40, 2, 0x7B061E, g);
        AvMain.fill(x + 12, yRow + 15, health, 2, 0xF72849, g);
        mFont.tahoma_7_white.drawString(g, place, x + 11, yRow + 18, mFont.LEFT, mGraphics.isFalse);
    }

    private (string title, string place) textsOf(int index, ObjectParty member)
    {
        // Rows are added as they are first drawn. A default entry has no member, so the comparison
        // below fails and its text gets written.
        while (texts.Count <= index)
        {
            texts.Add(default);
        }

        var known = texts[index];
        // When someone leaves, the rows below move up and meet another member's entry, which is
        // then rewritten.
        if (known.member != member || known.lv != member.Lv || known.map != member.idMap || known.area != member.idArea)
        {
            // The cast turns a negative map into a huge number, so one comparison rejects both
            // ends of the range.
            var map = WorldMapScreen.namePos is { } places && (uint)member.idMap < (uint)places.Length ? places[member.idMap] : "map";
            // Areas count from 0 but are shown from 1.
            known = (member, member.Lv, member.idMap, member.idArea, titleOf(member), $"{map} - {T.Area}{member.idArea + 1}");
            texts[index] = known;
        }

        return (known.title, known.place);
    }

    private string titleOf(ObjectParty member)
    {
        var (font, level) = (mFont.tahoma_7b_white, $" {T.Lv}{member.Lv}");
        // The level is measured first and kept whole; the name has to fit in what is left between
        // the margins of 11.
        return font.fit(member.name, w - 22 - font.getWidth(level)) + level;
    }

    // What the player may do with the chosen member.
    private void openMember()
    {
        if (memberAt(chosen) is not { } member || isSelf(member))
        {
            return;
        }

        // The commands run later, when chosen or the list may have changed, so they hold on to the
        // name instead of the row.
        var name = member.name;
        var rows = new mVector<iCommand>("MsgDialog party member");
        rows.addElement(new iCommand(T.addFriend, () => GlobalService.gI().Friend(AskForFriendship, name)));
        rows.addElement(new iCommand(T.trochuyen, () => openTalk(name)));
        if (isLeader)
        {
            rows.addElement(removeRow(name));
        }

        GameCanvas.menu2.startAt(rows, 2, name, false, null);
    }

    private void openFunctions()
    {
        // The party may have ended since the button was added.
        if (Player.party == null)
        {
            return;
        }

        var rows = new mVector<iCommand>("MsgDialog party");
        if (isLeader && memberAt(chosen) is { } member && !isSelf(member))
        {
            rows.addElement(removeRow(member.name));
        }

        rows.addElement(new iCommand(T.leave, () => end(Leave)));
        if (isLeader)
        {
            rows.addElement(new iCommand(T.mainCancle, () => end(Disband)));
        }

        rows.addElement(new iCommand(T.chatParty, () => openTalk(T.party)));
        GameCanvas.menu2.startAt(rows, 2, T.chucnang, false, null);
    }

    private static iCommand removeRow(string name)
    {
        // Eight letters fit; a longer name keeps seven, so "Moonlight" becomes "Moonlig...". The
        // command still sends the full name.
        var shown = name.Length <= LongestName ? name : name[..(LongestName - 1)] + "...";
        return new iCommand($"{T.mainLeave}: {shown}", () => GlobalService.gI().Party(Remove, name));
    }

    private static void end(sbyte how)
    {
        MainDialog.closeDialog();
        GlobalService.gI().Party(how, "");
    }

    /// <summary>
    /// Takes a member's name, or T.party for the talk of the whole party.
    /// </summary>
    private static void openTalk(string name)
    {
        GameCanvas.msgchat.addNewChat(name, "", "", ChatDetail.TYPE_CHAT, true);
        GameCanvas.start_Chat_Dialog();
    }
}
