namespace Vardeen.Actors;

/// <summary>The weapon in a character's hand: one strip for each facing, side by side.</summary>
public sealed class WeaponInfo
{
    public mImage? img;

    /// <summary>Offset of the strip's top left corner from the actor, by facing and weapon frame.</summary>
    public readonly sbyte[][][] mPos = [[[0, 0], [0, 0], [0, 0]], [[0, 0], [0, 0], [0, 0]], [[0, 0], [0, 0], [0, 0]], [[0, 0], [0, 0], [0, 0]]];

    /// <summary>Left edge and width of the strip, by facing.</summary>
    public readonly sbyte[][] mRegion = [[0, 0], [0, 0], [0, 0], [0, 0]];

    public int himg;
}
