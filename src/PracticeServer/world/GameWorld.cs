using System.Text.Json;

namespace Vardeen.PracticeServer.World;

/// <summary>Everything the server knows. It begins as the files in data/ say, and is forgotten at the end.</summary>
public sealed class GameWorld
{
    private static readonly JsonSerializerOptions json = new(JsonSerializerDefaults.Web) { ReadCommentHandling = JsonCommentHandling.Skip };

    private int lastCharacter;

    private GameWorld()
    {
        accounts = read<List<Account>>("accounts").ToDictionary(account => account.name);
        foreach (var character in accounts.Values.SelectMany(account => account.characters))
        {
            character.id = ++lastCharacter;
        }
        decorations = ArrayCast.cast(File.ReadAllBytes(file("table_item")));
    }

    public Dictionary<string, Account> accounts { get; }

    /// <summary>What may stand on a map, in the form that the client reads.</summary>
    public sbyte[] decorations { get; }

    public static GameWorld load() => new();

    public bool isNameTaken(string name) =>
        accounts.Values.Any(account => account.characters.Exists(character => character.name.Equals(name, StringComparison.OrdinalIgnoreCase)));

    public void add(Account account, Character character)
    {
        character.id = ++lastCharacter;
        account.characters.Add(character);
    }

    private static T read<T>(string name) => JsonSerializer.Deserialize<T>(File.ReadAllBytes(file(name + ".json")), json)!;

    private static string file(string name) => Path.Combine(AppContext.BaseDirectory, "world", "data", name);
}
