/*
 * Carries the visitor to the start of the map with this number, which the world's maps must hold
 * or the lookup throws.
 */
using Vardeen.PracticeServer.Talks;

namespace Vardeen.PracticeServer.Voyages;

/// <summary>Somebody shows the way to another map.</summary>
public sealed record JourneyTalk(short map) : Talk
{
    protected override void send(Visitor visitor, int villager)
    {
        var goal = visitor.player.server.world.maps[map];
        TravelFeature.carry(visitor, goal, goal.start[0], goal.start[1]);
    }
}
