/*
 * Runs the trade window: the two offers on the left, the player's bag on the right, and chat.
 * TradeTable holds the offers and locks, TradeBag the bag's selection. What the player does is
 * sent through GlobalService.Buy_Sell with an action code; setmItemOther, setLock and
 * waitForPartner bring the window up to date from outside. setinfoBuySell must come before the
 * window is shown, as it sets the buttons and places the chat button. The steps are offering,
 * locking, then agreeing once both have locked.
 */
namespace Vardeen.Features.Trade;

/// <summary>A trade with another player: both offer things, lock what they offer, and then agree.</summary>
public sealed class Buy_Sell_Screen : MainScreen
{
    public const int Own = 0, Partner = 1;

    /// <summary>
    /// Action codes, the first argument of Buy_Sell. Add and TakeBack also come in through
    /// setmItemOther.
    /// </summary>
    private const sbyte Add = 2, TakeBack = 3, Lock = 4, Agree = 5, CallOff = 6, Say = 9;
    /// <summary>
    /// Must equal Own: paintName compares typeActionBuySell with the side to decide whose line gets
    /// the mark.
    /// </summary>
    private const int Waiting = 0;
    private const int TitleWidth = 64, TitleHeight = 14, ButtonGap = 80, ChatButton = 25, UsualHint = 150, NameGap = 4;
    private const int Line = 0xBBAA99, Locked = 0xD63C2D, White = 0xFFFFFF;
    private const string Agreed = "- Ok -";

    public string nameBuy = "";

    /// <summary>-1 while nobody has agreed, 0 when this side has, 1 when the partner has.</summary>
    public int typeActionBuySell = -1;

    // By side: the player's own, then the partner's.
    public readonly int[] moneyBuySell = new int[2];
    /// <summary>
    /// A letter box by side: update turns a line into a bubble and empties the place, so a second
    /// line set before that replaces the first.
    /// </summary>
    public readonly string?[] strchat = new string?[2];
    private readonly PopupChat?[] mchat = new PopupChat?[2];
    /// <summary>
    /// The last amount drawn with its text, so that paint builds a new string just when the amount
    /// changes.
    /// </summary>
    private readonly (int money, string text)[] moneyTexts = [(0, ""), (0, "")];
    private readonly TradeTable table = new();
    private readonly ItemHint hint = new();
    private readonly InputDialog inputChat = new();
    private readonly iCommand cmdGiaodich, cmdLock, cmdchat;

    private readonly bool isSmall;
    private readonly int xDia, yDia, wDia, hDia;
    private readonly TradeBag bag;

    /// <summary>The partner's offer is looked at, not the bag; and which slot of it.</summary>
    private bool isINVEN_BUY;
    private int idSelectBuy;

    public Buy_Sell_Screen()
    {
        wDia = 8 * cell;
        hDia = 9 * cell + GameCanvas.hCommand / 2 + 2;
        yDia = GameCanvas.hh - GameCanvas.hCommand / 2 - hDia / 2 + 2;
        // A window that would begin above the screen takes the small layout, without title and
        // shorter. With cells and hCommand of 24 and GameCanvas.hh at 120, the height is 230 and
        // yDia -5; the small layout gives 198 and 11.
        isSmall = yDia < 0;
        if (isSmall)
        {
            hDia = 8 * cell + 6;
            yDia = GameCanvas.hh - hDia / 2 - 10;
        }

        xDia = GameCanvas.hw - wDia / 2;
        // Made after the window's place and isSmall are settled, because x0 and y0 are worked out
        // from them.
        bag = new TradeBag(x0 + 3 * cell, y0 + cell);
        cmdGiaodich = new iCommand(T.buySell, askToAgree);
        cmdLock = new iCommand(T.khoa, lockOffer);
        cmdchat = new iCommand(T.chat, openChat);
    }

    /// <summary>Who has locked: -1 nobody, 0 the partner, 1 this side, 2 both.</summary>
    public sbyte typeLock => table.locks;

    private static int cell => MainTabNew.wOneItem;

    // Corner of the grid, whose first row holds the player's name.
    private int x0 => xDia + cell;

    /// <summary>
    /// The small layout has no title, so its grid starts at the window's very top.
    /// </summary>
    private int y0 => yDia + (isSmall ? 0 : GameCanvas.hCommand);

    private int underChat => cmdchat.yCmd + ChatButton / 2 + 3;

    /// <summary>
    /// One row for the name and three for the player's offer come first; the partner's offer
    /// follows directly.
    /// </summary>
    private int yPartner => y0 + 4 * cell;

    /// <summary>
    /// Null for an empty slot; the hint is given that as well.
    /// </summary>
    private Item? selected => isINVEN_BUY ? table.at(Partner, idSelectBuy) : bag.selected;

    /// <summary>
    /// Potions and materials pass whatever canTrade says; the rest need it to be 1.
    /// </summary>
    public static bool isTradeable(Item item) => item.canTrade == 1 || item.ItemCatagory is MainObject.CAT_POTION or MainObject.CAT_MATERIAL;

    /// <summary>Prepares the trade with a partner; the character stands still for it.</summary>
    public void setinfoBuySell(string name)
    {
        nameBuy = name;
        GameScreen.player?.resetVx_vy();
        left = new iCommand(T.menu, doMenu);
        right = new iCommand(T.cancel, keyBack);
        // Placed after both are set, since the positions depend on which of the three commands
        // exist.
        setPosCmd();
        // The chat button goes without a picture when the sheet is not there.
        var face = PaintInfoGameScreen.imgOther[1] is { } sheet ? new FrameImage(sheet, ChatButton, ChatButton) : null;
        var (x, y) = isSmall ? (xDia + 15, yDia + GameCanvas.hCommand / 2 + 1) : (xDia + wDia - ChatButton, yDia + 20);
        cmdchat.setPos(x, y, face, "");
    }

    /// <summary>Shows the trade over the world, or whatever lies under a screen that was itself opened over another.</summary>
    public override void Show(MainScreen? screen)
    {
        if (GameCanvas.buy_sell != this)
        {
            // It ended while another screen lay over it.
            TabScreenNew.showAgain(lastScreen);
            return;
        }

        // Steps down one level: opened from a screen that lies over another, the trade takes the
        // lower one as its background, unless the first is the game screen itself.
        base.Show(screen is { lastScreen: { } under } && !screen.isGameScr() ? under : screen);
    }

    /// <summary>Whether the player offers an item of the bag.</summary>
    public bool offers(Item item) => table.find(Own, item) >= 0;

    /// <summary>The server puts an item into a side's offer, or takes it out.</summary>
    public void setmItemOther(MainItem item, sbyte type, int side)
    {
        // The player's own item is already in the table from setItemBuySell, so the server's word
        // on it must not add it twice. The partner's items aren't checked for that.
        if (type == Add && (side == Partner || table.find(Own, item) < 0))
        {
            table.add(side, item);
        }
        else if (type == TakeBack)
        {
            table.remove(side, item);
        }
    }

    /// <summary>The server tells who has locked. Only its word for both opens the way to the deal.</summary>
    public void setLock(sbyte locks)
    {
        table.setLocks(locks);
        // When just the partner has locked, the menu stays, as this side still has to lock. With
        // its own lock alone there is nothing to confirm, so the left command goes.
        if (locks is TradeTable.OwnLocked or TradeTable.BothLocked)
        {
            left = locks == TradeTable.BothLocked ? cmdGiaodich : null;
            setPosCmd();
        }
    }

    /// <summary>This side has agreed; all that is left to do is to call it off.</summary>
    public void waitForPartner()
    {
        // Makes paintName show the mark of agreement on the player's own line.
        typeActionBuySell = Waiting;
        left = right = null;
        center = new iCommand(T.cancel, keyBack);
        setPosCmd();
    }

    // The server ends the trade for both.
    public override void keyBack() => GlobalService.gI().Buy_Sell(CallOff, "", 0, 0, 0);

    public override void showDeath()
    {
        // Asks to call the trade off before the death is shown.
        keyBack();
        base.showDeath();
    }

    public override void update()
    {
        // The screen beneath goes on living while the trade covers it.
        lastScreen?.update();
        bag.update();
        for (var side = 0; side < mchat.Length; side++)
        {
            ChatBuySell(side);
        }

        // Where there is room the description stands beside the window, so that it covers no offer.
        var isWide = x0 > UsualHint;
        if (isINVEN_BUY)
        {
            // The hint starts level with the selected slot's row. In a narrow place it opens just
            // right of the offers, over the bag.
            var y = yPartner + idSelectBuy / 3 * cell;
            hint.update(selected, isWide ? x0 - 3 : xDia + 4 * cell + 3, isWide ? ItemHint.LeftOf : ItemHint.RightOf, y, isBelow: false, underChat);
        }
        else
        {
            // The other way round for the bag: beside the grid's right edge if there is room,
            // otherwise over the offers.
            hint.update(selected, xDia + (isWide ? 7 * cell + 3 : 4 * cell - 3), isWide ? ItemHint.RightOf : ItemHint.LeftOf, bag.ySelected, isBelow: false, underChat);
        }
    }

    public override void updatekey()
    {
        var (dx, dy) = (ListKeys.left() ? -1 : ListKeys.right() ? 1 : 0, ListKeys.up() ? -1 : ListKeys.down() ? 1 : 0);
        // Up and down scroll the hint's text first; the selection moves when scrollBy reports that
        // it did not scroll.
        if (dy != 0 && hint.scrollBy(dy))
        {
            return;
        }

        if (dx != 0 || dy != 0)
        {
            move(dx, dy);
        }
        else if (ListKeys.confirm())
        {
            confirm();
        }

        base.updatekey();
    }

    public override void updatePointer()
    {
        // The hint is painted over the grid, so it gets the tap first; a tap it takes goes no
        // further.
        if (hint.updatePointer())
        {
            return;
        }

        // After the player's lock the bag is neither drawn nor tapped.
        if (!table.isOwnLocked && bag.takeTap(out var again))
        {
            isINVEN_BUY = false;
            if (again != null)
            {
                setItemBuySell(again);
            }
        }
        else if (GameCanvas.takeTap(x0, yPartner, 3 * cell - 1, 3 * cell - 1))
        {
            isINVEN_BUY = true;
            // With cells of 24, a tap 50 right and 30 down gives 2 + 1 * 3 = slot 5. The area ends
            // a pixel short of three cells, so its last pixel still falls in column 2 or row 2.
            idSelectBuy = (GameCanvas.px - x0) / cell + (GameCanvas.py - yPartner) / cell * 3;
        }

        // The same condition as in paint, so that a hidden chat button takes no taps.
        if (table.locks != TradeTable.BothLocked)
        {
            cmdchat.updatePointer();
        }

        base.updatePointer();
    }

    public override void paint(mGraphics g)
    {
        lastScreen?.paint(g);
        // A screen opened over the trade may paint it as its background; then just what lies under
        // the trade is drawn, not the window.
        if (GameCanvas.currentScreen != this)
        {
            return;
        }

        GameCanvas.resetTrans(g);
        paintDialogNew(g, xDia, yDia, wDia, hDia, 0);
        if (!isSmall)
        {
            paintRectNice(g, GameCanvas.hw - TitleWidth / 2, yDia + 8, TitleWidth, TitleHeight, 2);
            mFont.tahoma_7b_white.drawString(g, T.buySell, GameCanvas.hw, yDia + 9, mFont.CENTER, mGraphics.isFalse);
        }

        paintBuySell(g);
        if (table.locks != TradeTable.BothLocked)
        {
            cmdchat.paint(g, cmdchat.xCmd, cmdchat.yCmd);
        }

        // Later means on top: the hint covers the window, the bubbles cover the hint, and the base
        // class paints last.
        hint.paint(g);
        foreach (var bubble in mchat)
        {
            bubble?.paint(g);
        }

        base.paint(g);
    }

    private void paintBuySell(mGraphics g)
    {
        paintRectNice(g, x0 + 3 * cell, y0 + cell, 3 * cell, 6 * cell, 2);
        paintRectNice(g, x0, y0 + cell, 3 * cell, 6 * cell, 1);
        paintName(g, Own, GameScreen.player?.name ?? "", y0 + cell / 4);
        paintName(g, Partner, nameBuy, y0 + 7 * cell + cell / 4 - (GameCanvas.isSmallScreen ? 2 : 0));
        g.setColor(Line);
        // The right three columns are the bag's, so their lines go with it once the player has
        // locked.
        var columns = table.isOwnLocked ? 3 : 6;
        for (var i = 0; i <= 6; i++)
        {
            g.fillRect(x0, y0 + cell + i * cell, columns * cell, 1, mGraphics.isTrue);
            if (i <= columns)
            {
                // The buttons that turn the pages of the bag stand in one cell.
                g.fillRect(x0 + i * cell, y0 + cell, 1, (i is 4 or 5 ? 5 : 6) * cell, mGraphics.isTrue);
            }
        }

        // One pass serves both offers, as they have the same slots and differ in their top and
        // lock.
        for (var slot = 0; slot < TradeTable.Slots; slot++)
        {
            paintSlot(g, Own, slot, y0 + cell, table.isOwnLocked);
            paintSlot(g, Partner, slot, yPartner, table.isPartnerLocked);
        }

        // Drawn after the slots, so the dividers lie over the red frames of a locked offer.
        fill(x0 + 1, yPartner, 3 * cell, 1, 0, g);
        fill(x0 + 3 * cell, y0 + cell + 1, 1, 6 * cell - 1, 0, g);
        if (!table.isOwnLocked)
        {
            bag.paint(g, table);
            bag.paintPages(g);
        }

        // One selection is shown at a time, either in the partner's offer or in the bag.
        if (isINVEN_BUY)
        {
            TradeBag.frame(g, White, x0 + idSelectBuy % 3 * cell, yPartner + idSelectBuy / 3 * cell, 1);
        }
        else
        {
            bag.paintSelection(g);
        }
    }

    private void paintName(mGraphics g, int side, string name, int y)
    {
        // Name, mark and money share one line, and the name is cut to what is left. With cells of
        // 24 and a mark 30 wide, it must end at x0 + 72 - 15 - 4 = x0 + 53.
        var (font, left, right) = (mFont.tahoma_7b_black, x0 + (isSmall ? 5 : 0), x0 + 6 * cell);
        if (typeActionBuySell == side)
        {
            right = x0 + 3 * cell - font.getWidth(Agreed) / 2 - NameGap;
            mFont.tahoma_7b_red.drawString(g, Agreed, x0 + 3 * cell, y, mFont.CENTER, mGraphics.isTrue);
        }

        if (moneyBuySell[side] > 0)
        {
            if (moneyTexts[side].money != moneyBuySell[side])
            {
                moneyTexts[side] = (moneyBuySell[side], moneyBuySell[side] + " Coin");
            }

            mFont.tahoma_7_black.drawString(g, moneyTexts[side].text, x0 + 6 * cell, y, mFont.RIGHT, mGraphics.isTrue);
            // The smaller limit wins, so the name clears both the mark and the money.
            right = Math.Min(right, x0 + 6 * cell - mFont.tahoma_7_black.getWidth(moneyTexts[side].text) - NameGap);
        }

        font.drawString(g, font.fit(name, right - left), left, y, mFont.LEFT, mGraphics.isTrue);
    }

    private void paintSlot(mGraphics g, int side, int slot, int top, bool isLocked)
    {
        // Three slots to a row: slot 5 stands in column 2 of row 1, counting from 0.
        int x = x0 + slot % 3 * cell, y = top + slot / 3 * cell;
        if (table.at(side, slot) is { } item)
        {
            // Called while painting, so a missing text is looked for again the next time the slot
            // is drawn.
            describeMaterial(item);
            item.paintItem(g, x + cell / 2, y + cell / 2, cell, 0, 2);
        }

        if (isLocked)
        {
            TradeBag.frame(g, Locked, x, y, 1);
        }
    }

    /// <summary>A material that the game hasn't met yet gets its name and text as soon as they have come.</summary>
    private static void describeMaterial(MainItem item)
    {
        // An item that has its text is done, which ends the repeated lookups.
        if (item.ItemCatagory != MainObject.CAT_MATERIAL || !string.IsNullOrEmpty(item.content))
        {
            return;
        }

        if (Item.getMaterial(item.Id) is not { } template)
        {
            // Reached on every paint for as long as getMaterial finds no template for the id.
            Item.put_Material(item.Id);
        }
        else if (template is { itemName: { } name, content: { Length: > 0 } text })
        {
            (item.itemName, item.content) = (name, text);
            item.mMoreContent(text);
        }
    }

    private void move(int dx, int dy)
    {
        // The two sides form one field: left from the bag's first column leads to the partner's
        // offer, and right from that offer's last column leads back.
        if (!isINVEN_BUY && !table.isOwnLocked)
        {
            if (dx < 0 && bag.isFirstColumn)
            {
                isINVEN_BUY = true;
            }
            else
            {
                // Down is a whole row of the bag, so it counts as Columns steps.
                bag.moveBy(dx + dy * TradeBag.Columns);
            }
        }
        else if (isINVEN_BUY && dx > 0 && idSelectBuy % 3 == 2 && !table.isOwnLocked)
        {
            isINVEN_BUY = false;
        }
        else
        {
            isINVEN_BUY = true;
            // The offer is walked as one run of slots: left from slot 3 gives 2, the end of the
            // row above, and up from slot 1 gives -2, held at 0.
            idSelectBuy = Math.Clamp(idSelectBuy + dx + 3 * dy, 0, TradeTable.Slots - 1);
        }
    }

    // Once both have locked, only the deal is left to confirm.
    private void confirm()
    {
        if (table.isOwnLocked)
        {
            // Does nothing between the two locks, when left is null; after setLock reports both,
            // it opens the question whether to agree.
            left?.perform();
        }
        else if (!isINVEN_BUY && bag.selected is { } item)
        {
            setItemBuySell(item);
        }
    }

    /// <summary>Offers an item of the bag, or takes it back.</summary>
    private void setItemBuySell(Item item)
    {
        // The same action offers and takes back: removal is tried first, and adding follows if the
        // item wasn't in the offer. A request goes out just when the table has changed, so an add
        // that the table refuses is not sent.
        if (!isTradeable(item))
        {
            GameCanvas.start_Ok_Dialog(T.khongthetraodoi);
        }
        else if (table.remove(Own, item))
        {
            GlobalService.gI().Buy_Sell(TakeBack, "", item.ItemCatagory, item.Id, 0);
        }
        else if (item is MainItem thing && table.add(Own, thing))
        {
            GlobalService.gI().Buy_Sell(Add, "", item.ItemCatagory, item.Id, 0);
        }
    }

    private void doMenu()
    {
        var rows = new mVector<iCommand>("Buy_Sell_Screen menu");
        rows.addElement(cmdLock);
        GameCanvas.menu2.startAt(rows, 2, T.select, false, null);
    }

    private void lockOffer()
    {
        // Keeps a second lock request from going out.
        if (!table.isOwnLocked)
        {
            // The lock takes effect here without waiting for the server. The bag vanishes with it,
            // so the selection moves to the partner's offer, and left stays empty until setLock
            // brings the next command.
            table.lockOwn();
            left = null;
            isINVEN_BUY = true;
            setPosCmd();
            GlobalService.gI().Buy_Sell(Lock, "", 0, 0, 0);
        }
    }

    /// <summary>
    /// Agreeing is asked once more in a dialog. It sends the request and closes the dialog; the
    /// mark on the player's line comes with waitForPartner.
    /// </summary>
    private static void askToAgree() => GameCanvas.start_Left_Dialog(T.banmuongiaodich, new iCommand(T.buySell, static () =>
    {
        GlobalService.gI().Buy_Sell(Agree, "", 0, 0, 0);
        GameCanvas.end_Dialog();
    }));

    private void openChat()
    {
        inputChat.setinfo(T.trochuyenvoi + nameBuy, new iCommand(T.chat, say), false, T.buySell);
        GameCanvas.currentDialog = inputChat;
    }

    // The dialog stays open for the next line.
    private void say()
    {
        var text = inputChat.tfInput.text;
        // Blank text is neither sent nor cleared.
        if (!string.IsNullOrWhiteSpace(text))
        {
            GlobalService.gI().Buy_Sell(Say, text, 0, 0, 0);
            // The player's own line goes into the letter box here, so its bubble doesn't depend on
            // an answer.
            strchat[Own] = text;
            inputChat.tfInput.setText("");
        }
    }

    /// <summary>Turns a side's new line into its bubble, and drops one that has been read.</summary>
    private void ChatBuySell(int side)
    {
        if (strchat[side] is { Length: > 0 } line)
        {
            // A bubble still on show is used again for the new line.
            var bubble = mchat[side] ??= new PopupChat();
            bubble.setChat(line, true);
            bubble.indexpaint = side == Own ? 1 : 0;
            // Placed after setChat, because the player's bubble sits lower by one text height for
            // each of its lines. The partner's has a fixed height, at the row of the partner's
            // name.
            bubble.updatePos(xDia + 2 * cell, y0 + (side == Own ? cell + bubble.strChat!.Length * GameCanvas.hText : 7 * cell));
            // Emptied so that the next update lets the bubble run out instead of starting it anew.
            strchat[side] = null;
        }
        else if (mchat[side]?.setOff() == true)
        {
            mchat[side] = null;
        }
    }

    /// <summary>
    /// Must follow every change of left, center or right. Two commands stand at equal distance from
    /// the middle, three are spread wider to make room for the center one, and right alone moves to
    /// the middle.
    /// </summary>
    private void setPosCmd()
    {
        var isFull = left != null && center != null && right != null;
        // A small window 192 wide puts two buttons 48 from the middle and three 66.
        var gap = isSmall ? (isFull ? 66 : wDia / 4) : isFull ? ButtonGap : 50;
        var y = yDia + hDia + (isSmall ? 10 : 0);
        var face = isSmall ? PaintInfoGameScreen.fraButton2 : null;
        left?.setPos(GameCanvas.hw - gap, y, face, left.caption);
        center?.setPos(GameCanvas.hw, y, face, center.caption);
        right?.setPos(left == null && center == null ? GameCanvas.hw : GameCanvas.hw + gap, y, face, right.caption);
    }
}
