/*
 * Shows statuses, sparkles and floating words on the player who asks for them, by telling the
 * whole zone. Nothing is stored or changed on the server, so whoever arrives afterwards isn't told
 * of them here.
 */
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Effects;

/// <summary>What befalls a player by itself: statuses, blessings, sparkles and words over the head.</summary>
internal static class StatusFeature
{
    private const int UsualSeconds = 8, Shake = 5, LastStatus = 13;

    public static void register(GameServer server)
    {
        // An effect by its number, and for how many seconds.
        server.onWord("trangthai", (visitor, numbers) => tell(visitor, EFF_SERVER, w =>
        {
            w.writeByte(numbers.FirstOrDefault());
            writeTarget(w, visitor);
            // The second number is the duration: 3 alone lasts 8 seconds, 3 with 20 lasts 20.
            w.writeShort(numbers.ElementAtOrDefault(1, UsualSeconds));
            w.writeByte(Shake);
            // The first monster of the zone, fallen or not, or -1 where there is none.
            w.writeShort(visitor.zone.monsters.FirstOrDefault()?.id ?? -1);
        }), (0, LastStatus), (0, short.MaxValue));
        server.onWord("laplanh", (visitor, numbers) => tell(visitor, EFF_PLUS_TIME, w =>
        {
            writeTarget(w, visitor);
            w.writeByte(numbers.FirstOrDefault());
            w.writeByte(numbers.ElementAtOrDefault(1, UsualSeconds));
        }), (0, sbyte.MaxValue), (0, sbyte.MaxValue));
        server.onWord("chubay", (visitor, _) => tell(visitor, SHOW_NUM_EFF, w =>
        {
            writeTarget(w, visitor);
            w.writeUTF("May mắn!");
            w.writeByte(visitor.character.id);
        }));
    }

    /// <summary>
    /// LINQ's method of this name would give 0 for a missing number; this one gives the caller's
    /// own fallback. Only the upper end is checked, so the index must not be negative.
    /// </summary>
    private static short ElementAtOrDefault(this short[] numbers, int index, short otherwise) => index < numbers.Length ? numbers[index] : otherwise;

    private static void tell(Visitor visitor, sbyte command, Action<myWriter> write) => visitor.zone.tell(command, write);

    private static void writeTarget(myWriter w, Visitor visitor)
    {
        w.writeByte(ActorKind.Person);
        w.writeShort(visitor.character.id);
    }
}
