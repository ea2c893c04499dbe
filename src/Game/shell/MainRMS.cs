namespace Vardeen.Shell;

/// <summary>Settings of a character that the server keeps, so that they follow the account from device to device.</summary>
public static partial class MainRMS
{
    private const int RequestOne = 1;

    /// <summary>The start-of-game record has been applied.</summary>
    public static bool isLoadBegin;

    public static void initStatics()
    {
        isLoadBegin = isAutoKnown = false;
        isLoadShowAuto = true;
        showAuto = null;
    }

    /// <summary>Asks for the hot keys; until they come, the player has the default ones.</summary>
    public static void RequietRMS()
    {
        request(KeptRecords.SKILL);
        setLoadRMS(KeptRecords.SKILL, null);
    }

    /// <summary>Asks the server for a record that it keeps.</summary>
    public static void request(int id) => GlobalService.gI().Save_RMS_Server(RequestOne, id, null);

    /// <summary>Applies a record; without data the server has none.</summary>
    public static void setLoadRMS(int id, sbyte[]? mdata)
    {
        switch (id)
        {
            case KeptRecords.SKILL when GameScreen.player != null:
                TabSkillsNew.loadSkill(mdata);
                break;
            case KeptRecords.HELP:
                loadHelp(mdata);
                break;
            case KeptRecords.BEGIN_GAME:
                GameScreen.help.loadBeginGame(mdata);
                isLoadBegin = true;
                break;
            case KeptRecords.AUTO:
                isAutoKnown = true;
                setLoadAuto(mdata ?? []);
                break;
            case KeptRecords.TOUCH when mdata != null:
                loadTouch(mdata);
                break;
        }
    }

    public static void setSaveTouch() =>
        CRes.saveRMSName(KeptRecords.TOUCH, [flag(PaintInfoGameScreen.isLevelPoint), flag(PaintInfoGameScreen.isShowInfoAuto)]);

    private static void loadHelp(sbyte[]? mdata)
    {
        var help = GameScreen.help;
        help.LoadStep(mdata);
        GameCanvas.load.isLoadHelp = true;
        if (MainHelp.isEnglish && !help.waitsFor(Exercise.HearStory))
        {
            GameScreen.isFinishHelp = true;
            GameCanvas.end_Dialog();
            Player.isLockKey = false;
        }
    }

    private static void loadTouch(sbyte[] mdata)
    {
        PaintInfoGameScreen.isLevelPoint = mdata[0] == 1;
        PaintInfoGameScreen.setPosTouch();
        if (mdata.Length > 1)
        {
            PaintInfoGameScreen.isShowInfoAuto = mdata[1] == 1;
        }
    }

    private static sbyte flag(bool value) => value ? (sbyte)1 : (sbyte)0;
}
