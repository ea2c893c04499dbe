/*
 * Opens a shop window with no goods: PetFeature.show runs first, then the inherited send writes
 * the title, the sort and a count of 0, so nothing can be bought here.
 */
using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Pets;
using Vardeen.PracticeServer.Tables;

namespace Vardeen.PracticeServer.Shops;

/// <summary>Shows the player's pets, which stay with their keeper.</summary>
public sealed record PetTalk(string title) : ShopTalk(title)
{
    public override sbyte sort => PetKeeper;

    public override IReadOnlyList<Thing> goodsFor(ItemTables tables, Character customer) => [];

    protected override void send(Visitor visitor, int villager)
    {
        PetFeature.show(visitor.player, visitor.character);
        base.send(visitor, villager);
    }
}
