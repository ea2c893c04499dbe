using Vardeen.Art.Core;

namespace Vardeen.Art.World;

/// <summary>Stones and limestone hills.</summary>
public static class Rocks
{
    /// <summary>A boulder of flat facets, each in the light that its side gets.</summary>
    public static void boulder(Canvas canvas, double x, double y, double radiusX, double radiusY, Ramp ramp, int seed)
    {
        const int facets = 9;
        var outline = new double[16];
        for (int i = 0; i < 8; i++)
        {
            double angle = i * Math.Tau / 8, reach = 0.86 + 0.2 * Noise.at(seed, i);
            outline[2 * i] = x + Math.Cos(angle) * radiusX * reach;
            outline[2 * i + 1] = y + Math.Min(Math.Sin(angle), 0.8) * radiusY * reach;
        }
        Shape shape = Shape.polygon(outline);
        canvas.fill(shape.grow(1.2), ramp[0]);
        canvas.paint(shape, (column, row) =>
        {
            double px = (column - x) / radiusX, py = (row - y) / radiusY, first = 9, second = 9, lit = 0;
            for (int i = 0; i < facets; i++)
            {
                double turn = i * 2.4, far = Math.Sqrt((i + 0.3) / facets) * 0.95;
                double fx = Math.Cos(turn) * far + 0.2 * (Noise.at(seed + 1, i) - 0.5), fy = Math.Sin(turn) * far + 0.2 * (Noise.at(seed + 2, i) - 0.5);
                double gap = (px - fx) * (px - fx) + (py - fy) * (py - fy);
                if (gap < first)
                {
                    second = first;
                    first = gap;
                    lit = -(fx * 0.55 + fy * 0.85);
                }
                else if (gap < second)
                {
                    second = gap;
                }
            }
            bool ridge = second - first < 0.05 && lit > 0;
            int shade = (int)Math.Floor((ramp.count - 1) * (0.52 + lit * 0.42) + (ridge ? 1 : 0));
            return ramp[Math.Clamp(shade, 1, ramp.count - 1)];
        });
    }

    /// <summary>Leaves or snow that lie on top of a rock.</summary>
    public static void cap(Canvas canvas, double x, double y, double width, Ramp ramp, int seed)
    {
        int count = Math.Max(2, (int)(width / 7));
        for (int i = 0; i < count; i++)
        {
            double across = (i + 0.5) / count * 2 - 1;
            Foliage.clump(canvas, x + across * width / 2, y + across * across * width * 0.12, 6.5, 4.5, ramp, seed + i, 0.3);
        }
    }

    /// <summary>A limestone tower: steep ribbed walls with bushes on its ledges and head.</summary>
    public static void tower(Canvas canvas, double x, double foot, double width, double height, Ramp ramp, int seed)
    {
        double half = width / 2, top = foot - height;
        Shape shape = Shape.blob(x - half, foot, x - half * 0.96, foot - height * 0.45, x - half * 0.72, top + height * 0.14, x - half * 0.2, top,
            x + half * 0.4, top + height * 0.05, x + half * 0.8, top + height * 0.25, x + half, foot - height * 0.35, x + half * 0.98, foot);
        canvas.fill(shape.grow(1.2), ramp[0]);
        canvas.paint(shape, (column, row) =>
        {
            double warp = column + 3 * Math.Sin(row / 13.0 + seed);
            double rib(double at) => Noise.soft(seed, at / 7, row / 30.0, 64, 64) * 0.65 + Noise.soft(seed + 1, at / 3, row / 13.0, 64, 64) * 0.35;
            double slope = rib(warp + 1) - rib(warp - 1), round = (x - column) / half;
            double shade = 2.7 + round * 1.1 + (slope > 0.06 ? 1 : slope < -0.07 ? -1 : 0) - (rib(warp) < 0.3 ? 1.5 : 0);
            shade -= Math.Max(0, (row - foot + 14) / 14.0);
            return ramp[Math.Clamp((int)Math.Floor(shade), 1, ramp.count - 1)];
        });
    }
}
