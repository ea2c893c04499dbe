namespace Vardeen.Items;

public partial class MainItem : Item
{
    public int IndexSort;

    /// <summary>Puts a potion of a type from the bag on its hot key.</summary>
    public static void setAddHotKey(int typePo, bool isStop)
    {
    }
}
