/*
 * Turns the server's forge messages into changes of the static state of TabRebuildItem, which the
 * forge window shows. Except for khamNgoc, each entry point that takes a Message first reads a
 * byte that picks the step, then the fields of that step in the order they were sent. State is
 * changed only after r.hasError has been checked, so a message cut short leaves the laid-out
 * things alone. Outcomes meet in TabRebuildItem.begin, either directly or through finish, which
 * also swaps the product in and empties the gem cells.
 */
namespace Vardeen.Handlers;

/// <summary>What a smith does with the player's things. Every result ends as a text of the server.</summary>
internal static class ForgeMessages
{
    /// <summary>
    /// Each entry point numbers its steps from 0 for itself, so 4 is Combination here but
    /// WingRefused for wings. The groups can't be mixed.
    /// </summary>
    private const int ItemIn = 0, ItemOut = 1, Upgraded = 2, Refused = 3, Combination = 4, Combined = 5, CombinationOut = 6;
    /// <summary>
    /// Transfer isn't a step that arrives: it is the argument sent with Replace_Item, and shares
    /// the value 2 with Transferred only by number.
    /// </summary>
    private const int TransferItem = 0, TransferPrice = 1, Transferred = 2, TransferRefused = 3, Transfer = 2;
    private const int WingRecipe = 0, WingWindow = 1, WingIn = 2, WingRefused = 4, WingDone = 5, WingReset = 6;
    private const int CraftIn = 0, CraftOut = 1, Crafted = 2, MedalMade = 3, MedalRecipe = 4, MedalUpgraded = 5;
    /// <summary>
    /// Stands in for the result code where a message has none, and tells showMedal whether an item
    /// record follows.
    /// </summary>
    private const sbyte HasSucceeded = 3;

    public static void Rebuild_Item(Message message)
    {
        var r = message.reader();
        switch (r.readByte())
        {
            case ItemIn:
                // A tuple is evaluated from left to right, so the order written here is the order
                // on the wire.
                var (id, category, luck) = (r.readShort(), r.readByte(), r.readUTF());
                if (!r.hasError)
                {
                    putIn(id, category);
                    setLuck(luck);
                }

                break;
            // The sections of a switch share one scope, so this one reuses category and luck from
            // ItemIn. No id is sent for taking out.
            case ItemOut:
                (category, luck) = (r.readByte(), r.readUTF());
                if (!r.hasError)
                {
                    takeOut(category);
                    setLuck(luck);
                }

                break;
            case Upgraded or Combined:
                showResult(r);
                break;
            case Refused:
                refuse(r);
                break;
            case Combination:
                combine(r);
                break;
            // Only the piece goes; isLucky and the luck texts stay as they are.
            case CombinationOut:
                TabRebuildItem.itemRe = null;
                break;
        }
    }

    public static void ReplacePlusItem(Message message)
    {
        var r = message.reader();
        switch (r.readByte())
        {
            case TransferItem:
                var (id, slot) = (r.readShort(), r.readByte());
                // A piece that isn't in the bag, or a slot other than 0 and 1, changes nothing.
                if (!r.hasError && ownedPiece(id) is { } item && slot is 0 or 1)
                {
                    // Runs before the assignment, so that clearing can't undo it. Slot 0 then
                    // fills itemFree and slot 1 fills itemPlus.
                    TabRebuildItem.clearDone();
                    (slot == 0 ? ref TabRebuildItem.itemFree : ref TabRebuildItem.itemPlus) = ForgeMode.copyOf(item);
                }

                break;
            case TransferPrice:
                var fee = r.readShort();
                if (!r.hasError)
                {
                    askForTransfer(fee);
                }

                break;
            case Transferred:
                var text = r.readUTF();
                if (!r.hasError)
                {
                    TabRebuildItem.begin(HasSucceeded, text);
                }

                break;
            case TransferRefused:
                refuse(r);
                break;
        }
    }

    public static void Rebuild_Wing(Message message)
    {
        var r = message.reader();
        switch (r.readByte())
        {
            case WingRecipe:
                readWings(r);
                break;
            case WingWindow:
                var title = r.readUTF();
                if (!r.hasError)
                {
                    GameCanvas.end_Dialog();
                    // The window built next reads the same static state, so the last wing is
                    // dropped first.
                    TabRebuildItem.itemWing = null;
                    GoodsWindow.show(1,
                        new TabShopNew(Item.VecInvetoryPlayer, MainTabNew.INVENTORY, T.tabhanhtrang, -1, TabShopNew.INVEN_AND_WING),
                        new TabRebuildItem(title, new WingMode(title)));
                }

                break;
            case WingIn:
                var id = r.readShort();
                // While isBeginEff isn't 0 a result is being played, and the wing must not change
                // under it.
                if (r.hasError || TabRebuildItem.isBeginEff != 0)
                {
                    break;
                }

                TabRebuildItem.clearDone();
                // The id -1 empties the place on purpose, while an id that the bag doesn't know
                // assigns no wing at all.
                if (id == -1)
                {
                    TabRebuildItem.itemWing = null;
                }
                else if (ownedPiece(id) is { } wing)
                {
                    TabRebuildItem.itemWing = ForgeMode.copyOf(wing);
                }

                break;
            case WingRefused:
                refuse(r);
                break;
            case WingDone:
                var (text, made) = (r.readUTF(), r.readShort());
                if (!r.hasError)
                {
                    // Stored before begin, so that the id of the made wing is there once the
                    // effect starts.
                    TabRebuildItem.idWingOk = made;
                    TabRebuildItem.begin(HasSucceeded, text);
                }

                break;
            case WingReset:
                TabRebuildItem.clearWing();
                break;
        }
    }

    /// <summary>
    /// No step byte comes first here: the first byte is already the result code that showProduct
    /// reads.
    /// </summary>
    public static void khamNgoc(Message message) => showProduct(message.reader());

    public static void onHopRac(Message message)
    {
        var r = message.reader();
        switch (r.readByte())
        {
            case CraftIn:
                var (count, id) = (r.readByte(), r.readShort());
                if (!r.hasError)
                {
                    TabRebuildItem.vecGem.removeAllElements();
                    // One id fills several cells: a count of 3 adds the same material three times.
                    // The cap is the number of cells, and a count of 0 or less leaves them empty.
                    for (var i = 0; i < Math.Min((int)count, TabRebuildItem.Gems); i++)
                    {
                        TabRebuildItem.addGem(materialOrBlank(id));
                    }
                }

                break;
            case CraftOut:
                TabRebuildItem.vecGem.removeAllElements();
                break;
            case Crafted:
                showProduct(r);
                break;
            case MedalMade:
                showMedal(r);
                break;
            case MedalRecipe:
                // Reading and laying out are apart, so that a recipe cut short doesn't empty the
                // cells.
                var needs = readNeeds(r);
                if (!r.hasError)
                {
                    placeNeeds(needs);
                }

                break;
            case MedalUpgraded:
                var (code, text, medal) = (r.readByte(), r.readUTF(), r.readShort());
                if (!r.hasError)
                {
                    finish(code, text, ForgeMode.copyOf(ownedPiece(medal)));
                }

                break;
        }

        // Reached after each step, even an unknown one or one cut short.
        MainTabNew.renewInfo();
    }

    private static Item? ownedPiece(short id) => Item.getItemInventory(MainObject.CAT_ITEM, id);

    /// <summary>
    /// Never null: an unknown material becomes an item with only its id and category, so that its
    /// cell is still taken.
    /// </summary>
    private static Item materialOrBlank(short id) => Item.getMaterial(id) ?? new MainItem { Id = id, ItemCatagory = MainObject.CAT_MATERIAL };

    /// <summary>
    /// Anything outside CAT_ITEM counts as the lucky charm, and its id isn't used. takeOut mirrors
    /// this choice.
    /// </summary>
    private static void putIn(short id, sbyte category)
    {
        if (category != MainObject.CAT_ITEM)
        {
            TabRebuildItem.isLucky = true;
        }
        else if (ownedPiece(id) is { } item)
        {
            TabRebuildItem.itemRe = ForgeMode.copyOf(item);
        }
    }

    private static void takeOut(sbyte category)
    {
        if (category == MainObject.CAT_ITEM)
        {
            TabRebuildItem.itemRe = null;
        }
        else
        {
            TabRebuildItem.isLucky = false;
        }
    }

    private static void setLuck(string luck)
    {
        // The new chance is always kept here, but tilemayman follows only when no effect runs, so
        // the number shown doesn't jump ahead of the result.
        TabRebuildItem.tilemaymanafter = luck;
        if (TabRebuildItem.isBeginEff == 0)
        {
            TabRebuildItem.tilemayman = luck;
        }
    }

    /// <summary>
    /// Unlike finish, this leaves itemRe and the gem cells as they are.
    /// </summary>
    private static void showResult(myReader r)
    {
        var (code, text) = (r.readByte(), r.readUTF());
        if (!r.hasError)
        {
            TabRebuildItem.begin(code, text);
        }
    }

    /// <summary>
    /// Only closes the waiting dialog and speaks; what has been laid in stays.
    /// </summary>
    private static void refuse(myReader r)
    {
        var text = r.readUTF();
        if (!r.hasError)
        {
            GameCanvas.end_Dialog();
            TabRebuildItem.speak(text);
        }
    }

    private static void combine(myReader r)
    {
        // The category comes last on the wire although the lookup needs it together with the id.
        var (id, product, info, category) = (r.readShort(), r.readShort(), r.readUTF(), r.readByte());
        if (r.hasError || ForgeMode.copyOf(Item.getItemInventory(category, id)) is not { } item)
        {
            return;
        }

        // Split gives at least one part, so texts[0] exists. "a|b" gives "a" and "b", "a" gives
        // "a" and "", and a third part is dropped.
        var texts = info.Split('|');
        (item.infoHop[0], item.infoHop[1]) = (texts[0], texts.Length > 1 ? texts[1] : "");
        item.itemName = Item.getMaterial(id)?.itemName ?? item.itemName;
        var made = materialOrBlank(product);
        // The product is kept on the piece only if it has no name or is a material of this kind of
        // combination; otherwise itemClone is null.
        item.itemClone = made.itemName == null || made.isMaterialHopNguyenLieu() ? ((MainItem)made).clone() : null;
        TabRebuildItem.itemRe = item;
    }

    private static void askForTransfer(short fee)
    {
        // Closes the dialog even if one of the two pieces is missing, in which case no question
        // follows.
        GameCanvas.end_Dialog();
        if (TabRebuildItem.itemPlus is { } from && TabRebuildItem.itemFree is { } to)
        {
            // The fee is only shown. What goes out on consent is Transfer and 0, without the fee.
            TabRebuildItem.speak(T.say(T.ask(T.hoichuyendo, from.itemName, T.qua, to.itemName), T.phi, $": {fee}", T.gem, "."),
                new iCommand(T.replace, static () => TabRebuildItem.order(static () => GlobalService.gI().Replace_Item(Transfer, 0))));
        }
    }

    private static void readWings(myReader r)
    {
        var (recipe, name, price, level, minutes) = (r.readInt(), r.readUTF(), r.readInt(), r.readShort(), r.readInt());
        // The count byte is an argument, so it is read before the first pair.
        var parts = r.readAll(r.readByte(), static r => new DataRebuildItem(r.readShort(), r.readShort()));
        if (r.hasError)
        {
            return;
        }

        TabRebuildItem.clearDone();
        (TabRebuildItem.isChetao, TabRebuildItem.nameWing, TabRebuildItem.priceWing) = (recipe, name, price);
        (TabRebuildItem.lvReWing, TabRebuildItem.timeUseWing) = (level, minutes);
        // Has the same index as dataWing: entry i is what the bag holds of part i, counted when
        // the recipe arrives.
        TabRebuildItem.numWingMaterialInven = Array.ConvertAll(parts, static part => inBag(part.id));
        TabRebuildItem.dataWing = parts;
    }

    private static void showProduct(myReader r)
    {
        var (code, text, id, category) = (r.readByte(), r.readUTF(), r.readShort(), r.readByte());
        if (!r.hasError)
        {
            // With the id -1 or another category there is no new product, and finish gets the
            // piece that already lies there.
            finish(code, text, id != -1 && category == MainObject.CAT_MATERIAL ? materialOrBlank(id) : TabRebuildItem.itemRe);
        }
    }

    private static void showMedal(myReader r)
    {
        var (code, text) = (r.readByte(), r.readUTF());
        MainItem? medal = null;
        // The record is sent only on success. Reading it after a failure would run past the end
        // and lose the text as well; medal stays null then, and finish clears the piece.
        if (code == HasSucceeded)
        {
            // One byte precedes the record and is skipped to keep the reader in step.
            r.readByte();
            medal = ItemRecord.readOwned(r);
        }

        if (!r.hasError)
        {
            finish(code, text, medal);
        }
    }

    private static void finish(sbyte code, string text, Item? product)
    {
        // Product and cells are settled before begin starts the effect.
        TabRebuildItem.itemRe = product;
        TabRebuildItem.vecGem.removeAllElements();
        TabRebuildItem.begin(code, text);
    }

    public static (short id, short count)[] readNeeds(myReader r) => r.readAll(r.readByte(), static r => (id: r.readShort(), count: r.readShort()));

    /// <summary>Lays the materials of a recipe out, as far as there are cells.</summary>
    public static void placeNeeds((short id, short count)[] needs)
    {
        TabRebuildItem.vecGem.removeAllElements();
        // Blank needs are dropped before Take counts, so they don't use up a cell.
        foreach (var (id, count) in needs.Where(static need => need.id != -1).Take(TabRebuildItem.Gems))
        {
            // The size before adding is the index of the next cell, so colour and text must be set
            // before addGem. With 3 in the bag and 5 needed, that cell gets 0 and "3/5".
            var place = TabRebuildItem.vecGem.size();
            TabRebuildItem.numColor[place] = getColorNum(id, count);
            TabRebuildItem.numofGem[place] = getInfoNum(id, count);
            TabRebuildItem.addGem(materialOrBlank(id));
        }
    }

    /// <summary>1 when the bag has enough of a material.</summary>
    private static sbyte getColorNum(short id, int num) => (sbyte)(inBag(id) >= num ? 1 : 0);

    private static string getInfoNum(short id, int num) => $"{inBag(id)}/{num}";

    /// <summary>
    /// A material that isn't in the bag counts as 0.
    /// </summary>
    private static int inBag(short id) => Item.getItemInventory(MainObject.CAT_MATERIAL, id)?.numPotion ?? 0;
}
