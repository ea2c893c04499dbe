/*
 * Pictures the game's display with as much on it as possible: pages of quick slots, menus, dialogs
 * and running counters. Words said to the practice server bring about what a player would
 * otherwise have to wait for. Buttons with a caption are pressed by it, and those without one are
 * clicked at fixed coordinates. After most menus leaveAll clears the display, since the next press
 * or key is meant for what lies beneath.
 */
using Vardeen.Tour.Screens;

namespace Vardeen.Tour.Stages;

/// <summary>The whole display over the village and the fields, its menus, a challenge, and every counter.</summary>
internal static class DisplayStage
{
    private const string Account = "bahiepsi";
    /// <summary>
    /// Places of the characters in the account, which Ground.enter takes as its second argument.
    /// </summary>
    private const int Bard = 0, Knight = 1;

    // Buttons without a caption.
    private const int ChatX = 20, ChatY = 86, PageX = 497, Slots = 281;

    public static void play(Tourist tourist)
    {
        var hands = tourist.hands;
        var ground = new Ground(tourist);
        // The bard is only there for one picture, and the knight then enters for everything else.
        ground.enter(Account, Bard, Place.BeforeTheHall);
        tourist.photograph("first-page");

        ground.enter(Account, Knight, Place.BeforeTheHall);
        tourist.photograph("map-name");
        ground.say("quantri");
        ground.say("x2");
        ground.say("hoichieu", 3, 20);
        ground.say("thuong", 3100);
        tourist.photograph("village");

        hands.press("A");
        tourist.see("administration", "Danh sách Boss");
        ground.leaveAll();

        ground.say("loa");
        ground.say("ketban");
        tourist.see("invitation", "Yêu cầu kết bạn.");

        hands.keys("5");
        tourist.photograph("potion");
        // A hurried hand: the page turns once for each change, and nobody walks.
        for (var i = 0; i < 6; i++)
        {
            // Each round turns the page and at once clicks between the slots, twelve clicks in all
            // without a pause.
            hands.click(PageX, Slots);
            hands.click(300, Slots);
        }

        tourist.photograph("hurried");
        hands.click(PageX, Slots);
        tourist.capture("next-page");
        tourist.photograph("second-page");

        ground.findShortcut("Sự kiện");
        tourist.photograph("quick-bar");
        ground.leaveAll();

        hands.press("Menu");
        tourist.awaitView("ChucNangDialog");
        tourist.photograph("menu");
        hands.keys("Down", "Return");
        tourist.photograph("functions");
        ground.leaveAll();
        hands.press("[ AUTO ]");
        tourist.awaitView("AutoConfigDialog");
        tourist.photograph("auto");
        ground.leaveAll();
        // The button stays down until after the capture, because the picture has to show it half
        // filled. Only then is it released, and the menu awaited.
        hands.hold(ChatX, ChatY);
        tourist.watch("the button fills", 0.7);
        tourist.capture("chat-held");
        hands.release();
        tourist.awaitView("Menu2");
        tourist.photograph("quick-chat");
        ground.leaveAll();
        ground.findShortcut("Đeo cờ");
        hands.keys("Return");
        tourist.see("colours", "Xanh lá");
        // From the first row, Up leads round to the end of the list, which brings the last colour
        // into view.
        hands.keys("Up");
        tourist.see("last-colours", "Đen");
        ground.leaveAll();

        hands.keys("F1");
        tourist.awaitView("TabScreenNew");
        tourist.photograph("character");
        ground.leaveAll();
        hands.keys("F2", "F2");
        tourist.photograph("next-target");
        hands.press("Khu 1");
        tourist.awaitView("Menu2");
        tourist.photograph("areas");
    }

    /// <summary>Everything that is counted down or up.</summary>
    public static void count(Tourist tourist)
    {
        var ground = new Ground(tourist);
        ground.enter(Account, Knight, Place.RiceField);
        tourist.photograph("fields");
        ground.say("thu");
        tourist.watch("the bee comes", 2.5);
        tourist.photograph("challenge");
        // The challenge is answered through slots of the quick bar, which have no caption to
        // press.
        tourist.hands.click(171, Slots);
        tourist.hands.click(203, Slots);
        tourist.photograph("answers");

        ground.say("dau");
        tourist.see("duel", "THACHLONG");
        meet("chientruong", "arena");
        tourist.hands.click(480, 20);
        tourist.awaitView("MiniMapFull_Screen");
        tourist.photograph("arena-table");
        ground.leaveAll();
        meet("congthanh", "siege");

        void meet(string word, string what)
        {
            // The map is noted before the word is said, as the server may move the character right
            // away. Waiting goes in two steps: first until the server has it on another map, then
            // until the client shows that map.
            var map = ground.self.map;
            ground.say(word);
            Display.waitFor(what, () => ground.self.map != map);
            ground.awaitMap();
            tourist.photograph(what);
        }
    }
}
