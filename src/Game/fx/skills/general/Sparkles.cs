/*
 * Sends batches of light lines through one point until `timeRemove` is reached. It starts in one
 * of two ways: `cast` goes to the caster's weapon and takes the colours by class, while `place`
 * needs no caster, stays where it is and picks the colours at random. Both add the first batch and
 * set `next`, the step at which `step` clears the lines and adds more or ends.
 */
namespace Vardeen.Fx.Skills.General;

/// <summary>Lines of light that run together in the caster's weapon, or at a point for so many milliseconds.</summary>
public sealed class Sparkles(EffectSkill effect, int speed = 5, int pause = 4) : WeaponLight(effect)
{
    private const int Shortest = 10, Longest = 20;

    private readonly LineSwarm lines = new();
    private int[] colors = [];

    /// <summary>The step with the next lines.</summary>
    private int next;

    public override void cast()
    {
        colors = EffectSkill.colorStar[caster!.clazz == MainObject.SONGKIEM ? 1 : 0];
        goToWeapon();
        next = 2;
        add();
    }

    public override void place(int id, sbyte category)
    {
        colors = EffectSkill.colorStar[CRes.random(2)];
        next = CRes.random(pause, pause + 2);
        add();
    }

    public override void step()
    {
        lines.step();
        if (f < next)
        {
            return;
        }

        lines.clear();
        // Asked only when a batch is due, so the last lines are not cut off halfway.
        if (GameCanvas.timeNow - effect.time >= effect.timeRemove)
        {
            end();
            return;
        }

        next = f + CRes.random(pause, pause + 2);
        add();
    }

    public override void paint(mGraphics g) => lines.paint(g);

    private void add() => lines.addCrossing(x, y, speed, Shortest, Longest, colors);
}
