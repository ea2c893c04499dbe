namespace Vardeen.Ui;

// Every window is drawn from these few pieces.
public partial class AvMain
{
    public const int SELECTED_COLOR = 0x9C8C77;
    public static readonly int[] color = [0x481810, 0xF8B848, 0x989078, 0xE0D0B8, 0x9A8870];
    public static readonly int[] colorDia = [0x782A12, 0xF8F8A8, 0x510600, 0xF8B848, 0xF8B848];

    public static void paintDialog(mGraphics g, int xDia, int yDia, int wDia, int hDia, int Indexcolor)
    {
    }

    public static void paintDialogNew(mGraphics g, int xDia, int yDia, int wDia, int hDia, int Indexcolor)
    {
    }

    public static void paintRectNice(mGraphics g, int xTab, int yTab, int wTab, int hTab, int colorBack)
    {
    }

    public static void paintTabNew(mGraphics g, int xTab, int yTab, int wTab, int hTab, bool ismore, int colorBack)
    {
    }

    public static void paintFormList(mGraphics g, int x, int y, int w, int h, string name)
    {
    }

    public static void paintRectText(mGraphics g, int xText, int yText, int wText, int hText, bool isFocus)
    {
    }

    public static void paintSelect(mGraphics g, int x, int y, int w, int h) => fill(x, y, w, h, SELECTED_COLOR, g);

    public static void fill(int x, int y, int w, int h, int color, mGraphics g)
    {
    }

    public static void Font3dWhite(mGraphics g, string? str, int x, int y, int ar)
    {
    }

    public static void Font3dColor(mGraphics g, string? str, int x, int y, int ar, int color)
    {
    }

    public static void Font3dColorAndColor(mGraphics g, string? str, int x, int y, int ar, int color, int color2)
    {
    }

    public static void FontBorderColor(mGraphics g, string? str, int x, int y, int ar, int color)
    {
    }
}
