/*
 * Turns an item's attributes or its description into coloured lines for a box of width sizeW. In
 * setContentItem the attribute lines are collected, setLines stores them, setHeader builds the
 * lines above them and fitLines wraps the result; fitLines comes last because the other two may
 * still widen the box. The template's values take the same way without a header, and mMoreContent
 * wraps plain text by itself. As fitLines reads mcontent, mColor and lineInfos by one index,
 * setLines fills them together.
 */
namespace Vardeen.Items;

// The lines that describe an item.
public partial class Item
{
    protected const int TypeWing = 7, TYPE_PET = 14;

    /// <summary>The attribute by which equipment in a stall tells its price.</summary>
    public const int SalePrice = 70;

    /// <summary>
    /// A box wider than 200 falls back to 130, not to 200. Margins is added when a text is measured
    /// and taken off again before wrapping.
    /// </summary>
    private const int Widest = 200, Wrapped = 130, Margins = 10;
    private const int Description = 86, WideDescription = 120, ShortName = 70;

    /// <summary>Text and colour of each line, and of those above them: time left, class, price and level.</summary>
    public string[]? mcontent, mPlusContent;
    public int[]? mColor, mPlusColor;

    /// <summary>The attribute of each line; none behind the first where one takes several lines.</summary>
    public MainInfoItem?[] lineInfos = [];

    /// <summary>Width that the lines need.</summary>
    public int sizeW = 60;

    /// <summary>Describes equipment and whatever else has attributes.</summary>
    public void setContentItem()
    {
        // Without a name nothing is built, and whatever lines there are stay.
        if (itemName == null)
        {
            return;
        }

        widen(mFont.tahoma_7b_white, itemName);
        var lines = new List<Atb_info>();
        for (var i = 0; i < mInfo.Length; i++)
        {
            var info = mInfo[i];
            var kind = attribute(info.id).kind;
            if (kind == SOCKET)
            {
                // A socket gets no line; i keeps its position in mInfo.
                moreContenGem.addElement(new InfocontenNew(mSystem.toInt(info.value), i));
            }
            else if (isATB_Can_paint(kind))
            {
                lines.Add(attributeLine(info) with { of = info });
            }
        }

        setLines(lines);
        setHeader();
        fitLines();
    }

    /// <summary>Describes an item by the attributes of its template, which count whole percents.</summary>
    public void setContentTem()
    {
        widen(mFont.tahoma_7b_white, itemName);
        var lines = new List<Atb_info>();
        for (var i = 0; i < mInfo.Length; i++)
        {
            // Here the position in mInfo is the attribute's id, and only values above zero get a
            // line. A percent value of 5 reads "5%", whereas getPercent would make it "0.05%".
            if (mInfo[i].value > 0)
            {
                var (name, color, kind) = attribute(i);
                lines.Add(new Atb_info($"{name}: {mInfo[i].value}{(kind == PERCENT ? "%" : "")}", color));
            }
        }

        setLines(lines);
        fitLines();
    }

    /// <summary>Describes an item by a text.</summary>
    public virtual void mMoreContent(string text)
    {
        var hasColumn = MainTabNew.longwidth > 0;
        sizeW = hasColumn ? MainTabNew.longwidth - 5 : Description;
        mcontent = mFont.tahoma_7_black.splitFontArray(text, sizeW - 5);
        // One line more than the text has is counted. On a screen 240 high the limit is 180
        // pixels; beyond it, or with a name wider than 70, the text is wrapped again at 115
        // instead of 81.
        var isTooHigh = GameCanvas.h / 4 * 3 < GameCanvas.hText * (mcontent.Length + 1);
        if (!hasColumn && (isTooHigh || mFont.tahoma_7b_black.getWidth(itemName) > ShortName))
        {
            sizeW = WideDescription;
            mcontent = mFont.tahoma_7_black.splitFontArray(text, sizeW - 5);
        }

        mColor = new int[mcontent.Length];
        mPlusContent = priceItem > 0 ? [$"{T.price}: {MainItem.getDotNumber(priceItem)}{getPriceType()}"] : null;
        mPlusColor = priceItem > 0 ? [MainTabNew.COLOR_YELLOW] : null;
    }

    protected void setLines(List<Atb_info> lines)
    {
        // Lines are measured before they are wrapped, so a single long one can push the box past
        // Widest.
        foreach (var line in lines)
        {
            widen(mFont.tahoma_7_black, line.info);
        }

        mcontent = [.. lines.Select(static line => line.info)];
        mColor = [.. lines.Select(static line => line.id_color)];
        lineInfos = [.. lines.Select(static line => line.of)];
    }

    protected void widen(mFont font, string? text) => sizeW = Math.Max(sizeW, font.getWidth(text) + Margins);

    private Atb_info attributeLine(MainInfoItem info)
    {
        var (name, color, kind) = attribute(info.id);
        // Zero leaves the bare name and comes before the special cases, so a price of zero doesn't
        // set Selling.
        if (info.value == 0)
        {
            return new Atb_info(name, color);
        }

        if (type_Only_Item == TYPE_PET)
        {
            // A pet's attribute may be a range: a plain value of 5 with a maxDam of 8 reads "5-8".
            return new Atb_info($"{name}: {getPercent(kind, info.value)}{(info.maxDam > 0 ? "-" + plain(info.maxDam) : "")}", color);
        }

        if (info.id == SalePrice)
        {
            Selling = 1;
            return new Atb_info($"{name}: {MainItem.getDotNumber(info.value)}", color);
        }

        return new Atb_info($"{name}: {getPercent(kind, info.value)}", color);
    }

    private void setHeader()
    {
        var lines = new List<Atb_info>();
        if (timeUse > 0)
        {
            lines.Add(new Atb_info(timeText(timeUse), MainTabNew.COLOR_RED));
            widen(mFont.tahoma_7_black, lines[0].info);
        }

        // Fashion whose time is up gets no line.
        if (timeDefaultItemFashion != -1 && fashionMinutes() is > 0 and var left)
        {
            lines.Add(new Atb_info(T.thoigianconlai + PaintInfoGameScreen.getStringTime(left), MainTabNew.COLOR_RED));
        }

        // Must be settled before other lines are added: tellTime later overwrites mPlusContent[0],
        // which would otherwise wipe out the class, price or level.
        isTimeTold = lines.Count > 0;
        var clazz = ClassDefinitions.PlayerClassFromItemClass(classcharItem);
        if (ItemCatagory == MainObject.CAT_ITEM && !ClassDefinitions.IsUniversalItemClass(classcharItem) && ClassDefinitions.IsValid(clazz))
        {
            // Without a player the comparison is false, and the class shows in red.
            var isMine = GameScreen.player?.clazz == clazz;
            lines.Add(new Atb_info($"[{T.mClass[clazz]}]", isMine ? MainTabNew.COLOR_WHITE : MainTabNew.COLOR_RED));
        }

        if (priceItem > 0)
        {
            lines.Add(new Atb_info($"{T.price}: {priceItem}{getPriceType()}", MainTabNew.COLOR_YELLOW));
        }

        if (type_Only_Item != TYPE_PET && LvItem > 0)
        {
            lines.Add(new Atb_info(T.LVyeucau + LvItem, MainTabNew.COLOR_WHITE));
            widen(mFont.tahoma_7_black, lines[^1].info);
        }

        mPlusContent = lines.Count > 0 ? [.. lines.Select(static line => line.info)] : null;
        mPlusColor = lines.Count > 0 ? [.. lines.Select(static line => line.id_color)] : null;
    }

    /// <summary>Narrows what is too wide for a touch screen, and wraps the lines of equipment.</summary>
    private void fitLines()
    {
        if (sizeW > Widest)
        {
            sizeW = Wrapped;
        }

        // Other kinds keep one entry for each attribute, however long it is; only the width limit
        // above applies to them.
        if (ItemCatagory != MainObject.CAT_ITEM || mcontent is not { } lines || mColor is not { } colors)
        {
            return;
        }

        // A box of 240 has become 130 by now, so its lines break at 120, or earlier where the
        // column is narrower.
        var width = (MainTabNew.longwidth > 0 ? Math.Min(sizeW, MainTabNew.longwidth) : sizeW) - Margins;
        var wrapped = new List<Atb_info>();
        for (var i = 0; i < lines.Length; i++)
        {
            // The pieces share their line's colour, but just the first keeps the attribute, so
            // that it stands once in lineInfos.
            wrapped.AddRange(mFont.tahoma_7_black.splitFontArray(lines[i], width).Select((piece, part) => new Atb_info(piece, colors[i], part == 0 ? lineInfos[i] : null)));
        }

        mcontent = [.. wrapped.Select(static line => line.info)];
        mColor = [.. wrapped.Select(static line => line.id_color)];
        lineInfos = [.. wrapped.Select(static line => line.of)];
    }
}
