/*
 * Holds the gunner's skills, each with an id, a name, a ground from SkillPlate and a callback that
 * paints the picture. GoodsArt flattens the array to number the icons, and GoodsList reads the ids
 * and names from it. The callbacks paint from back to front on a field about 40 units wide, so the
 * order of their lines decides what hides what. Pieces that recur, such as bullets, rockets and
 * the bank of clouds, are drawn by the private helpers below, which take a position and sometimes
 * a size or a turn.
 */
using Vardeen.Art.Core;
using Vardeen.Art.Effects;
using Vardeen.Art.People;
using static Vardeen.Art.Goods.SkillPlate;

namespace Vardeen.Art.Goods;

public static class GunnerSkills
{
    /// <summary>
    /// Runs from dark to light and is shared by the lightning of several skills, so a change here
    /// recolours them together.
    /// </summary>
    private static readonly Ramp spark = new(Palette.RIM_DARK, Palette.brass[2], Palette.RIM_GOLD, Palette.fire[4], Palette.CREAM, Palette.WHITE);

    /// <summary>
    /// The place in this array sets the icon, not the id: the ids jump from 8 to 13, yet skill 13
    /// takes the very next icon. New skills shift the icons of those behind them.
    /// </summary>
    public static readonly Skill[] all =
    [
        new(0, "Bắn", earth, c =>
        {
            var flash = Billows.jagged(32, 9, 12, 4, 8, 2);
            // The grown outline goes down first in a darker colour, so that a rim of it stays
            // visible around the flash.
            c.fill(flash.grow(1.4), Palette.fire[2]);
            c.fill(flash, Palette.fire[4]);
            weapon(c, 3, 0, 17, 23, 48, 1.05, 10);
        }),
        new(1, "Bắn liên hoàn", earth, c =>
        {
            // The decimals in the first pair make the whole array one of doubles, so the other
            // pairs may use whole numbers.
            foreach ((var x, var y) in new[] { (14.0, 32.0), (20, 20), (26, 8) })
            {
                bullet(c, x, y, 0.95);
            }
        }),
        new(2, "Đạn điện", deep, c =>
        {
            bullet(c, 20, 20, 1.5);
            lightning(c, spark, 2.6, 3, 8, 11, 11, 9, 16, 18, 15, 25, 9, 27, 13, 37, 5);
            lightning(c, spark, 2.4, 3, 33, 12, 28, 14, 32, 24, 28, 28, 33, 37, 30);
        }),
        new(3, "Đạn nổ", blood, c =>
        {
            // From large to small, because each burst covers the middle of the one before; in the
            // reverse order the largest would hide the rest. The inner radius stays at 0.56 of the
            // outer, so the bursts share one outline.
            foreach ((var size, var colour) in new[] { (20.0, Palette.fire[1]), (17.5, Palette.fire[2]), (14, Palette.fire[3]), (10.5, Palette.fire[4]), (6.5, Palette.WHITE) })
            {
                c.fill(Billows.jagged(20, 21, size, size * 0.56, 10, 5), colour);
            }

            foreach ((var x, var y, var turn) in new[] { (7.0, 8.0, 20.0), (33, 9, 70), (8, 34, 130), (34, 33, 200) })
            {
                Billows.chip(c, x, y, 3.2, turn, Palette.brass);
            }
        }),
        new(4, "Tia sáng", night, c =>
        {
            // Three strokes on one line, 15, 10 and 5 wide, leave a white core with two softer
            // bands on either side.
            c.fill(Shape.stroke(15, 15, 4, 36, 40, 0), Palette.lotus[1], 0.7);
            c.fill(Shape.stroke(10, 10, 4, 36, 40, 0), Palette.lotus[2]);
            c.fill(Shape.stroke(5, 5, 4, 36, 40, 0), Palette.WHITE);
            var flash = Billows.jagged(9, 31, 14, 5, 9, 7);
            c.fill(flash.grow(1.3), Palette.lotus[2]);
            c.fill(flash, Palette.WHITE);
        }),
        new(5, "Bão đạn", blood, c =>
        {
            // The turns spread the bullets away from the flash at (4, 21). The one at (33, 16)
            // lies 29 to the right and 5 up, about 10 degrees, hence -10; those below the middle
            // turn the other way.
            foreach ((var x, var y, var turn) in new[] { (27.0, 6.0, -26.0), (33, 16, -10), (33, 26, 10), (27, 35, 26), (20, 15, -14), (20, 27, 14) })
            {
                bullet(c, x, y, 0.62, turn);
            }

            var flash = Billows.jagged(4, 21, 13, 5, 9, 8);
            c.fill(flash.grow(1.3), Palette.fire[2]);
            c.fill(flash, Palette.fire[4]);
        }),
        new(6, "Sấm sét", night, c =>
        {
            // The bolt starts at height 12, within the clouds, which are painted afterwards and
            // hide its upper end.
            lightning(c, spark, 4.4, 22, 12, 14, 22, 22, 23, 15, 39);
            cloudBank(c, Palette.cave);
        }),
        new(7, "Mưa tên lửa", forge, c =>
        {
            foreach ((var x, var y) in new[] { (10.0, 12.0), (30, 11), (20, 28) })
            {
                // The rocket's turn puts its tail up and to the right, so the flame is shifted
                // that way, and it is painted first to come out from under the fins.
                flame(c, x + 5.5, y - 4, 9, 15, 0.2);
                rocket(c, x, y);
            }
        }),
        new(8, "Mưa sét", dusk, c =>
        {
            lightning(c, spark, 2, 10, 10, 5, 20, 10, 22, 6, 33);
            lightning(c, spark, 2, 34, 10, 29, 20, 35, 22, 31, 33);
            lightning(c, spark, 2.4, 22, 10, 16, 23, 23, 25, 18, 38);
            cloudBank(c, Palette.purple);
        }),
        new(13, "Hộ thể", earth, c => shield(c, Palette.stone, Palette.jade, front => front.part(sight(20, 19, 6.6), gold, 2, 0.6))),
        new(14, "Mắt ưng", forge, eagleEye),
        new(17, "Đạn ngủ", dusk, c =>
        {
            // The dart is drawn lying flat with its needle to the right; the turn of -38 at the
            // end tilts the needle upwards.
            at(c, 17, 25, 40, 40, dart =>
            {
                dart.part(Shape.stroke(2, 1.4, 26, 20, 39, 20), Palette.stone, 1.4, 0.6);
                dart.part(Shape.box(12, 15.6, 15, 9, 3), Palette.water, 4, 0.6);
                dart.part(Shape.polygon(13, 20, 2, 12, 6, 20, 2, 28), Palette.red, 3, 0.4);
            }, -38);
            sleep(c, 22, 5);
        }),
        new(18, "Tiếp huyết", blood, c =>
        {
            Shine.light(c, 20, 20, 20, 20, Palette.lotus[2], 0.8);
            at(c, 20, 21, 36, 36, heart => heart.view(1, 1, 1.06).layer(Interface.Symbols.heart, Palette.PLUM));
            // Both bars are joined before they are shaded, so the cross has no seam where they
            // meet.
            c.part(Shape.box(17, 11, 6.4, 18, 1).and(Shape.box(11, 17, 18, 6.4, 1)), Palette.snow, 2, 0.8);
        }),
        new(19, "Đại bác", earth, c =>
        {
            var flash = Billows.jagged(34, 9, 11, 4, 8, 4);
            c.fill(flash.grow(1.4), Palette.fire[2]);
            c.fill(flash, Palette.fire[4]);
            // The barrel rises to the right. The muzzle and the gold band that follow lie across
            // it nearly at right angles, so moving the barrel means moving them too.
            c.part(Shape.stroke(15, 11, 11, 26, 29, 12), Palette.cave, 6, 0.2);
            c.part(Shape.stroke(4, 4, 25, 7.6, 33, 17.4), Palette.cave, 2, 0.8);
            c.part(Shape.stroke(3.4, 3.4, 13, 17.6, 21, 28), gold, 2, 0.3);
            c.part(Shape.circle(16, 30, 8), Palette.timber, 4, 0.5);
            c.part(Shape.circle(16, 30, 2.6), gold, 2, 0.4);
            // The spokes run from 3 to about 6.5 units from the wheel's middle, between the hub of
            // 2.6 and the edge of 8.
            c.lines(Palette.timber[1], 1.4, (16, 23.6, 16, 27), (16, 33, 16, 36.6), (9.6, 30, 13, 30), (19, 30, 22.6, 30));
        }),
        new(20, "Thần lôi pháo", deep, c =>
        {
            c.fill(Billows.jagged(20, 20, 20, 12, 11, 12), Palette.water[3]);
            at(c, 20, 20, 30, 30, ball => Things.cannonBall(ball, 0.3));
            lightning(c, spark, 2.2, 4, 15, 11, 19, 12, 14, 19, 20, 24, 15, 29, 22, 36, 19);
        }),
        new(21, "Nguyệt tiễn", deep, c => at(c, 20, 20, 60, 60, piece =>
        {
            Ramp moon = new(Palette.water[1], Palette.water[2], Palette.water[4], Palette.water[5], Palette.WHITE);
            foreach (var y in new[] { 25.0, 30, 35 })
            {
                // The streaks run from x 8 to 38 and come first, so that the arrow lies over their
                // front ends.
                Strokes.ribbon(piece, at => (8 + 30 * at, y), 4, steel);
            }

            // The circle cut away ends at x 41 and the moon at 48, which leaves a crescent 7 thick
            // at its front, with its horns pointing back.
            piece.part(Shape.circle(32, 30, 16).minus(Shape.circle(24, 30, 17)), moon, 4, 0.6);
            piece.part(Shape.stroke(2.4, 2.4, 12, 30, 46, 30), moon, 2, 0.8);
            piece.part(Shape.polygon(43, 24, 54, 30, 43, 36), moon, 3, 0.8);
        }, -42)),
        new(22, "Vũ tiễn", teal, c =>
        {
            Ramp pale = new(Palette.water[1], Palette.jade[2], Palette.water[4], Palette.water[5], Palette.WHITE);
            foreach ((var x, var y) in new[] { (11.0, 24.0), (20, 12), (30, 25) })
            {
                // Streak, shaft and head overlap: the streak ends at y - 5, the shaft runs from y
                // - 8 to y + 6 and the head starts at y + 4, so no gap shows.
                Strokes.ribbon(c, at => (x, y - 20 + 15 * at), 5, steel);
                c.part(Shape.stroke(2.2, 2.2, x, y - 8, x, y + 6), pale, 2, 0.8);
                c.part(Shape.polygon(x - 5, y + 4, x + 5, y + 4, x, y + 14), pale, 3, 0.8);
            }
        }),
    ];

    /// <summary>
    /// Draws the bullet pointing right on a piece of its own, which is then set at x, y and turned
    /// by degrees; positive turns dip the nose.
    /// </summary>
    private static void bullet(Canvas canvas, double x, double y, double size, double turn = 0) => at(canvas, x, y, 60, 40, piece =>
    {
        // From here the middle of the piece is the origin, which is why the trail starts at -26
        // and the tip ends at 13.
        piece.view(30, 20, size);
        Strokes.ribbon(piece, at => (-26 + 22 * at, 0), 7 * size, Palette.fire);
        piece.part(Shape.box(-8, -4.6, 10, 9.2, 1), gold, 3, 0.2);
        piece.part(Shape.blob(1, -4.6, 8, -3.6, 13, 0, 8, 3.6, 1, 4.6), Palette.roof, 3, 0.6);
    }, turn);

    /// <summary>
    /// Drawn with the nose to the right; the turn of 122 degrees makes it fall to the lower left.
    /// </summary>
    private static void rocket(Canvas canvas, double x, double y) => at(canvas, x, y, 40, 40, piece =>
    {
        piece.part(Shape.polygon(11, 15, 7, 11, 8, 20, 7, 29, 11, 25), Palette.red, 2, 0.2);
        piece.part(Shape.box(9, 15.6, 14, 9, 2), Palette.stone, 3, 0.8);
        piece.part(Shape.polygon(22, 15.4, 31, 20, 22, 24.8), Palette.red, 3, 0.4);
    }, 122);

    /// <summary>
    /// Seven lobes stand 6 apart from x 2 to 38. The remainders make them uneven: lobe 5 lies at x
    /// 32 and y 9.4 with a size of 8.4.
    /// </summary>
    private static void cloudBank(Canvas canvas, Ramp ramp) =>
        Billows.cloud(canvas, Enumerable.Range(0, 7).Select(i => new Billows.Lobe(2 + i * 6, 7 + i % 2 * 2.4, 6.4 + i % 3, i % 3 * 2)), ramp, 1);

    /// <summary>
    /// Gives the cross-hairs back as one shape, so that the caller shades ring, ticks and dot
    /// together.
    /// </summary>
    private static Shape sight(double x, double y, double size)
    {
        var ring = Shape.ring(x, y, size, 2.4);
        for (var i = 0; i < 4; i++)
        {
            // One tick is turned by 0, 90, 180 and 270 degrees about the middle. At size 6.6 it
            // reaches from 9.2 to 3.6 units out and so crosses the ring.
            ring = ring.and(Shape.stroke(2, 2, x, y - size - 2.6, x, y - size + 3).turn(i * 90, x, y));
        }

        return ring.and(Shape.circle(x, y, 1.5));
    }

    private static void eagleEye(Canvas canvas)
    {
        canvas.part(Shape.blob(1, 20, 10, 9, 22, 7, 34, 12, 39, 20, 32, 29, 20, 32, 8, 28), Dyes.gold, 5, 0.2);
        canvas.fill(Shape.circle(20, 19.5, 9.4), Palette.PLUM);
        canvas.fill(Shape.circle(20, 19.5, 8.2), Palette.fire[2]);
        canvas.fill(Shape.circle(20, 19.5, 6), Palette.fire[4]);
        canvas.fill(Shape.circle(20, 19.5, 3.8), Palette.PLUM);
        canvas.gleam(17.6, 16.6, 1.9);
        // Comes after the eye because the brow has to cut off its top, which lends the look its
        // sternness.
        canvas.part(Shape.polygon(0, 12, 12, 4, 38, 9, 40, 14, 24, 11.6, 12, 12.6, 2, 19), Dyes.leather, 4, 0.4);
        canvas.fill(Shape.polygon(2, 33, 9, 30, 6, 38).and(Shape.polygon(14, 34, 20, 33, 17, 39)).and(Shape.polygon(26, 33, 32, 31, 31, 38)), Dyes.leather[3]);
    }
}
