/*
 * Paints a top-up milestone: badge, title, state and reward cells. The row keeps the milestone
 * object itself and looks at its status on each paint, so a change made by TopupMilestoneDialog
 * shows without rebuilding the list. The title and the progress text are fixed when the row is
 * made.
 */
namespace Vardeen.Features.TopUp;

/// <summary>A milestone with what it gives.</summary>
internal sealed class MilestoneRow : PanelRow
{
    private const int Badge = 28, Head = 34, Gap = 5;

    /// <summary>
    /// With 0 columns the number follows from the width: a panel of 240 gives (240 - 24) / 54 = 4
    /// cells in a line.
    /// </summary>
    private static readonly CellLook look = new(24, 0, 54, 12, 42, (37, 49, 60), (37, 49, 60), 10);

    private readonly TopupMilestoneData milestone;
    private readonly RewardCells cells;
    private readonly int level;
    private readonly string title, progress;

    public MilestoneRow(TopupMilestoneData milestone, long total, int panelWidth) : this(milestone, total,
        new RewardCells(look, panelWidth, milestone.gold, milestone.gems, milestone.coin, milestone.rewards.Select(static reward => new RewardItem(reward.ToMainItem(), reward.quantity))))
    {
    }

    /// <summary>
    /// Takes the finished cells, since the base constructor needs their height.
    /// </summary>
    private MilestoneRow(TopupMilestoneData milestone, long total, RewardCells cells) : base(cells.height + Head, Gap)
    {
        this.milestone = milestone;
        this.cells = cells;
        // Negative when the sum is not the threshold of a level; the title then calls it an extra
        // gift.
        level = VipRankProgress.ExactLevelForThreshold(milestone.requiredTopup);
        title = (level < 0 ? "Quà bổ sung" : "VIP " + level) + " • " + TopupMilestoneDialog.money(milestone.requiredTopup);
        progress = MainItem.getDotNumber(total) + " / " + MainItem.getDotNumber(milestone.requiredTopup);
    }

    /// <summary>
    /// Once claimed the row is closed, and paintRowButton in the dialog draws no button for it.
    /// </summary>
    public override bool isOpen => milestone.status != TopupMilestoneData.Claimed;

    public override void paint(mGraphics g, int x, int y, int width)
    {
        var isClaimable = milestone.status == TopupMilestoneData.Claimable;
        FeatureDialog.frame(g, x + 10, y, width - 22, height, isClaimable ? 0x3D2608 : 0x17130F,
            isClaimable ? 0xF2B52B : milestone.status == TopupMilestoneData.Claimed ? 0x6A8E35 : 0x8E6428);
        FeatureDialog.outline(g, x + 12, y + 2, width - 26, height - 4, 0x4A3219);
        VipRow.paintBadge(g, level, x + 27, y + 17, Badge);
        mFont.tahoma_7b_yellow.drawString(g, title, x + 44, y + 7, mFont.LEFT, mGraphics.isTrue);
        var (status, font) = milestone.status switch
        {
            TopupMilestoneData.Claimable => ("Có thể nhận", mFont.tahoma_7b_red),
            TopupMilestoneData.Claiming => ("Đang xử lý", mFont.tahoma_7_yellow),
            TopupMilestoneData.Claimed => ("Đã nhận", mFont.tahoma_7_green),
            _ => (progress, mFont.tahoma_7_white),
        };
        // The text moves left for the button, which stays while a claim is under way.
        var besideButton = milestone.status is TopupMilestoneData.Claimable or TopupMilestoneData.Claiming ? 84 : 14;
        font.drawString(g, status, x + width - besideButton, y + 8, mFont.RIGHT, mGraphics.isTrue);
        cells.paint(g, x, y);
    }
}
