/*
 * Draws the trunk with its arms, and pieces of clothing and hair that villagers put together in
 * their own outfit, wear and hold code. Coordinates have x = 0 in the middle of the body and y = 0
 * near the feet, with negative y upwards. Later shapes cover earlier ones, so the order within
 * each method decides what lies on top. Pieces that need an edge against what is below are drawn
 * in a layer of their own with an outline.
 */
using Vardeen.Art.Core;
using Vardeen.Art.People;

namespace Vardeen.Art.Villagers;

/// <summary>What several villagers wear: cuts of coats, aprons, headwear and beards, seen from the front.</summary>
public static class Clothes
{
    /// <summary>
    /// From dark to light, as the drawing code expects: in the ramps used here index 1 serves for
    /// creases and 3 or 4 for lit cloth.
    /// </summary>
    public static readonly Ramp tan = new(0x683C30, 0xA86F45, 0xBA8350, 0xE09C6C, 0xFFBE6C, 0xFFCB9B);

    /// <summary>Trunk and arms, but for an arm that comes before the face.</summary>
    public static void upper(Canvas canvas, Outfit outfit, Hands hands)
    {
        canvas.layer(front => Tailor.torso(front, Facing.Down, 0, outfit), Dyes.OUTLINE);
        Tailor.arm(canvas, -10, hands.leftX, hands.leftY, outfit, 0);
        // An arm in front is left out here, because Figure draws it later on the page that covers
        // the face. Drawing it here too would show it twice.
        if (!hands.isRightInFront)
        {
            Tailor.arm(canvas, 10, hands.rightX, hands.rightY, outfit, 0);
        }

        // Comes after the arms, so that a cape or scarf covers where they join the trunk.
        outfit.shoulders(canvas, Facing.Down, outfit);
    }

    /// <summary>One side of the coat laid over the other.</summary>
    public static void crossed(Canvas canvas, Ramp collar, Ramp shirt)
    {
        canvas.glaze(Shape.polygon(-5, -41, 5, -41, 0, -31), shirt[3]);
        canvas.glaze(Shape.stroke(2.6, 2.6, 5.5, -41, -1, -30), collar[1]);
        // The upper side crosses the darker one just drawn, and the thin dark line after it marks
        // its edge.
        canvas.glaze(Shape.stroke(2.8, 2.8, -5.5, -41, 6, -24), collar[3]);
        canvas.glaze(Shape.stroke(1, 1, -4, -40.6, 7, -24.6), collar[1]);
    }

    public static void sash(Canvas canvas, Ramp ramp, bool isTied = true)
    {
        canvas.glaze(Shape.box(-15, -25, 30, 5.5), ramp[1]);
        // Lower than the dark band beneath, it leaves a dark rim of 0.5 above and 1.4 below.
        canvas.glaze(Shape.box(-15, -24.5, 30, 3.6), ramp[3]);
        if (isTied)
        {
            canvas.body(Shape.stroke(3.4, 4.2, 3, -21, 2, -12), ramp, 2, 0);
            canvas.body(Shape.stroke(3.2, 4, 4, -21, 7, -13), ramp, 2, 0.3);
            // The knot comes after both hanging ends to cover their tops.
            canvas.body(Shape.ellipse(3.4, -22.3, 3, 2.6), ramp, 2, 0.6);
        }
    }

    public static void apron(Canvas canvas, Ramp ramp, double hem)
    {
        // The hem is a positive height above the feet, hence the minus: 7 puts the lower edge at y
        // = -7 and the corners at -10.
        var cloth = Shape.blob(-6.5, -34, 6.5, -34, 8, -26, 10.5, -hem - 3, 8, -hem, -8, -hem, -10.5, -hem - 3, -8, -26);
        canvas.glaze(Shape.stroke(1.8, 1.8, -6, -33, -8, -41), ramp[2]);
        canvas.glaze(Shape.stroke(1.8, 1.8, 6, -33, 8, -41), ramp[2]);
        // The same cloth, 1 wider and darkest, stays visible as an edge round the apron. The
        // straps came before it, so their lower ends are hidden.
        canvas.glaze(cloth.grow(1), ramp[0]);
        canvas.body(cloth, ramp, 4, 0.3);
        canvas.glaze(Shape.box(-14, -24, 28, 2.2), ramp[1]);
    }

    public static void brows(Canvas canvas, Ramp? hair)
    {
        // Figure passes on a villager's brows without a test, so null has to mean that none are
        // drawn.
        if (hair == null)
        {
            return;
        }

        foreach (var side in new[] { -1, 1 })
        {
            canvas.fill(Shape.curve(3, 2, side * 4.5, -57.5, side * 9, -59.5, side * 14, -57), hair[1]);
            canvas.fill(Shape.curve(1.8, 1.2, side * 5, -58, side * 9, -60, side * 13, -58), hair[3]);
        }
    }

    /// <summary>A beard that falls to the chest or farther; its moustache leaves the mouth to be guessed.</summary>
    public static void beard(Canvas canvas, Ramp hair, double tip)
    {
        canvas.layer(front =>
        {
            // The sides narrow at 45% of the way from the tip up to -38: a tip at -17 puts them at
            // -26.45. The tip must be greater than -38 for the beard to hang down.
            front.body(Shape.blob(-17, -50, -13, -44, -6, -42.5, 0, -42, 6, -42.5, 13, -44, 17, -50, 15.5, -38, 9, tip + (-38 - tip) * 0.45, 0, tip, -9, tip + (-38 - tip) * 0.45, -15.5, -38), hair, 6, 0.2);
            front.glaze(Shape.curve(1.2, 0.8, -7, -40, -5, (tip - 38) / 2, -2, tip + 3), hair[1], 0.8);
            front.glaze(Shape.curve(1.2, 0.8, 6, -40, 5, (tip - 38) / 2, 2, tip + 3), hair[1], 0.8);
        }, Dyes.OUTLINE);
        // In a layer of its own, so that its outline sets it off from the beard.
        moustache(canvas, hair, 12, -38);
    }

    public static void moustache(Canvas canvas, Ramp hair, double reach, double low) => canvas.layer(front =>
    {
        // It starts at -43.5, so the end's height decides its shape: -38 makes it droop, -45 makes
        // it curl up.
        front.body(Shape.curve(5, 2, 1, -43.5, reach * 0.55, -43, reach, low), hair, 2.5, 0.7);
        front.body(Shape.curve(5, 2, -1, -43.5, -reach * 0.55, -43, -reach, low), hair, 2.5, 0.9);
    }, Dyes.OUTLINE);

    /// <summary>A tuft below the lip.</summary>
    public static void goatee(Canvas canvas, Ramp hair, double tip) =>
        canvas.layer(front => front.body(Shape.blob(-4, -40, 0, -39.5, 4, -40, 3, (tip - 40) / 2, 0, tip, -3, (tip - 40) / 2), hair, 3, 0.3), Dyes.OUTLINE);

    /// <summary>Cloth wound round the head in folds that meet over the brow.</summary>
    public static void wound(Canvas canvas, Ramp cloth)
    {
        canvas.layer(front =>
        {
            front.body(Shape.blob(-21.5, -59, -24, -67, -17, -74, 0, -77, 17, -74, 24, -67, 21.5, -59, 10, -62.5, 0, -64, -10, -62.5), cloth, 5, 0.2);
            foreach (var side in new[] { -1, 1 })
            {
                for (var fold = 0; fold < 3; fold++)
                {
                    // Each fold runs 1 past the middle, so that those from the left and right meet
                    // there without a gap. Their outer ends are 3.6 apart in height, the inner
                    // ones 4.
                    front.glaze(Shape.curve(1.3, 1.3, side * 23, -62 - fold * 3.6, side * 11, -66 - fold * 3.2, side * -1, -65 - fold * 4), cloth[1]);
                }
            }

            front.glaze(Shape.curve(1.4, 0.9, -20, -67, -13, -71.5, -5, -73.5), cloth[4]);
        }, Dyes.OUTLINE);
    }

    public static void headband(Canvas canvas, Ramp cloth)
    {
        canvas.layer(front =>
        {
            front.body(Shape.curve(4, 5, 20, -62, 27, -59, 30, -52), cloth, 2.5, 0);
            front.body(Shape.curve(4, 5, 20, -63, 26, -65, 30.5, -61), cloth, 2.5, 0.4);
        }, Dyes.OUTLINE);
        // Drawn after the two loose ends, to cover where they start.
        canvas.layer(front => front.body(Shape.curve(6, 6, -20.5, -62, 0, -64.5, 20.5, -62), cloth, 3, 0.3), Dyes.OUTLINE);
    }

    /// <summary>A scarf folded to a point over the brow and tied under the chin.</summary>
    public static void peakedScarf(Canvas canvas, Ramp cloth, Ramp lining)
    {
        // Cut out of the scarf, since the face is already on the canvas when this is worn. The
        // same shape, grown by 2.2 and cut again, gives the lining along the edge.
        var opening = Shape.blob(-14.5, -42, -17, -52, -13, -59, 0, -67, 13, -59, 17, -52, 14.5, -42, 7, -35, -7, -35);
        canvas.layer(front =>
        {
            front.body(Shape.blob(-25, -55, -21, -71, -8, -79, 0, -84, 8, -79, 21, -71, 25, -55, 20, -40, 9, -33, -9, -33, -20, -40).minus(opening), cloth, 7, 0);
            front.glaze(opening.grow(2.2).minus(opening), lining[3]);
            front.glaze(Shape.curve(1.2, 1, 3, -80, 12, -72, 20, -58), cloth[1]);
            front.glaze(Shape.curve(1.2, 1, -3, -80, -12, -72, -20, -58), cloth[1]);
        }, Dyes.OUTLINE);
    }
}
