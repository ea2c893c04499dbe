/*
 * Paints claws at the points kept by TargetStrike and bursts where that base class calls
 * breakOut(). The life of 16 is set after base.cast(), so this value stands.
 */
namespace Vardeen.Fx.Skills.Monsters;

/// <summary>Claws of water rise under every target.</summary>
public sealed class ClawStrike(EffectSkill effect) : TargetStrike(effect)
{
    private const int Rising = 4;

    private FrameImage? claws;

    public override void cast()
    {
        base.cast();
        playAtOnce(mSound.SOUND_EFF_BOSS_S_NUOC);
        life = 16;
        claws = new FrameImage(61);
    }

    protected override void breakOut(Point point) => burst(EffectEnd.END_PHAO_BANG, point.x, point.y);

    public override void paint(mGraphics g)
    {
        foreach (var point in points)
        {
            // While f runs from 0 to 4 the frames are 0, 0, 1, 1, 2; later each paint picks one at
            // random.
            draw(g, claws, f <= Rising ? f / 2 : CRes.random(2, 4), point.x, point.y, Standing);
        }
    }
}
