namespace Vardeen.Hud;

/// <summary>The heads-up display: what is shown over the world, and the taps on it.</summary>
public partial class PaintInfoGameScreen
{
    /// <summary>The digit of each quick slot, which is also what a challenge answer sends.</summary>
    public static readonly int[] mValueHotKey = [1, 2, 3, 4, 5, 6, 7, 8, 9, 0];
    public static readonly string[] mValueChar = ["1", "2", "3", "4", "5", "6", "7", "8", "9", "0"];

    /// <summary>Icon of the clan that holds the castle, -1 for none.</summary>
    public static int idicon = -1;
    public static string nameclan = "";

    /// <summary>The second at which a duel begins.</summary>
    public static long timeThachdau;

    /// <summary>Whether auto-play tells what it is set to.</summary>
    public static bool isShowInfoAuto = true;

    /// <summary>The panel of the chosen actor is open.</summary>
    public static bool isPaintInfoFocus;

    /// <summary>Unread messages, and where their letter is painted.</summary>
    public static int numMess, xMess, yMess;
    public static int timeChange;

    /// <summary>0 shows the picture about age on entry screens, 1 the notice about playing time.</summary>
    public static sbyte paint18plush;

    /// <summary>The two fighters of a duel that others watch, -1 for none.</summary>
    public int idCharLoiDai1 = -1, idCharLoiDai2 = -1;

    private readonly Ferry ferry = new();

    /// <summary>The ferry leaves, with the player on it.</summary>
    public bool isShipMove
    {
        get => ferry.isSailing;
        set => ferry.isSailing = value;
    }

    /// <summary>Minutes as a countdown, such as 45' or 2h5'.</summary>
    public static string getStringTime(int minutes) => minutes < 60 ? $"{minutes}'" : $"{minutes / 60}h{minutes % 60}'";

    public static bool isMarket(int idMap) => idMap == 82;

    public bool isMapArena(int idMap) => idMap is >= 53 and <= 61;

    /// <summary>Arenas where the teams defend a house.</summary>
    public bool ismapHouse(int idMap) => idMap is 54 or 56 or 58 or 60;

    /// <summary>Battlefields, where nobody is offered to revive.</summary>
    public bool isMapChienTruong(int idMap) => ismapHouse(idMap) || idMap == 61;

    /// <summary>The player stands before a besieged castle.</summary>
    public bool isMapchienthanh() => isSiege(GameCanvas.loadmap.idMap);

    internal static bool isSiege(int idMap) => idMap is >= 83 and <= 87;
}
