/*
 * Lists the party's members with their level, place and health, and offers the commands that fit
 * the player's role. setinfoParty opens the panel and layOutParty sizes it; updateParty lays it
 * out again when the number of members changes. Keys and taps move idSelect, the row that the
 * menus and performParty read through memberAt. The menus only build commands, and performParty
 * carries them out by calling the server service or opening a chat.
 */
namespace Vardeen.Ui;

// The player's party, with what its leader and its members may do.
public sealed partial class MsgDialog
{
    private const int PartyRemove = 3, PartyDisband = 4, PartyLeave = 5, FriendAsk = 0;
    private const int LitSteps = 3, LongestName = 8;

    /// <summary>Members that the panel was laid out for; -1 lays it out again.</summary>
    public static int maxSizeParty;

    // Steps for which the touched row stays lit.
    private static int timePaintParty;

    // What stands behind each member's name, kept until the member changes.
    private readonly List<(ObjectParty member, short lv, int map, int area, string title, string place)> partyTexts = [];

    private static int partyRowHeight => GameCanvas.hCommand + 10;

    /// <summary>
    /// Gives null without a party. paintParty stops at the first null, so an index past the last
    /// member has to give null too.
    /// </summary>
    private static ObjectParty? memberAt(int index) => Player.party?.vecPartys.elementAt(index);

    /// <summary>
    /// Members are matched by name, because the party's entry and the player are different objects.
    /// </summary>
    private static bool isSelf(ObjectParty member) => member.name == GameScreen.player?.name;

    /// <summary>
    /// With neither a party nor a player both sides are null and this is true, so callers first
    /// make sure that there is a party or a member.
    /// </summary>
    private static bool isLeader => Player.party?.nameMain == GameScreen.player?.name;

    public void setinfoParty()
    {
        beginDia(PARTY);
        nameShow = T.party;
        timePaintParty = 0;
        layOutParty();
    }

    /// <summary>
    /// Runs again while the panel is open, so the old commands are removed before new ones are
    /// added. One row is kept even for an empty party, which leaves room for the line that says so.
    /// </summary>
    private void layOutParty()
    {
        maxSizeParty = Player.party?.vecPartys.size() ?? 0;
        wDia = Math.Min(GameCanvas.w / 4 * 3, 180);
        hDia = hPlus + partyRowHeight * Math.Max(1, maxSizeParty) + GameCanvas.hCommand - 10;
        xDia = GameCanvas.hw - wDia / 2;
        yDia = GameCanvas.hh - hDia / 2;
        cmdList.removeAllElements();
        if (maxSizeParty > 0)
        {
            cmdList.addElement(new iCommand(isLeader ? T.chucnang : T.leave, CmdPartyFunctions));
            setPosCmdNew(0);
        }

        addCloseImage();
    }

    private void updateParty()
    {
        // Only the count is compared here; a member replaced by another is noticed row by row in
        // textsOf.
        if ((Player.party?.vecPartys.size() ?? 0) != maxSizeParty)
        {
            layOutParty();
        }

        timePaintParty = Math.Max(0, timePaintParty - 1);
        // Comes after the new layout so that the choice fits the new count: with row 4 chosen of
        // five members, one leaving moves it to row 3. An empty party gives 0.
        idSelect = Math.Clamp(idSelect, 0, Math.Max(0, maxSizeParty - 1));
    }

    private void paintParty(mGraphics g)
    {
        paintFormList(g, xDia, yDia, wDia, hDia, nameShow);
        var y = yDia + GameCanvas.hCommand + 3;
        if (Player.party == null)
        {
            mFont.tahoma_7_black.drawString(g, T.noParty, xDia + wDia / 2, y, mFont.CENTER, mGraphics.isFalse);
            return;
        }

        if (timePaintParty > 0 || isChosenByKeys)
        {
            fill(xDia + 9, yDia + GameCanvas.hCommand + idSelect * partyRowHeight + 1, wDia - 17, partyRowHeight - 1, 0xB5A48D, g);
        }

        // The loop runs over the live list and not up to maxSizeParty, and ends when memberAt
        // gives null.
        for (var i = 0; memberAt(i) is { } member; i++, y += partyRowHeight)
        {
            if (i > 0)
            {
                fill(xDia + 12, y - 3, wDia - 24, 1, color[4], g);
            }

            paintMember(g, i, member, y);
        }
    }

    private void paintMember(mGraphics g, int index, ObjectParty member, int y)
    {
        var texts = textsOf(index, member);
        if (member.name == Player.party!.nameMain)
        {
            Font3dColorAndColor(g, texts.title, xDia + 11, y, mFont.LEFT, MainTabNew.COLOR_BLACK, MainTabNew.COLOR_WHITE);
        }
        else
        {
            mFont.tahoma_7b_white.drawString(g, texts.title, xDia + 11, y, mFont.LEFT, mGraphics.isFalse);
        }

        // The player's own entry takes its health from the player object at each paint, so this
        // bar follows the live values.
        if (isSelf(member))
        {
            member.hp = GameScreen.player!.hp;
            member.maxhp = GameScreen.player.maxHp;
        }

        // The bar is 40 pixels wide: 150 of 400 health gives 15. Reckoning in double keeps the
        // product from overflowing an integer, and a maximum of zero gives an empty bar instead of
        // a division by zero.
        var health = member.maxhp > 0 ? (int)Math.Clamp(40 * (double)member.hp / member.maxhp, 0, 40) : 0;
        fill(xDia + 11, y + 14, 42, 4, 0, g);
        fill(xDia + 12, y + 15, 40, 2, 0x7B061E, g);
        fill(xDia + 12, y + 15, health, 2, 0xF72849, g);
        mFont.tahoma_7_white.drawString(g, texts.place, xDia + 11, y + 18, mFont.LEFT, mGraphics.isFalse);
    }

    /// <summary>
    /// Gives the row's texts from partyTexts, which grows with empty entries up to the index asked
    /// for. An empty entry has no member, so it never matches and is written on first use.
    /// </summary>
    private (ObjectParty member, short lv, int map, int area, string title, string place) textsOf(int index, ObjectParty member)
    {
        while (partyTexts.Count <= index)
        {
            partyTexts.Add(default);
        }

        var texts = partyTexts[index];
        if (texts.member != member || texts.lv != member.Lv || texts.map != member.idMap || texts.area != member.idArea)
        {
            // The cast to uint turns a negative id into a huge number, so one comparison rejects
            // ids below zero as well as those past the end; both show "map". Areas count from 0
            // but are shown from 1.
            var map = WorldMapScreen.namePos is { } places && (uint)member.idMap < (uint)places.Length ? places[member.idMap] : "map";
            texts = (member, member.Lv, member.idMap, member.idArea, $"{member.name} {T.Lv}{member.Lv}", $"{map} - {T.Area}{member.idArea + 1}");
            partyTexts[index] = texts;
        }

        return texts;
    }

    private void updatePartyKeys()
    {
        var by = ListKeys.up() ? -1 : ListKeys.down() ? 1 : 0;
        if (by != 0 && maxSizeParty > 0)
        {
            idSelect = resetSelect(idSelect + by, maxSizeParty - 1, true);
            timePaintParty = LitSteps;
        }
    }

    private void updatePartyPointer()
    {
        if (!GameCanvas.isPointSelect(xDia, yDia + GameCanvas.hCommand, wDia, partyRowHeight * maxSizeParty))
        {
            return;
        }

        // Rows are counted from below the title. With rows of 30 pixels, a tap 65 pixels down
        // falls in row 2.
        var row = (GameCanvas.py - yDia - GameCanvas.hCommand) / partyRowHeight;
        if (row < maxSizeParty)
        {
            mSound.playSound(mSound.SOUND_EFF_MENU, mSound.volumeSound);
            idSelect = row;
            timePaintParty = LitSteps;
            setMenuParty();
            // The tap is used up here, so that later checks of the flag don't act on it again.
            GameCanvas.isPointerSelect = false;
        }
    }

    // What the player may do with the chosen member.
    private void setMenuParty()
    {
        // The player's own row gets no menu; leaving is offered by openPartyFunctions instead.
        if (memberAt(idSelect) is not { } member || isSelf(member))
        {
            return;
        }

        var rows = new mVector<iCommand>("MsgDialog party member");
        rows.addElement(new iCommand(T.addFriend, CmdAddFriend, this));
        rows.addElement(new iCommand(T.trochuyen, CmdTalk, this));
        if (isLeader)
        {
            rows.addElement(removeRow(member));
        }

        GameCanvas.menu2.startAt(rows, 2, member.name, false, null);
    }

    private void openPartyFunctions()
    {
        if (Player.party == null)
        {
            return;
        }

        var rows = new mVector<iCommand>("MsgDialog party");
        // Removal is offered here only to a leader who has chosen somebody else; leaving and the
        // party chat are open to each member.
        if (isLeader && memberAt(idSelect) is { } member && !isSelf(member))
        {
            rows.addElement(removeRow(member));
        }

        rows.addElement(new iCommand(T.leave, CmdLeaveParty, this));
        if (isLeader)
        {
            rows.addElement(new iCommand(T.mainCancle, CmdDisbandParty, this));
        }

        rows.addElement(new iCommand(T.chatParty, CmdTalkToParty, this));
        GameCanvas.menu2.startAt(rows, 2, T.chucnang, false, null);
    }

    private iCommand removeRow(ObjectParty member)
    {
        // Only the label is shortened: a name of 8 letters stays whole, while ABCDEFGHI becomes
        // "ABCDEFG...". performParty sends the full name.
        var name = member.name.Length <= LongestName ? member.name : member.name[..(LongestName - 1)] + "...";
        return new iCommand($"{T.yeucau.TrimEnd()} {name} {T.leave}", CmdRemoveMember, this);
    }

    private void performParty(int command)
    {
        // The member is looked up when the command runs, not when its menu was built. Commands
        // that need one do nothing if the row is empty; those for the whole party don't depend on
        // it.
        var member = memberAt(idSelect);
        switch (command)
        {
            case CmdRemoveMember when member != null:
                GlobalService.gI().Party(PartyRemove, member.name);
                break;
            case CmdDisbandParty:
                closeDialog();
                GlobalService.gI().Party(PartyDisband, "");
                break;
            case CmdLeaveParty:
                closeDialog();
                GlobalService.gI().Party(PartyLeave, "");
                break;
            case CmdAddFriend when member != null:
                GlobalService.gI().Friend(FriendAsk, member.name);
                break;
            case CmdTalk when member != null:
                openTalk(member.name);
                break;
            case CmdTalkToParty:
                openTalk(T.party);
                break;
        }
    }

    private static void openTalk(string name)
    {
        GameCanvas.msgchat.addNewChat(name, "", "", ChatDetail.TYPE_CHAT, true);
        GameCanvas.start_Chat_Dialog();
    }
}
