namespace Vardeen.Ui.Panels;

/// <summary>A panel whose content scrolls when it is higher than the screen.</summary>
public abstract class ScrolledPanel(MsgDialog dialog) : DialogPanel(dialog)
{
    private ListNew list = new(0, 0, 0, 0, 0, 0, 0);

    protected void layOut(int width, int full, int highest)
    {
        centre(width, Math.Min(full, highest));
        scroll(full - h);
    }

    /// <summary>Lets the content of the laid out panel move by the height that is hidden.</summary>
    protected void scroll(int hidden) => list = new ListNew(x, y, w, h, 0, 0, hidden);

    protected void clipContent(mGraphics g) =>
        clipContent(g, y + GameCanvas.hCommand + 2, h - GameCanvas.hCommand - iCommand.hButtonCmd - 8);

    protected void clipContent(mGraphics g, int top, int height)
    {
        g.setClip(x, top, w, height);
        g.translate(0, -list.cmx);
    }

    public override void updateKeys()
    {
        list.scrollBy(ListKeys.up() ? -GameCanvas.hText : ListKeys.down() ? GameCanvas.hText : 0);
    }

    public override void updatePointer()
    {
        list.moveCamera();
        list.update_Pos_UP_DOWN();
    }
}
