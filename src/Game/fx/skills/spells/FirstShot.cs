namespace Vardeen.Fx.Skills.Spells;

/// <summary>The first skill of mages and gunners: nothing is seen of it until it lands.</summary>
public sealed class FirstShot(EffectSkill effect) : StraightShot(effect)
{
    public override void cast()
    {
        effect.indexSound = caster!.clazz == MainObject.PHAPSU ? mSound.SOUND_PS_LV1 : mSound.SOUND_SUNG_LV1;
        fly();
    }

    protected override void land() => GameScreen.addEffectEndKill(EffectEnd.END_FAR_NEAR, effect.toX, effect.toY);
}
