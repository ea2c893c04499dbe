namespace Vardeen.Shell;

// The starters: each puts a new dialog into its slot, in place of the one there.
public partial class GameCanvas
{
    public static void start_Select_Dialog(string text, mVector<iCommand> commands)
    {
    }

    public static void start_Ok_Dialog(string text)
    {
    }

    public static void start_Ok_Dialog(string text, int t)
    {
    }

    public static void start_Center_Dialog_Only(string text, iCommand command)
    {
    }

    public static void start_Left_Dialog(string text, iCommand command)
    {
    }

    public static void start_Show_Dialog(string text, string title)
    {
    }

    public static void start_Wait_Dialog(string text, iCommand? command)
    {
    }

    public static void start_Download_Dialog(string text, string link)
    {
    }

    public static void start_Volume_Dialog()
    {
    }

    public static void start_Auto_HPMP_Dialog()
    {
    }

    public static void start_Auto_Item_Dialog()
    {
    }

    public static void start_Open_Box(string title, string info, MainItem[] items, sbyte typeOpen, sbyte isLottery)
    {
    }

    public static void start_Update_Data()
    {
    }

    public static void start_Quest_Dialog(string text, string status, int id, int type, sbyte mainsub)
    {
    }

    public static void start_Quest_DialogRead(MainQuest quest)
    {
    }

    public static void start_Party_Dialog()
    {
    }

    public static void start_Auto_Buff()
    {
    }

    public static void start_Pet_Info(PetItem? pet, sbyte type)
    {
    }

    public static void start_Chat_Dialog()
    {
    }

    public static void start_More_Input_Dialog(string[] texts, iCommand command, short type, short idNPC, string title, string[] defaults, sbyte typemo)
    {
    }

    public static void start_More_Input_Dialog(string[] texts, iCommand command, short type, short idNPC, string title)
    {
    }

    public static void end_Dialog()
    {
    }

    public static void end_Dialog_Help() => currentDialog = null;

    public static void addInfoChar(string? text)
    {
    }

    public static void addInfoCharCline(string? text)
    {
    }

    public static void addInfoCharServer(string? text)
    {
    }

    public static void resetTip()
    {
    }
}
