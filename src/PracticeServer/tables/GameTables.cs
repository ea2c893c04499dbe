namespace Vardeen.PracticeServer.Tables;

public sealed record PotionEntry(short id, short icon, long price, string name, string content, sbyte type, short value)
{
    public const int Mount = 5;
}

public sealed record AttributeEntry(string name, sbyte colour, sbyte display);

public sealed record MaterialEntry(short id, short icon, long price, string name, string content, sbyte colour);

/// <summary>What a kind of equipment is called, and where it is worn.</summary>
public sealed record EquipmentEntry(int slot, string name);

/// <summary>What a shop pays for things, at the most `highest`, and what a clan's icon and a word to the whole world cost.</summary>
public sealed record PriceTable(
    short potion, short equipment, short eachLevel, short eachColour, short questItem, short highest, short clanIcon, sbyte worldChat);

/// <summary>`equipment` goes by kind, from clothes on; every later kind is a `weapon`. `bag` holds a newcomer's potions.</summary>
public sealed record ItemTables(
    PotionEntry[] potions, AttributeEntry[] attributes, MaterialEntry[] materials, EquipmentEntry[] equipment, EquipmentEntry weapon,
    Dictionary<short, short> bag, PriceTable prices)
{
    public EquipmentEntry equipmentOf(int kind) => kind < equipment.Length ? equipment[kind] : weapon;
}

public sealed record MonsterEntry(short id, string name, byte level, int health);

/// <summary>How horses are painted under their riders, and how fast each kind is.</summary>
public sealed record MountTables(
    sbyte[] speeds, sbyte[] before, sbyte[] liftStanding, sbyte[] liftMoving, sbyte[] dx, sbyte[] dy, sbyte[] side, sbyte[] down, sbyte[] up);

public sealed record CreatureTables(MonsterEntry[] monsters, MountTables mounts, string[] places);

/// <summary>A skill of a class at its first level; `buff` is how long it lasts in milliseconds, 0 for an attack.</summary>
public sealed record SkillEntry(
    sbyte clazz, sbyte id, string name, string detail, short level, short range, short mana, int delay, byte attribute, long value, int buff = 0)
{
    public const int Levels = 10;

    public int levels => id == 0 ? 1 : Levels;

    /// <summary>Level of the character that may learn one.</summary>
    public int needs(int skillLevel) => level + 3 * skillLevel;
}
