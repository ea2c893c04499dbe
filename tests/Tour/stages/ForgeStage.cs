using Vardeen.Net;
using Vardeen.Tour.Screens;

namespace Vardeen.Tour.Stages;

/// <summary>All works of the smith, each filled, at its work, and after it.</summary>
internal static class ForgeStage
{
    private const int Upgrade = 0, Transfer = 1, Combine = 2, Inlay = 3, Fuse = 4, Drill = 5, Craft = 6, MakeMedal = 7, BetterMedal = 8, BetterWings = 9;
    private const int Tailor = -14, WingShop = 1;
    private const short Succeeds = 3, Fails = 4, Strange = 9;

    // Numbers of materials, and kinds of equipment.
    private const sbyte Material = 7, Equipment = 3;
    private const short Iron = 0, Ruby = 13, LuckCharm = 21, DrillCharm = 22, Shirt = 0, Gloves = 3, Ring = 4, Medal = 5, Wings = 7;

    /// <summary>Equipment is upgraded, with every result there is, and gives its tier away.</summary>
    public static void upgrade(Tourist tourist)
    {
        var ground = enter(tourist);
        var forge = new ForgePage(tourist, ground);
        ground.tap(Place.Smith);
        forge.hear("smith");
        forge.open(Upgrade);
        forge.hear("invitation");
        forge.putIn(Equipment, Shirt, 2, Cmd_Message.REBUILD_ITEM);
        forge.putIn(Material, LuckCharm, 2, Cmd_Message.REBUILD_ITEM);
        forge.orderAndConfirm("upgrade", Cmd_Message.REBUILD_ITEM);
        forge.watch("upgrade", isLeft: false);
        ground.say("ketqua", Fails);
        forge.orderAndConfirm("no-upgrade", Cmd_Message.REBUILD_ITEM);
        forge.watch("no-upgrade", isLeft: false);
        ground.say("ketqua", Strange);
        forge.orderAndConfirm("strange-upgrade", Cmd_Message.REBUILD_ITEM);
        forge.watch("strange-upgrade");

        ground.say("ketqua", Succeeds);
        forge.open(Transfer);
        forge.closeTalk();
        forge.putIn(Equipment, Shirt, 2, Cmd_Message.REPLACE_PLUS_ITEM);
        forge.putIn(Equipment, Gloves, 2, Cmd_Message.REPLACE_PLUS_ITEM);
        forge.order("transfer", Cmd_Message.REPLACE_PLUS_ITEM);
        forge.confirm("transfer-price", Cmd_Message.REPLACE_PLUS_ITEM);
        forge.watch("transfer");

        // The mouse rests: to the bag, its third row, the menu, back to the smith, and his question.
        forge.open(Upgrade);
        forge.keys("Escape", "Left", "Up", "Right", "Right", "Down", "Down", "Down", "Return");
        tourist.photograph("menu-by-keys");
        forge.keys("Down", "Return", "Left", "Down", "Right");
        tourist.photograph("upgrade-by-keys");
        forge.keys("Return");
        forge.confirm("question-by-keys", Cmd_Message.REBUILD_ITEM);
        Thread.Sleep(1000);
        forge.keys("Escape");
        forge.hear("left-by-keys");
    }

    /// <summary>Materials, gems, medals and wings.</summary>
    public static void craft(Tourist tourist)
    {
        var ground = enter(tourist);
        var forge = new ForgePage(tourist, ground);
        ground.tap(Place.Smith);
        forge.hear("smith");
        forge.open(Combine);
        forge.closeTalk();
        forge.putIn(Material, Iron, 2, Cmd_Message.REBUILD_ITEM);
        forge.order("combine", Cmd_Message.REBUILD_ITEM);
        forge.watch("combine");

        forge.open(Drill);
        forge.closeTalk();
        forge.putIn(Equipment, Ring, 2);
        forge.putIn(Material, DrillCharm, 2);
        forge.order("drill", Cmd_Message.KHAM_NGOC);
        forge.watch("drill");

        forge.open(Inlay);
        forge.closeTalk();
        forge.putIn(Equipment, Ring, 2);
        forge.putIn(Material, Ruby, 2);
        forge.order("inlay", Cmd_Message.KHAM_NGOC);
        forge.watch("inlay");

        forge.open(Fuse);
        forge.putIn(Material, Ruby, 2);
        forge.order("fuse", Cmd_Message.KHAM_NGOC);
        forge.watch("fuse");

        forge.open(Craft);
        forge.putIn(Material, Iron, 2, Cmd_Message.HOP_RAC);
        forge.order("craft", Cmd_Message.HOP_RAC);
        forge.watch("craft");

        forge.open(MakeMedal);
        forge.order("medal", Cmd_Message.HOP_RAC);
        forge.watch("medal", isLeft: false);
        forge.show("next-medal");

        ground.say("ketqua", Fails);
        forge.open(BetterMedal);
        forge.putIn(Equipment, Medal, 1, Cmd_Message.HOP_RAC);
        forge.order("better-medal", Cmd_Message.HOP_RAC);
        forge.watch("better-medal");

        var goods = new GoodsPage(tourist);
        forge.open(Tailor, WingShop);
        goods.select(1);
        goods.press(0, 1);
        forge.orderAndConfirm("wings", Cmd_Message.REBUILD_WING);
        forge.watch("wings");
        forge.open(BetterWings);
        forge.closeTalk();
        forge.putIn(Equipment, Wings, 2, Cmd_Message.REBUILD_WING);
        forge.orderAndConfirm("better-wings", Cmd_Message.REBUILD_WING);
        forge.watch("better-wings");
    }

    private static Ground enter(Tourist tourist)
    {
        var ground = new Ground(tourist);
        ground.enter("bahiepsi", 1, Place.BesideTheSmith);
        ground.say("ren");
        ground.say("tien", 500);
        ground.self.bag.gems = 500;
        ground.say("ketqua", Succeeds);
        return ground;
    }
}
