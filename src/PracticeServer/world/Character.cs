using System.Text.Json.Serialization;
using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Quests;

namespace Vardeen.PracticeServer.World;

public class Character
{
    /// <summary>Given by the world; a character knows the others by theirs.</summary>
    public int id { get; set; }
    public required string name { get; init; }
    public required sbyte clazz { get; init; }
    public sbyte hair { get; set; }
    public sbyte eye { get; set; }
    public sbyte head { get; set; }
    public short level { get; set; } = 1;

    /// <summary>Looks of the worn things, by kind of equipment.</summary>
    public Dictionary<sbyte, sbyte> worn { get; init; } = [];
    public Clan? clan { get; init; }

    public Honours honours { get; init; } = new();

    [JsonIgnore]
    public Bag bag { get; } = new();

    [JsonIgnore]
    public QuestLog quests { get; } = new();

    /// <summary>The number by which players talk to it, from -100 to -3, if it is a villager who looks like a player.</summary>
    public sbyte villager { get; init; }

    /// <summary>The horse it rides, or -1.</summary>
    public sbyte mount { get; set; } = -1;

    /// <summary>Where it is: a point of a map, and which copy of that map.</summary>
    public short map { get; set; } = -1;
    public short x { get; set; }
    public short y { get; set; }
    public sbyte zone { get; set; }

    public long health => 240 + 60 * level;
    public long mana => 90 + 10 * level;
}
