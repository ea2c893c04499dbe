/*
 * Sets five blades in a ring around the target, pulls them in together and sends sparks through
 * the middle. step moves the ring's centre and heading and fires the burst, while paint works out
 * every position from f alone. The sparks keep the place and heading they had at cast, even when
 * the ring follows the target. life is not set, so the end comes from LastSpark.
 */
namespace Vardeen.Fx.Skills.Blades;

/// <summary>Five blades around the target, which all thrust at once.</summary>
public sealed class ClosingBlades(EffectSkill effect) : SkillKind(effect)
{
    private const int Radius = 32, Thrust = 6, Meeting = 8, LastSpark = 16, SparkSpeed = 5, Between = 72, Turn = 5;

    private FrameImage? blade, brightBlade, spark;
    private int phase, sparkPhase, sparkX, sparkY;

    public override void cast()
    {
        effect.indexSound = mSound.SOUND_2KIEM_LV4_5KIEM;
        blade = new FrameImage(15);
        brightBlade = new FrameImage(26);
        spark = new FrameImage(17);
        (x, y) = (sparkX, sparkY) = (effect.toX, effect.toY);
        phase = sparkPhase = CRes.random(360);
    }

    public override void step()
    {
        // The ring stops following at step 5, one step before the thrust. It turns by 5 only in
        // steps where the target has moved.
        if (f < Thrust - 1 && hasTarget && target!.Action != MainObject.AC_DIE)
        {
            var middle = target.y - target.hOne / 2;
            if (target.x != x || middle != y)
            {
                (x, y) = (target.x, middle);
                phase += Turn;
            }
        }

        if (f == Meeting)
        {
            burst(EffectEnd.END_KILL_2KIEM_LV2_BEGIN, x, y);
        }

        if (f > LastSpark)
        {
            end();
        }
    }

    public override void paint(mGraphics g)
    {
        for (var i = 0; i < 5; i++)
        {
            // Five headings 72 apart fill the circle. The radius drops from 32 to 16 at step 6.
            var (dx, dy) = toward(phase + i * Between, f < Thrust ? Radius : Radius / 2);
            if (f < Meeting)
            {
                // The angle is taken of the reversed offset, so each blade points inward.
                Bullets.paint_Bullet(g, f / 2 % 2 == 1 ? brightBlade : blade, Bullets.setFrameAngle(CRes.angle(-dx, -dy)), f, x + dx, y + dy);
            }

            (dx, dy) = toward(sparkPhase + i * Between, Radius - SparkSpeed * (f + 1));
            drawLoop(g, spark, f, sparkX + dx, sparkY + dy);
        }
    }

    private static (int dx, int dy) toward(int heading, int distance)
    {
        heading = CRes.fixangle(heading);
        // The sine and cosine are scaled by 1000, so multiply before dividing or the whole-number
        // division loses the fraction.
        return (CRes.cos(heading) * distance / 1000, CRes.sin(heading) * distance / 1000);
    }
}
