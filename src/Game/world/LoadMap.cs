namespace Vardeen.World;

/// <summary>The current map: its tiles, where one may walk, and what stands on it. Rebuilt in place for every map.</summary>
public partial class LoadMap
{
    public const int T_MAP_NULL = TileKinds.Nowhere, T_MAP_NORMAL = TileKinds.Open, T_MAP_STAND = TileKinds.Blocked, T_MAP_SLOW = TileKinds.Wet;
    public const sbyte MAP_NORMAL = 0, MAP_THACH_DAU = 1, MAP_PHO_BANG = 2, MAP_PET_CONTAINER = 3;
    public const sbyte EFF_NORMAL = 0, EFF_PHOBANG_END = 1;

    /// <summary>Side of a tile in pixels.</summary>
    public const int wTile = 24;

    public static LoadMap? me;

    public int idMap, idMapMini;
    public string nameMap = "";

    /// <summary>Size in tiles, and in pixels.</summary>
    public int mapW, mapH, maxWMap, maxHMap;

    /// <summary>Where the view ends; below 0 on maps smaller than the screen.</summary>
    public int limitW, limitH;

    /// <summary>How many tiles there are, and how many fit on the screen.</summary>
    public int limitMap, maxX, maxY;

    /// <summary>Kind of the map: one of the MAP_ codes.</summary>
    public static sbyte typeMap;

    /// <summary>The area that the player is in, from 0, and how many there are.</summary>
    public static sbyte Area, MaxArea = 10;
    public static int[]? mStatusArea;
    public static sbyte isShowEffAuto;

    /// <summary>Painted frames for which the screen still shakes: up to 100 both ways, above that up and down.</summary>
    public static int timeVibrateScreen;

    public static readonly mVector<MainItemMap> vecMapItem = new("LoadMap vecMapItem");

    /// <summary>What stands on the map, by depth.</summary>
    public static readonly mVector<MainItemMap> mItemMap = new("LoadMap mItemMap");
    public static readonly mVector<Point> vecPointChange = new("LoadMap vecPointChange");
    public static readonly mVector<ThacNuoc> Thacnuoc = new("LoadMap Thacnuoc");

    /// <summary>How the hand at an exit is turned: left, right, top, bottom.</summary>
    public static readonly int[] mTranPointChangeMap = [5, 6, 1, 0];

    public static int idTile = -1;

    public LoadMap()
    {
        maxX = GameCanvas.w / wTile + 1;
        maxY = GameCanvas.h / wTile + 1;
        me = this;
        load_Table_Map();
    }

    public static LoadMap get_Item() => me ?? new LoadMap();

    public static void initStatics()
    {
        me = null;
        typeMap = Area = 0;
        MaxArea = 10;
        mStatusArea = null;
        isShowEffAuto = EFF_NORMAL;
        timeVibrateScreen = 0;
        idTile = -1;
        vecMapItem.removeAllElements();
        mItemMap.removeAllElements();
        vecPointChange.removeAllElements();
        Thacnuoc.removeAllElements();
        resetTiles();
    }

    /// <summary>The area as players read it.</summary>
    public static sbyte getAreaPaint() => (sbyte)(Area + 1);

    /// <summary>Newer tile sets say by a range of tiles which of them are water.</summary>
    public static bool isTileMoi() => idTile > 8;

    /// <summary>Called at every step.</summary>
    public void update()
    {
        if (isTileMoi() || idMap == Estate)
        {
            for (var i = 0; i < GroundSquares.totalImageMap.size(); i++)
            {
                GroundSquares.totalImageMap.elementAt(i)!.update();
            }
        }
    }
}
