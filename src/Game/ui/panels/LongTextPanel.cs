/*
 * Wraps a text and sizes the dialog to it, up to the screen's height less one command row;
 * ScrolledPanel scrolls what doesn't fit.
 */
namespace Vardeen.Ui.Panels;

/// <summary>A long text under a title.</summary>
public sealed class LongTextPanel(MsgDialog dialog) : ScrolledPanel(dialog)
{
    public override bool isIdle => true;

    public void open(string info, iCommand command, bool isOnlyCenter, string name)
    {
        title = name;
        // Buttons come first: the width depends on their number, and the wrapping on the width.
        addAnswer(command, isOnlyCenter);
        var width = widthFor(dialog.buttons * (iCommand.wButtonCmd + 10));
        wrap(info, width - 20);
        layOut(width, iCommand.hButtonCmd + GameCanvas.hText * (lines.Length + 1) + 20, GameCanvas.h - GameCanvas.hCommand);
        dialog.setPosCmdNew(4);
    }

    public override void paint(mGraphics g)
    {
        paintForm(g);
        clipContent(g);
        paintLines(g, GameCanvas.hCommand + 2, mGraphics.isTrue);
    }
}
