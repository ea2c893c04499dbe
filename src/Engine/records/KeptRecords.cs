namespace Vardeen.Records;

/// <summary>Numbers of the settings records that the server keeps for each character.</summary>
public static class KeptRecords
{
    public const sbyte SKILL = 0, HELP = 1, BEGIN_GAME = 2, AUTO = 3, TOUCH = 4;
}
