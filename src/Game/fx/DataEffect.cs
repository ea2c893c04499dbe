namespace Vardeen.Fx;

/// <summary>The animations of a pet that the server describes. Not drawn yet.</summary>
public class DataEffect
{
    private static readonly Animation still = new([]);

    /// <summary>The lowest edge of its first frame: below -4 the pet flies.</summary>
    public sbyte isFly;

    public DataEffect(sbyte[] array, short idimg, bool isMonster)
    {
    }

    public Animation getAnim(int action, int huongY) => still;

    public int getFrame(int f, int action, int huongY) => 0;

    public void paintPet(mGraphics g, int idFrame, int x, int y, int way, mImage img)
    {
    }
}
