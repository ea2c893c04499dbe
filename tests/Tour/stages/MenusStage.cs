/*
 * Walks through the menu of functions with one character, then lets auto-play do a daily quest.
 * The daily quest has to be taken early on, since the run at the end works on it. The settings are
 * opened twice, before and after the grant, through openAuto. The last part presses nothing more
 * and only watches the server's data for a change of map and for a turn used up.
 */
using Vardeen.Tour.Screens;

namespace Vardeen.Tour.Stages;

/// <summary>The menu of functions, the settings of auto-play once it is granted, and a daily quest that runs by itself.</summary>
internal static class MenusStage
{
    private const string Account = "bahiepsi";
    private const int Knight = 1;

    public static void play(Tourist tourist)
    {
        var hands = tourist.hands;
        var ground = new Ground(tourist);
        var functions = new FunctionsPage(tourist);
        ground.enter(Account, Knight, Place.Glade);
        functions.choose("Bảng Xếp");
        tourist.photograph("ranking");
        ground.leaveAll();
        functions.choose("Nhiệm Vụ");
        tourist.photograph("quest-of-the-day");
        hands.press("Nhận nhiệm vụ");
        tourist.watch("a notice comes in", 2);
        tourist.photograph("quest-taken");
        functions.open();
        tourist.photograph("functions");
        hands.press("Auto");
        tourist.see("upgrades", "AUTO MENU");
        hands.keys("Down", "Down", "Right");
        tourist.photograph("by-keys");
        hands.keys("Return");
        tourist.photograph("answer");
        ground.leaveAll();
        openAuto();
        tourist.photograph("not-granted");
        hands.press("Kích Hoạt");
        tourist.photograph("granted");
        ground.leaveAll();
        openAuto();
        hands.keys("Right", "Right", "Return", "Up", "Return");
        hands.press("Tự Bán");
        hands.press("Tự Bán");
        hands.press("Lọc TB");
        hands.press("Lọc TB");
        tourist.photograph("settings");
        // Read before the run starts, to be compared at the end: with 20 turns here, the wait is
        // over as soon as 19 are left.
        var turns = ground.self.dailyQuest.turns;
        hands.press("Auto NVHN");
        tourist.photograph("daily-quest");
        ground.leaveAll();
        // Leaving the glade is the proof that the character walks by itself. The change shows on
        // the server first, so awaitMap follows before the picture is taken.
        Display.waitFor("the way to the quest", () => ground.self.map != Place.Glade.map);
        ground.awaitMap();
        tourist.photograph("on-the-way");
        // Covers travel, fights and the way back, hence a limit of 150 seconds of its own.
        Display.waitFor("a quest handed in", () => ground.self.dailyQuest.turns < turns, seconds: 150);
        tourist.photograph("handed-in");

        // Leaves the dialog open for the caller, who has to close it with leaveAll before calling
        // again.
        void openAuto()
        {
            hands.press("[ AUTO ]");
            tourist.awaitView("AutoConfigDialog");
        }
    }
}
