/*
 * Makes wings from a recipe, or upgrades the pair held in itemWing; whether that pair is null
 * decides the caption, the question and the request. The recipe is dataWing, with its parts in
 * slots 0 to 5 around the wings in slot 6, and the owned amounts are in numWingMaterialInven under
 * the same indexes. confirm asks and then orders, addSparks sends a spark from each part, and
 * refresh puts the resulting wings in the centre. finish clears the recipe, so anything that needs
 * its parts has to run before it.
 */
namespace Vardeen.Tabs.Forge;

/// <summary>Makes wings by a recipe, or makes a pair of wings better.</summary>
internal sealed class WingMode(string title) : ForgeMode
{
    private const int Create = 1, Upgrade = 3;

    /// <summary>
    /// The order matters: an index here is also the index of a recipe part, and the last entry is
    /// the centre.
    /// </summary>
    private static readonly (int, int)[] hexagon = [(-46, 26), (0, -52), (46, 26), (-46, -26), (0, 52), (46, -26), (0, 0)];

    public override (int dx, int dy)[] slots => hexagon;

    public override int centre => 6;

    public override string emblem => "/interface/rebuild2.img";

    public override string caption => TabRebuildItem.itemWing != null ? T.nangcap : T.taoCanh;

    public override string? invitation => TabRebuildItem.dataWing == null ? T.bovatphamvao : null;

    public override bool isReady => !TabRebuildItem.resetItemReplace && TabRebuildItem.dataWing != null;

    public override bool isOpen => true;

    public override bool alwaysSucceeds => true;

    public override void confirm()
    {
        // Wing and recipe are copied to locals so that the command acts on what the question was
        // about, even if the static fields change before the answer.
        var wing = TabRebuildItem.itemWing;
        var recipe = TabRebuildItem.isChetao;
        var what = wing != null ? T.hoinangcapcanh + TabRebuildItem.nameWing : T.hoiTaoCanh + title;
        TabRebuildItem.speak(
            T.say(T.ask(what), T.phi, $": {MainItem.getDotNumber(TabRebuildItem.priceWing)}", T.coin,
                $", {T.LVyeucau}{TabRebuildItem.lvReWing}, {T.timeyeucau}{PaintInfoGameScreen.getStringTime(TabRebuildItem.timeUseWing)}."),
            new iCommand(caption, () =>
            {
                if (wing == null)
                {
                    TabRebuildItem.order(() => GlobalService.gI().Rebuild_Wing(Create, recipe, 0));
                }
                else
                {
                    order(wing, () => GlobalService.gI().Rebuild_Wing(Upgrade, recipe, wing.Id));
                }
            }));
    }

    public override void paintSlot(mGraphics g, int slot, int x, int y)
    {
        if (slot == centre)
        {
            // The wings are drawn during the effect too, while the parts below disappear as soon
            // as isBeginEff leaves zero.
            TabRebuildItem.itemWing?.paintItem(g, x, y, Icon, 1, 0);
        }
        else if (TabRebuildItem.isBeginEff == 0 && slot < TabRebuildItem.dataWing?.Length)
        {
            var part = TabRebuildItem.dataWing[slot];
            materialOf(part.id)?.paintItem_notnum(g, x, y, Icon, 0, 0);
            StarBoard.write(g, part.amount, isEnough(slot) ? mFont.tahoma_7_white : mFont.tahoma_7_red, x, y + 11);
        }
    }

    public override Item? upgradedAt(int slot) => slot == centre ? TabRebuildItem.itemWing : null;

    public override void describe(ForgePanel panel)
    {
        if (TabRebuildItem.dataWing is not { } recipe)
        {
            return;
        }

        panel.head(TabRebuildItem.nameWing, MainTabNew.COLOR_GREEN);
        panel.add(T.LVyeucau + TabRebuildItem.lvReWing, mFont.tahoma_7_white);
        panel.add(T.timeyeucau + PaintInfoGameScreen.getStringTime(TabRebuildItem.timeUseWing), mFont.tahoma_7_white);
        for (var i = 0; i < recipe.Length; i++)
        {
            // A part whose item or name is unknown gets no line, but the index still advances, so
            // the owned amounts stay aligned with the parts.
            if (materialOf(recipe[i].id)?.itemName is { } name)
            {
                panel.amount(name, $"{recipe[i].valueWing}/{TabRebuildItem.numWingMaterialInven[i]}", isEnough(i));
            }
        }
    }

    public override void addSparks(TabRebuildItem tab)
    {
        // Stops at the centre, which takes the sparks and gives none: a recipe of 4 parts sparks
        // from slots 0 to 3, and no recipe gives no sparks.
        for (var i = 0; i < Math.Min(TabRebuildItem.dataWing?.Length ?? 0, centre); i++)
        {
            spark(tab, i);
        }
    }

    /// <summary>
    /// Looks the result up in the bag by idWingOk rather than renewing the old pair, because newly
    /// made wings have no predecessor in itemWing.
    /// </summary>
    public override void refresh() =>
        TabRebuildItem.itemWing = copyOf(Item.getItemInventory(MainObject.CAT_ITEM, TabRebuildItem.idWingOk), hasTime: true);

    public override void finish()
    {
        // Without a recipe isReady turns false and the invitation to put something in returns.
        TabRebuildItem.dataWing = null;
        TabRebuildItem.resetItemReplace = true;
    }

    /// <summary>
    /// Needs a recipe, as the null check is suppressed here; paintSlot and describe make sure of
    /// one before they call it.
    /// </summary>
    private static bool isEnough(int part) => TabRebuildItem.numWingMaterialInven[part] >= TabRebuildItem.dataWing![part].valueWing;
}
