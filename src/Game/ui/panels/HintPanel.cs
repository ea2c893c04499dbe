namespace Vardeen.Ui.Panels;

/// <summary>A hint of the tutorial beside the thing it speaks of.</summary>
public sealed class HintPanel(MsgDialog dialog) : DialogPanel(dialog)
{
    private const int Edge = 5;

    public override bool isIdle => true;

    private iCommand? next;
    private int anchor = -1;

    public void open(string info, iCommand command, int x, int y, int anchor, int width)
    {
        next = command;
        this.anchor = anchor;
        command.setPos(GameCanvas.hw, GameCanvas.h - iCommand.hButtonCmd / 2, null, command.caption);
        dialog.addButton(command);
        wrap(info, width - 4);
        dialog.wDia = width;
        dialog.hDia = lines.Length * GameCanvas.hText;
        dialog.xDia = anchor == MainHelp.POS_RIGHT_CENTER ? x - width : x;

        // The box reaches up from here.
        dialog.yDia = MainHelp.footOf(anchor, y, h);

        // Whatever it points at, it stays whole and clear of its button.
        dialog.xDia = Math.Clamp(dialog.xDia, Edge, Math.Max(Edge, GameCanvas.w - width - Edge));
        dialog.yDia = Math.Min(dialog.yDia, GameCanvas.h - iCommand.hButtonCmd - Edge);
    }

    public override void paint(mGraphics g) => GameScreen.help.paintPopup(g, x, y, w, h, anchor, lines);

    public override void updatePointer()
    {
        if (GameCanvas.takeTap())
        {
            next!.perform();
        }
    }
}
