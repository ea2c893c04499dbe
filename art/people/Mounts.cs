/*
 * Paints riderless horses, either as a full sheet for one coat or one at a time on a caller's
 * canvas. The sheet version gives each cell its own canvas with the origin on the ground, then
 * calls the single version, which picks side, front or back by facing. Each view takes its leg
 * movement and body height from a table by step, then builds the animal from the farthest part to
 * the nearest. Hooves are measured from the ground and everything else from the raised body, so
 * the two must not be mixed.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.People;

/// <summary>
/// Horses without riders: three columns of five cells, seen from the left, the front and the back. In each column
/// two cells of standing are followed by three of running.
/// </summary>
public static class Mounts
{
    public const int WIDTH = 165, HEIGHT = 250;

    /// <summary>
    /// The divisions come before the scaling, so width and height must divide evenly by the columns
    /// and rows: 165 / 3 = 55 and 250 / 5 = 50. A remainder would be lost and leave the sheet
    /// partly unfilled.
    /// </summary>
    private const int COLUMNS = 3, ROWS = 5, CELL_X = WIDTH / COLUMNS * Gallery.SCALE, CELL_Y = HEIGHT / ROWS * Gallery.SCALE;

    /// <summary>
    /// Inside this class the name Coat means this record, not the type of four numbers that Legend
    /// uses for its tunics.
    /// </summary>
    public sealed record Coat(Ramp hide, Ramp mane, Ramp saddle, bool isArmoured = false);

    // Brown, white, armoured, red and black.
    private static readonly Coat[] coats =
    [
        new(new Ramp(0x47282A, 0x683C30, 0x8F5A3A, 0xA86F45, 0xBA8350), Dyes.ink, Dyes.scarlet), new(Dyes.snow, Dyes.silver, Dyes.azure),
        new(new Ramp(0x47282A, 0x6B4E40, 0x987552, 0xC4A06C, 0xE6CD97), Dyes.ink, Dyes.scarlet, isArmoured: true),
        new(new Ramp(0x47282A, 0x7D3430, 0xA84C38, 0xC8694A, 0xE69468), Dyes.amber, Dyes.jade), new(Dyes.night, Dyes.scarlet, Dyes.violet),
    ];

    public static int count => coats.Length;

    // Hooves of the five cells: forward reach of the near fore, far fore, near hind and far hind leg, and the body's rise.
    private static readonly (int nearFore, int farFore, int nearHind, int farHind, int rise)[] strides =
        [(0, -2, 0, 2, 0), (0, -2, 0, 2, -1), (-15, -9, 13, 8, 2), (-5, -12, 1, 7, 4), (8, 3, -9, -4, 0)];

    /// <summary>
    /// The kind is an index into coats and must lie between 0 and count - 1, or the array access
    /// throws.
    /// </summary>
    public static void draw(Canvas sheet, int kind)
    {
        for (var column = 0; column < COLUMNS; column++)
        {
            for (var row = 0; row < ROWS; row++)
            {
                // The origin is put at the middle of the cell, 5 pixels above its lower edge, so x
                // = 0 is the horse's centre and y = 0 the ground.
                var cell = new Canvas(CELL_X, CELL_Y).view(CELL_X / 2, CELL_Y - 5, 1);
                draw(cell, coats[kind], column switch { 0 => Facing.Left, 1 => Facing.Down, _ => Facing.Up }, row);
                sheet.draw(cell, column * CELL_X, row * CELL_Y);
            }
        }
    }

    /// <summary>A horse in one of its five steps.</summary>
    public static void draw(Canvas canvas, Coat coat, Facing facing, int step) =>
        (facing switch { Facing.Left => side, Facing.Down => front, _ => (Action<Canvas, Coat, int>)back })(canvas, coat, step);

    /// <summary>How far the body is above where it stands, for what it wears.</summary>
    public static double rise(Facing facing, int step) => facing == Facing.Left ? strides[step].rise : trot(step).rise;

    private static void layer(Canvas canvas, Action<Canvas> draw) => canvas.layer(draw, Dyes.OUTLINE);

    /// <summary>
    /// Gives the limb a layer and an outline of its own. Where a leg should merge with the trunk,
    /// limb is called directly on the trunk's layer instead.
    /// </summary>
    private static void leg(Canvas canvas, Coat coat, double hip, double top, double reach, double lift, double tone) =>
        layer(canvas, front => limb(front, coat, hip, top, reach, lift, tone));

    private static void limb(Canvas front, Coat coat, double hip, double top, double reach, double lift, double tone)
    {
        // The foot depends only on reach and lift, while top moves with the body, so the body can
        // bob over planted hooves. A lifted leg also bends its knee 3 towards negative x. For hip
        // -18, top -27, reach -15 and lift 4, the knee is at (-27.75, -14.5) and the foot at (-33,
        // -8).
        double knee = hip + reach * 0.45 - (lift > 0 ? 3 : 0), middle = (top - lift) / 2 + 1;
        front.body(Shape.curve(11, 6.5, hip, top, knee, middle, hip + reach, -4 - lift), coat.hide, 4, tone);
        front.body(Shape.stroke(7, 8, hip + reach, -4 - lift, hip + reach - 0.5, -1 - lift), coat.mane, 3, tone - 0.3);
    }

    private static void side(Canvas canvas, Coat coat, int row)
    {
        // The horse looks towards negative x, so a negative reach is forwards. A positive rise
        // lifts the body because y is its negation; the second standing step has -1 and sinks a
        // little, as if breathing.
        var (nearFore, farFore, nearHind, farHind, rise) = strides[row];
        double y = -rise;
        // A hoof leaves the ground only while running and only when stretched more than 7. Row 2
        // therefore lifts all four, row 3 just the far fore leg at -12, since its far hind leg at
        // 7 does not pass, and row 4 the near pair at 8 and -9.
        double raised(int reach) => row > 1 && Math.Abs(reach) > 7 ? 4 : 0;
        layer(canvas, tail => tail.body(row > 1
            ? Shape.blob(24, y - 40, 34, y - 46, 46, y - 42, 51, y - 33, 42, y - 35, 33, y - 33, 26, y - 32)
            : Shape.blob(25, y - 40, 34, y - 42, 40, y - 32, 39, y - 15, 34, y - 9, 32, y - 22, 27, y - 31), coat.mane, 5, 0));
        // The far legs are darkened and drawn before the trunk, which covers their upper ends.
        leg(canvas, coat, -15, y - 24, farFore, raised(farFore), -0.9);
        leg(canvas, coat, 21, y - 24, farHind, raised(farHind), -0.9);
        layer(canvas, trunk =>
        {
            // The near legs share the trunk's layer, so no outline separates them from the body.
            limb(trunk, coat, -18, y - 25, nearFore, raised(nearFore), 0.1);
            limb(trunk, coat, 24, y - 26, nearHind, raised(nearHind), 0.1);
            trunk.body(Shape.blob(-22, y - 40, -6, y - 41, 10, y - 40, 25, y - 43, 32, y - 33, 27, y - 21, 8, y - 18, -10, y - 18, -23, y - 24), coat.hide, 9, 0.1);
            trunk.body(Shape.blob(-26, y - 30, -33, y - 46, -37, y - 58, -30, y - 66, -21, y - 60, -15, y - 46, -10, y - 36, -14, y - 26), coat.hide, 7, 0.2);
        });
        layer(canvas, head =>
        {
            head.body(Shape.blob(-25, y - 68, -35, y - 69, -46, y - 60, -52, y - 52, -49, y - 45, -42, y - 45, -34, y - 50, -26, y - 54), coat.hide, 6, 0.3);
            head.body(Shape.polygon(-31, y - 66, -29, y - 77, -24, y - 66), coat.hide, 3, 0.5);
            head.body(Shape.ellipse(-48, y - 49, 4, 4.5), coat.hide, 3, 1.2);
        });
        layer(canvas, mane => mane.body(Shape.blob(-30, y - 74, -24, y - 72, -16, y - 60, -9, y - 44, -8, y - 35, -16, y - 39, -18, y - 49, -24, y - 57, -25, y - 64, -33, y - 65), coat.mane, 5, 0.2));
        canvas.fill(Shape.ellipse(-37, y - 60, 2, 2.8), 0x2A171C);
        canvas.fill(Shape.circle(-37.6, y - 61, 0.9), Palette.WHITE);
        canvas.fill(Shape.circle(-49.5, y - 49.5, 1), 0x47282A);
        canvas.fill(Shape.curve(1.6, 1.6, -42, y - 67, -41, y - 57, -39, y - 48), coat.saddle[2]);
        canvas.fill(Shape.curve(1.4, 1.4, -41, y - 54, -24, y - 42, -6, y - 43), coat.saddle[1]);
        // Armour comes before the saddle, which has to lie on top where the two overlap.
        if (coat.isArmoured)
        {
            layer(canvas, plate => plate.body(Shape.blob(-34, y - 70, -43, y - 64, -47, y - 58, -41, y - 61, -34, y - 64), Dyes.steel, 3, 0.8));
            layer(canvas, plate =>
            {
                plate.body(Shape.blob(-25, y - 40, -15, y - 40, -12, y - 22, -25, y - 20, -30, y - 30), Dyes.steel, 5, 0.5);
                plate.body(Shape.blob(17, y - 43, 27, y - 43, 34, y - 32, 30, y - 20, 17, y - 20), Dyes.steel, 5, 0.5);
                plate.glaze(Shape.box(-40, y - 23, 80, 2), Dyes.gold[3]);
            });
        }

        layer(canvas, saddle =>
        {
            saddle.body(Shape.blob(-9, y - 43, 13, y - 43, 15, y - 24, 2, y - 21, -11, y - 24), coat.saddle, 4, 0);
            saddle.glaze(Shape.box(-14, y - 26, 32, 1.8), Dyes.gold[3]);
        });
        layer(canvas, saddle => saddle.body(Shape.blob(-10, y - 47, -6, y - 43, 6, y - 42, 13, y - 48, 14, y - 41, 8, y - 36, -6, y - 36, -11, y - 41), Dyes.leather, 3, 0.5));
        canvas.fill(Shape.stroke(1.4, 1.4, 0, y - 36, -1, y - 23), Dyes.leather[1]);
        canvas.fill(Shape.ring(-1, y - 20, 2.6, 1.4), Dyes.gold[3]);
    }

    /// <summary>
    /// Lifts of the left and right leg and the rise of the body, for the front and back views.
    /// Steps 2 and 4 raise opposite legs, and step 3 is the highest point. The rises differ from
    /// those of the side view, for example 3 against 4 in step 3, so rise has to choose by facing.
    /// An unknown step stands still here, whereas strides would throw.
    /// </summary>
    private static (double left, double right, double rise) trot(int row) => row switch
    {
        2 => (5, 0, 2),
        3 => (1, 1, 3),
        4 => (0, 5, 1),
        1 => (0, 0, -1),
        _ => (0, 0, 0),
    };

    private static void front(Canvas canvas, Coat coat, int row)
    {
        (var left, var right, var rise) = trot(row);
        var y = -rise;
        // The hind legs take the lift of the opposite side, so diagonal pairs move together as in
        // a trot. The extra 4 sets their hooves higher in the picture because they stand farther
        // away; in step 2 the lifts are 4 and 9.
        leg(canvas, coat, -11, y - 22, 1, right + 4, -0.9);
        leg(canvas, coat, 11, y - 22, -1, left + 4, -0.9);
        layer(canvas, trunk =>
        {
            limb(trunk, coat, -8, y - 20, 0, left, 0.2);
            limb(trunk, coat, 8, y - 20, 0, right, 0.2);
            trunk.body(Shape.blob(-13, y - 44, 13, y - 44, 18, y - 32, 14, y - 17, 0, y - 13, -14, y - 17, -18, y - 32), coat.hide, 8, 0);
        });
        if (coat.isArmoured)
        {
            layer(canvas, plate =>
            {
                plate.body(Shape.blob(-15, y - 36, 15, y - 36, 15, y - 20, 0, y - 12, -15, y - 20), Dyes.steel, 5, 0.5);
                plate.body(Shape.circle(0, y - 21, 3), Dyes.gold, 3, 0.3);
            });
        }

        layer(canvas, strap => strap.body(Shape.curve(3.6, 3.6, -15, y - 31, 0, y - 22, 15, y - 31), coat.saddle, 2, 0.3));
        // Ears, face, mane, eyes and bridle are all measured from this line, so one number moves
        // the whole head while it still follows the body's rise.
        var low = y + 9;
        foreach (var side in new[] { -1, 1 })
        {
            layer(canvas, ear => ear.body(Shape.polygon(side * 4, low - 55, side * 10, low - 64, side * 10, low - 52), coat.hide, 3, 0.3));
        }

        layer(canvas, head =>
        {
            head.body(Shape.blob(-10, low - 53, 0, low - 58, 10, low - 53, 10, low - 43, 7, low - 33, 7, low - 26, 0, low - 22, -7, low - 26, -7, low - 33, -10, low - 43), coat.hide, 6, 0.2);
            head.body(Shape.ellipse(0, low - 27, 6.8, 5), coat.hide, 4, 1);
        });
        layer(canvas, mane => mane.body(Shape.blob(-5, low - 60, 1, low - 63, 6, low - 59, 5, low - 50, 1, low - 42, -3, low - 50), coat.mane, 4, 0.3));
        foreach (var side in new[] { -1, 1 })
        {
            canvas.fill(Shape.ellipse(side * 7.3, low - 45, 1.8, 2.8), 0x2A171C);
            // The glint is shifted left in both eyes rather than mirrored, so the light seems to
            // come from one side.
            canvas.fill(Shape.circle(side * 7.3 - 0.6, low - 46, 0.8), Palette.WHITE);
            canvas.fill(Shape.circle(side * 3, low - 27, 1), 0x47282A);
        }

        canvas.fill(Shape.curve(1.8, 1.8, -7.5, low - 34, 0, low - 32.5, 7.5, low - 34), coat.saddle[2]);
    }

    private static void back(Canvas canvas, Coat coat, int row)
    {
        (var left, var right, var rise) = trot(row);
        var y = -rise;
        // From behind the head is the farthest part, so it is drawn first and the trunk covers the
        // neck.
        layer(canvas, head =>
        {
            head.body(Shape.blob(-8, y - 70, 8, y - 70, 10, y - 56, 10, y - 40, -10, y - 40, -10, y - 56), coat.hide, 6, 0);
            head.body(Shape.polygon(-8, y - 66, -10, y - 79, -3, y - 70), coat.hide, 3, 0.3);
            head.body(Shape.polygon(8, y - 66, 10, y - 79, 3, y - 70), coat.hide, 3, 0.3);
            head.body(Shape.blob(-4, y - 74, 4, y - 74, 5, y - 58, 3, y - 42, -3, y - 42, -5, y - 58), coat.mane, 4, 0.2);
        });
        // This first pair is the fore legs, farther away and so raised by 3 and darkened. They
        // swap left and right for the same diagonal gait as in the front view.
        leg(canvas, coat, -10, y - 22, 0, right + 3, -0.9);
        leg(canvas, coat, 10, y - 22, 0, left + 3, -0.9);
        leg(canvas, coat, -9, y - 20, 0, left, 0);
        leg(canvas, coat, 9, y - 20, 0, right, 0);
        layer(canvas, trunk =>
        {
            trunk.body(Shape.blob(-12, y - 46, 12, y - 46, 19, y - 34, 17, y - 19, 6, y - 15, -6, y - 15, -17, y - 19, -19, y - 34), coat.hide, 9, 0.2);
            if (coat.isArmoured)
            {
                trunk.body(Shape.blob(-12, y - 44, 12, y - 44, 18, y - 33, 15, y - 25, 0, y - 22, -15, y - 25, -18, y - 33), Dyes.steel, 5, 0.5);
            }
        });
        layer(canvas, saddle =>
        {
            saddle.body(Shape.blob(-14, y - 47, 14, y - 47, 19, y - 37, 0, y - 35, -19, y - 37), coat.saddle, 4, 0.2);
            saddle.glaze(Shape.curve(1.8, 1.8, -19, y - 38, 0, y - 36, 19, y - 38), Dyes.gold[3]);
        });
        // The tail swings towards the side whose lift is greater: 5 in step 2, -5 in step 4 and 0
        // otherwise. The tip takes the full amount and the points just above it 0.6 of that, while
        // the root stays in place.
        var swing = left - right;
        layer(canvas, tail => tail.body(Shape.blob(-3, y - 36, 3, y - 36, 6, y - 24, 5 + swing * 0.6, y - 10, swing, y - 5, -5 + swing * 0.6, y - 11, -5, y - 24), coat.mane, 5, 0.2));
    }
}
