namespace Vardeen.Art.Creatures;

/// <summary>What a creature's face says in each cell: two of walking, one of walking that also begins a blow, the blow, and pain.</summary>
public enum Mood
{
    Calm,
    Step,
    Ready,
    Strike,
    Hurt,
}
