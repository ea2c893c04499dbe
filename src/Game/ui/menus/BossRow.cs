/*
 * Turns a boss caption into a painted row: portrait, name, state badge and a button face. The
 * painter asks a weak table for the parsed caption, and a miss builds a record through the two
 * public parsers, which other code can also call on a raw caption. Nothing here handles taps; the
 * row is only drawn. Text that doesn't fit the expected form still paints, with a fallback name,
 * kind or letter.
 */
using System.Globalization;
using System.Runtime.CompilerServices;

namespace Vardeen.Ui.Menus;

/// <summary>
/// A row of the list of bosses. The server tells everything about it in the caption: a word, a colon, the name, the state
/// in brackets, a colon, the kind of the monster.
/// </summary>
public static class BossRow
{
    private const int Portrait = 44, FirstBroadKind = 93;

    /// <summary>Captions already read, so that painting doesn't take them apart at each repaint.</summary>
    private static readonly ConditionalWeakTable<string, Boss> read = [];

    public static void paint(mGraphics g, string? caption, int x, int y, int w, int h, bool isSelected)
    {
        // The table compares keys by reference, not by text: a caller that builds a new string at
        // each repaint gets a new parse each time. An entry lives only as long as its caption
        // does. Null shares the entry of the empty string.
        var (name, initial, kind, isAlive) = read.GetValue(caption ?? "", static caption => new Boss(caption));
        if (isSelected)
        {
            fill(g, x + 5, y + 1, w - 10, h - 4, AvMain.color[3]);
        }
        else
        {
            fill(g, x + 5, y + 1, w - 10, h - 4, 0x5B4D3B);
            fill(g, x + 47, y + h - 5, w - 64, 1, 0x756650);
        }

        paintPortrait(g, kind, initial, isAlive, x + 33, y + h / 2);
        // The portrait's frame is 48 wide around x + 33 and so ends at x + 57, which leaves 6
        // pixels before the name.
        mFont.tahoma_7b_white.drawString(g, name, x + 63, y + 19, mFont.LEFT, mGraphics.isTrue);
        fill(g, x + w - 129, y + 17, 58, 18, isAlive ? 0x087D2C : 0x7B1D1D);
        mFont.tahoma_7b_white.drawString(g, isAlive ? "Sống" : "Chết", x + w - 100, y + 20, mFont.CENTER, mGraphics.isTrue);
        fill(g, x + w - 65, y + 16, 52, 22, 0x6D5D49);
        outline(g, x + w - 64, y + 17, 50, 20, 0xFFB33A);
        mFont.tahoma_7b_white.drawString(g, "Đi Đến", x + w - 39, y + 20, mFont.CENTER, mGraphics.isTrue);
    }

    /// <summary>
    /// "Boss: Rong [Dang song]: 95" gives "Rong": the text after the first colon, cut at the
    /// bracket. Without a colon, or with one only at the very end, the whole caption is used.
    /// Without a bracket, a trailing ": 95" stays in the name.
    /// </summary>
    public static string getBossName(string caption)
    {
        var colon = caption.IndexOf(':');
        var name = colon >= 0 && colon < caption.Length - 1 ? caption[(colon + 1)..] : caption;
        return name.Trim().Split('[')[0].Trim();
    }

    /// <summary>The kind of the monster, or -1.</summary>
    public static int getBossId(string caption)
    {
        // Equal positions mean no colon or a single one, so there is no kind to read. The parse
        // accepts spaces around the number and a sign, so a negative number comes back as it is.
        int first = caption.IndexOf(':'), last = caption.LastIndexOf(':');
        return first != last && int.TryParse(caption.AsSpan(last + 1), NumberStyles.Integer, CultureInfo.InvariantCulture, out var id) ? id : -1;
    }

    private static void paintPortrait(mGraphics g, int kind, string initial, bool isAlive, int x, int y)
    {
        // The range check comes before the cast, which could otherwise wrap a large kind into
        // another monster's number. Without a picture that has a width, the initial is drawn
        // instead.
        if (kind is >= 0 and <= short.MaxValue && ObjectData.getImagePartMonster((short)kind).img is { image: { w: > 0 } image } picture)
        {
            var (width, height) = firstFrame(kind, image.w, image.h);
            outline(g, x - 24, y - 24, 48, 48, isAlive ? 0xFFC13B : 0x8F8F8F);
            var longest = Math.Max(1, Math.Max(width, height));
            // The longer side becomes 44 and the other keeps its proportion: a 60 by 80 frame is
            // drawn 33 by 44. Multiplying before dividing keeps the integer division from losing
            // the ratio.
            g.drawRegionScalePixels(picture, 0, 0, width, height, x, y, Portrait * width / longest, Portrait * height / longest, mGraphics.HCENTER | mGraphics.VCENTER, mGraphics.isTrue);
            return;
        }

        fill(g, x - 23, y - 23, 46, 46, isAlive ? 0x8B1A1A : 0x3B3B3B);
        outline(g, x - 24, y - 24, 48, 48, isAlive ? 0xFFC13B : 0x8F8F8F);
        mFont.tahoma_7b_white.drawString(g, initial, x, y - 6, mFont.CENTER, mGraphics.isTrue);
    }

    /// <summary>Most pictures have five frames, one under the other; those of the great beasts three rows of two, or of three.</summary>
    private static (int width, int height) firstFrame(int kind, int width, int height)
    {
        if (kind >= FirstBroadKind)
        {
            // Frames are a third of the height. At 300 by 300 the test is 200 < 150, so there are
            // two columns of 150; at 600 by 300 it is 200 < 300, so three of 200.
            return (2 * (height / 3) < width / 2 ? width / 3 : width / 2, height / 3);
        }

        // Only a picture taller than wide is taken as a strip: 40 by 200 gives 40 by 40. Others
        // count as a single frame.
        return height > width ? (width, height / 5) : (width, height);
    }

    private static void fill(mGraphics g, int x, int y, int w, int h, int color)
    {
        g.setColor(color);
        g.fillRect(x, y, w, h, mGraphics.isTrue);
    }

    private static void outline(mGraphics g, int x, int y, int w, int h, int color)
    {
        g.setColor(color);
        g.drawRect(x, y, w, h, mGraphics.isTrue);
    }

    private sealed record Boss(string name, string initial, int kind, bool isAlive)
    {
        /// <summary>
        /// The state is searched in the whole caption, case-sensitively, with or without Vietnamese
        /// accents; anything else counts as dead. The "?" stays as the initial when the name is
        /// empty, since slicing its first character would throw.
        /// </summary>
        public Boss(string caption) : this(getBossName(caption), "?", getBossId(caption), caption.Contains("Đang sống") || caption.Contains("Dang song"))
        {
            if (name != "")
            {
                initial = name[..1].ToUpperInvariant();
            }
        }
    }
}
