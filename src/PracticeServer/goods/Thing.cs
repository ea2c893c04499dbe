namespace Vardeen.PracticeServer.Goods;

/// <summary>
/// Something that one can own or find. Potions, materials and quest items go by number; equipment by kind, look and
/// colour of its name, tier and the gems in its sockets, and once somebody owns it by a serial number too, since no two pieces are one.
/// </summary>
public sealed record Thing(sbyte category, short id, sbyte look = 0, sbyte colour = 0, short serial = 0, sbyte tier = 0, short[]? sockets = null)
{
    /// <summary>By what clients know it among its owner's things of the same kind.</summary>
    public short ownedId => category == ActorKind.Equipment ? serial : id;

    /// <summary>Whether others may have it. What quests are about stays with whom they are for.</summary>
    public bool isTradeable => category != ActorKind.QuestItem;

    public static Thing potion(short id) => new(ActorKind.Potion, id);

    public static Thing material(short id) => new(ActorKind.Material, id);

    public static Thing questItem(short id) => new(ActorKind.QuestItem, id);
}
