/*
 * Covers what players do with one another, in four separate visits that each enter the map anew.
 * trade needs a second client, whose answers have to alternate with the first one's. look and duel
 * use the server's bots, and open profiles through show, which asks the server directly. browse
 * goes through the rankings and the list of friends, and meetClans founds a clan with one
 * character and leads one with another. Many waits read the server's data, because a picture alone
 * would not prove that a purchase or a fight has happened.
 */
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
    private const int Artist = 0, Knight = 1;
    /// <summary>
    /// Middle is a horizontal position for the mouse, and clicks left of it are counted from there:
    /// Middle - 60 is 196. Shirt is what the guest offers, and Hat the key of a piece among the
    /// things worn and sold.
    /// </summary>
    private const int Middle = 256, Shirt = 1, Hat = 6;
    /// <summary>
    /// The views that show passes to the server, for a plain profile and for one that asks for a
    /// duel.
    /// </summary>
    private const sbyte Plainly = 0, ForDuel = 1;
    private const int ClanKeeper = -11;

    // Sorts of lists.
    private const short Clans = 3;
    /// <summary>
    /// The numbers are sent to the server in this order, and only Clans gets the extra steps in
    /// browse.
    /// </summary>
    private static readonly short[] rankings = [1, Clans, 6, 2];

    /// <summary>
    /// Both sides lock their offers first and agree afterwards, so each answer has to wait for its
    /// turn. The friend's client is closed when the method ends, even if a step fails.
    /// </summary>
    public static void trade(Tourist tourist)
    {
        using var friend = new Friend(tourist);
        var guest = friend.tourist;
        var ground = new Ground(tourist);
        ground.enter(Account, Knight, Place.FarFromFoundThings);
        friend.ground.enter(Account, Artist, Place.BesideFoundThings);
        ground.contact(friend.ground.self);
        tourist.photograph("what-to-do");
        tourist.hands.press("Giao dịch");
        guest.hands.press("Mời bạn giao dịch");
        guest.photograph("asked-to-trade");
        guest.hands.press("Chấp nhận");
        tourist.awaitView(TradePage.Screen);
        guest.awaitView(TradePage.Screen);
        var (page, guestPage) = (new TradePage(tourist), new TradePage(guest));
        tourist.photograph("first-thing");
        // The argument follows the bag: with four pieces of equipment it is 4, so it moves along
        // when the character owns more or fewer.
        page.offer(ground.self.bag.things.Count(static thing => thing.category == ActorKind.Equipment));
        tourist.photograph("offered");
        guestPage.offer(Shirt);
        guestPage.tapOffer(0);
        guest.photograph("looked-at");
        page.say("Đổi thuốc lấy áo nhé?");
        guest.photograph("heard");

        tourist.hands.press("Menu");
        tourist.photograph("lock");
        page.answer("Khóa");
        tourist.photograph("locked");
        guest.photograph("partner-locked");
        // Takes in one call the two steps that the first player made apart, with a picture between
        // them.
        guestPage.answer("Menu", "Khóa");
        tourist.hands.press("Giao dịch");
        tourist.photograph("sure");
        page.answer("Giao dịch");
        tourist.photograph("waiting");
        guest.photograph("partner-agreed");
        guestPage.answer("Giao dịch", "Giao dịch");
        tourist.photograph("done");
    }

    /// <summary>
    /// Looks at a plain profile, buys from one who sells, and ends in a duel, with the knight on
    /// the square throughout the first two.
    /// </summary>
    public static void look(Tourist tourist)
    {
        var hands = tourist.hands;
        var ground = new Ground(tourist);
        ground.enter(Account, Knight, Place.Square);
        var bots = tourist.server.world.bots;
        show(tourist, ground, bots.First(), Plainly);
        hands.keys("Right", "Right");
        tourist.photograph("profile");
        hands.keys("Return");
        tourist.photograph("profile-menu");
        hands.keys("Escape", "F1");
        tourist.photograph("profile-second-page");
        hands.keys("F1", "Escape");

        // Somebody sells the hat that they wear.
        var seller = bots.First(static bot => bot.sells.Contains(Hat));
        // Whoever sells the hat also has to be found among the bots, or First throws above.
        show(tourist, ground, seller, Plainly);
        hands.click(Middle - 60, 220);
        tourist.photograph("for-sale");
        hands.press("Mua");
        tourist.photograph("its-price");
        hands.keys("Return");
        // The sale is proved on the server, when the hat is gone from what the seller wears.
        Display.waitFor("the hat", () => !seller.wardrobe.worn.ContainsKey(Hat));
        tourist.photograph("bought");
        hands.keys("Escape");

        // Picks the bot of the highest level, or the first of several that share it.
        duel(tourist, ground, bots.MaxBy(static bot => bot.level)!);
    }

    /// <summary>Rankings, and a friend less.</summary>
    public static void browse(Tourist tourist)
    {
        var hands = tourist.hands;
        var ground = new Ground(tourist);
        ground.enter(Account, Knight, Place.Square);
        foreach (var sort in rankings)
        {
            ground.say("bxh", sort);
            tourist.awaitView("List_Server");
            hands.keys("Down");
            tourist.photograph("ranking");
            hands.keys("Return");
            tourist.photograph("ranking-menu");
            hands.keys("Escape");
            // The row menu has been closed by now, so Return opens it anew, and the further keys
            // go on to the members.
            if (sort == Clans)
            {
                // From a clan to its members and back again.
                hands.keys("Return", "Down", "Return");
                tourist.photograph("another-clan");
                hands.keys("Return");
                tourist.photograph("its-members");
            }

            // Closes whatever is left, one list or several, so that the next ranking starts from
            // the map.
            ground.leaveAll();
        }

        tourist.photograph("back-in-the-world");
        keepFriends(tourist, ground);
    }

    /// <summary>A clan is founded, and another one led.</summary>
    public static void meetClans(Tourist tourist)
    {
        var ground = new Ground(tourist);
        ground.enter(Account, Knight, Place.Square);
        found(tourist, ground);
        // Enters again with the other character, whose clan already exists, so lead does not
        // depend on what found has done.
        ground.enter(Account, Artist, Place.Square);
        lead(tourist, ground);
    }

    /// <summary>Somebody who keeps a pet wants a duel, and gets it.</summary>
    private static void duel(Tourist tourist, Ground ground, Character rival)
    {
        show(tourist, ground, rival, ForDuel);
        tourist.hands.click(Middle - 60, 195);
        tourist.photograph("rival");
        tourist.hands.keys("Escape");
        // Both are kept before anything changes: the map to recognise the way there and back, the
        // purse to give the gold back and to measure the win.
        var (map, purse) = (ground.self.map, ground.self.bag.gold);
        // An empty purse makes the server refuse the stake of 500. The gold is returned before the
        // second challenge, which has to be accepted.
        ground.self.bag.gold = 0;
        challenge("no-stake", $"{ground.self.name} không có đủ 500 vàng để đặt");
        tourist.hands.keys("Return");
        ground.self.bag.gold = purse;
        challenge("stake", $"Thách đấu {rival.name}? Ai thua");
        tourist.hands.keys("Return");
        Display.waitFor("the ring", () => ground.self.map != map);
        ground.awaitMap();
        tourist.photograph("ring");

        // Whoever runs away is followed, and struck there.
        Display.waitFor("the fight", () => ground.self.side == 0);
        // Runs twelve tiles to the right in the same row, which takes the rival some way to
        // follow.
        ground.walkTo(new(ground.self.map, ground.self.x / GameMap.TileSize + 12, ground.self.y / GameMap.TileSize));
        // Done after the run, so that the wound waited for next is a new one and not one from the
        // way.
        ground.self.life.revive();
        Display.waitFor("a wound", () => ground.self.life.health < ground.self.life.most);
        tourist.photograph("followed");
        // Ends the fight from the server's side, without waiting for the player to win it by
        // blows.
        foreach (var fighter in ground.visitor.zone.bots)
        {
            fighter.life.die();
        }

        // Having the old amount back is not enough: with 1000 in the purse, the wait ends at 1001
        // or more.
        Display.waitFor("the stake", () => ground.self.bag.gold > purse);
        tourist.photograph("won");
        Display.waitFor("the way back", () => ground.self.map == map);
        ground.awaitMap();

        // Opens the rival's profile afresh, asks for a duel from its menu and compares the answer.
        // The question stays open, and the caller presses Return.
        void challenge(string what, string answer)
        {
            show(tourist, ground, rival, Plainly);
            tourist.hands.keys("Return");
            tourist.hands.press("Thách đấu");
            tourist.see(what, answer);
        }
    }

    /// <summary>
    /// Lets the server send the profile in its own turn, so nobody has to be found and tapped on
    /// the map. It returns once the view is there.
    /// </summary>
    private static void show(Tourist tourist, Ground ground, Character who, sbyte view)
    {
        tourist.server.inTurn(() => ProfileFeature.show(ground.visitor, who, view));
        tourist.awaitView("Info_Other_Player");
    }

    /// <summary>
    /// Fills the list with up to 30 others before it is opened, so that there is something to drag.
    /// One of them is then removed.
    /// </summary>
    private static void keepFriends(Tourist tourist, Ground ground)
    {
        var hands = tourist.hands;
        ground.self.friends.AddRange(tourist.server.world.society.all.Take(30));
        ground.findShortcut("Danh Sách Bạn Bè");
        tourist.photograph("way-to-friends");
        hands.keys("Return");
        tourist.awaitView("List_Server");
        tourist.photograph("friends");
        // By the mouse: choose a row, drag the list, and open the menu of another with a double click.
        hands.click(Middle, 130);
        hands.drag(Middle, 220, Middle, 90);
        // The list still moves after the drag, and a double click before it rests could hit
        // another row.
        tourist.watch("the list runs out", 1);
        hands.doubleClick(Middle, 150);
        tourist.photograph("friend-menu");
        hands.press("Xóa");
        tourist.photograph("no-friend-any-more");
        hands.press("Xóa");
        tourist.photograph("one-less");
    }

    /// <summary>
    /// Founding goes through two windows, a question and a dialog with two fields. Each window is
    /// awaited before anything is selected in it.
    /// </summary>
    private static void found(Tourist tourist, Ground ground)
    {
        var hands = tourist.hands;
        var goods = new GoodsPage(tourist);
        ground.talkTo(ClanKeeper, "Lập bang");
        goods.awaitWindow();
        goods.select(2);
        hands.press("Tiếp");
        goods.awaitWindow();
        goods.select(2);
        tourist.photograph("emblems");
        hands.press("Chọn");
        tourist.photograph("this-emblem");
        goods.confirm(Cmd_Message.BUY_ITEM);
        tourist.awaitView("InputDialog");
        hands.type("Trang Sao");
        // Moves on to the second field, which takes the short name.
        hands.keys("Tab");
        hands.type("sao");
        tourist.photograph("its-name");
        hands.keys("Return");
        tourist.photograph("founded");
    }

    /// <summary>
    /// Goes through the clan's own screen: its members, a promotion, a gift of gold, its store and
    /// the potions for it. The character has to lead a clan already.
    /// </summary>
    private static void lead(Tourist tourist, Ground ground)
    {
        var hands = tourist.hands;
        ground.talkTo(ClanKeeper, "Bang của tôi");
        tourist.awaitView("Clan_Screen");
        tourist.photograph("own-clan");
        hands.keys("Down", "Down", "Down", "Down", "Down", "Down");
        tourist.photograph("own-clan-below");
        hands.press("Menu");
        tourist.photograph("clan-menu");
        hands.press("Danh sách thành viên");
        tourist.awaitView("List_Server");
        hands.keys("Down", "Down");
        tourist.photograph("own-members");
        hands.keys("Return");
        tourist.photograph("member-menu");
        hands.press("Phong / hạ chức");
        tourist.photograph("ranks");
        hands.press("Đại Hiệp Sĩ");
        tourist.photograph("promoted");
        // Closes the answer and then the list of members, so that "Menu" is the clan's own again.
        hands.keys("Return", "Escape");
        hands.press("Menu");
        hands.press("Góp vàng");
        tourist.awaitView("InputDialog");
        hands.type("1200");
        tourist.photograph("gift");
        hands.keys("Return");
        tourist.photograph("given");
        hands.keys("Return");
        hands.press("Menu");
        hands.press("Hành Trang Bang hội");
        var goods = new GoodsPage(tourist);
        goods.select(0);
        tourist.photograph("clan-store");
        hands.keys("Escape");
        ground.talkTo(ClanKeeper, "Mua thuốc cho bang");
        goods.awaitWindow();
        goods.select(1);
        tourist.photograph("potions-for-the-clan");
    }
}
