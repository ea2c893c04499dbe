using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Monsters;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Drops;

/// <summary>What monsters leave behind: it falls, lies for a minute, and is picked up.</summary>
internal static class DropFeature
{
    private const int Placed = 2;
    private static readonly TimeSpan step = TimeSpan.FromSeconds(1);

    public static void register(GameServer server)
    {
        server.onMap(GET_ITEM_MAP, pickUp);
        server.onWord("roi", (visitor, numbers) => conjure(visitor, numbers));
        server.every(step, () =>
        {
            foreach (var zone in server.world.zones)
            {
                fade(zone);
            }
        });
        server.arrived += show;
    }

    /// <summary>Lets something fall from a monster that was brought down near a player, or from the player.</summary>
    public static void drop(Visitor visitor, Thing thing, Monster? monster = null)
    {
        var (world, character) = (visitor.player.server.world, visitor.character);
        var drop = new Drop(world.newDropId(), thing, monster?.x ?? character.x, monster?.y ?? character.y);
        visitor.zone.drops.Add(drop);
        visitor.zone.tell(ITEM_DROP, w =>
        {
            w.writeByte(thing.category);
            w.writeShort(monster?.id ?? -1);
            write(w, world, drop);
            w.writeShort(character.id);
        });
    }

    /// <summary>Lets fall what somebody names by its category, number, look and colour, if there is such a thing.</summary>
    private static void conjure(Visitor visitor, short[] numbers)
    {
        // Whatever is too large for a part stands for nothing either.
        sbyte part(int place) => numbers.ElementAtOrDefault(place) is >= 0 and <= sbyte.MaxValue and var number ? (sbyte)number : (sbyte)-1;
        var (category, id) = (part(0), numbers.ElementAtOrDefault(1));
        var thing = category == ActorKind.Equipment ? new Thing(category, id, part(2), part(3)) : new Thing(category, id);
        if (visitor.player.server.world.items.has(thing))
        {
            drop(visitor, thing);
        }
        else
        {
            visitor.notify("Không có vật phẩm này.");
        }
    }

    /// <summary>Whoever comes finds what lies there.</summary>
    private static void show(Visitor visitor)
    {
        foreach (var drop in visitor.zone.drops)
        {
            visitor.send(FILL_REC_UPDATE_TIME, w =>
            {
                w.writeByte(Placed);
                w.writeByte(drop.thing.category);
                write(w, visitor.player.server.world, drop);
                w.writeShort(drop.x);
                w.writeShort(drop.y);
            });
        }
    }

    private static void write(myWriter w, GameWorld world, Drop drop)
    {
        w.writeShort(world.items.iconOf(drop.thing));
        w.writeShort(drop.id);
        w.writeUTF(world.items.nameOf(drop.thing));
        if (drop.thing.category != ActorKind.QuestItem)
        {
            w.writeByte(world.items.markOf(drop.thing));
        }
    }

    /// <summary>A client counts the minute from when it saw a thing first, so it is told when that is over.</summary>
    private static void fade(Zone zone)
    {
        foreach (var drop in zone.drops.Where(static drop => drop.fade(step)).ToArray())
        {
            zone.drops.Remove(drop);
            zone.tell(REMOVE_ACTOR, w =>
            {
                w.writeByte(drop.thing.category);
                w.writeShort(drop.id);
            });
        }
    }

    private static void pickUp(Visitor visitor, myReader r)
    {
        var (id, kind) = (r.readShort(), r.readByte());
        var (zone, character) = (visitor.zone, visitor.character);
        // Each client lets it fall where it sees the monster, and asks only for what is in reach there.
        if (zone.drops.Find(drop => drop.id == id && drop.thing.category == kind) is not { } found)
        {
            return;
        }

        if (!character.bag.hasRoomFor(found.thing))
        {
            // Auto-play tries again and again: a window each time would cover the game.
            visitor.notify("Hành trang đã đầy.");
            return;
        }

        zone.drops.Remove(found);
        zone.tell(GET_ITEM_MAP, w =>
        {
            w.writeByte(kind);
            w.writeShort(id);
            w.writeShort(character.id);
        });
        character.bag.put(visitor.player, found.thing);
    }
}
