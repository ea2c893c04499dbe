namespace Vardeen.Features.GiftCodes;

/// <summary>One gift code that the player can redeem; its rewards stand in parallel arrays.</summary>
public sealed class GiftcodeCatalogEntry
{
    public string code = "", title = "", description = "";
    public long gold;
    public int gems;
    public int requiredLevel;
    public bool needActive, eligible;
    public string condition = "";
    public sbyte[] categories = [];
    public short[] itemIds = [];
    public short[] iconIds = [];
    public int[] quantities = [];
    public string[] itemNames = [];

    /// <summary>The server has been asked for it.</summary>
    public bool processing;
}
