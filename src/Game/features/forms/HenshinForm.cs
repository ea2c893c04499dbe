/*
 * Maps a form's id to fixed names and fragment numbers, from which HenshinDialog takes its
 * captions and the fragment item that it paints.
 */
namespace Vardeen.Features.Forms;

/// <summary>A great form: its names, and the fragments that it is put together from.</summary>
internal sealed record HenshinForm(string shortName, string name, short fragmentImage, short fragmentId)
{
    private static readonly HenshinForm
        brakka = new("BRAKKA", "Brakka - Xích Thố", 479, 494),
        selvane = new("SELVANE", "Selvane - Chiến Mã", 480, 495),
        torvik = new("TORVIK", "Torvik - Thanh Long", 481, 496);

    /// <summary>
    /// An id that matches neither constant gets torvik, so a new form needs its own arm here or it
    /// shows under that name.
    /// </summary>
    public static HenshinForm of(short id) => id switch
    {
        MainObject.PREMIUM_HENSHIN_HOA_KY => brakka,
        MainObject.PREMIUM_HENSHIN_SELVANE => selvane,
        _ => torvik,
    };

    public MainItem fragmentItem() =>
        MainItem.MainItem_Material(fragmentId, "Mảnh " + shortName, fragmentImage, MainObject.CAT_MATERIAL, 0, 0, "", 0, 0, 1, 0, 0);
}
