namespace Vardeen.Support;

public static class Memory
{
    private const int Frames = 100, Rounds = 6;

    /// <summary>
    /// Asserts that a frame takes no memory once everything it needs is there. One free round is enough: the first
    /// ones fill caches, and a garbage collection counts a few kilobytes that nobody asked for.
    /// </summary>
    public static void assertNoneTaken(Action frame)
    {
        var taken = new List<long>();
        while (!taken.Contains(0))
        {
            Assert.True(taken.Count < Rounds, $"{Frames} frames took {string.Join(", ", taken)} bytes");
            taken.Add(measure(frame));
        }
    }

    /// <summary>Bytes taken on this thread.</summary>
    private static long measure(Action frame)
    {
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < Frames; i++)
        {
            frame();
        }

        return GC.GetAllocatedBytesForCurrentThread() - before;
    }
}
