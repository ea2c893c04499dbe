namespace Vardeen.Fx.Skills.Monsters;

/// <summary>A beam that sweeps over the ground from the right, down and to the left, and then grows thin.</summary>
public abstract class SweepingBeam(EffectSkill effect, int lastHeading, int edge) : SkillKind(effect)
{
    private const int Turn = 20, Thickness = 4, Shortest = 320;

    private int thickness = Thickness;

    /// <summary>In degrees.</summary>
    protected int heading { get; private set; }

    public override int hitSound => mSound.SOUND_PS_LV2;

    public override void step()
    {
        if (f > 0)
        {
            heading += Turn;
        }

        if (heading > lastHeading)
        {
            heading = lastHeading;
            thickness--;
        }

        if (thickness == 0)
        {
            fade();
            end();
        }
    }

    public override void paint(mGraphics g)
    {
        var reach = Math.Max(Math.Max(GameCanvas.w, GameCanvas.h), Shortest);
        var (xEnd, yEnd) = at(reach);

        // Its width lies across it.
        var isUpright = heading % 180 is > 45 and < 135;
        for (var i = 0; i < thickness; i++)
        {
            var (dx, dy) = isUpright ? (i, 0) : (0, i);
            g.setColor(i == thickness - 1 ? edge : 0xFFFFFF);
            g.drawLine(x + dx, y + dy, xEnd + dx, yEnd + dy, mGraphics.isFalse);
            g.drawLine(x - dx, y - dy, xEnd - dx, yEnd - dy, mGraphics.isFalse);
        }
    }

    /// <summary>The beam is over.</summary>
    protected virtual void fade()
    {
    }

    /// <summary>A point of the beam.</summary>
    protected (int x, int y) at(int distance) => (x + CRes.cos(heading) * distance / 1024, y + CRes.sin(heading) * distance / 1024);
}
