using Vardeen.Net;
using Vardeen.PracticeServer.Social;
using Vardeen.PracticeServer.World;
using Vardeen.Tour.Screens;
using Place = Vardeen.Tour.Screens.Place;

namespace Vardeen.Tour.Stages;

/// <summary>Two players who trade, and all that a player can learn of the others: lists, profiles and clans. Much of it by keys.</summary>
internal static class PeopleStage
{
    private const string Account = "bahiepsi";
    private const int Artist = 0, Knight = 1, InfoRow = 2, TradeRow = 4;
    private const int Middle = 256, Banner = 15, Shortcuts = 20, Friends = 120, Shirt = 1, Hat = 6;
    private const int UnderTheWindow = 255;
    private const sbyte Plainly = 0, ForDuel = 1;
    private const int ClanKeeper = -11, OwnClan = 0, NewClan = 1, ClanPotions = 2;

    // Sorts of lists.
    private static readonly short[] rankings = [1, 3, 6, 2];

    public static void play(Tourist tourist)
    {
        var guest = tourist.invite();
        try
        {
            var ground = new Ground(tourist);
            var guestGround = new Ground(guest);
            ground.enter(Account, Knight, Place.FarFromFoundThings);
            guestGround.enter(Account, Artist, Place.BesideFoundThings);
            Thread.Sleep(1000);
            trade(tourist, ground, guest, guestGround);
            look(tourist, ground, guestGround);
            browse(tourist, ground);
            keepFriends(tourist, ground);
            found(tourist, ground);
            lead(guest, guestGround);
        }
        finally
        {
            guest.DisposeAsync().AsTask().GetAwaiter().GetResult();
        }
    }

    private static void trade(Tourist tourist, Ground ground, Tourist guest, Ground guestGround)
    {
        openContact(ground, guestGround);
        var isAsked = tourist.hears(Cmd_Message.BUY_SELL);
        new TalkPage(tourist).chooseByKeys(TradeRow);
        Display.waitFor("the wish to trade", isAsked);
        Thread.Sleep(900);
        guest.hands.clickThrough(Middle, Banner);
        guest.photograph("asked-to-trade");
        var page = new TradePage(tourist);
        var guestPage = new TradePage(guest);
        guestPage.confirm("Return");
        page.offer(ground.self.bag.things.Count(static thing => thing.category == ActorKind.Equipment));
        tourist.see("offered");
        guestPage.offer(Shirt);
        guestPage.tapOffer(0);
        guest.see("looked-at");
        page.say("Đổi thuốc lấy áo nhé?");
        guest.photograph("heard");

        page.pressFirst();
        tourist.photograph("lock");
        page.confirm("Down", "Return");
        tourist.photograph("locked");
        guest.photograph("partner-locked");
        guestPage.pressFirst();
        guestPage.confirm("Down", "Return");
        page.pressFirst();
        tourist.photograph("sure");
        page.confirm("Return");
        tourist.photograph("waiting");
        guest.photograph("partner-agreed");
        guest.hands.key("Return");
        Thread.Sleep(500);
        guestPage.confirm("Return");
        tourist.photograph("done");
        press(tourist, "Return");
        press(guest, "Return");
    }

    private static void look(Tourist tourist, Ground ground, Ground guestGround)
    {
        openContact(ground, guestGround);
        var isAsked = tourist.hears(Cmd_Message.OTHER_PLAYER_INFO);
        new TalkPage(tourist).chooseByKeys(InfoRow);
        Display.waitFor("a question about somebody", isAsked);
        Thread.Sleep(900);
        press(tourist, "Right", "Right");
        tourist.photograph("profile");
        press(tourist, "Return");
        tourist.photograph("profile-menu");
        press(tourist, "Escape", "F1");
        tourist.photograph("profile-second-page");
        press(tourist, "F1", "Escape");

        // Somebody sells the hat that they wear.
        var bots = tourist.server.world.bots;
        var seller = bots.First(static bot => bot.sells.Contains(Hat));
        show(tourist, ground, seller, Plainly);
        tourist.hands.clickThrough(Middle - 60, 220);
        tourist.see("for-sale", 600);
        tourist.hands.clickThrough(Middle, UnderTheWindow);
        tourist.see("its-price", 600);
        press(tourist, "Return");
        Display.waitFor("the hat", () => !seller.wardrobe.worn.ContainsKey(Hat));
        tourist.see("bought", 900);
        press(tourist, "Escape");

        duel(tourist, ground, bots.MaxBy(static bot => bot.level)!);
    }

    /// <summary>Somebody who keeps a pet wants a duel, and gets it.</summary>
    private static void duel(Tourist tourist, Ground ground, Character rival)
    {
        show(tourist, ground, rival, ForDuel);
        tourist.hands.clickThrough(Middle - 60, 195);
        tourist.see("rival");
        var (map, purse) = (ground.self.map, ground.self.bag.coins);
        press(tourist, "Return");
        Display.waitFor("the ring", () => ground.self.map != map);
        ground.awaitMap();
        tourist.photograph("ring");
        foreach (var fighter in ground.visitor.zone.bots)
        {
            fighter.wounds = fighter.health;
        }

        Display.waitFor("the stake", () => ground.self.bag.coins > purse);
        tourist.see("won");
        Display.waitFor("the way back", () => ground.self.map == map);
        ground.awaitMap();
    }

    private static void show(Tourist tourist, Ground ground, Character who, sbyte view)
    {
        tourist.server.inTurn(() => ProfileFeature.show(tourist.server.visitorNamed(ground.self.name)!, who, view));
        Thread.Sleep(1200);
    }

    private static void browse(Tourist tourist, Ground ground)
    {
        foreach (var sort in rankings)
        {
            ground.say("bxh", sort);
            Thread.Sleep(1500);
            press(tourist, "Down");
            tourist.photograph("ranking");
            press(tourist, "Return");
            tourist.photograph("ranking-menu");
            press(tourist, "Escape");
            if (sort == rankings[1])
            {
                // From a clan to its members and back again.
                press(tourist, "Return", "Down", "Return");
                tourist.see("another-clan", 700);
                press(tourist, "Return");
                tourist.see("its-members", 700);
                press(tourist, "Escape");
            }

            press(tourist, "Escape");
        }

        tourist.see("back-in-the-world");
    }

    private static void keepFriends(Tourist tourist, Ground ground)
    {
        ground.self.friends.AddRange(tourist.server.world.society.all.Take(30));
        tourist.hands.clickThrough(Shortcuts, 292);
        tourist.see("way-to-friends");
        tourist.hands.clickThrough(Friends, 280);
        tourist.see("friends", 900);
        // By the mouse: choose a row, drag the list, and open the menu of another with a double click.
        tourist.hands.clickThrough(Middle, 130);
        tourist.hands.drag(Middle, 220, Middle, 90);
        Thread.Sleep(900);
        tourist.hands.doubleClickThrough(Middle, 150);
        tourist.photograph("friend-menu");
        press(tourist, "Down", "Down", "Return");
        tourist.photograph("no-friend-any-more");
        press(tourist, "Return");
        tourist.photograph("one-less");
        press(tourist, "Escape");
    }

    private static void found(Tourist tourist, Ground ground)
    {
        tourist.server.inTurn(() => ground.talkTo(ClanKeeper, NewClan));
        Thread.Sleep(1000);
        var goods = new GoodsPage(tourist);
        goods.select(2);
        goods.press(1, 2);
        Thread.Sleep(900);
        goods.select(2);
        tourist.photograph("emblems");
        goods.press(0, 2);
        tourist.photograph("this-emblem");
        goods.confirm(Cmd_Message.BUY_ITEM);
        Thread.Sleep(500);
        tourist.hands.type("Trang Sao");
        press(tourist, "Tab");
        tourist.hands.type("sao");
        tourist.see("its-name", 300);
        press(tourist, "Return");
        tourist.see("founded", 900);
        press(tourist, "Escape");
    }

    private static void lead(Tourist tourist, Ground ground)
    {
        openCard();
        tourist.photograph("own-clan");
        press(tourist, "Down", "Down", "Down", "Down", "Down", "Down");
        tourist.photograph("own-clan-below");
        press(tourist, "Return");
        tourist.photograph("clan-menu");
        press(tourist, "Down", "Return");
        Thread.Sleep(900);
        press(tourist, "Down", "Down");
        tourist.photograph("own-members");
        press(tourist, "Return");
        tourist.photograph("member-menu");
        press(tourist, "Down", "Return");
        tourist.photograph("ranks");
        press(tourist, "Down", "Down", "Return");
        tourist.see("promoted", 700);
        press(tourist, "Return", "Escape");
        // Coins for the clan, by the sixth row of its menu.
        press(tourist, "Return", "Down", "Down", "Down", "Down", "Down", "Down", "Return");
        tourist.hands.type("1200");
        tourist.see("gift", 300);
        press(tourist, "Return");
        tourist.see("given", 700);
        press(tourist, "Return", "Return", "Down", "Down", "Down", "Down", "Down", "Return");
        tourist.see("clan-store", 900);
        press(tourist, "Escape");
        tourist.server.inTurn(() => ground.talkTo(ClanKeeper, ClanPotions));
        Thread.Sleep(1000);
        new GoodsPage(tourist).select(1);
        tourist.photograph("potions-for-the-clan");

        void openCard()
        {
            tourist.server.inTurn(() => ground.talkTo(ClanKeeper, OwnClan));
            Thread.Sleep(1000);
        }
    }

    private static void openContact(Ground ground, Ground other)
    {
        ground.tap(other.self);
        Thread.Sleep(400);
        ground.tapContact(other.self);
    }

    private static void press(Tourist tourist, params string[] keys)
    {
        foreach (var key in keys)
        {
            tourist.hands.key(key);
            Thread.Sleep(400);
        }
    }
}
