using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Talks;

/// <summary>A sentence in a bubble over the villager.</summary>
public sealed record SpeechTalk(string text) : Talk
{
    protected override void send(Visitor visitor, int villager) => visitor.send(CHAT_NPC, w =>
    {
        w.writeByte(villager);
        w.writeUTF(text);
    });
}
