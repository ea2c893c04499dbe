/*
 * Keeps one image table, keyed by number, that all pets share.
 */
namespace Vardeen.Actors;

public partial class Pet : MainObject
{
    public static readonly mHashTable<int, MainImage> HashImagePet = new();
}
