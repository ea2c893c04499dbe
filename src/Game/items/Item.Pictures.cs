/*
 * Holds the images shared by all items, in one table for each kind of icon, so that equal ids of
 * different kinds stay apart.
 */
namespace Vardeen.Items;

// Icons by id.
public partial class Item
{
    public static readonly mHashTable<int, MainImage> HashImageItem = new(), HashImagePotion = new(), HashImageQuestItem = new();
    public static readonly mHashTable<int, MainImage> HashImageMaterial = new(), HashImageIconClan = new(), HashImageIconArcheClan = new();
    public static readonly mHashTable<int, MainImage> HashImagePetIcon = new(), HashImageMount = new();

    public static FrameImage? fraeffitemdrop;
}
