using System.Reflection;
using System.Text;
using System.Text.Json;

namespace Vardeen.Text;

/// <summary>Constructing a table installs its language: Vietnamese here, another one in each class below.</summary>
public partial class T
{
    private static readonly FieldInfo[] keys = typeof(T).GetFields(BindingFlags.Public | BindingFlags.Static);

    public T() : this("vi")
    {
    }

    /// <summary>Puts texts, names and numbers together: one blank between two of them, none inside brackets or before a stop.</summary>
    public static string say(params ReadOnlySpan<string?> parts)
    {
        var sentence = new StringBuilder();
        foreach (var part in parts)
        {
            var next = part?.Trim() ?? "";
            if (sentence is [.., '?'])
            {
                next = next.TrimStart('.', ' ');
            }

            var isClose = next is "" or ['.' or ',' or ':' or '?' or ')', ..] || sentence is [] or [.., '('];
            sentence.Append(isClose ? "" : " ").Append(next);
        }

        return sentence.ToString();
    }

    /// <summary>The same as a question, with its mark at the end.</summary>
    public static string ask(params ReadOnlySpan<string?> parts) => say(parts).TrimEnd('.', ':', '?') + "?";

    /// <summary>A text that stands in front of others, as the name of a button.</summary>
    public static string nameOf(string beginning) => beginning.Trim(' ', '-', ':');

    /// <summary>A switch is named after what choosing it does.</summary>
    public static string switchOf(string what, bool isOn) => say(isOn ? off : on, what);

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
