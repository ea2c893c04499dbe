/*
 * Takes the smith's works one after another and photographs them filled, running and done. Each
 * public method begins with enter, which brings the character to the smith with materials and
 * money and sets the outcome to success. A ForgePage then opens a work, puts things in, orders it
 * and watches. The message that belongs to a step differs from work to work and is passed along
 * with it. Where a failure is to be seen, ketqua sets the outcome before the order.
 */
using Vardeen.Net;
using Vardeen.Tour.Screens;

namespace Vardeen.Tour.Stages;

/// <summary>All works of the smith, each filled, at its work, and after it.</summary>
internal static class ForgeStage
{
    /// <summary>
    /// Rows and buttons are found by these texts, so they must match the client's letter for
    /// letter. Upgrade is both the row that opens the work and the button in it.
    /// </summary>
    private const string Upgrade = "Cường hóa", Transfer = "Chuyển hóa", Take = "Bỏ vào";
    private const int Tailor = -14;
    private const short Succeeds = 3, Fails = 4;

    // Numbers of materials, and kinds of equipment.
    private const sbyte Material = 7, Equipment = 3;
    /// <summary>
    /// A number means something only together with its category: Iron and Shirt are both 0, and
    /// putIn tells them apart by Material or Equipment.
    /// </summary>
    private const short Iron = 0, Ruby = 13, LuckCharm = 21, DrillCharm = 22, Shirt = 0, Gloves = 3, Ring = 4, Medal = 5, Wings = 7;

    /// <summary>Equipment is upgraded, with every result there is.</summary>
    public static void upgrade(Tourist tourist)
    {
        var ground = enter(tourist);
        var forge = new ForgePage(tourist, ground);
        ground.tap(Place.Smith);
        forge.hear("smith");
        forge.open(Upgrade);
        forge.hear("invitation");
        forge.putIn(Equipment, Shirt, Upgrade, Cmd_Message.REBUILD_ITEM);
        forge.putIn(Material, LuckCharm, Upgrade, Cmd_Message.REBUILD_ITEM);
        forge.orderAndConfirm("upgrade", Upgrade, Cmd_Message.REBUILD_ITEM);
        forge.watch("upgrade");
        // The first upgrade ran with the success set by enter. The outcome has to change between
        // two orders, never during one.
        ground.say("ketqua", Fails);
        forge.orderAndConfirm("no-upgrade", Upgrade, Cmd_Message.REBUILD_ITEM);
        forge.watch("no-upgrade");
        ground.say("ketqua", Succeeds);
        forge.orderAndConfirm("unwatched-upgrade", Upgrade, Cmd_Message.REBUILD_ITEM);
        // Leaves instead of watching, to show what comes of an upgrade that nobody looks at.
        forge.leave("unwatched-upgrade");
    }

    /// <summary>Equipment gives its tier away; then the mouse rests.</summary>
    public static void transfer(Tourist tourist)
    {
        var ground = enter(tourist);
        var forge = new ForgePage(tourist, ground);
        // First throws if the bag has no shirt, so a changed supply of goods is noticed here.
        var shirt = ground.self.bag.things.First(static thing => thing is { category: Equipment, id: Shirt });
        // Without a tier the shirt would have nothing to give. The changed copy replaces it in the
        // bag before the forge is opened, so the forge shows tier 2.
        tourist.server.inTurn(() => ground.self.bag.change(ground.visitor.player, shirt, shirt with { tier = 2 }));
        forge.open(Transfer);
        forge.closeTalk();
        // The shirt goes in first because it gives its tier; the gloves take it.
        forge.putIn(Equipment, Shirt, Transfer, Cmd_Message.REPLACE_PLUS_ITEM);
        forge.putIn(Equipment, Gloves, Transfer, Cmd_Message.REPLACE_PLUS_ITEM);
        // Ordering and confirming are two steps here, so that the price can be photographed
        // between them.
        forge.order("transfer", Transfer, Cmd_Message.REPLACE_PLUS_ITEM);
        forge.confirm("transfer-price", Cmd_Message.REPLACE_PLUS_ITEM);
        forge.watch("transfer");

        // To the bag, its third row, the menu, back to the smith, and his question.
        forge.open(Upgrade);
        forge.closeTalk();
        // Every key counts from where the one before has led. If the rows of the bag or the menu
        // change, this path has to be walked anew.
        tourist.hands.keys("Left", "Up", "Right", "Right", "Down", "Down", "Down", "Return");
        tourist.photograph("menu-by-keys");
        tourist.hands.keys("Down", "Return", "Left", "Down", "Right");
        tourist.photograph("upgrade-by-keys");
        tourist.hands.keys("Return");
        forge.confirm("question-by-keys", Cmd_Message.REBUILD_ITEM);
        tourist.hands.keys("Escape");
        forge.hear("left-by-keys");
    }

    /// <summary>Materials and gems.</summary>
    public static void craft(Tourist tourist)
    {
        // These are the buttons; the rows that open the works are written out below. Some differ
        // only in a capital, such as Khảm Ngọc here and Khảm ngọc there, so one can't stand for
        // the other.
        const string combine = "Hợp thành", drill = "Đục lỗ", inlay = "Khảm Ngọc", fuse = "Hợp ngọc", make = "Tạo";
        var ground = enter(tourist);
        var forge = new ForgePage(tourist, ground);
        forge.open("Hợp nguyên liệu");
        forge.closeTalk();
        forge.putIn(Material, Iron, combine, Cmd_Message.REBUILD_ITEM);
        forge.order("combine", combine, Cmd_Message.REBUILD_ITEM);
        forge.watch("combine");

        forge.open("Đục lỗ");
        forge.closeTalk();
        forge.putIn(Equipment, Ring, drill);
        forge.putIn(Material, DrillCharm, Take);
        forge.order("drill", drill, Cmd_Message.KHAM_NGOC);
        forge.watch("drill");

        forge.open("Khảm ngọc");
        forge.closeTalk();
        // This is the ring that was drilled just before, so the inlay has to stay behind the
        // drilling.
        forge.putIn(Equipment, Ring, inlay);
        forge.putIn(Material, Ruby, Take);
        forge.order("inlay", inlay, Cmd_Message.KHAM_NGOC);
        forge.watch("inlay");

        forge.open("Hợp ngọc");
        forge.putIn(Material, Ruby, Take);
        forge.order("fuse", fuse, Cmd_Message.KHAM_NGOC);
        forge.watch("fuse");

        forge.open("Tạo nguyên liệu");
        forge.putIn(Material, Iron, make, Cmd_Message.HOP_RAC);
        forge.order("craft", make, Cmd_Message.HOP_RAC);
        forge.watch("craft");
    }

    /// <summary>Medals and wings.</summary>
    public static void adorn(Tourist tourist)
    {
        const string make = "Tạo", wings = "Tạo cánh", better = "nâng cấp";
        var ground = enter(tourist);
        var forge = new ForgePage(tourist, ground);
        forge.open("Tạo huy chương");
        forge.order("medal", make, Cmd_Message.HOP_RAC);
        forge.watch("medal");
        forge.show("next-medal", make);

        // The medal above was made with the success from enter; bettering one is to show the other
        // outcome.
        ground.say("ketqua", Fails);
        forge.open("Nâng huy chương");
        forge.putIn(Equipment, Medal, Take, Cmd_Message.HOP_RAC);
        forge.order("better-medal", make, Cmd_Message.HOP_RAC);
        forge.watch("better-medal");

        var goods = new GoodsPage(tourist);
        // Wings are made by the tailor and not by the smith. Their kinds stand in a shop window,
        // which is why GoodsPage makes the choice and ForgePage takes over again for the order.
        forge.open(Tailor, "Làm cánh");
        goods.select(1);
        tourist.hands.press(wings);
        forge.orderAndConfirm("wings", wings, Cmd_Message.REBUILD_WING);
        forge.watch("wings");
        forge.open("Nâng cấp cánh");
        forge.closeTalk();
        // Needs a pair of wings in the bag, found by category and number like the rest.
        forge.putIn(Equipment, Wings, better, Cmd_Message.REBUILD_WING);
        forge.orderAndConfirm("better-wings", better, Cmd_Message.REBUILD_WING);
        forge.leave("better-wings");
    }

    private static Ground enter(Tourist tourist)
    {
        var ground = new Ground(tourist);
        // The character has to be in the world before it can say the commands that follow, and
        // before its bag is filled.
        ground.enter("bahiepsi", 1, Place.BesideTheSmith);
        ground.say("ren");
        ground.say("tien", 500);
        ground.self.bag.gems = 500;
        ground.say("ketqua", Succeeds);
        return ground;
    }
}
