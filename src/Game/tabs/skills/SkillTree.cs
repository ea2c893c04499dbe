namespace Vardeen.Tabs.Skills;

/// <summary>Where the icons of skills stand: one on top, the others in two columns under it. Places are the middle of an icon's upper edge.</summary>
internal sealed class SkillTree(int width)
{
    public const int RowHeight = 2 * Icon;

    private const int Icon = 22, Top = 11, Reach = 13;

    public (int x, int y)[] places = [];
    public int height;

    public void place(mVector<Skill> skills)
    {
        places = new (int, int)[skills.size()];
        var y = Top;
        for (var i = 0; i < places.Length; i++)
        {
            var isOnRight = skills.elementAt(i)!.typePaint == 1;
            places[i] = (i == 0 ? width / 2 : isOnRight ? 3 * (width / 4) : width / 4, y);
            y += i == 0 || isOnRight ? RowHeight : 0;
        }

        height = places.Length == 0 ? 0 : places[^1].y + RowHeight;
    }

    /// <summary>The skill whose icon is at a point; -1 for none.</summary>
    public int at(int x, int y) =>
        Array.FindIndex(places, place => Math.Abs(x - place.x) <= Reach && Math.Abs(y - place.y - Icon / 2) <= Reach);

    /// <summary>Lines from each skill to the one under it.</summary>
    public void paintLines(mGraphics g)
    {
        g.setColor(MainTabNew.color[6]);
        for (var i = 1; i < places.Length; i++)
        {
            var (x, y) = places[i];
            if (y != places[1].y)
            {
                g.fillRect(x, y - Icon, 1, Icon, mGraphics.isTrue);
                continue;
            }

            var middle = places[0].x;
            g.fillRect(Math.Min(x, middle), y - Icon / 2, Math.Abs(x - middle) + 1, 1, mGraphics.isTrue);
            g.fillRect(x, y - Icon / 2, 1, Icon / 2, mGraphics.isTrue);
            g.fillRect(middle, y - Icon, 1, Icon / 2, mGraphics.isTrue);
        }
    }
}
