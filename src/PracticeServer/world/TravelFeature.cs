/*
 * Handles the requests that take a player between maps and zones. The handlers that register ties
 * to messages and words mostly end in go, which takes the player off the old map, stores the new
 * map and position on the character and sends CHANGE_MAP with a description of the map. The
 * client's own CHANGE_MAP then calls arrive. Characters hold pixels, while go and carry take
 * columns and rows. Whether a character may leave is for the callers of go to check, through
 * canLeave.
 */
using Vardeen.PracticeServer.Characters;
using Vardeen.PracticeServer.People;
using Vardeen.PracticeServer.Tables;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.World;

/// <summary>The way into the world, from map to map, between the copies of a map, and home.</summary>
internal static class TravelFeature
{
    private const short NewcomersField = 0;
    private const sbyte OrdinaryMap = 0, DuelMap = 1, PetMap = 3;

    public static void register(GameServer server)
    {
        server.on(CHANGE_MAP, (player, _) => player.arrive());
        server.onMap(OBJECT_MOVE, move);
        server.on(GO_HOME, goHome);
        server.onMap(AUTO_RETURN, goBack);
        server.on(UPDATE_STATUS_AREA, zones);
        server.onMap(CHANGE_AREA, changeZone);
        server.onWord("di", travel);
        server.onWord("keo", pull);
    }

    /// <summary>Puts the chosen character on the map where it left; at first in the village, or on the newcomers' field while it learns.</summary>
    public static void enter(PlayerSession player, Character character)
    {
        // Done before the values are sent below, so that the client gets those of a living
        // character.
        if (character.isDead)
        {
            character.life.revive();
        }

        // A client begins without them.
        character.buffs.Clear();
        character.doubleUntil = 0;
        SheetFeature.values(player, character);
        TablesFeature.skills(player, character.clazz);
        character.bag.show(player);
        SheetFeature.clothes(player, character);
        if (player.server.world.maps.TryGetValue(character.map, out var map))
        {
            // The division drops the part within a tile and place multiplies back, so a character
            // saved two and a half tiles from the left stands exactly two tiles from it.
            go(player, character, map, character.x / GameMap.TileSize, character.y / GameMap.TileSize);
        }
        else
        {
            var first = isPastLessons(character) ? village(player) : player.server.world.maps[NewcomersField];
            go(player, character, first, first.start[0], first.start[1]);
        }
    }

    /// <summary>Takes a player somewhere by a word or a menu. True if they could leave.</summary>
    public static bool carry(Visitor visitor, GameMap map, int column, int row, bool isDuel = false)
    {
        // canLeave has already told the player why, so callers need no message of their own when
        // this returns false.
        if (!canLeave(visitor))
        {
            return false;
        }

        go(visitor.player, visitor.character, map, column, row, isTeleport: true, isDuel);
        return true;
    }

    /// <summary>The dead stay where they fell until they are revived, and are told so.</summary>
    public static bool canLeave(Visitor visitor)
    {
        if (visitor.character.isDead)
        {
            visitor.notify("Hãy hồi sinh trước khi đi nơi khác.");
        }

        return !visitor.character.isDead;
    }

    public static void go(PlayerSession player, Character character, GameMap map, int column, int row, bool isTeleport = false, bool isDuel = false)
    {
        // Leaving comes first, while the character still holds the old map and position.
        player.leaveMap();
        character.map = map.id;
        place(character, column, row);
        player.send(CHANGE_MAP, w =>
        {
            w.writeShort(map.id);
            w.writeShort(column);
            w.writeShort(row);
            w.writeShort(map.id);
            w.writeUTF(map.name);
            var tiles = map.describeTiles();
            w.writeShort(tiles.Length);
            w.write(tiles);
            // A kind of -1 says that there is no backdrop, and then no bottom follows; a reader
            // must branch on it to stay in step.
            w.writeByte(map.backdrop?.kind ?? -1);
            if (map.backdrop != null)
            {
                w.writeShort(map.backdrop.bottom);
            }

            var decorations = map.describeDecorations();
            w.writeShort(decorations.Length);
            w.write(decorations);
            w.writeByte(map.exits.Length);
            foreach (var exit in map.exits)
            {
                w.writeShort(GameMap.middle(exit.at[0]));
                w.writeShort(GameMap.middle(exit.at[1]));
                // Each exit must lead to a known map: the indexer throws on a missing id, here
                // while the message is being written.
                w.writeUTF(player.server.world.maps[exit.to].name);
            }

            w.writeBoolean(isTeleport);
            // The zone is taken from the character as it is, so a caller that wants another one
            // sets it before calling go.
            w.writeByte(character.zone);
            // A duel wins over the pet garden: with isDuel set, the map's id is not looked at.
            w.writeByte(isDuel ? DuelMap : map.id == GameWorld.PetGarden ? PetMap : OrdinaryMap);
            w.writeBoolean(map.isVillage);
            w.writeBoolean(isDuel);
        });
    }

    private static void travel(Visitor visitor, short[] numbers)
    {
        // Without a number FirstOrDefault gives 0, so the bare word leads to map 0, the newcomers'
        // field.
        if (visitor.player.server.world.maps.GetValueOrDefault(numbers.FirstOrDefault()) is { } map)
        {
            carry(visitor, map, map.start[0], map.start[1]);
        }
        else
        {
            visitor.notify("Không có bản đồ này.");
        }
    }

    /// <summary>Puts a player a little to the right of where they think that they are.</summary>
    private static void pull(Visitor visitor, short[] numbers)
    {
        var (character, map) = (visitor.character, visitor.zone.map);
        // The sum is an int, so it can't overflow before it is clamped to the map's pixels, 0 to
        // width * TileSize - 1. A negative number pulls to the left, and none leaves x as it is.
        character.x = (short)Math.Clamp(character.x + numbers.FirstOrDefault(), 0, map.width * GameMap.TileSize - 1);
        // Nobody is left out of this message, so the pulled player's client learns the new
        // position too.
        PeopleFeature.placeOf(character).show(visitor.zone);
    }

    private static void move(Visitor visitor, myReader r)
    {
        var (player, character, zone) = visitor;
        (character.x, character.y) = (r.readShort(), r.readShort());
        // Checked against the position just stored. Whoever takes an exit has left this zone, so
        // the return skips telling it of the move.
        if (zone.map.exitNear(character.x, character.y) is { } exit)
        {
            go(player, character, player.server.world.maps[exit.to], exit.arrive[0], exit.arrive[1]);
            return;
        }

        PeopleFeature.moved(zone, character);
    }

    private static void goHome(PlayerSession player, myReader r)
    {
        var isRevivedInPlace = r.readByte() == 1;
        // Registered with on rather than onMap, so there may be no character yet, or one that
        // stands on no map; both are checked before use.
        if (player.character is not { } character)
        {
            return;
        }

        // Reviving needs the zone, which only a visitor has. It comes before the values are sent,
        // so that they show the revived character.
        if (player.visitor is { } visitor && character.isDead)
        {
            HealthFeature.revive(visitor.zone, character);
        }

        SheetFeature.values(player, character);
        if (!isRevivedInPlace)
        {
            var home = village(player);
            go(player, character, home, home.start[0], home.start[1], isTeleport: true);
        }
    }

    /// <summary>Auto-play returns to where it trained.</summary>
    private static void goBack(Visitor visitor, myReader r)
    {
        var (map, zone, x, y) = (r.readShort(), r.readByte(), r.readShort(), r.readShort());
        // The error flag is looked at after all four reads, so one check covers them. The way
        // leads only from a village to a map that is none. canLeave stands last because it
        // notifies the dead, who thus hear of it only when the rest of the request holds.
        if (visitor.zone.map.isVillage && !r.hasError && zone is >= 0 and < GameWorld.ZonesOfMap
            && visitor.player.server.world.maps.GetValueOrDefault(map) is { isVillage: false } field && canLeave(visitor))
        {
            // go leaves the map as well, but by then the zone would already be overwritten;
            // leaving here happens under the old number.
            visitor.player.leaveMap();
            visitor.character.zone = zone;
            go(visitor.player, visitor.character, field,
                Math.Clamp(x / GameMap.TileSize, 0, field.width - 1), Math.Clamp(y / GameMap.TileSize, 0, field.height - 1), isTeleport: true);
        }
    }

    /// <summary>
    /// First throws if no map is a village, so the world needs at least one.
    /// </summary>
    private static GameMap village(PlayerSession player) => player.server.world.maps.Values.First(map => map.isVillage);

    /// <summary>The record of the lessons begins with the current one, or -1 once they are over.</summary>
    private static bool isPastLessons(Character character) => character.records.GetValueOrDefault(KeptRecords.HELP) is [-1, ..];

    private static void zones(PlayerSession player, myReader r) => player.send(UPDATE_STATUS_AREA, w =>
    {
        w.writeByte(GameWorld.ZonesOfMap);
        for (var zone = 0; zone < GameWorld.ZonesOfMap; zone++)
        {
            w.writeByte(0);
            w.writeByte(0);
        }

        // Names count from 1 but zones from 0: "Khu 1" is zone 0, the number that changeZone
        // expects back.
        for (var zone = 1; zone <= GameWorld.ZonesOfMap; zone++)
        {
            w.writeUTF("Khu " + zone);
        }
    });

    private static void changeZone(Visitor visitor, myReader r)
    {
        var zone = r.readByte();
        var (player, character, _) = visitor;
        // The range is tested first, so a wrong number is dropped silently and only a valid one
        // can bring the dead their notice.
        if (zone is < 0 or >= GameWorld.ZonesOfMap || !canLeave(visitor))
        {
            return;
        }

        // The rival stays on this ring, and so does the way back.
        if (visitor.zone.map.id == GameWorld.DuelRing)
        {
            visitor.notify("Hãy đấu xong trước khi đổi khu.");
            return;
        }

        // The map stays the same, so go and its description aren't needed, but the order is as
        // there: leave under the old zone, then store the new one. The position is only sent, in
        // tiles, and not changed.
        player.leaveMap();
        character.zone = zone;
        player.send(CHANGE_AREA, w =>
        {
            w.writeByte(zone);
            w.writeShort(character.x / GameMap.TileSize);
            w.writeShort(character.y / GameMap.TileSize);
        });
    }

    /// <summary>
    /// Gives the tile's upper left corner in pixels: column 3 becomes 3 * TileSize.
    /// </summary>
    private static void place(Character character, int column, int row) =>
        (character.x, character.y) = ((short)(column * GameMap.TileSize), (short)(row * GameMap.TileSize));
}
