/*
 * Holds the fixed data of one kind of equipment or potion, filled in by the public constructor for
 * that kind; fields of the other kind keep their defaults. The private constructor makes the
 * nameless placeholder that getItemTem stores while it asks the server. As name is readonly, a
 * placeholder cannot be completed: a described template has to replace it in the table, and a
 * caller should look it up again instead of keeping it.
 */
namespace Vardeen.Items;

/// <summary>What all items of one kind have in common: a piece of equipment or a potion.</summary>
public sealed partial class MainTemplateItem
{
    // Kinds of equipment.
    public const int TYPE_AO = 0, TYPE_QUAN = 1, TYPE_NON = 2, TYPE_GANGTAY = 3, TYPE_NHAN = 4, TYPE_DAYCHUYEN = 5, TYPE_GIAY = 6, TYPE_CANH = 7;
    public const int TYPE_VUKHI1 = 8, TYPE_VUKHI2 = 9, TYPE_VUKHI3 = 10, TYPE_VUKHI4 = 11, TYPE_PET = 14;

    // Equipment slots.
    public const int I_VUKHI = 0, I_AO = 1, I_GANGTAY = 2, I_NHAN1 = 3, I_DAYCHUYEN = 4, I_PET = 5, I_NON = 6, I_QUAN = 7, I_GIAY = 8;
    /// <summary>
    /// Slot numbers index mItem_Equip_Tem. In the usual table I_NHAN1 (3) and I_NHAN2 (9) both hold
    /// 4, which is TYPE_NHAN.
    /// </summary>
    public const int I_NHAN2 = 9, I_CANH = 10, I_HEAD = 12, I_EYE = 13, I_HAIR = 14;

    public readonly int ID, IconId;

    /// <summary>Null until the server has described the template.</summary>
    public readonly string? name;
    public readonly int typeItem, idPartItem, classItem;

    /// <summary>Values of the attributes, and their ids.</summary>
    public readonly int[] mValueItem = [];
    public readonly sbyte[] mValueName = [];

    public readonly int sellPotion, valuePotion;
    public readonly long PricePoition;
    public readonly sbyte moneyType, typePotion;
    public readonly string contentPotion = "";
    public readonly bool canTrade;

    /// <summary>
    /// Counts lookups of a nameless template, including the one that creates it; at the 200th
    /// getItemTem sets it back to 0 and asks the server again.
    /// </summary>
    private int timenull;

    private MainTemplateItem()
    {
    }

    /// <summary>Equipment.</summary>
    public MainTemplateItem(short ID, string name, sbyte typeItem, sbyte idPartItem, sbyte classitem, short iconId, int[] mvalue, sbyte[] mvaluename)
    {
        this.ID = ID;
        this.name = name;
        this.typeItem = typeItem;
        this.idPartItem = idPartItem;
        classItem = classitem;
        IconId = iconId;
        mValueItem = mvalue;
        mValueName = mvaluename;
    }

    /// <summary>A potion.</summary>
    public MainTemplateItem(short ID, short IconId, long price, string name, string content, sbyte typepotion, sbyte moneytype, sbyte sell,
        short value, bool canTrade)
    {
        this.ID = ID;
        this.IconId = IconId;
        PricePoition = price;
        this.name = name;
        contentPotion = content;
        typePotion = typepotion;
        moneyType = moneytype;
        sellPotion = sell;
        valuePotion = value;
        this.canTrade = canTrade;
    }
}
