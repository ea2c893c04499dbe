/*
 * Paints three effects and registers them with the gallery for serving: petals as a plain sheet of
 * equal frames, butterflies and blessing as sheets with their own layout and timing. Those two
 * paint small pieces at double size, draw them into one atlas, call settle on it when the last
 * piece is in, and then describe pieces, frames and order in single-size units. bloom and petal
 * serve both halves of the lotus, which keeps the part behind the person in step with the part
 * before.
 */
using Vardeen.Art.Core;
using static Vardeen.Art.Effects.Templates;

namespace Vardeen.Art.Effects;

/// <summary>Effects that the game doesn't bring with it, one of each family that a server may hand out.</summary>
public static class ServedEffects
{
    /// <summary>
    /// These numbers become the last part of the paths under which add serves the effects.
    /// </summary>
    public const int SHEET = 165, ON_THE_MAP = 60, ON_PEOPLE = 1;

    /// <summary>The frame of the sheet, which the server has to add to the game's table.</summary>
    public const int SHEET_SIDE = 30, SHEET_FRAMES = 4;

    /// <summary>
    /// The frame count is tied to two other places: bloom has one entry for each frame, and the
    /// atlas of blessing has 16 cells, 8 frames for each of two layers.
    /// </summary>
    private const int LOTUS_FRAMES = 8, LOTUS_WIDTH = 62, LOTUS_HEIGHT = 62;

    public static void add(Gallery gallery)
    {
        gallery.serve($"/effects/110/{SHEET}", SHEET_SIDE, SHEET_SIDE, 1, SHEET_FRAMES, petals);
        gallery.serve($"/effects/111/{ON_THE_MAP}", butterflies);
        gallery.serve($"/effects/112/{ON_PEOPLE}", blessing);
    }

    /// <summary>Petals that turn about a star.</summary>
    private static void petals(Canvas canvas, int frame)
    {
        Shine.light(canvas, 30, 30, 29, 29, Palette.lotus[2], 0.6);
        for (var i = 0; i < 5; i++)
        {
            // Four frames of 18 degrees make 72, the gap between two petals, so the star looks the
            // same when the loop starts again.
            double turn = i * 72 + frame * 18;
            var petal = Shape.blob(30, 7 + frame % 2, 35.6, 15, 30, 24, 24.4, 15).turn(turn, 30, 30);
            canvas.layer(front => front.body(petal, Palette.lotus, 4, 0.5), Palette.lotus[1]);
        }

        canvas.fill(Shape.star(30.5, 30.5, 8 - frame % 2 * 2, 2.4, 4), Palette.WHITE);
    }

    /// <summary>Two butterflies that dance round one another over a flower bed.</summary>
    private static Sheet butterflies()
    {
        const int side = 16, steps = 24;
        var atlas = new Canvas(side * 2 * 3, side * 2 * 2);
        for (var kind = 0; kind < 2; kind++)
        {
            for (var beat = 0; beat < 3; beat++)
            {
                var piece = new Canvas(side * 2, side * 2);
                var ramp = kind == 0 ? Palette.fire : Palette.water;
                // Only the wings' width is scaled by open, and the body keeps its place, so the
                // beats look like wings that fold.
                var open = new[] { 1, 0.6, 0.22 }[beat];
                foreach (var half in new[] { -1, 1 })
                {
                    piece.layer(wing =>
                    {
                        wing.body(Shape.blob(16, 15, 16 + half * 6 * open, 4, 16 + half * 13 * open, 5, 16 + half * 11 * open, 14), ramp, 4, 0.4);
                        wing.body(Shape.blob(16, 16, 16 + half * 9 * open, 16, 16 + half * 8 * open, 24, 16 + half * 2 * open, 23), ramp, 3, 0);
                        wing.fill(Shape.circle(16 + half * 8.6 * open, 9, 1.6), Palette.CREAM);
                    }, Palette.PLUM);
                }

                piece.fill(Shape.stroke(2.4, 1.8, 16, 10, 16, 22), Palette.PLUM);
                piece.fill(Shape.stroke(1, 1, 16, 10, 13, 5).and(Shape.stroke(1, 1, 16, 10, 19, 5)), Palette.PLUM);
                atlas.draw(piece, beat * side * 2, kind * side * 2);
            }
        }

        // Pieces were drawn in cells of 32, but the cells listed for the sheet below count in 16.
        atlas.settle();
        var frames = new Part[steps][];
        for (var step = 0; step < steps; step++)
        {
            var angle = step * 2 * Math.PI / steps;
            // Wings close and open again in four steps, and 24 steps hold six whole beats, so the
            // loop has no jump.
            var beat = new[] { 0, 1, 2, 1 }[step % 4];
            // Pieces 0 to 2 are the first butterfly and 3 to 5 the second, whose wings are on
            // another beat. The height swings twice while x swings once, which gives a lying
            // figure of eight. At step 0 the first is at (24, -26), and half a side less puts its
            // corner at (16, -34).
            frames[step] =
            [
                new Part(beat, (int)Math.Round(24 * Math.Cos(angle)) - side / 2, (int)Math.Round(-26 + 11 * Math.Sin(angle * 2)) - side / 2),
                new Part(3 + (beat + 1) % 3, (int)Math.Round(-20 * Math.Cos(angle + 0.7)) - side / 2, (int)Math.Round(-20 + 12 * Math.Sin(angle * 2 + 2)) - side / 2),
            ];
        }

        // Piece 4 is cut at (16, 16), the second row of three. Each step is listed twice, so the
        // dance lasts 48 entries.
        return new Sheet(atlas, flat([.. Enumerable.Range(0, 6).Select(i => (i % 3 * side, i / 3 * side, side, side))], frames, [.. Enumerable.Range(0, steps).SelectMany(i => new[] { i, i })]));
    }

    /// <summary>A lotus that opens under someone's feet, light behind them, petals falling before them.</summary>
    private static Sheet blessing()
    {
        const int columns = 4;
        var atlas = new Canvas(LOTUS_WIDTH * 2 * columns, LOTUS_HEIGHT * 2 * 4);
        for (var frame = 0; frame < LOTUS_FRAMES; frame++)
        {
            for (var layer = 0; layer < 2; layer++)
            {
                var piece = new Canvas(LOTUS_WIDTH * 2, LOTUS_HEIGHT * 2);
                (layer == 0 ? (Action<Canvas, int>)lotusBehind : lotusBefore)(piece, frame);
                // The layer moves a piece down by two rows: frame 5 of layer 1 goes to column 1,
                // row 3. part gives it the number 13, and 13 % 4 and 13 / 4 lead to the same cell;
                // the two formulas must agree.
                atlas.draw(piece, frame % columns * LOTUS_WIDTH * 2, (frame / columns + layer * 2) * LOTUS_HEIGHT * 2);
            }
        }

        atlas.settle();
        // Pieces are centred on the foot and reach 10 below it. The last argument is true only for
        // the layer painted by lotusBehind.
        Part part(int frame, int layer) => new(frame + layer * LOTUS_FRAMES, -LOTUS_WIDTH / 2, 10 - LOTUS_HEIGHT, layer == 0);
        return new Sheet(atlas, layered([.. Enumerable.Range(0, LOTUS_FRAMES * 2).Select(i => (i % columns * LOTUS_WIDTH, i / columns * LOTUS_HEIGHT, LOTUS_WIDTH, LOTUS_HEIGHT))],
            [.. Enumerable.Range(0, LOTUS_FRAMES).Select(frame => new[] { part(frame, 0), part(frame, 1) })],
            // The first entry is never shown.
            [0, .. Enumerable.Range(0, LOTUS_FRAMES).SelectMany(frame => Enumerable.Repeat(frame, frame is 4 or 5 ? 6 : 3))]));
    }

    /// <summary>
    /// The flower is fully open in frames 3 to 5; of these, blessing holds 4 and 5 twice as long as
    /// the other frames.
    /// </summary>
    private static double bloom(int frame) => new[] { 0.2, 0.5, 0.8, 1, 1, 1, 0.8, 0.45 }[frame];

    private static void petal(Canvas canvas, double side, double open, double tall, double tone)
    {
        // The root is in the middle of the double-size canvas. side gives direction and reach:
        // -0.95 on an open flower puts the tip 49.4 to the left, and 0 leaves it upright.
        double x = LOTUS_WIDTH, foot = 106, reach = side * 52 * open;
        canvas.layer(front => front.body(Shape.blob(x + reach * 0.25, foot, x + reach * 0.5 - 9, foot - tall * 0.5, x + reach, foot - tall, x + reach * 0.6 + 9, foot - tall * 0.35), Palette.lotus, 6, tone), Palette.lotus[1]);
    }

    private static void lotusBehind(Canvas canvas, int frame)
    {
        var open = bloom(frame);
        for (var y = 0; y < 104; y++)
        {
            for (var x = 0; x < canvas.width; x++)
            {
                // The ray noise changes with x alone, which makes upright beams. Beyond 38 * open
                // from the middle, 1 - across * across is negative, and the test on glow drops
                // those pixels.
                double across = (x + 0.5 - LOTUS_WIDTH) / (38 * open), up = 1 - y / 104.0, ray = Noise.soft(301, x / 6.0 + frame * 0.4, 0.5, 64, 1);
                var glow = (1 - across * across) * (1 - up) * (0.4 + 0.8 * ray) * open;
                if (glow > 0.07)
                {
                    canvas.dot(x, y, glow > 0.4 ? Palette.CREAM : Palette.fire[4], Math.Min(0.85, glow));
                }
            }
        }

        // Low outer petals come first and the tall middle one last, so it overlaps its neighbours.
        foreach ((var side, var tall) in new[] { (-0.95, 22.0), (0.95, 22), (-0.6, 32), (0.6, 32), (0.0, 37) })
        {
            petal(canvas, side, open, tall * (0.5 + 0.5 * open), -0.3);
        }
    }

    private static void lotusBefore(Canvas canvas, int frame)
    {
        var open = bloom(frame);
        foreach ((var side, var tall) in new[] { (-0.8, 12.0), (0.8, 12), (-0.42, 15), (0.42, 15), (0.0, 17) })
        {
            petal(canvas, side, open, tall * (0.6 + 0.4 * open), 0.3);
        }

        for (var i = 0; i < 8; i++)
        {
            // The cast is needed, as whole-number division would give 0 in every frame and the
            // petals would hang still.
            double fall = (frame / (double)LOTUS_FRAMES + Noise.at(303, i)) % 1, x = 12 + 100 * Noise.at(304, i) + 7 * Math.Sin(fall * 9 + i), y = 6 + 92 * fall;
            canvas.layer(front => front.fill(Shape.ellipse(x, y, 4, 2.4).turn(i * 40 + fall * 200, x, y), Palette.lotus[i % 2 + 2]), Palette.lotus[1]);
        }

        for (var i = 0; i < 5; i++)
        {
            double rise = (frame / (double)LOTUS_FRAMES + Noise.at(305, i)) % 1, size = 6 * Math.Sin(Math.PI * rise);
            // Floor plus a half sets the star on the centre of a pixel, so its thin arms stay even
            // while it climbs.
            canvas.fill(Shape.star(Math.Floor(16 + 92 * Noise.at(306, i)) + 0.5, Math.Floor(98 - 86 * rise) + 0.5, size, size * 0.28, 4), Palette.WHITE);
        }
    }
}
