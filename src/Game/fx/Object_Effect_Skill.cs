namespace Vardeen.Fx;

/// <summary>One target of a skill.</summary>
public partial class Object_Effect_Skill
{
    public short ID;
}
