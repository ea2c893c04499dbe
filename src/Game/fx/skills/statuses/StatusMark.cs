namespace Vardeen.Fx.Skills.Statuses;

/// <summary>A status that holds an actor in its place. It lasts as long as the actor's own flag.</summary>
public abstract class StatusMark(EffectSkill effect) : SkillKind(effect)
{
    protected abstract bool isOn(MainObject actor);

    /// <summary>Sets the actor's flag, and when it ends.</summary>
    protected abstract void set(MainObject actor, long until);

    public override void place(int id, sbyte category)
    {
        effect.objBeKillMain = MainObject.get_Object(id, category);
        begin();
    }

    public override void renew()
    {
        if (target != null)
        {
            x = target.x;
            y = target.y;
        }

        begin();
    }

    public override void step()
    {
        if (target is not { isRemove: false } actor || !isOn(actor))
        {
            end();
        }
    }

    /// <summary>How much higher a rider's head is.</summary>
    protected int mountHeight => target is { typeMount: not -1 } rider ? rider.dyMount : 0;

    private void begin()
    {
        if (target != null)
        {
            target.resetXY();
            set(target, mSystem.currentTimeMillis() + effect.timeRemove * 1000L);
        }
    }
}
