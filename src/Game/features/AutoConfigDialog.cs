/*
 * Holds a speed that starts at 2, separate from AutoPlay.AutoConfigDialog.autoSpeed.
 */
namespace Vardeen.Features;

public partial class AutoConfigDialog : MainDialog
{
    public static int autoSpeed = 2;
}
