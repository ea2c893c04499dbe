namespace Vardeen.Ui;

/// <summary>The buttons under a text, in two columns that grow upwards; keys choose among them.</summary>
public sealed class ButtonGrid(mVector<iCommand> buttons)
{
    public readonly mVector<iCommand> buttons = buttons;

    /// <summary>An arrow marks the chosen button once the player has used the keys.</summary>
    public bool isChosenByKeys;

    private int selected;

    /// <summary>The last of three stands alone in the middle.</summary>
    public void place(int middle, int yLast, int gap)
    {
        selected = 0;
        var count = buttons.size();
        for (var i = 0; i < count; i++)
        {
            var isAlone = count == 1 || (count == 3 && i == 2);
            var side = (iCommand.wButtonCmd + gap) / 2;
            var x = isAlone ? middle : i % 2 == 0 ? middle - side : middle + side;
            var button = buttons.elementAt(i)!;
            button.setPos(x, yLast + (iCommand.hButtonCmd + 5) * (i / 2 - (count - 1) / 2), null, button.caption);
            button.isSelect = i == 0;
        }
    }

    public void paint(mGraphics g)
    {
        foreach (var button in buttons)
        {
            button.paint(g, 0, 0);
        }

        if (isChosenByKeys && buttons.elementAt(selected) is { } chosen)
        {
            DialogPanel.paintPointer(g, chosen.xCmd - chosen.wimgCmd / 2 + 10, chosen.yCmd);
        }
    }

    /// <summary>Moves the choice by some buttons, without going round.</summary>
    public void choose(int by)
    {
        var count = buttons.size();
        if (by == 0 || count == 0)
        {
            return;
        }

        isChosenByKeys = count > 1;
        selected = AvMain.resetSelect(selected + by, count - 1, false);
        for (var i = 0; i < count; i++)
        {
            buttons.elementAt(i)!.isSelect = i == selected;
        }
    }

    public void performChosen() => buttons.elementAt(Math.Min(selected, buttons.size() - 1))?.perform();

    public void updatePointer()
    {
        foreach (var button in buttons)
        {
            button.updatePointer();
        }
    }
}
