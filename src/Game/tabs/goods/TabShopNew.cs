namespace Vardeen.Tabs.Goods;

/// <summary>
/// Items in a grid: the bag, the chest, what a shop or a stall sells, or the bag beside one of the upgrades. What differs
/// between them is their <see cref="GoodsKind"/>.
/// </summary>
public sealed class TabShopNew : MainTabNew
{
    // What a shop sells, or what the bag stands beside.
    public const sbyte NORMAL = 0, TOC = 1, INVEN_AND_CHEST = 2, INVEN_AND_REBUILD = 3, SHOP_BANG = 4, INVEN_AND_REPLACE = 6, INVEN_AND_WING = 7;
    public const sbyte WING = 7, INVEN_AND_PET_KEEPER = 8, INVEN_FOOD_PET = 9, SHOP_VANTIEU = 11, SHOP_KHAM_NGOC = 12, SHOP_GHEP_NGOC = 13;
    public const sbyte SHOP_DUC_LO = 14, SHOP_STORE_OTHER_PLAYER = 15, SHOP_ANY_NGUYEN_LIEU = 16, SHOP_HOP_AN = 17, SHOP_NANG_CAP_MEDEL = 18, LOTTERY = 19;

    /// <summary>Kinds of requests about the chest and about pets.</summary>
    public const int UPDATE = 255;
    public const sbyte UPDATE_PET_EAT = 2;

    internal const string CleanUp = "Xóa rác";

    private const int CleanUpWidth = 45;
    private const int Inlaid = 2, Fused = 5;

    // What shops pay: for a potion, for equipment by its level and colour up to a limit, and for an item of a quest.
    public static short priceSellPotion, priceSellItem, hesoLv, hesoColor, priceSellQuest, maxPriceItem;

    // What a clan icon and a message to everyone cost.
    public static short PriceIconClan;
    public static sbyte PriceChatWorld;

    /// <summary>The upgrade beside the bag melts materials.</summary>
    public static bool isTabHopNL;

    /// <summary>The bag has new things, which go to their place when it is opened next.</summary>
    public static bool isSortInven;

    /// <summary>Whose stall is shown.</summary>
    public static short idSeller;

    /// <summary>The shop, as the server knows it.</summary>
    public readonly int IDTab;
    public readonly sbyte isTypeShop;

    /// <summary>How many gems an upgrade takes.</summary>
    public readonly int numofGem;

    /// <summary>The page, and the place of the selected item in the whole list: -1 for none.</summary>
    public int currentTab, idSelect = -1;

    /// <summary>How an event's shop calls its trade.</summary>
    public string nameCmdBuy = "";

    /// <summary>This is the bag beside somebody's stall.</summary>
    public bool isShop_Other_Player;

    /// <summary>The pet that the tab's food is for.</summary>
    public PetItem? petCur;

    private readonly mVector<Item> vecShop;
    private readonly ItemGrid grid;

    /// <summary>What can be done with the selected item, as buttons of the side panel.</summary>
    private mVector<iCommand> vecListCmd = new("TabShopNew buttons");

    /// <summary>The selected item. The selection follows it when the list changes.</summary>
    internal Item? selected;
    private int lastSelect;

    /// <summary>What the player asks for the selected item of the stall.</summary>
    private string offerPrice = "";

    /// <summary>The item that the server was last asked about.</summary>
    private Item? asked;

    public static new void initStatics()
    {
        priceSellPotion = priceSellItem = hesoLv = hesoColor = priceSellQuest = maxPriceItem = PriceIconClan = idSeller = 0;
        PriceChatWorld = 0;
        isTabHopNL = isSortInven = false;
    }

    public TabShopNew(mVector<Item> vec, sbyte typeShop, string nametab, int idTab, sbyte isTypeShop)
    {
        typeTab = typeShop;
        nameTab = nametab;
        IDTab = idTab;
        this.isTypeShop = isTypeShop;
        numofGem = isTypeShop switch
        {
            SHOP_KHAM_NGOC => Inlaid,
            SHOP_GHEP_NGOC or SHOP_ANY_NGUYEN_LIEU => Fused,
            _ => 0,
        };
        vecShop = GoodsKind.listOf(typeShop).list ?? vec;
        xBegin = xTab + wOneItem + 3 * wOne5;
        yBegin = yTab + GameCanvas.h / 5 + wOneItem + 1;
        grid = new ItemGrid(this);
    }

    internal mVector<Item> items => vecShop;

    /// <summary>Another player's stall, while it is looked at.</summary>
    internal static TabShopNew? visitedStall =>
        GameCanvas.shopNpc is { } window && GameCanvas.currentScreen == window && window.VecTabScreen.elementAt(1) is TabShopNew { isTypeShop: SHOP_STORE_OTHER_PLAYER } stall ? stall : null;

    internal GoodsKind kind => isShop_Other_Player ? GoodsKind.visitorsBag : GoodsKind.of(typeTab, isTypeShop);

    /// <summary>Number of pages, 0 for a list that scrolls instead. Nothing that is there stays out of reach.</summary>
    public int maxTab
    {
        get
        {
            var places = GoodsKind.listOf(typeTab).places;
            return places == 0 ? 0 : (Math.Max(places, items.size()) + ItemGrid.PageSize - 1) / ItemGrid.PageSize;
        }
    }

    /// <summary>Buttons turn no further than this: on an empty page there would be none to turn back.</summary>
    private int filledPages => maxTab > 0 ? (items.size() + ItemGrid.PageSize - 1) / ItemGrid.PageSize : 0;

    private bool isPanelShown => Focus == INFO && selected != null && popup.name.Length > 0;

    /// <summary>The selected item has only its main command, which no button shows.</summary>
    private bool isWithoutButtons => selected != null && kind.main != null && !kind.offersFor(selected).Any();

    private int xClean => xTab + wOneItem + 2 * wOne5 + 4;

    private int yClean => yTab + GameCanvas.h / 5 + 2;

    public override void init()
    {
        if (isSortInven && typeTab is INVENTORY or INVEN_AND_STORE)
        {
            CRes.selectionSortInven(Item.VecInvetoryPlayer);
            isSortInven = false;
        }

        currentTab = 0;
        lastSelect = 0;
        grid.layOut();
        select(-1);
        if (items.size() == 0)
        {
            Focus = TAB;
        }

        base.init();
    }

    public override void setNameCmd(string name) => nameCmdBuy = name;

    public override void backTab()
    {
        Focus = TAB;
        select(-1);
        base.backTab();
    }

    /// <summary>Selects a place of the list, or nothing with -1.</summary>
    public void select(int index)
    {
        idSelect = index;
        selected = index < 0 ? null : items.elementAt(index);
        offerPrice = typeTab == SELLITEM && Item.VecItem_Sell_in_store.elementAt(index) is { } offer
            ? StallCommands.priceOf(offer.price)
            : "";
        timePaintInfo = 0;
        popup.clear();
        vecListCmd.removeAllElements();
        if (index >= 0)
        {
            lastSelect = index;
            currentTab = maxTab > 0 ? index / ItemGrid.PageSize : 0;
            grid.reveal(index);
        }
    }

    /// <summary>The item as the list has it now; null when it has gone, and another took its number.</summary>
    internal Item? find(Item item) => Item.findAgain(item, items);

    /// <summary>What can be done with an item. Each command is for that item, wherever it lies by then.</summary>
    public mVector<iCommand> doMenu(Item item)
    {
        var menu = new mVector<iCommand>("TabShopNew menu");
        if (filledPages > 1)
        {
            menu.addElement(new iCommand("Trang >>", turnPage));
        }

        foreach (var command in kind.offersFor(item))
        {
            menu.addElement(new iCommand(command.caption(this), () => perform(command, item)));
        }

        return menu;
    }

    public override void update()
    {
        grid.update();
        if (Focus == TAB)
        {
            timePaintInfo = 0;
            return;
        }

        followSelected();
        if (selected != null && timePaintInfo < timeRequest + 2 && ++timePaintInfo == timeRequest)
        {
            setPaintInfo();
        }
    }

    public override void setPaintInfo()
    {
        if (selected is not { } item || item.setNameNull())
        {
            timePaintInfo = 0;
            return;
        }

        askAbout(item);
        popup.fill(item, hasHeader: item.ItemCatagory == MainObject.CAT_ITEM || typeTab == SHOP || item.isSell);
        if (typeTab == INVENTORY)
        {
            popup.compare(Comparison.of(item));
        }

        if (longwidth == 0)
        {
            var (x, y, isUpper) = grid.placeOf(idSelect);
            popup.placeAt(x, y, isUpper);
            return;
        }

        vecListCmd = doMenu(item);
        setPosCmd(vecListCmd);
        popup.placeBeside(iCommand.hButtonCmd * ((vecListCmd.size() + 1) / 2));
    }

    public override void updatekey()
    {
        var move = ListKeys.left() ? -1 : ListKeys.right() ? 1
            : ListKeys.up() ? (popup.scrollBy(-1) ? 0 : -grid.columns)
            : ListKeys.down() ? (popup.scrollBy(1) ? 0 : grid.columns)
            : 0;
        if (move == -1 && (idSelect < 0 || idSelect % grid.columns == 0) && currentTab == 0)
        {
            Focus = TAB;
            select(-1);
        }
        else if (move != 0)
        {
            moveBy(move);
        }
        else if (selected != null && ListKeys.confirm())
        {
            performMain();
        }

        base.updatekey();
    }

    public override void updatePointer()
    {
        if (typeTab == INVENTORY && GameCanvas.takeTap(xClean, yClean, CleanUpWidth, wOneItem - 4))
        {
            Clearance.showMenu(this);
            return;
        }

        if (isPanelShown)
        {
            foreach (var button in vecListCmd)
            {
                button.updatePointer();
            }

            if (popup.updatePointer())
            {
                return;
            }
        }

        grid.updatePointer();
        if (grid.takeTap() is { } tapped)
        {
            var isAgain = tapped >= 0 && tapped == idSelect && Focus == INFO;
            Focus = INFO;
            if (!isAgain)
            {
                select(tapped);
            }
            else if (longwidth == 0 || isWithoutButtons)
            {
                performMain();
            }
        }

        base.updatePointer();
    }

    public override void paint(mGraphics g)
    {
        grid.paint(g);
        if (typeTab == INVENTORY)
        {
            paintDialog(g, xClean, yClean, CleanUpWidth, wOneItem - 4, 0);
            mFont.tahoma_7_white.drawString(g, CleanUp, xClean + CleanUpWidth / 2, yClean + (wOneItem - 4) / 2 - 6, mFont.CENTER, mGraphics.isFalse);
        }

        if (offerPrice.Length > 0 && !GameScreen.player.isSelling())
        {
            mFont.tahoma_7_yellow.drawString(g, offerPrice, xBegin, yBegin + 6 * wOneItem + 4, mFont.LEFT, mGraphics.isFalse);
        }

        if (isTypeShop == TOC && typeTab == SHOP && !GameCanvas.isSmallScreen)
        {
            paintHairShop(g, selected?.imageId ?? GameScreen.player.figure.hair);
        }

        if (Layers.isCovered)
        {
            return;
        }

        if (isPanelShown)
        {
            popup.paintPopupContent(g, false);
            foreach (var button in vecListCmd)
            {
                button.paint(g, 0, 0);
            }
        }
    }

    private void perform(GoodsCommand command, Item item)
    {
        if (find(item) is { } found && !found.setNameNull())
        {
            if (longwidth == 0)
            {
                popup.clear();
                timePaintInfo = 0;
            }

            command.perform(this, found);
            // What can be done next may be something else.
            renewInfo();
        }
    }

    private void performMain()
    {
        if (kind.main is { } main && !GameScreen.player.isSelling())
        {
            perform(main, selected!);
            return;
        }

        GoodsQuestions.showMenu(doMenu(selected!), isTypeShop == SHOP_BANG ? T.iconclan : T.item);
        Menu2.isHelp = GameScreen.help.itemMenuHelp() >= 0;
    }

    /// <summary>Moves the selection by keys. Behind the last place of the last page comes the first.</summary>
    private void moveBy(int by)
    {
        TabScreenNew.timeRepaint = 10;
        var next = idSelect < 0 ? lastSelect : idSelect + by;
        if (by == 1 && maxTab > 1 && next == maxTab * ItemGrid.PageSize)
        {
            next = 0;
        }

        select(resetSelect(next, items.size() - 1, false));
    }

    private void turnPage()
    {
        select(-1);
        currentTab = (currentTab + 1) % Math.Max(1, filledPages);
        lastSelect = currentTab * ItemGrid.PageSize;
        grid.layOut();
    }

    /// <summary>Lists are sent anew while they are shown: the selection stays on its item, and ends with it.</summary>
    private void followSelected()
    {
        if (currentTab > 0 && currentTab >= filledPages)
        {
            select(-1);
            currentTab = Math.Max(0, filledPages - 1);
        }

        if (selected == null || items.elementAt(idSelect) == selected)
        {
            return;
        }

        var steps = timePaintInfo;
        select(find(selected) is { } moved ? items.indexOf(moved) : -1);
        timePaintInfo = Math.Min(steps, timeRequest - 1);
    }

    /// <summary>The bag has equipment whose lines are still to come: asks for them, once for each selection.</summary>
    private void askAbout(Item item)
    {
        if (item.mcontent == null && item.ItemCatagory == MainObject.CAT_ITEM && asked != item
            && (typeTab is INVENTORY or INVEN_AND_STORE || isTypeShop == LOTTERY))
        {
            asked = item;
            ItemQuestions.mention(item);
        }
    }
}
