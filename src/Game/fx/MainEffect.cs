namespace Vardeen.Fx;

public partial class MainEffect
{
}
