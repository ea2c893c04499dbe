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
            w.writeByte(numbers.FirstOrDefault());
            w.writeInt(Second * numbers.ElementAtOrDefault(1));
        }), (0, Points.Skills - 1), (0, short.MaxValue));
        server.onWord("quantri", (visitor, _) => visitor.send(ADMIN_LEVEL, w => w.writeByte(1)));
    }
}
