/*
 * Reads the size or the pixels of a picture held in memory. Both methods first ask
 * PictureFile.isWhole, and answer null when it refuses the file or the decoder throws.
 */
using StbImageSharp;

namespace Vardeen.Desktop;

/// <summary>Reads PNG and JPEG.</summary>
public sealed class DesktopPictures : IPictures
{
    public (int width, int height)? measure(ReadOnlySpan<byte> file)
    {
        if (!PictureFile.isWhole(file))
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
        if (!PictureFile.isWhole(file))
        {
            return null;
        }

        try
        {
            // Four channels are asked for whatever the file has, so Data holds width * height * 4
            // bytes, also for a JPEG without alpha.
            var result = ImageResult.FromMemory(file.ToArray(), ColorComponents.RedGreenBlueAlpha);
            return new Pixels(result.Width, result.Height, result.Data);
        }
        catch (Exception failure)
        {
            Machine.log.warning($"A picture of {file.Length} bytes can't be decoded: {failure.Message}");
            return null;
        }
    }
}
