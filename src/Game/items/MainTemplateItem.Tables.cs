namespace Vardeen.Items;

// The templates by id, and which equipment goes where.
public sealed partial class MainTemplateItem
{
    private const int AskAgain = 200;

    private static readonly int[] usualEquipTypes = [-1, 0, 3, 4, 5, 12, 2, 1, 6, 4, 7, .. Enumerable.Repeat(-2, 14)];
    private static readonly int[] usualEquipSlots = [1, 7, 6, 2, -1, 4, 8, 10, 0, 0, 0, 0, 5];

    public static readonly mHashTable<int, MainTemplateItem> hashItemTem = new(), hashPotionTem = new();
    public static readonly mHashTable<int, MainItem> hashMaterialTem = new();

    /// <summary>The type that each slot takes: -1 the weapon of the player's class, -2 none.</summary>
    public static int[] mItem_Equip_Tem = usualEquipTypes;

    /// <summary>The slot of each type: -1 either of the rings, -2 none.</summary>
    public static int[] mItem_Rotate_Tem_Equip = ClassDefinitions.NormalizeEquipmentSlots(usualEquipSlots);

    /// <summary>False while the bag or the chest is being filled anew.</summary>
    public static bool isload = true;

    public static void initStatics()
    {
        hashItemTem.clear();
        hashPotionTem.clear();
        hashMaterialTem.clear();
        setEquipTypes([]);
        setEquipSlots([]);
        isload = true;
    }

    /// <summary>Takes the server's table; the usual one when it has none.</summary>
    public static void setEquipTypes(sbyte[] types) => mItem_Equip_Tem = types.Length > 0 ? [.. types.Select(static type => (int)type)] : usualEquipTypes;

    /// <inheritdoc cref="setEquipTypes"/>
    public static void setEquipSlots(sbyte[] slots) => mItem_Rotate_Tem_Equip = ClassDefinitions.NormalizeEquipmentSlots(
        slots.Length > 0 ? [.. slots.Select(static slot => (int)slot)] : usualEquipSlots);

    /// <summary>The template of a piece of equipment. One that is missing is asked for, and has no name until it comes.</summary>
    public static MainTemplateItem getItemTem(short id)
    {
        if (hashItemTem.get(id) is not { } template)
        {
            template = new MainTemplateItem();
            hashItemTem.put(id, template);
            GlobalService.gI().getItemTem(id);
        }

        if (template.name == null && ++template.timenull == AskAgain)
        {
            template.timenull = 0;
            GlobalService.gI().getItemTem(id);
        }

        return template;
    }

    public static MainTemplateItem? getPotionTem(short id) => hashPotionTem.get(id);

    /// <summary>Takes all items of a kind out of a list.</summary>
    public static void removeUpdateItemVec(int type, mVector<Item> list) => list.removeWhere(item => item.ItemCatagory == type);

    public static void removeUpdateItemInventory(int type) => removeUpdateItemVec(type, Item.VecInvetoryPlayer);

    public static void removeUpdateItemChest(int type) => removeUpdateItemVec(type, Item.VecChestPlayer);
}
