namespace Vardeen.Art.Core;

/// <summary>
/// Tells the game how to cut pictures, above all those that dress a character. Rectangles and offsets are in logical units;
/// facings are 0 down, 1 up, 2 left, 3 right.
/// </summary>
public static class FrameData
{
    /// <summary>
    /// A body part. A facing has 5 drawings for legs and bodies (standing, then four steps), 2 for wings, 1 for
    /// everything else; facing right shows the left ones mirrored. Offsets run from the actor's position to the top
    /// left corner, one for each of the 6 animation frames; for facing right, those of facing left count. The drawings
    /// must reach the right and bottom edges of the atlas, by which the game recognises its scale.
    /// </summary>
    public static byte[] part(int atlasWidth, int atlasHeight, (int x, int y, int w, int h)[,] drawings, (int x, int y)[,] offsets)
    {
        require(drawings.GetLength(0) == 3 && drawings.GetLength(1) is (1 or 2 or 5), "a part has 3 facings of 1, 2 or 5 drawings");
        require(offsets.GetLength(0) == 4 && offsets.GetLength(1) == 6, "a part has 4 facings of 6 offsets");
        var bytes = new List<byte>();
        var (right, bottom) = (0, 0);
        foreach (var (x, y, w, h) in drawings)
        {
            bytes.AddRange([size(x), size(y), size(w), size(h)]);
            (right, bottom) = (Math.Max(right, x + w), Math.Max(bottom, y + h));
        }

        require(right == atlasWidth && bottom == atlasHeight, $"the drawings end at {right}, {bottom} and the atlas at {atlasWidth}, {atlasHeight}");
        foreach (var (x, y) in offsets)
        {
            bytes.AddRange([offset(x), offset(y)]);
        }

        return [.. bytes];
    }

    /// <summary>
    /// A weapon in the hand: the strips of the four facings stand side by side and are as high as the picture.
    /// Offsets are those of the strip's top left corner, one for each of 3 weapon frames.
    /// </summary>
    public static byte[] weapon((int x, int width)[] strips, (int x, int y)[,] offsets)
    {
        require(strips.Length == 4 && offsets.GetLength(0) == 4 && offsets.GetLength(1) == 3, "a weapon has 4 facings of 3 offsets");
        var bytes = new List<byte>();
        for (var facing = 0; facing < 4; facing++)
        {
            for (var frame = 0; frame < 3; frame++)
            {
                bytes.AddRange([offset(offsets[facing, frame].x), offset(offsets[facing, frame].y)]);
            }

            var (x, width) = strips[facing];
            require(x is >= 0 and < 128 && width is > 0 and < 128, "a weapon's strips start and end within 127 units");
            bytes.AddRange([(byte)x, (byte)width]);
        }

        return [.. bytes];
    }

    /// <summary>
    /// The streak of a swung weapon: for each of 4 facings and 8 frames, of which the last 4 are seen, a piece of the
    /// picture and its offset from the actor's position.
    /// </summary>
    public static byte[] swing((int x, int y, int dx, int dy, int w, int h)[,] pieces)
    {
        require(pieces.GetLength(0) == 4 && pieces.GetLength(1) == 8, "a swing has 4 facings of 8 frames");
        var bytes = new List<byte>();
        foreach (var (x, y, dx, dy, w, h) in pieces)
        {
            bytes.AddRange([size(x), size(y), offset(dx), offset(dy), size(w), size(h)]);
        }

        return [.. bytes];
    }

    /// <summary>
    /// A thing on the map that repeats its pictures, which lie in columns and are shown for some steps each. It stands
    /// on the middle of their lower edge, raised by `foot`.
    /// </summary>
    public static byte[] loop(int width, int height, int columns, int rows, int steps, int foot)
    {
        var bytes = new List<byte>();
        void number(int value) => bytes.AddRange([(byte)(value >> 8), (byte)value]);
        var count = columns * rows;
        bytes.Add(size(count));
        for (var i = 0; i < count; i++)
        {
            bytes.AddRange([size(i), size(i / rows * width), size(i % rows * height), size(width), size(height)]);
        }

        number(count);
        for (var i = 0; i < count; i++)
        {
            bytes.Add(1);
            number(-width / 2);
            number(foot - height);
            bytes.Add(size(i));
        }

        number(count * steps);
        for (var i = 0; i < count * steps; i++)
        {
            number(i / steps);
        }

        number(0);
        return [.. bytes];
    }

    private static byte size(int value)
    {
        require(value is >= 0 and <= byte.MaxValue, value + " lies outside 0 to 255");
        return (byte)value;
    }

    private static byte offset(int value)
    {
        require(value is >= sbyte.MinValue and <= sbyte.MaxValue, value + " lies outside -128 to 127");
        return (byte)value;
    }

    private static void require(bool holds, string fault)
    {
        if (!holds)
        {
            throw new ArgumentException(fault);
        }
    }
}
