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
        tourist.see("side-by-side", 1000);
        friend.tourist.photograph("side-by-side");

        friend.ground.say("ngua", 3);
        friend.ground.say("ao", 8);
        friend.ground.walkTo(Place.Lane);
        tourist.photograph("on-a-horse-in-new-clothes");
        friend.ground.say("ngua");

        ground.tap(friend.ground.self);
        tourist.see("chosen", 400);
        ground.tapContact(friend.ground.self);
        tourist.photograph("what-to-do-together");
        ground.closeMenu();

        ground.appear(Place.FoundThings);
        friend.ground.appear(Place.FarFromFoundThings);
        ground.say("roi", 4, 11);
        ground.say("roi", 7, 0);
        ground.say("roi", 3, 8, 2, 3);
        ground.walkTo(Place.BesideFoundThings);
        tourist.photograph("things-on-the-ground");
        var isTaken = tourist.hears(Cmd_Message.GET_ITEM_MAP);
        Display.waitFor("a pick-up by a tap", () =>
        {
            // Nobody knows on which side they fell.
            ground.tap(Place.FoundThings);
            Thread.Sleep(400);
            ground.tap(Place.AmongFoundThings);
            Thread.Sleep(400);
            return isTaken();
        });
        tourist.photograph("asked-for");

        // On a busy machine the taps have taken everything.
        ground.say("roi", 4, 11);
        Thread.Sleep(1000);
        isTaken = tourist.hears(Cmd_Message.GET_ITEM_MAP);
        Display.waitFor("a pick-up by a key", () =>
        {
            // The key acts on whoever is chosen, which may be the friend.
            tourist.hands.key("Escape");
            tourist.hands.key("F2");
            tourist.hands.key("3");
            Thread.Sleep(400);
            return isTaken();
        });
        tourist.see("picked-up", 700);
        friend.tourist.photograph("seen-from-there");
    }

    private sealed class Friend : IDisposable
    {
        public readonly Tourist tourist;
        public readonly Ground ground;

        public Friend(Tourist host)
        {
            tourist = host.invite();
            ground = new Ground(tourist);
        }

        public void Dispose() => tourist.DisposeAsync().AsTask().GetAwaiter().GetResult();
    }
}
