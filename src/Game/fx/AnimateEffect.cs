namespace Vardeen.Fx;

/// <summary>Weather. Not drawn yet: it ends with its first step.</summary>
public class AnimateEffect
{
    public const sbyte RAIN = 0, LEAVES = 1, SNOW = 2, METEORS = 4, CLOUDS = 5;

    public readonly sbyte type;
    public bool isStop = true;
    public readonly mVector<Point> list = new();

    public AnimateEffect(sbyte type, bool isStart, int number, int timeLimit) => this.type = type;

    public static void updateWind()
    {
    }

    /// <summary>Lets what is on its way fall, and adds no more.</summary>
    public void stop() => isStop = true;

    public void update()
    {
    }

    public void paint(mGraphics g)
    {
    }
}
