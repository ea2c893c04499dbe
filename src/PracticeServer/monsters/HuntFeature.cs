using Vardeen.PracticeServer.Fights;

namespace Vardeen.PracticeServer.Monsters;

/// <summary>Brings monsters down without a fight, for whoever tries the game.</summary>
internal static class HuntFeature
{
    public static void register(GameServer server) => server.onWord("nga", (visitor, _) => hunt(visitor));

    /// <summary>The nearest one falls, and leaves something.</summary>
    private static void hunt(Visitor visitor)
    {
        if (visitor.zone.nearestTo(visitor.character, static monster => monster.kind.isPrey) is { } prey)
        {
            MonsterFeature.fall(visitor.zone, prey);
            FightFeature.reward(visitor, prey);
        }
    }
}
