namespace Vardeen.Shell;

/// <summary>
/// What ends before the game does: with a login, with a character, with a map. Whatever is kept longer than it belongs to
/// has its line here; a window or an object that is simply made anew needs none.
/// </summary>
public static class Lifetimes
{
    /// <summary>Called at each logout, and before each login, so that the server's first words of it find everything empty.</summary>
    public static void endLogin()
    {
        GlobalLogicHandler.ac_admin = 0;
        Player.endGrant();
        GameCanvas.timenextLogin = 0;
        SelectCharScreen.isSelectOk = false;
        LoadMapScreen.isNextMap = false;
        GameScreen.infoGame = new PaintInfoGameScreen();
        // Not every answer lists the characters, and whoever enters is described anew.
        GameScreen.player = Player.nobody();
        GameScreen.pet = null;
        GameScreen.ObjFocus = null;
        GameScreen.Vecplayers.removeAllElements();
        StallCommands.emptyStall();
        GameCanvas.remakeScreens();
        Menu2.initStatics();
        ItemQuestions.initStatics();
        (TabShopNew.idSeller, TabShopNew.isTabHopNL) = (0, false);
        List_Server.initStatics();
        Info_Other_Player.initStatics();
        Clan_Screen.initStatics();
        RankingEventDialog.initStatics();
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
        AutoConfigDialog.initStatics();
        MailboxDialog.initStatics();
        PaintInfoGameScreen.leaveBehind();
    }

    /// <summary>Called when the player leaves a map for another. What an arena or a siege tells just before it begins stays.</summary>
    public static void endMap(int next)
    {
        GameScreen.gI().wRec = 0;
        GameScreen.gI().isFullScreen = false;
        LoadMap.timeVibrateScreen = 0;
        GameScreen.xMoveCam = GameScreen.yMoveCam = 0;
        GameScreen.infoGame.idCharLoiDai1 = GameScreen.infoGame.idCharLoiDai2 = -1;
        if (!GameScreen.infoGame.isMapArena(next))
        {
            GameScreen.timeArena = -1;
            EffectMonster.buffDame = false;
        }

        if (!PaintInfoGameScreen.isSiege(next))
        {
            GameScreen.vecTimecountDown.removeAllElements();
            GameScreen.textServer = null;
        }

        GameScreen.Remove_ChangeMap();
        endArea();
    }

    /// <summary>Called when the player leaves an area, alone or with its map: all who were there stay behind, and what he had begun with them ends.</summary>
    public static void endArea()
    {
        GameScreen.RemoveLoadMap();
        GameScreen.infoGame.forgetTaps();
        GameScreen.player.wayToTalk.end();
        MainObject.endChallenge();
        Player.weighAnchor();
        if (GameScreen.player.isSelling())
        {
            GameScreen.player.removeNameStore();
            StallCommands.emptyStall();
        }
    }
}
