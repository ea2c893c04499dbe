using Vardeen.PracticeServer.People;

namespace Vardeen.PracticeServer.Talks;

/// <summary>The player sleeps well, and wakes with all health and mana.</summary>
public sealed record RestTalk(string text) : Talk
{
    protected override void send(Visitor visitor, int villager)
    {
        if (!visitor.character.isDead)
        {
            HealthFeature.rest(visitor);
            visitor.notify(text);
        }
    }
}
