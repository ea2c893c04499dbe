namespace Vardeen.Shell;

/// <summary>
/// What ends before the game does: with a login, with a character, with a map. Whatever is kept longer than it belongs to
/// has its line here; a window or an object that is simply made anew needs none.
/// </summary>
public static class Lifetimes
{
    /// <summary>Called before each login, so that the server's first words of it find everything empty.</summary>
    public static void endLogin()
    {
        GlobalLogicHandler.ac_admin = 0;
        Player.autoExpire = 0;
        SelectCharScreen.isSelectOk = false;
        GameScreen.infoGame = new PaintInfoGameScreen();
        GameCanvas.remakeScreens();
        List_Server.initStatics();
        Info_Other_Player.initStatics();
        EventScreen.initStatics();
        ChatTextField.initStatics();
        MsgChat.closeAll();
        if (!SelectCharScreen.isSameAccount)
        {
            SelectCharScreen.IDCHAR = -1;
            endCharacter();
        }
    }

    /// <summary>Called when somebody else than last time enters the world: nothing of the last one's goods, quests, company and settings is his.</summary>
    public static void endCharacter()
    {
        Player.leaveBehind();
        GameScreen.leaveBehind();
        Item.leaveBehind();
        MainQuest.initStatics();
        TabRebuildItem.leaveBehind();
        MsgDialog.leaveBehind();
        EstateView.initStatics();
        AutoDailyQuestManager.initStatics();
        MailboxDialog.initStatics();
        PaintInfoGameScreen.leaveBehind();
    }

    /// <summary>Called when the player leaves a map. Another area of it is still the same map.</summary>
    public static void endMap()
    {
        GameScreen.gI().wRec = 0;
        GameScreen.gI().isFullScreen = false;
        GameScreen.infoGame.idCharLoiDai1 = GameScreen.infoGame.idCharLoiDai2 = -1;
        GameScreen.Remove_ChangeMap();
        GameScreen.RemoveLoadMap();
    }
}
