/*
 * Shows a progress bar while data records arrive. setUpdateData opens the dialog and resets the
 * counters, paintUpdateData draws maxupdate and curupdate as a bar and a percentage, and
 * updateProgress decides when the wait is over. The counters are static and public, so code
 * outside the dialog can move them while it is open.
 */
namespace Vardeen.Ui;

// Progress of an update of the game's data.
public sealed partial class MsgDialog
{
    private const int BarHeight = 6;

    /// <summary>Records asked for, and those that have come.</summary>
    public static int maxupdate, curupdate;

    // The dialog can't be closed, so it doesn't wait longer than this for a record that never comes.
    private const long Patience = 15_000;

    private long timeProgress;
    private int lastProgress;
    private int shownPercent = -1;
    private string percentText = "";

    public void setUpdateData()
    {
        beginDia(UPDATE_DATA);
        nameShow = T.update;
        maxupdate = 20;
        curupdate = lastProgress = 0;
        timeProgress = GameCanvas.timeNow;
        wDia = Math.Min(GameCanvas.w - 30, 240);
        hDia = hPlus + 30;
        strinfo = mFont.tahoma_7_white.splitFontArray(T.updateData, wDia - 20);
        xDia = GameCanvas.hw - wDia / 2;
        yDia = GameCanvas.hh - hDia / 2;
    }

    private void paintUpdateData(mGraphics g)
    {
        paintFormList(g, xDia, yDia, wDia, hDia, nameShow);
        paintLines(g, GameCanvas.hCommand + 4, mGraphics.isFalse);

        var width = wDia / 4 * 3;
        var x = xDia + wDia / 2 - width / 2;
        var y = yDia + hDia - BarHeight - 15;
        fill(x - 1, y, width + 2, BarHeight, 0x292D2E, g);
        fill(x, y - 1, width, BarHeight + 2, 0x292D2E, g);
        fill(x, y, width, BarHeight, 0x2E3233, g);
        if (maxupdate > 0 && curupdate > 0)
        {
            // At least one pixel shows once a record has come, and the bar can't outgrow its
            // frame. With a width of 180, 7 records of 20 fill 63 pixels.
            fill(x, y, Math.Clamp(curupdate * width / maxupdate, 1, width), BarHeight, 0x9DC540, g);
        }

        var percent = maxupdate == 0 ? 0 : curupdate * 100 / maxupdate;
        // The text is built again only when the whole percent changes, not on each paint; -1 makes
        // the first paint write it.
        if (percent != shownPercent)
        {
            shownPercent = percent;
            percentText = percent + "%";
        }

        mFont.tahoma_7b_white.drawString(g, percentText, xDia + wDia / 2, y - 15, mFont.CENTER, mGraphics.isFalse);
    }

    private void updateProgress()
    {
        if (curupdate != lastProgress)
        {
            lastProgress = curupdate;
            timeProgress = GameCanvas.timeNow;
        }
        else if (GameCanvas.timeNow - timeProgress >= Patience)
        {
            // Giving up counts as finished, so the branch below can end the wait.
            curupdate = maxupdate;
        }

        if (!Session_ME.gI().isConnected())
        {
            GameCanvas.start_Center_Dialog_Only(T.disconnect, new iCommand(T.exit, CmdClose));
        }
        else if (curupdate >= maxupdate && GameCanvas.gameTick % 40 == 20)
        {
            GameCanvas.start_Ok_Dialog(T.updateok);
        }
    }
}
