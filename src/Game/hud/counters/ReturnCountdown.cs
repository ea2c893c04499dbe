namespace Vardeen.Hud.Counters;

/// <summary>Before an arena's battlefield: the seconds until the player joins the battle again.</summary>
internal sealed class ReturnCountdown
{
    private const int FromLeft = 70, BelowButton = 21;

    /// <summary>The second at which it ends, on the clock of the wall.</summary>
    private long curTimeHS;
    private long timeHS;
    private AmountText seconds;
    private JoinedText line;

    public bool isCountTime { get; private set; }

    public void start(int idMap, long time, int second)
    {
        isCountTime = idMap is 53 or 55 or 57 or 59;
        curTimeHS = second + time / 1000;
        timeHS = isCountTime ? second : 0;
    }

    public void update()
    {
        if (isCountTime)
        {
            isCountTime = timeHS >= 0;
            timeHS = isCountTime ? curTimeHS - mSystem.currentTimeMillis() / 1000 : 0;
        }
    }

    public void paint(mGraphics g)
    {
        if (isCountTime && timeHS >= 0)
        {
            AvMain.Font3dWhite(g, line.get(T.backBattlefield, seconds.plain(timeHS), "s"), FromLeft - g.getTranslateX(), PaintInfoGameScreen.mPosOther[0][1] + BelowButton, mFont.LEFT);
        }
    }
}
