using System.Text.Json;
using Vardeen.Art.Core;

namespace Vardeen.Art.People;

/// <summary>
/// Where a rider sits on a horse, in logical units, in the order in which the game keeps it. A server tells it to its
/// clients, since only the drawings know.
/// </summary>
public static class Saddle
{
    // Left, right, up and down; running, three steps for each: the second, the first and the third of the cycle.
    private static readonly int[] liftStanding = [11, 11, 12, 14], liftRunning = [13, 12, 11, 13, 12, 11, 13, 13, 12, 15, 15, 14];

    // Left, right, up and down, each standing and running.
    private static readonly int[] x = [0, 0, 0, 0, 0, 0, 0, 0], y = [3, 3, 3, 3, 3, 3, 3, 3];

    private static readonly int[] runSideways = [2, 2, 3, 3, 4, 4], runDown = [7, 7, 8, 8, 9, 9, 8, 8], runUp = [12, 12, 13, 13, 14, 14, 13, 13];

    /// <summary>Seen from the front, the horse hides the rider's legs.</summary>
    private static readonly int[] inFront = [5, 6, 7, 8, 9];

    private static readonly int[] speeds = [2, 2, 3, 3, 4];

    private static readonly JsonSerializerOptions json = new() { WriteIndented = false };

    /// <summary>One line for each kind of horse.</summary>
    public static void write(string file)
    {
        var lines = speeds.Select(speed => "  " + JsonSerializer.Serialize(new
        {
            speed, flies = false, inFront, liftStanding, liftRunning, x, y, runSideways, runDown, runUp,
        }, json));
        Gallery.write(file, System.Text.Encoding.UTF8.GetBytes("[\n" + string.Join(",\n", lines) + "\n]\n"));
    }

    /// <summary>The cell of the horse's picture, and the rider's lift, for a facing and a step: standing twice, running thrice.</summary>
    public static (int cell, int lift, bool isInFront) seat(int facing, int step)
    {
        int cell = (facing switch { 0 => 5, 1 => 10, _ => 0 }) + step;
        int place = facing switch { 0 => 3, 1 => 2, 2 => 0, _ => 1 };
        int lift = step < 2 ? liftStanding[place] : liftRunning[place * 3 + step switch { 3 => 0, 2 => 1, _ => 2 }];
        return (cell, lift, inFront.Contains(cell));
    }
}
