/*
 * Sets statuses.isDongBang on an actor and leaves the picture to a timed burst, so paint() is
 * empty. The mark ends when the flag is cleared or the actor dies.
 */
namespace Vardeen.Fx.Skills.Statuses;

/// <summary>Frozen in place. The ice is a burst of its own, which lasts as long.</summary>
public sealed class Freezing(EffectSkill effect) : StatusMark(effect)
{
    protected override bool isOn(MainObject actor) => actor.statuses.isDongBang && actor.Action != MainObject.AC_DIE;

    protected override void set(MainObject actor, long until) => (actor.statuses.isDongBang, actor.statuses.timeDongBang) = (true, until);

    public override void place(int id, sbyte category)
    {
        playAtOnce(mSound.SOUND_EFF_THIENTHACHROI);
        effect.levelPaint = -1;
        base.place(id, category);
        // Must follow base.place(), which looks the actor up and fills in timeDongBang, the time
        // handed to the burst.
        if (target is { } actor)
        {
            GameScreen.addEffectEndKill_Time(EffectEnd.END_EFF_DONG_BANG, actor.x, actor.y, actor.statuses.timeDongBang);
        }
    }

    public override void paint(mGraphics g)
    {
    }
}
