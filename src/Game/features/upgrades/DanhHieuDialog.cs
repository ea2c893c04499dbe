/*
 * Supplies the title's level, bonuses and layout to UpgradeDialog, which handles the request, the
 * stored texts and the order of painting. The constructor places the button only after the base
 * has run, because its position depends on the dialog's bounds.
 */
namespace Vardeen.Features.Upgrades;

/// <summary>Raises the honour title.</summary>
public sealed class DanhHieuDialog : UpgradeDialog
{
    /// <summary>By this the server tells what the next level costs.</summary>
    internal const sbyte Config = 12;
    /// <summary>
    /// Percent gained by each level: level 7 gives 3.5% on the plain bonuses and 35% on health.
    /// </summary>
    private const double Each = 0.5, HealthEach = 5;

    public DanhHieuDialog() : base("DANH HIỆU", 300, 300, Cmd_Message.RAISE_TITLE) => placeButton(xDia + wDia - 60, yDia + 238);

    protected override int level => honours.danhHieu;

    protected override IEnumerable<(string label, string value)> tellBonuses(int level) =>
    [
        ("• Xuyên giáp :", "+ " + percent(level * Each)),
        ("• Chí mạng :", "+ " + percent(level * Each)),
        ("• Né tránh :", "+ " + percent(level * Each)),
        ("• P.Sát Thương :", "+ " + percent(level * Each)),
        ("• HP tối đa :", "+ " + percent(level * HealthEach)),
        ("• Chính xác :", "+ " + percent(level * Each)),
    ];

    /// <summary>
    /// Panels and bars are filled before the texts that lie on them, or they would cover them.
    /// </summary>
    protected override void paintLevels(mGraphics g)
    {
        paintLevel(g, xDia + 10, leftColumn, level);
        paintLevel(g, xDia + half + 20, rightColumn, nextLevel);
        paintLevelNames(g, yDia + 97, mFont.tahoma_7b_white);
        paintBonuses(g, yDia + 113);
        paintPanel(g, xDia + 10, yDia + 192, wDia - 20, 76);
        paintHeading(g, yDia + 193, 16, 0x8B0000);
        paintCosts(g, xDia + 15, yDia + 215);
    }

    /// <summary>
    /// The parameter hides the property of the same name, so one method draws both the present and
    /// the next level.
    /// </summary>
    private void paintLevel(mGraphics g, int x, int middle, int level)
    {
        paintPanel(g, x, yDia + 30, half, 157);
        g.drawImage(Honours.getDanhHieuImage(level), middle, yDia + 65, mGraphics.HCENTER | mGraphics.VCENTER, mGraphics.isTrue);
        fill(x + 1, yDia + 95, half - 1, 16, 0x005073, g);
    }
}
