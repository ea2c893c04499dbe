namespace Vardeen.PracticeServer.World;

/// <summary>Kinds of what stands or lies on a map, as clients know them.</summary>
internal static class ActorKind
{
    public const sbyte Person = 0, Monster = 1, Villager = 2, Equipment = 3, Potion = 4, QuestItem = 5, Hair = 6, Material = 7;
}
