using StbImageSharp;

namespace Vardeen.PracticeServer.Pictures;

/// <summary>Pictures are drawn at twice their logical size; a client shows what it gets pixel by pixel.</summary>
internal static class DrawnPicture
{
    private const int DrawnZoom = 2;

    public static sbyte[] read(string file, int zoom)
    {
        var bytes = File.ReadAllBytes(file);
        if (zoom == DrawnZoom)
        {
            return ArrayCast.cast(bytes);
        }

        var drawn = ImageResult.FromMemory(bytes, ColorComponents.RedGreenBlueAlpha);
        var pixels = new Pixels(drawn.Width, drawn.Height, drawn.Data);
        return ArrayCast.cast(Png.encode(Image.ScaleTexture(pixels, drawn.Width * zoom / DrawnZoom, drawn.Height * zoom / DrawnZoom)));
    }
}
