namespace Vardeen.Ui;

/// <summary>A scrolling list of commands: a tap or the confirm key performs a row.</summary>
public sealed class MainList
{
    public int value;
    public int cmx;

    public MainList(int x, int y, int maxW, int maxH, int itemH, int maxSize, int limX, int value, mVector<iCommand> vec)
    {
    }

    public void updateMenu()
    {
    }
}
