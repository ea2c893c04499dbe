namespace Vardeen.Actors;

/// <summary>A jump on the spot: it rises faster and faster, and falls so again.</summary>
internal sealed class Jump
{
    private const int Top = 72;

    private int speed = 10, gain = 5;

    public int height { get; private set; }

    /// <summary>One step; false at the one that lands.</summary>
    public bool step()
    {
        height += speed;
        speed += gain;
        if (height > Top)
        {
            height = Top;
            speed = -5;
            gain = -2;
        }

        return height > 0;
    }
}
