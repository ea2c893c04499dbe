using Vardeen.Host;

namespace Vardeen.Tour;

/// <summary>Many small pictures on one, row by row: the part of the screen around the character, at the moment when most happens there.</summary>
public sealed class ContactSheet(Tourist tourist)
{
    private const int Columns = 4, PixelBytes = 4;

    // The middle of the screen, in its pixels.
    private const int Left = 272, Top = 130, Width = 480, Height = 320;

    private readonly List<byte[]> pictures = [];
    private readonly Display display = tourist.display;

    /// <summary>Watches for a while after something was done, and keeps the picture that differs most from the one before.</summary>
    public void add(Action act, double seconds)
    {
        var before = display.part(Left, Top, Width, Height);
        var (best, most) = (before, -1L);
        act();
        for (var end = DateTime.UtcNow.AddSeconds(seconds); DateTime.UtcNow < end; Thread.Sleep(30))
        {
            var now = display.part(Left, Top, Width, Height);
            var change = difference(before, now);
            (best, most) = change > most ? (now, change) : (best, most);
        }

        pictures.Add(best);
    }

    public void save(string what)
    {
        var rows = (pictures.Count + Columns - 1) / Columns;
        var sheet = new byte[Columns * Width * rows * Height * PixelBytes];
        for (var i = 0; i < pictures.Count; i++)
        {
            for (var y = 0; y < Height; y++)
            {
                var start = ((i / Columns * Height + y) * Columns + i % Columns) * Width * PixelBytes;
                pictures[i].AsSpan(y * Width * PixelBytes, Width * PixelBytes).CopyTo(sheet.AsSpan(start));
            }
        }

        tourist.keep(what, new Pixels(Columns * Width, rows * Height, sheet));
    }

    private static long difference(byte[] one, byte[] other)
    {
        var sum = 0L;
        for (var i = 0; i < one.Length; i += PixelBytes)
        {
            sum += Math.Abs(one[i] - other[i]) > 24 ? 1 : 0;
        }

        return sum;
    }
}
