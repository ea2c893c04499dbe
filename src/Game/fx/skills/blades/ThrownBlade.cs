/*
 * Sends a crescent toward the target's place and breaks the ground there. cast sets the flight,
 * step drops a point at each place passed and paint draws those points. After the flight the dust
 * plays for six steps, and the effect ends when the trail is empty too.
 */
namespace Vardeen.Fx.Skills.Blades;

/// <summary>A crescent that the sword sends along the ground. The ground breaks where it ends.</summary>
public sealed class ThrownBlade(EffectSkill effect) : SkillKind(effect)
{
    private const int Speed = 14, TrailSteps = 6, BurstSteps = 6;

    private readonly List<Point> trail = [];
    private FrameImage? crescent, dust;
    private int turn;

    public override void cast()
    {
        effect.indexSound = mSound.SOUND_KIEM_LV3;
        crescent = new FrameImage(8);
        dust = new FrameImage(53);
        y += effect.Direction == MainObject.DIR_UP ? 5 : 10;
        moveAhead(20);
        flyTo(target!.x, target.y, Speed);
        // The turn is read from the speed, so it has to come after flyTo.
        turn = Bullets.turn(effect.vx, effect.vy);
        effect.toY = target.y + target.hOne / 4;
    }

    public override void step()
    {
        age(trail, TrailSteps);
        if (f <= life)
        {
            trail.Add(new Point(x, y));
        }
        else if (f == life + 1)
        {
            shakeScreen(103);
        }
        else if (f >= life + BurstSteps && trail.Count == 0)
        {
            end();
        }
    }

    public override void paint(mGraphics g)
    {
        foreach (var point in trail)
        {
            // The crescent has no drawing of its own: the newest trail point is its head and the
            // older ones its fading tail.
            draw(g, crescent, point.f / 2, point.x, point.y, trans: turn);
        }

        if (f >= life && f < life + BurstSteps)
        {
            // From f == life on, pictures 0, 1 and 2 last two steps each.
            drawLoop(g, dust, (f - life) / 2, effect.toX, effect.toY, Standing);
        }
    }
}
