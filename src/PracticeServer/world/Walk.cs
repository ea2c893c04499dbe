namespace Vardeen.PracticeServer.World;

/// <summary>The way of someone whom the server leads from stop to stop, and back to the first.</summary>
public sealed class Walk(int[][] stops, int pace)
{
    /// <summary>How often the walkers of the world decide.</summary>
    public static readonly TimeSpan step = TimeSpan.FromMilliseconds(250);

    private const int LongestRest = 24;

    private int stop, pause;

    public short x => (short)GameMap.middle(stops[stop][0]);
    public short y => (short)GameMap.middle(stops[stop][1]);

    /// <summary>Lets a step pass; true if the walker sets out for its next stop. `pace` is how far it comes in a step.</summary>
    public bool goOn()
    {
        if (stops.Length < 2 || --pause >= 0)
        {
            return false;
        }

        var (fromX, fromY) = (x, y);
        stop = (stop + 1) % stops.Length;
        pause = (Math.Abs(x - fromX) + Math.Abs(y - fromY)) / pace + Random.Shared.Next(LongestRest);
        return true;
    }
}
