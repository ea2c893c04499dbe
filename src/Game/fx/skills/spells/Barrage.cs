namespace Vardeen.Fx.Skills.Spells;

/// <summary>Sends every target a shot of its own, which brings the damage, and is gone.</summary>
public class Barrage(EffectSkill effect, int shot, int sound) : SkillKind(effect)
{
    public override void cast()
    {
        effect.indexSound = sound;
        // A crowded map may leave out the shots, but the hit counts.
        if (!effect.isEff && caster!.typeObject != MainObject.CAT_MONSTER)
        {
            SkillHits.applyAtOnce(effect);
        }

        effect.isEff = true;
    }

    public override void step()
    {
        SkillStart.addForEach(shot, new Object_Effect_Skill((short)caster!.ID, caster.typeObject), effect.vecObjBeKill, 0);
        end();
    }

    public override void paint(mGraphics g)
    {
    }
}
