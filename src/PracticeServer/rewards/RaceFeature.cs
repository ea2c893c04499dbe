/*
 * Answers the "duatop" service with two races, one running and one upcoming, in a single message.
 * Both are written by the same method, which puts the race's times first, then the ranked
 * characters, the visitor's own standing and the prizes. Nothing is stored: ranks and points are
 * worked out from the characters' levels at each request.
 */
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Rewards;

/// <summary>Two races: the highest level of all is sought now, the best of a class next week.</summary>
internal static class RaceFeature
{
    private const int Layout = 2, Upcoming = 1, Running = 2, PointsOfLevel = 1250;

    /// <summary>
    /// Fixed once per process, so all visitors see the same dates. The running race began 3 days
    /// before this and lasts 7, which leaves it 4 days from here.
    /// </summary>
    private static readonly DateTimeOffset start = DateTimeOffset.UtcNow;

    public static void register(GameServer server) => server.services["duatop"] = visitor => visitor.send(RANKING_EVENT, w =>
    {
        w.writeByte(Layout);
        w.writeByte(2);
        write(w, visitor, "Đua cấp mùa sen", "Toàn server", Running, start.AddDays(-3), [.. server.everyone], server.world.rewards.prizes);
        // Nobody is ranked yet, so the visitor's place comes out as 0. The range takes the first
        // prize alone and needs the table to have one.
        write(w, visitor, "Cao thủ cùng nghề", "Cùng nghề", Upcoming, start.AddDays(2), [], server.world.rewards.prizes[..1]);
    });

    private static void write(myWriter w, Visitor visitor, string name, string audience, int status, DateTimeOffset start, List<Character> ranked, Prize[] prizes)
    {
        const int days = 7, refreshSeconds = 60;
        var items = visitor.player.server.world.items;
        w.writeLong(status);
        w.writeUTF(name);
        w.writeUTF(audience);
        w.writeByte(status);
        w.writeUTF("Điểm cấp độ");
        w.writeUTF($"cấp × {PointsOfLevel}");
        w.writeLong(start.ToUnixTimeMilliseconds());
        w.writeLong(start.AddDays(days).ToUnixTimeMilliseconds());
        w.writeLong(DateTimeOffset.UtcNow.ToUnixTimeMilliseconds());
        // The time of the next refresh, a minute from now, is given only for a running race.
        w.writeLong(status == Running ? DateTimeOffset.UtcNow.AddSeconds(refreshSeconds).ToUnixTimeMilliseconds() : 0);
        w.writeShort(ranked.Count);
        for (var i = 0; i < ranked.Count; i++)
        {
            w.writeInt(i + 1);
            w.writeUTF(ranked[i].name);
            // Level 10 makes 12500 points.
            w.writeLong(PointsOfLevel * ranked[i].level);
            w.writeLong(ranked[i].level);
        }

        // IndexOf gives -1 for an unranked visitor, which becomes place 0 and goes with 0 points.
        var place = ranked.IndexOf(visitor.character) + 1;
        w.writeInt(place);
        w.writeLong(place == 0 ? 0 : PointsOfLevel * visitor.character.level);
        w.writeLong(visitor.character.level);
        w.writeByte(prizes.Length);
        foreach (var (from, to, gift) in prizes)
        {
            w.writeShort(from);
            w.writeShort(to);
            w.writeLong(gift.gold);
            w.writeInt(gift.gems);
            w.writeLong(gift.coin);
            w.writeShort(gift.things.Length);
            foreach (var item in gift.things)
            {
                w.writeByte(item.category);
                w.writeShort(item.id);
                w.writeInt(item.count);
                w.writeUTF(items.nameOf(item.thing));
                w.writeShort(items.iconOf(item.thing));
            }
        }
    }
}
