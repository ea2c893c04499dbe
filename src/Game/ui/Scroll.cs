namespace Vardeen.Ui;

/// <summary>What one step of a <see cref="Scroll"/> came to.</summary>
public struct ScrollResult
{
    public bool isDowning;

    /// <summary>The selected item, -1 for none.</summary>
    public int selected;

    /// <summary>The gesture ended in a selection.</summary>
    public bool isFinish;
}

/// <summary>A scrolled row or grid of equal items, or a thin scroll bar.</summary>
public sealed class Scroll
{
    private readonly ListNew list = new(0, 0, 0, 0, 0, 0, 0) { selectsByPointer = true, value = -1 };
    private bool styleUPDOWN = true;
    private int ITEM_PER_LINE = 1;
    private int selectedItem = -1;

    private int barX, barY, barH, color;
    private int hScroll, yScroll;

    public int cmx => styleUPDOWN ? 0 : list.cmx;

    public int cmy => styleUPDOWN ? list.cmx : 0;

    /// <summary>A grid passes the number of its lines as <paramref name="nItem"/>.</summary>
    public void setStyle(int nItem, int ITEM_SIZE, int xPos, int yPos, int width, int height, bool styleUPDOWN, int ITEM_PER_LINE)
    {
        this.styleUPDOWN = styleUPDOWN;
        this.ITEM_PER_LINE = ITEM_PER_LINE;
        list.x = xPos;
        list.y = yPos;
        list.maxW = width;
        list.maxH = height;
        list.itemH = ITEM_SIZE;
        list.maxSize = nItem;
        list.cmxLim = Math.Max(0, nItem * ITEM_SIZE - (styleUPDOWN ? height : width));
        list.cmtoX = Math.Min(list.cmtoX, list.cmxLim);
    }

    /// <summary>Clips to the view and moves the painter so that items are painted at their own places.</summary>
    public void setClip(mGraphics g, int x, int y, int w, int h)
    {
        g.translate(-g.getTranslateX(), -g.getTranslateY());
        g.setClip(x, y, w, h - 1);
        g.translate(-cmx, -cmy);
    }

    public ScrollResult updateKey()
    {
        var wasPressed = list.isPressed;
        var gesture = styleUPDOWN ? list.update_Pos_UP_DOWN() : list.updatePos_LEFT_RIGHT();
        if (list.isPressed && !wasPressed)
        {
            list.value = -1;
        }

        if (list.isPressed || gesture != Gesture.None)
        {
            selectedItem = itemUnderPointer();
        }

        return new ScrollResult { isDowning = list.isPressed, selected = selectedItem, isFinish = gesture != Gesture.None };
    }

    public void updatecm() => list.moveCamera();

    public void setInfo(int x, int y, int h, int color)
    {
        barX = x;
        barY = y;
        barH = h;
        this.color = color;
        hScroll = h - MainTabNew.wOneItem;
    }

    /// <summary>Moves the bar's thumb to an offset out of its limit, which is above 0.</summary>
    public void setYScrool(int yS, int yMax) => yScroll = hScroll * yS / yMax;

    public void paint(mGraphics g)
    {
        g.setColor(color);
        g.fillRect(barX - 2, barY - 1, 3, 1, mGraphics.isTrue);
        g.fillRect(barX - 3, barY, 1, barH - 1, mGraphics.isTrue);
        g.fillRect(barX + 1, barY, 1, barH - 1, mGraphics.isTrue);
        g.fillRect(barX - 2, barY + barH - 1, 3, 1, mGraphics.isTrue);
        g.fillRect(barX - 2, barY + yScroll, 3, MainTabNew.wOneItem, mGraphics.isTrue);
    }

    private int itemUnderPointer()
    {
        if (ITEM_PER_LINE < 2 || list.value < 0)
        {
            return list.value;
        }

        var column = (GameCanvas.px - list.x) / list.itemH;
        return column < ITEM_PER_LINE ? ITEM_PER_LINE * list.value + column : -1;
    }
}
