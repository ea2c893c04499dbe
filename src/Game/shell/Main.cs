namespace Vardeen.Shell;

/// <summary>The one entry through which the machine drives the game.</summary>
public partial class Main
{
    public const bool isPC = true;
}
