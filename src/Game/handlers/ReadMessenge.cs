/*
 * Routes each server message to the static method of the same name in the class for its topic.
 * Control passes straight through: an operation doesn't look into the message, so the topic method
 * finds the reader as the caller left it, does the work, and lets whatever it throws go back to
 * the caller. The object itself holds just idDialog and typeDialog, beside constants for list
 * actions and kinds of shop. A new message needs its method in a topic class and a forwarding line
 * here.
 */
namespace Vardeen.Handlers;

/// <summary>
/// Applies what the server says: an operation for each message, whose work stands in a class for each topic. One that
/// fails is logged by the session; what it has applied until then stays.
/// </summary>
public class ReadMessenge : AvMain
{
    /// <summary>What a message about the bag or the chest does to the list there.</summary>
    public const sbyte UPDATE_ALL = 0, ADD_REPLACE = 1, DELETE = 2, UPDATE_SIZECHEST = 3;

    // Kinds of shop, which are also kinds of tab.
    public const sbyte SHOP_POTION = 0, SHOP_ITEM = 1, SHOP_HAIR = 2, CHEST = 3, SHOP_MATERIAL = 4, REBUILD = 5, SHOP_ICONCLAN_FREE = 6;
    /// <summary>
    /// These numbers overlap with the list actions above: 3 is CHEST here and UPDATE_SIZECHEST
    /// there, 1 is SHOP_ITEM here and ADD_REPLACE there. Both sets are sbyte, so the compiler
    /// doesn't notice when one is used for the other.
    /// </summary>
    public const sbyte SHOP_ICONCLAN_VIP = 7, SHOP_POTION_CLAN = 8, REPLACE = 9, WING = 10, PET_KEEPER = 11, TAB_HOP_NGUYEN_LIEU = 12;
    public const sbyte SHOP_VANTIEU = 13, SHOP_KHAM_NGOC = 14, SHOP_GHEP_NGOC = 15, SHOP_DUC_LO = 16, SHOP_OTHER_PLAYER = 17;
    /// <summary>
    /// The kinds run from 0 to 20 without a gap, and SHOP_ITEM_EVENT stands apart at 100. A range
    /// check or a table that ends at 20 therefore misses it. A new kind needs a free value of at
    /// most 127, the limit of sbyte.
    /// </summary>
    public const sbyte SHOP_ANY_NGUYEN_LIEU = 18, SHOP_HOP_AN = 19, SHOP_NANG_CAP_MEDAL = 20, SHOP_ITEM_EVENT = 100;

    /// <summary>The server's last dialog, which the player's answer names.</summary>
    public short idDialog;
    /// <summary>
    /// Goes with idDialog. Both belong to the instance, unlike the constants, so the code that
    /// stores them and the code that reads them for an answer must hold the same ReadMessenge.
    /// </summary>
    public sbyte typeDialog;

    /// <summary>
    /// The message is handed over unread. A read here would take bytes that the topic method
    /// expects, and shift what it reads after them.
    /// </summary>
    public void Save_RMS_Server(Message message) => AccountMessages.Save_RMS_Server(message);

    public void charInventory(Message message) => BagMessages.charInventory(message);
    public void CharChest(Message message) => BagMessages.CharChest(message);
    /// <summary>
    /// The pet's container is dealt with beside the bag, while petAttack goes to the fights; pets
    /// have no topic class of their own here.
    /// </summary>
    public void UpdatePetContainer(Message message) => BagMessages.UpdatePetContainer(message);
    public void Item_More_Info(Message message) => BagMessages.Item_More_Info(message);
    public void Open_Box(Message message) => BagMessages.Open_Box(message);
    public void use_Potion(Message message) => BagMessages.use_Potion(message);

    public void catalogyMonster(Message message) => CatalogueMessages.catalogyMonster(message);
    public void monsterSkillInfo(Message message) => CatalogueMessages.monsterSkillInfo(message);

    public void mainCharInfo(Message message) => CharacterMessages.mainCharInfo(message);

    public void Clan(Message message) => ClanMessages.Clan(message);

    public void UpdateInfoArena(Message message) => ContestMessages.UpdateInfoArena(message);
    /// <summary>
    /// Not to be confused with Thach_Dau further down, which goes to SocialMessages. The names
    /// differ by an underscore and the signatures are equal, so calling the wrong one compiles and
    /// hands the message to the wrong reader.
    /// </summary>
    public void ThachDau(Message message) => ContestMessages.ThachDau(message);
    public void updateMarkKiller(Message message) => ContestMessages.updateMarkKiller(message);
    public void useItemArena(Message message) => ContestMessages.useItemArena(message);
    public void infoclanChiemthanh(Message message) => ContestMessages.infoclanChiemthanh(message);

    /// <summary>
    /// loadImage and loadImageDataCharPart go to DownloadMessages, but loadImageDataAutoEff, for
    /// all its likeness in name, goes to ServedEffectMessages.
    /// </summary>
    public void loadImage(Message message) => DownloadMessages.loadImage(message);
    public void loadImageDataCharPart(Message message) => DownloadMessages.loadImageDataCharPart(message);
    public void UpdateDataAndroid(Message message) => DownloadMessages.UpdateDataAndroid(message);
    public void SoSanhDataAndroid(Message message) => DownloadMessages.SoSanhDataAndroid(message);
    public void delete_rms(Message message) => DownloadMessages.delete_rms(message);

    public void ItemDrop(Message message) => DropMessages.ItemDrop(message);
    public void GetItemMap(Message message) => DropMessages.GetItemMap(message);

    public void Buff(Message message) => EffectMessages.Buff(message);
    public void eff_plus_time(Message message) => EffectMessages.eff_plus_time(message);
    public void Num_Eff(Message message) => EffectMessages.Num_Eff(message);
    public void EffFormServer(Message message) => EffectMessages.EffFormServer(message);
    public void EffWeather(Message message) => EffectMessages.EffWeather(message);

    /// <summary>
    /// fireMonster and monsterFire are separate operations with the same signature; swapped by
    /// mistake they still compile, and each message is then read by the other's method.
    /// </summary>
    public void fireMonster(Message message) => FightMessages.fireMonster(message);
    public void firePK(Message message) => FightMessages.firePK(message);
    public void monsterFire(Message message) => FightMessages.monsterFire(message);
    public void dieMonster(Message message) => FightMessages.dieMonster(message);
    public void diePlayer(Message message) => FightMessages.diePlayer(message);
    public void pk(Message message) => FightMessages.pk(message);
    public void List_Pk(Message message) => FightMessages.List_Pk(message);
    public void petAttack(Message message) => FightMessages.petAttack(message);
    public void monsterDetonate(Message message) => FightMessages.monsterDetonate(message);

    public void Rebuild_Item(Message message) => ForgeMessages.Rebuild_Item(message);
    public void ReplacePlusItem(Message message) => ForgeMessages.ReplacePlusItem(message);
    public void Rebuild_Wing(Message message) => ForgeMessages.Rebuild_Wing(message);
    public void khamNgoc(Message message) => ForgeMessages.khamNgoc(message);
    public void onHopRac(Message message) => ForgeMessages.onHopRac(message);

    public void List_Serverz(Message message) => ListMessages.List_Serverz(message);
    public void other_player_info(Message message) => ListMessages.other_player_info(message);

    public void Login_Ok(Message message) => LoginMessages.Login_Ok(message);
    public void Login_Fail(Message message) => LoginMessages.Login_Fail(message);
    public void listChar(Message message) => LoginMessages.listChar(message);
    public void lastlogout(Message message) => LoginMessages.lastlogout(message);
    public void Register(Message message) => LoginMessages.Register(message);
    public void writeUserAccountInfoToRMS(Message message) => LoginMessages.writeUserAccountInfoToRMS(message);

    public void receiveLotteryReward(Message message) => LuckyDrawMessages.receiveLotteryReward(message);

    public void changeMap(Message message) => MapMessages.changeMap(message);
    public void changeArea(Message message) => MapMessages.changeArea(message);
    public void update_Status_Area(Message message) => MapMessages.update_Status_Area(message);
    public void useShip(Message message) => MapMessages.useShip(message);

    public void monsterInfo(Message message) => MonsterMessages.monsterInfo(message);

    public void objectMove(Message message) => MovementMessages.objectMove(message);
    public void remove_Actor(Message message) => MovementMessages.remove_Actor(message);
    /// <summary>
    /// Stands with the movements, next to remove_Actor, and not with PeopleMessages.
    /// </summary>
    public void playerExit(Message message) => MovementMessages.playerExit(message);

    /// <summary>
    /// Name, level, health and place come this way; clothes come separately through charWearing.
    /// </summary>
    public void charInfo(Message message) => PeopleMessages.charInfo(message);
    public void MiNuongInfo(Message message) => PeopleMessages.MiNuongInfo(message);

    public void Set_XP(Message message) => ProgressMessages.Set_XP(message);
    public void Level_Up(Message message) => ProgressMessages.Level_Up(message);
    public void x2_Xp(Message message) => ProgressMessages.x2_Xp(message);
    public void suckhoe(Message message) => ProgressMessages.suckhoe(message);
    public void useMount(Message message) => ProgressMessages.useMount(message);
    public void upgradeConfigInfo(Message message) => ProgressMessages.upgradeConfigInfo(message);

    public void onReceiveInfoQuest(Message message) => QuestMessages.onReceiveInfoQuest(message);

    /// <summary>
    /// The first byte picks the work, which goes well beyond tints: drops, combos, an attack by the
    /// player and effects on the map. A value without a case there does nothing.
    /// </summary>
    public void onFillRec_Time(Message message) => ScreenMessages.onFillRec_Time(message);

    /// <summary>
    /// The first byte tells whether effects start or end, and where: 0, 1, 2 and 4 show them, 3,
    /// 100 and 101 end them. Other values are passed over.
    /// </summary>
    public void loadImageDataAutoEff(Message message) => ServedEffectMessages.loadImageDataAutoEff(message);

    /// <summary>
    /// npcInfo goes to ShopMessages, whereas newNPCInfo, close to it in name, goes to
    /// VillagerMessages and chat_npc to SocialMessages.
    /// </summary>
    public void npcInfo(Message message) => ShopMessages.npcInfo(message);
    public void StoreInfo(Message message) => ShopMessages.StoreInfo(message);
    public void BlackMarket(Message message) => ShopMessages.BlackMarket(message);

    public void Skill_List(Message message) => SkillMessages.Skill_List(message);

    public void chatPopup(Message message) => SocialMessages.chatPopup(message);
    public void chatTab(Message message) => SocialMessages.chatTab(message);
    public void chat_npc(Message message) => SocialMessages.chat_npc(message);
    public void Friend(Message message) => SocialMessages.Friend(message);
    public void Party(Message message) => SocialMessages.Party(message);
    public void Thach_Dau(Message message) => SocialMessages.Thach_Dau(message);

    public void itemTemplate(Message message) => TemplateMessages.itemTemplate(message);
    public void get_Item_Tem(Message message) => TemplateMessages.get_Item_Tem(message);
    public void Material_Template(Message message) => TemplateMessages.Material_Template(message);
    public void name_server(Message message) => TemplateMessages.name_server(message);

    public void Dynamic_Menu(Message message) => TalkMessages.Dynamic_Menu(message);
    public void Dialog_server(Message message) => TalkMessages.Dialog_server(message);
    public void Dialog_More_server(Message message) => TalkMessages.Dialog_More_server(message);
    public void Help_From_Server(Message message) => TalkMessages.Help_From_Server(message);
    public void InfoEasyFromServer(Message message) => TalkMessages.InfoEasyFromServer(message);
    public void InfoServer_Download(Message message) => TalkMessages.InfoServer_Download(message);
    public void nap_tien(Message message) => TalkMessages.nap_tien(message);

    public void topupMilestones(Message message) => TopUpMessages.topupMilestones(message);

    public void Buy_Sell(Message message) => TradeMessages.Buy_Sell(message);

    public void npcBig(Message message) => VillagerMessages.npcBig(message);
    public void npcServer(Message message) => VillagerMessages.npcServer(message);
    public void newNPCInfo(Message message) => VillagerMessages.newNPCInfo(message);
    public void updateHpNPC(Message message) => VillagerMessages.updateHpNPC(message);

    public void charWearing(Message message) => WearingMessages.charWearing(message);
}
