namespace Vardeen.Ui;

/// <summary>A soft key, a menu row or a free-standing button, and the way from its tap to the code that acts.</summary>
public partial class iCommand
{
    public string? caption;
    public sbyte indexMenu;
    public int subIndex = -1;
    public AvMain? Pointer;
    public object? obj;

    public iCommand()
    {
    }

    public iCommand(string? caption, int type, AvMain? pointer = null)
    {
        this.caption = caption;
        indexMenu = (sbyte)type;
        Pointer = pointer;
    }

    public iCommand(string? caption, int type, int subType, AvMain? pointer) : this(caption, type, pointer) => subIndex = subType;

    public iCommand(string? caption, int type, object obj, AvMain? pointer) : this(caption, type, pointer) => this.obj = obj;

    public void perform()
    {
    }
}
