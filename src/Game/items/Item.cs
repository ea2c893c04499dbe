namespace Vardeen.Items;

/// <summary>
/// Everything that a player can own, see in a shop or receive. The lines that describe an item are built once,
/// when the server sends it; painting only reads them.
/// </summary>
public partial class Item
{
    // Kinds of potion.
    public const sbyte HP = 0, MP = 1, ID_TEM_VE_MUA_BAN = 51;

    // Kinds of material.
    public const sbyte TYPE_NGOC_KHAM = 49, TYPE_BUA_HUYEN_BI = 50;

    public int Id;

    /// <summary>Null while only the template's id is known.</summary>
    public string? itemName;

    /// <summary>The name without its upgrade level.</summary>
    public string? itemNameExcludeLv;
    public string? content;

    /// <summary>One of the kinds <see cref="MainObject.CAT_ITEM"/> to <see cref="MainObject.CAT_MOUNT"/>.</summary>
    public int ItemCatagory;
    public int imageId, colorNameItem, classcharItem, LvItem, value, type_Only_Item;
    public short IdTem;
    public sbyte tier, typePotion, typeMaterial;

    /// <summary>1 and above: the player has locked it.</summary>
    public sbyte isLock;

    /// <summary>Order of the kinds in the bag.</summary>
    public sbyte IndexSort;
    public int numPotion;

    public long priceItem;
    public sbyte priceType;

    /// <summary>1 when a shop buys it, another player may have it, or the viewer may buy it from its wearer.</summary>
    public sbyte canSell, canTrade, can_sell_for_other_player;

    /// <summary>It lies in the player's own stall.</summary>
    public bool isSell;

    /// <summary>1 once it has told its price in a stall.</summary>
    public sbyte Selling;

    public MainInfoItem[] mInfo = [];

    /// <summary>Sockets, with what is set in them.</summary>
    public readonly mVector<InfocontenNew> moreContenGem = new("Item moreContenGem");

    /// <summary>What an event's shop asks instead of the usual question.</summary>
    public string diaHoiEvent = "";

    /// <summary>What melting it would give, for the upgrade tab.</summary>
    public readonly string[] infoHop = ["", ""];
    public Item? itemClone;

    /// <summary>How often a panel has wanted more about it than is known.</summary>
    public int timeupdateMore;

    /// <summary>Whether it can go into the box of upgrade materials.</summary>
    public virtual bool isMaterialHopNguyenLieu() => false;

    /// <summary>Takes what a material's template says. The count stays.</summary>
    public void setinfo(int id, string name, int imageId, int category, long price, sbyte priceType, string? content, int value,
        sbyte typeMaterial, sbyte canSell, sbyte canTrade)
    {
        Id = id;
        itemName = name;
        this.imageId = imageId;
        ItemCatagory = category;
        priceItem = price;
        this.priceType = priceType;
        this.content = content;
        this.value = value;
        this.typeMaterial = typeMaterial;
        this.canSell = canSell;
        this.canTrade = canTrade;
        IndexSort = SortMaterial;
        if (content != null)
        {
            mMoreContent(content);
        }
    }

    /// <summary>Fills nameless equipment from its template; true while the name is still missing.</summary>
    public bool setNameNull()
    {
        if (itemName == null && ItemCatagory == MainObject.CAT_ITEM && MainTemplateItem.getItemTem(IdTem) is { name: not null } template)
        {
            setValueItem(template);
        }

        return itemName == null;
    }

    public void setValueItem(MainTemplateItem template)
    {
        itemName = template.name;
        imageId = template.IconId;
        type_Only_Item = template.typeItem;
        if (mInfo.Length == 0)
        {
            mInfo = [.. template.mValueItem.Select(static (value, position) => new MainInfoItem(position, value))];
            setContentTem();
        }
    }
}
