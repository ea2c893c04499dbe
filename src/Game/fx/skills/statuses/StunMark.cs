/*
 * Draws a looping picture above an actor while statuses.isStun is set. step() stores a point 25
 * above the actor before the base checks the flag, and paint() raises it further.
 */
namespace Vardeen.Fx.Skills.Statuses;

public sealed class StunMark(EffectSkill effect) : StatusMark(effect)
{
    private const int Lift = 25, Head = 17, StepsPerFrame = 3, Frames = 3;

    protected override bool isOn(MainObject actor) => actor.statuses.isStun;

    protected override void set(MainObject actor, long until) => (actor.statuses.isStun, actor.statuses.timeStun) = (true, until);

    public override void step()
    {
        if (target != null)
        {
            x = target.x;
            y = target.y - Lift;
        }

        base.step();
    }

    public override void paint(mGraphics g)
    {
        // A monster's picture sits 25 above its y, others' at 25 + 17 = 42, plus the mount's
        // height.
        var head = target is { typeObject: MainObject.CAT_MONSTER } ? 0 : Head;
        AvMain.imgStun?.drawFrame(f / StepsPerFrame % Frames, x, y - head - mountHeight, mGraphics.TRANS_NONE, Standing, g);
    }
}
