namespace Vardeen.Items;

public partial class Item
{
    public int Id;
    public string itemName = "";
    public int ItemCatagory;
    public int colorNameItem;
    public int LvItem;

    /// <summary>Kind of a potion, and slot of a piece of equipment.</summary>
    public const sbyte HP = 0, MP = 1;
    public sbyte typePotion;
    public int type_Only_Item;
    public string[]? mcontent;
    public MainInfoItem[] mInfo = [];

    public static mVector<Item> VecInvetoryPlayer = new("Item VecInvetoryPlayer");

    // Attributes by id: names, colours and kinds of value.
    public static string[] nameInfoItem = [];
    public static sbyte[] colorInfoItem = [], isPercentInfoItem = [];

    /// <summary>An attribute's value as text, by its kind.</summary>
    public static string getPercent(int kind, long value) => value.ToString(System.Globalization.CultureInfo.InvariantCulture);

    public void paintItem(mGraphics g, int x, int y, int w, int lech, int numlech)
    {
    }
}
