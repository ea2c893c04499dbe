namespace Vardeen.PracticeServer.Villagers;

/// <summary>What belongs to a villager's picture, in the list beside the pictures.</summary>
public sealed record VillagerLook(int picture, int portrait, string name, sbyte frames)
{
    public const int FirstPortrait = 500;

    public static readonly VillagerLook unknown = new(0, FirstPortrait, "Dân làng", 1);
}
