/*
 * Every three seconds, in zones with visitors, lets living bots without an enemy strike the
 * nearest free prey within sight. The blow goes through FightFeature like a player's, but a kill
 * is only announced, without loot or experience.
 */
using Vardeen.PracticeServer.Monsters;
using Vardeen.PracticeServer.People;

namespace Vardeen.PracticeServer.Fights;

/// <summary>The server's own players hunt what comes near them.</summary>
internal static class BotHunt
{
    private const int Sight = 130;
    private static readonly TimeSpan step = TimeSpan.FromSeconds(3), flight = TimeSpan.FromSeconds(1.5);

    public static void register(GameServer server) => server.every(step, () =>
    {
        foreach (var zone in server.world.zones.Where(zone => zone.visitors.Count > 0))
        {
            foreach (var bot in zone.bots.Where(static bot => bot is { isDead: false, enemy: null }))
            {
                hunt(server, zone, bot);
            }
        }
    });

    /// <summary>
    /// The comparison is strict, so a monster equally far from a visitor and the bot is left to the
    /// visitor.
    /// </summary>
    private static void hunt(GameServer server, Zone zone, Bot bot)
    {
        // What a player stands nearer to is left to them.
        bool isFree(Monster monster) => monster is { enemy: null, kind.isPrey: true }
            && zone.visitors.TrueForAll(visitor => monster.distanceTo(visitor.character) > monster.distanceTo(bot));
        // The order matters: the strike does its harm while the condition is tested, and is true
        // only if the prey fell.
        if (zone.nearestTo(bot, isFree) is { } prey && prey.distanceTo(bot) < Sight
            && FightFeature.strike(server.world, zone, bot, bot.someSkill(server.world, server.millis), [prey]))
        {
            // Clients show the blow first.
            server.after(flight, () => FightFeature.tellDeath(zone, bot, prey));
        }
    }
}
