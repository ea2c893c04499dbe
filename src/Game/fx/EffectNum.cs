namespace Vardeen.Fx;

/// <summary>A number that floats up from an actor. Not drawn yet.</summary>
public class EffectNum : MainEffect
{
    public EffectNum(string strContent, int x, int y, int typeColor)
    {
        typeEffect = typeColor;
        this.x = x;
        this.y = y;
    }

    public override void update() => isStop = true;
}
