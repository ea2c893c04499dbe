/*
 * Defines the commands for things in the player's own bag: use, bind to a key, discard, feed to a
 * pet and ask for further actions. Each command gets the shop tab and the selected item, and most
 * end in a request through GlobalService. Use branches on the category and passes potions to drink
 * and wearable things to wear. Where a menu or question comes first, the item is looked up again
 * at the answer, because the bag may have changed meanwhile.
 */
namespace Vardeen.Tabs.Goods;

/// <summary>What can be done with one's own things: use them, bind them to a key, throw them away.</summary>
internal static class BagCommands
{
    private const int AttackSlot = 2, FurtherActions = 6, EitherRing = -1;

    public static readonly GoodsCommand use = new(static () => T.use, static (tab, item) => Use(tab, item));

    public static readonly GoodsCommand setKey = new(static () => T.setKey, static (tab, potion) =>
    {
        var rows = new mVector<iCommand>("TabShopNew keys");
        for (var i = 0; i < PaintInfoGameScreen.mValueHotKey.Length; i++)
        {
            // Each command needs its own copy: a for loop has one variable, so every row would
            // otherwise bind to the value it has after the loop.
            var slot = i;
            rows.addElement(new iCommand(T.oso + (slot + 1), () => bind(tab, potion, slot)));
        }

        GoodsQuestions.showMenu(rows, T.setKey);
        Menu2.isHelp = GameScreen.help.follow(Exercise.BindPotion, potion);
    });

    public static readonly GoodsCommand discard = new(static () => T.vucbo, Discard);

    public static readonly GoodsCommand more = new(static () => T.khac, static (_, item) =>
        GlobalService.gI().DoKhacItem(FurtherActions, item.ItemCatagory, item.Id));

    public static readonly GoodsCommand feed = new(static () => T.choan, static (tab, item) =>
    {
        // Without a current pet nothing is sent.
        if (tab.petCur is { } pet)
        {
            GlobalService.gI().Pet_Eat(pet.Id, item.Id, item.ItemCatagory, MsgDialog.isInven_Equip);
        }
    });

    /// <summary>
    /// The last argument tells the two cases apart: 1 for sold, 0 for thrown away.
    /// </summary>
    public static void remove(Item item, bool isSold) => GlobalService.gI().delete_Item(item.ItemCatagory, item.Id, isSold ? 1 : 0);

    /// <summary>A stack goes as a whole. One that has grown since the question is asked about again.</summary>
    private static void Discard(TabShopNew tab, Item item)
    {
        var count = item.numPotion;
        tab.ask($"{T.hoiDelItem}{(count > 1 ? count + " " : "")}{item.itemName}?", T.vucbo, item, found =>
        {
            // The request names the item and no amount, so the player must have agreed to the full
            // count. Asked about 3 and now holding 5, the question comes again with 5; a stack
            // that has shrunk goes at once.
            if (found.numPotion > count)
            {
                Discard(tab, found);
            }
            else
            {
                remove(found, isSold: false);
            }
        });
    }

    private static void Use(TabShopNew tab, Item item)
    {
        switch (item.ItemCatagory)
        {
            case MainObject.CAT_POTION:
                drink(item);
                break;
            case MainObject.CAT_QUEST_ITEM:
                GameCanvas.start_Ok_Dialog(T.khongthedung);
                break;
            case MainObject.CAT_MATERIAL:
                GlobalService.gI().doUseMaterial(item.Id);
                break;
            default:
                wear(tab, item);
                break;
        }
    }

    private static void drink(Item potion)
    {
        // Full health only informs the help here; the potion is still passed on below.
        if (potion.typePotion == Item.HP && GameScreen.player.hp >= GameScreen.player.maxHp)
        {
            GameScreen.help.leavePotion();
        }

        if (potion.typePotion is Item.HP or Item.MP)
        {
            GameScreen.player.drink(potion);
        }
        else if (potion.typePotion != Item.ID_TEM_VE_MUA_BAN)
        {
            // Other potions are sent by Id, except the selling ticket, which opens the sale only
            // if the player is not selling already.
            GlobalService.gI().Use_Potion(potion.Id);
        }
        else if (!GameScreen.player.isSelling())
        {
            GameScreen.gI().doSellItem();
        }
    }

    private static void wear(TabShopNew tab, Item item)
    {
        GameScreen.help.tryOn(item);
        var slots = MainTemplateItem.mItem_Rotate_Tem_Equip;
        // The cast turns a negative type into a huge number, so one comparison guards both ends of
        // the table: -1 becomes 4294967295 and falls back to slot 0.
        var slot = (uint)item.type_Only_Item < (uint)slots.Length ? slots[item.type_Only_Item] : 0;
        // The table holds -1 for rings, which fit two slots, so the player has to choose a hand
        // before anything is sent.
        if (slot != EitherRing)
        {
            GlobalService.gI().Use_Item(item.Id, slot);
            return;
        }

        var hands = new mVector<iCommand>("TabShopNew rings");
        hands.addElement(hand(tab, T.leftRing, item, MainTemplateItem.I_NHAN1));
        hands.addElement(hand(tab, T.rightRing, item, MainTemplateItem.I_NHAN2));
        GoodsQuestions.showMenu(hands, T.Ring);
    }

    /// <summary>A hand, with the ring that it wears.</summary>
    private static iCommand hand(TabShopNew tab, string caption, Item ring, int slot)
    {
        var command = new iCommand(caption, () =>
        {
            // The ring may have left the bag while the menu was open; then nothing is sent.
            if (tab.find(ring) is { } found)
            {
                GlobalService.gI().Use_Item(found.Id, slot);
            }
        });
        // The picture is added only if a ring is worn there and its image is loaded; otherwise the
        // row keeps its text alone.
        if (Item.VecEquipPlayer.get(slot) is { } worn && ObjectData.getImageItem((short)worn.imageId).img is { image: { } picture } icon)
        {
            command.setFraCaption(new FrameImage(icon, picture.getWidth(), picture.getHeight()));
        }

        return command;
    }

    private static void bind(TabShopNew tab, Item potion, int slot)
    {
        // The menu lists this slot as well, under number 3, and it is refused only here.
        if (slot == AttackSlot)
        {
            GameCanvas.start_Ok_Dialog(T.khongganmauvaophimnay);
            return;
        }

        if (tab.find(potion) == null)
        {
            return;
        }

        // The key is set in the current key level only, and saveSkill has to follow so that the
        // new binding is included.
        Player.mhotkey[Player.levelTab][slot].setHotKey(potion.Id, HotKey.POTION, potion.typePotion);
        TabSkillsNew.saveSkill();
        // The lesson may have gone one back when the menu closed.
        GameScreen.help.follow(Exercise.BindPotion, potion);
        GameScreen.help.follow(Exercise.ChooseKey, potion);
    }
}
