namespace Vardeen.Maths;

public sealed class MyRandom
{
    private Random random = new();

    /// <summary>0 up to, not including, <paramref name="a"/>.</summary>
    public int nextInt(int a) => random.Next(a);

    /// <summary>The same numbers follow the same seed.</summary>
    public void setSeed(int seed) => random = new Random(seed);
}
