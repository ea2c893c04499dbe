/*
 * Paints the legs, torso and arms of a figure in coordinates where y grows downwards and the feet
 * stand near 0. Pose gives the foot and hand positions for a facing and a drawing; the outfit
 * gives dyes, coat measures and three drawing slots. Later strokes cover earlier ones, so the
 * order of calls in body decides what hides what: the behind slot, the torso with the sewn slot on
 * it, the arms in front, then the shoulders slot.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.People;

/// <summary>Draws clothes on the skeleton.</summary>
public static class Tailor
{
    private const double NECK = -40, SHOULDER = -34, WAIST = -23, HIP = -17;

    public static void legs(Canvas canvas, Facing facing, int drawing, Outfit outfit)
    {
        (var farX, var farY, var nearX, var nearY) = Pose.soles(facing, drawing);
        // From the side the hips nearly coincide, 2 from the middle instead of 5. The far leg is
        // painted first so that the near one covers it where they cross.
        var hip = facing == Facing.Left ? 2 : 5;
        leg(canvas, facing, -hip, farX, farY, outfit, facing == Facing.Left ? -0.7 : 0);
        leg(canvas, facing, hip, nearX, nearY, outfit, 0);
    }

    public static void body(Canvas canvas, Facing facing, int drawing, Outfit outfit)
    {
        (var weaponX, var weaponY, var freeX, var freeY) = Pose.hands(outfit.grip, facing, drawing);
        // Keeps the weapon on the same arm when the figure turns round: that shoulder is at -10
        // facing down and at +10 facing up.
        var side = facing == Facing.Up ? 1 : -1;
        outfit.behind(canvas, facing, outfit);
        if (facing == Facing.Left)
        {
            // The far arm has to come before the torso, which then hides its upper part.
            arm(canvas, -5, weaponX, weaponY, outfit, -0.6);
        }

        canvas.layer(front => torso(front, facing, drawing, outfit), Dyes.OUTLINE);
        if (facing == Facing.Left)
        {
            arm(canvas, 3, freeX, freeY, outfit, 0.2);
        }
        else
        {
            arm(canvas, 10 * side, weaponX, weaponY, outfit, 0);
            arm(canvas, -10 * side, freeX, freeY, outfit, 0);
        }

        outfit.shoulders(canvas, facing, outfit);
    }

    public static void leg(Canvas canvas, Facing facing, double hip, double x, double y, Outfit outfit, double tone) => canvas.layer(front =>
    {
        double kneeX = (hip + x) / 2 + (facing == Facing.Left ? -2 : 0), kneeY = (HIP + y) / 2;
        front.body(Shape.curve(10, 8, hip, HIP, kneeX, kneeY, x, y - 4), outfit.trousers, 4, tone);
        front.body(Shape.stroke(8.5, 9, (kneeX + x * 3) / 4, y - 7, x, y - 2), outfit.boots, 3.5, tone);
        front.body(facing switch
        {
            Facing.Left => Shape.blob(x - 9, y, x - 7, y - 4.5, x, y - 6, x + 4.5, y - 3, x + 4.5, y + 2.5, x - 8, y + 2.5),
            Facing.Down => Shape.ellipse(x, y - 0.5, 5.2, 4.2),
            _ => Shape.ellipse(x, y - 1.5, 4.8, 3.8),
        }, outfit.boots, 3, tone + 0.3);
    }, Dyes.OUTLINE);

    public static void torso(Canvas canvas, Facing facing, int drawing, Outfit outfit)
    {
        var coat = outfit.coat;
        // Side views are narrower: a shoulder of 12 becomes 9.36. The swing moves just the hem
        // points, so the skirt leans while shoulders and waist stay put.
        double slim = facing == Facing.Left ? 0.78 : 1, swing = skirtSwing(facing, drawing), hem = -coat.ground;
        double top = coat.shoulder * slim, waist = coat.waist * slim, low = coat.hem * (facing == Facing.Left ? 0.88 : 1);
        canvas.body(Shape.blob(-top * 0.6, NECK, top * 0.6, NECK, top, SHOULDER, waist + 0.5, WAIST, low + swing, hem - 1,
            low * 0.4 + swing, hem + 1, -low * 0.4 + swing, hem + 1, -low + swing, hem - 1, -waist - 0.5, WAIST, -top, SHOULDER), outfit.cloth, 6, 0.1);
        outfit.sewn(canvas, facing, outfit);
    }

    /// <summary>The skirt lags behind the stride.</summary>
    private static double skirtSwing(Facing facing, int drawing) => (facing, drawing) switch
    {
        (Facing.Left, 1 or 2) => 1.5,
        (Facing.Left, 4) => 3,
        (_, 1) => -1,
        (_, 2) => 1,
        _ => 0,
    };

    /// <summary>An arm from the shoulder, given by its distance from the middle, to a hand.</summary>
    public static void arm(Canvas canvas, double shoulder, double x, double y, Outfit outfit, double tone) => canvas.layer(front =>
    {
        // The elbow is the midpoint, pushed 1.5 towards the hand's side and 1 down. From shoulder
        // 10 to a hand at (14, -14) it lands on (13.5, -23).
        double outward = Math.Sign(x - shoulder) * 1.5, elbowX = (shoulder + x) / 2 + outward, elbowY = (SHOULDER + y) / 2 + 1;
        double wristX = elbowX + (x - elbowX) * 0.7, wristY = elbowY + (y - elbowY) * 0.7;
        front.body(Shape.circle(x, y, 3.9), outfit.glove, 3, tone + 0.4);
        front.body(Shape.curve(8.5, outfit.isWide ? 12 : 7.5, shoulder, SHOULDER, elbowX, elbowY, wristX, wristY), outfit.sleeve, 4, tone);
        // The cuff crosses the forearm at a right angle: swapping the forearm's x and y and
        // negating one turns its direction by 90 degrees.
        front.fill(Shape.stroke(1.6, 1.6, wristX - (y - elbowY) * 0.28, wristY + (x - elbowX) * 0.28, wristX + (y - elbowY) * 0.28, wristY - (x - elbowX) * 0.28), outfit.trim[3]);
    }, Dyes.OUTLINE);
}
