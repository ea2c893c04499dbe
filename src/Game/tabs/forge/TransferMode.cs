/*
 * Moves an upgrade tier from the piece in slot 0 to the piece in slot 1. Both pieces live in
 * static fields of TabRebuildItem, and this mode reads them to draw, describe and order the move.
 * confirm sends the request only when both are present and resetItemReplace is false; finish sets
 * that flag, which ends the ready state. addSparks has to run before gatherTime and starTime are
 * read, because it stores the tier that they are computed from.
 */
namespace Vardeen.Tabs.Forge;

/// <summary>Moves the tier of one piece to another.</summary>
internal sealed class TransferMode : ForgeMode
{
    private const int AskPrice = 1, TimeOfSpark = 120;

    private static readonly (int, int)[] pair = [(-52, -16), (52, -16)];

    private int tier;

    public override (int dx, int dy)[] slots => pair;

    public override int centre => 1;

    public override string caption => T.replace;

    public override string? invitation => TabRebuildItem.itemPlus == null && TabRebuildItem.itemFree == null ? T.boitemreplace : null;

    public override bool isReady => !TabRebuildItem.resetItemReplace && TabRebuildItem.itemPlus != null && TabRebuildItem.itemFree != null;

    public override bool isOpen => true;

    public override bool alwaysSucceeds => true;

    /// <summary>
    /// Grows with the stored tier: tier 5 gives 5 * 120 + 2000 = 2600, and starTime then gives
    /// 1800, so the stars come 800 before the gathering ends.
    /// </summary>
    public override int gatherTime => tier * TimeOfSpark + 2000;

    public override int starTime => tier * TimeOfSpark + 1200;

    public override void confirm()
    {
        if (isReady)
        {
            TabRebuildItem.order(static () => GlobalService.gI().Replace_Item(AskPrice, 0));
        }
    }

    public override void paintSlot(mGraphics g, int slot, int x, int y) => upgradedAt(slot)?.paintItem(g, x, y, Icon, 1, 0);

    public override Item? upgradedAt(int slot) => slot == 0 ? TabRebuildItem.itemPlus : TabRebuildItem.itemFree;

    public override void describe(ForgePanel panel)
    {
        if (!isReady)
        {
            return;
        }

        var (from, to) = (TabRebuildItem.itemPlus!, TabRebuildItem.itemFree!);
        panel.head(T.replace, MainTabNew.COLOR_WHITE);
        panel.add(from.itemName ?? "", MainTabNew.setTextColor(from.colorNameItem));
        panel.add(to.itemName ?? "", MainTabNew.setTextColor(to.colorNameItem));
        if (TabRebuildItem.isBeginEff == 0)
        {
            panel.add(T.plusnhanduoc, mFont.tahoma_7_white);
            // The floor at zero keeps low tiers from going negative: tier 5 reads "3 > 5", tier 1
            // reads "0 > 1".
            panel.add($"{Math.Max(0, from.tier - 2)} > {from.tier}", mFont.tahoma_7b_white);
        }
    }

    public override void addSparks(TabRebuildItem tab)
    {
        // A missing piece counts as tier 0, which adds no effect and leaves the two times at their
        // base values.
        tier = TabRebuildItem.itemPlus?.tier ?? 0;
        var ((x, y), (toX, toY)) = (tab.placeOf(0), tab.placeOf(1));
        if (tier > 0)
        {
            TabRebuildItem.addEffectEndRebuild(EffectEnd.END_REPLACE_PLUS, x, y, toX, toY, tier);
        }
    }

    public override void refresh() =>
        (TabRebuildItem.itemPlus, TabRebuildItem.itemFree) = (renewed(TabRebuildItem.itemPlus), renewed(TabRebuildItem.itemFree));

    public override void finish() => TabRebuildItem.resetItemReplace = true;
}
