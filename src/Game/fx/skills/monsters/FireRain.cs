/*
 * Supplies three images and the bursts of a landing; IceRain does the rest once letFall() has
 * started it.
 */
namespace Vardeen.Fx.Skills.Monsters;

/// <summary>Glowing rocks drop onto every target.</summary>
public sealed class FireRain(EffectSkill effect) : IceRain(effect, 114, 116, 115)
{
    public override void cast() => letFall();

    protected override void land(int x, int y)
    {
        burst(EffectEnd.END_ROCK_FIRE_BIG, x + 3, y + 10);
        burst(EffectEnd.END_PHAO_HOA, x, y);
        burst(EffectEnd.END_NUC_DAT, x, y);
    }
}
