namespace Vardeen.Items;

/// <summary>A quest of the player. None can be taken yet.</summary>
public class MainQuest
{
    /// <summary>Quests that can be taken.</summary>
    public static readonly mVector<MainQuest> vecQuestList = new("MainQuest vecQuestList");

    public int ID;

    /// <summary>Whom the player talks to about it.</summary>
    public int idNPCChat;
    public bool isMain;
    public string name = "", strShowDialog = "";

    public void beginQuest()
    {
    }
}
