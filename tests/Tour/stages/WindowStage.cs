namespace Vardeen.Tour.Stages;

/// <summary>The test card: every primitive, transform and font, at each zoom.</summary>
internal static class WindowStage
{
    public static void play(Tourist tourist)
    {
        for (var zoom = 1; zoom <= 4; zoom++)
        {
            tourist.startShowcase("card", $"{zoom}");
            tourist.display.waitForStillness();
            tourist.capture($"zoom{zoom}");
        }
    }
}
