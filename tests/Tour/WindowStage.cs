namespace Vardeen.Tour;

/// <summary>The test card: every primitive, transform and font, at each zoom.</summary>
public static class WindowStage
{
    public static Task play(Tourist tourist)
    {
        for (var zoom = 1; zoom <= 4; zoom++)
        {
            tourist.startClient("--test-card", $"{zoom}");
            tourist.display.waitForStillness();
            tourist.photograph($"zoom{zoom}");
        }

        return Task.CompletedTask;
    }
}
