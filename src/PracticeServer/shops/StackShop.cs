/*
 * Offers potions first and then materials, with a null list counting as empty. A single potion is
 * enough to make the window a potion shop, even if materials are listed too.
 */
using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Tables;

namespace Vardeen.PracticeServer.Shops;

/// <summary>Sells potions or materials, by their numbers.</summary>
public sealed record StackShop(string title, short[]? potions = null, short[]? materials = null) : ShopTalk(title)
{
    public override sbyte sort => potions?.Length > 0 ? Potions : Materials;

    public override IReadOnlyList<Thing> goodsFor(ItemTables tables, Character customer) =>
        [.. (potions ?? []).Select(Thing.potion), .. (materials ?? []).Select(id => new Thing(ActorKind.Material, id))];
}
