namespace Vardeen.Hud;

public partial class TimecountDown
{
    public bool wantdestroy;

    public void update()
    {
    }

    public void paint(mGraphics g)
    {
    }
}
