/*
 * Keeps the caller's entries array itself; readonly fixes the reference, not the elements.
 */
namespace Vardeen.Features;

public sealed partial class GiftcodeCatalogDialog(GiftcodeCatalogEntry[] entries) : MainDialog
{
    internal readonly GiftcodeCatalogEntry[] entries = entries;
}
