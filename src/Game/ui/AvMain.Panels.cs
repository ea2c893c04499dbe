/*
 * Paints the backgrounds, frames, text fields and outlined texts from which windows are put
 * together. The dialog methods cover the inside through paintTiles and then lay paintFrame around
 * it, and paintFormList adds a title and an inner ground to such a dialog. Later painting covers
 * earlier painting, so the order of calls within a method matters. The methods keep no state of
 * their own; they read the shared pictures and colour tables, which must be filled before the
 * first paint.
 */
namespace Vardeen.Ui;

// Every window is drawn from these few pieces.
public partial class AvMain
{
    public const int SELECTED_COLOR = 0x9C8C77;
    public static readonly int[] color = [0x481810, 0xF8B848, 0x989078, 0xE0D0B8, 0x9A8870];
    /// <summary>
    /// Used by paintFrame: places 0, 1 and 2 run inwards at the top and left, places 2, 4 and 0 at
    /// the bottom and right.
    /// </summary>
    public static readonly int[] colorDia = [0x782A12, 0xF8F8A8, 0x510600, 0xF8B848, 0xF8B848];

    private const int Tile = 32;
    private const int Corner = 5;

    /// <summary>A title keeps clear of the cross at the corner, and as far from the other one.</summary>
    protected const int CrossRoom = 24;

    public static void paintDialog(mGraphics g, int xDia, int yDia, int wDia, int hDia, int Indexcolor)
    {
        // Narrower dialogs are widened to 35 and odd heights raised by one, so the painted dialog
        // can be larger than the one asked for.
        var width = Math.Max(wDia, 35);
        var height = toEven(hDia);
        // The inset of 3 is the thickness of the border, which paintFrame draws inside the same
        // rectangle.
        paintTiles(g, MainTabNew.imgTab[Indexcolor], xDia + 3, yDia + 3, width - 6, height - 6);
        paintFrame(g, xDia, yDia, width, height);
    }

    /// <summary>A frame two tiles deep; what lies inside is left to the caller.</summary>
    public static void paintDialogNew(mGraphics g, int xDia, int yDia, int wDia, int hDia, int Indexcolor)
    {
        // The plain dialog covers its whole inside, so here the middle is painted as well.
        if (GameCanvas.lowGraphic)
        {
            paintDialog(g, xDia, yDia, wDia, hDia, Indexcolor);
            return;
        }

        var height = toEven(hDia);
        paintTiles(g, MainTabNew.imgTab[Indexcolor], xDia + 3, yDia + 3, wDia - 6, height - 6, frameRows: 2);
        paintFrame(g, xDia, yDia, wDia, height);
    }

    public static void paintRectNice(mGraphics g, int xTab, int yTab, int wTab, int hTab, int colorBack) =>
        paintTiles(g, MainTabNew.imgTab[colorBack], xTab, yTab, wTab, hTab);

    public static void paintTabNew(mGraphics g, int xTab, int yTab, int wTab, int hTab, bool ismore, int colorBack)
    {
        var height = Math.Max(hTab, Tile);
        // Three pairs of crossing rectangles go from the outside in. Each is one unit smaller on
        // every side than the one before and leaves a thin rim of it, which makes a bright line
        // between two dark ones. The corners stay open for the pictures below.
        for (var i = 0; i < 3; i++)
        {
            var edge = i == 1 ? color[1] : color[0];
            fill(xTab + wimg - 2, yTab + 3 + i, wTab - 2 * wimg + 4, height - 5 - 2 * i, edge, g);
            fill(xTab + 4 + i, yTab + wimg - 2, wTab - 8 - 2 * i, height - 2 * wimg + 4, edge, g);
        }

        fill(xTab + 7, yTab + 6, wTab - 14, height - 12, color[2], g);
        // The tiles start one unit further in than the ground, so a thin line of it shows at the
        // left, top and right.
        paintTiles(g, MainTabNew.imgTab[colorBack], xTab + 8, yTab + 7, wTab - 16, height - 12);

        var bottom = yTab + height - wimg;
        g.drawImage(tab[0], xTab, yTab, 0, mGraphics.isFalse);
        // The right corners are the left pictures mirrored. The lower picture is 30 wide and
        // stands 2 from the edge, hence 32 here.
        g.drawRegion(tab[0], 0, 0, wimg, wimg, mGraphics.TRANS_MIRROR, xTab + wTab - wimg, yTab, 0, mGraphics.isFalse);
        g.drawImage(tab[1], xTab + 2, bottom, 0, mGraphics.isFalse);
        g.drawRegion(tab[1], 0, 0, 30, wimg, mGraphics.TRANS_MIRROR, xTab + wTab - 32, bottom, 0, mGraphics.isFalse);
        if (ismore)
        {
            g.drawImage(tab[2], xTab + wTab / 2, yTab + 2, mGraphics.HCENTER | mGraphics.VCENTER, mGraphics.isFalse);
        }
    }

    public static void paintFormList(mGraphics g, int x, int y, int w, int h, string name)
    {
        var title = GameCanvas.hCommand;
        // The frame lies 6 outside the given rectangle, so callers pass the inner area and must
        // leave room around it.
        paintDialogNew(g, x - 6, y - 6, w + 12, h + 12, 0);
        paintRectNice(g, x, y + title, w, h - title, 2);
        MainTabNew.paintNameItem(g, x + w / 2, y + title / 4, w - 2 * CrossRoom, name, MainTabNew.COLOR_BLACK);
    }

    public static void paintRectText(mGraphics g, int xText, int yText, int wText, int hText, bool isFocus)
    {
        // The picture holds two looks above each other, each 30 high; the focused one is the
        // lower.
        var look = isFocus ? 30 : 0;
        g.drawRegion(imgtextfield, 0, look, 4, 15, 0, xText, yText, 0, mGraphics.isTrue);
        g.drawRegion(imgtextfield, 0, look + 15, 4, 15, 0, xText + wText - 4, yText + hText - 15, 0, mGraphics.isTrue);
        // The lower left corner is the last 4 rows of the first 15-high piece, and the upper right
        // one the first 4 rows of the second.
        g.drawRegion(imgtextfield, 0, look + 11, 4, 4, 0, xText, yText + hText - 4, 0, mGraphics.isTrue);
        g.drawRegion(imgtextfield, 0, look + 15, 4, 4, 0, xText + wText - 4, yText, 0, mGraphics.isTrue);
        g.setColor(isFocus ? 0xFDF9D8 : 0xC09860);
        g.fillRect(xText + 4, yText, wText - 8, hText, mGraphics.isTrue);
        // These two rectangles form a cross over the middle of the field and cover the longer
        // pieces too, so that only the four corners of 4 by 4 remain of the picture. They have to
        // come last.
        g.fillRect(xText, yText + 4, wText, hText - 8, mGraphics.isTrue);
    }

    /// <summary>Turns in place of a picture that is still to come.</summary>
    public static void paintLoading(mGraphics g, int x, int y, int anchor, bool useClip) =>
        g.drawRegion(imgLoadImg, 0, GameCanvas.gameTick % 12 * 16, 16, 16, mGraphics.TRANS_NONE, x, y, anchor, useClip);

    public static void fill(int x, int y, int w, int h, int color, mGraphics g)
    {
        g.setColor(color);
        g.fillRect(x, y, w, h, mGraphics.isTrue);
    }

    public static void Font3dWhite(mGraphics g, string? str, int x, int y, int ar) => paintShadowed(g, str, x, y, ar, mFont.tahoma_7b_black, mFont.tahoma_7b_white);

    public static void Font3dColor(mGraphics g, string? str, int x, int y, int ar, int color) =>
        paintShadowed(g, str, x, y, ar, mFont.tahoma_7b_black, MainTabNew.setTextColorName(color));

    public static void Font3dColorAndColor(mGraphics g, string? str, int x, int y, int ar, int color, int color2) =>
        paintShadowed(g, str, x, y, ar, MainTabNew.setTextColorName(color), MainTabNew.setTextColorName(color2));

    /// <summary>Outlined text; yellow only has a shadow.</summary>
    public static void FontBorderColor(mGraphics g, string? str, int x, int y, int ar, int color)
    {
        if (color == MainTabNew.COLOR_YELLOW)
        {
            Font3dColor(g, str, x, y, ar, color);
            return;
        }

        // Eight black copies, one unit away in each direction, make the outline; the coloured text
        // must be drawn after them to lie on top.
        for (var dy = -1; dy <= 1; dy++)
        {
            for (var dx = -1; dx <= 1; dx++)
            {
                if (dx != 0 || dy != 0)
                {
                    mFont.tahoma_7b_black.drawString(g, str, x + dx, y + dy, ar, mGraphics.isTrue);
                }
            }
        }

        MainTabNew.setTextColorName(color).drawString(g, str, x, y, ar, mGraphics.isTrue);
    }

    /// <summary>
    /// Covers a rectangle with a tile; the last column and row are aligned to its far edges.
    /// With <paramref name="frameRows"/> only so many rows at top and bottom and one column at each side are painted.
    /// </summary>
    protected static void paintTiles(mGraphics g, mImage? tile, int x, int y, int w, int h, int frameRows = 0)
    {
        // For a width of 70 this is 69 / 32 = 2, so there are columns at 0, 32 and 70 - 32 = 38,
        // the last overlapping the second. A width of 64 gives exactly two columns, and one of 20
        // a single tile cut to 20.
        var lastColumn = (w - 1) / Tile;
        var lastRow = (h - 1) / Tile;
        var tileWidth = Math.Min(w, Tile);
        var tileHeight = Math.Min(h, Tile);
        // An empty or negative size paints nothing.
        if (tileWidth <= 0 || tileHeight <= 0)
        {
            return;
        }

        for (var row = 0; row <= lastRow; row++)
        {
            // With five rows and frameRows 2, rows 0, 1, 3 and 4 are painted in full, and row 2
            // only in its first and last column.
            var isWhole = frameRows == 0 || row < frameRows || row > lastRow - frameRows;
            var top = row == lastRow ? y + h - tileHeight : y + row * Tile;
            for (var column = 0; column <= lastColumn; column++)
            {
                if (!isWhole && column != 0 && column != lastColumn)
                {
                    continue;
                }

                var left = column == lastColumn ? x + w - tileWidth : x + column * Tile;
                g.drawRegion(tile, 0, 0, tileWidth, tileHeight, 0, left, top, 0, mGraphics.isTrue);
            }
        }
    }

    /// <summary>
    /// Rounds up: 101 becomes 102, while 102 stays.
    /// </summary>
    private static int toEven(int size) => (size + 1) & ~1;

    /// <summary>The brass border, three units wide, that lies inside its rectangle.</summary>
    protected static void paintFrame(mGraphics g, int x, int y, int w, int h)
    {
        var right = x + w;
        var bottom = y + h;
        // The four corners stand below each other in the picture, clockwise from the upper left.
        g.drawRegion(imgPopup, 0, 0, Corner, Corner, 0, x, y, 0, mGraphics.isTrue);
        g.drawRegion(imgPopup, 0, Corner, Corner, Corner, 0, right - Corner, y, 0, mGraphics.isTrue);
        g.drawRegion(imgPopup, 0, 2 * Corner, Corner, Corner, 0, right - Corner, bottom - Corner, 0, mGraphics.isTrue);
        g.drawRegion(imgPopup, 0, 3 * Corner, Corner, Corner, 0, x, bottom - Corner, 0, mGraphics.isTrue);
        // Each pass draws one line on all four sides, moving inwards. The lines leave out 3 units
        // at both ends, where the corner pictures show.
        for (var i = 0; i < 3; i++)
        {
            var near = colorDia[i];
            var far = i == 0 ? colorDia[2] : i == 1 ? colorDia[4] : colorDia[0];
            fill(x + 3, y + i, w - 6, 1, near, g);
            fill(x + i, y + 3, 1, h - 6, near, g);
            fill(x + 3, bottom - 1 - i, w - 6, 1, far, g);
            fill(right - 1 - i, y + 3, 1, h - 6, far, g);
        }
    }

    private static void paintShadowed(mGraphics g, string? str, int x, int y, int ar, mFont shadow, mFont face)
    {
        // The shadow goes first, one unit to the right and down, so that the face covers it.
        shadow.drawString(g, str, x + 1, y + 1, ar, mGraphics.isTrue);
        face.drawString(g, str, x, y, ar, mGraphics.isTrue);
    }
}
