namespace Vardeen.Records;

/// <summary>
/// The named records of this machine. Files are the main thread's work: other threads hand it one job at a time
/// through a slot and wait for its next step.
/// </summary>
public static class Rms
{
    private const int LongestWait = 2500;

    private static Job? pending;

    public static void initStatics() => pending = null;

    /// <summary>Stores the bytes under the name. On the main thread a failure to write is the caller's to handle.</summary>
    public static void saveRMS(string filename, sbyte[] data)
    {
        if (MainThread.isCurrent())
        {
            Machine.files.writeRecord(filename, ArrayCast.cast(data));
            return;
        }

        handOver(new Job(filename, data), "save", "saving");
    }

    /// <summary>The record's bytes; null when there is none or it can't be read.</summary>
    public static sbyte[]? loadRMS(string filename)
    {
        if (MainThread.isCurrent())
        {
            return readFile(filename);
        }

        var job = new Job(filename, null);
        handOver(job, "load", "loading");
        return job.loaded;
    }

    /// <summary>Stores the low 8 bits; a failure only costs the setting.</summary>
    public static void saveRMSInt(string file, int x) => attempt("save", file, () => saveRMS(file, [(sbyte)x]));

    /// <summary>Changes a file of this machine. On a full disk that fails, and the game goes on without what it would have kept.</summary>
    public static void attempt(string task, string file, Action change)
    {
        try
        {
            change();
        }
        catch (Exception e) when (isFileFailure(e))
        {
            Machine.log.warning($"Cannot {task} RMS {file}: {e.Message}");
        }
    }

    /// <summary>The first byte, signed; −1 when there is none.</summary>
    public static int loadRMSInt(string file) => loadRMS(file) is { Length: > 0 } bytes ? bytes[0] : -1;

    /// <summary>Serves the job that another thread has handed over.</summary>
    public static void update()
    {
        if (pending is not { } job)
        {
            return;
        }

        try
        {
            if (job.toSave == null)
            {
                job.loaded = readFile(job.filename);
            }
            else
            {
                Machine.files.writeRecord(job.filename, ArrayCast.cast(job.toSave));
            }
        }
        catch (Exception e) when (isFileFailure(e))
        {
            Machine.log.error("Cannot save RMS " + job.filename + ": " + e.Message);
        }
        finally
        {
            pending = null;
            job.served.Set();
        }
    }

    public static void deleteAllRecord(params string[] kept) => delete(name => !kept.Contains(name));

    /// <summary>Deletes all records but the kept ones.</summary>
    public static void deleteRecordCompareToName() => delete(CRes.CheckDelRMS);

    private static void delete(Predicate<string> isChosen)
    {
        foreach (var name in Machine.files.recordNames())
        {
            if (isChosen(name))
            {
                attempt("delete", name, () => Machine.files.deleteRecord(name));
            }
        }
    }

    private static void handOver(Job job, string task, string underWay)
    {
        if (Interlocked.CompareExchange(ref pending, job, null) is { } other)
        {
            Machine.log.error($"Cannot {task} RMS {job.filename} because current is {underWay} {other.filename}");
        }
        else if (!job.served.Wait(LongestWait))
        {
            Machine.log.error($"TOO LONG TO {task.ToUpperInvariant()} RMS {job.filename}");
        }
    }

    private static sbyte[]? readFile(string filename)
    {
        try
        {
            return Machine.files.readRecord(filename) is { } bytes ? ArrayCast.cast(bytes) : null;
        }
        catch (Exception e) when (isFileFailure(e))
        {
            return null;
        }
    }

    private static bool isFileFailure(Exception e) => e is IOException or UnauthorizedAccessException;

    private sealed class Job(string filename, sbyte[]? toSave)
    {
        public readonly string filename = filename;
        public readonly sbyte[]? toSave = toSave;
        public readonly ManualResetEventSlim served = new();
        public sbyte[]? loaded;
    }
}
