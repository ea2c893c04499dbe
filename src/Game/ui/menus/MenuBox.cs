namespace Vardeen.Ui.Menus;

/// <summary>What the popup menu can show in place of a list of commands.</summary>
internal abstract class MenuBox(mVector<iCommand> items)
{
    public readonly mVector<iCommand> items = items;

    public abstract void paint(mGraphics g);

    public abstract void update();

    public abstract void updateKeys();
}
