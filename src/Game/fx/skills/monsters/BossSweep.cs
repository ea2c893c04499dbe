/*
 * Lays a spark on the beam at distance 100 in each step, while SweepingBeam turns the heading and
 * ends the effect. The spark is added after base.step(), so it sits on the new heading, and after
 * age(), so it is not aged in the step that makes it.
 */
namespace Vardeen.Fx.Skills.Monsters;

/// <summary>A boss turns with its beam, which leaves a bow of sparks behind.</summary>
public sealed class BossSweep(EffectSkill effect) : SweepingBeam(effect, lastHeading: 179, edge: 0x0AFE55)
{
    private const int Bow = 100, SparkSteps = 3;

    private readonly List<Point> sparks = [];
    private FrameImage? star, spark;

    public override void cast()
    {
        effect.timeAddNum = 3;
        x -= 6;
        y -= 15;
        moveAhead(20);
        star = new FrameImage(21);
        spark = new FrameImage(59);
    }

    public override void step()
    {
        age(sparks, SparkSteps);
        base.step();
        var (xSpark, ySpark) = at(Bow);
        sparks.Add(new Point(xSpark, ySpark));
        // With turns of 20 degrees the caster faces right up to heading 80 and left from 100 on.
        caster?.Direction = heading < 90 ? MainObject.DIR_RIGHT : MainObject.DIR_LEFT;
    }

    public override void paint(mGraphics g)
    {
        base.paint(g);
        drawLoop(g, star, f, x, y);
        foreach (var point in sparks)
        {
            drawLoop(g, spark, point.f, point.x, point.y);
        }
    }
}
