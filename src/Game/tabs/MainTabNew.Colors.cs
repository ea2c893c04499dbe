/*
 * Turns colour ids into fonts through ItemColour and paints item names and flat rectangles with
 * them. A name that fits is drawn in one bold line; otherwise getTextName splits it into
 * namePaint, which later paints reuse. That cache is static and holds one name, so two long names
 * painted in turn are split again each time.
 */
namespace Vardeen.Tabs;

// Colours of names and texts go by small ids that the server sends.
public partial class MainTabNew
{
    public const int COLOR_WHITE = 0, COLOR_BLUE = 1, COLOR_YELLOW = 2, COLOR_VIOLET = 3, COLOR_ORANGE = 4;
    public const int COLOR_GREEN = 5, COLOR_RED = 6, COLOR_BLACK = 7, COLOR_GREY = 8;

    public static readonly int[] colorLow = [0xD6C7AE, 0x9C8C77, 0x706354, 0x887A67, 0x4B4339];
    /// <summary>
    /// Callers index this directly: ItemPopup takes entry 10, the last, for its border and 2 for
    /// its ground.
    /// </summary>
    public static new readonly int[] color =
    [
        0xA89982, 0xBAAA92, 0xF8B848, 0xEBEBEB, 0xA69780, 0xC7B59C, 0xB6A58E, 0x706354, 0xE3D5BE, 0xAF9F89, 0xF8F8A8,
    ];

    private static readonly string[] namePaint = ["", ""];
    private static string? nameCur;
    private static TextWidth nameWidth;

    public static void paintRectLowGraphic(mGraphics g, int x, int y, int w, int h, int indexColor) => fill(x, y, w, h, colorLow[indexColor], g);

    public static mFont setTextColor(int id) => ItemColour.of(id).plain();

    /// <summary>The bold face of a colour.</summary>
    public static mFont setTextColorName(int id) => ItemColour.of(id).bold();

    /// <summary>A name centred at x; one that is too wide takes two lines in the regular face.</summary>
    public static void paintNameItem(mGraphics g, int x, int y, int w, string name, int colorName)
    {
        if (nameWidth.of(mFont.tahoma_7b_black, name) <= w)
        {
            setTextColorName(colorName).drawString(g, name, x, y, mFont.CENTER, mGraphics.isTrue);
            return;
        }

        // Compares references, not text: cheap on each paint, and an equal string in another
        // object only costs a new split.
        if (!ReferenceEquals(name, nameCur))
        {
            getTextName(name);
        }

        var font = setTextColor(colorName);
        // Splitting goes by word count, not width, so each half must still be fitted to w.
        font.drawString(g, font.fit(namePaint[0], w), x, y - 6, mFont.CENTER, mGraphics.isTrue);
        font.drawString(g, font.fit(namePaint[1], w), x, y + 6, mFont.CENTER, mGraphics.isTrue);
    }

    private static void getTextName(string name)
    {
        nameCur = name;
        var words = name.Trim().Split(' ');
        // Five words give 5 / 2 + 1 = 3, so three go above and two below; a single word leaves the
        // second line empty.
        var firstLine = Math.Min(words.Length / 2 + 1, words.Length);
        namePaint[0] = string.Join(' ', words[..firstLine]);
        namePaint[1] = string.Join(' ', words[firstLine..]);
    }
}
