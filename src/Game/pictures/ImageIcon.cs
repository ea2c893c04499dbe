namespace Vardeen.Pictures;

/// <summary>The picture of a data-driven effect.</summary>
public sealed class ImageIcon(short id) : CachedPicture
{
    public readonly short id = id;

    /// <summary>When the server was last asked for it, in seconds.</summary>
    public long timeGetBack = -31;
}
