namespace Vardeen.Ui;

/// <summary>A scrolled panel's offset. Its owner paints the rows and decides what a tap means.</summary>
public class ListNew
{
    public int x, y, maxW, maxH;
    public int cmtoX, cmx, cmxLim;
    public int value;

    public ListNew(int x, int y, int maxW, int maxH, int itemH, int maxSize, int limX)
    {
    }

    public void moveCamera()
    {
    }

    public void update_Pos_UP_DOWN()
    {
    }

    public void updatePos_LEFT_RIGHT()
    {
    }

    public void updateMenuKey()
    {
    }

    public void updateMenu()
    {
    }
}
