/*
 * Lays out a reward as a grid of cells and paints it. The constructor fixes the columns from the
 * look and the panel's width, then collects the money and the items with their texts ready made. A
 * row reads height to size itself and calls paint with its own top left corner. Both rest on the
 * same columns and line height, so they must change together.
 */
using System.Globalization;

namespace Vardeen.Features.Rewards;

/// <summary>What one can have, in cells side by side: money first, then items. Built once for each row of a list.</summary>
public sealed class RewardCells
{
    private const int IconSize = 32, Purse = 14;
    private const int Centred = mGraphics.HCENTER | mGraphics.VCENTER;

    private readonly CellLook look;
    /// <summary>
    /// A cell without an item is money; paint picks its offsets and picture by that.
    /// </summary>
    private readonly List<Cell> cells = [];
    private readonly int columns, cellWidth;

    public RewardCells(CellLook look, int panelWidth, long gold, int gems, long coin, IEnumerable<RewardItem> items)
    {
        this.look = look;
        columns = look.columnsOf(panelWidth);
        cellWidth = look.widthOf(panelWidth);
        addMoney("Vàng", gold, 0);
        addMoney("Ngọc", gems, Purse);
        addMoney("Coin", coin, 0, isCoin: true);
        // The count comes from the reward, not from the item, whose own quantity RewardItem.from
        // caps at 32,000.
        cells.AddRange(items.Select(reward => new Cell(
            mFont.cut(reward.item.itemName ?? "", look.longestName), "x" + reward.quantity.ToString(CultureInfo.InvariantCulture), reward.item, 0, false)));
    }

    /// <summary>
    /// Rounds up to full lines: with 7 columns, 7 cells take one line and 8 take two. An empty
    /// reward still takes one.
    /// </summary>
    public int height => Math.Max(1, (cells.Count + columns - 1) / columns) * look.lineHeight;

    public void paint(mGraphics g, int x, int y)
    {
        for (var i = 0; i < cells.Count; i++)
        {
            var cell = cells[i];
            var middle = x + look.margin + cellWidth / 2 + i % columns * cellWidth;
            var top = y + i / columns * look.lineHeight;
            var (icon, name, count) = cell.item == null ? look.money : look.item;
            if (cell.item != null)
            {
                cell.item.paintItem_notnum(g, middle, top + icon, IconSize, 0, 0);
            }
            else
            {
                g.drawRegion(MainTabNew.imgTab[4], 0, cell.purse, Purse, Purse, 0, middle, top + icon, Centred, mGraphics.isTrue);
                if (cell.isCoin)
                {
                    PaintInfoGameScreen.fraEvent?.drawFrame(PaintInfoGameScreen.CoinFrame, middle, top + icon, 0, Centred, g);
                }
            }

            mFont.tahoma_7_white.drawString(g, cell.name, middle, top + name, mFont.CENTER, mGraphics.isTrue);
            mFont.tahoma_7b_yellow.drawString(g, cell.count, middle, top + count, mFont.CENTER, mGraphics.isTrue);
        }
    }

    private void addMoney(string name, long amount, int purse, bool isCoin = false)
    {
        // Amounts of zero or less get no cell, so the others close up without a gap.
        if (amount > 0)
        {
            cells.Add(new Cell(name, MainItem.getDotNumber(amount), null, purse, isCoin));
        }
    }

    private sealed record Cell(string name, string count, MainItem? item, int purse, bool isCoin);
}
