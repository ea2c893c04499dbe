namespace Vardeen.Gfx;

/// <summary>The picture handle that painters and caches hold. No handle and a handle without image both draw nothing.</summary>
public partial class mImage
{
    public Image? image = new();

    public static mImage? createImage(string url) => null;
}
