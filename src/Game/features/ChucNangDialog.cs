namespace Vardeen.Features;

public partial class ChucNangDialog : MainDialog
{
}
