/*
 * Turns the values of a server record into an item: potion, equipment, hair style, clan icon,
 * material, quest item, shop entry or reward. The paths that build a description here store the
 * fields first, because steps such as setContentHair take no arguments and read mInfo, itemName
 * and priceItem from the item itself. Descriptions come either from a text, through mMoreContent,
 * or from the attributes, through the setContent methods. The attribute array is kept by
 * reference, so sorting it or sharing it through clone touches the same entries.
 */
namespace Vardeen.Items;

/// <summary>An item as one of the server's records describes it: there is a constructor for each kind of record.</summary>
public partial class MainItem : Item
{
    /// <summary>For an offer of the open market: who sells it, and the number to buy it by.</summary>
    public string nameSeller = "";
    public long marketId;

    /// <summary>An item whose description is still to come.</summary>
    public MainItem()
    {
    }

    /// <summary>A potion.</summary>
    public MainItem(int ID, int IconId, string name, string? content, int numPotion, int typeMainItem, long price, sbyte typePotion,
        sbyte moneytype, sbyte issell, sbyte istrade)
    {
        Id = ID;
        imageId = IconId;
        itemName = name;
        this.content = content;
        this.typePotion = typePotion;
        this.numPotion = numPotion;
        ItemCatagory = typeMainItem;
        setTrade(price, moneytype, issell, istrade);
        // A null content leaves the potion without description lines, while numPotion and the
        // trade fields are set all the same.
        describe(content);
        IndexSort = SortPotion;
    }

    /// <summary>Equipment. Fashion that wears off has a lifetime in minutes.</summary>
    public static MainItem MainItem_Item(int ID, string? itemName, int imageId, sbyte tier, int colorNameItem, int charclass, int typeMain,
        MainInfoItem[] minfo, int typeOnly, bool isTem, short idTem, long price, int level, sbyte canSell, sbyte canTrade, int timeUse,
        sbyte priceType, sbyte isLock, int timeDefault = -1, long currentTime = -1)
    {
        // The plain name stays in itemNameExcludeLv, while itemName gains the tier. timeDem takes
        // the game clock only when a time applies: timeUse 30 stamps it, timeUse 0 with
        // timeDefault -1 leaves it at 0.
        var item = new MainItem
        {
            Id = ID,
            itemNameExcludeLv = itemName,
            itemName = upgradedName(itemName, tier),
            tier = tier,
            imageId = imageId,
            mInfo = minfo,
            classcharItem = charclass,
            colorNameItem = colorNameItem,
            ItemCatagory = typeMain,
            IdTem = idTem,
            isLock = isLock,
            timeUse = timeUse,
            timeDem = timeUse > 0 || timeDefault != -1 ? GameCanvas.timeNow : 0,
            type_Only_Item = typeOnly,
            LvItem = level,
            timeDefaultItemFashion = timeDefault,
            currentTimeItemFashion = currentTime,
            IndexSort = SortEquipment,
        };
        item.setTrade(price, priceType, canSell, canTrade);
        // Equipment without attributes, price and time of use gets no description here. Any one of
        // them is enough: an empty minfo with price 500 still has its content built.
        if (minfo.Length > 0 || price > 0 || timeUse > 0)
        {
            // The result is not taken, so only a sort in place reaches item.mInfo, which is this
            // same array. It has to come before the content is built, and the caller's array is
            // the one passed in.
            CRes.selectionSort(minfo);
            if (isTem)
            {
                item.setContentTem();
            }
            else
            {
                item.setContentItem();
            }
        }

        return item;
    }

    /// <summary>A hair style.</summary>
    public static MainItem MainItem_Toc(int ID, string? itemName, int imageId, sbyte plusItem, int typeMain, MainInfoItem[] minfo, short idTem,
        long price, sbyte priceType, sbyte issell, sbyte istrade)
    {
        var item = new MainItem
        {
            Id = ID,
            itemName = itemName,
            mInfo = minfo,
            tier = plusItem,
            imageId = imageId,
            ItemCatagory = typeMain,
            IdTem = idTem,
            IndexSort = SortLook,
        };
        // The price goes in before the description, because setContentHair reads priceItem and
        // getPriceType for its last line.
        item.setTrade(price, priceType, issell, istrade);
        item.setContentHair();
        return item;
    }

    /// <summary>A clan icon for sale.</summary>
    public MainItem(int ID, long price)
    {
        // A clan icon takes its price in gems and its texts from T; canSell and canTrade keep
        // their defaults, as no setTrade is called.
        Id = ID;
        priceItem = price;
        priceType = Gems;
        ItemCatagory = MainObject.CAT_ICON_CLAN;
        itemName = T.iconclan;
        mMoreContent(T.contentclan);
        IndexSort = SortLook;
    }

    /// <summary>A material.</summary>
    public static MainItem MainItem_Material(int ID, string itemName, int imageId, int typeMain, long price, sbyte priceType, string? content,
        int value, sbyte typeItem, int num, sbyte sell, sbyte trade)
    {
        // The count is set here because setinfo is not given it; cloneNguyenLieu passes 0 to get
        // an empty stack.
        var item = new MainItem { numPotion = num };
        item.setinfo(ID, itemName, imageId, typeMain, price, priceType, content, value, typeItem, sell, trade);
        return item;
    }

    /// <summary>An item of a quest.</summary>
    public MainItem(int ID, string name, int numQItem, string? content, sbyte issell, sbyte istrade)
    {
        // One number serves as both the item's id and its picture's id, so a quest item has no
        // icon number of its own.
        Id = imageId = ID;
        itemName = name;
        numPotion = numQItem;
        this.content = content;
        canSell = issell;
        canTrade = istrade;
        ItemCatagory = MainObject.CAT_QUEST_ITEM;
        describe(content);
        IndexSort = SortQuest;
    }

    /// <summary>Something with attributes from a shop, a trade, the market or a box.</summary>
    public MainItem(int ID, string? name, int numPo, int idIcon, int item_potion, string? contentPotion, MainInfoItem[] minfo, int colorname,
        int charclass, int lvMin, sbyte lvup, sbyte issell, sbyte istrade)
        : this(name, idIcon, numPo, item_potion, lvup, colorname)
    {
        // The chained constructor has already set name, tier, count, picture, category and colour.
        // The rest is filled in before the description is built.
        Id = ID;
        mInfo = minfo;
        classcharItem = charclass;
        LvItem = lvMin;
        canSell = issell;
        canTrade = istrade;
        // Only null leads to a description from the attributes; an empty text still counts as a
        // text and goes to mMoreContent.
        if (contentPotion != null)
        {
            mMoreContent(contentPotion);
        }
        else
        {
            setContentItem();
        }

        IndexSort = SortReward;
    }

    /// <summary>A reward that is only shown.</summary>
    public MainItem(string? name, int idIcon, int numPo, int item_potion, sbyte lvup, int color)
    {
        // Sets only what is needed to show the reward: Id, IndexSort and the description stay
        // untouched unless the longer constructor, which chains to this one, fills them in.
        colorNameItem = color;
        itemName = upgradedName(name, lvup);
        tier = lvup;
        numPotion = numPo;
        imageId = idIcon;
        ItemCatagory = item_potion;
    }

    public static string getDotNumber(long m) => mSystem.formatNumber(m);

    /// <summary>A value in hundredths, without a percent sign.</summary>
    public static string getNopercent(long value) => hundredths(value);

    /// <summary>
    /// The id is checked only for a material, so an item of another category with the same id gives
    /// false.
    /// </summary>
    public override bool isMaterialHopNguyenLieu() => ItemCatagory == MainObject.CAT_MATERIAL && MainObject.isMaHopNguyenLieu(Id);

    /// <summary>
    /// A name "A" with tier 3 becomes "A +3"; with tier 0 or below it stays "A", and null stays
    /// null.
    /// </summary>
    private static string? upgradedName(string? name, sbyte tier) => tier > 0 && name != null ? $"{name} +{tier}" : name;

    private void setTrade(long price, sbyte type, sbyte sell, sbyte trade)
    {
        priceItem = price;
        priceType = type;
        canSell = sell;
        canTrade = trade;
    }

    private void describe(string? text)
    {
        if (text != null)
        {
            mMoreContent(text);
        }
    }

    private void setContentHair()
    {
        // Without a name nothing is measured and no lines are set, not even the price.
        if (itemName == null)
        {
            return;
        }

        widen(mFont.tahoma_7b_white, itemName);
        // The attribute's kind decides how getPercent writes its value. ToList runs the query at
        // once and gives a list that the price line can be added to.
        var lines = mInfo.Select(static info =>
        {
            var (name, color, kind) = attribute(info.id);
            return new Atb_info($"{name}: {getPercent(kind, info.value)}", color);
        }).ToList();
        // A price of 0 or less shows T.dasohuu instead of an amount; a price of 50 shows T.price,
        // then 50 and the unit from getPriceType.
        lines.Add(new Atb_info(priceItem <= 0 ? T.dasohuu : $"{T.price}: {priceItem}{getPriceType()}", MainTabNew.COLOR_YELLOW));
        setLines(lines);
    }
}
