namespace Vardeen.Features;

/// <summary>Something that waits for the player's answer.</summary>
public class MainEvent
{
}
