namespace Vardeen.Entry;

/// <summary>Lists the servers; a tap moves the player to one.</summary>
public partial class List_Ip_Server_Screen : MainScreen
{
}
