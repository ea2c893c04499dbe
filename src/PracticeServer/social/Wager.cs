using Vardeen.PracticeServer.Talks;

namespace Vardeen.PracticeServer.Social;

/// <summary>Challenges somebody, once the player has agreed to the stake.</summary>
internal sealed record Wager(string rival) : Talk
{
    public static void offer(Visitor visitor, string rival) =>
        new QuestionTalk($"Thách đấu {rival}? Ai thua mất {Duel.Stake} vàng.", new Wager(rival)).begin(visitor, 0);

    protected override void send(Visitor visitor, int villager) => DuelFeature.challenge(visitor, rival);
}
