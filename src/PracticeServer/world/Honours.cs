namespace Vardeen.PracticeServer.World;

/// <summary>Levels of what sets a character apart from others.</summary>
public sealed record Honours(sbyte vip = 0, sbyte soulRing = 0, sbyte title = 0, sbyte treasure = 0);
