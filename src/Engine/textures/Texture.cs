using System.Runtime.Intrinsics;

namespace Vardeen.Textures;

/// <summary>Pixels on a page of the screen: several pictures share one page, so that a frame is a few draw calls.</summary>
public sealed class Texture
{
    public readonly int page, x, y, width, height;
    public readonly int pageWidth, pageHeight;

    /// <summary>All of it that makes up whole logical units.</summary>
    internal readonly Piece wholeUnits;

    /// <summary>Turn x, y and a place in this texture's pixels into x, y and a place on the page.</summary>
    private readonly Vector128<float> scale, origin;

    internal Texture(int page, int pageWidth, int pageHeight, int x, int y, int width, int height)
    {
        this.page = page;
        this.pageWidth = pageWidth;
        this.pageHeight = pageHeight;
        this.x = x;
        this.y = y;
        this.width = width;
        this.height = height;
        wholeUnits = new Piece(0, 0, width - width % mGraphics.zoomLevel, height - height % mGraphics.zoomLevel);
        scale = Vector128.Create(1, 1, 1f / pageWidth, 1f / pageHeight);
        origin = Vector128.Create(0, 0, (float)x / pageWidth, (float)y / pageHeight);
    }

    /// <summary>Places pixels on a page.</summary>
    public static Texture create(Pixels pixels)
    {
        var texture = Pages.place(pixels.width, pixels.height);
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

    internal bool holds(in Piece piece) =>
        piece.x >= 0 && piece.y >= 0 && piece.x + piece.width <= width && piece.y + piece.height <= height;

    /// <summary>A corner at x, y that shows this texture's pixel u, v.</summary>
    internal Vector128<float> corner(float x, float y, float u, float v) => Vector128.Create(x, y, u, v) * scale + origin;

    /// <summary>The corner right and below of another, as far on screen as on the texture.</summary>
    internal Vector128<float> beyond(Vector128<float> corner, float width, float height) => corner + Vector128.Create(width, height, width, height) * scale;
}
