namespace Vardeen.Fonts;

/// <summary>Measures, wraps and draws text in one face and colour.</summary>
public sealed class FontSys
{
    /// <summary>Both characters end a line; the server sends the second.</summary>
    internal const char LineFeed = '\n', LineMark = '\b';

    private const int FirstMini = 9, LastMini = 29;

    /// <summary>Height that a face's lines are asked to have.</summary>
    private const int LineUnits = 12;

    private static FaceLetters? big, mini;

    private readonly bool isMini;
    private readonly int color;

    public FontSys(int id, int color)
    {
        isMini = id is >= FirstMini and <= LastMini;
        this.color = color;
    }

    private FaceLetters face => isMini ? mini ??= new FaceLetters(null) : big ??= new FaceLetters(null);

    /// <summary>Opens the packaged faces for the zoom level in force.</summary>
    public static void loadFaces()
    {
        big = new FaceLetters(Machine.faces.load("big", LineUnits * mGraphics.zoomLevel));
        mini = new FaceLetters(Machine.faces.load("mini", LineUnits * mGraphics.zoomLevel));
    }

    public static void initStatics() => big = mini = null;

    /// <summary>Line height in logical units.</summary>
    public int getHeight() => face.lineHeight / mGraphics.zoomLevel;

    /// <summary>Width of the widest line in logical units.</summary>
    public int getWidth(string? st)
    {
        int widest = 0, width = 0;
        foreach (var c in st ?? "")
        {
            width = endsLine(c) ? 0 : width + face.letter(c).advance;
            widest = Math.Max(widest, width);
        }

        return widest / mGraphics.zoomLevel;
    }

    /// <summary>The beginning of a line that is too wide for its place.</summary>
    public string fit(string text, int width) => face.fit(text, width * mGraphics.zoomLevel);

    /// <summary>How many letters fit into a width, from a place in one line onwards; or backwards, when the letters before it are meant.</summary>
    public int lettersThatFit(string st, int from, int width, bool isBackwards = false)
    {
        var (count, all, taken) = (0, isBackwards ? from : st.Length - from, 0);
        while (count < all)
        {
            taken += face.letter(st[isBackwards ? from - 1 - count : from + count]).advance;
            if (taken / mGraphics.zoomLevel > width)
            {
                break;
            }

            count++;
        }

        return count;
    }

    public void drawString(mGraphics g, string? st, int x, int y, int align, bool useClip)
    {
        if (!string.IsNullOrEmpty(st))
        {
            g.drawString(st, x - 1, y, face, color, align, useClip);
        }
    }

    public string[] splitFontArray(string? src, int lineWidth) => [.. wrap(src ?? "", lineWidth)];

    /// <summary>Breaks at the last space that fits, or inside a word that is longer than a line.</summary>
    private List<string> wrap(string src, int lineWidth)
    {
        List<string> lines = [];
        int start = 0, space = -1, width = 0;
        for (var i = 0; i < src.Length; i++)
        {
            if (endsLine(src[i]))
            {
                lines.Add(src[start..i]);
                begin(i + 1);
                continue;
            }

            if (src[i] == ' ')
            {
                space = i;
            }

            width += face.letter(src[i]).advance;
            if (width / mGraphics.zoomLevel <= lineWidth)
            {
                continue;
            }

            var end = space >= 0 ? space : Math.Max(i, start + 1);
            lines.Add(src[start..end]);
            begin(space >= 0 ? space + 1 : end);
            i = start - 1;
        }

        if (!src.AsSpan(start).Trim(' ').IsEmpty)
        {
            lines.Add(src[start..]);
        }

        return lines;

        void begin(int at)
        {
            start = at;
            space = -1;
            width = 0;
        }
    }

    private static bool endsLine(char c) => c is LineFeed or LineMark;
}
