/*
 * Paints the whole seconds left until PaintInfoGameScreen.timeThachdau, and nothing once none is
 * left.
 */
namespace Vardeen.Hud.Counters;

/// <summary>Counts down to the begin of a duel.</summary>
internal sealed class DuelStart
{
    private AmountText seconds;
    private JoinedText line;

    public void paint(mGraphics g)
    {
        // The target is in seconds, so the clock is divided first: 1005 against 1000900
        // milliseconds leaves 5.
        var left = PaintInfoGameScreen.timeThachdau - mSystem.currentTimeMillis() / 1000;
        if (left >= 1)
        {
            g.drawRegion(AvMain.imgBackInfo, 0, 0, 140, 20, mGraphics.TRANS_NONE, GameCanvas.hw, 35, MainObject.Middle, mGraphics.isFalse);
            mFont.tahoma_7_white.drawString(g, line.get(T.TimeThachDau, "", seconds.plain(left)), GameCanvas.hw, 30, mFont.CENTER, mGraphics.isFalse);
        }
    }
}
