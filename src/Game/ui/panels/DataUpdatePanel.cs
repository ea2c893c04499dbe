/*
 * Shows how far a data update has come, as a bar and a percentage drawn from the static counters
 * MsgDialog.curupdate and maxupdate. open resets both counters and starts the clock; update then
 * watches curupdate for movement and counts a stalled update as complete. It ends by putting
 * another dialog up: one for a lost connection, or one for the finished update.
 */
namespace Vardeen.Ui.Panels;

/// <summary>Progress of an update of the game's data.</summary>
public sealed class DataUpdatePanel(MsgDialog dialog) : DialogPanel(dialog)
{
    private const int BarHeight = 6, UsualRecords = 20;

    // The dialog can't be closed, so it doesn't wait longer than this for a record that never comes.
    private const long Patience = 15_000;

    private long timeProgress;
    private int lastProgress;
    private int shownPercent = -1;
    private string percentText = "";

    public void open()
    {
        title = T.update;
        // A provisional total above zero: with 0 of 0, update would find the work complete before
        // the first record.
        MsgDialog.maxupdate = UsualRecords;
        MsgDialog.curupdate = 0;
        timeProgress = GameCanvas.timeNow;
        centre(Math.Min(GameCanvas.w - 30, 240), hPlus + 30);
        wrap(T.updateData, w - 20);
    }

    public override void paint(mGraphics g)
    {
        paintForm(g);
        paintLines(g, GameCanvas.hCommand + 4, mGraphics.isFalse);

        int done = MsgDialog.curupdate, all = MsgDialog.maxupdate;
        var width = w / 4 * 3;
        var xBar = x + w / 2 - width / 2;
        var yBar = y + h - BarHeight - 15;
        AvMain.fill(xBar - 1, yBar, width + 2, BarHeight, 0x292D2E, g);
        AvMain.fill(xBar, yBar - 1, width, BarHeight + 2, 0x292D2E, g);
        AvMain.fill(xBar, yBar, width, BarHeight, 0x2E3233, g);
        if (all > 0 && done > 0)
        {
            // With a width of 180 and 20 records, the first record fills 9 pixels. The clamp shows
            // at least one pixel once something is done and keeps a count beyond the total inside
            // the frame.
            AvMain.fill(xBar, yBar, Math.Clamp(done * width / all, 1, width), BarHeight, 0x9DC540, g);
        }

        var percent = all == 0 ? 0 : done * 100 / all;
        if (percent != shownPercent)
        {
            // The text is built only when the number changes; the initial -1 makes sure that 0% is
            // written too.
            shownPercent = percent;
            percentText = percent + "%";
        }

        mFont.tahoma_7b_white.drawString(g, percentText, x + w / 2, yBar - 15, mFont.CENTER, mGraphics.isFalse);
    }

    public override void update()
    {
        if (MsgDialog.curupdate != lastProgress)
        {
            lastProgress = MsgDialog.curupdate;
            timeProgress = GameCanvas.timeNow;
        }
        else if (GameCanvas.timeNow - timeProgress >= Patience)
        {
            // Makes the completion test below succeed although records are missing.
            MsgDialog.curupdate = MsgDialog.maxupdate;
        }

        if (!Session_ME.gI().isConnected())
        {
            GameCanvas.start_Center_Dialog_Only(T.disconnect, new iCommand(T.exit, MsgDialog.CmdClose));
        }
        else if (MsgDialog.curupdate >= MsgDialog.maxupdate && GameCanvas.gameTick % 40 == 20)
        {
            GameCanvas.start_Ok_Dialog(T.updateok);
        }
    }
}
