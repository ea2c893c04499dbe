namespace Vardeen.Gfx;

/// <summary>Pixels on a page of the screen: several pictures share one page, so that a frame is a few draw calls.</summary>
public sealed class Texture
{
    public int page, x, y, width, height;
    public int pageWidth, pageHeight;
    internal float perPageWidth, perPageHeight;

    /// <summary>Places pixels on a page.</summary>
    public static Texture create(Pixels pixels)
    {
        Texture texture = Pages.place(pixels.width, pixels.height);
        texture.write(0, 0, pixels);
        return texture;
    }

    /// <summary>Replaces the pixels from a point on.</summary>
    public void write(int left, int top, Pixels pixels)
    {
        if (left < 0 || top < 0 || left + pixels.width > width || top + pixels.height > height)
        {
            throw new ArgumentOutOfRangeException(nameof(pixels), "The pixels reach beyond the texture.");
        }

        Machine.screen.uploadPage(page, x + left, y + top, pixels.width, pixels.height, pixels.rgba);
    }

    /// <summary>Gives the place back. The texture must not be drawn afterwards.</summary>
    public void release() => Pages.release(this);
}
