/*
 * Moves an unseen point to the target's feet and shows it by the trail it drops: each step before
 * life leaves a spark at the current place, and age() handles the old ones. One flash plays at the
 * start and another at the aim point once life is reached.
 */
namespace Vardeen.Fx.Skills.Spells;

/// <summary>Sparks of cold that run to the target's feet and burst there.</summary>
public sealed class ShockBolt(EffectSkill effect) : SkillKind(effect)
{
    private const int Speed = 12, BurstSteps = 6, TrailSteps = 4;

    private readonly List<Point> trail = [];
    private FrameImage? spark, flash;
    private int fromX, fromY;

    public override void cast()
    {
        effect.indexSound = mSound.SOUND_PS_LV3;
        spark = new FrameImage(23);
        flash = new FrameImage(24);
        // A target must be set by now, since its position is read without a check.
        flyTo(target!.x, target.y, Speed);
        var (dx, dy) = ahead(20);
        (fromX, fromY) = (x + dx, y + dy + (effect.Direction == MainObject.DIR_UP ? 5 : 10));
    }

    public override void step()
    {
        age(trail, TrailSteps);
        if (f < life)
        {
            trail.Add(new Point(x, y));
        }
        else if (f >= life + BurstSteps && trail.Count == 0)
        {
            end();
        }
    }

    public override void paint(mGraphics g)
    {
        if (f < BurstSteps)
        {
            // Two steps for each frame: 0, 0, 1, 1, 2, 2.
            draw(g, flash, f / 2, fromX, fromY);
        }

        foreach (var point in trail)
        {
            drawLoop(g, spark, point.f, point.x, point.y);
        }

        if (f >= life && f < life + BurstSteps)
        {
            draw(g, flash, (f - life) / 2, effect.toX, effect.toY);
        }
    }
}
