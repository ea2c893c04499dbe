/*
 * Draws one faint picture for each equipment slot, all as frames of a single gallery entry. The
 * slot number indexes pieces, the chosen drawing is stamped at full size on a scratch canvas, and
 * two recoloured copies of it are laid on the tile. Recolouring keeps just the silhouette and the
 * pure plum pixels, so what a piece shows inside its edge depends on plum fills and on layers
 * outlined in plum, not on its colour ramps.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Interface;

/// <summary>Engraved outlines that show which piece of equipment belongs in an empty slot.</summary>
public static class Slots
{
    /// <summary>
    /// The position is the slot's frame number, from 0 for the sword to 11 for the medal, so
    /// reordering moves pictures to other slots. The ring stands at both 3 and 9.
    /// </summary>
    private static readonly Action<Canvas>[] pieces =
    [
        Symbols.sword, Symbols.armour, gloves, ring, necklace, Symbols.paw, hat, trousers, shoes, ring, wings, medal,
    ];

    public static void add(Gallery gallery) => gallery.add("/interface/screentab6", 20, 20, pieces.Length, (canvas, slot) =>
    {
        var shape = new Canvas(40, 40);
        // A size of 32 keeps the symbol at scale 1, with a margin of 4 pixels on each side of the
        // 40 for the outline.
        Symbols.stamp(shape, pieces[slot], 4, 4, 32);
        // Makes every touched pixel opaque, even one that was barely covered, so that the strength
        // of each copy comes from its draw call alone.
        uint tint(uint pixel, uint colour) => pixel >> 24 > 0 ? 0xFF000000 | colour : 0;
        // The pale copy goes first, one pixel right and down, and shows as a light lower edge
        // beneath the dark copy, which gives the engraved look.
        canvas.draw(shape.recoloured(pixel => tint(pixel, Palette.PAPER)), 1, 1, 0.5);
        // Alpha is masked off before the comparison because PLUM is a colour without it. Only an
        // exact match counts as a line; a pixel of any other colour gets wood[3].
        canvas.draw(shape.recoloured(pixel => tint(pixel, (pixel & 0xFFFFFF) == Palette.PLUM ? Palette.wood[0] : Palette.wood[3])), 0, 0, 0.7);
    });

    private static void gloves(Canvas canvas)
    {
        canvas.body(Shape.box(9, 20, 15, 10, 2), Palette.brass, 2);
        canvas.body(Shape.box(8, 10, 17, 12, 4), Palette.earth, 3);
        for (var i = 0; i < 4; i++)
        {
            // The fingers start at x 8, 12.3, 16.6 and 20.9, the middle two being 2 higher. All
            // end below y 10, where the palm begins, so no gap opens.
            canvas.body(Shape.box(8 + i * 4.3, i is 1 or 2 ? 2 : 4, 4.2, 12, 2), Palette.earth, 2);
        }

        canvas.body(Shape.stroke(5, 4, 8, 19, 3.5, 12), Palette.earth, 2);
    }

    private static void ring(Canvas canvas)
    {
        canvas.body(Shape.ring(16, 20, 8.5, 4), Palette.brass, 2);
        canvas.layer(stone => stone.body(Shape.polygon(11, 3, 21, 3, 25, 8, 16, 15, 7, 8), Palette.stone, 3, 1), Palette.PLUM);
    }

    private static void necklace(Canvas canvas)
    {
        for (var i = 0; i < 11; i++)
        {
            // Runs from 200 down to -20 degrees in steps of 22. As y grows downwards, bead 5 at 90
            // degrees is the lowest, at (16, 20), where the stone then covers it.
            var angle = (200 - i * 22) * Math.PI / 180;
            canvas.body(Shape.circle(16 + Math.Cos(angle) * 12, 9 + Math.Sin(angle) * 11, 2.5), Palette.brass, 2);
        }

        canvas.layer(stone => stone.body(Shape.blob(16, 17, 21, 23, 16, 30, 11, 23), Palette.stone, 3, 1), Palette.PLUM);
    }

    private static void hat(Canvas canvas)
    {
        canvas.body(Shape.polygon(1, 23, 16, 4, 31, 23, 16, 27), Palette.earth, 4);
        canvas.fill(Shape.stroke(1.2, 1.2, 7, 18, 16, 20.5, 25, 18), Palette.PLUM);
        canvas.fill(Shape.stroke(1.2, 1.2, 11, 12, 16, 13.5, 21, 12), Palette.PLUM);
    }

    private static void trousers(Canvas canvas)
    {
        canvas.body(Shape.polygon(7, 3, 25, 3, 28, 29, 18.5, 29, 16, 14, 13.5, 29, 4, 29), Palette.earth, 4);
        canvas.fill(Shape.box(7, 7, 18, 1.5), Palette.PLUM);
    }

    private static void shoes(Canvas canvas)
    {
        foreach (var x in new[] { 1.0, 13.0 })
        {
            // Sets the right shoe 3 lower. It is drawn second, and its layer gives it a plum line
            // where it overlaps the left one.
            double y = x < 5 ? 0 : 3;
            canvas.layer(shoe => shoe.body(Shape.blob(x + 5, 6 + y, x + 11, 6 + y, x + 11, 15 + y, x + 17, 20 + y, x + 17, 25 + y, x + 4, 25 + y), Palette.earth, 4), Palette.PLUM);
        }
    }

    private static void wings(Canvas canvas)
    {
        foreach (var side in new[] { -1, 1 })
        {
            // Goes from the lowest and shortest feather to the top one, so that each higher
            // feather overlaps the one below.
            for (var i = 2; i >= 0; i--)
            {
                double x = 16 + side * (14.5 - i * 2.5), y = 5 + i * 7.5;
                canvas.layer(feather => feather.body(Shape.blob(16 + side * 2, 12 + i * 4, x, y, x - side * 2, y + 8, 16 + side * 2, 20 + i * 3), Palette.stone, 3, 1), Palette.PLUM);
            }
        }
    }

    private static void medal(Canvas canvas)
    {
        // The two ribbons are joined into one shape before drawing, so no line parts them where
        // they cross.
        canvas.body(Shape.polygon(7, 1, 14, 1, 18, 13, 13, 15).and(Shape.polygon(25, 1, 18, 1, 14, 13, 19, 15)), Palette.red, 2);
        canvas.layer(disc => disc.body(Shape.circle(16, 20.5, 9), Palette.brass, 4), Palette.PLUM);
        canvas.fill(Shape.star(16, 20.5, 6, 2.6, 5), Palette.PLUM);
    }
}
