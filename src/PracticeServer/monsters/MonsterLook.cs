namespace Vardeen.PracticeServer.Monsters;

/// <summary>What belongs to a monster's picture, in the list beside the pictures.</summary>
public sealed record MonsterLook(short id, string name, sbyte move);
