namespace Vardeen.Fx;

/// <summary>A beam that leaves its caster. Not drawn yet: it ends with its first step.</summary>
public class MagicBeam : IArrow
{
    public void set(int type, int x, int y, long power, short effect, MainObject owner, MainObject target)
    {
    }

    public void setEff(int tail, int end)
    {
    }

    public override void update() => wantDestroy = true;
}
