/*
 * Loads packaged TrueType files and turns code points into advances and coverage bitmaps of one
 * pixel size. load builds a Face, whose constructor fixes the scales and the baseline; advance and
 * rasterise only read them afterwards.
 */
using StbTrueTypeSharp;

namespace Vardeen.Desktop;

/// <summary>Opens the packaged TrueType faces.</summary>
public sealed class DesktopFaces : IFaces
{
    public IFace? load(string name, int pixelSize)
    {
        if (Machine.files.readPackaged($"fonts/{name}.ttf") is { } bytes && StbTrueType.CreateFont(bytes, 0) is { } font)
        {
            return new Face(font, pixelSize);
        }

        Machine.log.error($"The face {name} is missing or damaged");
        return null;
    }

    /// <summary>
    /// Letters are stretched a little upward or downward so that small letters and capitals end on whole pixels:
    /// their flat edges are then sharp.
    /// </summary>
    private sealed unsafe class Face : IFace
    {
        private readonly StbTrueType.stbtt_fontinfo font;
        private readonly float scaleX, scaleY;
        private readonly int baseline;

        public Face(StbTrueType.stbtt_fontinfo font, int pixelSize)
        {
            this.font = font;
            lineHeight = pixelSize;
            scaleX = StbTrueType.stbtt_ScaleForMappingEmToPixels(font, pixelSize * EmPerLine);
            int xTop;
            StbTrueType.stbtt_GetCodepointBox(font, 'x', null, null, null, &xTop);
            // Rounds the height of x to whole pixels. With xTop 1000 and scaleX 0.0072 it would be
            // 7.2 pixels; it becomes 7, and scaleY 0.007.
            scaleY = MathF.Round(xTop * scaleX) / xTop;
            baseline = (int)MathF.Round(pixelSize * BaselinePerLine);
        }

        private const float EmPerLine = 0.85f, BaselinePerLine = 0.8f;

        public int lineHeight { get; }

        public int? advance(int codePoint)
        {
            var glyph = StbTrueType.stbtt_FindGlyphIndex(font, codePoint);
            // Glyph 0 is what a face gives for characters it lacks, so null means that this one
            // has no such character.
            if (glyph == 0)
            {
                return null;
            }

            int advance, bearing;
            StbTrueType.stbtt_GetGlyphHMetrics(font, glyph, &advance, &bearing);
            return (int)MathF.Round(advance * scaleX);
        }

        public Glyph? rasterise(int codePoint)
        {
            var glyph = StbTrueType.stbtt_FindGlyphIndex(font, codePoint);
            int width, height, left, top;
            var pixels = StbTrueType.stbtt_GetGlyphBitmap(font, scaleX, scaleY, glyph, &width, &height, &left, &top);
            // A glyph without an outline, such as a space, has no bitmap, though advance still
            // gives its width.
            if (pixels == null)
            {
                return null;
            }

            // Copied first, as the bitmap is unmanaged memory that the next line frees.
            var coverage = new ReadOnlySpan<byte>(pixels, width * height).ToArray();
            StbTrueType.stbtt_FreeBitmap(pixels, null);
            // top counts from the baseline and is negative above it: at pixel size 20 the baseline
            // is 16, and a top of -14 gives row 2 of the line.
            return new Glyph(width, height, left, baseline + top, coverage);
        }
    }
}
