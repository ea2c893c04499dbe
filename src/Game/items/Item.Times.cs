namespace Vardeen.Items;

// Items that last for a time. What is left is told in minutes, in the first line above the description.
public partial class Item
{
    private const int Minute = 60_000;

    /// <summary>Minutes of use left; 0 for an item that lasts.</summary>
    public int timeUse;

    /// <summary>When the time left was last counted down.</summary>
    public long timeDem;

    /// <summary>Minutes for which fashion lasts, -1 for other items, and when they began.</summary>
    public int timeDefaultItemFashion = -1;
    public long currentTimeItemFashion = -1;

    /// <summary>The first line above the description is the time left.</summary>
    private bool isTimeTold;

    public long getTimeItemFashion() => mSystem.wallMillis() - currentTimeItemFashion;

    public void updateTime()
    {
        if (timeDefaultItemFashion == -1 && isMinuteOver())
        {
            timeUse--;
            tellTime(timeUse);
        }
    }

    public void updateFashion()
    {
        if (isMinuteOver())
        {
            tellTime(fashionMinutes());
        }
    }

    private int fashionMinutes() => mSystem.toInt(timeDefaultItemFashion - getTimeItemFashion() / Minute);

    private bool isMinuteOver()
    {
        if (GameCanvas.timeNow - timeDem < Minute)
        {
            return false;
        }

        timeDem += Minute;
        return true;
    }

    private void tellTime(int minutes)
    {
        if (isTimeTold)
        {
            mPlusContent![0] = minutes <= 0 ? "" : timeText(minutes);
        }
    }

    private string timeText(int minutes) =>
        (type_Only_Item == TYPE_PET ? T.thoigianaptrung : T.thoigianconlai) + PaintInfoGameScreen.getStringTime(minutes);
}
