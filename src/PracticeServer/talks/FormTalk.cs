using System.Text.Json.Serialization;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Talks;

/// <summary>A form to fill in: each field with the text that stands in it at first.</summary>
public sealed record FormTalk(string title, Dictionary<string, string> fields, Talk? then = null) : Talk
{
    /// <summary>Takes the texts of a form that a feature has asked to fill in.</summary>
    [JsonIgnore]
    public Action<string[]>? whenFilled { get; init; }

    protected override void send(Visitor visitor, int villager) => visitor.send(DIALOG_MORE_OPTION_SERVER, w =>
    {
        w.writeShort(villager);
        w.writeByte(0);
        w.writeUTF(title);
        w.writeByte(fields.Count);
        foreach (var label in fields.Keys)
        {
            w.writeUTF(label);
            w.writeByte(0);
        }

        foreach (var text in fields.Values)
        {
            w.writeUTF(text);
        }

        w.writeByte(0);
    });
}
