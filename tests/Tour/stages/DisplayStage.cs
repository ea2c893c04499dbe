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
        tourist.see("first-page", 100);

        ground.enter(Account, Knight, Place.BeforeTheHall);
        tourist.see("map-name", 100);
        ground.speak("/quantri");
        ground.speak("/x2");
        ground.speak("/hoichieu 3 20");
        ground.speak("/thuong 3100");
        tourist.see("village", 1500);

        ground.speak("/loa");
        ground.speak("/ketban");
        tourist.see("invitation", 1500);

        hands.key("5");
        tourist.see("potion", 400);
        // A hurried hand: the page turns once for each change, and nobody walks.
        for (var i = 0; i < 12; i++)
        {
            hands.click(497, 281);
            hands.click(300, 281);
        }

        tourist.see("hurried");
        hands.click(497, 281);
        tourist.see("next-page", 120);
        tourist.see("second-page", 500);

        hands.clickThrough(20, 292);
        tourist.see("quick-bar", 500);
        hands.key("Right");
        hands.key("Right");
        tourist.see("quick-bar-chosen", 200);
        hands.clickThrough(256, 150);
        Thread.Sleep(600);

        menu("menu", 216, 14);
        hands.key("Down");
        hands.key("Return");
        tourist.see("functions");
        hands.key("Escape");
        hands.clickThrough(20, 20);
        menu("auto", 296, 14);
        hands.clickThrough(20, 150);
        hands.press(20, 86);
        tourist.see("chat-held", 700);
        hands.release();
        tourist.see("quick-chat");
        hands.clickThrough(500, 150);
        hands.clickThrough(20, 292);
        Thread.Sleep(500);
        hands.clickThrough(200, 280);
        tourist.see("colours");
        hands.clickThrough(20, 150);

        hands.key("F1");
        tourist.see("character");
        hands.key("Escape");
        Thread.Sleep(500);
        hands.key("F2");
        hands.key("F2");
        tourist.see("next-target", 300);
        menu("areas", 490, 50);
        hands.key("Escape");
        Thread.Sleep(500);

        ground.appear(Place.RiceField);
        tourist.see("fields", 1500);
        ground.speak("/thu");
        tourist.see("challenge", 2500);
        hands.click(171, 280);
        hands.click(203, 280);
        tourist.see("answers", 300);

        ground.speak("/dau");
        tourist.see("duel", 3500);
        ground.speak("/chientruong");
        tourist.see("arena", 4000);
        ground.speak("/congthanh");
        tourist.see("siege", 5000);

        void menu(string what, int x, int y)
        {
            hands.clickThrough(x, y);
            tourist.see(what);
        }
    }
}
