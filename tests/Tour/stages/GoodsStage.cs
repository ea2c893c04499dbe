/*
 * Handles goods wherever a player meets them: in the bag, at shops, in the chest and at stalls.
 * play runs useThings, trade and store with one character and one bag, so what one of them uses up
 * is missing in the next. keepStall first buys at a stall, then runs one and ends with keys alone;
 * lookAround visits unusual shops and feeds pets. A GoodsPage works the window in all of them, and
 * a Ground reaches the people on the map. Windows are closed before the next talk begins.
 */
using Vardeen.Net;
using Vardeen.Tour.Screens;

namespace Vardeen.Tour.Stages;

/// <summary>The bag and what is in it, shops, the chest, and stalls from both sides.</summary>
internal static class GoodsStage
{
    private const string Account = "bahiepsi";
    private const int Knight = 1;
    /// <summary>
    /// What the second tab holds depends on the window: the worn things and the pet with the bag,
    /// the stored goods at the chest, the offers at a stall.
    /// </summary>
    private const int BagTab = 0, SecondTab = 1;

    /// <summary>
    /// A point on the screen, as the slot has no caption to be found by. It has to follow any
    /// change of the window's layout.
    /// </summary>
    private static readonly (int x, int y) PetSlot = (254, 223);

    // Numbers of potions, and kinds of equipment.
    private const sbyte Potion = 4, Equipment = 3;
    private const short HealthPotion = 11, ManaPotion = 14, Ticket = 67, Box = 68, Shirt = 0, Ring = 4;

    public static void play(Tourist tourist)
    {
        var ground = new Ground(tourist);
        var goods = new GoodsPage(tourist);
        ground.enter(Account, Knight, Place.BesideTheJeweller);
        // Puts a shirt on, and trade sells one afterwards, so the bag must still hold a shirt by
        // then.
        useThings(tourist, ground, goods);
        trade(tourist, ground, goods);
        store(tourist, ground, goods);
    }

    public static void keepStall(Tourist tourist)
    {
        var ground = new Ground(tourist);
        var goods = new GoodsPage(tourist);
        ground.enter(Account, Knight, Place.BesideTheStall);
        visitStall(tourist, ground, goods);
        openStall(tourist, ground, goods);
        useKeys(tourist, goods);
    }

    /// <summary>Shops that look different from the others.</summary>
    public static void lookAround(Tourist tourist)
    {
        const int barber = -14, fair = -17, smith = -5, stable = -52;
        var ground = new Ground(tourist);
        var goods = new GoodsPage(tourist);
        ground.enter(Account, Knight, Place.BesideTheJeweller);
        // The same villager comes up more than once with another choice. Each round ends with the
        // window closed, or the next talk couldn't start.
        foreach (var (villager, choice) in new[] { (barber, "Đổi kiểu tóc"), (barber, "Làm cánh"), (fair, "Đổi quà hội làng"), (smith, "Mua vũ khí"), (smith, "Mua giáp") })
        {
            ground.talkTo(villager, choice);
            goods.awaitWindow();
            goods.select(1);
            tourist.photograph("shop");
            goods.close();
        }

        ground.talkTo(smith, "Mua vũ khí");
        goods.awaitWindow();
        buyInAHurry(tourist, ground);
        // The last of the presses may have asked once more.
        ground.leaveAll();

        ground.talkTo(stable, "Mua ngựa");
        goods.awaitWindow();
        goods.select(1);
        tourist.photograph("horses");
        goods.close();

        ground.talkTo(stable, "Thăm thú nuôi");
        goods.awaitWindow();
        goods.select(0);
        tourist.photograph("pets");
        tourist.hands.press("Cho ăn");
        tourist.photograph("pet-food");
        // Picks by category and number wherever the thing lies in the bag; select with a single
        // number goes by position, as for the pet above.
        goods.select(ground.self, Potion, HealthPotion);
        tourist.hands.press("Cho ăn");
        tourist.photograph("fed");
        ground.leaveAll();

        // The one that goes along eats, too.
        ground.say("thucung", 2);
        goods.open();
        goods.turnTo(SecondTab);
        tourist.hands.click(PetSlot.x, PetSlot.y);
        tourist.photograph("own-pet");
        tourist.hands.press("Cho ăn");
        goods.select(ground.self, Potion, HealthPotion);
        // Remembered before the meal, so that the wait below compares with the hungry pet and not
        // with one already fed.
        var growth = ground.self.pet!.growth;
        tourist.hands.press("Cho ăn");
        Display.waitFor("its meal", () => ground.self.pet.growth > growth);
        // The slot is left and clicked again so that its text is shown anew with the growth in it.
        tourist.hands.keys("Escape");
        tourist.hands.click(PetSlot.x, PetSlot.y);
        tourist.see("own-pet-fed", "Cho ăn: 30/100");
    }

    /// <summary>The first Enter asks and a later one answers. None of them may buy a second sword.</summary>
    private static void buyInAHurry(Tourist tourist, Ground ground)
    {
        // Counted before the first key, since the purchase may be through by the time the
        // hammering ends.
        var things = ground.self.bag.things.Count;
        var isBought = tourist.hears(Cmd_Message.BUY_ITEM);
        tourist.hands.keys("Right");
        // Enter comes many times in quick succession: one opens the question, and one of those
        // after it may answer it.
        tourist.hands.hammer("Return");
        tourist.watch("buying in a hurry", 1);
        if (!isBought())
        {
            // All of them came before the question could be read.
            tourist.hands.press("Mua");
        }

        Display.waitFor("the sword", isBought);
        // Exactly one thing more is right. With 20 before, 21 passes, while 22 throws and reports
        // two swords.
        if (ground.self.bag.things.Count != things + 1)
        {
            throw new InvalidOperationException($"bought {ground.self.bag.things.Count - things} swords in a hurry");
        }
    }

    private static void useThings(Tourist tourist, Ground ground, GoodsPage goods)
    {
        var hands = tourist.hands;
        goods.open();
        tourist.photograph("bag");
        goods.select(ground.self, Equipment, Shirt);
        tourist.photograph("compared");
        hands.press("Sử dụng");
        tourist.photograph("worn");
        // Wearing a thing changes the bag, so it is opened anew before the next one is looked for.
        goods.reopen();
        goods.select(ground.self, Equipment, Ring);
        hands.press("Sử dụng");
        tourist.see("which-hand", "Nhẫn trái");
        // Listens only after the question about the hand and before the answer to it, so the
        // message heard belongs to the ring and not to the shirt.
        var isWorn = tourist.hears(Cmd_Message.USE_ITEM);
        hands.press("Nhẫn trái");
        Display.waitFor("the ring", isWorn);
        goods.reopen();
        goods.select(ground.self, Potion, HealthPotion);
        hands.press("Gán phím tắt");
        tourist.see("which-key", "ô số 1");
        // Escape leaves the question unanswered. The potion keeps its place and its number, as the
        // next steps and the pictures of other questions need the bag unchanged.
        hands.keys("Escape");
        hands.press("Vứt bỏ");
        tourist.photograph("how-many-go");
        hands.keys("Escape");
        goods.cleanUp();
        tourist.photograph("clean-up");
        hands.press("Xóa đồ trắng");
        tourist.photograph("throw-away");
        hands.keys("Escape");
        // The box is used last, because its dialog covers the bag until Enter closes it.
        goods.select(ground.self, Potion, Box);
        hands.press("Sử dụng");
        tourist.awaitView("MsgDialog");
        tourist.photograph("box");
        hands.keys("Return");
        goods.close();
    }

    private static void trade(Tourist tourist, Ground ground, GoodsPage goods)
    {
        var hands = tourist.hands;
        enterShop("Mua nguyên liệu");
        tourist.photograph("materials");
        goods.select(4);
        hands.press("Mua 10");
        tourist.photograph("buy-ten");
        goods.confirm(Cmd_Message.BUY_ITEM);
        // Still the same goods: with the ten from before, the three typed here make 13.
        hands.press("Mua nhiều");
        hands.type("3");
        tourist.photograph("how-many");
        goods.confirm(Cmd_Message.BUY_ITEM);
        // The shop's window has the bag in it as well, so selling needs no other talk.
        goods.turnTo(BagTab);
        goods.select(ground.self, Equipment, Shirt);
        tourist.photograph("to-sell");
        hands.press("Bán");
        tourist.photograph("sell");
        // A sale is answered with the message for a thing taken away, not with the one for buying.
        goods.confirm(Cmd_Message.DEL_ITEM);
        tourist.photograph("sold");
        goods.close();
        enterShop("Mua trang sức");
        goods.select(3);
        tourist.photograph("jewels");
        goods.close();

        // Both shops belong to the jeweller, and the row decides which opens. awaitWindow keeps
        // the selection after it from coming too early.
        void enterShop(string row)
        {
            ground.tap(Place.Jeweller);
            new TalkPage(tourist).ask(row);
            goods.awaitWindow();
        }
    }

    private static void store(Tourist tourist, Ground ground, GoodsPage goods)
    {
        ground.appear(Place.BesideTheChest);
        ground.tap(Place.ChestKeeper);
        new TalkPage(tourist).ask("Mở rương");
        goods.awaitWindow();
        goods.turnTo(BagTab);
        // The potions have to be stored before the chest is shown, so that the chest surely has
        // something at position 0.
        goods.select(ground.self, Potion, ManaPotion);
        tourist.hands.press("Cất vào");
        tourist.hands.type("5");
        tourist.photograph("how-many-to-store");
        goods.confirm(Cmd_Message.UPDATE_CHAR_CHEST);
        goods.turnTo(SecondTab);
        goods.select(0);
        tourist.photograph("chest");
        goods.close();
    }

    private static void visitStall(Tourist tourist, Ground ground, GoodsPage goods)
    {
        tourist.photograph("sign");
        ground.tap(Place.StreetStall);
        goods.awaitWindow();
        // Takes the third thing on offer, counted from zero, so the stall must have at least
        // three.
        goods.select(2);
        tourist.photograph("stall");
        tourist.hands.press("Mua");
        tourist.photograph("buy-from-stall");
        goods.confirm(Cmd_Message.MUA_BAN);
        tourist.photograph("bought-from-stall");
        goods.close();
    }

    private static void openStall(Tourist tourist, Ground ground, GoodsPage goods)
    {
        var hands = tourist.hands;
        goods.open();
        goods.select(ground.self, Potion, Ticket);
        hands.press("Sử dụng");
        // The window was open before the ticket was used, so being open proves nothing. Only when
        // the button for using things is gone has the bag turned into the stall.
        tourist.await("the stall", static sight => sight.isOpen && sight.find("Sử dụng") == null);
        goods.select(ground.self, Potion, HealthPotion);
        tourist.photograph("to-offer");
        hands.press("Bày bán");
        // Keys typed before the dialog is there would be lost. It has two fields: 6 goes into the
        // first, and Tab leads to the second for 10.
        tourist.awaitView("InputDialog");
        hands.type("6");
        hands.keys("Tab");
        hands.type("10");
        tourist.photograph("price");
        hands.keys("Return");
        tourist.see("sure", "Đồng ý");
        hands.press("Đồng ý");
        // The offer moves from the bag to the stall's tab, where it is the first and only one.
        goods.turnTo(SecondTab);
        goods.select(0);
        tourist.photograph("own-stall");
        // Finishing asks for a slogan first; the stall opens when that is confirmed.
        hands.press("Hoàn thành");
        hands.type("Thuốc tốt đây!");
        tourist.photograph("slogan");
        goods.confirm(Cmd_Message.MUA_BAN);
        goods.close();
        tourist.photograph("open-for-business");

        goods.open();
        goods.select(ground.self, Potion, HealthPotion);
        tourist.photograph("keeping-the-stall");
        hands.press("Kênh TG");
        hands.type("Mời mọi người!");
        // Enter hands in the text, and the question that follows is confirmed after its picture.
        hands.keys("Return");
        tourist.photograph("advert");
        goods.confirm(Cmd_Message.CHAT_WORLD);
        // The trade ends before the window closes, so that the last picture shows the character
        // without a stall.
        hands.press("Nghỉ bán");
        goods.close();
        tourist.photograph("closed");
    }

    /// <summary>The mouse rests: arrows choose, Enter acts and Escape leaves.</summary>
    private static void useKeys(Tourist tourist, GoodsPage goods)
    {
        var hands = tourist.hands;
        goods.open();
        // The path starts from the choice that a newly opened bag has, so the bag must be opened
        // just before it.
        hands.keys("Right", "Right", "Down", "Right");
        tourist.photograph("by-keys");
        hands.keys("Return");
        tourist.photograph("menu-by-keys");
        hands.keys("Down", "Down", "Return");
        tourist.photograph("question-by-keys");
        // The first Escape drops the question and the second closes the bag, so nothing in it is
        // changed.
        hands.keys("Escape", "Escape");
        tourist.photograph("left-by-keys");
    }
}
