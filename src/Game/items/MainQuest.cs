namespace Vardeen.Items;

public partial class MainQuest
{
    /// <summary>Whom the player talks to about it.</summary>
    public int idNPCChat;
    public int ID;

    /// <summary>Quests that can be taken.</summary>
    public static readonly mVector<MainQuest> vecQuestList = new("MainQuest vecQuestList");

    public void beginQuest()
    {
    }

    public bool isMain;
    public string name = "", strShowDialog = "";
}
