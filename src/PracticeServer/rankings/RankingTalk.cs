/*
 * Builds a Listing for the board that sort selects and shows its first page. Clans have their own
 * rows, while the other boards list everyone and differ only in title and in the line under each
 * name. The Listing stays with the visitor, so later pages are written by the same row writer
 * without coming back here.
 */
using Vardeen.PracticeServer.Clans;
using Vardeen.PracticeServer.Social;
using Vardeen.PracticeServer.Talks;

namespace Vardeen.PracticeServer.Rankings;

/// <summary>A board that ranks players or clans.</summary>
public sealed record RankingTalk(sbyte sort) : Talk
{
    private static readonly Dictionary<sbyte, string> titles = new()
    {
        [Listing.Top] = "Cao thủ võ lâm",
        [Listing.Veterans] = "Thợ săn Boss",
        [Listing.Clans] = "Bang hội mạnh nhất",
        [Listing.Rivals] = "Võ đài",
    };

    private string title => titles.GetValueOrDefault(sort, titles[Listing.Top]);

    protected override void send(Visitor visitor, int villager)
    {
        var server = visitor.player.server;
        (sort == Listing.Clans ? clans(server) : people(server, visitor.character)).show(visitor);
    }

    private Listing people(GameServer server, Character self)
    {
        var world = server.world;
        var all = server.everyone.ToList();
        // Rows follow the order of server.everyone, copied once so that places hold still between
        // pages. IndexOf gives -1 for a character not in it, and no own row is then added.
        return new Listing(sort, title, all.Count, (w, place) => PersonEntry.write(w, server, all[place], lineOf(world, all[place]))) { self = all.IndexOf(self) };
    }

    /// <summary>
    /// Figures are derived from level and id: level 10 with id 9 reads as 3 wins and 2 losses.
    /// </summary>
    private string lineOf(GameWorld world, Character person) => sort switch
    {
        Listing.Top => $"Cấp {person.level}, lực chiến {person.sheet.power}",
        Listing.Rivals => $"Thắng {person.level / 3} trận, thua {person.id % 7} trận",
        _ => $"Đã hạ {person.level * 12} Boss cùng bang {world.society.clanOf(person)?.name ?? "bạn bè"}, và vẫn còn muốn đi săn thêm nữa",
    };

    private Listing clans(GameServer server)
    {
        var clans = server.world.society.clans;
        return new Listing(sort, title, clans.Count, (w, place) => write(w, clans[place]));
    }

    private static void write(myWriter w, ClanHall clan)
    {
        w.writeUTF(clan.name);
        w.writeInt(clan.id);
        w.writeShort(clan.icon);
        w.writeUTF(clan.tag);
        w.writeUTF(clan.slogan);
    }
}
