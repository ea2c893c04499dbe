/*
 * Sends a map's villagers to each visitor who arrives, by a different way for each sort, and
 * answers two requests: to describe a companion and to talk to someone. Villagers are found by id
 * in the visitor's present map, so an id from elsewhere matches only what stands here.
 */
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Villagers;

/// <summary>Shows the villagers of a map to whoever arrives, and lets players talk to them.</summary>
internal static class VillagerFeature
{
    public static void register(GameServer server)
    {
        server.arrived += appear;
        server.onMap(NEW_NPC_INFO, describe);
        server.onMap(NPC_INFO, talk);
    }

    /// <summary>
    /// Drawn villagers share one message, sent even when there are none. Dressed ones take a
    /// message each, since each carries its own picture.
    /// </summary>
    private static void appear(Visitor visitor)
    {
        var (player, _, zone) = visitor;
        var world = player.server.world;
        var drawn = zone.map.villagers.OfType<DrawnVillager>().ToList();
        visitor.send(NPC_BIG, w =>
        {
            w.writeByte(drawn.Count);
            drawn.ForEach(villager => villager.write(w, world.lookOf(villager)));
        });
        foreach (var villager in zone.map.villagers.OfType<DressedVillager>())
        {
            visitor.send(SERVER_ADD_NPC, w => villager.write(w, world.lookOf(villager), player.zoom));
        }

        // Only id and position go out here; the looks of a companion follow when the client asks,
        // through `describe`.
        Place.show(visitor, [.. zone.map.villagers.OfType<Companion>().Select(villager => new Place(ActorKind.Villager, villager.id, (short)villager.x, (short)villager.y))]);
    }

    private static void describe(Visitor visitor, myReader r)
    {
        var id = r.readShort();
        // No answer goes out if the villager found under this id is of another sort.
        if (Array.Find(visitor.zone.map.villagers, villager => villager.id == id) is Companion found)
        {
            visitor.send(NEW_NPC_INFO, found.write);
        }
    }

    private static void talk(Visitor visitor, myReader r)
    {
        var id = r.readByte();
        // A bot of the zone is tried when no villager has the id, and also when the villager has
        // no talk. With neither, nothing begins.
        var talk = Array.Find(visitor.zone.map.villagers, villager => villager.id == id)?.talk ?? visitor.zone.bots.Find(bot => bot.villager == id)?.talk;
        talk?.begin(visitor, id);
    }
}
