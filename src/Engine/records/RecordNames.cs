namespace Vardeen.Records;

/// <summary>Names of the records on this machine. What is stored under them outlives an update of the game.</summary>
public static class RecordNames
{
    public const string SavedLogin = "user_pass", Version = "versionGame", Server = "isIndexServer";
    public const string Sound = "isVolume", LowGraphic = "isLowDevice", Quality = "isQty";
    public const string Zoom = "lastZoomlevel", ScreenLevel = "levelScreenVD";

    /// <summary>Versions of the pictures that the server has sent.</summary>
    public const string PictureVersion = "isIndexRes", PartVersion = "isIndexPart";

    /// <summary>Begin the names of characters' parts, effects' data and other pictures; their numbers follow.</summary>
    public const string CharacterPart = "img_data_char_", EffectData = "data_eff", Picture = "image", Villager = "npc_server";

    /// <summary>Begins the names of the large pictures of maps.</summary>
    public const string FullMap = "minimapfull";
}
