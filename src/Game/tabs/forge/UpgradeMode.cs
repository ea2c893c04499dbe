/*
 * Asks for, pays for and shows the upgrade of one piece by a tier. The piece, its materials and
 * the charm are static state of TabRebuildItem; the price and the needed amounts come from the row
 * for the tier of the piece shown. confirm offers a command for each currency that has a price,
 * and the chosen one goes through pay, which checks that the piece is still the one asked about
 * before it orders. When the effect is over, refresh renews the pieces and the chance text, and
 * finish looks for another charm if luck is on.
 */
namespace Vardeen.Tabs.Forge;

/// <summary>Raises the tier of a piece of equipment for materials and money. A charm may bring luck.</summary>
internal sealed class UpgradeMode : ForgeMode
{
    private const int Pay = 2, PutIn = 0, Coins = 0, GemsPaid = 1, Materials = 4;

    public override string caption => T.dapdo;

    public override string? invitation => TabRebuildItem.itemRe == null ? T.bovatphamvao : null;

    /// <summary>A result is shown to its end, whatever is put in meanwhile.</summary>
    private static Item? shown => TabRebuildItem.isBeginEff == 0 ? TabRebuildItem.itemRe : TabRebuildItem.itemDone;

    /// <summary>
    /// Follows shown, so the recipe is that of itemDone while the effect runs. It is null when
    /// nothing is shown, and the comparisons with it below are then false.
    /// </summary>
    private static DataRebuildItem? row => shown is { } item ? rowOf(item.tier) : null;

    public override void confirm()
    {
        if (TabRebuildItem.itemRe is not { } item || row is not { } price)
        {
            return;
        }

        var (coins, gems) = ($"{MainItem.getDotNumber(price.priceCoin)} {T.coin}", $"{price.priceGold} {T.gem}");
        // Both commands capture the piece as it is now, so that pay can compare it with whatever
        // lies there when the player answers.
        iCommand byCoins = new(T.coin, () => pay(item, Coins)), byGems = new(T.gem, () => pay(item, GemsPaid));
        switch (price.priceCoin != 0, price.priceGold != 0)
        {
            case (true, true):
                TabRebuildItem.speak($"{T.hoidapxuluong}{coins}{T.hay}{gems}?", byCoins, byGems);
                break;
            case (true, false):
                TabRebuildItem.speak($"{T.dapbangxu}{coins}?", byCoins);
                break;
            case (false, true):
                TabRebuildItem.speak($"{T.dapbangxu}{gems}?", byGems);
                break;
            default:
                // Neither currency has a price, so no command is given and nothing can be ordered
                // from here.
                TabRebuildItem.speak("");
                break;
        }
    }

    public override void paintSlot(mGraphics g, int slot, int x, int y)
    {
        if (shown is not { } item)
        {
            return;
        }

        if (slot == centre)
        {
            item.paintItem(g, x, y, Icon, 1, 0);
        }
        else if (slot < TabRebuildItem.idMaterial.Length && materialOf(TabRebuildItem.idMaterial[slot]) is { } material)
        {
            // The charm slot is drawn only while luck is on, the others only if the recipe needs
            // more than zero of that material. The charm that was put in goes before the general
            // material picture.
            if (slot == Materials ? TabRebuildItem.isLucky : row?.mValue[slot] > 0)
            {
                (slot == Materials ? TabRebuildItem.itemDaMayMan ?? material : material).paintItem_notnum(g, x, y, Icon, 0, 0);
            }
        }
    }

    /// <summary>
    /// Only slots 0 to 3 can be short, and the bound is tested first so that the count is not read
    /// outside its array. With 3 owned and 5 needed the slot is short; without a row it is not.
    /// </summary>
    public override bool isShort(int slot) => slot < Math.Min(Materials, TabRebuildItem.numMaterialInven.Length) && TabRebuildItem.numMaterialInven[slot] < row?.mValue[slot];

    public override Item? upgradedAt(int slot) => slot == centre ? shown : null;

    public override void describe(ForgePanel panel)
    {
        if (shown is not { } item)
        {
            return;
        }

        panel.head(item.itemName, item.colorNameItem);
        if (row is not { } price)
        {
            return;
        }

        panel.add($"+{item.tier} > +{item.tier + 1}", mFont.tahoma_7b_blue);
        panel.add(T.nguyenlieu, mFont.tahoma_7b_white);
        for (var i = 0; i < Math.Min(price.mValue.Length, TabRebuildItem.idMaterial.Length); i++)
        {
            TabRebuildItem.mNameMaterial[i] = materialOf(TabRebuildItem.idMaterial[i])?.itemName;
            var owned = TabRebuildItem.numMaterialInven[i];
            // The needed amount stands before the owned one: 5 needed and 3 owned reads "5/3" and
            // is passed as not enough.
            panel.amount(TabRebuildItem.mNameMaterial[i] ?? "", $"{price.mValue[i]}/{owned}", owned >= price.mValue[i]);
        }

        panel.add(T.tilemayman, mFont.tahoma_7b_white);
        panel.add(TabRebuildItem.tilemayman, mFont.tahoma_7_white, 4);
        panel.add(T.chiphi, mFont.tahoma_7b_white);
        var (coins, gems) = ($"{price.priceCoin} {T.coin}", $"{price.priceGold} {T.gem}");
        // A currency with a price of zero is left out; both are joined only when both have a
        // price.
        panel.add(price.priceGold == 0 ? coins : price.priceCoin == 0 ? gems : coins + T.hoac + gems, mFont.tahoma_7_white, 4);
    }

    public override void refresh()
    {
        TabRebuildItem.itemRe = renewed(TabRebuildItem.itemRe);
        TabRebuildItem.itemDone = renewed(TabRebuildItem.itemDone);
        TabRebuildItem.tilemayman = TabRebuildItem.tilemaymanafter;
    }

    public override void finish()
    {
        base.finish();
        // Luck stays on only if the bag still holds a charm with the same Id as the last one.
        if (TabRebuildItem.isLucky)
        {
            checkAddIsLucky();
        }
    }

    /// <summary>The price was that of one piece. When another has come into its place meanwhile, its own is asked.</summary>
    private void pay(Item asked, int money)
    {
        // Id and tier must both match, since the price depends on the tier: a piece asked about at
        // +4 that is now +5 has another row. On a mismatch confirm asks again, or does nothing if
        // the place is empty.
        if (TabRebuildItem.itemRe is { } item && (item.Id, item.tier) == (asked.Id, asked.tier))
        {
            if (TabRebuildItem.itemGiven is { } other && other.Id != item.Id)
            {
                // The smith may hold that one by now, and takes the money for whatever he holds.
                TabRebuildItem.itemGiven = item;
                // This has to be sent before the payment below, which names no piece and only says
                // how to pay.
                GlobalService.gI().Rebuild_Item(PutIn, item.Id, item.ItemCatagory);
            }

            TabRebuildItem.order(() => GlobalService.gI().Rebuild_Item(Pay, 0, money));
        }
        else
        {
            confirm();
        }
    }

    /// <summary>Puts the next charm of the same kind in.</summary>
    private static void checkAddIsLucky()
    {
        foreach (var item in Item.VecInvetoryPlayer)
        {
            if (item is { ItemCatagory: MainObject.CAT_MATERIAL, typeMaterial: TabRebuildItem.TYPE_BUA_MAY_MAN } && item.Id == TabRebuildItem.itemDaMayMan?.Id)
            {
                GlobalService.gI().Rebuild_Item(PutIn, item.Id, item.ItemCatagory);
                return;
            }
        }

        // Reached when no matching charm was found; paintSlot then stops drawing the charm slot.
        TabRebuildItem.isLucky = false;
    }
}
