namespace Vardeen.Pictures;

/// <summary>A picture of the catalogue; <see cref="img"/> is null until it is known.</summary>
public sealed class MainImage
{
    public mImage? img;

    /// <summary>Lookups without picture since the server was last asked.</summary>
    public int timeImageNull;

    public int w => img?.image?.getWidth() ?? 0;

    public int h => img?.image?.getHeight() ?? 0;
}
