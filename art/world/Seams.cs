/*
 * Checks a tile set for visible seams by pairing the tiles of each kind whose corners fit
 * together, and yields one message per bad pair. The search is lazy: it runs as the caller
 * enumerates.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.World;

/// <summary>
/// Looks for lines that would show where two tiles meet: colours may not change more across the border
/// than between any two lines inside the tiles.
/// </summary>
public static class Seams
{
    private const int SIZE = Grounds.SIZE;
    /// <summary>
    /// In units of gap, the mean difference per colour channel.
    /// </summary>
    private const double SLACK = 20;

    public static IEnumerable<string> faults(TileSet set)
    {
        foreach (var kind in new[] { "path", "water", "thicket", "carpet" })
        {
            for (var left = 1; left <= Corners.ALL; left++)
            {
                for (var right = 1; right <= Corners.ALL; right++)
                {
                    int first = set.value(kind, left), second = set.value(kind, right);
                    // Bits 1 and 3 are the right corners, 0 and 2 the left, 2 and 3 the lower. So
                    // 10 fits beside 5, and 12 fits above 3.
                    bool beside = (left >> 1 & 5) == (right & 5), below = left >> 2 == (right & 3);
                    if (first > 0 && second > 0 && (beside && shows(set.tile(first), set.tile(second), upright: true)
                        || below && shows(set.tile(first), set.tile(second), upright: false)))
                    {
                        yield return $"tile set {set.id}: tiles {first} and {second} meet in a visible line";
                    }
                }
            }
        }
    }

    private static bool shows(Canvas first, Canvas second, bool upright)
    {
        uint pixel(Canvas canvas, int at, int along) => upright ? canvas.get(at, along) : canvas.get(along, at);
        double change(Canvas from, int at, Canvas to, int next) =>
            Enumerable.Range(0, SIZE).Average(i => gap(pixel(from, at, i), pixel(to, next, i)));
        // The strongest change between neighbouring lines inside either tile sets the limit for
        // the border.
        var inside = Enumerable.Range(0, SIZE - 1).Max(i => Math.Max(change(first, i, first, i + 1), change(second, i, second, i + 1)));
        return change(first, SIZE - 1, second, 0) > inside + SLACK;
    }

    private static double gap(uint a, uint b)
    {
        double sum = 0;
        for (var shift = 0; shift < 24; shift += 8)
        {
            // Casts to int first, as unsigned subtraction would wrap. Channels 30, 0 and 0 apart
            // give 10.
            sum += Math.Abs((int)(a >> shift & 255) - (int)(b >> shift & 255)) / 3.0;
        }

        return sum;
    }
}
