namespace Vardeen.PracticeServer.World;

/// <summary>A character's clan as others see it. Ranks go from 127, the leader, down to 122.</summary>
public sealed record Clan(short icon, string name, sbyte rank, int id = 0)
{
    public const sbyte Leader = 127, Deputy = 126, Captain = 125, Newcomer = 122;
}
