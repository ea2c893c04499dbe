namespace Vardeen.Art.People;

/// <summary>Where a drawn character looks. Looking right is looking left, mirrored.</summary>
public enum Facing
{
    Down,
    Up,
    Left,
}
