namespace Vardeen.Tour.Screens;

/// <summary>The menu of functions, opened by its box at the top of the screen.</summary>
internal sealed class FunctionsPage(Tourist tourist)
{
    // Its caption is a picture.
    private const string Vip = "VIP";
    private const int Column = 91;

    public void open()
    {
        tourist.hands.press("Menu");
        tourist.awaitView("ChucNangDialog");
    }

    public void choose(string caption)
    {
        open();
        if (caption == Vip)
        {
            var neighbour = tourist.await(caption, static sight => sight.isOpen).find("Đua Top")!;
            tourist.hands.click(neighbour.x - Column, neighbour.y);
        }
        else
        {
            tourist.hands.press(caption);
        }

        tourist.await(caption, static sight => sight is { view: not "ChucNangDialog" and not "GameScreen", isOpen: true });
    }
}
