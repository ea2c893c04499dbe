namespace Vardeen.Features.Lists;

/// <summary>What a player can do with somebody of a list. Each command is for that person, wherever the row has moved by then.</summary>
internal static class PeopleCommands
{
    private const int Unfriend = 3, AllFriends = 4;

    public static iCommand talk(MainObject who) => new(T.trochuyen, () => talkTo(who.name));

    public static iCommand ask(MainObject who, int view) => new(T.info, () => GlobalService.gI().Re_Info_Other_Object(who.name, view));

    public static iCommand challenge(MainObject who) => new(T.thachdau, () => GlobalService.gI().doSendThachDau(0, who.name));

    public static iCommand reloadFriends() => new(T.update, static () =>
    {
        GlobalService.gI().Friend(AllFriends, "");
        wait(T.pleaseWait);
    });

    public static iCommand deleteFriend(MainObject who) => new(T.del, () => GameCanvas.start_Left_Dialog(T.deleteFriend, new iCommand(T.del, () =>
    {
        GlobalService.gI().Friend(Unfriend, who.name);
        List_Server.vecMyFriend.removeElement(who);
        List_Server.gI().updateRows();
        GameCanvas.end_Top_Dialog();
    })));

    /// <summary>Opens a private talk, or a channel's.</summary>
    public static void talkTo(string tab)
    {
        GameCanvas.msgchat.addNewChat(tab, "", "", ChatDetail.TYPE_CHAT, true);
        GameCanvas.start_Chat_Dialog();
    }

    public static void wait(string text) => GameCanvas.start_Wait_Dialog(text, MsgDialog.wayOut(T.cancel));
}
