using Vardeen.PracticeServer.Stalls;
using Vardeen.PracticeServer.Talks;

namespace Vardeen.PracticeServer.People;

/// <summary>Another player as a map's file describes it, with the stops of its walk, and the slots of what it wears and would sell.</summary>
public sealed record BotEntry(
    string name, sbyte clazz, sbyte hair, sbyte eye, short level, Dictionary<sbyte, sbyte> worn, int[][] walk, sbyte head = 0, sbyte mount = -1, Clan? clan = null,
    sbyte villager = 0, Talk? talk = null, Stall? stall = null, sbyte pet = -1, bool isGlinting = false,
    int[]? sells = null);
