/*
 * Shifts the origin of an inherited laser beam up by 12 and ahead by 20, and only then charges it.
 */
namespace Vardeen.Fx.Skills.Monsters;

public sealed class BossLaser(EffectSkill effect) : LaserBeam(effect, sparkImage: 60, edge: 0x0AFE55)
{
    public override int hitSound => mSound.SOUND_PS_LV2;

    public override void cast()
    {
        y -= 12;
        moveAhead(20);
        charge();
    }
}
