namespace Vardeen.Actors;

// Fashion drawn by animations in two layers. Their frames come in blocks of 18: six for each of down, up and sideways.
public partial class MainObject
{
    private const int FramesOfBlock = 18, FramesOfFacing = 6, HorseFramesOfFacing = 7;

    /// <summary>Fashion animations by id, shared by all who wear them.</summary>
    public static readonly mHashTable<int, DataSkillEff> ALL_EFF_MAT_NA = new();

    /// <summary>The animation of a fashion id; null for -1. It paints nothing until it has been downloaded.</summary>
    public static DataSkillEff? getEffMatNa(int id)
    {
        if (id == -1)
        {
            return null;
        }

        var effect = ALL_EFF_MAT_NA.get(id);
        if (effect == null)
        {
            effect = new DataSkillEff((short)id) { typRequestImg = GameData.KIND_FASHION };
            ALL_EFF_MAT_NA.put(id, effect);
            GameData.getImgIcon((short)id, GameData.KIND_FASHION);
        }

        effect.timeRemove = GameCanvas.timeNow;
        return effect;
    }

    /// <summary>Drops the animations that nobody has worn for a while.</summary>
    public static void SetRemove()
    {
        foreach (var (id, effect) in ALL_EFF_MAT_NA)
        {
            if (CachedPicture.isIdle(effect.timeRemove))
            {
                ALL_EFF_MAT_NA.remove(id);
            }
        }
    }

    /// <summary>Fetches a worn animation and moves it on every few ticks.</summary>
    private static DataSkillEff? getOverlay(int id, ref int step, int ticks, bool isPlain = false)
    {
        var effect = isPlain ? null : getEffMatNa(id);
        if (effect != null && GameCanvas.gameTick % ticks == 0)
        {
            step = (step + 1) % Math.Max(effect.listFrame.size() / FramesOfBlock, 1);
        }

        return effect;
    }

    private Fashion getFashion(bool isPlain) => new(
        getOverlay(idLeg, ref FrameLeg, 6, isPlain),
        getOverlay(idBody, ref FrameBody, 6, isPlain),
        getOverlay(idHair, ref FrameHair, 6, isPlain),
        getOverlay(idWing, ref FrameWing, 6, isPlain));

    private int overlayStep(int kind) => kind switch
    {
        BodyParts.LEG => FrameLeg,
        BodyParts.BODY => FrameBody,
        BodyParts.HAIR => FrameHair,
        _ => FrameWing,
    };

    private static void paintLayers(mGraphics g, DataSkillEff? effect, int x, int y, int frame, int transform)
    {
        effect?.paintBottom(g, x, y, frame, transform);
        effect?.paintTop(g, x, y, frame, transform);
    }

    private void paintOverlay(mGraphics g, DataSkillEff? effect, int step) =>
        paintLayers(g, effect, x, overlayY(), overlayFrame(step), mirror());

    private void paintHorse(mGraphics g, bool isOver)
    {
        if (getEffMatNa(idHorse) is not { } horse)
        {
            return;
        }

        var horseFrame = 3 * HorseFramesOfFacing * frameThuCuoi + Fhorse + facingBlock() * HorseFramesOfFacing;
        int left = x + xMount, top = y + dyWater + yMount - ysai - dy - yjum;
        if (isOver)
        {
            horse.paintTop(g, left, top, horseFrame, mirror());
        }
        else
        {
            horse.paintBottom(g, left, top, horseFrame, mirror());
        }
    }

    private int overlayFrame(int step) => frame + facingBlock() * FramesOfFacing + step * FramesOfBlock;

    private int facingBlock() => Math.Min(Direction, 2);

    /// <summary>The line on which fashion stands; hops don't lift it.</summary>
    private int overlayY() => y + dyWater - yjum - dyMount;

    private int mirror() => Direction == DIR_RIGHT ? mGraphics.TRANS_MIRROR : mGraphics.TRANS_NONE;

    /// <summary>Animations worn in place of parts.</summary>
    private readonly record struct Fashion(DataSkillEff? legs, DataSkillEff? body, DataSkillEff? hair, DataSkillEff? wings)
    {
        public DataSkillEff? instead(int kind) => kind switch
        {
            BodyParts.LEG => legs,
            BodyParts.BODY => body,
            BodyParts.HAIR => hair,
            BodyParts.WING => wings,
            _ => null,
        };
    }
}
