namespace Vardeen.Hud;

/// <summary>A countdown over the world. Not drawn yet.</summary>
public class TimecountDown
{
    public bool wantdestroy;

    public void update()
    {
    }

    public void paint(mGraphics g)
    {
    }
}
