/*
 * Moves one animal from stop to stop of a fixed route, with a rest at each. Herd calls walk with
 * the time since its last paint and then reads position, which turns the stored hundredths into
 * whole points. The pen's number decides the start, the offset from the path, part of the speed
 * and the random sequence.
 */
namespace Vardeen.Features.Manor;

/// <summary>An animal that wanders along the pasture's path, always a little beside it. Positions are hundredths of a point.</summary>
internal sealed class Animal
{
    private const int Point = 100, SlowestStep = 12, TurnsBack = 23;

    private static readonly (int x, int y)[] route =
    [
        (1300, 285), (1430, 380), (1385, 525), (1280, 550), (1160, 525), (1030, 500), (900, 490), (780, 510), (690, 600), (590, 650), (570, 760),
        (590, 860), (740, 900),
    ];

    private readonly int pen, besideX, besideY;
    private int x, y, next, direction, random;
    private long waitsUntil;

    public Animal(int pen, int species, long now)
    {
        this.pen = pen;
        // Gives -12 to 12 and -9 to 9. Pen 3 gets (-11, 5) and starts at stop 3, (1280, 550), so
        // at (1269, 555).
        this.species = species;
        (besideX, besideY) = (17 * pen % 25 - 12, 11 * pen % 19 - 9);
        var start = pen % route.Length;
        (x, y) = placeOf(start);
        direction = start < route.Length - 1 ? 1 : -1;
        next = start + direction;
        random = pen * 7919 + 17389;
        waitsUntil = now + 130 * pen;
    }

    public int species { get; }

    /// <summary>When it has something to give, -1 for never.</summary>
    public long readyAt { get; set; } = -1;

    public (int x, int y) position => (x / Point, y / Point);

    public void walk(int millis, long now)
    {
        if (now < waitsUntil)
        {
            return;
        }

        var (goalX, goalY) = placeOf(next);
        var (dx, dy) = (goalX - x, goalY - y);
        // The longer axis counts as the distance, and the other moves in proportion.
        var distance = Math.Max(Math.Abs(dx), Math.Abs(dy));
        var step = Math.Max(SlowestStep, millis * (2 * species + pen % 6 + 24) / 10);
        // The step is at least SlowestStep, so a distance of 0 never gets to the divisions below.
        if (step < distance)
        {
            x += step * dx / distance;
            y += step * dy / distance;
            return;
        }

        (x, y) = (goalX, goalY);
        var chance = roll();
        // The ends of the route force the direction, which keeps next inside the array; elsewhere
        // 24 of 100 values turn back.
        direction = next == 0 ? 1 : next == route.Length - 1 ? -1 : chance % 100 <= TurnsBack ? -direction : direction;
        next += direction;
        waitsUntil = now + chance % 1800 + 700;
    }

    private (int x, int y) placeOf(int stop) => ((route[stop].x + besideX) * Point, (route[stop].y + besideY) * Point);

    private int roll()
    {
        random = unchecked(random * 1103515245 + 12345);
        // Clears the sign bit, so that the remainders taken from it can't be negative.
        return random & int.MaxValue;
    }
}
