/*
 * Shows the player's equipment as two pages of 12 places, with the figure, points, resistances and
 * attributes above them. Choosing a cell and confirming opens a CandidateStrip of fitting things
 * from the bag; while it is open it takes the taps, and the side keys move through it. update
 * advances the wait, has the popup filled for the item in question and asks the server for the
 * numbers of a change, which preview then puts into the strip. choose and closeStrip are the
 * common way back: they clear strip, popup and buttons together, so these stay in step.
 */
namespace Vardeen.Tabs.Equipment;

/// <summary>What the player wears, and what else in the bag would fit. The numbers show what a change would bring.</summary>
public class TabMySeftNew : MainTabNew
{
    /// <summary>Cells of a page.</summary>
    public const int maxSize = 12;

    /// <summary>
    /// Weapon and None are marks, not kinds: Weapon stands in the table of places until the
    /// player's class decides, None means that nothing can be looked for. PetKind is a kind of item
    /// and Defence an attribute's id, so their equal values are unrelated.
    /// </summary>
    private const int Weapon = -1, None = -2, PetKind = 14, Defence = 14, Strength = 40, LastDamage = 6;
    private const int WithIcon = 5, Columns = 3, LineHeight = 13;
    private const int StepsToAsk = 8;

    private readonly int numW, w5, h12, xStart, yStart;
    private readonly AttributeLines attributes, tried;
    private readonly ListNew numbers;
    private readonly mVector<iCommand> vecListCmd = new("TabMySeftNew buttons");
    private readonly iCommand cmdNexTab, cmdReturn, cmdPetFeed;
    private AmountText pkText, healthText, arenaText;

    /// <summary>The chosen cell of the page, -1 for none, and the first place of the page.</summary>
    public int idSelect = -1, indexTab;

    /// <summary>What would fit the chosen place, while it is being looked through.</summary>
    internal CandidateStrip? strip { get; private set; }

    /// <summary>
    /// Updates since the candidate was chosen, counted while its numbers are missing.
    /// </summary>
    private int stepsWaited;

    /// <summary>What the popup tells about.</summary>
    private Item? told;

    public TabMySeftNew(string name)
    {
        // The width is read through a lambda, because numbers does not exist until further down in
        // this constructor.
        attributes = new AttributeLines(static () => GameScreen.player.mInfoChar, isShown, () => numbers!.maxW);
        tried = new AttributeLines(() => strip?.mItemInfo ?? [], isShown, () => numbers!.maxW);
        typeTab = EQUIP;
        nameTab = name;
        // At most 6 to a row, so that the 12 places then take two rows. Cells of 26 and a wblack
        // of 182 would allow 7.
        numW = Math.Min(wblack / wOneItem, 6);
        w5 = wblack / 5;
        h12 = hblack / 12;
        xStart = xBegin + wblack / 2 - numW * wOneItem / 2 + numW / 2;
        yStart = yBegin + 10 * h12 - wOneItem;
        var x = xBegin + 2 * w5 + 4;
        // Fills the space right of the figure, down to the line over the resistances; yResistances
        // needs h12, which is set above.
        numbers = new ListNew(x, yBegin + 4, xBegin + wblack - x, yResistances - yBegin - 5, GameCanvas.hText, 0, 0);
        cmdNexTab = new iCommand(T.trangbi2, () => turnTo(maxSize));
        cmdReturn = new iCommand(T.trangbi1, () => turnTo(0));
        cmdPetFeed = new iCommand(T.choan, feed);
        // Stays last, since it lays out the buttons made just before.
        init();
    }

    private int yResistances => yBegin + 6 * h12 - h12 / 2;

    /// <summary>
    /// idSelect counts within the page: cell 3 of the second page is place 15.
    /// </summary>
    private Item? worn => idSelect < 0 ? null : Item.VecEquipPlayer.get(idSelect + indexTab);

    public override void init() => choose(-1);

    public override void backTab()
    {
        Focus = TAB;
        choose(-1);
        base.backTab();
    }

    public override bool closeTop()
    {
        var isOpen = strip != null;
        closeStrip();
        return isOpen;
    }

    public override void update()
    {
        numbers.cmxLim = Math.Max(0, (strip == null ? attributes : tried).count * GameCanvas.hText - numbers.maxH);
        numbers.moveCamera();
        strip?.update();
        if (Focus != INFO)
        {
            timePaintInfo = 0;
        }
        else if (idSelect >= 0)
        {
            // One above timeRequest is where paint starts to show the popup, so counting stops
            // there: with 5, it appears at the sixth step.
            timePaintInfo = Math.Min(timePaintInfo + 1, timeRequest + 1);
            setPaintInfo();
            askForPreview();
        }

        base.update();
    }

    public override void setPaintInfo()
    {
        var item = strip?.chosen ?? worn;
        // An item for which setNameNull() is true is not remembered in told, so the next update
        // tries again.
        if (item == told || item?.setNameNull() == true)
        {
            return;
        }

        told = item;
        popup.clear();
        // The buttons come first, as the popup in the side panel leaves room for them.
        layOutButtons();
        if (item == null)
        {
            return;
        }

        popup.fill(item, true);
        if (longwidth > 0)
        {
            popup.placeBeside(vecListCmd.size() > 0 ? iCommand.hButtonCmd : 0);
        }
        else
        {
            popup.placeAt(xStart + idSelect % numW * wOneItem, yStart + idSelect / numW * wOneItem, false);
        }
    }

    public override void updatekey()
    {
        int by = ListKeys.up() ? -1 : ListKeys.down() ? 1 : 0, aside = ListKeys.left() ? -1 : ListKeys.right() ? 1 : 0;
        // Up and down scroll the popup first; the cell changes by a whole row if that did nothing
        // and no strip is open.
        if (by != 0 && !popup.scrollBy(by) && strip == null)
        {
            moveTo(idSelect + by * numW);
        }

        if (aside != 0 && strip != null)
        {
            strip.chooseByKey(aside);
            chooseCandidate();
        }
        else if (aside < 0 && (idSelect < 0 || idSelect % numW == 0))
        {
            Focus = TAB;
            choose(-1);
        }
        else if (aside != 0)
        {
            moveTo(idSelect + aside);
        }

        if (ListKeys.confirm())
        {
            confirm();
        }

        base.updatekey();
    }

    public override void updatePointer()
    {
        if (strip != null)
        {
            updateStrip(strip);
            return;
        }

        for (var i = 0; i < vecListCmd.size(); i++)
        {
            vecListCmd.elementAt(i)!.updatePointer();
        }

        numbers.update_Pos_UP_DOWN();
        // The popup is asked first because it can lie over the cells.
        if (popup.updatePointer() || !GameCanvas.takeTap(xStart, yStart, numW * wOneItem, maxSize / numW * wOneItem))
        {
            return;
        }

        Focus = INFO;
        // The bounds keep a tap on the outer edge in the last column and cell. Second column,
        // second row of 6 gives 1 + 6 * 1 = 7.
        var column = Math.Min((GameCanvas.px - xStart) / wOneItem, numW - 1);
        var cell = Math.Min(column + numW * ((GameCanvas.py - yStart) / wOneItem), maxSize - 1);
        if (cell == idSelect)
        {
            confirm();
        }
        else
        {
            choose(cell);
        }
    }

    public override void paint(mGraphics g)
    {
        GameScreen.player.figure.paintShowPlayer(g, xBegin + w5, yBegin + 5 * h12 / 2 + 15, MainObject.DIR_DOWN);
        var middle = xBegin + 2 * w5;
        fill(xBegin + w5 / 4, yResistances, 2 * w5 - w5 / 2, 1, color[1], g);
        fill(middle + w5 / 4, yResistances, 3 * w5 - w5 / 2, 1, color[1], g);
        fill(middle, yBegin + h12 / 4, 1, 8 * h12 - h12 / 2, color[1], g);
        paintPoints(g);
        // The strip holds empty texts until the answer comes, so old resistances are not mistaken
        // for new ones.
        paintResistances(g, strip?.meffskill ?? GameScreen.player.mKhangChar);
        for (var i = 0; i < maxSize; i++)
        {
            paintCell(g, i, xStart + i % numW * wOneItem, yStart + i / numW * wOneItem);
        }

        paintNumbers(g);
        if (Focus == INFO && told != null && timePaintInfo > timeRequest && !GameCanvas.menu2.isShowMenu && GameCanvas.currentDialog == null)
        {
            popup.paintPopupContent(g, longwidth == 0 && strip != null);
        }

        strip?.paint(g);
        for (var i = 0; i < vecListCmd.size(); i++)
        {
            var command = vecListCmd.elementAt(i)!;
            command.paint(g, command.xCmd, command.yCmd);
        }
    }

    private static bool isShown(MainInfoItem info) => info.id is <= LastDamage or Defence or Strength && info.value != 0;

    private void choose(int cell)
    {
        idSelect = cell;
        timePaintInfo = 0;
        closeStrip();
    }

    /// <summary>
    /// A step off the page is ignored: right from cell 11 stays at 11, while right from -1 reaches
    /// 0.
    /// </summary>
    private void moveTo(int cell)
    {
        if (cell is >= 0 and < maxSize)
        {
            choose(cell);
        }
    }

    private void closeStrip()
    {
        strip = null;
        // Forgetting told makes setPaintInfo write the popup anew, even for the same item.
        told = null;
        popup.clear();
        layOutButtons();
    }

    private void turnTo(int first)
    {
        indexTab = first;
        choose(-1);
    }

    private void layOutButtons()
    {
        // With a strip open the list stays empty: the page must not turn under it.
        vecListCmd.removeAllElements();
        if (strip != null)
        {
            return;
        }

        vecListCmd.addElement(indexTab == 0 ? cmdNexTab : cmdReturn);
        if (worn is PetItem)
        {
            vecListCmd.addElement(cmdPetFeed);
        }

        setPosCmd(vecListCmd);
    }

    /// <summary>Puts the candidate on, or looks for some for the chosen place. A pet tells of itself.</summary>
    private void confirm()
    {
        if (strip != null)
        {
            equip(strip.chosen);
        }
        else if (worn is PetItem pet)
        {
            GameCanvas.start_Pet_Info(pet, MsgDialog.EQUIP);
        }
        else if (idSelect >= 0 && kindOfPlace() is not (None or PetKind) and var kind)
        {
            openStrip(kind);
        }
    }

    private int kindOfPlace()
    {
        var place = idSelect + indexTab;
        if (place == MainTemplateItem.I_PET)
        {
            // The table names a painter's brush there. Pets come from their keeper.
            return PetKind;
        }

        // A worn thing tells its own kind; an empty place looks into the table, and a place past
        // its end has None.
        var kind = worn?.type_Only_Item ?? (place < MainTemplateItem.mItem_Equip_Tem.Length ? MainTemplateItem.mItem_Equip_Tem[place] : None);
        return kind == Weapon ? ClassDefinitions.WeaponItemType(GameScreen.player.clazz) : kind;
    }

    private void openStrip(int kind)
    {
        var fitting = new List<Item>();
        foreach (var item in Item.VecInvetoryPlayer)
        {
            if (item.ItemCatagory == MainObject.CAT_ITEM && item.type_Only_Item == kind && ClassDefinitions.CanUseItem(GameScreen.player.clazz, item.classcharItem))
            {
                fitting.Add(item);
            }
        }

        if (fitting.Count == 0)
        {
            GameCanvas.start_Ok_Dialog(T.khongcovatphanphuhop);
            return;
        }

        // Under the middle of the cell: cell 7 with 6 to a row and cells of 26 gives xStart + 26 +
        // 13 and yStart + 52 + 5.
        var (x, y) = (xStart + idSelect % numW * wOneItem + wOneItem / 2, yStart + (idSelect / numW + 1) * wOneItem + wOne5);
        strip = new CandidateStrip(fitting, x, y, numW, xBegin, xBegin + wblack);
        chooseCandidate();
    }

    private void chooseCandidate()
    {
        told = null;
        // The question waits anew as well, so moving quickly along the strip does not ask about
        // each item passed.
        timePaintInfo = stepsWaited = 0;
    }

    private void equip(Item item)
    {
        if (item.setNameNull())
        {
            return;
        }

        // The bag may have changed since the strip was opened.
        if (Item.findAgain(item, Item.VecInvetoryPlayer) is { } found)
        {
            GlobalService.gI().Use_Item(found.Id, idSelect);
        }

        closeStrip();
    }

    private void askForPreview()
    {
        // Asks at the eighth step whatever else is open, then repeats while there is no answer and
        // no question is open. The callback keeps the strip that asked, so a late answer cannot
        // reach a newer one.
        if (strip is { mItemInfo: null, chosen: var item } asker && (++stepsWaited == StepsToAsk || (stepsWaited > StepsToAsk && !ItemQuestions.areOpen)))
        {
            ItemQuestions.ask(idSelect, item, info => asker.preview(item, info));
        }
    }

    private void updateStrip(CandidateStrip strip)
    {
        if (popup.updatePointer())
        {
            return;
        }

        var tapped = strip.updatePointer();
        // A tap on the item already chosen puts it on; -1, for no tap on the strip, falls through
        // to the last case.
        if (tapped == strip.selectList)
        {
            equip(strip.chosen);
        }
        else if (tapped >= 0)
        {
            strip.choose(tapped);
            chooseCandidate();
        }
        else if (GameCanvas.takeTap())
        {
            closeStrip();
        }
    }

    private void feed()
    {
        if (worn is not PetItem pet)
        {
            return;
        }

        GameCanvas.start_Pet_Info(pet, MsgDialog.EQUIP);
        PetPanel.openFood();
    }

    private void paintPoints(mGraphics g)
    {
        var y = yResistances + 4;
        paintPoint(g, img_pkIcn, pkText.plain(GameScreen.player.pointPk), y);
        paintPoint(g, img_skIcn, healthText.plain(Player.PointSucKhoe), y + LineHeight);
        paintPoint(g, img_arenaIcn, arenaText.plain(Player.PointArena), y + 2 * LineHeight);
    }

    private void paintPoint(mGraphics g, mImage? icon, string text, int y)
    {
        g.drawImage(icon, xBegin + 4, y, 0, mGraphics.isTrue);
        mFont.tahoma_7_orange.drawString(g, text, xBegin + 16, y - 1, mFont.LEFT, mGraphics.isTrue);
    }

    private void paintResistances(mGraphics g, string[] values)
    {
        for (var i = 0; i < CandidateStrip.Resistances; i++)
        {
            // The columns are the last three fifths: number 4 stands in 4 % 3 + 2 = 3, second row.
            var (x, y) = (xBegin + w5 * (i % Columns + 2) + 4, yResistances + 3 + i / Columns * LineHeight);
            if (i < WithIcon)
            {
                g.drawRegion(imgTab[5], 0, 10 * i, 10, 10, 0, x, y + 1, 0, mGraphics.isTrue);
            }
            else
            {
                mFont.tahoma_7_orange.drawString(g, i == WithIcon ? "T" : "S", x + 2, y, mFont.LEFT, mGraphics.isTrue);
            }

            mFont.tahoma_7_white.drawString(g, values[i], x + 12, y, mFont.LEFT, mGraphics.isTrue);
        }
    }

    private void paintCell(mGraphics g, int cell, int x, int y)
    {
        var middle = wOneItem / 2;
        if (Item.VecEquipPlayer.get(cell + indexTab) is { } item)
        {
            item.paintItem(g, x + middle, y + middle, wOneItem, 1, 0);
        }
        else if (indexTab == 0)
        {
            // Empty places show their picture on the first page, cut from the sheet at 20 * cell;
            // on the second they stay blank.
            g.drawRegion(imgTab[6], 0, 20 * cell, 20, 20, 0, x + middle, y + middle, mGraphics.HCENTER | mGraphics.VCENTER, mGraphics.isTrue);
        }

        g.setColor(color[4]);
        g.drawRect(x, y, wOneItem, wOneItem, mGraphics.isTrue);
        if (cell == idSelect && Focus == INFO)
        {
            g.setColor(color[3]);
            g.drawRect(x, y, wOneItem, wOneItem, mGraphics.isTrue);
            g.setColor(color[2]);
            g.drawRect(x + 1, y + 1, wOneItem - 2, wOneItem - 2, mGraphics.isTrue);
        }
    }

    private void paintNumbers(mGraphics g)
    {
        if (strip is { mItemInfo: null })
        {
            mFont.tahoma_7_white.drawString(g, T.danglaydulieu, numbers.x, numbers.y, mFont.LEFT, mGraphics.isTrue);
            return;
        }

        g.setClip(numbers.x, numbers.y, numbers.maxW, numbers.maxH);
        // Shifts by the scroll; without the reset below, all that paint draws next would move too.
        g.translate(0, -numbers.cmx);
        (strip == null ? attributes : tried).paint(g, numbers.x, numbers.y);
        GameCanvas.resetTrans(g);
    }
}
