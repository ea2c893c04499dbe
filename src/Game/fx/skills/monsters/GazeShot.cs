namespace Vardeen.Fx.Skills.Monsters;

/// <summary>A flash of the eyes, and a bolt that bursts in the same light.</summary>
public sealed class GazeShot(EffectSkill effect) : BulletShot(effect, 135)
{
    public override void cast()
    {
        effect.indexSound = mSound.SOUND_EFF_BOSS_S_PHONG;
        y += 8;
        burst(EffectEnd.END_EFF_Medusa_ATK, caster!.x + (caster.Direction == MainObject.DIR_RIGHT ? -10 : 10), caster.y - 20);
        fire(16);
    }

    protected override void land(MainObject target) => burst(EffectEnd.END_EFF_Medusa_ATK, effect.toX, effect.toY + target.hOne / 4);
}
