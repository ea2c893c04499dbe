using System.Collections;
using System.Reflection;

namespace Vardeen.Support;

/// <summary>Changes what the game holds, down to the last object, as a long life would, and tells later what still is as it was left.</summary>
public sealed class Spoiling
{
    private const int Deepest = 7;

    private readonly Func<FieldInfo, bool> stays;
    private readonly HashSet<(object?, object)> tables;
    private readonly HashSet<object> seen = new(ReferenceEqualityComparer.Instance);
    private readonly Queue<(string name, object value, int depth)> open = [];
    private readonly List<Mark> marks = [];

    /// <summary>Changes everything but the fields that stay, and the program's own tables.</summary>
    public Spoiling(Func<FieldInfo, bool> stays, HashSet<(object?, object)> tables)
    {
        (this.stays, this.tables) = (stays, tables);
        // What stays is left alone wherever else it can be reached from.
        foreach (var field in StaticFields.fields().Where(stays))
        {
            _ = field.GetValue(null) is { } value && seen.Add(value);
        }

        foreach (var field in StaticFields.fields().Where(field => !stays(field)))
        {
            spoil(StaticFields.nameOf(field), null, field, 0);
        }

        while (open.TryDequeue(out var next))
        {
            enter(next.name, next.value, next.depth);
        }
    }

    /// <summary>
    /// Finds the tables that are written in the program. No game changes them, so the first state doesn't bring them back
    /// either: that is how they are told from what is kept. The game has to be started again afterwards.
    /// </summary>
    public static HashSet<(object?, object)> findTables()
    {
        var spoiling = new Spoiling(static field => field is { IsStatic: true, IsInitOnly: false }, []);
        Statics.reset();
        var tables = spoiling.left().ToList();
        tables.ForEach(static mark => mark.undo());
        return [.. tables.Select(static mark => (mark.holder, mark.place))];
    }

    /// <summary>What can still be reached and is as it was left, but isn't so in a game that came here straight.</summary>
    public string[] survivors(IReadOnlyDictionary<string, string> straight) =>
        [.. from mark in left()
            let usual = valueOf(mark, straight)
            where mark.value is not (string or ValueType) || usual != StaticFields.textOf(mark.value)
            select $"{mark.name} is still {mark.value}, not {usual}"];

    private IEnumerable<Mark> left()
    {
        var reached = new HashSet<object>(ReferenceEqualityComparer.Instance);
        StaticFields.read(reached);
        return marks.Where(mark => (mark.holder == null || reached.Contains(mark.holder)) && mark.isLeft);
    }

    /// <summary>Numbers of one array are noted as one text.</summary>
    private static string valueOf(Mark mark, IReadOnlyDictionary<string, string> notes) =>
        notes.TryGetValue(mark.name, out var value) ? value
        : mark is { holder: Array, place: int place } && notes.TryGetValue(mark.name[..mark.name.LastIndexOf('[')], out var all)
        ? all.Split(' ').ElementAtOrDefault(place) ?? "gone" : "gone";

    private void spoil(string name, object? holder, FieldInfo field, int depth)
    {
        var value = field.GetValue(holder);
        if ((StaticFields.spoilt(value, field.FieldType) ?? (value == null ? make(field.FieldType) : null)) is not { } other)
        {
            follow(name, value, depth);
        }
        else if (!field.IsInitOnly && !tables.Contains((holder, field)))
        {
            field.SetValue(holder, other);
            marks.Add(new Mark(name, holder, field, value, other));
        }
    }

    private void follow(string name, object? value, int depth)
    {
        if (value is not (null or string or ValueType or Delegate) && depth < Deepest && seen.Add(value))
        {
            open.Enqueue((name, value, depth + 1));
        }
    }

    private void enter(string name, object value, int depth)
    {
        if (value is IDictionary table)
        {
            foreach (DictionaryEntry entry in table)
            {
                follow($"{name}[{entry.Key}]", entry.Value, depth);
            }
        }
        else if (value is IList list and not Array { Rank: > 1 })
        {
            fill(name, list, depth);
        }
        else if (StaticFields.isOfGame(value.GetType()))
        {
            foreach (var field in StaticFields.fieldsOf(value).Where(field => !stays(field)))
            {
                spoil($"{name}.{field.Name}", value, field, depth);
            }
        }
    }

    private void fill(string name, IList list, int depth)
    {
        for (var i = 0; i < list.Count; i++)
        {
            if (StaticFields.spoilt(list[i], typeof(object)) is not { } other)
            {
                follow($"{name}[{i}]", list[i], depth);
            }
            else if (!list.IsReadOnly && !tables.Contains((list, i)))
            {
                marks.Add(new Mark($"{name}[{i}]", list, i, list[i], other));
                list[i] = other;
            }
        }

        if (list is { Count: 0, IsFixedSize: false } && make(list.GetType().GetGenericArguments()[0]) is { } added)
        {
            list.Add(added);
            marks.Add(new Mark(name, list, 0, null, added));
        }
    }

    /// <summary>Something to put where there is nothing. What is made of the shell would start another game.</summary>
    private static object? make(Type type) => type == typeof(mImage) ? null : type == typeof(string) ? "x"
        : StaticFields.isOfGame(type) && type.Namespace != typeof(Statics).Namespace && !type.IsAbstract && type.GetConstructor([]) != null
        ? Activator.CreateInstance(type) : null;

    /// <summary>A changed field, or a changed place of a list.</summary>
    private sealed record Mark(string name, object? holder, object place, object? was, object value)
    {
        public bool isLeft => value.Equals(place is FieldInfo member ? member.GetValue(holder) : ((IList)holder!).Cast<object>().ElementAtOrDefault((int)place));

        public void undo()
        {
            if (place is FieldInfo member)
            {
                member.SetValue(holder, was);
            }
            else if (was != null)
            {
                ((IList)holder!)[(int)place] = was;
            }
            else
            {
                ((IList)holder!).Clear();
            }
        }
    }
}
