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
        tourist.see("villagers", 700);
        ground.tap(Place.Chief);
        TalkPage.read();
        tourist.see("greeting", 700);
        page.ask(answers: 3);
        tourist.see("menu", 700);
        page.choose(0, ChiefsChoices);
        TalkPage.read();
        tourist.see("pages", 700);
        page.press("Return");
        TalkPage.read();
        page.press("Return");
        TalkPage.read();
        tourist.see("last-page", 700);
        page.press("Return");

        askByKeys(1);
        tourist.see("bosses", 700);
        page.press("Escape");
        tourist.hands.click(10, 150);
        askByKeys(2);
        tourist.see("question", 700);
        page.press("Return");
        askByKeys(3);
        tourist.see("form", 700);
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
            tourist.see("quests");
            page.choose(0, 1);
            for (var line = 0; line < lines; line++)
            {
                TalkPage.read();
                tourist.photograph("quest-talk");
                page.press("Return");
            }

            tourist.see("quest-dialog");
            var isHeard = tourist.hears(Cmd_Message.QUEST);
            page.press("Return");
            Display.waitFor("the quest", isHeard);
            Thread.Sleep(700);
        }
    }
}
