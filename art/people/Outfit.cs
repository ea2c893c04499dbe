using Vardeen.Art.Core;

namespace Vardeen.Art.People;

/// <summary>Clothes of one wearer: the cut of the coat, what is sewn on it, and the colours.</summary>
public sealed record Outfit(string name, Grip grip, Coat coat, Ramp cloth, Ramp trim, Ramp sleeve, Ramp trousers, Ramp boots)
{
    /// <summary>The finer set: bigger ornaments and a second trim.</summary>
    public bool isFine { get; init; }

    /// <summary>Loose sleeves widen towards the hand.</summary>
    public bool isWide { get; init; }

    /// <summary>Hanging up, as on an icon: the ends of a scarf fall instead of flying.</summary>
    public bool isHung { get; init; }

    public Ramp glove { get; init; } = Dyes.skin;

    public Action<Canvas, Facing, Outfit> behind { get; init; } = static (_, _, _) => { };
    public Action<Canvas, Facing, Outfit> sewn { get; init; } = static (_, _, _) => { };
    public Action<Canvas, Facing, Outfit> shoulders { get; init; } = static (_, _, _) => { };
}

/// <summary>Half widths at shoulder, waist and hem, and how far above the ground the hem ends.</summary>
public readonly record struct Coat(double shoulder, double waist, double hem, double ground);
