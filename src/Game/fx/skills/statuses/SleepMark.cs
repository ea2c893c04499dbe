/*
 * Draws the sleep picture above an actor, higher for a rider, while statuses.isSleep is set and hp
 * is above 0. Nothing shows in the first ten steps.
 */
namespace Vardeen.Fx.Skills.Statuses;

public sealed class SleepMark(EffectSkill effect) : StatusMark(effect)
{
    private const int Delay = 10, Head = 17;

    /// <summary>
    /// One round takes 13 steps: seven on frame 0, six on frame 1.
    /// </summary>
    private static readonly int[] frames = [0, 0, 0, 0, 0, 0, 0, 1, 1, 1, 1, 1, 1];

    protected override bool isOn(MainObject actor) => actor is { statuses.isSleep: true, hp: > 0 };

    protected override void set(MainObject actor, long until) => (actor.statuses.isSleep, actor.statuses.timeSleep) = (true, until);

    public override void paint(mGraphics g)
    {
        if (f >= Delay)
        {
            AvMain.imgSleep?.drawFrame(frames[f % frames.Length], x - 8, y - Head - mountHeight, mGraphics.TRANS_NONE, Standing, g);
        }
    }
}
