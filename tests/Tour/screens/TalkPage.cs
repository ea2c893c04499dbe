using Vardeen.Net;

namespace Vardeen.Tour.Screens;

/// <summary>A villager's words with the answers under them, and the menus to which they lead.</summary>
internal sealed class TalkPage(Tourist tourist)
{
    private const string Menu = "Menu2";

    private readonly Hands hands = tourist.hands;

    /// <summary>Waits for somebody to speak, and for the last word.</summary>
    public void hear() => tourist.await("somebody's words", static sight => sight is { view: Menu, isSpeaking: false, isOpen: true });

    /// <summary>Listens to a villager, asks what there is to do, and chooses one of it.</summary>
    public void ask(string row)
    {
        open();
        hands.press(row);
    }

    /// <summary>Asks a villager who has spoken for the menu.</summary>
    public void open()
    {
        hear();
        hands.press("Nói chuyện");
    }

    /// <summary>Talks to a villager about their first quest, and takes it or hands it in.</summary>
    public void settleQuest(Ground ground, Place villager, int lines)
    {
        ground.tap(villager);
        hear();
        tourist.photograph("greeting");
        hands.press("Nhiệm vụ");
        tourist.photograph("quests");
        chooseByKeys(0);
        for (var line = 0; line < lines; line++)
        {
            hear();
            tourist.photograph("quest-talk");
            hands.keys("Return");
        }

        tourist.awaitView("MsgDialog");
        tourist.photograph("quest-dialog");
        var isHeard = tourist.hears(Cmd_Message.QUEST);
        hands.keys("Return");
        Display.waitFor("the quest", isHeard);
    }

    /// <summary>Goes down a menu by keys, which begin before its first row.</summary>
    public void chooseByKeys(int row)
    {
        tourist.awaitView(Menu);
        for (var i = 0; i <= row; i++)
        {
            hands.keys("Down");
        }

        hands.keys("Return");
    }
}
