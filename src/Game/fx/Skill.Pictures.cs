namespace Vardeen.Fx;

// Icons by id.
public partial class Skill
{
    public static readonly mHashTable<int, MainImage> hashImageSkill = new();
}
