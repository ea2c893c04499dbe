namespace Vardeen.Fx.Classes;

/// <summary>A skill of the painter or the spearman: a beast of ink or a spear that flies, swings and fades.</summary>
public sealed class NewClassSkillEffect : TimedSight
{
    private const int Skills = 23, LingerTicks = 6;

    private readonly ClassSight? sight;

    public NewClassSkillEffect(MainObject source, MainObject? target, mVector<MainObject>? targetVector, int clazz, int skillIndex) : base(source, target)
    {
        targets = targetVector;
        skillIndex = Math.Clamp(skillIndex, 0, Skills - 1);
        sight = clazz switch
        {
            ClassDefinitions.HOA_SU => new PainterSight(this, skillIndex),
            ClassDefinitions.THUONG_SI => new SpearSight(this, skillIndex),
            _ => null,
        };
        isRemove = sight == null;
        lifeTicks = (sight?.motionTicks ?? 0) + (sight?.restTicks ?? 0) + LingerTicks;
    }

    /// <summary>Everyone whom the skill hits.</summary>
    internal mVector<MainObject>? targets { get; }

    /// <summary>1 until it fades in the last part of its life.</summary>
    internal float fade() => 1 - smooth(0.72f, 1, age() / lifeTicks);

    public override void update()
    {
        base.update();
        isRemove |= sight?.hasSheet != true;
    }

    protected override void draw(mGraphics g)
    {
        if (sight is { hasSheet: true })
        {
            sight.paint(g, Math.Clamp(age() / sight.motionTicks, 0, 1));
        }
    }
}
