namespace Vardeen.Ui;

/// <summary>A dialog in the middle of the screen, closed by the cross at its corner. The keys reach all of its buttons.</summary>
public abstract class FeatureDialog : MainDialog
{
    protected const int CmdClose = 0;

    private const int BarWidth = 3, SmallestThumb = 18;

    /// <summary>The button that the keys have chosen, null before they were used, and its place among the others.</summary>
    private iCommand? chosen;
    private int chosenPlace;

    protected FeatureDialog(int width, int height, int margin = 10)
    {
        wDia = Math.Min(width, GameCanvas.w - margin);
        hDia = Math.Min(height, GameCanvas.h - margin);
        xDia = GameCanvas.hw - wDia / 2;
        yDia = GameCanvas.hh - hDia / 2;
        right = new iCommand(T.close, CmdClose, this);
        right.setPos(xDia + wDia - 13, yDia + 10, PaintInfoGameScreen.fraCloseMenu, "");
    }

    /// <summary>Its own buttons, in the order in which the keys walk through them.</summary>
    protected readonly List<iCommand> buttons = [];

    /// <summary>What the keys can choose now.</summary>
    protected virtual IEnumerable<iCommand> reachable => buttons;

    public override void commandPointer(int index, int subIndex)
    {
        if (index == CmdClose)
        {
            GameCanvas.end_Dialog();
        }
    }

    public override void update()
    {
        updatekey();
        if (GameCanvas.currentDialog == this)
        {
            updatePointer();
        }
    }

    public override void updatekey()
    {
        if (keySteps() is not 0 and var by)
        {
            choose(by);
        }
        else if (chosen != null && reachable.Contains(chosen) && ListKeys.confirm())
        {
            chosen.perform();
            return;
        }

        base.updatekey();
    }

    public override void updatePointer()
    {
        buttons.ForEach(static button => button.updatePointer());
        base.updatePointer();
    }

    public override void keypress(int keyCode)
    {
        if (keyCode == MyKeyMap.Back)
        {
            commandPointer(CmdClose, -1);
        }
    }

    /// <summary>How many buttons the pressed key goes on or back.</summary>
    protected virtual int keySteps() => ListKeys.left() || ListKeys.up() ? -1 : ListKeys.right() || ListKeys.down() ? 1 : 0;

    /// <summary>The place to which the keys go from another.</summary>
    protected virtual int placeAfter(int place, int by) => place + by;

    private void choose(int by)
    {
        var all = reachable.ToList();
        if (all.Count > 0)
        {
            // A button that can't be pressed any more has left its place to the next.
            var place = chosen == null ? 0 : all.IndexOf(chosen) is >= 0 and var now ? placeAfter(now, by) : chosenPlace + Math.Min(by, 0);
            chosenPlace = Math.Clamp(place, 0, all.Count - 1);
            chosen = all[chosenPlace];
            onChosen(chosen);
        }
    }

    /// <summary>The keys have come to a button, which may have to be brought into view.</summary>
    protected virtual void onChosen(iCommand button)
    {
    }

    /// <summary>A plain box as a button, placed by its middle.</summary>
    protected iCommand box(string caption, int action, int subIndex, int x, int y, int width, int height) =>
        new(caption, action, subIndex, this) { xCmd = x, yCmd = y, wimgCmd = width, himgCmd = height };

    protected void paintBox(mGraphics g, iCommand button, int fill, int edge, mFont font, string? text = null)
    {
        int x = button.xCmd - button.wimgCmd / 2, y = button.yCmd - button.himgCmd / 2;
        frame(g, x, y, button.wimgCmd, button.himgCmd, fill, edge);
        font.drawString(g, text ?? button.caption, button.xCmd, button.yCmd - 6, mFont.CENTER, mGraphics.isTrue);
        paintChoice(g, button);
    }

    protected virtual void paintButton(mGraphics g, iCommand button)
    {
        button.paint(g, button.xCmd, button.yCmd);
        paintChoice(g, button);
    }

    /// <summary>A filled rectangle with its outline.</summary>
    internal static void frame(mGraphics g, int x, int y, int width, int height, int fill, int edge)
    {
        g.setColor(fill);
        g.fillRect(x, y, width, height, mGraphics.isTrue);
        outline(g, x, y, width, height, edge);
    }

    internal static void outline(mGraphics g, int x, int y, int width, int height, int edge)
    {
        g.setColor(edge);
        g.drawRect(x, y, width, height, mGraphics.isTrue);
    }

    /// <summary>A darker part of the dialog, on which every colour of text can be read.</summary>
    protected static void paintPanel(mGraphics g, int x, int y, int width, int height) => frame(g, x, y, width, height, 0x2E1F18, 0x8E6428);

    /// <summary>How far a list has been scrolled, at the dialog's right edge.</summary>
    protected void paintBar(mGraphics g, ListNew list, int top, int height, int track, int thumbColour)
    {
        if (list.cmxLim == 0)
        {
            return;
        }

        int x = xDia + wDia - 7, length = height - 6;
        var thumb = Math.Max(SmallestThumb, height * length / (list.cmxLim + height));
        fill(x, top + 3, BarWidth, length, track, g);
        fill(x, top + 3 + Math.Clamp(list.cmx, 0, list.cmxLim) * (length - thumb) / list.cmxLim, BarWidth, thumb, thumbColour, g);
    }

    /// <summary>Marks the button if the keys have chosen it.</summary>
    protected void paintChoice(mGraphics g, iCommand button)
    {
        if (button == chosen)
        {
            DialogPanel.paintPointer(g, button.side.x + 4, button.side.y);
        }
    }
}
