using Vardeen.Net;
using Vardeen.Tour.Screens;

namespace Vardeen.Tour.Stages;

/// <summary>Two players who trade, and all that a player can learn of the others.</summary>
internal static class PeopleStage
{
    private const string Account = "bahiepsi";
    private const int Artist = 0, Knight = 1, TradeRow = 4;
    private const int Middle = 256, Banner = 15;

    public static void play(Tourist tourist)
    {
        var guest = tourist.invite();
        try
        {
            var ground = new Ground(tourist);
            var guestGround = new Ground(guest);
            ground.enter(Account, Knight, Place.Square);
            guestGround.enter(Account, Artist, Place.BesideTheSquare);
            Thread.Sleep(1000);
            trade(tourist, ground, guest, guestGround);
        }
        finally
        {
            guest.DisposeAsync().AsTask().GetAwaiter().GetResult();
        }
    }

    private static void trade(Tourist tourist, Ground ground, Tourist guest, Ground guestGround)
    {
        ground.tap(guestGround.self);
        Thread.Sleep(400);
        ground.tapContact(guestGround.self);
        tourist.photograph("menu");
        var isAsked = tourist.hears(Cmd_Message.BUY_SELL);
        new TalkPage(tourist).chooseByKeys(TradeRow);
        Display.waitFor("the wish to trade", isAsked);
        Thread.Sleep(900);
        guest.hands.clickThrough(Middle, Banner);
        guest.photograph("asked-to-trade");
        var page = new TradePage(tourist);
        var guestPage = new TradePage(guest);
        guestPage.confirm("Return");
        tourist.photograph("begun");

        page.offer(0);
        page.offer(7);
        Thread.Sleep(500);
        tourist.photograph("offered");
        guestPage.offer(1);
        guestPage.tapOffer(1);
        Thread.Sleep(500);
        guest.photograph("looked-at");
        page.say("Đổi thuốc lấy kiếm nhé?");
        tourist.photograph("said");
        guest.photograph("heard");

        page.pressFirst();
        tourist.photograph("lock");
        page.confirm("Down", "Return");
        tourist.photograph("locked");
        guest.photograph("partner-locked");
        guestPage.pressFirst();
        guestPage.confirm("Down", "Return");
        tourist.photograph("both-locked");
        page.pressFirst();
        tourist.photograph("sure");
        page.confirm("Return");
        tourist.photograph("waiting");
        guest.photograph("partner-agreed");
        guest.hands.key("Return");
        Thread.Sleep(500);
        guestPage.confirm("Return");
        tourist.photograph("done");
        tourist.hands.key("Return");
        guest.hands.key("Return");
        Thread.Sleep(500);
    }
}
