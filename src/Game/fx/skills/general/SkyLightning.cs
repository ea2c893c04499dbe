namespace Vardeen.Fx.Skills.General;

/// <summary>Lightning from the sky to the feet of the target.</summary>
public sealed class SkyLightning(EffectSkill effect) : LightningKind(effect)
{
    public override bool turnsCaster => false;

    public override void cast()
    {
        effect.toY = target!.y;
        strike(effect.toX + CRes.random_Am_0(20), MainScreen.cameraMain.yCam - 5, effect.toX, effect.toY);
        effect.play(mSound.SOUND_EFF_THIENTHACHROI);
        burst(EffectEnd.END_EFF_NAM_DAT, effect.toX, effect.toY + 10);
    }
}
