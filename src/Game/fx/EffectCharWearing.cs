namespace Vardeen.Fx;

/// <summary>An effect of a worn item.</summary>
public class EffectCharWearing(int type, int idimage)
{
    public readonly int type = type, idimage = idimage;

    public void update()
    {
    }

    public void paint(mGraphics g, int x, int y)
    {
    }
}
