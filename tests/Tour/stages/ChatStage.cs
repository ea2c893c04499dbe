/*
 * Sends words to everyone near and to one person, and has the practice server make others call,
 * invite and challenge the player. The invitation is accepted by its button; the rest is opened
 * from the list of events by keys. Private answers follow in the window that opens there, and then
 * its neighbouring tabs are pictured. Each text sent through send is confirmed at the server
 * before the stage goes on.
 */
using Vardeen.Net;
using Vardeen.Tour.Screens;

namespace Vardeen.Tour.Stages;

/// <summary>Talks with everyone near and with one, notices, and what others ask of the player. Most of it by keys.</summary>
internal static class ChatStage
{
    private const string Account = "bahiepsi";
    private const int Knight = 1;

    public static void play(Tourist tourist)
    {
        var hands = tourist.hands;
        var ground = new Ground(tourist);
        ground.enter(Account, Knight, Place.Square);
        ground.speak("/di 8");
        // Map 8 is the same number as in the command. The picture is taken as soon as the game
        // screen shows it, and awaitMap comes only afterwards.
        tourist.await("the fields", static sight => sight is { map: 8, screen: "GameScreen" });
        tourist.photograph("arrived");
        ground.awaitMap();

        hands.keys("c");
        tourist.awaitView("ChatTextField");
        tourist.photograph("typing");
        send("Chào mọi người", Cmd_Message.CHAT_POPUP);
        tourist.see("bubble", "Chào mọi người");

        ground.say("loa");
        ground.say("roi");
        tourist.watch("the notice scrolls by", 2);
        tourist.photograph("notices");

        ground.say("ketban");
        tourist.await("the invitation", static sight => sight.find("Yêu cầu kết bạn.") != null);
        tourist.pass(4);
        tourist.capture("invitation");
        hands.press("Yêu cầu kết bạn.");
        tourist.photograph("question");
        hands.press("Chấp nhận");
        tourist.photograph("friend");

        // Each word makes the server send something more, which fills the list of events opened
        // below.
        foreach (var word in new[] { "nhom", "thachdau", "nhannhom", "nhan" })
        {
            ground.say(word);
        }

        tourist.await("a message", static sight => sight.isOpen);
        hands.keys("F3");
        tourist.awaitView("EventScreen");
        tourist.photograph("events");
        hands.keys("Up", "Up");
        tourist.photograph("chosen");
        hands.keys("Return", "Down", "Return");
        tourist.photograph("window");
        answer("Đi thẳng qua cổng làng");
        answer("Nhớ mang theo thuốc, ngoài ruộng nhiều quái lắm đấy bạn nhé");
        answer("Cảm ơn bạn nhiều, lát nữa mình rủ cả nhóm ra đình chơi luôn nhé");
        tourist.photograph("private");
        hands.keys("Left");
        tourist.photograph("party");
        hands.keys("Left");
        tourist.photograph("world");
        hands.keys("F1");
        tourist.photograph("menu");

        // Talk in a tab reaches the server as another request than the bubble above, so waiting
        // for the wrong one would not end well.
        void answer(string text) => send(text, Cmd_Message.CHAT_TAB);

        void send(string text, sbyte request)
        {
            // Listening starts before anything is typed. Begun after Return, it could miss a
            // request that the server already had.
            var isHeard = tourist.hears(request);
            hands.type(text);
            hands.keys("Return");
            Display.waitFor($"'{text}' at the server", isHeard);
        }
    }
}
