/*
 * Registers vip0 as a plain bead and vip1 to vip12 as badges built up from their level. The level
 * becomes a group, which chooses stone and metal, and a step, which helps decide on wings and
 * crown. Rays, wings, crown, medal and number are painted in that order, so the medal covers the
 * feet of what stands behind it.
 */
using System.Globalization;
using Vardeen.Art.Core;

namespace Vardeen.Art.Honours;

/// <summary>
/// Emblems before a player's name, drawn for the height of a line. Each group of three levels has a metal and a
/// stone of its own, and every step adds something to its setting.
/// </summary>
public static class VipBadges
{
    private const int LAST = 12;

    public static void add(Gallery gallery)
    {
        gallery.add("VipRank/vip0", 16, 16, bead);
        for (var level = 1; level <= LAST; level++)
        {
            var shown = level;
            gallery.add("VipRank/vip" + level, 16, 16, canvas => badge(canvas, shown));
        }
    }

    /// <summary>Everybody starts with this one, so it stays small and quiet.</summary>
    private static void bead(Canvas canvas)
    {
        canvas.body(Shape.circle(19, 17, 5), Palette.stone, 4, -0.4);
        canvas.fill(Shape.circle(17.5, 15.5, 1.2), Palette.stone[4]);
        canvas.outline(Palette.stone[0]);
    }

    private static void badge(Canvas canvas, int level)
    {
        // Level 7 gives group 2 and step 0, level 12 gives group 3 and step 2. A level 13 would
        // need a fifth stone.
        int group = (level - 1) / 3, step = (level - 1) % 3;
        var stone = new[] { Palette.leaf, Palette.water, Palette.purple, Palette.red }[group];
        var metal = group == 0 ? Palette.stone : Palette.brass;
        if (level == LAST)
        {
            canvas.layer(rays => rays.body(Shape.star(16, 17, 15.5, 11.5, 12), Palette.fire, 3, 0.3), Palette.red[0]);
        }

        // Wings come on levels 3 and 6 and on all from 7 up.
        if (group >= 2 || step == 2)
        {
            canvas.layer(wings => spread(wings, group >= 2 ? Palette.brass : metal, group), Palette.PLUM);
        }

        if (step >= 1)
        {
            canvas.layer(crown => raise(crown, metal, stone, step), Palette.PLUM);
        }

        canvas.layer(front =>
        {
            front.body(Shape.circle(16, 18, 10), metal, 3, 0.3);
            front.fill(Shape.circle(16, 18, 8), stone[0]);
            front.body(Shape.circle(16, 18, 7.4), stone, 7, -0.9);
        }, Palette.PLUM);
        var text = level.ToString(CultureInfo.InvariantCulture);
        var number = new Canvas(Letters.width(text) + 2, Letters.HEIGHT + 2);
        Letters.draw(number, 1, 1, text, Palette.WHITE);
        // A single digit is doubled, while 10 to 12 keep their plain size to fit on the medal.
        var times = text.Length == 1 ? 2 : 1;
        var large = number.enlarged(times);
        large.outline(stone[0], true);
        canvas.draw(large, 16 - large.width / 2, 18 - large.height / 2);
    }

    private static void spread(Canvas canvas, Ramp ramp, int group)
    {
        foreach (var side in new[] { -1.0, 1.0 })
        {
            for (var i = 0; i < (group >= 2 ? 3 : 2); i++)
            {
                // Feathers start 8 from the centre, hidden under the medal of radius 10. Their
                // tips draw in from 15 to 13.5 and 12 as they go down.
                canvas.body(Shape.stroke(4.4, 2, 16 + side * 8, 20 + i, 16 + side * (15 - i * 1.5), 11 + i * 5), ramp, 2, 0.4);
            }
        }
    }

    private static void raise(Canvas canvas, Ramp metal, Ramp stone, int step)
    {
        // One peak for step 1, three for step 2. The feet at 11 lie below the medal's upper edge
        // at 8, so no gap shows.
        canvas.body(step == 1
            ? Shape.polygon(10, 11, 16, 2, 22, 11)
            : Shape.polygon(8, 11, 7, 3, 12, 7, 16, 1, 20, 7, 25, 3, 24, 11), metal, 2, 0.5);
        canvas.fill(Shape.circle(16, 7, 1.4), stone[3]);
    }
}
