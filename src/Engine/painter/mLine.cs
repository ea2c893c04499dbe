namespace Vardeen.Painter;

/// <summary>One line of the painter's batch.</summary>
public sealed class mLine(int x1, int y1, int x2, int y2, int cl)
{
    public int x1 = x1, y1 = y1, x2 = x2, y2 = y2;
    internal uint color = mGraphics.pack(cl, 1);
}
