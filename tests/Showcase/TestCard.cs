/*
 * Paints one fixed picture that exercises fonts, turned and clipped images, shapes and effects, so
 * that a fault in the painter can be seen by eye. The constructor sizes the window, LoadContent
 * sets the zoom and then makes fonts and the letter picture, and Draw repaints all four sections
 * in every frame. The sections share the painter g, whose colour and clip carry over from one call
 * to the next, so their order matters. Coordinates are logical units, and only the window and the
 * letter's pixels are multiplied by the zoom.
 */
using Microsoft.Xna.Framework;

namespace Vardeen.Showcase;

/// <summary>Everything the painter can do, on one picture to look at.</summary>
public sealed class TestCard : Microsoft.Xna.Framework.Game
{
    private const int Width = 512, Height = 300;

    private const string Sample = "Hiệp sĩ ẫ ợ Ứ ỹ Đ";
    /// <summary>
    /// Side has to be a multiple of the letter's twelve rows, so that drawLetter gets whole cells:
    /// 24 units make cells of two units.
    /// </summary>
    private const int Side = 24, RowHeight = 14;

    /// <summary>Each side of the letter can be told from the others, whichever way it is turned.</summary>
    private static readonly string[] letter =
    [
        "rrrrrrrrrrrr",
        "y..........b",
        "y..wwwwww..b",
        "y..ww......b",
        "y..ww......b",
        "y..wwwww...b",
        "y..ww......b",
        "y..ww......b",
        "y..ww......b",
        "y..ww......b",
        "y..........b",
        "gggggggggggg",
    ];

    /// <summary>
    /// With 13 rows to a column, these 26 entries fill exactly two columns. A 27th would open a
    /// third at x 310, where paintTransforms draws.
    /// </summary>
    private static readonly (string name, mFont font)[] fonts =
    [
        ("7b orange", mFont.tahoma_7b_orange), ("7b blue", mFont.tahoma_7b_blue), ("7b black", mFont.tahoma_7b_black),
        ("7b yellow", mFont.tahoma_7b_yellow), ("7b violet", mFont.tahoma_7b_violet), ("7b white", mFont.tahoma_7b_white),
        ("7b green", mFont.tahoma_7b_green), ("7b brown", mFont.tahoma_7b_brown), ("7b red", mFont.tahoma_7b_red),
        ("8b brown", mFont.tahoma_8b_brown), ("8b black", mFont.tahoma_8b_black), ("7 black", mFont.tahoma_7_black),
        ("7 white", mFont.tahoma_7_white), ("7 yellow", mFont.tahoma_7_yellow), ("7 orange", mFont.tahoma_7_orange),
        ("7 red", mFont.tahoma_7_red), ("7 blue", mFont.tahoma_7_blue), ("7 green", mFont.tahoma_7_green),
        ("7 violet", mFont.tahoma_7_violet), ("7 gray", mFont.tahoma_7_gray), ("no. yellow", mFont.number_yellow),
        ("no. red", mFont.number_red), ("no. green", mFont.number_green), ("no. white", mFont.number_white),
        ("no. orange", mFont.number_orange), ("no. small", mFont.number_Yellow_Small),
    ];

    /// <summary>
    /// Fonts too dark for the card's background; paintFonts lays a pale strip behind them.
    /// </summary>
    private static readonly HashSet<mFont> darkFonts =
    [
        mFont.tahoma_7b_black, mFont.tahoma_7b_brown, mFont.tahoma_8b_black, mFont.tahoma_8b_brown, mFont.tahoma_7_black, mFont.tahoma_7_gray,
    ];

    private readonly mGraphics g = new();
    /// <summary>
    /// A blank image until LoadContent, which is why this field is not readonly.
    /// </summary>
    private mImage picture = new();

    private readonly int zoom;

    public TestCard(int zoom)
    {
        this.zoom = zoom;
        // The manager registers itself with the game it is given, so no reference needs to be
        // kept. Zoom 2 gives a window of 1024 by 600.
        _ = new GraphicsDeviceManager(this) { PreferredBackBufferWidth = Width * zoom, PreferredBackBufferHeight = Height * zoom };
    }

    protected override void LoadContent()
    {
        // The zoom is set first, so that fonts and picture are made with it in place.
        mGraphics.zoomLevel = zoom;
        mFont.loadmFont();
        picture = new mImage(new Image(drawLetter()));
    }

    protected override void Draw(GameTime time)
    {
        g.setColor(0x34413A);
        g.fillRect(0, 0, Width, Height, mGraphics.isFalse);
        paintFonts();
        paintTransforms();
        paintColours();
        paintEffects();
        // paintColours leaves a clip set, and the next frame starts with the same painter.
        g.reset();
    }

    private void paintFonts()
    {
        const int Rows = 13, ColumnWidth = 152;
        for (var i = 0; i < fonts.Length; i++)
        {
            // Entry 14 falls in column 1, row 1, which is x 158 and y 18.
            int x = 6 + i / Rows * ColumnWidth, y = 4 + i % Rows * RowHeight;
            if (darkFonts.Contains(fonts[i].font))
            {
                g.setColor(0xC8CDB4);
                // The strip runs from x - 2 to x + 146, two units beyond the name on the left and
                // the sample on the right.
                g.fillRect(x - 2, y, ColumnWidth - 4, RowHeight, mGraphics.isFalse);
            }

            fonts[i].font.drawString(g, fonts[i].name, x, y, mFont.LEFT, mGraphics.isFalse);
            fonts[i].font.drawString(g, Sample, x + ColumnWidth - 8, y, mFont.RIGHT, mGraphics.isFalse);
        }
    }

    private void paintTransforms()
    {
        // The loop variable is itself the transform code, and its digit is painted to the left of
        // the picture. Code 5 stands at 364, 62.
        for (var code = 0; code < 8; code++)
        {
            int x = 316 + code % 4 * 48, y = 18 + code / 4 * 44;
            mFont.tahoma_7_white.drawString(g, ((char)('0' + code)).ToString(), x - 8, y, mFont.LEFT, mGraphics.isFalse);
            g.drawRegion(picture, 0, 0, Side, Side, code, x, y, 0, mGraphics.isTrue);
        }

        // Half a picture, then half a mirrored one: the outlines show the whole.
        for (var i = 0; i < 2; i++)
        {
            int x = 316 + i * 48, y = 110;
            // The clip starts 8 units inside the picture and ends 6 above its foot, so 16 by 18 of
            // its 24 by 24 units remain. The mirrored copy must be cut at the same place on the
            // screen, not at the mirrored one.
            g.setClip(x + 8, y, Side, Side - 6);
            g.drawRegion(picture, 0, 0, Side, Side, i == 0 ? mGraphics.TRANS_NONE : mGraphics.TRANS_MIRROR, x, y, 0, mGraphics.isTrue);
            g.setColor(0xFFFFFF);
            g.drawRect(x, y, Side - 1, Side - 1, mGraphics.isFalse);
        }

        // The upper 24 by 12 units are stretched to 36 by 24, so the letter grows by 1.5 across
        // and by 2 down.
        g.drawRegionScale(picture, 0, 0, Side, Side / 2, 412, 110, 36, 24, 0, mGraphics.isFalse);
        // The raw image is 24 * zoom pixels wide, and the factor 1 / zoom makes up for that.
        g.drawRotatedImage(picture.image, 478, 122, 30, 1f / zoom);
    }

    private void paintColours()
    {
        const int Y = 200;
        mFont.tahoma_7b_white.drawString(g, "fillRect  drawRect  drawLine  fillTriangle", 6, Y - 14, mFont.LEFT, mGraphics.isFalse);
        g.setColor(0xC04030);
        g.fillRect(6, Y, 40, 24, mGraphics.isFalse);
        // This call brings its own colour and covers a corner of 20 by 16 units of the first
        // rectangle.
        g.fillRect(26, Y + 8, 40, 24, 0x3050C0, 0, mGraphics.isFalse);
        g.setColor(0xFFE080);
        g.drawRect(76, Y, 40, 30, mGraphics.isFalse);
        g.drawRoundRect(80, Y + 4, 32, 22, 4, 4, mGraphics.isFalse);
        // The two fans share a corner and meet in the same diagonal at i = 4. The queued lines all
        // cross at 192, Y + 16, and the one for i = 2 is vertical.
        for (var i = 0; i <= 4; i++)
        {
            g.drawLine(126, Y, 126 + i * 10, Y + 32, mGraphics.isFalse);
            g.drawLine(126, Y, 166, Y + i * 8, mGraphics.isFalse);
            g.totalLine.addElement(new mLine(176 + i * 8, Y, 208 - i * 8, Y + 32, 0xFF80FF));
        }

        // Lines put into totalLine are drawn here, so the queue must be filled before.
        g.drawlineGL();
        g.fillTriangle(220, Y + 32, 240, Y, 260, Y + 32, mGraphics.isFalse);
        // Only the band from Y + 8 to Y + 24 stays open. The triangle and the line reach from Y to
        // Y + 32, so both must lose their top and bottom.
        g.setClip(270, Y + 8, 40, 16);
        g.fillTriangle(270, Y + 32, 290, Y, 310, Y + 32, mGraphics.isTrue);
        g.setColor(0x3050C0);
        g.drawLine(270, Y, 310, Y + 32, mGraphics.isTrue);
        mFont.tahoma_7b_red.drawString(g, "Cắt chữ", 290, Y + 14, mFont.CENTER, mGraphics.isTrue);
    }

    private void paintEffects()
    {
        const int Y = 262;
        mFont.tahoma_7b_white.drawString(g, "drawVfx: particle, spark, beam, frame", 6, Y - 22, mFont.LEFT, mGraphics.isFalse);
        g.drawVfxParticle(24, Y + 10, 36, 0xFFE080, 1);
        g.drawVfxParticle(60, Y + 10, 24, 0x60C0FF, 0.7f);
        // Four sparks, at 0, 45, 90 and 135 degrees, lie over one point and form a star.
        for (var angle = 0; angle < 180; angle += 45)
        {
            g.drawVfxSpark(110, Y + 10, 44, 8, angle, 0xFFFFFF, 0.9f);
        }

        g.drawVfxBeam(150, Y + 24, 220, Y - 4, 10, 0xFF8060, 1);
        g.drawVfxFrame(picture.image, 0, 2, 250, Y + 10, 28, 20, 0.6f, false);
        g.drawVfxGridFrame(picture.image, 3, 2, 2, 290, Y + 10, 28, 0, 1, true);

        // Lines of at most 180 units from x 322 end at 502, inside the card's width of 512.
        var lines = mFont.tahoma_7_white.splitFontArray("Vạn dặm đường xa, một thanh kiếm cũ: người lữ khách dừng chân bên hồ sen khi trăng vừa lên.", 180);
        for (var i = 0; i < lines.Length; i++)
        {
            mFont.tahoma_7_white.drawString(g, lines[i], 322, 160 + i * RowHeight, mFont.LEFT, mGraphics.isFalse);
        }
    }

    /// <summary>
    /// Enlarges the letter to Side * zoom pixels a side, with hard edges. The rows must be as long
    /// as the letter has rows, because one cell size serves both directions.
    /// </summary>
    private Pixels drawLetter()
    {
        int side = Side * zoom, cell = side / letter.Length;
        var rgba = new byte[side * side * 4];
        for (var i = 0; i < side * side; i++)
        {
            // At zoom 2 the side is 48 and a cell is 4. Pixel 396 lies in row 8, column 12, which
            // is letter[2][3], a white one.
            var rgb = letter[i / side / cell][i % side / cell] switch
            {
                'r' => 0xE04040,
                'g' => 0x40C040,
                'b' => 0x4070FF,
                'y' => 0xFFE040,
                'w' => 0xFFFFFF,
                _ => 0x303040,
            };
            // Four bytes a pixel, in the order red, green, blue, alpha, and always opaque.
            rgba[i * 4] = (byte)(rgb >> 16);
            rgba[i * 4 + 1] = (byte)(rgb >> 8);
            rgba[i * 4 + 2] = (byte)rgb;
            rgba[i * 4 + 3] = byte.MaxValue;
        }

        return new Pixels(side, side, rgba);
    }
}
