namespace Vardeen.Ui;

/// <summary>Every short message, question, waiting notice and small panel. Made anew for each use.</summary>
public sealed partial class MsgDialog : MainDialog
{
    public const int NORMAL = 0, QUEST = 1, PARTY = 2, AUTO_HP_MP = 4, HELP = 5, SHOW = 6, AUTO_GET_ITEM = 7, AUTO_BUFF = 8;
    public const int SHOW_OPEN_BOX = 11, UPDATE_DATA = 12, SET_VOLUME = 13, PET_INFO = 14;

    public static int hPlus = 52;
    public static FrameImage? fraWaiting;
    public static bool isAutologin;
    public static int maxupdate, curupdate;
    public static sbyte[]? mvalueVolume;
    public static readonly int[] mHPMP = [50, 50];
    public static sbyte MaxSkillBuff;
    public static int[][] Autobuff = [];

    public mVector<iCommand> cmdList = new();

    public void setinfo(string info, iCommand cmd, bool isOnlyCenter)
    {
    }

    public void setinfo(string info, mVector<iCommand> cmd)
    {
    }

    public void setinfoDownload(string info, string link, bool isOnlyCenter)
    {
    }

    public void setinfoWait(string info, iCommand? cmd)
    {
    }

    public void setinfoSHOW(string info, iCommand cmd, bool isOnlyCenter, string nameShow)
    {
    }

    public void setUpdateData()
    {
    }

    public void setinfoVolume()
    {
    }

    public static void setMusic()
    {
    }
}
