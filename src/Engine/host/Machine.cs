namespace Vardeen.Host;

/// <summary>The machine the game runs on. Set once, before <see cref="Main"/> starts.</summary>
public static class Machine
{
    public static IScreen screen { get; set; } = null!;
    public static IPictures pictures { get; set; } = null!;
    public static IFaces faces { get; set; } = null!;
    public static ISound sound { get; set; } = null!;
    public static IFiles files { get; set; } = null!;
    public static IClock clock { get; set; } = null!;
    public static ILinks links { get; set; } = null!;
    public static ILog log { get; set; } = null!;
}
