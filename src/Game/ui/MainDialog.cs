namespace Vardeen.Ui;

/// <summary>Base of what the canvas shows in its two dialog slots.</summary>
public class MainDialog : AvMain
{
    public int xDia, yDia, wDia, hDia;
    public int type;
    public string[]? strinfo;
}
