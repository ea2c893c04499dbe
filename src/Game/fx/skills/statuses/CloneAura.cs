namespace Vardeen.Fx.Skills.Statuses;

/// <summary>Lines of light that rise around a clone.</summary>
public sealed class CloneAura(EffectSkill effect) : Aura(effect)
{
    private readonly List<Line> lines = [];

    public override void step()
    {
        lines.RemoveAll(static line =>
        {
            line.update();
            return line.f >= line.fRe;
        });
        if (isCarried && GameCanvas.gameTick % 2 == 0)
        {
            for (var i = CRes.random(1, 3); i > 0; i--)
            {
                addLine();
            }
        }

        base.step();
    }

    public override void paint(mGraphics g)
    {
        if (!hasTarget || target!.statuses.isTanHinh)
        {
            return;
        }

        foreach (var line in lines)
        {
            g.setColor(line.idColor);
            g.drawLine(line.x0, line.y0, line.x1, line.y1, mGraphics.isFalse);
        }
    }

    /// <summary>Short ones are slow and live longer.</summary>
    private void addLine()
    {
        var length = CRes.random(3, 12);
        var (speed, steps) = length switch
        {
            < 6 => (2, 16),
            < 9 => (4, 12),
            _ => (5, 9),
        };
        int xLine = target!.x + CRes.random_Am_0(15), yLine = target.y - CRes.random_Am_0(10);
        lines.Add(new Line
        {
            x0 = xLine,
            y0 = yLine,
            x1 = xLine,
            y1 = yLine - length,
            vy = -speed,
            fRe = steps,
            idColor = EffectSkill.colorStar[0][CRes.random(3)],
        });
    }
}
