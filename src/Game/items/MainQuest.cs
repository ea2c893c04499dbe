namespace Vardeen.Items;

public partial class MainQuest
{
}
