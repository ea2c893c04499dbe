/*
 * Draws the weapons and turns them into sheets, one picture for each of four facings. A tool
 * paints itself upright around its grip; stamp tilts it and sets the grip on a hand, and inHand
 * does that once or, for a pair, twice. The private draw collects the four pictures, packs them
 * into an atlas and works out where each belongs relative to the feet for three frames. Class
 * numbers index holds, and ranks index blades and gems.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.People;

/// <summary>Something to hold, drawn upright with the grip at 0, 0.</summary>
public delegate void Tool(Canvas canvas, int rank);

/// <summary>Weapons at rest in the hand. Each class has four, every one richer than the last.</summary>
public static class Weapons
{
    /// <summary>
    /// Must equal the length of blades and gems, which the tools index by rank without a check; a
    /// rank outside 0 to 3 throws.
    /// </summary>
    public const int RANKS = 4;

    // Steel, bronze, jade and fire.
    private static readonly Ramp[] blades = [Dyes.steel, Dyes.gold, Dyes.jade, Dyes.amber];
    private static readonly Ramp[] gems = [Dyes.azure, Dyes.scarlet, Dyes.violet, Dyes.pink];

    /// <summary>Lean of the weapon in the hand, in degrees from upright, by facing; the other hand's for a pair.</summary>
    private sealed record Hold(Tool tool, int[] lean, Grip grip);

    /// <summary>
    /// The order is that of the classes in Wardrobe, and the grips must match the outfits there,
    /// since Pose.hands places both the arms and the weapon by grip. A lean beyond 90 degrees, as
    /// for the dagger, points the blade down.
    /// </summary>
    private static readonly Hold[] holds =
    [
        new(sword, [-32, 32, -48, 48], Grip.Blade),
        new(dagger, [-140, 140, -118, 118], Grip.Twin),
        new(staff, [-17, 17, -20, 20], Grip.Staff),
        new(gun, [-30, 30, -62, 62], Grip.Gun),
        new(brush, [-19, 19, -22, 22], Grip.Staff),
        new(spear, [-18, 18, -27, 27], Grip.Blade),
    ];

    public static Tool toolOf(int clazz) => holds[clazz].tool;

    public static Sheet draw(int clazz, int rank) => draw(holds[clazz], rank);

    /// <summary>A tool that only one hero has, with its lean for each facing.</summary>
    public static Sheet draw(Tool tool, int[] lean) => draw(new Hold(tool, lean, Grip.Blade), 0);

    private static Sheet draw(Hold hold, int rank)
    {
        var canvases = new Canvas[4];
        var boxes = new Box[4];
        for (var facing = 0; facing < 4; facing++)
        {
            canvases[facing] = inHand(hold, facing, rank);
            boxes[facing] = Box.around(canvases[facing]);
        }

        (var atlas, var places) = Box.pack(canvases, boxes, 4);
        var offsets = new (int, int)[4, 3];
        for (var facing = 0; facing < 4; facing++)
        {
            for (var frame = 0; frame < 3; frame++)
            {
                (var x, var y) = Pose.sway((Facing)Math.Min(facing, 2), frame);
                // One picture serves all three frames, and the offset alone follows the sway of
                // the hand. It is measured from the feet, so the cropped box still lands in the
                // right place.
                offsets[facing, frame] = (boxes[facing].x - PartSheet.FEET_X / 2 + x, boxes[facing].y - PartSheet.FEET_Y / 2 + y);
            }
        }

        return new Sheet(atlas, FrameData.weapon([.. boxes.Select((box, i) => (places[i].x, box.width))], offsets));
    }

    /// <summary>Draws a tool leaning by degrees, held at a point of the figure.</summary>
    public static void stamp(Canvas canvas, Tool tool, int rank, double x, double y, double degrees, uint outline = Dyes.OUTLINE)
    {
        // The tool gets a blank canvas with its origin in the middle, and the tilt is set before
        // painting, so it turns about the grip.
        var upright = PartSheet.blank().view(PartSheet.SIZE / 2, PartSheet.SIZE / 2, 1);
        upright.aim(degrees);
        upright.layer(front => tool(front, rank), outline);
        // Puts the middle of that canvas, the grip, on the hand. The cast cuts towards zero, so
        // 7.8 and -7.8 become 7 and -7 and mirrored hands stay equally far from the middle.
        canvas.draw(upright, PartSheet.FEET_X + (int)x - PartSheet.SIZE / 2, PartSheet.FEET_Y + (int)y - PartSheet.SIZE / 2);
    }

    private static Canvas inHand(Hold hold, int facing, int rank)
    {
        // Facing 3 is facing 2 mirrored: it borrows that pose and flips x, while its lean comes
        // from its own entry.
        int side = facing == 3 ? -1 : 1, lean = hold.lean[facing];
        (var x, var y, var freeX, var freeY) = Pose.hands(hold.grip, (Facing)Math.Min(facing, 2), 0);
        var canvas = PartSheet.blank();
        if (hold.grip == Grip.Twin)
        {
            // The other weapon of a pair goes first, so the main one covers it. Facings 0 and 1
            // spread the two, such as -140 and 140; from the side both lean the same way.
            stamp(canvas, hold.tool, rank, freeX * side, freeY, facing < 2 ? -lean : lean);
        }

        stamp(canvas, hold.tool, rank, x * side, y, lean);
        return canvas;
    }

    private static void sword(Canvas canvas, int rank)
    {
        double length = 36 + rank * 2, half = 3.6 + rank * 0.3;
        canvas.body(Shape.polygon(-half, -7, -half, -length + 6, 0, -length - 1, half, -length + 6, half, -7), blades[rank], 3.5, 0.9);
        // The groove ends at -7 whatever the length, just where the blade meets the guard. At rank
        // 3 the length is 42, so it runs from -36 to -7.
        canvas.fill(Shape.box(-0.6, -length + 6, 1.3, length - 13), blades[rank][2]);
        canvas.body(Shape.stroke(4, 4, 0, -5, 0, 6), Dyes.leather, 2, 0);
        canvas.body(Shape.curve(4.5, 3, 0, -6, -5, -6, -8 - rank * 0.5, -9), Dyes.gold, 2, 0.4);
        canvas.body(Shape.curve(4.5, 3, 0, -6, 5, -6, 8 + rank * 0.5, -9), Dyes.gold, 2, 0.4);
        canvas.body(Shape.circle(0, -6.5, 2.6), gems[rank], 2, 0.5);
        canvas.body(Shape.circle(0, 8, 2.6), Dyes.gold, 2, 0.3);
    }

    private static void dagger(Canvas canvas, int rank)
    {
        // Rank lengthens the point alone, from -28 to -31.
        canvas.body(Shape.blob(-2.8, -4, -3.6, -14, -1, -24 - rank, 5, -28 - rank, 3.6, -18, 2.8, -4), blades[rank], 3, 0.9);
        canvas.body(Shape.stroke(3.6, 3.6, 0, -4, 0, 4), Dyes.night, 2, 0);
        canvas.body(Shape.stroke(3, 3, -4.5, -4, 4.5, -4), Dyes.gold, 2, 0.3);
        canvas.body(Shape.circle(0, 5.5, 2), gems[rank], 2, 0.4);
    }

    private static void staff(Canvas canvas, int rank)
    {
        canvas.body(Shape.stroke(4, 3.6, 0, 22, 0, -34), Dyes.leather, 2, 0.6);
        canvas.body(Shape.curve(4, 2.5, 0, -32, -8, -37, -8, -46, -2, -52), blades[rank], 2, 0.6);
        canvas.body(Shape.curve(4, 2.5, 0, -32, 8, -37, 8, -46, 4, -50), blades[rank], 2, 0.2);
        // The gem grows from a radius of 5 to 6.2 and is painted after the prongs, so it sits in
        // front of them.
        canvas.body(Shape.circle(0, -42, 5 + rank * 0.4), gems[rank], 5, 0.6);
        canvas.fill(Shape.circle(-1.5, -44, 1.4), Palette.WHITE);
        canvas.body(Shape.stroke(5, 5, 0, -28, 0, -30), Dyes.gold, 2, 0.3);
    }

    private static void gun(Canvas canvas, int rank)
    {
        canvas.body(Shape.blob(-3, 2, 3, 2, 6, 14, 0, 16, -4, 10), Dyes.leather, 3, 0.7);
        canvas.body(Shape.stroke(6, 5, 0, 4, 0, -12), Dyes.leather, 3, 0.7);
        canvas.body(Shape.stroke(4.4, 4.4, 0, -8, 0, -30 - rank * 2), blades[rank], 2.2, 0.2);
        // Moves up with the barrel, 2 for each rank, and overlaps its end by 1 so that no gap
        // shows.
        canvas.body(Shape.box(-3.6, -34 - rank * 2, 7.2, 5, 1), Dyes.gold, 2, 0.3);
        canvas.body(Shape.box(-3.4, -14, 6.8, 3, 1), Dyes.gold, 2, 0.3);
        canvas.body(Shape.circle(2.5, -2, 2.6), gems[rank], 2, 0.5);
    }

    private static void brush(Canvas canvas, int rank)
    {
        // Rank 0 borrows the shaft of rank 1 and differs by its scarlet collar and its ink; higher
        // ranks dip into the dye of their gem.
        canvas.body(Shape.stroke(4.2, 4.2, 0, 24, 0, -32), blades[rank == 0 ? 1 : rank], 2, 0);
        canvas.body(Shape.box(-4.5, -37, 9, 7, 2), rank == 0 ? Dyes.scarlet : Dyes.gold, 2.5, 0.4);
        canvas.body(Shape.blob(-4.5, -36, -7.5, -44, -5, -51, 1, -60, 5.5, -50, 7, -43, 4.5, -36), Dyes.cream, 4, 0);
        // Laid over the finished cream bristles, so its wavy lower edge marks how far they were
        // dipped.
        canvas.glaze(Shape.blob(-9, -47, -3, -45, 3, -48, 9, -46, 9, -64, -9, -64), rank == 0 ? Dyes.ink[2] : gems[rank][2]);
        canvas.glaze(Shape.curve(1.6, 1, -3, -49, -1, -55), rank == 0 ? Dyes.ink[4] : gems[rank][3]);
    }

    private static void spear(Canvas canvas, int rank)
    {
        canvas.body(Shape.stroke(3.6, 3.6, 0, 26, 0, -38), Dyes.leather, 2, 0.5);
        canvas.body(Shape.polygon(0, -62 - rank, 5.5, -49, 3, -39, -3, -39, -5.5, -49), blades[rank], 3.5, 0.9);
        canvas.fill(Shape.box(-0.6, -57, 1.3, 16), blades[rank][2]);
        // Ranks 0 and 3 share the scarlet tassel. It hides the foot of the blade, and the ring
        // after it covers the joint with the shaft.
        canvas.body(Shape.blob(-4, -39, 4, -39, 7, -28, 2, -31, 0, -26, -2, -31, -7, -28), rank switch { 1 => Dyes.azure, 2 => Dyes.gold, _ => Dyes.scarlet }, 3, 0.2);
        canvas.body(Shape.stroke(5, 5, 0, -38.5, 0, -39.5), Dyes.gold, 2, 0.4);
    }
}
