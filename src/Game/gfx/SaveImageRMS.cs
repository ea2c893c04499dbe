namespace Vardeen.Gfx;

public partial class SaveImageRMS
{
}
