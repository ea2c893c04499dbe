/*
 * Paints one ferry at fixed positions on the caller's canvas, from back to front: water, hull and
 * deck, rudder, awning, mast and sail, and last the rim and the eye. Each helper works in the same
 * canvas coordinates as draw, so the parts meet only because their numbers agree, and moving one
 * means moving its neighbours. The order of the calls decides what covers what.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Effects;

/// <summary>
/// The ferry that sails to the right, seen from a little above: a planked deck that a passenger stands on before the
/// mast, and at the stern a sail over a bamboo awning.
/// </summary>
public static class FerryBoat
{
    private static readonly Ramp planks = new(Palette.RIM_DARK, 0x8F5A3A, 0xBA8350, 0xD7B983, 0xE6CD97);

    public static void draw(Canvas canvas)
    {
        canvas.fill(Shape.ellipse(128, 180, 112, 6), Palette.water[4], 0.6);
        canvas.fill(Shape.ellipse(130, 181, 84, 3.2), Palette.WHITE, 0.75);
        canvas.fill(Shape.curve(4, 1, 214, 177, 232, 181, 246, 177).and(Shape.curve(4, 1, 40, 178, 22, 182, 8, 179)), Palette.WHITE, 0.8);
        var outline = Shape.blob(6, 118, 22, 131, 54, 136, 128, 136, 200, 135, 232, 124, 250, 106, 246, 132, 228, 160, 200, 177, 128, 182, 58, 177, 28, 160, 12, 138);
        var deck = Shape.blob(22, 137, 54, 137, 128, 136, 200, 136, 232, 130, 214, 148, 176, 156, 128, 158, 76, 156, 40, 149);
        canvas.layer(hull =>
        {
            hull.body(outline, Palette.earth, 9, -0.2);
            foreach (var drop in new[] { 9.0, 17 })
            {
                // The same seam is drawn twice, shifted down by 9 and 17: at x 128 it lies at y
                // 170 and 178, above the hull's bottom at 182. Clipping to the outline shrunk by 1
                // keeps it off the edge.
                hull.glaze(Shape.curve(1.5, 1.5, 14, 133 + drop, 40, 152 + drop, 76, 159 + drop, 128, 161 + drop, 176, 159 + drop, 216, 150 + drop, 242, 124 + drop).within(outline.grow(-1)), Palette.earth[1]);
            }

            // Taking away a copy raised by 7 leaves a band along the underside, from about y 175
            // to 182 amidships.
            hull.glaze(outline.minus(outline.move(0, -7)), Palette.red[1]);
            hull.body(deck, planks, 3, -0.1);
            for (var i = 0; i < 5; i++)
            {
                hull.glaze(Shape.stroke(1.2, 1.2, 10, 139.5 + i * 4, 246, 139.5 + i * 4).within(deck), planks[1]);
            }

            for (var i = 0; i < 12; i++)
            {
                // The row term runs left to right as ((i * 7) % 4) * 4, giving 0, 12, 8, 4 and
                // repeating, so the butt joints fall in the four gaps between the five seams
                // above, which start at 139.5 and lie 4 apart.
                hull.glaze(Shape.box(34 + i * 17 + i % 2 * 7, 140 + i * 7 % 4 * 4, 1.4, 3.4).within(deck), planks[1]);
            }

            hull.glaze(deck.minus(deck.move(1, 3.4)), planks[1]);
        }, Palette.PLUM);
        rudder(canvas);
        awning(canvas);
        sail(canvas);
        canvas.layer(rim =>
        {
            // Passes through the deck's own near-edge points, such as (76, 156) and (128, 158), so
            // change both together. It comes after the awning and sail to lie in front of them.
            rim.body(Shape.curve(5, 5, 8, 122, 22, 138, 42, 149, 76, 156, 128, 158, 176, 156, 214, 148, 234, 132, 249, 108), Palette.earth, 2.5, 0.8);
            rim.body(Shape.circle(249, 107, 4.4), Palette.brass, 3, 0.4);
        }, Palette.PLUM);
        // The painted eye that finds its way.
        canvas.fill(Shape.ellipse(222, 155, 6.4, 4.4), Palette.PLUM);
        canvas.fill(Shape.ellipse(222, 155, 5, 3.2), Palette.WHITE);
        // The pupil sits 1.4 right of the eye's centre, so the eye looks towards the bow.
        canvas.fill(Shape.circle(223.4, 155, 2.2), Palette.PLUM);
    }

    private static void rudder(Canvas canvas) => canvas.layer(oar =>
        oar.body(Shape.stroke(3, 3, 40, 126, 15, 166).and(Shape.blob(13, 160, 20, 164, 12, 182, 5, 180)), Palette.earth, 2, 0), Palette.PLUM);

    /// <summary>A roof of plaited bamboo to sit under.</summary>
    private static void awning(Canvas canvas)
    {
        canvas.layer(roof =>
        {
            Shape arch = Shape.blob(34, 150, 35, 128, 50, 116, 90, 115, 106, 122, 112, 136, 112, 152, 80, 154, 44, 152), mouth = Shape.blob(97, 154, 97, 134, 102, 124, 109, 134, 110, 154);
            roof.body(arch, Palette.bamboo, 7, -0.2);
            for (var i = 0; i < 8; i++)
            {
                roof.glaze(Shape.curve(1.2, 1.2, 44 + i * 8, 114, 38 + i * 8, 130, 38 + i * 8, 154).within(arch), Palette.bamboo[1]);
            }

            foreach (var hoop in new[] { 124.0, 138 })
            {
                roof.glaze(Shape.stroke(2, 2, 30, hoop + 1, 98, hoop).within(arch), Palette.bamboo[3]);
            }

            // The mouth grown by 2.4 goes first; the dark mouth then covers all but a rim of that
            // width.
            roof.glaze(mouth.grow(2.4).within(arch), Palette.bamboo[3]);
            roof.glaze(mouth.within(arch), Palette.wood[1]);
        }, Palette.PLUM);
    }

    private static void sail(Canvas canvas)
    {
        canvas.layer(mast => mast.body(Shape.stroke(7, 5, 118, 148, 118, 10), Palette.earth, 3, 0.2), Palette.PLUM);
        // The cloth follows the mast and spans x 118, so it hides the mast between the sail's top
        // and foot.
        canvas.layer(cloth =>
        {
            var red = Shape.polygon(124, 13, 134, 34, 138, 62, 135, 88, 127, 107, 74, 110, 20, 105, 24, 86, 35, 64, 52, 43, 74, 25, 98, 13);
            cloth.body(red, Palette.red, 12, 0.2);
            for (var i = 0; i < 5; i++)
            {
                // The battens step up by 19 at the left but 15 at the right, so they fan out: the
                // lowest runs from 96 to 84, the highest from 20 to 24.
                cloth.glaze(Shape.curve(2, 2, 18, 96 - i * 19, 80, 92 - i * 18, 144, 84 - i * 15).within(red), Palette.red[1]);
                cloth.glaze(Shape.curve(1, 1, 18, 98 - i * 19, 80, 94 - i * 18, 144, 86 - i * 15).within(red), Palette.red[3]);
            }
        }, Palette.PLUM);
        canvas.layer(pennant => pennant.body(Shape.polygon(118, 1, 104, 3, 90, 1, 74, 4, 84, 7, 76, 11, 92, 9, 104, 10, 118, 9), Palette.brass, 3, 0.5), Palette.PLUM);
    }
}
