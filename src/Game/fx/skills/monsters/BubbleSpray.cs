/*
 * Starts the ring of MissileRing with equal speeds across and down, which makes it round, and
 * paints a splash beneath it for the first steps. The frames of the splash are f / 2, so f from 0
 * to 5 shows 0, 0, 1, 1, 2, 2.
 */
namespace Vardeen.Fx.Skills.Monsters;

/// <summary>A splash, and trembling bubbles that drift away from it.</summary>
public sealed class BubbleSpray(EffectSkill effect) : MissileRing(effect)
{
    private const int Speed = 8, SplashSteps = 5, Bubbles = 3, Tremor = 5;

    private FrameImage? splash;

    public override void cast()
    {
        playAtOnce(mSound.SOUND_EFF_BOSS_S_TOA);
        life = 20;
        effect.levelPaint = -1;
        effect.timeAddNum = 13;
        splash = new FrameImage(113);
        spread(81, Speed, Speed);
    }

    public override void paint(mGraphics g)
    {
        if (f <= SplashSteps)
        {
            drawLoop(g, splash, f / 2, x, y);
        }

        base.paint(g);
    }

    /// <summary>
    /// The tremor changes only the painted place; walls and the screen edge are tested against the
    /// missile's own position.
    /// </summary>
    protected override void paint(mGraphics g, Point missile, int x, int y) =>
        draw(g, sheet, CRes.random(Bubbles), x + CRes.random_Am_0(Tremor), y + CRes.random_Am_0(Tremor));
}
