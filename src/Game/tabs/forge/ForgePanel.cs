namespace Vardeen.Tabs.Forge;

/// <summary>What a work needs and costs, line by line. It is written anew a few times a second, and only painted in between.</summary>
internal sealed class ForgePanel
{
    private const int Indent = 4, Pitch = 12;

    // Where it lies over the cells.
    private const int NarrowWidth = 150, LeastHeight = 150, Dark = 12;

    private readonly List<(string text, mFont font, int dx, int row)> lines = [];
    private int rows;

    public string title { get; private set; } = "";

    /// <summary>An item that describes itself instead.</summary>
    public Item? item { get; set; }

    private int colour;

    private static int width => MainTabNew.longwidth > 0 ? MainTabNew.longwidth : NarrowWidth;

    private int height => Math.Max(LeastHeight, GameCanvas.hCommand + rows * Pitch + 2 * Indent);

    public void clear()
    {
        lines.Clear();
        (title, item, rows) = ("", null, 0);
    }

    public void head(string? title, int colour) => (this.title, this.colour) = (title ?? "", colour);

    public void add(string text, mFont font, int dx = 0) => lines.Add((text, font, dx, rows++));

    /// <summary>Adds what is too long for one line.</summary>
    public void wrap(string text, mFont font)
    {
        foreach (var line in font.splitFontArray(text, width - 2 * Indent))
        {
            add(line, font);
        }
    }

    /// <summary>A line with an amount at its end.</summary>
    public void amount(string text, string amount, bool isEnough)
    {
        var font = isEnough ? mFont.tahoma_7_white : mFont.tahoma_7_red;
        lines.Add((amount, font, width / 2 + 24, rows));
        add(text, font, Indent);
    }

    /// <summary>Where the panel is closed, when it lies over the cells.</summary>
    public (int x, int y) cornerOver(MainTabNew tab) => (leftOver(tab) + NarrowWidth - 12, topOver(tab) + 10);

    public void paintBeside(mGraphics g)
    {
        int x = MainTabNew.xlongwidth, y = MainTabNew.ylongwidth;
        if (title.Length > 0)
        {
            MainTabNew.paintNameItem(g, x + width / 2, y + MainTabNew.wOneItem / 2 - 5, width, title, colour);
        }

        paintLines(g, x, y + MainTabNew.wOneItem + Indent);
    }

    public void paintOver(mGraphics g, MainTabNew tab)
    {
        int x = leftOver(tab), y = topOver(tab), head = GameCanvas.hCommand;
        AvMain.paintFormList(g, x, y, NarrowWidth, height, title);
        AvMain.paintRectNice(g, x, y + head, NarrowWidth, height - head, Dark);
        paintLines(g, x, y + head + Indent);
    }

    private static int leftOver(MainTabNew tab) => tab.xBegin + (MainTabNew.wblack - NarrowWidth) / 2;

    private int topOver(MainTabNew tab) => Math.Min(tab.yBegin + 4, GameCanvas.h - 2 * GameCanvas.hCommand - height);

    private void paintLines(mGraphics g, int x, int y)
    {
        foreach (var (text, font, dx, row) in lines)
        {
            font.drawString(g, text, x + Indent + dx, y + row * Pitch, mFont.LEFT, mGraphics.isFalse);
        }
    }
}
