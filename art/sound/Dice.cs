namespace Vardeen.Art.Sound;

/// <summary>Random numbers from −1 to 1, the same at every making.</summary>
public sealed class Dice(int seed)
{
    private uint state = (uint)seed * 2654435761u + 1;

    public double next()
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return (state / (double)uint.MaxValue * 2) - 1;
    }
}
