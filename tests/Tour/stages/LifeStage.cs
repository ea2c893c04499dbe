using Vardeen.Net;
using Vardeen.Tour.Screens;

namespace Vardeen.Tour.Stages;

/// <summary>Who lives on the maps, and what can be done with them.</summary>
internal static class LifeStage
{
    private const string Account = "bahiepsi";
    private const int Knight = 1;
    private const int ChiefsChoices = 4;

    public static void play(Tourist tourist)
    {
        // The chief's quest comes after two others.
        var world = tourist.server.world;
        Array.ForEach(world.quests[..2], world.accounts[Account].characters[Knight].quests.finish);
        var ground = new Ground(tourist);
        ground.enter(Account, Knight, Place.BeforeTheHall);
        talk(tourist, ground, new TalkPage(tourist));
        ground.appear(Place.BesideTheSilk);
        tourist.photograph("stall");
        runErrand(tourist, ground, new TalkPage(tourist));
    }

    private static void talk(Tourist tourist, Ground ground, TalkPage page)
    {
        see("villagers");
        ground.tap(Place.Chief);
        TalkPage.read();
        see("greeting");
        page.ask(answers: 3);
        see("menu");
        page.choose(0, ChiefsChoices);
        TalkPage.read();
        see("pages");
        page.press("Return");
        TalkPage.read();
        page.press("Return");
        TalkPage.read();
        see("last-page");
        page.press("Return");

        askByKeys(1);
        see("bosses");
        page.press("Escape");
        tourist.hands.click(10, 150);
        askByKeys(2);
        see("question");
        page.press("Return");
        askByKeys(3);
        see("form");
        page.press("Return");

        void askByKeys(int choice)
        {
            Thread.Sleep(500);
            page.press("Return");
            TalkPage.read();
            page.press("Return");
            Thread.Sleep(500);
            page.chooseByKeys(choice);
            Thread.Sleep(700);
        }

        void see(string what)
        {
            Thread.Sleep(700);
            tourist.photograph(what);
        }
    }

    /// <summary>Takes the smith's bell to the ferryman.</summary>
    private static void runErrand(Tourist tourist, Ground ground, TalkPage page)
    {
        const int linesOfSmith = 3, linesOfFerryman = 1;
        ground.appear(Place.Market);
        tourist.photograph("quest-marks");
        talkAbout(Place.Smith, linesOfSmith);
        tourist.photograph("quest-taken");

        // Too far away to be heard: the player walks up first.
        ground.tap(Place.Stable);
        Thread.Sleep(2000);
        TalkPage.read();
        tourist.photograph("walked-up");

        ground.appear(Place.Ferry);
        talkAbout(Place.Ferryman, linesOfFerryman);
        tourist.photograph("quest-done");

        void talkAbout(Place villager, int lines)
        {
            ground.tap(villager);
            TalkPage.read();
            tourist.photograph("greeting");
            page.openQuests();
            Thread.Sleep(500);
            tourist.photograph("quests");
            page.choose(0, 1);
            for (var line = 0; line < lines; line++)
            {
                TalkPage.read();
                tourist.photograph("quest-talk");
                page.press("Return");
            }

            Thread.Sleep(500);
            tourist.photograph("quest-dialog");
            var isHeard = tourist.hears(Cmd_Message.QUEST);
            page.press("Return");
            Display.waitFor("the quest", isHeard);
            Thread.Sleep(700);
        }
    }
}
