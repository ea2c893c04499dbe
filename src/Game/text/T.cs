using System.Reflection;
using System.Text.Json;

namespace Vardeen.Text;

/// <summary>Constructing a table installs its language: Vietnamese here, another one in each class below.</summary>
public partial class T
{
    private static readonly FieldInfo[] keys = typeof(T).GetFields(BindingFlags.Public | BindingFlags.Static);

    public T() : this("vi")
    {
    }

    /// <summary>
    /// The whole question, when a name was put behind the text that asks it. Only Spanish marks where a question begins, and
    /// so wants its end. Further lines may be a player's own words.
    /// </summary>
    public static string asked(string text)
    {
        var end = text.IndexOf('\n') is >= 0 and var firstLine ? firstLine : text.Length;
        var begin = text.AsSpan(0, end).LastIndexOf('¿');
        return begin < 0 || text.IndexOf('?', begin) >= 0 ? text : text[..end].TrimEnd() + "?" + text[end..];
    }

    /// <summary>A switch is named after what choosing it does.</summary>
    public static string switchOf(string what, bool isOn) => $"{(isOn ? off : on).TrimEnd()} {what.Trim()}";

    protected T(string language)
    {
        using var stream = typeof(T).Assembly.GetManifestResourceStream("text/" + language + ".json")!;
        using var texts = JsonDocument.Parse(stream);
        foreach (var key in keys)
        {
            key.SetValue(null, value(texts.RootElement.GetProperty(key.Name), key.FieldType));
        }
    }

    /// <summary>By hand: the serialiser would take longer to get ready than the game's first picture.</summary>
    private static object value(JsonElement text, Type type) =>
        type == typeof(string) ? text.GetString()!
        : type == typeof(string[]) ? list(text)
        : text.EnumerateArray().Select(list).ToArray();

    private static string[] list(JsonElement texts) => [.. texts.EnumerateArray().Select(static text => text.GetString()!)];
}

/// <summary>English.</summary>
public sealed class TE() : T("en");

/// <summary>Indonesian.</summary>
public sealed class TIndo() : T("id");

/// <summary>Spanish.</summary>
public sealed class TSpain() : T("es");
