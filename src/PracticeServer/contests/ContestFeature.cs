/*
 * Takes players to a duel, an arena or a siege by word and sends the figures shown there. register
 * sets up the arena's houses once and listens for arrivals, so arena and siege figures follow from
 * the map a player reaches, not from the word used. The duel's messages are instead sent by duel
 * itself, right after the journey. Team and siege figures are constants and don't change with
 * play.
 */
using Vardeen.PracticeServer.Monsters;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Contests;

/// <summary>Takes a player to a duel, an arena or a siege, with whatever is counted there.</summary>
internal static class ContestFeature
{
    private const short Arena = 53, Siege = 83, Fields = 8;
    private const int Fighters = 1, DuelBegins = 1, SecondsToDuel = 20;
    private const int Holder = 0, Countdowns = 1, Lines = 2, HoldersIcon = 3;

    /// <summary>
    /// The order of the rows is the order of sending; tellArena makes one message of each.
    /// </summary>
    private static readonly (sbyte team, sbyte houses, short players)[] teams = [(3, 3, 12), (4, 2, 9), (5, 0, 4), (2, 3, 15)];

    /// <summary>The four houses of the arena, and the tile of each.</summary>
    private static readonly (short kind, int column, int row)[] houses = [(89, 5, 20), (90, 10, 20), (91, 15, 20), (92, 20, 20)];

    public static void register(GameServer server)
    {
        // Each zone of the arena map gets houses of its own, with their own ids, so one zone's
        // houses are separate from another's.
        foreach (var zone in server.world.zones.Where(zone => zone.map.id == Arena))
        {
            // The join leaves out a house whose kind isn't among the known monsters. A single tile
            // serves as both spawn and whole walk, which keeps the house in its place.
            zone.monsters.AddRange(
                from house in houses
                join kind in server.world.creatures.monsters on house.kind equals kind.id
                let tile = new[] { house.column, house.row }
                select new Monster(server.world.newId(), kind, new Spawn(house.kind, [tile]), new Walk([tile], pace: 1)));
        }

        server.onWord("dau", (visitor, _) => duel(visitor));
        server.onWord("chientruong", (visitor, _) => go(visitor, server.world.maps[Arena]));
        server.onWord("congthanh", (visitor, _) => go(visitor, server.world.maps[Siege]));
        server.arrived += visitor =>
        {
            if (visitor.zone.map.id == Arena)
            {
                tellArena(visitor);
            }
            else if (visitor.zone.map.id == Siege)
            {
                tellSiege(visitor);
            }
        };
    }

    /// <summary>
    /// Leads to the map's start tile. The result matters to duel, which must not announce a fight
    /// after a journey that failed.
    /// </summary>
    private static bool go(Visitor visitor, GameMap map, bool isDuel = false) =>
        TravelFeature.carry(visitor, map, map.start[0], map.start[1], isDuel);

    /// <summary>The player watches two others of the map, or fights where there are none.</summary>
    private static void duel(Visitor visitor)
    {
        var server = visitor.player.server;
        if (!go(visitor, server.world.maps[Fields], isDuel: true))
        {
            return;
        }

        var fighters = server.world.zoneOf(visitor.character).bots.Take(2).ToArray();
        visitor.send(INFO_MI_NUONG, w =>
        {
            w.writeByte(Fighters);
            w.writeShort(visitor.character.id);
            w.writeShort(fighters.Length > 0 ? fighters[0].id : -1);
        });
        visitor.send(COMPETITION, w =>
        {
            w.writeByte(DuelBegins);
            w.writeByte(SecondsToDuel);
        });
    }

    private static void tellArena(Visitor visitor)
    {
        // The clock is read anew for each team, as Unix milliseconds, so the four messages may
        // differ slightly in time.
        foreach (var (team, houses, players) in teams)
        {
            visitor.send(STATUS_ARENA, w =>
            {
                w.writeByte(team);
                w.writeByte(houses);
                w.writeShort(players);
                w.writeByte(0);
                w.writeLong(DateTimeOffset.UtcNow.ToUnixTimeMilliseconds());
            });
        }
    }

    /// <summary>
    /// Three messages share one command, and the first byte of each tells which layout follows:
    /// holder, countdowns or lines.
    /// </summary>
    private static void tellSiege(Visitor visitor)
    {
        visitor.send(UPDATE_INFO_CLAN_HOLD, w =>
        {
            w.writeByte(Holder);
            w.writeInt(HoldersIcon);
            w.writeUTF("Liên Hoa Hội");
        });
        visitor.send(UPDATE_INFO_CLAN_HOLD, w =>
        {
            w.writeByte(Countdowns);
            // The number of pairs that follow, each a short and its caption; another pair needs a
            // higher count here.
            w.writeByte(2);
            w.writeShort(95);
            w.writeUTF("Đợt công thành");
            w.writeShort(1805);
            w.writeUTF("Kết thúc");
        });
        visitor.send(UPDATE_INFO_CLAN_HOLD, w =>
        {
            w.writeByte(Lines);
            // Again a count, this time of the texts below, and it has to match them.
            w.writeByte(2);
            w.writeUTF("Cổng thành: 3/4");
            w.writeUTF("Phe công: 24 người");
        });
    }
}
