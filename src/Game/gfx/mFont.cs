namespace Vardeen.Gfx;

/// <summary>One of the shared fonts: a face and a colour.</summary>
public partial class mFont
{
    public const int LEFT = 0, RIGHT = 1, CENTER = 2;

    public void drawString(mGraphics g, string? st, int x, int y, int align, bool useClip)
    {
    }

    public int getWidth(string? st) => 0;

    public string[] splitFontArray(string? src, int lineWidth) => [];

    public static string[] split(string text, string separator) => text.Split(separator);
}
