namespace Vardeen.Fx;

/// <summary>A frame of an effect in two layers.</summary>
public class FrameEff
{
}
