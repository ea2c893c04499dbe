namespace Vardeen.Fx.Animations;

/// <summary>An effect that plays by itself, on an actor or on the map.</summary>
public sealed class EffectAuto : MainItemMap
{
    // What follows when all frames have been shown.
    private const int HideForSteps = 0, Loop = 1, HideForSeconds = 2, RepeatAFewTimes = 3, RepeatNowAndThen = 4;

    private const sbyte HoldsActor = 1, ReplacesActor = 2;
    private const int Frozen = 51, Size = 70;

    /// <summary>Downloaded templates by effect.</summary>
    public static readonly mHashTable<int, DataEffAuto> ALL_DATA_EFF_AUTO = new();

    /// <summary>It has ended.</summary>
    public bool wantdestroy;

    /// <summary>Tiles that it blocks on the map, across and down.</summary>
    public (int w, int h) blocks;

    private readonly int typeEffect, valueEffect, dxx, dyy;
    private readonly bool isFromServer;
    private readonly long timelive;
    private readonly sbyte Typemove;
    private MainEffectAuto? eff;
    private int f, nCountReplay, repeatsLeft, indexSound = -1, rarity;
    private long timeBegin;

    /// <summary>Hidden between two passes.</summary>
    private bool isHidden;

    public EffectAuto(int id, int x, int y, int dx, int dy, int typeeff, int valueeff) : this(EFF_MAP, id, (x, y), (dx, dy), (typeeff, valueeff)) =>
        start(MainEffectAuto.loadTemEff(IDImage, null));

    /// <summary>On an actor, until a time of the clock.</summary>
    public EffectAuto(int id, int x, int y, int dx, int dy, int typeeff, int valueeff, sbyte[] datasv, long timelive, sbyte canmove, int dxx, int dyy)
        : this(EFF_FROM_SV, id, (x, y), (dx, dy), (typeeff, valueeff), isFromServer: true)
    {
        (this.timelive, Typemove) = (timelive, canmove);
        (this.dxx, this.dyy) = (dxx, dyy);
        setdataFromSV(datasv);
    }

    /// <summary>On the map; <paramref name="loop"/> counts for those that repeat a few times.</summary>
    public EffectAuto(int id, int x, int y, int dx, int dy, int typeeff, int valueeff, sbyte[] datasv, short loop = 0)
        : this(EFF_MAP, id, (x, y), (dx, dy), (typeeff, valueeff), isFromServer: true)
    {
        repeatsLeft = loop;
        setdataFromSV(datasv);
    }

    /// <summary>Shown once at a point.</summary>
    public EffectAuto(int id, int x, int y, sbyte[] datasv) : this(EFF_SKILL_FROM_SV, id, (x, y), default, default, isFromServer: true) =>
        setdataFromSV(datasv);

    /// <summary>An effect in the description of a map: item, picture, column, row, offset, what follows a pass, and its value.</summary>
    public EffectAuto(string key, string value) : this(Array.ConvertAll(value.Split(';'), int.Parse))
    {
    }

    private EffectAuto(int[] words) : this(words[1], words[2] * LoadMap.wTile, words[3] * LoadMap.wTile, words[4], words[5], words[6], words[7]) =>
        IDItem = (short)words[0];

    private EffectAuto(sbyte kind, int id, (int x, int y) at, (int x, int y) offset, (int type, int value) after, bool isFromServer = false)
    {
        TypeItem = kind;
        IDItem = IDImage = (short)id;
        (x, y) = at;
        (dx, dy) = offset;
        (typeEffect, valueEffect) = after;
        this.isFromServer = isFromServer;
        wOne = hOne = Size;
    }

    private int last => eff!.mRunFrame.Length - 1;

    /// <summary>Details are left out on slow machines and when an event asks for quiet, but never in a siege.</summary>
    private static bool isLeftOut => GameCanvas.lowGraphic || LoadMap.isShowEffAuto == LoadMap.EFF_PHOBANG_END;

    /// <summary>The server has put it there, and not the description of the map.</summary>
    public bool isServed => isFromServer;

    public void setidActor(int id) => idActor = (short)id;

    public override void paint(mGraphics g)
    {
        if (isReady() && (TypeItem == EFF_SKILL_FROM_SV || !isLeftOut || GameScreen.infoGame.isMapchienthanh()))
        {
            paintFrame(g, x + dx, y + dy);
        }
    }

    public void paint(mGraphics g, int x, int y)
    {
        if (isReady() && !isLeftOut)
        {
            paintFrame(g, x + dxx + dx, y + dyy + dy);
        }
    }

    public override void update()
    {
        wantdestroy |= TypeItem == EFF_FROM_SV && timelive < mSystem.currentTimeMillis();
        if (eff == null)
        {
            return;
        }

        if (TypeItem == EFF_SKILL_FROM_SV)
        {
            if (++f >= last)
            {
                f = 0;
                wantdestroy = true;
            }

            return;
        }

        // What isn't seen isn't heard either.
        if (isLeftOut && !GameScreen.infoGame.isMapchienthanh())
        {
            return;
        }

        if (f < last)
        {
            f++;
        }
        else if (IDImage != Frozen)
        {
            endPass();
        }

        AmbientSound.step(this, indexSound, f);
    }

    /// <summary>Whether it holds its actor in place.</summary>
    public bool lockmoveByeffAuto() => Typemove == HoldsActor && timelive > mSystem.currentTimeMillis();

    /// <summary>Whether it is shown instead of its actor, who mustn't vanish where it is left out.</summary>
    public bool CanpaintByeffauto() => Typemove == ReplacesActor && eff != null && !isLeftOut && timelive > mSystem.currentTimeMillis();

    public static void SetRemove()
    {
        foreach (var (id, entry) in ALL_DATA_EFF_AUTO)
        {
            if (CachedPicture.isIdle(entry.timeremove))
            {
                ALL_DATA_EFF_AUTO.remove(id);
            }
        }
    }

    public static void initStatics()
    {
        ALL_DATA_EFF_AUTO.clear();
        MainEffectAuto.hashTemEffAuto.clear();
        AmbientSound.initStatics();
    }

    private void endPass()
    {
        switch (typeEffect)
        {
            case HideForSteps:
                isHidden = ++nCountReplay < valueEffect;
                if (!isHidden)
                {
                    nCountReplay = f = 0;
                }

                break;
            case Loop:
                f = 0;
                break;
            case HideForSeconds:
                isHidden = GameCanvas.gameTick % 5 != 0 || (GameCanvas.timeNow - timeBegin) / 1000 <= valueEffect;
                if (!isHidden)
                {
                    timeBegin = GameCanvas.timeNow;
                    f = 0;
                }

                break;
            case RepeatAFewTimes when repeatsLeft < 1:
                wantdestroy = isHidden = true;
                break;
            case RepeatAFewTimes when isChance(valueEffect):
                repeatsLeft--;
                f = 0;
                break;
            case RepeatNowAndThen when isChance(valueEffect):
                f = 0;
                if (indexSound >= 0 && isChance(rarity) && isInScreen())
                {
                    mSound.playSound(indexSound, mSound.volumeSound);
                }

                break;
        }
    }

    private static bool isChance(int oneIn) => CRes.random(Math.Max(oneIn, 1)) == 0;

    private bool isReady()
    {
        if (eff == null && isFromServer)
        {
            setdataFromSV(null);
            return false;
        }

        return eff != null && !isHidden;
    }

    private void paintFrame(mGraphics g, int left, int top)
    {
        var picture = ImageEffectAuto.setImage(IDImage);
        foreach (var part in eff!.mFrame[eff.mRunFrame[f]].mpart)
        {
            if (eff.hashImage.get(part.idPartImage) is { } piece)
            {
                g.drawRegion(picture, piece.x, piece.y, piece.w, piece.h, mGraphics.TRANS_NONE, left + part.x, top + part.y, 0, mGraphics.isFalse);
            }
        }
    }

    private void start(MainEffectAuto? template)
    {
        eff = template;
        timeBegin = GameCanvas.timeNow;
        (indexSound, rarity) = AmbientSound.of(IDImage);
    }

    /// <summary>Looks for the template: in the data, the package, earlier downloads, and at last on the server.</summary>
    private void setdataFromSV(sbyte[]? datasv)
    {
        if (datasv is { Length: > 0 })
        {
            start(MainEffectAuto.loadTemEff(IDImage, datasv));
            return;
        }

        if (IDImage is 139 or 140 && ImageEffectAuto.setImage(IDImage) != null && MainEffectAuto.loadTemEff(IDImage, null) is { } packaged)
        {
            eff = packaged;
            return;
        }

        var entry = ALL_DATA_EFF_AUTO.get(IDImage);
        if (entry == null)
        {
            entry = new DataEffAuto(IDImage) { data = CRes.loadRMS(RecordNames.EffectData + IDImage) };
            ALL_DATA_EFF_AUTO.put(IDImage, entry);
            if (entry.data == null)
            {
                ask();
            }
        }

        if (entry.data is not { Length: > 0 } data)
        {
            return;
        }

        start(MainEffectAuto.loadTemEff(IDImage, data));
        if (eff == null)
        {
            // Kept data that show nothing would never be replaced.
            entry.data = null;
            Guard.run("Effect record", RecordNames.EffectData + IDImage, static name => Machine.files.deleteRecord(name));
            if (!entry.isAskedAgain)
            {
                entry.isAskedAgain = true;
                ask();
            }
        }
    }

    private void ask()
    {
        // A picture that is missing is asked for by its catalogue, and the template comes along.
        var isNew = !ImageEffectAuto.hashImageEffAuto.containsKey(IDImage);
        if (ImageEffectAuto.setImage(IDImage) != null || !isNew)
        {
            GlobalService.gI().load_image_data_part_char(ImageEffectAuto.KIND, IDImage);
        }
    }
}
