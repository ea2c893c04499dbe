namespace Vardeen.Host;

/// <summary>Decoded pixels, four bytes each (red, green, blue, straight alpha), rows from the top.</summary>
public sealed record Pixels(int width, int height, byte[] rgba);

public interface IPictures
{
    /// <summary>Reads the size from the header of a PNG or JPEG; null when it has none.</summary>
    (int width, int height)? measure(ReadOnlySpan<byte> file);

    /// <summary>Decodes a PNG or JPEG; null when it can't be decoded.</summary>
    Pixels? decode(ReadOnlySpan<byte> file);
}
