/*
 * Draws tiled hip roofs and straw roofs in front view. For a hip roof, curve supplies the outline,
 * tiles fills it, and then the two hip lines and the ridge beam go over the tile edges; thatch
 * draws its outline, straw and ridge by itself. Outlines and shadows must be filled before the
 * faces that cover them. The ramps are indexed up to 4, so they need at least five colours.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.World;

/// <summary>Roofs whose eaves rise at the corners.</summary>
public static class Roofs
{
    /// <summary>Covers a shape with rows of barrel tiles that run down from `top`.</summary>
    public static void tiles(Canvas canvas, Shape shape, Ramp ramp, double top, double middle = 0, double fan = 0)
    {
        const int across = 6, down = 6;
        canvas.paint(shape, (x, y) =>
        {
            // With a fan, the columns of tiles spread towards the eaves.
            var straight = middle + (x - middle) / (1 + fan * (y - top));
            int column = (int)Math.Floor(straight / across), at = (int)Math.Floor(straight - column * across);
            // Adding 60, ten whole rows, keeps the division positive just above top without
            // shifting the pattern. The outer pixels of a tile run one ahead, so its lower edge
            // looks rounded: 4 below top, at = 0 is already in row pixel 5 while at = 2 is in 4.
            int drop = (int)(y - top + (at is 0 or 5 ? 1 : 0) + 60), row = drop / down, inRow = drop % down;
            var weather = Noise.at(121, column, row);
            var shade = at switch { 0 => 1, 1 => 3, 2 => 3, 3 => 2, _ => 2 };
            if (at == 2 && inRow is 1 or 2)
            {
                shade = 4;
            }

            // The dark lower edge wins over highlight and weathering; the clamp below keeps a
            // weathered gap from dropping to ramp[0].
            shade = inRow == 5 ? 1 : weather < 0.15 ? shade - 1 : shade;
            return ramp[Math.Clamp(shade, 1, 4)];
        });
    }

    /// <summary>
    /// A hipped roof seen from the front: ridge from the middle, eaves swung up at both ends.
    /// </summary>
    public static void hip(Canvas canvas, double x, double ridgeY, double ridgeHalf, double eaveY, double eaveHalf, Ramp ramp, double flare = 8)
    {
        var height = eaveY - ridgeY;
        var face = Shape.polygon(curve(x, ridgeY, ridgeHalf, eaveY, eaveHalf, flare));
        canvas.fill(face.move(0, 3).grow(1), Palette.timber[0]);
        canvas.fill(face.grow(1.2), ramp[0]);
        // The fan makes tiles at the eaves 1 + 0.55 * (eaveHalf / ridgeHalf - 1) times as wide:
        // with halves 20 and 40 that is 1.55, or 9.3 pixels instead of 6. Both ridgeHalf and
        // height must be above zero, as they divide here.
        tiles(canvas, face, ramp, ridgeY, x, (eaveHalf / ridgeHalf - 1) / height * 0.55);
        // One pass per side, mirrored by the sign; the left line takes the lighter colour.
        foreach (var side in new[] { -1, 1 })
        {
            double corner = x + side * eaveHalf, tip = eaveY - flare;
            var hipLine = Shape.curve(4, 4, x + side * ridgeHalf, ridgeY, x + side * (ridgeHalf + (eaveHalf - ridgeHalf) * 0.42), ridgeY + height * 0.52,
                corner - side * 5, eaveY - flare * 0.62, corner + side * 3, tip - 3);
            canvas.fill(hipLine.grow(1), ramp[0]);
            canvas.fill(hipLine, ramp[side < 0 ? 3 : 2]);
            canvas.fill(hipLine.move(-0.6, -1).within(hipLine), ramp[4]);
        }

        // Comes last, to cover the upper ends of the hip lines.
        ridge(canvas, x, ridgeY, ridgeHalf, ramp);
    }

    /// <summary>A thick straw roof cut in two layers.</summary>
    public static void thatch(Canvas canvas, double x, double ridgeY, double ridgeHalf, double eaveY, double eaveHalf)
    {
        var face = Shape.blob(x - ridgeHalf, ridgeY + 2, x, ridgeY - 2, x + ridgeHalf, ridgeY + 2, x + (ridgeHalf + eaveHalf) * 0.52, (ridgeY + eaveY) / 2,
            x + eaveHalf, eaveY - 4, x + eaveHalf - 6, eaveY + 3, x, eaveY + 5, x - eaveHalf + 6, eaveY + 3, x - eaveHalf, eaveY - 4,
            x - (ridgeHalf + eaveHalf) * 0.52, (ridgeY + eaveY) / 2);
        canvas.fill(face.grow(1.2), Palette.bamboo[0]);
        var height = eaveY - ridgeY;
        canvas.paint(face, (px, py) =>
        {
            // Strands converge towards the ridge: one that ends 30 from the middle at the eave is
            // 18 from it at the ridge.
            double down = (py - ridgeY) / height, straight = x + (px - x) / (0.6 + 0.4 * down);
            double straw = Noise.soft(123, strand(straight), py / 16.0, 999, 99), ragged = 3 * Noise.at(124, (int)(straight / 2));
            // Position within a layer, from 0 to 1. Layers repeat every height / 2.6, so cuts fall
            // about 38% and 77% of the way down; the noise in ragged frays them.
            var layer = (py - ridgeY + ragged) % (height / 2.6) / (height / 2.6);
            // The end of a layer is darkened and the start of the next lightened, which makes the
            // upper one seem to overhang.
            var shade = 2.3 + (straw - 0.5) * 2.2 + (x - px) / eaveHalf * 0.5 + (layer > 0.9 ? -1.4 : layer < 0.18 ? 0.7 : 0);
            return Palette.straw[Math.Clamp((int)Math.Floor(shade), 1, 4)];
        });
        canvas.fill(Shape.curve(8, 8, x - ridgeHalf, ridgeY + 3, x, ridgeY - 1, x + ridgeHalf, ridgeY + 3).grow(1), Palette.bamboo[0]);
        canvas.fill(Shape.curve(8, 8, x - ridgeHalf, ridgeY + 3, x, ridgeY - 1, x + ridgeHalf, ridgeY + 3), Palette.straw[2]);
        canvas.fill(Shape.curve(2, 2, x - ridgeHalf, ridgeY, x, ridgeY - 3, x + ridgeHalf, ridgeY), Palette.straw[4]);

        // The offset keeps the noise coordinate positive for strands left of zero.
        static double strand(double at) => at / 2.2 + 400;
    }

    private static void ridge(Canvas canvas, double x, double y, double half, Ramp ramp)
    {
        var beam = Shape.curve(6, 6, x - half - 4, y - 6, x - half * 0.7, y - 1.5, x, y - 1, x + half * 0.7, y - 1.5, x + half + 4, y - 6);
        canvas.fill(beam.grow(1), ramp[0]);
        canvas.fill(beam, ramp[2]);
        canvas.fill(beam.move(0, -2).within(beam), ramp[4]);
    }

    /// <summary>The outline of the front slope, sagging between ridge and eave.</summary>
    private static double[] curve(double x, double ridgeY, double ridgeHalf, double eaveY, double eaveHalf, double flare)
    {
        var points = new List<double>();
        const int steps = 12;
        var height = eaveY - ridgeY;
        for (var i = 0; i <= steps; i++)
        {
            var t = (double)i / steps;
            // Left side, from ridge to eave. The power 1.5 makes it sag: halfway down it has gone
            // only 35% of the way out.
            points.AddRange([x - ridgeHalf - (eaveHalf - ridgeHalf) * Math.Pow(t, 1.5), ridgeY + (height - flare) * t]);
        }

        // The eave from left to right, without its two ends, since the sides already supply those
        // points. The fourth power keeps it nearly level and lifts it at the corners: with flare
        // 8, half a pixel at t = 0.5 but 8 at t = 1.
        for (var i = 1; i < 24; i++)
        {
            var t = i / 24.0 * 2 - 1;
            points.AddRange([x + eaveHalf * t, eaveY - flare * Math.Pow(Math.Abs(t), 4)]);
        }

        // Runs backwards, from eave to ridge, so that the points go round the outline in one
        // direction.
        for (var i = steps; i >= 0; i--)
        {
            var t = (double)i / steps;
            points.AddRange([x + ridgeHalf + (eaveHalf - ridgeHalf) * Math.Pow(t, 1.5), ridgeY + (height - flare) * t]);
        }

        return [.. points];
    }
}
