using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Talks;

/// <summary>The bosses of the world, whether they live, and a way to each.</summary>
public sealed record BossTalk : Talk
{
    // Clients know their list of bosses by these.
    private const int Villager = -130, Menu = 113;

    protected override void send(Visitor visitor, int villager) => visitor.send(DYNAMIC_MENU, w =>
        MenuTalk.write(w, Villager, Menu, "Danh sách Boss", [.. bosses(visitor).Select(boss =>
            $"Boss: {boss.monster.kind.name} [{(boss.monster.isDown ? "Đã chết" : "Đang sống")}]:{boss.monster.kind.id}")]));

    /// <summary>Puts the player beside the boss of a row.</summary>
    public static void travel(Visitor visitor, int row)
    {
        if (bosses(visitor).ElementAtOrDefault(row) is { monster: { } boss, zone: var zone })
        {
            TravelFeature.go(visitor.player, visitor.character, zone.map, boss.x / GameMap.TileSize, boss.y / GameMap.TileSize, isTeleport: true);
        }
    }

    private static IEnumerable<(Zone zone, Monsters.Monster monster)> bosses(Visitor visitor) =>
        from zone in visitor.player.server.world.zones
        where zone.number == visitor.zone.number
        from monster in zone.monsters
        where monster.spawn.isBoss
        select (zone, monster);
}
