/*
 * Counts down on four maps only. start fixes the end second, update derives the rest from the
 * clock, so slow or skipped steps don't stretch the wait, and paint and bottom follow isCountTime.
 */
namespace Vardeen.Hud.Counters;

/// <summary>Before an arena's battlefield: the seconds until the player joins the battle again.</summary>
internal sealed class ReturnCountdown
{
    private const int FromLeft = 70, BelowButton = 21, Height = 16;

    /// <summary>The second at which it ends.</summary>
    private long curTimeHS;
    private long timeHS;
    private AmountText seconds;
    private JoinedText withUnit, line;

    public bool isCountTime { get; private set; }

    private static int y => PaintInfoGameScreen.mPosOther[0][1] + BelowButton;

    /// <summary>What lies under it begins here.</summary>
    public int bottom => isCountTime ? y + Height : 0;

    public string text => line.get(T.backBattlefield, "", withUnit.get(seconds.plain(timeHS), "", "s"));

    public void start(int idMap, long time, int second)
    {
        // Any other map stops a count that is still running.
        isCountTime = idMap is 53 or 55 or 57 or 59;
        curTimeHS = second + time / 1000;
        timeHS = isCountTime ? second : 0;
    }

    public void update()
    {
        if (isCountTime)
        {
            // Tests the value of the last update, so 0 is still shown; -1 is not painted, and the
            // update after it ends the count.
            isCountTime = timeHS >= 0;
            timeHS = isCountTime ? curTimeHS - mSystem.currentTimeMillis() / 1000 : 0;
        }
    }

    public void paint(mGraphics g)
    {
        if (isCountTime && timeHS >= 0)
        {
            AvMain.Font3dWhite(g, text, FromLeft - g.getTranslateX(), y, mFont.LEFT);
        }
    }
}
