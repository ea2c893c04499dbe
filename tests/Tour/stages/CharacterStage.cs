using Vardeen.Tour.Screens;

namespace Vardeen.Tour.Stages;

/// <summary>The tabs of the character window but the bag, and the maps.</summary>
internal static class CharacterStage
{
    private const string Account = "bahiepsi";
    private const int Knight = 1;

    /// <summary>Quests of the practice world, and what ends the first one.</summary>
    private const short Rats = 3, Wolves = 4, Bell = 6, Medicine = 7, Tail = 5;

    public static void play(Tourist tourist)
    {
        var hands = tourist.hands;
        var ground = new Ground(tourist);
        var log = tourist.server.world.accounts[Account].characters[Knight].quests;
        var quests = tourist.server.world.quests.ToDictionary(quest => quest.id);
        Array.ForEach([Rats, Wolves, Bell, Medicine], id => log.take(quests[id]));
        log.progressOf(quests[Rats])!.find(Tail);
        log.progressOf(quests[Rats])!.find(Tail);
        ground.enter(Account, Knight, Place.BeforeTheHall);
        hands.clickThrough(480, 20);
        tourist.see("large-map", 1000);
        hands.clickThrough(100, 150);
        tourist.see("small-map", 1000);

        hands.key("F1");
        tourist.see("bag");
        open(1);
        tourist.see("equipment");
        hands.clickThrough(150, 220);
        tourist.see("worn", 1000);
        hands.clickThrough(150, 220);
        tourist.see("candidates", 1500);
        hands.key("Right");
        tourist.see("another-candidate", 1500);
        hands.key("Return");
        tourist.see("changed", 1500);

        open(2);
        tourist.see("stats");
        hands.clickThrough(160, 110);
        tourist.see("points");
        hands.type("2");
        hands.key("Return");
        tourist.see("gains");
        hands.key("Return");
        tourist.see("stronger", 1000);

        open(3);
        tourist.see("skills");
        hands.clickThrough(137, 170);
        tourist.see("skill", 1000);

        // By keys alone: out to the column, and into the next tab.
        press("Left", "Down", "Right");
        tourist.see("quests");
        hands.key("Down");
        tourist.see("side-quest");
        hands.key("Right");
        tourist.see("finished-quests");
        press("Up", "Return");
        tourist.see("world-map", 1000);
        hands.click(200, 120);
        tourist.see("named-map");
        hands.key("Return");
        Thread.Sleep(600);
        hands.key("F1");
        Thread.Sleep(400);
        press("Left", "Left", "Down", "Right");
        tourist.see("settings");
        press("Down", "Return");
        tourist.see("help");
        press("Return", "Down", "Down", "Down", "Down", "Return");
        tourist.see("hide-players");
        hands.key("Return");
        tourist.see("hidden-players");

        void open(int tab) => hands.clickThrough(70, 70 + 26 * tab);

        void press(params string[] keys)
        {
            foreach (var key in keys)
            {
                hands.key(key);
                Thread.Sleep(150);
            }
        }
    }
}
