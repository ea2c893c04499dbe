namespace Vardeen.Fx.Bursts;

/// <summary>The burst at the end of a skill. No kind is drawn yet: each ends with its first step.</summary>
public class EffectEnd : MainEffect
{
    public EffectEnd(int type, int x, int y)
    {
        typeEffect = type;
        this.x = x;
        this.y = y;
    }

    public EffectEnd(int type, int id, int x, int y) : this(type, x, y)
    {
    }

    public EffectEnd(int type, int x, int y, int direction, sbyte levelPaint) : this(type, x, y)
    {
        Direction = direction;
        this.levelPaint = levelPaint;
    }

    public EffectEnd(int type, int x, int y, long timeRemove) : this(type, x, y)
    {
    }

    public override void update() => isRemove = true;
}
