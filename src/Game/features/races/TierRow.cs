/*
 * Paints a band of places as a titled frame around its RewardCells, whose line count decides how
 * tall the row is.
 */
namespace Vardeen.Features.Races;

/// <summary>What some of the places win.</summary>
internal sealed class TierRow : PanelRow
{
    private const int Head = 36, Gap = 5;

    private static readonly CellLook look = new(30, 7, 52, 16, 50, (37, 49, 62), (37, 55, 67), 11);

    private readonly RewardCells cells;
    private readonly string title;

    /// <summary>
    /// The cells are built before the private constructor runs, because the base class needs their
    /// height.
    /// </summary>
    public TierRow(RankingEventReward reward, int panelWidth) : this(reward, new RewardCells(look, panelWidth, reward.gold, reward.gems, reward.coin,
        RewardItem.from(reward.categories, reward.itemIds, reward.iconIds, reward.quantities, reward.itemNames)))
    {
    }

    private TierRow(RankingEventReward reward, RewardCells cells) : base(cells.height + Head, Gap)
    {
        this.cells = cells;
        // Places 4 to 10 give "TOP 4 - 10", a single place "TOP 1".
        title = "TOP " + reward.rankFrom + (reward.rankTo == reward.rankFrom ? "" : " - " + reward.rankTo);
    }

    public override void paint(mGraphics g, int x, int y, int width)
    {
        FeatureDialog.frame(g, x + 10, y, width - 20, height, 0x35230E, 0xE0A32A);
        mFont.tahoma_7b_yellow.drawString(g, title, x + 20, y + 7, mFont.LEFT, mGraphics.isTrue);
        // The cells get the row's own top: the look's offsets, from 37 down, already leave room
        // for the title.
        cells.paint(g, x, y);
    }
}
