/*
 * Builds the sheet for a brass firefly whose leaf is separate from its body, so that a few
 * drawings of each combine into many frames. draw paints both rows into an atlas at twice the size
 * used in the piece table, then lists the pieces, pairs them into frames and strings the frames
 * into sequences. The steps depend on each other by index, so reordering one list breaks the next.
 */
using Vardeen.Art.Core;
using Vardeen.Art.Effects;
using Vardeen.Art.Goods;
using Vardeen.Art.People;
using static Vardeen.Art.Effects.Templates;

namespace Vardeen.Art.Pets;

/// <summary>A pet that somebody has built. The game puts it together from parts.</summary>
public static class Firefly
{
    /// <summary>A brass firefly on a whirring leaf, put together from parts: a body seen from before and behind, and three turns of the leaf.</summary>
    public static Sheet draw()
    {
        const int body = 24, leafHeight = 9, turns = 3, bodies = 4;
        var atlas = new Canvas(body * 2 * bodies, (body + leafHeight) * 2);
        for (var i = 0; i < bodies; i++)
        {
            var piece = new Canvas(body * 2, body * 2);
            // The four bodies are, in order: front, back, front with charge 1, front with charge
            // 2.
            brass(piece, isAway: i == 1, charge: i < 2 ? 0 : i - 1);
            atlas.draw(piece, i * body * 2, 0);
        }

        for (var i = 0; i < turns; i++)
        {
            var piece = new Canvas(body * 2, leafHeight * 2);
            // Two ellipses meet at x = 24 and reach 24 ± wide, so the leaf spans 2 to 46, then 10
            // to 38, then 18 to 30, which reads as turning.
            double wide = new[] { 22, 14, 6 }[i];
            piece.part(Shape.stroke(2.4, 2.4, 24, 7, 24, 17), Dyes.gold, 1.4, 0.3);
            piece.part(Shape.ellipse(24 - wide / 2, 6, wide / 2, 3.2).and(Shape.ellipse(24 + wide / 2, 6, wide / 2, 3.2)), Dyes.moss, 2, 0.5);
            atlas.draw(piece, i * body * 2, body * 2);
        }

        atlas.settle();
        (int, int, int, int)[] pieces =
        [
            .. Enumerable.Range(0, bodies).Select(i => (i * body, 0, body, body)),
            .. Enumerable.Range(0, turns).Select(i => (i * body, body, body, leafHeight)),
        ];
        // It hovers six units above its spot, which is how the game knows that it flies.
        Part[] frame(int shown, int turn, int bob) => [new(bodies + turn, -body / 2, -6 - body - leafHeight + 3 + bob), new(shown, -body / 2, -6 - body + bob)];
        // Leaves follow the bodies in the piece list, hence bodies + turn, which gives 4 to 6.
        // Without bob a body spans y -30 to -6 and the leaf -36 to -27, overlapping by 3 so that
        // no gap shows. A negative bob lifts both together.
        Part[][] frames = [frame(0, 0, 0), frame(0, 1, 0), frame(0, 2, -1), frame(1, 0, 0), frame(1, 1, 0), frame(1, 2, -1), frame(2, 0, 0), frame(3, 1, 1), frame(3, 2, 1)];
        // The walk returns through the middle turn, so the loop has no jump. One strike serves
        // both directions: it holds charge 1, releases charge 2 and comes back.
        byte[] toward = [0, 1, 2, 1], away = [3, 4, 5, 4], blow = [6, 6, 7, 8, 7, 6];
        // Standing, walking, striking and falling, once for each way it can look.
        return new Sheet(atlas, animated(pieces, frames, [toward, toward, blow, toward, away, away, blow, away]));
    }

    public static void brass(Canvas canvas, bool isAway, int charge)
    {
        // Charge runs from 0 to 2, giving a glow of 0.5, 0.75 or 1. It is painted first, to lie
        // behind the body.
        Shine.light(canvas, 30, 34, 17, 13, Palette.fire[4], 0.5 + 0.25 * charge);
        canvas.part(Shape.blob(25, 22, 38, 22, 45, 32, 40, 42, 28, 42), charge > 0 ? new Ramp(Palette.RIM_DARK, Palette.fire[3], Palette.fire[4], Palette.CREAM, Palette.WHITE) : Dyes.amber, 6, 0.5);
        canvas.lines(Palette.RIM_COPPER, 1.4, (33, 22.6, 32, 41.4), (38.6, 24, 38, 41));
        canvas.part(Shape.circle(18, 22, 14), Dyes.gold, 7, 0.2);
        canvas.part(Shape.stroke(2.4, 2, 12, 34, 9, 41).and(Shape.stroke(2.4, 2, 20, 36, 18, 43)), Dyes.copper, 1.6, 0.2);
        if (isAway)
        {
            canvas.part(Shape.box(12, 16, 13, 11, 2), Dyes.copper, 3, 0.2);
            canvas.lines(Palette.RIM_COPPER, 1.3, (14.6, 20, 22.6, 20), (14.6, 23.4, 22.6, 23.4));
            return;
        }

        canvas.part(Shape.circle(13, 21, 7.6), Dyes.copper, 3, 0.2);
        canvas.fill(Shape.circle(13, 21, 5), charge > 0 ? Palette.WHITE : Palette.water[4]);
        canvas.fill(Shape.circle(12, 21, 2.4), charge > 1 ? Palette.fire[4] : Palette.water[1]);
        canvas.gleam(10.6, 18.6, 1.2);
        foreach ((var x, var y) in new[] { (25.0, 13.0), (28, 22), (25, 31) })
        {
            canvas.fill(Shape.circle(x, y, 1.1), Palette.RIM_COPPER);
        }

        // Only the full charge has the flare, which widens from the eye to the canvas edge at x =
        // 0.
        if (charge == 2)
        {
            canvas.fill(Shape.polygon(8, 21, 0, 16, 0, 26), Palette.CREAM, 0.8);
        }
    }
}
