namespace Vardeen.Hud;

public partial class PaintInfoGameScreen
{
    public static bool isLevelPoint;
    public static bool isShowInGame = true;
    public static int hShowInGame;
    public static long timeDoNotClick;

    public static readonly mImage?[] imgMove = new mImage?[3];
    public static readonly mImage?[] imgFire = new mImage?[2];
    public static readonly mImage?[] imgOther = new mImage?[5];
    public static FrameImage? fraClose, fraCloseMenu, fraBack, fraButton, fraButton2, fraContact;
    public static readonly FrameImage?[] mfraIconQuick = new FrameImage?[11];
    public static mImage? imgBackQuick, imgInfoFocus, imgauto, imgxp;
    public static FrameImage? fralevelup, fraStatusArea, fraFocusIngame, fraEvent, imgArenaIcon;
    public static readonly int[] imgHitWidth = new int[3], imgHitHeight = new int[3];
    public static int WBlackclolor, WRedclor;

    public static void loadPaintInfo()
    {
    }

    public static void setPosTouch()
    {
    }
}
