using Vardeen.PracticeServer.Characters;
using Vardeen.PracticeServer.Tables;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.World;

/// <summary>The way into the world, from map to map, between the copies of a map, and home.</summary>
internal static class TravelFeature
{
    private const int Zones = 3;

    public static void register(GameServer server)
    {
        server.on(CHANGE_MAP, (player, _) => arrive(player));
        server.on(OBJECT_MOVE, move);
        server.on(GO_HOME, goHome);
        server.on(UPDATE_STATUS_AREA, zones);
        server.on(CHANGE_AREA, changeZone);
    }

    /// <summary>Puts the chosen character on the map where it left, or in the village at first.</summary>
    public static void enter(PlayerSession player, Character character)
    {
        CharacterFeature.record(player, KeptRecords.BEGIN_GAME);
        CharacterFeature.record(player, KeptRecords.HELP);
        SheetFeature.values(player, character);
        TablesFeature.skills(player, character.clazz);
        SheetFeature.bag(player, character);
        SheetFeature.clothes(player, character);
        if (player.server.world.maps.TryGetValue(character.map, out var map))
        {
            go(player, character, map, character.x / GameMap.TileSize, character.y / GameMap.TileSize);
        }
        else
        {
            goToVillage(player, character);
        }
    }

    public static void go(PlayerSession player, Character character, GameMap map, int column, int row, bool isTeleport = false)
    {
        NeighbourFeature.vanish(player);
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
                w.writeUTF(player.server.world.maps[exit.to].name);
            }

            w.writeBoolean(isTeleport);
            w.writeByte(character.zone);
            w.writeByte(0);
            w.writeBoolean(map.isVillage);
            w.writeBoolean(false);
        });
    }

    /// <summary>The client stands on the map that it was sent to, and can see who else is there.</summary>
    private static void arrive(PlayerSession player)
    {
        if (player.character is { } character)
        {
            player.isOnMap = true;
            NeighbourFeature.appear(player, character);
            if (character.mount >= 0)
            {
                MountFeature.show(player, character);
            }
        }
    }

    private static void move(PlayerSession player, myReader r)
    {
        var (x, y) = (r.readShort(), r.readShort());
        // Until the client has arrived, its reports are of the map before.
        if (!player.isOnMap || player.character is not { } character)
        {
            return;
        }

        (character.x, character.y) = (x, y);
        var maps = player.server.world.maps;
        if (maps[character.map].exitNear(x, y) is { } exit)
        {
            go(player, character, maps[exit.to], exit.arrive[0], exit.arrive[1]);
            return;
        }

        NeighbourFeature.moved(player.server, character);
    }

    private static void goHome(PlayerSession player, myReader r)
    {
        var isRevivedInPlace = r.readByte() == 1;
        if (player.character is not { } character)
        {
            return;
        }

        SheetFeature.values(player, character);
        if (!isRevivedInPlace)
        {
            goToVillage(player, character, isTeleport: true);
        }
    }

    private static void goToVillage(PlayerSession player, Character character, bool isTeleport = false)
    {
        var village = player.server.world.maps.Values.First(map => map.isVillage);
        go(player, character, village, village.start[0], village.start[1], isTeleport);
    }

    private static void zones(PlayerSession player, myReader r) => player.send(UPDATE_STATUS_AREA, w =>
    {
        w.writeByte(Zones);
        for (var zone = 0; zone < Zones; zone++)
        {
            w.writeByte(0);
            w.writeByte(0);
        }

        for (var zone = 1; zone <= Zones; zone++)
        {
            w.writeUTF("Khu " + zone);
        }
    });

    private static void changeZone(PlayerSession player, myReader r)
    {
        var zone = r.readByte();
        if (zone is < 0 or >= Zones || player.character is not { } character)
        {
            return;
        }

        NeighbourFeature.vanish(player);
        character.zone = zone;
        player.send(CHANGE_AREA, w =>
        {
            w.writeByte(zone);
            w.writeShort(character.x / GameMap.TileSize);
            w.writeShort(character.y / GameMap.TileSize);
        });
    }

    private static void place(Character character, int column, int row) =>
        (character.x, character.y) = ((short)(column * GameMap.TileSize), (short)(row * GameMap.TileSize));
}
