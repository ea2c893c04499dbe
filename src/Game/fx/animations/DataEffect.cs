namespace Vardeen.Fx.Animations;

/// <summary>The frames of a pet and its animations: four toward the viewer, then four away from him.</summary>
public sealed class DataEffect
{
    private const int Animations = 8, AnimationsOfFacing = 4, LowestFlight = -5;

    private static readonly Animation still = new([]);

    public readonly Animation[] listAnima;

    /// <summary>The lowest edge of its first frame: below -4 the pet flies.</summary>
    public readonly sbyte isFly;

    private readonly EffectFrames frames;

    public DataEffect(sbyte[] array, short idimg, bool isMonster)
    {
        var data = new DataInputStream(array);
        frames = new EffectFrames(data, isLayered: false);
        isFly = findFlight();

        // An order of frames that nobody plays.
        data.readAll(data.readShort(), static data => data.readShort());
        listAnima = data.readAll(Animations, static data => new Animation(data.readAll(data.readByte(), static data => data.readByte())));
    }

    /// <summary>What it does in an action, seen from the front (0) or from behind (1).</summary>
    public Animation getAnim(int action, int huongY)
    {
        var index = (huongY == 1 ? AnimationsOfFacing : 0) + action switch
        {
            0 or 1 => 0,
            3 => 2,
            4 => 3,
            _ => 1,
        };
        return index < listAnima.Length ? listAnima[index] : still;
    }

    public int getFrame(int f, int action, int huongY)
    {
        var shown = getAnim(action, huongY).frame;
        return (uint)f < (uint)shown.Length ? shown[f] : 0;
    }

    public void paintPet(mGraphics g, int idFrame, int x, int y, int way, mImage img)
    {
        if (idFrame >= 0 && idFrame < frames.listFrame.size())
        {
            frames.paint(g, frames.listFrame.elementAt(idFrame)!.listPartTop, img, x, y, way == mGraphics.TRANS_MIRROR);
        }
    }

    private sbyte findFlight()
    {
        if (frames.listFrame.size() == 0)
        {
            return 0;
        }

        var lowest = -1_000_000;
        foreach (var part in frames.listFrame.elementAt(0)!.listPartTop)
        {
            if ((uint)part.idSmallImg < (uint)frames.smallImage.Length)
            {
                lowest = Math.Max(lowest, part.dy + frames.smallImage[part.idSmallImg].h);
            }
        }

        return lowest <= LowestFlight ? (sbyte)lowest : (sbyte)0;
    }
}
