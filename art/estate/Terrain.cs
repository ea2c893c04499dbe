/*
 * Paints a ground picture pixel by pixel: grass tiles first, then areas of lower ground or water
 * cut into them. Grass covers the whole canvas, so it has to come before the others, and where
 * areas overlap the later call wins. Both kinds of area first turn their shape into a field of
 * depths in pixels, positive inside, then walk the pixels round the shape and choose a colour from
 * the depth there and at neighbouring pixels.
 */
using Vardeen.Art.Core;
using Vardeen.Art.World;

namespace Vardeen.Art.Estate;

/// <summary>
/// Ground that flows freely over a large picture, in the materials and with the edges of the tiles of the village.
/// Shapes are given in logical units.
/// </summary>
public sealed class Terrain(int width, int height)
{
    /// <summary>Distances change slowly, so they are measured this far apart and drawn out between.</summary>
    private const int STRIDE = 4;

    private static readonly Theme theme = Theme.village;

    public Canvas canvas { get; } = new(width * Gallery.SCALE, height * Gallery.SCALE);

    public void grass()
    {
        var tiles = Enumerable.Range(0, 8).Select(variant => Borders.ground(Grounds.grass, variant)).ToArray();
        for (var row = 0; row * Grounds.SIZE < canvas.height; row++)
        {
            for (var column = 0; column * Grounds.SIZE < canvas.width; column++)
            {
                var chance = Noise.at(861, column, row);
                // Below 0.78 the noise picks one of variants 0 to 2, above it one of 3 to 7: 0.89
                // gives 3 + (int)2.5 = 5. It has to stay below 1, since 1 would ask for a ninth
                // tile.
                canvas.draw(tiles[chance < 0.78 ? (int)(chance * 100) % 3 : 3 + (int)((chance - 0.78) / 0.22 * 5)], column * Grounds.SIZE, row * Grounds.SIZE);
            }
        }
    }

    /// <summary>A lower ground whose grassy edge throws a short shadow.</summary>
    public void sink(Shape area, Action<Canvas, int> material, int variants, double wobble = 4, uint shade = 0)
    {
        var tiles = Enumerable.Range(0, variants).Select(variant => Borders.ground(material, variant)).ToArray();
        var depths = measure(area, 71, wobble);
        over(area, (x, y) =>
        {
            bool covered(int dx, int dy) => depths[at(x + dx, y + dy)] > 0;
            if (covered(0, 0))
            {
                // The noise is taken once per tile square, not per pixel, so that a square keeps
                // one variant throughout.
                var tile = tiles[(int)(Noise.at(862, x / Grounds.SIZE, y / Grounds.SIZE) * variants)];
                // Shadow falls from the upper and left edges: a pixel is shaded when the one two
                // above or the one up to the left is still uncovered.
                var shaded = !covered(0, -2) || !covered(-1, -1);
                canvas.put(x, y, shaded ? 0xFF000000 | (shade == 0 ? theme.pathShade : shade) : tile.get(x % Grounds.SIZE, y % Grounds.SIZE));
            }
            else if (covered(0, 1) || covered(1, 0))
            {
                canvas.put(x, y, 0xFF000000 | theme.groundDark);
            }
            else if (covered(0, -1) || covered(-1, 0))
            {
                canvas.put(x, y, 0xFF000000 | theme.groundLight);
            }
        });
    }

    /// <summary>Water under a low bank, darker where it is deep.</summary>
    public void flood(Shape area)
    {
        var depths = measure(area, 81, theme.wobble);
        over(area, (x, y) =>
        {
            float depth(int dx, int dy) => depths[at(x + dx, y + dy)];
            if (depth(0, 0) <= 0)
            {
                if (depth(0, 1) > 0 || depth(1, 0) > 0 || depth(-1, 0) > 0 || depth(0, -1) > 0)
                {
                    canvas.put(x, y, 0xFF000000 | theme.groundDark);
                }
                else if (depth(0, 3) > 0 || depth(2, 0) > 0)
                {
                    canvas.put(x, y, 0xFF000000 | theme.groundLight);
                }

                return;
            }

            var drop = 1;
            // Counts the pixels up to dry ground. Within theme.bank of it the pixel belongs to the
            // face of the bank, so only upper shores show one.
            while (drop <= theme.bank && depth(0, -drop) > 0)
            {
                drop++;
            }

            if (drop <= theme.bank)
            {
                var grain = Noise.soft(83, x / 4.0, y / 8.0, 997, 997);
                canvas.put(x, y, 0xFF000000 | theme.bankRamp[drop <= 2 ? 0 : drop == theme.bank ? 1 : grain > 0.55 ? 3 : 2]);
                return;
            }

            // The lesser of the depth here and the depth one bank height above makes the shore
            // lines follow the foot of the bank too.
            double away = Math.Min(depth(0, 0), depth(0, -theme.bank)), ripple = Noise.soft(84, x / 6.0, y / 6.0, 997, 997) * 2;
            // `deep` rises from 0 at 50 pixels from the shore to 1 at 180. At 115 it is 0.5, so a
            // swell below 0.525 takes shade 1 and one above 0.89 shade 3.
            double swell = Noise.soft(61, x / 14.0, y / 4.5, 997, 997), deep = Math.Clamp((away - 50) / 130, 0, 1);
            var shade = away < 1.6 ? 5 : away < 4.5 + ripple || (away > 8 && away < 9.2 && ripple > 1.1) ? 3 : swell < 0.3 + deep * 0.45 ? 1 : swell > 0.93 - deep * 0.08 ? 3 : 2;
            canvas.put(x, y, 0xFF000000 | theme.water[shade]);
        });
    }

    /// <summary>Pixels inside the shape, negative outside, with a border that strays like that of the tiles.</summary>
    private float[] measure(Shape area, int seed, double wobble)
    {
        // Each pixel also reads the samples to its right and below, hence the two extra: 10 pixels
        // give 4 samples, and pixel 9 reads numbers 2 and 3.
        int across = canvas.width / STRIDE + 2, down = canvas.height / STRIDE + 2;
        var coarse = new float[across * down];
        Parallel.For(0, down, row =>
        {
            for (var column = 0; column < across; column++)
            {
                // Shapes measure negative inside and in logical units, so the sign is turned and
                // the result scaled to pixels.
                coarse[row * across + column] = (float)-area.at(column * STRIDE / (double)Gallery.SCALE, row * STRIDE / (double)Gallery.SCALE) * Gallery.SCALE;
            }
        });
        var fine = new float[canvas.width * canvas.height];
        Parallel.For(0, canvas.height, y =>
        {
            var row = y / STRIDE * across;
            var v = y % STRIDE / (float)STRIDE;
            for (var x = 0; x < canvas.width; x++)
            {
                var corner = row + x / STRIDE;
                var u = x % STRIDE / (float)STRIDE;
                var upper = coarse[corner] + (coarse[corner + 1] - coarse[corner]) * u;
                float lower = coarse[corner + across] + (coarse[corner + across + 1] - coarse[corner + across]) * u, depth = upper + (lower - upper) * v;
                // Far from the border a wobble could not change the sign, so the noise is spared
                // there. With noise from 0 to 1, a wobble of 4 moves the depth by at most 4 either
                // way.
                if (Math.Abs(depth) < 24 && wobble > 0)
                {
                    var waves = Noise.soft(seed, x / 8.0, y / 8.0, 997, 997) * 0.7 + Noise.soft(seed + 1, x / 4.0, y / 4.0, 997, 997) * 0.3;
                    depth += (float)((waves - 0.5) * 2 * wobble);
                }

                fine[y * canvas.width + x] = depth;
            }
        });
        return fine;
    }

    /// <summary>
    /// Neighbours beyond the canvas repeat its border pixel, so water running off the picture gets
    /// no bank there.
    /// </summary>
    private int at(int x, int y) => Math.Clamp(y, 0, canvas.height - 1) * canvas.width + Math.Clamp(x, 0, canvas.width - 1);

    private void over(Shape area, Action<int, int> act)
    {
        // The wobble can push the border out of the shape's box and the rim lies further out
        // still, so the margin has to cover both.
        const int margin = 8;
        int left = Math.Max(0, (int)(area.left * Gallery.SCALE) - margin), right = Math.Min(canvas.width, (int)(area.right * Gallery.SCALE) + margin);
        int top = Math.Max(0, (int)(area.top * Gallery.SCALE) - margin), bottom = Math.Min(canvas.height, (int)(area.bottom * Gallery.SCALE) + margin);
        for (var y = top; y < bottom; y++)
        {
            for (var x = left; x < right; x++)
            {
                act(x, y);
            }
        }
    }
}
