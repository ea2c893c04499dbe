namespace Vardeen.Fonts;

/// <summary>One of the shared fonts: a face and a colour.</summary>
public sealed class mFont
{
    public const int LEFT = 0, RIGHT = 1, CENTER = 2;

    private const int Orange = 0xFE9D2A, Blue = 0x729DFF, Black = 0x131313, Yellow = 0xFCFE3B, Violet = 0xB482FF, White = 0xFFFFFF;
    private const int Green = 0x66DF31, Brown = 0x481810, Red = 0xFF0000, Gray = 0x676767, LightBrown = 0xB67531;

    private static readonly int[] colors =
    [
        Orange, Blue, Black, Yellow, Violet, White, Green, Brown, Red,
        Black, White, Yellow, Orange, Red, Blue, Green,
        Yellow, Red, Green, White, Orange, Violet, Gray,
        0, 0, 0, 0, 0, 0, 0,
        LightBrown, Black, Yellow,
    ];

    public static readonly mFont tahoma_7b_orange = new(0);
    public static readonly mFont tahoma_7b_blue = new(1);
    public static readonly mFont tahoma_7b_black = new(2);
    public static readonly mFont tahoma_7b_yellow = new(3);
    public static readonly mFont tahoma_7b_violet = new(4);
    public static readonly mFont tahoma_7b_white = new(5);
    public static readonly mFont tahoma_7b_green = new(6);
    public static readonly mFont tahoma_7b_brown = new(7);
    public static readonly mFont tahoma_7b_red = new(8);
    public static readonly mFont tahoma_7_black = new(9);
    public static readonly mFont tahoma_7_white = new(10);
    public static readonly mFont tahoma_7_yellow = new(11);
    public static readonly mFont tahoma_7_orange = new(12);
    public static readonly mFont tahoma_7_red = new(13);
    public static readonly mFont tahoma_7_blue = new(14);
    public static readonly mFont tahoma_7_green = new(15);
    public static readonly mFont number_yellow = new(16);
    public static readonly mFont number_red = new(17);
    public static readonly mFont number_green = new(18);
    public static readonly mFont number_white = new(19);
    public static readonly mFont number_orange = new(20);
    public static readonly mFont tahoma_7_violet = new(21);
    public static readonly mFont tahoma_7_gray = new(22);
    public static readonly mFont tahoma_8b_brown = new(30);
    public static readonly mFont tahoma_8b_black = new(31);
    public static readonly mFont number_Yellow_Small = new(11);

    public readonly FontSys fontS;

    public mFont(int id) => fontS = new FontSys(id, setColorFontByID(id));

    /// <summary>Opens the faces; call it once the zoom level is known.</summary>
    public static void loadmFont() => FontSys.loadFaces();

    /// <summary>0xRRGGBB of a font id; black for an id that has none.</summary>
    public static int setColorFontByID(int id) => (uint)id < (uint)colors.Length ? colors[id] : 0;

    public static string[] split(string text, string separator) => text.Split(separator);

    public void drawString(mGraphics g, string? st, int x, int y, int align, bool useClip) => fontS.drawString(g, st, x, y, align, useClip);

    public int getWidth(string? st) => fontS.getWidth(st);

    public string[] splitFontArray(string? src, int lineWidth) => fontS.splitFontArray(src, lineWidth);

    /// <summary>The beginning of a text that has too many letters for its place.</summary>
    public static string cut(string text, int longest) => text.Length < longest ? text : text[..(longest - 3)] + "...";

    /// <summary>The same for a text of any length, and a place of some width. It may be asked for at each paint.</summary>
    public string fit(string text, int width) => fontS.fit(text, width);
}
