namespace Vardeen.Features.Manor;

/// <summary>The player's own estate, drawn over its map.</summary>
public static class EstateView
{
    public static void Paint(mGraphics g)
    {
    }

    /// <summary>Takes taps on the estate; true when it has used one.</summary>
    public static bool UpdatePointer() => false;

    /// <summary>True while fishing holds the player still.</summary>
    public static bool UpdateFishingLock() => false;
}
