using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Tables;

namespace Vardeen.PracticeServer.Shops;

/// <summary>Opens the player's own chest, which sells nothing.</summary>
public sealed record ChestTalk(string title) : ShopTalk(title)
{
    public override sbyte sort => ChestKeeper;

    public override IReadOnlyList<Thing> goodsFor(ItemTables tables, Character customer) => [];
}
