/*
 * Three separate stages play the same character in places outside the village. farm works a plot,
 * looks round the manor and goes fishing; sail takes the ship across and back; trade buys in the
 * market and then offers goods there. Each makes its own Ground and enters the world first. Where
 * timing counts, they wait for a message from the server or for its state, not for a fixed time.
 */
using Vardeen.Net;
using Vardeen.PracticeServer.Manors;
using Vardeen.Tour.Screens;

namespace Vardeen.Tour.Stages;

/// <summary>Places away from the village: the open market, the manor, and the sea between two harbours.</summary>
internal static class FarStage
{
    private const string Account = "bahiepsi";
    private const int Knight = 1;

    public static void farm(Tourist tourist)
    {
        var ground = new Ground(tourist);
        ground.enter(Account, Knight, Place.Plots);
        ground.photograph("plots");
        for (var i = 0; i < 3; i++)
        {
            // Listening starts before the tap, so an answer that comes at once is still counted.
            // Each of the three taps on the same plot needs a new listener.
            var isHeard = tourist.hears(Cmd_Message.ESTATE);
            ground.tap(Place.RipePlot);
            Display.waitFor("work on a plot", isHeard);
            tourist.capture("work");
            tourist.watch("the work on the plot", 1);
        }

        foreach (var corner in new[] { Place.ManorHouse, Place.Pasture, Place.PondEnd, Place.ManorGate })
        {
            ground.appear(corner);
            ground.photograph("manor");
        }

        fish(tourist, ground);
    }

    public static void sail(Tourist tourist)
    {
        const int ferryman = -44, otherFerryman = -45;
        const string aboard = "Lên thuyền";
        var ground = new Ground(tourist);
        ground.enter(Account, Knight, Place.Harbour);
        ground.photograph("harbour");
        ground.talkTo(ferryman, aboard);
        tourist.capture("departure");
        // The button to go faster belongs to the ship's view, so that view must be there before it
        // is pressed.
        tourist.awaitView("ShipScr");
        tourist.watch("the ship sails into sight", 3);
        tourist.photograph("sea");
        tourist.hands.press("Tăng tốc");
        tourist.photograph("faster");
        await("the other shore", Place.OtherHarbour);
        ground.appear(Place.OtherHarbour);
        ground.photograph("other-harbour");
        ground.talkTo(otherFerryman, aboard);
        tourist.awaitView("ShipScr");
        tourist.hands.press("Tăng tốc");
        tourist.photograph("way-back");
        await("the first shore", Place.Harbour);

        void await(string shore, Place place)
        {
            // The server moves the character to the other map first; awaitMap then lets the client
            // catch up before the picture. A crossing gets up to 60 seconds.
            Display.waitFor(shore, () => ground.self.map == place.map, seconds: 60);
            ground.awaitMap();
            ground.photograph("shore");
        }
    }

    public static void trade(Tourist tourist)
    {
        var hands = tourist.hands;
        var ground = new Ground(tourist);
        ground.enter(Account, Knight, Place.Square);
        // The money must be there before the purchase, and the character has to be in the world to
        // say the command.
        ground.say("coin", 500);
        new FunctionsPage(tourist).choose("Chợ Đen");
        tourist.photograph("market");
        click("Kế tiếp", "next-page");
        click("Loại: ", "categories");
        click("Vũ Khí", "weapons");
        click("Giá: ", "offer");
        click("Mua", "sure");
        answer("Return", "bought");
        // Somebody else will take the first one.
        var first = Array.Find(tourist.look().texts, static shown => shown.text.StartsWith("Giá: ", StringComparison.Ordinal))!;
        // The offer is found by the text on the screen and clicked where that text was drawn, so
        // the order of the offers doesn't matter.
        hands.click(first.x, first.y);
        tourist.photograph("another-offer");
        // The offer has to vanish after it was chosen and before Enter is pressed, so that the
        // client orders something it still shows and is refused.
        ground.say("muatranh");
        hands.keys("Return", "Return");
        tourist.see("too-late", "Món này đã có người khác mua rồi.");
        hands.keys("Return");

        // The rest by keys alone.
        hands.keys("Left", "Right", "Right");
        tourist.photograph("own-things");
        answer("Return", "price");
        answer("Return", "offered");
        hands.keys("Down", "Right", "Right", "Right", "Right");
        tourist.photograph("own-offers");
        hands.keys("Down");
        answer("Return", "own-offer");
        ground.leaveAll();
        tourist.photograph("back");

        void click(string caption, string what)
        {
            hands.press(caption);
            tourist.photograph(what);
        }

        void answer(string key, string what)
        {
            hands.keys(key);
            tourist.photograph(what);
        }
    }

    /// <summary>
    /// Casting and reeling in are the same tap on the float, told apart only by when it comes.
    /// </summary>
    private static void fish(Tourist tourist, Ground ground)
    {
        ground.appear(Place.FishingStand);
        pull("the cast");
        tourist.photograph("cast");
        Manor manor = null!;
        tourist.server.inTurn(() => manor = ManorFeature.manorOf(ground.visitor));
        // No bite is due while biteAt is null. The server's milliseconds are turned into seconds:
        // for a bite at 12.0 the wait ends once the clock is past 12.3, when the bite can be seen.
        Display.waitFor("a bite", () => manor.biteAt is { } biteAt && tourist.server.millis / 1000.0 > biteAt + 0.3);
        tourist.capture("bite");
        pull("the reel");
        tourist.photograph("catch");
        tourist.watch("the catch is put away", 1.5);

        pull("the cast");
        var isHeard = tourist.hears(Cmd_Message.ESTATE);
        // The key stays down until the server answers, which ends the second cast without a catch,
        // and is let go afterwards.
        tourist.hands.keyDown("Left");
        Display.waitFor("giving up", isHeard);
        tourist.hands.keyUp("Left");
        tourist.photograph("gave-up");

        void pull(string what)
        {
            var isHeard = tourist.hears(Cmd_Message.ESTATE);
            ground.tap(Place.Float);
            Display.waitFor(what, isHeard);
        }
    }
}
