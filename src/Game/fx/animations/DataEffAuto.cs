namespace Vardeen.Fx.Animations;

/// <summary>The downloaded template of an effect that plays by itself.</summary>
public sealed class DataEffAuto(short id)
{
    public readonly short id = id;

    /// <summary>Null while it is still to come.</summary>
    public sbyte[]? data;
    public long timeremove = GameCanvas.timeNow;

    /// <summary>What came first was of no use.</summary>
    public bool isAskedAgain;
}
