namespace Vardeen.Fx;

public partial class Skill
{
    public int lvMin;

    public void paint(mGraphics g, int x, int y, int achor)
    {
    }

    public string name = "";
}
