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
        new Ground(tourist).enter(Account, Knight, Place.Square);
        var hasArrived = tourist.hears(Cmd_Message.CHANGE_MAP);
        speak("/di 8");
        Display.waitFor("the fields", hasArrived);
        see("arrived", 700);
        Thread.Sleep(800);

        hands.key("c");
        see("typing", 300);
        say("Chào mọi người");
        see("bubble", 500);

        speak("/loa");
        speak("/roi");
        see("notices", 2500);

        speak("/ketban");
        see("invitation", 900);
        hands.clickThrough(Middle, Banner);
        see("question");
        hands.key("Return");
        see("friend", 700);

        speak("/nhom");
        speak("/thachdau");
        speak("/nhannhom");
        speak("/nhan");
        hands.key("F3");
        see("events", 700);
        hands.key("Up");
        hands.key("Up");
        see("chosen", 300);
        hands.key("Return");
        hands.key("Down");
        hands.key("Return");
        see("window");
        answer("Đi thẳng qua cổng làng");
        answer("Nhớ mang theo thuốc, ngoài ruộng nhiều quái lắm đấy bạn nhé");
        answer("Cảm ơn bạn nhiều, lát nữa mình rủ cả nhóm ra đình chơi luôn nhé");
        see("private", 700);
        hands.key("Left");
        see("party");
        hands.key("Left");
        see("world");
        hands.key("F1");
        see("menu");
        hands.key("Escape");

        void say(string text)
        {
            var isHeard = tourist.hears(Cmd_Message.CHAT_POPUP);
            hands.type(text);
            hands.key("Return");
            Display.waitFor($"'{text}' at the server", isHeard);
        }

        void answer(string text)
        {
            var isHeard = tourist.hears(Cmd_Message.CHAT_TAB);
            hands.type(text);
            hands.key("Return");
            Display.waitFor($"'{text}' at the server", isHeard);
        }

        void speak(string text)
        {
            hands.key("c");
            Thread.Sleep(150);
            say(text);
        }

        void see(string what, int pause = 500)
        {
            Thread.Sleep(pause);
            tourist.photograph(what);
        }
    }
}
