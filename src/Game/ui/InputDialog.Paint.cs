/*
 * Draws the form's frame, its centred lines and its fields, the latter two clipped and shifted
 * when the list can scroll.
 */
namespace Vardeen.Ui;

public sealed partial class InputDialog
{
    public override void paint(mGraphics g)
    {
        GameCanvas.resetTrans(g);
        paintFormList(g, xDia, yDia, wDia, hDia, name);
        if (list.cmxLim > 0)
        {
            g.setClip(list.x, list.y, list.maxW, list.maxH);
            g.translate(0, -list.cmx);
        }

        // A form's labels are one field row apart, so each keeps to its field; wrapped message
        // lines are 15 apart.
        var pitch = isMore ? rowHeight : LineHeight;
        for (var i = 0; i < strinfo!.Length; i++)
        {
            var y = yDia + GameCanvas.hCommand + RoomUnderTitle - 5 + i * pitch;
            mFont.tahoma_7_white.drawString(g, strinfo[i], GameCanvas.hw, y, mFont.CENTER, mGraphics.isTrue);
        }

        foreach (var field in mtfInput)
        {
            field.paint(g);
        }

        GameCanvas.resetTrans(g);
        paintCmd(g);
    }
}
