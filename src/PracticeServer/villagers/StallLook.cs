namespace Vardeen.PracticeServer.Villagers;

/// <summary>What belongs to a stall's picture: its frames, and where its seller stands.</summary>
public sealed record StallLook(int picture, sbyte frames, sbyte dx, sbyte dy)
{
    public static readonly StallLook unknown = new(0, 1, 0, 0);
}
