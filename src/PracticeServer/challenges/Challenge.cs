using Vardeen.PracticeServer.Monsters;

namespace Vardeen.PracticeServer.Challenges;

/// <summary>A monster with a picture of digits over it, which its player types.</summary>
public sealed record Challenge(Monster monster, int number)
{
    public string typed { get; set; } = "";
}
