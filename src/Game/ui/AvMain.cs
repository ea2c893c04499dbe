namespace Vardeen.Ui;

/// <summary>Root of every view: three soft keys and the hooks through which the canvas drives it.</summary>
public partial class AvMain
{
    public iCommand? left;
    public iCommand? right;
    public iCommand? center;

    public virtual void paint(mGraphics g)
    {
    }

    public virtual void update()
    {
    }

    public virtual void keypress(int keyCode)
    {
    }

    public virtual void commandPointer(int index, object obj)
    {
    }

    public virtual void commandTab(int index, int subIndex)
    {
    }

    public virtual void commandMenu(int index, int subIndex)
    {
    }

    public virtual void commandPointer(int index, int subIndex)
    {
    }

    public virtual void updatekey()
    {
    }

    public virtual void updatePointer()
    {
    }

    public void paintCmd(mGraphics g)
    {
    }

    public void paintCmd_OnlyText(mGraphics g)
    {
    }

    /// <summary>Keeps a selection inside 0 to <paramref name="max"/>, wrapping around when <paramref name="isreset"/>.</summary>
    public static int resetSelect(int select, int max, bool isreset)
    {
        if (select < 0)
        {
            return isreset ? max : 0;
        }

        return select > max ? (isreset ? 0 : max) : select;
    }
}
