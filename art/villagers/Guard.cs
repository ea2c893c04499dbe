/*
 * Draws a guard with a lacquered hat, a spear on one side and a round shield on the other.
 * Everything is layered by paint order: wear builds the hat over its cords and plume, and hold
 * builds the spear from shaft to blade before adding the hand and shield. Only the spear's tassel
 * depends on step.
 */
using Vardeen.Art.Core;
using Vardeen.Art.People;

namespace Vardeen.Art.Villagers;

/// <summary>A red lacquered hat with a brass point, a spear, and a shield of rattan.</summary>
public sealed class Guard : Villager
{
    public override string name => "Anh Dũng";
    public override string trade => "Lính gác";

    public override Outfit outfit { get; } = new("guard", Grip.Blade, new(12.5, 9, 12, 11), Dyes.azure, Dyes.scarlet, Dyes.azure, Dyes.cream, Dyes.leather)
    {
        sewn = static (canvas, _, outfit) =>
        {
            // The disc of radius 6 leaves a rim one unit wide of the darker disc under it.
            canvas.glaze(Shape.circle(0, -31, 7), outfit.trim[1]);
            canvas.glaze(Shape.circle(0, -31, 6), Dyes.cream[3]);
            canvas.glaze(Shape.star(0, -31, 4.4, 1.9, 4), outfit.trim[2]);
            // The belt is two bands: the taller one runs from -23 to -18.5 and the one over it
            // from -22.5 to -19.8, which leaves an edge above and a thicker one below.
            canvas.glaze(Shape.box(-18, -23, 36, 4.5), outfit.trim[1]);
            canvas.glaze(Shape.box(-18, -22.5, 36, 2.7), outfit.trim[3]);
            canvas.glaze(Shape.box(-18, -13.5, 36, 2.2), outfit.trim[2]);
        },
        shoulders = static (canvas, _, outfit) => canvas.layer(front => front.body(Shape.ellipse(0, -37.5, 11, 4), outfit.trim, 3, 0.2), Dyes.OUTLINE),
    };

    public override Hands hands(int step) => new(-19, -25, 16, -21);

    public override void hair(Canvas canvas) => layer(canvas, front => Hairs.crown(front, Facing.Down, Dyes.ink));

    public override void wear(Canvas canvas)
    {
        // The cords start at y -60, inside the area the cone covers, so the hat must be painted
        // after them to hide their ends.
        canvas.fill(Shape.curve(1.6, 1.6, -17, -60, -15, -43, 0, -37), Dyes.scarlet[1]);
        canvas.fill(Shape.curve(1.6, 1.6, 17, -60, 15, -43, 0, -37), Dyes.scarlet[1]);
        // The plume's root at (1, -84) is covered twice, by the cone's tip and then by the brass
        // point, so it seems to grow out from behind them.
        layer(canvas, front => front.body(Shape.curve(4, 2, 1, -84, 9, -87, 13, -80), Dyes.amber, 2.5, 0.5));
        layer(canvas, front =>
        {
            var cone = Shape.blob(-25, -61, -17, -69, -6, -80, 0, -84, 6, -80, 17, -69, 25, -61, 14, -58, 0, -57, -14, -58);
            front.body(cone, Dyes.scarlet, 7, 0);
            front.glaze(Shape.curve(1.2, 1.2, -4, -80, -9, -70, -13, -60), Dyes.scarlet[1]);
            front.glaze(Shape.curve(1.2, 1.2, 4, -80, 9, -70, 13, -60), Dyes.scarlet[1]);
            front.glaze(Shape.curve(2.6, 2.6, -25, -61, 0, -57.5, 25, -61), Dyes.gold[3]);
        });
        layer(canvas, front => front.body(Shape.blob(-4.5, -80, 0, -90, 4.5, -80, 0, -78.5), Dyes.gold, 3, 0.4));
    }

    public override void hold(Canvas canvas, Hands hands, int step)
    {
        layer(canvas, front => front.body(Shape.stroke(3.2, 3.2, -24, 2, -24, -74), Dyes.leather, 2, 0.8));
        layer(canvas, front =>
        {
            // Steps 2 to 5 push the three lower points aside by 1.5. The upper points have no
            // sway, which keeps the tassel tied to the shaft.
            var sway = step is > 1 and < 6 ? 1.5 : 0;
            front.body(Shape.blob(-28.5, -72, -24, -74, -19.5, -72, -20 + sway, -64, -24 + sway, -61, -28 + sway, -64), Dyes.scarlet, 3, 0.3);
        });
        layer(canvas, front =>
        {
            front.body(Shape.blob(-24, -93, -19.5, -82, -22, -74, -26, -74, -28.5, -82), Dyes.steel, 3.5, 0.6);
            front.glaze(Shape.stroke(1, 1, -24, -90, -24, -75), Dyes.steel[2]);
        });
        // The hand is set at -22.5, close to the shaft at -24, rather than at hands.leftX, which
        // is -19.
        grip(canvas, -22.5, hands.leftY);
        layer(canvas, front =>
        {
            // The shield comes after the hand and the body. Its radius of 12.5 about (19, -18)
            // covers the right hand's place at (16, -21), so no grip is painted for that hand.
            front.body(Shape.circle(19, -18, 12.5), Palette.straw, 6, 0.2);
            front.glaze(Shape.ring(19, -18, 8.5, 1.3), Palette.straw[1]);
            front.glaze(Shape.ring(19, -18, 12, 2.2), Dyes.scarlet[2]);
        });
        layer(canvas, front => front.body(Shape.circle(19, -18, 4), Dyes.gold, 3.5, 0.4));
    }
}
