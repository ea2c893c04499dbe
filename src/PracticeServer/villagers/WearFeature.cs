using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Villagers;

/// <summary>What stands in a village and can be worn down, such as a training post: it loses health, and is mended in time.</summary>
internal static class WearFeature
{
    private static readonly TimeSpan step = TimeSpan.FromSeconds(2);
    private const int StepsOfLife = 10;

    public static void register(GameServer server)
    {
        var steps = 0;
        server.every(step, () =>
        {
            steps = (steps + 1) % StepsOfLife;
            foreach (var zone in server.world.zones.Where(zone => zone.visitors.Count > 0))
            {
                foreach (var villager in zone.map.villagers.OfType<DrawnVillager>().Where(villager => villager.health > 0))
                {
                    zone.tell(UPDATE_HP_NPC, w =>
                    {
                        w.writeByte(0);
                        w.writeShort(villager.health * (StepsOfLife - steps) / StepsOfLife);
                        w.writeShort(villager.health);
                        w.writeByte(villager.id);
                    });
                }
            }
        });
    }
}
