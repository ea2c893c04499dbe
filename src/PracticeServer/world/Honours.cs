namespace Vardeen.PracticeServer.World;

/// <summary>Levels of what sets a character apart from others, and the monsters killed for the next one.</summary>
public sealed record Honours(sbyte vip = 0, sbyte soulRing = 0, sbyte title = 0, sbyte treasure = 0, int kills = 0);
