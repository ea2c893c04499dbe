/*
 * Strikes a bolt from 50 above the shifted origin to the aim, and bursts 20 below the aim.
 */
namespace Vardeen.Fx.Skills.Monsters;

/// <summary>Violet lightning from the top of a tower.</summary>
public sealed class TowerLightning(EffectSkill effect) : LightningKind(effect, edge: 0xAC19BF, core: 0xE6A7E8)
{
    private const int Height = 50;

    public override void cast()
    {
        effect.indexSound = mSound.SOUND_SUNG_LV4_SET;
        moveAhead(10);
        strike(x, y - Height, effect.toX, effect.toY);
        // This extra sound is played just for a caster that is the player of this screen.
        if (caster == GameScreen.player)
        {
            playAtOnce(mSound.SOUND_EFF_THIENTHACHROI);
        }

        burst(EffectEnd.END_EFF_NAM_DAT, effect.toX, effect.toY + 20);
    }
}
