namespace Vardeen.Items;

public partial class TabRebuildItem : MainTabNew
{
    public static sbyte isBeginEff;
    public static bool resetItemReplace;
    public static Item? itemFree, itemPlus, itemWing;
}
