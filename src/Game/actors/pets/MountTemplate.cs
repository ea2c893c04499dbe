namespace Vardeen.Actors.Pets;

/// <summary>
/// How each kind of mount carries its rider: rows by kind, as the server sends them at login. Frames are numbered
/// down the three columns of the mount's sheet: sideways, down, up.
/// </summary>
public static class MountTemplate
{
    /// <summary>Added to the rider's step.</summary>
    public static sbyte[] speed = [];

    /// <summary>1 for a mount that flies.</summary>
    public static sbyte[] Arr_Fly = [];

    /// <summary>Frames that hide the rider's legs.</summary>
    public static sbyte[][] FRAME_VE_TRUOC = [];

    /// <summary>The rider's lift standing: left, right, up, down; and walking, three for each.</summary>
    public static sbyte[][] DY_CHAR_STAND = [], DY_CHAR_MOVE = [];

    /// <summary>Offset of the mount, standing and walking: left, right, up, down.</summary>
    public static sbyte[][] dx = [], dy = [];

    /// <summary>Walking cycles.</summary>
    public static sbyte[][] FRAME_MOVE_LR = [], FRAME_MOVE_UP = [], FRAME_MOVE_DOWN = [];

    public static void initStatics()
    {
        speed = Arr_Fly = [];
        FRAME_VE_TRUOC = DY_CHAR_STAND = DY_CHAR_MOVE = dx = dy = FRAME_MOVE_LR = FRAME_MOVE_UP = FRAME_MOVE_DOWN = [];
    }
}
