namespace Vardeen.Items;

public partial class MainQuest
{
    /// <summary>Whom the player talks to about it.</summary>
    public int idNPCChat;
}
