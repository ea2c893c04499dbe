namespace Vardeen.PracticeServer.Talks;

/// <summary>A line that passes over the player's screen.</summary>
public sealed record NoticeTalk(string text) : Talk
{
    protected override void send(Visitor visitor, int villager) => visitor.notify(text);
}
