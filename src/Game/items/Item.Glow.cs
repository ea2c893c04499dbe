/*
 * Holds the one effect object with which paintCell lights upgraded equipment.
 */
namespace Vardeen.Items;

public partial class Item
{
    public static readonly Effect_UpLv_Item eff_UpLv = new();
}
