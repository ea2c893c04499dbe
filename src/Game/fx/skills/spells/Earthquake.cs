/*
 * Shakes the screen on cast, then sets off two bursts at each point from pointsAtTargets(). Its
 * own paint() draws nothing.
 */
namespace Vardeen.Fx.Skills.Spells;

/// <summary>The ground breaks open under every target.</summary>
public sealed class Earthquake(EffectSkill effect) : SkillKind(effect)
{
    public override void cast()
    {
        life = 20;
        effect.indexSound = mSound.SOUND_PS_LV5;
        shakeScreen(16);
    }

    public override void step()
    {
        // Without this check each step of the life would pile new bursts on the same points.
        if (f == 0)
        {
            foreach (var point in pointsAtTargets())
            {
                burst(EffectEnd.END_ROCK, point.x, point.y);
                burst(EffectEnd.END_EFF_KIEM_LV6, point.x, point.y - 2);
            }
        }

        base.step();
    }

    public override void paint(mGraphics g)
    {
    }
}
