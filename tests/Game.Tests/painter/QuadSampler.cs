using System.Text;

namespace Vardeen.Game.Tests.Painter;

/// <summary>Draws quads as a screen does, without one: the texel under the middle of each pixel.</summary>
internal static class QuadSampler
{
    public const char Nothing = '.';

    /// <summary>The pixels of an area as rows of letters, given the letter of each texel of a page.</summary>
    public static string draw(in Quad quad, int pageSize, Func<int, int, char> texel, int left, int top, int width, int height)
    {
        var text = new StringBuilder();
        for (var y = top; y < top + height; y++)
        {
            for (var x = left; x < left + width; x++)
            {
                text.Append(sample(quad, x + 0.5f, y + 0.5f) is var (u, v)
                    ? texel((int)MathF.Floor(u * pageSize), (int)MathF.Floor(v * pageSize))
                    : Nothing);
            }

            text.Append('/');
        }

        return text.ToString().TrimEnd('/');
    }

    private static (float u, float v)? sample(in Quad quad, float x, float y)
    {
        float acrossX = quad.b.x - quad.a.x, acrossY = quad.b.y - quad.a.y, downX = quad.d.x - quad.a.x, downY = quad.d.y - quad.a.y;
        float area = acrossX * downY - acrossY * downX, dx = x - quad.a.x, dy = y - quad.a.y;
        float across = (dx * downY - dy * downX) / area, down = (dy * acrossX - dx * acrossY) / area;
        return across is >= 0 and < 1 && down is >= 0 and < 1
            ? (quad.a.u + (quad.b.u - quad.a.u) * across, quad.a.v + (quad.d.v - quad.a.v) * down)
            : null;
    }
}
