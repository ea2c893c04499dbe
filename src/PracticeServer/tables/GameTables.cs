using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Monsters;

namespace Vardeen.PracticeServer.Tables;

public sealed record PotionEntry(short id, short icon, long price, string name, string content, sbyte type, short value)
{
    public const int Health = 0, Mana = 1, Mount = 5, Box = 20, Ticket = 51;
}

public sealed record AttributeEntry(string name, sbyte colour, sbyte display)
{
    public const sbyte Socket = 4;
}

/// <summary>`better` is what several of it make. A gem `adds` so much to an attribute of the piece that it is set into.</summary>
public sealed record MaterialEntry(
    short id, short icon, long price, string name, string content, sbyte colour, sbyte type = 0, short? better = null, byte attribute = 0, long adds = 0);

/// <summary>What a kind of equipment is called, and where it is worn.</summary>
public sealed record EquipmentEntry(int slot, string name);

/// <summary>What a shop pays for things, at the most `highest`, and what a clan's icon and a word to the whole world cost.</summary>
public sealed record PriceTable(
    short potion, short equipment, short eachLevel, short eachColour, short questItem, short highest, short clanIcon, sbyte worldChat);

/// <summary>`equipment` goes by kind, from clothes on; every later kind is a `weapon`. `bag` holds a newcomer's potions, `gifts` whatever else. `forge` holds what upgrades take. A quest item's place is its number.</summary>
public sealed record ItemTables(
    PotionEntry[] potions, AttributeEntry[] attributes, MaterialEntry[] materials, EquipmentEntry[] equipment, EquipmentEntry weapon,
    short[] forge, string[] questItems, Dictionary<short, short> bag, Thing[] gifts, PriceTable prices)
{
    public const int FirstWeapon = 8, Classes = 6;

    private const int Looks = 20, Everyone = 4, MostColour = 5;

    public bool fits(int clazz, Thing thing) => classOf(thing) is var wearer && (wearer < 0 || wearer == clazz);

    /// <summary>The kind of equipment that is each class's weapon.</summary>
    public static readonly sbyte[] weapons = [8, 9, 11, 10, 12, 17];

    /// <summary>The pieces that are drawn, each with its name.</summary>
    public EquipmentTable pieces { get; init; } = new([], []);

    /// <summary>Quest items that somebody has lent the player to deliver.</summary>
    public short[] parcels { get; init; } = [];

    public bool isSaleable(Thing thing) => thing.category != ActorKind.QuestItem || !parcels.Contains(thing.id);

    public EquipmentEntry equipmentOf(int kind) => kind < equipment.Length ? equipment[kind] : weapon;

    public string nameOf(Thing thing) => thing.category switch
    {
        ActorKind.Potion => Array.Find(potions, potion => potion.id == thing.id)!.name,
        ActorKind.Material => Array.Find(materials, material => material.id == thing.id)!.name,
        ActorKind.QuestItem => questItems[thing.id],
        _ => pieces.find(thing)?.name ?? equipmentOf(thing.id).name,
    };

    public MaterialEntry materialOf(short id) => Array.Find(materials, material => material.id == id)!;

    /// <summary>What a shop asks for one.</summary>
    public long priceOf(Thing thing) => thing.category switch
    {
        ActorKind.Potion => Array.Find(potions, potion => potion.id == thing.id)!.price,
        ActorKind.Material => Array.Find(materials, material => material.id == thing.id)!.price,
        _ => pieces.priceOf(thing),
    };

    /// <summary>What a shop pays for one thing, or for so many quest items at once.</summary>
    public long worthOf(Thing thing, int count) => thing switch
    {
        { category: ActorKind.QuestItem } => (long)count * prices.questItem,
        { category: not ActorKind.Equipment } => prices.potion,
        { colour: 0 } => 1,
        { colour: 1 } => 3,
        _ => Math.Min(prices.equipment * (pieces.levelOf(thing) / prices.eachLevel + 1) * (thing.colour * prices.eachColour + 100) / 100, prices.highest),
    };

    public int iconOf(Thing thing) => thing.category switch
    {
        ActorKind.Potion => Array.Find(potions, potion => potion.id == thing.id)!.icon,
        ActorKind.Material => Array.Find(materials, material => material.id == thing.id)!.icon,
        ActorKind.QuestItem => thing.id,
        _ => thing.look * Looks + thing.id,
    };

    /// <summary>Whether there is such a thing at all.</summary>
    public bool has(Thing thing) => thing.category switch
    {
        ActorKind.Potion => Array.Exists(potions, potion => potion.id == thing.id),
        ActorKind.Material => Array.Exists(materials, material => material.id == thing.id),
        ActorKind.QuestItem => thing.id >= 0 && thing.id < questItems.Length,
        ActorKind.Equipment => pieces.find(thing) != null && thing.colour is >= 0 and <= MostColour,
        _ => false,
    };

    /// <summary>The colour of a thing's name.</summary>
    public sbyte colourOf(Thing thing) => thing.category == ActorKind.Material ? materialOf(thing.id).colour : thing.colour;

    /// <summary>By what auto-play tells things on the ground apart: the sort of a potion, and the colour of the others.</summary>
    public sbyte markOf(Thing thing) => thing.category == ActorKind.Potion ? Array.Find(potions, potion => potion.id == thing.id)!.type : colourOf(thing);

    /// <summary>Who may wear a piece of equipment, in a client's numbers: they go on after the one for everyone.</summary>
    public int wearerOf(Thing thing)
    {
        var clazz = classOf(thing);
        return clazz < 0 ? Everyone : clazz < Everyone ? clazz : clazz + 1;
    }

    private int classOf(Thing thing) => pieces.find(thing)?.clazz ?? (thing.id >= FirstWeapon ? Array.IndexOf(weapons, (sbyte)thing.id) : -1);
}

/// <summary>
/// A kind of monster. `seconds` tells how long a fallen one stays away. Its trophy is the quest item that it leaves.
/// </summary>
public sealed record MonsterEntry(
    short id, byte level, int health, int seconds = 20, sbyte speed = 3, sbyte skill = 0, short? trophy = null, bool isLasting = false)
{
    public string name { get; init; } = "";

    /// <summary>The kind of damage that it does: clients know strikes and then shots by it, two numbers for each.</summary>
    public int element => skill < 2 * FirstShot ? skill % FirstShot / 2 : 0;

    /// <summary>What sort of being it is to a client.</summary>
    public sbyte move { get; init; }

    /// <summary>Skills from here on are shots.</summary>
    public const int FirstShot = 14;

    /// <summary>Whether it strolls around its home, and goes after whom it fights.</summary>
    public bool isRoaming => move is < MonsterMoves.House and not MonsterMoves.Quest;

    /// <summary>How much slower it wades. Who flies or swims doesn't mind.</summary>
    public int lossInWater => move is MonsterMoves.Walk or MonsterMoves.Crawl or MonsterMoves.Trot or MonsterMoves.Lotus ? 1 : 0;

    /// <summary>Whether it collapses, and leaves nothing that could get up.</summary>
    public bool isBuilding => move is MonsterMoves.House or MonsterMoves.Box or MonsterMoves.Gate;

    /// <summary>Whether players lead it along the roads.</summary>
    public bool isEscorted => move is MonsterMoves.Escort or MonsterMoves.Companion;

    /// <summary>Whether it can be hunted, and leaves something.</summary>
    public bool isPrey => !isLasting && move is < MonsterMoves.House or MonsterMoves.Box or MonsterMoves.StandingFlyer;
}

/// <summary>How horses are painted under their riders, and how fast each kind is.</summary>
public sealed record MountTables(
    sbyte[] speeds, sbyte[] before, sbyte[] liftStanding, sbyte[] liftMoving, sbyte[] dx, sbyte[] dy, sbyte[] side, sbyte[] down, sbyte[] up);

/// <summary>`loot` is what monsters leave, each thing as likely as the others, and equipment for the class of who fells them.</summary>
public sealed record CreatureTables(MonsterEntry[] monsters, Thing[] loot, MountTables mounts);

/// <summary>A skill of a class at its first level; `buff` is how long it lasts in milliseconds, 0 for an attack.</summary>
public sealed record SkillEntry(
    sbyte clazz, sbyte id, string name, string detail, short level, short range, short mana, int delay, byte attribute, long value, int buff = 0, sbyte icon = 0)
{
    public const int Levels = 10;

    private const int Spearman = 5;

    public int levels => id == 0 ? 1 : Levels;

    /// <summary>Level of a character who may raise it beyond one of its levels, from 1 on.</summary>
    public int needs(int skillLevel) => level + skillLevel - 1;

    /// <summary>What a cast costs at one of its levels, from 1 on.</summary>
    public int manaAt(int skillLevel) => mana + 2 * (skillLevel - 1);

    /// <summary>What it adds to its attribute.</summary>
    public long valueAt(int skillLevel) => value * (4 + skillLevel) / 5;

    /// <summary>How hard it hits. Clients tell a spearman of more than the value that they are sent.</summary>
    public long strengthAt(int skillLevel) => valueAt(skillLevel) * (clazz == Spearman ? 135 : 100) / 100;
}
