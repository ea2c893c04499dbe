/*
 * Walks the static fields of the two game assemblies and everything reachable from them, and
 * writes each value down under the path that leads to it. Two such readings, taken at different
 * times, can be compared entry by entry. The fields come from fields(), and note descends from
 * each one through dictionaries, lists and the game's own objects. Spoiling uses the same field
 * lists and names, so its marks can be looked up in a reading.
 */
using System.Collections;
using System.Globalization;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Vardeen.Support;

/// <summary>Everything that the game's static fields hold, as texts to compare.</summary>
public static class StaticFields
{
    /// <summary>
    /// DeclaredOnly leaves out inherited fields, which is why fieldsOf has to climb the base
    /// classes itself.
    /// </summary>
    private const BindingFlags Own = BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic;
    private const int Deepest = 8;

    /// <summary>The machine, and what its operator sets: no game changes them.</summary>
    private static readonly Type[] around = [typeof(Machine), typeof(MainThread), typeof(ServerAddress), typeof(EntrySettings)];

    private static readonly Assembly[] assemblies = [typeof(Machine).Assembly, typeof(Statics).Assembly];

    /// <summary>Notes each value by the way to it, such as "GameScreen.player.hp", and the objects on the way.</summary>
    public static Dictionary<string, string> read(HashSet<object>? reached = null)
    {
        var values = new Dictionary<string, string>();
        foreach (var field in fields())
        {
            // Each static field starts with an empty set of its own, so depth and cycles are
            // counted from that field.
            note(nameOf(field), field.GetValue(null), values, [], reached);
        }

        return values;
    }

    /// <summary>
    /// Open generic types are left out because their fields have no value to read,
    /// compiler-generated types because they hold no state of the game, and literals because they
    /// can't change.
    /// </summary>
    internal static IEnumerable<FieldInfo> fields() =>
        from assembly in assemblies
        from type in assembly.GetTypes()
        where !type.ContainsGenericParameters && !around.Contains(type) && !type.IsDefined(typeof(CompilerGeneratedAttribute))
        from field in type.GetFields(BindingFlags.Static | Own)
        where !field.IsLiteral
        select field;

    public static IEnumerable<object?> all() => fields().Select(static field => field.GetValue(null));

    /// <summary>All of an object's own fields, those of its base classes too.</summary>
    public static IEnumerable<FieldInfo> fieldsOf(object value)
    {
        // Private fields of a base class don't show up on the derived type, so each class is asked
        // in turn.
        for (var part = value.GetType(); part != null && part != typeof(object); part = part.BaseType)
        {
            foreach (var field in part.GetFields(BindingFlags.Instance | Own))
            {
                yield return field;
            }
        }
    }

    public static bool isOfGame(Type type) => assemblies.Contains(type.Assembly);

    /// <summary>
    /// The invariant culture keeps a fraction such as 1.5 the same text on every machine.
    /// </summary>
    internal static string textOf(object? value) => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "null";

    /// <summary>
    /// An automatic property is stored in a field named like &lt;hp&gt;k__BackingField; the part
    /// between the brackets, hp, is used.
    /// </summary>
    public static string nameOf(FieldInfo field) =>
        $"{field.DeclaringType!.Name}.{(field.Name.StartsWith('<') ? field.Name[1..field.Name.IndexOf('>')] : field.Name)}";

    /// <summary>Another value in place of a number, a switch or a text; null for anything else.</summary>
    internal static object? spoilt(object? value, Type type) => value switch
    {
        bool yes => !yes,
        sbyte number => (sbyte)(number ^ 1),
        byte number => (byte)(number ^ 1),
        short number => (short)(number ^ 1),
        int number when !type.IsEnum => number ^ 1,
        long number => number ^ 1,
        float number => number + 1,
        double number => number + 1,
        string text => text + "x",
        _ => null,
    };

    private static void note(string name, object? value, Dictionary<string, string> values, HashSet<object> above, HashSet<object>? reached)
    {
        // These have nothing inside to follow. Other structs go on below like objects.
        if (value == null || value is string || value.GetType() is { IsPrimitive: true } or { IsEnum: true })
        {
            values[name] = textOf(value);
            return;
        }

        // Comes before the depth check, so an object at the limit still counts as reached though
        // it isn't opened.
        reached?.Add(value);
        var type = value.GetType();
        values[name] = type.Name;
        // The set above holds the objects on the current path. One that is met again there is a
        // cycle and ends here with only its type name, as does anything below eight open objects.
        if (above.Count == Deepest || !above.Add(value))
        {
            return;
        }

        if (value is IDictionary table)
        {
            values[name + ".Count"] = $"{table.Count}";
            foreach (DictionaryEntry entry in table)
            {
                note($"{name}[{entry.Key}]", entry.Value, values, above, reached);
            }
        }
        else if (value is Array { Length: > 0 } array && array.GetType().GetElementType()!.IsPrimitive)
        {
            // One text replaces the type name: an array of 3 and 5 is noted as "3 5". An empty
            // array goes to the list branch and gets a Count of 0.
            values[name] = string.Join(' ', array.Cast<object>());
        }
        else if (value is IList list)
        {
            values[name + ".Count"] = $"{list.Count}";
            var index = 0;
            // Arrays of several dimensions are walked flat, so 2 by 3 gives [0] to [5].
            foreach (var element in list)
            {
                note($"{name}[{index++}]", element, values, above, reached);
            }
        }
        else if (isOfGame(type) && value is not Delegate)
        {
            // Objects of other libraries aren't opened; their type name is all that is noted.
            foreach (var field in fieldsOf(value))
            {
                note($"{name}.{field.Name}", field.GetValue(value), values, above, reached);
            }
        }

        // Frees the object for other paths, so one that is shared by two fields is noted under
        // both.
        above.Remove(value);
    }
}
