/*
 * Lets smoke drift upwards with a small random sideways speed. cast() first lifts the start by up
 * to half the caster's height, while place() keeps the point as given.
 */
namespace Vardeen.Fx.Skills.Statuses;

/// <summary>A puff of smoke that rises from an actor or a point.</summary>
public sealed class SmokePuff(EffectSkill effect) : SkillKind(effect)
{
    private readonly FrameImage smoke = new(9);

    public override bool? showsDamage => false;

    public override bool turnsCaster => false;

    public override void cast()
    {
        // The bound stays at 1 or more even when hOne is 0 or 1.
        y -= CRes.random(Math.Max(caster!.hOne / 2, 1));
        rise();
    }

    public override void place(int id, sbyte category) => rise();

    public override void paint(mGraphics g) => drawLoop(g, smoke, f / 4, x, y);

    private void rise()
    {
        life = 16;
        effect.vx = CRes.random_Am_0(2);
        effect.vy = -2;
    }
}
