namespace Vardeen.Pictures;

/// <summary>Loads the weapon that a painter has asked for in the next step, one at a time, so that a crowd doesn't stall a frame.</summary>
public sealed class LoadData
{
    private (int claz, int id, int index)? weapon;

    public void loadImgWeaPone(int i, int j, int index) => weapon ??= (i, j, index);

    public void run()
    {
        if (weapon is var (claz, id, index))
        {
            weapon = null;
            CRes.getImgWeaPone(claz, id, index);
        }
    }

    public void clear() => weapon = null;
}
