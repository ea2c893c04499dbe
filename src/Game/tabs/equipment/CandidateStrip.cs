namespace Vardeen.Tabs.Equipment;

/// <summary>Things of the bag that fit a place of the body, in a row under it.</summary>
internal sealed class CandidateStrip
{
    public const int Resistances = 7;

    private const int Frame = 12, FirstResistance = 16;

    private readonly List<Item> items;
    private readonly int wsize = MainTabNew.wOneItem;
    private readonly ListNew list;

    public int selectList { get; private set; }

    /// <summary>The attributes and resistances that the player would have with the chosen one; null until they have come.</summary>
    public MainInfoItem[]? mItemInfo { get; private set; }
    public string[] meffskill { get; } = new string[Resistances];

    /// <summary>Lies under the middle of a cell, as far as the tab has room.</summary>
    public CandidateStrip(List<Item> items, int middle, int y, int columns, int left, int right)
    {
        this.items = items;
        var width = Math.Min(items.Count, columns) * wsize;
        var x = Math.Clamp(middle - width / 2, left + 2 * MainTabNew.wOne5, Math.Max(left + 2 * MainTabNew.wOne5, right - 2 * MainTabNew.wOne5 - width));
        y = Math.Min(y, GameCanvas.h - GameCanvas.hCommand / 2 - wsize - 2 * MainTabNew.wOne5);
        list = new ListNew(x, y, width, wsize, wsize, items.Count, items.Count * wsize - width);
        choose(0);
    }

    public Item chosen => items[selectList];

    /// <summary>The middle of the strip, and its upper edge.</summary>
    public (int x, int y) top => (list.x + list.maxW / 2, list.y);

    public void update() => list.moveCamera();

    public void choose(int place)
    {
        selectList = place;
        mItemInfo = null;
        Array.Fill(meffskill, "");
    }

    /// <summary>Takes what the server says of an item, if that is still the chosen one.</summary>
    public void preview(Item item, MainInfoItem[] info)
    {
        if (item != chosen)
        {
            return;
        }

        Array.Fill(meffskill, "0");
        foreach (var attribute in info.Where(static attribute => attribute.id is >= FirstResistance and < FirstResistance + Resistances))
        {
            meffskill[attribute.id - FirstResistance] = MainItem.getNopercent(attribute.value);
        }

        mItemInfo = info;
    }

    public void chooseByKey(int by)
    {
        choose(AvMain.resetSelect(selectList + by, items.Count - 1, true));
        list.scrollTo(selectList * wsize - list.maxW / 2);
    }

    /// <summary>The item that was tapped; -1 for none.</summary>
    public int updatePointer()
    {
        list.updatePos_LEFT_RIGHT();
        return GameCanvas.takeTap(list.x, list.y, list.maxW, wsize) ? Math.Min((GameCanvas.px - list.x + list.cmx) / wsize, items.Count - 1) : -1;
    }

    public void paint(mGraphics g)
    {
        var edge = MainTabNew.wOne5;
        AvMain.paintDialog(g, list.x - edge, list.y - edge, list.maxW + 2 * edge, Math.Max(32, wsize + 2 * edge), Frame);
        g.setClip(list.x, list.y, list.maxW + 1, wsize + 1);
        g.translate(list.x - list.cmx, list.y);
        for (var i = 0; i < items.Count; i++)
        {
            items[i].paintItem(g, i * wsize + wsize / 2, wsize / 2, wsize, 1, 0);
        }

        g.setColor(MainTabNew.color[2]);
        g.drawRect(selectList * wsize, 0, wsize - 1, wsize - 1, mGraphics.isTrue);
        GameCanvas.resetTrans(g);
    }
}
