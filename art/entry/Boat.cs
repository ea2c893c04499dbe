/*
 * Paints one boat straight onto the canvas from back to front, mast, mainsail, jib, hull and
 * water, so reordering the calls changes what covers what.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Entry;

/// <summary>A small sailing boat with red sails, far out.</summary>
public static class Boat
{
    public static void draw(Canvas canvas)
    {
        // The mast runs down to y = 74, where the hull, painted later, covers its foot.
        canvas.body(Shape.box(58, 6, 4, 68), Palette.earth, 2);
        canvas.layer(sail =>
        {
            var cloth = Shape.blob(62, 8, 92, 16, 108, 34, 112, 62, 86, 66, 64, 64);
            sail.body(cloth, Palette.red, 10, 0.2);
            for (var i = 0; i < 4; i++)
            {
                // The stripes close up to the right: they start 12 apart at the mast and end 11
                // apart, and within crops them to the cloth.
                sail.fill(Shape.stroke(1.6, 1.6, 62, 20 + i * 12, 114, 24 + i * 11).within(cloth), Palette.red[1]);
            }
        }, Palette.PLUM);
        canvas.layer(jib =>
        {
            var cloth = Shape.blob(55, 14, 56, 62, 24, 62, 34, 40);
            jib.body(cloth, Palette.red, 8, 0.4);
            jib.fill(Shape.stroke(1.6, 1.6, 30, 48, 56, 44).and(Shape.stroke(1.6, 1.6, 42, 30, 56, 28)).within(cloth), Palette.red[1]);
        }, Palette.PLUM);
        canvas.layer(hull =>
        {
            var body = Shape.blob(6, 64, 24, 72, 64, 74, 104, 72, 122, 60, 116, 78, 100, 87, 64, 89, 28, 87, 14, 78);
            hull.body(body, Palette.earth, 7);
            hull.fill(Shape.curve(2, 2, 12, 74, 36, 80, 92, 80, 116, 73).within(body), Palette.wood[2]);
        }, Palette.PLUM);
        canvas.fill(Shape.ellipse(64, 90, 54, 3), Palette.water[4], 0.7);
        canvas.fill(Shape.ellipse(64, 91, 40, 1.6), Palette.WHITE, 0.7);
    }
}
