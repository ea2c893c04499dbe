namespace Vardeen.Painter;

/// <summary>The painter: logical units in, quads out. One frame collects its quads here and hands them to the screen at once.</summary>
public partial class mGraphics
{
    public const int HCENTER = 1, VCENTER = 2, LEFT = 4, RIGHT = 8, TOP = 16, BOTTOM = 32;
    public const int TRANS_NONE = 0, TRANS_MIRROR_ROT180 = 1, TRANS_MIRROR = 2, TRANS_ROT180 = 3;
    public const int TRANS_MIRROR_ROT270 = 4, TRANS_ROT90 = 5, TRANS_ROT270 = 6, TRANS_MIRROR_ROT90 = 7;
    public const bool isTrue = true, isFalse = false;

    /// <summary>Device pixels per logical unit.</summary>
    public static int zoomLevel = 1;

    /// <summary>Logical units by which painters lift their content while the on-screen keyboard is open.</summary>
    public static int addYWhenOpenKeyBoard;

    private uint color = Opaque;
    private int translateX, translateY;
    private bool isClip;
    private int clipX, clipY, clipW, clipH, clipTX, clipTY;
    private Bounds clip = Bounds.everywhere;

    private Quad[] quads = new Quad[8192];
    private int count;

    /// <summary>The page last drawn from, and where it is white: colours follow it, so that they start no new batch.</summary>
    private int page = -1;
    private float whiteU, whiteV;

    private const uint Opaque = 0xFF000000, White = 0xFFFFFFFF;

    /// <summary>Forgets pages and pictures of the screen before, for a fresh start.</summary>
    public static void initStatics()
    {
        zoomLevel = 1;
        addYWhenOpenKeyBoard = 0;
        vfxParticleTexture = null;
        onText = null;
        Pages.initStatics();
    }

    public void setColor(int rgb) => color = pack(rgb, 1);

    public void setColor(int rgb, float alpha) => color = pack(rgb, alpha);

    public void translate(int tx, int ty)
    {
        translateX += tx * zoomLevel;
        translateY += ty * zoomLevel;
        placeClip();
    }

    public int getTranslateX() => translateX / zoomLevel;

    public int getTranslateY() => translateY / zoomLevel + addYWhenOpenKeyBoard;

    /// <summary>The clip stays where the translation of this moment puts it, until there is no translation at all.</summary>
    public void setClip(int x, int y, int w, int h)
    {
        clipX = x * zoomLevel;
        clipY = y * zoomLevel;
        clipW = w * zoomLevel;
        clipH = h * zoomLevel;
        clipTX = translateX;
        clipTY = translateY;
        isClip = true;
        placeClip();
    }

    /// <summary>Ends a frame: the screen draws it, and the next one starts without clip and translation.</summary>
    public void reset()
    {
        Machine.screen.draw(quads.AsSpan(0, count));
        count = 0;
        page = -1;
        translateX = translateY = 0;
        isClip = false;
    }

    /// <summary>Colour from 0xRRGGBB and an alpha of 0 to 1, as corners hold it.</summary>
    internal static uint pack(int rgb, float alpha)
    {
        var a = (uint)(Math.Clamp(alpha, 0, 1) * 255 + 0.5f);
        return a << 24 | (uint)(rgb & 0xFF) << 16 | (uint)(rgb & 0xFF00) | (uint)(rgb >> 16 & 0xFF);
    }

    private void placeClip()
    {
        var moved = (translateX | translateY) != 0;
        int left = clipX + (moved ? clipTX : 0), top = clipY + (moved ? clipTY : 0);
        clip = new Bounds(left, top, left + clipW, top + clipH);
    }

    private ref readonly Bounds clipFor(bool useClip) => ref useClip && isClip ? ref clip : ref Bounds.everywhere;

    /// <summary>The next free quad. It counts once <see cref="count"/> moves past it.</summary>
    private ref Quad next()
    {
        if (count == quads.Length)
        {
            Array.Resize(ref quads, count * 2);
        }

        return ref quads[count];
    }

    private void usePage(Texture texture)
    {
        page = texture.page;
        whiteU = Pages.White / texture.pageWidth;
        whiteV = Pages.White / texture.pageHeight;
    }
}
