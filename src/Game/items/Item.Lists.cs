namespace Vardeen.Items;

// What the player owns, and the server's tables about items.
public partial class Item
{
    protected const sbyte SortPotion = 0, SortLook = 1, SortMaterial = 2, SortQuest = 3, SortReward = 4, SortEquipment = 10;

    public static readonly mVector<Item> VecInvetoryPlayer = new("Item VecInvetoryPlayer"), VecChestPlayer = new("Item VecChestPlayer");
    public static readonly mVector<Item> VecPetContainer = new("Item VecPetContainer"), VecClanInvetory = new("Item VecClanInvetory");
    public static readonly mVector<Item> VecLotteryReward = new("Item VecLotteryReward");

    /// <summary>All potions of the bag have been told since the player entered the world.</summary>
    public static bool hasPotionList;

    /// <summary>What the player puts into the stall, and at what price, in the same order.</summary>
    public static readonly mVector<Item> VecItemSell = new("Item Sell");
    public static readonly mVector<item_sell> VecItem_Sell_in_store = new("Item Sell in store");

    /// <summary>What the player wears, by equipment slot.</summary>
    public static readonly mHashTable<int, Item> VecEquipPlayer = new();

    // Attributes by id: names, colours and kinds of value.
    public static string[] nameInfoItem = [];
    public static sbyte[] colorInfoItem = [], isPercentInfoItem = [];

    /// <summary>Kinds of value that are no business of the player.</summary>
    public static sbyte[] ATB_Can_Not_Paint = [];

    /// <summary>What stays while it is upgraded.</summary>
    private string? plainName => itemNameExcludeLv ?? itemName;

    public static void initStatics()
    {
        leaveBehind();
        nameInfoItem = [];
        colorInfoItem = isPercentInfoItem = ATB_Can_Not_Paint = [];
    }

    /// <summary>What the last character owned isn't the next one's.</summary>
    public static void leaveBehind()
    {
        foreach (var list in new[] { VecInvetoryPlayer, VecChestPlayer, VecPetContainer, VecClanInvetory, VecLotteryReward, VecItemSell })
        {
            list.removeAllElements();
        }

        hasPotionList = false;
        VecItem_Sell_in_store.removeAllElements();
        VecEquipPlayer.clear();
    }

    public static bool isATB_Can_paint(int kind) => Array.IndexOf(ATB_Can_Not_Paint, (sbyte)kind) < 0;

    /// <summary>An attribute's name, colour and kind of value; one that the server hasn't named is a plain number.</summary>
    public static (string name, sbyte color, sbyte kind) attribute(int id) =>
        (uint)id < (uint)nameInfoItem.Length ? (nameInfoItem[id], colorInfoItem[id], isPercentInfoItem[id]) : ("", (sbyte)0, (sbyte)0);

    public static Item? getItemVec(int category, short id, mVector<Item> list)
    {
        foreach (var item in list)
        {
            if (item.Id == id && item.ItemCatagory == category)
            {
                return item;
            }
        }

        return null;
    }

    /// <summary>What was chosen, as a list has it now; null when it has gone, and another may have taken its number.</summary>
    public static Item? findAgain(Item chosen, mVector<Item> list)
    {
        // Rewards may share their numbers.
        if (list.indexOf(chosen) >= 0)
        {
            return chosen;
        }

        foreach (var item in list)
        {
            if (item.Id == chosen.Id && item.ItemCatagory == chosen.ItemCatagory
                && (item.plainName == chosen.plainName || item.plainName == null || chosen.plainName == null))
            {
                return item;
            }
        }

        return null;
    }

    public static Item? getItemInventory(int category, short id) => getItemVec(category, id, VecInvetoryPlayer);

    /// <summary>A material's template; null when it hasn't been asked for.</summary>
    public static MainItem? getMaterial(int id) => MainTemplateItem.hashMaterialTem.get(id);

    /// <summary>Asks for a material's template, and keeps a nameless one until it comes.</summary>
    public static void put_Material(int id)
    {
        MainTemplateItem.hashMaterialTem.put(id, new MainItem());
        GlobalService.gI().RequestMaterialTemplate(id);
    }
}
