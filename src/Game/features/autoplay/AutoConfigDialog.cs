namespace Vardeen.Features.AutoPlay;

/// <summary>Settings of auto-play. Not drawn yet.</summary>
public class AutoConfigDialog : MainDialog
{
    public static int autoSpeed;

    public static void initStatics() => autoSpeed = 2;
}
