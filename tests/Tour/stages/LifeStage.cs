/*
 * Plays two visits to the villagers, each with its own ground and talk page over the given
 * tourist. play talks to the chief, first by taps and then by keys through askByKeys, and goes on
 * to the stall and the inn. runErrand prepares the quests on the server before the character
 * enters, then carries one from the smith to the ferryman. Both rely on ground.leaveAll to close a
 * talk before the next one begins.
 */
using Vardeen.Net;
using Vardeen.Tour.Screens;

namespace Vardeen.Tour.Stages;

/// <summary>Who lives on the maps, and what can be done with them.</summary>
internal static class LifeStage
{
    /// <summary>
    /// Account and Knight together pick the character: the name of the account and the index among
    /// its characters.
    /// </summary>
    private const string Account = "bahiepsi";
    private const int Knight = 1;

    public static void play(Tourist tourist)
    {
        var hands = tourist.hands;
        var ground = new Ground(tourist);
        var page = new TalkPage(tourist);
        ground.enter(Account, Knight, Place.BeforeTheHall);
        tourist.photograph("villagers");
        ground.tap(Place.Chief);
        page.hear();
        tourist.photograph("greeting");
        page.open();
        tourist.see("menu", "Chuyện của làng");
        hands.press("Chuyện của làng");
        page.hear();
        tourist.photograph("pages");
        hands.keys("Return");
        page.hear();
        hands.keys("Return");
        page.hear();
        tourist.photograph("last-page");
        hands.keys("Return");

        askByKeys(1);
        tourist.see("bosses", "SĂN BOSS");
        ground.leaveAll();
        askByKeys(2);
        tourist.photograph("question");
        hands.keys("Return");
        askByKeys(3);
        tourist.photograph("form");
        hands.keys("Return");
        ground.leaveAll();

        ground.appear(Place.BesideTheSilk);
        tourist.photograph("stall");
        ground.appear(Place.BesideTheInn);
        // The health has to be below its most before the rest, or the wait for a good night would
        // be over at once and show nothing.
        ground.say("thuong", 3000);
        ground.tap(Place.Innkeeper);
        page.ask("Nghỉ một lát");
        tourist.photograph("tired");
        hands.keys("Return");
        Display.waitFor("a good night", () => ground.self.life.health == ground.self.life.most);
        tourist.photograph("rested");

        // Opens the chief's menu from the map without a mouse and picks one entry. It taps nobody,
        // so it depends on the chief still being chosen from the tap above.
        void askByKeys(int choice)
        {
            ground.leaveAll();
            hands.keys("Return");
            page.hear();
            hands.keys("Return");
            page.chooseByKeys(choice);
            // Any open view except the bare game screen will do, because the choices lead to
            // different ones: a list, a question, a form.
            tourist.await("what follows", static sight => sight is { view: not "GameScreen", isOpen: true });
        }
    }

    /// <summary>Takes the smith's bell to the ferryman.</summary>
    public static void runErrand(Tourist tourist)
    {
        const int linesOfSmith = 3, linesOfFerryman = 1;
        var ground = new Ground(tourist);
        var page = new TalkPage(tourist);

        // The smith's quest comes after two others.
        var world = tourist.server.world;
        // Finishes the quests at index 0 and 1 on the server, before the character enters, so that
        // the marks in the first picture already show the smith's turn.
        Array.ForEach(world.quests[..2], world.accounts[Account].characters[Knight].quests.finish);
        ground.enter(Account, Knight, Place.Market);
        tourist.photograph("quest-marks");
        page.settleQuest(ground, Place.Smith, linesOfSmith);
        tourist.photograph("quest-taken");

        // Too far away to be heard: the player walks up first.
        ground.tap(Place.Stable);
        page.hear();
        tourist.photograph("walked-up");
        ground.leaveAll();

        ground.appear(Place.Ferry);
        page.settleQuest(ground, Place.Ferryman, linesOfFerryman);
        tourist.photograph("quest-done");
    }
}
