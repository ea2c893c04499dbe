/*
 * Paints the bolts that BoltVolley keeps, over a whirl at the caster's feet.
 */
namespace Vardeen.Fx.Skills.Monsters;

/// <summary>Sharp leaves out of a whirl of them.</summary>
public sealed class LeafVolley(EffectSkill effect) : BoltVolley(effect)
{
    private FrameImage? leaf, whirl;

    public override void cast()
    {
        base.cast();
        leaf = new FrameImage(45);
        whirl = new FrameImage(37);
    }

    public override void paint(mGraphics g)
    {
        // The whirl stops at the end of life, but bolts still in the list are painted after that
        // too.
        if (f < life)
        {
            drawLoop(g, whirl, f / 2, x, y + (caster?.hOne ?? 0) / 2, Standing);
        }

        foreach (var bolt in bolts)
        {
            Bullets.paint_Bullet(g, leaf, bolt.frame, f, bolt.x, bolt.y);
        }
    }
}
