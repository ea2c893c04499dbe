/*
 * Shows the VIP level with progress to the next one, and a list of milestones whose rewards can be
 * claimed. The constructor builds a row for each milestone, and a row's button carries the index
 * into milestones. A tap reaches commandPointer, then claim, which marks the milestone and asks
 * the server; ApplyClaimResult later settles the status and shows the message. Rows and buttons
 * read the shared milestone objects while painting, so these changes need no new rows.
 */
namespace Vardeen.Features.TopUp;

/// <summary>The player's VIP level, and what each sum of top-ups gives.</summary>
public sealed class TopupMilestoneDialog : ListPanel
{
    private const int CmdContact = 2, CmdRanking = 3, AskClaim = 1;
    private const int ResultMillis = 3500, Badge = 42;
    private const string Currency = " VNĐ";

    private static readonly PanelLook look = new("/interface/topup_panel.png", "VIP", listTop: 80, aroundList: 88, wheelStep: 40)
    {
        buttonRight = 43,
        buttonDown = 19,
        buttonWidth = 52,
    };

    internal readonly long totalTopup;
    /// <summary>
    /// Its order must stay as it was at construction, because the row buttons find their milestone
    /// by index.
    /// </summary>
    internal readonly List<TopupMilestoneData> milestones;

    private readonly int level;
    private readonly string levelName, total;
    private readonly iCommand contactCommand, rankingCommand;
    private string resultMessage = "";
    private long resultMessageUntil;

    public TopupMilestoneDialog(long totalTopup, List<TopupMilestoneData> milestones) : base(look)
    {
        this.totalTopup = totalTopup;
        this.milestones = milestones;
        level = VipRankProgress.LevelForTotal(totalTopup);
        levelName = "VIP " + level;
        total = "Tổng nạp: " + money(totalTopup);
        contactCommand = box("Liên hệ nạp", CmdContact, -1, xDia + wDia - 119, yDia + 52, 68, 16);
        rankingCommand = box("BXH VIP", CmdRanking, -1, xDia + wDia - 45, yDia + 52, 68, 16);
        buttons.AddRange([contactCommand, rankingCommand]);
        // A button is made just for what can be claimed now; a milestone whose status becomes
        // Claimable later gets none from this list.
        show([.. milestones.Select((milestone, i) => new MilestoneRow(milestone, totalTopup, wDia)
        {
            button = milestone.status == TopupMilestoneData.Claimable ? rowButton("Nhận", i) : null,
        })]);
    }

    internal static string money(long amount) => MainItem.getDotNumber(amount) + Currency;

    public override void commandPointer(int index, int subIndex)
    {
        switch (index)
        {
            case CmdRow:
                // The subIndex is the i given to rowButton above.
                claim(milestones[subIndex]);
                break;
            case CmdContact:
                AppMidlet.openUrl(EntrySettings.SupportChat);
                break;
            case CmdRanking:
                VipRankingDialog.ask();
                break;
            default:
                base.commandPointer(index, subIndex);
                break;
        }
    }

    public void ApplyClaimResult(long milestoneId, bool isGranted, string message)
    {
        // A refused claim becomes claimable again, so the same button can ask once more. An id
        // that isn't in the list changes no status, but the message is still shown.
        if (milestones.Find(milestone => milestone.id == milestoneId) is { } claimed)
        {
            claimed.status = isGranted ? TopupMilestoneData.Claimed : TopupMilestoneData.Claimable;
        }

        // Cut here once, to the window's width less 24, rather than on each paint.
        resultMessage = mFont.tahoma_7b_white.fit(message, wDia - 24);
        resultMessageUntil = GameCanvas.timeNow + ResultMillis;
    }

    protected override void paintHead(mGraphics g)
    {
        mFont.tahoma_7b_yellow.drawString(g, "HỆ THỐNG VIP", xDia + wDia / 2, yDia + 11, mFont.CENTER, mGraphics.isTrue);
        VipRow.paintBadge(g, level, xDia + 28, yDia + 49, Badge);
        mFont.tahoma_7b_yellow.drawString(g, levelName, xDia + 52, yDia + 31, mFont.LEFT, mGraphics.isTrue);
        mFont.tahoma_7_white.drawString(g, total, xDia + 52, yDia + 44, mFont.LEFT, mGraphics.isTrue);
        // The highest level has no next threshold to measure against, so the bar is left out.
        if (level < VipRankProgress.MaxLevel)
        {
            var width = Math.Clamp(wDia - 180, 45, 120);
            long from = VipRankProgress.ThresholdForLevel(level), to = VipRankProgress.NextThreshold(level);
            fill(xDia + 52, yDia + 59, width, 6, 0x2B1C0A, g);
            // Multiplied before it is divided, or whole numbers would round the share down to 0.
            // From 100 to 300 with a total of 150 and a width of 120, this fills 50 * 120 / 200 =
            // 30.
            fill(xDia + 52, yDia + 59, (int)(Math.Max(0, totalTopup - from) * width / (to - from)), 6, 0xF2B52B, g);
        }

        paintBox(g, contactCommand, contactCommand.frameCmd == 1 ? 0xA95B0B : 0x6D3907, 0xF2B52B, mFont.tahoma_7b_white);
        paintBox(g, rankingCommand, rankingCommand.frameCmd == 1 ? 0xA95B0B : 0x46306D, 0xD9B6FF, mFont.tahoma_7b_white);
    }

    protected override void paintEmpty(mGraphics g) =>
        mFont.tahoma_7_white.drawString(g, "Chưa có mốc nạp nào được cấu hình.", xDia + wDia / 2, listTop + 35, mFont.CENTER, mGraphics.isTrue);

    protected override void paintRowButton(mGraphics g, PanelRow row, iCommand button)
    {
        // The button object outlives the claim, so it is hidden here once the row is closed.
        if (!row.isOpen)
        {
            return;
        }

        // The button's own index leads back to the milestone, as it does in commandPointer.
        var isWaiting = milestones[button.subIndex].status == TopupMilestoneData.Claiming;
        paintBox(g, button, isWaiting ? 0x564D42 : 0x75695A, isWaiting ? 0xA98A54 : 0xF2A51A, mFont.tahoma_7_white, isWaiting ? "Đợi..." : null);
        outline(g, button.xCmd - 24, button.yCmd - 8, 48, 16, 0xBDB09D);
    }

    protected override void paintOver(mGraphics g)
    {
        // The message disappears by itself when its time has passed; nothing clears the text.
        if (resultMessage.Length > 0 && GameCanvas.timeNow < resultMessageUntil)
        {
            fill(xDia + 8, yDia + hDia - 22, wDia - 16, 16, 0x2A501E, g);
            mFont.tahoma_7b_white.drawString(g, resultMessage, xDia + wDia / 2, yDia + hDia - 20, mFont.CENTER, mGraphics.isTrue);
        }
    }

    /// <summary>A second tap finds the claim under way.</summary>
    private static void claim(TopupMilestoneData milestone)
    {
        if (milestone.status == TopupMilestoneData.Claimable)
        {
            // Marked before the request goes out, so a second tap fails the check above and sends
            // nothing. It stays so until ApplyClaimResult.
            milestone.status = TopupMilestoneData.Claiming;
            GlobalService.gI().topupMilestone(AskClaim, milestone.id);
        }
    }
}
