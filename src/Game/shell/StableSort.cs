using System.Buffers;

namespace Vardeen.Shell;

/// <summary>
/// Sorts ascending and keeps the order of equals. Lists of the world are nearly sorted from one step to the next:
/// those take one pass, and no list takes longer than n log n.
/// </summary>
internal static class StableSort
{
    private const int RUN = 16;

    public static void sort<T>(Span<T> items, Func<T, int> key)
    {
        for (var start = 0; start < items.Length; start += RUN)
        {
            insertionSort(items[start..Math.Min(start + RUN, items.Length)], key);
        }
        if (items.Length <= RUN)
        {
            return;
        }
        var rented = ArrayPool<T>.Shared.Rent(items.Length);
        for (var width = RUN; width < items.Length; width *= 2)
        {
            for (var start = 0; start + width < items.Length; start += 2 * width)
            {
                merge(items[start..Math.Min(start + 2 * width, items.Length)], width, rented, key);
            }
        }
        ArrayPool<T>.Shared.Return(rented, clearArray: true);
    }

    private static void insertionSort<T>(Span<T> items, Func<T, int> key)
    {
        for (var i = 1; i < items.Length; i++)
        {
            var item = items[i];
            var itemKey = key(item);
            var j = i;
            for (; j > 0 && key(items[j - 1]) > itemKey; j--)
            {
                items[j] = items[j - 1];
            }
            items[j] = item;
        }
    }

    private static void merge<T>(Span<T> items, int middle, T[] scratch, Func<T, int> key)
    {
        if (key(items[middle - 1]) <= key(items[middle]))
        {
            return;
        }
        items[..middle].CopyTo(scratch);
        int left = 0, right = middle, target = 0;
        while (left < middle)
        {
            items[target++] = right < items.Length && key(items[right]) < key(scratch[left])
                ? items[right++]
                : scratch[left++];
        }
    }
}
