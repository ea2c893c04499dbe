namespace Vardeen.PracticeServer.People;

/// <summary>Lets the other players that the server plays walk about.</summary>
internal static class BotFeature
{
    // They decide a few times a second, and cross this many points meanwhile.
    private static readonly TimeSpan step = TimeSpan.FromMilliseconds(250);
    private const int StepLength = 40, LongestRest = 24;

    public static void register(GameServer server)
    {
        foreach (var zone in server.world.zones)
        {
            zone.bots.AddRange(zone.map.bots.Select(entry => make(server.world, zone, entry)));
        }

        server.every(step, () => walk(server.world));
    }

    private static Bot make(GameWorld world, Zone zone, BotEntry entry) => new()
    {
        id = world.newId(),
        name = entry.name,
        clazz = entry.clazz,
        head = entry.head,
        hair = entry.hair,
        eye = entry.eye,
        level = entry.level,
        worn = entry.worn,
        clan = entry.clan,
        mount = entry.mount,
        walk = entry.walk,
        x = (short)GameMap.middle(entry.walk[0][0]),
        y = (short)GameMap.middle(entry.walk[0][1]),
        map = zone.map.id,
        zone = zone.number,
    };

    private static void walk(GameWorld world)
    {
        foreach (var zone in world.zones)
        {
            foreach (var bot in zone.bots.Where(bot => bot.walk.Length > 1 && --bot.pause < 0))
            {
                bot.stop = (bot.stop + 1) % bot.walk.Length;
                var (x, y) = (GameMap.middle(bot.walk[bot.stop][0]), GameMap.middle(bot.walk[bot.stop][1]));
                bot.pause = (Math.Abs(x - bot.x) + Math.Abs(y - bot.y)) / StepLength + Random.Shared.Next(LongestRest);
                (bot.x, bot.y) = ((short)x, (short)y);
                PeopleFeature.moved(zone, bot);
            }
        }
    }
}
