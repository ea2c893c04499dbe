namespace Vardeen.Fx;

public partial class FrameEff
{
}
