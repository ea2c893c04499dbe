/*
 * Draws the player's own status block each time paint is called: bars first, then the figures over
 * them, so that the text stays on top. The numbers are read from GameScreen.player at that moment.
 * Only the experience text is remembered here between calls as a tuple, and experienceOf rebuilds
 * it when level or progress has changed. The rule in fillOf also sizes the bar in TargetPanel.
 */
namespace Vardeen.Hud.Panels;

/// <summary>The player's health, mana, level and experience.</summary>
internal sealed class PlayerPanel
{
    private const int FrameWidth = 16, FrameHeight = 42, MiddlePieces = 4;
    private const int BarLength = 60, ExperienceLength = 77, ExperienceColour = 0x359F2E;

    private RatioText health, mana;
    /// <summary>
    /// Starts at level -1, so that the first real level builds the text.
    /// </summary>
    private (short level, short progress, string text) experience = (-1, 0, "");

    public void paint(mGraphics g, int x, int y, bool isBorder, mFont fontLv)
    {
        var player = GameScreen.player;
        if (isBorder)
        {
            // The frame goes down first, then x and y move inside it, so the contents keep the
            // same offsets with or without a border.
            paintFrame(g, x, y);
            (x, y) = (x + 8, y + 4);
        }

        g.drawImage(AvMain.imghpmp, x + 2, y + 3, 0, mGraphics.isFalse);
        paintBar(g, x + 19, y + 3, player.hp, player.maxHp, row: 0);
        paintBar(g, x + 19, y + 15, player.mp, player.maxMp, row: 1);
        fontLv.drawString(g, experienceOf(player), x + 3, y + 24, mFont.LEFT, mGraphics.isFalse);
        if (player.phantramLv > 0)
        {
            g.setColor(ExperienceColour);
            // phantramLv counts tenths of a percent: 357 gives 35 whole percents and 35 * 77 / 100
            // = 26 pixels. Below 10 the strip has no length.
            g.fillRect(x + 3, y + 35, player.phantramLv / 10 * ExperienceLength / 100, 2, mGraphics.isFalse);
        }

        BarFonts.health(player).drawString(g, health.get(player.hp, player.maxHp), x + 50, y + 2, mFont.CENTER, mGraphics.isFalse);
        BarFonts.mana(player).drawString(g, mana.get(player.mp, player.maxMp), x + 50, y + 14, mFont.CENTER, mGraphics.isFalse);
    }

    /// <summary>The length of a bar's fill: whoever has anything left sees some of it.</summary>
    public static int fillOf(long value, long most, int length) =>
        value <= 0 || most <= 0 ? 0 : Math.Max(1, (int)(Math.Min(1, (double)value / most) * length));

    private static void paintFrame(mGraphics g, int x, int y)
    {
        piece(0, x + 1, 0);
        // Anchored by its right edge, this piece begins at x + 80, while the last middle piece
        // ends at x + 81, so no gap shows.
        piece(2, x + 96, mGraphics.RIGHT);
        for (var i = 0; i < MiddlePieces; i++)
        {
            piece(1, x + 17 + i * FrameWidth, 0);
        }

        void piece(int row, int left, int anchor) =>
            g.drawRegion(AvMain.imgInfo, 0, row * FrameHeight, FrameWidth, FrameHeight, mGraphics.TRANS_NONE, left, y + 2, anchor, mGraphics.isFalse);
    }

    private static void paintBar(mGraphics g, int x, int y, long value, long most, int row)
    {
        g.drawRegion(AvMain.imgcolorhpmp_back, 0, 9 * row, 62, 9, mGraphics.TRANS_NONE, x, y, 0, mGraphics.isFalse);
        // The fill lies one pixel inside its back and is cut off at the right: 455 of 1000 gives
        // 27 of 60 pixels.
        g.drawRegion(AvMain.imgcolorhpmp, 0, 7 * row, fillOf(value, most, BarLength), 7, mGraphics.TRANS_NONE, x + 1, y + 1, 0, mGraphics.isFalse);
    }

    private string experienceOf(Player player)
    {
        if (experience.level != player.Lv || experience.progress != player.phantramLv)
        {
            experience = (player.Lv, player.phantramLv, $"Lv.{player.Lv} + {player.phantramLv / 10},{player.phantramLv % 10}%");
        }

        return experience.text;
    }
}
