namespace Vardeen.Features.Manor;

/// <summary>Pictures of one folder of the manor's, loaded when they are first needed.</summary>
internal sealed class ManorPictures(string folder, IEnumerable<string> names)
{
    public const int OnGround = mGraphics.HCENTER | mGraphics.BOTTOM;

    private readonly Dictionary<int, mImage> loaded = [];

    /// <summary>Known once the first one is painted: before that the screen has no zoom level.</summary>
    private string[]? paths;

    /// <summary>The frames of an animation, which are named by their number twice.</summary>
    public static ManorPictures frames(string folder, string name) =>
        new(folder, Enumerable.Range(0, 4).Select(frame => $"{name}__0{frame}_frame_{frame}"));

    public void paint(mGraphics g, int index, int x, int y, int anchor = OnGround)
    {
        if (!loaded.TryGetValue(index, out var picture))
        {
            paths ??= [.. names.Select(name => $"estate/x{mGraphics.zoomLevel}/{folder}/{name}")];
            if (Image.createImage(paths[index]) is not { } image)
            {
                return;
            }

            loaded[index] = picture = new mImage(image);
        }

        g.drawImage(picture, x, y, anchor, mGraphics.isFalse);
    }
}
