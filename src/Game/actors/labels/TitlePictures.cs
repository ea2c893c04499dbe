namespace Vardeen.Actors.Labels;

/// <summary>Pictures of a title, one for each level, loaded when first shown. A missing one is looked for again after a while.</summary>
internal sealed class TitlePictures(string path, string levelFormat, int first, int last)
{
    private const long LookAgain = 60_000;

    /// <summary>There is one picture for all zooms, drawn for this one.</summary>
    private const int DrawnZoom = 2;

    private readonly mImage?[] pictures = new mImage?[last + 1];
    private readonly long[] nextLook = new long[last + 1];

    public mImage? get(int level)
    {
        if (level < first || level > last)
        {
            return null;
        }

        if (pictures[level] == null && GameCanvas.timeNow >= nextLook[level])
        {
            nextLook[level] = GameCanvas.timeNow + LookAgain;
            pictures[level] = load(path + level.ToString(levelFormat));
        }

        return pictures[level];
    }

    public void clear()
    {
        Array.Clear(pictures);
        Array.Clear(nextLook);
    }

    private static mImage? load(string path)
    {
        if (mGraphics.zoomLevel == DrawnZoom)
        {
            return Image.createImage(path) is { } image ? new mImage(image) : null;
        }

        return Image.loadPixels(path) is { } pixels
            ? new mImage(new Image(Image.ScaleTexture(pixels, pixels.width * mGraphics.zoomLevel / DrawnZoom, pixels.height * mGraphics.zoomLevel / DrawnZoom)))
            : null;
    }
}
