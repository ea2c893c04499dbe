/*
 * Keeps the market's offers in one list and cuts it into pages by category or owner. The
 * constructor fills it from the item tables under the bots' names, without an owner to be paid.
 * Later offers come in through add, whose rising ids let find tell them apart.
 */
using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Tables;

namespace Vardeen.PracticeServer.Market;

/// <summary>Everything that is for sale on the open market, the newest first.</summary>
internal sealed class MarketStock
{
    public const int PageSize = 5, Own = 5;

    /// <summary>
    /// All to Jewels are categories, as Own is; Ring and Necklace are ids of pieces.
    /// </summary>
    private const int All = 0, Weapons = 1, Clothes = 2, Jewels = 3, FirstPrice = 3, Ring = 4, Necklace = 5;

    private readonly List<MarketOffer> offers = [];
    private long lastId;

    public MarketStock(GameWorld world)
    {
        // The fallback name keeps the array from being empty, which would make the remainder below
        // divide by zero.
        string[] sellers = [.. world.bots.Select(bot => bot.name).DefaultIfEmpty("thuongnhan")];
        var tables = world.items;
        var pieces = Enumerable.Range(0, ItemTables.Classes).SelectMany(clazz => tables.pieces.offered((sbyte)clazz, [0, 1, 2, Ring, Necklace, .. ItemTables.weapons], 3)).Distinct();
        Thing[] things =
        [
            .. pieces.Where((_, i) => i % 2 == 0).Take(50),
            .. tables.potions.Take(12).Select(potion => Thing.potion(potion.id)),
            .. tables.materials.Take(12).Select(material => new Thing(ActorKind.Material, material.id)),
        ];
        for (var i = 0; i < things.Length; i++)
        {
            var count = things[i].category == ActorKind.Equipment ? 1 : 1 + i % 7;
            // Prices run from 3 to 92: for i = 3, 111 % 90 is 21, which gives 24.
            add(things[i], count, FirstPrice + i * 37 % 90, sellers[i % sellers.Length]);
        }
    }

    public void add(Thing thing, int count, long price, string seller, Character? owner = null) =>
        offers.Insert(0, new MarketOffer(++lastId, thing, count, price, seller, owner));

    public MarketOffer? find(long id) => offers.Find(offer => offer.id == id);

    public void remove(MarketOffer offer) => offers.Remove(offer);

    /// <summary>The offers of a page, its number if there were fewer than that, and how many pages there are.</summary>
    public (List<MarketOffer> offers, int page, int pages) pageOf(Character viewer, int category, int page)
    {
        var found = offers.FindAll(offer => category == Own ? offer.owner == viewer : category == All || categoryOf(offer.thing) == category);
        // Rounds up: 11 offers make 3 pages. No offers still make one, without which Clamp would
        // get a maximum below its minimum and throw.
        var pages = Math.Max(1, (found.Count + PageSize - 1) / PageSize);
        page = Math.Clamp(page, 0, pages - 1);
        return ([.. found.Skip(page * PageSize).Take(PageSize)], page, pages);
    }

    /// <summary>
    /// Whatever isn't equipment shares category 4.
    /// </summary>
    private static int categoryOf(Thing thing) => thing.category != ActorKind.Equipment ? Jewels + 1
        : thing.id >= ItemTables.FirstWeapon ? Weapons
        : thing.id is Ring or Necklace ? Jewels : Clothes;
}
