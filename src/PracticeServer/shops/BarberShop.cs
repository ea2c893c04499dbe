/*
 * Sells hair styles at one fixed price, each offered as a Thing of the Hair kind. Delivery changes
 * the character's hair instead of filling the bag, then refreshes the head, the sheet values and
 * the visitor's look for others.
 */
using Vardeen.PracticeServer.Characters;
using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.People;
using Vardeen.PracticeServer.Tables;

namespace Vardeen.PracticeServer.Shops;

/// <summary>Cuts hair: its goods are put on at once.</summary>
public sealed record BarberShop(string title, short[] hairs) : ShopTalk(title)
{
    private const int Price = 300;

    public override sbyte sort => Barber;

    public override IReadOnlyList<Thing> goodsFor(ItemTables tables, Character customer) => [.. hairs.Select(id => new Thing(ActorKind.Hair, id))];

    public override long priceOf(ItemTables tables, Thing thing) => Price;

    /// <summary>
    /// The style already worn is refused before the common checks of ShopTalk are asked.
    /// </summary>
    public override string? refuse(Visitor visitor, Thing thing, int count, long price) =>
        visitor.character.hair == thing.id ? "Bạn đang dùng kiểu tóc này." : base.refuse(visitor, thing, count, price);

    public override void deliver(Visitor visitor, Thing thing, int count)
    {
        // Ids have to fit an sbyte, so up to 127. The hair is set first because the calls below
        // tell of the changed character.
        visitor.character.hair = (sbyte)thing.id;
        visitor.character.bag.showHead(visitor.player);
        SheetFeature.values(visitor.player, visitor.character);
        PeopleFeature.changed(visitor);
    }

    protected override void write(myWriter w, ItemTables tables, Thing thing)
    {
        w.writeShort(thing.id);
        // Styles are named by their place in hairs, counted from 1.
        w.writeUTF($"Kiểu tóc {Array.IndexOf(hairs, thing.id) + 1}");
        w.writeShort(thing.id);
        w.writeLong(Price);
        w.writeByte(0);
        // It looks good, and that is all.
        w.writeByte(0);
    }
}
