namespace Vardeen.Fx.Skills.Monsters;

/// <summary>Snowballs out of the sky, which leave spikes of ice.</summary>
public sealed class FrozenStones(EffectSkill effect) : FallingStones(effect, 24, 7, 9)
{
    protected override void land(int x, int y)
    {
        burst(EffectEnd.END_EFF_DONG_BANG, x, y + 10);
        burst(EffectEnd.END_ICE_UP, x, y + 10);
    }
}
