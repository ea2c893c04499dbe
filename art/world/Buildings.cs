/*
 * Builds decorations whose painters run on a canvas twice the given width and height, so x = width
 * is the middle. Each painter goes from back to front: shadow, base, walls, openings and posts,
 * then the roof over the wall tops, and last whatever hangs from the eaves or sits on the ridge.
 * `Joinery` and `Roofs` supply the parts, and this code mainly works out where they go. Houses,
 * huts and pagodas derive positions from their size; the rest use fixed numbers, which must be
 * moved together.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.World;

/// <summary>Houses, halls, gates and towers.</summary>
public static class Buildings
{
    public static Decoration house(string name, int width, int height, Ramp roof, bool shop) => new(name, width, height, width / 24 - 1, 4, canvas =>
    {
        // Everything hangs on `ground` and `eave`. At 96 by 96, `high` is 192, `ground` 184 and
        // `eave` 103, and the wall is 144 wide.
        int x = width, high = height * 2, ground = high - 8, left = 24, wide = width * 2 - 48, eave = (int)(high * 0.54);
        Foliage.shadow(canvas, x + 4, high - 2, width - 12);
        Joinery.plinth(canvas, left - 6, ground - 8, wide + 12, 9);
        Joinery.wall(canvas, left, eave - 8, wide, ground - eave, Palette.sand);
        // The door is 68 high and starts 76 above the ground, so it ends on top of the plinth, 8
        // above the ground, where the wall ends too.
        var door = ground - 76;
        Joinery.door(canvas, x - 20, door, 40, 68, shop ? Palette.red : Palette.timber);
        foreach (var side in new[] { -1, 1 })
        {
            // Puts each window between the inner and the outer post. With a wall 144 wide, it
            // covers 36 to 66 from the middle on the right, and the posts cover 29 to 36 and 66 to
            // 73.
            var middle = x + side * (wide / 4 + 15);
            Joinery.window(canvas, middle - 15, door + 12, 30, 27);
            Joinery.post(canvas, x + side * (wide / 2 - 3) - 3, eave - 8, ground - eave, Palette.timber, 7);
            Joinery.post(canvas, x + side * 32 - 3, eave - 8, ground - eave, Palette.timber, 7);
        }

        canvas.rect(x - 24, ground + 1, 48, 4, Palette.limestone[0]);
        canvas.rect(x - 23, ground + 1, 46, 3, Palette.limestone[4]);
        // The wall begins 8 above the eave line, so the roof must come after it to hide the top
        // edge.
        Roofs.hip(canvas, x, high * 0.12, width * 0.58, eave, width - 6, roof, 11);
        if (shop)
        {
            // The sign and the lanterns come after the roof because they start near the eave and
            // would otherwise be partly covered.
            canvas.rect(x - 20, eave - 4, 40, 13, Palette.timber[0]);
            canvas.rect(x - 19, eave - 3, 38, 11, Palette.bamboo[2]);
            canvas.rect(x - 17, eave - 1, 34, 7, Palette.red[1]);
            canvas.pattern(x - 12, eave, ["a.aa.a..a.a.aa.aa.a.a..", ".aa.aa.aaa.a.aa.a.aa.aa", "a.a.a..a.a.aa.a.a.a..a.", "a..a.a.a.a.a..a.a.aa.a."], ('a', Palette.fire[4]));
            Joinery.lantern(canvas, x - 45, eave + 15, 11, Palette.red);
            Joinery.lantern(canvas, x + 45, eave + 15, 11, Palette.red);
        }
    });

    public static Decoration hut(string name, int width, int height, bool stilts) => new(name, width, height, width / 24 - 1, 4, canvas =>
    {
        // `floor` separates the living level from the ground. Without stilts they are equal; with
        // them the floor is 24 higher, and walls, door and windows follow it. At height 80 the
        // ground is 153 and the raised floor 129.
        int x = width, high = height * 2, ground = high - 7, floor = stilts ? ground - 24 : ground, left = 26, wide = width * 2 - 52, eave = (int)(high * (stilts ? 0.48 : 0.52));
        Foliage.shadow(canvas, x + 4, high - 2, width - 14);
        if (stilts)
        {
            // The dark space under the floor goes first so that the posts stand in front of it.
            canvas.rect(left + 4, floor, wide - 8, 16, Palette.timber[0]);
            for (var i = 0; i < 5; i++)
            {
                // Multiplying before dividing puts the last post exactly at `wide - 10`, without
                // adding up rounding errors.
                Joinery.post(canvas, left + 2 + i * (wide - 10) / 4, floor, ground - floor, Palette.timber);
            }
        }

        Joinery.boards(canvas, left, eave - 8, wide, floor - eave + 8);
        Joinery.door(canvas, x - 19, floor - 64, 38, 64, Palette.deck);
        Joinery.window(canvas, left + 14, floor - 54, 28, 24);
        Joinery.window(canvas, left + wide - 42, floor - 54, 28, 24);
        if (stilts)
        {
            // Drawn after walls and posts, the edge of the floor covers the joint between them.
            canvas.rect(left - 8, floor, wide + 16, 5, Palette.deck[0]);
            canvas.rect(left - 7, floor, wide + 14, 4, Palette.deck[3]);
            canvas.rect(left - 7, floor, wide + 14, 1, Palette.deck[4]);
            for (var i = 0; i < 4; i++)
            {
                // Four rungs of five pixels start just under the five-pixel floor edge and end at
                // floor + 25, one past the ground, so the ladder fits a floor raised by 24.
                canvas.rect(x - 20, floor + 5 + i * 5, 40, 5, Palette.deck[0]);
                canvas.rect(x - 19, floor + 5 + i * 5, 38, 3, Palette.deck[4]);
            }
        }

        Roofs.thatch(canvas, x, high * 0.1, width * 0.5, eave, width - 8);
    });

    /// <summary>The village's communal hall: wide, low and with the longest eaves.</summary>
    public static Decoration hall() => new("communal hall", 216, 148, 8, 5, canvas =>
    {
        const int x = 216, ground = 286, eave = 172;
        Foliage.shadow(canvas, x + 4, 294, 194);
        Joinery.plinth(canvas, 34, ground - 16, 364, 17);
        Joinery.boards(canvas, 48, eave - 8, 336, ground - eave - 8);
        for (var i = 0; i < 5; i++)
        {
            // Doors are 44 wide and repeat every 62, as do the posts. The first door covers 70 to
            // 114, between posts at 57 to 66 and 119 to 128, so five doors need six posts. Change
            // the spacing in both loops.
            Joinery.door(canvas, 70 + i * 62, ground - 84, 44, 68, Palette.red);
        }

        for (var i = 0; i < 6; i++)
        {
            Joinery.post(canvas, 57 + i * 62, eave - 8, ground - eave - 7, Palette.red, 9);
        }

        for (var i = 0; i < 3; i++)
        {
            canvas.rect(x - 38, ground - 14 + i * 6, 76, 6, Palette.limestone[0]);
            // The steps darken as they go down, from limestone 5 to 3, and overlap the front of
            // the plinth.
            canvas.rect(x - 37, ground - 14 + i * 6, 74, 5, Palette.limestone[5 - i]);
        }

        Roofs.hip(canvas, x, 36, 122, eave, 206, Palette.roof, 26);
        foreach (var side in new[] { -1, 1 })
        {
            dragon(canvas, x + side * 66, 25, side);
            Joinery.lantern(canvas, x + side * 93, eave + 18, 12, Palette.red);
        }

        canvas.fill(Shape.circle(x, 20, 10), Palette.red[0]);
        canvas.body(Shape.circle(x, 20, 9), Palette.fire, 5, 0.5);
        // Cutting the disc out of the star leaves only the rays, so the star can be drawn last
        // without covering the disc.
        canvas.fill(Shape.star(x, 20, 16, 9, 8).minus(Shape.circle(x, 20, 10)), Palette.bamboo[3]);
    });

    /// <summary>A ridge dragon that faces the middle.</summary>
    private static void dragon(Canvas canvas, double x, double y, int side)
    {
        // `side` is the half of the roof the dragon stands on, 1 for the right. Subtracting it
        // points the head inwards: in the hall the right one is centred 66 from the middle, with
        // its head 45 from it.
        var body = Shape.curve(7, 3, x - side * 20, y - 4, x - side * 10, y + 5, x, y - 3, x + side * 12, y + 5, x + side * 24, y - 6);
        canvas.fill(body.grow(1), Palette.leaf[0]);
        canvas.fill(body, Palette.jade[2]);
        // The shifted body is kept within the real one, so the light lies along the back and
        // doesn't spill over the outline.
        canvas.fill(body.move(-0.5, -1.6).within(body), Palette.jade[3]);
        canvas.fill(Shape.circle(x - side * 21, y - 6, 5), Palette.leaf[0]);
        canvas.fill(Shape.circle(x - side * 21, y - 6, 4), Palette.jade[3]);
        canvas.fill(Shape.stroke(2, 1, x - side * 18, y - 9, x - side * 12, y - 14), Palette.bamboo[3]);
        canvas.rect((int)(x - side * 22), (int)y - 8, 2, 2, Palette.fire[4]);
    }

    public static Decoration pagoda(int tiers, int width, int height) => new("pagoda", width, height, 3, 5, canvas =>
    {
        int x = width, high = height * 2, ground = high - 8;
        Foliage.shadow(canvas, x + 4, high - 1, width - 12);
        Joinery.plinth(canvas, x - width + 18, ground - 9, width * 2 - 36, 10);
        // Whole-number division, so `tiers` must be at least 1. The few pixels left over stay
        // above the top storey.
        var storey = (ground - 34) / tiers;
        for (var i = 0; i < tiers; i++)
        {
            // Each storey loses 17 per cent of the lowest half-width. At width 70 the halves are
            // 44, 36 and 29. The factor drops below zero at the seventh storey, so this shape
            // suits six at most.
            int bottom = ground - 9 - i * storey, half = (int)((width - 26) * (1 - i * 0.17)), top = bottom - storey;
            Joinery.wall(canvas, x - half, top + 10, half * 2, storey - 10, Palette.sand);
            Joinery.post(canvas, x - half, top + 10, storey - 10, Palette.red, 5);
            Joinery.post(canvas, x + half - 5, top + 10, storey - 10, Palette.red, 5);
            if (i == 0)
            {
                Joinery.door(canvas, x - 16, bottom - 50, 32, 50, Palette.red);
            }
            else
            {
                Joinery.window(canvas, x - 10, bottom - 34, 20, 17);
            }

            // Going from the bottom up matters here: the roof reaches 12 above its storey, and the
            // next wall is then drawn in front of that tip.
            Roofs.hip(canvas, x, top - 12, half * 0.62, top + 18, half + 20 - i, Palette.roof, 10);
        }

        // `tiers * storey` gives the true top of the highest storey after rounding. Starting 6
        // above it hides the foot of the spire inside the last roof, which reaches 12 above.
        double spire = ground - 9 - tiers * storey - 6;
        canvas.fill(Shape.stroke(8, 2, x, spire, x, spire - 20).grow(1), Palette.bamboo[0]);
        canvas.fill(Shape.stroke(8, 2, x, spire, x, spire - 20), Palette.bamboo[3]);
        canvas.fill(Shape.circle(x, spire - 7, 5), Palette.bamboo[2]);
        canvas.rect(x - 3, (int)spire - 10, 2, 3, Palette.WHITE);
    });

    public static Decoration pavilion() => new("pavilion", 116, 112, 4, 1, canvas =>
    {
        const int x = 116, ground = 214, eave = 108;
        Foliage.shadow(canvas, x + 4, 222, 100);
        Joinery.plinth(canvas, 28, ground - 12, 176, 13);
        // The dim back comes first, then the table, so the posts and railings stand in front of
        // both.
        canvas.rect(40, eave, 152, ground - 12 - eave, Palette.timber[0], 0.4);
        canvas.fill(Shape.box(x - 26, ground - 42, 52, 7, 2).grow(1), Palette.timber[0]);
        canvas.fill(Shape.box(x - 26, ground - 42, 52, 7, 2), Palette.deck[4]);
        canvas.rect(x - 5, ground - 35, 10, 23, Palette.deck[2]);
        // The posts mirror each other around x = 116. The railings fill 46 to 79 and 153 to 186,
        // just between the outer pairs, and leave the middle open.
        foreach (var left in new[] { 36, 80, 143, 187 })
        {
            Joinery.post(canvas, left, eave - 6, ground - eave - 5, Palette.red, 9);
        }

        foreach (var left in new[] { 46, 153 })
        {
            canvas.rect(left, ground - 38, 33, 5, Palette.red[1]);
            canvas.rect(left, ground - 38, 33, 1, Palette.red[3]);
            // Five balusters start at 3, 9, 15, 21 and 27. The last ends at 30, which leaves the
            // same gap of 3 at both ends of the rail.
            for (var i = 3; i < 33; i += 6)
            {
                canvas.rect(left + i, ground - 33, 3, 20, Palette.red[2]);
            }
        }

        Roofs.hip(canvas, x, 44, 34, eave, 108, Palette.roof, 20);
        canvas.fill(Shape.circle(x, 32, 10), Palette.bamboo[0]);
        canvas.body(Shape.circle(x, 32, 9), Palette.bamboo, 5, 0.3);
        Joinery.lantern(canvas, x, eave + 16, 11, Palette.red);
    });

    /// <summary>The village gate: a middle arch to walk through, and a small blind one to each side.</summary>
    public static Decoration gate() => new("village gate", 176, 136, 7, 1, canvas =>
    {
        const int x = 176, ground = 266;
        foreach (var side in new[] { -1, 1 })
        {
            var near = x + side * 116;
            Foliage.shadow(canvas, near, 272, 54);
            canvas.rect(near - 43, 158, 86, ground - 158, Palette.timber[0]);
            canvas.rect(near - 42, 159, 84, ground - 159, Palette.sand[2]);
            // The lighter part is on the left on both sides of the gate, since the light doesn't
            // mirror with `side`.
            canvas.rect(near - 42, 159, 56, ground - 159, Palette.sand[3]);
            // A circle joined to a box that starts at its centre makes a round-topped opening. The
            // dark recess below is the same shape moved by 4 and kept inside, which leaves a
            // lighter edge at the top and left.
            var arch = Shape.circle(near + side * 8, 204, 17).and(Shape.box(near + side * 8 - 17, 204, 34, ground - 204));
            canvas.fill(arch.grow(4), Palette.limestone[2]);
            canvas.fill(arch, Palette.timber[1]);
            canvas.fill(arch.move(4, 4).within(arch), Palette.timber[0]);
            Joinery.plinth(canvas, near - 42, ground - 14, 84, 14);
            // Subtracting 10, half the pillar's width, centres it 74 from the middle on either
            // side.
            var pillar = x + side * 74 - 10;
            canvas.rect(pillar - 1, 104, 22, ground - 104, Palette.timber[0]);
            canvas.rect(pillar, 104, 20, ground - 104, Palette.limestone[4]);
            canvas.rect(pillar, 104, 4, ground - 104, Palette.limestone[5]);
            canvas.rect(pillar + 15, 104, 5, ground - 104, Palette.limestone[2]);
            canvas.rect(pillar + 5, 140, 10, 96, Palette.red[1]);
            for (var i = 0; i < 6; i++)
            {
                canvas.pattern(pillar + 7, 146 + i * 15, ["aaaaaa", "..aa..", "aaaaaa", ".a..a.", "a.aa.a", "..aa..", "aaaaaa"], ('a', Palette.fire[4]));
            }

            Roofs.hip(canvas, near + side * 2, 128, 36, 162, 54, Palette.roof, 12);
        }

        // The beam spans 88 to each side and starts at 96, above the pillars' tops at 104, so it
        // must follow the loop to rest on them.
        canvas.rect(x - 88, 96, 176, 46, Palette.timber[0]);
        canvas.rect(x - 87, 96, 174, 45, Palette.sand[3]);
        canvas.rect(x - 87, 136, 174, 5, Palette.sand[1]);
        canvas.fill(Shape.box(x - 44, 106, 88, 26, 2).grow(1), Palette.bamboo[0]);
        canvas.fill(Shape.box(x - 44, 106, 88, 26, 2), Palette.bamboo[2]);
        canvas.rect(x - 41, 109, 82, 20, Palette.red[1]);
        for (var i = 0; i < 4; i++)
        {
            canvas.pattern(x - 36 + i * 20, 114, ["..aa..aa..", "aaaaaaaaaa", "..aa.a..a.", ".aaaaaaaa.", "a.aa..aa.a", ".aa.aaa.a.", "a..a..a..a", ".aaaa.aaa."], ('a', Palette.fire[4]));
        }

        Roofs.hip(canvas, x, 40, 76, 98, 116, Palette.roof, 18);
        dragon(canvas, x - 44, 30, -1);
        dragon(canvas, x + 44, 30, 1);
        Joinery.lantern(canvas, x - 46, 160, 11, Palette.red);
        Joinery.lantern(canvas, x + 46, 160, 11, Palette.red);
    })
    { gap = 3 };

    public static Decoration shrine() => new("shrine", 52, 60, 1, 1, canvas =>
    {
        Foliage.shadow(canvas, 54, 116, 40);
        Joinery.plinth(canvas, 22, 92, 60, 20);
        // Repeating the second red keeps the lower tones close together.
        Joinery.wall(canvas, 28, 46, 48, 45, new Ramp(Palette.red[0], Palette.red[1], Palette.red[1], Palette.red[2], Palette.red[3]));
        canvas.fill(Shape.box(38, 58, 28, 33, 3), Palette.timber[0]);
        // The glow lies over the dark niche but under the figure, which therefore stands out
        // against the light.
        canvas.glow(52, 78, 16, 14, Palette.fire[3], 0.7, 3);
        canvas.fill(Shape.ellipse(52, 84, 6, 7), Palette.bamboo[3]);
        canvas.fill(Shape.circle(52, 74, 4), Palette.CREAM);
        canvas.rect(44, 85, 2, 6, Palette.red[3]);
        canvas.rect(59, 85, 2, 6, Palette.red[3]);
        Roofs.hip(canvas, 52, 20, 22, 50, 46, Palette.roof, 12);
        canvas.fill(Shape.ellipse(52, 97, 9, 5), Palette.bamboo[0]);
        canvas.body(Shape.ellipse(52, 97, 8, 4), Palette.bamboo, 3);
        foreach (var x in new[] { 48, 52, 56 })
        {
            // The sticks come after the bowl they stand in, and each gets a bright tip one pixel
            // above.
            canvas.rect(x, 86, 1, 8, Palette.red[2]);
            canvas.rect(x, 85, 1, 1, Palette.fire[4]);
        }
    });

    public static Decoration tower() => new("citadel tower", 84, 116, 3, 1, canvas =>
    {
        Foliage.shadow(canvas, 88, 228, 72);
        var body = Shape.polygon(26, 100, 142, 100, 152, 224, 16, 224);
        canvas.fill(body.grow(1), Palette.limestone[0]);
        canvas.paint(body, (x, y) =>
        {
            // Courses are 11 high and stones 22 long, with odd courses shifted by half a stone. At
            // x = 32, y = 125 the row is 11, the shifted x is 43 and the position in the stone is
            // 21, which is a joint.
            int row = y / 11, column = (x + row % 2 * 11) / 22, inX = (x + row % 2 * 11) % 22, inY = y % 11;
            var tone = x < 60 ? 4 : x < 116 ? 3 : 2;
            // Joints come before lit edges, so they win at corners. The noise takes the stone's
            // column and row, not the pixel, so a darker stone is dark all over. The brightest
            // tone is 4, and its edge uses 5.
            return Palette.limestone[inY == 10 || inX == 21 ? 1 : inY == 0 || inX == 0 ? tone + 1 : Noise.at(411, column, row) < 0.3 ? tone - 1 : tone];
        });
        Joinery.door(canvas, 70, 184, 28, 40, Palette.deck);
        Joinery.window(canvas, 76, 136, 16, 14);
        for (var i = 0; i < 6; i++)
        {
            // The battlements repeat every 22 and are 17 wide, leaving gaps of 5. They reach down
            // to 104, over the top edge of the wall at 100.
            canvas.rect(20 + i * 22, 84, 17, 20, Palette.limestone[0]);
            canvas.rect(21 + i * 22, 85, 15, 18, Palette.limestone[4 - i / 3]);
            canvas.rect(21 + i * 22, 85, 15, 2, Palette.limestone[5]);
        }

        Joinery.post(canvas, 40, 62, 24, Palette.red);
        Joinery.post(canvas, 122, 62, 24, Palette.red);
        // The roof comes last and covers the tops of the two posts, which begin at 62, above its
        // eave at 66.
        Roofs.hip(canvas, 84, 24, 28, 66, 66, Palette.roof, 14);
    });
}
