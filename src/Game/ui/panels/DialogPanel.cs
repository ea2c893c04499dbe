namespace Vardeen.Ui.Panels;

/// <summary>
/// What a message dialog shows above its buttons: a class for each kind. It lays itself out in the dialog's rectangle,
/// gives the dialog its buttons, and takes keys and taps before they do.
/// </summary>
public abstract class DialogPanel(MsgDialog dialog)
{
    protected readonly MsgDialog dialog = dialog;

    protected string title = "";

    protected int x => dialog.xDia;

    protected int y => dialog.yDia;

    protected int w => dialog.wDia;

    protected int h => dialog.hDia;

    protected string[] lines => dialog.strinfo ?? [];

    /// <summary>Height that margins and buttons add to the content.</summary>
    protected const int hPlus = 58;

    /// <summary>It shows no goods and asks nothing.</summary>
    public virtual bool isIdle => false;

    public abstract void paint(mGraphics g);

    /// <summary>A step, after its keys and taps, which may have closed the dialog.</summary>
    public virtual void update()
    {
    }

    public virtual void updateKeys()
    {
    }

    public virtual void updatePointer()
    {
    }

    /// <summary>The arrow that marks what the keys have chosen.</summary>
    internal static void paintPointer(mGraphics g, int x, int y) =>
        g.drawRegion(AvMain.imgSelect, 0, 0, 12, 16, mGraphics.TRANS_MIRROR_ROT270, x + GameCanvas.gameTick % 3 - 4, y, mGraphics.RIGHT | mGraphics.VCENTER, mGraphics.isFalse);

    /// <summary>Takes a size in the middle of the screen.</summary>
    protected void centre(int width, int height)
    {
        dialog.wDia = width;
        dialog.hDia = height;
        dialog.xDia = GameCanvas.hw - width / 2;
        dialog.yDia = GameCanvas.hh - height / 2;
    }

    protected void wrap(string text, int width) => dialog.strinfo = mFont.tahoma_7_white.splitFontArray(text, width);

    /// <summary>Room for the text and the buttons side by side, as far as the screen reaches.</summary>
    protected static int widthFor(int widthOfButtons) =>
        Math.Min(Math.Max(Math.Min(GameCanvas.w - 30, 200), widthOfButtons), GameCanvas.w);

    protected void addAnswer(iCommand command, bool isOnlyCenter)
    {
        dialog.addButton(command);
        if (!isOnlyCenter)
        {
            dialog.addClose();
        }
    }

    protected void paintForm(mGraphics g) => AvMain.paintFormList(g, x, y, w, h, title);

    protected void paintLines(mGraphics g, int yFirst, bool useClip)
    {
        for (var i = 0; i < lines.Length; i++)
        {
            mFont.tahoma_7_white.drawString(g, lines[i], x + 8, y + yFirst + GameCanvas.hText * i, mFont.LEFT, useClip);
        }
    }

    protected static void playTap() => mSound.playSound(mSound.SOUND_EFF_MENU, mSound.volumeSound);
}
