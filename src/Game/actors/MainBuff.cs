namespace Vardeen.Actors;

/// <summary>A timed buff shown on an actor.</summary>
public class MainBuff
{
    public const int BUFF_HEAD = 4;

    public int typeBuff, typeSub, timeOff;
    public long timeBegin;
    public bool isPaintLast, isRemove;

    /// <summary>A buff that the server grants for some seconds.</summary>
    public MainBuff(int type, int time)
    {
        typeBuff = type;
    }

    /// <summary>A buff of a skill, for some milliseconds.</summary>
    public MainBuff(int type, int time, int typeSub)
    {
        typeBuff = type;
        timeOff = time;
        timeBegin = GameCanvas.timeNow;
        this.typeSub = typeSub;
    }

    public void settimebuff(long time)
    {
    }

    public void update()
    {
    }

    public void paint(mGraphics g, int x, int y)
    {
    }
}
