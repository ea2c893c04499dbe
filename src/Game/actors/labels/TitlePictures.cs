namespace Vardeen.Actors.Labels;

/// <summary>Pictures of a title, one for each level, loaded when first shown. A missing one is looked for again after a while.</summary>
internal sealed class TitlePictures(string path, string levelFormat, int first, int last)
{
    private const long LookAgain = 60_000;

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
            pictures[level] = Image.createImage(path + level.ToString(levelFormat)) is { } image ? new mImage(image) : null;
        }

        return pictures[level];
    }

    public void clear()
    {
        Array.Clear(pictures);
        Array.Clear(nextLook);
    }
}
