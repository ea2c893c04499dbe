using System.Buffers;

namespace Vardeen.Containers;

/// <summary>
/// Sorts ascending and keeps the order of equals. Keys are taken once and sorted with their places, so that the elements
/// themselves are touched only twice.
/// </summary>
internal static class StableSort
{
    /// <summary>Places that an element may move on average before the order counts as a new one.</summary>
    private const int NearlySorted = 32;

    public static void sort<T>(Span<T> items, Func<T, int> key)
    {
        var rented = ArrayPool<long>.Shared.Rent(items.Length);
        var order = rented.AsSpan(0, items.Length);
        var isSorted = true;
        for (var i = 0; i < items.Length; i++)
        {
            order[i] = (long)key(items[i]) << 32 | (uint)i;
            isSorted &= i == 0 || order[i - 1] <= order[i];
        }

        if (!isSorted)
        {
            sort(order);
            arrange(items, order);
        }

        ArrayPool<long>.Shared.Return(rented);
    }

    /// <summary>From one step to the next the lists of the world hardly change: those take little more than one pass.</summary>
    private static void sort(Span<long> order)
    {
        var left = order.Length * NearlySorted;
        for (var i = 1; i < order.Length && left > 0; i++)
        {
            var moved = order[i];
            var place = i;
            for (; place > 0 && order[place - 1] > moved; place--)
            {
                order[place] = order[place - 1];
            }

            order[place] = moved;
            left -= i - place;
        }

        if (left <= 0)
        {
            order.Sort();
        }
    }

    private static void arrange<T>(Span<T> items, ReadOnlySpan<long> order)
    {
        var before = ArrayPool<T>.Shared.Rent(items.Length);
        items.CopyTo(before);
        for (var i = 0; i < items.Length; i++)
        {
            items[i] = before[(int)order[i]];
        }

        ArrayPool<T>.Shared.Return(before, clearArray: true);
    }
}
