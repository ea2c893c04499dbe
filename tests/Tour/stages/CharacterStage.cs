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
        see("large-map", 1000);
        hands.clickThrough(100, 150);
        see("small-map", 1000);

        hands.key("F1");
        see("bag");
        open(1);
        see("equipment");
        hands.clickThrough(150, 220);
        see("worn", 1000);
        hands.clickThrough(150, 220);
        see("candidates", 1500);
        hands.key("Right");
        see("another-candidate", 1500);
        hands.key("Return");
        see("changed", 1500);

        open(2);
        see("stats");
        hands.clickThrough(160, 110);
        see("points");
        hands.type("2");
        hands.key("Return");
        see("gains");
        hands.key("Return");
        see("stronger", 1000);

        open(3);
        see("skills");
        hands.clickThrough(137, 170);
        see("skill", 1000);

        // By keys alone: out to the column, and into the next tab.
        press("Left", "Down", "Right");
        see("quests");
        hands.key("Down");
        see("side-quest");
        hands.key("Right");
        see("finished-quests");
        press("Up", "Return");
        see("world-map", 1000);
        hands.click(200, 120);
        see("named-map");
        hands.key("Return");
        Thread.Sleep(600);
        hands.key("F1");
        Thread.Sleep(400);
        press("Left", "Left", "Down", "Right");
        see("settings");
        press("Down", "Return");
        see("help");
        press("Return", "Down", "Down", "Down", "Down", "Return");
        see("hide-players");
        hands.key("Return");
        see("hidden-players");

        void open(int tab) => hands.clickThrough(70, 70 + 26 * tab);

        void press(params string[] keys)
        {
            foreach (var key in keys)
            {
                hands.key(key);
                Thread.Sleep(150);
            }
        }

        void see(string what, int pause = 500)
        {
            Thread.Sleep(pause);
            tourist.photograph(what);
        }
    }
}
