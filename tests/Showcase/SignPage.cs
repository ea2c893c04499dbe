namespace Vardeen.Showcase;

/// <summary>Signs side by side, each with the name that the game gives it.</summary>
public sealed class SignPage(IReadOnlyList<SignPage.Sign> shown) : MainScreen
{
    private const int Columns = 8, Width = 64, Height = 49, NameHeight = 12, LandHeight = 36, ChartMargin = 2;
    private const int Centred = mGraphics.HCENTER | mGraphics.VCENTER;

    private static readonly mImage? chart = mImage.createImage("/wm.png");

    /// <summary>A name, and what is painted round a point.</summary>
    public sealed record Sign(string name, Action<mGraphics, int, int> paint)
    {
        public mFont face { get; init; } = mFont.tahoma_7_white;
    }

    /// <summary>Every sign that the game finds by a number for which it has a name too.</summary>
    public static List<Sign> signs()
    {
        string[] resistances = [T.satthuongvatly, T.satthuongbang, T.satthuonglua, T.satthuongdien, T.satthuongdoc];
        string[] events = [T.tinnhan, T.friend, T.party, T.buySell, T.thachdau, T.clan, "Coin"];
        string[] tabs = [T.tabhanhtrang, T.tabtrangbi, T.tabthongtin, T.tabkynang, T.tabnhiemvu, T.chat, T.coin, T.tabhethong];
        string[] equipment = ["xanh dương", "vàng", "tím", "cam", "xanh lá", "đỏ"];
        return
        [
            // The first one takes a flag off.
            .. T.mColorPk.Skip(1).Select(static (name, i) => new Sign(name, (g, x, y) => AvMain.fraPk?.drawFrame(3 * i + 3, x, y, 0, Centred, g))),
            .. events.Select(static (name, i) => new Sign(name, (g, x, y) => PaintInfoGameScreen.fraEvent?.drawFrame(2 * i, x, y, 0, Centred, g))),
            .. resistances.Select(static (name, i) => cut(name.Replace("Sát thương ", ""), 5, 10, i)),
            .. tabs.Select(static (name, i) => cut(name, 3, 16, i)),
            .. equipment.Select(static (name, i) => new Sign(name, (g, x, y) => paintColour(g, x, y, i)) { face = MainTabNew.setTextColorName(i + 1) }),
        ];
    }

    /// <summary>Half of the lands on the picture of the world.</summary>
    public static List<Sign> lands(int page)
    {
        const int cells = 6 * Columns;
        return
        [
            .. T.mapName.Select(static (name, map) => (name, at: MapScr.pointOf(map))).Where(static land => land.at is { x: > 1 })
                .Skip(page * cells).Take(cells).Select(static land => new Sign(land.name, (g, x, y) => paintLand(g, land.at!.Value, x, y))),
        ];
    }

    public override void paint(mGraphics g)
    {
        GameCanvas.resetTrans(g);
        fill(0, 0, GameCanvas.w, GameCanvas.h, 0x4A2C2A, g);
        for (var i = 0; i < shown.Count; i++)
        {
            var (x, y) = (i % Columns * Width + Width / 2, i / Columns * Height);
            shown[i].paint(g, x, y + (Height - NameHeight) / 2);
            shown[i].face.drawString(g, shown[i].face.fit(shown[i].name, Width - 2), x, y + Height - NameHeight, mFont.CENTER, mGraphics.isTrue);
        }
    }

    private static Sign cut(string name, int sheet, int size, int frame) =>
        new(name, (g, x, y) => g.drawRegion(MainTabNew.imgTab[sheet], 0, frame * size, size, size, 0, x, y, Centred, mGraphics.isTrue));

    /// <summary>The cell of a piece of equipment in the bag, and its sparkle on the ground.</summary>
    private static void paintColour(mGraphics g, int x, int y, int colour)
    {
        g.drawRegion(AvMain.imgColorItem, 0, 32 * colour, 21, 21, mGraphics.TRANS_MIRROR, x - 12, y, Centred, mGraphics.isTrue);
        Item.fraeffitemdrop?.drawFrame(3 * colour + 2, x + 12, y, 0, Centred, g);
    }

    private static void paintLand(mGraphics g, (int x, int y) at, int x, int y)
    {
        var (left, top) = (Math.Max(0, at.x - Width / 2 + ChartMargin), Math.Max(0, at.y - LandHeight / 2));
        g.drawRegion(chart, left, top, Width - 2 * ChartMargin, LandHeight, 0, x, y, Centred, mGraphics.isTrue);
    }
}
