using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Tables;
using Vardeen.PracticeServer.Talks;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Shops;

/// <summary>A villager opens a shop. Clients know what sort it is by a number.</summary>
public abstract record ShopTalk(string title) : Talk
{
    protected const sbyte Potions = 0, Equipment = 1, Barber = 2, ChestKeeper = 3, Materials = 4, Wings = 10, PetKeeper = 11, Fair = 100;

    public abstract sbyte sort { get; }

    public abstract IReadOnlyList<Thing> goodsFor(ItemTables tables, Character customer);

    /// <summary>By which number a customer asks for a thing.</summary>
    public virtual int idOf(ItemTables tables, Thing thing) => thing.id;

    public virtual long priceOf(ItemTables tables, Thing thing) => tables.priceOf(thing);

    /// <summary>Why a customer can't have so many of a thing, or null.</summary>
    public virtual string? refuse(Visitor visitor, Thing thing, int count, long price)
    {
        var bag = visitor.character.bag;
        var isCarried = thing.category is not (ActorKind.Hair or ActorKind.Emblem);
        return isCarried && bag.count(thing) + count > short.MaxValue ? "Bạn không mang được nhiều như vậy."
            : isCarried && !bag.hasRoomFor(thing) ? "Hành trang đã đầy."
            : price > bag.gold ? "Không đủ vàng."
            : null;
    }

    /// <summary>Takes the price from whoever pays.</summary>
    public virtual void pay(Visitor visitor, long price) => visitor.character.bag.gold -= price;

    /// <summary>Gives a customer what has been paid.</summary>
    public virtual void deliver(Visitor visitor, Thing thing, int count)
    {
        visitor.character.bag.put(visitor.player, thing, count);
        visitor.notify($"Đã mua {count} {visitor.player.server.world.items.nameOf(thing)}.");
    }

    protected virtual void write(myWriter w, ItemTables tables, Thing thing) => w.writeShort(thing.id);

    protected virtual void writeEnd(myWriter w)
    {
    }

    protected override void send(Visitor visitor, int villager)
    {
        var tables = visitor.player.server.world.items;
        var goods = goodsFor(tables, visitor.character);
        visitor.send(NPC_INFO, w =>
        {
            w.writeUTF(title);
            w.writeByte(sort);
            w.writeShort(goods.Count);
            foreach (var thing in goods)
            {
                write(w, tables, thing);
            }

            writeEnd(w);
        });
    }
}
