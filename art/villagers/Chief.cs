/*
 * Gives the looks and movements of an old villager who holds a stick in his left hand and strokes
 * his beard with the right. Only the right hand moves by itself, up and down by a table that has
 * one entry for each step. That hand is marked as in front, so Figure leaves its arm out of the
 * trunk and draws it after the face and beard.
 */
using Vardeen.Art.Core;
using Vardeen.Art.People;

namespace Vardeen.Art.Villagers;

/// <summary>The eldest strokes his beard and leans on a stick with a carved head.</summary>
public sealed class Chief : Villager
{
    public override string name => "Cụ Phúc";
    public override string trade => "Trưởng làng";

    public override Outfit outfit { get; } = new("chief", Grip.Staff, new(11.5, 10, 14, 4), Dyes.azure, Dyes.gold, Dyes.azure, Dyes.snow, Dyes.night)
    {
        isWide = true,
        sewn = static (canvas, _, outfit) =>
        {
            canvas.glaze(Shape.box(-20, -7, 40, 2), outfit.trim[3]);
            // Each badge is three discs from large to small; in another order the large one would
            // hide the rest.
            foreach ((var x, var y) in new[] { (-8.0, -14.0), (8.0, -14.0), (-7.0, -29.0), (7.0, -29.0) })
            {
                canvas.fill(Shape.circle(x, y, 3.3), outfit.trim[3]);
                canvas.fill(Shape.circle(x, y, 1.9), outfit.cloth[1]);
                canvas.fill(Shape.circle(x, y, 0.8), outfit.trim[4]);
            }
        },
    };

    public override Eyes eyes => Eyes.Closed;
    public override Ramp brows => Dyes.silver;

    public override Hands hands(int step) => new(-19, -24, 7, -33 + stroke[step], isRightInFront: true);

    /// <summary>
    /// How far the hand has sunk: down in five steps, a rest at 9, then back up faster. Its height
    /// runs from -33 to -24.
    /// </summary>
    private static readonly int[] stroke = [0, 1, 4, 7, 9, 9, 5, 2];

    public override void hair(Canvas canvas) => layer(canvas, front => Hairs.crown(front, Facing.Down, Dyes.silver));

    public override void wear(Canvas canvas)
    {
        Clothes.beard(canvas, Dyes.silver, -17);
        Clothes.wound(canvas, Dyes.azure);
    }

    public override void hold(Canvas canvas, Hands hands, int step)
    {
        // The shaft comes first, then the head over its upper end, and the fists last so that they
        // close round the stick and the beard.
        layer(canvas, front => front.body(Shape.curve(3.4, 3, -20, -46, -21, -20, -20, 2), Dyes.leather, 2, 0.6));
        layer(canvas, front =>
        {
            front.body(Shape.curve(5, 3.5, -20, -44, -22, -50, -27, -50, -28, -45), Dyes.gold, 2.5, 0.2);
            front.fill(Shape.circle(-23, -48.5, 1), Dyes.scarlet[2]);
        });
        grip(canvas, hands.leftX - 0.5, hands.leftY);
        grip(canvas, hands.rightX - 3, hands.rightY + 1);
    }
}
