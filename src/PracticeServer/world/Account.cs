namespace Vardeen.PracticeServer.World;

public sealed class Account
{
    public const int MostCharacters = 3;

    public required string name { get; init; }
    public required string password { get; init; }
    public int stamina { get; set; } = 1000;
    public int arenaPoints { get; set; }
    public List<Character> characters { get; init; } = [];

    /// <summary>Seconds that the next character to enter the world must wait, as if its last visit still ended.</summary>
    public sbyte wait { get; set; }

    /// <summary>When its auto-play ends, in milliseconds since 1970.</summary>
    public long autoUntil { get; set; }

    /// <summary>Settings that each of its characters begins with, by number.</summary>
    public Dictionary<int, sbyte[]> records { get; init; } = [];
}
