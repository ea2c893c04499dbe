/*
 * Burns a fire at the target's feet and leaves embers where the target has run. ClingingStrike
 * follows the target and calls leaveTrace, which fills embers; step ages them and paint draws
 * both.
 */
namespace Vardeen.Fx.Skills.Blades;

/// <summary>A fire that burns on the target.</summary>
public sealed class Blaze(EffectSkill effect, int sound, int firstBurst, int rise) : ClingingStrike(effect)
{
    private const int SmokeSteps = 7;

    private readonly List<Point> embers = [];
    private FrameImage? fire, ember;

    public override void cast()
    {
        base.cast();
        effect.indexSound = sound;
        fire = new FrameImage(83);
        ember = new FrameImage(68);
    }

    public override void step()
    {
        if (f == 0)
        {
            burst(firstBurst, x, y - rise);
        }

        // Ageing comes before base.step, which may add an ember, so a new one is not aged in the
        // step that made it. Once f reaches life, no more are added, and base.step waits until the
        // list is empty.
        age(embers, SmokeSteps);
        if (f < life || embers.Count == 0)
        {
            base.step();
        }
    }

    public override void paint(mGraphics g)
    {
        if (f < life)
        {
            paintFlickering(g, fire, y);
        }

        foreach (var point in embers)
        {
            drawLoop(g, ember, point.f / 2, point.x, point.y);
        }
    }

    protected override void leaveTrace(int x, int y) => embers.Add(new Point(x, y));
}
