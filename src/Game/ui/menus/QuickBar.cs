namespace Vardeen.Ui.Menus;

/// <summary>A bar of icons along the bottom, which opens cell by cell and folds back when something else is tapped.</summary>
internal sealed class QuickBar : MenuBox
{
    private const int Cell = 40, Cap = 20, CaptionRise = 32;

    /// <summary>The ends are those of the button that opens the bar, without its arrow.</summary>
    private const int End = 12, EndHeight = 16;

    private readonly ListNew cells;
    private readonly int x, y, w;

    /// <summary>How far the bar is open, and by how much that changes at each step.</summary>
    private int hShow, opening = Cell;
    private int waitToPerform;

    public QuickBar(mVector<iCommand> items) : base(items)
    {
        var shown = Math.Min(items.size(), (GameCanvas.w - Cell) / Cell);
        w = shown * Cell;
        x = PaintInfoGameScreen.isLevelPoint ? Cap : GameCanvas.hw - w / 2;
        y = GameCanvas.h - Cell;
        cells = new ListNew(x, y, w, Cell, Cell, items.size(), Cell * (items.size() - shown)) { selectsByPointer = true, value = -1 };
        for (var i = 0; i < items.size(); i++)
        {
            var item = items.elementAt(i)!;
            var icons = PaintInfoGameScreen.mfraIconQuick;
            var icon = icons[(uint)item.subIndex < (uint)icons.Length ? item.subIndex : 0];
            item.setPos_ShowName(x + Cell / 2 + Cell * i, y + Cell / 2, icon, item.caption ?? "", 0, -CaptionRise);
        }
    }

    public override void update()
    {
        if (opening != 0)
        {
            hShow = Math.Clamp(hShow + opening, 0, w);
            if (hShow == 0)
            {
                GameCanvas.menu2.doCloseMenu();
            }

            opening = hShow == w ? 0 : opening;
            return;
        }

        cells.moveCamera();
        if (waitToPerform > 0 && --waitToPerform == 0)
        {
            GameCanvas.menu2.isShowMenu = false;
            items.elementAt(cells.value)?.performRow();
            return;
        }

        if (!GameCanvas.isPointerMove)
        {
            foreach (var item in items)
            {
                item.updatePointerShow(cells.cmx, 0);
            }
        }
    }

    public override void updateKeys()
    {
        if (opening != 0 || !GameCanvas.menu2.isShowMenu)
        {
            return;
        }

        var by = ListKeys.left() ? -1 : ListKeys.right() ? 1 : 0;
        if (by != 0)
        {
            // Nothing is chosen at first: either arrow begins at the first icon. Far from it lies the way out of the game.
            cells.moveSelection(by, false);
        }

        if (cells.updatePos_LEFT_RIGHT() != Gesture.None || (cells.value >= 0 && ListKeys.confirm()))
        {
            // One step later, so that the chosen icon is seen.
            waitToPerform = 1;
        }
        else if (GameCanvas.isPointerSelect && !GameCanvas.isPoint(x - 5, y - 5, w + 10, Cell + 10))
        {
            opening = -Cell;
        }
    }

    public override void paint(mGraphics g)
    {
        var left = PaintInfoGameScreen.isLevelPoint ? x : x + (w - hShow) / 2;
        g.drawRegion(PaintInfoGameScreen.imgOther[4], 0, 0, End, EndHeight, mGraphics.TRANS_NONE, left - End, y + Cell - EndHeight, 0, mGraphics.isFalse);
        g.drawRegion(PaintInfoGameScreen.imgOther[4], 2 * Cap - End, 0, End, EndHeight, mGraphics.TRANS_NONE, left + hShow, y + Cell - EndHeight, 0, mGraphics.isFalse);
        paintCells(g, left);

        g.setClip(left + 5, y - Cap, hShow - 10, Cell + Cap);
        g.translate(-cells.cmx, 0);
        for (var i = 0; i < items.size(); i++)
        {
            var item = items.elementAt(i)!;
            item.frameCmd = i == cells.value ? 1 : item.frameCmd;
            item.paint(g, 0, 0);
        }

        GameCanvas.resetTrans(g);
        g.translate(-cells.cmx, 0);
        foreach (var item in items)
        {
            item.paintClickCaption(g, item.xCmd, item.yCmd, mFont.CENTER);
        }
    }

    /// <summary>A lone cell is made of two halves; of more, the outer ones are round and the inner ones straight.</summary>
    private void paintCells(mGraphics g, int left)
    {
        var back = PaintInfoGameScreen.imgBackQuick;
        if (hShow == Cell)
        {
            g.drawRegion(back, Cell / 2, 0, Cell / 2, Cell, mGraphics.TRANS_MIRROR, left, y, 0, mGraphics.isFalse);
            g.drawRegion(back, Cell / 2, 0, Cell / 2, Cell, mGraphics.TRANS_NONE, left + Cell / 2, y, 0, mGraphics.isFalse);
            return;
        }

        for (var at = 0; at < hShow; at += Cell)
        {
            var isInner = at > 0 && at + Cell < hShow;
            g.drawRegion(back, 0, isInner ? Cell / 2 : 0, Cell, Cell, at == 0 ? mGraphics.TRANS_MIRROR : mGraphics.TRANS_NONE, left + at, y, 0, mGraphics.isFalse);
        }
    }
}
