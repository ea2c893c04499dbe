namespace Vardeen.Maths;

/// <summary>Shared integer maths, random numbers, sorts and the protected records.</summary>
public static partial class CRes
{
    public static readonly MyRandom r = new();

    /// <summary>Sines of 0° to 90°, times 1024.</summary>
    private static readonly int[] sinz = new int[91];

    private static readonly int[] tanz = new int[91];

    /// <summary>Fills the tables; nothing may ask for an angle before.</summary>
    public static void init()
    {
        for (var i = 0; i <= 90; i++)
        {
            sinz[i] = (int)Math.Round(1024 * Math.Sin(i * Math.PI / 180));
        }

        for (var i = 0; i < 90; i++)
        {
            tanz[i] = sinz[i] * 1024 / sinz[90 - i];
        }

        tanz[90] = int.MaxValue;
    }

    /// <summary>Sine of 0° to 360°, times 1024.</summary>
    public static int sin(int a) => a switch
    {
        < 90 => sinz[a],
        < 180 => sinz[180 - a],
        < 270 => -sinz[a - 180],
        _ => -sinz[360 - a],
    };

    /// <summary>Cosine of 0° to 360°, times 1024.</summary>
    public static int cos(int a) => a switch
    {
        < 90 => sinz[90 - a],
        < 180 => -sinz[a - 90],
        < 270 => -sinz[270 - a],
        _ => sinz[a - 270],
    };

    /// <summary>Tangent of 0° to 360°, times 1024.</summary>
    public static int tan(int a) => a switch
    {
        < 90 => tanz[a],
        < 180 => -tanz[180 - a],
        < 270 => tanz[a - 180],
        _ => -tanz[360 - a],
    };

    /// <summary>The angle, 0° to 90°, of a tangent times 1024.</summary>
    public static int atan(int t)
    {
        if (t <= 0)
        {
            return 0;
        }

        var i = Array.BinarySearch(tanz, t);
        return i < 0 ? ~i : i;
    }

    /// <summary>The direction of a vector in degrees. A hair above 0° from below reads 360.</summary>
    public static int angle(int dx, int dy)
    {
        if (dx == 0)
        {
            return dy > 0 ? 90 : 270;
        }

        var a = atan((int)Math.Min(int.MaxValue, Math.Abs(dy * 1024L / dx)));
        if (dy >= 0)
        {
            return dx > 0 ? a : 180 - a;
        }

        return dx < 0 ? 180 + a : 360 - a;
    }

    /// <summary>Brings an angle into 0° to 359°; −360 gives 360.</summary>
    public static int fixangle(int angle)
    {
        if (angle >= 360)
        {
            return angle % 360;
        }

        return angle < 0 ? angle % 360 + 360 : angle;
    }

    /// <summary>A square root that may be 1 off; movement is tuned to it.</summary>
    public static int sqrt(int a)
    {
        if (a <= 0)
        {
            return 0;
        }

        var b = (int)((a + 1L) / 2);
        while (true)
        {
            var next = (int)(a / (2L * b)) + b / 2;
            if (Math.Abs(b - next) <= 1)
            {
                return next;
            }

            b = next;
        }
    }

    /// <summary>A square root that may be 1 off; movement is tuned to it.</summary>
    public static float sqrt(float a)
    {
        if (!(a > 0) || float.IsInfinity(a))
        {
            return 0;
        }

        var b = (a + 1) * 0.5f;
        while (true)
        {
            var next = b * 0.5f + a / (b + b);
            // Above 2^24 neighbouring floats lie more than 1 apart.
            if (Math.Abs(b - next) <= Math.Max(1, b * 1e-6f))
            {
                return next;
            }

            b = next;
        }
    }

    /// <summary>The distance of ranges and targeting: across plus down.</summary>
    public static int setDis(int x1, int y1, int x2, int y2) => Math.Abs(x1 - x2) + Math.Abs(y1 - y2);

    /// <summary>Whether two boxes, edges included, overlap.</summary>
    public static bool ktvc(int x1, int xw1, int x2, int xw2, int y1, int yh1, int y2, int yh2) =>
        xw2 >= x1 && xw1 >= x2 && yh2 >= y1 && yh1 >= y2;

    /// <summary>0 up to, not including, <paramref name="a"/>.</summary>
    public static int random(int a) => r.nextInt(a);

    public static int random(int a, int b) => a + r.nextInt(b - a);

    /// <summary>1 plus or minus a random number below <paramref name="a"/>.</summary>
    public static int random_Am_0(int a)
    {
        var isMinus = r.nextInt(2) == 0;
        var c = r.nextInt(a);
        return isMinus ? 1 - c : 1 + c;
    }

    /// <summary>A random number from <paramref name="a"/> up to <paramref name="b"/>, with either sign.</summary>
    public static int random_Am(int a, int b)
    {
        var c = random(a, b);
        return r.nextInt(2) == 0 ? -c : c;
    }
}
