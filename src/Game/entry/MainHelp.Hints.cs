namespace Vardeen.Entry;

public partial class MainHelp
{
    /// <summary>The menu row that the tutorial points at, or -1.</summary>
    public int itemMenuHelp() => -1;

    public void paintPopup(mGraphics g, int x, int y, int w, int h, int archor, string[] lines)
    {
    }
}
