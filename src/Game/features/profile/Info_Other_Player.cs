/*
 * Shows another player in a square window over the screen that was open, which goes on being
 * updated and painted below. The player, the equipment and the pet are static and have to be
 * filled before init is called. Equipment has two pages of twelve slots, and indexTab is the first
 * slot of the page shown. The selected cell decides the rest: itemSelect finds its item, canBuy
 * tells whether that is for sale, and from these come the description, the buy button and the
 * first row of the menu.
 */
namespace Vardeen.Features.Profile;

/// <summary>Another player in full: looks, clan, equipment and pet, and what the two can do together.</summary>
public sealed class Info_Other_Player : MainScreen
{
    public const int VIEW = 0, THACH_DAU = 1, THACH_DAU_INFO = 100;

    private const int Columns = 6, Cells = 12, LineHeight = 12, FigureShift = 18, RoomForHint = 140, PartySize = 5, ButtonShift = 45;
    private const int Befriend = 0, InviteToParty = 1, Invite = 0, Accept = 1, BuyWorn = 5;
    private const int Centred = mGraphics.HCENTER | mGraphics.VCENTER;

    public static MainObject? showObject;
    public static readonly mHashTable<int, Item> vecEquipShow = new();
    public static PetItem? showPet;

    private readonly iCommand cmdClose, cmdOkThachDau, cmdBuyFastionItem, cmdnext, cmdback;
    private readonly ItemHint hint = new();
    private readonly int wScreen, xbegin, ybegin, xEquip, yEquip;
    private string level = "", health = "";
    private int type;

    /// <summary>The selected cell, -1 for none, and the first slot of the page.</summary>
    private int idSelect = -1, indexTab;

    public Info_Other_Player()
    {
        // The window's place and size are set before the commands, because yUnder and pageButton
        // work from them.
        wScreen = GameCanvas.isSmallScreen ? 160 : 180;
        xbegin = GameCanvas.hw - wScreen / 2;
        ybegin = GameCanvas.hh - wScreen / 2;
        xEquip = GameCanvas.hw - Columns * wsize / 2;
        yEquip = ybegin + wScreen / 3 * 2;
        cmdClose = new iCommand("", keyBack);
        cmdClose.setPos(xbegin + wScreen - 12, ybegin + 10, PaintInfoGameScreen.fraCloseMenu, "");
        // showObject is read when the command runs, not here, so one command serves whichever
        // player is shown at that time.
        cmdOkThachDau = new iCommand(T.chapnhan, static () => GlobalService.gI().Thach_Dau(Accept, showObject!.name));
        cmdBuyFastionItem = new iCommand(T.buy, buy);
        cmdOkThachDau.setPos(GameCanvas.hw, yUnder, null, T.chapnhan);
        cmdBuyFastionItem.setPos(GameCanvas.hw, yUnder, null, T.buy);
        // Both buttons have the same place; cmdPage picks the one that names the other page.
        cmdnext = pageButton(T.trangbi2);
        cmdback = pageButton(T.trangbi1);
    }

    private static int wsize => MainTabNew.wOneItem;

    private iCommand cmdPage => indexTab == 0 ? cmdnext : cmdback;

    private Item? itemSelect => idSelect < 0 ? null : itemAt(idSelect);

    /// <summary>Middle of the buttons under the window.</summary>
    private int yUnder => ybegin + wScreen + iCommand.hButtonCmd / 2;

    /// <summary>
    /// Without an item the left side is null, which doesn't equal 1, so an empty cell can't be
    /// bought.
    /// </summary>
    private bool canBuy => itemSelect?.can_sell_for_other_player == 1;

    public static void initStatics()
    {
        showObject = null;
        showPet = null;
        vecEquipShow.clear();
    }

    /// <summary>Shows the player that the server has just described, over the current screen.</summary>
    public void init(int type)
    {
        // Any type but THACH_DAU, THACH_DAU_INFO included, is shown as a plain view. showObject
        // must not be null here, and its level and health are turned into text only now, so later
        // changes to them don't show.
        this.type = type == THACH_DAU ? THACH_DAU : VIEW;
        center = this.type == THACH_DAU ? cmdOkThachDau : null;
        right = cmdClose;
        idSelect = -1;
        level = T.level + showObject!.Lv;
        health = $"HP: {MainItem.getDotNumber(showObject.hp)}/{MainItem.getDotNumber(showObject.maxHp)}";
        Show(GameCanvas.currentScreen);
    }

    public override void keyBack() => TabScreenNew.showAgain(lastScreen);

    public override void update()
    {
        lastScreen?.update();
        // The two buttons share the middle unless both are in use: a challenge with a thing for
        // sale selected moves them 45 to either side. This is done at each update because the
        // selection can change.
        var apart = type == THACH_DAU && canBuy ? ButtonShift : 0;
        cmdOkThachDau.setPosXY(GameCanvas.hw - apart, yUnder);
        cmdBuyFastionItem.setPosXY(GameCanvas.hw + apart, yUnder);
        // In C# -1 % 6 is -1, so no selection is counted as cell 0. The hint gets a null item in
        // that case.
        int column = Math.Max(0, idSelect) % Columns, row = Math.Max(0, idSelect) / Columns;
        // Where there is room the description stands beside the window, on the cell's own side.
        var (x, side) = xbegin < RoomForHint ? (xEquip + wsize / 2 + wsize * column, ItemHint.Around)
            : column < Columns / 2 ? (xbegin - 9, ItemHint.LeftOf)
            : (xbegin + wScreen + 9, ItemHint.RightOf);
        hint.update(itemSelect, x, side, yEquip + wsize * (row + 1), isBelow: false);
    }

    public override void updatekey()
    {
        var (dx, dy) = (ListKeys.left() ? -1 : ListKeys.right() ? 1 : 0, ListKeys.up() ? -1 : ListKeys.down() ? 1 : 0);
        // Up and down first scroll a long description; they move the selection only when scrollBy
        // returns false.
        if (dy != 0 && hint.scrollBy(dy))
        {
            return;
        }

        // From no selection, down and right both lead to cell 0. From 3, down gives 9; from 9 it
        // gives 15, which is refused.
        var cell = idSelect + dx + (idSelect < 0 ? Math.Max(0, dy) : dy * Columns);
        // Left from cell 0 gives -1, which clears the selection. Up from cell 5 would give -1 too,
        // so the last condition lets up work only from the second row.
        if ((dx != 0 || dy != 0) && cell is >= -1 and < Cells && (dy >= 0 || idSelect >= Columns))
        {
            idSelect = cell;
        }
        else if (ListKeys.leftSoft())
        {
            turnPage();
        }
        else if ((center == null || canBuy) && ListKeys.confirm())
        {
            doMenu();
        }

        base.updatekey();
    }

    public override void updatePointer()
    {
        cmdPage.updatePointer();
        if (canBuy)
        {
            cmdBuyFastionItem.updatePointer();
        }

        // The description can lie over the cells, so a tap it takes must not reach them.
        if (hint.updatePointer())
        {
            return;
        }

        if (GameCanvas.takeTap(xEquip, yEquip, Columns * wsize - 1, Cells / Columns * wsize - 1))
        {
            // With cells of 24, a tap 60 right and 30 down gives 2 + 1 * 6 = 8. An empty cell can
            // be selected as well; itemSelect is then null.
            idSelect = (GameCanvas.px - xEquip) / wsize + (GameCanvas.py - yEquip) / wsize * Columns;
        }
        else if (GameCanvas.takeTap(GameCanvas.hw + FigureShift - 25, ybegin + 30, 50, 70))
        {
            doMenu();
        }

        base.updatePointer();
    }

    public override void paint(mGraphics g)
    {
        lastScreen?.paint(g);
        // When another screen lies over this one, only the screen below is painted and the window
        // is left out. showObject is null after initStatics.
        if (GameCanvas.currentScreen != this || showObject is not { } who)
        {
            return;
        }

        GameCanvas.resetTrans(g);
        paintFormList(g, xbegin, ybegin, wScreen, wScreen, who.name);
        var y = ybegin + GameCanvas.hCommand + 2;
        if (who.myClan != null)
        {
            who.label.clan.paintIconClan(g, GameCanvas.hw, y + 7, -2);
            // The clan takes a line of its own and pushes level and health down.
            y += LineHeight;
        }

        mFont.tahoma_7_white.drawString(g, level, xbegin + 10, y, mFont.LEFT, mGraphics.isTrue);
        mFont.tahoma_7_white.drawString(g, health, xbegin + 10, y + LineHeight, mFont.LEFT, mGraphics.isTrue);
        showPet?.paintShowPet(g, GameCanvas.hw + FigureShift + 35, ybegin - wsize / 2 + 95, wsize, 0, 0, 0);
        who.figure.paintShowPlayer(g, GameCanvas.hw + FigureShift, ybegin + 90, MainObject.DIR_DOWN);
        for (var cell = 0; cell < Cells; cell++)
        {
            paintCell(g, cell, xEquip + cell % Columns * wsize, yEquip + cell / Columns * wsize);
        }

        cmdPage.paint(g, cmdPage.xCmd, cmdPage.yCmd);
        hint.paint(g);
        if (canBuy && !Layers.isCovered)
        {
            cmdBuyFastionItem.paint(g, 0, 0);
        }

        base.paint(g);
    }

    private void paintCell(mGraphics g, int cell, int x, int y)
    {
        if (itemAt(cell) is { } item)
        {
            item.paintItem(g, x + wsize / 2, y + wsize / 2, wsize, 0, 0);
        }
        else if (indexTab == 0)
        {
            g.drawRegion(MainTabNew.imgTab[6], 0, cell * 20, 20, 20, 0, x + wsize / 2, y + wsize / 2, Centred, mGraphics.isTrue);
        }

        g.setColor(MainTabNew.color[4]);
        g.drawRect(x, y, wsize, wsize, mGraphics.isTrue);
        // Drawn after the plain frame, which it covers, with a second frame inside it.
        if (cell == idSelect)
        {
            g.setColor(MainTabNew.color[3]);
            g.drawRect(x, y, wsize, wsize, mGraphics.isTrue);
            g.setColor(MainTabNew.color[2]);
            g.drawRect(x + 1, y + 1, wsize - 2, wsize - 2, mGraphics.isTrue);
        }
    }

    /// <summary>
    /// Cell 3 is slot 3 on the first page and slot 15 on the second; null stands for an empty slot.
    /// </summary>
    private Item? itemAt(int cell) => vecEquipShow.get(cell + indexTab);

    private iCommand pageButton(string caption)
    {
        var button = new iCommand(caption, turnPage);
        var face = PaintInfoGameScreen.fraButton2;
        // The position is the button's middle, so half its width is added to leave 4 free on the
        // left. Without the picture the standard width is used.
        button.setPos(xbegin + (face?.frameWidth ?? iCommand.wButtonCmd) / 2 + 4, yEquip - iCommand.hButtonCmd / 2, face, caption);
        return button;
    }

    private void turnPage()
    {
        // Swaps 0 and 12. The selection is cleared, as the same cell would now mean another slot.
        indexTab = Cells - indexTab;
        idSelect = -1;
    }

    private void buy()
    {
        // Looks at the selection when it runs, from the button or the menu, and sends nothing if
        // there is none.
        if (itemSelect is { } item)
        {
            GlobalService.gI().do_Buy_Sell_Item(BuyWorn, null, "", showObject!.ID, item.Id, 0);
        }
    }

    private void doMenu()
    {
        // Kept for the commands below, which run later, when showObject may already be another
        // player.
        var who = showObject!;
        var rows = new mVector<iCommand>("Info_Other_Player menu");
        if (canBuy)
        {
            rows.addElement(new iCommand($"{T.buy} {itemSelect!.itemName}", buy));
        }

        rows.addElement(PeopleCommands.talk(who));
        rows.addElement(new iCommand(T.addFriend, () => GlobalService.gI().Friend(Befriend, who.name)));
        // An invitation is offered without a party or while it has fewer than five members.
        if (Player.party == null || Player.party.vecPartys.size() < PartySize)
        {
            rows.addElement(new iCommand(T.moiParty, () => GlobalService.gI().Party(InviteToParty, who.name)));
        }

        rows.addElement(new iCommand(T.buySell, () => GlobalService.gI().Buy_Sell(Invite, who.name, 0, 0, 0)));
        // A challenge can't be offered from a window that is itself a challenge, nor on the
        // challenge map.
        if (type == VIEW && LoadMap.typeMap != LoadMap.MAP_THACH_DAU)
        {
            rows.addElement(new iCommand(T.thachdau, () => GlobalService.gI().Thach_Dau(Invite, who.name)));
        }

        GameCanvas.menu2.startAt(rows, 2, T.giaotiep, false, null);
    }
}
