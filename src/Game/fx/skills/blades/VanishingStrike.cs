namespace Vardeen.Fx.Skills.Blades;

/// <summary>The caster is not to be seen while the blades do their work, and then stands there at the end of a swing.</summary>
public abstract class VanishingStrike(EffectSkill effect) : SkillKind(effect)
{
    private const int SwingStep = 6, StruckPose = 5;

    /// <summary>Not before the first step: a crowded map may leave out the whole sight.</summary>
    protected void vanish() => (caster!.statuses.isTanHinh, caster.statuses.timeTanHinh) = (true, 0);

    protected void reappear()
    {
        caster!.statuses.isTanHinh = false;
        if (caster.Action is not (MainObject.AC_HIT or MainObject.AC_DIE))
        {
            caster.Action = MainObject.AC_FIRE;
            caster.casting.fplash = SwingStep;
            caster.frame = StruckPose;
        }
    }

    protected void stand()
    {
        if (caster!.Action == MainObject.AC_FIRE)
        {
            caster.Action = MainObject.AC_STAND;
        }
    }
}
