namespace Vardeen.Fx.Skills;

/// <summary>
/// How one kind of skill effect lives and looks. It is set up by <see cref="cast"/> or by <see cref="place"/>; the effect
/// does the rest: it turns the caster, plays the sounds, and shows the damage.
/// </summary>
public abstract class SkillKind(EffectSkill effect) : EffectKind(effect)
{
    protected readonly EffectSkill effect = effect;

    protected MainObject? caster => effect.objKill;

    /// <summary>The actor that it is aimed at or marks.</summary>
    protected MainObject? target => effect.objBeKillMain;

    protected bool hasTarget => target is { isRemove: false, isStop: false };

    /// <summary>Whether the caster turns to the target.</summary>
    public virtual bool turnsCaster => true;

    /// <summary>Whether its numbers are a gain of the target's, which doesn't hurt.</summary>
    public virtual bool isGain => false;

    /// <summary>Played when the damage shows; -1 for none.</summary>
    public virtual int hitSound => -1;

    /// <summary>An actor does it to another. It stands at the middle of the caster and is aimed at the middle of the target.</summary>
    public virtual void cast()
    {
    }

    /// <summary>It appears at a point, and may belong to an actor.</summary>
    public virtual void place(int id, sbyte category)
    {
    }

    /// <summary>The server has prolonged a status.</summary>
    public virtual void renew()
    {
    }

    /// <summary>Sends it straight to a point, which it reaches when its life is over.</summary>
    protected void flyTo(int toX, int toY, int speed)
    {
        var dx = toX == x ? 1 : toX - x;
        var dy = toY == y ? 1 : toY - y;
        life = Math.Max(MainObject.getDistance(dx, dy) / speed, 1);
        effect.vx = dx / life;
        effect.vy = dy / life;
    }
}
