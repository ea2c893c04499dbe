namespace Vardeen.Fx.Skills.Monsters;

/// <summary>The beam of a castle pillar goes all the way round and sets every target on fire.</summary>
public sealed class PillarSweep(EffectSkill effect, int dx, int height, int edge) : SweepingBeam(effect, lastHeading: 359, edge)
{
    public override void cast()
    {
        effect.timeAddNum = 3;
        x += dx;
        y = caster!.y - height;
    }

    protected override void fade()
    {
        foreach (var record in effect.vecObjBeKill)
        {
            if (record.actor is { } actor)
            {
                burst(EffectEnd.END_EFF_REMOVE_MON_PHO_BANG, actor.x, actor.y);
                burst(EffectEnd.END_ROCK, actor.x, actor.y);
            }
        }
    }
}
