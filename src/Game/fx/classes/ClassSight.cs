namespace Vardeen.Fx.Classes;

/// <summary>What the skills of one of the two newer classes look like.</summary>
internal abstract class ClassSight(NewClassSkillEffect effect, string sheet, int frames)
{
    protected readonly NewClassSkillEffect effect = effect;

    private readonly mImage? sheet = SkillSheets.get(sheet);

    public bool hasSheet => !mImage.isEmpty(sheet);

    /// <summary>Ticks in which it moves, and those for which it stays a little longer.</summary>
    public abstract int motionTicks { get; }

    public virtual int restTicks => 0;

    /// <summary>Paints it at a progress from 0 to 1.</summary>
    public abstract void paint(mGraphics g, float p);

    protected void drawSprite(mGraphics g, int frame, float x, float y, float size, float angle, float alpha, bool mirror) =>
        TimedSight.drawFrame(g, sheet, frame, frames, x, y, size, angle, alpha, mirror);
}
