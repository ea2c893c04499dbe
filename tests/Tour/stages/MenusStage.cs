using Vardeen.Tour.Screens;

namespace Vardeen.Tour.Stages;

/// <summary>The menu of functions, the settings of auto-play once it is granted, and a daily quest that runs by itself.</summary>
internal static class MenusStage
{
    private const string Account = "bahiepsi";
    private const int Knight = 1;
    private const int Menu = 216, Auto = 296, Boxes = 14;
    private const int FirstColumn = 164, UpgradesRow = 230, FirstOption = 85, DailyQuestRow = 260;

    public static void play(Tourist tourist)
    {
        var hands = tourist.hands;
        var ground = new Ground(tourist);
        ground.enter(Account, Knight, Place.Glade);
        hands.doubleClickThrough(Menu, Boxes);
        tourist.see("functions");
        hands.clickThrough(FirstColumn, UpgradesRow);
        tourist.see("upgrades");
        hands.key("Down");
        hands.key("Down");
        hands.key("Right");
        tourist.see("by-keys");
        hands.key("Return");
        tourist.see("answer", 1000);
        hands.key("Return");
        Thread.Sleep(500);
        hands.clickThrough(Auto, Boxes);
        tourist.see("not-granted");
        hands.clickThrough(FirstColumn, FirstOption);
        tourist.see("granted", 1500);
        hands.clickThrough(Auto, Boxes);
        Thread.Sleep(500);
        hands.key("Right");
        hands.key("Right");
        hands.key("Return");
        hands.key("Up");
        hands.key("Return");
        tourist.see("settings");
        var turns = ground.self.dailyQuest.turns;
        hands.clickThrough(FirstColumn, DailyQuestRow);
        tourist.see("daily-quest");
        hands.key("Return");
        Display.waitFor("the way to the quest", () => ground.self.map != Place.Glade.map);
        tourist.see("on-the-way", 3000);
        Display.waitFor("a quest handed in", () => ground.self.dailyQuest.turns < turns, seconds: 120);
        tourist.see("handed-in");
    }
}
