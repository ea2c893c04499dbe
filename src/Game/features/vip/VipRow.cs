/*
 * Draws one line of the ranking in a frame of its own: place, badge, name above class, and the VIP
 * level at the right. Texts and edge colour are worked out once, when the row is made, and paint
 * reuses them at whatever point and width it is given. The badge comes from a static method that
 * needs no row.
 */
namespace Vardeen.Features.Vip;

/// <summary>Somebody's place in the VIP ranking.</summary>
internal sealed class VipRow(VipRankEntryData entry) : PanelRow(Height, 0)
{
    public const int Height = 34;

    private const int Badge = 28, Podium = 3;

    private readonly string place = "#" + entry.rank, level = "VIP " + entry.vipLevel;
    private readonly string clazz = ClassChangeDialog.className(entry.clazz) ?? "Nhân vật";

    private readonly int edge = entry.rank switch
    {
        1 => 0xFFD34E,
        2 => 0xCDE4FF,
        3 => 0xE49A5A,
        _ => 0x805B2A,
    };

    public override void paint(mGraphics g, int x, int y, int width)
    {
        FeatureDialog.frame(g, x + 9, y + 2, width - 20, Height - 4, entry.rank <= Podium ? 0x33240D : 0x18130E, edge);
        var font = entry.rank == 1 ? mFont.tahoma_7b_yellow : mFont.tahoma_7b_white;
        font.drawString(g, place, x + 18, y + 12, mFont.LEFT, mGraphics.isTrue);
        paintBadge(g, entry.vipLevel, x + 57, y + 17, Badge);
        // The name starts at 77 and the level ends 21 before the right side; 108 is both plus a
        // gap of 10. With width 380 and a level 40 wide, the name gets 232 and ends by 309, and
        // the level begins at 319.
        mFont.tahoma_7b_white.drawString(g, mFont.tahoma_7b_white.fit(entry.playerName, width - 108 - mFont.tahoma_7b_yellow.getWidth(level)), x + 77, y + 5, mFont.LEFT, mGraphics.isTrue);
        mFont.tahoma_7_white.drawString(g, clazz, x + 77, y + 18, mFont.LEFT, mGraphics.isTrue);
        mFont.tahoma_7b_yellow.drawString(g, level, x + width - 21, y + 12, mFont.RIGHT, mGraphics.isTrue);
    }

    /// <summary>The badge of a VIP level, placed by its middle.</summary>
    public static void paintBadge(mGraphics g, int level, int x, int y, int size)
    {
        // A level without a badge, or a badge without a picture, draws nothing.
        if (Honours.getVipImage(level) is { image: { } image } badge)
        {
            g.drawRegionScale(badge, 0, 0, image.getWidth(), image.getHeight(), x - size / 2, y - size / 2, size, size, 0, mGraphics.isTrue);
        }
    }
}
