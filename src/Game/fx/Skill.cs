namespace Vardeen.Fx;

public partial class Skill
{
    public int lvMin;

    public string name = "";
}
