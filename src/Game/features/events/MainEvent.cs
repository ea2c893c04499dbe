namespace Vardeen.Features.Events;

/// <summary>Something that waits for the player's answer.</summary>
public class MainEvent
{
}
