/*
 * Keeps the rebuild tab's effects, flags and three items in static fields, so they are shared and
 * outlive any one tab.
 */
namespace Vardeen.Items;

public partial class TabRebuildItem : MainTabNew
{
    /// <summary>End effects that play over the item cells.</summary>
    public static mVector<MainEffect> vecEffRe = new("TabRebuildItem vecEffRe");

    public static void addEffectEnd_ReBuild_ss(int type, int x, int y)
    {
    }

    public static sbyte isBeginEff;
    public static bool resetItemReplace;
    public static Item? itemFree, itemPlus, itemWing;
}
