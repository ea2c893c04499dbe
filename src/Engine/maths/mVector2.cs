/*
 * A mutable 2D vector: add and normalize change the instance and return it for chaining, while
 * substract creates a new one.
 */
namespace Vardeen.Maths;

/// <summary>A vector whose length carries the tolerance of <see cref="CRes.sqrt(float)"/>.</summary>
public sealed class mVector2(float x = 0, float y = 0)
{
    public float x = x, y = y;

    public void set(mVector2 v) => (x, y) = (v.x, v.y);

    public mVector2 add(float x, float y)
    {
        this.x += x;
        this.y += y;
        return this;
    }

    public float length() => CRes.sqrt(x * x + y * y);

    public mVector2 normalize()
    {
        var length = this.length();
        // Length is 0 for a zero vector, but also when the squares overflow to infinity; both stay
        // unchanged.
        if (length != 0)
        {
            x /= length;
            y /= length;
        }

        return this;
    }

    public static float distance(mVector2 src, mVector2 dest) => substract(src, dest).length();

    /// <summary>
    /// Points from src to dest: (1, 1) and (4, 5) give (3, 4).
    /// </summary>
    public static mVector2 substract(mVector2 src, mVector2 dest) => new(dest.x - src.x, dest.y - src.y);
}
