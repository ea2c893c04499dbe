namespace Vardeen.Fx.Animations;

/// <summary>The downloaded frames of an effect in two layers.</summary>
public sealed class EffectData(short id)
{
    public readonly short id = id;

    /// <summary>Null while they are still to come.</summary>
    public sbyte[]? data;
    public long timeRemove = GameCanvas.timeNow;
}
