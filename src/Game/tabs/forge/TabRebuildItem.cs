namespace Vardeen.Tabs.Forge;

/// <summary>Upgrades of items, as a tab. Not drawn yet.</summary>
public class TabRebuildItem : MainTabNew
{
    /// <summary>End effects that play over the item cells.</summary>
    public static readonly mVector<MainEffect> vecEffRe = new("TabRebuildItem vecEffRe");

    /// <summary>The materials of upgrades: ids, names, and how many lie in the bag.</summary>
    public static short[] idMaterial = [];
    public static string?[] mNameMaterial = [];
    public static short[] numMaterialInven = [];

    /// <summary>What an upgrade costs, by the tier of the item.</summary>
    public static DataRebuildItem[] dataRebuild = [];

    /// <summary>Not 0 while an upgrade plays.</summary>
    public static sbyte isBeginEff;
    public static bool resetItemReplace;
    public static Item? itemFree, itemPlus, itemWing;

    public static void initUpgrades()
    {
        vecEffRe.removeAllElements();
        idMaterial = numMaterialInven = [];
        mNameMaterial = [];
        dataRebuild = [];
        isBeginEff = 0;
        resetItemReplace = false;
        itemFree = itemPlus = itemWing = null;
    }

    public static void addEffectEnd_ReBuild_ss(int type, int x, int y) => vecEffRe.addElement(new EffectEnd(type, x, y));
}
