using Vardeen.PracticeServer.Tables;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Goods;

/// <summary>What a character carries, and how its player is told of it.</summary>
public sealed class Bag
{
    private const int WholeList = 0, AddOrReplace = 1, Remove = 2;
    private const int Gold = 25000, Gems = 80, NeededLevel = 1, TrainingPower = 12, PhysicalDamage = 0, Defence = 14;

    private readonly Dictionary<Thing, short> counts = [];

    public int count(Thing thing) => counts.GetValueOrDefault(thing);

    /// <summary>Puts things in, or takes them out with a negative count.</summary>
    public void put(Thing thing, int count = 1)
    {
        var rest = count + this.count(thing);
        if (rest > 0)
        {
            counts[thing] = (short)Math.Min(rest, short.MaxValue);
        }
        else
        {
            counts.Remove(thing);
        }
    }

    /// <summary>Puts things in and tells the player.</summary>
    public void put(PlayerSession player, Thing thing, int count = 1)
    {
        if (thing.category == ActorKind.Equipment && thing.serial == 0)
        {
            thing = thing with { serial = (short)player.server.world.newId() };
        }

        put(thing, count);
        var isGone = this.count(thing) == 0;
        send(player, isGone ? Remove : AddOrReplace, thing.category, w =>
        {
            if (isGone)
            {
                w.writeShort(idOf(thing));
            }
            else
            {
                write(w, player.server.world.items, thing);
            }
        });
    }

    public void show(PlayerSession player)
    {
        foreach (var category in (sbyte[])[ActorKind.Equipment, ActorKind.Potion, ActorKind.Material, ActorKind.QuestItem])
        {
            var things = counts.Keys.Where(thing => thing.category == category).ToList();
            send(player, WholeList, category, w =>
            {
                w.writeByte(things.Count);
                things.ForEach(thing => write(w, player.server.world.items, thing));
            });
        }
    }

    private static void send(PlayerSession player, int action, int category, Action<myWriter> write) => player.send(CHAR_INVENTORY, w =>
    {
        w.writeByte(action);
        w.writeByte(category);
        w.writeLong(Gold);
        w.writeInt(Gems);
        w.writeByte(category);
        write(w);
    });

    private static int idOf(Thing thing) => thing.category == ActorKind.Equipment ? thing.serial : thing.id;

    private void write(myWriter w, ItemTables tables, Thing thing)
    {
        if (thing.category == ActorKind.Equipment)
        {
            writeEquipment(w, tables, thing);
            return;
        }

        w.writeShort(thing.id);
        if (thing.category == ActorKind.QuestItem)
        {
            w.writeUTF(tables.nameOf(thing));
        }

        w.writeShort(count(thing));
        // For sale and for trade.
        w.writeByte(1);
        w.writeByte(1);
    }

    private static void writeEquipment(myWriter w, ItemTables tables, Thing thing)
    {
        w.writeUTF(tables.nameOf(thing));
        w.writeByte(ItemTables.wearerOf(thing));
        w.writeShort(thing.serial);
        w.writeByte(thing.id);
        w.writeShort(tables.iconOf(thing));
        // Never improved.
        w.writeByte(0);
        w.writeShort(NeededLevel);
        w.writeByte(thing.colour);
        w.writeByte(1);
        w.writeByte(1);
        w.writeByte(1);
        w.writeByte(thing.id >= ItemTables.FirstWeapon ? PhysicalDamage : Defence);
        w.writeLong(TrainingPower * (1 + thing.colour));
        // No time limit, no lock.
        w.writeInt(0);
        w.writeByte(0);
        w.writeByte(0);
        w.writeByte(0);
    }
}
