namespace Vardeen.Fx;

/// <summary>How one kind of effect lives and looks. An effect has one, chosen by its number.</summary>
public abstract class EffectKind(MainEffect effect)
{
    protected const int Centred = mGraphics.HCENTER | mGraphics.VCENTER, Standing = mGraphics.HCENTER | mGraphics.BOTTOM;

    private readonly MainEffect effect = effect;

    /// <summary>Steps after which it ends.</summary>
    protected int life;

    protected int x
    {
        get => effect.x;
        set => effect.x = value;
    }

    protected int y
    {
        get => effect.y;
        set => effect.y = value;
    }

    /// <summary>The step, from 0.</summary>
    protected int f => effect.f;

    /// <summary>One step. It moves by its speed afterwards.</summary>
    public virtual void step()
    {
        if (f >= life)
        {
            end();
        }
    }

    public abstract void paint(mGraphics g);

    protected void end() => effect.removeEff();

    /// <summary>Draws a frame of a sheet, the last one for a number beyond it.</summary>
    protected static void draw(mGraphics g, FrameImage? sheet, int frame, int x, int y, int anchor = Centred, int trans = mGraphics.TRANS_NONE) =>
        sheet?.drawFrameEffectSkill(frame, x, y, trans, anchor, g);

    /// <summary>Draws the frames of a sheet again and again, one for each tick.</summary>
    protected static void drawLoop(mGraphics g, FrameImage? sheet, int tick, int x, int y, int anchor = Centred)
    {
        if (sheet is { nFrame: > 0 })
        {
            draw(g, sheet, tick % sheet.nFrame, x, y, anchor);
        }
    }

    /// <summary>Ages the particles of a trail and drops those that have lived so many steps.</summary>
    protected static void age(List<Point> trail, int steps)
    {
        foreach (var point in trail)
        {
            point.f++;
        }

        trail.RemoveAll(point => point.f > steps);
    }
}
