using System.Runtime.CompilerServices;

namespace Vardeen.Tabs;

/// <summary>
/// Attributes as lines, each with what buffs add to it. Whoever asks for them gets them as they are now; they are written
/// anew only when either has changed. One that is too long for its place goes on below: a number must not lose its end.
/// </summary>
public sealed class AttributeLines(Func<MainInfoItem[]> source, Predicate<MainInfoItem> isShown, Func<int> widest)
{
    private readonly record struct Line(string text, mFont font, int width, string bonus, mFont bonusFont);

    private Line[] last = [];
    private MainInfoItem[]? written;
    private int writtenBuffs;

    public int count => lines.Length;

    private Line[] lines
    {
        get
        {
            var buffs = 0;
            foreach (var buff in GameScreen.player.effects.vecBuff)
            {
                buffs = HashCode.Combine(buffs, RuntimeHelpers.GetHashCode(buff.minfo));
            }

            var info = source();
            if (info != written || buffs != writtenBuffs)
            {
                (written, writtenBuffs) = (info, buffs);
                last = [.. info.Where(attribute => isShown(attribute)).SelectMany(linesOf)];
            }

            return last;
        }
    }

    public void paint(mGraphics g, int x, int y)
    {
        foreach (var line in lines)
        {
            line.font.drawString(g, line.text, x, y, mFont.LEFT, mGraphics.isTrue);
            line.bonusFont.drawString(g, line.bonus, x + line.width, y, mFont.LEFT, mGraphics.isTrue);
            y += GameCanvas.hText;
        }
    }

    private IEnumerable<Line> linesOf(MainInfoItem info)
    {
        var (name, color, kind) = Item.attribute(info.id);
        var (font, bonus) = (mFont.tahoma_7_white, bonusOf(info.id));
        var texts = font.splitFontArray($"{name}: {Item.getPercent(kind, info.value)}", widest());
        var sum = bonus == 0 ? "" : (bonus > 0 ? "  +" : "  ") + Item.getPercent(kind, bonus);
        return texts.Select((text, i) => new Line(text, MainTabNew.setTextColor(color), font.getWidth(text),
            i == texts.Length - 1 ? sum : "", bonus > 0 ? mFont.tahoma_7_green : mFont.tahoma_7_red));
    }

    private static long bonusOf(int id)
    {
        var sum = 0L;
        foreach (var buff in GameScreen.player.effects.vecBuff)
        {
            foreach (var info in buff.minfo ?? [])
            {
                sum += info.id == id ? info.value : 0;
            }
        }

        return sum;
    }
}
