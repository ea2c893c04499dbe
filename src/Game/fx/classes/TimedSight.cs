namespace Vardeen.Fx.Classes;

/// <summary>
/// The sight of a skill whose every picture follows from its age alone, so that it keeps its pace whatever the frame rate.
/// It follows its caster and its target, and damages nobody.
/// </summary>
public abstract class TimedSight : MainEffect
{
    private const float TickMillis = 50;

    /// <summary>How far from both parties it may still be seen.</summary>
    private const int Reach = 140;

    protected readonly long bornAt = mSystem.currentTimeMillis();

    /// <summary>Ticks of 50 ms that it lives.</summary>
    protected float lifeTicks;

    protected TimedSight(MainObject source, MainObject? target)
    {
        (this.source, this.target) = (source, target);
        levelPaint = 1;
    }

    public MainObject source { get; }

    public MainObject? target { get; }

    /// <summary>Whom it is aimed at: the caster itself once the target is gone.</summary>
    public MainObject aim => target is { isRemove: false } ? target : source;

    /// <summary>Ticks of 50 ms since it was made.</summary>
    public float age() => (mSystem.currentTimeMillis() - bornAt) / TickMillis;

    public override void update() => isRemove |= source.isRemove || age() >= lifeTicks;

    public override void paint(mGraphics g)
    {
        if (!isRemove && (isNear(source) || isNear(aim)))
        {
            draw(g);
        }
    }

    protected abstract void draw(mGraphics g);

    /// <summary>Goes gently from 0 to 1.</summary>
    public static float smooth(float value)
    {
        var t = Math.Clamp(value, 0, 1);
        return t * t * (3 - 2 * t);
    }

    /// <summary>Goes gently from 0 to 1 while the value goes from one bound to the other.</summary>
    public static float smooth(float from, float to, float value) => from < to ? smooth((value - from) / (to - from)) : value >= to ? 1 : 0;

    public static float mix(float from, float to, float amount) => from + (to - from) * amount;

    public static int middleOf(MainObject actor) => actor.y - actor.hOne / 2;

    public static (float sine, float cosine) turn(float degrees) => MathF.SinCos(degrees * (MathF.PI / 180));

    /// <summary>Draws a frame of a strip as a square about a point.</summary>
    public static void drawFrame(mGraphics g, mImage? sheet, int frame, int frames, float x, float y, float size, float angle, float alpha, bool mirror) =>
        g.drawVfxFrame(sheet?.image, frame, frames, round(x), round(y), round(size), angle, Math.Clamp(alpha, 0, 1), mirror);

    private static int round(float value) => (int)MathF.Round(value);

    private static bool isNear(MainObject actor) => isInScreen(actor.x, actor.y, Reach, Reach);
}
