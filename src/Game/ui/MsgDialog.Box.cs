/*
 * Shows the items won from a box in a row of cells and reveals them in turn. setShowOpenBox lays
 * the dialog out, updateBox then advances timeShow and lights cells or reveals items, and paintBox
 * draws only as many as cellsLit and itemsShown allow. The close command is added by endBox once
 * the last item is out. The light effects live in the static list of TabRebuildItem, which this
 * dialog clears, updates and paints itself.
 */
namespace Vardeen.Ui;

// What was won from a box, revealed one by one.
public sealed partial class MsgDialog
{
    public const sbyte OPEN_BOX = 0, BOX_QUEST = 1;

    private const int StepsPerItem = 5;
    private const int CellLights = 34, ItemFlash = 33;
    private const int Cell = 55, NarrowCell = 30;

    private MainItem[] itemsWon = [];
    private int wsizeBox;

    // Cells lit and items revealed so far.
    private int cellsLit, itemsShown;
    private int timeShow;
    private sbyte isFullEff;

    public void setShowOpenBox(string nameDia, MainItem[] items, string? info, sbyte isFullEff)
    {
        // The list is shared, so effects left there by others would otherwise be painted over this
        // dialog.
        TabRebuildItem.vecEffRe.removeAllElements();
        beginDia(SHOW_OPEN_BOX);
        nameShow = nameDia;
        itemsWon = items;
        this.isFullEff = isFullEff;
        wDia = Math.Min(GameCanvas.w - 30, 240);
        strinfo = info == null ? [] : mFont.tahoma_7_white.splitFontArray(info, wDia - 20);
        hDia = hPlus + 60 + strinfo.Length * GameCanvas.hText;
        xDia = GameCanvas.hw - wDia / 2;
        yDia = GameCanvas.hh - hDia / 2;
        // Narrow cells are taken when the span between the first and last centre doesn't fit. At
        // the full width of 240 there is room for 210: four items need 165 and keep 55, five need
        // 220 and get 30.
        wsizeBox = wDia - 30 < Cell * (items.Length - 1) ? NarrowCell : Cell;
    }

    private int yCells => yDia + hDia - GameCanvas.hCommand - 45;

    private int xCell(int index)
    {
        var count = itemsWon.Length;
        // Offset of the first cell from the middle. Three cells of 55 give -55, 0 and 55; four
        // give -82, -27, 28 and 83, as the half cell is rounded to 27.
        var first = (count % 2 == 0 ? -wsizeBox / 2 : 0) - wsizeBox * ((count - 1) / 2);
        return xDia + wDia / 2 + first + index * wsizeBox;
    }

    private void updateBox()
    {
        timeShow++;
        // Acts on counts 1, 6, 11 and so on. The first only lights a cell; after that each item
        // follows its cell by one beat, so three items appear at 6, 11 and 16.
        if (itemsShown < itemsWon.Length && timeShow % StepsPerItem == 1)
        {
            if (cellsLit < itemsWon.Length)
            {
                TabRebuildItem.addEffectEnd_ReBuild_ss(CellLights, xCell(cellsLit), yCells);
                cellsLit++;
            }

            if (timeShow > StepsPerItem)
            {
                revealItem();
            }
        }
        else if (itemsWon.Length == 0 && cmdList.size() == 0)
        {
            endBox();
        }

        var effects = TabRebuildItem.vecEffRe;
        // Runs backwards so that a removal doesn't shift an effect that is still to be updated.
        for (var i = effects.size() - 1; i >= 0; i--)
        {
            var effect = effects.elementAt(i)!;
            effect.update();
            if (effect.isRemove)
            {
                effects.removeElementAt(i);
            }
        }
    }

    private void revealItem()
    {
        if (isFullEff == OPEN_BOX)
        {
            TabRebuildItem.addEffectEnd_ReBuild_ss(ItemFlash, xCell(itemsShown), yCells);
        }

        mSound.playSound(mSound.SOUND_EFF_SHOW_BOX, mSound.volumeSound);
        itemsShown++;
        if (itemsShown == itemsWon.Length)
        {
            endBox();
        }
    }

    private void endBox()
    {
        cmdList.addElement(cmdClose);
        setPosCmdNew(0);
    }

    private void paintBox(mGraphics g)
    {
        paintFormList(g, xDia, yDia, wDia, hDia, nameShow);
        paintLines(g, GameCanvas.hCommand + 2, mGraphics.isFalse);
        for (var i = 0; i < cellsLit; i++)
        {
            g.drawImage(imgHotKey, xCell(i), yCells, mGraphics.HCENTER | mGraphics.VCENTER, mGraphics.isFalse);
        }

        for (var i = 0; i < itemsShown; i++)
        {
            var item = itemsWon[i];
            item.paintItem(g, xCell(i), yCells, 21, 1, 0);
            if (item.ItemCatagory == MainObject.CAT_ITEM)
            {
                MainTabNew.setTextColorName(item.colorNameItem).drawString(g, item.itemName, xCell(i), yCells + 14, mFont.CENTER, mGraphics.isFalse);
            }
        }

        var effects = TabRebuildItem.vecEffRe;
        for (var i = 0; i < effects.size(); i++)
        {
            effects.elementAt(i)!.paint(g);
        }
    }
}
