using System.Text.Json;
using System.Text.Json.Serialization;
using Vardeen.PracticeServer.Clans;
using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Monsters;
using Vardeen.PracticeServer.People;
using Vardeen.PracticeServer.Pets;
using Vardeen.PracticeServer.Quests;
using Vardeen.PracticeServer.Rewards;
using Vardeen.PracticeServer.Tables;
using Vardeen.PracticeServer.Villagers;
using Vardeen.World;

namespace Vardeen.PracticeServer.World;

/// <summary>Everything the server knows. It begins as the files in data/ say, and is forgotten at the end.</summary>
public sealed class GameWorld
{
    private static readonly JsonSerializerOptions json = new(JsonSerializerDefaults.Web)
    {
        ReadCommentHandling = JsonCommentHandling.Skip,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        RespectRequiredConstructorParameters = true,
        Converters = { new JsonStringEnumConverter() },
    };

    /// <summary>Lists beside the pictures say more about them than the world needs.</summary>
    private static readonly JsonSerializerOptions catalogueJson = new(json) { UnmappedMemberHandling = JsonUnmappedMemberHandling.Skip };

    private readonly VillagerLook[] villagerLooks = catalogue<VillagerLook[]>("villagers") ?? [];
    private readonly StallLook[] stallLooks = catalogue<StallLook[]>("stalls") ?? [];

    /// <summary>How many copies there are of each map.</summary>
    public const int ZonesOfMap = 3;

    /// <summary>Clients know an arena and a siege by the map's number. These, the ring for duels and the garden look like another map.</summary>
    private static readonly (short id, string name, short ground)[] borrowed =
        [(53, "Chiến Trường", 8), (DuelRing, "Đấu Trường", 8), (83, "Cổng Thành", 7), (PetGarden, "Vườn Mây", 8)];

    /// <summary>Where the pets of their keeper stroll.</summary>
    public const short PetGarden = 48;

    /// <summary>Where two players fight for a stake.</summary>
    public const short DuelRing = 36;

    /// <summary>Ids of things begin here, far above everyone's.</summary>
    private const int FirstDrop = 16_000;

    private int lastId, drops;

    private GameWorld()
    {
        items = readItems(quests);
        accounts = read<List<Account>>(file("accounts.json")).ToDictionary(account => account.name);
        foreach (var account in accounts.Values)
        {
            account.characters.ForEach(character => admit(account, character));
        }

        maps = Directory.EnumerateFiles(file("maps"), "*.json").Select(read<GameMap>).ToDictionary(map => map.id);
        foreach (var (id, name, ground) in borrowed)
        {
            maps[id] = maps[ground].emptyAs(id, name);
        }

        decorations = ArrayCast.cast(File.ReadAllBytes(file("table_item")));
        var templates = DecorationRecord.readAll(new myReader(decorations));
        zones =
        [
            .. from map in maps.Values
               let terrain = new Terrain(map, TileKinds.of(map.tiles, new myReader(ArrayCast.cast(File.ReadAllBytes(file($"tile_map_info_{map.tiles}"))))), templates)
               from number in Enumerable.Range(0, ZonesOfMap)
               select new Zone(map, terrain, (sbyte)number),
        ];
        Looks.check(this);
    }

    public Dictionary<string, Account> accounts { get; }

    public Dictionary<short, GameMap> maps { get; }

    public IReadOnlyList<Zone> zones { get; }

    public ItemTables items { get; }
    public CreatureTables creatures { get; } = readCreatures();
    public RewardTables rewards { get; } = read<RewardTables>(file("rewards.json"));
    public SkillEntry[] skills { get; } = readSkills();

    /// <summary>Pets by their number.</summary>
    public PetEntry[] pets { get; } = catalogue<PetTable>("pets")?.pets ?? [];

    public SkillEntry? skillOf(int clazz, int id) => Array.Find(skills, skill => skill.clazz == clazz && skill.id == id);

    public Quest[] quests { get; } = read<Quest[]>(file("quests.json"));

    public Society society { get; } = read<Society>(file("clans.json"));

    /// <summary>What may stand on a map, in the form that the client reads.</summary>
    public sbyte[] decorations { get; }

    public IEnumerable<Bot> bots => zones.SelectMany(zone => zone.bots);

    public Bot? botNamed(string name) => bots.FirstOrDefault(bot => bot.name == name);

    public static GameWorld load() => new();

    /// <summary>An id for someone new. A player, a monster and a villager never share one.</summary>
    public int newId() => ++lastId;

    /// <summary>An id for a thing on the ground. A long hunt leaves more of them than clients can count, so they begin anew.</summary>
    public int newDropId() => FirstDrop + drops++ % (short.MaxValue - FirstDrop);

    public Zone zoneOf(Character character) => zones.First(zone => zone.map.id == character.map && zone.number == character.zone);

    public VillagerLook lookOf(DrawnVillager villager) => Array.Find(villagerLooks, look => look.picture == villager.picture) ?? VillagerLook.unknown;

    public StallLook lookOf(DressedVillager villager) => Array.Find(stallLooks, look => look.picture == villager.stall) ?? StallLook.unknown;

    public bool isNameTaken(string name) =>
        accounts.Values.Any(account => account.characters.Exists(character => character.name.Equals(name, StringComparison.OrdinalIgnoreCase)));

    public void add(Account account, Character character)
    {
        admit(account, character);
        account.characters.Add(character);
    }

    private void admit(Account account, Character character)
    {
        character.id = newId();
        character.begin(items);
        character.rewards.mails.AddRange(rewards.mails);
        character.rewards.toppedUp = rewards.milestones.First(milestone => milestone.vip == character.honours.vip).required;

        foreach (var (id, record) in account.records)
        {
            character.records[id] = record;
        }

        character.records[KeptRecords.SKILL] = writeSlots(character.slots);
    }

    private sbyte[] writeSlots(short[][] pages)
    {
        const int skill = 0, potion = 1;
        var w = new myWriter();
        foreach (var id in pages.SelectMany(page => page))
        {
            w.writeShort(Math.Abs(id));
            w.writeByte(id < 0 ? potion : skill);
            w.writeByte(id < 0 ? Array.Find(items.potions, entry => entry.id == -id)!.type : 0);
        }

        return w.getData() ?? [];
    }

    private static T read<T>(string path) => JsonSerializer.Deserialize<T>(File.ReadAllBytes(path), json)!;

    private static GoodsPictures readGoodsPictures() => catalogue<GoodsPictures>("goods") ?? new([], []);

    private static ItemTables readItems(Quest[] quests)
    {
        var tables = read<ItemTables>(file("items.json"));
        return tables with
        {
            pieces = new EquipmentTable(readGoodsPictures().equipment, tables.materials),
            parcels = [.. quests.Select(static quest => quest.parcel).OfType<short>()],
        };
    }

    /// <summary>Each class has icons of its own.</summary>
    private static SkillEntry[] readSkills()
    {
        var icons = readGoodsPictures().skills.ToDictionary(picture => (picture.clazz, picture.id), picture => picture.icon);
        return Array.ConvertAll(read<SkillEntry[]>(file("skills.json")), skill => skill with { icon = icons.GetValueOrDefault((skill.clazz, skill.id), skill.id) });
    }

    /// <summary>Only those that have a picture live in the world.</summary>
    private static CreatureTables readCreatures()
    {
        var tables = read<CreatureTables>(file("creatures.json"));
        var drawn = from kind in tables.monsters
                    join look in catalogue<MonsterLook[]>("monsters") ?? [] on kind.id equals look.id
                    select kind with { name = look.name, move = look.move };
        return tables with { monsters = [.. drawn] };
    }

    private sealed record GoodsPictures(PieceEntry[] equipment, SkillPicture[] skills);

    private sealed record SkillPicture(sbyte icon, sbyte clazz, sbyte id);

    /// <summary>The list beside some pictures, if they are there.</summary>
    private static T? catalogue<T>(string name)
        where T : class
    {
        var path = Path.Combine(AppContext.BaseDirectory, "pictures", "data", name, name + ".json");
        return File.Exists(path) ? JsonSerializer.Deserialize<T>(File.ReadAllBytes(path), catalogueJson) : null;
    }

    private static string file(string name) => Path.Combine(AppContext.BaseDirectory, "world", "data", name);
}
