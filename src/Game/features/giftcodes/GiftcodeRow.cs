/*
 * Paints one gift code as a framed box with four lines of text above its reward cells. The texts
 * are cut to length once, when the row is made, while the colours are read from the entry at each
 * painting and so follow its processing flag.
 */
namespace Vardeen.Features.GiftCodes;

/// <summary>A gift code with what it gives and asks.</summary>
internal sealed class GiftcodeRow : PanelRow
{
    private const int Head = 78, Gap = 7;

    private static readonly CellLook look = new(30, 0, 62, 14, 48, (86, 99, 110), (86, 99, 110), 11);

    private readonly GiftcodeCatalogEntry entry;
    private readonly RewardCells cells;
    private readonly string title, code, description, condition;

    /// <summary>
    /// The cells are made first because the base constructor needs the row's height, which depends
    /// on them: cells 48 high give a row of 48 + 78 = 126.
    /// </summary>
    public GiftcodeRow(GiftcodeCatalogEntry entry, int panelWidth) : this(entry, new RewardCells(look, panelWidth, entry.gold, entry.gems, 0,
        RewardItem.from(entry.categories, entry.itemIds, entry.iconIds, entry.quantities, entry.itemNames)), panelWidth)
    {
    }

    private GiftcodeRow(GiftcodeCatalogEntry entry, RewardCells cells, int panelWidth) : base(cells.height + Head, Gap)
    {
        this.entry = entry;
        this.cells = cells;
        title = mFont.cut(entry.title, 35);
        // Upper case is only for show; the claim sends entry.code as it came.
        code = "MÃ: " + entry.code.ToUpperInvariant();
        description = mFont.cut(entry.description, 58);
        condition = mFont.tahoma_7_red.fit(entry.condition, panelWidth - 40);
    }

    public override bool isOpen => !entry.processing;

    public override void paint(mGraphics g, int x, int y, int width)
    {
        FeatureDialog.frame(g, x + 11, y, width - 23, height, entry.processing ? 0x211B15 : 0x30180B, entry.eligible ? 0xFFD35A : 0x89745E);
        // The second line runs 2 inside the frame on each side, hence a width smaller by 4: width
        // - 27 against width - 23.
        FeatureDialog.outline(g, x + 13, y + 2, width - 27, height - 4, 0x723814);
        mFont.tahoma_7b_yellow.drawString(g, title, x + 20, y + 8, mFont.LEFT, mGraphics.isTrue);
        mFont.tahoma_7b_white.drawString(g, code, x + 20, y + 24, mFont.LEFT, mGraphics.isTrue);
        mFont.tahoma_7_white.drawString(g, description, x + 20, y + 41, mFont.LEFT, mGraphics.isTrue);
        (entry.eligible ? mFont.tahoma_7_green : mFont.tahoma_7_red).drawString(g, condition, x + 20, y + 56, mFont.LEFT, mGraphics.isTrue);
        cells.paint(g, x, y);
    }
}
