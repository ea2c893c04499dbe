namespace Vardeen.Features.Trade;

/// <summary>What lies between two traders, and how far they have agreed. It knows nothing of the screen.</summary>
internal sealed class TradeTable
{
    public const int Slots = 9;

    public const sbyte Open = -1, PartnerLocked = 0, OwnLocked = 1, BothLocked = 2;

    private readonly MainItem?[][] offers = [new MainItem?[Slots], new MainItem?[Slots]];

    /// <summary>Who has locked.</summary>
    public sbyte locks { get; private set; } = Open;

    public bool isOwnLocked => locks is OwnLocked or BothLocked;

    public bool isPartnerLocked => locks is PartnerLocked or BothLocked;

    public MainItem? at(int side, int slot) => offers[side][slot];

    /// <summary>The slot in which a side offers an item, -1 for none. The bag is sent anew at times, so only kind and number tell.</summary>
    public int find(int side, Item item) =>
        Array.FindIndex(offers[side], other => other != null && other.Id == item.Id && other.ItemCatagory == item.ItemCatagory);

    /// <summary>Puts an item into the first free slot; false when there is none.</summary>
    public bool add(int side, MainItem item)
    {
        var slot = Array.IndexOf(offers[side], null);
        if (slot >= 0)
        {
            offers[side][slot] = item;
        }

        return slot >= 0;
    }

    public bool remove(int side, Item item)
    {
        var slot = find(side, item);
        if (slot >= 0)
        {
            offers[side][slot] = null;
        }

        return slot >= 0;
    }

    public void lockOwn() => locks = locks switch
    {
        Open => OwnLocked,
        PartnerLocked => BothLocked,
        _ => locks,
    };

    /// <summary>The server tells who has locked. When both do at once, the partner's lock arrives after the player's own.</summary>
    public void setLocks(sbyte told) => locks = told == PartnerLocked && isOwnLocked ? BothLocked : told;
}
