using Vardeen.Net;
using Vardeen.Tour.Screens;

namespace Vardeen.Tour.Stages;

/// <summary>The whole display over the village and the fields, its menus, a challenge, and every counter.</summary>
internal static class DisplayStage
{
    private const string Account = "bahiepsi";
    private const int Bard = 0, Knight = 1;

    public static void play(Tourist tourist)
    {
        var hands = tourist.hands;
        var ground = new Ground(tourist);
        ground.enter(Account, Bard, Place.BeforeTheHall);
        see("first-page", 100);

        ground.enter(Account, Knight, Place.BeforeTheHall);
        see("map-name", 100);
        speak("/quantri");
        speak("/x2");
        speak("/hoichieu 3 20");
        speak("/thuong 3100");
        see("village", 1500);

        speak("/loa");
        speak("/ketban");
        see("invitation", 1500);

        hands.key("5");
        see("potion", 400);
        // A hurried hand: the page turns once for each change, and nobody walks.
        for (var i = 0; i < 12; i++)
        {
            hands.click(497, 281);
            hands.click(300, 281);
        }

        see("hurried");
        hands.click(497, 281);
        see("next-page", 120);
        see("second-page", 500);

        hands.clickThrough(20, 292);
        see("quick-bar", 500);
        hands.key("Right");
        hands.key("Right");
        see("quick-bar-chosen", 200);
        hands.clickThrough(256, 150);
        Thread.Sleep(600);

        menu("menu", 216, 14);
        hands.key("Down");
        hands.key("Return");
        see("functions");
        hands.key("Escape");
        hands.clickThrough(20, 20);
        menu("auto", 296, 14);
        hands.clickThrough(20, 150);
        hands.press(20, 86);
        see("chat-held", 700);
        hands.release();
        see("quick-chat");
        hands.clickThrough(500, 150);
        hands.clickThrough(20, 292);
        Thread.Sleep(500);
        hands.clickThrough(200, 280);
        see("colours");
        hands.clickThrough(20, 150);

        hands.key("F1");
        see("character");
        hands.key("Escape");
        Thread.Sleep(500);
        hands.key("F2");
        hands.key("F2");
        see("next-target", 300);
        menu("areas", 490, 50);
        hands.key("Escape");
        Thread.Sleep(500);

        ground.appear(Place.RiceField);
        see("fields", 1500);
        speak("/thu");
        see("challenge", 2500);
        hands.click(171, 280);
        hands.click(203, 280);
        see("answers", 300);

        speak("/dau");
        see("duel", 3500);
        speak("/chientruong");
        see("arena", 4000);
        speak("/congthanh");
        see("siege", 5000);

        void menu(string what, int x, int y)
        {
            hands.clickThrough(x, y);
            see(what);
        }

        void speak(string text)
        {
            var isHeard = tourist.hears(Cmd_Message.CHAT_POPUP);
            hands.key("c");
            Thread.Sleep(150);
            hands.type(text);
            hands.key("Return");
            Display.waitFor($"'{text}' at the server", isHeard);
        }

        void see(string what, int pause = 500)
        {
            Thread.Sleep(pause);
            tourist.photograph(what);
        }
    }
}
