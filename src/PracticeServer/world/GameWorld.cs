using System.Text.Json;
using Vardeen.PracticeServer.Tables;

namespace Vardeen.PracticeServer.World;

/// <summary>Everything the server knows. It begins as the files in data/ say, and is forgotten at the end.</summary>
public sealed class GameWorld
{
    private static readonly JsonSerializerOptions json = new(JsonSerializerDefaults.Web) { ReadCommentHandling = JsonCommentHandling.Skip };

    private int lastCharacter;

    private GameWorld()
    {
        accounts = read<List<Account>>(file("accounts.json")).ToDictionary(account => account.name);
        foreach (var character in accounts.Values.SelectMany(account => account.characters))
        {
            admit(character);
        }

        maps = Directory.EnumerateFiles(file("maps"), "*.json").Select(read<GameMap>).ToDictionary(map => map.id);
        foreach (var map in maps.Values)
        {
            foreach (var villager in map.folk)
            {
                villager.id = ++lastCharacter;
                villager.map = map.id;
                (villager.x, villager.y) = ((short)GameMap.middle(villager.walk[0][0]), (short)GameMap.middle(villager.walk[0][1]));
            }
        }

        decorations = ArrayCast.cast(File.ReadAllBytes(file("table_item")));
    }

    public Dictionary<string, Account> accounts { get; }

    public Dictionary<short, GameMap> maps { get; }

    public ItemTables items { get; } = read<ItemTables>(file("items.json"));
    public CreatureTables creatures { get; } = read<CreatureTables>(file("creatures.json"));
    public SkillEntry[] skills { get; } = read<SkillEntry[]>(file("skills.json"));

    /// <summary>What may stand on a map, in the form that the client reads.</summary>
    public sbyte[] decorations { get; }

    public static GameWorld load() => new();

    public bool isNameTaken(string name) =>
        accounts.Values.Any(account => account.characters.Exists(character => character.name.Equals(name, StringComparison.OrdinalIgnoreCase)));

    public void add(Account account, Character character)
    {
        admit(character);
        account.characters.Add(character);
    }

    private void admit(Character character)
    {
        character.id = ++lastCharacter;
        character.potions = new(items.bag);
    }

    private static T read<T>(string path) => JsonSerializer.Deserialize<T>(File.ReadAllBytes(path), json)!;

    private static string file(string name) => Path.Combine(AppContext.BaseDirectory, "world", "data", name);
}
