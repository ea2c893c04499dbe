namespace Vardeen.Ui;

/// <summary>What one step of a <see cref="Scroll"/> came to.</summary>
public struct ScrollResult
{
    public bool isDowning;
    public int selected;
    public bool isFinish;
}

/// <summary>A scrolled grid of equal items, or a thin scroll bar.</summary>
public sealed class Scroll
{
    public int cmx, cmy, cmtoX, cmtoY, cmxLim, cmyLim;
    public int selectedItem = -1;
    public bool FocusNew;

    public void setStyle(int nItem, int ITEM_SIZE, int xPos, int yPos, int width, int height, bool styleUPDOWN, int ITEM_PER_LINE)
    {
    }

    public void setClip(mGraphics g, int x, int y, int w, int h)
    {
    }

    public ScrollResult updateKey() => default;

    public void updatecm()
    {
    }

    public void setInfo(int x, int y, int h, int color)
    {
    }

    public void setYScrool(int yS, int yMax)
    {
    }

    public void paint(mGraphics g)
    {
    }
}
