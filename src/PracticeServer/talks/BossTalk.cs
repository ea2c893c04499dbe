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
        if (bosses(visitor).ElementAtOrDefault(row) is { monster: not null } boss)
        {
            travel(visitor, boss);
        }
    }

    /// <summary>Puts the player beside a living boss: one of this map, or else the one nearest to their level. False if they can't get there.</summary>
    public static bool travelToPrey(Visitor visitor)
    {
        var prey = bosses(visitor).Where(static boss => !boss.monster.isDown)
            .OrderByDescending(boss => boss.zone == visitor.zone).ThenBy(boss => Math.Abs(boss.monster.kind.level - visitor.character.level)).FirstOrDefault();
        if (prey.monster == null)
        {
            visitor.notify("Lúc này không có Boss nào còn sống.");
            return false;
        }

        return travel(visitor, prey);
    }

    private static bool travel(Visitor visitor, (Zone zone, Monsters.Monster monster) boss) =>
        TravelFeature.carry(visitor, boss.zone.map, boss.monster.x / GameMap.TileSize, boss.monster.y / GameMap.TileSize);

    private static IEnumerable<(Zone zone, Monsters.Monster monster)> bosses(Visitor visitor) =>
        from zone in visitor.player.server.world.zones
        where zone.number == visitor.zone.number
        from monster in zone.monsters
        where monster.spawn.isBoss
        select (zone, monster);
}
