using Vardeen.Tour.Screens;

namespace Vardeen.Tour.Stages;

/// <summary>The tabs of the character window but the bag, and the maps.</summary>
internal static class CharacterStage
{
    private const string Account = "bahiepsi";
    private const int Knight = 1;

    public static void play(Tourist tourist)
    {
        var hands = tourist.hands;
        var ground = new Ground(tourist);
        ground.enter(Account, Knight, Place.BeforeTheHall);
        hands.clickThrough(480, 20);
        see("large-map", 1000);
        hands.clickThrough(100, 150);
        see("small-map", 1000);

        void see(string what, int pause = 500)
        {
            Thread.Sleep(pause);
            tourist.photograph(what);
        }
    }
}
