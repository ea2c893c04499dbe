namespace Vardeen.Host;

/// <summary>A glyph's coverage (one byte a pixel) and where it lies from the pen and the top of the line.</summary>
public sealed record Glyph(int width, int height, int left, int top, byte[] coverage);

/// <summary>A typeface at one size.</summary>
public interface IFace
{
    /// <summary>Device pixels.</summary>
    int lineHeight { get; }

    /// <summary>Pen advance in device pixels; null when the face lacks the character.</summary>
    int? advance(int codePoint);

    Glyph? rasterise(int codePoint);
}

public interface IFaces
{
    /// <summary>Opens a packaged face whose lines are about this many device pixels high; null when it is missing.</summary>
    IFace? load(string name, int pixelSize);
}
