/*
 * Turns the descriptions of goods in shops, stalls, rewards and the market into MainItem objects.
 * Each public read method follows the layout of one kind of message, then passes its values to the
 * shared builders potion, material and equipment, or straight to MainItem. Potions and materials
 * are mostly sent as an id and completed from their local templates, while equipment comes with
 * its own name, icon and attributes. An unknown potion becomes null, but an unknown material
 * becomes a nameless item.
 */
namespace Vardeen.Handlers.Records;

/// <summary>Things in shops and stalls. One that nothing is known of is null.</summary>
internal static class GoodsRecord
{
    /// <summary>
    /// The price type that priced gives to potions and materials in a stall.
    /// </summary>
    private const sbyte Gems = 1;

    public static MainItem? readPotion(myReader r) => potion(r.readShort(), 1, 0, 0);

    public static MainItem readMaterial(myReader r)
    {
        var id = r.readShort();
        // Only a template that has its name goes through material, with a count of 1 and its own
        // selling and trading flags. Otherwise the item carries just its id, kind and count.
        return Item.getMaterial(id) is { itemName: not null } template
            ? material(id, 1, template.canSell, template.canTrade)
            : new MainItem { Id = id, ItemCatagory = MainObject.CAT_MATERIAL, numPotion = 1 };
    }

    public static MainItem readEquipment(myReader r)
    {
        var id = r.readShort();
        var name = r.readName();
        sbyte clazz = r.readByte(), slot = r.readByte();
        var icon = r.readShort();
        var price = r.readLong();
        var level = r.readShort();
        var color = r.readByte();
        var attributes = AttributeRecord.readAll(r);
        // The price type is the last byte of the description and is read here, after the
        // attributes.
        return equipment(id, name, icon, 0, color, clazz, attributes, slot, price, level, r.readByte());
    }

    /// <summary>What an event gives, with the question that it asks for it.</summary>
    public static MainItem readExchange(myReader r)
    {
        var item = readEquipment(r);
        item.diaHoiEvent = r.readUTF();
        return item;
    }

    public static MainItem readHair(myReader r)
    {
        var id = r.readShort();
        var name = r.readName();
        var icon = r.readShort();
        var price = r.readLong();
        var priceType = r.readByte();
        // The values of these attributes are ints, while AttributeRecord reads longs, so its
        // readAll would run past them.
        var attributes = r.readAll(r.readByte(), static r => new MainInfoItem(r.readUnsignedByte(), r.readInt()));
        return MainItem.MainItem_Toc(id, name, icon, 0, MainObject.CAT_ITEM_TOC, attributes, id, price, priceType, 0, 0);
    }

    /// <summary>A thing in somebody's stall, of whatever kind.</summary>
    public static MainItem? readOffer(myReader r)
    {
        switch (r.readByte())
        {
            case MainObject.CAT_ITEM:
                var head = EquipmentHead.readIdFirst(r);
                return equipment(head, AttributeRecord.readAll(r), r.readByte());
            case MainObject.CAT_POTION:
                // The price is read before priced is called, even if the potion turned out null.
                // The reader thus stands at the end of this offer in either case.
                return priced(potion(r.readShort(), r.readShort(), 0, 0), r.readInt());
            case MainObject.CAT_MATERIAL:
                return priced(material(r.readShort(), r.readShort(), r.readByte(), r.readByte()), r.readInt());
            default:
                return null;
        }
    }

    /// <summary>A reward of the lucky draw. An unknown one keeps its place, since rewards are chosen by their places.</summary>
    public static MainItem readReward(myReader r)
    {
        var category = r.readByte();
        switch (category)
        {
            case MainObject.CAT_ITEM:
                var head = EquipmentHead.read(r);
                return equipment(head, AttributeRecord.readAll(r), 0);
            case MainObject.CAT_POTION:
                var (potionId, count) = (r.readShort(), r.readShort());
                // A potion without a template becomes a blank instead of null, so the rewards
                // after it don't move up.
                return potion(potionId, count, 0, 0) ?? blank();
            case MainObject.CAT_MATERIAL:
                return material(r.readShort(), r.readShort(), 0, 0);
            default:
                return blank();
        }
    }

    /// <summary>Nothing to see, and nothing to ask about.</summary>
    private static MainItem blank() => new() { Id = -1, ItemCatagory = -1, itemName = "" };

    /// <summary>An offer of the open market; null for a kind of thing that can't be sold there.</summary>
    public static MainItem? readMarketOffer(myReader r)
    {
        // A tuple is evaluated from left to right, so these reads follow the message. All fields
        // are read before the category is looked at, which leaves the reader at the end of the
        // offer even when the result is null.
        var (marketId, category, count, id) = (r.readLong(), r.readByte(), r.readInt(), r.readShort());
        var name = r.readName();
        sbyte tier = r.readByte(), clazz = r.readByte(), kind = r.readByte(), slot = r.readByte();
        var icon = r.readShort();
        var attributes = AttributeRecord.readAll(r);
        var (priceType, price, seller) = (r.readByte(), r.readLong(), r.readName());
        var item = category switch
        {
            MainObject.CAT_ITEM => equipment(id, name, icon, tier, 0, clazz, attributes, slot, 0, 0, priceType),
            MainObject.CAT_POTION => new MainItem(id, name, count, icon, category, MainTemplateItem.getPotionTem(id)?.contentPotion ?? "", attributes, slot, clazz, 0, 0, 0, 0),
            MainObject.CAT_MATERIAL => MainItem.MainItem_Material(id, name, icon, category, 0, priceType, Item.getMaterial(id)?.content ?? "", 0, kind, count, 0, 0),
            _ => null,
        };
        // The Id given to the constructors was that of the template; here the market id, cast to
        // an int, takes its place, and marketId keeps the full long. Price and count are set here
        // for all three kinds, since equipment was built with a price of 0 and no count.
        if (item != null)
        {
            (item.Id, item.marketId, item.nameSeller) = ((int)marketId, marketId, seller);
            (item.priceItem, item.priceType, item.numPotion) = (price, priceType, count);
        }

        return item;
    }

    /// <summary>
    /// Null both when the template is missing and when it has no name.
    /// </summary>
    public static MainItem? potion(short id, short count, sbyte canSell, sbyte canTrade) =>
        MainTemplateItem.getPotionTem(id) is { name: { } name } template
            ? new MainItem(id, template.IconId, name, template.contentPotion, count, MainObject.CAT_POTION, template.PricePoition, template.typePotion,
                template.moneyType, canSell, canTrade)
            : null;

    /// <summary>One whose template is missing is asked for, and stays nameless until it comes.</summary>
    public static MainItem material(short id, short count, sbyte canSell, sbyte canTrade)
    {
        // A template with a name gives a complete item, in which only the count and the two flags
        // come from the caller.
        if (Item.getMaterial(id) is { itemName: { } name } template)
        {
            var item = MainItem.MainItem_Material(id, name, template.imageId, MainObject.CAT_MATERIAL, template.priceItem, template.priceType,
                template.content, template.value, template.typeMaterial, count, canSell, canTrade);
            item.colorNameItem = template.colorNameItem;
            return item;
        }

        // A template that is there but still without a name isn't asked for again. Either way the
        // nameless item below is returned at once, with its id, count and flags.
        if (Item.getMaterial(id) == null)
        {
            Item.put_Material(id);
        }

        return new MainItem { Id = id, ItemCatagory = MainObject.CAT_MATERIAL, numPotion = count, canSell = canSell, canTrade = canTrade };
    }

    /// <summary>
    /// The head holds no price, so 0 is passed for it.
    /// </summary>
    private static MainItem equipment(in EquipmentHead head, MainInfoItem[] attributes, sbyte priceType) =>
        equipment(head.id, head.name, head.icon, head.tier, head.color, head.clazz, attributes, head.slot, 0, head.level, priceType);

    private static MainItem equipment(short id, string name, short icon, sbyte tier, sbyte color, sbyte clazz, MainInfoItem[] attributes, sbyte slot,
        long price, short level, sbyte priceType) => MainItem.MainItem_Item(
            id, name, icon, tier, color, clazz, MainObject.CAT_ITEM, attributes, slot, false, id, price, level, 0, 0, 0, priceType, 0);

    private static MainItem? priced(MainItem? item, int price)
    {
        // Null passes through, so an unknown potion stays null for the caller of readOffer.
        if (item != null)
        {
            (item.priceItem, item.priceType) = (price, Gems);
            item.mMoreContent(item.content ?? "");
        }

        return item;
    }
}
