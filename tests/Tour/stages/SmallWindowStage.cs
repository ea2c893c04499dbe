/*
 * Sets the small window in the settings tab, waits for the client to end, starts it again and
 * keeps a picture of one screen after another. The part before the restart works through the page
 * objects in the window the client first had; the part after it clicks at fixed points measured
 * inside the small window. The local functions share the work: open and choose click and then hand
 * over to see, which keeps the picture. Screens opened from the map are left with ground.leaveAll
 * before the next one is asked for.
 */
using Vardeen.Host;
using Vardeen.Tour.Screens;

namespace Vardeen.Tour.Stages;

/// <summary>The game in its small window. The player chooses it in the settings, and is still logged in at the next start.</summary>
internal static class SmallWindowStage
{
    private const int Left = 272, Top = 140, Width = 480, Height = 320;

    // The column of tabs stands elsewhere than in the large window.
    private const int Column = 56, FirstTab = 77, Cell = 26, SettingsTab = 5;
    private const string Window = "TabScreenNew";

    public static void play(Tourist tourist)
    {
        var hands = tourist.hands;
        var ground = new Ground(tourist);
        var goods = new GoodsPage(tourist);
        ground.enter("bahiepsi", 0, Place.BeforeTheHall);
        goods.open();
        goods.turnTo(SettingsTab);
        hands.press("Màn hình nhỏ");
        hands.keys("Return");
        tourist.awaitEnd();

        // Has to be set before the first click in the small window: points such as 118, 104 are
        // counted from its corner and not from that of the display.
        hands.window = (Left, Top, 1);
        tourist.startClient();
        tourist.awaitView("SelectCharScreen");
        see("characters");
        hands.keys("Return");
        ground.awaitMap();
        see("world");
        var functions = new FunctionsPage(tourist);
        foreach (var (caption, what) in new[] { ("VIP", "milestones"), ("HỘP THƯ", "mailbox"), ("Đua Top", "race"), ("Hồn Hoàn", "soul-ring"), ("Pháp Bảo", "treasure"), ("Hóa Hình", "forms") })
        {
            functions.choose(caption);
            see(what);
            ground.leaveAll();
        }

        hands.keys("F1");
        tourist.awaitView(Window);
        see("bag");
        choose("potion", 118, 104);
        open("equipment", 1);
        choose("worn", 152, 219);
        open("stats", 2);
        choose("points", 170, 134);
        hands.keys("Escape");
        open("skills", 3);
        choose("skill", 130, 178);
        open("quests", 4);
        hands.press("Bản đồ");
        see("world-map");
        ground.leaveAll();
        // leaveAll has closed the tabs together with the world map, so they must be opened anew
        // before the settings tab can be clicked.
        hands.keys("F1");
        tourist.awaitView(Window);
        open("settings", SettingsTab);
        hands.press("Hỗ trợ");
        see("help");
        ground.leaveAll();
        hands.click(450, 25);
        see("large-map");
        ground.leaveAll();
        ground.talkTo(-14, "Đổi kiểu tóc");
        tourist.awaitView(Window);
        see("shop");
        choose("hair", 118, 104);

        void open(string what, int tab)
        {
            // Tabs are counted from 0, so the settings, tab 5, are clicked at y = 77 + 26 * 5 =
            // 207.
            hands.click(Column, FirstTab + Cell * tab);
            see(what);
        }

        void choose(string what, int x, int y)
        {
            hands.click(x, y);
            // A description takes half a second to appear.
            tourist.pass(16);
            see(what);
        }

        void see(string what)
        {
            tourist.settle();
            // Cuts out x 272 to 751 and y 140 to 459, so that nothing around the window gets into
            // the picture.
            tourist.keep(what, new Pixels(Width, Height, tourist.display.part(Left, Top, Width, Height)));
        }
    }
}
