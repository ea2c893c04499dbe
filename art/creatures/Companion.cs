/*
 * Draws one cell of the escorted princess from its number, which gives both the way she faces and
 * her step. Legs, body, head and the hair behind are painted on sheets of their own and then laid
 * on the canvas from back to front, so that the upper parts can sink a little while the feet stay
 * put. `hairBehind` and `hair` share the work on her long hair: which of them draws it depends on
 * the side she shows.
 */
using Vardeen.Art.Core;
using Vardeen.Art.People;

namespace Vardeen.Art.Creatures;

/// <summary>
/// The mountain princess whom players escort. Cells as those of the carts: from the left, the front and the back,
/// twice standing and three steps each.
/// </summary>
public static class Companion
{
    private static readonly Facing[] facings = [Facing.Left, Facing.Down, Facing.Up];
    /// <summary>
    /// Indexed by the row of the cell: two standing rows, then a step, the legs together again, and
    /// the other step.
    /// </summary>
    private static readonly int[] strides = [0, 0, 1, 0, 2];

    private static readonly Outfit gown = new("princess", Grip.Staff, new(10.5, 7, 13, 3), Dyes.scarlet, Dyes.gold, Dyes.scarlet, Dyes.cream, Dyes.scarlet)
    {
        isFine = true,
        isWide = true,
        sewn = static (canvas, facing, _) =>
        {
            canvas.glaze(Shape.box(-14, -25, 28, 4.5), Dyes.gold[3]);
            canvas.glaze(Shape.box(-20, -7, 40, 2.4), Dyes.gold[3]);
            if (facing != Facing.Up)
            {
                // Seen from the left, the front panel and the star move 5 units towards the side
                // she faces.
                double x = facing == Facing.Left ? -5 : 0;
                canvas.glaze(Shape.polygon(x - 3, -21, x + 3, -21, x + 5, -4, x - 5, -4), Dyes.cream[3]);
                canvas.fill(Shape.star(x, -31, 4, 2, 8), Dyes.gold[4]);
            }
        },
    };

    public static void draw(Canvas canvas, int cell)
    {
        // Five cells to a facing: cell 7 is `facings[1]`, the front, in row 2, so its stride is 1
        // and its breath 1. Cells above 14 would run past the array.
        var facing = facings[cell / 5];
        int row = cell % 5, stride = strides[row], breath = row == 0 ? 0 : 1;
        canvas.fill(Shape.ellipse(0, -1, 16, 5), Palette.PLUM, 0.3);

        Canvas fall = PartSheet.blank(), legs = PartSheet.blank(), body = PartSheet.blank(), head = PartSheet.blank();
        Tailor.legs(legs, facing, stride, gown);
        Tailor.body(body, facing, stride, gown);
        hairBehind(fall, facing, stride);
        Faces.head(head, facing, isElf: false);
        Faces.eyes(head, facing, Dyes.chestnut, isGirl: true);
        hair(head, facing);
        // The order is the depth: the hair behind goes first and the head last. Only the legs
        // ignore `breath`.
        place(canvas, fall, breath + 2);
        place(canvas, legs, 0);
        place(canvas, body, breath);
        place(canvas, head, breath + 2);
    }

    /// <summary>
    /// Puts the foot point of the sheet in the middle, FOOT + 4 = 9 units above the lower edge; a
    /// larger `lower` moves the part down.
    /// </summary>
    private static void place(Canvas canvas, Canvas part, int lower) =>
        canvas.draw(part, canvas.width / 2 - PartSheet.FEET_X, canvas.height - Creature.FOOT - 4 - PartSheet.FEET_Y + lower);

    private static void layer(Canvas canvas, Action<Canvas> draw) => canvas.layer(draw, Dyes.OUTLINE);

    private static void hairBehind(Canvas canvas, Facing facing, int stride)
    {
        // Only the lower points of the hair get the swing, so the tips move while the roots stay
        // on the head.
        double swing = stride switch { 1 => 2, 2 => -1, _ => 0 };
        if (facing == Facing.Up)
        {
            // From the back the hair lies over the head, so `hair` draws it there instead.
            return;
        }

        layer(canvas, back => back.body(facing == Facing.Left
            ? Shape.blob(-2, -62, 15, -60, 21, -46, 20 + swing, -28, 14 + swing, -19, 8 + swing, -27, 6, -44)
            : Shape.blob(-18, -58, 18, -58, 21, -40, 18 + swing, -26, 0, -24, -18 + swing, -26, -21, -40), Dyes.ink, 7, 0));
    }

    private static void hair(Canvas canvas, Facing facing)
    {
        Hairs.plain(canvas, facing);
        if (facing == Facing.Up)
        {
            layer(canvas, back =>
            {
                var fall = Shape.blob(-17, -62, 0, -68, 17, -62, 20, -46, 16, -26, 6, -17, -6, -17, -16, -26, -20, -46);
                back.body(fall, Dyes.ink, 9, 0.2);
                back.fill(Shape.curve(1.6, 1.2, -7, -60, -9, -40, -5, -22).and(Shape.curve(1.6, 1.2, 6, -60, 9, -42, 6, -24)).within(fall), Dyes.ink[1]);
                back.fill(Shape.box(-9, -31, 18, 4), Dyes.gold[3]);
            });
        }
        // A round headdress that stands behind the face like a halo.
        double x = facing == Facing.Left ? 3 : 0;
        layer(canvas, ring =>
        {
            // The second ellipse sits 7 units lower and cuts the first one open at the bottom,
            // which leaves a band 9 units thick at the top.
            var band = Shape.ellipse(x, -62, 21, 13).minus(Shape.ellipse(x, -55, 17, 11));
            ring.body(band, Dyes.scarlet, 4, 0.3);
            for (var i = 0; i < 5; i++)
            {
                // Angles from -150 to -30 degrees run over the top, as y grows downwards; the
                // third bead, at -90, is the highest.
                var angle = (-150 + i * 30) * Math.PI / 180;
                ring.fill(Shape.circle(x + Math.Cos(angle) * 18.5, -60 + Math.Sin(angle) * 10.5, 1.8), Dyes.gold[4]);
            }
        });
        if (facing != Facing.Up)
        {
            layer(canvas, jewel => jewel.body(Shape.star(x - (facing == Facing.Left ? 8 : 0), -67, 6, 3, 8), Dyes.gold, 3, 0.5));
        }
    }
}
