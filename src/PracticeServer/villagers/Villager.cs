using System.Text.Json.Serialization;
using Vardeen.PracticeServer.Talks;

namespace Vardeen.PracticeServer.Villagers;

/// <summary>Someone who stands at a place of a map and can be talked to. Each map's file lists its own.</summary>
[JsonDerivedType(typeof(DrawnVillager), "drawn")]
[JsonDerivedType(typeof(DressedVillager), "dressed")]
[JsonDerivedType(typeof(Companion), "companion")]
[JsonPolymorphic(TypeDiscriminatorPropertyName = "kind")]
public abstract record Villager(sbyte id, int[] at)
{
    /// <summary>What they answer when a player talks to them.</summary>
    public Talk? talk { get; init; }

    public int x => GameMap.middle(at[0]);
    public int y => GameMap.middle(at[1]);
}
