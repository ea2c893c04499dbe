namespace Vardeen.Actors.Buffs;

/// <summary>A timed buff shown on an actor: of a skill, or granted by the server.</summary>
public class MainBuff
{
    public const int BUFF_KIEM_1 = 0, BUFF_2KIEM_1 = 1, BUFF_PS_1 = 2, BUFF_SUNG_1 = 3, BUFF_HEAD = 4;
    public const int BUFF_KIEM_2 = 5, BUFF_2KIEM_2 = 6, BUFF_PS_2 = 7, BUFF_SUNG_2 = 8, BUFF_CRAZY = 9, BUFF_PET = 10;
    public const int EFF_BUFF_GOLD = 11, EFF_BUFF_AMOR = 12, EFF_BUFF_DAME = 13, EFF_BUFF_HUTHP = 14;

    private const int StepsToCheck = 10;

    public readonly int typeBuff, typeSub;

    /// <summary>How long a skill's buff lasts, and since when.</summary>
    public int timeOff;
    public long timeBegin;

    /// <summary>When one that the server granted is over.</summary>
    private long timebuff;

    public short idIcon;
    public bool isRemove;

    /// <summary>What it adds to the player's attributes, and what the server has just told of that.</summary>
    public MainInfoItem[]? minfo, minfotam;

    private readonly BuffLook? look;

    /// <summary>A buff that the server grants for some seconds.</summary>
    public MainBuff(int type, int time)
    {
        typeBuff = type;
        look = BuffLook.ofGranted(type);
        settimebuff(time);
    }

    /// <summary>A buff of a skill, for some milliseconds.</summary>
    public MainBuff(int type, int time, int typeSub)
    {
        typeBuff = type;
        this.typeSub = typeSub;
        timeOff = time;
        timeBegin = GameCanvas.timeNow;
        look = BuffLook.ofSkill(type, typeSub);
        isRemove = look == null;
    }

    /// <summary>Painted over the actor, not behind it.</summary>
    public bool isPaintLast => look?.isOverActor == true;

    public void settimebuff(long time) => timebuff = mSystem.currentTimeMillis() + time * 1000;

    /// <summary>Starts or restarts an effect over an actor's head, for some seconds.</summary>
    public static void setEffHead(int typeSub, int time, MainObject actor) => actor.effects.addBuff(BUFF_HEAD, time * 1000, typeSub);

    /// <summary>The player's own buff of a kind.</summary>
    public static MainBuff? getBuff(int type, int typeSub)
    {
        foreach (var buff in GameScreen.player.effects.vecBuff)
        {
            if (buff.typeBuff == type && buff.typeSub == typeSub)
            {
                return buff;
            }
        }

        return null;
    }

    public void update()
    {
        if (isRemove)
        {
            return;
        }

        look?.update();
        isRemove = typeBuff > BUFF_PET
            ? mSystem.currentTimeMillis() > timebuff
            : GameCanvas.gameTick % StepsToCheck == 0 && GameCanvas.timeNow - timeBegin > timeOff;
        if (minfotam != null)
        {
            (minfo, minfotam) = (minfotam, null);
        }
    }

    public void paint(mGraphics g, int x, int y)
    {
        if (!isRemove)
        {
            look?.paint(g, x, y);
        }
    }
}
