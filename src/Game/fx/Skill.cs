namespace Vardeen.Fx;

public partial class Skill
{
    public string name = "";
}
