/*
 * Fills a gallery with window artwork: add registers each picture under a path with a size and a
 * drawing callback, and the private methods are the recipes those callbacks run. Callbacks draw in
 * canvas pixels, two for each unit of the registered size, so a 32 by 32 tile is painted as 64 by
 * 64. Entries with a frame count also receive the frame index, which picks a corner or a state. No
 * drawing depends on another, but tiles that should match must be given the same shade and seed.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Interface;

/// <summary>Tiles, corners and rims from which the game puts its windows together.</summary>
public static class Panels
{
    public static void add(Gallery gallery)
    {
        gallery.add("/interface/screentab0", 32, 32, canvas => canvas.grain(Palette.wood[7], Palette.wood[8], 11, 5));
        // The shade has to be at least 1, because boards also reads the shade below it: 7 here
        // mixes wood[7] with wood[6].
        gallery.add("/interface/screentab1", 32, 32, canvas => boards(canvas, 7, 23));
        gallery.add("/interface/screentab2", 32, 32, canvas => boards(canvas, 6, 37));
        gallery.add("/interface/screentab12", 32, 32, canvas => boards(canvas, 2, 41));
        gallery.add("/interface/screentab14", 32, 32, canvas => boards(canvas, 4, 53));
        gallery.add("/interface/screentab8", 24, 20, canvas =>
        {
            // The two fills meet at y 18 and together cover the 40 pixels of height. The gold and
            // brass lines come after them, since they share the first three rows with the upper
            // fill.
            canvas.rect(0, 0, 48, 18, Palette.wood[4]);
            canvas.rect(0, 18, 48, 22, Palette.wood[3]);
            canvas.rect(0, 0, 48, 2, Palette.RIM_GOLD);
            canvas.rect(0, 2, 48, 1, Palette.brass[1]);
        });
        // Shade 6 with focus leads to seed 37, the same pair as screentab2, while screentab10 and
        // screentab11 both arrive at shade 4 and seed 61. Changing one of a pair makes its grain
        // differ from the other's.
        gallery.add("/interface/screentab9", 32, 32, canvas => tab(canvas, 6, focused: true));
        gallery.add("/interface/screentab10", 32, 32, canvas => face(canvas, focused: false, 4));
        gallery.add("/interface/screentab11", 32, 32, canvas => tab(canvas, 4, focused: false));

        gallery.add("/interface/popup", 5, 5, 4, dialogCorner);
        gallery.add("/interface/tab0", 32, 32, canvas => frameCorner(canvas, 4, 3, top: true));
        gallery.add("/interface/tab1", 30, 32, canvas => frameCorner(canvas, 2, 2, top: false));
        gallery.add("/interface/tab2", 24, 8, crest);
        gallery.add("/interface/tab3", 24, 8, crest);
        // The frame number holds two choices: 0 is up, 1 is down, 2 is up and lit, 3 is down and
        // lit.
        gallery.add("/interface/screentab7", 13, 8, 4, (canvas, frame) => arrow(canvas, frame % 2 == 1, frame > 1));
        gallery.add("/interface/screentab13", 13, 8, 4, (canvas, frame) => arrow(canvas, frame % 2 == 1, frame > 1));
        gallery.add("/interface/infofocus", 64, 42, canvas => Trim.plate(canvas, Shape.box(0, 0, 128, 84, 9), Palette.wood[1], Palette.wood[1], Palette.wood[2]));
        gallery.add("/interface/rect", 8, 8, canvas => canvas.rect(0, 0, 16, 16, Palette.wood[4]));
        gallery.add("/interface/textf", 4, 60, textBoxCorners);
        gallery.add("/interface/chatpopup0", 3, 3, 4, bubbleCorner);
        gallery.add("/interface/chatpopup1", 7, 7, canvas =>
        {
            // Both triangles start at y -2, above the canvas, so the tail has no line across its
            // top and opens into the bubble. The smaller one leaves the plum visible along the two
            // slopes only.
            canvas.fill(Shape.polygon(0, -2, 14, -2, 7, 13.5), Palette.PLUM);
            canvas.fill(Shape.polygon(2.4, -2, 11.6, -2, 7, 9.5), Palette.BUBBLE);
        });
        gallery.add("/interface/backinfo", 140, 20, canvas =>
        {
            canvas.rect(0, 0, 280, 40, Palette.wood[0], 0.68);
            canvas.rect(0, 0, 280, 2, Palette.brass[2], 0.85);
            canvas.rect(0, 38, 280, 2, Palette.brass[1], 0.85);
        });
    }

    /// <summary>
    /// Polished wood with fine grain. Tiles meet each other at any offset along the last row and column of a
    /// panel, so the two shades are close and no line is strong.
    /// </summary>
    private static void boards(Canvas canvas, int shade, int seed) =>
        canvas.grain(Palette.wood[shade], Palette.wood[shade - 1], seed, 5);

    /// <summary>
    /// Makes a straight upper edge from bands at y 0, 2 and 4. They have the widths and colours of
    /// the rim in tab, so the two kinds of tile line up side by side.
    /// </summary>
    private static void face(Canvas canvas, bool focused, int shade)
    {
        boards(canvas, shade, 61);
        canvas.rect(0, 0, 64, 2, Palette.wood[0]);
        canvas.rect(0, 2, 64, 2, Palette.brass[focused ? 4 : 2]);
        canvas.rect(0, 4, 64, 1, Palette.brass[focused ? 2 : 1]);
    }

    private static void tab(Canvas canvas, int shade, bool focused)
    {
        boards(canvas, shade, focused ? 37 : 61);
        // Reaches far beyond the 64-pixel tile, so only its left and top sides and the one rounded
        // corner between them are in view.
        var shape = Shape.box(0, 0, 200, 200, 10);
        // The area painted next runs from -4 to 76, past both ends of the tile. With wrapping on,
        // what leaves at one side would come back at the other, so it goes off once the grain is
        // laid.
        canvas.wrapsX = canvas.wrapsY = false;
        var everything = Shape.box(-4, -4, 80, 80);
        // Each fill covers all that lies outside a smaller copy of the shape, so they must run
        // from the deepest to the shallowest. What stays visible is wood for depths 0 to 2, bright
        // brass to 4 and dull brass to 5.
        canvas.fill(everything.minus(shape.grow(-5)), Palette.brass[focused ? 2 : 1]);
        canvas.fill(everything.minus(shape.grow(-4)), Palette.brass[focused ? 4 : 2]);
        canvas.fill(everything.minus(shape.grow(-2)), Palette.wood[0]);
        // Clears the pixels outside the rounded corner. It has to be last, because the fills above
        // paint there too.
        canvas.cut(everything.minus(shape));
    }

    /// <summary>Rounds the three lines that the game draws along a dialog's sides.</summary>
    private static void dialogCorner(Canvas canvas, int corner)
    {
        // Corners run clockwise from the left top: 0 left top, 1 right top, 2 right bottom, 3 left
        // bottom.
        bool right = corner is 1 or 2, low = corner is 2 or 3;
        uint[] lit = [Palette.RIM_COPPER, Palette.RIM_PALE, Palette.RIM_DEEP];
        uint[] shaded = [Palette.RIM_DEEP, Palette.RIM_GOLD, Palette.RIM_COPPER];
        var edge = Shape.box(0, 0, 60, 60, 6);
        for (var y = 0; y < 10; y++)
        {
            for (var x = 0; x < 10; x++)
            {
                // The distance is negative inside the box, so depth counts inwards from the edge.
                // Depths from 0 to 6 give three lines of two pixels, and anything outside that
                // range is left unpainted.
                var depth = -edge.at(x + 0.5, y + 0.5);
                if (depth is > 0 and < 6)
                {
                    // The loop works on a left top corner and mirrors only the target pixel, so
                    // the colours still follow the real side. For corner 2, x 3 and y 8 have depth
                    // 3.5 and belong to the right side: pixel (6, 1) gets shaded[1], RIM_GOLD.
                    var upright = x < y;
                    var lines = (upright ? right : low) ? shaded : lit;
                    canvas.dot(right ? 9 - x : x, low ? 9 - y : y, lines[(int)(depth / 2)]);
                }
            }
        }
    }

    /// <summary>A corner of the large window: its lines, under a brass fitting with a rolled end on each arm.</summary>
    private static void frameCorner(Canvas canvas, int insetX, int insetY, bool top)
    {
        // Insets come in registered units and are doubled to pixels: 4 and 3 start the outer line
        // at (8, 6), with the next two at (10, 8) and (12, 10).
        int x = insetX * 2, y = insetY * 2, w = canvas.width, h = canvas.height;
        (uint colour, int at)[] lines = [(Palette.RIM_DARK, 0), (Palette.RIM_GOLD, 2), (Palette.RIM_DARK, 4)];
        // Drawn apart from the target so that lines and fitting can be flipped together for a
        // lower corner.
        var drawn = new Canvas(w, h);
        foreach ((var colour, var at) in lines)
        {
            drawn.rect(x + at, y + at, w - x - at, 2, colour);
            drawn.rect(x + at, y + at, 2, h - y - at, colour);
        }

        drawn.layer(fitting => Trim.fitting(fitting, x + 2, y + 2), Palette.wood[0]);
        canvas.draw(top ? drawn : drawn.upsideDown(), 0, 0);
    }

    private static void arrow(Canvas canvas, bool down, bool lit)
    {
        // Only the upward arrow is drawn. The downward one is its flipped picture, so shading and
        // outline are turned over with it.
        var up = new Canvas(26, 16);
        up.body(Shape.polygon(13, 0.5, 25, 14.5, 13, 11, 1, 14.5), lit ? Palette.fire : Palette.brass, 3, lit ? 1 : 0.3);
        up.outline(Palette.wood[0]);
        canvas.draw(down ? up.upsideDown() : up, 0, 0);
    }

    private static void crest(Canvas canvas)
    {
        // Mirrors each side about x 24, the middle of the 48-pixel width: the curve ends at 3 on
        // one side and at 45 on the other.
        foreach (var side in new[] { -1.0, 1.0 })
        {
            canvas.body(Shape.curve(5, 2, 24 + side * 4, 9, 24 + side * 13, 12, 24 + side * 21, 7), Palette.brass, 3);
            canvas.body(Shape.blob(24, 13, 24 + side * 10, 3, 24 + side * 9, 12), Palette.lotus, 3, -0.3);
        }

        // The middle petal covers the inner ends of both sides, and the outline comes last so that
        // it takes in the finished silhouette.
        canvas.body(Shape.blob(24, 1.2, 28.5, 8, 24, 14.5, 19.5, 8), Palette.lotus, 3);
        canvas.outline(Palette.wood[0]);
    }

    /// <summary>Four-unit corners in the order left top, left bottom, right top, right bottom, for both colours.</summary>
    private static void textBoxCorners(Canvas canvas)
    {
        uint[] colours = [Palette.PAPER, Palette.CREAM];
        for (var i = 0; i < 2; i++)
        {
            var y = i * 60;
            // Only x 0 to 8 is in view. The first box shows its two left corners there, and the
            // second, which spans -32 to 8, shows its two right ones 30 pixels lower. The second
            // colour repeats this from y 60.
            canvas.fill(Shape.box(0, y, 40, 30, 5), colours[i]);
            canvas.fill(Shape.box(-32, y + 30, 40, 30, 5), colours[i]);
        }
    }

    private static void bubbleCorner(Canvas canvas, int corner)
    {
        var piece = new Canvas(6, 6);
        piece.fill(Shape.box(0, 0, 40, 40, 5), Palette.PLUM);
        piece.fill(Shape.box(2, 2, 40, 40, 3), Palette.BUBBLE);
        // Uses the corner order of dialogCorner: 1 and 2 are mirrored, 2 and 3 turned over, so
        // corner 2 gets both.
        piece = corner is 1 or 2 ? piece.mirrored() : piece;
        canvas.draw(corner is 2 or 3 ? piece.upsideDown() : piece, 0, 0);
    }
}
