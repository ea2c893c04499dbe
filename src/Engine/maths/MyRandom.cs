namespace Vardeen.Maths;

public sealed class MyRandom
{
    private readonly Random random = new();

    /// <summary>0 up to, not including, <paramref name="a"/>.</summary>
    public int nextInt(int a) => random.Next(a);
}
