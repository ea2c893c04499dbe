namespace Vardeen.PracticeServer.World;

public sealed class Character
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
}
