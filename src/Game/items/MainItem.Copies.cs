namespace Vardeen.Items;

// Copies for the stall and for previews of an upgrade.
public partial class MainItem
{
    /// <summary>The same item before its description; both have the same attributes.</summary>
    public MainItem clone() => new()
    {
        itemNameExcludeLv = itemNameExcludeLv,
        itemName = itemName,
        imageId = imageId,
        Id = Id,
        tier = tier,
        classcharItem = classcharItem,
        colorNameItem = colorNameItem,
        ItemCatagory = ItemCatagory,
        mInfo = mInfo,
        IdTem = IdTem,
        priceItem = priceItem,
        type_Only_Item = type_Only_Item,
        LvItem = LvItem,
        canSell = canSell,
        canTrade = canTrade,
        timeUse = timeUse,
        isLock = isLock,
        timeDem = timeDem,
        numPotion = numPotion,
        priceType = priceType,
        IndexSort = IndexSort,
    };

    /// <summary>A stack of the same potion.</summary>
    public MainItem clonePotion() =>
        new(Id, imageId, itemName ?? "", content, numPotion, ItemCatagory, priceItem, typePotion, priceType, canSell, canTrade);

    /// <summary>A stack of the same material, still empty.</summary>
    public MainItem cloneNguyenLieu() =>
        MainItem_Material(Id, itemName ?? "", imageId, ItemCatagory, priceItem, priceType, content, value, typeMaterial, 0, canSell, canTrade);

    public static void setAddHotKey(int typePo, bool isStop) => SlotSetup.addPotion(typePo, isStrongest: isStop);
}
