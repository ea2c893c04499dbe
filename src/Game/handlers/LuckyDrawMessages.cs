/*
 * Each message names its case in its first byte, reads all the fields of that case and acts only
 * if none was missing, so one that was cut short leaves the lottery as it was.
 */
namespace Vardeen.Handlers;

/// <summary>The lucky draw.</summary>
internal static class LuckyDrawMessages
{
    private const int Rewards = 0, DrawBegins = 1, DrawEnds = 2;

    public static void receiveLotteryReward(Message message)
    {
        var r = message.reader();
        switch (r.readByte())
        {
            case Rewards:
                var rewards = r.readAll(r.readByte(), GoodsRecord.readReward);
                if (!r.hasError)
                {
                    // The shared list is emptied and refilled before the new tab is built on it,
                    // so rewards of an earlier draw don't stay.
                    Item.VecLotteryReward.removeAllElements();
                    Array.ForEach(rewards, Item.VecLotteryReward.addElement);
                    GameCanvas.end_Dialog();
                    GoodsWindow.show(0, new TabLottery(T.moly, Item.VecLotteryReward));
                }

                break;
            case DrawBegins:
                // Which reward it is about is known here.
                r.readByte();
                var glass = r.readByte();
                if (!r.hasError)
                {
                    GameCanvas.end_Dialog();
                    TabLottery.opened?.begin(glass);
                }

                break;
            case DrawEnds:
                var hasWon = r.readByte() == 1;
                // Both are read whatever the result; a flag of 1 reveals the second, any other
                // value the first.
                var (first, second) = (r.readByte(), r.readByte());
                if (!r.hasError)
                {
                    TabLottery.opened?.game.reveal(hasWon ? second : first);
                }

                break;
        }
    }
}
