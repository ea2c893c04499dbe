/*
 * Defines the terms in which painting is asked for: anchors, transforms and the zoom between
 * device pixels and logical units. The zoom is static, so one value holds for all painters, and
 * Image divides its pixel size by it.
 */
namespace Vardeen.Gfx;

/// <summary>The painter: logical units in, quads out.</summary>
public partial class mGraphics
{
    /// <summary>
    /// Separate bits, to be joined with |: TOP | HCENTER is 17.
    /// </summary>
    public const int HCENTER = 1, VCENTER = 2, LEFT = 4, RIGHT = 8, TOP = 16, BOTTOM = 32;
    /// <summary>
    /// The transforms are numbers from 0 to 7 and, unlike the anchors, cannot be joined.
    /// </summary>
    public const int TRANS_NONE = 0, TRANS_MIRROR_ROT180 = 1, TRANS_MIRROR = 2, TRANS_ROT180 = 3;
    public const int TRANS_MIRROR_ROT270 = 4, TRANS_ROT90 = 5, TRANS_ROT270 = 6, TRANS_MIRROR_ROT90 = 7;
    public const bool isTrue = true, isFalse = false;

    /// <summary>
    /// Device pixels per logical unit. An image 96 pixels wide measures 48 at zoom 2, and a
    /// remainder is dropped. It must not become 0, because Image divides by it.
    /// </summary>
    public static int zoomLevel = 1;

    public void setColor(int rgb)
    {
    }

    public void setColor(int rgb, float alpha)
    {
    }

    public void translate(int tx, int ty)
    {
    }

    public int getTranslateX() => 0;

    public int getTranslateY() => 0;

    public void setClip(int x, int y, int w, int h)
    {
    }

    public void reset()
    {
    }

    public void fillRect(int x, int y, int w, int h, bool useClip)
    {
    }

    public void fillRect(int x, int y, int w, int h, int color, int alpha, bool useClip)
    {
    }

    public void drawRecAlpa(int x, int y, int w, int h, int color)
    {
    }

    public void fillRecAlpla(int x, int y, int w, int h, int color)
    {
    }

    public void drawRect(int x, int y, int w, int h, bool useClip)
    {
    }

    public void fillRoundRect(int x, int y, int w, int h, int arcWidth, int arcHeight, bool useClip)
    {
    }

    public void drawRoundRect(int x, int y, int w, int h, int arcWidth, int arcHeight, bool useClip)
    {
    }

    public void drawImage(mImage? image, int x, int y, int anchor, bool useClip)
    {
    }

    public void drawRegion(mImage? image, int x0, int y0, int w0, int h0, int transform, int x, int y, int anchor, bool useClip)
    {
    }

    public void drawRegionNotSetClip(mImage? image, int x0, int y0, int w0, int h0, int transform, int x, int y, int anchor)
    {
    }

    public void drawLine(int x1, int y1, int x2, int y2, bool useClip)
    {
    }
}
