using System.Buffers;

namespace Vardeen.Shell;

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
        long[] rented = ArrayPool<long>.Shared.Rent(items.Length);
        Span<long> order = rented.AsSpan(0, items.Length);
        bool isSorted = true;
        for (int i = 0; i < items.Length; i++)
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
        int left = order.Length * NearlySorted;
        for (int i = 1; i < order.Length && left > 0; i++)
        {
            long moved = order[i];
            int place = i;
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
        T[] before = ArrayPool<T>.Shared.Rent(items.Length);
        items.CopyTo(before);
        for (int i = 0; i < items.Length; i++)
        {
            items[i] = before[(int)order[i]];
        }

        ArrayPool<T>.Shared.Return(before, clearArray: true);
    }
}
