/*
 * Draws a star from filled rows and a coin cut from a sheet of images, both centred on the point
 * given, so that dialogs can set them beside text.
 */
namespace Vardeen.Features.Upgrades;

/// <summary>Signs that the typefaces don't have.</summary>
internal static class SmallSigns
{
    private const int Gold = 0xFFD55A;

    /// <summary>A star with four points, around its middle.</summary>
    public static void paintStar(mGraphics g, int x, int y)
    {
        g.setColor(Gold);
        for (var i = 0; i <= 3; i++)
        {
            // Rows are 9 wide in the middle, 5 next to it and 3 beyond, mirrored above and below.
            var reach = i == 0 ? 4 : i == 1 ? 2 : 1;
            g.fillRect(x - reach, y - i, 2 * reach + 1, 1, mGraphics.isTrue);
            g.fillRect(x - reach, y + i, 2 * reach + 1, 1, mGraphics.isTrue);
        }

        // A column 9 high lengthens the upper and lower points to match the side ones.
        g.fillRect(x, y - 4, 1, 9, mGraphics.isTrue);
    }

    public static void paintCoin(mGraphics g, int x, int y) =>
        g.drawRegion(MainTabNew.imgTab[4], 0, 0, 14, 14, 0, x, y, mGraphics.HCENTER | mGraphics.VCENTER, mGraphics.isTrue);
}
