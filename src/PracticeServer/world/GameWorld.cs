using System.Text.Json;

namespace Vardeen.PracticeServer.World;

/// <summary>Everything the server knows. It begins as the files in data/ say, and is forgotten at the end.</summary>
public sealed class GameWorld
{
    private static readonly JsonSerializerOptions json = new(JsonSerializerDefaults.Web) { ReadCommentHandling = JsonCommentHandling.Skip };

    public required Dictionary<string, Account> accounts { get; init; }

    public static GameWorld load() => new()
    {
        accounts = read<List<Account>>("accounts").ToDictionary(account => account.name),
    };

    private static T read<T>(string name)
    {
        var file = Path.Combine(AppContext.BaseDirectory, "world", "data", name + ".json");
        return JsonSerializer.Deserialize<T>(File.ReadAllBytes(file), json)!;
    }
}
