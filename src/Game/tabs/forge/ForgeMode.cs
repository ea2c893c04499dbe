namespace Vardeen.Tabs.Forge;

/// <summary>One sort of a smith's work: its cells, what it needs, what it asks for and what becomes of the items.</summary>
internal abstract class ForgeMode
{
    public const int Icon = 21;

    private const int LastTier = 15, SparkingSlots = 4, Charm = 4;

    private static readonly (int, int)[] star = [(-52, -16), (32, 45), (52, -16), (-32, 45), (0, -52), (0, 0)];

    /// <summary>Cells, as distances from the middle of the emblem.</summary>
    public virtual (int dx, int dy)[] slots => star;

    /// <summary>The cell of the item that is worked on.</summary>
    public virtual int centre => 5;

    public virtual string emblem => "/interface/rebuild.img";

    public abstract string caption { get; }

    /// <summary>What the smith says when there is nothing to work on yet.</summary>
    public virtual string? invitation => null;

    public virtual bool isReady => TabRebuildItem.itemRe != null;

    /// <summary>All cells stay in sight while a result is shown.</summary>
    public virtual bool isOpen => false;

    /// <summary>Only the words of the result tell how it went.</summary>
    public virtual bool alwaysSucceeds => false;

    /// <summary>Milliseconds until the result, and for which the star lasts.</summary>
    public virtual int gatherTime => 3700;
    public virtual int starTime => 12100;

    public abstract void confirm();

    public abstract void paintSlot(mGraphics g, int slot, int x, int y);

    public abstract void describe(ForgePanel panel);

    /// <summary>The bag lacks what belongs into a cell.</summary>
    public virtual bool isShort(int slot) => false;

    /// <summary>The item over whose cell its tier is written.</summary>
    public virtual Item? upgradedAt(int slot) => null;

    public virtual void addSparks(TabRebuildItem tab)
    {
        if (TabRebuildItem.itemDone is not { } item)
        {
            return;
        }

        var row = rowOf(Math.Min(item.tier, (sbyte)(LastTier - 1)));
        for (var i = 0; i < SparkingSlots; i++)
        {
            if (row?.mValue[i] > 0)
            {
                spark(tab, i);
            }
        }

        if (TabRebuildItem.isLucky)
        {
            spark(tab, Charm);
        }
    }

    /// <summary>Takes the item as the bag has it now.</summary>
    public virtual void refresh()
    {
    }

    public virtual void finish()
    {
        if (TabRebuildItem.itemRe is { tier: LastTier })
        {
            TabRebuildItem.itemRe = null;
        }
    }

    /// <summary>A piece of the bag as it is now: what is shown here changes only when the smith says so.</summary>
    public static MainItem? copyOf(Item? item, bool hasTime = false)
    {
        if (item == null)
        {
            return null;
        }

        var copy = MainItem.MainItem_Item(item.Id, item.itemNameExcludeLv ?? item.itemName, item.imageId, item.tier, item.colorNameItem,
            item.classcharItem, item.ItemCatagory, item.mInfo, item.type_Only_Item, false, item.IdTem, item.priceItem, item.LvItem,
            item.canSell, item.canTrade, hasTime ? item.timeUse : 0, 0, 0);
        copy.numPotion = 1;
        return copy;
    }

    protected static MainItem? renewed(Item? item) =>
        item == null ? null : copyOf(Item.findAgain(item, Item.VecInvetoryPlayer), hasTime: true);

    /// <summary>Orders a work on a piece, unless it has left the bag since it was put in.</summary>
    protected static void order(Item piece, Action request)
    {
        if (Item.findAgain(piece, Item.VecInvetoryPlayer) != null)
        {
            TabRebuildItem.order(request);
            return;
        }

        TabRebuildItem.clearPlaced();
        TabRebuildItem.speak(T.bovatphamvao);
    }

    protected static DataRebuildItem? rowOf(int tier) =>
        tier >= 0 && tier < TabRebuildItem.dataRebuild.Length ? TabRebuildItem.dataRebuild[tier] : null;

    protected static void spark(TabRebuildItem tab, int from)
    {
        var ((x, y), (toX, toY)) = (tab.placeOf(from), tab.placeOf(tab.mode.centre));
        TabRebuildItem.addEffectEndRebuild(EffectEnd.END_REBUILD, x, y, toX, toY, 1);
    }

    /// <summary>A material by its template, which is asked for while it is missing.</summary>
    protected static MainItem? materialOf(int id)
    {
        var material = Item.getMaterial(id);
        if (material == null)
        {
            Item.put_Material(id);
        }

        return material;
    }
}
