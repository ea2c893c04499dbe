namespace Vardeen.Items;

public partial class Item
{
    public int Id;
}
