namespace Vardeen.Ui;

/// <summary>An entry in a panel's list.</summary>
public abstract class PanelRow(int height, int gap)
{
    public readonly int height = height, gap = gap;

    /// <summary>Where it begins, from the top of the list.</summary>
    public int offset;

    public iCommand? button;

    /// <summary>Whether its button can be pressed now.</summary>
    public virtual bool isOpen => true;

    /// <summary>Paints it into a panel of that left edge and width.</summary>
    public abstract void paint(mGraphics g, int x, int y, int width);
}
