namespace Vardeen.Gfx;

/// <summary>A texture with its size in device pixels (<see cref="w"/>, <see cref="h"/>) and in logical units.</summary>
public partial class Image
{
    public Texture? texture;
    public int w, h;

    public int getWidth() => w / mGraphics.zoomLevel;

    public int getHeight() => h / mGraphics.zoomLevel;
}
