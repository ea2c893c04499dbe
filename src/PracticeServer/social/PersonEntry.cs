/*
 * Writes one person in the order the client reads: looks, level, worn pieces, presence, an
 * optional line and the clan.
 */
namespace Vardeen.PracticeServer.Social;

/// <summary>Somebody in a list: a friend, or with a line about them in any other.</summary>
internal static class PersonEntry
{
    public static void write(myWriter w, GameServer server, Character person, string? line = null)
    {
        w.writeUTF(person.name);
        w.writeByte(person.head);
        w.writeByte(person.eye);
        w.writeByte(person.hair);
        w.writeShort(person.level);
        w.writeByte(person.worn.Count);
        foreach (var (kind, look) in person.worn)
        {
            w.writeByte(look);
            w.writeByte(kind);
        }

        w.writeBoolean(server.isAround(person));
        // The line has no mark of its own, so only lists whose reader expects one may pass it.
        if (line != null)
        {
            w.writeUTF(line);
        }

        // An icon of -1 means that no clan name or rank follows.
        w.writeShort(person.clan?.icon ?? -1);
        if (person.clan is { } clan)
        {
            w.writeUTF(clan.name);
            w.writeByte(clan.rank);
        }
    }
}
