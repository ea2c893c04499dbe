/*
 * Calls the static resets of the game's classes one after another, in five groups. The public
 * reset runs the private helpers in turn, so the text order of the calls is the order in which
 * classes are reset. The state itself stays in the classes called, and nothing is kept here. An
 * exception from one call ends the run and leaves the later classes with their old state. A class
 * whose static state is reached by none of these calls carries it through a reset.
 */
namespace Vardeen.Shell;

/// <summary>Brings the whole game back to its first state, from the ground floor up.</summary>
public static class Statics
{
    public static void reset()
    {
        groundFloor();
        shell();
        pictures();
        model();
        views();
    }

    /// <summary>What the Engine keeps.</summary>
    private static void groundFloor()
    {
        CRes.init();
        Rms.initStatics();
        mGraphics.initStatics();
        FontSys.initStatics();
        Image.initStatics();
        FrameImage.initStatics();
        mSound.initStatics();
        HttpRequester.initStatics();
        Session_ME.initStatics();
    }

    /// <summary>Settings, servers, and the connection's two ends.</summary>
    private static void shell()
    {
        Main.initStatics();
        GameCanvas.initStatics();
        // Sets showAuto to null and isLoadShowAuto to true, so tellAuto stays silent until
        // setLoadAuto has described a record, and may then speak once. The settings that
        // setLoadAuto writes belong to Player and MsgDialog, which have their own calls further
        // down.
        MainRMS.initStatics();
        Usa_Server.initStatics();
        IndoServer.initStatics();
        GlobalService.initStatics();
        GlobalMessageHandler.initStatics();
        GlobalLogicHandler.initStatics();
    }

    /// <summary>Pictures and their catalogues.</summary>
    private static void pictures()
    {
        GameData.initStatics();
        ObjectData.initStatics();
        BodyParts.initStatics();
        HandWeapons.initStatics();
        MainImageDataPartChar.initStatics();
        SaveImageRMS.initStatics();
        ImageEffect.SetRemoveAll();
        ImageEffectAuto.SetRemoveAll();
        DataSkillEff.initStatics();
        EffectAuto.initStatics();
        EffectSkill.initStatics();
        SkillSheets.initStatics();
        PremiumAuraEffect.initStatics();
        AnimateEffect.initStatics();
    }

    /// <summary>The world, who is in it, and what they carry and cast.</summary>
    private static void model()
    {
        Item.initStatics();
        MainTemplateItem.initStatics();
        MountTemplate.initStatics();
        MainObject.initStatics();
        MainMonster.initCatalogue();
        Pet.initKinds();
        Player.init0();
        ListSkill.initStatics();
        Monster_Skill.initStatics();
        LoadMap.initStatics();
        ItemMap.initStatics();
        ThacNuoc.initStatics();
        AmbientMapEffects.initStatics();
        MiniMap.initStatics();
        GameScreen.initStatics();
    }

    /// <summary>What the player sees and touches.</summary>
    private static void views()
    {
        LogoScreen.initStatics();
        LoginScreen.initStatics();
        SelectCharScreen.initStatics();
        BackGround.initStatics();
        LoadMapScreen.initStatics();
        WorldMapScreen.initStatics();
        MapScr.initStatics();
        MainTabNew.initStatics();
        TabScreenNew.initStatics();
        TabShopNew.initStatics();
        // Drops the callbacks still queued. Answers carry no id and go to the oldest callback, so
        // one left over could take the answer to a later question; an answer that finds the queue
        // empty is discarded.
        ItemQuestions.initStatics();
        MainQuest.initStatics();
        TabQuest.initNames();
        TabRebuildItem.initUpgrades();
        Menu2.initStatics();
        MsgDialog.initStatics();
        TField.initStatics();
        PaintInfoGameScreen.initStatics();
        MsgChat.initStatics();
        ChatTextField.initStatics();
        EventScreen.initStatics();
        List_Server.initStatics();
        Clan_Screen.initStatics();
        Info_Other_Player.initStatics();
        AutoConfigDialog.initStatics();
        AutoDailyQuestManager.initStatics();
        MailboxDialog.initStatics();
        EstateView.initStatics();
        ShipScr.initStatics();
        RankingEventDialog.initStatics();
    }
}
