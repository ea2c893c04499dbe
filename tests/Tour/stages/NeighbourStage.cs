using Vardeen.Net;
using Vardeen.Tour.Screens;

namespace Vardeen.Tour.Stages;

/// <summary>Two players on one map, who see each other walk, ride and change clothes, and something to pick up.</summary>
internal static class NeighbourStage
{
    private const string Account = "bahiepsi";
    private const int Artist = 0, Knight = 1;

    public static void play(Tourist tourist)
    {
        using var friend = new Friend(tourist);
        var ground = new Ground(tourist);
        ground.enter(Account, Knight, Place.Square);
        friend.ground.enter(Account, Artist, Place.BesideTheSquare);
        tourist.photograph("side-by-side");
        friend.tourist.photograph("side-by-side");

        friend.ground.say("ngua", 3);
        friend.ground.say("ao", 8);
        friend.ground.walkTo(Place.Lane);
        tourist.photograph("on-a-horse-in-new-clothes");
        friend.ground.say("ngua");

        ground.tap(friend.ground.self);
        tourist.photograph("chosen");
        ground.contact(friend.ground.self);
        tourist.photograph("what-to-do-together");
        tourist.hands.keys("Escape");

        ground.appear(Place.FoundThings);
        friend.ground.appear(Place.FarFromFoundThings);
        ground.say("roi", 4, 11);
        ground.say("roi", 7, 0);
        ground.say("roi", 3, 8, 2, 3);
        // A step aside by a tap could pick them all up.
        tourist.photograph("things-on-the-ground");
        var isTaken = tourist.hears(Cmd_Message.GET_ITEM_MAP);
        ground.tapThing();
        Display.waitFor("a pick-up by a tap", isTaken);
        tourist.photograph("asked-for");

        // The key acts on whoever is chosen.
        ground.say("roi", 4, 11);
        isTaken = tourist.hears(Cmd_Message.GET_ITEM_MAP);
        ground.chooseByKeys("Bình máu nhỏ", "Quặng sắt");
        tourist.hands.keys("3");
        Display.waitFor("a pick-up by a key", isTaken);
        tourist.photograph("picked-up");
        friend.tourist.photograph("seen-from-there");
    }
}
