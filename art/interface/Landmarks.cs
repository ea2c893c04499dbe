/*
 * Draws the places of the world chart, one public method to a place, each taking just a canvas so
 * that it can be handed on as a drawing action, as oasis does with palm. Houses come from Symbols,
 * while fortress, mountain, mouth and lake each serve a family of places that differ in their
 * ramps, colours or centre symbol. The methods keep no state and can be called in any order.
 * Within a method the order matters, since later shapes cover earlier ones. None of them draws an
 * outline round the finished picture.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Interface;

/// <summary>What stands at a place of the world's chart, drawn in a square of 32 with its foot at the bottom.</summary>
public static class Landmarks
{
    /// <summary>
    /// Pale ramp shared by the sky city, the tower, the mist and the cloud, so a change here
    /// recolours all four.
    /// </summary>
    private static readonly Ramp white = new(Palette.stone[1], Palette.snow[1], Palette.snow[3], Palette.WHITE);

    public static void village(Canvas canvas) => Symbols.house(canvas, Palette.red);

    public static void thatched(Canvas canvas) => Symbols.house(canvas, Palette.straw);

    public static void iceHouse(Canvas canvas) => Symbols.house(canvas, Palette.water);

    public static void fireHouse(Canvas canvas)
    {
        Symbols.house(canvas, Palette.red);
        // The inner view shrinks the flame's square of 32 to 14.4 and puts it at 9 to 23.4 across
        // and -4 to 10.4 down, so it burns on the roof and may rise above the square.
        canvas.inner(9, -4, 0.45).layer(Symbols.flame, Palette.PLUM);
    }

    public static void poisonHouse(Canvas canvas) => Symbols.house(canvas, Palette.leaf);

    public static void forge(Canvas canvas) => Symbols.house(canvas, Palette.purple);

    public static void city(Canvas canvas) => fortress(canvas, Palette.stone, Palette.red);

    public static void limestoneCity(Canvas canvas) => fortress(canvas, Palette.limestone, Palette.water);

    public static void sandCity(Canvas canvas) => fortress(canvas, Palette.sand, Palette.brass);

    public static void skyCity(Canvas canvas)
    {
        fortress(canvas, white, Palette.water);
        // The cloud goes on after the fortress, hiding its foot and most of its gate, which makes
        // the city seem to float.
        cloud(canvas);
    }

    public static void iceCastle(Canvas canvas) => fortress(canvas, Palette.water, Palette.dusk);

    public static void darkCastle(Canvas canvas) => fortress(canvas, Palette.cave, Palette.purple);

    public static void peak(Canvas canvas) => mountain(canvas, Palette.stone, Palette.WHITE);

    public static void icePeak(Canvas canvas) => mountain(canvas, Palette.water, Palette.WHITE);

    public static void ashPeak(Canvas canvas) => mountain(canvas, Palette.ash, Palette.ash[4]);

    public static void cave(Canvas canvas) => mouth(canvas, Palette.stone, Palette.PLUM);

    public static void fireCave(Canvas canvas) => mouth(canvas, Palette.ash, Palette.fire[2]);

    public static void iceCave(Canvas canvas) => mouth(canvas, Palette.water, Palette.water[0]);

    public static void sandCrypt(Canvas canvas)
    {
        canvas.body(Shape.polygon(16, 3, 31, 30, 1, 30), Palette.sand, 7);
        canvas.fill(Shape.polygon(12, 30, 13, 21, 19, 21, 20, 30), Palette.PLUM);
    }

    public static void volcano(Canvas canvas)
    {
        canvas.body(Shape.polygon(0, 31, 10, 9, 22, 9, 32, 31), Palette.ash, 7);
        // The lava starts along the crater's rim at y 9, exactly on the top edge of the cone, and
        // runs down in tongues of unequal length, the longest to y 27. The brighter core is laid
        // over it next, and the smoke last.
        canvas.fill(Shape.polygon(10, 9, 22, 9, 24, 14, 21, 17, 20, 24, 17, 17, 14, 27, 12, 15, 8, 14), Palette.fire[2]);
        canvas.fill(Shape.polygon(12, 9, 20, 9, 17, 16, 14, 19), Palette.fire[4]);
        canvas.body(Shape.circle(17, 4, 4).and(Shape.circle(23, 1, 3)), Palette.stone, 3);
    }

    public static void tower(Canvas canvas)
    {
        canvas.body(Shape.polygon(11, 11, 21, 11, 23, 31, 9, 31), white, 4);
        canvas.fill(Shape.box(10, 18, 12, 5), Palette.red[2]);
        // Neighbouring parts overlap by one so that no gap opens: the lamp room ends at 12 over a
        // shaft that starts at 11, and the roof ends at 7 over a room that starts at 6.
        canvas.body(Shape.box(11, 6, 10, 6), Palette.fire, 2, 1);
        canvas.body(Shape.polygon(8, 7, 16, 0, 24, 7), Palette.red, 3);
    }

    public static void bell(Canvas canvas)
    {
        canvas.body(Shape.box(5, 10, 4, 21).and(Shape.box(23, 10, 4, 21)), Palette.earth, 2);
        canvas.body(Shape.polygon(1, 12, 16, 1, 31, 12), Palette.red, 4);
        // The bell ends at 26 while the posts reach 31, so it hangs clear of the ground.
        canvas.body(Shape.blob(13, 14, 19, 14, 23, 26, 9, 26), Palette.brass, 4);
    }

    public static void temple(Canvas canvas)
    {
        // Built from the ground up, so that each roof covers the top of the wall beneath it and
        // the upper storey stands in front of the lower roof.
        canvas.body(Shape.box(7, 19, 18, 12), Palette.earth, 3, 0.6);
        canvas.body(Shape.blob(1, 20, 9, 13, 23, 13, 31, 20), Palette.leaf, 3);
        canvas.body(Shape.box(11, 9, 10, 6), Palette.earth, 2, 0.6);
        canvas.body(Shape.blob(6, 10, 13, 2, 19, 2, 26, 10), Palette.leaf, 3);
    }

    public static void palace(Canvas canvas)
    {
        canvas.body(Shape.circle(16, 13, 12), Palette.fire, 5, 1.4);
        // The house shrinks to a side of 20.8 and stands from 11 to 31.8, in front of the glowing
        // disc and with its foot near the bottom of the square.
        canvas.inner(5, 11, 0.65).layer(front => Symbols.house(front, Palette.purple), Palette.PLUM);
    }

    public static void gate(Canvas canvas)
    {
        canvas.body(Shape.box(5, 9, 5, 22).and(Shape.box(22, 9, 5, 22)), Palette.red, 2);
        canvas.body(Shape.blob(0, 10, 5, 3, 27, 3, 32, 10, 16, 8), Palette.red, 3, 0.4);
        canvas.body(Shape.box(5, 14, 22, 3), Palette.brass, 2);
    }

    public static void wall(Canvas canvas)
    {
        canvas.body(Shape.box(0, 13, 32, 18), Palette.sand, 3);
        // Gives three battlements, at 0, 11 and 22, each 8 wide with gaps of 3. They reach down to
        // 16, below the wall's top at 13, so they join it.
        for (var x = 0; x < 32; x += 11)
        {
            canvas.body(Shape.box(x, 7, 8, 9), Palette.sand, 2, 0.5);
        }

        canvas.fill(Shape.box(0, 21, 32, 1.6).and(Shape.box(9, 13, 1.6, 8)).and(Shape.box(21, 22, 1.6, 9)), Palette.sand[0]);
    }

    public static void tent(Canvas canvas)
    {
        canvas.body(Shape.polygon(16, 5, 31, 30, 1, 30), Palette.sand, 5);
        // The opening shares the tent's ground line at 30, so the two bottom edges must move
        // together.
        canvas.fill(Shape.polygon(16, 13, 21, 30, 11, 30), Palette.wood[1]);
        canvas.body(Shape.stroke(2, 2, 16, 8, 16, 0), Palette.red, 1);
    }

    public static void graves(Canvas canvas)
    {
        canvas.body(Shape.box(3, 12, 12, 19, 6), Palette.stone, 3);
        canvas.body(Shape.box(18, 17, 11, 14, 5), Palette.stone, 3, -0.4);
        canvas.fill(Shape.box(8, 16, 2, 9).and(Shape.box(6, 18.5, 6, 2)), Palette.stone[1]);
    }

    public static void bridge(Canvas canvas)
    {
        canvas.fill(Shape.box(0, 24, 32, 6), Palette.water[3]);
        canvas.body(Shape.curve(5, 5, 1, 24, 10, 14, 22, 14, 31, 24), Palette.earth, 3, 0.5);
        foreach (var x in new[] { 2.0, 15, 28 })
        {
            // The middle post starts at 7 and the outer two at 13, following the rise of the deck.
            // The posts come last and so stand in front of it.
            canvas.body(Shape.box(x, x is 15 ? 7 : 13, 3, 12), Palette.red, 1);
        }
    }

    public static void falls(Canvas canvas)
    {
        canvas.body(Shape.polygon(2, 30, 4, 7, 13, 3, 24, 5, 30, 30), Palette.stone, 5);
        canvas.body(Shape.polygon(12, 4, 20, 4, 22, 27, 10, 27), Palette.water, 3, 1);
        // The foam covers the lower edge of the falling water, which ends at 27, inside the
        // ellipse's span of 25 to 31.
        canvas.fill(Shape.ellipse(16, 28, 11, 3), Palette.WHITE);
    }

    public static void pond(Canvas canvas) => lake(canvas, Palette.water, Symbols.lotus);

    public static void iceLake(Canvas canvas) => lake(canvas, Palette.snow, Symbols.snow);

    public static void lavaLake(Canvas canvas) => lake(canvas, Palette.fire, Symbols.flame);

    public static void oasis(Canvas canvas) => lake(canvas, Palette.water, palm);

    public static void mist(Canvas canvas)
    {
        canvas.body(Shape.stroke(5, 5, 4, 13, 22, 13), white, 3);
        canvas.body(Shape.stroke(5, 5, 10, 20, 29, 20), white, 3);
        canvas.body(Shape.stroke(5, 5, 3, 27, 20, 27), white, 3);
    }

    /// <summary>
    /// Three overlapping circles joined into one shape, so that the shading runs over the whole
    /// cloud and not over each ball. The sky city uses it as well.
    /// </summary>
    public static void cloud(Canvas canvas) =>
        canvas.body(Shape.circle(7, 26, 6).and(Shape.circle(16, 23, 8)).and(Shape.circle(26, 26, 6)), white, 4, 0.6);

    public static void palm(Canvas canvas)
    {
        canvas.body(Shape.curve(4, 3, 14, 31, 14, 20, 18, 11), Palette.earth, 2);
        foreach ((var x, var y) in new[] { (3.0, 13.0), (8, 3), (27, 3), (31, 14) })
        {
            // Each frond leaves the crown at (18, 10), passes a middle point halfway across and
            // just above the listed height, and ends 3 below that height, which makes it droop.
            // For (3, 13) the middle point is (10.5, 12) and the end is (3, 16).
            canvas.body(Shape.curve(5, 1.5, 18, 10, (18 + x) / 2, y - 1, x, y + 3), Palette.leaf, 2);
        }
    }

    public static void turtle(Canvas canvas)
    {
        // Head and legs come first, because the shell is laid over them: the legs start at 23 and
        // show from 25 down, where the shell ends.
        canvas.body(Shape.circle(27.5, 17, 4.5).and(Shape.box(4, 23, 6, 7, 2)).and(Shape.box(18, 23, 6, 7, 2)), Palette.bamboo, 3, 0.6);
        canvas.layer(shell =>
        {
            // The ellipse alone would reach down to 41; keeping the part inside the box cuts it
            // flat at 25.
            var dome = Shape.ellipse(14, 24, 13, 17).within(Shape.box(0, 0, 32, 25));
            shell.body(dome, Palette.leaf, 5);
            // The lines between the plates are longer than the shell is wide, so they are clipped
            // to the dome.
            shell.fill(Shape.stroke(2, 2, 9, 8, 10, 25).and(Shape.stroke(2, 2, 19, 8, 18, 25)).and(Shape.stroke(2, 2, 2, 17, 26, 17)).within(dome), Palette.leaf[1]);
        }, Palette.PLUM);
    }

    public static void wharf(Canvas canvas)
    {
        canvas.body(Shape.box(15, 3, 2.5, 20), Palette.earth, 1);
        canvas.body(Shape.blob(18, 4, 28, 12, 28, 19, 18, 20), Palette.red, 4);
        // The hull comes last and hides the foot of the mast, which reaches one pixel into it.
        canvas.body(Shape.polygon(2, 22, 30, 22, 25, 30, 7, 30), Palette.earth, 3);
    }

    public static void coral(Canvas canvas)
    {
        foreach ((var x, var y) in new[] { (5.0, 9.0), (12, 3), (20, 5), (28, 11) })
        {
            // The branches share one root at (16, 30) and part from there: the first passes (10.5,
            // 20) on its way to (5, 9).
            canvas.body(Shape.curve(6, 4.5, 16, 30, (16 + x) / 2, 20, x, y), Palette.lotus, 3);
        }
    }

    public static void rice(Canvas canvas)
    {
        // Gives four stalks, at 5, 12, 19 and 26, each with an ear hanging 4 to its right.
        for (var x = 5; x < 30; x += 7)
        {
            canvas.body(Shape.curve(3, 2, x, 30, x, 16, x + 3, 8), Palette.leaf, 1);
            canvas.body(Shape.ellipse(x + 4, 10, 2.6, 5), Palette.bamboo, 2, 1);
        }
    }

    public static void bamboo(Canvas canvas)
    {
        foreach (var x in new[] { 7.0, 16, 25 })
        {
            canvas.body(Shape.stroke(4, 3, x, 31, x, 5), Palette.leaf, 2, 0.6);
            // Each leaf is turned about a point on the stem at its own height, so it tilts without
            // coming away from the stem.
            canvas.body(Shape.ellipse(x - 4, 9, 5, 2).turn(25, x, 9).and(Shape.ellipse(x + 4, 16, 5, 2).turn(-25, x, 16)), Palette.leaf, 2);
        }
    }

    public static void crystals(Canvas canvas)
    {
        // Here width is half the crystal's breadth: the last one spans 9 to 23. It is listed last
        // so that it stands in front of the two smaller ones.
        foreach ((var x, var top, var width) in new[] { (7.0, 14.0, 5.0), (25, 11, 5), (16, 2, 7) })
        {
            canvas.body(Shape.polygon(x, top, x + width, top + 7, x + width - 2, 31, x - width + 2, 31, x - width, top + 7), Palette.lotus, 4, 0.4);
        }
    }

    public static void throne(Canvas canvas)
    {
        canvas.body(Shape.polygon(7, 3, 12, 6, 16, 1, 20, 6, 25, 3, 25, 31, 7, 31), Palette.brass, 3);
        canvas.body(Shape.box(10, 9, 12, 12), Palette.red, 3);
        canvas.body(Shape.box(4, 20, 24, 7, 1), Palette.brass, 2);
    }

    public static void maze(Canvas canvas)
    {
        canvas.body(Shape.box(2, 5, 28, 26), Palette.leaf, 3);
        // The paths are painted onto the hedge as joined boxes; the hedge itself stays one solid
        // block beneath them.
        canvas.fill(Shape.box(6, 9, 20, 3).and(Shape.box(6, 9, 3, 18)).and(Shape.box(12, 15, 10, 3)).and(Shape.box(12, 15, 3, 13)).and(Shape.box(19, 21, 7, 3)), Palette.sand[3]);
    }

    /// <summary>Where bare branches stand.</summary>
    public static void deadTree(Canvas canvas) => canvas.body(
        Shape.stroke(6, 2, 16, 31, 16, 5).and(Shape.stroke(3, 1.5, 16, 20, 6, 9)).and(Shape.stroke(3, 1.5, 16, 16, 27, 6)).and(Shape.stroke(2, 1.2, 9, 12, 4, 14)),
        Palette.earth, 2, -0.6);

    private static void mountain(Canvas canvas, Ramp rock, uint snow)
    {
        var slope = Shape.polygon(0, 31, 9, 13, 16, 2, 22, 12, 32, 31);
        canvas.body(slope, rock, 8);
        // The cap is drawn larger than the summit and then clipped to it. The half pixel taken off
        // the slope leaves a thin edge of rock beside the snow.
        canvas.fill(Shape.polygon(16, 0, 26, 13, 20, 11, 16, 16, 12, 11, 6, 15).within(slope.grow(-0.5)), snow);
    }

    private static void mouth(Canvas canvas, Ramp rock, uint dark)
    {
        canvas.body(Shape.blob(0, 31, 3, 14, 12, 5, 22, 7, 30, 16, 32, 31), rock, 6);
        // The opening rests on the same ground line, 31, as the rock, so no strip of stone closes
        // it below.
        canvas.fill(Shape.blob(8, 31, 10, 18, 16, 14, 22, 18, 24, 31), dark);
    }

    private static void lake(Canvas canvas, Ramp water, Action<Canvas> middle)
    {
        canvas.body(Shape.ellipse(16, 25, 16, 6.5), water, 3, 0.6);
        // The centre symbol is drawn in a square of 21.12 that ends at about 23, just above the
        // middle of the water at 25, so it seems to stand in the lake. The middle action should
        // therefore draw for the full square of 32 and leave the shrinking to this view.
        canvas.inner(6, 2, 0.66).layer(middle, Palette.PLUM);
    }

    private static void fortress(Canvas canvas, Ramp wall, Ramp roof)
    {
        canvas.body(Shape.box(3, 15, 26, 16), wall, 3);
        foreach (var x in new[] { 1.0, 23 })
        {
            canvas.body(Shape.box(x, 10, 8, 21), wall, 3, 0.4);
            // The roof overhangs its tower by one on both sides. For the right tower, 23 to 31, it
            // spans 22 to 32 and so ends exactly at the edge of the square.
            canvas.body(Shape.polygon(x - 1, 11, x + 4, 1, x + 9, 11), roof, 3);
        }

        canvas.fill(Shape.box(12, 20, 8, 11, 3), Palette.PLUM);
    }
}
