namespace Vardeen.Ui.Panels;

/// <summary>A few lines above the row of soft keys: a message, a question, or a notice that waits for the server.</summary>
public sealed class MessagePanel(MsgDialog dialog) : DialogPanel(dialog)
{
    private const int LineHeight = 15, WaitingSteps = 1200;

    private bool isWaiting;
    private int fWait;

    public void open(string info, iCommand command, bool isOnlyCenter)
    {
        addAnswer(command, isOnlyCenter);
        layOut(info, dialog.buttons * (iCommand.wButtonCmd + 10), 0);
    }

    public void openQuestion(string info, int answers)
    {
        layOut(info, 2 * iCommand.wButtonCmd + 10, answers > 2 ? iCommand.hButtonCmd : 0);
        if (answers > 2)
        {
            dialog.yDia += iCommand.hButtonCmd + 5;
            dialog.setPosCmdNew(0);
        }
    }

    public void openWaiting(string info, iCommand? command)
    {
        isWaiting = true;
        if (command != null)
        {
            dialog.addButton(command);
        }

        layOut(info, 0, command == null ? 0 : iCommand.hButtonCmd);
    }

    public override void paint(mGraphics g)
    {
        AvMain.paintDialog(g, x, y, w, h, 12);
        for (var i = 0; i < lines.Length; i++)
        {
            mFont.tahoma_7_white.drawString(g, lines[i], GameCanvas.hw, y + 12 + LineHeight * i, mFont.CENTER, mGraphics.isFalse);
        }

        if (isWaiting && MsgDialog.fraWaiting is { nFrame: > 0 } wheel)
        {
            wheel.drawFrame(fWait % wheel.nFrame, GameCanvas.hw, y + LineHeight * lines.Length + 25, mGraphics.TRANS_NONE, mGraphics.HCENTER | mGraphics.VCENTER, g);
        }
    }

    public override void update()
    {
        if (isWaiting && ++fWait > WaitingSteps && GameCanvas.currentDialog == dialog)
        {
            endWaiting();
        }
    }

    private void layOut(string info, int widthOfButtons, int hMore)
    {
        var width = widthFor(widthOfButtons);
        wrap(info, width - 20);
        centre(width, hPlus + hMore + LineHeight * lines.Length);
        dialog.yDia = GameCanvas.h - 2 * GameCanvas.hCommand - h - 5;
        dialog.setPosCmdNew(0);
    }

    // The server hasn't answered for too long.
    private static void endWaiting()
    {
        var screen = GameCanvas.currentScreen;
        if (Session_ME.gI().isConnected() && screen != GameCanvas.login && screen != GameCanvas.load)
        {
            GameCanvas.start_Ok_Dialog(T.thulai);
            return;
        }

        MsgDialog.askToLoginAgain();
        GlobalLogicHandler.arm();
    }
}
