/*
 * Keeps the shared font objects in static fields, so that callers choose a font by field. The
 * fields can be reassigned, and whoever reads a field afterwards gets the replacement.
 */
namespace Vardeen.Gfx;

/// <summary>One of the shared fonts: a face and a colour.</summary>
public partial class mFont
{
    /// <summary>
    /// One value out of three, not flags. RIGHT here has the same number as HCENTER in mGraphics,
    /// so the two sets must not be exchanged.
    /// </summary>
    public const int LEFT = 0, RIGHT = 1, CENTER = 2;

    public static mFont tahoma_7b_orange = new(),
        tahoma_7b_blue = new(),
        tahoma_7b_black = new(),
        tahoma_7b_yellow = new(),
        tahoma_7b_violet = new(),
        tahoma_7b_white = new(),
        tahoma_7b_green = new(),
        tahoma_7b_brown = new(),
        tahoma_7b_red = new(),
        tahoma_7_black = new(),
        tahoma_7_white = new(),
        tahoma_7_yellow = new(),
        tahoma_7_orange = new(),
        tahoma_7_red = new(),
        tahoma_7_blue = new(),
        tahoma_7_green = new(),
        number_yellow = new(),
        number_red = new(),
        number_green = new(),
        number_white = new(),
        number_orange = new(),
        tahoma_7_violet = new(),
        tahoma_7_gray = new(),
        tahoma_8b_brown = new(),
        tahoma_8b_black = new(),
        number_Yellow_Small = new();

    public void drawString(mGraphics g, string? st, int x, int y, int align, bool useClip)
    {
    }

    public int getWidth(string? st) => 0;

    public string[] splitFontArray(string? src, int lineWidth) => [];

    /// <summary>
    /// Keeps empty pieces: "a,,b" split at "," gives three entries, and a text without the
    /// separator comes back as a single one.
    /// </summary>
    public static string[] split(string text, string separator) => text.Split(separator);
}
