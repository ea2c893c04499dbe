namespace Vardeen.Fx.Animations;

/// <summary>An animation in two layers, one under and one over what it decorates: an actor, or a point of the map.</summary>
public sealed class DataSkillEff
{
    private const sbyte HoldsActor = 1, ReplacesActor = 2, HidesActor = 17;

    /// <summary>Downloaded frames by effect.</summary>
    public static readonly mHashTable<int, EffectData> ALL_DATA_EFFECT = new();

    private static readonly mVector<FrameEff> none = new();

    public readonly short idEff;

    /// <summary>Where it plays when it belongs to no actor.</summary>
    public readonly int x, y;

    /// <summary>Last use, for what is worn.</summary>
    public long timeRemove;

    /// <summary>It has ended.</summary>
    public bool wantDetroy;

    /// <summary>It ends at a time of the clock, or when it has been shown once; otherwise it is shown again after a pause.</summary>
    public bool isremovebyTime, isremovebyFrame;
    public sbyte typRequestImg = GameData.KIND_SKILL;

    private readonly int dxx, dyy;
    private readonly long timelive;
    private readonly sbyte Typemove;
    private LayeredFrames? read;
    private int f, Frame, pause;
    private long lasttime;

    public DataSkillEff(short id) => idEff = id;

    public DataSkillEff(sbyte[] array, short ideff, int dxx, int dyy) : this(ideff)
    {
        (this.dxx, this.dyy) = (dxx, dyy);
        loadData(array);
    }

    public DataSkillEff(sbyte[] array, short ideff, int dxx, int dyy, long time, sbyte typemove) : this(array, ideff, dxx, dyy)
    {
        timelive = time;
        Typemove = typemove;
        isremovebyTime = true;
    }

    /// <summary>Plays once at a point of the map.</summary>
    public DataSkillEff(short ideff, int x, int y, sbyte[] array) : this(array, ideff, 0, 0)
    {
        (this.x, this.y) = (x, y);
        isremovebyFrame = true;
    }

    /// <summary>One that plays once begins with its frames, which may never come; one with a time doesn't wait for them.</summary>
    private bool isOn => read != null || !isremovebyFrame;

    /// <summary>Empty until they are known.</summary>
    public mVector<FrameEff> listFrame => read?.frames.listFrame ?? none;

    /// <summary>Takes the frames; without any, looks for downloaded ones.</summary>
    public void loadData(sbyte[]? data)
    {
        if (data is not { Length: > 0 })
        {
            data = find();
        }

        if (data is { Length: > 0 })
        {
            read = LayeredFrames.get(idEff, data);
        }
    }

    public void update()
    {
        var now = mSystem.currentTimeMillis();
        wantDetroy |= isremovebyTime && timelive < now;
        if (read == null)
        {
            loadData(null);
            return;
        }

        var length = read.sequence.Length;
        f = Math.Min(f + 1, length);
        if (f == length)
        {
            if (isremovebyFrame)
            {
                wantDetroy = true;
            }
            else if (isremovebyTime)
            {
                f = 0;
            }
            else if (now - lasttime > pause * 1000L)
            {
                f = 0;
                lasttime = now;
                pause = CRes.random(1, 8);
            }
        }

        if (f > 0 && f < length)
        {
            Frame = read.sequence[f];
        }
    }

    /// <summary>What lies under the actor: painted first, whatever the name says.</summary>
    public void paintTop(mGraphics g, int x, int y) => paintBottom(g, x, y, Frame, mGraphics.TRANS_NONE);

    /// <summary>What lies over the actor.</summary>
    public void paintBottom(mGraphics g, int x, int y) => paintTop(g, x, y, Frame, mGraphics.TRANS_NONE);

    public void paintTop(mGraphics g, int x, int y, int Frame, int rotale)
    {
        if (getFrame(Frame) is { } frame)
        {
            paint(g, frame.listPartTop, x, y, rotale);
        }
    }

    public void paintBottom(mGraphics g, int x, int y, int Frame, int rotale)
    {
        if (getFrame(Frame) is { } frame)
        {
            paint(g, frame.listPartBottom, x, y, rotale);
        }
    }

    public bool lockmoveByeffAuto() => Typemove == HoldsActor && isOn;

    public bool CanpaintByeffauto() => Typemove == ReplacesActor && read != null;

    public bool isTanghinhbyEffauto() => Typemove == HidesActor && isOn;

    public static void SetRemove()
    {
        LayeredFrames.removeIdle();
        foreach (var (id, entry) in ALL_DATA_EFFECT)
        {
            if (CachedPicture.isIdle(entry.timeRemove))
            {
                ALL_DATA_EFFECT.remove(id);
            }
        }
    }

    public static void initStatics()
    {
        ALL_DATA_EFFECT.clear();
        LayeredFrames.initStatics();
    }

    private FrameEff? getFrame(int frame)
    {
        if (read == null)
        {
            loadData(null);
            return null;
        }

        return frame >= 0 && frame < listFrame.size() ? listFrame.elementAt(frame) : null;
    }

    private void paint(mGraphics g, PartFrame[] layer, int x, int y, int rotale)
    {
        if (layer.Length > 0)
        {
            var isMirrored = rotale is mGraphics.TRANS_MIRROR or mGraphics.TRANS_ROT270;
            read!.frames.paint(g, layer, GameData.getImgIcon(idEff, typRequestImg).img, x + dxx, y + dyy, isMirrored);
        }
    }

    private sbyte[]? find()
    {
        if (ALL_DATA_EFFECT.get(idEff) is { } entry)
        {
            if (entry.data != null)
            {
                entry.timeRemove = GameCanvas.timeNow;
            }

            return entry.data;
        }

        ALL_DATA_EFFECT.put(idEff, new EffectData(idEff));

        // The server sends both together, so frames without a picture have been asked for already.
        if (GameData.getImgIcon(idEff, typRequestImg).img != null)
        {
            GlobalService.gI().load_image_data_part_char(typRequestImg, idEff);
        }

        return null;
    }
}
