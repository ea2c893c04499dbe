/*
 * Puts dropped things on the map and lets them fly to whoever picks them up. ItemDrop adds an
 * Item_Drop to the screen's actors, and GetItemMap later finds it by id and kind. Neither acts on
 * an incomplete message.
 */
namespace Vardeen.Handlers;

/// <summary>What falls to the ground, and who picks it up.</summary>
internal static class DropMessages
{
    private const int PlainName = 5;

    public static void ItemDrop(Message message)
    {
        var r = message.reader();
        var kind = r.readByte();
        short monster = r.readShort(), icon = r.readShort(), id = r.readShort();
        var name = r.readName();
        // Just these three kinds carry a colour byte; reading it for others would shift the
        // owner's id.
        var color = kind is MainObject.CAT_ITEM or MainObject.CAT_POTION or MainObject.CAT_MATERIAL ? r.readByte() : (sbyte)0;
        var owner = r.readShort();
        if (r.hasError || kind is < MainObject.CAT_ITEM or > MainObject.CAT_MATERIAL)
        {
            return;
        }

        // The thing appears where the monster is, or at its owner if the monster is gone; with
        // neither it isn't added.
        var dropper = MainObject.get_Object(monster, MainObject.CAT_MONSTER) is { isRemove: false } fallen
            ? fallen
            : MainObject.get_Object(owner, MainObject.CAT_PLAYER);
        if (dropper != null)
        {
            GameScreen.addPlayer(new Item_Drop(id, kind, name, dropper.x, dropper.y, icon, color));
        }
    }

    public static void GetItemMap(Message message)
    {
        var r = message.reader();
        var kind = r.readByte();
        if (MainObject.get_Item_Object(r.readShort(), kind) is not Item_Drop { isRemove: false } drop)
        {
            return;
        }

        var picker = MainObject.get_Object(r.readShort(), MainObject.CAT_PLAYER);
        if (r.hasError)
        {
            return;
        }

        if (kind == MainObject.CAT_QUEST_ITEM && picker == GameScreen.player)
        {
            MainQuest.updateQuestGetItem(drop.imageId, drop.name);
        }

        // With nobody to fly to, the drop vanishes at once.
        if (picker is not { isRemove: false })
        {
            drop.isRemove = true;
            return;
        }

        if (!GameCanvas.lowGraphic || picker == GameScreen.player)
        {
            // A coloured item passes its colour negated, so 3 becomes -3; everything else uses 5.
            var color = kind == MainObject.CAT_ITEM && drop.colorName > 0 ? -drop.colorName : PlainName;
            GameScreen.addEffectNum(drop.name, picker.x, picker.y - picker.hOne / 2, color, picker.ID);
        }

        drop.flyTo(picker);
    }
}
