using Vardeen.Host;
using Vardeen.Textures;
using Vardeen.Tour.Screens;

namespace Vardeen.Tour.Stages;

/// <summary>The game in its small window. The player chooses it in the settings, and is still logged in at the next start.</summary>
internal static class SmallWindowStage
{
    private const int Left = 272, Top = 140, Width = 480, Height = 320;
    private const int FirstTab = 77, Cell = 26;

    public static void play(Tourist tourist)
    {
        var hands = tourist.hands;
        var ground = new Ground(tourist);
        ground.enter("bahiepsi", 0, Place.BeforeTheHall);
        hands.key("F1");
        Thread.Sleep(800);
        hands.clickThrough(70, 200);
        hands.clickThrough(185, 212);
        hands.key("Return");
        tourist.awaitEnd();

        hands.window = (Left, Top, 1);
        var isLoggedIn = tourist.hears(Net.Cmd_Message.LOGIN);
        tourist.startClient();
        Display.waitFor("the kept login", isLoggedIn);
        see("characters", 3000);
        hands.key("Return");
        see("world", 4000);
        foreach (var (caption, what) in new[] { ("VIP", "milestones"), ("Hộp Thư", "mailbox"), ("Đua Top", "race"), ("Hồn Hoàn", "soul-ring"), ("Pháp Bảo", "treasure"), ("Hóa Hình", "forms") })
        {
            // The menu's buttons stand as far from the middle as in the large window.
            hands.window = (Left - 16, Top + 5, 1);
            new FunctionsPage(tourist).choose(caption);
            see(what);
            hands.key("Escape");
            Thread.Sleep(400);
        }

        hands.window = (Left, Top, 1);
        hands.key("F1");
        see("bag");
        choose("potion", 118, 104);
        hands.click(118, 104);
        open("equipment", 1);
        choose("worn", 152, 219);
        open("stats", 2);
        choose("points", 170, 134);
        hands.key("Escape");
        Thread.Sleep(400);
        open("skills", 3);
        choose("skill", 130, 178);
        open("quests", 4);
        choose("world-map", 160, 140);
        hands.key("Return");
        Thread.Sleep(600);
        hands.key("F1");
        Thread.Sleep(600);
        open("settings", 5);
        choose("help", 160, 104);
        hands.key("Return");
        Thread.Sleep(400);
        hands.key("Escape");
        Thread.Sleep(400);
        hands.click(450, 25);
        see("large-map", 1500);
        hands.clickThrough(100, 250);
        Thread.Sleep(600);
        tourist.server.inTurn(() => ground.talkTo(-14, 0));
        see("shop", 900);
        choose("hair", 118, 104);

        void open(string what, int tab)
        {
            hands.click(56, FirstTab + Cell * tab);
            see(what);
        }

        void choose(string what, int x, int y)
        {
            hands.click(x, y);
            see(what, 1200);
        }

        void see(string what, int pause = 600)
        {
            Thread.Sleep(pause);
            File.WriteAllBytes(tourist.nextFile(what), Png.encode(new Pixels(Width, Height, tourist.display.part(Left, Top, Width, Height))));
        }
    }
}
