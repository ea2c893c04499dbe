namespace Vardeen.Fx.Bursts;

/// <summary>A short sight at a point: where a hit lands, a monster dies, a stone falls. What it looks like is its kind's.</summary>
public partial class EffectEnd : MainEffect
{
    /// <summary>The effect picture that <see cref="END_ENY"/> plays.</summary>
    internal readonly int image;

    /// <summary>When a burst ends that lasts until a time of the clock.</summary>
    internal readonly long until;

    /// <summary>Sparks on their way to another point.</summary>
    internal readonly int count;

    private readonly BurstKind? kind;

    public EffectEnd(int type, int x, int y) : this(type, (x, y))
    {
    }

    public EffectEnd(int type, int id, int x, int y) : this(type, (x, y), image: id)
    {
    }

    public EffectEnd(int type, int x, int y, long timeRemove) : this(type, (x, y), until: timeRemove)
    {
    }

    public EffectEnd(int type, int x, int y, int direction, sbyte levelPaint) : this(type, (x, y), direction: direction) =>
        this.levelPaint = levelPaint;

    public EffectEnd(int type, int x, int y, int xTo, int yTo, int num) : this(type, (x, y), (xTo, yTo), count: num) => f = 0;

    private EffectEnd(int type, (int x, int y) at, (int x, int y) to = default, int direction = 0, int image = 0, int count = 0, long until = 0)
    {
        typeEffect = type;
        setPosition(at.x, at.y, to.x, to.y);
        Direction = direction;
        this.image = image;
        this.count = count;
        this.until = until;
        f = -1;
        if (kinds.TryGetValue(type, out var make))
        {
            kind = make(this);
        }
        else
        {
            Guard.note($"Burst {type} isn't drawn yet");
        }
    }

    public override void update()
    {
        f++;
        if (kind == null)
        {
            removeEff();
        }
        else
        {
            kind.step();
        }
    }

    public override void paint(mGraphics g)
    {
        // Its first step sets it up.
        if (f >= 0)
        {
            kind?.paint(g);
        }
    }
}
