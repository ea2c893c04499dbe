/*
 * Opens a ranking board by service or by word, where a missing number means Top, and turns the
 * pages of the listing last shown. A page request without such a listing is ignored.
 */
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Rankings;

/// <summary>Turns the pages of the list that a player looks at.</summary>
internal static class RankingFeature
{
    public static void register(GameServer server)
    {
        server.onMap(LIST_SERVER, (visitor, r) => visitor.listing?.show(visitor, r.readByte()));
        server.services["bxh"] = static visitor => rank(visitor, Listing.Top);
        server.onWord("bxh", static (visitor, numbers) => rank(visitor, (sbyte)numbers.FirstOrDefault(Listing.Top)), (Listing.Top, Listing.Rivals));
    }

    private static void rank(Visitor visitor, sbyte sort) => new RankingTalk(sort).begin(visitor, 0);
}
