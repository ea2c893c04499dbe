namespace Vardeen.Containers;

/// <summary>A growable list that forgives bad indexes, and whose elements may come and go while it is walked.</summary>
public class mVector<T> where T : class
{
    private readonly List<T?> a;

    public mVector(string name = "") : this(new List<T?>(), name)
    {
    }

    public mVector(List<T?> list, string name = "No Name")
    {
        a = list;
        this.name = name;
    }

    public string name { get; }

    public int size() => a.Count;

    public T? elementAt(int index) => (uint)index < (uint)a.Count ? a[index] : null;

    public virtual void setElementAt(T? element, int index)
    {
        if ((uint)index < (uint)a.Count)
        {
            a[index] = element;
        }
    }

    public virtual void addElement(T? element) => a.Add(element);

    public virtual void insertElementAt(T? element, int index) => a.Insert(index, element);

    public virtual void removeElementAt(int index)
    {
        if ((uint)index < (uint)a.Count)
        {
            a.RemoveAt(index);
        }
    }

    public void removeElement(T? element) => removeElementAt(indexOf(element));

    /// <summary>Takes out all that are unwanted. The last are asked first.</summary>
    public void removeWhere(Predicate<T> isUnwanted)
    {
        for (var i = a.Count - 1; i >= 0; i--)
        {
            if (elementAt(i) is { } element && isUnwanted(element))
            {
                removeElementAt(i);
            }
        }
    }

    public virtual void removeAllElements() => a.Clear();

    public bool contains(T? element) => a.Contains(element);

    public int indexOf(T? element) => a.IndexOf(element);

    public T? lastElement() => a[^1];

    /// <summary>Goes by index, so that a foreach sees what is added meanwhile and stumbles over nothing. Empty places are left out.</summary>
    public Walk GetEnumerator() => new(a);

    /// <summary>The elements themselves, for sorts; not valid once the list grows.</summary>
    internal Span<T?> asSpan() => System.Runtime.InteropServices.CollectionsMarshal.AsSpan(a);

    public struct Walk(List<T?> list)
    {
        private int next;

        public T Current { get; private set; } = null!;

        public bool MoveNext()
        {
            while (next < list.Count)
            {
                if (list[next++] is { } element)
                {
                    Current = element;
                    return true;
                }
            }

            return false;
        }
    }
}
