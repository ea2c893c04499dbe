namespace Vardeen.Fx;

/// <summary>An effect that plays by itself, on an actor or on the map.</summary>
public class EffectAuto : MainItemMap
{
    /// <summary>Downloaded templates by effect.</summary>
    public static readonly mHashTable<int, DataEffAuto> ALL_DATA_EFF_AUTO = new();

    public bool wantdestroy;

    public EffectAuto(int id, int x, int y, int dx, int dy, int typeeff, int valueeff)
    {
        IDItem = (short)id;
    }

    public EffectAuto(int id, int x, int y, int dx, int dy, int typeeff, int valueeff, sbyte[] datasv, long timelive, sbyte canmove, int dxx, int dyy)
    {
        IDItem = (short)id;
    }

    public EffectAuto(string key, string value)
    {
    }

    public void paint(mGraphics g, int x, int y)
    {
    }

    /// <summary>Whether it holds its actor in place.</summary>
    public bool lockmoveByeffAuto() => false;

    /// <summary>Whether it is shown instead of its actor.</summary>
    public bool CanpaintByeffauto() => false;

    public static void SetRemove()
    {
    }
}
