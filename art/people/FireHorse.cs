/*
 * Paints the horse between two sets of flames, so that some tongues rise from behind its body and
 * others lie over it. The methods behind, before and tail only list tongues for a facing and step;
 * burn turns a list into paint. Nothing is kept between calls, so the flicker depends on the step
 * and a tongue's place in its list alone.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.People;

/// <summary>A red horse whose mane, tail and hooves are on fire.</summary>
public static class FireHorse
{
    private static readonly Mounts.Coat coat = new(new Ramp(0x47282A, 0x8C2233, 0xA82B35, 0xCB3A35, 0xF2724A), Dyes.amber, Dyes.night);

    /// <summary>A tongue of fire: where it is rooted, where it points, and how thick it is at its root.</summary>
    private readonly record struct Lick(double x, double y, double dx, double dy, double size);

    public static void draw(Canvas canvas, Facing facing, int step)
    {
        // Tongues rooted in the body take this offset and move with the horse, while those at the
        // hooves stay at -2.
        var y = -Mounts.rise(facing, step);
        burn(canvas, step, behind(facing, step, y));
        Mounts.draw(canvas, coat, facing, step);
        // One step ahead of the rear flames, so that the two sets do not flicker in time.
        burn(canvas, step + 1, before(facing, step, y));
    }

    private static Lick[] behind(Facing facing, int step, double y) => facing switch
    {
        Facing.Left => [new(-25, y - 64, 1, -30, 13), new(-18, y - 58, 10, -26, 13)],
        Facing.Down => [new(-10, y - 46, -12, -20, 11), new(10, y - 46, 12, -20, 11), new(-13, y - 34, -15, -10, 9), new(13, y - 34, 15, -10, 9)],
        _ => [new(-7, y - 66, -9, -20, 10), new(7, y - 66, 9, -20, 10)],
    };

    private static Lick[] before(Facing facing, int step, double y)
    {
        // Hooves burn in the standing steps 0 and 1 only.
        Lick[] hooves = step > 1 ? [] : facing == Facing.Left ? [new(-19, -2, 6, -12, 6), new(23, -2, 7, -12, 6)] : [new(-10, -2, -4, -11, 5), new(10, -2, 4, -11, 5)];
        return facing switch
        {
            Facing.Left => [new(-31, y - 68, -3, -18, 9), new(-25, y - 66, 3, -22, 11), new(-19, y - 58, 9, -14, 11), .. tail(step, y), .. hooves],
            Facing.Down => [new(-5, y - 46, -7, -10, 8), new(5, y - 46, 7, -10, 8), new(0, y - 45, 0, -14, 10), .. hooves],
            _ => [new(-3, y - 16, -12, -12, 9), new(3, y - 16, 12, -12, 9), new(0, y - 12, 0, 12, 10), .. hooves],
        };
    }

    /// <summary>
    /// The tail hangs in four tongues while standing and streams back in three, rooted higher, from
    /// step 2 on.
    /// </summary>
    private static Lick[] tail(int step, double y) => step < 2
        ? [new(30, y - 38, 16, -16, 12), new(33, y - 30, 20, -6, 14), new(34, y - 22, 17, 6, 13), new(33, y - 14, 8, 10, 9)]
        : [new(32, y - 42, 18, -14, 12), new(36, y - 39, 26, -4, 14), new(35, y - 36, 20, 7, 11)];

    /// <summary>All tongues get their rim first, so that they burn as one fire.</summary>
    private static void burn(Canvas canvas, int step, Lick[] licks)
    {
        foreach ((var share, var colour) in new[] { (1.25, Palette.fire[1]), (1, Palette.fire[2]), (0.7, Palette.fire[3]), (0.42, Palette.fire[4]) })
        {
            for (var i = 0; i < licks.Length; i++)
            {
                (var x, var y, var dx, var dy, var size) = licks[i];
                // Thinner passes are shorter too: share 1 gives the full reach, 0.42 gives 0.35 +
                // 0.65 * 0.42 = 0.623. With step + i = 2 a tongue has full length and sways by
                // 1.6; with 3 it shrinks to 0.82 and sways by -1.6.
                double flicker = (step + i) % 2 == 0 ? 1 : 0.82, reach = flicker * (0.35 + 0.65 * share), sway = ((step + i) % 3 - 1) * 1.6;
                // The middle point is pushed sideways, at a right angle to the tongue, by 0.12 of
                // its length, which makes it curl.
                canvas.fill(Shape.curve(size * share, 0.8, x, y, x + dx * reach * 0.5 - dy * 0.12, y + dy * reach * 0.5 + dx * 0.12, x + dx * reach + sway, y + dy * reach), colour);
            }
        }
    }
}
