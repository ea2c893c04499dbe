namespace Vardeen.Actors;

/// <summary>The streak of a swung weapon: a piece of a picture for each facing and frame of the swing.</summary>
public sealed class WPSplashInfo
{
    public mImage? image;
    public readonly int[][] P0_X = table(), P0_Y = table(), PF_X = table(), PF_Y = table(), PF_W = table(), PF_H = table();

    private static int[][] table() => [new int[8], new int[8], new int[8], new int[8]];
}
