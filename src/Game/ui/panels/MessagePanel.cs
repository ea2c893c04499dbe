/*
 * Shows centred text in a box that stands on a fixed bottom line and grows upwards, in three modes
 * chosen by open, openQuestion and openWaiting. All three go through the private layOut, which
 * limits the visible text and lets ScrolledPanel scroll the rest. Only a waiting panel does
 * anything in update: it counts steps, offers its command after stepsToCommand, and gives up after
 * WaitingSteps.
 */
namespace Vardeen.Ui.Panels;

/// <summary>A few lines above the row of soft keys: a message, a question, or a notice that waits for the server.</summary>
public sealed class MessagePanel(MsgDialog dialog) : ScrolledPanel(dialog)
{
    private const int LineHeight = 15, TextTop = 12, WaitingSteps = 1200;
    private const int RowOfButtons = iCommand.hButtonCmd + 5;

    public string text { get; private set; } = "";

    /// <summary>It only tells something: neither asks, nor waits.</summary>
    public bool isNotice { get; private set; }

    /// <summary>What has a second button is a question.</summary>
    public override bool isIdle => isNotice && dialog is { buttons: 1, awaited: 0 };

    private bool isWaiting;
    private int fWait, stepsToCommand;
    private iCommand? command;
    private int textHeight;

    public void open(string info, iCommand command, bool isOnlyCenter)
    {
        isNotice = true;
        addAnswer(command, isOnlyCenter);
        layOut(info, dialog.buttons * (iCommand.wButtonCmd + 10), 0);
    }

    /// <summary>
    /// Adds no buttons, only makes room for them. isNotice stays false, so a question is never
    /// idle.
    /// </summary>
    public void openQuestion(string info, int answers)
    {
        // From the second row on, the buttons take the place of the soft keys.
        var moreRows = Math.Max(0, (answers - 1) / 2);
        // Buttons stand two to a row: 2 answers need no further row, 3 or 4 need one, 5 need two.
        // The box grows by all further rows less one gap, but its bottom moves down by a single
        // row.
        layOut(info, 2 * iCommand.wButtonCmd + 10, moreRows > 0 ? moreRows * RowOfButtons - 5 : 0, moreRows > 0 ? RowOfButtons : 0);
    }

    public void openWaiting(string info, iCommand? command, int stepsToCommand)
    {
        (isWaiting, this.command, this.stepsToCommand) = (true, command, stepsToCommand);
        // Room for the command is kept from the start, so the box doesn't change size when the
        // button appears.
        layOut(info, 0, command == null ? 0 : iCommand.hButtonCmd);
        offerCommand();
    }

    public override void paint(mGraphics g)
    {
        AvMain.paintDialog(g, x, y, w, h, 12);
        clipContent(g, y + TextTop - 4, textHeight + 4);
        for (var i = 0; i < lines.Length; i++)
        {
            mFont.tahoma_7_white.drawString(g, lines[i], GameCanvas.hw, y + TextTop + LineHeight * i, mFont.CENTER, mGraphics.isTrue);
        }

        // Undoes the scroll shift, so the wheel stays in place below the text.
        GameCanvas.resetTrans(g);

        if (isWaiting && MsgDialog.fraWaiting is { nFrame: > 0 } wheel)
        {
            wheel.drawFrame(fWait % wheel.nFrame, GameCanvas.hw, y + textHeight + 25, mGraphics.TRANS_NONE, mGraphics.HCENTER | mGraphics.VCENTER, g);
        }
    }

    public override void update()
    {
        if (!isWaiting)
        {
            return;
        }

        fWait++;
        offerCommand();
        // Steps are counted even while another dialog is current; the wait then ends when this one
        // is current again.
        if (fWait > WaitingSteps && GameCanvas.currentDialog == dialog)
        {
            endWaiting();
        }
    }

    private void offerCommand()
    {
        if (command != null && fWait >= stepsToCommand)
        {
            dialog.addButton(command);
            dialog.setPosCmdNew(0);
            // update asks at each step, so the command is dropped to add its button just once.
            command = null;
        }
    }

    private void layOut(string info, int widthOfButtons, int hMore, int lower = 0)
    {
        text = info;
        var width = widthFor(widthOfButtons);
        wrap(info, width - 20);
        var (full, bottom) = (LineHeight * lines.Length, GameCanvas.h - 2 * GameCanvas.hCommand - 5 + lower);
        // At least one line stays visible. Ten lines need 150; if only 100 are free, textHeight is
        // 100 and the other 50 are scrolled.
        textHeight = Math.Min(full, Math.Max(LineHeight, bottom - hPlus - hMore));
        centre(width, hPlus + hMore + textHeight);
        // Replaces the vertical place that centre chose. It needs the new h, and scroll needs the
        // final y, hence the order.
        dialog.yDia = bottom - h;
        scroll(full - textHeight);
        dialog.setPosCmdNew(0);
    }

    // The server hasn't answered for too long.
    private static void endWaiting()
    {
        var screen = GameCanvas.currentScreen;
        // With a live connection, outside the login and load screens, a message is enough;
        // otherwise the player is asked to log in again.
        if (Session_ME.gI().isConnected() && screen != GameCanvas.login && screen != GameCanvas.load)
        {
            GameCanvas.start_Ok_Dialog(T.thulai);
            return;
        }

        MsgDialog.askToLoginAgain();
        GlobalLogicHandler.arm();
    }
}
