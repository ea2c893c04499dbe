namespace Vardeen.Gfx;

/// <summary>Pixels on a page of the screen: several pictures share one page, so that a frame is a few draw calls.</summary>
public sealed class Texture
{
    public int page, x, y, width, height;
    public int pageWidth, pageHeight;

    /// <summary>Places pixels on a page.</summary>
    public static Texture create(Pixels pixels) => new() { width = pixels.width, height = pixels.height };

    /// <summary>Gives the place back.</summary>
    public void release()
    {
    }
}
