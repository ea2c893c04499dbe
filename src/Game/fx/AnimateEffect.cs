namespace Vardeen.Fx;

/// <summary>Weather. Not drawn yet: it ends with its first step.</summary>
public class AnimateEffect
{
    public const sbyte METEORS = 4, CLOUDS = 5;

    public readonly sbyte type;
    public bool isStop = true;
    public readonly mVector<Point> list = new();

    public AnimateEffect(sbyte type, bool isStart, int number, int timeLimit) => this.type = type;

    public static void updateWind()
    {
    }

    public void update()
    {
    }

    public void paint(mGraphics g)
    {
    }
}
