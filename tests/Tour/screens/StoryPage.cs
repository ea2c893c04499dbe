/*
 * Waits for a newcomer's story and skips it. Both methods await the story's screen themselves, so
 * skip also works without awaitLines before it.
 */
namespace Vardeen.Tour.Screens;

/// <summary>The story that a newcomer is told.</summary>
internal sealed class StoryPage(Tourist tourist)
{
    public void awaitLines()
    {
        tourist.awaitView("StoryScreen");
        tourist.watch("the first lines come up", 3);
    }

    public void skip()
    {
        tourist.awaitView("StoryScreen");
        tourist.hands.press("Tiếp");
        tourist.await("the world", static sight => sight is { screen: "GameScreen", isOpen: true });
    }
}
