using Vardeen.Net;
using Vardeen.Tour.Screens;

namespace Vardeen.Tour.Stages;

/// <summary>All works of the smith, each filled, at its work, and after it; and the lucky draw of the fair.</summary>
internal static class ForgeStage
{
    private const string Account = "bahiepsi";
    private const int Knight = 1;
    private const int BagTab = 0, ForgeTab = 1;
    private const int ConfirmX = 373, ConfirmY = 257;

    private const int Smith = -5, Tailor = -14, Fair = -17, Forge = 4;
    private const int Upgrade = 0, Transfer = 1, Combine = 2, Inlay = 3, Fuse = 4, Drill = 5, Craft = 6, MakeMedal = 7, BetterMedal = 8, BetterWings = 9;
    private const short Succeeds = 3, Fails = 4, Strange = 9;

    // Numbers of materials, and kinds of equipment.
    private const sbyte Material = 7, Equipment = 3;
    private const short Iron = 0, Ruby = 13, LuckCharm = 21, DrillCharm = 22, Shirt = 0, Gloves = 3, Ring = 4, Medal = 5, Wings = 7;

    public static void play(Tourist tourist)
    {
        var ground = new Ground(tourist);
        var goods = new GoodsPage(tourist);
        ground.enter(Account, Knight, Place.BesideTheSmith);
        ground.say("ren");
        ground.say("tien", 500);
        ground.self.bag.gems = 500;
        greet(tourist, ground);

        ground.say("ketqua", Succeeds);
        open(Upgrade);
        tourist.photograph("invitation");
        closeTalk();
        putIn(Equipment, Shirt, 2);
        putIn(Material, LuckCharm, 2);
        work("upgrade", Cmd_Message.REBUILD_ITEM, question: true);
        ground.say("ketqua", Fails);
        work("no-upgrade", Cmd_Message.REBUILD_ITEM, question: true);
        ground.say("ketqua", Strange);
        work("strange-upgrade", Cmd_Message.REBUILD_ITEM, question: true);
        goods.close();

        ground.say("ketqua", Succeeds);
        open(Transfer);
        closeTalk();
        putIn(Equipment, Shirt, 2);
        putIn(Equipment, Gloves, 2);
        goods.turnTo(ForgeTab);
        tourist.photograph("transfer");
        press(Cmd_Message.REPLACE_PLUS_ITEM);
        TalkPage.read();
        tourist.photograph("transfer-price");
        answer(Cmd_Message.REPLACE_PLUS_ITEM);
        watch("transfer");
        goods.close();

        open(Combine);
        closeTalk();
        putIn(Material, Iron, 2);
        work("combine", Cmd_Message.REBUILD_ITEM);
        goods.close();

        open(Drill);
        closeTalk();
        putIn(Equipment, Ring, 2);
        putIn(Material, DrillCharm, 2);
        work("drill", Cmd_Message.KHAM_NGOC);
        goods.close();

        open(Inlay);
        closeTalk();
        putIn(Equipment, Ring, 2);
        putIn(Material, Ruby, 2);
        work("inlay", Cmd_Message.KHAM_NGOC);
        goods.close();

        open(Fuse);
        putIn(Material, Ruby, 2);
        work("fuse", Cmd_Message.KHAM_NGOC);
        goods.close();

        open(Craft);
        putIn(Material, Iron, 2);
        work("craft", Cmd_Message.HOP_RAC);
        goods.close();

        open(MakeMedal);
        work("medal", Cmd_Message.HOP_RAC);
        goods.close();

        ground.say("ketqua", Fails);
        open(BetterMedal);
        putIn(Equipment, Medal, 1);
        work("better-medal", Cmd_Message.HOP_RAC);
        goods.close();

        tourist.server.inTurn(() => ground.talkTo(Tailor, 1));
        Thread.Sleep(900);
        goods.select(1);
        goods.press(0, 1);
        Thread.Sleep(900);
        work("wings", Cmd_Message.REBUILD_WING, question: true);
        goods.close();
        open(BetterWings);
        putIn(Equipment, Wings, 2);
        work("better-wings", Cmd_Message.REBUILD_WING, question: true);
        goods.close();
        draw(tourist, ground, goods);

        // The mouse rests: to the bag, its third row, the menu, back to the smith, and his question.
        ground.say("ketqua", Succeeds);
        open(Upgrade);
        keys("Escape", "Left", "Up", "Right", "Right", "Down", "Down", "Down", "Return");
        tourist.photograph("menu-by-keys");
        keys("Down", "Return", "Left", "Down", "Right");
        tourist.photograph("upgrade-by-keys");
        keys("Return");
        TalkPage.read();
        answer(Cmd_Message.REBUILD_ITEM);
        Thread.Sleep(1000);

        // Who leaves in the middle of the work hears of it all the same.
        keys("Escape");
        TalkPage.read();
        tourist.photograph("left-by-keys");

        void keys(params string[] names)
        {
            foreach (var name in names)
            {
                tourist.hands.key(name);
                Thread.Sleep(400);
            }
        }

        void open(int work)
        {
            tourist.server.inTurn(() => ground.talkTo(Smith, Forge, work));
            Thread.Sleep(900);
        }

        void closeTalk()
        {
            tourist.hands.key("Escape");
            Thread.Sleep(400);
        }

        void putIn(sbyte category, short id, int buttons)
        {
            goods.turnTo(BagTab);
            Thread.Sleep(400);
            goods.select(ground.self, category, id);
            goods.press(0, buttons);
        }

        void press(sbyte request)
        {
            var isHeard = tourist.hears(request);
            tourist.hands.click(ConfirmX, ConfirmY);
            Display.waitFor($"request {request}", isHeard);
            Thread.Sleep(500);
        }

        void answer(sbyte request)
        {
            var isHeard = tourist.hears(request);
            tourist.hands.key("Return");
            Display.waitFor($"request {request}", isHeard);
        }

        void work(string name, sbyte request, bool question = false)
        {
            goods.turnTo(ForgeTab);
            Thread.Sleep(700);
            tourist.photograph(name);
            if (question)
            {
                tourist.hands.click(ConfirmX, ConfirmY);
                TalkPage.read();
                tourist.photograph(name + "-question");
                answer(request);
            }
            else
            {
                press(request);
            }

            watch(name);
        }

        void watch(string name)
        {
            Thread.Sleep(1500);
            tourist.photograph(name + "-work");
            Thread.Sleep(2900);
            tourist.photograph(name + "-result");
            Thread.Sleep(3500);
            tourist.photograph(name + "-told");
            closeTalk();
        }
    }

    /// <summary>The smith himself opens the first window; later ones come by a shorter way.</summary>
    private static void greet(Tourist tourist, Ground ground)
    {
        ground.tap(Place.Smith);
        TalkPage.read();
        tourist.photograph("smith");
        tourist.hands.key("Escape");
        Thread.Sleep(400);
    }

    private static void draw(Tourist tourist, Ground ground, GoodsPage goods)
    {
        ground.say("ketqua", Succeeds);
        tourist.server.inTurn(() => ground.talkTo(Fair, 1));
        Thread.Sleep(900);
        goods.select(2);
        tourist.photograph("rewards");
        goods.press(0, 1);
        tourist.photograph("reward-flies");
        Thread.Sleep(1500);
        tourist.hands.click(ConfirmX, ConfirmY);
        Thread.Sleep(4000);
        tourist.photograph("shuffle");
        Thread.Sleep(12000);
        tourist.photograph("choice");
        var isHeard = tourist.hears(Cmd_Message.MINI_GAME);
        tourist.hands.key("Right");
        tourist.hands.key("Return");
        Display.waitFor("the choice", isHeard);
        Thread.Sleep(900);
        tourist.photograph("lifted");
        goods.close();
    }
}
