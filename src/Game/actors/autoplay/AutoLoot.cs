/*
 * Asks the server for dropped things that match the player's wishes, and now and then sells
 * equipment from the bag. Each update goes through the actors of the scene and requests the wanted
 * drops in reach; on ticks that divide by 200 it first looks at the bag and sells at most one
 * item. Whether the bag is full decides both what is wanted and when the player is told.
 */
namespace Vardeen.Actors.AutoPlay;

/// <summary>Picks up what lies near the player, and sells cheap equipment.</summary>
internal static class AutoLoot
{
    private const int CheckSteps = 200, ToSeller = 1;

    /// <summary>Called every few steps, with the player's wishes.</summary>
    public static void update(Player player, AutoGetItem wishes)
    {
        if (GameCanvas.gameTick % CheckSteps == 0)
        {
            checkBag(player, wishes);
            sell(wishes);
        }

        foreach (var actor in GameScreen.Vecplayers)
        {
            // isSend marks a drop that has been asked for, so later calls don't repeat the request
            // while it still lies there.
            if (actor is Item_Drop { isSend: false } drop && isWanted(drop, wishes) && AutoTargets.distance(player, drop) < player.wFocus)
            {
                GlobalService.gI().Get_Item_Map(drop.ID, drop.typeObject);
                drop.isSend = true;
            }
        }
    }

    /// <summary>
    /// colorName is a rank to reach for equipment, but tells the kind of a potion: 0 and 1 have
    /// their own wishes, and the rest needs only isOn. A full bag stops equipment alone.
    /// </summary>
    public static bool isWanted(MainObject drop, AutoGetItem wishes) => drop.typeObject switch
    {
        MainObject.CAT_ITEM => wishes.takesEquipment && !isBagFull() && drop.colorName >= wishes.valueColorItem,
        MainObject.CAT_POTION => drop.colorName switch
        {
            0 => wishes.isGetPotion is AutoGetItem.POI_NHAT_HET or AutoGetItem.POI_NHAT_MAU,
            1 => wishes.isGetPotion is AutoGetItem.POI_NHAT_HET or AutoGetItem.POI_NHAT_NANG_LUONG,
            _ => wishes.isOn,
        },
        MainObject.CAT_QUEST_ITEM or MainObject.CAT_MATERIAL => wishes.isGetMaterial == 1,
        _ => false,
    };

    private static bool isBagFull() => Item.VecInvetoryPlayer.size() >= Player.maxInven;

    /// <summary>Tells whoever wants equipment that the bag has got full, and passes on from what can't be picked up.</summary>
    private static void checkBag(Player player, AutoGetItem wishes)
    {
        if (!isBagFull())
        {
            // Clearing the flag lets the notice appear again the next time the bag fills up.
            Player.isFullInven = false;
            return;
        }

        if (!Player.isFullInven && wishes.takesEquipment)
        {
            Player.isFullInven = true;
            GameCanvas.addInfoChar(T.fullInven);
        }

        // With selling off, a full bag stays full, so the focus moves on from the drop.
        if (wishes is { isOn: true, maxSellColor: < 0 } && GameScreen.ObjFocus is Item_Drop)
        {
            player.nextFocus();
        }
    }

    private static void sell(AutoGetItem wishes)
    {
        if (wishes.maxSellColor < 0 || wishes.isSellColorOpen || OpenDeals.isAny)
        {
            return;
        }

        foreach (var item in Item.VecInvetoryPlayer)
        {
            // A limit of 1 sells colours 0 and 1 and keeps 2; locked items stay. The return after
            // the first sale also ends the walk through the list.
            if (item.ItemCatagory == MainObject.CAT_ITEM && item.colorNameItem <= wishes.maxSellColor && item.isLock == 0)
            {
                GlobalService.gI().delete_Item(item.ItemCatagory, item.Id, ToSeller);
                GameCanvas.addInfoChar("Tự động bán: " + item.itemName);
                return;
            }
        }
    }
}
