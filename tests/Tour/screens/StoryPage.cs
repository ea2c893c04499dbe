namespace Vardeen.Tour.Screens;

/// <summary>The story that a newcomer is told.</summary>
internal sealed class StoryPage(Tourist tourist)
{
    private const int Middle = 256, SkipButton = 270;

    /// <summary>Waits until its first lines can be read.</summary>
    public static void awaitLines() => Thread.Sleep(3000);

    public void skip()
    {
        tourist.hands.clickThrough(Middle, SkipButton);
        Thread.Sleep(1500);
    }
}
