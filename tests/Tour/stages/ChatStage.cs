using Vardeen.Net;
using Vardeen.Tour.Screens;

namespace Vardeen.Tour.Stages;

/// <summary>Talks with everyone near and with one, notices, and what others ask of the player. Most of it by keys.</summary>
internal static class ChatStage
{
    private const string Account = "bahiepsi";
    private const int Knight = 1;
    private const int Middle = 256, Banner = 15;

    public static void play(Tourist tourist)
    {
        var hands = tourist.hands;
        var ground = new Ground(tourist);
        ground.enter(Account, Knight, Place.Square);
        var hasArrived = tourist.hears(Cmd_Message.CHANGE_MAP);
        ground.speak("/di 8");
        Display.waitFor("the fields", hasArrived);
        tourist.see("arrived", 700);
        Thread.Sleep(800);

        hands.key("c");
        tourist.see("typing", 300);
        send("Chào mọi người", Cmd_Message.CHAT_POPUP);
        tourist.see("bubble", 500);

        ground.speak("/loa");
        ground.speak("/roi");
        tourist.see("notices", 2500);

        ground.speak("/ketban");
        tourist.see("invitation", 900);
        hands.clickThrough(Middle, Banner);
        tourist.see("question");
        hands.key("Return");
        tourist.see("friend", 700);

        ground.speak("/nhom");
        ground.speak("/thachdau");
        ground.speak("/nhannhom");
        ground.speak("/nhan");
        hands.key("F3");
        tourist.see("events", 700);
        hands.key("Up");
        hands.key("Up");
        tourist.see("chosen", 300);
        hands.key("Return");
        tourist.see("view-or-delete", 400);
        hands.key("Down");
        hands.key("Return");
        tourist.see("window");
        answer("Đi thẳng qua cổng làng");
        answer("Nhớ mang theo thuốc, ngoài ruộng nhiều quái lắm đấy bạn nhé");
        answer("Cảm ơn bạn nhiều, lát nữa mình rủ cả nhóm ra đình chơi luôn nhé");
        tourist.see("private", 700);
        hands.key("Left");
        tourist.see("party");
        hands.key("Left");
        tourist.see("world");
        hands.key("F1");
        tourist.see("menu");
        hands.key("Escape");

        void answer(string text) => send(text, Cmd_Message.CHAT_TAB);

        void send(string text, sbyte request)
        {
            var isHeard = tourist.hears(request);
            hands.type(text);
            hands.key("Return");
            Display.waitFor($"'{text}' at the server", isHeard);
        }
    }
}
