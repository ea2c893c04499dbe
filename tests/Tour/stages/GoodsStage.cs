using Vardeen.Net;
using Vardeen.Tour.Screens;

namespace Vardeen.Tour.Stages;

/// <summary>The bag and what is in it, shops, the chest, and stalls from both sides.</summary>
internal static class GoodsStage
{
    private const string Account = "bahiepsi";
    private const int Knight = 1;
    private const int BagTab = 0, SecondTab = 1;

    // Numbers of potions, and kinds of equipment.
    private const sbyte Potion = 4, Equipment = 3;
    private const short HealthPotion = 11, ManaPotion = 14, Ticket = 67, Box = 68, Shirt = 0, Ring = 4;

    public static void play(Tourist tourist)
    {
        var ground = new Ground(tourist);
        var goods = new GoodsPage(tourist);
        ground.enter(Account, Knight, Place.BesideTheJeweller);
        useThings(tourist, ground, goods);
        trade(tourist, ground, goods);
        store(tourist, ground, goods);
        visitStall(tourist, ground, goods);
        openStall(tourist, ground, goods);
        useKeys(tourist, goods);
        lookAround(tourist, ground, goods);
    }

    private static void useThings(Tourist tourist, Ground ground, GoodsPage goods)
    {
        goods.openWindow();
        tourist.photograph("bag");
        goods.select(ground.self, Equipment, Shirt);
        tourist.photograph("compared");
        goods.press(0, 3);
        tourist.photograph("worn");
        goods.reopen();
        goods.select(ground.self, Equipment, Ring);
        goods.press(0, 3);
        tourist.photograph("which-hand");
        tourist.hands.key("Down");
        goods.confirm(Cmd_Message.USE_ITEM);
        goods.reopen();
        goods.select(ground.self, Potion, HealthPotion);
        goods.press(1, 4);
        tourist.photograph("which-key");
        tourist.hands.key("Escape");
        Thread.Sleep(400);
        goods.cleanUp();
        tourist.photograph("clean-up");
        tourist.hands.key("Escape");
        Thread.Sleep(400);
        goods.select(ground.self, Potion, Box);
        goods.press(0, 3);
        tourist.see("box", 1500);
        tourist.hands.key("Return");
        Thread.Sleep(400);
        goods.close();
    }

    private static void trade(Tourist tourist, Ground ground, GoodsPage goods)
    {
        var talk = new TalkPage(tourist);
        enterShop(1);
        tourist.photograph("materials");
        goods.select(4);
        goods.press(1, 4);
        tourist.photograph("buy-ten");
        goods.confirm(Cmd_Message.BUY_ITEM);
        goods.press(3, 4);
        tourist.hands.type("3");
        tourist.see("how-many", 400);
        goods.confirm(Cmd_Message.BUY_ITEM);
        goods.turnTo(BagTab);
        goods.select(ground.self, Equipment, Shirt);
        tourist.photograph("to-sell");
        goods.press(0, 3);
        tourist.photograph("sell");
        goods.confirm(Cmd_Message.DEL_ITEM);
        tourist.photograph("sold");
        goods.close();
        enterShop(0);
        goods.select(3);
        tourist.photograph("jewels");
        goods.close();

        void enterShop(int row)
        {
            Thread.Sleep(500);
            ground.tap(Place.Jeweller);
            TalkPage.read();
            talk.ask();
            Thread.Sleep(500);
            talk.choose(row, 2);
            Thread.Sleep(900);
        }
    }

    /// <summary>Shops that look different from the others.</summary>
    private static void lookAround(Tourist tourist, Ground ground, GoodsPage goods)
    {
        foreach (var (villager, choice) in new[] { (-14, 0), (-14, 1), (-17, 0), (-5, 0), (-5, 1) })
        {
            tourist.server.inTurn(() => ground.talkTo(villager, choice));
            Thread.Sleep(900);
            goods.select(1);
            tourist.photograph("shop");
            goods.close();
            Thread.Sleep(500);
        }

        tourist.server.inTurn(() => ground.talkTo(-52, 0));
        Thread.Sleep(900);
        goods.select(0);
        tourist.photograph("pets");
        goods.press(0, 2);
        tourist.photograph("pet-food");
        goods.select(ground.self, Potion, HealthPotion);
        goods.press(0, 2);
        tourist.photograph("fed");
    }

    private static void store(Tourist tourist, Ground ground, GoodsPage goods)
    {
        var talk = new TalkPage(tourist);
        ground.appear(Place.BesideTheChest);
        ground.tap(Place.ChestKeeper);
        TalkPage.read();
        talk.ask();
        Thread.Sleep(500);
        talk.choose(0, 1);
        Thread.Sleep(900);
        goods.turnTo(BagTab);
        goods.select(ground.self, Potion, ManaPotion);
        goods.press(0, 2);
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
        ground.appear(Place.BesideTheStall);
        tourist.photograph("sign");
        var isHeard = tourist.hears(Cmd_Message.MUA_BAN);
        ground.tap(Place.StreetStall);
        Display.waitFor("the stall", isHeard);
        Thread.Sleep(700);
        goods.select(2);
        tourist.photograph("stall");
        goods.press(0, 1);
        tourist.photograph("buy-from-stall");
        goods.confirm(Cmd_Message.MUA_BAN);
        tourist.photograph("bought-from-stall");
        goods.close();
    }

    private static void openStall(Tourist tourist, Ground ground, GoodsPage goods)
    {
        goods.openWindow();
        goods.select(ground.self, Potion, Ticket);
        goods.press(0, 3);
        goods.select(ground.self, Potion, HealthPotion);
        tourist.photograph("to-offer");
        goods.press(0, 1);
        tourist.hands.type("6");
        tourist.hands.key("Tab");
        tourist.hands.type("10");
        tourist.photograph("price");
        tourist.hands.key("Return");
        tourist.see("sure");
        tourist.hands.key("Return");
        Thread.Sleep(500);
        goods.turnTo(SecondTab);
        goods.select(0);
        tourist.photograph("own-stall");
        goods.press(0, 2);
        tourist.hands.type("Thuốc tốt đây!");
        tourist.photograph("slogan");
        goods.confirm(Cmd_Message.MUA_BAN);
        goods.close();
        tourist.see("open-for-business", 700);

        goods.openStall();
        goods.select(ground.self, Potion, HealthPotion);
        tourist.photograph("keeping-the-stall");
        goods.press(1, 2);
        tourist.hands.type("Mời mọi người!");
        tourist.hands.key("Return");
        tourist.see("advert");
        goods.confirm(Cmd_Message.CHAT_WORLD);
        goods.press(0, 2);
        goods.close();
        tourist.see("closed", 700);
    }

    /// <summary>The mouse rests: arrows choose, Enter acts and Escape leaves.</summary>
    private static void useKeys(Tourist tourist, GoodsPage goods)
    {
        goods.openWindow();
        press("Right", "Right", "Down", "Right");
        tourist.photograph("by-keys");
        press("Return");
        tourist.photograph("menu-by-keys");
        press("Down", "Down", "Return");
        tourist.photograph("question-by-keys");
        press("Escape", "Escape");
        tourist.photograph("left-by-keys");

        void press(params string[] keys)
        {
            foreach (var key in keys)
            {
                tourist.hands.key(key);
                Thread.Sleep(400);
            }
        }
    }
}
