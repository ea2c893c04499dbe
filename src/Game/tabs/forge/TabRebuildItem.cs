namespace Vardeen.Tabs.Forge;

/// <summary>Upgrades of items, as a tab. Not drawn yet; the bag beside it already fills it.</summary>
public class TabRebuildItem : MainTabNew
{
    public const int TYPE_REBUILD = 0, TYPE_REPLACE_PLUS = 1, TYPE_KHAM_NGOC = 3, TYPE_GHEP_NGOC = 4, TYPE_DUC_LO = 5, TYPE_ANY = 6;

    /// <summary>The kind of material that brings luck to an upgrade.</summary>
    public const sbyte TYPE_BUA_MAY_MAN = 11;

    private const int Gems = 5;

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

    /// <summary>What is being upgraded, what a transfer takes from and gives to, and a wing.</summary>
    public static Item? itemRe, itemFree, itemPlus, itemWing;

    /// <summary>The charm that was offered last, and whether one is placed.</summary>
    public static Item? itemDaMayMan;
    public static bool isLucky;

    /// <summary>Gems or materials placed; for each, whether there are enough, and how many of how many.</summary>
    public static readonly mVector<Item> vecGem = new("TabRebuildItem vecGem");
    public static readonly sbyte[] numColor = new sbyte[Gems];
    public static readonly string[] numofGem = ["", "", "", "", ""];

    /// <summary>The item's description is to be taken anew.</summary>
    public static sbyte countSetpaintinfo;

    public readonly int typeRebuild;

    public static void initUpgrades()
    {
        vecEffRe.removeAllElements();
        idMaterial = numMaterialInven = [];
        mNameMaterial = [];
        dataRebuild = [];
        isBeginEff = countSetpaintinfo = 0;
        resetItemReplace = isLucky = false;
        itemDaMayMan = null;
        Array.Clear(numColor);
        Array.Fill(numofGem, "");
        clearPlaced();
    }

    public TabRebuildItem(string name, int type)
    {
        typeTab = REBUILD;
        nameTab = name;
        typeRebuild = type;
    }

    /// <summary>Takes everything out of the upgrades.</summary>
    public static void clearPlaced()
    {
        itemRe = itemFree = itemPlus = itemWing = null;
        vecGem.removeAllElements();
    }

    public static void addGem(Item gem) => vecGem.addElement(gem);

    public static bool isKham(Item gem)
    {
        foreach (var placed in vecGem)
        {
            if (placed.Id == gem.Id)
            {
                return true;
            }
        }

        return false;
    }

    public static void removeKhamNgoc(Item gem)
    {
        for (var i = vecGem.size() - 1; i >= 0; i--)
        {
            if (vecGem.elementAt(i)?.Id == gem.Id)
            {
                vecGem.removeElementAt(i);
            }
        }
    }

    /// <summary>Counts the materials of upgrades in the bag.</summary>
    public static void countMaterials()
    {
        for (var i = 0; i < numMaterialInven.Length; i++)
        {
            numMaterialInven[i] = (short)(Item.getItemInventory(MainObject.CAT_MATERIAL, idMaterial[i])?.numPotion ?? 0);
        }
    }

    public static void addEffectEnd_ReBuild_ss(int type, int x, int y) => vecEffRe.addElement(new EffectEnd(type, x, y));
}
