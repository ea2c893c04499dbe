namespace Vardeen.Hud;

// Pictures and places of the touch controls. Other views borrow the buttons.
public partial class PaintInfoGameScreen
{
    private const int SideButtons = 5, SlotPitch = 32;

    /// <summary>The character walks by taps on the map and a row of quick slots stands at the bottom. Always so on a desktop.</summary>
    public static bool isLevelPoint;
    public static bool isShowInGame;
    public static int hShowInGame;
    public static long timeDoNotClick;

    /// <summary>Corner of the row of quick slots, and of the chosen actor's panel.</summary>
    public static int xPaintSkill, yPaintSkill, xFocus, yFocus;

    /// <summary>Top left corners of the side buttons, and the sizes of their pictures.</summary>
    public static readonly int[][] mPosOther = [[8, 43], [8, 73], [0, 0], [0, 0], [0, 0]];
    public static readonly int[][] mSizeImgOther = [[0, 0], [0, 0], [0, 0], [0, 0], [0, 0]];

    public static readonly mImage?[] imgMove = new mImage?[3];
    public static readonly mImage?[] imgFire = new mImage?[2];
    public static readonly mImage?[] imgOther = new mImage?[SideButtons];
    public static FrameImage? fraClose, fraCloseMenu, fraBack, fraButton, fraButton2, fraContact;
    public static readonly FrameImage?[] mfraIconQuick = new FrameImage?[12];
    public static mImage? imgBackQuick, imgInfoFocus, imgauto, imgxp;
    public static FrameImage? fralevelup, fraStatusArea, fraFocusIngame, fraEvent, imgArenaIcon;

    /// <summary>The frame of Coin and of a clan's funds, after two for each kind of event.</summary>
    public const int CoinFrame = 12;

    public static readonly int[] imgHitWidth = new int[3], imgHitHeight = new int[3];
    public static int WBlackclolor, WRedclor;

    public static void initStatics()
    {
        isLevelPoint = false;
        isShowInGame = true;
        hShowInGame = 0;
        idicon = -1;
        timeDoNotClick = 0;
        timeChange = keyPoint = timePointer = 0;
        nameclan = "";
        paint18plush = 0;
        leaveBehind();
    }

    /// <summary>What belongs to the last character isn't the next one's.</summary>
    public static void leaveBehind()
    {
        isShowInfoAuto = true;
        isPaintInfoFocus = false;
        numMess = 0;
        timeThachdau = 0;
    }

    public static void loadPaintInfo()
    {
        xPaintSkill = GameCanvas.w - 11 * SlotPitch;
        yPaintSkill = GameCanvas.h - 24;
        (xFocus, yFocus) = (GameCanvas.hw, 0);
        xMess = yMess = 45;
        loadImagePointer();
    }

    public static void loadImagePointer()
    {
        setPosTouch();
        for (var i = 0; i < SideButtons; i++)
        {
            imgOther[i] = mImage.createImage($"/point/other_{i}.png");
            mSizeImgOther[i][0] = imgOther[i]?.image?.getWidth() ?? 0;
            mSizeImgOther[i][1] = (imgOther[i]?.image?.getHeight() ?? 0) / 2;
        }

        imgMove[0] = mImage.createImage("/point/move_0.png");
        imgMove[2] = mImage.createImage("/point/move_2.png");
        imgFire[0] = mImage.createImage("/point/fire_0.png");
        imgFire[1] = mImage.createImage("/point/fire_1.png");
        fraClose = loadFrames("close", 14, 14);
        fraCloseMenu = loadFrames("closemenu", 21, 21);
        fraBack = loadFrames("buttonback", 57, 30);
        fraButton = loadFrames("button", 80, 30);
        fraButton2 = loadFrames("button2", 60, 19);
        fraContact = loadFrames("contact", 26, 26);
        for (var i = 0; i < mfraIconQuick.Length; i++)
        {
            mfraIconQuick[i] = loadFrames($"quick_{i}", 30, 30);
        }

        imgBackQuick = mImage.createImage("/point/backquick.png");
    }

    /// <summary>Places the side buttons that the control style moves.</summary>
    public static void setPosTouch()
    {
        isLevelPoint |= Main.isPC;
        mPosOther[2] = [GameCanvas.w - 27, GameCanvas.h - (isLevelPoint ? 31 : 151)];
        mPosOther[3] = [GameCanvas.w - 62, GameCanvas.h - 151];
        mPosOther[4] = [isLevelPoint ? 0 : GameCanvas.hw - 20, GameCanvas.h - 16];
    }

    private static FrameImage loadFrames(string name, int width, int height) => new(mImage.createImage($"/point/{name}.png"), width, height);
}
