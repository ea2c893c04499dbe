namespace Vardeen.Tour;

/// <summary>The gallery of the interface, opened piece by piece, with Vietnamese typed into its field.</summary>
public static class InterfaceStage
{
    private static readonly string[] Buttons = ["message", "question", "waiting", "long-text", "form", "menu"];

    public static Task play(Tourist tourist)
    {
        Display display = tourist.display;
        tourist.startClient("--gallery");
        display.waitForStillness();
        display.click(250, 55);
        display.type("Hiệp sĩ Đá Vôi Ứng");
        display.waitForStillness();
        tourist.photograph("gallery");

        for (int i = 0; i < Buttons.Length; i++)
        {
            string before = display.fingerprint();
            display.click(70, 40 + 36 * i);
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

        display.click(70, 40 + 36 * Buttons.Length);
        Thread.Sleep(700);
        tourist.photograph("window");
        return Task.CompletedTask;
    }
}
