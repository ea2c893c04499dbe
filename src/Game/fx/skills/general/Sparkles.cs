namespace Vardeen.Fx.Skills.General;

/// <summary>Lines of light that run together in the caster's weapon, or at a point for so many milliseconds.</summary>
public sealed class Sparkles(EffectSkill effect) : SkillKind(effect)
{
    private const int Speed = 5, Shortest = 10, Longest = 20;

    private readonly LineSwarm lines = new();
    private int[] colors = [];

    /// <summary>The step with the next lines.</summary>
    private int next;

    public override bool? showsDamage => false;

    public override bool turnsCaster => false;

    public override void cast()
    {
        colors = EffectSkill.colorStar[caster!.clazz == MainObject.SONGKIEM ? 1 : 0];
        var (dx, dy) = weapon();
        x += dx;
        y += dy - caster.hOne / 2;
        next = 2;
        add();
    }

    public override void place(int id, sbyte category)
    {
        colors = EffectSkill.colorStar[CRes.random(2)];
        next = CRes.random(4, 6);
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
        if (GameCanvas.timeNow - effect.time >= effect.timeRemove)
        {
            end();
            return;
        }

        next = f + CRes.random(4, 6);
        add();
    }

    public override void paint(mGraphics g) => lines.paint(g);

    private void add() => lines.addCrossing(x, y, Speed, Shortest, Longest, colors);

    /// <summary>Where each class holds its weapon, for each facing: down, up, left, right.</summary>
    private (int dx, int dy) weapon()
    {
        (int, int)[] places = effect.subType switch
        {
            0 => [(-8, 20), (8, 40), (15, 20), (-15, 20)],
            1 => [(0, 45), (0, 10), (-16, 30), (18, 30)],
            3 => [(8, 25), (5, 45), (13, 35), (-13, 35)],
            4 => [(-15, 17), (15, 33), (3, 11), (-3, 11)],
            _ => [],
        };
        return (uint)effect.Direction < (uint)places.Length ? places[effect.Direction] : default;
    }
}
