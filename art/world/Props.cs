/*
 * Paints street and waterside pieces such as lamps, a well, signs, a boat and a fence, with posts,
 * lanterns and roofs drawn by the Joinery and Roofs helpers. A painter works in coordinates twice
 * the size given to its Decoration: the fence passes posts * 16 + 8 and paints posts * 32 + 16
 * wide. Banner and fence take a ramp from the caller and index it directly, so it must have enough
 * tones, up to index 4 for the fence. Paint order runs from back to front.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.World;

/// <summary>Things that people leave about: in streets and on the water, and in the other files their wares, stones and gardens.</summary>
public static partial class Props
{
    public static Decoration lanternPost() => new("lantern post", 36, 64, 1, 1, canvas =>
    {
        Foliage.shadow(canvas, 26, 125, 14);
        Joinery.post(canvas, 21, 16, 108, Palette.red);
        canvas.fill(Shape.curve(5, 3, 24, 16, 38, 11, 54, 17).grow(1), Palette.red[0]);
        canvas.fill(Shape.curve(5, 3, 24, 16, 38, 11, 54, 17), Palette.red[2]);
        // The cord comes before the lantern, which then hangs at its end.
        canvas.rect(52, 18, 1, 8, Palette.timber[0]);
        Joinery.lantern(canvas, 52, 36, 11, Palette.red);
        canvas.fill(Shape.circle(24, 12, 5), Palette.bamboo[0]);
        canvas.body(Shape.circle(24, 12, 4), Palette.bamboo, 3, 0.4);
    });

    /// <summary>Coloured lanterns on a line between two poles, high enough to walk under.</summary>
    public static Decoration lanternLine() => new("string of lanterns", 128, 72, 5, 1, canvas =>
    {
        foreach (var x in new[] { 12, 238 })
        {
            Foliage.shadow(canvas, x + 4, 141, 14);
            Joinery.post(canvas, x, 16, 124, Palette.bamboo);
        }

        // A parabola through row 20 at both ends, x = 15 and 241, and row 44 in the middle. At the
        // first lantern, x = 35, it gives 20 + 24 * (1 - 8649 / 12769) = 27.7.
        double sag(double x) => 20 + 24 * (1 - (x - 128) * (x - 128) / (113.0 * 113));
        for (var x = 15; x < 241; x++)
        {
            // The line drops at most about 0.42 per column, so pieces 2 high leave no gap between
            // neighbours.
            canvas.rect(x, (int)sag(x), 1, 2, Palette.timber[1]);
        }

        Ramp[] colours = [Palette.red, Palette.bamboo, Palette.lotus, Palette.jade, Palette.purple, Palette.bamboo, Palette.red];
        for (var i = 0; i < 7; i++)
        {
            // Seven lanterns 31 apart put the fourth at 35 + 93 = 128, the lowest point; changing
            // count or spacing shifts them off centre.
            double x = 35 + i * 31;
            Joinery.lantern(canvas, x, sag(x) + 15, 9, colours[i]);
        }
    })
    { gap = 5 };

    public static Decoration well() => new("well", 52, 64, 2, 1, canvas =>
    {
        Foliage.shadow(canvas, 56, 122, 44);
        Joinery.post(canvas, 20, 40, 60, Palette.timber);
        Joinery.post(canvas, 78, 40, 60, Palette.timber);
        canvas.rect(20, 58, 64, 5, Palette.timber[0]);
        canvas.rect(20, 59, 64, 3, Palette.timber[3]);
        canvas.rect(51, 62, 2, 22, Palette.straw[2]);
        var drum = Shape.box(16, 92, 72, 26, 8);
        canvas.fill(drum.grow(1), Palette.limestone[0]);
        canvas.paint(drum, (x, y) =>
        {
            // Stones are 18 by 9, and each row is shifted by half a stone. At (45, 105) row is 1
            // and inX is (45 + 9) % 18 = 0, so the pixel is a joint. The 92 must stay equal to the
            // drum's top, or the rows no longer start there.
            int row = (y - 92) / 9, inX = (x + row * 9) % 18, inY = (y - 92) % 9;
            return Palette.limestone[inX == 0 || inY == 8 ? 1 : x < 40 ? 4 : x < 68 ? 3 : 2];
        });
        canvas.fill(Shape.ellipse(52, 92, 37, 13), Palette.limestone[0]);
        canvas.fill(Shape.ellipse(52, 91, 36, 12), Palette.limestone[5]);
        canvas.fill(Shape.ellipse(52, 92, 27, 8), Palette.limestone[1]);
        canvas.fill(Shape.ellipse(52, 94, 24, 6), Palette.pond[0]);
        canvas.rect(40, 94, 12, 1, Palette.pond[3]);
        // The bucket follows the rope and the well's mouth, so it covers the rope's end and hangs
        // in front of the water.
        canvas.fill(Shape.polygon(45, 78, 59, 78, 57, 92, 47, 92).grow(1), Palette.timber[0]);
        canvas.body(Shape.polygon(45, 78, 59, 78, 57, 92, 47, 92), Palette.deck, 4, 0.4);
        Roofs.hip(canvas, 52, 16, 26, 44, 47, Palette.roof, 9);
    });

    public static Decoration signpost() => new("signpost", 36, 44, 1, 1, canvas =>
    {
        Foliage.shadow(canvas, 38, 85, 14);
        Joinery.post(canvas, 33, 8, 76, Palette.timber);
        plank(canvas, 8, 14, 54, 14, pointsLeft: false);
        plank(canvas, 14, 34, 48, 13, pointsLeft: true);
    });

    /// <summary>
    /// Paints an arrow board; x and width measure its square part, and the point sticks out 8
    /// further. With x = 14, y = 34, height 13 and a left point, the tip is at (6, 40.5), so
    /// callers must leave room on that side.
    /// </summary>
    private static void plank(Canvas canvas, int x, int y, int width, int height, bool pointsLeft)
    {
        double left = pointsLeft ? x - 8 : x, right = pointsLeft ? x + width : x + width + 8, middle = y + height / 2.0;
        var board = pointsLeft
            ? Shape.polygon(left, middle, x, y, right, y, right, y + height, x, y + height)
            : Shape.polygon(left, y, x + width, y, right, middle, x + width, y + height, left, y + height);
        canvas.fill(board.grow(1), Palette.deck[0]);
        canvas.body(board, Palette.deck, 2.5, 0.7);
        canvas.rect(x + 6, y + 4, width - 14, 2, Palette.deck[1]);
        // Needs a width above 22 to leave any length: 48 gives a line of 26.
        canvas.rect(x + 10, y + 8, width - 22, 2, Palette.deck[1]);
    }

    public static Decoration noticeBoard() => new("notice board", 56, 52, 2, 1, canvas =>
    {
        Foliage.shadow(canvas, 58, 100, 44);
        Joinery.post(canvas, 14, 28, 72, Palette.timber);
        Joinery.post(canvas, 92, 28, 72, Palette.timber);
        canvas.rect(10, 34, 92, 46, Palette.timber[0]);
        canvas.rect(12, 36, 88, 42, Palette.deck[3]);
        canvas.bevel(12, 36, 88, 42, Palette.deck[4], Palette.deck[1], 2);
        foreach ((var x, var y, var w, var h) in new[] { (19, 41, 24, 30), (48, 43, 20, 22), (73, 41, 21, 31) })
        {
            canvas.rect(x + 1, y + 2, w, h, Palette.deck[1]);
            canvas.rect(x, y, w, h, Palette.CREAM);
            // Lines stop short of the sheet's lower edge, so a taller sheet gets more of them:
            // from y = 41 with h = 30 they fall on rows 47 to 67, six in all.
            for (var row = y + 6; row < y + h - 3; row += 4)
            {
                // The remainder varies the length for a ragged edge: row 47 gives 24 - 6 - 2 = 16.
                canvas.rect(x + 3, row, w - 6 - row % 5, 1, Palette.timber[3]);
            }

            canvas.rect(x + w / 2 - 1, y + 1, 3, 3, Palette.red[2]);
        }

        Roofs.hip(canvas, 56, 12, 36, 34, 53, Palette.roof, 7);
    });

    public static Decoration boat() => new("sampan", 88, 48, 3, 1, canvas =>
    {
        canvas.fill(Shape.ellipse(88, 78, 82, 12), Palette.pond[0], 0.5);
        var hull = Shape.blob(6, 46, 40, 62, 88, 66, 136, 62, 170, 42, 150, 78, 88, 86, 26, 78);
        canvas.fill(hull.grow(1), Palette.timber[0]);
        canvas.body(hull, Palette.deck, 7, 0.2);
        canvas.fill(Shape.curve(4, 4, 8, 46, 40, 62, 88, 66, 136, 62, 168, 43).grow(1), Palette.timber[0]);
        canvas.fill(Shape.curve(4, 4, 8, 46, 40, 62, 88, 66, 136, 62, 168, 43), Palette.deck[4]);
        var cover = Shape.blob(48, 64, 52, 34, 88, 20, 124, 34, 128, 64, 88, 68);
        canvas.fill(cover.grow(1), Palette.bamboo[0]);
        // A woven check of 5 by 4 cells, from whole-number division; the tone drops once past x =
        // 84 or 100.
        canvas.paint(cover, (x, y) => Palette.straw[x / 5 % 2 == y / 4 % 2 ? x < 84 ? 4 : 3 : x < 100 ? 2 : 1]);
        foreach (var x in new[] { 52, 88, 122 })
        {
            // The hoops lean towards the middle at 88: the one at 52 peaks at x = 55, row 36.8.
            // Clipping keeps them on the cover.
            canvas.fill(Shape.curve(3, 3, x, 62, x + (88 - x) / 12.0, 26 + Math.Abs(x - 88) * 0.3, x, 62).within(cover), Palette.bamboo[1]);
        }

        canvas.fill(Shape.stroke(4, 3, 140, 14, 158, 82).grow(1), Palette.timber[0]);
        canvas.fill(Shape.stroke(4, 3, 140, 14, 158, 82), Palette.deck[4]);
    });

    public static Decoration banner(string name, Ramp cloth) => new(name, 36, 72, 1, 1, canvas =>
    {
        Foliage.shadow(canvas, 18, 141, 14);
        Joinery.post(canvas, 13, 8, 132, Palette.bamboo, 4);
        var flag = Shape.polygon(18, 14, 62, 18, 56, 34, 62, 50, 56, 66, 62, 82, 18, 76);
        canvas.fill(flag.grow(1), cloth[0]);
        canvas.paint(flag, (x, y) =>
        {
            var inner = flag.grow(-7);
            // A positive distance lies outside the flag shrunk by 7, so trim is the border of that
            // width. Folds repeat about every 44 across and slant with y; at (50, 46) the sine is
            // about 0.9, so a fold falls there.
            bool trim = inner.at(x, y) > 0, fold = Math.Sin(x / 7.0 + y / 40.0) > 0.4;
            return trim ? Palette.bamboo[fold ? 2 : 3] : cloth[fold ? 1 : 2];
        });
        canvas.fill(Shape.circle(37, 46, 10), Palette.bamboo[3]);
        canvas.fill(Shape.star(37, 46, 9, 5, 8), cloth[1]);
        canvas.fill(Shape.circle(15, 7, 4), Palette.bamboo[3]);
    });

    public static Decoration drum() => new("festival drum", 44, 52, 1, 1, canvas =>
    {
        Foliage.shadow(canvas, 46, 100, 32);
        foreach (var side in new[] { -1, 1 })
        {
            // Each leg runs from one side's foot to the other side's top, so the two cross near
            // row 76, just below the drum's edge at 73.
            canvas.fill(Shape.stroke(6, 6, 44 + side * 18, 98, 44 - side * 12, 62).grow(1), Palette.timber[0]);
            canvas.fill(Shape.stroke(6, 6, 44 + side * 18, 98, 44 - side * 12, 62), Palette.timber[3]);
        }

        canvas.fill(Shape.circle(44, 40, 33), Palette.red[0]);
        canvas.body(Shape.circle(44, 40, 32), Palette.red, 8);
        for (var i = 0; i < 16; i++)
        {
            canvas.fill(Shape.circle(44 + Math.Cos(i * Math.PI / 8) * 28, 40 + Math.Sin(i * Math.PI / 8) * 28, 2), Palette.bamboo[3]);
        }

        canvas.fill(Shape.circle(44, 40, 24), Palette.red[0]);
        canvas.fill(Shape.circle(44, 40, 23), Palette.CREAM);
        // This disc is shifted by 3 down and right and clipped to the skin; the cream disc of 17
        // then covers its middle, leaving a shaded crescent at the lower right.
        canvas.fill(Shape.circle(47, 43, 20).within(Shape.circle(44, 40, 23)), Palette.sand[3]);
        canvas.fill(Shape.circle(44, 40, 17), Palette.CREAM);
        canvas.fill(Shape.star(44, 40, 10, 5, 8), Palette.red[2]);
    });

    public static Decoration dock() => new("jetty", 52, 44, 0, 0, canvas =>
    {
        foreach (var x in new[] { 8, 88 })
        {
            canvas.rect(x - 3, 70, 14, 8, Palette.pond[4], 0.6);
            // Posts come before the planks, so their heads show above row 16 and their feet below
            // row 70.
            Joinery.post(canvas, x, 8, 66, Palette.deck, 7);
        }

        for (var i = 0; i < 9; i++)
        {
            canvas.rect(4, 16 + i * 6, 96, 6, Palette.deck[0]);
            canvas.rect(4, 16 + i * 6, 96, 5, Palette.deck[Noise.at(451, i) < 0.4 ? 2 : 3]);
            canvas.rect(4, 16 + i * 6, 96, 1, Palette.deck[4]);
        }
    });

    /// <summary>
    /// Here posts counts the gaps between uprights, so there is one upright more. The whole-number
    /// division rounds down: 4 gives a size of 72 by 32 and 64 / 24 = 2.
    /// </summary>
    public static Decoration fence(string name, Ramp ramp, int posts) => new(name, posts * 16 + 8, 32, posts * 16 / 24, 1, canvas =>
    {
        var width = posts * 32 + 16;
        canvas.rect(6, 58, width - 10, 4, Palette.PLUM, 0.3);
        foreach (var y in new[] { 24, 42 })
        {
            canvas.rect(2, y - 1, width - 4, 6, ramp[0]);
            canvas.rect(3, y, width - 6, 4, ramp[2]);
            canvas.rect(3, y, width - 6, 1, ramp[4]);
        }

        // The <= adds the closing upright: with 4 it stands at 3 + 128 = 131 and ends at 141,
        // inside the width of 144. Uprights follow the rails to cover them.
        for (var i = 0; i <= posts; i++)
        {
            canvas.rect(3 + i * 32, 10, 10, 50, ramp[0]);
            canvas.rect(4 + i * 32, 11, 8, 48, ramp[2]);
            canvas.rect(4 + i * 32, 11, 3, 48, ramp[3]);
            canvas.rect(3 + i * 32, 8, 10, 4, ramp[0]);
            canvas.rect(4 + i * 32, 9, 8, 2, ramp[4]);
        }
    });
}
