namespace Vardeen.Art.Core;

/// <summary>
/// A picture while it is drawn: pixels 0xAARRGGBB, straight alpha. Coordinates are pixels, of which there
/// are two to a logical unit. Colours are passed as 0xRRGGBB; shapes have crisp edges without in-between shades.
/// </summary>
public sealed partial class Canvas(int width, int height)
{
    private const int SAMPLES = 4;
    private readonly uint[] pixels = new uint[width * height];

    public int width { get; } = width;
    public int height { get; } = height;

    /// <summary>Lets whatever leaves one edge come back in at the opposite one, for pictures that tile.</summary>
    public bool wrapsX { get; set; }
    public bool wrapsY { get; set; }

    private double viewX, viewY, viewScale = 1, viewTurn;

    /// <summary>Moves and enlarges the shapes drawn from here on; single pixels and rectangles stay as given.</summary>
    public Canvas view(double x, double y, double scale)
    {
        (viewX, viewY, viewScale, viewTurn) = (x, y, scale, 0);
        return this;
    }

    /// <summary>Moves and enlarges further, within the view that holds already.</summary>
    public Canvas inner(double x, double y, double scale) => view(viewX + x * viewScale, viewY + y * viewScale, viewScale * scale);

    /// <summary>
    /// Draws a part with its own origin, size and turn (clockwise, in degrees), within the view that holds already.
    /// The light stays where it is.
    /// </summary>
    public void part(double x, double y, double degrees, double scale, Action draw)
    {
        var before = (viewX, viewY, viewScale, viewTurn);
        double cos = Math.Cos(viewTurn * Math.PI / 180), sin = Math.Sin(viewTurn * Math.PI / 180);
        viewX += (x * cos - y * sin) * viewScale;
        viewY += (x * sin + y * cos) * viewScale;
        viewScale *= scale;
        viewTurn += degrees;
        draw();
        (viewX, viewY, viewScale, viewTurn) = before;
    }

    private double aimed;

    /// <summary>Turns all shapes drawn from here on about the middle of the canvas.</summary>
    public void aim(double degrees) => aimed = degrees;

    public Canvas tiling()
    {
        wrapsX = wrapsY = true;
        return this;
    }

    // The box outside which nothing has been drawn, so that small things on large canvases stay cheap.
    private int usedLeft = int.MaxValue, usedTop = int.MaxValue, usedRight = -1, usedBottom = -1;

    private void use(int x, int y)
    {
        usedLeft = Math.Min(usedLeft, x);
        usedTop = Math.Min(usedTop, y);
        usedRight = Math.Max(usedRight, x);
        usedBottom = Math.Max(usedBottom, y);
    }

    public uint get(int x, int y) => place(ref x, ref y) ? pixels[y * width + x] : 0;

    public bool isEmpty(int x, int y) => get(x, y) >> 24 == 0;

    /// <summary>Replaces one pixel, whatever was there.</summary>
    public void put(int x, int y, uint argb)
    {
        if (place(ref x, ref y))
        {
            use(x, y);
            pixels[y * width + x] = argb;
        }
    }

    public void dot(int x, int y, uint colour, double strength = 1)
    {
        if (!place(ref x, ref y) || strength <= 0)
        {
            return;
        }

        use(x, y);
        var pixel = pixels[y * width + x];
        double under = (pixel >> 24) / 255.0 * (1 - strength), sum = strength + under;
        uint mix(int shift) => (uint)Math.Round(((colour >> shift & 255) * strength + (pixel >> shift & 255) * under) / sum);
        pixels[y * width + x] = (uint)Math.Round(Math.Min(sum, 1) * 255) << 24 | mix(16) << 16 | mix(8) << 8 | mix(0);
    }

    public void rect(int x, int y, int w, int h, uint colour, double strength = 1)
    {
        for (var row = y; row < y + h; row++)
        {
            for (var column = x; column < x + w; column++)
            {
                dot(column, row, colour, strength);
            }
        }
    }

    public void line(int x0, int y0, int x1, int y1, uint colour, double strength = 1)
    {
        var steps = Math.Max(Math.Abs(x1 - x0), Math.Abs(y1 - y0));
        for (var i = 0; i <= steps; i++)
        {
            var t = steps == 0 ? 0 : (double)i / steps;
            dot((int)Math.Floor(x0 + (x1 - x0) * t + 0.5), (int)Math.Floor(y0 + (y1 - y0) * t + 0.5), colour, strength);
        }
    }

    /// <summary>A pattern typed as text, one character a pixel; characters without a colour stay as they were.</summary>
    public void pattern(int x, int y, string[] rows, params (char mark, uint colour)[] inks)
    {
        for (var row = 0; row < rows.Length; row++)
        {
            for (var column = 0; column < rows[row].Length; column++)
            {
                foreach ((var mark, var colour) in inks)
                {
                    if (mark == rows[row][column])
                    {
                        dot(x + column, y + row, colour);
                    }
                }
            }
        }
    }

    public void fill(Shape shape, uint colour, double strength = 1) => each(shape, (x, y) => dot(x, y, colour, strength));

    /// <summary>Clears the pixels that the shape covers.</summary>
    public void cut(Shape shape) => each(shape, (x, y) => put(x, y, 0));

    /// <summary>Colours the shape only where something has been drawn already.</summary>
    public void glaze(Shape shape, uint colour, double strength = 1) => each(shape, (x, y) =>
    {
        if (!isEmpty(x, y))
        {
            dot(x, y, colour, strength);
        }
    });

    /// <summary>
    /// Fills the shape as a rounded body lit from the top left. The rounding reaches `depth` pixels inwards;
    /// `tone` moves all shades up or down the ramp.
    /// </summary>
    public void body(Shape shape, Ramp ramp, double depth = 4, double tone = 0)
    {
        var seen = seenShape(shape);
        var reach = depth * viewScale;
        eachSeen(seen, (x, y) => dot(x, y, shade(seen, ramp, reach, tone, x, y)));
    }

    private static uint shade(Shape shape, Ramp ramp, double depth, double tone, int x, int y)
    {
        double px = x + 0.5, py = y + 0.5;
        double inward = Math.Clamp(-shape.at(px, py) / depth, 0, 1), slope = 1 - inward;
        double gx = shape.at(px + 0.7, py) - shape.at(px - 0.7, py), gy = shape.at(px, py + 0.7) - shape.at(px, py - 0.7);
        var length = Math.Sqrt(gx * gx + gy * gy);
        var lit = length < 1e-6 ? 0 : -(gx * 0.55 + gy * 0.84) / length * slope;
        var middle = (ramp.count - 1) / 2.0 + 0.5;
        return ramp[Math.Max(1, (int)Math.Floor(middle + tone + lit * 2.1))];
    }

    /// <summary>Fills the shape with a picture made for each pixel.</summary>
    public void paint(Shape shape, Func<int, int, uint> colour) => each(shape, (x, y) => dot(x, y, colour(x, y)));

    /// <summary>A soft spot whose strength falls off in a few visible steps.</summary>
    public void glow(double x, double y, double radiusX, double radiusY, uint colour, double strength = 0.6, int steps = 4)
    {
        for (var row = (int)(y - radiusY); row <= y + radiusY; row++)
        {
            for (var column = (int)(x - radiusX); column <= x + radiusX; column++)
            {
                double dx = (column + 0.5 - x) / radiusX, dy = (row + 0.5 - y) / radiusY, reach = Math.Sqrt(dx * dx + dy * dy);
                if (reach < 1)
                {
                    dot(column, row, colour, strength * Math.Ceiling((1 - reach) * steps) / steps);
                }
            }
        }
    }

    /// <summary>Draws a line of one pixel round everything opaque, inside the canvas.</summary>
    public void outline(uint colour, bool corners = false)
    {
        if (usedRight < 0)
        {
            return;
        }

        var before = (uint[])pixels.Clone();
        bool solid(int x, int y) => place(ref x, ref y) && before[y * width + x] >> 24 > 127;
        int left = wrapsX ? 0 : Math.Max(usedLeft - 1, 0), right = wrapsX ? width - 1 : Math.Min(usedRight + 1, width - 1);
        int top = wrapsY ? 0 : Math.Max(usedTop - 1, 0), bottom = wrapsY ? height - 1 : Math.Min(usedBottom + 1, height - 1);
        for (var y = top; y <= bottom; y++)
        {
            for (var x = left; x <= right; x++)
            {
                var beside = solid(x - 1, y) || solid(x + 1, y) || solid(x, y - 1) || solid(x, y + 1);
                var aslant = corners && (solid(x - 1, y - 1) || solid(x + 1, y - 1) || solid(x - 1, y + 1) || solid(x + 1, y + 1));
                if (!solid(x, y) && (beside || aslant))
                {
                    put(x, y, 0xFF000000 | colour);
                }
            }
        }
    }

    /// <summary>Thickness of the outlines of layers, for figures that are drawn larger than life.</summary>
    public int pen { get; set; } = 1;

    /// <summary>Draws something that stands in front, with an outline of its own against what is behind it.</summary>
    public void layer(Action<Canvas> draw, uint outlineColour)
    {
        var front = new Canvas(width, height).view(viewX, viewY, viewScale);
        (front.wrapsX, front.wrapsY, front.aimed, front.viewTurn, front.pen) = (wrapsX, wrapsY, aimed, viewTurn, pen);
        draw(front);
        for (var i = 0; i < pen; i++)
        {
            front.outline(outlineColour);
        }

        this.draw(front, 0, 0);
    }

    public void draw(Canvas picture, int x, int y, double strength = 1)
    {
        for (var row = picture.usedTop; row <= picture.usedBottom; row++)
        {
            for (var column = picture.usedLeft; column <= picture.usedRight; column++)
            {
                var pixel = picture.get(column, row);
                dot(x + column, y + row, pixel & 0xFFFFFF, (pixel >> 24) / 255.0 * strength);
            }
        }
    }

    /// <summary>Brings every pixel back to the palette, and its alpha to one of sixteen steps.</summary>
    public void settle()
    {
        var known = new Dictionary<uint, uint>();
        for (var i = 0; i < pixels.Length; i++)
        {
            uint alpha = (pixels[i] >> 24) + 8 >> 4, rgb = pixels[i] & 0xFFFFFF;
            if (!known.TryGetValue(rgb, out var near))
            {
                known[rgb] = near = Palette.nearest(rgb);
            }

            pixels[i] = alpha == 0 ? 0 : Math.Min(alpha * 16, 255) << 24 | near;
        }
    }

    private Shape seenShape(Shape shape)
    {
        var upright = viewTurn == 0 ? shape : shape.turn(viewTurn, 0, 0);
        var placed = viewScale == 1 && viewX == 0 && viewY == 0 ? upright : upright.scale(viewScale).move(viewX, viewY);
        return aimed == 0 ? placed : placed.turn(aimed, width / 2.0, height / 2.0);
    }

    private void each(Shape shape, Action<int, int> act) => eachSeen(seenShape(shape), act);

    private void eachSeen(Shape shape, Action<int, int> act)
    {
        int left = (int)Math.Floor(shape.left), right = (int)Math.Ceiling(shape.right);
        int top = (int)Math.Floor(shape.top), bottom = (int)Math.Ceiling(shape.bottom);
        if (!wrapsX)
        {
            left = Math.Max(left, 0);
            right = Math.Min(right, width);
        }

        if (!wrapsY)
        {
            top = Math.Max(top, 0);
            bottom = Math.Min(bottom, height);
        }

        for (var y = top; y < bottom; y++)
        {
            for (var x = left; x < right; x++)
            {
                if (covers(shape, x, y))
                {
                    act(x, y);
                }
            }
        }
    }

    private static bool covers(Shape shape, int x, int y)
    {
        var middle = shape.at(x + 0.5, y + 0.5);
        if (Math.Abs(middle) > 1)
        {
            return middle < 0;
        }

        var hits = 0;
        for (var i = 0; i < SAMPLES * SAMPLES; i++)
        {
            if (shape.at(x + (i % SAMPLES + 0.5) / SAMPLES, y + (i / SAMPLES + 0.5) / SAMPLES) < 0)
            {
                hits++;
            }
        }

        return hits * 2 >= SAMPLES * SAMPLES;
    }

    private bool place(ref int x, ref int y)
    {
        if (wrapsX)
        {
            x = (x % width + width) % width;
        }

        if (wrapsY)
        {
            y = (y % height + height) % height;
        }

        return x >= 0 && y >= 0 && x < width && y < height;
    }
}
