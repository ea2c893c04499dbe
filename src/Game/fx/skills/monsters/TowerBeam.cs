namespace Vardeen.Fx.Skills.Monsters;

/// <summary>A beam from the top of a tower, which ends in the ground under its target.</summary>
public sealed class TowerBeam(EffectSkill effect) : LaserBeam(effect, edge: 0xFFF600)
{
    private const int Height = 86;

    public override int hitSound => mSound.SOUND_PS_LV2;

    public override void cast()
    {
        y -= Height;
        charge();
    }

    protected override (int x, int y) aimAt(MainObject target)
    {
        burst(EffectEnd.END_NUC_DAT, target.x, target.y + 5);
        burst(EffectEnd.END_KIEM_NUC_DAT_2, target.x, target.y);
        return (target.x, target.y);
    }
}
