/*
 * Paints two separate badges: paintPower draws a framed box where the caller wants it, while
 * paintVip puts an icon and level at a fixed place.
 */
namespace Vardeen.Hud.Panels;

/// <summary>The player's combat power and VIP level, beside the panel.</summary>
internal sealed class HonourBadges
{
    private const int Width = 48, Height = 16, Back = 0x23210C, Edge = 0xFFAA00;
    private const int IconSize = 11, HighestYellow = 9;

    /// <summary>Under the power, clear of the line that tells the level.</summary>
    private const int xVip = 116, yVip = 29;

    /// <summary>
    /// Holds V0 to V12 and is indexed by the level itself, so a level that has an image must lie in
    /// 0 to 12.
    /// </summary>
    private static readonly string[] levels = [.. Enumerable.Range(0, 13).Select(static level => "V" + level)];

    private AmountText power;
    private JoinedText label;

    public void paintPower(mGraphics g, int x, int y)
    {
        // No player, or a power of 0, leaves the box out altogether.
        if (GameScreen.player is not { combatPower: > 0 and var combatPower })
        {
            return;
        }

        g.setColor(Back);
        g.fillRect(x, y, Width, Height, mGraphics.isFalse);
        g.setColor(Edge);
        g.drawRect(x, y, Width, Height, mGraphics.isFalse);
        mFont.tahoma_7b_yellow.drawString(g, label.get("LC", " ", power.of(combatPower)), x + Width / 2, y + 2, mFont.CENTER, mGraphics.isFalse);
    }

    public static void paintVip(mGraphics g)
    {
        var level = GameScreen.player.honours.getVipLevel();
        if (Honours.getVipImage(level) is not { image: { } icon } picture)
        {
            return;
        }

        // The icon is scaled to 11 by 11 whatever its size, so the text beside it can start at a
        // fixed distance.
        g.drawRegionScale(picture, 0, 0, icon.getWidth(), icon.getHeight(), xVip, yVip, IconSize, IconSize, MainObject.Middle, mGraphics.isFalse);
        // Level 9 is still yellow, 10 is red.
        AvMain.Font3dColor(g, levels[level], xVip + 7, yVip - 6, mFont.LEFT, level <= HighestYellow ? MainTabNew.COLOR_YELLOW : MainTabNew.COLOR_RED);
    }
}
