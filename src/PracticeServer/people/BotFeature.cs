namespace Vardeen.PracticeServer.People;

/// <summary>Lets the other players that the server plays walk about.</summary>
internal static class BotFeature
{
    private const int Pace = 40, Speed = 6;

    public static void register(GameServer server)
    {
        foreach (var zone in server.world.zones)
        {
            zone.bots.AddRange(zone.map.bots.Select(entry => make(server.world, zone, entry)));
        }

        server.every(Walk.step, () => walk(server.world));
    }

    /// <summary>Another player as an entry describes them, on a zone's map.</summary>
    public static Bot make(GameWorld world, Zone zone, BotEntry entry)
    {
        var walk = new Walk(entry.walk, Pace);
        var bot = new Bot
        {
            id = world.newId(),
            name = entry.name,
            clazz = entry.clazz,
            head = entry.head,
            hair = entry.hair,
            eye = entry.eye,
            level = entry.level,
            worn = new(entry.worn),
            clan = entry.clan,
            // Every copy of a map has a stall of its own.
            stall = entry.stall is { } stall ? stall with { offers = [.. stall.offers] } : null,
            mount = entry.mount,
            pet = world.pets.ElementAtOrDefault(entry.pet)?.make(),
            isGlinting = entry.isGlinting,
            sells = entry.sells ?? [],
            villager = entry.villager,
            talk = entry.talk,
            walk = walk,
            speed = Speed + world.creatures.mounts.speeds.ElementAtOrDefault(entry.mount),
            x = walk.x,
            y = walk.y,
            map = zone.map.id,
            zone = zone.number,
        };
        bot.wardrobe.begin(world.items);
        return bot;
    }

    /// <summary>Clients forget where somebody goes while they strike, so it is told at every step.</summary>
    private static void walk(GameWorld world)
    {
        foreach (var zone in world.zones)
        {
            zone.bots.ForEach(bot => bot.goOn(zone));
            var places = zone.bots.Where(static bot => !bot.isDead).Select(static bot => new Place(ActorKind.Person, bot.id, bot.goal.x, bot.goal.y)).ToList();
            zone.visitors.ForEach(visitor => Place.show(visitor, places));
        }
    }
}
