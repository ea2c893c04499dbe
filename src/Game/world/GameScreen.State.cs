namespace Vardeen.World;

// What is on the map. Everybody adds to these lists and empties them; nobody replaces them.
public partial class GameScreen
{
    public static Player player = null!;
    public static Pet? pet;
    public static MainHelp help = new();
    public static PaintInfoGameScreen infoGame = new();

    /// <summary>Everyone and everything that stands on the map, by depth.</summary>
    public static readonly ActorList Vecplayers = new("GameScr Vecplayers");

    /// <summary>The actor that the player has chosen.</summary>
    public static MainObject? ObjFocus;

    public static readonly mVector<DataSkillEff> vecDataeff = new();
    public static readonly mVector<MainEffect> VecNum = new("GameScr VecNum");
    public static readonly mVector<EffectAuto> vecHightEffAuto = new("Hight EffectAuto");
    public static readonly mVector<IArrow> arrowsUp = new();
    public static readonly mVector<AnimateEffect> vecWeather = new("GameScr vecWeather");

    /// <summary>Marks on the ground, and footprints.</summary>
    public static readonly mVector<Point> vecEffInMap = new("GameScr vecEffInMap"), vecStep = new("GameScr vecStep");
    public static readonly mVector<TimecountDown> vecTimecountDown = new("Time");

    /// <summary>Pictures of decorations and of people, by id.</summary>
    public static readonly mHashTable<int, MainImage> HashImageItemMap = new(), HashImageNPC = new();

    /// <summary>Waiting notices, for all and for this player.</summary>
    public static readonly mVector<string> VecInfoServer = new("GameScr VecInfoServer"), VecInfoChar = new("GameScr menu");

    // Kind of the current map.
    public static bool isInPetArea;

    /// <summary>A duel map: who dies there isn't offered to revive.</summary>
    public static bool isShowHoiSinh;

    /// <summary>A village, where skills rest.</summary>
    public static bool isMapLang;

    /// <summary>The list of areas has been asked for.</summary>
    public static bool isReArea;

    /// <summary>Maps without the notice about playing time.</summary>
    public static short[]? idmap18;
    public static string nameSpecialRegion = "";
    public static long timeSpRegion;

    /// <summary>When the arena began, -1 for none.</summary>
    public static long timeArena = -1;
    public static string[]? textServer;

    public static bool isHideOderPlayer, isFinishHelp;

    // The player drags the view: how far, from where, and the steps until it returns.
    public static bool isMoveCamera;
    public static int xMoveCam, yMoveCam, xCur, yCur, timeResetCam;

    /// <summary>Steps for which the contact button floats over a chosen player.</summary>
    public static sbyte timePaintCmdGiaotiep;

    // The world runs on behind a dark screen.
    public static bool isSleepMode;
    public static long sleepStartTime, sleepStartCoin, sleepCoinGained;
    public static int sleepMonsterKills;

    /// <summary>Effect sounds started lately.</summary>
    public static int demNumSoundEff;

    // The server may dim the map, all of it or around a rectangle.
    public int xRec, yRec, wRec, hRec, colorRec;
    public bool isFullScreen;
    public mImage? imgCombo;
    public bool isCombo;

    public mVector<MainItem> menuNgua = new("GameScr menungua");

    public static void initStatics()
    {
        player = null!;
        infoGame = new PaintInfoGameScreen();
        ObjFocus = null;
        Vecplayers.removeAllElements();
        vecDataeff.removeAllElements();
        VecNum.removeAllElements();
        vecHightEffAuto.removeAllElements();
        arrowsUp.removeAllElements();
        vecWeather.removeAllElements();
        vecEffInMap.removeAllElements();
        vecStep.removeAllElements();
        vecTimecountDown.removeAllElements();
        VecInfoServer.removeAllElements();
        VecInfoChar.removeAllElements();
        EffectManager.lowEffects.reMoveAll();
        EffectManager.hiEffects.reMoveAll();
        EffectMonster.listEffectMonster.removeAllElements();
        EffectMonster.buffDame = false;

        isInPetArea = isShowHoiSinh = isMapLang = isReArea = false;
        idmap18 = null;
        nameSpecialRegion = "";
        timeSpRegion = 0;
        textServer = null;
        isHideOderPlayer = isMoveCamera = false;
        xMoveCam = yMoveCam = xCur = yCur = timeResetCam = 0;
        timePaintCmdGiaotiep = 0;
        leaveBehind();
    }

    /// <summary>What belongs to the last character isn't the next one's.</summary>
    public static void leaveBehind()
    {
        help = new MainHelp();
        pet = null;
        timeArena = -1;
        isFinishHelp = isSleepMode = false;
        sleepStartTime = sleepStartCoin = sleepCoinGained = 0;
        sleepMonsterKills = demNumSoundEff = 0;
    }
}
