/*
 * Hands each record's target and hit points to a crack effect of its own, all in the first step,
 * and then ends, so there is nothing to paint here.
 */
namespace Vardeen.Fx.Skills.Monsters;

/// <summary>A crack in the ground for each target, which brings the damage.</summary>
public sealed class CrackVolley(EffectSkill effect) : SkillKind(effect)
{
    public override void cast()
    {
        effect.isEff = true;
        effect.timeAddNum = 0;
    }

    public override void step()
    {
        // The cracks carry the caster's ID and type, so without a caster none are made, yet the
        // effect still ends.
        if (caster != null)
        {
            foreach (var record in effect.vecObjBeKill)
            {
                GameScreen.addEffectKill(
                    EffectSkill.EFF_CRACK_EARTH, caster.ID, caster.typeObject, record.ID, record.tem, record.hpShow, record.hpLast);
            }
        }

        end();
    }

    public override void paint(mGraphics g)
    {
    }
}
