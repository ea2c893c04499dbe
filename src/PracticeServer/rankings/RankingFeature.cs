using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Rankings;

/// <summary>Turns the pages of the list that a player looks at.</summary>
internal static class RankingFeature
{
    public static void register(GameServer server)
    {
        server.onMap(LIST_SERVER, (visitor, r) => visitor.listing?.show(visitor, r.readByte()));
        server.onWord("bxh", (visitor, numbers) => new RankingTalk("Cao thủ võ lâm", (sbyte)numbers.FirstOrDefault(Listing.Top)).begin(visitor, 0));
    }
}
