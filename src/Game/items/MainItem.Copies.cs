namespace Vardeen.Items;

// Copies for the stall and for previews of an upgrade, and the potions of the quick slots.
public partial class MainItem
{
    private const int HpSlot = 4, MpSlot = 3;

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

    /// <summary>Puts a potion from the bag on its quick slot, if that is free: the weakest, or the strongest.</summary>
    public static void setAddHotKey(int typePo, bool isStop)
    {
        var slot = typePo switch
        {
            HP => Player.mhotkey[Player.levelTab][HpSlot],
            MP => Player.mhotkey[Player.levelTab][MpSlot],
            _ => null,
        };
        if (slot is not { type: HotKey.NULL })
        {
            return;
        }

        for (var i = 0; i < VecInvetoryPlayer.size(); i++)
        {
            if (VecInvetoryPlayer.elementAt(i) is { ItemCatagory: MainObject.CAT_POTION } potion && potion.typePotion == typePo
                && (slot.type == HotKey.NULL || (isStop ? potion.Id > slot.id : potion.Id < slot.id)))
            {
                slot.setHotKey(potion.Id, HotKey.POTION, (sbyte)typePo);
            }
        }
    }
}
