/*
 * Opens each piece of the gallery from its button and photographs it. The client is started afresh
 * after each, so nothing that was opened covers the next button. No game server is involved, so
 * the stage goes by changes in the picture.
 */
namespace Vardeen.Tour;

/// <summary>The gallery of the interface, opened piece by piece, with Vietnamese typed into its field.</summary>
public static class InterfaceStage
{
    // One column of buttons, and the rest beside its last.
    private const int InColumn = 7;
    /// <summary>
    /// The order is that of the buttons on the screen, as the index gives the place to click.
    /// </summary>
    private static readonly string[] Buttons =
        ["message", "question", "waiting", "long-text", "form", "menu", "window", "party", "quest", "sound", "potions"];

    public static Task play(Tourist tourist)
    {
        var display = tourist.display;
        tourist.startClient("--gallery");
        display.waitForStillness();
        display.click(250, 55);
        display.type("Hiệp sĩ Đá Vôi Ứng");
        display.waitForStillness();
        tourist.photograph("gallery");

        for (var i = 0; i < Buttons.Length; i++)
        {
            var before = display.fingerprint();
            var row = Math.Min(i, InColumn - 1);
            // Button 3 is in the first column at 70, 148. From index 6 on the row stays 6 and x
            // grows, so button 8 is at 260, 256.
            display.click(70 + 95 * (i - row), 40 + 36 * row);
            // Ends at the first change; the pause after it lets the piece finish opening.
            Display.waitFor(Buttons[i], () => display.fingerprint() != before);
            Thread.Sleep(700);
            tourist.photograph(Buttons[i]);
            if (Buttons[i] == "menu")
            {
                display.drag(256, 200, 256, 120);
                Thread.Sleep(700);
                tourist.photograph("menu-dragged");
            }

            tourist.startClient("--gallery");
            display.waitForStillness();
        }

        return Task.CompletedTask;
    }
}
