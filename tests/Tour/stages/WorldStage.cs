/*
 * Takes one character on foot through a row of places and photographs each, then enters with a
 * second one that rides and changes its horse. The local function see sets the visitor down at a
 * place, while walk goes there step by step from where the last line left it, so the order of the
 * calls in play matters.
 */
using Vardeen.Tour.Screens;

namespace Vardeen.Tour.Stages;

/// <summary>The sights of every map, on foot and then on horseback.</summary>
internal static class WorldStage
{
    private const string Account = "bahiepsi";
    private const int Knight = 1, Rider = 2;

    public static void play(Tourist tourist)
    {
        var ground = new Ground(tourist);
        ground.enter(Account, Knight, Place.Square);
        ground.photograph("village");
        walk("behind-a-tree", Place.BehindATree);
        see("in-front-of-a-tree", Place.BeforeATree);
        // Sets the visitor on the shore first, so that the pond is entered on foot by the walk
        // that follows.
        ground.appear(Place.PondShore);
        walk("in-a-pond", Place.Pond);
        ground.appear(Place.BeforeTheGate);
        walk("at-an-exit", Place.Gate);
        // Goes out through the gate just reached; the walk to the rice field starts on the other
        // side.
        ground.leave("Right");
        walk("in-a-rice-field", Place.RiceField);
        see("on-a-bridge", Place.Bridge);
        see("mountains", Place.Mountains);
        see("forest", Place.Glade);
        see("waterfalls", Place.Waterfalls);
        see("mine", Place.Rails);
        see("treasure", Place.Treasure);

        ground.enter(Account, Rider, Place.Square);
        walk("on-a-horse", Place.Road);
        changeHorses(tourist, ground);

        void see(string what, Place place)
        {
            ground.appear(place);
            ground.photograph(what);
        }

        void walk(string what, Place place)
        {
            ground.walkTo(place);
            ground.photograph(what);
        }
    }

    /// <summary>Gets off one horse, which is lost, and takes another from the bag.</summary>
    private static void changeHorses(Tourist tourist, Ground ground)
    {
        ground.findShortcut("Xuống Ngựa");
        tourist.hands.keys("Return");
        tourist.see("get-off", "Đồng ý");
        tourist.hands.press("Đồng ý");
        // A mount below 0 means on foot, and 0 or more a horse. Waiting for the value keeps the
        // picture from being taken while the rider is still mounted.
        Display.waitFor("the rider on foot", () => ground.self.mount < 0);
        tourist.photograph("on-foot");
        ground.findShortcut("Thú cưỡi");
        tourist.hands.keys("Return");
        tourist.photograph("horses");
        // Needs the list of horses opened by the shortcut above, and takes its entry 0.
        new TalkPage(tourist).chooseByKeys(0);
        Display.waitFor("another horse", () => ground.self.mount >= 0);
        tourist.photograph("another-horse");
        new GoodsPage(tourist).open();
        tourist.photograph("horses-left");
    }
}
