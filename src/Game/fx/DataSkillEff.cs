namespace Vardeen.Fx;

/// <summary>An animation in two layers, one under and one over what it decorates.</summary>
public partial class DataSkillEff
{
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

    public DataSkillEff(sbyte[] array, short ideff, int dxx, int dyy) : this(ideff)
    {
    }

    public DataSkillEff(sbyte[] array, short ideff, int dxx, int dyy, long time, sbyte typemove) : this(ideff)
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
