/*
 * Shows the VIP ranking as a list below the player's own place and a refresh button. The
 * constructor turns the entries into rows once, so a newer ranking needs a new dialog. A press on
 * the button comes through commandPointer to ask, which sends the request and then puts up the
 * notice to wait.
 */
namespace Vardeen.Features.Vip;

/// <summary>Those who have come furthest by topping up. The list is as it was when it came; another takes its place.</summary>
public sealed class VipRankingDialog : ListPanel
{
    private const int CmdRefresh = 1, AskRanking = 2;

    private static readonly PanelLook look = new(null, "", listTop: 58, aroundList: 66, wheelStep: VipRow.Height) { width = 400 };

    internal readonly int myRank;
    internal readonly List<VipRankEntryData> entries;
    private readonly string ownPlace;
    private readonly iCommand cmdRefresh;

    public VipRankingDialog(int myRank, List<VipRankEntryData> entries) : base(look)
    {
        this.myRank = myRank;
        this.entries = entries;
        // Only a rank above 0 counts as a place: 7 ends the text with "#7", while 0 or less gives
        // the sentence for a player outside the ranking.
        ownPlace = myRank > 0 ? "Hạng của bạn: #" + myRank : "Bạn chưa vào bảng xếp hạng";
        cmdRefresh = box("Làm mới", CmdRefresh, -1, xDia + wDia - 54, yDia + 35, 72, 18);
        buttons.Add(cmdRefresh);
        show(entries.ConvertAll(static entry => new VipRow(entry)));
    }

    public override void commandPointer(int index, int subIndex)
    {
        if (index == CmdRefresh)
        {
            ask();
        }
        else
        {
            // Commands other than the refresh go on to the base panel, which would not get them
            // without this call.
            base.commandPointer(index, subIndex);
        }
    }

    /// <summary>Asks for the ranking, which takes the place of the notice to wait.</summary>
    public static void ask()
    {
        GlobalService.gI().topupMilestone(AskRanking, 0);
        GameCanvas.start_Ok_Dialog(T.pleaseWait);
    }

    protected override void paintHead(mGraphics g)
    {
        mFont.tahoma_7b_yellow.drawString(g, "BẢNG XẾP HẠNG VIP", xDia + wDia / 2, yDia + 10, mFont.CENTER, mGraphics.isTrue);
        mFont.tahoma_7_white.drawString(g, ownPlace, xDia + 14, yDia + 35, mFont.LEFT, mGraphics.isTrue);
        paintBox(g, cmdRefresh, 0x6D3907, 0xF2B52B, mFont.tahoma_7b_white);
    }

    protected override void paintEmpty(mGraphics g) =>
        mFont.tahoma_7_white.drawString(g, "Chưa có người chơi đạt VIP 1.", xDia + wDia / 2, listTop + 35, mFont.CENTER, mGraphics.isTrue);
}
