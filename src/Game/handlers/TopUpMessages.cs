/*
 * Shows the rewards for topping up and the ranking of VIP players, and reports the result of a
 * claim. topupMilestones reads a type byte and then the data for it; the two lists go through
 * showVip, which opens a dialog only after a complete read. A claim's result goes to the milestone
 * dialog if that is still open.
 */
namespace Vardeen.Handlers;

/// <summary>Rewards for topping up, and the ranking of those who did.</summary>
internal static class TopUpMessages
{
    private const int Milestones = 0, Claim = 1, Ranking = 2;

    public static void topupMilestones(Message message)
    {
        var r = message.reader();
        switch (r.readByte())
        {
            case Milestones:
                var total = r.readLong();
                var milestones = r.readAll(r.readShort(), readMilestone).ToList();
                // The dialog is passed as a function, so it is not built at all when the reading
                // failed.
                showVip(r, () => new TopupMilestoneDialog(total, milestones));
                break;
            case Claim:
                var isGranted = r.readByte() == 1;
                var (milestone, text) = (r.readLong(), r.readUTF());
                // The player may have closed the milestones while the claim was on its way; the
                // text then appears in a plain dialog instead.
                if (GameCanvas.currentDialog is TopupMilestoneDialog dialog)
                {
                    dialog.ApplyClaimResult(milestone, isGranted, text);
                }
                else
                {
                    GameCanvas.start_Ok_Dialog(text);
                }

                break;
            case Ranking:
                var rank = r.readInt();
                var rows = r.readAll(r.readShort(), readRank).ToList();
                showVip(r, () => new VipRankingDialog(rank, rows));
                break;
        }
    }

    /// <summary>
    /// Must be called after the last read of the message, because this is the only error check for
    /// both lists. The new dialog takes the place of the current one.
    /// </summary>
    private static void showVip(myReader r, Func<MainDialog> create)
    {
        if (r.hasError)
        {
            Machine.log.error("The VIP data was cut short");
            GameCanvas.start_Ok_Dialog("Không thể đọc dữ liệu VIP.");
            return;
        }

        GameCanvas.currentDialog = create();
    }

    /// <summary>
    /// The lines follow the order of the bytes. The rewards come last with a count of their own, so
    /// the next milestone starts right behind the last reward.
    /// </summary>
    private static TopupMilestoneData readMilestone(myReader r) => new()
    {
        id = r.readLong(),
        requiredTopup = r.readLong(),
        status = r.readByte(),
        gold = r.readLong(),
        gems = r.readInt(),
        coin = r.readLong(),
        rewards = [.. r.readAll(r.readShort(), readReward)],
    };

    private static TopupRewardData readReward(myReader r) => new()
    {
        type = r.readByte(),
        id = r.readShort(),
        icon = r.readShort(),
        quantity = r.readInt(),
        tier = r.readByte(),
        color = r.readByte(),
        name = r.readName(),
    };

    /// <summary>
    /// A row carries its own rank, so the place in the list is not what decides it.
    /// </summary>
    private static VipRankEntryData readRank(myReader r) => new()
    {
        rank = r.readInt(),
        playerName = r.readName(),
        clazz = r.readByte(),
        vipLevel = r.readByte(),
    };
}
