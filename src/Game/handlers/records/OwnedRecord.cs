namespace Vardeen.Handlers.Records;

/// <summary>Something that the player owns, as a row of the bag or the chest.</summary>
internal abstract record OwnedRecord
{
    /// <summary>How rows of a kind of thing are read; null for kinds that have none. Pets come one by one.</summary>
    public static Func<myReader, OwnedRecord>? readerOf(sbyte action, sbyte category) => category switch
    {
        MainObject.CAT_ITEM => static r => new OwnedPiece(ItemRecord.readOwned(r)),
        MainObject.CAT_POTION => static r => OwnedStack.read(r, MainObject.CAT_POTION),
        MainObject.CAT_QUEST_ITEM => static r => OwnedStack.read(r, MainObject.CAT_QUEST_ITEM),
        MainObject.CAT_MATERIAL => static r => OwnedStack.read(r, MainObject.CAT_MATERIAL),
        MainObject.CAT_PET when action != ReadMessenge.UPDATE_ALL => static r => new OwnedPiece(PetRecord.read(r)),
        _ => null,
    };

    /// <summary>Adds it to a list, or renews it there.</summary>
    public abstract void put(mVector<Item> list);
}

/// <summary>Equipment or a pet, of which every piece is its own.</summary>
internal sealed record OwnedPiece(Item item) : OwnedRecord
{
    public override void put(mVector<Item> list)
    {
        if (Item.getItemVec(item.ItemCatagory, (short)item.Id, list) is { } old)
        {
            list.setElementAt(item, list.indexOf(old));
        }
        else
        {
            list.addElement(item);
        }
    }
}

/// <summary>Several of one kind. What they are stands in a template, but for quest items, which bring their name.</summary>
internal sealed record OwnedStack(sbyte category, short id, string name, short count, sbyte canSell, sbyte canTrade) : OwnedRecord
{
    public static OwnedStack read(myReader r, sbyte category) =>
        new(category, r.readShort(), category == MainObject.CAT_QUEST_ITEM ? r.readUTF() : "", r.readShort(), r.readByte(), r.readByte());

    public override void put(mVector<Item> list)
    {
        if (Item.getItemVec(category, id, list) is { } owned)
        {
            (owned.numPotion, owned.canSell, owned.canTrade) = (count, canSell, canTrade);
        }
        else if (make() is { } item)
        {
            list.addElement(item);
        }
    }

    /// <summary>Null for a potion that nothing is known of; the rest of the list is none the worse.</summary>
    private Item? make() => category switch
    {
        MainObject.CAT_MATERIAL => GoodsRecord.material(id, count, canSell, canTrade),
        MainObject.CAT_QUEST_ITEM => new MainItem(id, name, count, T.questitem, canSell, canTrade),
        _ => GoodsRecord.potion(id, count, canSell, canTrade),
    };
}
