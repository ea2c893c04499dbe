namespace Vardeen.Tabs.Goods;

/// <summary>How a piece of equipment in the bag differs from the one that the player wears in its place.</summary>
internal static class Comparison
{
    private const int EitherRing = -1;

    /// <summary>A text and its colour for each line of the item; none when there is nothing to compare with.</summary>
    public static (string[] texts, int[] colours) of(Item item)
    {
        if (item.ItemCatagory != MainObject.CAT_ITEM || item.lineInfos.Length == 0
            || !ClassDefinitions.CanUseItem(GameScreen.player.clazz, item.classcharItem)
            || wornFor(item) is not { moreContenGem: var sockets } worn || sockets.size() > 0 || worn.type_Only_Item != item.type_Only_Item)
        {
            return ([], []);
        }

        var texts = new string[item.lineInfos.Length];
        var colours = new int[texts.Length];
        for (var i = 0; i < texts.Length; i++)
        {
            texts[i] = "";
            if (item.lineInfos[i] is { } info && Array.Find(worn.mInfo, other => other.id == info.id) is { } old)
            {
                var gain = info.value - old.value;
                texts[i] = (gain < 0 ? "-" : "+") + Item.getPercent(Item.attribute(info.id).kind, Math.Abs(gain));
                colours[i] = gain < 0 ? MainTabNew.COLOR_RED : MainTabNew.COLOR_GREEN;
            }
        }

        return (texts, colours);
    }

    private static Item? wornFor(Item item)
    {
        var slots = MainTemplateItem.mItem_Rotate_Tem_Equip;
        if ((uint)item.type_Only_Item >= (uint)slots.Length)
        {
            return null;
        }

        if (slots[item.type_Only_Item] is not EitherRing and var slot)
        {
            return Item.VecEquipPlayer.get(slot);
        }

        Item? left = Item.VecEquipPlayer.get(MainTemplateItem.I_NHAN1), right = Item.VecEquipPlayer.get(MainTemplateItem.I_NHAN2);
        return left == null || (right != null && sum(right) <= sum(left)) ? right : left;
    }

    private static long sum(Item item) => item.mInfo.Sum(static info => info.value);
}
