namespace Vardeen.Fx.Skills.General;

/// <summary>Somebody has gained a level: a ring of light at the feet, then the word that tells it.</summary>
public sealed class LevelUp(EffectSkill effect) : LightRays(effect, 180, 50)
{
    private const int Turn = 11, WordHeight = 72;

    private FrameImage? ring;

    public override void cast()
    {
        base.cast();
        effect.indexSound = mSound.SOUND_EFF_CUONGHOA_OK;
        effect.levelPaint = -1;
        life = 23;
        ring = new FrameImage(65);
    }

    public override void step()
    {
        if (f == 0 && caster != null)
        {
            GameScreen.addEffectKill(EffectSkill.EFF_LINE_LEVEL_UP, caster.ID, caster.typeObject, effect.vecObjBeKill);
        }

        follow();
        if (f < Turn)
        {
            twinkle();
        }
        else if (f == Turn)
        {
            burst(EffectEnd.END_EFF_LV_UP, x, y);

            // The ring lies on the ground, but nothing may hide the word.
            burst(EffectEnd.END_LEVEL_UP_REBUILD, x, y - WordHeight);
        }

        base.step();
    }

    public override void paint(mGraphics g)
    {
        drawLoop(g, ring, f / 4, x, y);
        if (f < Turn)
        {
            paintRays(g);
        }
    }
}
