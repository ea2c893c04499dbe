namespace Vardeen.Shell;

/// <summary>Brings the whole game back to its first state, in one visible order.</summary>
public static class Statics
{
    public static void reset()
    {
        Main.initStatics();
        Rms.initStatics();
        MainRMS.initStatics();
        CRes.init();
        GameCanvas.initStatics();
        Usa_Server.initStatics();
        IndoServer.initStatics();
        LogoScreen.initStatics();
        LoginScreen.initStatics();
        SelectCharScreen.initStatics();
        BackGround.initStatics();
        MainTabNew.initStatics();
        TabShopNew.initStatics();
        TabScreenNew.initStatics();
        Menu2.initStatics();
        MsgDialog.initStatics();
        TField.initStatics();
        PaintInfoGameScreen.initStatics();
        LoadMap.initStatics();
        LoadMapScreen.initStatics();
        ItemMap.initStatics();
        MiniMap.initStatics();
        ThacNuoc.initStatics();
        AmbientMapEffects.initStatics();
        WorldMapScreen.initStatics();
        GameScreen.initStatics();
        MsgChat.initStatics();
        ChatTextField.initStatics();
        EventScreen.initStatics();
        List_Server.initStatics();
        AutoConfigDialog.initStatics();
        MailboxDialog.initStatics();

        Session_ME.initStatics();
        GlobalService.initStatics();
        HttpRequester.initStatics();
        GlobalLogicHandler.initStatics();
        GlobalMessageHandler.initStatics();

        mGraphics.initStatics();
        FontSys.initStatics();
        mSound.initStatics();
        Image.initStatics();
        FrameImage.initStatics();
        ObjectData.initStatics();
        ImageEffect.SetRemoveAll();
        ImageEffectAuto.SetRemoveAll();
        GameData.initStatics();
        DataSkillEff.ALL_DATA_EFFECT.clear();
        EffectAuto.ALL_DATA_EFF_AUTO.clear();
        BodyParts.initStatics();
        HandWeapons.initStatics();
        MainImageDataPartChar.initStatics();
        SaveImageRMS.initStatics();
        EffectSkill.initStatics();
        ListSkill.initStatics();
        MainObject.initStatics();
        MainMonster.initCatalogue();
        Pet.initKinds();
        Player.init0();
        Monster_Skill.initStatics();
        Item.initStatics();
        MainTemplateItem.initStatics();
        MainQuest.initStatics();
        TabQuest.initNames();
        TabRebuildItem.initUpgrades();
        MountTemplate.initStatics();
    }
}
