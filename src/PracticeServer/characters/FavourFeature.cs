/*
 * Registers words that grant double experience, a skill's rest or administrator rights, and a
 * service that opens the administrators' menu. The end of the doubling is kept on the character
 * and the rights on the session, so a new connection starts without them. A skill's rest is only
 * told to the client and not stored here.
 */
using Vardeen.PracticeServer.Talks;
using Vardeen.PracticeServer.Voyages;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Characters;

/// <summary>What the server grants a player for a while.</summary>
internal static class FavourFeature
{
    private const int DoubleExperience = 1, Minutes = 65, MillisOfMinute = 60_000;
    private const short Second = 1000;

    public static void register(GameServer server)
    {
        server.onWord("x2", (visitor, _) =>
        {
            // 65 minutes are 3,900,000 milliseconds from now. Saying the word again starts the
            // time anew instead of adding to it.
            visitor.character.doubleUntil = server.millis + Minutes * MillisOfMinute;
            visitor.send(X2_XP, w =>
            {
                w.writeByte(DoubleExperience);
                w.writeShort(Minutes);
            });
        });
        // A skill rests: its number, and for how many seconds.
        server.onWord("hoichieu", (visitor, numbers) => visitor.send(SKILL_COOLDOWN, w =>
        {
            // Numbers left out count as 0. With 3 and 10, the client is told skill 3 and 10,000.
            w.writeByte(numbers.FirstOrDefault());
            w.writeInt(Second * numbers.ElementAtOrDefault(1));
        }), (0, Points.Skills - 1), (0, short.MaxValue));
        server.onWord("quantri", (visitor, _) =>
        {
            visitor.player.isAdministrator = true;
            visitor.send(ADMIN_LEVEL, w => w.writeByte(1));
        });
        server.services["admin"] = static visitor =>
        {
            if (visitor.player.isAdministrator)
            {
                // Built anew at each call; after the bosses come the maps that have at least one
                // exit.
                menuOf(visitor.player.server.world).begin(visitor, 0);
            }
            else
            {
                visitor.notify("Bạn không phải là quản trị viên.");
            }
        };
    }

    /// <summary>Administrators look after the bosses, and go wherever they want.</summary>
    private static MenuTalk menuOf(GameWorld world) => new("Quản trị",
    [
        new Choice("Danh sách Boss", new BossTalk()),
        .. world.maps.Values.Where(static map => map.exits.Length > 0).Select(static map => new Choice(map.name, new JourneyTalk(map.id))),
    ]);
}
