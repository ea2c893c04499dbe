/*
 * Draws the parts of buildings mostly from plain rectangles, each painted from back to front: a
 * dark outline larger than the part, then its face, then light, shade and detail on top. For all
 * but the lantern, x and y are the upper left corner of the face, and outlines, frames and sills
 * reach outside the given width and height. The lantern is placed by its centre. The methods share
 * no state and do not call one another, so the caller decides what covers what.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.World;

/// <summary>Walls, doors, posts and lanterns that buildings share.</summary>
public static class Joinery
{
    public static void wall(Canvas canvas, int x, int y, int width, int height, Ramp ramp)
    {
        canvas.rect(x - 1, y, width + 2, height + 1, Palette.timber[0]);
        canvas.rect(x, y, width, height, ramp[3]);
        // The right quarter lies in shade. Taking its width as what remains after the start avoids
        // a gap from rounding: a width of 50 gives a start of 37 and a width of 13.
        canvas.rect(x + width * 3 / 4, y, width - width * 3 / 4, height, ramp[2]);
        for (var i = 0; i < width / 9; i++)
        {
            // Subtracting 8 and 14 keeps both strokes of a stain within the wall, which therefore
            // should be at least 14 high. Walls narrower than 9 get no stains.
            int stainX = x + (int)(Noise.at(401, i) * (width - 8)), stainY = y + 10 + (int)(Noise.at(402, i) * (height - 14));
            canvas.rect(stainX, stainY, 6, 1, ramp[2]);
            canvas.rect(stainX + 2, stainY + 1, 5, 1, ramp[2]);
        }

        // Eight rows of shade go down first and the beam covers the upper three, which leaves five
        // rows of shadow beneath it.
        canvas.rect(x, y, width, 8, ramp[1]);
        canvas.rect(x, y, width, 3, Palette.timber[1]);
    }

    /// <summary>Upright boards.</summary>
    public static void boards(Canvas canvas, int x, int y, int width, int height)
    {
        canvas.rect(x - 1, y, width + 2, height + 1, Palette.timber[0]);
        for (var i = 0; i < width; i++)
        {
            // Boards are 7 pixels wide, with a lit first column and a dark last one. The noise
            // takes the board's number, not the column's, so that a board has one tone over its
            // width.
            int at = i % 7, shade = at == 0 ? 4 : at == 6 ? 1 : Noise.at(403, i / 7) < 0.4 ? 2 : 3;
            canvas.rect(x + i, y, 1, height, Palette.deck[shade]);
        }

        canvas.rect(x, y, width, 7, Palette.deck[1]);
    }

    public static void post(Canvas canvas, int x, int y, int height, Ramp ramp, int width = 6)
    {
        canvas.rect(x - 1, y, width + 2, height, ramp[0]);
        canvas.rect(x, y, width, height, ramp[2]);
        canvas.rect(x + 1, y, 1, height, ramp[3]);
        canvas.rect(x + width - 2, y, 2, height, ramp[1]);
        // The foot is drawn last, over the shaft, and its dark base reaches one row below the
        // given height.
        canvas.rect(x - 2, y + height - 4, width + 4, 5, Palette.limestone[0]);
        canvas.rect(x - 1, y + height - 4, width + 2, 4, Palette.limestone[4]);
        canvas.rect(x + width - 2, y + height - 4, 3, 4, Palette.limestone[2]);
    }

    public static void plinth(Canvas canvas, int x, int y, int width, int height)
    {
        canvas.rect(x - 1, y - 1, width + 2, height + 2, Palette.limestone[0]);
        canvas.rect(x, y, width, height, Palette.limestone[3]);
        canvas.rect(x, y, width, 2, Palette.limestone[5]);
        for (var i = 0; i < width / 14 + 1; i++)
        {
            // Joints start below the lit top edge and run to the bottom, where the shaded rows
            // painted after the loop cover their ends.
            canvas.rect(x + i * 14 + 6, y + 3, 1, height - 3, Palette.limestone[1]);
        }

        canvas.rect(x, y + height - 2, width, 2, Palette.limestone[2]);
    }

    /// <summary>Double doors with latticed upper panels.</summary>
    public static void door(Canvas canvas, int x, int y, int width, int height, Ramp ramp)
    {
        canvas.rect(x - 3, y - 3, width + 6, height + 3, Palette.timber[0]);
        canvas.rect(x - 2, y - 2, width + 4, height + 2, Palette.timber[3]);
        canvas.rect(x - 2, y - 2, width + 4, 1, Palette.timber[4]);
        canvas.rect(x, y, width, height, ramp[0]);
        // Each leaf is a pixel short of half, so the dark ground shows between them: a width of 30
        // gives leaves of 14 and a gap of 2, a width of 31 a gap of 3.
        var leaf = width / 2 - 1;
        foreach (var left in new[] { x, x + width - leaf })
        {
            canvas.rect(left, y + 1, leaf, height - 1, ramp[2]);
            canvas.rect(left, y + 1, 1, height - 1, ramp[3]);
            canvas.rect(left + leaf - 1, y + 1, 1, height - 1, ramp[1]);
            // The upper panel ends at half the height and the lower one starts 3 pixels under
            // that. The lower is height / 2 - 7 high, so doors need to be taller than 15 to show
            // it.
            canvas.rect(left + 2, y + 4, leaf - 4, height / 2 - 4, Palette.bamboo[1]);
            for (var row = y + 5; row < y + height / 2 - 1; row += 3)
            {
                canvas.rect(left + 2, row, leaf - 4, 1, Palette.bamboo[3]);
            }

            canvas.rect(left + 2, y + height / 2 + 3, leaf - 4, height / 2 - 7, ramp[1]);
        }

        // The handles come after the leaves and sit on the inner edges, one on each side of the
        // gap.
        canvas.rect(x + width / 2 - 3, y + height / 2 + 1, 2, 2, Palette.bamboo[3]);
        canvas.rect(x + width / 2 + 1, y + height / 2 + 1, 2, 2, Palette.bamboo[3]);
    }

    /// <summary>A lit window behind a wooden grid.</summary>
    public static void window(Canvas canvas, int x, int y, int width, int height)
    {
        canvas.rect(x - 2, y - 2, width + 4, height + 4, Palette.timber[0]);
        canvas.rect(x - 1, y - 1, width + 2, height + 2, Palette.timber[3]);
        canvas.rect(x, y, width, height, Palette.fire[4]);
        canvas.rect(x, y, width, 3, Palette.bamboo[2]);
        // The bars are laid over the light, each 5 pixels from the last across and 6 down, so
        // larger windows gain panes instead of wider ones.
        for (var i = 4; i < width; i += 5)
        {
            canvas.rect(x + i, y, 1, height, Palette.timber[1]);
        }

        for (var i = 5; i < height; i += 6)
        {
            canvas.rect(x, y + i, width, 1, Palette.timber[1]);
        }

        canvas.rect(x - 3, y + height + 2, width + 6, 2, Palette.timber[4]);
        canvas.rect(x - 3, y + height + 4, width + 6, 1, Palette.timber[0]);
    }

    public static void lantern(Canvas canvas, double x, double y, double size, Ramp ramp)
    {
        // The glow goes first so that the lantern's body covers its middle and stays crisp.
        canvas.glow(x, y, size * 2.4, size * 2.2, Palette.fire[4], 0.35, 3);
        canvas.fill(Shape.ellipse(x, y, size + 1, size * 0.85 + 1), ramp[0]);
        canvas.paint(Shape.ellipse(x, y, size, size * 0.85), (px, py) =>
        {
            double across = (px + 0.5 - x) / size, down = (py + 0.5 - y) / size;
            // The arcsine turns the place across into an angle on a round body, which crowds the
            // ribs towards the sides: they fall at 0 and about 0.87 either way. The clamp is
            // needed because the arcsine of anything beyond 1 is not a number.
            var rib = Math.Abs(Math.Sin(Math.Asin(Math.Clamp(across, -1, 1)) * 3));
            // The light comes from the upper left. At across 0.5 and down 0 there is no rib, and
            // 3.4 - 0.75 * 1.7 is about 2.1, so shade 2.
            var shade = 3.4 - Math.Abs(across + 0.25) * 1.7 - Math.Max(0, down) * 1.2 - (rib < 0.25 ? 0.8 : 0);
            return ramp[Math.Clamp((int)Math.Floor(shade), 1, 4)];
        });
        var cap = Math.Max(2, (int)(size * 0.9));
        canvas.rect((int)(x - cap / 2.0), (int)(y - size * 0.85 - 2), cap, 3, Palette.bamboo[3]);
        canvas.rect((int)(x - cap / 2.0), (int)(y + size * 0.85 - 1), cap, 2, Palette.bamboo[2]);
        canvas.rect((int)x - 1, (int)(y + size * 0.85 + 1), 2, (int)(size * 0.9), ramp[2]);
    }
}
