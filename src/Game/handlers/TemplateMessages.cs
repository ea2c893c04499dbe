/*
 * Fills the client's tables of potions, materials, equipment and names from the server, and
 * updates single entries later. itemTemplate loads the large tables and prices, while get_Item_Tem
 * and Material_Template bring one entry each. name_server looks up material names in the table
 * that itemTemplate fills, so that has to come first for the names to be found. readMaterial
 * serves both the large table and the single entry.
 */
namespace Vardeen.Handlers;

/// <summary>The server's tables of items and names, and single templates that the game has asked for.</summary>
internal static class TemplateMessages
{
    private const int UpgradeMaterials = 4;

    public static void itemTemplate(Message message)
    {
        var r = message.reader();
        // Potions and materials enter their tables as they are read, before the error check
        // further down, which is why a failure there ends the session.
        foreach (var potion in r.readAll(r.readShort(), readPotion))
        {
            MainTemplateItem.hashPotionTem.put(potion.ID, potion);
        }

        var attributes = r.readAll(r.readUnsignedByte(), static r => (name: r.readUTF(), color: r.readByte(), kind: r.readByte()));
        // Three arrays run side by side: the name, color and kind of an attribute share one index,
        // its place in the message.
        Item.nameInfoItem = Array.ConvertAll(attributes, static attribute => attribute.name);
        Item.colorInfoItem = Array.ConvertAll(attributes, static attribute => attribute.color);
        Item.isPercentInfoItem = Array.ConvertAll(attributes, static attribute => attribute.kind);
        foreach (var material in r.readAll(r.readShort(), readMaterial))
        {
            MainTemplateItem.hashMaterialTem.put(material.Id, material);
        }

        TabShopNew.priceSellPotion = r.readShort();
        TabShopNew.priceSellItem = r.readShort();
        TabShopNew.hesoLv = r.readShort();
        TabShopNew.hesoColor = r.readShort();
        TabShopNew.priceSellQuest = r.readShort();
        TabShopNew.maxPriceItem = r.readShort();
        TabShopNew.PriceIconClan = r.readShort();
        TabShopNew.PriceChatWorld = r.readByte();
        LoginScreen.indexInfoLogin = 0;
        if (r.hasError)
        {
            // Nothing in the game can be named or priced without these tables.
            Session_ME.gI().close();
            MsgDialog.askToLoginAgain();
            return;
        }

        // What kinds of pet are worth is no business of the client.
        r.readAll(r.readByte(), static r => (r.readShort(), r.readByte()));
        // These last lists come after the error check, so a message that breaks off here does not
        // close the session.
        MainObject.idMaterialHopNguyenLieu = r.readAll(r.readByte(), static r => r.readShort());
        PaintInfoGameScreen.paint18plush = r.readByte();
        // Map ids are bytes without a sign, widened to short: the byte 0xC8 becomes 200 and not
        // -56.
        GameScreen.idmap18 = r.readAll(r.readByte(), static r => (short)r.readUnsignedByte());
    }

    public static void get_Item_Tem(Message message)
    {
        var r = message.reader();
        var id = r.readShort();
        var name = r.readName();
        // Declarators run from left to right, so this line reads type, part and clazz in that
        // order.
        sbyte type = r.readByte(), part = r.readByte(), clazz = r.readByte();
        var icon = r.readShort();
        var attributes = r.readAll(r.readByte(), static r => (id: r.readByte(), value: r.readInt()));
        if (!r.hasError)
        {
            // The id and value pairs are split into two arrays with matching indexes; the
            // constructor takes the values first, though the message has the ids first.
            MainTemplateItem.hashItemTem.put(id, new MainTemplateItem(id, name, type, part, clazz, icon,
                Array.ConvertAll(attributes, static attribute => attribute.value), Array.ConvertAll(attributes, static attribute => attribute.id)));
        }
    }

    /// <summary>Describes a material, wherever the player has it.</summary>
    public static void Material_Template(Message message)
    {
        var r = message.reader();
        var material = readMaterial(r);
        if (r.hasError)
        {
            return;
        }

        // The template is changed in place, so whoever already holds it sees the new description.
        if (Item.getMaterial(material.Id) is { } template)
        {
            copy(material, template);
        }

        for (var i = 0; i < Item.VecInvetoryPlayer.size(); i++)
        {
            // Items in the bag have fields of their own and need the same copy. The category is
            // checked along with the id, so an item of another category with an equal id is left
            // alone.
            if (Item.VecInvetoryPlayer.elementAt(i) is { ItemCatagory: MainObject.CAT_MATERIAL } item && item.Id == material.Id)
            {
                copy(material, item);
            }
        }
    }

    public static void name_server(Message message)
    {
        var r = message.reader();
        var places = r.readAll(r.readUnsignedByte(), static r => r.readUTF());
        var questItems = r.readAll(r.readByte(), static r => r.readUTF());
        var materials = r.readAll(r.readByte(), static r => r.readShort());
        // A price entry ends with a fixed run of UpgradeMaterials bytes; if they cannot be read,
        // an empty array stands in for null.
        var prices = r.readAll(r.readByte(), static r =>
            new DataRebuildItem(r.readByte(), r.readInt(), r.readShort(), r.readBytes(UpgradeMaterials) ?? []));
        // The four lists are stored only when the whole message was read, so the arrays below are
        // replaced together or not at all.
        if (r.hasError)
        {
            return;
        }

        WorldMapScreen.namePos = places;
        TabQuest.nameItemQuest = questItems;
        TabRebuildItem.idMaterial = materials;
        // A material that the table does not know gets a null name, but keeps its place so that
        // the indexes still match idMaterial.
        TabRebuildItem.mNameMaterial = Array.ConvertAll(materials, static id => Item.getMaterial(id)?.itemName);
        // The counts start at zero, one for each material id and in the same order.
        TabRebuildItem.numMaterialInven = new short[materials.Length];
        TabRebuildItem.dataRebuild = prices;
    }

    /// <summary>
    /// The order of the constructor's arguments is the order of the fields in the message, since
    /// they are evaluated from left to right.
    /// </summary>
    private static MainTemplateItem readPotion(myReader r) => new(r.readShort(), r.readShort(), r.readLong(), r.readUTF(), r.readUTF(),
        r.readByte(), r.readByte(), r.readByte(), r.readShort(), r.readBoolean());

    /// <summary>
    /// The message and MainItem_Material order their fields differently, so the values are read
    /// into locals first. The type, for one, is read before the price type but passed after the
    /// value.
    /// </summary>
    private static MainItem readMaterial(myReader r)
    {
        short id = r.readShort(), image = r.readShort();
        var price = r.readLong();
        string name = r.readName(), content = r.readUTF();
        sbyte type = r.readByte(), priceType = r.readByte(), sell = r.readByte();
        var value = r.readShort();
        var trade = r.readByte();
        var material = MainItem.MainItem_Material(
            id, name, image, MainObject.CAT_MATERIAL, price, priceType, content, value, type, 1, sell, trade);
        material.colorNameItem = r.readByte();
        return material;
    }

    /// <summary>
    /// Overwrites an existing item instead of replacing it, so lists that hold it stay as they are.
    /// The color is set apart because setinfo is not given it.
    /// </summary>
    private static void copy(MainItem from, Item to)
    {
        to.setinfo(from.Id, from.itemName!, from.imageId, from.ItemCatagory, from.priceItem, from.priceType, from.content, from.value,
            from.typeMaterial, from.canSell, from.canTrade);
        to.colorNameItem = from.colorNameItem;
    }
}
