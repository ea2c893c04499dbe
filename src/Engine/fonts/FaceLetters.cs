using System.Runtime.Intrinsics;

namespace Vardeen.Fonts;

/// <summary>A letter's picture, where it lies from the pen and the top of the line, and how far the pen moves on.</summary>
internal sealed class Letter(int advance)
{
    public readonly int advance = advance;
    public Texture? texture;

    /// <summary>First and third corner as x, y, u, v, from the pen and the top of the line.</summary>
    public Vector128<float> first, third;
}

/// <summary>The letters of one face at one size, drawn once and kept on the shared pages.</summary>
internal sealed class FaceLetters
{
    private const int DefaultWidth = 6, DefaultHeight = 12, LineGap = 2, MostShortened = 256;

    /// <summary>Texts that were too wide for their place, with what is shown of them: most are painted again at once.</summary>
    private readonly Dictionary<(string text, int width), string> shortened = [];

    private readonly IFace? face;
    private readonly Letter?[] letters = new Letter?[char.MaxValue + 1];

    public FaceLetters(IFace? face)
    {
        this.face = face;
        lineHeight = face is { lineHeight: > 0 } ? face.lineHeight + LineGap : DefaultHeight * mGraphics.zoomLevel;
    }

    /// <summary>Device pixels from one line to the next.</summary>
    public int lineHeight { get; }

    public Letter letter(char c) => letters[c] ?? make(c);

    /// <summary>Width of one line in device pixels.</summary>
    public int measure(ReadOnlySpan<char> row)
    {
        var width = 0;
        foreach (var c in row)
        {
            width += letter(c).advance;
        }

        return width;
    }

    /// <summary>The beginning of a text that fits into a width in device pixels.</summary>
    public string fit(string text, int width)
    {
        if (measure(text) <= width)
        {
            return text;
        }

        if (!shortened.TryGetValue((text, width), out var shown))
        {
            const string more = "...";
            var (letters, taken) = (0, measure(more));
            while (letters < text.Length && taken + letter(text[letters]).advance <= width)
            {
                taken += letter(text[letters++]).advance;
            }

            if (shortened.Count >= MostShortened)
            {
                shortened.Clear();
            }

            shown = shortened[(text, width)] = text[..letters] + more;
        }

        return shown;
    }

    private Letter make(char c)
    {
        var shown = c;
        if (face?.advance(shown) == null)
        {
            shown = face?.advance('?') != null ? '?' : ' ';
        }

        var made = new Letter(Math.Max(0, face?.advance(shown) ?? DefaultWidth * mGraphics.zoomLevel));
        if (face?.rasterise(shown) is { width: > 0, height: > 0 } glyph)
        {
            var texture = Texture.create(new Pixels(glyph.width, glyph.height, ink(glyph.coverage)));
            made.texture = texture;
            made.first = texture.corner(glyph.left, glyph.top, 0, 0);
            made.third = texture.beyond(made.first, glyph.width, glyph.height);
        }

        letters[c] = made;
        return made;
    }

    private static byte[] ink(byte[] coverage)
    {
        var rgba = new byte[coverage.Length * 4];
        Array.Fill(rgba, byte.MaxValue);
        for (var i = 0; i < coverage.Length; i++)
        {
            rgba[i * 4 + 3] = coverage[i];
        }

        return rgba;
    }
}
