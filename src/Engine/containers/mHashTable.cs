namespace Vardeen.Containers;

/// <summary>A table whose missing keys read as null. Ids are int keys, never their text.</summary>
public sealed class mHashTable<TKey, TValue>
    where TKey : notnull
    where TValue : class
{
    private readonly Dictionary<TKey, TValue> h = [];

    public void put(TKey key, TValue value) => h[key] = value;

    public TValue? get(TKey key) => h.GetValueOrDefault(key);

    public bool containsKey(TKey key) => h.ContainsKey(key);

    public int size() => h.Count;

    public void clear() => h.Clear();

    public void remove(TKey key) => h.Remove(key);

    public Dictionary<TKey, TValue>.Enumerator GetEnumerator() => h.GetEnumerator();
}
