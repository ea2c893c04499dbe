using Vardeen.PracticeServer.Drops;
using Vardeen.PracticeServer.Goods;

namespace Vardeen.PracticeServer.Monsters;

/// <summary>Until players can fight, a monster near them falls now and then, and leaves something.</summary>
internal static class HuntFeature
{
    private static readonly TimeSpan step = TimeSpan.FromSeconds(8);
    private const int Sight = 200, WholeMap = short.MaxValue;

    public static void register(GameServer server)
    {
        server.every(step, () =>
        {
            foreach (var zone in server.world.zones.Where(zone => zone.visitors.Count > 0))
            {
                hunt(zone.visitors[Random.Shared.Next(zone.visitors.Count)], Sight);
            }
        });
        server.onWord("nga", (visitor, _) => hunt(visitor, WholeMap));
    }

    /// <summary>Brings down the next of those that are near enough to the player.</summary>
    private static void hunt(Visitor visitor, int reach)
    {
        int distance(Monster monster) => Math.Abs(monster.walk.x - visitor.character.x) + Math.Abs(monster.walk.y - visitor.character.y);
        if (visitor.zone.monsters.Where(monster => monster is { isDown: false, kind.isPrey: true } && distance(monster) < reach).MinBy(distance) is not { } prey)
        {
            return;
        }

        MonsterFeature.fall(visitor.zone, prey);
        var loot = visitor.player.server.world.creatures.loot;
        DropFeature.drop(visitor, loot[Random.Shared.Next(loot.Length)], prey);
        if (prey.kind.trophy is { } trophy)
        {
            DropFeature.drop(visitor, Thing.questItem(trophy), prey);
        }
    }
}
