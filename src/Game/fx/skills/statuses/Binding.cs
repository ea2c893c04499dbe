/*
 * Draws stone at an actor's feet while statuses.isBinded is set. place() plays the sound and lets
 * StatusMark set the flag, step 1 adds the shake and the bursts, and base.step() ends the mark
 * once the flag is gone.
 */
namespace Vardeen.Fx.Skills.Statuses;

/// <summary>Stone that has grown around the feet.</summary>
public sealed class Binding(EffectSkill effect) : StatusMark(effect)
{
    private const int Shake = 103, StepsPerFrame = 3, FirstHeld = 6, HeldSteps = 6;

    private readonly FrameImage stone = new(127);

    protected override bool isOn(MainObject actor) => actor.statuses.isBinded;

    /// <summary>
    /// A timeRemove of 0 clears the flag instead, and the mark then ends at its next step.
    /// </summary>
    protected override void set(MainObject actor, long until) => (actor.statuses.isBinded, actor.statuses.timeBind) = (effect.timeRemove != 0, until);

    public override void place(int id, sbyte category)
    {
        playAtOnce(mSound.SOUND_EFF_THIENTHACHROI);
        base.place(id, category);
    }

    public override void step()
    {
        if (f == 1 && target is { } actor)
        {
            shakeScreen(Shake);
            burst(EffectEnd.END_ROCK, actor.x, actor.y - 2);
            GameScreen.addEffectEndKill_Time(EffectEnd.END_EFF_NUT_DAT_BIND, actor.x, actor.y, actor.statuses.timeBind);
        }

        base.step();
    }

    public override void paint(mGraphics g)
    {
        if (target is { } actor)
        {
            // Frames 0 and 1 play once, then 2 and 3 repeat: f = 11 gives 11 / 3 = 3, and f = 12
            // goes back to 6 / 3 = 2.
            var held = f < FirstHeld ? f : FirstHeld + (f - FirstHeld) % HeldSteps;
            draw(g, stone, held / StepsPerFrame, actor.x + 2, actor.y + 8, Standing);
        }
    }
}
