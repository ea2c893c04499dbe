/*
 * Keeps a changing set of short lines around its carrier. Old ones run out in step(), and new ones
 * come on even game ticks only while it is carried.
 */
namespace Vardeen.Fx.Skills.Statuses;

/// <summary>Lines of light that rise around a clone.</summary>
public sealed class CloneAura(EffectSkill effect) : Aura(effect)
{
    private readonly List<Line> lines = [];

    public override void step()
    {
        // The test also moves the line: RemoveAll calls it once for each, so moving and removing
        // share one pass.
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
        // Hides the lines without removing them; step() still moves them meanwhile.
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

    private void addLine()
    {
        // Needs a target, which isCarried has checked in step().
        var line = Line.rising(target!.x, target.y);
        line.idColor = EffectSkill.colorStar[0][CRes.random(3)];
        lines.Add(line);
    }
}
