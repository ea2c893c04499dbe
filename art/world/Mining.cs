/*
 * Makes the decorations of a mine, each as a Decoration that holds its measures and a callback;
 * nothing is painted until that callback is run with a canvas. The callbacks draw at twice the
 * declared measures: the rails declare 72 by 24 and paint 144 across. Every callback paints from
 * back to front, so the order of its calls decides what is hidden. The gallery is the fullest of
 * them and builds on frame, used once deep inside and once at the mouth, and on lamp.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.World;

/// <summary>What miners leave underground, and the light that they work by.</summary>
public static class Mining
{
    /// <summary>Light on the ground around a fire. It lies a tile below its place, so that the fire stands in its middle.</summary>
    public static Decoration light(string name, uint colour) => new(name, 168, 112, 0, 0, canvas =>
        canvas.glow(168, 112, 166, 110, colour, 0.3, 6))
    {
        sunk = 68,
    };

    /// <summary>Rails that run left to right on the tile below their place, under everyone's feet.</summary>
    public static Decoration rails() => new("rails", 72, 24, 0, 0, canvas =>
    {
        // Nine sleepers, 16 pixels apart, start at 4, and the next would fall at 148. That is 4
        // into a following piece, so pieces laid end to end keep the rhythm.
        for (var x = 4; x < 144; x += 16)
        {
            canvas.rect(x, 5, 9, 39, Palette.timber[0]);
            canvas.rect(x + 1, 6, 7, 36, Palette.timber[2]);
            canvas.rect(x + 1, 6, 2, 36, Palette.timber[3]);
        }

        foreach (var y in new[] { 11, 32 })
        {
            // The lighter bands leave the first and last of the six rows dark, which outlines the
            // rail against the sleepers.
            canvas.rect(0, y, 144, 6, Palette.stone[0]);
            canvas.rect(0, y + 1, 144, 3, Palette.stone[3]);
            canvas.rect(0, y + 3, 144, 2, Palette.stone[2]);
        }
    })
    {
        sunk = 24,
    };

    public static Decoration cart() => new("mine cart", 56, 48, 2, 1, canvas =>
    {
        Foliage.shadow(canvas, 58, 90, 46);
        for (var i = 0; i < 7; i++)
        {
            // Four lumps lie in the lower row and three in one 10 pixels higher, with odd ones 3
            // lower. Lump 5 lands at 46 across and 26 - 10 + 3 = 19 down. The heap goes before the
            // body, whose front then hides the lumps' lower parts.
            Rocks.boulder(canvas, 26 + i % 4 * 20, 26 - i / 4 * 10 + i % 2 * 3, 12, 11, i % 3 == 0 ? Palette.jade : Palette.limestone, 810 + i);
        }

        var body = Shape.polygon(8, 32, 104, 32, 94, 78, 18, 78);
        canvas.fill(body.grow(1), Palette.timber[0]);
        // Boards are 12 rows high: a dark seam, a lit row under it, then the plain face, lighter
        // at the left. The rows are counted from the canvas top, not from the cart's.
        canvas.paint(body, (x, y) => Palette.deck[y % 12 == 0 ? 0 : y % 12 == 1 ? 4 : x < 36 ? 3 : 2]);
        canvas.rect(6, 30, 100, 6, Palette.stone[0]);
        canvas.rect(7, 31, 98, 3, Palette.stone[3]);
        foreach (var x in new[] { 32, 80 })
        {
            // The iron straps come before the wheels, so that the wheels cover their lower ends.
            canvas.rect(x - 4, 35, 6, 43, Palette.stone[1]);
            canvas.rect(x - 3, 35, 2, 43, Palette.stone[3]);
            canvas.fill(Shape.circle(x, 81, 10), Palette.stone[0]);
            canvas.body(Shape.circle(x, 81, 9), Palette.stone, 4);
            canvas.fill(Shape.circle(x, 81, 3), Palette.stone[0]);
        }
    });

    public static Decoration ore() => new("heap of ore", 64, 44, 2, 1, canvas =>
    {
        Foliage.shadow(canvas, 66, 82, 56);
        (int x, int y)[] places = [(64, 24), (44, 40), (84, 42), (64, 46), (24, 62), (104, 64), (48, 66), (80, 68), (64, 74)];
        // The places are listed from top to bottom, so each stone overlaps those behind it. Keep
        // that order when adding one.
        for (var i = 0; i < places.Length; i++)
        {
            // Of the nine stones, numbers 1 and 5 are bamboo coloured, 2 and 6 jade, and the other
            // five limestone. The seed moves with the number so that no two stones draw on the
            // same one.
            Rocks.boulder(canvas, places[i].x, places[i].y, 17, 14, i % 4 == 1 ? Palette.bamboo : i % 4 == 2 ? Palette.jade : Palette.limestone, 830 + i);
        }
    });

    /// <summary>A timbered gallery into the rock, to stand before a cliff. Rails run in, past a second frame that the lamp still reaches.</summary>
    public static Decoration gallery() => new("mine gallery", 104, 92, 4, 1, canvas =>
    {
        foreach ((var x, var width, var height) in new[] { (40.0, 76.0, 130.0), (168.0, 76.0, 142.0), (134.0, 96.0, 158.0), (82.0, 104.0, 176.0), (20.0, 38.0, 70.0), (190.0, 34.0, 84.0) })
        {
            // The rock goes down before the mouth, which is then cut out of it in the dark. The
            // seed follows from the tower's place, so moving a tower also changes its shape.
            Rocks.tower(canvas, x, 181, width, height, Palette.limestone, 850 + (int)x);
        }

        var mouth = Shape.polygon(34, 181, 38, 62, 170, 62, 174, 181);
        canvas.fill(mouth, Palette.timber[0]);
        var floor = Shape.polygon(38, 182, 88, 124, 120, 124, 170, 182);
        // The ground lightens towards the viewer. At y = 124 the slope adds -0.5, which the noise
        // cannot make up, so the back stays dark; at 182 it adds about 0.47 and nearly all of it
        // is light.
        canvas.paint(floor, (x, y) => Palette.loam[Noise.soft(861, x / 5.0, y / 3.0, 99, 99) + (y - 154) / 60.0 > 0.5 ? 1 : 0]);
        // The inner frame is painted before the sleepers, rails and glow, all of which pass over
        // it and set it back in depth.
        frame(canvas, 74, 134, 86, 140, 7);
        for (var i = 0; i < 6; i++)
        {
            // Each sleeper shrinks to 0.74 of the one before and closes in on y = 118. The first
            // lies at 180 with half a width of 40, the sixth at about 132 with about 9.
            double near = Math.Pow(0.74, i), y = 118 + 62 * near, half = 40 * near;
            canvas.fill(Shape.box(104 - half, y - 3.6 * near, half * 2, 7.2 * near), Palette.timber[i < 3 ? 2 : 1]);
            canvas.fill(Shape.box(104 - half, y - 3.6 * near, half * 2, 2.2 * near), Palette.timber[i < 3 ? 3 : 2]);
        }

        foreach (var side in new[] { -1, 1 })
        {
            // The rails narrow towards the middle line at x = 104 as the sleepers do; the second,
            // thinner shape is the shine along each.
            canvas.fill(Shape.polygon(104 + side * 24, 184, 104 + side * 31, 184, 104 + side * 4, 122, 104 + side * 3, 122), Palette.stone[2]);
            canvas.fill(Shape.polygon(104 + side * 27 - 2, 184, 104 + side * 27 + 1, 184, 104 + side * 3.5, 122), Palette.stone[4]);
        }

        // The glow lights what lies inside. The outer frame and the lamp follow it and so keep
        // their full contrast.
        canvas.glow(104, 98, 62, 50, Palette.fire[3], 0.34, 5);
        frame(canvas, 36, 172, 50, 181, 17);
        lamp(canvas, 104, 68);
    });

    /// <summary>Two posts with their braces, and the beam that they bear.</summary>
    private static void frame(Canvas canvas, double left, double right, double top, double foot, double thick)
    {
        // Paints one piece of wood on a layer of its own. The flag says whether light and shade
        // lie along its top and bottom or its left and right.
        void timber(Shape shape, bool isLevel) => canvas.layer(front =>
        {
            front.fill(shape, Palette.deck[2]);
            // A copy of the shape is moved and cut to the shape itself, which leaves a strip along
            // one side. For an upright post moved by 0.66 of its thickness, about a third stays
            // lit at the left.
            front.fill(shape.move(isLevel ? 0 : -thick * 0.66, isLevel ? -thick * 0.66 : 0).within(shape), Palette.deck[4]);
            front.fill(shape.move(isLevel ? 0 : thick * 0.7, isLevel ? thick * 0.7 : 0).within(shape), Palette.deck[1]);
            for (var i = 0; i < 5; i++)
            {
                // Grain marks are placed as shares of the shape's bounds, so the same seeds suit a
                // piece of any size.
                double x = shape.left + (shape.right - shape.left) * Noise.at(871, i), y = shape.top + (shape.bottom - shape.top) * Noise.at(872, i);
                front.glaze(isLevel ? Shape.box(x, y, 16, 1) : Shape.box(x, y, 1, 16), Palette.deck[1]);
            }
        }, Palette.timber[0]);

        foreach (var side in new[] { -1, 1 })
        {
            double x = side < 0 ? left : right, middle = (left + right) / 2;
            // The feet stand 2 pixels further out than the tops.
            timber(Shape.polygon(x - thick / 2, top, x + thick / 2, top, x + thick / 2 + side * 2, foot, x - thick / 2 + side * 2, foot), isLevel: false);
            // In the outer frame the left brace runs from about (36, 94) to (60, 60). The beam,
            // painted later, reaches down to about 61 and hides its upper end.
            timber(Shape.stroke(thick * 0.55, thick * 0.55, x, top + thick * 2.6, x + (middle - x) * 0.36, top + thick * 0.6), isLevel: false);
        }

        timber(Shape.box(left - thick, top - thick / 2, right - left + thick * 2, thick * 1.15, 1), isLevel: true);
        foreach (var x in new[] { left, right })
        {
            // Iron bands go over the beam where it rests on the posts, a pixel longer than the
            // beam at both ends.
            canvas.fill(Shape.box(x - thick * 0.2, top - thick / 2 - 1, thick * 0.4, thick * 1.15 + 2), Palette.stone[0]);
            canvas.fill(Shape.box(x - thick * 0.1, top - thick / 2, thick * 0.2, thick * 1.15), Palette.stone[3]);
        }
    }

    private static void lamp(Canvas canvas, double x, double y)
    {
        // The hook starts 12 above the lamp. With the lamp at 68 in the gallery that is 56, still
        // on the beam, so it seems to hang from it.
        canvas.fill(Shape.stroke(2, 2, x, y - 12, x, y), Palette.stone[0]);
        // The glow is centred on the glass and painted before the metal and flame, which would
        // otherwise be washed out.
        canvas.glow(x, y + 15, 30, 28, Palette.fire[4], 0.5, 4);
        canvas.layer(front =>
        {
            front.body(Shape.polygon(x - 4, y, x + 4, y, x + 10, y + 7, x - 10, y + 7), Palette.brass, 3, 0.3);
            front.body(Shape.box(x - 9, y + 22, 18, 5, 1), Palette.brass, 2, 0.3);
        }, Palette.timber[0]);
        canvas.fill(Shape.box(x - 7, y + 8, 14, 13), Palette.fire[3]);
        canvas.fill(Shape.blob(x, y + 8, x + 4.5, y + 16, x, y + 21, x - 4.5, y + 16), Palette.fire[4]);
        canvas.fill(Shape.ellipse(x, y + 17, 2, 3), Palette.WHITE);
        foreach (var side in new[] { -1, 1 })
        {
            // The side bars cover the left and right edges of the glass, and so have to follow it.
            canvas.fill(Shape.box(x + side * 7.5 - 1, y + 8, 2, 14), Palette.brass[1]);
        }
    }
}
