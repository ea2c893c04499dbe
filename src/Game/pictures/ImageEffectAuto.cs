namespace Vardeen.Pictures;

/// <summary>The picture of an effect that runs by itself, from the package or the server.</summary>
public sealed class ImageEffectAuto : CachedPicture
{
    public const sbyte KIND = 111;

    public static readonly mHashTable<int, ImageEffectAuto> hashImageEffAuto = new();

    /// <summary>The sheet of an effect; null while it is still to come.</summary>
    public static mImage? setImage(int Id)
    {
        var entry = hashImageEffAuto.get(Id);
        if (entry == null)
        {
            entry = new ImageEffectAuto { img = mImage.createImage("/effauto/eff_" + Id + ".png") };
            hashImageEffAuto.put(Id, entry);
            if (entry.img == null)
            {
                GlobalService.gI().load_image_data_part_char(KIND, (short)Id);
            }
        }

        entry.timeRemove = GameCanvas.timeNow;
        return entry.img;
    }

    public static void SetRemove() => removeIdle(hashImageEffAuto);

    public static void SetRemoveAll() => hashImageEffAuto.clear();
}
