namespace Vardeen.Fx.Skills.Statuses;

/// <summary>Something that goes with an actor for so many seconds, or for as long as it is there when that is 0.</summary>
public abstract class Aura(EffectSkill effect) : SkillKind(effect)
{
    private const int AfterLoss = 20;

    private long since = effect.time;

    protected bool isCarried => hasTarget && target!.Action != MainObject.AC_DIE;

    public override void place(int id, sbyte category)
    {
        effect.objBeKillMain = MainObject.get_Object(id, category);
        if (!hasTarget)
        {
            end();
        }
    }

    public override void renew() => since = GameCanvas.timeNow;

    public override void step()
    {
        var isOver = isCarried ? effect.timeRemove > 0 && GameCanvas.timeNow - since >= effect.timeRemove * 1000L : f > AfterLoss;
        if (isOver)
        {
            end();
        }
    }
}
