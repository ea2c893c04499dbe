namespace Vardeen.Hud.Chat;

/// <summary>A painted line of a chat.</summary>
public sealed record MainTextChat(string text, sbyte color);
