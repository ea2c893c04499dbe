/*
 * Paints a burnt-out house from back to front on one canvas: shadow, plinth and charred posts
 * first, then fire, the broken roof, fallen beams, rubble, sparks and smoke. The draw method
 * derives most places and sizes from the canvas and leaves posts, beams and the ragged outlines of
 * the gaps to its private helpers. Chance comes from Noise under fixed offsets of one seed, so the
 * same seed asks for the same noise.
 */
using Vardeen.Art.Core;
using Vardeen.Art.Effects;
using Vardeen.Art.World;

namespace Vardeen.Art.Creatures;

/// <summary>
/// A house that was stormed: its roof has sunk onto the foundation and burst, so that one still sees whose house it was.
/// </summary>
public static class Ruins
{
    public static void draw(Canvas canvas, Ramp roof, Ramp posts, double high, int seed)
    {
        int w = canvas.width, h = canvas.height, x = w / 2, ground = h - 9;
        // The height is a share of the canvas, not pixels: 0.5 on a canvas 100 high puts the
        // ground at 91 and the ridge at 41.
        double ridge = ground - h * high, eave = ground - 9;
        Foliage.shadow(canvas, x, h - 1, x - 5);
        Joinery.plinth(canvas, 12, ground - 9, w - 24, 10);
        stump(canvas, 20, ground - 8, h * 0.62, -3, posts, seed);
        stump(canvas, w - 22, ground - 8, h * 0.5, 5, posts, seed + 1);
        stump(canvas, x + w * 0.2, ground - 8, h * 0.72, 7, posts, seed + 2);

        var hole = gap(x - w * 0.04, (ridge + eave) / 2 - 2, w * 0.17, h * 0.2, seed + 3);
        var breach = gap(x + w * 0.35, ridge + 3, w * 0.15, h * 0.26, seed + 4);
        var notch = gap(x - w * 0.31, ridge - 1, w * 0.1, h * 0.15, seed + 5);
        canvas.fill(hole.grow(3), Palette.wood[0]);
        canvas.glow(x - w * 0.04, eave - 10, w * 0.15, h * 0.14, Palette.fire[2], 0.85, 4);
        canvas.glow(x - w * 0.04, eave - 8, w * 0.08, h * 0.07, Palette.fire[4], 0.8, 3);

        // The roof has a canvas of its own because gaps are cut out of it; cut from the main
        // canvas, they would take the posts and the fire behind with them.
        var cover = new Canvas(w, h);
        Roofs.hip(cover, x, ridge, x * 0.52, eave, x - 9, roof, 8);
        foreach (var broken in new[] { hole, breach, notch })
        {
            // Tiles are charred where they have given way.
            cover.glaze(broken.grow(5), Palette.ash[1], 0.45);
            // The wide glaze comes first, then the narrow one, then the cut, so that a scorched
            // ring is left about each gap.
            cover.glaze(broken.grow(1.6), Palette.wood[0]);
            cover.cut(broken);
        }

        canvas.draw(cover, 0, 0);
        foreach ((var from, var to, var tall) in new[] { (-0.14, -0.2, 0.44), (0.02, 0.07, 0.56), (0.08, -0.02, 0.34) })
        {
            beam(canvas, x + w * from, eave - 4, x + w * to, eave - h * tall);
        }

        for (var i = 0; i < w / 15; i++)
        {
            double at = 14 + i * 15 + 9 * Noise.at(seed + 6, i), size = 2.6 + 4.4 * Noise.at(seed + 7, i);
            Rocks.boulder(canvas, at, ground + 1 - 3 * Noise.at(seed + 8, i), size * 1.25, size, i % 3 == 0 ? Palette.limestone : roof, seed + i);
        }

        for (var i = 0; i < 9; i++)
        {
            canvas.fill(Shape.circle(x + (Noise.at(seed + 9, i) - 0.55) * w * 0.3, eave - 4 - h * 0.5 * Noise.at(seed + 10, i), 1), Palette.fire[i % 2 + 3]);
        }

        // The lobes climb from just below the ridge as they widen. With the ridge at 40 the last
        // one sits at 46 - 6 * 36 / 7.5 = 17.2; with a ridge less than 4 they would sink instead.
        Billows.cloud(canvas, Enumerable.Range(0, 7).Select(i => new Billows.Lobe(x - w * 0.03 + Math.Sin(i * 1.1) * (3 + i * 1.2), ridge + 6 - i * (ridge - 4) / 7.5, 4.5 + i * 0.9, i % 3)), Palette.ash, 0.5, low: 1);
    }

    private static void stump(Canvas canvas, double x, double foot, double tall, double lean, Ramp ramp, int seed) => canvas.layer(front =>
    {
        double top = foot - tall, tip = x + lean;
        front.body(Shape.polygon(x - 4, foot, tip - 4, top + 5 * Noise.at(seed, 1), tip - 1, top - 3, tip + 1, top + 4, tip + 4, top + 6 * Noise.at(seed, 2), x + 4, foot), ramp, 4, 0.1);
        front.glaze(Shape.box(x - 20, top - 8, 40, 14), Palette.ash[1], 0.7);
    }, Palette.PLUM);

    private static void beam(Canvas canvas, double x, double foot, double toX, double top) => canvas.layer(front =>
    {
        var wood = Shape.polygon(x - 3.4, foot, toX - 3, top + 3, toX, top - 2, toX + 1, top + 4, toX + 3.4, top + 1, x + 3.4, foot);
        front.body(wood, Palette.ash, 3, -0.2);
        front.glaze(Shape.stroke(1.4, 1.2, x - 1, foot, toX - 1, top + 5).within(wood), Palette.fire[1]);
    }, Palette.wood[0]);

    private static Shape gap(double x, double y, double wide, double high, int seed)
    {
        var points = new double[28];
        for (var i = 0; i < 14; i++)
        {
            // Even corners reach the full distance and odd ones are drawn in, which gives the torn
            // edge. Both sizes are therefore measured from the middle, not across.
            double angle = i * Math.PI / 7, reach = i % 2 == 0 ? 1 : 0.62 + 0.2 * Noise.at(seed, i);
            (points[2 * i], points[2 * i + 1]) = (x + Math.Cos(angle) * wide * reach, y + Math.Sin(angle) * high * reach);
        }

        return Shape.polygon(points);
    }
}
