using Vardeen.Net;

namespace Vardeen.Tour.Screens;

/// <summary>The login screen, and what a saved account makes of it.</summary>
internal sealed class LoginPage(Tourist tourist)
{
    private const int Middle = 256, Logo = 150, PlayButton = 157, AccountButton = 192, ServerButton = 227;
    private const int FormButtons = 204, OkButton = 211, RegisterButton = 301;

    // The link to the support chat shows on this screen alone.
    private const int ChatX = 310, ChatY = 7, ChatColour = 0x0084FF;

    private readonly Hands hands = tourist.hands;

    /// <summary>Starts the client and waits for the logo, which comes before anything else.</summary>
    public void openAtLogo()
    {
        tourist.startClient();
        Display.waitFor("the logo", () => tourist.display.isLit(Middle, Logo));
    }

    /// <summary>Starts the client and waits for the login screen.</summary>
    public void open()
    {
        tourist.startClient();
        awaitOpen();
    }

    public void awaitOpen()
    {
        // The logo stands on black.
        Display.waitFor("the login screen", () => tourist.display.isLit(1, Middle));
        Thread.Sleep(500);
    }

    public void register(string name, string password)
    {
        fillForm(name, password);
        hands.clickUntil(RegisterButton, FormButtons, "the registration", tourist.hears(Cmd_Message.REGISTER_ACCOUNT));
        Thread.Sleep(700);
    }

    /// <summary>Logs in, and waits until the answer shows.</summary>
    public void logIn(string name, string password)
    {
        fillForm(name, password);
        hands.doubleClickThrough(OkButton, FormButtons);
        hands.clickUntil(Middle, PlayButton, "the login", tourist.hears(Cmd_Message.LOGIN));
        Thread.Sleep(700);
    }

    /// <summary>Closes the notice on the screen.</summary>
    public void closeNotice()
    {
        hands.key("Return");
        Thread.Sleep(300);
    }

    /// <summary>Closes the notice of the registration, plays on with the new account and returns its name.</summary>
    public string playOn(string name)
    {
        closeNotice();
        hands.doubleClickThrough(Middle, PlayButton);
        return awaitAccount(name);
    }

    /// <summary>Waits for a player whose account begins so, and returns its whole name.</summary>
    public string awaitAccount(string name)
    {
        string? found = null;
        Display.waitFor($"the login of {name}", () =>
        {
            found = tourist.server.online.Select(player => player.account?.name).FirstOrDefault(n => n?.StartsWith(name, StringComparison.Ordinal) == true);
            return found != null;
        });
        // The client keeps the account only once it has heard of its success, and then goes on.
        Display.waitFor("the screen after the login", () => tourist.display.colourAt(ChatX, ChatY) != ChatColour);
        Thread.Sleep(1000);
        return found!;
    }

    public void openServers() => hands.doubleClickThrough(Middle, ServerButton);

    private void fillForm(string name, string password)
    {
        hands.doubleClickThrough(Middle, AccountButton);
        hands.type(name);
        hands.key("Tab");
        hands.type(password);
    }
}
