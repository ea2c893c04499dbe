/*
 * Follows the target with a HomingFlight that gives the next point in each step, and throws up
 * earth at every second one. The effect ends silently if the target is gone, or with a tornado at
 * the target when the flight gives no further point.
 */
namespace Vardeen.Fx.Skills.Monsters;

/// <summary>A whirlwind that runs after its target and tears up the ground.</summary>
public sealed class RollingWhirlwind(EffectSkill effect) : SkillKind(effect)
{
    private const int GustSteps = 5;

    private FrameImage? wind, gust;
    private HomingFlight? flight;
    private int xStart, yStart;

    public override void cast()
    {
        playAtOnce(mSound.SOUND_EFF_BOSS_S_PHONG);
        life = 60;
        // The start is taken after y has moved to the caster's own, and kept because x and y
        // travel on while the gust stays behind.
        y = caster!.y;
        (xStart, yStart) = (x, y);
        wind = new FrameImage(63);
        gust = new FrameImage(107);
        // The flight is given life, so life must be set before this.
        flight = new HomingFlight(HomingFlight.headingOf(effect.Direction), 0, 2048, life);
    }

    public override void step()
    {
        if (target == null)
        {
            end();
            return;
        }

        if (flight?.next(x, y, target.x, target.y) is not var (xNext, yNext))
        {
            burst(EffectEnd.END_EFF_TORNADO, target.x, target.y - 20);
            end();
            return;
        }

        (x, y) = (xNext, yNext);
        if (f % 2 == 0)
        {
            burst(EffectEnd.END_ROCK, x, y);
            burst(EffectEnd.END_EFF_CAY_DAT, x, y - 2);
        }
    }

    public override void paint(mGraphics g)
    {
        if (f <= GustSteps)
        {
            draw(g, gust, f / 2, xStart, yStart, Standing);
        }

        drawLoop(g, wind, f / 2, x, y, Standing);
    }
}
