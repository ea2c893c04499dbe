namespace Vardeen.Pictures;

/// <summary>The picture of a skill effect, from the package or the server.</summary>
public sealed class ImageEffect : CachedPicture
{
    public const sbyte KIND = 110;
    private const long AskAgain = 31_000;

    public static readonly mHashTable<int, ImageEffect> hashImageEff = new();

    private static readonly mImage toCome = new();

    private long timeGetBack = -AskAgain;

    /// <summary>The sheet of an effect; an empty picture while it is still to come.</summary>
    public static mImage setImage(int Id)
    {
        var entry = hashImageEff.get(Id);
        if (entry == null)
        {
            entry = new ImageEffect { img = mImage.createImage("/eff/g" + Id + ".png") };
            hashImageEff.put(Id, entry);
        }

        entry.timeRemove = GameCanvas.timeNow;
        if (mImage.isEmpty(entry.img) && GameCanvas.timeNow - entry.timeGetBack >= AskAgain)
        {
            entry.timeGetBack = GameCanvas.timeNow;
            GlobalService.gI().load_image_data_part_char(KIND, (short)Id);
        }

        return entry.img ?? toCome;
    }

    public static void SetRemove() => removeIdle(hashImageEff);

    public static void SetRemoveAll() => hashImageEff.clear();
}
