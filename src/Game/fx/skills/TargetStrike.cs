namespace Vardeen.Fx.Skills;

/// <summary>Something breaks out of the ground under every target at once, and the screen shakes.</summary>
public abstract class TargetStrike(EffectSkill effect) : SkillKind(effect)
{
    private const int Shake = 103;

    protected List<Point> points { get; private set; } = [];

    public override void cast() => points = pointsAtTargets();

    public override void step()
    {
        if (f == 1)
        {
            shakeScreen(Shake);
            foreach (var point in points)
            {
                breakOut(point);
            }
        }

        base.step();
    }

    /// <summary>What is seen around a target when it begins.</summary>
    protected abstract void breakOut(Point point);
}
