namespace Vardeen.Ui;

// A hint of the tutorial beside the thing it speaks of.
public sealed partial class MsgDialog
{
    private const int LeftOfPoint = 8;

    private iCommand? cmdHelp;
    private int archor = -1;

    public void setDiaHelp(string info, iCommand cmd, int x, int y, int archor, int w)
    {
        beginDia(HELP);
        wDia = w;
        cmdHelp = cmd;
        cmd.setPos(GameCanvas.hw, GameCanvas.h - iCommand.hButtonCmd / 2, null, cmd.caption);
        cmdList.addElement(cmd);
        strinfo = mFont.tahoma_7_white.splitFontArray(info, wDia - 4);
        hDia = strinfo.Length * GameCanvas.hText;
        xDia = archor == LeftOfPoint ? x - wDia : x;

        // The box reaches up from here; these anchors put it below its point.
        yDia = archor is >= 3 and <= 6 ? y + hDia : y;
        this.archor = archor;
    }

    private void paintHint(mGraphics g) => GameScreen.help.paintPopup(g, xDia, yDia, wDia, hDia, archor, strinfo!);

    private void updateHintPointer()
    {
        if (GameCanvas.isPointerSelect)
        {
            cmdHelp!.perform();
            GameCanvas.isPointerSelect = false;
        }
    }
}
