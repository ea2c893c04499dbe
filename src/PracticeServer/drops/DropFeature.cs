using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Monsters;
using Vardeen.PracticeServer.Quests;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Drops;

/// <summary>What monsters leave behind: it falls, lies for a minute, and is picked up.</summary>
internal static class DropFeature
{
    private const int Reach = 160;
    private static readonly TimeSpan step = TimeSpan.FromSeconds(1);

    public static void register(GameServer server)
    {
        server.onMap(GET_ITEM_MAP, pickUp);
        server.onWord("roi", (visitor, numbers) =>
        {
            if (numbers is [var category, var id, .. var kind])
            {
                drop(visitor, new Thing((sbyte)category, id, (sbyte)kind.ElementAtOrDefault(0), (sbyte)kind.ElementAtOrDefault(1)));
            }
        });
        server.every(step, () =>
        {
            foreach (var zone in server.world.zones)
            {
                zone.drops.RemoveAll(static drop => drop.fade(step));
            }
        });
    }

    /// <summary>Lets something fall from a monster that was brought down near a player, or from the player.</summary>
    public static void drop(Visitor visitor, Thing thing, Monster? monster = null)
    {
        var (world, character) = (visitor.player.server.world, visitor.character);
        var drop = new Drop(world.newId(), thing, monster?.walk.x ?? character.x, monster?.walk.y ?? character.y);
        visitor.zone.drops.Add(drop);
        visitor.zone.tell(ITEM_DROP, w =>
        {
            w.writeByte(thing.category);
            w.writeShort(monster?.id ?? -1);
            w.writeShort(world.items.iconOf(thing));
            w.writeShort(drop.id);
            w.writeUTF(world.items.nameOf(thing));
            if (thing.category != ActorKind.QuestItem)
            {
                w.writeByte(thing.colour);
            }

            w.writeShort(character.id);
        });
    }

    private static void pickUp(Visitor visitor, myReader r)
    {
        var (id, kind) = (r.readShort(), r.readByte());
        var (zone, character) = (visitor.zone, visitor.character);
        // It may lie a little away from where it fell, and its finder has run on since the last report.
        if (zone.drops.Find(drop => drop.id == id && drop.thing.category == kind) is not { } found
            || Math.Abs(found.x - character.x) > Reach || Math.Abs(found.y - character.y) > Reach)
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
        QuestFeature.found(visitor, found.thing);
    }
}
