/*
 * Carries the number, position and removal settings of one effect in public fields. Its update and
 * paint methods have empty bodies, so the fields change only when a constructor or a caller sets
 * them. The three queries answer false whatever the fields hold, so a caller that asks them is not
 * held back by this effect.
 */
namespace Vardeen.Fx;

/// <summary>An animation in two layers, one under and one over what it decorates.</summary>
public class DataSkillEff
{
    /// <summary>Downloaded frames by effect.</summary>
    public static readonly mHashTable<int, EffectData> ALL_DATA_EFFECT = new();

    public short idEff;
    public int x, y;
    public long timeRemove;
    public bool wantDetroy, isremovebyTime, isremovebyFrame;
    public int typRequestImg = GameData.KIND_SKILL;
    public mVector<FrameEff> listFrame = new();

    public DataSkillEff(short id)
    {
        idEff = id;
    }

    /// <summary>
    /// Only ideff is kept, through the shorter constructor; x and y stay 0 until a caller sets
    /// them.
    /// </summary>
    public DataSkillEff(sbyte[] array, short ideff, int dxx, int dyy) : this(ideff)
    {
    }

    public DataSkillEff(sbyte[] array, short ideff, int dxx, int dyy, long time, sbyte typemove) : this(ideff)
    {
    }

    /// <summary>Takes the frames; without any, looks for downloaded ones.</summary>
    public void loadData(sbyte[]? data)
    {
    }

    public void update()
    {
    }

    public void paintTop(mGraphics g, int x, int y)
    {
    }

    public void paintBottom(mGraphics g, int x, int y)
    {
    }

    public void paintTop(mGraphics g, int x, int y, int Frame, int rotale)
    {
    }

    public void paintBottom(mGraphics g, int x, int y, int Frame, int rotale)
    {
    }

    public bool lockmoveByeffAuto() => false;

    public bool CanpaintByeffauto() => false;

    public bool isTanghinhbyEffauto() => false;

    public static void SetRemove()
    {
    }
}
