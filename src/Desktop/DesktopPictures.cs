using StbImageSharp;

namespace Vardeen.Desktop;

/// <summary>Reads PNG and JPEG.</summary>
public sealed class DesktopPictures : IPictures
{
    private static readonly byte[] pngSignature = [0x89, 0x50, 0x4E, 0x47, 0x0D, 0x0A, 0x1A, 0x0A];
    private static readonly byte[] jpegSignature = [0xFF, 0xD8, 0xFF];

    public (int width, int height)? measure(ReadOnlySpan<byte> file)
    {
        if (!isKnown(file))
        {
            return null;
        }

        try
        {
            return ImageInfo.FromStream(new MemoryStream(file.ToArray())) is { } info ? (info.Width, info.Height) : null;
        }
        catch (Exception)
        {
            return null;
        }
    }

    public Pixels? decode(ReadOnlySpan<byte> file)
    {
        if (!isKnown(file))
        {
            return null;
        }

        try
        {
            var result = ImageResult.FromMemory(file.ToArray(), ColorComponents.RedGreenBlueAlpha);
            return new Pixels(result.Width, result.Height, result.Data);
        }
        catch (Exception failure)
        {
            Machine.log.warning($"A picture of {file.Length} bytes can't be decoded: {failure.Message}");
            return null;
        }
    }

    // The decoder knows more formats than anyone should send us.
    private static bool isKnown(ReadOnlySpan<byte> file) => file.StartsWith(pngSignature) || file.StartsWith(jpegSignature);
}
