/*
 * Three works that share the recipe held in vecGem, numofGem and numColor, matched by index. They
 * differ in what confirm sends: CraftMode names the first material, MedalMode only its code, and
 * MedalUpgradeMode the medal itself, once it has been found in the bag.
 */
namespace Vardeen.Tabs.Forge;

/// <summary>Makes something of the materials that the server names.</summary>
internal class CraftMode : PlacingMode
{
    private const int Craft = 2;

    public override string caption => T.hoprac;

    public override void confirm()
    {
        if (TabRebuildItem.vecGem.elementAt(0) is not { } first)
        {
            GameCanvas.start_Ok_Dialog(T.bonguyenlieu);
            return;
        }

        TabRebuildItem.order(() => GlobalService.gI().Hop_rac(Craft, first.Id, first.ItemCatagory));
    }

    /// <summary>Lists the materials, with how many of how many the bag has.</summary>
    protected static void describeRecipe(ForgePanel panel)
    {
        if (TabRebuildItem.vecGem.size() == 0)
        {
            return;
        }

        panel.add(T.nguyenlieu, mFont.tahoma_7b_white);
        // vecGem can grow past the two arrays read below, which hold five entries each; of seven
        // materials only the first five are listed.
        for (var i = 0; i < Math.Min(TabRebuildItem.vecGem.size(), TabRebuildItem.Gems); i++)
        {
            // A material without a name is looked up, and requested if missing. Its line is left
            // out until a later describe finds the name.
            if (shown(TabRebuildItem.vecGem.elementAt(i)) is { itemName: { } name } material)
            {
                panel.add(name, MainTabNew.setTextColorName(material.colorNameItem), 4);
                panel.add(T.soluong + TabRebuildItem.numofGem[i], TabRebuildItem.numColor[i] == 0 ? mFont.tahoma_7_red : mFont.tahoma_7_green, 4);
            }
        }
    }
}

/// <summary>Makes a medal, which tells of itself while it is new. The recipe comes with the window, and anew after each medal.</summary>
internal sealed class MedalMode : CraftMode
{
    private const int MakeMedal = 3;

    public override void confirm() => TabRebuildItem.order(static () => GlobalService.gI().Hop_rac(MakeMedal));

    public override void describe(ForgePanel panel)
    {
        var medal = TabRebuildItem.itemRe;
        // The medal describes itself while a result is being shown or no recipe is there.
        // Otherwise the panel lists the recipe under the medal's name.
        if (medal != null && (TabRebuildItem.isBeginEff != 0 || TabRebuildItem.vecGem.size() == 0))
        {
            panel.item = medal;
            return;
        }

        panel.head(medal?.itemName ?? T.hoprac, medal?.colorNameItem ?? MainTabNew.COLOR_WHITE);
        describeRecipe(panel);
    }
}

/// <summary>Makes a medal better.</summary>
internal sealed class MedalUpgradeMode : CraftMode
{
    private const int Upgrade = 4;

    public override void confirm()
    {
        if (TabRebuildItem.itemRe is { } medal)
        {
            // This overload looks for the medal in the bag first; if it is gone, the cells are
            // emptied and nothing is sent.
            order(medal, () => GlobalService.gI().Hop_rac(Upgrade, medal.Id, medal.ItemCatagory));
        }
        else
        {
            base.confirm();
        }
    }

    public override Item? upgradedAt(int slot) => slot == centre ? TabRebuildItem.itemRe : null;

    public override void describe(ForgePanel panel)
    {
        if (TabRebuildItem.itemRe != null)
        {
            base.describe(panel);
            describeRecipe(panel);
        }
    }
}
