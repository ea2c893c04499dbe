using Vardeen.Tour.Screens;

namespace Vardeen.Tour.Stages;

/// <summary>A character that is switched to auto-play, and what it has done after a minute.</summary>
internal static class AutoPlayStage
{
    private const string Account = "bahiepsi";
    private const int Knight = 1;

    public static void play(Tourist tourist)
    {
        var ground = new Ground(tourist);
        ground.enter(Account, Knight, Place.Glade);
        tourist.hands.clickThrough(296, 14);
        Thread.Sleep(500);
        tourist.photograph("menu");
        tourist.hands.key("Return");
        Thread.Sleep(5000);
        tourist.photograph("it-begins");
        Thread.Sleep(55_000);
        tourist.photograph("after-a-minute");
    }
}
