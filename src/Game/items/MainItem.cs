namespace Vardeen.Items;

public partial class MainItem : Item
{
    public int IndexSort;
}
