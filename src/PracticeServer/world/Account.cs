namespace Vardeen.PracticeServer.World;

public sealed class Account
{
    public required string name { get; init; }
    public required string password { get; init; }
    public int stamina { get; set; } = 1000;
    public int arenaPoints { get; set; }

    /// <summary>Settings that the client keeps here, by number. One that it never saved is missing.</summary>
    public Dictionary<int, sbyte[]> records { get; init; } = [];
}
