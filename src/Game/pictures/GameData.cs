/*
 * Keeps effect icons in one table by id. A first lookup registers an entry, tries the package and,
 * failing that, asks the server; later lookups renew its time of use, and SetRemove drops the idle
 * ones. The kind isn't part of the key: it only steers where the picture is sought and goes along
 * with the request.
 */
namespace Vardeen.Pictures;

/// <summary>Pictures of data-driven effects, from the package or the server.</summary>
public static class GameData
{
    public const sbyte KIND_SKILL = 112, KIND_FASHION = 113;
    private const long AskAgainSeconds = 30;

    public static readonly mHashTable<int, ImageIcon> listImgIcon = new();

    /// <summary>The icon of an effect; it has no picture while that is still to come.</summary>
    public static ImageIcon getImgIcon(short id, sbyte typeGet)
    {
        var icon = listImgIcon.get(id);
        if (icon == null)
        {
            return register(id, typeGet);
        }

        icon.timeRemove = GameCanvas.timeNow;
        // Only server-only ids ask again here; the others ask in register, when their entry is
        // made.
        if (icon.img == null && isServerOnly(id, typeGet))
        {
            ask(icon, typeGet);
        }

        return icon;
    }

    /// <summary>Fetches an icon ahead of its first use.</summary>
    public static void RequestImgandData(short id, sbyte typeGet)
    {
        // A known entry is left alone, so this call doesn't renew its time of use.
        if (!listImgIcon.containsKey(id))
        {
            register(id, typeGet);
        }
    }

    public static void SetRemove() => CachedPicture.removeIdle(listImgIcon);

    public static void initStatics() => listImgIcon.clear();

    private static ImageIcon register(short id, sbyte typeGet)
    {
        var icon = new ImageIcon(id);
        listImgIcon.put(id, icon);
        if (id >= 0 && !isServerOnly(id, typeGet))
        {
            icon.img = mImage.createImage("/imgDataEff/" + id + ".png");
        }

        if (icon.img == null)
        {
            ask(icon, typeGet);
        }

        return icon;
    }

    private static void ask(ImageIcon icon, sbyte typeGet)
    {
        var seconds = GameCanvas.timeNow / 1000;
        // Counts whole seconds: after a request at 100, the next passes at 131. A new entry starts
        // at -31, so its first request passes even at time 0.
        if (seconds - icon.timeGetBack > AskAgainSeconds)
        {
            icon.timeGetBack = seconds;
            GlobalService.gI().load_image_data_part_char(typeGet, icon.id);
        }
    }

    private static bool isServerOnly(short id, sbyte typeGet) => typeGet == KIND_FASHION && id is >= 146 and <= 163;
}
