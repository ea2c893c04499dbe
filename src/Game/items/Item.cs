namespace Vardeen.Items;

public partial class Item
{
}
