namespace Vardeen.PracticeServer.Effects;

/// <summary>What a skill adds to somebody for a while.</summary>
public sealed class Buff(byte attribute, long value)
{
    public byte attribute { get; } = attribute;
    public long value { get; } = value;
}
