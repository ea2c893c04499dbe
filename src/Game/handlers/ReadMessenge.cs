namespace Vardeen.Handlers;

/// <summary>
/// Applies what the server says: an operation for each message, in a file for each topic. One that fails is logged by
/// the session; what it has applied until then stays.
/// </summary>
public partial class ReadMessenge : AvMain
{
    /// <summary>What a message about the bag or the chest does to the list there.</summary>
    public const sbyte UPDATE_ALL = 0, ADD_REPLACE = 1, DELETE = 2, UPDATE_SIZECHEST = 3;

    // Kinds of shop, which are also kinds of tab.
    public const sbyte SHOP_POTION = 0, SHOP_ITEM = 1, SHOP_HAIR = 2, CHEST = 3, SHOP_MATERIAL = 4, REBUILD = 5, SHOP_ICONCLAN_FREE = 6;
    public const sbyte SHOP_ICONCLAN_VIP = 7, SHOP_POTION_CLAN = 8, REPLACE = 9, WING = 10, PET_KEEPER = 11, TAB_HOP_NGUYEN_LIEU = 12;
    public const sbyte SHOP_VANTIEU = 13, SHOP_KHAM_NGOC = 14, SHOP_GHEP_NGOC = 15, SHOP_DUC_LO = 16, SHOP_OTHER_PLAYER = 17;
    public const sbyte SHOP_ANY_NGUYEN_LIEU = 18, SHOP_HOP_AN = 19, SHOP_NANG_CAP_MEDAL = 20, SHOP_ITEM_EVENT = 100;

    /// <summary>The server's last dialog, which the player's answer names.</summary>
    public short idDialog;
    public sbyte typeDialog;
}
