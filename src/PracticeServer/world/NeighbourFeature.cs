/*
 * Tells clients who is around them by messages that carry little more than an id and a place; a
 * client asks for the rest with CHAR_INFO, which describe answers. When a player comes, appear
 * lists those already there and then announces the player through moved, and vanish takes the
 * player away again. A timer runs walk, which sends villagers on by the same moved. Witnesses are
 * chosen by sees, so map and zone must be set before appear and still be the old ones at vanish.
 */
using Vardeen.PracticeServer.Characters;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.World;

/// <summary>Who else is on a map: the other players, and villagers on their walks.</summary>
internal static class NeighbourFeature
{
    private const int Person = 0, PlainMove = 0;

    // Villagers decide a few times a second, and cross this many points meanwhile.
    private static readonly TimeSpan step = TimeSpan.FromMilliseconds(250);
    private const int StepLength = 40, LongestRest = 24;

    public static void register(GameServer server)
    {
        server.on(CHAR_INFO, describe);
        server.every(step, () => walk(server));
    }

    public static void appear(PlayerSession player, Character character)
    {
        // Villagers join without a look at the zone, just as sees lets them be seen from each copy
        // of the map.
        var there = others(player).Select(other => other.character!).Concat(player.server.world.maps[character.map].folk).ToList();
        if (there.Count > 0)
        {
            player.send(OBJECT_MOVE, w => there.ForEach(other => writePlace(w, other)));
        }

        moved(player.server, character);
    }

    public static void vanish(PlayerSession player)
    {
        if (!player.isOnMap || player.character is not { } character)
        {
            return;
        }

        foreach (var other in others(player))
        {
            other.send(PLAYER_EXIT, w => w.writeShort(character.id));
        }

        // Cleared last, so that a second call returns early and the others hear of the exit once.
        player.isOnMap = false;
    }

    public static void moved(GameServer server, Character character)
    {
        foreach (var witness in server.online.Where(player => sees(player, character)))
        {
            witness.send(OBJECT_MOVE, w => writePlace(w, character));
        }
    }

    /// <summary>Players who can see the character; nobody sees themselves.</summary>
    public static bool sees(PlayerSession player, Character character) =>
        player.isOnMap && player.character is { } own && own != character && own.map == character.map && (character is Villager || own.zone == character.zone);

    private static IEnumerable<PlayerSession> others(PlayerSession player) =>
        player.server.online.Where(other => sees(other, player.character!));

    private static void writePlace(myWriter w, Character character)
    {
        w.writeByte(Person);
        w.writeShort(0);
        w.writeShort(character.id);
        w.writeShort(character.x);
        w.writeShort(character.y);
        w.writeByte(PlainMove);
    }

    private static void describe(PlayerSession player, myReader r)
    {
        var id = r.readShort();
        var folk = player.server.world.maps.Values.SelectMany(map => map.folk);
        // Sessions come first, then villagers of all maps. A session without a character gives
        // null, which the comparison passes over; an unknown id gets no answer.
        var found = player.server.online.Select(other => other.character).Concat(folk).FirstOrDefault(character => character?.id == id);
        if (found != null)
        {
            player.send(CHAR_INFO, w => writePerson(w, found));
        }
    }

    private static void writePerson(myWriter w, Character character)
    {
        w.writeShort(character.id);
        w.writeUTF(character.name);
        w.writeShort(character.x);
        w.writeShort(character.y);
        w.writeByte(character.clazz);
        w.writeByte(0);
        w.writeByte(character.head);
        w.writeByte(character.eye);
        w.writeByte(character.hair);
        w.writeShort(character.level);
        w.writeLong(character.health);
        w.writeLong(character.health);
        w.writeByte(SheetFeature.AtPeace);
        w.writeShort(0);
        // The count goes ahead of the entries, five bytes each: two worn things make ten bytes.
        w.writeByte(character.worn.Count);
        foreach (var (kind, look) in character.worn)
        {
            w.writeByte(kind);
            w.writeByte(look);
            w.writeByte(0);
            w.writeShort(-1);
        }

        SheetFeature.writeClan(w, character.clan);
        // No pet, no fashion and no transformation.
        w.writeByte(-1);
        w.writeByte(0);
        w.writeShort(-1);
        w.writeByte(character.mount);
        w.writeBoolean(false);
        // Others can be chosen, but not fought.
        w.writeByte(1);
        w.writeByte(0);
        SheetFeature.writeLooks(w);
        SheetFeature.writeHonours(w, character.honours);
    }

    private static void walk(GameServer server)
    {
        // The filter itself counts the pause down, once a tick, and only for villagers with at
        // least two stops. A pause of 3 ends on the fourth tick, a second later.
        foreach (var villager in server.world.maps.Values.SelectMany(map => map.folk).Where(villager => villager.walk.Length > 1 && --villager.pause < 0))
        {
            villager.stop = (villager.stop + 1) % villager.walk.Length;
            var (x, y) = (GameMap.middle(villager.walk[villager.stop][0]), GameMap.middle(villager.walk[villager.stop][1]));
            // Reckoned before x and y change, since it needs the old place. Five columns are 120
            // points, so 3 ticks of walking plus 0 to 23 of rest. The villager's place then
            // becomes the goal at once, and whoever arrives meanwhile is told the goal.
            villager.pause = (Math.Abs(x - villager.x) + Math.Abs(y - villager.y)) / StepLength + Random.Shared.Next(LongestRest);
            (villager.x, villager.y) = ((short)x, (short)y);
            moved(server, villager);
        }
    }
}
