namespace Vardeen.Features.Treasure;

/// <summary>Upgrades of the treasure. Not drawn yet: it closes with its first step.</summary>
public class DragonFlagDialog : MainDialog
{
}
