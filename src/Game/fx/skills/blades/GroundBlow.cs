/*
 * Breaks the ground under the target with one shake, a rock burst and a short picture. cast fixes
 * both places from the target's position, so nothing follows it if it moves. step fires the bursts
 * at f == 0 only.
 */
namespace Vardeen.Fx.Skills.Blades;

/// <summary>A blow that breaks the ground under the target.</summary>
public sealed class GroundBlow(EffectSkill effect) : SkillKind(effect)
{
    private FrameImage? sheet;

    public override void cast()
    {
        life = 6;
        effect.timeAddNum = 3;
        effect.indexSound = mSound.SOUND_KIEM_LV2;
        sheet = new FrameImage(53);
        shakeScreen(103);
        // With a height of 40, the picture stands 10 below the target's y and the bursts come 10
        // above it.
        var quarter = target!.hOne / 4;
        (x, y) = (target.x, target.y + quarter);
        (effect.toX, effect.toY) = (target.x, target.y - quarter);
    }

    public override void step()
    {
        if (f == 0)
        {
            burst(EffectEnd.END_ROCK, effect.toX, effect.toY);
            if (GameScreen.isWater(effect.toX, effect.toY))
            {
                burst(EffectEnd.END_EFF_WATER_BIG, effect.toX, effect.toY);
            }
        }

        base.step();
    }

    public override void paint(mGraphics g) => drawLoop(g, sheet, f / 2, x, y, Standing);
}
