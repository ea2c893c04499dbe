namespace Vardeen.Features.GiftCodes;

/// <summary>The gift codes that the player can redeem. Not drawn yet: it closes with its first step.</summary>
public sealed class GiftcodeCatalogDialog(GiftcodeCatalogEntry[] entries) : MainDialog
{
    internal readonly GiftcodeCatalogEntry[] entries = entries;
}
