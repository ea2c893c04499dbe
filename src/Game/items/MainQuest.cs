namespace Vardeen.Items;

public partial class MainQuest
{
    /// <summary>Whom the player talks to about it.</summary>
    public int idNPCChat;
    public int ID;
    public bool isMain;
    public string name = "", strShowDialog = "";
}
