namespace Vardeen.Fx.Animations;

/// <summary>Frame numbers in the order in which they are shown.</summary>
public sealed class Animation(sbyte[] frame)
{
    public readonly sbyte[] frame = frame;
}
