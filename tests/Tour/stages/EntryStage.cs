/*
 * Leads a client from its logo to the first steps in the game and photographs the screens on the
 * way. play has a login refused, registers, and lets create make a character; then it starts again
 * without typing a login, and once more as an account with three characters. showEditions ends the
 * stage with other languages. Each step works on the screen that the one before has left, so none
 * can be moved or dropped alone.
 */
using Vardeen.Tour.Screens;

namespace Vardeen.Tour.Stages;

/// <summary>The way in: logo, login, registration, a character of every class, the story, servers and editions.</summary>
internal static class EntryStage
{
    public static void play(Tourist tourist)
    {
        var login = new LoginPage(tourist);
        tourist.startClient();
        tourist.capture("logo");
        tourist.awaitView("LoginScreen");
        tourist.photograph("login");

        // The password is wrong on purpose, and the notice it brings has to be closed before
        // registration can go on.
        login.logIn("hiepsi", "Sai Rồi");
        tourist.photograph("refused");
        login.closeNotice();
        login.register("", "");
        tourist.photograph("registered");
        login.playOn();
        create(tourist);

        tourist.startClient();
        login.awaitCharacters();
        var selection = new SelectionPage(tourist);
        selection.leave();
        login.openServers();
        tourist.photograph("servers");

        // The start before this one came to the characters with no login typed; forgetting makes
        // the next one ask again.
        tourist.forget();
        login.open();
        login.logIn("bahiepsi", "bahiepsi");
        tourist.photograph("three-characters");
        // Counts from zero: create takes 0 for its only character, so this is the second of three.
        selection.choose(1);
        tourist.capture("chosen");

        showEditions(tourist, login);
    }

    private static void create(Tourist tourist)
    {
        var creation = new CreationPage(tourist);
        // The number serves the picture names only. What is shown moves on by nextClass, which is
        // also pressed after the last class.
        for (var i = 1; i <= CreationPage.Classes; i++)
        {
            tourist.photograph("class-" + i);
            creation.nextHair();
            tourist.photograph("hair-" + i);
            creation.nextClass();
        }

        creation.type("Thạch Sanh");
        tourist.photograph("named");
        creation.create();
        tourist.photograph("created");
        new SelectionPage(tourist).choose(0);
        var story = new StoryPage(tourist);
        story.awaitLines();
        tourist.photograph("story");
        story.skip();
        tourist.photograph("first-steps");
    }

    private static void showEditions(Tourist tourist, LoginPage login)
    {
        tourist.forget();
        // The edition has to be in the settings before login.open, or the client would come up in
        // the former language.
        tourist.settings["VARDEEN_EDITION"] = "en";
        login.open();
        tourist.photograph("english");
        login.openServers("Server");
        tourist.photograph("english-servers");
        // The second server of the English list turns the texts Spanish, so this needs no edition
        // of its own.
        new ServersPage(tourist).chooseSecond();
        tourist.photograph("spanish");

        tourist.settings["VARDEEN_EDITION"] = "id";
        login.open();
        tourist.photograph("indonesian");
    }
}
