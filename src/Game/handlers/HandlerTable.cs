/*
 * Binds command ids to the methods that read their messages. GlobalMessageHandler calls register
 * from its constructor, and from then on onMessage finds the handler by the id alone. Each line
 * only stores a delegate; nothing is read until a message comes. A second line for the same id
 * would silently replace the first, as the table has one place per id.
 */
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.Handlers;

/// <summary>Which handler answers which command. Every handler of this folder has its line here, in order of its id.</summary>
internal static class HandlerTable
{
    /// <summary>
    /// Runs while the handler's only instance is being built, so nothing here may go through
    /// GlobalMessageHandler.gI().
    /// </summary>
    public static void register(GlobalMessageHandler to)
    {
        // These handlers are static methods, so they can be bound directly, without a lambda.
        to.register(AUTO_PERMISSIONS, AccountMessages.readAutoPermissions);
        to.register(GIFTCODE_CATALOG, AccountMessages.readGiftcodeCatalog);
        to.register(SKILL_COOLDOWN, AccountMessages.readSkillCooldown);
        to.register(HENSHIN, AccountMessages.readHenshin);
        to.register(MAILBOX, AccountMessages.readMailbox);
        // The lambda looks up GameCanvas.readMessenge anew for each message. A method group would
        // bind the object that is there at registration, and fail if there were none yet.
        to.register(TOPUP_MILESTONE, m => GameCanvas.readMessenge.topupMilestones(m));
        // The id's name doesn't fit its use: the message is read as a change of class.
        to.register(GET_NAP_STORE_APPLE, AccountMessages.readClassChange);
        to.register(FILL_REC_UPDATE_TIME, m => GameCanvas.readMessenge.onFillRec_Time(m));
        to.register(GET_MATERITAL_TEMPLATE, m => GameCanvas.readMessenge.Material_Template(m));
        to.register(UPDATE_INFO_CLAN_HOLD, m => GameCanvas.readMessenge.infoclanChiemthanh(m));
        to.register(INFO_MI_NUONG, m => GameCanvas.readMessenge.MiNuongInfo(m));
        to.register(MUA_BAN, m => GameCanvas.readMessenge.StoreInfo(m));
        // Not to be mixed up with THACH_DAU further down: this one goes to ThachDau, that one to
        // Thach_Dau, and they are two methods.
        to.register(COMPETITION, m => GameCanvas.readMessenge.ThachDau(m));
        to.register(LAST_LOGIN, m => GameCanvas.readMessenge.lastlogout(m));
        to.register(USE_MOUNT, m => GameCanvas.readMessenge.useMount(m));
        to.register(SERVER_ADD_NPC, m => GameCanvas.readMessenge.npcServer(m));
        to.register(STATUS_ARENA, m => GameCanvas.readMessenge.UpdateInfoArena(m));
        // Shares its handler with REMOVE_ACTOR, so a change to remove_Actor touches both commands.
        to.register(REMOVE_ACTOR_2, m => GameCanvas.readMessenge.remove_Actor(m));
        // UPDATE_DATA and CHECK_UPDATE_DATA have handlers of their own. Since all handlers have
        // the same signature, swapping two lines would still compile.
        to.register(UPDATE_DATA, m => GameCanvas.readMessenge.UpdateDataAndroid(m));
        to.register(CHECK_UPDATE_DATA, m => GameCanvas.readMessenge.SoSanhDataAndroid(m));
        to.register(NAP_TIEN, m => GameCanvas.readMessenge.nap_tien(m));
        to.register(LOAD_IMAGE_DATA_PART_CHAR, m => GameCanvas.readMessenge.loadImageDataCharPart(m));
        to.register(LOAD_IMAGE, m => GameCanvas.readMessenge.loadImage(m));
        to.register(NPC_BIG, m => GameCanvas.readMessenge.npcBig(m));
        to.register(NEW_NPC_INFO, m => GameCanvas.readMessenge.newNPCInfo(m));
        to.register(DIALOG_SERVER, m => GameCanvas.readMessenge.Dialog_server(m));
        to.register(DIALOG_MORE_OPTION_SERVER, m => GameCanvas.readMessenge.Dialog_More_server(m));
        to.register(DYNAMIC_MENU, m => GameCanvas.readMessenge.Dynamic_Menu(m));
        // Success and failure of a login come as two commands, not as a flag in one.
        to.register(LOGIN, m => GameCanvas.readMessenge.Login_Ok(m));
        to.register(LOGIN_FAIL, m => GameCanvas.readMessenge.Login_Fail(m));
        to.register(MAIN_CHAR_INFO, m => GameCanvas.readMessenge.mainCharInfo(m));
        to.register(OBJECT_MOVE, m => GameCanvas.readMessenge.objectMove(m));
        to.register(CHAR_INFO, m => GameCanvas.readMessenge.charInfo(m));
        to.register(FIRE_PK, m => GameCanvas.readMessenge.firePK(m));
        to.register(MONSTER_INFO, m => GameCanvas.readMessenge.monsterInfo(m));
        to.register(PLAYER_EXIT, m => GameCanvas.readMessenge.playerExit(m));
        // FIRE_MONSTER and MONSTER_FIRE differ only in word order, but have separate handlers.
        // Check the pairing when moving these lines.
        to.register(FIRE_MONSTER, m => GameCanvas.readMessenge.fireMonster(m));
        to.register(MONSTER_FIRE, m => GameCanvas.readMessenge.monsterFire(m));
        to.register(CHANGE_MAP, m => GameCanvas.readMessenge.changeMap(m));
        to.register(LIST_CHAR, m => GameCanvas.readMessenge.listChar(m));
        to.register(CHAR_WEARING, m => GameCanvas.readMessenge.charWearing(m));
        to.register(CHAR_INVENTORY, m => GameCanvas.readMessenge.charInventory(m));
        to.register(DIE_MONSTER, m => GameCanvas.readMessenge.dieMonster(m));
        to.register(ITEM_DROP, m => GameCanvas.readMessenge.ItemDrop(m));
        to.register(GET_ITEM_MAP, m => GameCanvas.readMessenge.GetItemMap(m));
        to.register(ITEM_MORE_INFO, m => GameCanvas.readMessenge.Item_More_Info(m));
        to.register(NPC_INFO, m => GameCanvas.readMessenge.npcInfo(m));
        // ITEM_TEMPLATE and GET_ITEM_TEM sound alike but are read by different methods.
        to.register(ITEM_TEMPLATE, m => GameCanvas.readMessenge.itemTemplate(m));
        to.register(CATALORY_MONSTER, m => GameCanvas.readMessenge.catalogyMonster(m));
        to.register(CHAT_POPUP, m => GameCanvas.readMessenge.chatPopup(m));
        to.register(GET_ITEM_TEM, m => GameCanvas.readMessenge.get_Item_Tem(m));
        to.register(LIST_SKILL, m => GameCanvas.readMessenge.Skill_List(m));
        to.register(SET_EXP, m => GameCanvas.readMessenge.Set_XP(m));
        // Here, too, the id says little: the handler is the one for account data, not for a way
        // home.
        to.register(GO_HOME, m => GameCanvas.readMessenge.writeUserAccountInfoToRMS(m));
        to.register(USE_POTION, m => GameCanvas.readMessenge.use_Potion(m));
        to.register(LEVEL_UP, m => GameCanvas.readMessenge.Level_Up(m));
        to.register(CHAT_TAB, m => GameCanvas.readMessenge.chatTab(m));
        to.register(FRIEND, m => GameCanvas.readMessenge.Friend(m));
        to.register(BUY_SELL, m => GameCanvas.readMessenge.Buy_Sell(m));
        // INFO_FROM_SERVER and INFO_EASY_SERVER are separate commands with separate readers.
        to.register(INFO_FROM_SERVER, m => GameCanvas.readMessenge.InfoServer_Download(m));
        to.register(REGISTER, m => GameCanvas.readMessenge.Register(m));
        to.register(DIE_PLAYER, m => GameCanvas.readMessenge.diePlayer(m));
        // PK, FIRE_PK and LIST_PLAYER_PK are three commands, each with its own reader.
        to.register(PK, m => GameCanvas.readMessenge.pk(m));
        to.register(UPDATE_PET_CONTAINER, m => GameCanvas.readMessenge.UpdatePetContainer(m));
        to.register(PARTY, m => GameCanvas.readMessenge.Party(m));
        to.register(CHANGE_AREA, m => GameCanvas.readMessenge.changeArea(m));
        to.register(QUEST, m => GameCanvas.readMessenge.onReceiveInfoQuest(m));
        to.register(INFO_EASY_SERVER, m => GameCanvas.readMessenge.InfoEasyFromServer(m));
        to.register(UPDATE_STATUS_AREA, m => GameCanvas.readMessenge.update_Status_Area(m));
        to.register(SAVE_RMS, m => GameCanvas.readMessenge.Save_RMS_Server(m));
        to.register(LIST_PLAYER_PK, m => GameCanvas.readMessenge.List_Pk(m));
        to.register(PLAYER_SUCKHOE, m => GameCanvas.readMessenge.suckhoe(m));
        to.register(CHAT_NPC, m => GameCanvas.readMessenge.chat_npc(m));
        to.register(NAME_SERVER, m => GameCanvas.readMessenge.name_server(m));
        to.register(X2_XP, m => GameCanvas.readMessenge.x2_Xp(m));
        to.register(DELETE_RMS, m => GameCanvas.readMessenge.delete_rms(m));
        to.register(HELP_FROM_SERVER, m => GameCanvas.readMessenge.Help_From_Server(m));
        to.register(UPDATE_CHAR_CHEST, m => GameCanvas.readMessenge.CharChest(m));
        to.register(THACH_DAU, m => GameCanvas.readMessenge.Thach_Dau(m));
        to.register(CLAN, m => GameCanvas.readMessenge.Clan(m));
        to.register(UPDATE_HP_NPC, m => GameCanvas.readMessenge.updateHpNPC(m));
        to.register(OPEN_BOX, m => GameCanvas.readMessenge.Open_Box(m));
        to.register(PET_ATTACK, m => GameCanvas.readMessenge.petAttack(m));
        to.register(MONSTER_DETONATE, m => GameCanvas.readMessenge.monsterDetonate(m));
        to.register(MONSTER_SKILL_INFO, m => GameCanvas.readMessenge.monsterSkillInfo(m));
        // The second id for remove_Actor; REMOVE_ACTOR_2 above leads to the same method.
        to.register(REMOVE_ACTOR, m => GameCanvas.readMessenge.remove_Actor(m));
        // The whole message is one signed byte, so it is stored right here. It holds until the
        // next such message or until GlobalLogicHandler.initStatics sets it back to 0.
        to.register(ADMIN_LEVEL, m => GlobalLogicHandler.ac_admin = m.reader().readByte());
        // A single long, stored as it comes.
        to.register(AUTO_EXPIRE, m => Player.autoExpire = m.reader().readLong());
    }
}
