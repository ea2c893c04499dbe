/*
 * Looks up the clan of whoever talks and hands it to ClanFeature.showCard; somebody without a clan
 * gets a notice on how to come by one.
 */
using Vardeen.PracticeServer.Talks;

namespace Vardeen.PracticeServer.Clans;

/// <summary>Shows the player's own clan.</summary>
public sealed record ClanCardTalk : Talk
{
    protected override void send(Visitor visitor, int villager)
    {
        if (visitor.player.server.world.society.clanOf(visitor.character) is { } clan)
        {
            ClanFeature.showCard(visitor, clan);
        }
        else
        {
            visitor.player.notice("Bạn chưa ở trong bang nào. Hãy lập một bang, hoặc xin vào bang của bạn bè.");
        }
    }
}
