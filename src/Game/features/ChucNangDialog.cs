namespace Vardeen.Features;

/// <summary>The menu of all functions. Not drawn yet: it closes with its first step.</summary>
public class ChucNangDialog : MainDialog
{
}
