namespace Vardeen.Fx;

/// <summary>The glow of an upgraded thing: a coloured frame around its icon, with dots that run along it.</summary>
public class Effect_UpLv_Item
{
    private const int Dots = 5;

    /// <summary>From this level on two trains of dots run, and from the next one three.</summary>
    private const int TwoTrains = 6, ThreeTrains = 11;

    /// <summary>Steps between the dots of a train.</summary>
    public int wnew = 1;

    /// <summary>By level, again and again: the colours of the dots from the first on, an unused one, and that of the frame.</summary>
    public readonly int[][] colorBorder =
    [
        [0xFFFFFF, 0xFFFFFF, 0xEFEFEF, 0xEFEFEF, 0xC1C1C1, 0xC1C1C1, 0xA0A0A0],
        [0x28E2FF, 0x28E2FF, 0x28C7F7, 0x28C7F7, 0x28A2E0, 0x28A2E0, 0x269399],
        [0xFFFB00, 0xFFFB00, 0xECE600, 0xECE600, 0xC3BB03, 0xC3BB03, 0xAAA203],
        [0xF987FF, 0xF987FF, 0xE984FF, 0xE984FF, 0xC67DFF, 0xC67DFF, 0xA571CE],
        [0xFFB142, 0xFFB142, 0xFF9937, 0xFF9937, 0xFF781D, 0xFF781D, 0xCF7D2E],
    ];

    public readonly int[] size = [1, 1, 1, 1, 1];

    /// <summary>Paints the glow around a square of side w about a point.</summary>
    public void paintUpgradeEffect(int x, int y, int upgrade, int w, mGraphics g, int lech)
    {
        if (upgrade <= 0 || w <= 0)
        {
            return;
        }

        var colors = colorBorder[(upgrade - 1) % colorBorder.Length];
        int left = x - w / 2 - lech, top = y - w / 2 - lech;
        g.setColor(colors[^1]);
        g.drawRect(left, top, w, w, mGraphics.isFalse);
        paintTrain(g, left, top, w, 0, colors);
        if (upgrade >= ThreeTrains)
        {
            paintTrain(g, left, top, w, -(13 * w / 10), colors);
            paintTrain(g, left, top, w, -(13 * w / 5), colors);
        }
        else if (upgrade >= TwoTrains)
        {
            paintTrain(g, left, top, w, -2 * w, colors);
        }
    }

    /// <summary>Where a dot is after so many steps: clockwise, from the upper left corner.</summary>
    public int upgradeEffectX(int tick, int w) => tick < 0 ? 0 : tick < w ? tick : tick < 2 * w ? w : tick < 3 * w ? 3 * w - tick : 0;

    public int upgradeEffectY(int tick, int w) => tick < 0 ? w - tick % w : tick < w ? 0 : tick < 2 * w ? tick - w : tick < 3 * w ? w : 4 * w - tick;

    private void paintTrain(mGraphics g, int left, int top, int w, int offset, int[] colors)
    {
        for (var i = 0; i < Dots; i++)
        {
            // The first steps of the game lie before the start of the later trains.
            var tick = (GameCanvas.gameTick + offset - wnew * i) % (4 * w);
            tick = tick < 0 ? tick + 4 * w : tick;
            g.setColor(colors[i]);
            g.fillRect(left + upgradeEffectX(tick, w) - size[i] / 2, top + upgradeEffectY(tick, w) - size[i] / 2, size[i], size[i], mGraphics.isFalse);
        }
    }
}
