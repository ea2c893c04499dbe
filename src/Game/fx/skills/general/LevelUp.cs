namespace Vardeen.Fx.Skills.General;

/// <summary>Somebody has gained a level: a ring of light at the feet, then the word that tells it.</summary>
public sealed class LevelUp(EffectSkill effect) : LightRays(effect, 180, 50)
{
    private const int Turn = 11;

    private FrameImage? ring, word;

    public override void cast()
    {
        base.cast();
        effect.indexSound = mSound.SOUND_EFF_CUONGHOA_OK;
        effect.levelPaint = -1;
        life = 23;
        ring = new FrameImage(65);
        word = new FrameImage(67);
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
        else
        {
            draw(g, word, 0, x, y + (Turn - f) * 2 - 50);
        }
    }
}
