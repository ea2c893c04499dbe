namespace Vardeen.World;

public partial class GameScreen
{
    /// <summary>Everyone on the map, by depth.</summary>
    public static readonly mVector<MainObject> Vecplayers = new("GameScr Vecplayers");

    /// <summary>The actor that the player has chosen.</summary>
    public static MainObject? ObjFocus;

    public static bool isHideOderPlayer, isShowHoiSinh;
}
