namespace Vardeen.Tour.Screens;

/// <summary>The login screen, and what a saved account makes of it.</summary>
internal sealed class LoginPage(Tourist tourist)
{
    private const string Screen = "LoginScreen";

    private readonly Hands hands = tourist.hands;

    /// <summary>Starts the client and waits for the login screen.</summary>
    public void open()
    {
        tourist.startClient();
        tourist.awaitView(Screen);
    }

    /// <summary>Without a name and a password, those that were typed last.</summary>
    public void register(string name, string password)
    {
        fillForm(name, password);
        hands.press("Đăng ký");
        awaitAnswer();
    }

    /// <summary>Logs in, and waits for the account's characters or a refusal.</summary>
    public void logIn(string name, string password)
    {
        fillForm(name, password);
        hands.press("OK");
        hands.press("Chơi tiếp");
        awaitAnswer();
    }

    public void closeNotice() => hands.press("Ok");

    /// <summary>Closes the notice of the registration, and plays on with the new account.</summary>
    public void playOn()
    {
        closeNotice();
        hands.press("Chơi");
        awaitCharacters();
    }

    /// <summary>Waits for an account's characters, or for the making of its first.</summary>
    public void awaitCharacters() => tourist.await("the characters", static sight => sight is { view: "SelectCharScreen" or "CreateChar", isOpen: true });

    public void openServers(string caption = "Máy chủ") => hands.press(caption);

    private void fillForm(string name, string password)
    {
        // The form holds the account that played last.
        const string another = "Đổi tài khoản";
        var isFilled = tourist.look().find(another) != null;
        hands.press(isFilled ? another : "Đã có tài khoản");
        type(name);
        hands.keys("Tab");
        type(password);

        void type(string text)
        {
            if (isFilled && text != "")
            {
                hands.erase();
            }

            hands.type(text);
        }
    }

    private void awaitAnswer() => tourist.await("the answer", static sight =>
        sight.isOpen && (sight.screen != Screen || (sight.view == "MsgDialog" && sight.find("Ok") != null)));
}
