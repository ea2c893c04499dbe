namespace Vardeen.Tour.Screens;

/// <summary>The pieces of the interface, each behind its button.</summary>
internal sealed class GalleryPage(Tourist tourist)
{
    // One column of buttons, and the rest beside its last.
    private const int InColumn = 8, Column = 70, FirstRow = 40, ColumnWidth = 80, RowHeight = 34;
    private const int FieldX = 250, FieldY = 55;
    private const int MenuX = 256, MenuTop = 120, MenuBottom = 200;

    public static readonly string[] Pieces =
        ["message", "question", "waiting", "long-text", "form", "menu", "window", "party", "quest", "sound", "potions", "shortcuts", "amount"];

    private readonly Hands hands = tourist.hands;
    private readonly Display display = tourist.display;

    public void open()
    {
        tourist.startShowcase("gallery");
        display.waitForStillness();
    }

    public void type(string text)
    {
        hands.click(FieldX, FieldY);
        hands.type(text);
        display.waitForStillness();
    }

    /// <summary>Opens a piece alone.</summary>
    public void show(string piece)
    {
        hands.key("F5");
        display.waitForStillness();
        var before = display.fingerprint();
        var index = Array.IndexOf(Pieces, piece);
        var row = Math.Min(index, InColumn - 1);
        hands.click(Column + ColumnWidth * (index - row), FirstRow + RowHeight * row);
        Display.waitFor(piece, () => display.fingerprint() != before);
        Thread.Sleep(700);
    }

    public void dragMenu()
    {
        hands.drag(MenuX, MenuBottom, MenuX, MenuTop);
        Thread.Sleep(700);
    }
}
