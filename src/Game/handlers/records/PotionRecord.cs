namespace Vardeen.Handlers.Records;

/// <summary>A potion that the player owns. What it is stands in its template.</summary>
internal sealed record PotionRecord(short id, short count, sbyte canSell, sbyte canTrade)
{
    public static PotionRecord read(myReader r) => new(r.readShort(), r.readShort(), r.readByte(), r.readByte());

    /// <summary>Puts it into the bag, or renews its count there.</summary>
    public void put()
    {
        if (Item.getItemInventory(MainObject.CAT_POTION, id) is { } owned)
        {
            (owned.numPotion, owned.canSell, owned.canTrade) = (count, canSell, canTrade);
        }
        else if (MainTemplateItem.getPotionTem(id) is { name: { } name } template)
        {
            Item.VecInvetoryPlayer.addElement(new MainItem(id, template.IconId, name, template.contentPotion, count, MainObject.CAT_POTION,
                template.PricePoition, template.typePotion, template.moneyType, canSell, canTrade));
        }
    }
}
