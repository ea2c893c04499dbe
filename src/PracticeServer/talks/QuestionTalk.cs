/*
 * Asks a question whose two outcomes stay on the server: only the text is sent, and TalkFeature
 * picks `yes` or `no` from the visitor's current talk when the answer comes.
 */
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Talks;

/// <summary>A question to agree to or not.</summary>
public sealed record QuestionTalk(string text, Talk? yes = null, Talk? no = null) : Talk
{
    protected override void send(Visitor visitor, int villager) => visitor.send(DIALOG_SERVER, w =>
    {
        w.writeShort(villager);
        w.writeByte(0);
        w.writeUTF(text);
    });
}
