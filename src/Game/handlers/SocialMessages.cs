/*
 * Handles chat, friends, parties and challenges from other players. Chat goes to popups over heads
 * and to the tabs of msgchat, while invitations and challenges become events on EventScreen, where
 * the player can take them up later. Friend and Party read a type byte and pass the reader on to a
 * helper that reads the rest and checks for errors itself. They share the static state
 * List_Server.vecMyFriend and Player.party, where null means that the player is in no party.
 */
namespace Vardeen.Handlers;

/// <summary>What other players say, and what they ask of this one.</summary>
internal static class SocialMessages
{
    /// <summary>Somebody near speaks.</summary>
    public static void chatPopup(Message message)
    {
        var r = message.reader();
        var id = r.readShort();
        // Ids are looked up within a category, so the message names both: the id first, then the
        // category byte.
        var speaker = MainObject.get_Object(id, r.readByte());
        var text = r.readChat();
        // A speaker who is gone or being removed, or a text of blanks only, leaves neither a popup
        // nor a line in the chat.
        if (r.hasError || speaker is not { isRemove: false } || string.IsNullOrWhiteSpace(text))
        {
            return;
        }

        speaker.strChatPopup = text;
        GameCanvas.msgchat.addNewChat(T.tinden, speaker.name + ": ", text, ChatDetail.TYPE_SERVER, false);
    }

    /// <summary>A line of a channel, or of a player who writes to this one alone.</summary>
    public static void chatTab(Message message)
    {
        var r = message.reader();
        string tab = r.readName(), text = r.readChat();
        if (!r.hasError && !string.IsNullOrWhiteSpace(text))
        {
            // The tab's name alone decides the channel, and with it the prefix of the line and the
            // type of the tab.
            var channel = ChatChannel.of(tab);
            GameCanvas.msgchat.addNewChat(tab, channel.prefixFor(tab), text, channel.tabType, false);
        }
    }

    /// <summary>
    /// Unlike chatPopup, the category is fixed, the id is a single byte, and the words are not
    /// added to the chat window.
    /// </summary>
    public static void chat_npc(Message message)
    {
        var r = message.reader();
        var villager = MainObject.get_Object(r.readByte(), MainObject.CAT_NPC);
        var text = r.readSpeech();
        if (!r.hasError && villager is { isRemove: false })
        {
            villager.strChatPopup = text;
        }
    }

    public static void Friend(Message message)
    {
        const int request = 0, accepted = 1, all = 4;
        var r = message.reader();
        switch (r.readByte())
        {
            // The guard keeps a type byte that could not be read from passing as a request. Types
            // without a case are ignored.
            case request when !r.hasError:
                invite(r, MainEvent.KET_BAN, T.loimoikb);
                break;
            case accepted:
                addFriend(r);
                break;
            case all:
                showFriends(r);
                break;
        }
    }

    public static void Party(Message message)
    {
        const int founded = 0, invited = 1, members = 2, removed = 3, disbanded = 4, left = 5;
        var r = message.reader();
        var player = GameScreen.player;
        var type = r.readByte();
        // Checked before the switch, since some types act at once without reading anything more.
        if (r.hasError)
        {
            return;
        }

        switch (type)
        {
            case founded:
                // This message brings no members: the new party is made from the player's own
                // name, level, map and area.
                Player.party = new MainParty(player.name, player.Lv, GameCanvas.loadmap.idMap, LoadMap.Area);
                GameCanvas.start_Ok_Dialog(T.vuataonhom);
                break;
            case invited:
                invite(r, MainEvent.PARTY, T.moivaoParty);
                break;
            case members:
                setParty(r);
                break;
            case removed:
                leaveParty(T.moikhoinhom);
                break;
            case disbanded:
                leaveParty(T.giaitannhom);
                break;
            case left:
                leaveParty(T.roikhoinhom);
                break;
        }

        // Runs after whatever type came, an invitation too; after leaveParty the party is null and
        // this is skipped.
        Player.party?.setIsParty();
    }

    public static void Thach_Dau(Message message)
    {
        var r = message.reader();
        // Only type 0 is a challenge. It is built like invite, but its event carries the stake
        // where invite passes 0.
        if (r.readByte() == 0)
        {
            var name = r.readName();
            var stake = r.readShort();
            if (!r.hasError)
            {
                EventScreen.addEvent(name, MainEvent.THACH_DAU, T.loimoithachdau, stake);
            }
        }
    }

    /// <summary>
    /// Reads just the name, so the reader must stand right behind the type byte. A name that fails
    /// to read adds no event.
    /// </summary>
    public static void invite(myReader r, int kind, string text)
    {
        var name = r.readName();
        if (!r.hasError)
        {
            EventScreen.addEvent(name, kind, text, 0);
        }
    }

    private static void addFriend(myReader r)
    {
        var friend = FriendRecord.read(r);
        if (r.hasError)
        {
            return;
        }

        GameCanvas.addInfoChar(friend.name + T.chapnhanketban);
        // A friendship may end and begin again while the list stays.
        foreach (var known in List_Server.vecMyFriend)
        {
            // Friends are matched by name. The old entry goes before the new one is added at the
            // end, so the fresh record takes its place.
            if (known.name == friend.name)
            {
                List_Server.vecMyFriend.removeElement(known);
            }
        }

        List_Server.vecMyFriend.addElement(friend);
        List_Server.gI().updateRows();
    }

    private static void showFriends(myReader r)
    {
        var title = r.readUTF();
        // This byte is not used, but it must be read to reach the count behind it.
        r.readByte();
        // The count is unsigned, so a list may hold up to 255 friends; a signed byte would turn
        // 200 into -56.
        var friends = r.readAll(r.readUnsignedByte(), FriendRecord.read);
        if (r.hasError)
        {
            return;
        }

        // The list is replaced as a whole, and only after a complete read, so a broken message
        // keeps the old friends.
        List_Server.vecMyFriend = new mVector<MainObject>([.. friends], "List_Server vecMyFriend");
        List_Server.isLoadFriend = true;
        List_Server.gI().show(List_Server.FRIEND, List_Server.vecMyFriend, title, List_Server.NotPaged);
    }

    private static void setParty(myReader r)
    {
        var members = r.readAll(r.readByte(), static r => (name: r.readName(), level: r.readShort(), map: r.readUnsignedByte(), area: r.readByte()));
        if (r.hasError)
        {
            return;
        }

        // The first member founds the party and the rest join it: for A, B and C, A goes to the
        // constructor and B and C to addObjParty. An empty list leaves null, which means no party.
        MainParty? party = null;
        foreach (var (name, level, map, area) in members)
        {
            if (party == null)
            {
                party = new MainParty(name, level, map, area);
            }
            else
            {
                party.addObjParty(name, level, map, area);
            }
        }

        Player.party = party;
        MsgDialog.maxSizeParty = -1;
    }

    private static void leaveParty(string text)
    {
        GameCanvas.start_Ok_Dialog(text);
        Player.party = null;
    }
}
