namespace Vardeen.Ui.Menus;

/// <summary>A row of icons that opens out along the bottom edge, and folds back when the player taps beside it.</summary>
internal sealed class QuickBar : MenuBox
{
    /// <summary>The ends are those of the button that opened it, without its arrow.</summary>
    private const int End = 12, EndHeight = 16;

    private const int Cell = 40, Cap = 20, CaptionRise = -32, Margin = 5;

    private readonly int x = Cap, y = GameCanvas.h - Cell, w;
    private readonly ListNew icons;

    /// <summary>How much of it is open, and whether it folds back.</summary>
    private int shown;
    private bool isClosing;

    public QuickBar(mVector<iCommand> items) : base(items)
    {
        var count = items.size();
        w = Cell * Math.Min(count, (GameCanvas.w - 2 * Cap) / Cell);
        icons = new ListNew(x, y, w, Cell, Cell, count, Cell * count - w) { selectsByPointer = true, needsExactTap = true, value = -1 };
    }

    /// <summary>An icon of the bar; the caption shows while it is pressed.</summary>
    public static iCommand entry(int index, string caption, int icon, Action action)
    {
        var command = new iCommand("", action);
        command.setPos_ShowName(Cap + Cell / 2 + Cell * index, GameCanvas.h - Cell / 2, PaintInfoGameScreen.mfraIconQuick[icon], caption, 0, CaptionRise);
        return command;
    }

    public override void update()
    {
        shown = Math.Clamp(shown + (isClosing ? -Cell : Cell), 0, w);
        if (shown == 0)
        {
            GameCanvas.menu2.doCloseMenu();
            return;
        }

        icons.moveCamera();
        foreach (var item in items)
        {
            item.updatePointerShow(icons.cmx, 0);
        }
    }

    public override void updateKeys()
    {
        if (shown < w || isClosing)
        {
            return;
        }

        if (ListKeys.left())
        {
            icons.moveSelection(-1, true);
        }
        else if (ListKeys.right())
        {
            icons.moveSelection(1, true);
        }
        else if (icons.value >= 0 && ListKeys.confirm())
        {
            items.elementAt(icons.value)?.perform();
            return;
        }

        if (icons.updatePos_LEFT_RIGHT() != Gesture.None)
        {
            items.elementAt(icons.value)?.perform();
        }
        else if (GameCanvas.isPointerSelect && !GameCanvas.isPoint(x - Margin, y - Margin, w + 2 * Margin, Cell + 2 * Margin))
        {
            GameCanvas.takeTap();
            isClosing = true;
        }
    }

    public override void paint(mGraphics g)
    {
        GameCanvas.resetTrans(g);
        var ends = PaintInfoGameScreen.imgOther[4];
        g.drawRegion(ends, 0, 0, End, EndHeight, mGraphics.TRANS_NONE, x - End, y + Cell - EndHeight, 0, mGraphics.isFalse);
        g.drawRegion(ends, 2 * Cap - End, 0, End, EndHeight, mGraphics.TRANS_NONE, x + shown, y + Cell - EndHeight, 0, mGraphics.isFalse);
        for (var left = 0; left < shown; left += Cell)
        {
            var isEnd = left == 0 || left + Cell >= shown;
            g.drawRegion(PaintInfoGameScreen.imgBackQuick, 0, isEnd ? 0 : Cap, Cell, Cell, left == 0 ? mGraphics.TRANS_MIRROR : mGraphics.TRANS_NONE,
                x + left, y, 0, mGraphics.isFalse);
        }

        g.setClip(x + Margin, y - Cap, Math.Max(0, shown - 2 * Margin), Cell + Cap);
        g.translate(-icons.cmx, 0);
        for (var i = 0; i < items.size(); i++)
        {
            var item = items.elementAt(i)!;
            item.frameCmd = item.frameCmd == 1 || i == icons.value ? 1 : 0;
            item.paint(g, item.xCmd, item.yCmd);
        }

        GameCanvas.resetTrans(g);
        g.translate(-icons.cmx, 0);
        foreach (var item in items)
        {
            item.paintClickCaption(g, item.xCmd, item.yCmd, mFont.CENTER);
        }

        GameCanvas.resetTrans(g);
    }
}
