/*
 * Flies an orb to the aim point, then plays a burst there for six steps. cast() sets up both
 * pictures and the flight, and step() and paint() share life as the border between the two phases.
 */
namespace Vardeen.Fx.Skills.Spells;

/// <summary>An orb of the mage's own power, which bursts where the target stood.</summary>
public sealed class BurstingOrb(EffectSkill effect) : SkillKind(effect)
{
    private const int Speed = 14, BurstSteps = 6;

    private FrameImage? orb, flash;

    public override void cast()
    {
        effect.indexSound = mSound.SOUND_PS_LV2;
        y += 10;
        orb = new FrameImage(17);
        flash = new FrameImage(24);
        flyTo(effect.toX, effect.toY, Speed);
        effect.timeAddNum = life;
    }

    public override void step()
    {
        if (f >= life + BurstSteps)
        {
            end();
        }
    }

    public override void paint(mGraphics g)
    {
        if (f < life)
        {
            drawLoop(g, orb, f / 2, x, y);
        }
        else
        {
            // The six burst steps give frames 0, 0, 1, 1, 2, 2.
            draw(g, flash, (f - life) / 2, effect.toX, effect.toY);
        }
    }
}
