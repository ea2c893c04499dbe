namespace Vardeen.Features.Functions;

/// <summary>The menu of all functions. Not drawn yet: it closes with its first step.</summary>
public class ChucNangDialog : MainDialog
{
}
