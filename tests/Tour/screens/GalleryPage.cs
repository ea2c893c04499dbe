/*
 * Drives the showcase's gallery, which open must start before show can go back to the buttons,
 * press one and wait for another view to take input.
 */
namespace Vardeen.Tour.Screens;

/// <summary>The pieces of the interface, each behind its button.</summary>
internal sealed class GalleryPage(Tourist tourist)
{
    private const string Screen = "Gallery";
    private const int FieldX = 250, FieldY = 55;
    private const int MenuX = 256, MenuTop = 120, MenuBottom = 200;

    public static readonly (string name, string caption)[] Pieces =
    [
        ("message", "Message"), ("question", "Question"), ("waiting", "Waiting"), ("long-text", "Long text"), ("form", "Form"), ("menu", "Menu"),
        ("window", "Window"), ("party", "Party"), ("quest", "Quest"), ("sound", "Sound"), ("potions", "Potions"), ("shortcuts", "Shortcuts"), ("amount", "Amount"),
        ("signs", "Signs"), ("lands", "Lands"), ("far-lands", "Far lands"),
    ];

    private readonly Hands hands = tourist.hands;

    public void open()
    {
        tourist.startShowcase("gallery");
        tourist.awaitView(Screen);
    }

    public void type(string text)
    {
        hands.click(FieldX, FieldY);
        hands.type(text);
    }

    /// <summary>Opens a piece alone.</summary>
    public void show(string caption)
    {
        // F5 has to bring the gallery back first, as awaitView times out if an earlier piece still
        // holds the input.
        hands.keys("F5");
        tourist.awaitView(Screen);
        hands.press(caption);
        tourist.await(caption, static sight => sight is { view: not Screen, isOpen: true });
    }

    /// <summary>
    /// Drags upwards by 80, from y 200 to y 120, with x kept at 256.
    /// </summary>
    public void dragMenu() => hands.drag(MenuX, MenuBottom, MenuX, MenuTop);
}
