/*
 * Sends the caster in a straight line through the target and some way beyond. cast finds the end
 * point and the flight, and step hides the caster, moves it at once and lays a trail while f is
 * below life. The caster shows again at f == life, but the effect ends only when the trail has
 * emptied. The actor's place is thus settled in the first step, and what is seen afterwards is
 * only the streak.
 */
namespace Vardeen.Fx.Skills.Blades;

/// <summary>The caster rushes through the target, too fast to be seen.</summary>
public sealed class Dash(EffectSkill effect) : VanishingStrike(effect)
{
    private const int Speed = 20, Furthest = 120, Stride = 10, TrailSteps = 2;

    private readonly List<Point> trail = [];
    private FrameImage? streak;

    public override int hitSound => mSound.SOUND_2KIEM_LV3_PHANTHAN;

    public override void cast()
    {
        // The local function at reads x and y, so y must be set before any point is worked out.
        y = caster!.y;
        streak = new FrameImage(50);

        int dx = target!.x - x, dy = target.y - y;
        var heading = CRes.angle(dx, dy);
        var distance = MainObject.getDistance(dx, dy);
        var (endX, endY) = at(distance);
        // The end moves on by 10 until a blocked point or until distance passes 120, and the last
        // free point is kept. From 95 it tries 105, 115 and 125, then stops. A target further than
        // 120 away gets no extra length.
        while (distance <= Furthest)
        {
            distance += Stride;
            var (nextX, nextY) = at(distance);
            if (!MainObject.isFree(nextX, nextY))
            {
                break;
            }

            (endX, endY) = (nextX, nextY);
        }

        flyTo(endX, endY, Speed);
        // This has to follow flyTo, as nothing else here sets life. The lower bound of 1 keeps the
        // hit out of step 0, where the caster vanishes.
        effect.timeAddNum = Math.Max(life / 2, 1);

        (int x, int y) at(int far) => (x + CRes.cos(heading) * far / 1000, y + CRes.sin(heading) * far / 1000);
    }

    public override void step()
    {
        if (f == effect.timeAddNum && target != null)
        {
            burst(EffectEnd.END_KILL_2KIEM_LV2, target.x, target.y - target.hOne / 2);
        }

        age(trail, TrailSteps);
        if (f < life)
        {
            if (f == 0)
            {
                vanish();
                burst(EffectEnd.END_KILL_2KIEM_LV2_BEGIN, x, y - caster!.hOne / 2);
                moveCaster(x + effect.vx * (life - 1), y + effect.vy * (life - 1));
            }

            trail.Add(new Point(x, y - 10));
            return;
        }

        if (f == life)
        {
            reappear();
        }

        if (trail.Count == 0)
        {
            stand();
            caster!.isWater = GameScreen.isWater(caster.x, caster.y);
            end();
        }
    }

    public override void paint(mGraphics g)
    {
        foreach (var point in trail)
        {
            drawLoop(g, streak, point.f, point.x, point.y);
        }
    }

    /// <summary>Others stand where their dash ends. The player's own place is for the server to change.</summary>
    private void moveCaster(int toX, int toY)
    {
        var actor = caster!;
        // The landing point comes from the speed and life and need not be the one cast tested, so
        // it is tested too. If it is blocked, the caster stays where it was.
        if (!MainObject.isFree(toX, toY))
        {
            return;
        }

        (actor.toX, actor.toY) = (toX, toY);
        if (actor == GameScreen.player)
        {
            (actor.xStand, actor.yStand) = (actor.casting.xFire, actor.casting.yFire) = (toX, toY);
        }
        else
        {
            (actor.x, actor.y) = (toX, toY);
        }
    }
}
