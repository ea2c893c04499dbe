namespace Vardeen.Fx.Animations;

/// <summary>What the data of an effect in two layers say: its frames and the order in which they are shown. All effects of one id share it.</summary>
public sealed class LayeredFrames
{
    private static readonly mHashTable<int, LayeredFrames> known = new();

    public readonly EffectFrames frames;
    public readonly sbyte[] sequence;
    private readonly sbyte[] source;
    private long lastUse;

    private LayeredFrames(sbyte[] source)
    {
        this.source = source;
        var data = new DataInputStream(source);
        frames = new EffectFrames(data, isLayered: true);
        sequence = data.readAll(data.readUnsignedByte(), static data => (sbyte)data.readShort());
    }

    /// <summary>Reads the data unless that has been done; null when there is nothing to show in them.</summary>
    public static LayeredFrames? get(int id, sbyte[] source)
    {
        var read = known.get(id);
        if (read == null || (read.source != source && !read.source.AsSpan().SequenceEqual(source)))
        {
            read = new LayeredFrames(source);
            known.put(id, read);
        }

        read.lastUse = GameCanvas.timeNow;
        return read.frames.listFrame.size() > 0 ? read : null;
    }

    public static void removeIdle()
    {
        foreach (var (id, read) in known)
        {
            if (CachedPicture.isIdle(read.lastUse))
            {
                known.remove(id);
            }
        }
    }

    public static void initStatics() => known.clear();
}
