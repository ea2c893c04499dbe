/*
 * Shows the contents of an opened box as a centred row of cells that light up and fill at a steady
 * pace. Opening sizes the panel; each update then advances a step counter that lights a cell,
 * reveals an item, or both. The way out is added once the last item is out. Effects go into a list
 * shared with TabRebuildItem, which this panel clears, steps and paints.
 */
namespace Vardeen.Ui.Panels;

/// <summary>What was won from a box, revealed one by one.</summary>
public sealed class BoxPanel(MsgDialog dialog) : DialogPanel(dialog)
{
    private const int StepsPerItem = 5;
    private const int WideCell = 55, NarrowCell = 30;

    private MainItem[] items = [];
    private int cell;

    // Cells lit and items revealed so far.
    private int cellsLit, itemsShown;
    /// <summary>
    /// Counts updates since the panel was made. Opening resets neither this nor the two counts
    /// above.
    /// </summary>
    private int steps;
    private bool isFlashing;

    private int yCells => y + h - GameCanvas.hCommand - 45;

    public void open(string name, MainItem[] items, string? info, sbyte typeOpen)
    {
        TabRebuildItem.vecEffRe.removeAllElements();
        title = name;
        this.items = items;
        isFlashing = typeOpen == MsgDialog.OPEN_BOX;
        var width = Math.Min(GameCanvas.w - 30, 240);
        if (info != null)
        {
            // Must come before the height is worked out, which counts the wrapped lines.
            wrap(info, width - 20);
        }

        centre(width, hPlus + 60 + lines.Length * GameCanvas.hText);
        // At a width of 240 there are 210 pixels to span: four items need 165 and stay wide, five
        // need 220 and become narrow.
        cell = width - 30 < WideCell * (items.Length - 1) ? NarrowCell : WideCell;
    }

    public override void paint(mGraphics g)
    {
        paintForm(g);
        paintLines(g, GameCanvas.hCommand + 2, mGraphics.isFalse);
        // Cells, then items, then effects, so that each layer covers the one before.
        for (var i = 0; i < cellsLit; i++)
        {
            g.drawImage(AvMain.imgHotKey, xCell(i), yCells, mGraphics.HCENTER | mGraphics.VCENTER, mGraphics.isFalse);
        }

        for (var i = 0; i < itemsShown; i++)
        {
            var item = items[i];
            item.paintItem(g, xCell(i), yCells, 21, 1, 0);
            if (item.ItemCatagory == MainObject.CAT_ITEM)
            {
                MainTabNew.setTextColorName(item.colorNameItem).drawString(g, item.itemName, xCell(i), yCells + 14, mFont.CENTER, mGraphics.isFalse);
            }
        }

        foreach (var effect in TabRebuildItem.vecEffRe)
        {
            effect.paint(g);
        }
    }

    public override void update()
    {
        steps++;
        // True at steps 1, 6, 11 and so on. Step 1 only lights the first cell; step 6 lights the
        // second and reveals the first item. Three items are all out at step 16.
        if (itemsShown < items.Length && steps % StepsPerItem == 1)
        {
            if (cellsLit < items.Length)
            {
                TabRebuildItem.addEffectEnd_ReBuild_ss(EffectEnd.END_EFF_FINISH_REBUILD, xCell(cellsLit), yCells);
                cellsLit++;
            }

            if (steps > StepsPerItem)
            {
                revealItem();
            }
        }
        else if (items.Length == 0 && dialog.buttons == 0)
        {
            end();
        }

        Guard.stepAll(TabRebuildItem.vecEffRe, static effect =>
        {
            effect.update();
            return effect.isRemove;
        });
    }

    private int xCell(int index)
    {
        // Three wide cells have offsets -55, 0 and 55 from the middle. Four start at -27 - 55 =
        // -82 and go on to -27, 28 and 83.
        var first = (items.Length % 2 == 0 ? -cell / 2 : 0) - cell * ((items.Length - 1) / 2);
        return x + w / 2 + first + index * cell;
    }

    private void revealItem()
    {
        if (isFlashing)
        {
            // Uses the count before it is raised, which is the index of the item being revealed.
            TabRebuildItem.addEffectEnd_ReBuild_ss(EffectEnd.END_EFF_LV_UP_REBUILD, xCell(itemsShown), yCells);
        }

        mSound.playSound(mSound.SOUND_EFF_SHOW_BOX, mSound.volumeSound);
        itemsShown++;
        if (itemsShown == items.Length)
        {
            end();
        }
    }

    private void end()
    {
        dialog.addClose();
        dialog.setPosCmdNew(0);
    }
}
