using Vardeen.Net;
using Vardeen.PracticeServer.Manors;
using Vardeen.Tour.Screens;

namespace Vardeen.Tour.Stages;

/// <summary>Places away from the village: the open market, the manor, and the sea between two harbours.</summary>
internal static class FarStage
{
    private const string Account = "bahiepsi";
    private const int Knight = 1;

    public static void play(Tourist tourist)
    {
        var ground = new Ground(tourist);
        ground.enter(Account, Knight, Place.Plots);
        farm(tourist, ground);
        fish(tourist, ground);
        sail(tourist, ground);
        trade(tourist, ground);
    }

    private static void farm(Tourist tourist, Ground ground)
    {
        tourist.photograph("plots");
        for (var i = 0; i < 3; i++)
        {
            var isHeard = tourist.hears(Cmd_Message.ESTATE);
            ground.tap(Place.RipePlot);
            Display.waitFor("work on a plot", isHeard);
            tourist.see("work", 350);
            Thread.Sleep(700);
        }

        foreach (var corner in new[] { Place.ManorHouse, Place.Pasture, Place.PondEnd, Place.ManorGate })
        {
            ground.appear(corner);
            tourist.photograph("manor");
        }
    }

    private static void fish(Tourist tourist, Ground ground)
    {
        ground.appear(Place.FishingStand);
        cast();
        tourist.see("cast", 600);
        Manor manor = null!;
        tourist.server.inTurn(() => manor = ManorFeature.manorOf(ground.visitor));
        Display.waitFor("a bite", () => manor.biteAt is { } biteAt && Environment.TickCount64 / 1000.0 > biteAt + 0.6);
        tourist.photograph("bite");
        var isHeard = tourist.hears(Cmd_Message.ESTATE);
        ground.tap(Place.Float);
        Display.waitFor("the reel", isHeard);
        tourist.see("catch");
        Thread.Sleep(1500);

        cast();
        Thread.Sleep(500);
        isHeard = tourist.hears(Cmd_Message.ESTATE);
        tourist.hands.keyDown("Left");
        Display.waitFor("giving up", isHeard);
        Thread.Sleep(400);
        tourist.hands.keyUp("Left");
        tourist.photograph("gave-up");

        void cast()
        {
            var isCast = tourist.hears(Cmd_Message.ESTATE);
            ground.tap(Place.Float);
            Display.waitFor("the cast", isCast);
        }
    }

    private static void sail(Tourist tourist, Ground ground)
    {
        ground.appear(Place.Harbour);
        tourist.photograph("harbour");
        leave(-44);
        tourist.see("departure", 450);
        tourist.see("sea", 7000);
        var isHeard = tourist.hears(Cmd_Message.USE_SHIP);
        tourist.hands.key("Return");
        Display.waitFor("the wish for a faster crossing", isHeard);
        tourist.see("faster", 3000);
        Display.waitFor("the other shore", () => ground.self.map == Place.OtherHarbour.map);
        ground.awaitMap();
        tourist.photograph("other-shore");
        ground.appear(Place.OtherHarbour);
        tourist.photograph("other-harbour");
        leave(-45);
        tourist.see("way-back", 1000);
        Display.waitFor("the first shore", () => ground.self.map == Place.Harbour.map, seconds: 60);
        ground.awaitMap();

        void leave(int ferryman) => tourist.server.inTurn(() => ground.talkTo(ferryman, 0));
    }

    private static void trade(Tourist tourist, Ground ground)
    {
        const int offerX = 150, firstOffer = 72, row = 35;
        ground.say("coin", 500);
        new FunctionsPage(tourist).choose("Chợ Đen");
        tourist.see("market");
        click(210, 239, "next-page");
        click(150, 40, "categories");
        click(150, 62, "weapons");
        click(offerX, firstOffer + row, "offer");
        click(180, 250, "sure");
        answer("Return", "bought");
        click(offerX, firstOffer, "another-offer");
        tourist.server.inTurn(() => tourist.server.words["muatranh"](ground.visitor, []));
        press("Return");
        answer("Return", "too-late");
        press("Return");

        // The rest by keys alone.
        press("Left");
        press("Right");
        press("Right");
        tourist.photograph("own-things");
        answer("Return", "price");
        answer("Return", "offered");
        press("Down");
        for (var i = 0; i < 4; i++)
        {
            press("Right");
        }

        tourist.photograph("own-offers");
        press("Down");
        answer("Return", "own-offer");
        press("Escape");
        press("Escape");
        tourist.photograph("back");

        void click(int x, int y, string what)
        {
            tourist.hands.click(x, y);
            tourist.see(what, 700);
        }

        void press(string key)
        {
            tourist.hands.key(key);
            Thread.Sleep(500);
        }

        void answer(string key, string what)
        {
            press(key);
            tourist.photograph(what);
        }
    }
}
