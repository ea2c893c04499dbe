/*
 * Paints the pets' portraits as small icons and lists them as wares. Five heads are painted here
 * from plain shapes, and the other three borrow the drawing code of the pets themselves through a
 * shifted and scaled view. The painters work from back to front: `group` and `part` give a piece
 * its outline, and features such as eyes and mouth follow on top. The front views are mirrored
 * about x = 20, the middle of the square.
 */
using Vardeen.Art.Core;
using Vardeen.Art.People;
using Vardeen.Art.Pets;

namespace Vardeen.Art.Goods;

/// <summary>Portraits of pets, from the front. Squares of 40 pixels.</summary>
public static class PetHeads
{
    /// <summary>
    /// The borrowed heads follow any change made to `Fliers`, `Firefly` or `Walkers`. They get
    /// fixed values for rest, view and charge because an icon doesn't move, and the numbers in
    /// `view` fit each into the square.
    /// </summary>
    public static readonly Ware[] all =
    [
        new("Cú mèo", "owl", owl),
        new("Dơi con", "bat", bat),
        new("Sói con", "wolf", wolf),
        new("Đại bàng", "eagle", eagle),
        new("Khỉ con", "monkey", monkey),
        new("Rồng con", "dragon", c => Fliers.dragonHead(c.view(25, 24, 1.2), Moment.Rest)),
        new("Đom đóm máy", "firefly", c => Firefly.brass(c.view(-2, 0, 0.88), isAway: false, charge: 0)),
        new("Cáo con", "fox", c => Walkers.foxHead(c.view(21, 26, 1.04))),
    ];

    /// <summary>
    /// Stacks ever smaller circles, so their order matters. A size of 5.6 gives a dark ring 1 wide,
    /// an iris of 4.6 and a pupil of 2.8. The iris shows only for sizes above 2, where `size - 1`
    /// is larger than half the size.
    /// </summary>
    private static void eye(Canvas canvas, double x, double y, double size, uint iris)
    {
        canvas.fill(Shape.circle(x, y, size), Palette.PLUM);
        canvas.fill(Shape.circle(x, y, size - 1), iris);
        canvas.fill(Shape.circle(x, y, size * 0.5), Palette.PLUM);
        canvas.gleam(x - size * 0.3, y - size * 0.35, 1);
    }

    private static void owl(Canvas canvas)
    {
        canvas.group(front =>
        {
            // The tufts are in the same group as the head, so one outline runs round both, and the
            // head covers their lower ends.
            front.body(Shape.polygon(6, 3, 15, 8, 8, 17).and(Shape.polygon(34, 3, 25, 8, 32, 17)), Dyes.leather, 3, 0.6);
            front.body(Shape.blob(20, 6, 32, 10, 36, 22, 31, 34, 20, 38, 9, 34, 4, 22, 8, 10), Dyes.leather, 8, 0.6);
            // These pale discs have the same centres as the eyes below and show 2.6 wide round
            // them. Move both together.
            front.glaze(Shape.circle(13, 19, 8.2).and(Shape.circle(27, 19, 8.2)), Dyes.straw[4]);
            front.glaze(Shape.blob(12, 30, 20, 27, 28, 30, 25, 36, 20, 38, 15, 36), Dyes.straw[3]);
            foreach ((var x, var y) in new[] { (16.0, 31.0), (24, 31), (20, 34) })
            {
                front.glaze(Shape.polygon(x - 2, y, x + 2, y, x, y + 2.4), Dyes.leather[2]);
            }

            front.glaze(Shape.stroke(2, 1.4, 20, 14, 12, 8).and(Shape.stroke(2, 1.4, 20, 14, 28, 8)), Dyes.leather[1]);
        });
        eye(canvas, 13, 19, 5.6, Dyes.gold[3]);
        eye(canvas, 27, 19, 5.6, Dyes.gold[3]);
        canvas.part(Shape.polygon(17, 21, 23, 21, 20, 28), Dyes.amber, 2, 0.4);
    }

    private static void bat(Canvas canvas)
    {
        // `side` mirrors the ear about the middle: 20 + side * 17 gives 3 and 37. The ears have
        // outlines of their own and come before the head, which hides their roots.
        foreach (var side in new[] { -1.0, 1 })
        {
            canvas.group(ear =>
            {
                ear.body(Shape.blob(20 + side * 5, 17, 20 + side * 8, 6, 20 + side * 17, 0.6, 20 + side * 18, 12, 20 + side * 14, 22), Dyes.violet, 4, -0.4);
                ear.glaze(Shape.blob(20 + side * 8.6, 16, 20 + side * 10, 8, 20 + side * 15, 4.6, 20 + side * 15.4, 12, 20 + side * 12, 18), Dyes.pink[2]);
            });
        }

        canvas.group(front => front.body(Shape.blob(20, 11, 30, 14, 34, 24, 29, 34, 20, 37, 11, 34, 6, 24, 10, 14), Dyes.violet, 8, -0.2));
        canvas.fill(Shape.blob(17, 12, 20, 7, 23, 12, 20, 17), Dyes.violet[3]);
        eye(canvas, 13.6, 22.4, 4, Dyes.scarlet[3]);
        eye(canvas, 26.4, 22.4, 4, Dyes.scarlet[3]);
        canvas.part(Shape.blob(17, 26, 20, 23.6, 23, 26, 20, 28.6), Dyes.pink, 2, 0);
        canvas.fill(Shape.curve(1.5, 1.5, 13, 30, 20, 32, 27, 30), Palette.PLUM);
        // The fangs start on the line of the mouth and are painted after it, so they hang over it.
        canvas.fill(Shape.polygon(15, 31, 18, 31.6, 16.6, 35).and(Shape.polygon(25, 31, 22, 31.6, 23.4, 35)), Palette.WHITE);
    }

    private static void wolf(Canvas canvas)
    {
        // Ears first, as the head has to cover their inner corners.
        foreach (var side in new[] { -1.0, 1 })
        {
            canvas.group(ear =>
            {
                ear.body(Shape.polygon(20 + side * 4, 12, 20 + side * 14, 1, 20 + side * 16, 18), Dyes.steel, 3, -0.6);
                ear.glaze(Shape.polygon(20 + side * 8, 12, 20 + side * 12.6, 5, 20 + side * 13.6, 15), Dyes.pink[2]);
            });
        }

        canvas.group(front =>
        {
            front.body(Shape.polygon(20, 9, 30, 12, 34, 20, 38, 27, 32, 28, 31, 33, 25, 33, 20, 38, 15, 33, 9, 33, 8, 28, 2, 27, 6, 20, 10, 12), Dyes.steel, 8, -0.5);
            // The pale muzzle ends in the same chin at 20, 38 as the head and must move with it.
            front.glaze(Shape.polygon(20, 16, 24, 24, 32, 26, 25, 33, 20, 38, 15, 33, 8, 26, 16, 24), Dyes.snow[3]);
            front.glaze(Shape.polygon(18, 9, 22, 9, 20, 20), Dyes.steel[1]);
        });
        // The eyes are slanted slits with a gold dot, in place of the round ones that `eye` makes.
        canvas.fill(Shape.polygon(9, 18, 17, 21.6, 15.6, 24, 10.6, 22.4).and(Shape.polygon(31, 18, 23, 21.6, 24.4, 24, 29.4, 22.4)), Palette.PLUM);
        canvas.fill(Shape.circle(13.6, 21.4, 1.4).and(Shape.circle(26.4, 21.4, 1.4)), Dyes.gold[4]);
        canvas.part(Shape.blob(16.6, 27, 20, 25.6, 23.4, 27, 20, 31), Dyes.night, 2, 0);
        canvas.fill(Shape.stroke(1.3, 1.3, 20, 31, 20, 33.6).and(Shape.curve(1.3, 1.3, 15.6, 33, 20, 34, 24.4, 33)), Palette.PLUM);
    }

    private static void eagle(Canvas canvas)
    {
        // This head is seen from the side, with one eye and the beak to the right. The neck comes
        // first, and the jagged lower edge of the white head falls over it.
        canvas.part(Shape.blob(6, 39, 7, 24, 12, 17, 26, 22, 30, 30, 31, 39), Dyes.leather, 6, 0.2);
        canvas.group(front =>
        {
            front.body(Shape.polygon(9, 33, 7, 26, 4, 27, 6, 14, 4, 13, 11, 4, 21, 1.6, 30, 6, 32, 14, 26, 22, 28, 30, 23, 28, 20, 35, 16, 29), Dyes.snow, 7, 0.2);
            front.glaze(Shape.stroke(1.4, 1, 9, 14, 10, 22).and(Shape.stroke(1.4, 1, 14, 20, 15, 26)).and(Shape.stroke(1.4, 1, 20, 21, 21, 26)), Dyes.snow[1]);
        });
        canvas.group(beak =>
        {
            beak.body(Shape.blob(26, 9, 34, 10, 38.6, 17, 37, 25, 33, 19, 26, 19), Dyes.gold, 4, 0.2);
            beak.glaze(Shape.stroke(1.2, 1.2, 26, 16.4, 33, 17), Dyes.gold[1]);
        });
        // The brow reaches to 28 and the beak begins at 26, so the brow has to follow the beak to
        // stay visible.
        canvas.fill(Shape.polygon(17, 8.4, 28, 11.4, 25, 13.4, 18, 12), Palette.PLUM);
        canvas.fill(Shape.circle(22.6, 13, 2.5), Palette.PLUM);
        canvas.fill(Shape.circle(22.8, 13.2, 1.5), Dyes.amber[4]);
    }

    private static void monkey(Canvas canvas)
    {
        // The two places add up to 40, which keeps the ears even. The head is painted later and
        // covers their inner halves.
        foreach (var x in new[] { 5.4, 34.6 })
        {
            canvas.group(ear =>
            {
                ear.body(Shape.circle(x, 20, 5.2), Dyes.copper, 3, 0);
                ear.glaze(Shape.circle(x, 20, 2.7), Dyes.skin[3]);
            });
        }

        canvas.group(front =>
        {
            front.body(Shape.blob(17, 5, 20, 0.8, 23, 5, 31, 9, 34, 21, 29, 33, 20, 37, 11, 33, 6, 21, 9, 9), Dyes.copper, 8, 0);
            // Two circles and an ellipse joined into one pale face, so no seams show between them.
            front.glaze(Shape.circle(14, 18.6, 6.4).and(Shape.circle(26, 18.6, 6.4)).and(Shape.ellipse(20, 28, 10, 7.6)), Dyes.skin[3]);
            front.glaze(Shape.ellipse(20, 34.6, 7, 1.6), Dyes.skin[1]);
        });
        canvas.fill(Shape.ellipse(14.6, 19, 2.4, 3.2).and(Shape.ellipse(25.4, 19, 2.4, 3.2)), Palette.PLUM);
        // Both gleams sit 0.6 to the left of their eyes and aren't mirrored, as the light comes
        // from one side.
        canvas.gleam(14, 17.8, 1);
        canvas.gleam(24.8, 17.8, 1);
        canvas.fill(Shape.ellipse(18.4, 25, 1, 0.8).and(Shape.ellipse(21.6, 25, 1, 0.8)), Palette.RIM_DARK);
        canvas.fill(Shape.blob(13.6, 28.4, 20, 30, 26.4, 28.4, 20, 34), Palette.RIM_DEEP);
        // The teeth lie over the upper part of the open mouth and leave its dark lower part free.
        canvas.fill(Shape.box(16.4, 29, 7.2, 1.6), Palette.WHITE);
    }
}
