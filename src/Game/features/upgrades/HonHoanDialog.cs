/*
 * Supplies the soul ring's level, bonuses and layout to UpgradeDialog, which asks for bonuses of
 * the present and the next level and keeps the texts. Health, damage and defence add up in growing
 * steps through getHonHoanCumulativeStat, while the two percentages grow evenly by half a percent
 * a level.
 */
using System.Globalization;

namespace Vardeen.Features.Upgrades;

/// <summary>Raises the soul ring.</summary>
public sealed class HonHoanDialog : UpgradeDialog
{
    /// <summary>By this the server tells what the next level costs.</summary>
    internal const sbyte Config = 11;
    private const int LevelsOfTier = 20, Tiers = 5;

    public HonHoanDialog() : base("HỒN HOÀN", 320, 250, Cmd_Message.RAISE_SOUL_RING) => placeButton(xDia + wDia - 65, yDia + hDia - 25);

    protected override int level => honours.honHoan;

    /// <summary>What all levels up to this one add together: each twenty add more than those before.</summary>
    public static float getHonHoanCumulativeStat(int level, float each)
    {
        // Levels 1 to 20 add each once, 21 to 40 twice, and so on up to five times. Level 25 gives
        // 20 + 5 * 2 = 30 times each, and level 100 gives 300 times. Zero or less gives 0.
        var sum = 0f;
        for (var i = 0; i < level; i++)
        {
            sum += each * Math.Min(Tiers, i / LevelsOfTier + 1);
        }

        return sum;
    }

    protected override IEnumerable<(string label, string value)> tellBonuses(int level)
    {
        // At level 25 this reads +300k: the sum is already in thousands, unlike the two below,
        // which are written out in full.
        var health = $"+{getHonHoanCumulativeStat(level, 10).ToString(CultureInfo.InvariantCulture)}k";
        return
        [
            ("•HP/MP :", $"{health} / {health}"),
            ("•Sát thương tối đa :", "+" + grouped((long)getHonHoanCumulativeStat(level, 1000))),
            ("•Sức phòng thủ :", "+" + grouped((long)getHonHoanCumulativeStat(level, 500))),
            ("•Kháng tất cả :", "+" + percent(level * 0.5)),
            ("•Hút Máu & MP :", "+" + percent(level * 0.5)),
        ];
    }

    protected override void paintLevels(mGraphics g)
    {
        paintPanel(g, xDia + 10, yDia + 30, half, 65);
        paintPanel(g, xDia + half + 20, yDia + 30, half, 65);
        paintRing(g, level, leftColumn);
        paintRing(g, nextLevel, rightColumn);
        paintPanel(g, xDia + 10, yDia + 99, wDia - 20, 80);
        paintLevelNames(g, yDia + 103, mFont.tahoma_7b_blue);
        paintBonuses(g, yDia + 115);
        paintPanel(g, xDia + 10, yDia + 183, wDia - 20, 64);
        paintHeading(g, yDia + 185, 12, 0x8B1A0E);
        paintCosts(g, xDia + 20, yDia + 198);
    }

    private void paintRing(mGraphics g, int level, int x)
    {
        // Level 0 has no ring yet, so a text stands in the panel and no image is asked for.
        if (level == 0)
        {
            mFont.tahoma_7_white.drawString(g, "Chưa có", x, yDia + 57, mFont.CENTER, mGraphics.isTrue);
            return;
        }

        // Five degrees a tick make a full turn in 72 ticks.
        g.drawRotatedImage(Honours.getHonHoanImage(level), x, yDia + 62, GameCanvas.gameTick * 5 % 360, 0.25f);
    }
}
