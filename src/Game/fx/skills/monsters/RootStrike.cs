/*
 * Paints roots at the points of TargetStrike, with dust at the caster's feet and at the roots
 * during the first steps. Frames follow from f and life alone.
 */
namespace Vardeen.Fx.Skills.Monsters;

/// <summary>Roots break out of the ground under every target.</summary>
public sealed class RootStrike(EffectSkill effect) : TargetStrike(effect)
{
    private const int DustSteps = 5, Rising = 2;

    private FrameImage? roots, dust;

    public override void cast()
    {
        base.cast();
        playAtOnce(mSound.SOUND_EFF_THIENTHACHROI);
        life = 16;
        roots = new FrameImage(36);
        dust = new FrameImage(53);
    }

    protected override void breakOut(Point point) => burst(EffectEnd.END_ROCK, point.x, point.y);

    public override void paint(mGraphics g)
    {
        if (f <= DustSteps)
        {
            draw(g, dust, f / 2, x, y + (caster?.hOne ?? 0) / 2, Standing);
        }

        foreach (var point in points)
        {
            // They come up, writhe and sink again.
            var height = Math.Min(f, life - f);
            // With a life of 16, f of 0, 1, 2 gives frames 0, 1, 2, the steps from 3 to 13 pick at
            // random, and 14, 15, 16 give 2, 1, 0. Past the end the height is negative and is held
            // at 0.
            draw(g, roots, height <= Rising ? Math.Max(height, 0) : CRes.random(Rising, Rising + 2), point.x, point.y, Standing);
            if (f <= DustSteps)
            {
                draw(g, dust, f / 2, point.x, point.y + 10, Standing);
            }
        }
    }
}
