namespace Vardeen.Features.Upgrades;

/// <summary>Signs that the typefaces don't have.</summary>
internal static class SmallSigns
{
    private const int Gold = 0xFFD55A, Shade = 0xB87A1E;

    /// <summary>A star with four points, around its middle.</summary>
    public static void paintStar(mGraphics g, int x, int y)
    {
        g.setColor(Gold);
        for (var i = 0; i <= 3; i++)
        {
            var reach = i == 0 ? 4 : i == 1 ? 2 : 1;
            g.fillRect(x - reach, y - i, 2 * reach + 1, 1, mGraphics.isTrue);
            g.fillRect(x - reach, y + i, 2 * reach + 1, 1, mGraphics.isTrue);
        }

        g.fillRect(x, y - 4, 1, 9, mGraphics.isTrue);
    }

    public static void paintCoin(mGraphics g, int x, int y)
    {
        g.setColor(Shade);
        g.fillRect(x - 3, y - 4, 7, 9, mGraphics.isTrue);
        g.fillRect(x - 4, y - 3, 9, 7, mGraphics.isTrue);
        g.setColor(Gold);
        g.fillRect(x - 2, y - 3, 5, 7, mGraphics.isTrue);
        g.fillRect(x - 3, y - 2, 7, 5, mGraphics.isTrue);
        g.setColor(Shade);
        g.fillRect(x - 1, y - 1, 3, 3, mGraphics.isTrue);
    }
}
