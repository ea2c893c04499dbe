/*
 * Shows a list of rows under a title and keeps the talk behind each row on the server. TalkFeature
 * later finds the chosen row by its index in `choices`, so rows are sent in that same order.
 */
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Talks;

/// <summary>A menu, each entry with what follows it.</summary>
public sealed record MenuTalk(string title, Choice[] choices) : Talk
{
    private const int Menu = 1;

    /// <summary>
    /// BossTalk writes its list through this too, with its own villager and menu numbers. The title
    /// comes after the entries, and the entry count is one byte.
    /// </summary>
    public static void write(myWriter w, int villager, int menu, string title, IReadOnlyCollection<string> entries)
    {
        w.writeShort(villager);
        w.writeByte(menu);
        w.writeByte(entries.Count);
        foreach (var entry in entries)
        {
            w.writeUTF(entry);
        }

        w.writeUTF(title);
    }

    protected override void send(Visitor visitor, int villager) =>
        visitor.send(DYNAMIC_MENU, w => write(w, villager, Menu, title, Array.ConvertAll(choices, choice => choice.text)));
}
