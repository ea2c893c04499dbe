/*
 * Shows wrapped text under a title, with buttons below. setinfoSHOW sizes the box and its scroll
 * list, paintShow draws the part in view, and updateShowKeys moves the list's target. clipText and
 * paintLines also serve other panels.
 */
namespace Vardeen.Ui;

// A long text under a title, scrolled when it is higher than the screen.
public sealed partial class MsgDialog
{
    private ListNew list = new(0, 0, 0, 0, 0, 0, 0);

    public void setinfoSHOW(string info, iCommand cmd, bool isOnlyCenter, string nameShow)
    {
        beginDia(SHOW);
        this.nameShow = nameShow;
        addCommands(cmd, isOnlyCenter);
        // The width depends on the number of buttons, so the commands are added before this and
        // the text is wrapped after it.
        setWidth(cmdList.size() * (iCommand.wButtonCmd + 10));
        strinfo = mFont.tahoma_7_white.splitFontArray(info, wDia - 20);

        var full = iCommand.hButtonCmd + GameCanvas.hText * (strinfo.Length + 1) + 20;
        hDia = Math.Min(full, GameCanvas.h - GameCanvas.hCommand);
        xDia = GameCanvas.hw - wDia / 2;
        yDia = GameCanvas.hh - hDia / 2;
        // The last value is the scroll limit, 0 when the text fits.
        list = new ListNew(xDia, yDia, wDia, hDia, 0, 0, full - hDia);
        setPosCmdNew(4);
    }

    private void paintShow(mGraphics g)
    {
        paintFormList(g, xDia, yDia, wDia, hDia, nameShow);
        clipText(g);
        paintLines(g, GameCanvas.hCommand + 2, mGraphics.isTrue);
    }

    private void clipText(mGraphics g)
    {
        // Keeps scrolled lines off the title and the buttons. Draw the frame before this call, or
        // it scrolls too.
        g.setClip(xDia, yDia + GameCanvas.hCommand + 2, wDia, hDia - GameCanvas.hCommand - iCommand.hButtonCmd - 8);
        g.translate(0, -list.cmx);
    }

    private void paintLines(mGraphics g, int yFirst, bool useClip)
    {
        for (var i = 0; i < strinfo!.Length; i++)
        {
            mFont.tahoma_7_white.drawString(g, strinfo[i], xDia + 8, yDia + yFirst + GameCanvas.hText * i, mFont.LEFT, useClip);
        }
    }

    private void updateShowKeys()
    {
        var by = ListKeys.up() ? -GameCanvas.hText : ListKeys.down() ? GameCanvas.hText : 0;
        list.cmtoX = Math.Clamp(list.cmtoX + by, 0, list.cmxLim);
    }
}
